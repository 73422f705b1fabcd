/*
 * Draws what a box holds, grants it, and only then has it opened and shown. The public functions
 * draw a Find, from a bag kept in the profile or from a given list of characters, and the gacha
 * adds what collected items have earned. grantAndOpen grants all of it in one call and starts
 * showBox, whose callback leads to showFinds, one reward after another, and at last to `done`.
 * Item counts are raised during the draw, so earned rewards must be looked up after it.
 */
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/boxes.h"
#include "game/kit/draws.h"
#include "game/kit/items.h"
#include "game/kit/shuffle_bag.h"
#include "game/kit/templates.h"

// What comes out of the boxes.

namespace {
using Kind = MYSTERY_ITEM_TYPE;

// For an item the reward holds just the kind; its picture and name travel in the look.
struct Find
{
    Reward reward;
    RewardLook look = {};
};

std::vector<Kind> fullMysteryBag()
{
    // A full bag has 8 entries, or 10 from 50 characters on: the 2 characters and 2 pets then
    // share it with 6 entries of gems and gold instead of 4.
    const std::size_t each = user().getHaveCharacterAmount() >= 50 ? 3 : 2;
    std::vector<Kind> kinds{Kind::CHARACTER, Kind::CHARACTER, Kind::PET, Kind::PET};
    kinds.insert(kinds.end(), each, Kind::GEM);
    kinds.insert(kinds.end(), each, Kind::GOLD);
    return kinds;
}

std::vector<Kind> fullGachaBag()
{
    std::vector<Kind> kinds(4, Kind::ITEM);
    kinds.insert(kinds.end(), 4, Kind::PET_EXP_ITEM);
    return kinds;
}

constexpr ShuffleBag<Kind> mysteryBag{SAVE_DATA::MYSTERY_ITEM_LIST, &UserData::mysteryItemList,
                                      fullMysteryBag};
constexpr ShuffleBag<Kind> gachaBag{SAVE_DATA::GACHA_ITEM_LIST, &UserData::gachaItemList, fullGachaBag};

// True only the first time that it is asked.
bool isFirstTime(ICON_ID flag)
{
    if (user().iconDictionary.get(flag)) return false;
    user().updateIconNew(flag, false);
    return true;
}

// A newcomer's first box and first daily box hold characters.
Kind nextMysteryKind()
{
    std::vector<Kind>& bag = user().mysteryItemList;
    if (bag.empty()) {
        mysteryBag.refill();
        if (user().missionDailyCompleteCount == 1) bag.insert(bag.begin(), Kind::CHARACTER);
    }
    // Comes after the refill, since an entry inserted earlier would make an empty bag look filled.
    // Both extras can meet: a full bag of 8 then grows to 10, with 4 characters.
    if (isFirstTime(ICON_ID::REWARD_CHARACTER)) bag.insert(bag.begin(), Kind::CHARACTER);
    return mysteryBag.draw();
}

// The bag of an older save held more than items.
Kind nextGachaKind()
{
    if (isFirstTime(ICON_ID::IS_UPDATE_ONLY_ITEM_SET)) gachaBag.refill();
    return gachaBag.draw();
}

std::vector<PET_ID> boxPets()
{
    std::vector<PET_ID> pets;
    for (const auto& [petID, pet] : hub().PetPath)
        if (pet.unlockType == PET_UNLOCK_TYPE::COIN && !hub().getIsUnlockPet(petID)) pets.push_back(petID);
    return pets;
}

// What the player has few of is likelier, and nothing comes twice in a row.
template <class Id> Id drawItem(bool prefersHidden)
{
    // isHidden is read in the loop below, so it has to be refreshed first.
    if (prefersHidden) Items<Id>::updateHidden();
    std::vector<Id> pool, hidden;
    for (const auto& [id, item] : Items<Id>::catalogue()) {
        if (number(id) == Items<Id>::last()) continue;
        const int held = Items<Id>::held().get(id);
        // 0 to 4 held gives 4 lots, 5 to 9 gives 2, and 10 or more gives 1: an item held 3 times
        // has four times the lots of one held 12 times.
        const std::size_t lots = held < 5 ? 4 : held < 10 ? 2 : 1;
        pool.insert(pool.end(), lots, id);
        if (prefersHidden && item.isHidden) hidden.insert(hidden.end(), lots, id);
    }
    // `hidden` is also empty when it wasn't asked for, or when the one hidden item was the last
    // drawn; the whole pool serves then.
    return drawAny(hidden.empty() ? pool : hidden);
}

template <class Id> Find takeItem(Kind kind)
{
    const Id id = drawItem<Id>(kind == Kind::HIDDEN || kind == Kind::PET_EXP_HIDDEN);
    // Asked before the add, after which it could no longer be true.
    const bool isNew = !Items<Id>::held().contains(id);
    Items<Id>::held().add(id, 1);
    if (isNew) user().updateOnOff(Items<Id>::newFlag, true, false);
    Items<Id>::last() = number(id);
    user().store(Items<Id>::lastKey);
    return {{kind}, {.picture = itemPicture(id), .words = itemName(id), .isNew = isNew}};
}

// Nothing when there is none of that kind left to win.
std::optional<Find> findOf(Kind kind, bool isGacha)
{
    if (kind == Kind::GOLD) return Find{Reward::coins(1000)};
    if (kind == Kind::GEM) return Find{Reward::gems(isGacha ? 50 : 100)};
    if (kind == Kind::CHARACTER)
        if (const auto left = boxCharacters(); !left.empty()) return Find{Reward::character(drawAny(left))};
    if (kind == Kind::PET)
        if (const auto left = boxPets(); !left.empty()) return Find{Reward::pet(drawAny(left))};
    // A character or pet kind with nobody left to win falls through to an empty answer, here for
    // the mystery box and at the end for the gacha.
    if (!isGacha) return {};
    if (kind == Kind::ITEM || kind == Kind::HIDDEN) return takeItem<ITEM_ID>(kind);
    if (kind == Kind::PET_EXP_ITEM || kind == Kind::PET_EXP_HIDDEN) return takeItem<PET_EXP_ITEM_ID>(kind);
    return {};
}

// This ends, since every fresh bag holds something that never runs out.
Find drawFromBag(bool isGacha)
{
    // For a player with no box character or pet left to win, the mystery box comes down to gold or
    // gems: the other kinds yield nothing and the loop goes on.
    std::optional<Find> find;
    while (!find) find = findOf(isGacha ? nextGachaKind() : nextMysteryKind(), isGacha);
    return *find;
}

Find drawCharacter(const std::vector<CHAR_ID>& characters)
{
    return {characters.empty() ? Reward::gems(100) : Reward::character(drawAny(characters))};
}

// Three of the item earn the reward. addIfEarned asks isRewardOwned by item, not by the reward
// given here, so the two must agree.
constexpr std::pair<ITEM_ID, Reward> hiddenOfItems[] = {
    {ITEM_ID::SOCCERBALL, Reward::character(CHAR_ID::CHAR_SOCCER)},
    {ITEM_ID::EARTHWORM, Reward::character(CHAR_ID::CHAR_FISHERMAN)},
    {ITEM_ID::MOUSE, Reward::character(CHAR_ID::CHAR_PROGAMER)},
    {ITEM_ID::JOYSTICK, Reward::map(MAP_ID::MAP_ARCADE)},
    {ITEM_ID::GLOVE, Reward::skin(CHAR_ID::CHAR_BOXER, 3)},
    {ITEM_ID::HELMET, Reward::skin(CHAR_ID::CHAR_PIZZA, 2)},
    {ITEM_ID::KNUCKLE, Reward::character(CHAR_ID::CHAR_FIGHTER)},
    {ITEM_ID::JUGGLING, Reward::character(CHAR_ID::CHAR_JUGGLER)},
};
constexpr std::pair<PET_EXP_ITEM_ID, Reward> hiddenOfPetItems[] = {
    {PET_EXP_ITEM_ID::BASEBALLS, Reward::character(CHAR_ID::CHAR_CATCHER)},
    {PET_EXP_ITEM_ID::BOUQUET, Reward::character(CHAR_ID::CHAR_FLORIST)},
};

// What was drawn comes first, and isn't won a second time.
template <class Id> void addIfEarned(std::vector<Find>& finds, Id item, const Reward& reward)
{
    // The drawn reward isn't granted until grantAndOpen, so isRewardOwned can't know of it yet.
    // With 3 of SOCCERBALL held and CHAR_SOCCER just drawn, the last test is what stops a second
    // grant.
    if (Items<Id>::held().get(item) >= 3 && !Items<Id>::isRewardOwned(item) && finds.front().reward != reward)
        finds.push_back({reward, {.earnedBy = itemPicture(item)}});
}

// Goes through both tables and not just the drawn item, so a reward still due from earlier comes
// along too. New finds go to the back, because addIfEarned compares with the front one.
std::vector<Find> withHiddenRewards(const Find& drawn)
{
    std::vector<Find> finds{drawn};
    for (const auto& [item, reward] : hiddenOfItems) addIfEarned(finds, item, reward);
    for (const auto& [item, reward] : hiddenOfPetItems) addIfEarned(finds, item, reward);
    return finds;
}

// The rest of the list travels by copy in the callback, one shorter at each step; the empty list
// ends the chain and answers `done`.
void showFinds(std::vector<Find> finds, Callback<> done)
{
    if (finds.empty()) return done.answer();
    const Find first = finds.front();
    finds.erase(finds.begin());
    showReward(first.reward, first.look, {&uiRoot(), [finds, done] { showFinds(finds, done); }});
}

void grantAndOpen(const BoxLook& box, std::vector<Find> finds, Callback<> done, Callback<> chosen = {})
{
    std::vector<Reward> rewards;
    for (Find& find : finds) {
        rewards.push_back(find.reward);
        find.look.isFromBox = true;
        find.look.chosen = chosen;
    }
    // Stands before showBox, so the rewards are already the player's if the opening is never
    // watched to its end.
    grantRewards(rewards);
    showBox(box, {&uiRoot(), [finds, done] { showFinds(finds, done); }});
}
}

std::vector<CHAR_ID> boxCharacters()
{
    std::vector<CHAR_ID> characters;
    // All four tests must pass: visible, still locked, meant for the mystery box, and not banned.
    for (const auto& [charID, character] : hub().CharacterPath)
        if (!hub().getIsInvisibleCharacter(charID) && !hub().getIsUnlockCharacter(charID) &&
            hub().getIsMysteryBoxCharacter(charID, character.specialType, character.unlockType) &&
            !hub().getIsBanCharacter(charID))
            characters.push_back(charID);
    return characters;
}

void showMysteryBox(Callback<> done) { grantAndOpen(Box::mystery, {drawFromBag(false)}, std::move(done)); }

void showCharacterBox(const BoxLook& box, const std::vector<CHAR_ID>& characters, Callback<> done)
{
    grantAndOpen(box, {drawCharacter(characters)}, std::move(done));
}

void showItemGacha(Callback<> done, Callback<> chosen)
{
    // drawFromBag has counted the item before the tables are read: a third SOCCERBALL, drawn with
    // 2 held, brings CHAR_SOCCER in the same opening unless it is owned.
    grantAndOpen(Box::gacha, withHiddenRewards(drawFromBag(true)), std::move(done), std::move(chosen));
}

void showCharacterGacha(const std::vector<CHAR_ID>& characters, Callback<> done, Callback<> chosen)
{
    // No item is added by this draw, but rewards that earlier items have earned are still paid
    // out.
    grantAndOpen(Box::gacha, withHiddenRewards(drawCharacter(characters)), std::move(done),
                 std::move(chosen));
}
