#include "game/meta/star_slot/StarSlotManager.h"
#include "tests/support/game_test.h"

namespace star_slot {
namespace {

using StarSlot = GameTest;

TEST_F(StarSlot, TheStarSlotPaysWhatStandsOnItsLine)
{
    openScreen("star-slot");
    ASSERT_TRUE(open("spin"));
    back();
    EXPECT_FALSE(isShown("starSlotPrefab"));

    constexpr int amounts[] = {2, 3, 4, 5, 10, 20, 40, 50, 80, 400, 800, 1200};
    for (int spin = 0; spin < 6; ++spin) {
        const int before = user().coinCount + user().gemCount + user().crystalCount;
        ASSERT_TRUE(open("spin"));
        wait(0.13f * static_cast<float>(spin));
        tap("stop");
        wait(1.3f);
        const int shown = std::stoi(textOf("machine").substr(1));
        EXPECT_EQ(std::ranges::count(amounts, shown), 1) << shown;
        EXPECT_NEAR(find("machine/icon")->position.y, 0, 0.01f);
        ASSERT_TRUE(waitFor([this] { return !isShown("starSlotPrefab"); }));
        const bool isBuff = shown <= 5;
        EXPECT_EQ(user().coinCount + user().gemCount + user().crystalCount - before, isBuff ? 0 : shown);
        wait(1);
        EXPECT_EQ(shows("5MIN"), isBuff);
        back();
    }
}

TEST_F(StarSlot, AStarLiesThereUntilItIsTaken)
{
    StarManager& star = uiRoot().addChild("star").add<StarManager>();
    star.turnAnimation();
    wait(2);
    EXPECT_TRUE(star.isUse());
    star.getAnimation();
    EXPECT_TRUE(waitFor([&] { return !star.isUse(); }, 3));
}

}
}
