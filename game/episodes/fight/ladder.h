#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/screens/episodes/episodes.h"

#include <optional>
#include <vector>

class Random;

// The ten rounds of the tournament, and what a bout costs, asks and wins.
namespace fight {

constexpr EpisodeCostume costume{CHAR_ID::CHAR_BOXER, 5};
constexpr Currency fists{EPISODE_DATA_ID::FIGHT_FIST_COUNT, "ui_fight_icon_fist_small"};
constexpr ProfileNumber enemyLevel = EPISODE_BYTE_DATA_ID::FIGHT_ENEMY_LEVEL;    // rounds cleared
constexpr ProfileNumber winCount = EPISODE_BYTE_DATA_ID::FIGHT_PLAYER_WIN_COUNT; // in this round
constexpr ProfileNumber failedCount = EPISODE_BYTE_DATA_ID::FIGHT_FAILED_COUNT;  // begun since the last win

constexpr int playerMaxHp = 3;

struct Fighter
{
    std::string_view name; // in those of its icon and voice
    const char *korean, *english;
    std::string_view figure; // its clips begin with it
    bool isPerson = true;    // else a creature of the episode's art
};
constexpr Fighter fighterboxer{"fighterboxer", "복서", "Boxer", "fighterboxer"};

struct Round
{
    Fighter enemy;
    int needItem, enemyHp, enemyWinCount;
    float inputStartSpeed, inputSpeed, inputHardSpeed; // seconds: for a row, and for each of its inputs
    int fewestInputs, mostInputs;
    Reward reward;
};
const Round& currentRound(); // the last one for a champion

// Lost bouts make the next ones cheaper and slower.
int getNeedItem();
float attackSeconds(int inputs, bool isHard); // in a bout, which doesn't help itself

// Both write once. A bout counts as lost until it is won, also when the game is closed during it.
bool buyBout();
std::optional<Reward> winBout(); // what was granted, when that has cleared the round

enum class EVENT_FIGHT_ATTACK_TYPE { kick, punch };
using Pattern = std::vector<EVENT_FIGHT_ATTACK_TYPE>;

// A row without long runs of one kind, and not the same as all rows before it together; those gain it.
Pattern drawPattern(Random& random, int inputs, Pattern& previous);

}
