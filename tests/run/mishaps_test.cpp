#include "tests/support/climb.h"

#include "engine/log.h"

// Whatever is pressed, and whenever: the game goes on, and the next run can be climbed.
TEST_F(Climb, NoMomentIsWrongForAPress)
{
    user().BestScore = 600;
    user().coinCount = 1'000'000;
    Random chance(23);
    const int errors = loggedErrors();
    const std::function<void()> presses[] = {
        [&] { player.press(chance.range(0, 2) == 0); },
        [&] { press(chance.range(0, 2) == 0 ? Key::Left : Key::Right); },
        [&] { climb(chance.range(1, 60)); },
        [&] { run().onPauseButtonTouch(); },
        [&] { run().pauseWhenLeft(); },
        [&] { player.tap("resume"); },
        [&] { run().reviveCharacter(); },
        [&] { player.tap(chance.range(0, 2) == 0 ? "elevator" : "elevatorHigh"); },
        [&] { player.tap("play"); },
        [&] { player.tap("home"); },
        [&] { player.tap("giveUp"); },
        [&] { player.wait(chance.range(0.0f, 4.0f)); },
    };
    for (int round = 0; round < 1500; ++round) {
        presses[chance.range(0, static_cast<int>(std::size(presses)))]();
        game.step(chance.range(0, 4));
    }
    EXPECT_EQ(loggedErrors(), errors);

    run().onHomeButtonTouch(false);
    ASSERT_TRUE(player.startRun());
    climb(20);
    EXPECT_EQ(stairs(), 20);
    EXPECT_TRUE(run().Player->isShown());
}
