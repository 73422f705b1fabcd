#include "game/events/spring2023/EventSpring2023Manager.h"
#include "tests/support/game_test.h"

namespace spring2023 {
namespace {

class Spring2023 : public GameTest
{
protected:
    bool gaugeReads(int mission, std::string_view words)
    {
        return textOf("mission" + std::to_string(mission)).find(words) != std::string::npos;
    }
};

TEST_F(Spring2023, FiftySixDrawsEmptyTheBoardForGood)
{
    rewardCoins.set(5700);
    const int coins = user().coinCount;
    openScreen("spring2023");
    for (int draw = 0; draw < 56; ++draw) {
        ASSERT_TRUE(open("draw")) << draw;
        tap("draw");
        back();
        ASSERT_TRUE(takeReward()) << draw;
    }
    EXPECT_TRUE(shows("COMPLETE"));
    EXPECT_FALSE(canTap("draw"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(spring().openColumns(), 0);
    EXPECT_EQ(rewardCoins.get(), 100);
    EXPECT_EQ(user().coinCount, coins + 16000);
    for (int set = 0; set < setCount; ++set)
        EXPECT_NE(isOwned(rewardOf(set, 3)), isAmount(rewardOf(set, 3))) << set;
}

TEST_F(Spring2023, TheDailyMissionPaysForOneDrawADay)
{
    openScreen("spring2023");
    EXPECT_FALSE(canTap("draw"));
    ASSERT_TRUE(open("window/missions") && open("mission0/claim"));
    EXPECT_FALSE(canTap("mission0/claim"));
    back();
    ASSERT_TRUE(open("draw") && restart());
    EXPECT_EQ(rewardCoins.get(), 100) << "a draw that was cut short costs nothing";
    EXPECT_FALSE(spring().hasDueMission());
    ASSERT_TRUE(nextDay());
    EXPECT_TRUE(spring().hasDueMission());
}

TEST_F(Spring2023, TargetsGrowAndTheSurplusCarriesOver)
{
    hub().gameScore.score = 4500;
    hub().gameScore.isWinPvp = true;
    hub().gameScore.fourPvpTropy = -2;
    spring().UpdateEventSpring2023Mission();
    for (int advert = 0; advert < 15; ++advert) spring().UpdateEventSpring2023AdvertisingMission();
    openScreen("spring2023-missions");
    ASSERT_TRUE(open("mission1/claim"));
    for (int claim = 0; claim < 4; ++claim) ASSERT_TRUE(open("mission5/claim"));
    ASSERT_TRUE(restart());
    openScreen("spring2023-missions");
    EXPECT_TRUE(gaugeReads(1, "2,500/4,000") && gaugeReads(2, "1/3") && gaugeReads(3, "0/6") &&
                gaugeReads(5, "1/5"));
    EXPECT_EQ(rewardCoins.get(), 900);
}

TEST_F(Spring2023, ADamagedBoardBeginsAfresh)
{
    constexpr struct
    {
        const char *sets, *taken;
        int firstSet;
    } boards[] = {{" 4, 1 ,2,3", "1,0,0,0", 4}, {"14,1,2,3", "0,0,0,0", 0}, {"4,1,2,3", "0,-1,0,0", 0},
                  {"4,1,2", "0,0,0,0", 0},      {"4,1,2,3", "", 0},         {"4,x,2,3", "0,0,0,6", 0}};
    for (const auto& board : boards) {
        user().setEventStringData(EVENT_STRING_ID::EVENT_SPRING2023_REWARD_SET, board.sets);
        user().setEventStringData(EVENT_STRING_ID::EVENT_SPRING2023_REWARD_COUNT, board.taken);
        user().setEventStringData(EVENT_STRING_ID::EVENT_STRING2023_MISSION, "rubbish");
        flushSave();
        ASSERT_TRUE(restart());
        EXPECT_EQ(spring().Setnum[0], board.firstSet) << board.sets << " " << board.taken;
        EXPECT_EQ(spring().eventSpring2023MissionSaveDic.size(), 6u);
    }
}

}
}
