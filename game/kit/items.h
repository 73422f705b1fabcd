#pragma once
#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"

// The two kinds of items that the gacha gives: those for more coins, and those for more experience of pets.
template <class Id> struct Items;

template <> struct Items<ITEM_ID>
{
    static constexpr ONOFF_ID newFlag = ONOFF_ID::ITEM_COIN_NEW;
    static constexpr SAVE_DATA lastKey = SAVE_DATA::BEFORE_ITEM;
    static auto& catalogue() { return hub().ItemPath; }
    static auto& held() { return user().itemDictionary; }
    static int& last() { return user().beforeItem; }
    static bool isRewardOwned(ITEM_ID id) { return hub().getIsGetReward(id); }
    static void updateHidden() { hub().updateHiddenItem(); }
};

template <> struct Items<PET_EXP_ITEM_ID>
{
    static constexpr ONOFF_ID newFlag = ONOFF_ID::ITEM_PET_EXP_NEW;
    static constexpr SAVE_DATA lastKey = SAVE_DATA::BEFORE_PET_EXP_ITEM;
    static auto& catalogue() { return hub().PetExpItemPath; }
    static auto& held() { return user().petExpItemDictionary; }
    static int& last() { return user().beforePetExpItem; }
    static bool isRewardOwned(PET_EXP_ITEM_ID id) { return hub().getIsGetPetExpReward(id); }
    static void updateHidden() { hub().updatePetExpHiddenItem(); }
};

template <class Id> std::string itemPicture(Id id)
{
    return "ui_item_icon_" + Items<Id>::catalogue().at(id).name;
}

// It doesn't tell whose it is until that one was won.
template <class Id> std::string itemName(Id id)
{
    const auto& item = Items<Id>::catalogue().at(id);
    return Items<Id>::isRewardOwned(id) ? item.getNameText() : item.getLockNameText();
}
