#include "engine/assets.h"
#include "engine/input.h"
#include "game/events/drawing_quiz/art.h"
#include "game/events/drawing_quiz/event.h"
#include "tests/support/game_test.h"

namespace drawing_quiz {
namespace {

class DrawingQuiz : public GameTest
{
protected:
    bool play() { return open("dailyPlays/play"); }
    bool answer(std::string_view typed)
    {
        if (!open("input")) return false;
        world().input().type(typed);
        return open("answer");
    }
};

TEST_F(DrawingQuiz, FortyAnswersEarnSixRewards)
{
    openScreen("drawing-quiz");
    for (int index = 0; index < quizCount; ++index) {
        if (plays.left() == 0) {
            ASSERT_TRUE(open("charge") && watchAdvert());
        }
        EXPECT_TRUE(
            world().assets().knowsSprite("ui_event_catchmind_quiz_" + std::string(quizAt(index).name)));
        EXPECT_TRUE(world().assets().knowsSprite(meaningPicture(quizAt(index).name))) << index;
        ASSERT_TRUE(play() && answer(quizAt(index).answer)) << index;
        if (std::ranges::count(rewardRounds, index + 1)) {
            ASSERT_TRUE(takeReward()) << index;
        }
    }
    EXPECT_TRUE(isShown("completePanel"));
    ASSERT_TRUE(open("resultPanel/close"));
    EXPECT_EQ(textOf("roundLabel"), "40");
    EXPECT_FALSE(isShown("dailyPlays"));
    for (const int index : {1, 3, 5}) EXPECT_TRUE(isOwned(rewards[index]));
}

TEST_F(DrawingQuiz, AWrongAnswerKeepsTheHintsAndARightOneIsStoredAtOnce)
{
    openScreen("drawing-quiz");
    ASSERT_TRUE(play());
    EXPECT_FALSE(canTap("answer"));
    for (int hint = 0; hint < 3; ++hint) ASSERT_TRUE(open("hintVideo") && watchAdvert());
    for (const std::string& wrong : {std::string("별똥별!"), std::string("  "), std::string(500, 'x')}) {
        ASSERT_TRUE(answer(wrong));
        ASSERT_TRUE(play());
    }
    EXPECT_EQ(textOf("cards"), "ㅂ ㄸ ㅂ");
    EXPECT_EQ(textOf("hintSprite"), "? ?") << "half of the picture is uncovered";
    EXPECT_EQ(plays.left(), 1);

    for (int hint = 3; hint < 5; ++hint) ASSERT_TRUE(open("hintVideo") && watchAdvert());
    wait(0.5f);
    EXPECT_FALSE(isShown("hintVideo") || isShown("cover"));
    ASSERT_TRUE(answer("별 똥 별") && nextDay());
    EXPECT_EQ(plays.left(), 1) << "only a video gives plays back";
    EXPECT_EQ(solved.get(), 1);
    EXPECT_EQ(hints.get(), 0);
}

}
}
