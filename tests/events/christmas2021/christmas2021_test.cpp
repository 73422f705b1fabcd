#include "engine/audio.h"
#include "engine/button.h"
#include "game/events/christmas2021/event.h"
#include "tests/support/game_test.h"

namespace christmas2021 {
namespace {

class Christmas2021 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("christmas2021"); }
};

TEST_F(Christmas2021, EightRepairsAndTheLastRewardLiftTheCurse)
{
    lollipops.set(405);
    ASSERT_TRUE(openEvent());
    EXPECT_EQ(world().audio().music(), "winter_bgm_calm");
    EXPECT_FALSE(isShown("fireplace")) << "nothing is chosen before the repair button";
    ASSERT_TRUE(open("repair"));
    EXPECT_FALSE(isShown("tree"));
    back();
    ASSERT_TRUE(open("fireplace") && takeReward());

    for (const char* thing : {"window", "clock", "tree", "chair", "table", "deer", "socks"}) {
        ASSERT_TRUE(open("repair"));
        EXPECT_FALSE(isShown("fireplace"));
        ASSERT_TRUE(open(thing) && takeReward()) << thing;
    }
    EXPECT_EQ(lollipops.get(), 5);
    EXPECT_FALSE(canTap("repair"));
    ASSERT_TRUE(tap("lastReward"));
    tap("lastReward");
    ASSERT_TRUE(takeReward());
    EXPECT_TRUE(shows("released from the curse"));
    back();
    EXPECT_EQ(world().audio().music(), "main_bgm_calm");

    ASSERT_TRUE(restart());
    EXPECT_TRUE(open("newsMenu") && !isShown("christmas2021")) << "all is won";
    EXPECT_EQ(rewardCount.get(), 9);
    EXPECT_EQ(lollipops.get(), 0);
    EXPECT_EQ(user().coinCount, coins + 1500);
    for (const Reward& reward : rewards()) EXPECT_TRUE(isAmount(reward) || isOwned(reward));
}

TEST_F(Christmas2021, TheLollipopsLieOnTheStairs)
{
    lollipops.set(19);
    ASSERT_TRUE(findOneFor("christmas2021", lollipops) && open("repair") && open("fireplace") &&
                takeReward());
    EXPECT_EQ(rewardCount.get(), 1);
}

TEST_F(Christmas2021, SignpostsPointToWhatIsBrokenAndOutOfSight)
{
    using enum EVENT_CHRISTMAS2021_BG_ID;
    rewardCount.set(7);
    lollipops.set(80);
    for (const auto id : {chair, clock, deer, fireplace, socks, table, tree}) repairedFlag(id).set(true);
    openScreen("christmas2021");
    EXPECT_FALSE(isShown("moreRight"));
    ASSERT_TRUE(open("repair"));
    EXPECT_TRUE(isShown("moreRight"));
    EXPECT_FALSE(isShown("moreLeft"));
    find("window")->getAbove<ScrollView>()->scrollBy(390);
    wait(0.1f);
    EXPECT_FALSE(isShown("moreRight"));
}

TEST_F(Christmas2021, ARepairNeedsItsPriceAndAlwaysHasAChoice)
{
    rewardCount.set(4);
    lollipops.set(59);
    for (int id = 0; id < 8; ++id) repairedFlag(EVENT_CHRISTMAS2021_BG_ID{id}).set(true);
    openScreen("christmas2021");
    EXPECT_FALSE(canTap("repair"));
    back();

    lollipops.set(60);
    openScreen("christmas2021");
    ASSERT_TRUE(open("repair") && open("tree") && takeReward());
    EXPECT_EQ(rewardCount.get(), 5);
}

}
}
