#include "game/events/summer2021/event.h"

namespace summer2021 {
namespace {

using enum EVENT_SUMMER2021_ITEM_ID;
using enum EVENT_SUMMER2021_DUNGEON_ID;
using enum EVENT_SUMMER2021_SHOP_TAP_ID;
using enum EVENT_SUMMER_SHOP_REWARD_ID;

// clang-format off
constexpr ShopItem itemRows[] = {
    // tab, kind, id or amount, the dungeon that brings it, attack points, recipe
    {weapon, custom_wing, 41, level1, 2, {{stone, 4}, {wood, 2}}}, // fishing
    {weapon, custom_wing, 42, level1, 4, {{wood, 10}, {jelly, 2}}}, // woodensword
    {weapon, custom_wing, 43, level2, 6, {{wood, 10}, {bone, 20}}}, // pick
    {weapon, custom_wing, 44, level3, 8, {{jelly, 10}, {bone, 15}, {iron, 5}, {amethyst, 15}}}, // shuriken
    {weapon, custom_wing, 45, level4, 10, {{jelly, 20}, {iron, 20}, {amethyst, 10}, {lava, 15}}}, // warriorsword
    {helmet, custom_hair, 132, level1, 2, {{stone, 2}, {wood, 4}}}, // fishing
    {helmet, custom_hair, 133, level2, 4, {{stone, 5}, {jelly, 5}, {bone, 5}}}, // mine
    {helmet, custom_hair, 131, level2, 6, {{stone, 10}, {jelly, 8}, {soul, 4}}}, // pot
    {helmet, custom_hair, 134, level3, 8, {{stone, 15}, {iron, 20}, {bone, 20}}}, // helm
    {helmet, custom_hair, 135, level4, 10, {{bone, 15}, {soul, 15}, {amethyst, 15}, {lava, 15}}}, // ninjamask
    {helmet, custom_hair, 136, level5, 12, {{star, 20}, {iron, 20}, {amethyst, 30}, {lava, 30}}}, // warriorhelmet
    {armor, custom_top, 117, level1, 2, {{stone, 5}, {wood, 3}, {jelly, 2}}}, // fishing
    {armor, custom_top, 118, level2, 4, {{wood, 5}, {bone, 10}, {soul, 5}}}, // ninja
    {armor, custom_top, 119, level3, 6, {{jelly, 20}, {iron, 15}, {soul, 10}, {amethyst, 15}}}, // leatherarmor
    {armor, custom_top, 120, level5, 8, {{soul, 15}, {amethyst, 15}, {lava, 25}, {cloud, 30}}}, // warriorarmor
    {shield, custom_accessory, 50, level1, 2, {{stone, 4}, {wood, 3}, {jelly, 3}}}, // fishing
    {shield, custom_accessory, 51, level2, 4, {{bone, 4}, {jelly, 4}, {wood, 15}}}, // woodenshield
    {shield, custom_accessory, 52, level3, 6, {{iron, 50}}}, // potlid
    {shield, custom_accessory, 53, level3, 8, {{soul, 10}, {iron, 10}, {amethyst, 20}}}, // ironshield
    {shield, custom_accessory, 54, level4, 10, {{wood, 10}, {bone, 15}, {amethyst, 10}, {lava, 25}}}, // warriorshield
    {accessory, custom_accessory2, 30, level3, 5, {{soul, 10}, {amethyst, 10}}}, // fairy
    {accessory, custom_accessory2, 31, level4, 10, {{bone, 15}, {soul, 15}, {amethyst, 20}, {lava, 20}}}, // devil
    {accessory, custom_accessory2, 32, level5, 15, {{soul, 30}, {cloud, 30}, {star, 30}}}, // shield
    {reward, pet, 144, level2, 0, {{wood, 15}, {bone, 25}, {soul, 25}}}, // crow
    {reward, coin, 1000, level2, 0, {{stone, 1}, {wood, 3}, {bone, 3}}},
    {reward, gem, 100, level3, 0, {{stone, 2}, {iron, 4}, {amethyst, 4}}},
    {reward, rizudo, 140, level3, 0, {{stone, 8}, {jelly, 8}, {soul, 8}, {amethyst, 8}}}, // potion
    {reward, crystal, 50, level4, 0, {{jelly, 2}, {soul, 2}, {amethyst, 5}, {lava, 2}}},
    {reward, custompoint, 30, level5, 0, {{stone, 2}, {bone, 5}, {cloud, 5}, {star, 2}}},
    {reward, character, 317, level5, 0, {{soul, 40}, {lava, 30}, {cloud, 50}, {star, 20}}}, // valkyrie
    {reward, custom_wing, 46, level5, 0, {{jelly, 30}, {soul, 30}, {amethyst, 20}, {star, 50}}}, // rainbowwing
};

}

constexpr std::span<const ShopItem> shopItems = itemRows;

constexpr Dungeon dungeons[dungeonCount] = {
    {"말랑 숲", "Jelly Woods", 0, 3, {stone, wood, jelly}},
    {"달그락 묘지", "Rattling Graves", 8, 2, {wood, bone, soul}},
    {"자수정 광산", "Amethyst Mine", 16, 2, {bone, iron, amethyst, soul}},
    {"부글부글 화산", "Bubbling Volcano", 26, 4, {bone, jelly, iron, amethyst, lava}},
    {"구름 위의 성", "Cloud Castle", 0, 3, {soul, lava, cloud, star}},
};

constexpr Finds findsByGrade[dungeonCount][4] = {
    // draws and weights after a failure, a success, a great and a legendary one
    {{1, {{stone, 70}, {wood, 30}}},
     {2, {{stone, 50}, {wood, 50}}},
     {3, {{stone, 30}, {wood, 40}, {jelly, 30}}},
     {4, {{stone, 20}, {wood, 30}, {jelly, 50}}}},
    {{1, {{wood, 40}, {bone, 60}}},
     {2, {{wood, 20}, {bone, 80}}},
     {3, {{wood, 10}, {bone, 60}, {soul, 30}}},
     {4, {{wood, 0}, {bone, 50}, {soul, 50}}}},
    {{2, {{bone, 40}, {iron, 60}, {amethyst, 0}, {soul, 0}}},
     {3, {{bone, 20}, {iron, 80}, {amethyst, 0}, {soul, 0}}},
     {4, {{bone, 10}, {iron, 50}, {amethyst, 30}, {soul, 10}}},
     {5, {{bone, 0}, {iron, 30}, {amethyst, 50}, {soul, 20}}}},
    {{3, {{bone, 20}, {jelly, 40}, {iron, 40}, {amethyst, 0}, {lava, 0}}},
     {4, {{bone, 30}, {jelly, 30}, {iron, 20}, {amethyst, 20}, {lava, 0}}},
     {5, {{bone, 30}, {jelly, 10}, {iron, 0}, {amethyst, 30}, {lava, 30}}},
     {6, {{bone, 20}, {jelly, 0}, {iron, 0}, {amethyst, 40}, {lava, 40}}}},
    {{3, {{soul, 30}, {lava, 40}, {cloud, 30}, {star, 0}}},
     {4, {{soul, 20}, {lava, 30}, {cloud, 50}, {star, 0}}},
     {5, {{soul, 10}, {lava, 20}, {cloud, 40}, {star, 30}}},
     {6, {{soul, 0}, {lava, 10}, {cloud, 40}, {star, 50}}}},
};
// clang-format on

}
