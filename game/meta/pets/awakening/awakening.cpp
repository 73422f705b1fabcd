/*
 * Holds one table row for each pet that can be awakened, and the rules that turn its items into a
 * character or a skin. awakeningOf finds the row, and the popup, the run and the result all take
 * the pet's items and plays from there. canAwaken and awaken build price and reward with the same
 * helpers, so what the button promises and what is charged can't drift apart.
 */
#include "game/meta/pets/awakening/awakening.h"

#include "game/meta/pets/looks.h"
#include "game/profile/UserData.h"

namespace pets {
namespace {

constexpr DailyPlays playsIn(EVENT_BYTE_ID counter)
{
    return {.counter = counter, .most = PET_AWAKEN_MAX_PLAY_COUNT, .video = VIDEO_TYPE::petawaken_charge};
}

// The first row is also what awakeningOf returns for a pet without a row, so putting another pet
// first changes that fallback.
constexpr AwakeningPet awakeningPets[] = {
    {PET_ID::PET_DOG,
     CHAR_ID::CHAR_PET_DOG,
     {INTEGER_ID::PET_AWAKEN_ITEM_DOG, "petevolve_icon_item_dog"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_DOG_PLAY_COUNT)},
    {PET_ID::PET_CAT,
     CHAR_ID::CHAR_PET_CAT,
     {INTEGER_ID::PET_AWAKEN_ITEM_CAT, "petevolve_icon_item_cat"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_CAT_PLAY_COUNT)},
    {PET_ID::PET_PIG,
     CHAR_ID::CHAR_PET_PIG,
     {INTEGER_ID::PET_AWAKEN_ITEM_PIG, "petevolve_icon_item_pig"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_PIG_PLAY_COUNT)},
    {PET_ID::PET_GORILLA,
     CHAR_ID::CHAR_PET_GORILLA,
     {INTEGER_ID::PET_AWAKEN_ITEM_GORILLA, "petevolve_icon_item_gorilla"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_GORILLA_PLAY_COUNT)},
    {PET_ID::PET_RABBIT,
     CHAR_ID::CHAR_PET_RABBIT,
     {INTEGER_ID::PET_AWAKEN_ITEM_RABBIT, "petevolve_icon_item_rabbit"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_RABBIT_PLAY_COUNT)},
    {PET_ID::PET_KANGAROO,
     CHAR_ID::CHAR_PET_KANGAROO,
     {INTEGER_ID::PET_AWAKEN_ITEM_KANGAROO, "petevolve_icon_item_kangaroo"},
     playsIn(EVENT_BYTE_ID::EVENT_PETAWAKEN_KANGAROO_PLAY_COUNT)},
};

Price priceOf(const PetAwakenInfo& info, const PetAwakenSkinInfo& target)
{
    // maxItem is both the price and the full mark of the popup's gauge.
    return {awakeningOf(info.petID).items, target.maxItem};
}

}

const AwakeningPet& awakeningOf(PET_ID petID)
{
    const AwakeningPet* row = std::ranges::find(awakeningPets, petID, &AwakeningPet::petID);
    return row == std::end(awakeningPets) ? awakeningPets[0] : *row;
}

BorrowedRun awakeningRun(PET_ID petID)
{
    // Must stay a reference into the table: the returned run holds a pointer to plays, which would
    // dangle if this were a local copy.
    const AwakeningPet& pet = awakeningOf(petID);
    // Looks 2 and 3 become skins 1 and 2 of the climber; any other look, such as 1 or 4, gives
    // skin 0.
    const int look = lookOf(pet.petID);
    return {.mode = MODE_ID::PETAWAKEN_MODE,
            .character = pet.climber,
            .skinIndex = look == 2 || look == 3 ? look - 1 : 0,
            .plays = &pet.plays};
}

Reward rewardOf(const PetAwakenInfo& info, const PetAwakenSkinInfo& target)
{
    return target.characterSkinIndex == 0 ? Reward::character(info.charID)
                                          : Reward::skin(info.charID, target.characterSkinIndex);
}

bool canAwaken(const PetAwakenInfo& info, const PetAwakenSkinInfo& target)
{
    return !isOwned(rewardOf(info, target)) && isAffordable(priceOf(info, target));
}

bool awaken(const PetAwakenInfo& info, const PetAwakenSkinInfo& target)
{
    // pay comes last in the condition because it changes the profile, and nothing is granted
    // unless it succeeds.
    if (!canAwaken(info, target) || !pay(priceOf(info, target))) return false;
    grantReward(rewardOf(info, target));
    return true;
}

bool takeRabbitGift()
{
    // The flag set below makes each later call end here, so the items are added once.
    if (user().getOnOff(ONOFF_ID::IS_GET_REWARD_PETAWAKEN_RABBIT_ITEM)) return false;
    awakeningOf(PET_ID::PET_RABBIT).items.add(rabbitGift);
    user().updateOnOff(ONOFF_ID::IS_GET_REWARD_PETAWAKEN_RABBIT_ITEM, true, true);
    return true;
}

}
