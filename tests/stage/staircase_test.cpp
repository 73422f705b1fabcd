/*
 * Tests how the staircase is built and what the things on it pay, by playing real runs from a
 * fixed seed. Settings that shape the building are made before start, which builds a staircase and
 * begins the run. climb then shows a callback what lies on the next stair before stepping there,
 * so a test can add up what is due and compare it with the profile or score. Errors logged during
 * a test make it fail in TearDown.
 */
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/stage/item_rows.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

namespace {
StageMgr& stage() { return *hub().GameManager->stageManager; }

// Somebody experienced, in the lobby before a run of the infinite mode.
class Staircase : public testing::Test
{
protected:
    void SetUp() override
    {
        // Errors left by an earlier test would otherwise be counted in TearDown.
        forgetLoggedErrors();
        ASSERT_TRUE(player.reachLobby());
        hub().isActiveCoinBuff = true;
    }
    void TearDown() override { EXPECT_EQ(loggedErrors(), 0); }

    // A new staircase, built with what the test has just changed.
    void start()
    {
        hub().GameManager->initGameManager();
        ASSERT_TRUE(player.startRun());
    }

    // Climbs without getting tired, and tells before each step what lies on the next stair.
    void climb(int stairs, const std::function<void(const std::vector<PlacedItem>&)>& before = {})
    {
        // The argument is the stair to reach, not a number of steps: climb(57) after climb(56)
        // takes one. Nothing happens if the climber is already there.
        while (hub().StaircaseCount < stairs) {
            std::vector<PlacedItem> next;
            for (const PlacedItem& item : stage().placedItems())
                if (item.count == hub().StaircaseCount + 2) next.push_back(item);
            if (before) before(next);
            hub().GameManager->setGauge(1);
            player.pressRight();
            game.step(2);
            // A failed ASSERT leaves climb but not the test that called it.
            ASSERT_FALSE(hub().Failed);
        }
    }

    // The order matters: the game keeps its profile in the folder and the player acts on the game,
    // so they are built in this order and destroyed in reverse.
    TemporaryFolder folder;
    Game game{{.profile = folder.path, .seed = 11}};
    Player player{game};
};

// Looks at the item's own kind, not just its row. Kinds of one row may share a name, as the coins
// worth 1, 5 and 10 do.
bool isCalled(const PlacedItem& item, std::string_view name)
{
    return item.row->kinds[static_cast<std::size_t>(item.kind)].name == name;
}
}

TEST_F(Staircase, LeadOnWithoutAGapAndTurnWhereTheyShow)
{
    start();
    climb(700);
    const auto& blocks = stage().listStageBlock();
    for (std::size_t i = 0; i + 1 < blocks.size(); ++i) {
        const Vec2 step = blocks[i + 1].position - blocks[i].position;
        EXPECT_NEAR(step.y, stage().blockSize.y, 0.001f) << i;
        // A stair's isLeft tells how it is reached from the one before. The turn flag looks the
        // other way: it is set on the stair after which the direction changes.
        EXPECT_NEAR(step.x, blocks[i + 1].isLeft ? -stage().blockSize.x : stage().blockSize.x, 0.001f) << i;
        EXPECT_EQ(blocks[i].turn, blocks[i].isLeft != blocks[i + 1].isLeft) << i;
    }

    // Everybody learns on the same stairs.
    const auto turnsFor = [&](int best) {
        user().BestScore = best;
        hub().GameManager->initGameManager();
        std::string turns;
        for (const BlockInfo& block : blocks) turns += block.turn ? '1' : '0';
        return turns;
    };
    // Up to a best score of 199 two staircases are alike; from 200 on they differ.
    EXPECT_EQ(turnsFor(199), turnsFor(199));
    EXPECT_NE(turnsFor(200), turnsFor(200));
}

TEST_F(Staircase, EveryCoinOnTheWayIsPaidOnceAndIsInTheProfileAtOnce)
{
    start();
    int expected = user().coinCount;
    climb(600, [&](const std::vector<PlacedItem>& next) {
        // Runs before the step, so it checks the coins of the stairs already climbed. With 100
        // expected and a coin of kind 1 next, 105 must be in the profile by the following call.
        EXPECT_EQ(user().coinCount, expected) << hub().StaircaseCount;
        constexpr int values[] = {1, 5, 10};
        for (const PlacedItem& item : next)
            if (isCalled(item, "coin")) expected += values[item.kind];
    });
    EXPECT_GT(hub().gameScore.coin, 50);
}

TEST_F(Staircase, AWrongPressCollectsNothing)
{
    start();
    for (bool isOverCoin = false; !isOverCoin;)
        climb(hub().StaircaseCount + 1, [&](const auto&) {
            for (const PlacedItem& item : stage().placedItems())
                isOverCoin |= item.count == hub().StaircaseCount + 3;
        });
    const int coins = user().coinCount, stairs = hub().StaircaseCount;
    const std::size_t items = stage().placedItems().size();
    player.pressWrong();
    game.step(2);
    EXPECT_TRUE(hub().Failed);
    EXPECT_EQ(hub().StaircaseCount, stairs);
    EXPECT_EQ(user().coinCount, coins);
    EXPECT_EQ(stage().placedItems().size(), items);
}

TEST_F(Staircase, AMultiplierPaysTheHalvesItOwes)
{
    start();
    user().multipleCoin = 1.5f;
    // Starts without a fraction owed from before, which would shift the sum below.
    user().multipleDecimalCoin = 0;
    const int before = user().coinCount;
    int worth = 0;
    climb(300, [&](const std::vector<PlacedItem>& next) {
        for (const PlacedItem& item : next)
            if (isCalled(item, "coin")) worth += item.kind == 0 ? 1 : 5;
    });
    // Keeps the test from passing on a staircase with hardly any coins.
    ASSERT_GT(worth, 10);
    // One and a half times in whole numbers: coins worth 11 pay 16, and the remaining half is
    // still owed.
    EXPECT_EQ(user().coinCount - before, worth * 3 / 2);
}

TEST_F(Staircase, AGoldenPigTurnsTwentyStairsToGoldAndAGemDuckFiveToGems)
{
    // For each animal, the number of stairs it turns and the score it feeds. The pointer to a
    // member lets one loop read either coins or gems.
    for (const auto& [animal, golden, earned] :
         {std::tuple("goldpig", 20, &GameScoreInfo::coin), {"gemduck", 5, &GameScoreInfo::gem}}) {
        SCOPED_TRACE(animal);
        int stair = 0;
        // Builds staircases until the animal turns up, at most a hundred. A stair of 0 means that
        // it hasn't been found.
        for (int tries = 0; tries < 100 && stair == 0; ++tries) { // chance decides which of the two comes
            hub().goldPigItemInfo = {.itemPer = 499, .itemCount = 0};
            hub().GameManager->initGameManager();
            for (const PlacedItem& item : stage().placedItems())
                if (isCalled(item, animal)) stair = item.count - 1;
        }
        ASSERT_GT(stair, 0);
        // Not start(), which would build a new staircase and lose the animal just found.
        ASSERT_TRUE(player.startRun());
        climb(stair - 1);
        ASSERT_TRUE(stage().putItem(goldStairCoin(BLOCK_TYPE::GOLD), 0, stair + 1));
        climb(stair);
        const int before = hub().gameScore.*earned;
        climb(stair + golden + 2, [&](const std::vector<PlacedItem>& items) {
            const int next = hub().StaircaseCount + 1;
            const BlockInfo& block = stage().listStageBlock()[static_cast<std::size_t>(next)];
            // Checks both edges: with a pig on stair 30, stairs 31 to 50 must be changed, and 51
            // and 52 must be normal.
            EXPECT_EQ(block.block->blockType() != BLOCK_TYPE::NORMAL, next <= stair + golden) << next - stair;
            for (const PlacedItem& item : items)
                EXPECT_FALSE(block.block->blockType() == BLOCK_TYPE::GEM && isCalled(item, "coin"));
        });
        // At least one for each changed stair; other finds on the way may add more.
        EXPECT_GE(hub().gameScore.*earned - before, golden);
        // Ends this run, so that the second animal gets one of its own.
        player.pressWrong();
        ASSERT_TRUE(player.finishRun());
    }
    stage().increaseGoldPigItemCount = 80;     // as the first pig of a run leaves it
    hub().setSelectMode(MODE_ID::TIME_ATTACK); // none comes there, but its steps count towards the next
    hub().GameManager->initGameManager();
    EXPECT_EQ(stage().increaseGoldPigItemCount, 40);
}

TEST_F(Staircase, BuffsBringGemsCrystalsAndHeapsOfCoins)
{
    start();
    for (const BUFF_ID buff : enumValues<BUFF_ID>()) hub().buffInfoDic[buff] = true;
    const int gemsBefore = user().gemCount, crystalsBefore = user().crystalCount;
    std::map<std::string_view, int> taken;
    climb(400, [&](const std::vector<PlacedItem>& next) {
        // Counts by the name of the row's first kind, so the kinds of a row go into one sum.
        for (const PlacedItem& item : next) ++taken[item.row->kinds[0].name];
    });
    EXPECT_GT(taken["gem"], 0);
    EXPECT_GT(taken["crystal"], 0);
    EXPECT_EQ(user().gemCount - gemsBefore, taken["gem"]);
    EXPECT_EQ(user().crystalCount - crystalsBefore, taken["crystal"]);
}

TEST_F(Staircase, AWordIsCollectedLetterByLetterAndNoneTwice)
{
    // N is already owned, so just the other four letters may come.
    user().bonusDictionary.set(BONUS_TYPE::N, true);
    hub().bonusInfo = {.itemPer = 1000, .itemCount = 0};
    start();
    // A multiset, since a set would hide a letter that came twice.
    std::multiset<std::string_view> letters;
    climb(300, [&](const std::vector<PlacedItem>& next) {
        hub().bonusInfo = {.itemPer = 1000, .itemCount = 0}; // letters all the time
        // The first kind tells the row of letters from other rows; the item's own kind tells which
        // letter it is.
        for (const PlacedItem& item : next)
            if (item.row->kinds[0].name == "coin_b") letters.insert(item.row->kinds[item.kind].name);
    });
    EXPECT_EQ(letters, (std::multiset<std::string_view>{"coin_b", "coin_o", "coin_s", "coin_u"}));
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>()) EXPECT_TRUE(user().bonusDictionary.get(letter));
}

TEST_F(Staircase, AGoldenStairKeepsNobodyFromComing)
{
    start();
    climb(60);
    stage().makeGoldRizudo(70, BLOCK_TYPE::GOLD); // over the stair where the cheerleader waits
    int metAt = 0;
    climb(140, [&](const std::vector<PlacedItem>& next) {
        for (const PlacedItem& item : next)
            if (isCalled(item, "tutorial_item_cheerleader")) metAt = hub().StaircaseCount + 1;
    });
    // Stays 0 if she isn't met at all, so this checks both that she comes and where.
    EXPECT_EQ(metAt, 131);
}

TEST_F(Staircase, TheFlagOfTheRecordStandsOnItsStairAndIsKickedAway)
{
    // Set before start(), as the flag is placed for the best score known when the run is prepared.
    user().BestScore = 57;
    start();
    climb(56);
    Object* flag = game.world().findObject("record");
    ASSERT_TRUE(flag && flag->isShown());
    EXPECT_NEAR(flag->position.x, stage().positionOf(57).x, 0.01f);
    climb(57);
    player.wait(1.2f);
    // The flag is hidden rather than destroyed, so the pointer can still be read here.
    EXPECT_FALSE(flag->isShown());
}

// The pictures of a step, a fall and standing hang differently; the feet stay where they are.
TEST_F(Staircase, WhoeverErrsFirstFallsFromWhereHeStood)
{
    // Errs on the very first press, after one step and after several, so that different pictures
    // come before the fall.
    for (const int stairs : {0, 1, 5}) {
        start();
        climb(stairs);
        const Vec2 stair = stage().positionOf(stairs);
        // The stair's turn flag is the right answer for the next step, so its opposite is sure to
        // be wrong. Stepping directly, without letting time pass, allows the position to be
        // checked before the fall moves him.
        hub().GameManager->step(!stage().listStageBlock()[static_cast<std::size_t>(stairs)].turn);
        const Object& climber = *hub().GameManager->Player;
        EXPECT_EQ(hub().StaircaseCount, stairs);
        EXPECT_NEAR(climber.position.x, stair.x, 0.001f) << stairs;
        // He stands half a block below the position of his stair.
        EXPECT_NEAR(climber.position.y, stair.y - stage().blockSize.y / 2, 0.001f) << stairs;
        player.wait(1.5f);
        EXPECT_LT(climber.position.y, stair.y - 10) << stairs;
        // The run isn't over yet while he falls; finishRun ends it before the next round starts
        // another.
        EXPECT_TRUE(hub().GamePlay);
        ASSERT_TRUE(player.finishRun());
    }
}
