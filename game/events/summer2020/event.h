#pragma once
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

// Three weeks of reward days. The golden clams of a day earn a small reward, and then that day's big one,
// which lies in the king clam. The profile says which day it is and how many clams there are; nothing here
// moves it on.
namespace summer2020 {

constexpr int EVENT_SUMMER2020_SMALL_REWARD_COUNT = 20; // clams
constexpr int EVENT_SUMMER2020_BIG_REWARD_COUNT = 40;
constexpr int daysOfWeek = 7;

constexpr ProfileNumber rewardDay = EVENT_BYTE_ID::EVENT_SUMMER2020_REWARD_DAY;
constexpr ProfileNumber clams = EVENT_ID::EVENT_SUMMER2020_ITEM_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_SUMMER2020;

// One of the two rewards of today.
struct Goal
{
    int clamCount;
    ProfileNumber taken;

    bool isDue() const { return !taken.get() && clams.get() >= clamCount; }
};
constexpr Goal smallGoal{EVENT_SUMMER2020_SMALL_REWARD_COUNT, ONOFF_ID::IS_GET_SUMMER2020_REWARD_SMALL};
constexpr Goal bigGoal{EVENT_SUMMER2020_BIG_REWARD_COUNT, ONOFF_ID::IS_GET_SUMMER2020_REWARD_BIG};

constexpr Reward smallReward = Reward::coins(500);
const Reward& bigReward(int day); // of a day of this week

int nowWeek(); // 1…3
int nowDay();  // of the week, 1…7

// Both check the profile, change it and write it once; false when they refuse. The big reward isn't shown.
bool claimSmallReward(Callback<> closed);
bool claimBigReward();

}
