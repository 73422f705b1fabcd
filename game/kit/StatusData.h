#pragma once
#include "game/core/ids/catalogue.h"

#include <string>
#include <vector>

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

// Each record has seven conditions; its level is the number of those that it meets. Levels earn points, and
// the points of all records make the player's tier.
struct StatusData
{
    static constexpr int MAX_STATUS_LEVEL = 7;
    static constexpr int tierCount = 18;

    static int getStatusCondition(STATUS_TYPE statusType, int level); // for the next level; from 0
    static int getStatusPoint(STATUS_TYPE statusType, int level);
    static int getStatusConditionLevel(STATUS_TYPE statusType, int score);
    static int getStatusConditionMedalLevel(int silverCount, int goldCount, int diamondCount,
                                            int rainbowCount, int emperorCount);
    static int getStatusLevel(int statusPoint); // the tier, from 0; screens show it from 1
    static int getTierPoint(int statusLevel);   // what that tier takes

    // The player's own
    struct Score
    {
        STATUS_TYPE type;
        int record;
    };
    static std::vector<Score> getStatusScoreList(); // of all types but MEDAL
    static int recordOf(STATUS_TYPE statusType);    // 0 for MEDAL
    static int levelOf(STATUS_TYPE statusType);
    static int getCharacterMedalCount(MEDAL_TYPE medalType); // characters with just this medal
    static int getCharacterMedalCount();                     // with any
    static int getMedalLevel();
    static int getStatusScorePoint();

    // Coarser grades, from 0 to 4. The later modes have none.
    static int getRecordGrade(STATUS_TYPE statusType, int score);
    static int getCharacterMedal(int goldCount, int diamondCount, int rainbowCount, int emperorCount);

    // Words of pictures' names
    static std::string getTrophyName(int level);
    static std::string getStatusIconName(STATUS_TYPE statusType);
    static std::string getStatusStarFileName(int level);
};
