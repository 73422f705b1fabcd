/*
 * Answers which furniture the player has placed, what a piece costs and whether the room makes up
 * a themed set. placedKey and furnitureOffer read the catalogue and the player's data on each
 * call, so nothing here needs refreshing after a piece is placed or bought. placedSet checks the
 * placed keys of the five groups against the table in themedSets.
 */
#include "game/meta/status/room/furniture.h"

#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"

namespace status {

std::string placedKey(FURNITURE_ID group)
{
    const auto& pieces = hub().furnitureDic.at(group);
    const std::string key = user().getSelectFurniture(group);
    // A key that the catalogue lacks falls back to row 0, so callers can look the result up
    // without a check, as long as the group has a row.
    return pieces.contains(key) ? key : pieces.row(0).key;
}

const FurnitureInfo& furnitureInfo(FURNITURE_ID group, const std::string& key)
{
    return hub().furnitureDic.at(group).at(key);
}

Offer furnitureOffer(FURNITURE_ID group, const std::string& key)
{
    if (user().getIsUnlockFurniture(group, key)) return Offer::owned();
    const FurnitureInfo& piece = furnitureInfo(group, key);
    // Integer division rounds the discount down: a price of 250 with a sale of 15 loses 250 * 15 /
    // 100 = 37 and costs 213.
    Offer offer = Offer::forSale(piece.moneyType, piece.price - piece.price * piece.sale / 100);
    offer.sale = piece.sale;
    offer.formerPrice = piece.price;
    return offer;
}

// Built on the first call and kept from then on, so the pointer from placedSet stays valid.
const std::vector<ThemedSet>& themedSets()
{
    using enum FURNITURE_ID;
    // clang-format off
    static const std::vector<ThemedSet> sets = {
        {{"w17", "f15", "s16", "b17", "d1"}, {WALL}, {{"furniture_jungle1", {-282, 266}, -9}, {"furniture_jungle2", {264, 540}, -9}}},
        {{"w16", "f14", "s15", "b16", "d15"}, {WALL}, {{"furniture_space1", {-296, 246}, -9}, {"furniture_space2", {272, 540}, -9}}},
        {{"w15", "f13", "s14", "b15", "d14"}, {FLOOR}, {{"furniture_magic1", {0, -232}, -9}}},
        {{"w14", "f12", "s13", "b14", "d13"}, {WALL}, {{"furniture_stoneage1", {-300, 370}, -9}, {"furniture_stoneage2", {-100, 230}, -9}}},
        {{"w13", "f11", "s12", "b10", "d12"}, {WALL}, {{"furniture_cemetry1", {-280, 250}, -9}, {"furniture_cemetry2", {290, 520}, -9}}},
        {{"w18", "f8", "s17", "b18", "d16"}, {WALL, FLOOR},
         {{"furniture_beach1", {-10, 200}, -9}, {"furniture_beach2", {-295, 440}, -9}, {"furniture_beach3", {270, -80}, -9}}},
        {{"w19", "f16", "s18", "b19", "d17"}, {DECO},
         {{"furniture_arcade1", {-300, 330}, -9}, {"furniture_arcade2", {270, 540}, -9}, {"furniture_arcade3", {-245, -290}, -3}}},
        {{"w20", "f17", "s19", "b20", "d18"}, {WALL, DECO},
         {{"furniture_igloo1", {-306, 410}, -9}, {"furniture_igloo2", {305, 495}, -9}, {"furniture_igloo3", {-245, -310}, -3}}},
        {{"w21", "f18", "s20", "b21", "d19"}, {SHELF, DECO}, {{"furniture_garden1", {191, 440}, -3}, {"furniture_garden2", {-180, -410}, -3}}},
        {{"w22", "f19", "s21", "b22", "d20"}, {WALL, DECO},
         {{"furniture_waterpark1", {-140, -447}, -3}, {"furniture_waterpark2", {-10, 180}, -5}, {"furniture_waterpark3", {280, -110}, 0}}},
        {{"w23", "f20", "s22", "b23", "d21"}, {}, {{"furniture_oriental1", {-300, 430}, -8}, {"furniture_oriental2", {-160, -420}, -2}}},
    };
    // clang-format on
    return sets;
}

const ThemedSet* placedSet()
{
    // placedKey turns each group into its key for the comparison, and all five must match: w17,
    // f15, s16 and b17 without d1 make no set.
    for (const ThemedSet& set : themedSets())
        if (std::ranges::equal(set.keys, furnitureGroups, {}, {}, placedKey)) return &set;
    return nullptr;
}

}
