#pragma once
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

// Twelve gifts, one a day, each for a number of stairs. Every result but an online one adds its score
// to the stairs, which are never used up; the daily pass clears `isTakenToday`.
namespace newyear2023 {

constexpr std::string_view popupPath = "Event/EventNewyear2023/eventNewyear2023PopupPrefab";

constexpr int EVENT_NEWYEAR2023_MAX_REWARD = 12;

constexpr ProfileNumber rizudoCount = EVENT_ID::EVENT_NEWYEAR2023_RIZUDO_COUNT;
constexpr ProfileNumber rewardCount = EVENT_BYTE_ID::EVENT_NEWYEAR2023_REWARD_COUNT;
constexpr ProfileNumber isTakenToday = ONOFF_ID::IS_GET_REWARD_NEWYEAR2023;

// Days count from 0.
int getNeedRizudoCount(int day);
const Reward& rewardOf(int day);

int daysTaken();
bool isGetRewardItem(); // nothing more can be had today
int shownDay();         // the one that is climbed for, or the one just taken
bool getIsActiveReward();

bool claimDay(Callback<> closed);

}
