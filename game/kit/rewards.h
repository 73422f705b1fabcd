#pragma once
#include "engine/life.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/rewards.h"

#include <initializer_list>
#include <string>
#include <vector>

// Something that the player gets. Which members count depends on the kind, so it is made by name, in tables
// too: Reward::coins(300), Reward::skin(CHAR_ID::CHAR_ELF, 2).
struct Reward
{
    MYSTERY_ITEM_TYPE type{};
    int count = 1; // the amount; of RIZUDO_SKIN and BUTTON_SKIN their identifier, of a custom part its value
    CHAR_ID charID{};
    PET_ID petID{};
    MAP_ID mapID{};
    int skinIndex = 0; // also the slot of a custom part, the emoticon, or the number of an EVENT_SET

    using Kind = MYSTERY_ITEM_TYPE;
    static constexpr Reward coins(int amount) { return {Kind::GOLD, amount}; }
    static constexpr Reward gems(int amount) { return {Kind::GEM, amount}; }
    static constexpr Reward crystals(int amount) { return {Kind::CRYSTAL, amount}; }
    static constexpr Reward money(MONEY_TYPE type, int amount)
    {
        return type == MONEY_TYPE::GOLD  ? coins(amount)
               : type == MONEY_TYPE::GEM ? gems(amount)
                                         : crystals(amount);
    }
    static constexpr Reward customPoints(int amount) { return {Kind::CUSTOM_POINT, amount}; }
    static constexpr Reward customTickets(int amount) { return {Kind::CUSTOM_TICKET, amount}; }
    static constexpr Reward videoPasses(int amount) { return {Kind::VIDEOPASS_TICKET, amount}; }
    static constexpr Reward character(CHAR_ID id) { return {.type = Kind::CHARACTER, .charID = id}; }
    static constexpr Reward skin(CHAR_ID id, int index)
    {
        return {.type = Kind::SKIN, .charID = id, .skinIndex = index};
    }
    static constexpr Reward pet(PET_ID id) { return {.type = Kind::PET, .petID = id}; }
    static constexpr Reward map(MAP_ID id) { return {.type = Kind::MAP, .mapID = id}; }
    static constexpr Reward stairs(RIZUDO_ID id) { return {Kind::RIZUDO_SKIN, number(id)}; }
    static constexpr Reward buttons(BUTTON_SKIN_ID id) { return {Kind::BUTTON_SKIN, number(id)}; }
    static constexpr Reward emoticon(EMOTICON_ID id)
    {
        return {.type = Kind::EMOTICON, .skinIndex = number(id)};
    }

    // Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::wolf); the part may be a plain number.
    template <class Part> static constexpr Reward customPart(CUSTOM_ID slot, Part part)
    {
        return {.type = Kind::CUSTOM_CHARACTER, .count = static_cast<int>(part), .skinIndex = number(slot)};
    }
    template <class Part> static constexpr Reward petPart(PET_CUSTOM_ID slot, Part part)
    {
        return {.type = Kind::PET_CUSTOM, .count = static_cast<int>(part), .skinIndex = number(slot)};
    }

    friend constexpr bool operator==(const Reward&, const Reward&) = default;
};

bool isOwned(const Reward& reward);  // never true of what is used up, such as money and tickets
bool isAmount(const Reward& reward); // its `count` says how many

// Grants rewards and stores the profile, in one step; nothing is shown. What must change together with them
// (a ticket taken, a box emptied) is changed before the call and stored by the same write.
void grantReward(const Reward& reward);
void grantRewards(const std::vector<Reward>& rewards);

// Shows what was granted already, one popup after the other; `closed` runs once, after the last one.
void showRewards(std::vector<Reward> rewards, Callback<> closed = {});

// What a popup shows otherwise than the reward alone would have it.
struct RewardLook
{
    std::string picture, words;
    bool isNew = false;     // marked as new, and a part without the number of its copies
    std::string earnedBy;   // the picture of an item, three of which have earned it
    bool isFromBox = false; // its sound follows the setting of the effects, not that of the music
    int order = 0;          // among the popups; 0: over those before it
    Callback<> chosen;      // it was put on at once; answered after `closed`
};
void showReward(const Reward& reward, const RewardLook& look, Callback<> closed = {});

// Both: granted at once, shown then. Closing the popup early, or the whole game, loses nothing.
void showRewardPanel(const Reward& reward, Callback<> closePanel = {});
void showRewardPanel(std::vector<Reward> rewards, Callback<> closePanel = {});

// For lists and cells: the picture of a reward, and its amount ("x300") or name.
std::string rewardPicture(const Reward& reward);
std::string rewardText(const Reward& reward);

// Coins, gems, crystals or custom points as a heap that grows with its size, 0…3; a large one is the thing
// that a popup is about. Any other reward has its usual picture.
std::string heapPicture(const Reward& reward, int size, bool isLarge = false);
