#include "engine/visuals.h"
#include "tests/support/climb.h"

// How much of the gauge drains in a second after so many steps.
struct Drain
{
    int steps;
    float drain;
};

TEST_F(Climb, TheLongerTheClimbTheFasterTheGaugeDrains)
{
    constexpr Drain abroad[] = {{20, 0.12f},  {21, 0.20f},  {41, 0.22f},  {121, 0.30f}, {141, 0.38f},
                                {201, 0.62f}, {251, 0.66f}, {501, 0.86f}, {601, 0.88f}};
    constexpr Drain korean[] = {{20, 0.12f},  {21, 0.20f},  {41, 0.28f},  {101, 0.52f}, {121, 0.56f},
                                {301, 0.92f}, {321, 0.96f}, {600, 0.96f}, {601, 0.97f}, {701, 0.98f}};
    for (const bool isGlobal : {true, false}) {
        hub().isGlobalVersion = isGlobal;
        run().initGameManager();
        for (const Drain& row : isGlobal ? std::span<const Drain>(abroad) : std::span<const Drain>(korean)) {
            climb(row.steps - stairs());
            EXPECT_NEAR(run().GuageSpeed, row.drain, 1e-4f) << "after step " << row.steps;
        }
    }
}

TEST_F(Climb, TheDrainStaysAtItsLimit)
{
    run().GuageSpeed = 1.09f;
    run().addSpeed = 0.08f;
    climb(21);
    EXPECT_GT(run().GuageSpeed, 1.1f); // the last raise may go a little beyond
    climb(60);
    EXPECT_FLOAT_EQ(run().GuageSpeed, 1.1f);
    climb(300);
    EXPECT_FLOAT_EQ(run().GuageSpeed, 1.1f);
}

TEST_F(Climb, TheGaugeWaitsForTheFirstStepAndEndsTheRunWhenItIsEmpty)
{
    player.wait(3);
    EXPECT_FLOAT_EQ(run().gauge, 0.5f);
    climb(1);
    player.wait(5.2f); // (0.5 + 0.13) / 0.12 seconds
    EXPECT_FALSE(hub().Failed);
    player.wait(0.1f);
    EXPECT_TRUE(hub().Failed);
    EXPECT_EQ(stairs(), 1);
}

TEST_F(Climb, StepsFillTheGaugeToTheBrimOnly)
{
    climb(10);
    EXPECT_LE(run().gauge, 1);
    EXPECT_NEAR(run().gauge, 1, 0.01f);
}

TEST_F(Climb, TheFlashOfAStepGoesOutWhateverFollows)
{
    climb(3);
    EXPECT_TRUE(run().GuageBarEffect->isShown());
    player.pressWrong();
    player.wait(0.1f);
    EXPECT_FALSE(run().GuageBarEffect->isShown());
}
