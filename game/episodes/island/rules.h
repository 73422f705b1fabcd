#pragma once
#include "game/core/ids/events.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/screens/episodes/episodes.h"

#include <span>

// The businessman is stranded. Meat from the stairs feeds three castaways until they join the player; then
// branches build a shelter, level by level. Fruits are made into money and tickets all the while.
//
// Here are the island's numbers and its rules, which know nothing of a screen.
namespace island {

constexpr EpisodeCostume costume{CHAR_ID::CHAR_SALESMAN, 4};

bool isShelterPhase();
Currency stock(); // meat, later branches: one number of the profile

// --- Castaways

enum class EVENT_ISLAND_REWARD_ID { empty, adriftgirl, seaelephant, adriftboxer };
constexpr int EVENT_ISLAND_ADRIFT_MAX_LEVEL = 3;

struct Castaway
{
    std::string_view name; // in those of its pictures
    int needs[EVENT_ISLAND_ADRIFT_MAX_LEVEL];
    Reward reward;
};

// A place on the beach.
struct Slot
{
    ProfileNumber id, storedLevel, exp;
    bool isLeft;

    const Castaway* castaway() const; // nothing: it is empty
    int level() const;                // 1…3
    int need() const;
    bool isFull() const { return exp.get() >= need(); }

    bool feed() const;       // one piece; it lasts from the next write on
    bool raiseLevel() const; // of a full castaway below the last level
    bool handOver() const;   // of a full one on the last: its reward is granted and announced
};

// Who is stored as LEFT stands on the right and counts under the RIGHT keys; saves rely on it.
constexpr Slot slots[] = {
    {EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_LEFT_ID, EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_RIGHT_LEVEL,
     EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_RIGHT_EXP, false},
    {EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_RIGHT_ID, EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_LEFT_LEVEL,
     EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_LEFT_EXP, true}};

// At every visit: free castaways take the places of those who are won; with none left the shelter begins.
void seatCastaways();

// --- The shelter

constexpr int lastShelterLevel = 5;
constexpr ProfileNumber shelterExp = EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_EXP;

int shelterLevel(); // 0…5
int shelterNeed();
inline bool isShelterFull() { return shelterExp.get() >= shelterNeed(); }
bool giveBranch(); // it lasts from the next write on
bool upgradeShelter();

const Reward& shelterReward(int level); // 1…5
bool isShelterRewardDue();              // that of the present level isn't owned yet
bool takeShelterReward();

// --- Fruits

constexpr int MAX_EVENT_ISLAND_GREEN_FRUIT_MAKE = 4;

struct EventIslandItemRecipe
{
    EVENT_ISLAND_ITEM_ID itemID;
    Currency fruits;
    ProfileNumber made;
    int baseCost, threshold, step; // from `threshold` made ones on, each costs `step` more
    Reward gives;

    int getNeedCount() const;
    Reward reward() const;
    bool isUsedUp() const;
    bool canMake() const { return !isUsedUp() && fruits.get() >= getNeedCount(); }
    std::optional<Reward> make() const; // paid, granted and stored; not shown
};

std::span<const EventIslandItemRecipe> recipes(); // in the order of EVENT_ISLAND_ITEM_ID
const EventIslandItemRecipe& recipeOf(EVENT_ISLAND_ITEM_ID fruit);

}
