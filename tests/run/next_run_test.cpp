#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "tests/support/game_test.h"

#include "engine/visuals.h"

// What one run, or one part of it, must not hand on to the next.
namespace {
class NextRun : public GameTest
{
protected:
    GameMgr& run() { return *hub().GameManager; }
};

TEST_F(NextRun, ARiderIsTheSameAfterARevive)
{
    hub().changeSelectCharacter(CHAR_ID::CHAR_SANTA);
    hub().changeSelectPet(PET_ID::PET_RUDOLPH);
    ASSERT_TRUE(startRun() && climb(110));
    EXPECT_EQ(run().playerMove->charName(), "santa2");
    pressWrong();
    ASSERT_TRUE(finishRun(true) && climb(112));
    EXPECT_EQ(run().playerMove->charName(), "santa2");
}

TEST_F(NextRun, StartsWithTheDrainOfItsOwnRules)
{
    run().GuageSpeed = run().addSpeed = 0.86f; // of the mode that was chosen before
    ASSERT_TRUE(startRun());
    EXPECT_FLOAT_EQ(run().GuageSpeed, 0.12f);
    EXPECT_FLOAT_EQ(run().addSpeed, 0.08f);
}

TEST_F(NextRun, StartsWithoutTheFlashOfTheLastStep)
{
    ASSERT_TRUE(startRun() && climb(5));
    pressRight();
    ASSERT_TRUE(run().GuageBarEffect->object().isShown());
    run().onPauseButtonTouch();
    ASSERT_TRUE(open("home") && startRun());
    EXPECT_FALSE(run().GuageBarEffect->object().isShown());
}

TEST_F(NextRun, WhoeverTakesOverIsNotChargedForEarlierStairs)
{
    ASSERT_TRUE(startRun() && climb(60));
    hub().SelectCharacter = CHAR_ID::CHAR_WEREWOLF;
    run().gameUIManager->updateTransformCharacter();
    wait(0.1f);
    EXPECT_EQ(run().playerMove->transformAnimationName, "");
}
}
