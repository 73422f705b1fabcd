#include "game/meta/attendance/events/AttendanceEventPopupManager.h"
#include "game/meta/attendance/events/egg.h"
#include "game/meta/attendance/events/star_slot.h"
#include "tests/support/game_test.h"

namespace attendance_events {
namespace {

class PastEvents : public GameTest
{
protected:
    void hitMelon(int times)
    {
        for (int hit = 0; hit < times; ++hit) {
            tap("egg");
            wait(0.05f);
            tap("egg"); // too soon
            wait(0.3f);
        }
    }
};

TEST_F(PastEvents, ADaysMissionPaysOnceWhenItIsReached)
{
    openScreen("event-missions");
    EXPECT_TRUE(shows("Mission complete!"));
    EXPECT_FALSE(canTap("get"));
    back();

    missionDay.set(1);
    for (const int pigs : {2, 5}) {
        ProfileNumber(EVENT_ID::DAILY_2).set(pigs);
        ASSERT_TRUE(closePopups());
        openScreen("event-missions");
        EXPECT_TRUE(shows("Get 3 golden pigs") && shows(pigs == 2 ? "2/3" : "3/3"));
        EXPECT_EQ(canTap("get"), pigs == 5);
    }
    ASSERT_TRUE(open("get") && restart());
    EXPECT_EQ(user().gemCount, gems + 100);
    openScreen("event-missions");
    EXPECT_FALSE(canTap("get"));
}

TEST_F(PastEvents, TheStarSlotPaysWhatStandsOnItsLine)
{
    openScreen("star-slot");
    ASSERT_TRUE(open("spin"));
    back();
    EXPECT_FALSE(isShown("starSlotPrefab"));

    for (int spin = 0; spin < 6; ++spin) {
        const int before = user().coinCount + user().gemCount + user().crystalCount;
        ASSERT_TRUE(open("spin"));
        wait(0.13f * static_cast<float>(spin));
        tap("stop");
        wait(1.3f);
        const int shown = std::stoi(textOf("machine").substr(1));
        EXPECT_NEAR(find("machine/icon")->position.y, 0, 0.01f);
        ASSERT_TRUE(waitFor([this] { return !isShown("starSlotPrefab"); }));
        const bool isBuff = shown <= 5;
        EXPECT_EQ(user().coinCount + user().gemCount + user().crystalCount - before, isBuff ? 0 : shown);
        wait(1);
        EXPECT_EQ(shows("5MIN"), isBuff);
        back();
    }
}

TEST_F(PastEvents, AStarLiesThereUntilItIsTaken)
{
    StarManager& star = uiRoot().addChild("star").add<StarManager>();
    star.turnAnimation();
    wait(2);
    EXPECT_TRUE(star.isUse());
    star.getAnimation();
    EXPECT_TRUE(waitFor([&] { return !star.isUse(); }, 3));
}

TEST_F(PastEvents, AMelonKeepsItsHitsAndPaysAfterTheLast)
{
    eggDay.set(1);
    fists.set(10);
    openScreen("melons");
    ASSERT_TRUE(open("smash"));
    hitMelon(12);
    EXPECT_TRUE(shows("Not enough fists."));
    ASSERT_TRUE(restart());
    EXPECT_EQ(eggHits.get(), 10);

    fists.set(9);
    openScreen("melons");
    ASSERT_TRUE(open("smash"));
    hitMelon(5);
    back();
    EXPECT_TRUE(isShown("EggBrokenPopup")) << "it is bursting";
    wait(1);
    EXPECT_FALSE(isShown("smash"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins + 1500);
    EXPECT_EQ(fists.get(), 4);
    openScreen("melons");
    EXPECT_FALSE(canTap("smash"));
    EXPECT_FALSE(claimEggReward());
}

TEST_F(PastEvents, MelonsCrackAndPayByDayAndWeek)
{
    const std::tuple<int, int, std::string> looks[] = {{1, 4, "1"},    {1, 5, "1_2"}, {1, 10, "1_3"},
                                                       {4, 9, "2"},    {7, 14, "3"},  {7, 15, "3_2"},
                                                       {7, 30, "3_3"}, {9, 0, "1"}};
    for (const auto& [date, hits, look] : looks)
        EXPECT_EQ(eggPicture(date, hits), "ui_event_image_egg_level_" + look);

    EXPECT_EQ(eggReward(4, 0), Reward::coins(2000));
    EXPECT_EQ(eggReward(4, 1), Reward::pet(PET_ID::PET_CATERPILLAR));
    grantReward(eggReward(4, 1));
    EXPECT_EQ(eggReward(4, 1), Reward::coins(2000));
    EXPECT_EQ(eggReward(7, 3), Reward::character(CHAR_ID::CHAR_SQUIDBOY));
    EXPECT_EQ(eggReward(7, 9), Reward::pet(PET_ID::PET_AXOLOTL));
    EXPECT_EQ(eggReward(8, 0), Reward::coins(0));
}

}
}
