#include "game/events/five_days/missions.h"
#include "tests/support/game_test.h"

namespace five_days {
namespace {

class FiveDays : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("fiveDays"); }
};

TEST_F(FiveDays, ClimbingWinsTheFirstRewardAndANewDayBringsTheNext)
{
    ASSERT_TRUE(openEvent());
    EXPECT_TRUE(shows("Climb 1,000 stairs") && shows("0/1,000"));
    EXPECT_FALSE(canTap("get"));
    ASSERT_TRUE(closePopups());
    RunPlayer run = enterRun("NORMAL");
    ASSERT_TRUE(run.climb(30) && run.finish() && reachLobby() && openEvent()) << run.trouble;
    EXPECT_TRUE(shows("30/1,000"));

    ProfileNumber(EVENT_ID::DAILY_1).set(1200);
    const int before = user().coinCount;
    ASSERT_TRUE(closePopups() && openEvent() && open("get") && takeReward());
    EXPECT_EQ(user().coinCount, before + 1000);
    EXPECT_FALSE(canTap("get"));
    ASSERT_TRUE(restart() && openEvent());
    EXPECT_TRUE(shows("Mission complete!"));

    ASSERT_TRUE(nextDay() && openEvent());
    EXPECT_TRUE(shows("Get 3 golden pigs") && shows("0/3"));
    ASSERT_TRUE(nextDay() && openEvent());
    EXPECT_TRUE(shows("0/3")) << "it waits until it is done";
}

TEST_F(FiveDays, EachDayCountsWhatItNames)
{
    beginDay();
    const auto done = [](int day) {
        missionDay.set(day);
        takenMissionDay.set(day - 1);
        hub().gameScore = {.score = 70, .getGoldPig = 1, .getGemDuck = 2, .isBonusPlay = true};
        countMissions();
        return missionProgress();
    };
    hub().SelectPet = PET_ID::PET_CAT;
    EXPECT_EQ(done(3), 0);
    hub().SelectPet = PET_ID::PET_DOG;
    for (const auto& [day, count] : {std::pair{0, 70}, {1, 1}, {2, 1}, {3, 70}, {4, 2}})
        EXPECT_EQ(done(day), count);
    takenMissionDay.set(4);
    countMissions();
    EXPECT_EQ(missionProgress(), 2);
}

}
}
