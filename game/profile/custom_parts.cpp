/*
 * Keeps the unlocked parts, the parts now worn and the saved outfits of the custom character and
 * the custom pet. Both sides share the templates below for lookups, while each has its own maps
 * and SAVE_DATA keys. Unlock counts, outfits, the random list and the bans are changed in place
 * and then stored by key; the worn parts go through a dictionary's set and need only flushIf. A
 * rule changed on one side usually has to be changed on the other by hand.
 */
#include "game/profile/UserData.h"
#include "game/profile/flush.h"

// The parts of the custom character and of the custom pet go by the same rules.

template <class Family> using Parts = std::map<Family, std::map<std::uint8_t, int>>;
// The outer key is the slot of the outfit, and each family has one value in it; Parts has the
// family outside and a count for every value.
template <class Family> using Outfits = std::map<std::uint8_t, std::map<Family, std::uint8_t>>;

// Null when either the family or the value is missing, and nothing is inserted on the way. The
// pointer leads into the map itself, so it holds only as long as the entry does.
template <class Family> static const int* find(const Parts<Family>& parts, Family family, std::uint8_t value)
{
    const auto owned = parts.find(family);
    if (owned == parts.end()) return nullptr;
    const auto part = owned->second.find(value);
    return part == owned->second.end() ? nullptr : &part->second;
}

// Gives 0 for a missing part as well as for a stored 0; only find tells them apart.
template <class Family> static int countOf(const Parts<Family>& parts, Family family, std::uint8_t value)
{
    const int* count = find(parts, family, value);
    return count ? *count : 0;
}

// Hands out a copy, so editing it leaves the saved outfit alone until it is set again. An unused
// slot gives an empty map.
template <class Family>
static std::map<Family, std::uint8_t> outfit(const Outfits<Family>& outfits, std::uint8_t index)
{
    const auto saved = outfits.find(index);
    return saved == outfits.end() ? std::map<Family, std::uint8_t>() : saved->second;
}

// --- the character

bool UserData::getIsUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue) const
{
    // The presence of the entry decides, not its number: a part set to a count of 0 is still
    // unlocked, while getCustomUnlockCount gives 0 for it.
    return find(customCharacterUnlockDic, customID, customValue) != nullptr;
}

bool UserData::existCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue) const
{
    return getIsUnlockCustomCharacter(customID, customValue);
}

int UserData::getCustomUnlockCount(CUSTOM_ID customID, std::uint8_t customValue) const
{
    return countOf(customCharacterUnlockDic, customID, customValue);
}

void UserData::addUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData)
{
    // The brackets create a missing part with 0, so the first unlock gives 1 and a repeated one 2.
    ++customCharacterUnlockDic[customID][customValue];
    store(SAVE_DATA::CUSTOM_CHARACTER_UNLOCK, isUpdateSaveData);
}

// Sets the count outright, up to 255 because it comes as a byte. The map holds an int, so
// addUnlockCustomCharacter can count beyond that.
void UserData::setUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, std::uint8_t count,
                                        bool isUpdateSaveData)
{
    customCharacterUnlockDic[customID][customValue] = count;
    store(SAVE_DATA::CUSTOM_CHARACTER_UNLOCK, isUpdateSaveData);
}

std::uint8_t UserData::getCustomCharacter(CUSTOM_ID customID) const
{
    return customCharacterDic.get(customID);
}

void UserData::setCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData)
{
    customCharacterDic.set(customID, customValue);
    flushIf(isUpdateSaveData);
}

std::map<CUSTOM_ID, std::uint8_t> UserData::getCustomFavorite(std::uint8_t index) const
{
    return outfit(customFavoriteDic, index);
}

void UserData::setCustomFavorite(std::uint8_t index, const std::map<CUSTOM_ID, std::uint8_t>& customDic,
                                 bool isUpdateSaveData)
{
    // Replaces the slot as a whole: a family that customDic leaves out is gone from the outfit,
    // not kept from the old one.
    customFavoriteDic[index] = customDic;
    store(SAVE_DATA::CUSTOM_FAVORITE, isUpdateSaveData);
}

void UserData::addCustomRandom(CUSTOM_ID customID, bool isUpdateSaveData)
{
    // The boxes leave out what came lately.
    if (randomCustomList.size() >= 11) randomCustomList.erase(randomCustomList.begin());
    // The oldest entry stands first. With 11 in the list, the first has just gone and the new one
    // becomes the eleventh. Repeats are not filtered, so one ID may take several places.
    randomCustomList.push_back(customID);
    store(SAVE_DATA::CUSTOM_RANDOM, isUpdateSaveData);
}

void UserData::setHiddenCustomRandom(CUSTOM_ID customID, bool isUpdateSaveData)
{
    // Holds a single ID, so each call replaces the one before.
    hiddenCustomBan = customID;
    store(SAVE_DATA::HIDDENCUSTOM_RANDOM, isUpdateSaveData);
}

// --- the pet

bool UserData::getIsUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue) const
{
    return find(petCustomUnlockDic, customID, customValue) != nullptr;
}

bool UserData::existPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue) const
{
    return getIsUnlockPetCustom(customID, customValue);
}

int UserData::getPetCustomUnlockCount(PET_CUSTOM_ID customID, std::uint8_t customValue) const
{
    return countOf(petCustomUnlockDic, customID, customValue);
}

void UserData::addUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData)
{
    // Counts as for the character: a missing part starts at 0 and becomes 1.
    ++petCustomUnlockDic[customID][customValue];
    store(SAVE_DATA::PET_CUSTOM_UNLOCK, isUpdateSaveData);
}

void UserData::setUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, std::uint8_t count,
                                  bool isUpdateSaveData)
{
    petCustomUnlockDic[customID][customValue] = count;
    store(SAVE_DATA::PET_CUSTOM_UNLOCK, isUpdateSaveData);
}

std::uint8_t UserData::getPetCustom(PET_CUSTOM_ID customID) const { return petCustomDic.get(customID); }

void UserData::setPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData)
{
    petCustomDic.set(customID, customValue);
    flushIf(isUpdateSaveData);
}

std::map<PET_CUSTOM_ID, std::uint8_t> UserData::getPetCustomFavorite(std::uint8_t index) const
{
    return outfit(petCustomFavoriteDic, index);
}

void UserData::setPetCustomFavorite(std::uint8_t index,
                                    const std::map<PET_CUSTOM_ID, std::uint8_t>& customDic,
                                    bool isUpdateSaveData)
{
    // Overwrites the slot without merging, as setCustomFavorite does.
    petCustomFavoriteDic[index] = customDic;
    store(SAVE_DATA::PET_CUSTOM_FAVORITE, isUpdateSaveData);
}

void UserData::subUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData)
{
    // Without this check the brackets below would create an entry for a part the player never had,
    // and existPetCustom would then report it as unlocked.
    if (!existPetCustom(customID, customValue)) return;
    --petCustomUnlockDic[customID][customValue];
    store(SAVE_DATA::PET_CUSTOM_UNLOCK, isUpdateSaveData);
}

void UserData::setPetCustomBan(PET_CUSTOM_ID customID, bool isUpdateSaveData)
{
    // One ID at a time, and unlike addCustomRandom there is no list of earlier ones.
    petCustomBan = customID;
    store(SAVE_DATA::PET_CUSTOM_BAN, isUpdateSaveData);
}
