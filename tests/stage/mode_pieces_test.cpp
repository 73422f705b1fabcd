/*
 * Tests the pieces that game modes are put together from: walking rivals, placed items, props on
 * the map and borrowed selections, along with what a retry or going home leaves of them. The tests
 * set a piece up through the running game, let time pass with wait or step, and then look at its
 * state.
 */
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/hud/counted_items.h"
#include "game/kit/borrowed_selection.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StairWalker.h"
#include "game/visuals/ScrollingMap.h"
#include "tests/support/climb.h"

class ModePieces : public Climb
{
protected:
    StageMgr& stage() { return *run().stageManager; }

    StairWalker& rivalOn(int number)
    {
        StairWalker& rival = stage().addActor("rival", 9).add<StairWalker>();
        rival.dress(CHAR_ID::CHAR_BOXER);
        rival.standOn(number);
        return rival;
    }
};

TEST_F(ModePieces, AWalkerClimbsOnlyWhileTheRunDoesAndKeepsHisLead)
{
    // A Ref rather than a plain reference, because the end of the test asks whether the rival is
    // gone.
    const Ref<StairWalker> rival = rivalOn(2);
    rival->interval = 0.09f;
    rival->waitsAtLead = 8;
    int steps = 0;
    rival->stepped = {rival.get(), [&] {
                          ++steps;
                          EXPECT_EQ(rival->object().position, run().placeOn(rival->stair()));
                          EXPECT_EQ(rival->object().scale.x > 0, stage().block(rival->stair()).isLeft);
                      }};
    player.wait(1);
    EXPECT_EQ(steps, 0);
    climb(1);
    player.wait(0.5f);
    // Half a second holds five intervals of 0.09 seconds (0.45) but not a sixth (0.54).
    EXPECT_EQ(steps, 5);
    player.wait(1);
    // The second that passed had time for eleven more steps, so it is waitsAtLead that holds him.
    EXPECT_EQ(rival->lead(), 8);
    climb(5);
    player.pressWrong();
    // The wrong press ends the climb, and a whole second must then not move him.
    const int reached = rival->stair();
    player.wait(1);
    EXPECT_EQ(rival->stair(), reached);
    run().onHomeButtonTouch(false);
    game.step(2);
    EXPECT_FALSE(rival);
}

TEST_F(ModePieces, AWalkerBeyondTheTopAppearsWithHisStairAndFallsAwayOnce)
{
    StairWalker& rival = rivalOn(45);
    EXPECT_FALSE(rival.anim().sprite().enabled());
    climb(30);
    game.step();
    EXPECT_TRUE(rival.anim().sprite().enabled());
    int ends = 0;
    // Asked to fall twice, he must still report one end: none after 1.4 of the 1.5 seconds, and
    // one after 1.7.
    for (int again = 0; again < 2; ++again) rival.fallAway(1.5f, {&rival, [&] { ++ends; }});
    player.wait(1.4f);
    EXPECT_EQ(ends, 0);
    EXPECT_LT(rival.object().position.y, stair(45).y - 5);
    player.wait(0.3f);
    EXPECT_EQ(ends, 1);
}

TEST_F(ModePieces, AStruckClimberIsGoneUntilHeIsRevived)
{
    climb(120);
    run().playerMove->strikeDown("boxer_drop_hp", 1);
    player.wait(0.5f);
    EXPECT_FALSE(run().Player->isShown());
    ASSERT_TRUE(player.finishRun(true));
    EXPECT_TRUE(run().Player->isShown());
    climb(3);
    // The count goes on from 120 after the revival instead of starting again.
    EXPECT_EQ(stairs(), 123);
}

TEST_F(ModePieces, ItemsThatAModePutsPayOnceUnlessTheyAreRemoved)
{
    // Static, because the reward lambda captures nothing and can reach no local variable
    // otherwise. It is set to zero separately, as its value would outlast a repeated test.
    static int paid = 0;
    paid = 0;
    static constexpr StairItemKind kinds[] = {{"goldpig"}};
    static constexpr StairItemRow row{
        .atMost = 3,
        .kinds = kinds,
        .reward = [](StageMgr&, int) { ++paid; },
        .leave = [](MemoryPoolObject& item, int) { item.kickAway("goldpig_turn", true); }};
    // Stair 500 is refused. Stairs 2, 3 and 7 then use up atMost, so a fourth item on stair 8 is
    // refused as well.
    EXPECT_FALSE(stage().putItem(row, 0, 500));
    for (const int number : {2, 3, 7}) EXPECT_TRUE(stage().putItem(row, 0, number));
    EXPECT_FALSE(stage().putItem(row, 0, 8));
    // The item on stair 7, put down last and still ahead after four stairs.
    const Ref<MemoryPoolObject> last = stage().placedItems().back().object;
    climb(4);
    EXPECT_EQ(paid, 2);
    stage().removeItems(row);
    player.wait(0.5f);
    EXPECT_GT(last->object().position.x, stair(7).x + 5);
    player.wait(0.7f);
    EXPECT_FALSE(last->isUse());
    // Climbs six more, to stair 10. Stair 7 lies on the way, but its item was removed and mustn't
    // pay.
    climb(6);
    EXPECT_EQ(paid, 2);
}

TEST_F(ModePieces, AFourthCountedKindSharesTheDrawsOfTheThirdAndIsWorthMore)
{
    static constexpr StairItemKind kinds[] = {{"goldpig"}, {"goldpig"}, {"goldpig"}, {"goldpig"}};
    static constexpr StairItemKind firstThree[] = {kinds[0], kinds[1], kinds[2]};
    static constexpr StairItemRow three = countedItems<180, 210>(firstThree),
                                  four = countedItems<180, 210>(kinds);
    // Draws from 210 up give kind 0 and those from 180 to 209 kind 1, with three kinds or four.
    // Below 180 the third kind has everything to itself, while a fourth takes part of it: 160
    // still gives 2, but 179 gives 3.
    const struct
    {
        int draw, ofThree, ofFour;
    } draws[] = {{160, 2, 2}, {179, 2, 3}, {180, 1, 1}, {209, 1, 1}, {210, 0, 0}, {250, 0, 0}};
    for (const auto& [draw, ofThree, ofFour] : draws) {
        EXPECT_EQ(three.choose(stage(), {.draw = draw}), ofThree) << draw;
        EXPECT_EQ(four.choose(stage(), {.draw = draw}), ofFour) << draw;
    }
    // The kind with index 3 counts for four items.
    ASSERT_TRUE(stage().putItem(four, 3, 2));
    climb(3);
    EXPECT_EQ(hub().limitedItemCount, 4);
}

TEST_F(ModePieces, ACarriedPropSinksOutOfSightAndGoesWithTheStaircase)
{
    const Ref<Object> still = run().scrollingMap->addProp("monster", {3.6f, 8});
    const Ref<Object> doll = run().scrollingMap->addProp("doll", {3.6f, 4});
    // Only the doll is tied to the climb. After sixty stairs it has sunk from 4 to somewhere
    // between -0.5 and -2.5, while the monster is still at 8.
    run().scrollingMap->carryAlong(*doll);
    ASSERT_TRUE(player.climb(60));
    EXPECT_EQ(still->worldPosition().y, 8);
    EXPECT_LT(doll->position.y, -0.5f);
    EXPECT_GT(doll->position.y, -2.5f);
    run().onHomeButtonTouch(false);
    game.step(2);
    EXPECT_FALSE(still || doll);
}

TEST_F(ModePieces, ARetryKeepsOnlyTheModeButAnEpisodeItsWholeLoan)
{
    // The first round is a plain retry, which keeps the borrowed mode but not the map or
    // character; the second is an episode, which keeps all three. Going home must give the loan
    // back in both, which also clears the way for the next round.
    for (const bool isEpisode : {false, true}) {
        BorrowedSelection::Instance()->borrowPlace(MODE_ID::SPURT, MAP_ID::MAP_PARK);
        BorrowedSelection::Instance()->borrowCharacter(CHAR_ID::CHAR_ELF);
        hub().isLimitedChallenge = isEpisode;
        run().updateGameManager();
        run().onResetButtonTouch(true, true);
        EXPECT_EQ(hub().SelectMode, MODE_ID::SPURT);
        EXPECT_EQ(hub().SelectMap == MAP_ID::MAP_PARK, isEpisode);
        EXPECT_EQ(hub().SelectCharacter == CHAR_ID::CHAR_ELF, isEpisode);
        run().onHomeButtonTouch(false);
        EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
        EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_CITY);
    }
}

TEST_F(ModePieces, AStairThatTurnsToGoldStopsItsOwnClip)
{
    BlockManager& block = *stage().block(3).block;
    // Starts a clip on the stair before it turns. If the clip ran on, its next picture would
    // replace the golden one during the wait.
    block.playSkin("block_glass_up");
    stage().makeGoldRizudo(5, BLOCK_TYPE::GOLD);
    player.wait(0.5f);
    EXPECT_EQ(block.get<Sprite>()->spriteName(), "staircase_goldbar");
}

TEST_F(ModePieces, ARetryOnThePlayScreenStartsWithTheCameraAtTheFoot)
{
    const Vec2 atFoot = game.world().camera.position;
    ASSERT_TRUE(player.climb(30));
    run().onResetButtonTouch(true, false);
    // Compared without a step in between: the camera must be at the foot as soon as the reset
    // returns.
    EXPECT_NEAR(game.world().camera.position.y, atFoot.y, 0.01f);
}
