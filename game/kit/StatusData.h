#pragma once
#include <string>

// What the player's status is measured by.
enum class STATUS_TYPE {
    MEDAL,
    PET,
    TOTAL,
    BEST,
    PVP,
    RANDOM,
    MODE_TIME,
    MODE_WAVE,
    MODE_THIEF,
    MODE_VOLT,
    MODE_HARD,
    MODE_RELAY,
    MODE_BATTLE,
    MODE_STAGE,
    MODE_TORCH,
    MODE_TEAM,
    MODE_GLASS,
    MODE_SPURT,
    MODE_TIMESECOND,
    MODE_DRIBBLE,
};

// Each record has seven conditions; its level is the number of those that it meets.
struct StatusData
{
    static constexpr int MAX_STATUS_LEVEL = 7;

    static int getStatusCondition(STATUS_TYPE statusType, int level); // for the next level; from 0
    static int getStatusConditionLevel(STATUS_TYPE statusType, int score);
    static std::string getStatusStarFileName(int level);
};
