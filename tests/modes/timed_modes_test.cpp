#include "engine/audio.h"
#include "engine/clip_player.h"
#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "game/stage/TimeFinishManager.h"
#include "tests/support/game_test.h"
#include "tests/support/runs.h"

class TimedModes : public GameTest
{
protected:
    StageMgr& stage() { return *hub().GameManager->stageManager; }
    Object* actor(std::string_view name) { return world().stage().child(name); }
    std::string clipOf(std::string_view name) { return actor(name)->getBelow<ClipPlayer>()->clipName(); }
};

TEST_F(TimedModes, TheStopwatchRunsFromTheFirstStepToTheTwoHundredth)
{
    enterRun("TIME_ATTACK");
    wait(2);
    EXPECT_TRUE(shows("0:00.00"));
    EXPECT_EQ(textOf("score"), "200");
    ASSERT_TRUE(climb(20));
    wait(15); // no gauge hurries anybody
    ASSERT_TRUE(climb(199));
    EXPECT_EQ(textOf("score"), "1");
    pressRight();
    wait(1);
    EXPECT_EQ(textOf("score"), "0");
    EXPECT_FALSE(stage().isBuilt(201));
    EXPECT_EQ(clipOf("finish"), "time_finish");
    EXPECT_TRUE(shows("0:34."));
    tap("pause");
    EXPECT_FALSE(hub().Pause);
    ASSERT_TRUE(finishRun());
    ASSERT_TRUE(restart());
    EXPECT_NEAR(user().TimeScore, 3490, 3);
}

TEST_F(TimedModes, AWrongPressOnTheLastStairIsNoFinishButMayBeRevived)
{
    enterRun("TIME_ATTACK");
    ASSERT_TRUE(climb(199, 0.05f));
    pressWrong();
    const float stopped = hub().timeModeStartTime;
    ASSERT_TRUE(waitFor([&] { return canTap("reviveVideo"); }));
    ASSERT_TRUE(open("reviveVideo") && watchAdvert());
    ASSERT_TRUE(waitFor([] { return !hub().Failed; }));
    wait(2);
    EXPECT_EQ(hub().timeModeStartTime, stopped);
    pressRight();
    ASSERT_TRUE(finishRun());
    EXPECT_NEAR(user().TimeScore, stopped * 100, 5);
}

TEST_F(TimedModes, AFinishChimesTwiceButAGoalIsHeardAtOnce)
{
    enterRun("TIME_ATTACK");
    for (const bool isGoal : {false, true}) {
        stage().addActor("finish", 5).add<TimeFinishManager>().playFinishAni(isGoal);
        EXPECT_EQ(world().audio().timesPlayed("sound_goal"), isGoal);
        wait(2);
        EXPECT_EQ(world().audio().timesPlayed("sound_chime"), 2);
    }
}

TEST_F(TimedModes, TenSecondsEndWithTheFlagOnANewRecord)
{
    user().TimeSecondScore = 12;
    enterRun("TIME_SECOND");
    ASSERT_TRUE(climb(25));
    EXPECT_NEAR(hub().GameManager->gauge, 0.75f, 0.02f); // steps refill nothing
    EXPECT_EQ(actor("timeSecondBest")->position.y, stage().positionOf(12).y - 0.3f);
    wait(7.3f);
    EXPECT_FALSE(hub().Failed);
    wait(1);
    EXPECT_TRUE(hub().Failed);
    EXPECT_TRUE(shows("00.00"));
    EXPECT_EQ(actor("timeSecondBest")->position.y, stage().positionOf(25).y - 0.3f);
    ASSERT_TRUE(finishRun());
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().TimeSecondScore, 25);
}

TEST_F(TimedModes, AClearedSpurtLeadsToTheNextStageAndALateOneDoesNot)
{
    user().SpurtScore = 1;
    hub().setSelectMode(MODE_ID::SPURT); // the lobby still shows the staircase of the infinite mode
    ASSERT_TRUE(startRun());
    EXPECT_TRUE(shows("02.97"));
    ASSERT_TRUE(climb(14));
    pressRight();
    wait(1.5f); // the clock would have run out by now
    EXPECT_EQ(clipOf("spurtCoach"), "spurt_coach_clear");
    ASSERT_TRUE(finishRun());
    EXPECT_EQ(user().SpurtScore, 2);

    ASSERT_TRUE(startRun());
    EXPECT_EQ(stage().lastBlock(), 20);
    ASSERT_TRUE(climb(19));
    ASSERT_TRUE(waitFor([] { return hub().Failed; }, 2.2f));
    EXPECT_TRUE(shows("00.00"));
    EXPECT_EQ(clipOf("spurtCoach"), "spurt_coach_failed");
    EXPECT_EQ(clipOf("finish"), "spurt_finish_failed");
    ASSERT_TRUE(finishRun());
    EXPECT_EQ(user().SpurtScore, 2);
}
