/*
 * Turns a level, stage or score into the numbers that balance a run: seconds for each stair, item
 * thresholds, rewards and rank flags. The functions keep no state and mostly read constant tables
 * through nearest(), which holds an index inside its table. Where a table begins differs, so the
 * shift before the lookup does too: thief levels count from 1, ghost and boss levels from 0. Past
 * the end of some tables a formula or a fixed value takes over.
 */
#include "game/run/GameLevelData.h"

#include "engine/world.h"
#include "game/core/GameData.h"

#include <limits>

namespace {
constexpr int itemsForLevel[] = {3,   5,   7,   9,   11,  14,  17,  20,  23,  26,  30,  34,  38,  42,  46,
                                 51,  56,  61,  66,  71,  71,  77,  83,  89,  95,  101, 108, 115, 122, 129,
                                 136, 144, 152, 160, 168, 176, 185, 194, 203, 212, 221, 231, 241, 251, 261};

// Seconds for each stair in Korea, France and the United States, and the speed of the skills there.
struct BossRow
{
    float korea, france, usa, skill, skillUsa;
};
constexpr BossRow bossRows[] = {
    {0.19f, 0.195f, 0.195f, 1.0f, 0.12f},   {0.186f, 0.192f, 0.191f, 1.2f, 0.11f},
    {0.182f, 0.188f, 0.187f, 1.4f, 0.11f},  {0.178f, 0.184f, 0.183f, 1.6f, 0.105f},
    {0.174f, 0.182f, 0.179f, 2.0f, 0.105f}, {0.17f, 0.18f, 0.175f, 2.2f, 0.1f},
    {0.165f, 0.175f, 0.17f, 2.4f, 0.1f},    {0.16f, 0.17f, 0.165f, 2.6f, 0.1f},
    {0.15f, 0.165f, 0.16f, 3.0f, 0.1f},     {0.148f, 0.16f, 0.155f, 3.2f, 0.1f},
    {0.144f, 0.156f, 0.15f, 3.4f, 0.095f},  {0.14f, 0.152f, 0.144f, 3.6f, 0.095f},
    {0.136f, 0.148f, 0.142f, 3.6f, 0.095f}, {0.133f, 0.144f, 0.14f, 3.6f, 0.095f},
    {0.13f, 0.142f, 0.138f, 3.6f, 0.095f},  {0.128f, 0.14f, 0.136f, 3.6f, 0.09f},
    {0.126f, 0.138f, 0.134f, 3.6f, 0.09f},  {0.124f, 0.136f, 0.132f, 3.6f, 0.09f},
    {0.122f, 0.134f, 0.13f, 3.6f, 0.09f},   {0.12f, 0.132f, 0.128f, 3.6f, 0.085f},
    {0.118f, 0.13f, 0.126f, 3.6f, 0.085f},  {0.116f, 0.128f, 0.124f, 3.6f, 0.085f},
    {0.114f, 0.126f, 0.122f, 3.6f, 0.085f}, {0.11f, 0.124f, 0.12f, 3.6f, 0.08f}};

constexpr float thiefSpeeds[] = {0.21f,  0.19f,  0.17f,  0.16f,  0.15f,  0.14f,  0.135f,
                                 0.132f, 0.129f, 0.126f, 0.12f,  0.116f, 0.112f, 0.108f,
                                 0.104f, 0.1f,   0.098f, 0.096f, 0.094f, 0.092f, 0.09f};
constexpr float ghostSpeeds[] = {0.2f,   0.195f, 0.185f, 0.17f,  0.15f,  0.138f, 0.132f,
                                 0.128f, 0.124f, 0.118f, 0.108f, 0.102f, 0.098f, 0.094f,
                                 0.086f, 0.074f, 0.056f, 0.042f, 0.032f, 0.025f};
constexpr float chaseSteps[] = {0.005f, 0.005f, 0.004f, 0.004f, 0.003f, 0.003f};
constexpr int ghostHps[] = {50, 90, 60, 70, 120, 80, 90, 150, 100, 200};
constexpr float ghostLevelSpeeds[] = {0.002f, 0.002f, 0.002f, 0.003f, 0.003f, 0.003f, 0.004f, 0.004f, 0.005f};
constexpr int adventureExp[] = {150, 200, 250, 300, 400, 500, 600, 700, 800, 1000, 1200, 1400, 1600, 1800};
// Stages of a spurt; from the 101st on the last twenty come again and again.
constexpr int spurtStairs[] = {
    10, 15, 20, 10, 15, 20, 15, 20, 25, 30, 15, 20, 30, 25, 30, 35, 15, 25, 20, 30, 15, 20, 30, 15,
    25, 30, 25, 30, 35, 40, 15, 25, 30, 25, 30, 20, 15, 20, 25, 30, 15, 20, 30, 15, 25, 30, 25, 30,
    35, 40, 15, 25, 30, 25, 30, 20, 15, 20, 25, 30, 15, 20, 30, 15, 25, 30, 25, 30, 35, 40, 15, 25,
    30, 25, 30, 20, 15, 20, 30, 45, 15, 25, 30, 25, 30, 20, 15, 20, 25, 30, 15, 20, 30, 15, 25, 30,
    25, 30, 35, 40, 15, 25, 30, 25, 30, 20, 15, 20, 25, 30, 15, 20, 30, 15, 25, 30, 25, 30, 35, 40};

// The lowest score of each class, the highest class first.
struct Ladder
{
    MODE_ID mode;
    // Must have as many entries as classes and must descend, because getModeFlagName() walks both
    // with one index and stops at the first score reached.
    int scores[14];
};
// Closes a class within a ladder. In the torch ladder 900 to 999 gives 3_4 and 700 to 899 gives
// 3_2, so 3_3 is not awarded there.
constexpr int never = std::numeric_limits<int>::max();
constexpr std::string_view classes[] = {"3_5", "3_4", "3_3", "3_2", "3_1", "2_5", "2_4",
                                        "2_3", "2_2", "2_1", "1_5", "1_4", "1_3", "1_2"};
constexpr Ladder ladders[] = {
    {MODE_ID::WAVE, {1400, 1300, 1200, 1100, 1000, 900, 800, 700, 600, 500, 400, 300, 200, 100}},
    {MODE_ID::THIEF, {40, 38, 36, 34, 32, 30, 28, 26, 24, 22, 20, 15, 10, 5}},
    {MODE_ID::MEGAVOLT, {400, 380, 360, 340, 320, 300, 270, 240, 210, 180, 150, 120, 90, 60}},
    {MODE_ID::HARD, {700, 650, 600, 550, 500, 450, 400, 350, 300, 250, 200, 150, 100, 50}},
    {MODE_ID::RELAY, {70, 65, 60, 55, 50, 45, 40, 35, 30, 25, 20, 15, 10, 5}},
    {MODE_ID::BATTLE, {75, 70, 65, 60, 55, 50, 45, 40, 35, 30, 25, 20, 15, 10}},
    {MODE_ID::STAGE, {75, 70, 65, 60, 55, 50, 45, 40, 35, 30, 25, 20, 15, 10}},
    {MODE_ID::TORCH, {1000, 900, never, 700, 600, 500, 450, 400, 350, 300, 250, 200, 150, 100}},
    {MODE_ID::TEAM, {1400, 1350, 1300, 1250, 1200, 1100, 1000, 900, 800, 700, 600, 500, 400, 200}},
    {MODE_ID::GLASS, {1200, 1100, 1000, 900, 800, 700, 600, 500, 400, 300, 250, 200, 150, 100}},
    {MODE_ID::SPURT, {160, 155, 150, 140, 130, 120, 110, 100, 90, 80, 70, 60, 40, 20}},
};
// Hundredths of a second, so less is better.
constexpr int bestTimes[] = {1500, 1550, 1600, 1650, 1700, 1800, 1900,
                             2000, 2100, 2200, 2400, 2600, 3000, 3500};

// An index below 0 gives the first entry and one past the end gives the last. The length is
// deduced from the array, but callers that spell out a level range, such as getGhostHp(), must
// change along with their table.
template <class T, std::size_t size> T nearest(const T (&table)[size], int index)
{
    return table[std::clamp(index, 0, static_cast<int>(size) - 1)];
}

int itemsToPass(int level)
{
    // Level 45 is the last one in the table and needs 261. Level 46 needs 10 * 46 - 179 = 281, and
    // each further level needs 10 more.
    return level <= static_cast<int>(std::size(itemsForLevel)) ? nearest(itemsForLevel, level - 1)
                                                               : 10 * level - 179;
}
}

LevelInfo GameLevelData::getItemLevel() { return getItemLevel(hub().getItemAmount()); }

LevelInfo GameLevelData::getPetExpLevel() { return getPetExpLevel(hub().getPetExpItemAmount()); }

// Pays for one level after another until the rest is too small for the next. With 10 items, level
// 1 takes 3 and level 2 takes 5, which leaves level 3 with 2 of the 7 it needs. An exact payment
// passes the level with a rest of 0.
LevelInfo GameLevelData::getItemLevel(int itemCount)
{
    LevelInfo info{.level = 1, .restCount = itemCount, .maxCount = itemsToPass(1)};
    while (info.restCount >= info.maxCount) {
        info.restCount -= info.maxCount;
        info.maxCount = itemsToPass(++info.level);
    }
    return info;
}

// Classes are tried from the highest down, so the first one reached wins. A score below them all,
// or a mode without a ladder, ends at 1_1.
std::string GameLevelData::getModeFlagName(MODE_ID modeID, int score)
{
    const std::string flag = "ui_mode_flag_class";
    if (modeID == MODE_ID::DRAGON) return flag + "_dragon";
    for (std::size_t i = 0; i < std::size(classes); ++i) {
        // A time of 0 would be within every limit, so it is excluded and earns no class. A time of
        // 1620 is over 1600 but within 1650, which gives 3_2.
        if (modeID == MODE_ID::TIME_ATTACK && score > 0 && score <= bestTimes[i])
            return flag + std::string(classes[i]);
        for (const Ladder& ladder : ladders)
            if (ladder.mode == modeID && score >= ladder.scores[i]) return flag + std::string(classes[i]);
    }
    return flag + "1_1";
}

int GameLevelData::getMedalLevel(MEDAL_TYPE medalType) { return 7 - static_cast<int>(medalType); }

int GameLevelData::getDragonUnlockCount(CHAR_ID dragonCharID)
{
    switch (dragonCharID) {
    case CHAR_ID::CHAR_BLACKDRAGON:
    case CHAR_ID::CHAR_HOLYDRAGON:
    case CHAR_ID::CHAR_BONEDRAGON:
        return 250;
    case CHAR_ID::CHAR_ORIENTALDRAGON:
    case CHAR_ID::CHAR_MECHADRAGON:
        return 300;
    case CHAR_ID::CHAR_EMPERORDRAGON:
        return 400;
    default:
        return 200;
    }
}

float GameLevelData::getThiefSpeed(int level)
{
    constexpr int listed = static_cast<int>(std::size(thiefSpeeds));
    if (level <= listed) return nearest(thiefSpeeds, level - 1);
    // Each level beyond the table takes a thousandth of a second off 0.09: level 22 gives 0.089.
    // From level 81 on the floor of 0.03 holds, so the time can't reach zero.
    return std::max(0.03f, static_cast<float>(90 - (level - listed)) / 1000);
}

float GameLevelData::getThiefDecreaseSpeed(int level)
{
    // Levels up to 6 come from the table, 7 to 16 give 0.002 and later ones 0.001. Ghosts get here
    // through getGhostDecreaseSpeed(), which adds 1 because their levels start at 0.
    if (level <= static_cast<int>(std::size(chaseSteps))) return nearest(chaseSteps, level - 1);
    return level <= 16 ? 0.002f : 0.001f;
}

int GameLevelData::getThiefModeReward(int level) { return 50 * std::clamp(level, 1, 10); }

float GameLevelData::getGhostSpeed(int level) { return nearest(ghostSpeeds, level); }

float GameLevelData::getVirginSpeed(int level)
{
    constexpr float speeds[] = {
        0.21f,  0.19f,  0.175f, 0.165f, 0.155f, 0.15f,  0.147f, 0.142f, 0.134f, 0.124f, 0.116f,
        0.111f, 0.106f, 0.103f, 0.1f,   0.098f, 0.096f, 0.095f, 0.093f, 0.09f,  0.088f, 0.087f,
        0.086f, 0.085f, 0.084f, 0.083f, 0.082f, 0.08f,  0.077f, 0.072f, 0.069f, 0.067f, 0.066f,
        0.065f, 0.064f, 0.063f, 0.062f, 0.061f, 0.06f,  0.059f, 0.058f, 0.057f, 0.056f, 0.055f,
        0.054f, 0.053f, 0.052f, 0.051f, 0.049f, 0.046f, 0.044f, 0.043f, 0.042f, 0.041f, 0.04f,
        0.039f, 0.038f, 0.037f, 0.036f, 0.035f, 0.034f, 0.033f, 0.032f, 0.031f, 0.03f};
    return nearest(speeds, level);
}

float GameLevelData::getGhostRandomSpeed()
{
    constexpr float offsets[] = {0.01f, 0.008f, 0.006f, 0.004f, 0.002f, 0};
    return offsets[World::current().random.range(0, static_cast<int>(std::size(offsets)))];
}

float GameLevelData::getGhostLevelSpeed(int level)
{
    // The range is tested first because nearest() alone would stretch the end entries over levels
    // that are to get 0.
    return level >= 3 && level <= 11 ? nearest(ghostLevelSpeeds, level - 3) : 0;
}

int GameLevelData::getGhostHp(int level)
{
    return level >= 2 && level <= 11 ? nearest(ghostHps, level - 2) : 40;
}

RewardInfo GameLevelData::getEventModeReward(int level)
{
    if (level % 3 == 1) return {MONEY_TYPE::GEM, 10};
    if (level % 3 == 2) return {MONEY_TYPE::CRYSTAL, 5};
    return {MONEY_TYPE::GOLD, 200};
}

GameLevelData::WorldBossSpeed GameLevelData::getWorldBossSpeed(WORLD_COUNTRY_ID countryID, int level)
{
    // Countries other than the United States and France use the Korean times, and France shares
    // the Korean skill speed. A positive low lengthens the time for a stair and a negative high
    // shortens it; both shrink at levels 8 and 16. upSpeed keeps its default of 0.
    const BossRow row = nearest(bossRows, level);
    const bool isUsa = countryID == WORLD_COUNTRY_ID::usa;
    return {.updateTime = isUsa                                   ? row.usa
                          : countryID == WORLD_COUNTRY_ID::france ? row.france
                                                                  : row.korea,
            .low = level < 8    ? 0.05f
                   : level < 16 ? 0.02f
                                : 0.01f,
            .high = level < 8    ? -0.02f
                    : level < 16 ? -0.01f
                                 : -0.005f,
            .skillSpeed = isUsa ? row.skillUsa : row.skill};
}

GameLevelData::SpurtLevelInfo GameLevelData::getSpurtLevel(int level)
{
    // The remainder keeps the index between 100 and 119, so the table must hold at least 120
    // entries.
    const int stairs = level <= 100 ? nearest(spurtStairs, level - 1) : spurtStairs[100 + (level - 100) % 20];
    // Held at 200 because the time for a stair falls by 0.0009 a level and would be negative from
    // level 223 on.
    const int pace = std::clamp(level, 1, 200);
    // Every tenth level gets 0.0018 seconds more for each stair. Level 10 has 0.2 - 0.009 + 0.0018
    // = 0.1928 seconds a stair, so its 30 stairs allow about 5.78 seconds.
    const float each = static_cast<float>(pace) * -0.0009f + 0.2f + (pace % 10 == 0 ? 0.0018f : 0.0f);
    return {each * static_cast<float>(stairs), stairs};
}

int GameData::getSpurtRizudo(int level) const { return GameLevelData::getSpurtLevel(level).rizudo; }

int GameLevelData::AdventureMaxExp(int level)
{
    // Level 2 needs 150 and level 15 needs 1800; a level outside that range needs 100.
    return level >= 2 && level <= 15 ? nearest(adventureExp, level - 2) : 100;
}
