#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/rewards.h"
#include "game/core/ids/world.h"
#include <string>

// Two ways to take a percentage off a price; they differ when the discount isn't whole.
int reducedPrice(int price, float sale); // price − discount, the discount cut to a whole number
int salePrice(int price, int sale);      // the whole result cut

struct MapAniInfo
{
    MapAniInfo() = default;
    MapAniInfo(MAP_ID mapID, UNLOCK_TYPE unlockType, int price, const std::string& name, int sale);

    MAP_ID mapID{};
    UNLOCK_TYPE unlockType{};
    int price = 0; // what is charged
    std::string name;
    bool isActive = true; // on offer
    float sale = 0;

    std::string getNameText() const;
};

struct ButtonSkinInfo
{
    BUTTON_SKIN_ID buttonSkinID{};
    std::string name;
    MONEY_TYPE moneyType = MONEY_TYPE::CRYSTAL;
    int price = 0;
    std::string soundName; // empty: the standard sound
    int sale = 0;
    int sequence = 0;
    bool isActive = true;

    int getSalePrice() const { return salePrice(price, sale); }
    std::string getNameText() const;
};

struct RizudoInfo
{
    RIZUDO_ID rizudoID{};
    std::string name;
    int price = 0;
    int sale = 0;
    int sequence = 0;
    bool isActive = true;

    int getSalePrice() const { return salePrice(price, sale); }
    std::string getNameText() const;
};

struct FurnitureInfo
{
    std::string furnitureID; // stem of the sprites' names, not the key
    MONEY_TYPE moneyType{};
    int price = 0;
    int sale = 0;
    int sequence = 0;
};

// An item found in mystery boxes. A hidden one belongs to somebody; three of it earn what it stands for.
template <class Id> struct CollectibleInfo
{
    Id itemID{};
    std::string name;
    bool isHidden = false;
    int conditionCount = 0;

    std::string getNameText() const;
    std::string getLockNameText() const;
};

using ItemInfo = CollectibleInfo<ITEM_ID>;
using PetExpItemInfo = CollectibleInfo<PET_EXP_ITEM_ID>;

// An emoticon as its shop offers it.
struct EmoticonInfo
{
    EMOTICON_ID emoticonID{};
    MONEY_TYPE priceType{};
    int price = 0;
    int sequence = 0;
    bool isActive = true;
};

// A product of the set-collection shop, paid with the items of a set.
struct SetCollectionShopInfo
{
    SETCOLLECTION_PRODUCT_TYPE type{};
    int condition1 = 0, condition2 = 0; // which one: identifier and, where needed, skin or part
    int item1 = 0, item2 = 0, item3 = 0;
};
