#include "engine/audio.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

class Fanfare : public GameTest
{
protected:
    int heard()
    {
        int times = 0;
        for (const std::string_view sound :
             {"sound_finish", "sound_goal", "sound_bestrecord", "sound_pvp_win", "sound_eventmode_caught",
              "adventure/sound_adventure_battle_win", "adventure/sound_adventure_result_clear",
              "event/eventschool2022/sound_school2022_clear", "missioncomicbook/mission_comicbook_clear"})
            times += world().audio().timesPlayed(sound);
        return times;
    }
};

TEST_F(Fanfare, EveryWinHasOne)
{
    setDate(2023, 10, 28); // all dungeons are open
    int wins = 0;
    for (const RunRules* rules : allRules()) {
        // Where only the clock ends the run, nothing is won.
        if (rules->mode == MODE_ID::TUTORIAL || rules->mode == MODE_ID::TIME_SECOND || rules->clock > 0)
            continue;
        SCOPED_TRACE(runName(*rules));
        RunPlayer run(*this, *rules);
        ASSERT_TRUE(run.enter()) << run.trouble;
        if (!run.hasGoal()) continue;
        const int before = heard();
        ASSERT_TRUE(run.climb() && run.finish()) << run.trouble;
        EXPECT_TRUE(!isShown("advert") || open("advert/close")); // nothing is heard behind it
        wait(3);
        EXPECT_EQ(heard(), before + 1);
        ++wins;
    }
    EXPECT_GE(wins, 20);
}

TEST_F(Fanfare, ANewBestHasOneInPlaceOfTheTuneOfALostRun)
{
    const Setting store("VANTREL_STORE_ADDRESS", "https://store.example/"); // so a rating is asked for
    user().BestScore = 40;
    user().PlayCount = 10;
    for (const char* name : {"NORMAL", "WAVE", "TIME_SECOND"}) {
        SCOPED_TRACE(name);
        RunPlayer run = enterRun(name);
        const int before = heard();
        ASSERT_TRUE(run.climb(60) && run.finish()) << run.trouble;
        wait(4);
        EXPECT_EQ(heard(), before + 1);
        EXPECT_EQ(world().audio().timesPlayed("sound_gameover"), 0);
    }
}
