#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <array>

// A goblin sleeps until enough gongs were beaten, asks a question, and pays for the right answer. After the
// last question he pays to be left alone, and sleeps deeper each time. The event is in Korean only.
namespace newyear2021 {

constexpr int EVENT_NEWYEAR2021_MAX_REWARD_COUNT = 21; // questions

constexpr Currency gongs{EVENT_ID::EVENT_NEWYEAR2021_ITEM_COUNT, "icon_newyear2021_gong"};
constexpr Price wakePrice{gongs, 2};
constexpr ProfileNumber presses = EVENT_BYTE_ID::EVENT_NEWYEAR2021_HP;
constexpr ProfileNumber questionID = EVENT_BYTE_ID::EVENT_NEWYEAR2021_REWARD_COUNT;
constexpr ProfileNumber addRewardCount = EVENT_BYTE_ID::EVENT_NEWYEAR2021_ADD_REWARD_COUNT; // after the quiz
constexpr ProfileNumber failedCount = EVENT_BYTE_ID::EVENT_NEWYEAR2021_FAILED_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_NEWYEAR2021;

// Its words are with the other texts, in LanguageMgr.
struct Question
{
    int presses;
    Reward reward;
    std::array<std::string_view, 4> answers; // the right one first
    std::string_view hint = {};              // a picture
};

bool isQuizOver();
const Question& currentQuestion(); // the last one, when the quiz is over
int getMaxHp();
bool isAwake();

// Each checks the profile, changes it and writes it once.
void wake();
Reward answerRight(); // granted, and yet to be shown
void answerWrong();
bool claimAfterQuiz();

}
