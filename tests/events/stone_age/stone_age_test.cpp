#include "game/events/stone_age/event.h"
#include "tests/support/game_test.h"

namespace stone_age {
namespace {

class StoneAge : public GameTest
{
protected:
    bool fight() { return open("stage") && open("battle") && open("ResultPanel/ok", 20); }
};

TEST_F(StoneAge, ALossWeakensTheEnemyAndATieWins)
{
    tribesmen.set(40);
    openScreen("stone-age");
    ASSERT_TRUE(fight() && open("stage"));
    EXPECT_EQ(textOf("stageEnemyLabel"), "10");
    EXPECT_FALSE(canTap("battle"));
    ASSERT_TRUE(open("StagePanel/close"));

    tribesmen.set(10);
    ASSERT_TRUE(fight() && takeReward() && restart());
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_EQ(tribesmen.get(), 0);
    EXPECT_EQ(nextBattle().enemy, 100);
}

TEST_F(StoneAge, ABattleThatIsLeftCostsNothing)
{
    tribesmen.set(300);
    openScreen("stone-age");
    ASSERT_TRUE(open("stage") && open("battle") && open("ResultPanel/close"));
    ASSERT_TRUE(open("stage") && open("battle"));
    back();
    wait(5);
    EXPECT_EQ(tribesmen.get(), 300);
    EXPECT_EQ(StageLevel(), 1);
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
}

TEST_F(StoneAge, TheCampaignEndsInAStageThatStays)
{
    tribesmen.set(1700 + 1500);
    stagesCleared.set(41);
    openScreen("stone-age");
    for (int battle = 0; battle < 3; ++battle) ASSERT_TRUE(fight() && takeReward());
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_MURAL)));
    EXPECT_EQ(stagesCleared.get(), 42);
    EXPECT_EQ(tribesmen.get(), 1300);
}

TEST_F(StoneAge, WhoeverIsFreedOnTheStairsConquersTheFirstStage)
{
    const CHAR_ID own = hub().SelectCharacter;
    ASSERT_TRUE(open("newsMenu") && open("stoneAge") && open("village/play") && climb(200) && finishRun());
    wait(1);
    EXPECT_EQ(tribesmen.get(), hub().limitedItemCount);
    ASSERT_TRUE(open("home") && open("newsMenu") && open("stoneAge") && fight() && takeReward());
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_EQ(hub().SelectCharacter, own);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 9) << "only a video gives plays back";
}

TEST_F(StoneAge, TheVideoGivesPlaysForARunInCostume)
{
    plays.counter.set(10);
    openScreen("stone-age");
    ASSERT_TRUE(open("charge") && watchAdvert() && open("village/play"));
    EXPECT_EQ(plays.left(), 9);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_STONEAGE);
    EXPECT_TRUE(climb(5));
}

TEST_F(StoneAge, AResultIsDoubledOnTheLastPlayToo)
{
    plays.counter.set(10);
    hub().limitedItemCount = 12;
    openScreen("stone-age-result");
    ASSERT_TRUE(open("multiply") && watchAdvert());
    EXPECT_EQ(tribesmen.get(), 24);
}

}
}
