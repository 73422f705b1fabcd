/*
 * Keeps the constant table with one row for each item set and works out what follows from a row:
 * its featured day, the cost of its products, whether one can be bought, and the start of its run.
 * The chosen set lives in the hub: startRun writes its id there and currentTheme turns that id
 * back into a row. The counts found in a run also live in the hub and are reached by item index
 * through foundInRun.
 */
#include "game/modes/sets/themes.h"

#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/run/borrowed_run.h"

#include <algorithm>

namespace sets {
namespace {

constexpr SetTheme themes[] = {
    {.id = SET_COLLECTION_ID::pirate,
     .name = {"해적 세트", "Pirate Set"},
     .band = Kit::titleBand,
     .popupPath = piratePath,
     .resultPath = pirateResultPath,
     .map = MAP_ID::MAP_PIRATE,
     .featuredAs = TODAYCONTENTS_LIST::PIRATE,
     .plays = {.counter = EVENT_BYTE_ID::SETCOLLECTION_CHALLENGE_COUNT,
               .video = VIDEO_TYPE::setcollection_charge},
     .items = {Currency{EVENT_ID::SETCOLLECTION_ITEM_COUNT1, "ui_setcollection_item_pirate_silver"},
               Currency{EVENT_ID::SETCOLLECTION_ITEM_COUNT2, "ui_setcollection_item_pirate_barrel"},
               Currency{EVENT_ID::SETCOLLECTION_ITEM_COUNT3, "ui_setcollection_item_pirate_map"}},
     .products = pirateProducts},
    {.id = SET_COLLECTION_ID::cooking,
     .name = {"요리 세트", "Cooking Set"},
     .band = Kit::titleBandRed,
     .popupPath = cookingPath,
     .resultPath = cookingResultPath,
     .map = MAP_ID::MAP_COOKING,
     .featuredAs = TODAYCONTENTS_LIST::COOKING,
     .plays = {.counter = EVENT_BYTE_ID::SETCOLLECTION_COOKING_CHALLENGE_COUNT,
               .video = VIDEO_TYPE::setcollection_charge},
     .items = {Currency{EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT1, "ui_setcollection_item_cooking_steak"},
               Currency{EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT2,
                        "ui_setcollection_item_cooking_mushroom"},
               Currency{EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT3,
                        "ui_setcollection_item_cooking_broccoli"}},
     .products = cookingProducts},
};

}

// The id is used as a plain index without a search, so the rows must stand in the order of the
// enum's values and an id must have a row.
const SetTheme& themeOf(SET_COLLECTION_ID id) { return themes[number(id)]; }
const SetTheme& currentTheme() { return themeOf(hub().selectSetCollectionID); }

int& foundInRun(std::size_t item)
{
    SetCollectionItemInfo& found = hub().setCollectionItemCountInfo;
    // Index 0 and 1 pick the first two counts, and whatever else is passed lands on the third.
    return item == 0 ? found.itemCount1 : item == 1 ? found.itemCount2 : found.itemCount3;
}

std::string SetTheme::picture(std::string_view what) const
{
    return "ui_setcollection_" + std::string(enumName(id)) + "_" + std::string(what);
}

bool SetTheme::isFeatured() const { return hub().contentsSetnum == number(featuredAs); }

std::vector<Price> SetTheme::pricesOf(const SetProduct& product) const
{
    std::vector<Price> prices;
    // Price and currency are matched by position, and amounts of zero are left out: a price of 5,
    // 0, 2 gives two entries, for the first and the third item.
    for (std::size_t item = 0; item < itemKinds; ++item)
        if (product.price[item] > 0) prices.push_back({items[item], product.price[item]});
    return prices;
}

bool SetTheme::canBuy(const SetProduct& product) const
{
    // A product without a price yields an empty list, for which all_of is true, so it can be had
    // for nothing until it is owned.
    return !isOwned(product.goods) && std::ranges::all_of(pricesOf(product), isAffordable);
}

bool SetTheme::startRun() const
{
    // Chosen before the start, so that what the start sets going already finds this set through
    // currentTheme. The choice stays even when the start returns false.
    hub().selectSetCollectionID = id;
    return startBorrowedRun({.mode = MODE_ID::SETCOLLECTION_MODE, .map = map, .plays = &plays});
}

}
