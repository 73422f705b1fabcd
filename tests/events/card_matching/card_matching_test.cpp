#include "game/events/card_matching/CardBoard.h"
#include "tests/support/game_test.h"

namespace card_matching {
namespace {

class CardMatching : public GameTest
{
protected:
    CardBoard& board() { return *find("board")->get<CardBoard>(); }
    bool waitForRound(int round)
    {
        return waitFor(
            [&] { return board().isPlay() && static_cast<int>(board().card(0).card_type) / 3 == round; }, 40);
    }
    void turn(int place) { EXPECT_TRUE(tap("card" + std::to_string(place))); }

    // Turns the first card that is face down, and one that matches it or doesn't.
    void turnPair(bool matching)
    {
        int first = 0;
        while (board().card(first).isOpen) ++first;
        int second = first + 1;
        while (board().card(second).isOpen ||
               (board().card(second).card_type == board().card(first).card_type) != matching)
            ++second;
        turn(first);
        turn(second);
        wait(matching ? 0.5f : 1.4f);
    }
    void playGame(int mismatches)
    {
        ASSERT_TRUE(open("play"));
        for (int round = 0; round < MAX_ROUND; ++round) {
            ASSERT_TRUE(waitForRound(round));
            for (; mismatches > 0; --mismatches) turnPair(false);
            for (int pair = 0; pair < cardCount / 2; ++pair) turnPair(true);
        }
        ASSERT_TRUE(waitFor([this] { return isShown("result"); }));
    }
};

TEST_F(CardMatching, AGamePaysWhatMismatchesLeaveAndAVideoDoublesIt)
{
    openScreen("card-matching");
    playGame(2);
    EXPECT_EQ(points.get(), 10);
    ASSERT_TRUE(open("double") && watchAdvert());
    wait(0.5f);
    EXPECT_FALSE(canTap("double"));
    ASSERT_TRUE(open("ok"));
    playGame(13);
    ASSERT_TRUE(restart());
    EXPECT_EQ(points.get(), 21);
    EXPECT_EQ(plays.left(), 3);
}

TEST_F(CardMatching, EarlyAndThirdCardsAreIgnoredAndAGameGivenUpStaysCounted)
{
    plays.counter.set(4);
    openScreen("card-matching");
    ASSERT_TRUE(open("play"));
    wait(3);
    turn(11);
    EXPECT_FALSE(board().card(11).isOpen);
    ASSERT_TRUE(waitForRound(0));
    for (const int place : {0, 0, 1, 2}) turn(place);
    EXPECT_TRUE(board().card(1).isOpen);
    EXPECT_FALSE(board().card(2).isOpen);
    back();
    EXPECT_EQ(points.get(), 0);

    openScreen("card-matching");
    EXPECT_FALSE(canTap("dailyPlays/play"));
    ASSERT_TRUE(open("charge") && watchAdvert());
    EXPECT_TRUE(waitFor([] { return plays.left() == 5; }));
}

TEST_F(CardMatching, AStepIsStoredBeforeItIsUnwrappedAndTheLadderEndsInCurrency)
{
    points.set(18 * REWARD_OPEN_COUNT - 1);
    openScreen("card-matching");
    ASSERT_TRUE(open("reward") && restart());
    EXPECT_TRUE(isOwned(Reward::emoticon(EMOTICON_ID::glassmantears)));
    openScreen("card-matching");
    for (int step = 1; step < 17; ++step) ASSERT_TRUE(open("reward") && takeReward()) << step;
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_PAPER)));
    EXPECT_EQ(stepsTaken.get(), 16);
    EXPECT_EQ(points.get(), 19);
    EXPECT_FALSE(canTap("reward"));
}

}
}
