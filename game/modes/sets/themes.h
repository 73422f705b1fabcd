/*
 * Describes an item set as plain data with a few questions asked of it, and names the prefabs of
 * its popups. A caller takes a row by id or through the current choice, asks pricesOf or canBuy
 * about a product, and calls startRun, which makes that row the current one.
 */
#pragma once
#include "game/core/ids/missions.h"
#include "game/core/ids/world.h"
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/kit/set_products.h"
#include "game/localisation/words.h"

#include <array>
#include <span>

// The two sets: what their runs find, and what that buys.
namespace sets {

// The views and the span own nothing, so the texts and products they point to must outlive the
// row.
struct SetTheme
{
    SET_COLLECTION_ID id{};
    Words name;
    std::string_view band, popupPath, resultPath;
    MAP_ID map{};
    TODAYCONTENTS_LIST featuredAs{};
    DailyPlays plays;
    // The position in this array is the item index: price[1] of a product is paid in items[1].
    std::array<Currency, itemKinds> items;
    std::span<const SetProduct> products; // the first six stand in the theme's scene

    std::string picture(std::string_view what) const;
    bool isFeatured() const; // today its finds count double
    std::vector<Price> pricesOf(const SetProduct& product) const;
    bool canBuy(const SetProduct& product) const;
    bool startRun() const; // uses a play up
};

constexpr std::string_view selectPath = "SetCollection/SetCollectionSelectPopupPrefab",
                           shopPath = "SetCollection/Pirate/SetCollectShopPrefab",
                           piratePath = "SetCollection/Pirate/SetCollectPiratePopupPrefab",
                           cookingPath = "SetCollection/Cooking/SetCollectionCookingPopupPrefab",
                           pirateResultPath = "SetCollection/Pirate/SetCollectPirateResultUIPrefab",
                           cookingResultPath = "SetCollection/Cooking/SetCollectionCookingResultUIPrefab";

const SetTheme& themeOf(SET_COLLECTION_ID id);
const SetTheme& currentTheme();

// Gives the hub's own counter, so adding to the result changes what the run has found.
int& foundInRun(std::size_t item);

}
