#include "engine/input.h"
#include "game/core/popup_ui.h"
#include "game/meta/slots/prizes.h"
#include "game/profile/profile_number.h"
#include "game/screens/adverts.h"
#include "tests/support/game_test.h"

namespace {
class NewDay : public GameTest
{
protected:
    NewDay() : GameTest({.time = noonOf(2023, 11, 17)}) {} // a Friday
};

TEST_F(NewDay, BeginsWhileTheGameStaysOpen)
{
    constexpr ProfileNumber lives = INTEGER_ID::DUNGEON_LIFE, spins = INTEGER_ID::SLOT_REWARD_COUNT,
                            chases = EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CHALLENGE_COUNT;
    const auto saturdays = [] { return user().conditionDictionary.get(CHAR_CONDITION::CONDITION_MAGICAN); };
    const int days = user().accessDate, magic = saturdays();
    lives.set(0);
    spins.set(20);
    chases.set(2);
    user().setDungeonCompletion(DUNGEON_ID::HELLCITY, 2, false);
    user().isDailyComplete = true;
    user().dailyCount = 5;
    user().dailyCompleteDate = hub().getNowDay();
    hub().nowServerDay = 7;
    user().isGetDailyMissionReward = true;

    clock->advanceDays(1);
    wait(2);
    EXPECT_EQ(lives.get(), GameData::DUNGEON_MAX_LIFE);
    EXPECT_EQ(std::pair(spins.get(), chases.get()), std::pair(0, 0));
    EXPECT_EQ(user().getDungeonCompletion(DUNGEON_ID::HELLCITY), 0);
    EXPECT_EQ(std::pair(user().isDailyComplete, user().dailyCount), std::pair(false, 0));
    EXPECT_EQ(std::pair(user().accessDate, saturdays()), std::pair(days + 1, magic + 1));
    EXPECT_FALSE(user().isGetDailyMissionReward) << "there are new missions";
    EXPECT_TRUE(hub().isNewDungeon) << "all of them are open on a Saturday";
    EXPECT_EQ(hub().nowServerDay, 0) << "the server is asked anew";
}

// A screen on which the day is used up. After midnight its button does again what it did yesterday.
struct DailyScreen
{
    std::string_view name, button;
    void (*useUp)(int today) = nullptr;
    int (*count)() = nullptr; // changed by the button
    bool hasAdvert = false;
};

template <auto id> int countOf() { return ProfileNumber(id).get(); }

constexpr DailyScreen dailyScreens[] = {
    {"summer-calendar", "claim",
     [](int today) { ProfileNumber(EVENT_ID::EVENT_SUMMER2022_ATTEND_DATE).set(today); },
     countOf<EVENT_BYTE_ID::EVENT_SUMMER2022_ATTEND_REWARD_COUNT>},
    {"christmas-calendar", "claim",
     [](int today) { ProfileNumber(EVENT_ID::EVENT_WINTER_ATTEND2022_UPDATE_DATE).set(today); },
     countOf<EVENT_BYTE_ID::EVENT_WINTER_ATTEND2022_REWARD_COUNT>},
    {"newyear2023", "claim",
     [](int) {
         ProfileNumber(EVENT_ID::EVENT_NEWYEAR2023_RIZUDO_COUNT).set(20'000);
         ProfileNumber(ONOFF_ID::IS_GET_REWARD_NEWYEAR2023).set(true);
     },
     countOf<EVENT_BYTE_ID::EVENT_NEWYEAR2023_REWARD_COUNT>},
    {"attendance", "get", [](int today) { user().attendDate = today; }, [] { return user().attendCount; }},
    {"altar", "change", [](int today) { ProfileNumber(INTEGER_ID::CAHR_TITLE_UPDATE_DATE).set(today); },
     countOf<INTEGER_ID::CAHR_TITLE_UPDATE_DATE>},
    {"crystal-slot", "spin", [](int) { ProfileNumber(EVENT_BYTE_ID::SLOT_CRYSTAL_VIDEO_COUNT).set(10); },
     countOf<EVENT_BYTE_ID::SLOT_CRYSTAL_VIDEO_COUNT>, true},
    {"custom-shop", "boxVideo", [](int) { ProfileNumber(EVENT_BYTE_ID::EVENT_CUSTOM_VIDEO_COUNT).set(10); },
     countOf<EVENT_BYTE_ID::EVENT_CUSTOM_VIDEO_COUNT>, true},
};

TEST_F(NewDay, ComesToTheScreenThatStaysOpen)
{
    for (const DailyScreen& screen : dailyScreens) {
        SCOPED_TRACE(screen.name);
        ASSERT_TRUE(reachLobby());
        const TemplateRow& row = *screenNamed(screen.name);
        if (row.sample) row.sample();
        screen.useUp(hub().getNowDay());
        previewScreen(row);
        wait(3);
        EXPECT_FALSE(canTap(screen.button));

        clock->advanceDays(1);
        wait(2);
        const int before = screen.count();
        ASSERT_TRUE(open(screen.button));
        ASSERT_TRUE(!screen.hasAdvert || watchAdvert());
        EXPECT_TRUE(waitFor([&] { return screen.count() != before; }));
    }
}

TEST_F(NewDay, BringsTheGiftsOfTheDayAndNewMissionsToTheirScreens)
{
    constexpr ProfileNumber ready = EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY,
                            taken = EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY_GET;
    ready.set(3);
    taken.set(3);
    openScreen("custom-gifts");
    clock->advanceDays(1);
    wait(2);
    ASSERT_TRUE(open("ok") && takeReward());
    EXPECT_EQ(taken.get(), 4);
    ASSERT_TRUE(reachLobby());

    user().isGetDailyMissionReward = true;
    openScreen("missions");
    ASSERT_TRUE(shows("New missions come tomorrow!"));
    clock->advanceDays(1);
    wait(2);
    EXPECT_FALSE(shows("New missions come tomorrow!"));
    EXPECT_TRUE(isShown("claim"));
}

TEST_F(NewDay, BeginsInAShopButNotOnAResultWhichHasItsPickAllTheSame)
{
    const int days = user().accessDate;
    ASSERT_TRUE(open("Characters"));
    clock->advanceDays(1);
    wait(2);
    EXPECT_EQ(user().accessDate, days + 1);

    ASSERT_TRUE(reachLobby() && startRun());
    pressWrong();
    ASSERT_TRUE(finishRun());
    const int yesterdays = hub().contentsSetnum;
    openScreen("today");
    clock->advanceDays(1);
    wait(2);
    EXPECT_EQ(user().accessDate, days + 1);
    ASSERT_TRUE(open("playToday"));
    EXPECT_NE(hub().contentsSetnum, yesterdays);
    const int todays = hub().contentsSetnum;
    ASSERT_TRUE(open("playToday"));
    ASSERT_TRUE(reachLobby());
    wait(2);
    EXPECT_EQ(hub().contentsSetnum, todays) << "the bonus that was promised";
}

TEST_F(NewDay, WaitsForAFingerThatStartsARun)
{
    for (const std::string_view screen : {"lobby", "red-light"}) {
        SCOPED_TRACE(screen);
        ASSERT_TRUE(reachLobby());
        openScreen(screen);
        const Vec2 play = find("play")->worldPosition();
        world().input().touchDown(0, play);
        clock->advanceDays(1);
        wait(2);
        world().input().touchUp(0, play);
        ASSERT_TRUE(awaitRun());
        EXPECT_TRUE(hub().popupUIList.empty());
    }
}

TEST_F(NewDay, ABlessingEndsWhileTheMachineSleeps)
{
    const TemplateRow& altar = *screenNamed("altar");
    altar.sample();
    previewScreen(altar);
    wait(2);
    constexpr ProfileNumber blessings = INTEGER_ID::CAHR_TITLE_MISSITON_BUFF;
    ASSERT_GT(blessings.get(), 0);
    clock->advance(3 * 3600);
    wait(3);
    EXPECT_EQ(blessings.get(), 0);
    EXPECT_FALSE(isShown("timePanel"));
}

TEST_F(NewDay, AClockThatWasOnceAheadLocksNothing)
{
    const std::int64_t nextYear = hub().getCurrentTime() + 365LL * 86'400'000;
    user().startTimeSlot = user().gemShopVideoStartTime = nextYear;
    user().setIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT, 3, false);
    flushSave();
    ASSERT_TRUE(restart());
    EXPECT_EQ(slots::secondsToNextSpin(), 0);
    EXPECT_TRUE(getIsActiveGemShopVideo());
}
}
