/*
 * Walks through the attendance calendars day by day by moving a test clock and restarting, then
 * checks what was paid and what was stored. `attendSetCount` counts the finished calendars and
 * `attendCount` the days stamped in the present one, out of 21. A typical test puts these two in
 * place, comes back a day later, stamps, and compares balances or unlocked characters. The rest is
 * about paying each day once, whatever taps, clock changes or replaced saves do.
 */
#include "game/meta/attendance/calendar.h"
#include "game/meta/missions/weekly.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/SaveData.h"
#include "tests/support/game_test.h"

namespace attendance {
namespace {

class Attendance : public GameTest
{
protected:
    // The manager outlives the test, and the client set in one of them refers to that test's local
    // list. Clearing it here also covers a test that an ASSERT leaves early.
    ~Attendance() override { AnalyticsEventManager::getInstance()->client = {}; }

    // The clock moves first, so the restart already sees the new day and brings up its popups.
    void comeBack(int days = 1)
    {
        clock->advanceDays(days);
        restartToPopups();
    }

    // False means there was nothing to stamp. The wait gives the stamp and its reward time to
    // appear.
    bool stamp()
    {
        if (!open("get")) return false;
        wait(1);
        return true;
    }

    void startFrom(int set, int count)
    {
        user().attendSetCount = set;
        user().attendCount = count;
        // Stored as well as set, because `comeBack` restarts and the counts have to come from the
        // save. The next stamp is then day `count` + 1.
        user().store({SAVE_DATA::ATTEND_SET_COUNT, SAVE_DATA::ATTEND_COUNT}, true);
        comeBack();
    }

    static int partCopies()
    {
        // Counts copies and not distinct parts, so a part box that gives a double still adds one.
        int copies = 0;
        for (const CUSTOM_ID slot : enumValues<CUSTOM_ID>())
            for (int value = 0; value < 256; ++value)
                copies += user().getCustomUnlockCount(slot, static_cast<std::uint8_t>(value));
        return copies;
    }

    static int weeklyCharactersOwned()
    {
        return static_cast<int>(
            std::ranges::count_if(enumValues<WEEKLY_REWARD_CHARACTER_TYPE>(), [](auto type) {
                return hub().getIsUnlockCharacter(hub().getWeeklyCharacterID(type));
            }));
    }
};

TEST_F(Attendance, ThirtyDaysPayTheCalendarInItsOrder)
{
    // Coins, gems, part box, mystery box, weekly box, the transforming character.
    constexpr std::string_view days = "cgpcgcm"
                                      "cgpcgcw"
                                      "cgpcgct"
                                      "cgpcgcm"
                                      "cg";
    for (int day = 0; day < std::ssize(days); ++day) {
        SCOPED_TRACE(day + 1);
        comeBack(day % 4 == 3 ? 3 : 1); // days that are missed change nothing
        const int coinsBefore = user().coinCount, gemsBefore = user().gemCount,
                  weekly = weeklyCharactersOwned();
        // Read before today's stamp: the character comes with index 20, the 21st day, and so is
        // first owned at index 21.
        EXPECT_EQ(hub().getIsUnlockCharacter(CHAR_ID::CHAR_WEREWOLF), day > 20);
        const int parts = partCopies();
        ASSERT_TRUE(stamp());
        const char kind = days[day];
        EXPECT_EQ(isShown("AttendRewardPopupPrefab"), kind == 'c' || kind == 'g');

        restartToPopups(); // all is stored before it is seen
        EXPECT_FALSE(isShown("AttendPopupPrefab"));
        // Index 20 gives 21 stamps and no finished calendar; index 21 gives 1 stamp and 1 finished
        // calendar. A full calendar thus stays at 21 on its last day.
        EXPECT_EQ(user().attendCount, day % 21 + 1);
        EXPECT_EQ(user().attendSetCount, day / 21);
        // The contents of a mystery box vary, so no exact difference can be expected for it.
        if (kind == 'm') continue;
        EXPECT_EQ(partCopies() - parts, kind == 'p' ? 1 : 0);
        EXPECT_EQ(user().coinCount - coinsBefore, kind == 'c' ? 500 : 0);
        EXPECT_EQ(user().gemCount - gemsBefore, kind == 'g' ? 50 : 0);
        EXPECT_EQ(weeklyCharactersOwned() - weekly, kind == 'w' ? 1 : 0);
    }
}

TEST_F(Attendance, TheHeroOfDay21CanBeUsedAtOnceAndTheNextCalendarWaitsForTomorrow)
{
    startFrom(0, 20);
    ASSERT_TRUE(stamp() && open("select") && reachLobby() && open("attendance"));
    EXPECT_TRUE(waitFor([this] { return canTap("ok"); }));
    // The calendar opened again on the same day already shows the next one's main prize, but
    // offers nothing to collect.
    EXPECT_TRUE(shows(rewardText(Reward::character(CHAR_ID::CHAR_MECHANICAL))) && !isShown("get"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_WEREWOLF);
    // In contrast to a mere restart on day 21, the lobby's calendar was opened here, and the
    // counts have moved on to an empty second calendar. The restart shows that this was stored.
    EXPECT_TRUE(user().attendSetCount == 1 && user().attendCount == 0);
}

TEST_F(Attendance, AVideoDoublesTheCoinsOnceAndIsReported)
{
    comeBack();
    std::vector<std::string> told;
    AnalyticsEventManager::getInstance()->client = [&](const AnalyticsEvent& event) {
        // Keeps the events that name attendance as their source and drops the rest, so the list
        // below also fixes their order.
        for (const auto& [name, value] : event.parameters)
            if (value.starts_with("attendance_")) told.push_back(event.name + " " + value);
    };
    const int before = user().coinCount;
    ASSERT_TRUE(stamp() && open("video") && watchAdvert());
    wait(0.5f);
    EXPECT_FALSE(isShown("video"));
    EXPECT_EQ(told, (std::vector<std::string>{
                        "earn_virtual_currency attendance_reward", "rewarded_available attendance_double",
                        "rewarded_opt_in attendance_double", "earn_virtual_currency attendance_reward_double",
                        "rewarded_completed attendance_double"}));
    AnalyticsEventManager::getInstance()->client = {};
    restartToPopups();
    // 500 for the day and 500 for the video, read after a restart.
    EXPECT_EQ(user().coinCount, before + 1000);
}

TEST_F(Attendance, EachDayIsPaidOnceWhateverFingerAndClockDo)
{
    comeBack();
    const int coinsBefore = user().coinCount, gemsBefore = user().gemCount;
    // Going back must not use up the day: the button has to be there afterwards.
    back();
    ASSERT_TRUE(waitFor([this] { return canTap("get"); }));
    // A second tap a tenth of a second later and a key press try to collect twice while the first
    // stamp is still playing.
    tap("get");
    wait(0.1f);
    tap("get");
    pressKey(Key::Space);
    wait(1);
    // Asking directly, without the popup, must be refused as well once the day is paid.
    EXPECT_FALSE(checkIn());
    ASSERT_TRUE(open("ok") && open("ok"));
    EXPECT_TRUE(hub().popupUIList.empty()) << "nothing follows the calendar";
    EXPECT_EQ(user().coinCount, coinsBefore + 500);

    ASSERT_TRUE(open("attendance") && waitFor([this] { return canTap("ok"); }));
    EXPECT_FALSE(isShown("get"));
    clock->advanceDays(1); // midnight
    ASSERT_TRUE(open("ok") && stamp()) << "the new day brings it back";
    EXPECT_EQ(user().gemCount, gemsBefore + 50);

    // A clock that was years ahead locks nobody out once it is right again.
    for (const int jump : {2000, -1999}) {
        // Calling the first day 1, the test has stamped days 1 and 2; these jumps lead to day 2002
        // and back to day 3, and both are paid.
        comeBack(jump);
        ASSERT_TRUE(stamp());
    }
    // But no day is paid again, however the clock comes back to it.
    for (const int jump : {-1, -1, 2001, -1999}) {
        // The same count goes to days 2, 1, 2002 and 3, each stamped before. Remembering just the
        // latest day would not be enough to refuse them all.
        comeBack(jump);
        EXPECT_FALSE(isShown("AttendPopupPrefab") || checkIn()) << jump;
    }
    EXPECT_EQ(user().attendCount, 4);
    // The four stamps were coins, gems, a part box and coins, which makes 2 × 500.
    EXPECT_EQ(user().coinCount, coinsBefore + 1000);
}

TEST_F(Attendance, AnOlderSaveStillHasTodayToCome)
{
    comeBack();
    // Taken after the day has begun but before its stamp. Whether today was paid must be part of
    // the save, or putting this one back would leave the player without the day's reward.
    const std::string older = SaveData::Instance()->getSaveData();
    ASSERT_TRUE(stamp() && SaveData::Instance()->replaceSaveData(older));
    restartToPopups();
    ASSERT_TRUE(stamp());
    EXPECT_EQ(user().attendCount, 1);
}

TEST_F(Attendance, LaterCalendarsHaveOtherPrizes)
{
    constexpr auto hades = WEEKLY_REWARD_CHARACTER_TYPE::CHAR_HADES;
    for (const auto type : enumValues<WEEKLY_REWARD_CHARACTER_TYPE>())
        if (type != hades) user().updateCharUnlock(hub().getWeeklyCharacterID(type), false);
    // Hades is left out of the loop above and is made the prize of the weekly mission, so the
    // stamp for day 14 must not give him away.
    missions::_updateWeeklyMission(hades);
    startFrom(6, 13);
    ASSERT_TRUE(stamp());
    EXPECT_FALSE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_HADES)) << "the weekly missions pay him";

    // A full calendar turns into the next one when the player comes back, so 6 becomes 7.
    startFrom(6, 21);
    EXPECT_EQ(user().attendSetCount, 7);
    // In the first calendar neither the 13th nor the 14th day holds a mystery box.
    EXPECT_EQ(rewardOfDay(13).type, AttendRewardType::MYSTERYBOX);
    EXPECT_TRUE(shows(rewardText(Reward::character(CHAR_ID::CHAR_FALLENANGEL))));

    startFrom(11, 20);
    ASSERT_TRUE(stamp());
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_TRIBECHIEF));

    // Negative counts are treated as a fresh start, so the stamp gives day 1.
    startFrom(-4, -9); // a damaged save
    ASSERT_TRUE(stamp());
    EXPECT_EQ(user().attendCount, 1);
}

TEST_F(Attendance, TheLastDayBringsTheGriffinAndEndsIt)
{
    // Day 21 of the calendar with index 12, the last one there is.
    startFrom(12, 20);
    ASSERT_TRUE(stamp());
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_GRIFFIN));
    // Other popups may come before the closing one, so they are dismissed one after another; the
    // limit of 40 keeps a missing popup from hanging the test.
    for (int attempt = 0; attempt < 40 && !isShown("attendCompletePopupPrefab"); ++attempt) dismiss(attempt);
    ASSERT_TRUE(isShown("attendCompletePopupPrefab"));
    EXPECT_FALSE(canTap("attendCompletePopupPrefab/ok")) << "it is to be read first";
    // `open` succeeds right after `canTap` said no, so it waits until the button becomes active.
    ASSERT_TRUE(open("attendCompletePopupPrefab/ok"));
    EXPECT_FALSE(isShown("AttendPopupPrefab") || isShown("attendance"));

    comeBack();
    // Checked again on a new day, since a calendar that was merely done for today would come back
    // now.
    EXPECT_FALSE(_getIsActiveAttend()) << "the start goes on to the weekly mission";
    EXPECT_FALSE(isShown("AttendPopupPrefab"));
}

}
}
