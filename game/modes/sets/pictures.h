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
                       {palm, 196, 84, 64, 0x58b060, 0xa87850, 0},
                       {sand, 0, 90, 0, 0xf0d898, 0xd8b070, 0}}};
}

inline art::Landscape cove()
{
    using namespace art::shape;
    return {.sky = {0xffd8a0, 0x98d8f0, 0x58a0e8},
            .ground = {{cloud, 20, 108, 16, 0xffffff, 0xd8ecff, 20, 150}, {sea, 0, 58, 6, 0x3898d0, 0xffffff, 10},
                       {palm, 182, 28, 60, 0x58b060, 0xa87850, 0},
                       {sand, 0, 32, 0, 0xf0d898, 0xd8b070, 0}}};
}

// The cards of a result lie before its lower two thirds.
inline art::Landscape offing()
{
    using namespace art::shape;
    return {.sky = {0xffd8a0, 0x98d8f0, 0x58a0e8},
            .ground = {{cloud, 150, 118, 14, 0xffffff, 0xd8ecff, 20}, {sea, 0, 100, 6, 0x3898d0, 0xffffff, 10},
                       {sand, 0, 32, 0, 0xf0d898, 0xd8b070, 0}}};
}

// A tiled wall over a chequered floor, whose rows grow towards the front.
inline Image tiledRoom(int width, int height, int floor)
{
    Image image(width, height, rgb(0xc0dcd4));
    for (int row = 0; row * 8 < floor; ++row)
        for (int x = row % 2 * -7; x < width; x += 14)
            image.fillRect(x, row * 8, 13, 7, rgb((row + x / 14 * 3) % 7 ? 0xe4f4ec : 0xd4ece4));
    for (int row = 0, y = floor, depth = 7; y < height; ++row, y += depth, depth += 2)
        for (int line = y; line < std::min(y + depth, height); ++line)
            for (int x = 0; x < width; ++x) {
                const int column = (x - width / 2) * 4 / (line - floor + 60) - (x < width / 2);
                image.set(x, line, rgb((row + column) % 2 ? 0xfff4e4 : 0xf4b098));
            }
    return image;
}

constexpr std::string_view shipRecipe =
    "l -22 -30 -22 18 2.5 brown; l 10 -42 10 18 2.5 brown; l -38 16 -54 5 2.5 brown; p cream -24 -26 -50 5 -28 8;"
    "p red 11 -43 27 -40 20 -38 27 -35 11 -35; p cream -33 -22 -11 -22 -13 -8 -11 6 -33 6 -37 -8; &R -38 -15 28 4 red; &R -38 -5 28 4 red;"
    "p coal -9 -31 31 -31 28 -13 31 7 -9 7 -13 -13; L 0 -9 18 1 2 white; L 18 -9 0 1 2 white; E 9 -17 8 7 white; R 5 -12 8 5 white;"
    "E 6 -17 2 2.4 ink; E 12 -17 2 2.4 ink; r 26 7 20 12 crimson; R 30 10 4 4 yellow; R 38 10 4 4 yellow;"
    "p wood -44 13 -30 17 47 17 42 37 -28 37; &R -46 19 94 2 gold; &R -46 31 94 1 brown; |E 8 26 2.6 2.6 ink; |E 22 26 2.6 2.6 ink; E 35 26 2.6 2.6 ink;"
    "E -24 37 10 2 white; E 4 38 14 2 white; E 36 37 10 2 white";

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

constexpr ArtRow pictureRows[] = {
    {.name = "set_ship", .recipe = shipRecipe},
    {.name = "set_ship_far", .recipe = shipRecipe, .zoom = 0.55f},
    {.name = "set_ship_offshore", .recipe = shipRecipe, .zoom = 0.34f},
    {.name = "set_treasure", .recipe =
        "o 0 -9 14 7 brown; e 0 -2 12 6 gold; *; E 5 -5 2 2 red; b -14 0 28 13 wood; |&R 8 0 3 13 gold; b -3 2 6 6 gold; e 17 12 4 2 gold"},
    {.name = "set_stove", .recipe =
        "r -8 -62 16 14 steel; p silver -12 -50 12 -50 27 -35 -27 -35; r -28 -36 56 4 red; b -26 0 52 36 red; r -27 -1 54 4 coal;"
        "|E 6 8 2 2 white; |E 17 8 2 2 white; b -19 14 38 17 coal; R -16 17 32 11 orange; E 0 26 9 4 brown;"
        "l -25 -12 0 -12 2 coal; b -22 -16 19 14 silver; *; e -12.5 -17 10 3 steel; e -12.5 -21 2 2 red;"
        "l 20 -6 31 -10 2 brown; b 3 -7 19 5 coal; E 12 -8 6 2 white; E 12 -9 2.4 1.6 yellow"},
    {.name = "set_counter", .recipe =
        "r -38 3 76 33 teal; |b 3 8 31 24 mint; |E 8 18 1.5 1.5 gold; b -40 -1 80 5 wood"},
    {.name = "set_fridge", .recipe =
        "b -17 -40 34 80 sky; *; R -17 -13 34 1 blue; r -13 -29 3 11 white; r -13 -8 3 15 white; R 1 -32 10 12 cream; H 6 -26 3 red"},
    {.name = "set_pans", .recipe =
        "l -28 0 28 0 2 steel; l -19 1 -19 12 2 brown; e -19 19 8 8 ginger; *; l -4 1 -4 17 1.6 silver; e -4 19 4 3 silver;"
        "l 7 1 7 13 1.6 brown; b 3 12 8 10 silver; R 5 14 1 6 steel; R 8 14 1 6 steel; e 20 5 3 4.5 crimson; e 21 13 3 4.5 crimson; e 20 21 3 4.5 crimson"},
    {.name = "set_jars", .recipe =
        "b -25 -11 11 11 orange; *; r -25 -13 11 3 white; b -11 -15 9 15 lime; *; r -10 -18 7 3 wood; b 1 -9 10 9 red; *; r 1 -11 10 3 gold;"
        "p gold 14 0 14 -6 27 -10 27 0; E 22 -4 1.5 1.5 orange; b -28 0 57 4 wood"},
    {.name = "set_cake", .recipe =
        "b -15 0 30 3 white; b -12 -10 24 10 pink; &R -12 -10 24 3 white; b -8 -18 16 8 pink; &R -8 -18 16 3 white; e 0 -21 3 3 red"},
    {.name = "ui_setcollection_pirate_scene", .landscape = deck,
     .recipe = "@1 i -38 -55 set_ship; @2 i -38 -54 set_ship; i -85 88 set_treasure; @1 t -92 76 3; @2 t -78 78 3",
     .size = {210, 210}, .corners = 5, .frames = 2, .seconds = 1.2f, .repeat = art::Loop},
    {.name = "ui_setcollection_pirate_card", .landscape = cove, .recipe = "i -62 -12 set_ship_far", .size = {200, 130}, .corners = 5},
    {.name = "ui_setcollection_pirate_result", .landscape = offing, .recipe = "i -50 -47 set_ship_offshore", .size = {200, 130}, .corners = 5},
    {.name = "ui_setcollection_cooking_scene", .paint = [](int) { return tiledRoom(210, 210, 108); },
     .recipe = "i -66 -12 set_counter; i 66 -12 set_counter; i 2 -43 set_stove; i 86 -34 set_fridge; i -66 -80 set_pans;"
               "i 68 -90 set_jars; i -84 -42 set_cake; i -48 -38 ui_setcollection_item_cooking_broccoli; i 48 -37 ui_setcollection_item_cooking_steak;"
               "@1 e -17 -54 3 2 white; @2 e -19 -58 4 3 white; @2 e -5 -53 2 2 white; @3 e -3 -58 3 3 white",
     .size = {210, 210}, .corners = 5, .frames = 3, .seconds = 0.9f, .repeat = art::Loop},
    {.name = "ui_setcollection_cooking_card", .paint = [](int) { return tiledRoom(200, 130, 100); },
     .recipe = "i -64 18 set_counter; i 64 18 set_counter; i 2 -13 set_stove; i -66 -22 set_pans; i 66 -20 set_jars",
     .size = {200, 130}, .corners = 5},
    {.name = "ui_setcollection_cooking_result", .from = "ui_setcollection_cooking_card"},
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
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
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
constexpr std::span<const SoundRow> sounds = soundRows;

}
// clang-format on
