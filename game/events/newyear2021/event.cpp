/*
 * Keeps the rules of a quiz in a handful of profile numbers. wake counts paid beats until isAwake
 * holds; then answerRight moves on to the next question, or answerWrong keeps the same one, and
 * both put the goblin back to sleep by clearing the beats. After the last question, claimAfterQuiz
 * takes the place of the answers and repeats a short cycle of rewards.
 */
#include "game/events/newyear2021/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace newyear2021 {
namespace {

// The rewards that recur, shared by the questions and the cycle after them.
constexpr Reward gems = Reward::gems(200), crystals = Reward::crystals(100),
                 points = Reward::customPoints(50);

// What he asks about the game can be found out in it: the cloud in the city's sky, the boxer's line among the
// sayings between two runs.
// clang-format off
constexpr Question questions[EVENT_NEWYEAR2021_MAX_REWARD_COUNT] = {
    {6, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::littlemaster), {"빨간색", "파란색", "노란색", "초록색"}},
    {3, gems, {"복주머니", "복숭아", "장바구니", "노리개"}, "ui_event_newyear2021_quiz2_hint"},
    {3, crystals, {"토끼 구름", "고래 구름", "하트 구름", "도넛 구름"}},
    {6, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::littlemaster), {"세배", "두배", "경례", "악수"}},
    {3, points, {"까치", "참새", "비둘기", "까마귀"}},
    {3, gems, {"황금돼지", "고양이", "펭귄", "달팽이"}},
    {6, Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::kite), {"복조리", "국자", "빗자루", "효자손"},
     "ui_event_newyear2021_quiz7_hint"},
    {3, crystals, {"씨름", "태권도", "줄다리기", "널뛰기"}},
    {3, points, {"덕담", "농담", "속담", "괴담"}},
    {10, Reward::pet(PET_ID::PET_LUCKYBAG), {"낮잠 모드", "파도 모드", "도둑잡기 모드", "백만볼트 모드"}},
    {3, gems, {"부활천사", "복서", "치어리더", "비지니스맨"}},
    {3, crystals, {"곶감", "수박", "귤", "약과"}},
    {6, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bridalcrown), {"엘리베이터", "에스컬레이터", "사다리", "열기구"}},
    {3, points, {"유리맨", "복서", "래퍼", "치어리더"}},
    {3, gems, {"고기", "조개", "사탕", "붕대"}},
    {3, crystals, {"헤비급은\n90.71kg 이상이지.", "내 총은\n빠르거든.", "로우킥! 로우킥!\n니킥!", "군인에게\n불가능은 없다!"}},
    {6, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::jeogori), {"목욕탕", "정글", "사막", "교실"}},
    {3, points, {"서류 가방", "우산", "커피", "안경"}},
    {3, gems, {"우주 침공", "오염된 도시", "보글보글 지옥", "얼음 동굴"}},
    {3, crystals, {"달나라 떡집", "무인도 생존기", "좀비 시티", "댄싱킹"}},
    {10, Reward::character(CHAR_ID::CHAR_HWARANG), {"너도 복 많이 받아!", "메리 크리스마스!", "생일 축하해!", "사탕 주세요!"}},
};
// clang-format on

constexpr Reward afterQuiz[] = {Reward::coins(500), gems, crystals, points};
constexpr int mostAfterQuiz = 100;

// The limit also holds for a larger number in the save, so he needs at most 105 beats.
int takenAfterQuiz() { return std::min(addRewardCount.get(), mostAfterQuiz); }

}

bool isQuizOver() { return questionID.get() >= EVENT_NEWYEAR2021_MAX_REWARD_COUNT; }

const Question& currentQuestion()
{
    // questionID is one past the end when the quiz is over; the limit keeps the index at 20 then.
    return questions[std::min(questionID.get(), EVENT_NEWYEAR2021_MAX_REWARD_COUNT - 1)];
}

int getMaxHp()
{
    // After the quiz, the first claim takes 5 beats and the next 6. During it, a question that
    // took 6 beats takes 2 once it was answered wrongly.
    if (isQuizOver()) return takenAfterQuiz() + 5;
    return failedCount.get() > 0 ? 2 : currentQuestion().presses;
}

bool isAwake() { return presses.get() >= getMaxHp(); }

void wake()
{
    // Awake is checked before pay, so no gongs are taken for a beat that is not needed.
    if (isAwake() || !pay(wakePrice)) return;
    presses.add(1);
    flushSave();
}

Reward answerRight()
{
    // Taken before questionID moves on, or the next question's reward would be granted. Whether he
    // is awake is for the caller to check.
    const Reward reward = currentQuestion().reward;
    presses.set(0);
    questionID.add(1);
    failedCount.set(0);
    grantReward(reward);
    return reward;
}

void answerWrong()
{
    presses.set(0);
    // Lowers getMaxHp to 2 until the question is solved.
    failedCount.add(1);
    flushSave();
}

bool claimAfterQuiz()
{
    // Read once, so that the reward and the new count start from the same number. With 5 taken, 5
    // % 4 = 1 gives the gems, and the count of 6 asks for 11 beats next time.
    const int taken = takenAfterQuiz();
    const auto sleepDeeper = [taken] {
        presses.set(0);
        addRewardCount.set(std::min(taken + 1, mostAfterQuiz));
    };
    return claim(isQuizOver() && isAwake(), sleepDeeper, {afterQuiz[taken % std::ssize(afterQuiz)]});
}

}

// The day alone decides; answers do not count.
bool GameData::getIsCompleteEventNewyear2021() const { return getNowDay() >= EVENT_NEWYEAR2021_COMPLETE_DAY; }
