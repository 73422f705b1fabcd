#include "game/episodes/dancing_king/StageEffect.h"
#include "game/episodes/dancing_king/dance_run.h"
#include "game/episodes/dancing_king/rounds.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "tests/support/game_test.h"
#include "tests/support/runs.h"

namespace dancing_king {
namespace {

class DancingKingEpisode : public GameTest
{
protected:
    DancingKingEpisode() { openAllEpisodes(); }

    bool visit() { return openEpisode("DANCINGKING"); }
    static auto earned()
    {
        return std::tuple(user().coinCount - coins, user().gemCount - gems, user().crystalCount - crystals);
    }

    const DailyPlays& plays = episodeDef(EPISODE_ID::DANCINGKING).plays;
    const ProfileNumber letters = EPISODE_BYTE_DATA_ID::DANCINGKING_BONUS;
};

TEST_F(DancingKingEpisode, FromTheOpeningToTheGoldenJacket)
{
    user().updateOnOff(ONOFF_ID::IS_NEW_DANCINGKING_INFO, false, true);
    danceItems.set(3170);
    ASSERT_TRUE(visit() && open("ok", 30));
    for (int round = 1; round <= 15; ++round) {
        ASSERT_TRUE(shows(round < 15 ? "ROUND " + std::to_string(round) : "FINAL ROUND"));
        ASSERT_TRUE(open("judge") && open("ok", 13)) << round;
    }
    EXPECT_TRUE(isShown("episodeComplete") && !isShown("judge"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(earned(), std::tuple(2500, 340, 250));
    EXPECT_EQ(danceItems.get(), 0);
    EXPECT_TRUE(isOwned(Reward::skin(CHAR_ID::CHAR_SALESMAN, 6)) && isOwned(Reward::pet(PET_ID::PET_DJCAT)));

    ASSERT_TRUE(visit() && open("dailyPlays/play") && climb(100));
    EXPECT_EQ(hub().limitedItemCount, 0);
}

TEST_F(DancingKingEpisode, ARoundIsJudgedOnceWhateverInterruptsIt)
{
    roundLevel.set(13);
    danceItems.set(800);
    ASSERT_TRUE(visit() && tap("judge"));
    tap("judge");
    wait(2);
    back();
    EXPECT_TRUE(shows("400") && isShown("judgeUI"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(earned(), std::tuple(400, 50, 40));
    EXPECT_EQ(
        std::tuple(roundLevel.get(), danceItems.get(), selection(DANCINGKING_SETTING_TYPE::STAGE).get()),
        std::tuple(14, 450, 2));
    danceItems.set(399);
    EXPECT_TRUE(visit() && shows("399/400") && !canTap("judge"));
}

TEST_F(DancingKingEpisode, OnlySettingsThatWereWonCanBeChosen)
{
    roundLevel.set(6);
    ASSERT_TRUE(visit() && open("stageSettings"));
    for (const char* cell : {"Stage1", "Stage2", "Lighting1", "Lighting2", "Effect1", "Effect3"})
        ASSERT_TRUE(open(std::string(cell) + "/choose"));
    using enum DANCINGKING_SETTING_TYPE;
    for (const auto type : {STAGE, LIGHT, EFFECT}) EXPECT_EQ(selection(type).get(), 1);
    back();
    const StageEffect& effect = *find("stage/effect")->get<StageEffect>();
    EXPECT_FALSE(effect.isPlaying());
    EXPECT_TRUE(waitFor([&] { return effect.isPlaying(); }, 3));
    EXPECT_TRUE(waitFor([&] { return !effect.isPlaying(); }, 2));
}

TEST_F(DancingKingEpisode, ARunYieldsOneLetterAndFiveOpenFreeBonusRuns)
{
    letters.set(0b01011);
    ASSERT_TRUE(visit() && open("dailyPlays/play"));
    StageMgr& stage = *hub().GameManager->stageManager;
    ASSERT_TRUE(stage.putItem(stairItems[1], number(DANCINGKING_BONUS_ID::n), 3) && climb(80));
    EXPECT_EQ(stairItems[1].choose(stage, {}), StairItemRow::nothing);
    const int found = hub().limitedItemCount;
    ASSERT_TRUE(found > 0 && finishRun());
    EXPECT_EQ(std::pair(letters.get(), danceItems.get()), std::pair(0b01111, found));
    EXPECT_FALSE(canTap("bonus"));

    for (const ProfileNumber money : {MONEY_TYPE::GEM, MONEY_TYPE::CRYSTAL}) {
        setAllLetters(true);
        ASSERT_TRUE(open("dailyPlays/play") && climb(3) && finishRun());
        open("advert/close");
        const int before = money.get(), playsBefore = plays.left();
        ASSERT_TRUE(open("bonus"));
        EXPECT_FALSE(hub().GameManager->bonusTimeLabel->object().isShown()) << "the gauge tells it";
        for (int press = 0; press < 60; ++press) {
            ASSERT_TRUE(tap("bonusUp"));
            wait(0.1f);
        }
        const int picked = hub().limitedItemCount;
        ASSERT_TRUE(picked > 0 && waitFor([&] { return canTap("home"); }, 8));
        EXPECT_EQ(std::tuple(money.get(), plays.left(), letters.get(), danceItems.get()),
                  std::tuple(before + picked, playsBefore, 0, found));
    }
}

TEST_F(DancingKingEpisode, TheBonusRunIsPlayedByItsGuide)
{
    for (const RunRules* rules : allRules()) EXPECT_EQ(runNamed(runName(*rules)), rules) << runName(*rules);
    RunPlayer run(*this, *runNamed("LIMITED_MODE/DANCINGKING/BONUS"));
    ASSERT_TRUE(run.enter() && run.climb() && run.finish()) << run.trouble;
    EXPECT_GT(user().gemCount, gems);
}

}
}
