#pragma once
#include "game/core/named_enum.h"
#include "game/core/records/run.h"

#include <string>

// The ladders on which online players rise, and what their races pay.
namespace online {

NAMED_ENUM(SKILL_TYPE, slash, fire, ice, lightning, meteor, rainbow, poseidon, moon, death, dark, bless,
           space, ghost, blackhole);

constexpr int MAX_PVP_SUCCESSIVE_COUNT = 5, MAX_PVP_LEVEL = 18, MAX_PVP_TROPHY_LEVEL = 17;
constexpr int MAX_PVE_TEAM_MONSTER_LEVEL = 32, MAX_PVE_TEAM_SKILL_LEVEL = 65, MAX_PVE_TEAM_EXP = 220000;

// --- One on one
int getNextPvpLevelCount(int level);
int getPvpLevel(int wins);
LevelInfo getPvpLevelInfo(int wins);   // goes on beyond the highest level
std::string getPvpLevelName(int wins); // its picture
int getPvpGemRewardCount(int streak);

// --- Four players; the first has the rank 0
int getPvpTrophyLevel(int trophies);
int getPvpTargetTrophies(int tier); // with which it is reached
int getPvpFourScore(int rank, int trophies);
int getPvpFourCrystal(int rank);

// --- The team fight
int getNextPveMonsterLevelCount(int level);
int getPveTeamUserLevel(int experience);
int getPveTargertExp(int level); // with which it is reached
int getPveTeamUserDamage(int level);
int getTokenValue(int skillLevel); // the price of the next one
int getSkillDamage(int skillLevel);
SKILL_TYPE getPveTeamSkillType(int skillLevel);

}
