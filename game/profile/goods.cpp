/*
 * Records what the player owns or has chosen: maps, stairs, button skins, emoticons, furniture and
 * used coupons. Unlocking a map, a stair or a button skin sets the flag in the profile and
 * switches on the matching entry of the hub, so the two agree. Some getters also answer yes for a
 * few basic goods that need no stored flag. A change ends in store, which names its section of the
 * save, or in flushIf where the dictionary's own set is enough.
 */
#include "game/core/records/goods.h"
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/profile/flush.h"

// --- maps, stairs and button skins: what is owned is also on offer

void UserData::updateMapUnlock(MAP_ID mapID, bool isSaveUpdate)
{
    mapDictionary[mapID] = true;
    hub().MapPath.at(mapID).isActive = true;
    // A map can bring characters with it: those that firstMaps lists for it go on offer too. Their
    // ownership isn't touched here.
    for (const FirstMap& map : firstMaps())
        if (map.map == mapID)
            for (const CHAR_ID charID : map.characters) hub().CharacterPath.at(charID).isActive = true;
    // With false the section isn't even handed to store, unlike furniture below, so such a caller
    // has to store USER_MAP itself.
    if (isSaveUpdate) store(SAVE_DATA::USER_MAP, true);
}

void UserData::updateRizudoUnlock(RIZUDO_ID rizudoID, bool isUpdateSaveData)
{
    rizudoDictionary.set(rizudoID, true);
    hub().RizudoPath.at(rizudoID).isActive = true;
    flushIf(isUpdateSaveData);
}

bool UserData::getIsUnlockRizudo(RIZUDO_ID rizudoID) const
{
    using enum RIZUDO_ID;
    // These four need no stored flag, so a profile with an empty dictionary still has stairs to
    // use.
    const bool isEverybodys =
        rizudoID == BRICK || rizudoID == REDBRICK || rizudoID == BLUEBRICK || rizudoID == GREENBRICK;
    return isEverybodys || rizudoDictionary.get(rizudoID);
}

void UserData::updateButtonSkinUnlock(BUTTON_SKIN_ID buttonSkinID, bool isUpdateSaveData)
{
    buttonSkinDictionary.set(buttonSkinID, true);
    hub().ButtonSkinPath.at(buttonSkinID).isActive = true;
    flushIf(isUpdateSaveData);
}

bool UserData::getIsUnlockButtonSkin(BUTTON_SKIN_ID buttonSkinID) const
{
    // No skin is free here: the stored flag alone decides.
    return buttonSkinDictionary.get(buttonSkinID);
}

// --- emoticons

void UserData::updateUnlockEmoticon(EMOTICON_ID emoticonID, bool isUpdateSaveData)
{
    emoticonDictionary.set(emoticonID, true);
    flushIf(isUpdateSaveData);
}

bool UserData::getIsUnlockEmoticon(EMOTICON_ID emoticonID) const
{
    using enum EMOTICON_ID;
    const bool isEverybodys = emoticonID == basicsmile || emoticonID == basicsad || emoticonID == basicnono;
    return isEverybodys || emoticonDictionary.get(emoticonID);
}

EMOTICON_ID UserData::getEmoticonSlot(EMOTICON_SLOT_ID slotID) const
{
    return emoticonSlotDictionary.get(slotID);
}

void UserData::updateEmoticonSlot(EMOTICON_SLOT_ID slotID, EMOTICON_ID emoticonID, bool isUpdateSaveData)
{
    // Ownership isn't looked at; a caller that depends on it asks getIsUnlockEmoticon first.
    emoticonSlotDictionary.set(slotID, emoticonID);
    flushIf(isUpdateSaveData);
}

// --- furniture

static std::string_view everybodysFurniture(FURNITURE_ID furnitureID)
{
    switch (furnitureID) {
    case FURNITURE_ID::WALL:
        return FurnitureKeys::FURNITURE_WALL_NORMAL;
    case FURNITURE_ID::FLOOR:
        return FurnitureKeys::FURNITURE_FLOOR_NORMAL;
    case FURNITURE_ID::SHELF:
        return FurnitureKeys::FURNITURE_SHELF_NORMAL;
    case FURNITURE_ID::BED:
        return FurnitureKeys::FURNITURE_BED_NORMAL;
    case FURNITURE_ID::DECO:
        return FurnitureKeys::FURNITURE_DECO_EMPTY;
    }
    return {};
}

bool UserData::getIsUnlockFurniture(FURNITURE_ID furnitureID, const std::string& key) const
{
    // The free piece of each kind is settled before the lookup. After that find is used, so a kind
    // or key without an entry reads as not owned and the dictionary doesn't grow.
    if (key == everybodysFurniture(furnitureID)) return true;
    const auto kind = furnitureDictionary.find(furnitureID);
    if (kind == furnitureDictionary.end()) return false;
    const auto owned = kind->second.find(key);
    return owned != kind->second.end() && owned->second;
}

void UserData::setIsUnlockFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUpdateSaveData)
{
    // The brackets create the kind and the key on first use.
    furnitureDictionary[furnitureID][key] = true;
    store(SAVE_DATA::USER_FURNITURE, isUpdateSaveData);
}

std::string UserData::getSelectFurniture(FURNITURE_ID furnitureID) const
{
    return furnitureSelectDictionary.get(furnitureID);
}

void UserData::setSelectFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUpdateSaveData)
{
    furnitureSelectDictionary.set(furnitureID, key);
    flushIf(isUpdateSaveData);
}

// --- coupons that each player uses once

void UserData::addLimitedCoupon(const std::string& couponName)
{
    // A coupon is listed once however often it is added, but the section is stored either way.
    if (!existLimitedCoupon(couponName)) limitedCouponList.push_back(couponName);
    store(SAVE_DATA::LIMITED_COUPON_LIST);
}

bool UserData::existLimitedCoupon(const std::string& couponName) const
{
    return std::ranges::count(limitedCouponList, couponName) > 0;
}
