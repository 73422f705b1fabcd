#include "tests/support/climb.h"

#include "engine/visuals.h"
#include "game/art/interface/names.h"
#include "game/stage/pets.h"

class Elevator : public Climb
{
protected:
    void SetUp() override
    {
        Climb::SetUp();
        user().coinCount = 1000;
        hub().SelectPet = PET_ID::PET_DOG;
        run().petMove->initPet(PET_ID::PET_DOG);
    }
};

TEST_F(Elevator, LiftsTheClimberTwoHundredFiftyStairsForTwoHundredCoins)
{
    run().onDashButtonTouch();
    run().onDashButtonTouch(); // a second press neither pays nor rides again
    EXPECT_EQ(user().coinCount, 800);
    for (int second = 0; second < 9; ++second) {
        press(Key::Left);
        press(Key::Right);
        player.press(true);
        player.wait(1);
    }
    ASSERT_TRUE(player.waitFor([&] { return run().TurnButton->isShown(); }));
    EXPECT_EQ(stairs(), 250);
    EXPECT_EQ(hub().gameScore.elevator, 1);
    EXPECT_GT(hub().gameScore.coin, 0); // what lay on the way
    EXPECT_EQ(run().petMove->object().position, run().Player->position);
    player.wait(3);
    EXPECT_FLOAT_EQ(run().gauge, 1); // waits for the first press
    climb(20);
    EXPECT_EQ(stairs(), 270);
    run().onDashHighButtonTouch(); // too late
    EXPECT_EQ(user().coinCount - hub().gameScore.coin, 800);
}

TEST_F(Elevator, ComesAndGoesBeyondTheEdgesOfTheScreen)
{
    run().onDashButtonTouch();
    const Object& cabin = *run().object().child("elevator");
    constexpr float floor = 2.85f, height = 2.1f; // of the cabin over its object
    const float edge = game.world().screenSize().y / 200 + height;
    int changes = 0;
    for (int frame = 0; frame < 1200; ++frame, game.step()) {
        if (cabin.isShown() == (changes % 2 == 1)) continue;
        const float above = cabin.worldPosition().y + floor - game.world().camera.position.y;
        EXPECT_GT(changes++ % 2 == 1 ? above : -above, edge);
    }
    EXPECT_EQ(changes, 4); // for the way up, and to let him out
}

TEST_F(Elevator, CanBePausedButNotWhileItArrives)
{
    run().onDashButtonTouch();
    player.wait(4);
    const int passed = stairs();
    EXPECT_GT(passed, 0);
    run().onPauseButtonTouch();
    player.wait(2);
    EXPECT_EQ(stairs(), passed);
    resume();
    ASSERT_TRUE(player.waitFor([&] { return run().isPlayElevatorInAnimation; }));
    run().onPauseButtonTouch();
    EXPECT_FALSE(hub().Pause);
}

TEST_F(Elevator, IsGoneForGoodWhenThePlayerGoesHome)
{
    run().onDashButtonTouch();
    player.wait(4);
    run().onHomeButtonTouch(false);
    ASSERT_TRUE(player.startRun());
    EXPECT_TRUE(run().Player->isShown());
    EXPECT_TRUE(run().TurnButton->isShown());
    player.wait(3);
    EXPECT_EQ(stairs(), 0);
}

TEST_F(Elevator, IsFreeWithAVoucher)
{
    user().onOffDictionary.set(ONOFF_ID::NEXT_ELEVATOR, true);
    run().onDashButtonTouch();
    EXPECT_TRUE(run().isStartDash);
    EXPECT_EQ(user().coinCount, 1000);
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::NEXT_ELEVATOR));
}

// He needs no cabin: he takes a run-up.
TEST_F(Elevator, ADasherRunsUpByHimself)
{
    hub().SelectCharacter = CHAR_ID::CHAR_REDMASK;
    run().initGameManager();
    run().onDashButtonTouch();
    EXPECT_EQ(user().coinCount, 800);
    player.wait(5);
    EXPECT_TRUE(run().Player->isShown());
    EXPECT_TRUE(hub().isDashCharacter);
    ASSERT_TRUE(player.waitFor([&] { return run().TurnButton->isShown(); }));
    EXPECT_EQ(stairs(), 250);
    EXPECT_FALSE(hub().isDashCharacter);
    EXPECT_EQ(hub().gameScore.elevator, 0);
    climb(5);
    EXPECT_EQ(stairs(), 255);
}

TEST_F(Elevator, WhoLacksTheCoinsMayWatchAVideo)
{
    user().coinCount = 150;
    user().BestScore = 450;
    run().onHomeButtonTouch(false);
    ASSERT_TRUE(player.startRun());
    player.wait(0.5f);
    ASSERT_TRUE(player.tap("elevator"));
    ASSERT_TRUE(player.waitFor([&] { return run().isStartDash; }));
    EXPECT_EQ(user().coinCount, 150);
    ASSERT_TRUE(player.waitFor([&] { return run().TurnButton->isShown(); }));
    EXPECT_EQ(stairs(), 250);
}

TEST_F(Elevator, ShowsWhatCanBePaidOnceCoinsWereBought)
{
    const auto ground = [&] { return player.find("elevatorHigh")->get<Sprite>()->spriteName(); };
    user().coinCount = 300;
    user().BestScore = 600;
    run().onHomeButtonTouch(false);
    ASSERT_TRUE(player.startRun() && player.open("elevatorHigh"));
    EXPECT_EQ(ground(), Kit::buttonGrey);
    user().coinCount = 5000;
    player.back();
    EXPECT_EQ(ground(), Kit::buttonBlue);
}

TEST_F(Elevator, HidesTheMultiplierWhileCoinsPayTheirFaceValue)
{
    user().multipleCoin = 2;
    run().onDashButtonTouch();
    player.wait(3);
    EXPECT_FALSE(player.shows("x2.0"));
    ASSERT_TRUE(player.waitFor([&] { return run().TurnButton->isShown(); }));
    EXPECT_TRUE(player.shows("x2.0"));
}
