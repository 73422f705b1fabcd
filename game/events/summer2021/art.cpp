#include "game/events/summer2021/art.h"

namespace summer2021 {
namespace {

// clang-format off
using namespace art::shape;

art::Landscape shore()
{
    return {.sky = {0xe8fcf4, 0xa8e4f8, 0x70c4f4, 0x50a8ec},
            .ground = {{sun, 100, 150, 13, 0xffe070, 0xffffff, 0}, {cloud, 30, 132, 16, 0xffffff, 0xffffff, 10, 130},
                       {sea, 0, 92, 20, 0x48b8dc, 0xf0fcf4, 10}, {sand, 0, 62, 0, 0xf4dca4, 0xd8b07c, 0},
                       {palm, 8, 58, 74, 0x58b068, 0xb08458, 10, 186}}};
}

art::Landscape sunset()
{
    return {.sky = {0xffe0a0, 0xf8b088, 0xd888a8, 0x8878c0},
            .ground = {{sea, 0, 44, 12, 0x68a8d4, 0xffe8d0, 20}, {sand, 0, 24, 0, 0xf0d09c, 0xd0a478, 0},
                       {palm, 172, 20, 56, 0x589468, 0x9a7458, 20}}};
}

art::Landscape forge()
{
    return {.sky = {0xb87860, 0x80586c, 0x584864},
            .ground = {{shelf, 80, 64, 34, 0x9c7058, 0xd0c0c0, 20}, {torch, 14, 56, 22, 0x7c6c88, 0xf89c50, 0},
                       {planks, 0, 24, 0, 0xb88860, 0x8c6448, 0}, {crate, 14, 18, 16, 0xc89860, 0x8c6448, 0}}};
}

art::Landscape woods()
{
    return {.sky = {0xe8f8c8, 0xa8e4d0, 0x80ccd8},
            .ground = {{hills, 0, 16, 12, 0x84c488, 0x84c488, 70}, {tree, 8, 12, 16, 0x58a860, 0x8a6254, 20, 40},
                       {meadow, 0, 14, 0, 0x70b858, 0xfff0a0, 0}, {mushroom, 14, 5, 10, 0xe86c60, 0xfcf0dc, 0, 70}}};
}

art::Landscape graves()
{
    return {.sky = {0x88a0b0, 0x586898, 0x343868},
            .ground = {{moon, 76, 44, 8, 0xfff1cf, 0xffffff, 10}, {bareTree, 24, 12, 36, 0x383058, 0x383058, 20},
                       {meadow, 0, 14, 0, 0x506c6c, 0x80a890, 0}, {tomb, 10, 8, 16, 0x98a0ac, 0x6c9c6c, 10, 74}}};
}

art::Landscape mine()
{
    return {.sky = {0x9870c0, 0x5c4488, 0x30284c},
            .ground = {{peaks, 0, 12, 30, 0x6c54a0, 0xd8a8f8, 40}, {torch, 18, 24, 16, 0x7c6c88, 0xf89c50, 0, 62},
                       {paving, 0, 14, 0, 0x84789c, 0x5c5078, 0}, {rock, 8, 5, 8, 0xb888e8, 0xffffff, 0, 80}}};
}

art::Landscape crater()
{
    return {.sky = {0xffc060, 0xd86048, 0x68304c},
            .ground = {{volcano, 20, 12, 34, 0x70404c, 0xfcb058, 30, 62}, {sand, 0, 14, 0, 0x60404c, 0xf88c38, 0}}};
}

art::Landscape heaven()
{
    return {.sky = {0xfff0e0, 0xf0c8ec, 0x9ca8f0},
            .ground = {{castle, 20, 12, 36, 0xf4ecfc, 0x9c88d8, 30}, {cloud, 82, 42, 9, 0xffffff, 0xffffff, 10},
                       {hills, 0, 10, 6, 0xf4f4ff, 0xffffff, 0}}};
}

art::Landscape beach()
{
    return {.sky = {0xe8fcf4, 0xa8e4f8, 0x70c4f4},
            .ground = {{cloud, 110, 82, 12, 0xffffff, 0xffffff, 10}, {sea, 0, 46, 12, 0x48b8dc, 0xf0fcf4, 10},
                       {sand, 0, 26, 0, 0xf4dca4, 0xd8b07c, 0}, {palm, 156, 22, 56, 0x58b068, 0xb08458, 10}}};
}

art::Landscape surf()
{
    return {.sky = {0x48b8dc, 0x70d0e8}, .ground = {{sea, 0, 70, 12, 0x48b8dc, 0xf0fcf4, 0}, {sand, 0, 30, 0, 0xf4dca4, 0xd8b07c, 0}}};
}

art::Landscape counter()
{
    return {.sky = {0xb87860, 0x80586c, 0x584864},
            .ground = {{torch, 190, 56, 20, 0x7c6c88, 0xf89c50, 0}, {planks, 0, 20, 0, 0xb88860, 0x8c6448, 0},
                       {crate, 20, 8, 16, 0xc89860, 0x8c6448, 0}, {crate, 40, 6, 13, 0xc89860, 0x8c6448, 0}},
            .wall = stoneWall, .wallColor = 0x80647c, .wallSecond = 0x5c4860};
}

art::Landscape workshop()
{
    return {.sky = {0xb87860, 0x80586c, 0x584864},
            .ground = {{archWindow, 112, 118, 44, 0x6c5870, 0xa8d4f0, 10}, {banner, 170, 126, 40, 0xc85858, 0xf4cc7c, 10},
                       {planks, 0, 46, 0, 0xa87858, 0x7c5840, 0}, {crate, 184, 36, 22, 0xc89860, 0x8c6448, 0},
                       {crate, 18, 10, 20, 0xc89860, 0x8c6448, 0}},
            .wall = stoneWall, .wallColor = 0x80647c, .wallSecond = 0x5c4860};
}

// --- The dungeons from within

art::Landscape deepWoods()
{
    return {.sky = {0xf4fcd0, 0xc0ecc8, 0x88d4d0},
            .ground = {{hills, 0, 56, 24, 0x84c488, 0x84c488, 100}, {tree, 40, 46, 30, 0x68b070, 0x8a6254, 80, 56},
                       {tree, 6, 38, 52, 0x48985c, 0x8a6254, 20, 188}, {meadow, 0, 42, 0, 0x70b858, 0xfff0a0, 0},
                       {bush, 100, 36, 12, 0x58a860, 0xf48cb0, 20}, {mushroom, 14, 8, 18, 0xe86c60, 0xfcf0dc, 0, 172},
                       {flower, 60, 4, 8, 0xf8d858, 0x58a050, 0, 44}}};
}

art::Landscape graveyard()
{
    return {.sky = {0x90b0b8, 0x586898, 0x343868, 0x282850},
            .ground = {{moon, 104, 120, 16, 0xfff1cf, 0xffffff, 10}, {hills, 0, 56, 18, 0x485080, 0x485080, 70},
                       {chapel, 164, 50, 50, 0x78808c, 0x54587c, 60}, {bareTree, 20, 40, 90, 0x383058, 0x383058, 20},
                       {fence, 0, 40, 16, 0x404468, 0x000000, 30}, {meadow, 0, 42, 0, 0x506c6c, 0x80a890, 0},
                       {bats, 62, 126, 14, 0x1c1434, 0xffffff, 20}, {tomb, 12, 10, 24, 0x98a0ac, 0x6c9c6c, 10, 176}},
            .strewn = {{stars, 0.6f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

art::Landscape cavern()
{
    return {.sky = {0xb088d8, 0x6c50a0, 0x403064, 0x282044},
            .ground = {{pillars, 0, 44, 80, 0x584488, 0x584488, 90}, {peaks, 0, 40, 56, 0x6c54a0, 0xe0b8fc, 30},
                       {torch, 22, 96, 24, 0x7c6c88, 0xf89c50, 0, 156}, {paving, 0, 42, 0, 0x84789c, 0x5c5078, 0},
                       {rock, 10, 8, 16, 0xb888e8, 0xffffff, 0, 180}},
            .strewn = {{stars, 0.5f, 1, 16, 8, 0xe0b8fc, 0xa8f0f0, 20}}};
}

art::Landscape lavaField()
{
    return {.sky = {0xffd070, 0xe87048, 0x983c50, 0x50284c},
            .ground = {{wisp, 40, 128, 30, 0x68405c, 0x68405c, 40, 124}, {peaks, 0, 50, 40, 0x80405c, 0x80405c, 80},
                       {volcano, 100, 46, 76, 0x70404c, 0xfcb058, 20}, {sea, 0, 52, 6, 0xf87830, 0xffe070, 0},
                       {sand, 0, 40, 0, 0x60404c, 0xf88c38, 0}, {rock, 12, 8, 16, 0x483440, 0xf88c38, 0, 178}}};
}

art::Landscape cloudCourt()
{
    return {.sky = {0xfff0e0, 0xf0c8ec, 0xb0b0f4, 0x8890e8},
            .ground = {{rainbow, 100, 70, 76, 0xffffff, 0xffffff, 70}, {castle, 100, 44, 70, 0xf4ecfc, 0x9c88d8, 30},
                       {cloud, 24, 116, 14, 0xffffff, 0xffffff, 10, 156}, {hills, 0, 42, 10, 0xe0dcf8, 0xffffff, 0},
                       {hills, 50, 26, 8, 0xf8f8ff, 0xffffff, 0}}};
}

constexpr std::string_view furnace =
    "r -11 -58 22 36 stone; &R -11 -46 22 1 coal; &R -11 -35 22 1 coal; b -14 -61 28 6 steel; o 0 4 31 34 stone; |&L 18 -18 24 -22 1 coal;"
    "|&L 22 -2 31 -3 1 coal; |&L 22 14 31 14 1 coal; o 0 10 20 22 coal; &O 0 12 17 19 crimson=;"
    "@13 P lava -15 28 -13 4 -6 12 0 -6 6 10 12 2 15 28; @24 P lava -15 28 -11 -2 -4 10 2 2 6 8 11 -4 15 28;"
    "@12 P orange -10 28 -6 12 -1 16 3 6 10 28; @34 P orange -10 28 -4 6 1 16 6 12 10 28; E 0 25 6 5 yellow; b -33 28 66 10 steel";

constexpr std::string_view gulls =
    "@1 L -6 -3 0 0 1.4 white; @1 L 0 0 6 -3 1.4 white; @2 L -6 1 0 -1 1.4 white; @2 L 0 -1 6 1 1.4 white;"
    "@2 L 52 -2 57 1 1.4 white; @2 L 57 1 62 -2 1.4 white; @1 L 52 2 57 0 1.4 white; @1 L 57 0 62 2 1.4 white";

constexpr std::string_view sword =
    "p silver 0 -15 3 -11 3 5 -3 5 -3 -11; &R -0.5 -11 1 15 white; l 0 7 0 12 3 brown; l -6 6 6 6 3 gold; e 0 13 2 2 red";

constexpr std::string_view gate =
    "e -6 6 28 36 stone; e 14 14 18 26 stone; r -32 20 64 20 stone; &E -16 -14 6 3 moss; &E 18 -2 6 3 moss; e -8 -28 14 5 green;"
    "o 0 20 17 22 coal; &O 0 24 13 20 black; @123 |E 5 16 2 2.6 yellow; @4 |R 3 16 4 1 yellow; |l 23 12 23 26 2 brown;"
    "@13 |e 23 7 3 5 orange; @24 |e 23 6 3 6 lava; |E 23 9 1.4 2 yellow; e 0 -8 6 5 cream; |E 2.4 -8 1.4 1.6 ink; b -20 38 40 5 silver";

constexpr std::string_view smithy =
    "r 10 -34 10 20 stone; @1 e 15 -38 3 2 white; @2 e 16 -41 4 3 white; @3 e 18 -44 5 3 white; @4 e 20 -46 3 2 white;"
    "r -24 -6 48 38 wood; &R -24 6 48 1 brown; &R -24 18 48 1 brown; p red -31 -4 -18 -24 18 -24 31 -4; |&L 7 -24 11 -4 4 cream; |&L 17 -24 26 -4 3 cream;"
    "o -8 19 11 13 coal; @13 E -8 24 6 7 lava; @24 E -8 23 7 8 orange; E -8 27 3 4 yellow; r 12 24 8 9 steel; p steel 4 19 27 19 24 25 9 25;"
    "e 14 6 6 6 blue; E 14 6 2 2 gold";

constexpr std::string_view anvil =
    "b -24 34 48 14 wood; p steel -20 35 -10 22 10 22 20 35; p steel -44 6 30 6 30 16 14 24 -16 24 -26 15; &R -40 6 70 2 silver;"
    "@124 l -22 3 16 3 5 lava; @3 l -24 4 18 4 4 yellow; @124 &L -16 2 10 2 1 yellow;"
    "@1 l 46 -8 32 -40 5 brown; @1 l 22 -36 42 -46 15 silver; @24 l 46 -8 16 -28 5 brown; @24 l 10 -19 22 -37 15 silver;"
    "@3 l 46 -10 0 -14 5 brown; @3 b -10 -26 18 27 silver; @3 t -24 -10 9; @3 t 22 -2 6; @4 t -34 -20 6; @4 s -20 -30 3 yellow; @4 s -42 -6 3 orange";

constexpr std::string_view openChest =
    "b -25 -24 50 22 a; &R -21 -20 42 18 a=; |e 12 -4 10 6 c; e 0 -7 10 8 c; *; b -27 -2 54 28 a; |&R 16 -2 5 28 b; &R -27 -2 54 4 b; b -5 2 10 11 b; E 0 7 1.4 2 ink";

constexpr ArtRow chest(std::string_view name, std::string_view colors, art::Motion motion)
{
    return {.name = name, .recipe = openChest, .colors = colors, .zoom = 1.4f, .motion = motion};
}

constexpr art::Size lowCell{98, 56}, tallCell{98, 88}, stage{200, 150};

constexpr ArtRow dungeon(std::string_view name, art::Landscape (*landscape)(), art::Size size = lowCell)
{
    return {.name = name, .landscape = landscape, .size = size, .corners = 3};
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_summer2021_bg", .landscape = shore, .size = {200, 178}, .corners = 5},
    {.name = "ui_event_summer2021_gate", .recipe = gate, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_summer2021_smithy", .recipe = smithy, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_summer2021_campfire",
     .recipe = "|l -9 9 9 5 4 brown; @1 p lava -7 4 -4 -6 0 -13 3 -5 7 4; @2 p lava -7 4 -5 -9 0 -5 4 -12 7 4; E 0 2 4 4 orange; E 0 3 2 3 yellow",
     .frames = 2, .seconds = 0.3f},
    {.name = "ui_event_summer2021_shop_bg", .landscape = forge, .size = {102, 114}, .corners = 4},
    {.name = "ui_event_summer2021_gulls", .recipe = gulls, .size = {130, 12}, .outline = false, .frames = 2, .seconds = 0.7f},
    {.name = "ui_event_summer2021_surf", .landscape = surf, .size = {200, 72}, .corners = 5},
    {.name = "ui_event_summer2021_newitem_bg", .landscape = beach, .size = {168, 98}, .corners = 5},
    {.name = "ui_event_summer2021_shop_counter", .landscape = counter, .size = {204, 92}, .corners = 4},
    {.name = "ui_event_summer2021_make_bg", .landscape = workshop, .size = {200, 160}, .corners = 5},
    {.name = "ui_event_summer2021_furnace", .recipe = furnace, .frames = 4, .seconds = 0.5f},
    {.name = "ui_event_summer2021_shop_make", .recipe = anvil, .zoom = 1.2f, .frames = 4, .seconds = 0.55f},
    {.name = "ui_event_summer2021_hammer", .recipe = "l -6 8 3 -3 3 brown; l -2 -7 7 1 7 silver"},
    {.name = "ui_event_summer2021_shop_icon_make", .recipe = "e 0 0 9 9 green; L -4 5 2 -2 2 cream; L -1 -5 5 1 4 white", .zoom = 0.8f, .motion = art::Pulse,
     .seconds = 0.6f},
    {.name = "ui_event_summer2021_slash",
     .recipe = "@1 P white 16 -20 2 0 10 -4; @2 P white 18 -22 -4 -4 -18 20 4 4; @2 s 0 0 7 yellow; @3 P yellow+ -2 2 -18 20 -6 12; @3 |s 14 -8 3 yellow; @3 t 0 -16 4",
     .size = {48, 52}, .outline = false, .frames = 4, .seconds = 0.3f, .repeat = art::Once},
    {.name = "ui_event_summer2021_attack", .recipe = "|l -7 -7 4 4 3 silver; |l 2 6 6 2 2 gold; |l 5 5 8 8 2 red"},
    {.name = "icon_summer2021_sword", .recipe = "l 7 -7 -3 3 4 silver; &L 7 -7 -3 3 1 white; l -4 4 -8 8 3 brown; l -7 0 0 7 2.6 gold"},
    {.name = "ui_event_summer2021_explore_lock_on",
     .recipe = "a 0 -4 7 270 450 4 silver; b -11 -4 22 17 gold; E 0 2 2.4 2.4 ink; R -1 3 2 6 ink", .motion = art::Shake},

    dungeon("ui_event_summer2021_dungeon_level1", woods),
    dungeon("ui_event_summer2021_dungeon_level2", graves),
    dungeon("ui_event_summer2021_dungeon_level3", mine),
    dungeon("ui_event_summer2021_dungeon_level4", crater),
    dungeon("ui_event_summer2021_dungeon_level5", heaven),
    dungeon("ui_event_summer2021_dungeon_tall_level1", woods, tallCell),
    dungeon("ui_event_summer2021_dungeon_tall_level2", graves, tallCell),
    dungeon("ui_event_summer2021_dungeon_tall_level3", mine, tallCell),
    dungeon("ui_event_summer2021_dungeon_tall_level4", crater, tallCell),
    dungeon("ui_event_summer2021_explore_level1", deepWoods, stage),
    dungeon("ui_event_summer2021_explore_level2", graveyard, stage),
    dungeon("ui_event_summer2021_explore_level3", cavern, stage),
    dungeon("ui_event_summer2021_explore_level4", lavaField, stage),
    dungeon("ui_event_summer2021_explore_level5", cloudCourt, stage),
    {.name = "ui_event_summer2021_dungeon_select", .recipe = "B -10 -10 20 20 yellow; B -7 -7 14 14 clear", .borders = {7, 7, 7, 7}},
    {.name = "summer2021_monster_level1", .as = art::Creature,
     .recipe = "|l 9 -5 12 9 10 orange; o 0 2 12 12 orange; *; f -2 3 6 wide; e 0 -11 8 3.4 cream; e 0 -16 3.4 3.4 red; L 1 -19 4 -23 1 forest"},
    {.name = "summer2021_monster_level2", .as = art::Creature,
     .recipe = "|l 4 14 5 20 3 cream; l -6 8 -16 2 2.4 cream; l -17 6 -19 -10 3 wood; o 0 10 7 6 purple; b -7 0 12 6 cream; o 0 -6 13 10 cream;"
               "E -7 -5 3 3.4 ink; E 2 -5 3 3.4 ink; E -7 -5 1 1 mint; E 2 -5 1 1 mint; R -4 2 1 4 ink; R 0 2 1 4 ink; L 6 -14 4 -10 1 grey"},
    {.name = "summer2021_monster_level3", .as = art::Creature,
     .recipe = "|b 3 10 9 9 stone; |p lilac 6 -8 16 -20 15 -4; p purple -5 -10 0 -22 5 -10; o 0 0 15 13 stone; |o 18 7 6 8 stone; f -2 -1 6 angry; t 14 -17 3"},
    {.name = "summer2021_monster_level4", .as = art::Creature,
     .recipe = "l 8 12 21 4 5 red; e 23 -1 4 7 orange; E 23 1 2 3 yellow; p crimson 4 2 16 -14 17 4; |e 7 17 5 3 red; e 1 8 12 10 red; &E -3 11 7 7 gold;"
               "p cream -12 -11 -12 -20 -6 -13; p cream -1 -13 5 -20 5 -10; o -4 -5 13 9 red; *; f -6 -5 5 angry"},
    {.name = "summer2021_monster_level5", .as = art::Creature,
     .recipe = "p yellow 2 8 -5 17 0 17 -3 24 8 13 3 13 7 8; |e 14 4 9 7 lilac; e 0 0 16 12 lilac; *; f -2 1 6 evil; p gold -8 -10 -9 -18 -4 -14 0 -20 4 -14 9 -18 8 -10",
     .motion = art::Bob},
    chest("ui_event_summer2021_chest_fail", "grey,stone,coal", art::Breathe),
    chest("ui_event_summer2021_chest_success", "wood,steel,lime", art::Glint),
    chest("ui_event_summer2021_chest_great", "blue,silver,lilac", art::Sparkle),
    chest("ui_event_summer2021_chest_legend", "red,gold,yellow", art::Sparkle),

    {.name = "ui_event_summer2021_shop_item_amethyst", .recipe = "|p lilac 2 9 4 -2 10 -5 9 5; p purple 0 -11 5 -5 4 9 -4 9 -5 -5; &L -1 -6 -1 6 1.4 lilac"},
    {.name = "ui_event_summer2021_shop_item_bone", .recipe = "e 5 -8 3 3 cream; e 8 -5 3 3 cream; e -5 8 3 3 cream; e -8 5 3 3 cream; l -5 5 5 -5 4 cream"},
    {.name = "ui_event_summer2021_shop_item_iron", .recipe = "p steel -11 6 -7 -5 7 -5 11 6; &R -8 -5 16 4 silver; L -5 2 0 2 1 white"},
    {.name = "ui_event_summer2021_shop_item_lava", .recipe = "p lava -7 0 0 -12 7 0; e 0 3 9 7 lava; E 0 4 5 4 orange; E 0 5 2.4 2 yellow"},
    {.name = "ui_event_summer2021_shop_item_stone", .recipe = "p stone -10 7 -8 -3 0 -8 8 -4 10 7; *; &L 2 0 5 5 1 coal"},
    {.name = "ui_event_summer2021_shop_item_wood", .recipe = "l -4 3 6 -3 10 brown; e -5 3 5 5.4 wood; A -5 3 2.4 0 360 1 brown; e 3 -9 3 1.6 green"},
    {.name = "ui_event_summer2021_shop_item_jelly", .recipe = "e 0 5 10 3 orange; o 0 0 8 7 orange; *"},
    {.name = "ui_event_summer2021_shop_item_cloud", .recipe = "|e 6 3 5 4 ice; e 0 0 7 7 white"},
    {.name = "ui_event_summer2021_shop_item_soul", .recipe = "p mint -5 -1 5 -12 7 2; e 0 3 7 7 mint; |E 3 3 1 1.6 ink"},
    {.name = "ui_event_summer2021_shop_item_star", .recipe = "s 0 0 11 yellow; *"},

    {.name = "menu_summer2021", .recipe = "l 13 -15 -5 5 5 silver; &L 13 -15 -5 5 1 white; l -10 -1 1 10 4 gold; l -7 7 -12 12 4 brown; e 9 8 7 7 blue; &S 9 8 4 yellow", .zoom = 0.85f},
    {.name = "event_summer2021_item", .as = art::StairItem, .recipe = sword},
    {.name = "event_summer2021_item_icon", .from = "icon_summer2021_sword", .motion = art::Pulse, .seconds = 0.4f, .repeat = art::Once},
    {.name = "event_summer2021_item_plus", .recipe = "L -4 0 4 0 3 yellow; L 0 -4 0 4 3 yellow", .motion = art::Burst},
    {.name = "ui_event_summer2021_result", .landscape = sunset, .size = {180, 100}, .corners = 5},
    {.name = "ui_event_summer2021_sword_rock",
     .recipe = "r -4 -12 8 30 silver; &R -1 -12 2 30 white; l 0 -15 0 -24 4 brown; l -10 -13 10 -13 4 gold; e 0 -26 3 3 red; e 0 22 17 9 stone; &E -7 17 5 2 moss",
     .motion = art::Sparkle},
};

constexpr SoundRow soundRows[] = {
    {"sound_summer2021_level1", "sine 0.3 0.15 300 2; sine 0.7 0.15 420 0.5; sine 1.2 0.15 300 2; sine 1.6 0.15 420 0.5; sine 2.1 0.2 300 2.4"},
    {"sound_summer2021_level2", "wood 0.3 0.06 g5; wood 0.38 0.06 e5; wood 1.2 0.06 a5; wood 1.28 0.06 e5; wood 2.1 0.06 g5; wood 2.18 0.1 c5"},
    {"sound_summer2021_level3", "bell 0.3 0.3 e6; noise 0.7 0.15 300 0.5; bell 1.2 0.3 g6; noise 1.6 0.15 300 0.5; bell 2.1 0.4 c7"},
    {"sound_summer2021_level4", "noise 0.3 0.1 1600 0.5; saw 0.6 0.35 110 0.6; noise 1.2 0.1 1600 0.5; saw 1.5 0.35 110 0.6; noise 2.1 0.3 900 0.3"},
    {"sound_summer2021_level5", "bell 0.3 0.3 a6; noise 0.6 0.5 200 0.4; bell 1.2 0.3 c7; noise 1.5 0.5 200 0.4; bell 2.1 0.4 e7"},
    {"sound_summer2021_make", "bell 0.27 0.2 a6; noise 0.27 0.04 2400; bell 0.82 0.2 a6; noise 0.82 0.04 2400; bell 1.37 0.3 c7; noise 1.37 0.04 2400"},
    {"sound_summer2021_failed", "triangle 0 0.2 g4; triangle 0.2 0.2 e4; triangle 0.4 0.4 c4 0.9"},
    {.name = "sound_summer2021_success", .like = "win"},
    {.name = "sound_summer2021_legend", .like = "best"},
    {.name = "sound_summer2021_unlock", .like = "unlock"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
