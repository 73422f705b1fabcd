#include "game/events/christmas2019/event.h"
#include "tests/support/game_test.h"

namespace christmas2019 {
namespace {

class Christmas2019 : public GameTest
{
protected:
    bool select(std::string_view name) { return open("decorate") && open(name); }
};

TEST_F(Christmas2019, FiveDecorationsLightTheTree)
{
    giftBoxes.set(331);
    openScreen("christmas2019");
    for (const char* name : {"star", "bead", "bell", "sock", "snow"}) {
        EXPECT_FALSE(isShown("ui_event_christmas_tree_led"));
        ASSERT_TRUE(select(name) && tap("buy"));
        tap("buy");
        back();
        ASSERT_TRUE(takeReward()) << "the tree stays open while " << name << " is made";
    }
    EXPECT_TRUE(isShown("ui_event_christmas_tree_led"));
    EXPECT_FALSE(isShown("decorate"));

    ASSERT_TRUE(restart());
    EXPECT_EQ(giftBoxes.get(), 1);
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_EQ(user().gemCount, gems + 100);
    EXPECT_TRUE(isOwned(Reward::pet(PET_ID::PET_JINGLEBELL)));
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_SANTAGIRL)));
}

TEST_F(Christmas2019, TheGiftBoxesLieOnTheStairs)
{
    giftBoxes.set(49);
    ASSERT_TRUE(findOneFor("christmas2019", giftBoxes) && select("sock") && open("buy") && takeReward());
    EXPECT_EQ(giftBoxes.get(), 0);
}

TEST_F(Christmas2019, ADecorationIsBoughtOnceAndSurvivesACrash)
{
    giftBoxes.set(79);
    openScreen("christmas2019");
    ASSERT_TRUE(select("bell"));
    EXPECT_FALSE(canTap("buy"));
    ASSERT_TRUE(open("bead") && tap("buy") && restart());
    EXPECT_EQ(giftBoxes.get(), 29);
    EXPECT_EQ(user().coinCount, coins + 1000);

    giftBoxes.set(500);
    openScreen("christmas2019");
    ASSERT_TRUE(select("bead"));
    EXPECT_FALSE(canTap("buy"));
}

}
}
