#include "tests/support/climb.h"

namespace {
enum class Fall { WrongTurn, WrongClimb, EmptyGauge };
}

class Revive : public Climb, public testing::WithParamInterface<Fall>
{
protected:
    void fall()
    {
        if (GetParam() == Fall::EmptyGauge) {
            ASSERT_TRUE(player.waitFor([&] { return hub().Failed; }));
            return;
        }
        while (turnsAt(stairs()) != (GetParam() == Fall::WrongClimb)) climb(1);
        player.pressWrong();
        ASSERT_TRUE(hub().Failed);
    }
};

// However long the climber has been falling.
TEST_P(Revive, TheClimbGoesOnWhereItEnded)
{
    climb(30);
    fall();
    const int reached = stairs();
    const float drain = run().GuageSpeed;
    player.wait(0.7f);
    run().reviveCharacter();
    run().reviveCharacter(); // an answer that comes twice

    EXPECT_EQ(stairs(), reached);
    EXPECT_EQ(run().Player->position, stair(reached) - Vec2(0, run().StaircaseSize.y / 2));
    EXPECT_FLOAT_EQ(run().GuageSpeed, drain);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::REVIVE_COUNT), 1);
    player.wait(3); // the old fall is forgotten, and the gauge waits
    EXPECT_FALSE(hub().Failed);
    EXPECT_FLOAT_EQ(run().gauge, 1);

    climb(40);
    EXPECT_EQ(stairs(), reached + 40);
    const bool wentLeft = stair(reached + 40).x < stair(reached + 39).x;
    EXPECT_EQ(run().Player->scale.x, wentLeft ? 1 : -1);
}

INSTANTIATE_TEST_SUITE_P(Falls, Revive, testing::Values(Fall::WrongTurn, Fall::WrongClimb, Fall::EmptyGauge));

TEST_F(Climb, NobodyIsRevivedWhoDidNotFallOrHasFinished)
{
    climb(5);
    run().gauge = 0.3f;
    run().reviveCharacter();
    EXPECT_FLOAT_EQ(run().gauge, 0.3f);
    player.pressWrong();
    ASSERT_TRUE(player.finishRun());
    run().reviveCharacter();
    EXPECT_FALSE(hub().GamePlay);
    EXPECT_FALSE(hub().isUseRevive);
}
