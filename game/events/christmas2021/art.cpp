#include "game/events/christmas2021/art.h"

namespace christmas2021 {
namespace {

// clang-format off

// One of eight strips: paper, panelling and boards.
constexpr std::string_view wall =
    "R -29 -115 58 130 teal-; R -22 -115 14 130 teal; R 7 -115 14 130 teal; S -15 -84 2.4 cream; S 14 -62 2.4 cream; S -15 -40 2.4 cream;"
    "S 14 -18 2.4 cream; R -29 -115 58 6 wood-; R -29 -109 58 1 wood=; R -29 8 58 42 wood; R -29 6 58 4 wood+; R -29 10 58 1 wood=;"
    "R -23 16 46 24 wood-; R -22 17 45 23 wood; R -29 45 58 5 wood-; R -29 50 58 65 brown; R -29 50 58 2 brown=; R -29 60 58 1 brown-;"
    "R -29 72 58 1 brown-; R -29 86 58 1 brown-; R -29 102 58 1 brown-; R 10 52 1 8 brown-; R -16 61 1 11 brown-; R 20 73 1 13 brown-;"
    "R -6 87 1 15 brown-";

// --- The things, repaired and broken

constexpr std::string_view fireplace =
    "r -44 -38 88 84 a; &R -44 -26 88 1 a=; &R -44 -14 88 1 a=; &R -44 -2 88 1 a=; &R -44 10 88 1 a=; &R -44 22 88 1 a=; &R -44 34 88 1 a=;"
    "|&R 14 -38 1 12 a=; |&R 34 -26 1 12 a=; &R 0 -26 1 12 a=; |&R 37 -2 1 12 a=; |&R 35 22 1 12 a=;"
    "E 0 4 28 20 ink; R -28 4 56 42 ink; b -50 -46 100 9 b; b -50 44 100 6 stone;";
constexpr std::string_view fire =
    "E 0 26 24 18 crimson=; @13 P lava -19 40 -20 18 -11 24 -4 -4 5 16 13 6 20 24 18 40; @24 P lava -18 40 -21 24 -13 8 -6 18 3 -6 11 20 19 14 19 40;"
    "@12 P gold -12 40 -11 26 -3 12 3 26 10 20 12 40; @34 P gold -12 40 -10 20 -3 26 4 10 12 28 11 40; E 0 35 6 8 yellow+;"
    "@1 R 8 -4 2 2 gold; @2 R -10 -2 2 2 gold; @3 R 12 -6 2 2 gold; l -19 42 15 38 6 brown; l 19 42 -13 39 6 wood;"
    "l -44 -44 44 -44 6 green; |e 14 -42 2.4 2.4 red; |e 38 -42 2.4 2.4 gold";
constexpr std::string_view coldHearth =
    "e 0 43 20 5 grey; l -16 41 10 36 5 coal; L -34 -36 -26 -24 1 ink; L -26 -24 -32 -12 1 ink; L 38 8 32 20 1 ink; L 32 20 40 30 1 ink;"
    "P clear 30 -47 52 -47 52 -34 40 -40; r 26 38 12 6 stone; L -28 2 -10 -12 1 silver; L -28 2 -8 0 1 silver; A -28 2 10 50 100 1 silver;"
    "A -28 2 16 50 95 1 silver";

constexpr std::string_view tree =
    "r -5 46 10 14 brown; p red -14 56 14 56 11 70 -11 70; &R -14 61 28 3 gold; p forest 0 -6 44 50 24 47 12 53 0 48 -12 53 -24 47 -44 50;"
    "p forest 0 -34 35 20 18 17 0 23 -18 17 -35 20; p green 0 -60 25 -10 12 -13 0 -7 -12 -13 -25 -10;"
    "L -13 -30 18 -20 2 gold; L -21 0 27 11 2 gold; L -30 32 34 41 2 gold; e -6 -20 3.4 3.4 red; e 10 -2 3.4 3.4 sky; e -15 11 3.4 3.4 pink;"
    "e 16 28 4 4 red; e -20 42 4 4 sky; e -4 28 3.4 3.4 white; s 0 -61 9 yellow; @1 t 4 -36 4; @2 t -24 28 4; @3 t 24 14 4; @4 t 10 -64 4;"
    "b -38 56 18 14 blue; &R -31 56 3 14 white; b 19 59 20 11 gold; &R 27 59 3 11 red";
constexpr std::string_view bareTree =
    "l 0 58 3 -10 5 brown; l 3 -10 14 -46 3 brown; l 1 38 -34 46 2.4 brown; l 1 32 32 42 2.4 brown; l 2 14 -26 20 2.4 brown; l 2 8 26 18 2.4 brown;"
    "l 3 -10 -16 -8 2 brown; l 7 -22 24 -14 2 brown; l 10 -32 -4 -32 2 brown; p olive -34 44 -18 38 -22 50; p olive 26 16 12 8 14 20;"
    "p olive -16 -10 -4 -14 -8 -2; p stone -14 56 14 56 11 70 -11 70; L -2 56 3 64 1 ink; e 28 66 4 4 grey; s -30 64 7 khaki";

constexpr std::string_view clock =
    "r -13 -22 26 72 a; b -18 46 36 14 a; p a -19 -48 0 -60 19 -48; b -17 -50 34 34 a; e 0 -33 12 12 b; R -8 -10 16 50 ink;";
constexpr std::string_view ticking =
    "A 0 -33 12 0 360 1.4 gold; L 0 -33 0 -42 1 ink; L 0 -33 -5 -37 1.6 ink; @13 L 0 -10 0 26 1 gold; @13 e 0 28 4 4 gold;"
    "@2 L 0 -10 -3 26 1 gold; @2 e -4 27 4 4 gold; @4 L 0 -10 3 26 1 gold; @4 e 4 27 4 4 gold; |e 4 -52 4 2 green; e 0 -53 2 2 red";
constexpr std::string_view stopped =
    "L -8 -41 0 -33 1 ink; L 0 -33 -3 -23 1 ink; L 0 -33 10 -35 1 ink; e 2 36 4 4 khaki; l -15 4 15 16 5 khaki; l -15 24 15 18 5 khaki;"
    "P clear 6 -62 22 -62 22 -46";

constexpr std::string_view deer =
    "e 0 6 20 22 wood; |l 6 -8 16 -26 3 cream; |l 11 -17 22 -16 2.4 cream; |l 13 -21 9 -28 2.4 cream; |e 14 -3 6 3 brown; o 0 4 11 12 brown;"
    "e 0 13 8 7 khaki; f 0 2 5 happy; e 0 11 4 3.4 red; @13 t 3 9 4; |p green 0 25 10 20 10 30; e 0 25 3 3 gold";
constexpr std::string_view brokenDeer =
    "e 0 6 20 22 stone; l -4 -8 -18 -22 3 silver; l -11 -15 -22 -11 2.4 silver; l 8 -6 11 -11 3 silver; l 11 -11 22 -2 2.4 silver; e -13 2 6 3 grey;"
    "o 2 6 11 12 grey; e 4 15 8 7 silver; f 2 4 5 beaten; e 4 13 3 2.4 coal; L -12 14 -6 26 1 ink";

constexpr std::string_view chair =
    "|r 18 26 6 8 brown; b -22 -32 44 48 a; |&E 9 -18 1.4 1.4 a=; |&E 9 -4 1.4 1.4 a=; b -24 16 48 13 a; b -21 7 42 11 a; |o 25 11 7 15 a;";
constexpr std::string_view napping =
    "@12 e 2 2 14 7 orange; @34 e 2 1 14 8 orange; &R 4 -8 2 8 orange-; &R 10 -8 2 8 orange-; p orange -17 -2 -16 -10 -11 -5; p orange -5 -2 -6 -10 -11 -5;"
    "e -11 1 8 6 orange; f -11 1 4 asleep; @12 l 15 6 19 18 3 orange; @34 l 15 6 15 19 3 orange";
constexpr std::string_view torn =
    "e 8 -14 7 5 cream; e 13 -10 4 4 cream; r -17 -24 11 10 khaki; L -15 -26 -15 -22 1 ink; L -9 -16 -9 -12 1 ink;"
    "L -6 8 0 5 1 steel; L 0 5 -6 2 1 steel; L -6 2 0 -1 1 steel; R 17 30 9 6 clear";

constexpr std::string_view socks =
    "L -44 -16 0 -12 1.4 gold; L 0 -12 44 -16 1.4 gold; |e 44 -16 2 2 gold;"
    "@12 i -28 1 christmas2021_red_sock; @34 i -28 2 christmas2021_red_sock; @23 i 0 3 christmas2021_green_sock; @14 i 0 4 christmas2021_green_sock;"
    "@34 i 28 1 christmas2021_blue_sock; @12 i 28 2 christmas2021_blue_sock";
constexpr std::string_view oldSocks =
    "L -44 -16 -14 -4 1.4 khaki; L -14 -4 -10 12 1.4 khaki; L 44 -16 40 4 1.4 khaki; |e 44 -16 2 2 stone; l -26 -6 -26 8 9 grey; l -26 9 -33 12 8 grey;"
    "E -25 2 2 2 ink; E -34 13 2 2 ink; l 38 4 32 14 7 stone";
constexpr std::string_view sock =
    "l 5 -10 6 -17 2.4 white; e -1 -14 3 3 gold; l 2 -7 2 7 10 a; l 2 8 -6 11 9 a; &E -10 12 4 6 white; &R -6 0 16 2 white; b -5 -12 14 6 white";

constexpr std::string_view table =
    "|r 26 6 6 28 brown; b -40 -2 80 16 white; &R -40 9 80 3 red; |&P green 12 0 20 0 16 6; e -14 -3 16 3 silver; b -26 -16 24 13 brown;"
    "b -27 -19 26 6 white; e -20 -21 2.4 2.4 red; e -8 -21 2.4 2.4 red; e 26 -7 9 5 orange; l 32 -10 37 -14 2.4 cream; r 6 -20 4 16 red; b 3 -5 10 3 gold;"
    "@13 e 8 -25 2 4 yellow; @24 e 9 -24 2 3 gold";
constexpr std::string_view brokenTable =
    "r -32 6 6 28 stone; l 24 32 40 28 5 stone; l -38 2 -2 16 7 grey; l 4 30 38 8 7 grey; p silver -34 -2 -16 4 -22 18 -28 10 -34 14;"
    "p silver -14 34 -2 34 -10 28; l 8 8 14 12 3 cream";

constexpr std::string_view window = "b -32 -36 64 70 a; R -28 -32 56 62 navy-;";
constexpr std::string_view snowyNight =
    "E 12 -18 6 6 cream; E -6 30 22 8 white; R -28 30 56 4 a; P teal 16 6 24 28 8 28; @1 G -22 -26 w......../........./.....w...;"
    "@2 G -20 -18 w......../........./.....w...; @3 G -22 -10 w......../........./.....w...; @4 G -20 4 w......../........./.....w...;"
    "@13 R 8 -6 2 2 white; @24 R 6 4 2 2 white; @12 R -12 10 2 2 white; @34 R -10 16 2 2 white; R -1 -32 3 62 a; R -28 -2 56 3 a;"
    "|p red 40 -38 12 -38 22 -18 33 2 31 34 40 34; |l 32 2 40 3 3 gold; l -42 -39 42 -39 3 gold; b -37 33 74 6 a";
constexpr std::string_view boarded =
    "P ice -28 -32 -6 -32 -18 -22 -28 -8; P ice 28 30 8 30 20 18 28 4; R -1 -32 3 62 a; l -36 -14 36 2 9 khaki; l -36 20 36 10 9 khaki;"
    "E -31 -13 1 1 ink; E 31 1 1 1 ink; E -31 19 1 1 ink; E 31 11 1 1 ink; p grey -40 -38 -18 -38 -26 -24 -30 -28 -36 -12 -40 -20; b -37 33 74 6 a";

// --- The snowman, in a match seller's kerchief; his frames are four stages of melting.

constexpr std::string_view snowman =
    "@234 E 0 31 26 3 sky; @12 |l 13 8 24 0 2 brown; @3 |l 13 14 24 22 2 brown; @4 |l 16 30 26 29 2 brown;"
    "@1 o 0 16 18 16 white; @2 o 0 18 19 14 white; @3 o 0 21 20 11 white; @4 e 0 27 21 6 ice; @12 e 0 15 1.6 1.6 coal; @123 e 0 23 1.6 1.6 coal;"
    "@1 i 0 -9 christmas2021_head_1; @2 i 0 -6 christmas2021_head_2; @3 i 1 1 christmas2021_head_3; @4 i 2 13 christmas2021_head_4";
constexpr std::string_view snowmanHead =
    "e 0 -2 16 15 red; |&E 8 -13 1.4 1.4 white; |&E 14 -4 1.2 1.2 white; o 0 1 12 10 white; @1 f 0 0 5 cute; @2 f 0 0 5 happy; @3 f 0 0 5 sad;"
    "@4 f 0 0 5 asleep; P orange 1 1 1 4 -7 3; |p red 0 12 8 11 6 18; @34 e 13 4 1.6 2.6 sky";

constexpr std::string_view lollipop =
    "l 0 4 0 16 2.4 cream; e 0 -3 10 10 white; &A 0 -3 7 20 290 3 red; &A 0 -3 2.4 200 470 2.4 green; |p green 0 9 6 6 6 12";

// Three blows of a hammer in a cloud of dust.
constexpr std::string_view hammering =
    "@1357 |e 20 6 20 17 cream; @1357 e 0 -12 22 18 white; @1357 e 2 18 20 15 white; @2468 |e 22 -6 19 18 white; @2468 |e 14 16 20 16 cream;"
    "@2468 e 0 -4 20 20 white; @135 l 34 -8 30 -38 4 wood; @135 l 20 -39 40 -41 11 steel; @246 l 34 -8 6 -20 4 wood; @246 l 8 -29 0 -11 11 steel;"
    "@246 s -16 -26 7 yellow; @37 s -40 -20 5 yellow; @48 s 44 20 5 gold; @9 |t 30 -20 10; @9 |t 20 24 7; @9 t 0 0 16";

constexpr std::string_view curseLifts =
    "@1 t 0 -4 16; @1 |s 20 14 4 yellow; @2 e 0 -10 15 14 white; @2 |e 12 10 14 13 ice; @2 |s 24 -16 5 yellow;"
    "@34 |e 15 -16 15 14 ice; @34 e 0 -24 15 13 white; @34 |e 16 14 16 15 white; @34 e 0 0 20 19 white;"
    "@3 s 0 -2 9 yellow; @4 s 0 -2 16 yellow; @34 |t 26 -36 7; @4 |s 27 28 5 pink;"
    "@5 |e 20 -20 11 10 white; @5 |e 21 16 11 10 ice; @5 s 0 -2 26 yellow; @5 s 0 -2 14 white;"
    "@6 s 0 -2 32 yellow; @6 s 0 -2 22 white; @6 |s 26 -32 5 pink; @6 |t 28 28 6; @56 t 0 -46 9";

// clang-format on

// A thing is its body in some colours, with what mends or spoils it.
Image paintThing(std::string_view body, std::string_view state, std::string_view colors, art::Size size,
                 int frame)
{
    const std::string recipe = std::string(body).append(state);
    return art::pictureOf({.recipe = recipe, .colors = colors, .size = size}, frame).image;
}

constexpr ArtRow repaired(std::string_view name, Image (*paint)(int))
{
    return {.name = name, .paint = paint, .outline = false, .frames = 4, .seconds = 0.6f};
}

constexpr ArtRow repaired(std::string_view name, std::string_view recipe, art::Size size)
{
    return {.name = name, .recipe = recipe, .size = size, .frames = 4, .seconds = 0.6f};
}

constexpr ArtRow melted(std::string_view name, std::string_view from)
{
    return {.name = name, .from = from, .motion = art::Breathe};
}

// clang-format off
constexpr art::Size fireplaceRoom{104, 104}, treeRoom{92, 144}, clockRoom{42, 124}, deerRoom{52, 64}, chairRoom{68, 72}, socksRoom{96, 44},
    tableRoom{88, 72}, windowRoom{90, 84};

constexpr ArtRow pictureRows[] = {
    {.name = "christmas2021_red_sock", .recipe = sock, .colors = "red"},
    {.name = "christmas2021_green_sock", .recipe = sock, .colors = "lime"},
    {.name = "christmas2021_blue_sock", .recipe = sock, .colors = "blue"},
    {.name = "christmas2021_head", .recipe = snowmanHead, .frames = 4},
    {.name = "christmas2021_snowman", .recipe = snowman, .size = {58, 72}, .frames = 4},
    {.name = "christmas2021_girl", .person = "as=matchgirl face=happy"},

    {.name = "ui_event_christmas2021_wall", .recipe = wall, .size = {58, 230}, .outline = false},
    {.name = "ui_event_christmas2021_rug", .recipe = "E 0 0 74 13 crimson; E 0 0 68 10 gold; E 0 0 65 9 red; |E 30 0 8 3 crimson; E 0 0 12 4 cream"},
    repaired("ui_event_christmas2021_bg_fireplace", [](int frame) { return paintThing(fireplace, fire, "crimson,wood", fireplaceRoom, frame); }),
    repaired("ui_event_christmas2021_bg_clock", [](int frame) { return paintThing(clock, ticking, "brown,cream", clockRoom, frame); }),
    repaired("ui_event_christmas2021_bg_chair", [](int frame) { return paintThing(chair, napping, "red", chairRoom, frame); }),
    repaired("ui_event_christmas2021_bg_window", [](int frame) { return paintThing(window, snowyNight, "cream", windowRoom, frame); }),
    repaired("ui_event_christmas2021_bg_tree", tree, treeRoom),
    repaired("ui_event_christmas2021_bg_deer", deer, deerRoom),
    repaired("ui_event_christmas2021_bg_socks", socks, socksRoom),
    repaired("ui_event_christmas2021_bg_table", table, tableRoom),
    {.name = "ui_event_christmas2021_bg_fireplace_off", .paint = [](int) { return paintThing(fireplace, coldHearth, "stone,grey", fireplaceRoom, 0); }},
    {.name = "ui_event_christmas2021_bg_clock_off", .paint = [](int) { return paintThing(clock, stopped, "stone,silver", clockRoom, 0); }},
    {.name = "ui_event_christmas2021_bg_chair_off", .paint = [](int) { return paintThing(chair, torn, "grey", chairRoom, 0); }},
    {.name = "ui_event_christmas2021_bg_window_off", .paint = [](int) { return paintThing(window, boarded, "stone", windowRoom, 0); }},
    {.name = "ui_event_christmas2021_bg_tree_off", .recipe = bareTree, .size = treeRoom},
    {.name = "ui_event_christmas2021_bg_deer_off", .recipe = brokenDeer, .size = deerRoom},
    {.name = "ui_event_christmas2021_bg_socks_off", .recipe = oldSocks, .size = socksRoom},
    {.name = "ui_event_christmas2021_bg_table_off", .recipe = brokenTable, .size = tableRoom},

    melted("ui_event_christmas2021_snowman1", "christmas2021_snowman_1"),
    melted("ui_event_christmas2021_snowman2", "christmas2021_snowman_2"),
    melted("ui_event_christmas2021_snowman3", "christmas2021_snowman_3"),
    melted("ui_event_christmas2021_snowman4", "christmas2021_snowman_4"),
    {.name = "ui_event_christmas2021_snowman5", .from = "christmas2021_girl", .motion = art::Breathe, .units = 4.5f},

    {.name = "ui_event_christmas2021_select",
     .recipe = "@13 a 0 0 19 0 360 3 yellow; @2 a 0 0 21 0 360 3 yellow; @4 a 0 0 17 0 360 3 gold; E 0 0 15 15 cream; l 8 9 -3 -3 3.4 wood; l -9 0 0 -9 7 steel",
     .zoom = 0.75f, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_christmas2021_effect", .recipe = hammering, .size = {110, 104}, .frames = 9, .seconds = 1.65f, .repeat = art::Once},
    {.name = "ui_event_christmas2021_effect_complete", .recipe = curseLifts, .size = {92, 116}, .outline = false, .frames = 6, .seconds = 1.2f,
     .repeat = art::Once},
    {.name = "ui_event_christmas2021_button_reward",
     .recipe = "p white -5 14 5 14 0 23; o 0 0 21 18 white; |e 5 -11 5 3 red; r -10 -3 20 14 gold; &R -2 -3 4 14 red; b -12 -8 24 6 gold; &R -2 -8 4 6 red",
     .motion = art::Bob, .seconds = 0.6f},
    {.name = "ui_event_christmas2021_bg_complete",
     .recipe = "|L 29 -6 14 0 5 green; L -14 0 14 0 5 green; @12 |E 15 4 2.4 3 yellow+; @34 |E 15 4 2.4 3 red; @12 E 0 5 2.4 3 pink; @34 E 0 5 2.4 3 yellow+;"
               "@1 t 15 4 4; @3 t 0 5 4", .size = {58, 22}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_christmas2021_wreath",
     .recipe = "|l 20 0 54 8 8 forest; |l 54 8 90 -6 8 forest; |e 40 8 3 3 red; |e 58 10 3 3 gold; |e 76 3 3 3 red; |s 91 -7 7 yellow; a 0 0 19 0 360 11 green;"
               "|E 17 -9 2.4 2.4 red; |E 18 8 2.4 2.4 gold; E 0 -19 2.4 2.4 white; |p red 0 17 13 10 13 25; e 0 17 3.4 3.4 crimson; e 0 -2 5 6 gold",
     .motion = art::Glint},
    {.name = "menu_christmas2021", .recipe = lollipop, .zoom = 0.92f},
    {.name = "icon_christmas2021_lollipop", .recipe = lollipop, .zoom = 0.62f},
    {.name = "event_christmas2021_item", .as = art::StairItem, .recipe = lollipop},
};

constexpr SoundRow soundRows[] = {
    {"sound_christmas2021_repair", "wood 0.18 0.08 320; wood 0.55 0.08 360; wood 0.92 0.08 400; bell 1.35 0.15 g6; bell 1.45 0.4 c7"},
    {"sound_christmas2021_complete", "sine 0 0.7 c5 2 0.5 0.4; bell 0.5 0.2 e6; bell 0.65 0.2 g6; bell 0.8 0.2 c7; bell 0.95 0.7 e7"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
