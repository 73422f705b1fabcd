#include "game/online/match/ladders.h"

#include "game/core/enum_names.h"

#include <algorithm>
#include <numeric>
#include <span>

ENUM_NAMES(online::SKILL_TYPE)

namespace online {
namespace {
// What it takes to get from each level, beginning with 1, to the next.
using Ladder = std::span<const int>;
constexpr int winSteps[] = {50,  100, 200, 250, 300, 400,  450,  500, 600,
                            650, 700, 800, 850, 900, 1000, 1050, 1100};
constexpr int trophySteps[] = {10, 20, 30, 40, 60, 80, 100, 140, 170, 200, 300, 400, 500, 650, 800, 1000};
constexpr int experienceSteps[] = {35,    55,    100,   140,   200,   280,   380,   500,   650,  820,  1010,
                                   1250,  1510,  1820,  2150,  2500,  3000,  3600,  4200,  6800, 9000, 12000,
                                   15000, 18000, 21000, 25000, 29000, 10000, 13000, 16000, 20000};
constexpr int skillPrices[] = {40,    80,    140,   200,   280,   360,   450,   540,   650,   760,   880,
                               1000,  1200,  1350,  1500,  1650,  1800,  2000,  2200,  2400,  2600,  2800,
                               3000,  3250,  3500,  3750,  4000,  4250,  4500,  4750,  5000,  5500,  5750,
                               6000,  6250,  6500,  6750,  7000,  7250,  7500,  7750,  8000,  8250,  8500,
                               8750,  9000,  9250,  9500,  9750,  10000, 10500, 11000, 11500, 12000, 12500,
                               13000, 13500, 14000, 14750, 15500, 16250, 17000, 18000, 19000, 20000};
static_assert(std::size(winSteps) + 1 == MAX_PVP_LEVEL && std::size(trophySteps) + 1 == MAX_PVP_TROPHY_LEVEL);
static_assert(std::size(experienceSteps) + 1 == MAX_PVE_TEAM_MONSTER_LEVEL);
static_assert(std::size(skillPrices) == MAX_PVE_TEAM_SKILL_LEVEL);

int entryOr(std::span<const int> table, int index, int otherwise)
{
    return index >= 0 && index < std::ssize(table) ? table[index] : otherwise;
}

int levelOn(Ladder ladder, int points)
{
    int level = 1;
    for (const int step : ladder) {
        if (points < step) break;
        points -= step;
        ++level;
    }
    return level;
}

int pointsFor(Ladder ladder, int level)
{
    const int below = std::clamp(level, 1, static_cast<int>(ladder.size()) + 1) - 1;
    return std::accumulate(ladder.begin(), ladder.begin() + below, 0);
}
}

int getNextPvpLevelCount(int level) { return entryOr(winSteps, level - 1, 50); }
int getPvpLevel(int wins) { return levelOn(winSteps, wins); }
std::string getPvpLevelName(int wins) { return "ui_pvp_level" + std::to_string(getPvpLevel(wins)); }

LevelInfo getPvpLevelInfo(int wins)
{
    const int level = getPvpLevel(wins);
    const int rest = wins - pointsFor(winSteps, level), needed = getNextPvpLevelCount(level);
    if (level < MAX_PVP_LEVEL) return {level, rest, needed};
    return {level + rest / needed, rest % needed, needed};
}

int getPvpGemRewardCount(int streak)
{
    constexpr int gems[] = {3, 3, 5, 8, 12, 15};
    return gems[std::clamp(streak, 0, MAX_PVP_SUCCESSIVE_COUNT)];
}

int getPvpTrophyLevel(int trophies) { return levelOn(trophySteps, trophies); }
int getPvpTargetTrophies(int tier) { return pointsFor(trophySteps, tier); }

int getPvpFourScore(int rank, int trophies)
{
    constexpr int byLeague[][4] = {{5, 3, 2, 0}, {5, 3, 0, -2}, {5, 3, -2, -3}, {5, 3, -3, -5}};
    const int tier = getPvpTrophyLevel(trophies);
    return entryOr(byLeague[(tier >= 11) + (tier >= 14) + (tier >= 17)], rank, 0);
}

int getPvpFourCrystal(int rank)
{
    constexpr int crystals[] = {5, 3, 2};
    return entryOr(crystals, rank, 0);
}

int getNextPveMonsterLevelCount(int level) { return entryOr(experienceSteps, level - 1, 0); }
int getPveTeamUserLevel(int experience) { return levelOn(experienceSteps, experience); }
int getPveTargertExp(int level) { return pointsFor(experienceSteps, level); }

int getPveTeamUserDamage(int level)
{
    if (level < 1 || level > MAX_PVE_TEAM_MONSTER_LEVEL) return 52;
    return level < 20 ? 19 + level : 20 + level;
}

int getTokenValue(int skillLevel) { return entryOr(skillPrices, skillLevel, 20000); }

int getSkillDamage(int skillLevel)
{
    return 2 * (skillLevel < 0 ? MAX_PVE_TEAM_SKILL_LEVEL : std::min(skillLevel, MAX_PVE_TEAM_SKILL_LEVEL));
}

SKILL_TYPE getPveTeamSkillType(int skillLevel)
{
    return static_cast<SKILL_TYPE>(std::clamp(skillLevel, 0, MAX_PVE_TEAM_SKILL_LEVEL) / 5);
}

}
