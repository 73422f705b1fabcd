/*
 * Keeps the player's progress through the event and pays for it. The place in the table of forms
 * is stored as two profile numbers, creature and form, and completedForms turns them back into a
 * row, on which the gauge and the rewards depend. Feedings count up to that row's goal;
 * claimFormReward then hands over its rewards and moves the stored place on by one row. The last
 * row is followed by itself, so its gauge can be filled again and again.
 */
#include "game/events/summer2023/event.h"

#include "game/core/enum_names.h"
#include "game/kit/claims.h"
#include "game/kit/lottery.h"

ENUM_NAMES(summer2023::TEXT_CHARACTER_TYPE);

namespace summer2023 {
namespace {

using Creature = TEXT_CHARACTER_TYPE;

constexpr int selectTreasureBox = 10; // percent

// Rows must stay sorted by creature, in the order of the enum, and then by index, because
// completedForms compares them with the stored pair from the end backwards. The goal counts
// feedings, not pearls: the first row asks for 15, which is 375 pearls at 25 each. Only the
// treasure box has no reward of its own.
constexpr Form forms[] = {
    {Creature::jellyfishgirl, 0, 15, 2, Reward::stairs(RIZUDO_ID::FLAMINGO)},
    {Creature::jellyfishgirl, 1, 15, 2, Reward::gems(300)},
    {Creature::jellyfishgirl, 2, 30, 4, Reward::character(CHAR_ID::CHAR_JELLYFISHGIRL)},
    {Creature::can, 0, 30, 2, Reward::pet(PET_ID::PET_CRAB)},
    {Creature::stingrayboy, 0, 15, 2, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::coconut),
     Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::hula)},
    {Creature::stingrayboy, 1, 15, 2, Reward::crystals(150)},
    {Creature::stingrayboy, 2, 30, 4, Reward::character(CHAR_ID::CHAR_STINGRAYBOY)},
    {Creature::clam, 0, 40, 2, Reward::skin(CHAR_ID::CHAR_TOMBOY, 8)},
    {Creature::orcagirl, 0, 20, 2, Reward::buttons(BUTTON_SKIN_ID::BUBBLE)},
    {Creature::orcagirl, 1, 20, 2, Reward::gems(300)},
    {Creature::orcagirl, 2, 40, 3, Reward::character(CHAR_ID::CHAR_ORCAGIRL)},
    {Creature::conch, 0, 40, 2, Reward::skin(CHAR_ID::CHAR_CUPID, 5)},
    {Creature::starfishman, 0, 20, 2, Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::coconut),
     Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::hula)},
    {Creature::starfishman, 1, 20, 2, Reward::crystals(150)},
    {Creature::starfishman, 2, 40, 2, Reward::character(CHAR_ID::CHAR_STARFISHMAN)},
    {Creature::treasurebox, 0, 20, 2},
};
// 15 with the sixteen rows above. The treasure box has to remain the last row, since
// claimFormReward stays on this place once it gets there.
constexpr int lastForm = std::size(forms) - 1;

// What earlier summers gave; the treasure box draws from these.
constexpr Reward previousReward[] = {
    Reward::skin(CHAR_ID::CHAR_SALESMAN, 13),
    Reward::skin(CHAR_ID::CHAR_TENNIS, 5),
    Reward::skin(CHAR_ID::CHAR_BOXER, 10),
    Reward::skin(CHAR_ID::CHAR_RAPPER, 7),
    Reward::skin(CHAR_ID::CHAR_BALLERINA, 6),
    Reward::stairs(RIZUDO_ID::POTION),
    Reward::stairs(RIZUDO_ID::SURFBOARD),
    Reward::stairs(RIZUDO_ID::BEER),
    Reward::stairs(RIZUDO_ID::SNORKELING),
    Reward::emoticon(EMOTICON_ID::huladance),
    Reward::emoticon(EMOTICON_ID::teenidoljuice),
    Reward::emoticon(EMOTICON_ID::sheriffwatergun),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bathingcap),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pot),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::fishing),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::mine),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::helm),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::ninjamask),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::warriorhelmet),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::egg),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::ducktube),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::wetsuit),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::fishing),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::ninja),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::leatherarmor),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::warriorarmor),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::egg),
    Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::flippers),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::snorkeling),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::fishing),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::woodenshield),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::potlid),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::ironshield),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::warriorshield),
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::fairy),
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::devil),
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::shield),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::divetank),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::fishing),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::woodensword),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::pick),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::shuriken),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::warriorsword),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::rainbowwing),
};

std::vector<Reward> rewardsOf(const Form& form)
{
    // Each call makes its own draw, so the list is to be made once for a claim and passed on. A
    // row with a second reward but no first would end here too, and its second would be ignored.
    if (!form.reward) return {drawLastLevelReward(selectTreasureBox, MAP_ID::MAP_SEABED, previousReward)};
    if (form.second) return {*form.reward, *form.second};
    return {*form.reward};
}

}

// The last form that isn't beyond the stored one, since a save may hold any numbers.
int completedForms()
{
    // Pairs compare by creature first and by form only when the creatures are equal. A stored {1,
    // 2} matches no row, as the can has just form 0: {2, 0} is still greater, {1, 0} is not, so
    // the place is 3, the can. Numbers past the end give 15, and numbers below the first row stop
    // at 0.
    const std::pair stored{levelIndex.get(), rewardIndex.get()};
    int place = lastForm;
    while (place > 0 && std::pair{number(forms[place].creature), forms[place].index} > stored) --place;
    return place;
}

const Form& currentForm() { return forms[completedForms()]; }

std::string creatureName(const Form& form) { return std::string(enumName(form.creature)); }

Feeding gauge() { return {{pearls, MAX_ITEM_COUNT}, feedings, currentForm().goal}; }

bool claimFormReward(Callback<> closed)
{
    // The row is looked up before anything is set, because completedForms reads the very numbers
    // written here. From {0, 2} it goes to {1, 0}, the can; at place 15 the minimum keeps the
    // treasure box, and only the feedings start again.
    const auto grow = [] {
        const Form& next = forms[std::min(completedForms() + 1, lastForm)];
        levelIndex.set(number(next.creature));
        rewardIndex.set(next.index);
        // The first two forms of jellyfishgirl both ask for 15 feedings, so with the old count
        // kept the second would be full at once.
        feedings.set(0);
    };
    // The arguments are worked out before claim is entered, so the gauge and the rewards are those
    // of the form that was fed, not of the one that grow moves on to.
    return claim(gauge().isFull(), grow, rewardsOf(currentForm()), std::move(closed));
}

}
