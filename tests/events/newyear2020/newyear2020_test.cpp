#include "game/events/newyear2020/event.h"
#include "tests/support/game_test.h"

namespace newyear2020 {
namespace {

class Newyear2020 : public GameTest
{
protected:
    void start(int owned)
    {
        sticks.set(owned);
        openScreen("newyear2020");
    }

    // From the throw to the closed popup of its reward.
    bool seeThrow()
    {
        if (!waitFor([this] { return canTap("gourd") || canTap("close"); })) return false;
        for (int taps = 0; taps < 4 && open("gourd", 0.1f); ++taps) wait(0.5f);
        wait(1.5f); // the popup of a reward stays while it opens
        return open("close");
    }
};

TEST_F(Newyear2020, FortyThrowsWinBothPrizes)
{
    start(205);
    for (int thrown = 0; thrown < EVENT_NEWYEAR_MAX_REWARD_COUNT; ++thrown) {
        ASSERT_TRUE(open("playYut") && open("throw") && seeThrow() && open("closeYut")) << thrown;
        if (!isPrizeDue()) continue;
        EXPECT_FALSE(canTap("playYut"));
        ASSERT_TRUE(open("complete"));
        wait(2);
        ASSERT_TRUE(restart());
        openScreen("newyear2020");
    }
    EXPECT_TRUE(hub().getIsCompleteNewyearEvent() && isShown("completePanel"));
    EXPECT_EQ(textOf("gourdLabel"), "x0");
    EXPECT_EQ(sticks.get(), 5);
    EXPECT_FALSE(canTap("playYut") || throwYut(true));
}

TEST_F(Newyear2020, TheSticksLieOnTheStairs)
{
    sticks.set(4);
    ASSERT_TRUE(findOneFor("newyear2020", sticks) && open("playYut") && open("throw") && seeThrow());
    EXPECT_EQ(patternIndex.get(), 1);
}

TEST_F(Newyear2020, EverySequenceEndsOnItsSixteenthGourdAndEveryListOnItsEighthPiece)
{
    for (int type = 1; type <= patternType.most; ++type) {
        for (const Index& index : {unitCell, patternIndex, gourdsOpened}) index.set(0);
        patternType.set(type);
        rewardType.set(type % rewardType.most + 1);
        int gourds = 0, found = 0;
        while (const auto thrown = throwYut(true)) {
            gourds += thrown->isGourd;
            found += thrown->reward.type == MYSTERY_ITEM_TYPE::EVENT_ITEM;
        }
        EXPECT_EQ(std::pair(gourds, found), std::pair(16, 8)) << type;
    }
}

TEST_F(Newyear2020, AVideoBringsOneMoreThrowWhichACrashDoesNotLose)
{
    patternType.set(1);
    start(5);
    ASSERT_TRUE(open("playYut") && open("throw") && seeThrow());
    EXPECT_EQ(user().coinCount, coins + 100);
    back();
    ASSERT_TRUE(open("video") && watchAdvert());
    wait(0.5f);
    ASSERT_TRUE(restart());
    EXPECT_EQ(std::tuple(unitCell.get(), pieces.get(), playCount.get(), sticks.get()),
              std::tuple(3, 1, 2, 0));
}

TEST_F(Newyear2020, ADamagedSaveStartsAfresh)
{
    for (const Index& index : {unitCell, patternIndex, gourdsOpened, pieces, patternType, rewardType})
        index.set(200);
    start(5);
    ASSERT_TRUE(open("playYut") && open("throw") && seeThrow());
    EXPECT_EQ(patternIndex.get(), 1);
}

}
}
