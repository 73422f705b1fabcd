#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/rewards.h"

// A painter draws forty Korean words, many of them as puns, which are guessed in their order.
namespace drawing_quiz {

constexpr std::string_view popupPath = "Event/EventCatchMind2022/EventCatchMind2022PopupPrefab";

constexpr int quizCount = 40, mostHints = 5;
constexpr int EVENT_CATCHMIND2022_CHALLENGE_MAX_COUNT = 5;

constexpr ProfileNumber solved = EVENT_BYTE_ID::EVENT_CATCHMIND2022_LEVEL_COUNT;
constexpr ProfileNumber hints = EVENT_BYTE_ID::EVENT_CATCHMIND2022_HINT_COUNT; // for the current quiz
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_CATCHMIND2022;

inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_CATCHMIND2022_CHALLENGE_COUNT,
                                  .most = EVENT_CATCHMIND2022_CHALLENGE_MAX_COUNT,
                                  .video = VIDEO_TYPE::event_catchmind2022_charge};

struct Quiz
{
    std::string_view name; // of its drawing
    std::string_view answer;
};
const Quiz& quizAt(int index);
inline bool isComplete() { return solved.get() >= quizCount; }

constexpr int rewardRounds[] = {7, 14, 21, 28, 34, 40};
constexpr Reward rewards[] = {
    {MYSTERY_ITEM_TYPE::SKIN_TICKET},     Reward::stairs(RIZUDO_ID::PAINT),
    {MYSTERY_ITEM_TYPE::BUTTON_TICKET},   Reward::pet(PET_ID::PET_BRUSH),
    {MYSTERY_ITEM_TYPE::EMOTICON_TICKET}, Reward::character(CHAR_ID::CHAR_MASTERPIECE)};
int returnRewardCount();

bool isAnswer(const Quiz& quiz, std::string typed); // blanks don't count

// Counts the current quiz as solved and grants what it pays, in one write. That is returned, to be shown.
std::vector<Reward> solveQuiz();

void openHint();

// One card for each syllable, which tell more with each hint: nothing, the first initial consonant, all of
// them, half of the syllables, the answer.
std::vector<std::string> hintCards(std::string_view answer, int hintCount);

}
