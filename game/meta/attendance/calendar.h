#pragma once
#include "game/kit/rewards.h"

// Whoever opens the game on a new day may check in once and gets the next reward of a calendar, however long
// he was away. Thirteen calendars follow one another, each with a prize of its own; then it is over.
namespace attendance {

constexpr int MAX_ATTEND_DATE = 21;

enum class AttendRewardType {
    GOLD,
    GEM,
    MYSTERYBOX,
    WEEKLY_MYSTERYBOX,
    TRANSFORM_CHARACTER,
    TRANSFORM_PET,
    CUSTOM_BOX,
};

struct AttendRewardInfo
{
    AttendRewardType type{};
    int count = 0;
};

int checkIns();                        // of this calendar, 0…21
AttendRewardInfo rewardOfDay(int day); // from 0
Reward maxReward();                    // that of the last day

bool isAttendanceOver();
bool _getIsActiveAttend(); // a check-in is due; never once attendance is over

// A full calendar gives way to the next one; true when there is none.
bool _checkAllClearAttend();

// Stamps the next day and hands out its reward, in one write; false when none is due.
bool checkIn();

// Gives the coins or gems of a day once more, for a video.
void doubleReward(MONEY_TYPE money, int count);

}
