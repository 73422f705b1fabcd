#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/modes/hard/HardModeUIManager.h"
#include "game/modes/megavolt/VoltModeUIManager.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/stage/StairWalker.h"
#include "tests/support/game_test.h"
#include "tests/support/runs.h"

class HazardModes : public GameTest
{
protected:
    static GameMgr& mgr() { return *hub().GameManager; }
    static StageMgr& stage() { return *mgr().stageManager; }
    static float crest() { return findModeEffect(ModeEffect::Wave)->position.y; }
    static float light() { return findModeEffect(ModeEffect::Night)->scale.x; }
    static bool isCharged(int stair)
    {
        return dynamic_cast<megavolt::VoltModeUIManager&>(*mgr().modeHud()).isOnVolt(stair);
    }
    static StairWalker& thief() { return *World::current().stage().getBelow<StairWalker>(); }
    static std::string pictureOf(int stair)
    {
        return stage().block(stair).block->get<Sprite>()->spriteName();
    }
    static int nextTorch()
    {
        for (const PlacedItem& item : stage().placedItems())
            if (item.row->kinds[0].name == "torch") return item.count - 1;
        return 0;
    }
    bool failsWithin(float seconds)
    {
        return waitFor([] { return hub().Failed; }, seconds);
    }
};

TEST_F(HazardModes, TheWaveWarnsThenTakesWhoeverStandsStill)
{
    enterRun("WAVE");
    wait(3);
    EXPECT_EQ(crest(), -300);
    pressRight();
    wait(0.5f);
    EXPECT_FALSE(shows("DANGER") || shows("위험"));
    wait(0.5f);
    EXPECT_TRUE(isShown("warning"));
    EXPECT_FALSE(failsWithin(1.5f));
    EXPECT_TRUE(failsWithin(0.25f)); // 270 units at 102 a second
    wait(0.9f);
    EXPECT_GT(crest(), 100);
    ASSERT_TRUE(finishRun() && closePopups() && startRun());
    EXPECT_EQ(crest(), -300);
    EXPECT_FALSE(isShown("warning"));
    ASSERT_TRUE(reachLobby());
    EXPECT_FALSE(findModeEffect(ModeEffect::Wave));
}

TEST_F(HazardModes, TheWaveGrowsFasterAndARevivePutsItBack)
{
    enterRun("WAVE");
    ASSERT_TRUE(climb(205, 0.05f));
    EXPECT_GT(crest(), -571);
    EXPECT_NEAR(mgr().GuageSpeed, 1.7f + 5 * 0.12f + 5 * 0.1f, 0.001f);
    pressWrong();
    const float left = crest();
    wait(1.5f);
    EXPECT_EQ(crest(), left);
    ASSERT_TRUE(finishRun(true));
    EXPECT_EQ(crest(), -300);
    ASSERT_TRUE(climb(210) && failsWithin(5) && finishRun());
    EXPECT_EQ(user().WaveScore, 210);
}

TEST_F(HazardModes, ASafeStairProtectsFromOneStrikeOnly)
{
    enterRun("MEGAVOLT");
    EXPECT_FALSE(isCharged(0));
    do pressRight();
    while (isCharged(hub().StaircaseCount));
    const int safe = hub().StaircaseCount;
    EXPECT_TRUE(isCharged(safe + 1) && isCharged(safe + 2));
    for (const bool warns : {false, true, false, true, false}) {
        wait(0.25f);
        EXPECT_EQ(stage().block(safe + 1).block->object().child("voltWarning")->isShown(), warns);
        wait(0.27f);
    }
    EXPECT_FALSE(hub().Failed);
    EXPECT_TRUE(isCharged(safe));
    EXPECT_FALSE(failsWithin(2.6f));
    EXPECT_TRUE(failsWithin(0.6f));
    EXPECT_FALSE(mgr().Player->isShown());
    ASSERT_TRUE(finishRun() && closePopups() && startRun());
    EXPECT_EQ(user().VoltScore, safe);
    EXPECT_TRUE(mgr().Player->isShown());
}

TEST_F(HazardModes, TheStrikesComeFasterAndCanAllBeAvoided)
{
    RunPlayer run = enterRun("MEGAVOLT");
    ASSERT_TRUE(run.climb(300)) << run.trouble;
    ASSERT_GT(hub().voltMainTime, 30);
    EXPECT_LE(hub().voltDefaultTime, 0.41f);
    EXPECT_GE(hub().voltRandomMaxRizudo, 6);
}

TEST_F(HazardModes, ACaughtThiefPaysOnceAndAnEscapedOneNothing)
{
    user().ThiefScore = 3;
    RunPlayer run = enterRun("THIEF");
    EXPECT_TRUE(shows("150"));
    wait(1);
    EXPECT_EQ(thief().stair(), 10);
    pressRight();
    wait(5);
    EXPECT_EQ(thief().lead(), 11);
    ASSERT_TRUE(run.climb() && run.isWon());
    const int before = user().coinCount;
    ASSERT_TRUE(finishRun() && closePopups());
    EXPECT_EQ(user().coinCount, before + 150);

    ASSERT_TRUE(startRun());
    EXPECT_TRUE(shows("200"));
    while (thief().lead() > 1) pressRight();
    pressWrong(); // at arm's length
    const int second = user().coinCount;
    ASSERT_TRUE(finishRun());
    EXPECT_EQ(user().coinCount, second);
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().ThiefScore, 4);
    EXPECT_GE(user().coinCount, second);
}

TEST_F(HazardModes, TheTorchBurnsDownAndTheNextOneLiesFarther)
{
    enterRun("TORCH");
    EXPECT_GE(light(), 12);
    pressRight();
    wait(10);
    EXPECT_NEAR(light(), 8.2f, 0.5f);
    ASSERT_TRUE(climb(45, 0.02f));
    const int first = nextTorch();
    EXPECT_TRUE(first >= 49 && first <= 53) << first;
    ASSERT_TRUE(climb(first, 0.02f));
    wait(0.3f);
    EXPECT_GT(light(), 11.5f);
    EXPECT_EQ(hub().gameScore.getTorch, 1);
    while (!nextTorch() && hub().StaircaseCount < 200) pressRight();
    EXPECT_GE(nextTorch(), first + 60);

    wait(21);
    EXPECT_FALSE(hub().Failed);
    EXPECT_LT(light(), 1.1f);
    EXPECT_FALSE(isShown("fire"));
    pressWrong();
    ASSERT_TRUE(finishRun(true));
    wait(0.3f);
    EXPECT_GE(light(), 12);
    EXPECT_TRUE(isShown("fire"));
}

TEST_F(HazardModes, ATorchThatIsDueOnGoldComesAfterIt)
{
    enterRun("TORCH");
    stage().makeGoldRizudo(70, BLOCK_TYPE::GOLD);
    ASSERT_TRUE(climb(60, 0.02f));
    EXPECT_EQ(nextTorch(), 71);
}

TEST_F(HazardModes, GlassTurnsShatterAndARevivedClimberFindsHisWhole)
{
    enterRun("GLASS");
    ASSERT_TRUE(climb(150, 0.05f));
    const auto isPlainTurn = [](int stair) {
        return stage().block(stair).turn && stage().block(stair).block->blockType() == BLOCK_TYPE::NORMAL;
    };
    while (!isPlainTurn(hub().StaircaseCount + 1)) pressRight();
    const int turn = hub().StaircaseCount + 1;
    EXPECT_EQ(pictureOf(turn), "Staircase_glassturn1");
    pressRight();
    ASSERT_TRUE(failsWithin(5));
    EXPECT_EQ(pictureOf(turn), "Staircase_glassturnbroken5");
    ASSERT_TRUE(finishRun(true));
    wait(0.5f);
    EXPECT_EQ(pictureOf(turn), "Staircase_glassturn1");

    ASSERT_TRUE(climb(900, 0.02f));
    const auto& blocks = stage().listStageBlock();
    EXPECT_TRUE(std::none_of(blocks.begin(), blocks.begin() + 500, std::mem_fn(&BlockInfo::isGlass)));
    EXPECT_NEAR(static_cast<double>(std::ranges::count_if(blocks, &BlockInfo::isGlass)), 12, 11);
}

TEST_F(HazardModes, TheHardModeOpensAtFourHundred)
{
    user().BestScore = 399;
    ASSERT_TRUE(open("modes"));
    EXPECT_TRUE(isShown("hardCell/lock"));
    EXPECT_FALSE(isShown("HARD"));
    back();
    user().BestScore = 400;
    EXPECT_TRUE(open("modes") && open("HARD"));
}

TEST_F(HazardModes, TheHardGaugeFillsBarByBarUpToWhatWasBought)
{
    user().upgradeDictionary.set(UPGRADE_TYPE::HARD_MODE, 7); // 2.4 bars
    enterRun("HARD");
    auto& hud = *runningHud<hard::HardModeUIManager>();
    EXPECT_EQ(hud._getNowHardGuageIndex(), 2);
    hud._subHardModeGaugeBar(9);
    EXPECT_EQ(mgr().gauge, 0);
    for (const auto& [add, top] : {std::pair{1.0f, 0}, {1.0f, 1}, {0.01f, 2}, {9.0f, 2}}) {
        hud.addHardModeGaugeBar(add);
        EXPECT_EQ(hud._getNowHardGuageIndex(), top) << mgr().gauge;
    }
    EXPECT_FLOAT_EQ(mgr().gauge, 2.4f);
}

TEST_F(HazardModes, AnUpgradeLengthensTheHardGaugeAtOnce)
{
    enterRun("HARD");
    EXPECT_FALSE(isShown("bar1"));
    user().coinCount = 500;
    ASSERT_TRUE(open("upgrade"));
    EXPECT_EQ(user().coinCount, 0);
    EXPECT_TRUE(isShown("bar1") && shows("+20%"));
    ASSERT_TRUE(open("upgrade") && closePopups());
    pressRight();
    EXPECT_FALSE(isShown("upgrade"));
    EXPECT_FALSE(failsWithin(1.3f));
    EXPECT_TRUE(failsWithin(0.2f)); // 1.2 bars at 0.86 a second
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().upgradeDictionary.get(UPGRADE_TYPE::HARD_MODE), 1);

    user().upgradeDictionary.set(UPGRADE_TYPE::HARD_MODE, 99);
    enterRun("HARD");
    EXPECT_TRUE(isShown("bar3") && shows("+300%"));
    EXPECT_FALSE(isShown("upgrade"));
    ASSERT_TRUE(climb(110, 0.05f));
    EXPECT_NEAR(mgr().GuageSpeed, 0.86f + 4 * 0.06f + 0.02f, 0.001f);
}
