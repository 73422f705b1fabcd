#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// Three weeks of reward days. The golden clams of a day earn a small reward, and then that day's big one,
// which lies in the king clam. The first visit begins the first day. Each goes on until both are taken, and
// the next begins on a later date.
namespace summer2020 {

constexpr int EVENT_SUMMER2020_SMALL_REWARD_COUNT = 20; // clams
constexpr int EVENT_SUMMER2020_BIG_REWARD_COUNT = 40;
constexpr int daysOfWeek = 7;

constexpr ProfileNumber rewardDay = EVENT_BYTE_ID::EVENT_SUMMER2020_REWARD_DAY; // 0: not begun
constexpr ProfileNumber rewardDate = EVENT_ID::EVENT_SUMMER2020_UPDATE_DATE;    // the last date of that day
constexpr Currency clams{EVENT_ID::EVENT_SUMMER2020_ITEM_COUNT, "icon_summer2020_clam"};
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_SUMMER2020;

void beginFirstDay();  // unless that has been; not flushed
void followCalendar(); // on a new day, before its flush
bool isOver();

// One of the two rewards of today.
struct Goal
{
    int clamCount;
    ProfileNumber taken;

    bool isDue() const { return !isOver() && !taken.get() && clams.get() >= clamCount; }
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
