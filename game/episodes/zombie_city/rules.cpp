/*
 * Decides what the episode costs, what is open and what each payment changes, straight from the
 * numbers in the profile. Repairs follow a fixed table, and the repair level is both the count of
 * finished rows and the index of the next. Survivors and patients advance through their own
 * levels, while the dose price rests on a count that both patients share.
 */
#include "game/episodes/zombie_city/rules.h"

#include "game/profile/UserData.h"

#include <algorithm>

namespace zombie_city {
namespace {

using enum EVENT_ZOMBIE_ROOM_FURNITURE_ID;

// By the number of repairs that are done.
constexpr Repair repairs[] = {
    {WALL, 100, Reward::coins(500)},
    {FLOOR, 150, Reward::gems(50)},
    {LADDER, 200, Reward{MYSTERY_ITEM_TYPE::RIZUDO_TICKET}},
    {STOVE, 250, Reward::crystals(20)},
    {BED, 300, Reward::coins(500)},
    {DOOR_LEFT, 350, {}},
    {TABLE, 400, Reward::gems(50)},
    {CHAIR, 450, Reward::crystals(20)},
    {RADIO, 500, Reward::skin(CHAR_ID::CHAR_SALESMAN, 7)},
    {DOOR_RIGHT, 500, {}},
};
// Tied to the rows above: six repairs end with the left door, nine leave just the right one.
constexpr int pigeonLevel = 6, nurseLevel = 9;

constexpr ProfileNumber pillLevel = EPISODE_BYTE_DATA_ID::ZOMBIE_PILL_LEVEL;

}

Currency materialOf(EVENT_ZOMBIE_ROOM_ID room)
{
    return room == EVENT_ZOMBIE_ROOM_ID::MAIN ? wood : room == EVENT_ZOMBIE_ROOM_ID::LEFT ? food : pills;
}

bool storesMaterial(EVENT_ZOMBIE_ROOM_ID room)
{
    return !episodeDef(EPISODE_ID::ZOMBIE).isComplete() ||
           (room == EVENT_ZOMBIE_ROOM_ID::LEFT && !isOwned(boy.reward));
}

EpisodeCostume costumeOf(EVENT_ZOMBIE_ROOM_ID room)
{
    if (room == EVENT_ZOMBIE_ROOM_ID::RIGHT) return {CHAR_ID::CHAR_NURSE, 4};
    return {CHAR_ID::CHAR_SALESMAN, 7};
}

bool isRepaired(EVENT_ZOMBIE_ROOM_FURNITURE_ID furnitureID)
{
    // The left door is in row 5, so it counts as repaired from level 6 on.
    return std::ranges::find(repairs, furnitureID, &Repair::furnitureID) - repairs < repairLevel.get();
}

bool isPigeonDue() { return repairLevel.get() == pigeonLevel && !isOwned(pigeon); }
bool waitsForNurse() { return repairLevel.get() == nurseLevel && !isOwned(nurse.reward); }

bool isOpen(EVENT_ZOMBIE_ROOM_ID room)
{
    // The sixth repair opens the left door, but the room stays closed until the pigeon is taken.
    if (room == EVENT_ZOMBIE_ROOM_ID::LEFT) return isRepaired(DOOR_LEFT) && !isPigeonDue();
    return room == EVENT_ZOMBIE_ROOM_ID::MAIN || (isRepaired(DOOR_RIGHT) && isOwned(nurse.reward));
}

const Repair* nextRepair()
{
    // The check of the last door also keeps the index inside the table, as the level is then 10.
    if (isRepaired(DOOR_RIGHT) || isPigeonDue() || waitsForNurse()) return nullptr;
    return &repairs[repairLevel.get()];
}

const Repair* repair()
{
    const Repair* next = nextRepair();
    // A failed payment leaves the level alone.
    if (!next || !pay({wood, next->price})) return nullptr;
    repairLevel.add(1);
    next->reward ? grantReward(*next->reward) : flushSave();
    return next;
}

// Maps both ranges to 1…3: the nurse's levels start at 0, the boy's at 1.
int Survivor::stage() const { return std::clamp(level.get(), firstLevel, lastLevel) - firstLevel + 1; }
// Goes by level, not by stage: the boy on level 1 needs 100 meals.
int Survivor::need() const { return meals[std::min(level.get(), lastLevel)]; }
bool Survivor::isFull() const { return level.get() >= lastLevel && exp.get() >= need(); }

Survivor::Meal Survivor::feed() const
{
    // Fullness is asked first, so a full survivor costs no food.
    if (isFull() || !pay({food, 1})) return Meal::Refused;
    exp.add(1);
    if (exp.get() < need()) return Meal::Eaten;
    // On the last level the meals stay counted, which is what keeps isFull true. Below it they
    // start again at zero: the nurse's 70th meal takes her to level 1 with 0 of 140.
    if (isFull()) return Meal::Last;
    level.add(1);
    exp.set(0);
    return Meal::LevelUp;
}

// 100 for the first dose, 150 for the second, and 350 from the sixth on.
int dosePrice() { return 100 + 50 * std::min(pillLevel.get(), 5); }

bool Patient::canDose() const { return needsPills() && pills.get() >= dosePrice(); }

bool Patient::dose() const
{
    if (!canDose()) return false;
    // Paid before the count goes up, or the dose would cost the next one's price.
    pay({pills, dosePrice()});
    level.add(1);
    pillLevel.add(1);
    flushSave();
    return true;
}

}
