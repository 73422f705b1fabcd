#pragma once
#include "game/art/feature_art.h"

// clang-format off
namespace sets {

inline art::Landscape deck()
{
    using namespace art::shape;
    return {.sky = {0xffd8a0, 0xffd8a0, 0x98d8f0, 0x58a0e8},
            .ground = {{sun, 172, 176, 13, 0xfff0a8, 0xffffff, 10}, {cloud, 36, 186, 20, 0xffffff, 0xd8ecff, 20, 96},
                       {birds, 120, 190, 8, 0x486088, 0x486088, 30}, {sea, 0, 136, 6, 0x3898d0, 0xffffff, 10},
                       {ship, 62, 128, 56, 0x784838, 0x484058, 10}, {palm, 196, 84, 64, 0x58b060, 0xa87850, 0},
                       {sand, 0, 90, 0, 0xf0d898, 0xd8b070, 0}, {chest, 20, 10, 24, 0xb07048, 0xfcd45c, 0}}};
}

inline art::Landscape cove()
{
    using namespace art::shape;
    return {.sky = {0xffd8a0, 0x98d8f0, 0x58a0e8},
            .ground = {{cloud, 20, 108, 16, 0xffffff, 0xd8ecff, 20, 150}, {sea, 0, 58, 6, 0x3898d0, 0xffffff, 10},
                       {ship, 40, 54, 40, 0x784838, 0x484058, 10}, {palm, 182, 28, 60, 0x58b060, 0xa87850, 0},
                       {sand, 0, 32, 0, 0xf0d898, 0xd8b070, 0}}};
}

inline art::Landscape kitchen()
{
    using namespace art::shape;
    return {.sky = {0xffe8c8, 0xffd8b0, 0xf8c098},
            .ground = {{roomWindow, 106, 156, 34, 0xa8e0f8, 0xfff8e8, 0}, {shelf, 38, 176, 46, 0xb88058, 0xe87c70, 0, 136},
                       {shelf, 38, 140, 46, 0xb88058, 0x78b8d8, 0, 136}, {checker, 0, 92, 0, 0xf8f0e8, 0xe87c70, 0},
                       {cake, 74, 88, 30, 0xfff0d8, 0xf880a8, 0}, {pot, 144, 88, 26, 0xb0c0d0, 0xe87c70, 0},
                       {crate, 18, 10, 20, 0xc89058, 0x986838, 0}}};
}

inline art::Landscape pantry()
{
    using namespace art::shape;
    return {.sky = {0xffe8c8, 0xffd8b0, 0xf8c098},
            .ground = {{shelf, 34, 74, 44, 0xb88058, 0xe87c70, 0, 132}, {checker, 0, 32, 0, 0xf8f0e8, 0xe87c70, 0},
                       {cake, 100, 30, 40, 0xfff0d8, 0xf880a8, 0}}};
}

constexpr std::string_view
    silver = "e 0 0 10 10 silver; A 0 0 7.5 0 360 1 steel; E 0 -1 4 3.5 steel-; R -2 2 4 3 steel-; |E 1.8 -1 1 1 white; *",
    barrel = "o 0 0 9.5 11 wood; |&L 3 -11 3 11 1 wood-; &R -10 -6 20 2 steel; &R -10 5 20 2 steel; e 0 -9 7 2.5 khaki",
    chart = "r -10 -8 20 16 cream; &E -4 1 5 4 lime; L -5 2 0 -2 1 brown; L 2 -1 7 4 1.6 red; L 7 -1 2 4 1.6 red; |b 9 -10 4 20 khaki",
    steak = "e 0 2 12 8 crimson; e 0 -1 12 8 red; &L -8 -3 -3 5 1 pink; &L -4 -6 2 5 1 pink; *; e 5 -2 3 2.6 cream",
    mushroom = "b -4 0 8 11 cream; e 0 -3 11 7 brown; &E -5 -5 2 1.6 cream; &E 2 -7 2 1.4 cream; &E 6 -2 1.6 1.4 cream",
    broccoli = "l 0 2 0 9 5 lime; |l 0 5 5 0 3 lime; |e 6 -2 5 4.6 green; e 0 -6 6 5 green; |E 6 -3 1 1 lime; E -1 -8 1 1 lime; E 2 -5 1 1 lime";

constexpr ArtRow onStairs(std::string_view name, std::string_view recipe) { return {.name = name, .as = art::StairItem, .recipe = recipe}; }
constexpr ArtRow icon(std::string_view name, std::string_view recipe) { return {.name = name, .recipe = recipe, .zoom = 0.85f}; }
constexpr ArtRow large(std::string_view name, std::string_view recipe) { return {.name = name, .recipe = recipe, .zoom = 1.7f, .motion = art::Bob}; }

constexpr ArtRow sparks(std::string_view name, std::string_view color, float zoom)
{
    return {.name = name,
            .recipe = "@1 A 0 0 12 0 360 4 a; @2 A 0 0 22 0 360 3 a; @23 |s 20 -20 6 a; @23 |s 20 20 6 a;"
                      "@3 A 0 0 30 0 360 1.5 a; @4 |t 28 -28 5; @4 |t 28 28 5",
            .colors = color, .zoom = zoom, .outline = false, .frames = 4, .seconds = 0.4f, .repeat = art::Once};
}

constexpr ArtRow pictures[] = {
    {.name = "ui_setcollection_pirate_scene", .landscape = deck, .size = {210, 210}, .corners = 5},
    {.name = "ui_setcollection_pirate_card", .landscape = cove, .size = {200, 130}, .corners = 5},
    {.name = "ui_setcollection_cooking_scene", .landscape = kitchen, .size = {210, 210}, .corners = 5},
    {.name = "ui_setcollection_cooking_card", .landscape = pantry, .size = {200, 130}, .corners = 5},
    onStairs("setcollection_item_pirate_silver", silver),
    icon("ui_setcollection_item_pirate_silver", silver),
    large("ui_setcollection_item_pirate_silver_large", silver),
    onStairs("setcollection_item_pirate_barrel", barrel),
    icon("ui_setcollection_item_pirate_barrel", barrel),
    large("ui_setcollection_item_pirate_barrel_large", barrel),
    onStairs("setcollection_item_pirate_map", chart),
    icon("ui_setcollection_item_pirate_map", chart),
    large("ui_setcollection_item_pirate_map_large", chart),
    onStairs("setcollection_item_cooking_steak", steak),
    icon("ui_setcollection_item_cooking_steak", steak),
    large("ui_setcollection_item_cooking_steak_large", steak),
    onStairs("setcollection_item_cooking_mushroom", mushroom),
    icon("ui_setcollection_item_cooking_mushroom", mushroom),
    large("ui_setcollection_item_cooking_mushroom_large", mushroom),
    onStairs("setcollection_item_cooking_broccoli", broccoli),
    icon("ui_setcollection_item_cooking_broccoli", broccoli),
    large("ui_setcollection_item_cooking_broccoli_large", broccoli),
    sparks("ui_setcollection_gameover_reward_select", "white", 1),
    sparks("ui_setcollection_gameover_reward_effect", "gold", 1.2f),
    sparks("ui_setcollection_gameover_reward_specialeffect", "pink", 1.8f),
};

constexpr SoundRow sounds[] = {
    {.name = "sound_setcollection_silver", .like = "coin", .pitch = 1.2f},
    {"sound_setcollection_barrel", "wood 0 0.1 c4; wood 0.08 0.14 g4"},
    {"sound_setcollection_map sound_setcollection_steak", "noise 0 0.08 3000; bell 0.05 0.2 e6; bell 0.14 0.3 a6"},
    {"sound_setcollection_mushroom", "sine 0 0.12 420 1.9"},
    {"sound_setcollection_broccoli", "triangle 0 0.06 g5; triangle 0.05 0.1 c6"},
    {"sound_setcollection_fail", "square 0 0.09 e3; square 0.11 0.16 c3"},
    {"sound_setcollection_tick", "wood 0 0.05 a5"},
    {.name = "sound_setcollection_select", .like = "equip"},
    {.name = "sound_setcollection_count", .like = "count"},
    {.name = "sound_setcollection_jackpot", .like = "win"},
};

}
// clang-format on
