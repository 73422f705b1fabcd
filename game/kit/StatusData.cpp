#include "game/kit/StatusData.h"

#include <algorithm>

namespace {
// In the order of STATUS_TYPE.
constexpr int statusConditions[][StatusData::MAX_STATUS_LEVEL] = {
    {15, 30, 50, 70, 100, 150, 200},                     // MEDAL
    {5, 10, 15, 20, 30, 45, 60},                         // PET
    {5000, 10000, 25000, 50000, 100000, 150000, 200000}, // TOTAL
    {150, 300, 400, 500, 600, 700, 1000},                // BEST
    {50, 100, 200, 300, 400, 500, 1000},                 // PVP
    {15, 30, 50, 70, 100, 150, 200},                     // RANDOM
    {3500, 3000, 2700, 2400, 2200, 2000, 1800},          // MODE_TIME
    {100, 200, 300, 400, 500, 700, 900},                 // MODE_WAVE
    {4, 8, 12, 16, 20, 23, 26},                          // MODE_THIEF
    {50, 100, 150, 200, 230, 260, 300},                  // MODE_VOLT
    {50, 100, 150, 200, 270, 350, 450},                  // MODE_HARD
    {5, 10, 15, 20, 27, 35, 45},                         // MODE_RELAY
    {5, 10, 15, 20, 25, 35, 50},                         // MODE_BATTLE
    {15, 30, 60, 90, 120, 150, 180},                     // MODE_STAGE
    {100, 150, 200, 300, 400, 500, 700},                 // MODE_TORCH
    {200, 300, 400, 500, 600, 700, 800},                 // MODE_TEAM
    {150, 300, 400, 500, 600, 700, 800},                 // MODE_GLASS
    {20, 40, 60, 80, 100, 110, 120},                     // MODE_SPURT
    {55, 65, 75, 85, 90, 100, 110},                      // MODE_TIMESECOND
    {50, 80, 120, 160, 200, 250, 300},                   // MODE_DRIBBLE
};
}

int StatusData::getStatusCondition(STATUS_TYPE statusType, int level)
{
    return statusConditions[static_cast<int>(statusType)][std::clamp(level, 0, MAX_STATUS_LEVEL - 1)];
}

// Medals have a rule of their own; a time is the better the lower it is.
int StatusData::getStatusConditionLevel(STATUS_TYPE statusType, int score)
{
    if (statusType == STATUS_TYPE::MEDAL || score <= 0) return 0;
    const auto isMet = [&](int condition) {
        return statusType == STATUS_TYPE::MODE_TIME ? score <= condition : score >= condition;
    };
    return static_cast<int>(std::ranges::count_if(statusConditions[static_cast<int>(statusType)], isMet));
}

std::string StatusData::getStatusStarFileName(int level)
{
    return "ui_status_star_" + (level < MAX_STATUS_LEVEL ? std::to_string(level) : "max");
}
