#include "game/events/newyear2021/event.h"
#include "tests/support/game_test.h"

namespace newyear2021 {
namespace {

class Newyear2021 : public GameTest
{
protected:
    Newyear2021() : GameTest({.language = "ko"}) {}

    void start(int question)
    {
        gongs.set(500);
        questionID.set(question);
        ASSERT_TRUE(open("newsMenu") && open("newyear2021"));
    }

    int wakeHim()
    {
        int beaten = 0;
        for (; isShown("wakePanel") && open("wake"); wait(0.4f)) ++beaten;
        return beaten;
    }

    bool answer(std::size_t choice)
    {
        EXPECT_FALSE(canTap("check"));
        for (const char* cell : {"answer0", "answer1", "answer2", "answer3"})
            if (textOf(cell) == currentQuestion().answers[choice]) return open(cell) && tap("check");
        return false;
    }
};

TEST_F(Newyear2021, TwentyOneAnswersAndThenHePaysToSleep)
{
    start(0);
    for (int question = 0; question < EVENT_NEWYEAR2021_MAX_REWARD_COUNT; ++question) {
        wakeHim();
        ASSERT_TRUE(answer(0)) << question;
        wait(1);
        ASSERT_TRUE(open("close"));
    }
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_HWARANG)) &&
                isOwned(Reward::pet(PET_ID::PET_LUCKYBAG)));
    EXPECT_EQ(gongs.get(), 500 - 2 * 92);
    EXPECT_EQ(user().gemCount, gems + 5 * 200);

    for (const int goal : {5, 6}) {
        EXPECT_EQ(wakeHim(), goal);
        ASSERT_TRUE(open("get") && open("close"));
    }
    EXPECT_EQ(user().coinCount, coins + 500);
    EXPECT_EQ(user().gemCount, gems + 6 * 200);
}

TEST_F(Newyear2021, TheGongsLieOnTheStairs)
{
    gongs.set(11);
    ASSERT_TRUE(findOneFor("newyear2021", gongs));
    EXPECT_EQ(wakeHim(), 6);
    ASSERT_TRUE(answer(0) && takeReward());
    EXPECT_EQ(questionID.get(), 1);
}

TEST_F(Newyear2021, AWrongAnswerCostsTwoPressesAndARightOneSurvivesACrash)
{
    start(9);
    EXPECT_EQ(wakeHim(), 10);
    ASSERT_TRUE(answer(2));
    back();
    wait(1);
    EXPECT_EQ(wakeHim(), 2);
    ASSERT_TRUE(answer(0) && restart());
    EXPECT_TRUE(isOwned(Reward::pet(PET_ID::PET_LUCKYBAG)));
    EXPECT_EQ(getMaxHp(), 3);
}

TEST_F(Newyear2021, HisSleepGetsNoDeeperAfterAHundredRewards)
{
    addRewardCount.set(255);
    presses.set(105);
    start(200);
    ASSERT_TRUE(open("get"));
    EXPECT_FALSE(claimAfterQuiz());
    EXPECT_EQ(getMaxHp(), 105);
    EXPECT_EQ(user().coinCount, coins + 500);
}

}
}
