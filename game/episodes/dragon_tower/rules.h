#pragma once
#include "game/core/ids/events.h"
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

#include <optional>
#include <span>
#include <string>
#include <string_view>

// The numbers and tables of the dragon tower, without a screen.
namespace dragon_tower {

constexpr int MAX_EVENT_DRAGONTOWER_FLOOR = 1000;

constexpr ProfileNumber floorReached = EPISODE_DATA_ID::DRAGONTOWER_FLOOR;
constexpr ProfileNumber monstersKicked = EPISODE_DATA_ID::DRAGONTOWER_MONSTER_COUNT; // and not yet spent
constexpr ProfileNumber questLevel = EPISODE_DATA_ID::DRAGONTOWER_MONSTER_REWARD_LEVEL;
constexpr ProfileNumber storedClass = EPISODE_DATA_ID::DRAGONTOWER_SELECT_CHARACTER;

int storedFloor(); // within the tower, whatever a coupon has set

enum class DRAGONTOWER_TICKET_REWARD_ID {
    BUTTON_SKIN,
    RIZUDO_SKIN,
    CHARACTER_SKIN,
    HEALER,
    THIEF,
    KNIGHT_WEAPON,
    HEALER_WEAPON,
    THIEF_WEAPON,
    INIT_MONSTER_COUNT
};
bool isTaken(DRAGONTOWER_TICKET_REWARD_ID id);
void markTaken(DRAGONTOWER_TICKET_REWARD_ID id); // without a flush

// --- Monsters and their quest

enum MONSTER_TYPE { slime, bat, skeleton, plant, wizard, knight };

MONSTER_TYPE newestMonster(int floor);
MONSTER_TYPE drawMonster(int floor); // one of the three newest
std::string monsterClip(int type, std::string_view state);

int getMaxMonsterCount(int level); // what a claim costs
inline int questPrice() { return getMaxMonsterCount(questLevel.get()); }
inline bool isQuestDue() { return monstersKicked.get() >= questPrice(); }
Reward questReward();
bool claimQuest();
void restartQuestAfterDemon(); // once

// --- Classes: costumes that change no rule

enum DRAGONTOWER_CHARACTER_ID { KNIGHT, HEALER, THIEF };

struct TowerClass
{
    DRAGONTOWER_CHARACTER_ID id;
    std::string_view name;
    CHAR_ID character;
    int skinIndex;
    std::string_view plainLook, betterLook;
    std::optional<DRAGONTOWER_TICKET_REWARD_ID> wonBy;
    DRAGONTOWER_TICKET_REWARD_ID weaponWonBy;

    DRAGONTOWER_WEAPON_ID weapon() const { return static_cast<DRAGONTOWER_WEAPON_ID>(id); }
    bool isWon() const { return !wonBy || isTaken(*wonBy); }
    std::string look() const; // by the weapon in use
    std::string weaponIcon(bool isBetter) const;
    void applyLook() const; // to its skin, and to the climber who wears that
};

std::span<const TowerClass> towerClasses();
const TowerClass& chosenClass(); // the knight, when the stored one is unknown or not won

// --- Milestones

struct Milestone
{
    enum Scene { Box, Companion, Demon, Spirit, LevelUp, Tower };

    int floor;
    Scene scene;
    std::optional<DRAGONTOWER_TICKET_REWARD_ID> mark; // without one it is taken when the reward is owned
    Reward reward;                                    // of a level-up: the skin that it improves
    DRAGONTOWER_CHARACTER_ID towerClass = KNIGHT;     // of a companion or a level-up

    bool isTaken() const;
};

std::span<const Milestone> milestones();
const Milestone* dueMilestone(); // the lowest that is reached and not taken

bool givesGoods(const Milestone& milestone);    // all but most level-ups do, and show them
void takeMilestone(const Milestone& milestone); // marks and grants in one write

}
