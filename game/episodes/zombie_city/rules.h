#pragma once
#include "game/core/ids/events.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/screens/episodes/episodes.h"

// Survivors hold out in a cellar of three rooms. A run collects what the room needs that it starts from: wood
// repairs the main room, food raises the nurse and a boy, pills cure a bodybuilder and a dog.
//
// Here are the episode's numbers and its rules, which know nothing of a screen.
namespace zombie_city {

constexpr Currency wood{EPISODE_DATA_ID::ZOMBIE_WOOD_COUNT, "ui_zombiecity_item_wood"};
constexpr Currency food{EPISODE_DATA_ID::ZOMBIE_FOOD_COUNT, "ui_zombiecity_item_shovel"};
constexpr Currency pills{EPISODE_DATA_ID::ZOMBIE_PILL_COUNT, "ui_zombiecity_item_pill"};

Currency materialOf(EVENT_ZOMBIE_ROOM_ID room);
// A complete episode stores no more of it. But the boy isn't needed for that, and eats until he is won.
bool storesMaterial(EVENT_ZOMBIE_ROOM_ID room);
EpisodeCostume costumeOf(EVENT_ZOMBIE_ROOM_ID room);

// --- The main room

enum class EVENT_ZOMBIE_ROOM_FURNITURE_ID {
    CHAIR,
    BED,
    FLOOR,
    WALL,
    LADDER,
    TABLE,
    STOVE,
    RADIO,
    DOOR_LEFT,
    DOOR_RIGHT
};

struct Repair
{
    EVENT_ZOMBIE_ROOM_FURNITURE_ID furnitureID;
    int price;
    std::optional<Reward> reward;
};

constexpr ProfileNumber repairLevel = EPISODE_BYTE_DATA_ID::ZOMBIE_MAIN_ROOM_REPAIR_LEVEL;
constexpr Reward pigeon = Reward::pet(PET_ID::PET_PIGEON);

bool isRepaired(EVENT_ZOMBIE_ROOM_FURNITURE_ID furnitureID);
bool isPigeonDue();   // the repairs wait until it is taken
bool waitsForNurse(); // and the last one until she is well
bool isOpen(EVENT_ZOMBIE_ROOM_ID room);
const Repair* nextRepair(); // nothing while they wait, and after the last
const Repair* repair();     // pays, grants its reward unseen and writes; nothing when refused

// --- The left room

struct Survivor
{
    std::string_view name; // in those of its pictures
    ProfileNumber level, exp;
    int firstLevel, lastLevel;
    int meals[4]; // for each level
    Reward reward;

    enum class Meal { Refused, Eaten, LevelUp, Last };

    int stage() const; // 1…3, as it looks
    int need() const;
    bool isFull() const;
    bool needsFood() const { return !isFull() && !isOwned(reward); }
    Meal feed() const; // it lasts from the next write on
};

constexpr Survivor nurse{
    "nurse",        EPISODE_BYTE_DATA_ID::ZOMBIE_NURSE_LEVEL, EPISODE_BYTE_DATA_ID::ZOMBIE_NURSE_EXP, 0, 2,
    {70, 140, 200}, Reward::skin(CHAR_ID::CHAR_NURSE, 4)};
// On level 0 he is still in the cabinet.
constexpr Survivor boy{"boy",
                       EPISODE_BYTE_DATA_ID::ZOMBIE_BOY_LEVEL,
                       EPISODE_BYTE_DATA_ID::ZOMBIE_BOY_EXP,
                       1,
                       3,
                       {50, 100, 150, 150},
                       Reward::character(CHAR_ID::CHAR_SURVIVORBOY)};

// --- The right room

struct Patient
{
    static constexpr int doses = 3;

    std::string_view name;
    ProfileNumber level;
    Reward reward;

    bool isCured() const { return level.get() >= doses; }
    bool needsPills() const { return !isCured() && !isOwned(reward); }
    bool canDose() const;
    bool dose() const; // pays and writes
};

constexpr Patient bodybuilder{"bodybuilder", EPISODE_BYTE_DATA_ID::ZOMBIE_BODYBUILDER_LEVEL,
                              Reward::skin(CHAR_ID::CHAR_BODYBUILDER, 2)};
constexpr Patient dog{"dog", EPISODE_BYTE_DATA_ID::ZOMBIE_DOG_LEVEL, Reward::pet(PET_ID::PET_INFECTEDDOG)};

int dosePrice(); // it rises with every dose, whoever took it

}
