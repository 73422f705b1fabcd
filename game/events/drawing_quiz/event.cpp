/*
 * Holds the words of the quiz and its rules: judging an answer, counting solved quizzes, paying
 * rewards and building hint cards. The profile numbers solved and hints carry the state between
 * calls: solveQuiz moves solved on and clears hints, openHint raises hints. Answers must be whole
 * Hangul syllables without blanks, because isAnswer and hintCards both rely on that.
 */
#include "game/events/drawing_quiz/event.h"

#include "game/profile/UserData.h"

namespace drawing_quiz {
namespace {

// Rows stand in the order of play, so moving or inserting one changes which word a saved count of
// solved quizzes leads to.
constexpr Quiz dicQuizAnswer[quizCount] = {
    {"shootingstar", "별똥별"},
    {"diamond", "다이아몬드"},
    {"kickboard", "킥보드"},
    {"crucian", "붕어빵"},
    {"beach", "해변"},
    {"sushi", "초밥"},
    {"star", "이별"},
    {"looper", "자벌레"},
    {"rainbow", "무지개"},
    {"scallions", "쪽파"},
    {"bulldog", "불독"},
    {"sealevel", "해수면"},
    {"safari", "사파리"},
    {"beefsoup", "소고기무국"},
    {"sonogong", "손오공"},
    {"idolsinger", "아이돌가수"},
    {"bald", "대머리"},
    {"driver", "운전기사"},
    {"pineapple", "파인애플"},
    {"smallbusiness", "중소기업"},
    {"jellyfish", "해파리"},
    {"toy", "장난감"},
    {"payphone", "공중전화"},
    {"bridge", "외나무다리"},
    {"plumber", "배관공"},
    {"concentration", "집중"},
    {"spatula", "뒤집개"},
    {"nuclearfamily", "핵가족"},
    {"summervacation", "여름방학"},
    {"forkcrane", "포크레인"},
    {"saltgrilled", "소금구이"},
    {"pants", "멜빵바지"},
    {"sheep", "양보"},
    {"boycott", "불매운동"},
    {"acorn", "도토리키재기"},
    {"swallow", "제비뽑기"},
    {"fire", "소화제"},
    {"cinema", "영화관"},
    {"candy", "사탕"},
    {"draw", "무승부"},
};

constexpr std::size_t letterBytes = 3; // of Hangul in UTF-8

// Syllables are ordered by their first consonant, 588 for each.
std::string_view initialOf(std::string_view syllable)
{
    constexpr std::string_view initials = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ";
    // Joins the payload bits of the three UTF-8 bytes into a code point. 별 gives 0xbcc4, which is
    // 4292 past 0xac00, and 4292 / 588 = 7 picks ㅂ at byte 21. Only composed syllables fit this
    // sum.
    const int code = (syllable[0] & 0x0f) << 12 | (syllable[1] & 0x3f) << 6 | (syllable[2] & 0x3f);
    return initials.substr(static_cast<std::size_t>((code - 0xac00) / 588) * letterBytes, letterBytes);
}

}

// Once all 40 are solved, index 40 falls back to 39, the last quiz.
const Quiz& quizAt(int index) { return dicQuizAnswer[std::min(index, quizCount - 1)]; }

// The rounds ascend, so this count is also how many entries from the start of rewards are earned:
// 20 solved gives 2, 21 gives 3.
int returnRewardCount()
{
    return static_cast<int>(
        std::ranges::count_if(rewardRounds, [](int round) { return solved.get() >= round; }));
}

bool isAnswer(const Quiz& quiz, std::string typed)
{
    // typed is a copy, so the caller's text keeps its blanks. Only the typed side is stripped,
    // hence no answer in the table may contain one.
    std::erase(typed, ' ');
    return typed == quiz.answer;
}

std::vector<Reward> solveQuiz()
{
    // Must be read before solved changes. Going from 6 to 7 lifts the count from 0 to 1, so the
    // slice below holds just the first reward. Rounds lie at least six apart, so one call earns
    // one reward at most.
    const int before = returnRewardCount();
    solved.add(1);
    hints.set(0);
    const std::vector<Reward> earned(rewards + before, rewards + returnRewardCount());
    if (earned.empty())
        flushSave();
    else
        grantRewards(earned);
    return earned;
}

void openHint()
{
    // A request past the fifth hint leaves the number at five, the last stage hintCards knows.
    hints.set(std::min(hints.get() + 1, mostHints));
    flushSave();
}

std::vector<std::string> hintCards(std::string_view answer, int hintCount)
{
    // Without a hint there are no cards at all, whereas the first hint gives blank ones that
    // already betray the word's length.
    if (hintCount < 1 || hintCount > mostHints) return {};
    const std::size_t all = answer.size() / letterBytes;
    const std::size_t initials = hintCount == 1 ? 0 : hintCount == 2 ? 1 : all;
    // For 별똥별 the stages are three blanks, then ㅂ and two blanks, then ㅂㄸㅂ, then 별ㄸㅂ since 3 / 2 =
    // 1 whole syllable, then the full word. Whole syllables win over initials where both apply.
    const std::size_t syllables = hintCount == 5 ? all : hintCount == 4 ? all / 2 : 0;
    std::vector<std::string> cards;
    for (std::size_t index = 0; index < all; ++index) {
        const std::string_view syllable = answer.substr(index * letterBytes, letterBytes);
        cards.emplace_back(index < syllables ? syllable : index < initials ? initialOf(syllable) : "");
    }
    return cards;
}

}
