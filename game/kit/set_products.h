/*
 * Holds two price lists as compile-time tables, each row pairing a Reward with its cost in three
 * items. A cost is an ItemCounts whose positions mean the items named above its table, so the
 * first number is silver in one list and steaks in the other. No row says whether its goods are
 * owned or still on sale; code that walks a table has to find that out elsewhere.
 */
#pragma once
#include "game/kit/rewards.h"

#include <array>

// What the two sets sell. Their shop sells it, and the day's featured contents ask what is left of it.
namespace sets {

// The length of each price. A price written with fewer numbers would be filled up with zeros,
// without an error.
constexpr std::size_t itemKinds = 3;
using ItemCounts = std::array<int, itemKinds>;

// The row for CHAR_MERMAIDGIRL, {1000, 0, 600}, costs 1000 silver, no barrels and 600 maps. The
// tables are constexpr, so goods has to be something that Reward can build at compile time.
struct SetProduct
{
    Reward goods;
    ItemCounts price; // 0: nothing of that item
};

// Silver, barrels, maps.
inline constexpr SetProduct pirateProducts[] = {
    {Reward::character(CHAR_ID::CHAR_MERMAIDGIRL), {1000, 0, 600}},
    {Reward::character(CHAR_ID::CHAR_BARREL), {0, 1000, 300}},
    {Reward::character(CHAR_ID::CHAR_PIRATECREW), {3000, 300, 0}},
    {Reward::character(CHAR_ID::CHAR_NAVY), {1000, 0, 300}},
    {Reward::skin(CHAR_ID::CHAR_SALESMAN, 15), {500, 1500, 0}},
    {Reward::pet(PET_ID::PET_SEAURCHIN), {1600, 800, 0}},
    {Reward::buttons(BUTTON_SKIN_ID::PIRATE), {800, 0, 200}},
    {Reward::map(MAP_ID::MAP_PIRATE), {0, 800, 800}},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pirate), {800, 800, 0}},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::barrel), {0, 600, 200}},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::captain), {800, 0, 200}},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::captain), {800, 800, 0}},
};

// Steaks, mushrooms, broccoli.
inline constexpr SetProduct cookingProducts[] = {
    {Reward::character(CHAR_ID::CHAR_PASTAGIRL), {0, 400, 1600}},
    {Reward::character(CHAR_ID::CHAR_BURGERBOY), {300, 0, 600}},
    {Reward::character(CHAR_ID::CHAR_ICECREAMWOMAN), {0, 800, 800}},
    {Reward::character(CHAR_ID::CHAR_TACOMAN), {200, 0, 1200}},
    {Reward::character(CHAR_ID::CHAR_FRIEDMAN), {450, 450, 0}},
    {Reward::pet(PET_ID::PET_POT), {0, 400, 1000}},
    {Reward::buttons(BUTTON_SKIN_ID::STEAK), {250, 0, 300}},
    {Reward::map(MAP_ID::MAP_COOKING), {0, 1200, 3000}},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::chef), {0, 400, 400}},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::chef), {100, 300, 0}},
    {Reward::customPart(CUSTOM_ID::pants, CUSTOM_PANTS_ID::chef), {100, 0, 600}},
    {Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::ladle), {0, 200, 800}},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::cabbage), {200, 100, 0}},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::cabbage), {100, 400, 0}},
};

}
