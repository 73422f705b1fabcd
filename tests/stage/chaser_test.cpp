/*
 * Plays runs against a ghost that climbs ahead, checking where it waits, when it is caught and how
 * its pace slackens. ghostOn sets it up in order: initialised, placed on a stair, then sent off.
 */
#include "engine/clip_player.h"
#include "game/stage/StairChaser.h"
#include "tests/support/climb.h"

#include <set>

class Chaser : public Climb
{
protected:
    VirginghostMove& ghostOn(int number, const StairChaser::Pace& pace)
    {
        VirginghostMove& ghost = run().stageManager->addActor("ghost", 9).add<VirginghostMove>();
        ghost.initVirginghost();
        ghost.standOn(number);
        ghost.startChase(pace, hub().virginghostInfo.isCatch);
        return ghost;
    }
};

TEST_F(Chaser, WaitsElevenAheadAndIsCaughtOnHisStair)
{
    hub().virginghostInfo.isCatch = true; // from the run before
    VirginghostMove& ghost = ghostOn(10, {.seconds = 0.1f});
    climb(1);
    EXPECT_FALSE(ghost.updateCatch());
    // From stair 10 to 12 takes two paces of 0.1 seconds; for the rest of the second the ghost
    // must wait, eleven ahead of stair 1.
    player.wait(1);
    EXPECT_EQ(ghost.stair(), 12);
    while (stairs() < 12) {
        EXPECT_FALSE(hub().virginghostInfo.isCatch);
        run().stepRight();
        EXPECT_EQ(ghost.updateCatch(), stairs() == 12);
    }
    EXPECT_TRUE(hub().virginghostInfo.isCatch && hub().Failed);
    EXPECT_FALSE(run().UpButton->isShown());
    EXPECT_EQ(ghost.anim().clipName(), "virginghost_eventmode_drop");
    player.wait(1.9f);
    EXPECT_TRUE(hub().GamePlay && hub().popupUIList.empty());
    EXPECT_LT(ghost.object().position.y, stair(12).y - 5);
    EXPECT_TRUE(player.finishRun());
}

// Ten paces would be made by stair 450; the ninth is the newest, and is never drawn.
TEST_F(Chaser, TiresEveryFiftyStairsUpToFourHundred)
{
    VirginghostMove& ghost = ghostOn(10, {.seconds = 0.010f, .slowing = 0.001f});
    std::set<long> early, all;
    while (stairs() < 700) {
        run().stepRight();
        ASSERT_FALSE(ghost.updateCatch());
        game.step(2);
        // Whole milliseconds, so that float errors can't make two members of the set out of one
        // pace.
        all.insert(std::lround(ghost.interval * 1000));
        // Keeps the paces seen up to stair 100 apart from the later ones.
        if (stairs() <= 100) early = all;
    }
    EXPECT_EQ(early, std::set<long>{11});
    EXPECT_EQ(all, (std::set<long>{11, 12, 13, 14, 15, 16, 17, 18}));
}
