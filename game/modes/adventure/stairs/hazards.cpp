#include "game/modes/adventure/stairs/hazards.h"

#include "game/core/GameData.h"

#include <algorithm>

namespace adventure {
namespace {

template <class T> using ByDifficulty = T[4];

template <class T> T atDifficulty(const ByDifficulty<T>& values)
{
    return values[std::clamp(number(hub().adventureInfo.difficultID), 0, 3)];
}

struct TrapRow
{
    TRAP_TYPE trap;
    ByDifficulty<Between<int>> gap;
    ByDifficulty<Between<float>> wait;
};

struct MonsterRow
{
    MONSTER_TYPE monster;
    ByDifficulty<int> lastDraw;
};

// In the magic school a battle monster's row holds, whatever the skill.
struct VolleyRow
{
    ADVENTURE_TYPE map;
    SKILL_TYPE skill;
    PVE_MONSTER monster;
    ByDifficulty<Between<int>> interval;
    ByDifficulty<int> count;
    ByDifficulty<Between<int>> gap;
};

struct HealthRow
{
    PVE_MONSTER monster;
    ByDifficulty<int> health;
};

constexpr ADVENTURE_TYPE forest = ADVENTURE_TYPE::darkforest, school = ADVENTURE_TYPE::magic;

// clang-format off
constexpr TrapRow trapRows[] = {
    {TRAP_TYPE::thorn,    {{5, 8}, {4, 7}, {3, 6}, {2, 5}},  {{3, 4.5f}, {2.5f, 4}, {2, 3.5f}, {2, 3}}},
    {TRAP_TYPE::plant,    {{5, 9}, {4, 8}, {3, 7}, {2, 6}},  {{3, 5}, {2.5f, 4.5f}, {2, 4}, {2, 3.5f}}},
    {TRAP_TYPE::gargoyle, {{6, 10}, {5, 9}, {4, 8}, {3, 6}}, {{3, 4.5f}, {2.5f, 4}, {2, 3.5f}, {2, 3}}},
    {TRAP_TYPE::fire,     {{5, 8}, {4, 7}, {3, 6}, {2, 6}},  {{2.5f, 4}, {2, 3.5f}, {2, 3}, {2, 2.5f}}},
    {TRAP_TYPE::axe,      {{5, 8}, {4, 7}, {3, 6}, {3, 5}},  {{3, 4.5f}, {2.5f, 4}, {2, 3.5f}, {2, 3}}},
    {TRAP_TYPE::armor,    {{6, 10}, {5, 9}, {4, 8}, {3, 6}}, {{3, 4.5f}, {2.5f, 4}, {2, 3.5f}, {2, 3}}},
    {TRAP_TYPE::stem,     {{5, 8}, {4, 7}, {3, 6}, {2, 6}},  {{2.5f, 4}, {2, 3.5f}, {2, 3}, {2, 2.5f}}},
};

constexpr MonsterRow monsterRows[] = {
    {MONSTER_TYPE::spider, {250, 300, 350, -1}},       {MONSTER_TYPE::slime, {250, 300, 350, -1}},
    {MONSTER_TYPE::spidercocoon, {200, 250, 300, -1}}, {MONSTER_TYPE::snake, {200, 250, 300, -1}},
    {MONSTER_TYPE::wisp, {200, 250, 300, -1}},         {MONSTER_TYPE::golem, {150, 200, 250, -1}},
    {MONSTER_TYPE::imp, {150, 200, 250, -1}},          {MONSTER_TYPE::armor, {150, 200, 250, -1}},
};

constexpr VolleyRow volleyRows[] = {
    {forest, SKILL_TYPE::fruit, {},  {{25, 45}, {20, 40}, {18, 35}, {15, 30}}, {2, 3, 4, 5}, {{4, 9}, {3, 8}, {2, 7}, {2, 6}}},
    {forest, SKILL_TYPE::spider, {}, {{25, 45}, {20, 40}, {18, 35}, {15, 30}}, {3, 4, 5, 6}, {{4, 9}, {3, 8}, {2, 7}, {2, 6}}},
    {forest, SKILL_TYPE::snake, {},  {{25, 45}, {20, 40}, {18, 35}, {15, 30}}, {3, 4, 5, 6}, {{4, 10}, {3, 9}, {2, 8}, {2, 7}}},
    {forest, SKILL_TYPE::bandit, {}, {{25, 40}, {20, 35}, {18, 30}, {10, 25}}, {2, 3, 4, 5}, {{4, 10}, {3, 9}, {2, 8}, {2, 7}}},
    {forest, SKILL_TYPE::rock, {},   {{25, 45}, {20, 40}, {18, 32}, {15, 30}}, {2, 3, 4, 5}, {{4, 10}, {3, 8}, {2, 7}, {2, 6}}},
    {school, SKILL_TYPE::wisp, {},   {{25, 35}, {20, 30}, {18, 28}, {15, 25}}, {3, 4, 4, 5}, {{4, 7}, {4, 6}, {3, 6}, {2, 5}}},
    {school, SKILL_TYPE::slime, {},  {{25, 35}, {20, 30}, {18, 28}, {15, 25}}, {3, 4, 4, 5}, {{4, 7}, {4, 6}, {3, 6}, {2, 5}}},
    {school, SKILL_TYPE::fire, {},   {{30, 40}, {25, 35}, {20, 30}, {15, 25}}, {4, 5, 5, 6}, {{4, 9}, {4, 8}, {3, 7}, {2, 6}}},
    {school, SKILL_TYPE::stem, {},   {{30, 40}, {25, 35}, {20, 30}, {15, 25}}, {4, 5, 5, 6}, {{4, 9}, {4, 8}, {3, 7}, {2, 6}}},
    {school, {}, PVE_MONSTER::student,    {{30, 35}, {25, 30}, {20, 25}, {15, 20}}, {2, 3, 4, 5}, {{4, 8}, {4, 7}, {3, 7}, {2, 6}}},
    {school, {}, PVE_MONSTER::guardian,   {{35, 45}, {30, 40}, {25, 35}, {16, 20}}, {3, 4, 4, 5}, {{1, 1}, {1, 1}, {1, 1}, {1, 1}}},
    {school, {}, PVE_MONSTER::darkwizard, {{25, 35}, {20, 30}, {18, 28}, {15, 25}}, {2, 3, 4, 5}, {{3, 8}, {2, 7}, {2, 6}, {2, 5}}},
};

constexpr HealthRow healthRows[] = {{PVE_MONSTER::student, {80, 110, 140, 0}},
                                    {PVE_MONSTER::guardian, {120, 160, 200, 0}},
                                    {PVE_MONSTER::darkwizard, {100, 140, 180, 0}}};
// clang-format on

}

bool isBattle() { return hub().adventureStageInfo.stageTypeID == STAGE_TYPE::pve; }

Between<int> trapGap()
{
    for (const TrapRow& row : trapRows)
        if (row.trap == hub().adventureStageInfo.adventureTrapID) return atDifficulty(row.gap);
    return {};
}

Between<float> trapWait()
{
    for (const TrapRow& row : trapRows)
        if (row.trap == hub().adventureStageInfo.adventureTrapID) return atDifficulty(row.wait);
    return {};
}

int lastMonsterDraw()
{
    for (const MonsterRow& row : monsterRows)
        if (row.monster == hub().adventureStageInfo.adventureMonsterID) return atDifficulty(row.lastDraw);
    return -1;
}

int lastBattleItemDraw()
{
    constexpr int itemDraws = 80;
    return lastMonsterDraw() + (isBattle() && pveMonsterMaxGauge() > 0 ? itemDraws : 0);
}

Volley volley()
{
    const ADVENTURE_TYPE map = hub().adventureInfo.adventureID;
    const PVE_MONSTER monster = map == school ? hub().adventureStageInfo.pveMonsterID : PVE_MONSTER::empty;
    const SKILL_TYPE skill =
        monster == PVE_MONSTER::empty ? hub().adventureStageInfo.adventureSkillID : SKILL_TYPE::empty;
    for (const VolleyRow& row : volleyRows)
        if (row.map == map && row.skill == skill && row.monster == monster)
            return {atDifficulty(row.interval), atDifficulty(row.count), atDifficulty(row.gap)};
    return {.interval = {25, 40}};
}

int pveMonsterMaxGauge()
{
    for (const HealthRow& row : healthRows)
        if (row.monster == hub().adventureStageInfo.pveMonsterID) return atDifficulty(row.health);
    return 0;
}

std::string clipOnMap(std::string_view kind, std::string_view name)
{
    return "adventure_" + std::string(enumName(hub().adventureInfo.adventureID)) + '_' + std::string(kind) +
           std::string(name);
}

}
