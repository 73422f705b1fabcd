#include "game/events/rice_cake/event.h"
#include "tests/support/game_test.h"

namespace rice_cake {
namespace {

class RiceCake : public GameTest
{
protected:
    bool pound(std::string_view mortar) { return open(mortar) && takeReward(); }
};

TEST_F(RiceCake, AVisitGivesOneGiftAndAVideoOneMore)
{
    riceCakes.set(5);
    openScreen("rice-cake");
    ASSERT_TRUE(open("gift"));
    back();
    ASSERT_TRUE(pound("mortar3"));
    EXPECT_EQ(pieces.get(), 1);
    tap("mortar1");
    wait(2);
    EXPECT_EQ(giftsDrawn.get(), 1);
    ASSERT_TRUE(open("video") && watchAdvert() && pound("mortar3"));
    EXPECT_FALSE(isShown("video"));
    ASSERT_TRUE(open("mortarPanel/close"));
    EXPECT_FALSE(canTap("gift"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(riceCakes.get(), 0);
    EXPECT_EQ(user().eventRewardItemList.size(), 33u);
}

TEST_F(RiceCake, TheCakesLieOnTheStairs)
{
    riceCakes.set(4);
    ASSERT_TRUE(findOneFor("riceCake", riceCakes) && open("gift") && pound("mortar2"));
    EXPECT_EQ(pieces.get(), 1);
}

TEST_F(RiceCake, TheLastPieceStopsTheGiftsUntilTheTreasureIsClaimed)
{
    grantReward(Reward::character(CHAR_ID::CHAR_QUEEN)); // from elsewhere: the toad still comes first
    riceCakes.set(10);
    pieces.set(3);
    openScreen("rice-cake");
    ASSERT_TRUE(open("gift") && pound("mortar1"));
    EXPECT_FALSE(isShown("video"));
    ASSERT_TRUE(open("mortarPanel/close"));
    EXPECT_FALSE(canTap("gift"));
    ASSERT_TRUE(open("complete") && takeReward());
    EXPECT_TRUE(isOwned(Reward::pet(PET_ID::PET_TOAD)));
    EXPECT_TRUE(shows("The Emperor's Seal  0/6") && canTap("gift"));
}

TEST_F(RiceCake, AFeastThatIsOverTakesNoCakes)
{
    riceCakes.set(10);
    openScreen("rice-cake-over");
    EXPECT_TRUE(isShown("giftComplete"));
    EXPECT_FALSE(canTap("gift"));
}

TEST_F(RiceCake, WithAllTreasuresTheBagsPiecesAreCoins)
{
    for (const Treasure& treasure : treasures()) grantReward(treasure.reward);
    for (int gift = 0; gift < 35; ++gift) drawGift(false);
    EXPECT_TRUE(user().eventRewardItemList.empty());
    EXPECT_EQ(user().coinCount, coins + 18 * 100 + 7 * 300);
    EXPECT_EQ(pieces.get(), 0);
}

}
}
