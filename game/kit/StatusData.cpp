#include "game/kit/StatusData.h"

#include "game/core/GameData.h"
#include "game/core/records/player_info.h"
#include "game/profile/UserData.h"

#include <algorithm>
#include <array>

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

constexpr int tierPoints[StatusData::tierCount] = {0,   80,  160, 240, 320,  400,  480,  560,  640,
                                                   720, 800, 880, 960, 1050, 1150, 1265, 1400, 1555};

constexpr std::array<int, StatusData::MAX_STATUS_LEVEL + 1> pointsOfLevels(STATUS_TYPE type)
{
    using enum STATUS_TYPE;
    if (type == MEDAL) return {0, 30, 60, 90, 120, 160, 200, 250};
    if (type == PET || type == PVP) return {0, 15, 30, 45, 60, 75, 90, 110};
    if (type == TOTAL) return {0, 15, 30, 45, 60, 75, 90, 105};
    if (type == MODE_TIMESECOND || type == MODE_DRIBBLE) return {};
    return {0, 10, 20, 30, 40, 50, 60, 70};
}

struct RecordGrades
{
    STATUS_TYPE type;
    int from[4];
};
constexpr RecordGrades recordGrades[] = {
    {STATUS_TYPE::TOTAL, {10000, 50000, 100000, 200000}},
    {STATUS_TYPE::BEST, {300, 500, 700, 1000}},
    {STATUS_TYPE::MODE_WAVE, {200, 400, 700, 900}},
    {STATUS_TYPE::MODE_THIEF, {10, 15, 20, 26}},
    {STATUS_TYPE::MODE_VOLT, {100, 200, 260, 300}},
    {STATUS_TYPE::MODE_HARD, {100, 200, 350, 450}},
    {STATUS_TYPE::MODE_RELAY, {10, 20, 35, 45}},
    {STATUS_TYPE::PVP, {100, 300, 500, 1000}},
    {STATUS_TYPE::PET, {7, 15, 25, 40}},
};

bool earnsMedal(CHAR_ID charID, int best)
{
    return best != 0 && charID != CHAR_ID::CHAR_RANDOMCHARACTER && !hub().getIsInvisibleCharacter(charID);
}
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

// Each condition counts the medals of one rank and all better ones.
int StatusData::getStatusConditionMedalLevel(int silverCount, int goldCount, int diamondCount,
                                             int rainbowCount, int emperorCount)
{
    const int rainbow = rainbowCount + emperorCount, diamond = diamondCount + rainbow;
    const int gold = goldCount + diamond, silver = silverCount + gold;
    const int counted[MAX_STATUS_LEVEL] = {silver, gold, gold, diamond, diamond, rainbow, emperorCount};
    for (int level = MAX_STATUS_LEVEL; level > 0; --level)
        if (counted[level - 1] >= getStatusCondition(STATUS_TYPE::MEDAL, level - 1)) return level;
    return 0;
}

int StatusData::getStatusPoint(STATUS_TYPE statusType, int level)
{
    return pointsOfLevels(statusType).at(static_cast<std::size_t>(level));
}

int StatusData::getStatusLevel(int statusPoint)
{
    int level = 0;
    while (level + 1 < tierCount && statusPoint >= tierPoints[level + 1]) ++level;
    return level;
}

int StatusData::getTierPoint(int statusLevel)
{
    return tierPoints[std::clamp(statusLevel, 0, tierCount - 1)];
}

std::vector<StatusData::Score> StatusData::getStatusScoreList()
{
    using enum STATUS_TYPE;
    const UserData& own = user();
    return {{PET, hub().getPetMaxMedal()},
            {TOTAL, own.TotalScore},
            {BEST, own.BestScore},
            {PVP, hub().playerInfo.winCount},
            {RANDOM, static_cast<int>(own.randomCharacterList.size())},
            {MODE_TIME, own.TimeScore},
            {MODE_WAVE, own.WaveScore},
            {MODE_THIEF, own.ThiefScore},
            {MODE_VOLT, own.VoltScore},
            {MODE_HARD, own.HardScore},
            {MODE_RELAY, own.relayBest},
            {MODE_BATTLE, own.BattleScore},
            {MODE_STAGE, hub().getStageModeStar()},
            {MODE_TORCH, own.TorchScore},
            {MODE_TEAM, own.TeamScore},
            {MODE_GLASS, own.GlassScore},
            {MODE_SPURT, own.SpurtScore},
            {MODE_TIMESECOND, own.TimeSecondScore},
            {MODE_DRIBBLE, own.DribbleScore}};
}

int StatusData::recordOf(STATUS_TYPE statusType)
{
    for (const auto& [type, record] : getStatusScoreList())
        if (type == statusType) return record;
    return 0;
}

int StatusData::levelOf(STATUS_TYPE statusType)
{
    if (statusType == STATUS_TYPE::MEDAL) return getMedalLevel();
    return getStatusConditionLevel(statusType, recordOf(statusType));
}

int StatusData::getCharacterMedalCount(MEDAL_TYPE medalType)
{
    int count = 0;
    for (const auto& [charID, best] : user().charBestDictionary)
        count += earnsMedal(charID, best) && hub().getMedalType(best) == medalType;
    return count;
}

int StatusData::getCharacterMedalCount()
{
    int count = 0;
    for (const auto& [charID, best] : user().charBestDictionary) count += earnsMedal(charID, best);
    return count;
}

int StatusData::getMedalLevel()
{
    using enum MEDAL_TYPE;
    const auto count = [](MEDAL_TYPE medal) { return getCharacterMedalCount(medal); };
    return getStatusConditionMedalLevel(count(SILVER), count(GOLD), count(DIAMOND), count(RAINBOW),
                                        count(EMPEROR) + count(DUZAZIDE));
}

int StatusData::getStatusScorePoint()
{
    int points = getStatusPoint(STATUS_TYPE::MEDAL, getMedalLevel());
    for (const auto& [type, record] : getStatusScoreList())
        points += getStatusPoint(type, getStatusConditionLevel(type, record));
    return points;
}

int StatusData::getRecordGrade(STATUS_TYPE statusType, int score)
{
    if (statusType == STATUS_TYPE::MODE_TIME)
        return score == 0 ? 0 : 1 + (score < 3000) + (score < 2400) + (score < 1900);
    const auto* grades = std::ranges::find(recordGrades, statusType, &RecordGrades::type);
    if (grades == std::end(recordGrades)) return 0;
    return static_cast<int>(std::ranges::count_if(grades->from, [score](int from) { return score >= from; }));
}

int StatusData::getCharacterMedal(int goldCount, int diamondCount, int rainbowCount, int emperorCount)
{
    if (emperorCount >= 100) return 4;
    if (rainbowCount + emperorCount >= 70) return 3;
    if (diamondCount + rainbowCount + emperorCount >= 50) return 2;
    return goldCount + diamondCount + rainbowCount + emperorCount >= 30 ? 1 : 0;
}

std::string StatusData::getTrophyName(int level)
{
    constexpr const char* metals[] = {"bronze", "silver",  "silver",  "gold",
                                      "gold",   "diamond", "diamond", "rainbow"};
    return level >= 0 && level <= MAX_STATUS_LEVEL ? metals[level] : "";
}

std::string StatusData::getStatusIconName(STATUS_TYPE statusType)
{
    constexpr const char* words[] = {"character", "pet",   "total", "best",  "pvp",        "random", "time",
                                     "wave",      "thief", "volt",  "hard",  "relay",      "battle", "stage",
                                     "night",     "team",  "glass", "spurt", "timesecond", "dribble"};
    return words[static_cast<int>(statusType)];
}

std::string StatusData::getStatusStarFileName(int level)
{
    return "ui_status_star_" + (level < MAX_STATUS_LEVEL ? std::to_string(level) : "max");
}
