/*
 * Keeps the island's progress in profile numbers and holds the rules that change them. Castaways
 * are seated, fed, raised and handed over until none is left to seat; then seatCastaways turns the
 * same stock over to the shelter, which grows by giveBranch and upgradeShelter. Recipes run beside
 * both and share the pattern of paying first and counting after. Feeding and giving a branch don't
 * save by themselves, while the larger steps do.
 */
#include "game/episodes/island/rules.h"

#include "game/kit/unlocks.h"
#include "game/profile/UserData.h"

#include <algorithm>

namespace island {
namespace {

using enum EVENT_ISLAND_ID;

// It is 1 from the start of the shelter on, and no rule here sets it back.
constexpr ProfileNumber sequence = EVENT_ISLAND_SEQUENCE;
constexpr ProfileNumber storedShelterLevel = EVENT_ISLAND_SHELTER_LEVEL;

// In the order of EVENT_ISLAND_REWARD_ID, from 1 on.
constexpr Castaway castaways[] = {
    {"adriftgirl", {150, 200, 300}, Reward::character(CHAR_ID::CHAR_ADRIFTGIRL)},
    {"seaelephant", {100, 150, 200}, Reward::pet(PET_ID::PET_SEAELEPHANT)},
    {"adriftboxer", {200, 250, 300}, Reward::skin(CHAR_ID::CHAR_BOXER, 4)}};

// The reward of a level stands at level - 1.
constexpr Reward shelterRewards[lastShelterLevel] = {
    Reward::stairs(RIZUDO_ID::PETBOTTLE), Reward::pet(PET_ID::PET_TRIBALTOTEM),
    Reward::skin(CHAR_ID::CHAR_SHERIFF, 4), Reward::character(CHAR_ID::CHAR_ADRIFTPILOT),
    Reward::skin(CHAR_ID::CHAR_SALESMAN, 4)};

// One ticket for each green fruit recipe made, in this order; the number made so far is the index.
constexpr MYSTERY_ITEM_TYPE greenTickets[MAX_EVENT_ISLAND_GREEN_FRUIT_MAKE] = {
    MYSTERY_ITEM_TYPE::BUTTON_TICKET, MYSTERY_ITEM_TYPE::RIZUDO_TICKET, MYSTERY_ITEM_TYPE::EMOTICON_TICKET,
    MYSTERY_ITEM_TYPE::SKIN_TICKET};

// clang-format off
constexpr EventIslandItemRecipe recipeRows[] = {
    {EVENT_ISLAND_ITEM_ID::bluefruit,   {EVENT_ISLAND_ITEM_BLUE,   "ui_island_item_bluefruit"},   EVENT_ISLAND_ITEM_BLUE_MAKE,    5, 10,  1, Reward::crystals(20)},
    {EVENT_ISLAND_ITEM_ID::redfruit,    {EVENT_ISLAND_ITEM_RED,    "ui_island_item_redfruit"},    EVENT_ISLAND_ITEM_RED_MAKE,    15, 10,  2, Reward::gems(50)},
    {EVENT_ISLAND_ITEM_ID::yellowfruit, {EVENT_ISLAND_ITEM_YELLOW, "ui_island_item_yellowfruit"}, EVENT_ISLAND_ITEM_YELLOW_MAKE, 30, 10,  5, Reward::coins(500)},
    {EVENT_ISLAND_ITEM_ID::greenfruit,  {EVENT_ISLAND_ITEM_GREEN,  "ui_island_item_greenfruit"},  EVENT_ISLAND_ITEM_GREEN_MAKE,  15,  1, 15, {}}};
// clang-format on

// Granting writes the profile, with whatever was changed before.
void announce(const Reward& reward)
{
    // A reward of a type without its own case is announced as a character, so the tables of
    // castaways and shelter rewards must not hold money or tickets.
    switch (reward.type) {
    case MYSTERY_ITEM_TYPE::PET:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::PET, number(reward.petID));
    case MYSTERY_ITEM_TYPE::SKIN:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::SKIN, number(reward.charID), reward.skinIndex);
    case MYSTERY_ITEM_TYPE::RIZUDO_SKIN:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::RIZUDO, reward.count);
    default:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, number(reward.charID));
    }
}

EVENT_ISLAND_REWARD_ID _getEmptyRewardID()
{
    // Both slots are looked at, so nobody can sit in two places. The first free castaway in table
    // order wins.
    for (int id = 1; id <= std::ssize(castaways); ++id)
        if (id != slots[0].id.get() && id != slots[1].id.get() && !isOwned(castaways[id - 1].reward))
            return static_cast<EVENT_ISLAND_REWARD_ID>(id);
    return EVENT_ISLAND_REWARD_ID::empty;
}

void startAnew(const Slot& slot)
{
    // Stored 0 is level 1; level() adds the one.
    slot.storedLevel.set(0);
    slot.exp.set(0);
}

// Uneaten meat is dropped, and all recipes but the green one are cheap again.
void beginShelterPhase()
{
    // Meat and branches share one number, so what is left would otherwise turn into branches.
    stock().set(0);
    sequence.set(1);
    // A redfruit recipe made 14 times costs 25 and falls back to 15. The green count stays because
    // it also limits how many tickets can be had.
    for (const EventIslandItemRecipe& recipe : recipeRows)
        if (recipe.itemID != EVENT_ISLAND_ITEM_ID::greenfruit) recipe.made.set(0);
}

}

bool isShelterPhase() { return sequence.get() == 1; }

Currency stock()
{
    return {EVENT_ID::LIMITED_ITEM_COUNT, isShelterPhase() ? "ui_island_item_branch" : "ui_island_item_meat"};
}

const Castaway* Slot::castaway() const
{
    // Zero and ids outside the table both count as an empty place, so a damaged save can't reach
    // past the table.
    const int stored = id.get();
    return stored >= 1 && stored <= std::ssize(castaways) ? &castaways[stored - 1] : nullptr;
}

// The clamp keeps level() - 1 a valid index into needs, whatever is stored.
int Slot::level() const { return std::clamp(storedLevel.get(), 0, EVENT_ISLAND_ADRIFT_MAX_LEVEL - 1) + 1; }

// An empty place needs 100 rather than 0; with 0 it would count as full from the start. The sea
// elephant on level 2 needs 150.
int Slot::need() const { return castaway() ? castaway()->needs[level() - 1] : 100; }

bool Slot::feed() const
{
    // Fullness is tested before paying, so no meat is spent on a full castaway.
    if (isFull() || !pay({stock(), 1})) return false;
    exp.add(1);
    return true;
}

bool Slot::raiseLevel() const
{
    if (!isFull() || level() == EVENT_ISLAND_ADRIFT_MAX_LEVEL) return false;
    // level() is one more than what is stored, so writing it back goes up by one: stored 0 is
    // level 1, and storing 1 makes it level 2.
    storedLevel.set(level());
    exp.set(0);
    flushSave();
    return true;
}

bool Slot::handOver() const
{
    if (!castaway() || !isFull() || level() < EVENT_ISLAND_ADRIFT_MAX_LEVEL) return false;
    // The reset comes first so that the write made by the grant holds both. The id stays, which
    // keeps castaway() valid below; seatCastaways replaces it once the reward is owned.
    startAnew(*this);
    announce(castaway()->reward);
    return true;
}

void seatCastaways()
{
    for (const Slot& slot : slots) {
        if (slot.castaway() && !isOwned(slot.castaway()->reward)) continue;
        // The id is stored before the next slot searches. If the girl is won while the sea
        // elephant waits, the boxer takes her place; when the sea elephant is won too, his place
        // stays empty.
        slot.id.set(static_cast<int>(_getEmptyRewardID()));
        startAnew(slot);
    }
    // Without the phase test each later visit would throw away the branches.
    if (!slots[0].castaway() && !slots[1].castaway() && !isShelterPhase()) beginShelterPhase();
    flushSave();
}

int shelterLevel() { return std::clamp(storedShelterLevel.get(), 0, lastShelterLevel); }

// Levels cost 100, 200, 300, 400 and 500 branches, 1500 in all.
int shelterNeed() { return (shelterLevel() + 1) * 100; }

bool giveBranch()
{
    if (isShelterFull() || !pay({stock(), 1})) return false;
    shelterExp.add(1);
    return true;
}

bool upgradeShelter()
{
    if (!isShelterFull() || shelterLevel() == lastShelterLevel) return false;
    // No branch is lost here, since giveBranch stops taking them at shelterNeed().
    shelterExp.set(0);
    storedShelterLevel.set(shelterLevel() + 1);
    flushSave();
    return true;
}

// The level must be from 1 to 5; level 0 has no reward, which is why isShelterRewardDue tests for
// it first.
const Reward& shelterReward(int level) { return shelterRewards[level - 1]; }

// Worked out from ownership, with no flag stored: a reward the player already has is never due.
bool isShelterRewardDue() { return shelterLevel() > 0 && !isOwned(shelterReward(shelterLevel())); }

bool takeShelterReward()
{
    if (!isShelterRewardDue()) return false;
    announce(shelterReward(shelterLevel()));
    return true;
}

int EventIslandItemRecipe::getNeedCount() const
{
    // With 12 yellow ones made the next costs 30 + 5 * 3 = 45. The upper limit keeps the product
    // within an int.
    return baseCost + step * std::clamp(made.get() - threshold + 1, 0, 1'000'000);
}

Reward EventIslandItemRecipe::reward() const
{
    if (itemID != EVENT_ISLAND_ITEM_ID::greenfruit) return gives;
    // The clamp lets a screen still ask after the fourth: it gets the last ticket again.
    return {greenTickets[std::clamp(made.get(), 0, MAX_EVENT_ISLAND_GREEN_FRUIT_MAKE - 1)]};
}

bool EventIslandItemRecipe::isUsedUp() const
{
    return itemID == EVENT_ISLAND_ITEM_ID::greenfruit && made.get() >= MAX_EVENT_ISLAND_GREEN_FRUIT_MAKE;
}

std::optional<Reward> EventIslandItemRecipe::make() const
{
    // Read before made goes up, because the green ticket depends on it. The fourth green one costs
    // 60 and gives SKIN_TICKET.
    const Reward goods = reward();
    if (isUsedUp() || !pay({fruits, getNeedCount()})) return {};
    made.add(1);
    grantReward(goods);
    return goods;
}

std::span<const EventIslandItemRecipe> recipes() { return recipeRows; }

// The fruit's number is the index, so recipeRows must keep the order of the enum.
const EventIslandItemRecipe& recipeOf(EVENT_ISLAND_ITEM_ID fruit) { return recipeRows[number(fruit)]; }

}
