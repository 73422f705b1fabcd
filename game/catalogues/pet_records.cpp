/*
 * Builds the asset names of a pet and picks the animation clip that fits its present look. The
 * constructor makes the base names once; the ani methods find a level from the player's data and
 * pass it to the getAni methods, which add the number to the clip name. Awakened skins are looked
 * up by id in a list of their own.
 */
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

// The name is the stem of the asset names: "dog" would give "Pet_dog_idle", "Pet_dog_left",
// "Pet_dog_right" and "ui_icon_pet_dog". The stored price is already reduced by the sale, so the
// sale must not be taken off again.
PetAniInfo::PetAniInfo(PET_ID petID, const std::string& name, int price, std::vector<int> evolutionList,
                       PET_UNLOCK_TYPE unlockType, int condition, float sale)
    : petID(petID), name(name), idle("Pet_" + name + "_idle"), left("Pet_" + name + "_left"),
      right("Pet_" + name + "_right"), iconName("ui_icon_pet_" + name), unlockType(unlockType),
      condition(condition), price(reducedPrice(price, sale)), evolutionList(std::move(evolutionList)),
      sale(sale)
{}

namespace {

// Grown pets have clips of their own, numbered from 2.
std::string clipAt(const std::string& name, int level)
{
    // Level 3 turns "Pet_dog_idle" into "Pet_dog_idle3". Level 1, and anything below it, keeps the
    // plain name.
    return level >= 2 ? name + std::to_string(level) : name;
}

// The look that the player chose for the pet, or else the one of its level.
int lookOf(PET_ID petID)
{
    const UserData& user = *UserData::Instance();
    const int chosen = user.petSkinSelectDictionary.get(petID);
    // Zero means that no look was chosen. A chosen look wins over the level, even when it is the
    // lower of the two.
    return chosen ? chosen : user.getPetLevel(petID);
}

// The random pet grows with the number of pets that it has brought.
int randomPetStage()
{
    const std::size_t count = UserData::Instance()->randomPetList.size();
    // The largest bound is tested first, or a big count would stop at a small stage. 4 pets give
    // stage 1, 5 give 2, 20 give 3, 40 give 4 and 80 give 5.
    return count >= 80 ? 5 : count >= 40 ? 4 : count >= 20 ? 3 : count >= 5 ? 2 : 1;
}

}

std::string PetAniInfo::aniIdle() const
{
    // Only the idle clip takes the stage of the random pet; the left and right clips go by lookOf
    // for every pet.
    return getAniIdle(petID == PET_ID::PET_RANDOM ? randomPetStage() : lookOf(petID));
}
std::string PetAniInfo::aniLeft() const { return getAniLeft(lookOf(petID)); }
std::string PetAniInfo::aniRight() const { return getAniRight(lookOf(petID)); }
std::string PetAniInfo::getAniIdle(int level) const { return clipAt(idle, level); }
std::string PetAniInfo::getAniLeft(int level) const { return clipAt(left, level); }
std::string PetAniInfo::getAniRight(int level) const { return clipAt(right, level); }
// The shown text is looked up by id. The name field serves the asset names, not the player.
std::string PetAniInfo::getNameText() const { return LanguageMgr::Instance()->getPetName(petID); }

// Searches from the front and returns the first match, or null when the id is not in the list, so
// callers must check. The pointer leads into the list itself: the caller does not own it, and it
// lasts only as long as that element.
const PetAwakenSkinInfo* PetAwakenInfo::getSkinInfo(PET_AWAKEN_ID petAwakenID) const
{
    for (const PetAwakenSkinInfo& skin : skinInfoList)
        if (skin.petAwakenID == petAwakenID) return &skin;
    return nullptr;
}
