#include "engine/preferences.h"
#include "game/events/newyear2022/event.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

namespace newyear2022 {
namespace {

class Newyear2022 : public GameTest
{
protected:
    void start(int cakes)
    {
        riceCakes.set(cakes);
        ASSERT_TRUE(open("newsMenu") && open("newyear2022"));
    }

    float headX() const { return find("tigerHeadArrow")->position.x; }
    bool awaitSweep()
    {
        return waitFor([this] { return headX() < -100; });
    }
    bool hit()
    {
        return awaitSweep() && waitFor([this] { return std::abs(headX()) < 20; }) && tap("throw");
    }
    bool miss() { return awaitSweep() && tap("throw"); }

    bool winOneGame()
    {
        const int throws = getMaxPlayCount();
        if (!open("start")) return false;
        for (int thrown = 0; thrown < throws; ++thrown)
            if (!hit()) return false;
        return waitFor([this] { return canTap("ok"); });
    }
};

TEST_F(Newyear2022, ThirtySixGamesWinAllSixRewards)
{
    start(36 * 7);
    for (const Step& step : steps()) {
        for (int game = 0; game < step.points; ++game) {
            ASSERT_FALSE(canTap("claim"));
            ASSERT_TRUE(winOneGame() && open("ok") && open("close"));
        }
        EXPECT_FALSE(canTap("start"));
        ASSERT_TRUE(open("claim"));
        EXPECT_FALSE(claimStep({}));
        ASSERT_TRUE(open("close"));
        EXPECT_TRUE(isOwned(step.reward));
    }
    EXPECT_TRUE(isShown("complete"));
    EXPECT_EQ(riceCakes.get(), 0);
    EXPECT_EQ(user().gemCount, gems + 11 * 50);
}

TEST_F(Newyear2022, TheCakesLieOnTheStairs)
{
    riceCakes.set(6);
    ASSERT_TRUE(findOneFor("newyear2022", riceCakes) && winOneGame());
    EXPECT_EQ(tigerPoints.get(), 1);
}

TEST_F(Newyear2022, AWinIsStoredBeforeItIsShown)
{
    start(7);
    ASSERT_TRUE(winOneGame() && restart());
    EXPECT_EQ(tigerPoints.get(), 1);
    EXPECT_EQ(user().gemCount, gems + 50);
    EXPECT_EQ(riceCakes.get(), 0);
}

TEST_F(Newyear2022, AVideoRepeatsTheThrowThatMissedAndGivingUpPaysNothing)
{
    start(20);
    ASSERT_TRUE(open("start") && hit() && miss() && open("video") && watchAdvert());
    wait(1.5f);
    ASSERT_TRUE(hit() && hit() && open("ok") && open("close"));
    EXPECT_EQ(tigerPoints.get(), 1);

    const Setting noAdverts("VANTREL_TEST_ADVERTS", "0");
    ASSERT_TRUE(open("start") && miss());
    back();
    ASSERT_TRUE(waitFor([this] { return isShown("ok"); }));
    pressKey(Key::Space); // for another throw
    EXPECT_TRUE(isShown("ok"));
    EXPECT_FALSE(isShown("video"));
    ASSERT_TRUE(open("ok"));
    EXPECT_EQ(tigerPoints.get(), 1);
    EXPECT_FALSE(canTap("start")) << "six rice cakes are left";
}

}
}
