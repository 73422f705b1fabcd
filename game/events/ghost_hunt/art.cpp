#include "game/events/ghost_hunt/art.h"

namespace ghost_hunt {
namespace {

// clang-format off

// --- The three haunts, for a picture of this width whose ground lies at this height

template <int width, int ground> art::Landscape graves()
{
    using namespace art::shape;
    return {.sky = {0x6c88a8, 0x48588c, 0x303468, 0x1c1c44},
            .ground = {{moon, width * 2 / 3, ground * 3 / 2 + 36, 20, 0xf4f4dc, 0xffffff, 10}, {hills, 0, ground + 34, 24, 0x384870, 0x384870, 70},
                       {bareTree, width / 7, ground, 90, 0x202444, 0x202444, 10}, {bareTree, width * 6 / 7, ground, 76, 0x202444, 0x202444, 10},
                       {meadow, 0, ground, 0, 0x34505c, 0x7cc8e0, 0}, {tomb, 22, ground - 6, 20, 0x7880a0, 0x586080, 30, 54}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

template <int width, int ground> art::Landscape market()
{
    using namespace art::shape;
    return {.sky = {0xa86c8c, 0x6c4884, 0x40306c, 0x241c4c},
            .ground = {{crescent, width * 2 / 3, ground * 3 / 2 + 40, 16, 0xffe9a8, 0xffffff, 10}, {peaks, 0, ground + 40, 40, 0x483870, 0x483870, 70},
                       {pagoda, width / 4, ground + 20, 120, 0x584878, 0x302850, 70}, {bats, width * 3 / 4, ground + 100, 14, 0x241c40, 0x241c40, 20},
                       {tiledHouse, width / 6, ground, 90, 0x84748c, 0x383458, 30}, {tiledHouse, width * 5 / 6, ground, 80, 0x7c6c88, 0x383458, 30},
                       {paving, 0, ground, 0, 0x504868, 0x403858, 0}, {lantern, 30, ground + 62, 10, 0x7cc8e0, 0xe8f8ff, 10, 48},
                       {pot, width / 14, ground - 8, 18, 0x6c4838, 0x8c6448, 10}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

template <int width, int ground> art::Landscape grove()
{
    using namespace art::shape;
    return {.sky = {0x78b0a0, 0x407880, 0x284860, 0x182840},
            .ground = {{moon, width / 2, ground * 3 / 2 + 20, 30, 0xe8f8d8, 0xffffff, 30}, {bamboo, 10, ground, 130, 0x306060, 0x306060, 90, 38},
                       {meadow, 0, ground, 0, 0x2c4c48, 0xb0e890, 0}, {bamboo, width / 7, ground - 8, 160, 0x386c50, 0x488858, 10},
                       {bamboo, width * 6 / 7, ground - 8, 150, 0x386c50, 0x488858, 10}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xe0ffb0, 0xcfe4ff, 10}}};
}

// --- What stands in each of them: a stone floor for the ghost, between lanterns. The battle is fought from a porch.

constexpr std::string_view stoneLantern =
    "b -11 20 22 6 stone; r -4 2 8 19 stone; b -10 -1 20 4 stone; r -8 -14 16 13 stone; R -5 -12 10 10 sky; E 0 -6 2.4 3.4 white;"
    "p navy -15 -13 -4 -22 4 -22 15 -13; e 0 -24 3 3 stone; E -7 21 4 1.4 moss; E 2 9 2 3 moss";
constexpr std::string_view stoneFloor =
    "e 0 5 66 17 coal; e 0 0 66 17 stone; E 0 0 58 13.6 stone-; |L 22 13 26 17 1 coal; |L 48 8 55 10 1 coal; |L 58 -1 65 -1 1 coal;"
    "|L 44 -9 49 -11 1 coal; E -50 9 7 2 moss; E 36 14 5 1.4 moss";
constexpr std::string_view reeds = "p forest -12 14 -15 -6 -7 14; p forest 5 14 15 -8 11 14; p moss -7 14 -5 -14 0 14; p moss 0 14 6 -10 6 14";
constexpr std::string_view clearing =
    "i 0 61 shinbi2023_floor; |i 84 34 shinbi2023_lantern; |i 96 70 shinbi2023_reeds";
constexpr std::string_view porch =
    "|E 96 18 70 5 navy; |E 120 28 60 4 navy; i 0 51 shinbi2023_floor; |i 100 22 shinbi2023_lantern; |i 146 40 shinbi2023_reeds;"
    "E -4 82 15 5 coal; E -4 80 15 5 stone-; E 8 98 19 6 coal; E 8 96 19 6 stone-; |E 62 92 5 2 stone-; |E 84 76 3 1.4 stone-;"
    "|i 104 96 shinbi2023_reeds; |i 128 100 shinbi2023_reeds; |i 72 104 shinbi2023_reeds;"
    "R -160 110 320 160 brown-; R -160 110 320 2 ink; R -160 112 320 2 wood; R -160 126 320 1 brown=; R -160 143 320 1 brown=;"
    "R -160 210 320 1 brown=; R -160 236 320 1 brown=; |R 64 114 1 12 brown=; |R 96 127 1 16 brown=;"
    "R -160 145 320 64 crimson=; R -160 145 320 1 gold-; R -160 208 320 1 gold-; |i 88 122 shinbi2023_candles";

// --- The ghosts

constexpr std::string_view coldLantern =
    "p sky -13 -8 -17 -24 -8 -18 -2 -35 5 -21 14 -29 13 -8; &P ice -7 -10 -2 -25 3 -15 8 -18 7 -10;"
    "|l 14 2 21 -4 3 ice; l 0 18 0 24 2 red; o 0 2 16 15 cream; &R -16 -7 32 1 khaki; &R -16 11 32 1 khaki;"
    "b -9 -15 18 4 navy; b -9 15 18 4 navy; f 0 -1 6 evil; l 1 7 -1 15 5 pink; L 1 8 0 13 1 pink=";
constexpr std::string_view inkBlot =
    "b -24 16 48 8 stone; e 0 16 21 4 raven; |l 13 4 23 -6 6 raven; |e 24 2 2 3 raven; o 0 -2 17 20 raven; *;"
    "l 3 -20 8 -28 5 raven; l -26 6 -21 -26 2.4 wood; p cream -25 -25 -20 -36 -17 -24; &R -26 -37 10 7 ink;"
    "|E 7 -6 4.5 5 white; E -8 -5 2 2.6 red; E 6 -5 2 2.6 red; E 0 6 8 4 crimson; |P white 1 2 6 3 4 7";
constexpr std::string_view wolf =
    "p ice 14 6 22 -2 20 -12 24 -9 26 -22 33 -8 32 4 20 14; &P white 24 0 27 -12 30 -2 24 8; l 15 12 18 22 6 blue; l 0 12 1 22 6 blue; o 7 8 15 10 blue;"
    "&P navy 4 -3 9 -3 6 7; &P navy 11 -3 16 -3 13 7; &E 6 18 11 3 ice; l -8 10 -10 22 6 blue; e -11 23 4 2.4 white; e 0 23 4 2.4 white; e 17 23 4 2.4 white;"
    "p white -19 -2 2 -4 4 8 -2 7 -6 16 -11 8 -17 10; p blue -21 -14 -20 -28 -11 -18; p blue -7 -18 2 -28 2 -12;"
    "P ice -19 -17 -19 -24 -14 -18; P ice -4 -18 0 -24 0 -16; o -10 -9 13 11 blue;"
    "o -15 -3 8 5 white; E -19 -6 2.4 1.6 ink; R -20 0 11 1 ink; P white -13 1 -10 1 -11 5;"
    "P yellow -20 -14 -13 -11 -19 -9; P yellow -2 -14 -9 -11 -3 -9; E -17 -11 0.8 1.4 ink; E -6 -11 0.8 1.4 ink; E -11 -16 1.6 2 gold";
constexpr std::string_view mask =
    "|L 21 -34 22 2 0.5 silver; L 0 -36 0 -26 0.5 silver; p teal -10 4 10 4 17 27 8 22 2 28 -5 22 -16 27; &L -7 6 5 20 2 white; &L 7 6 -1 13 2 white;"
    "|l 10 9 22 3 6 teal; &R 17 -4 2 18 yellow; &R 19 -4 2 18 pink; |e 25 1 3 3 white; |l 13 -19 19 -8 1.6 red; |e 19 -6 2 3 red;"
    "o 0 -9 15 18 white; &E 0 -27 17 8 navy; &R -15 -20 30 1 gold; |A 7 -9 3.4 280 440 1.4 ink; |L 3 -16 10 -17 1 teal; |E 10 -3 2.4 2.4 pink;"
    "E 0 -16 1.6 1.6 red; L 0 -8 -1 -4 0.8 steel; A 0 -5 8 120 240 1.2 ink; L 6 -21 9 -15 0.5 grey; P white 2 3 5 2 4 6";
constexpr std::string_view puppeteer =
    "p purple -9 -10 9 -10 16 26 8 22 0 27 -8 22 -16 26; &R -2 -10 4 40 gold; |l 8 -6 22 -14 6 purple; |l 18 -18 30 -16 2 wood;"
    "|L 20 -16 21 8 0.8 silver; |L 29 -16 27 8 0.8 silver; |p red 24 8 30 20 18 20; |e 24 7 4 4 cream; |E 22.6 7 0.7 0.9 ink; |E 25.4 7 0.7 0.9 ink;"
    "|e 23 -15 3 3 pale; o 0 -17 10 10 pale; f 0 -17 4 evil; e 0 -26 15 3 black; b -7 -37 14 11 black; &R -7 -30 14 2 magenta";

// --- Talismans and souls

constexpr std::string_view talisman =
    "b -7 -12 14 24 a; &R -5 -10 10 1 b; &R -5 9 10 1 b; A 0 -4 3 0 360 1.2 b; R -0.5 -1 1.4 8 b; R -3 2 7 1 b; L -3 7 0 4 1 b; L 3 7 0 4 1 b";
constexpr std::string_view talismanButton = "b -22 -28 44 56 a; &R -20 -26 40 2 b; &R -20 25 40 2 b; |&R 19 -26 1 52 b";
constexpr std::string_view soulFlame =
    "@1 p ice -18 0 -16 -16 -8 -12 0 -29 7 -14 15 -19 18 0; @2 p ice -18 0 -14 -20 -6 -14 4 -28 9 -13 17 -15 18 0;"
    "@3 p ice -18 0 -17 -14 -10 -13 -4 -28 5 -15 13 -22 18 0; E 0 4 19 19 ice";
constexpr std::string_view burst =
    "@1 s 0 0 16 white; @2 s 0 0 28 yellow; @2 s 0 0 15 white; @3 A 0 0 30 0 360 4 yellow; @3 t 0 0 14;"
    "@4 A 0 0 38 0 360 2 orange; @4 |t 26 -26 7; @4 |t 30 22 6; @5 |t 34 -34 5; @5 |t 40 28 4";
constexpr std::string_view smoke =
    "@1 e 0 0 26 26 white; @2 |e 20 12 20 18 lilac; @2 e 0 -10 30 28 white; @3 |e 32 14 16 14 lilac; @3 |e 18 -24 18 17 white;"
    "@4 |e 42 8 10 9 lilac; @4 |e 26 -38 11 10 white; @4 t 0 -10 14; @5 |e 30 -48 5 5 white; @5 t 0 -34 11; @6 t 0 -54 7";
constexpr std::string_view shelves =
    "R -90 -50 180 100 purple-; |R 14 -50 2 90 purple=; |R 44 -50 2 90 purple=; |R 74 -50 2 90 purple=;"
    "|P purple 58 -44 36 30 80 30; P purple 0 -44 -22 30 22 30; r -92 34 184 18 wood; R -90 41 180 1 wood=; |R 30 42 1 8 wood=;"
    "|b 40 26 36 10 gold; b -18 26 36 10 gold; |R 51 29 14 4 cream; R -7 29 14 4 cream;"
    "i -58 2 shinbi2023_toy_lantern; i 0 2 shinbi2023_toy_wolf; i 58 1 shinbi2023_toy_mask;"
    "|b 23 24 12 11 red; |R 28 24 2 11 yellow; |e 10 -48 10 11 red; |e 30 -48 10 11 cream; |e 50 -48 10 11 red; |e 70 -48 10 11 cream;"
    "|e 90 -48 10 11 red; @1 t -30 -20 5; @2 t 30 -24 5; @1 t 82 -10 3; @2 t -82 -16 3";

constexpr ArtRow pictureRows[] = {
    {.name = "shinbi2023_lantern", .recipe = stoneLantern},
    {.name = "shinbi2023_floor", .recipe = stoneFloor},
    {.name = "shinbi2023_reeds", .recipe = reeds},
    {.name = "shinbi2023_candles",
     .recipe = "e 0 10 14 4 gold; r -8 -5 6 15 cream; r 2 1 6 10 cream; e -5 -9 2.4 4 orange; E -5 -8 1 2 yellow; e 5 -3 2.4 4 orange; E 5 -2 1 2 yellow"},
    {.name = "ui_event_shinbi2023_scene_tomb", .landscape = graves<206, 56>, .recipe = clearing, .size = {206, 180}, .corners = 5},
    {.name = "ui_event_shinbi2023_scene_town", .landscape = market<206, 56>, .recipe = clearing, .size = {206, 180}, .corners = 5},
    {.name = "ui_event_shinbi2023_scene_bamboo", .landscape = grove<206, 56>, .recipe = clearing, .size = {206, 180}, .corners = 5},
    {.name = "ui_event_shinbi2023_bg_tomb", .landscape = graves<320, 256>, .recipe = porch, .size = {320, 540}, .outline = false},
    {.name = "ui_event_shinbi2023_bg_town", .landscape = market<320, 256>, .recipe = porch, .size = {320, 540}, .outline = false},
    {.name = "ui_event_shinbi2023_bg_bamboo", .landscape = grove<320, 256>, .recipe = porch, .size = {320, 540}, .outline = false},
    {.name = "ui_event_shinbi2023_result", .landscape = market<180, 18>, .size = {180, 100}, .corners = 5},
    {.name = "ui_event_shinbi2023_circle",
     .recipe = "@1 E 0 0 50 11 sky; @2 E 0 0 50 11 ice; E 0 0 48 9.6 clear; E 0 0 38 7 navy-; |R 42 -1 3 2 yellow; |R 22 7 3 1 yellow; |R 22 -8 3 1 yellow",
     .outline = false, .frames = 2, .seconds = 0.8f},
    {.name = "ui_event_shinbi2023_battle_title", .recipe = "b -58 -10 116 20 cream; |b 56 -13 6 26 crimson; |r 57 -15 4 2 gold; |r 57 13 4 2 gold"},

    {.name = "ui_event_shinbi2023_battle_monster_shinbi", .as = art::Creature, .person = "as=shinbi", .motion = art::Bob, .units = 6},
    {.name = "ui_event_shinbi2023_battle_monster_geusonsaee", .as = art::Creature, .person = "as=geusonsaee", .motion = art::Bob, .units = 6},
    {.name = "ui_event_shinbi2023_battle_monster_hyeongwi", .as = art::Creature, .person = "as=hyeongwi", .units = 6},
    {.name = "ui_event_shinbi2023_battle_monster_dokkaebibul", .as = art::Creature, .recipe = coldLantern, .zoom = 1.7f, .motion = art::Bob},
    {.name = "ui_event_shinbi2023_battle_monster_heukjingwi", .as = art::Creature, .recipe = inkBlot, .zoom = 1.7f},
    {.name = "ui_event_shinbi2023_battle_monster_hyeonrang", .as = art::Creature, .recipe = wolf, .zoom = 1.8f},
    {.name = "ui_event_shinbi2023_battle_monster_joseongakgwi", .as = art::Creature, .recipe = mask, .zoom = 1.7f, .motion = art::Bob},
    {.name = "ui_event_shinbi2023_battle_monster_inhyeongsulsah", .as = art::Creature, .recipe = puppeteer, .zoom = 1.7f, .motion = art::Bob},

    // The battle. Each soul has a colour of its own, so that it is known at a glance.
    {.name = "ui_event_shinbi2023_battle_soul_icon_cloud", .recipe = "e 0 0 16 16 blue; |e 7 3 5 4 white; e 0 -1 7 7 white; A 0 0 3 200 480 1 sky"},
    {.name = "ui_event_shinbi2023_battle_soul_icon_dokkaebi",
     .recipe = "e 0 0 16 16 forest; |p yellow 3 -6 9 -13 9 -3; o 0 2 10 9 lime; f 0 1 4 angry"},
    {.name = "ui_event_shinbi2023_battle_soul_icon_fox",
     .recipe = "e 0 0 16 16 orange; p white -9 -12 -3 -5 3 -5 9 -12 11 3 0 12 -11 3; |L 3 2 7 -1 1.4 red; E 0 9 1.6 1.4 ink"},
    {.name = "ui_event_shinbi2023_battle_soul_icon_reaper",
     .recipe = "e 0 0 16 16 purple; o 0 5 7 7 white; e 0 -3 13 2.6 black; b -5 -12 10 9 black; |E 3 4 1.5 2 ink; R -1 8 3 1 ink"},
    {.name = "ui_event_shinbi2023_battle_soul_icon_taegeuk",
     .recipe = "e 0 0 16 16 red; e 0 0 12 12 yellow; &R 0 -13 13 26 crimson; &E 0 -6 6 6 yellow; &E 0 6 6 6 crimson; E 0 -6 2 2 crimson; E 0 6 2 2 yellow"},
    {.name = "ui_event_shinbi2023_battle_soul", .recipe = soulFlame, .size = {44, 62}, .frames = 3, .seconds = 0.45f},
    {.name = "ui_event_shinbi2023_battle_soul_on", .recipe = "@1 A 0 0 20 0 360 4 white; @2 A 0 0 24 0 360 2 white; @3 |t 20 -18 4; @4 |t 23 -22 2",
     .size = {60, 60}, .outline = false, .frames = 4, .seconds = 0.6f, .repeat = art::Once},
    {.name = "ui_event_shinbi2023_battle_soul_off", .recipe = burst, .zoom = 0.6f, .size = {64, 64}, .outline = false, .frames = 5, .seconds = 0.6f, .repeat = art::Once},
    {.name = "ui_event_shinbi2023_battle_button", .recipe = talismanButton, .colors = "yellow,red"},
    {.name = "ui_event_shinbi2023_battle_button_on", .recipe = talismanButton, .colors = "white,gold"},
    {.name = "ui_event_shinbi2023_battle_button_fail", .recipe = talismanButton, .colors = "grey,crimson"},
    {.name = "ui_event_shinbi2023_battle_attack", .recipe = talisman, .colors = "yellow,red", .zoom = 2},
    {.name = "ui_event_shinbi2023_button_talisman_attack", .from = "ui_event_shinbi2023_battle_attack", .motion = art::Burst, .seconds = 0.5f},
    {.name = "ui_event_shinbi2023_battle_attack_hit", .recipe = burst, .size = {100, 100}, .outline = false, .frames = 5, .seconds = 0.7f, .repeat = art::Once},
    {.name = "ui_event_shinbi2023_battle_attack_damage", .recipe = "p red 6 -36 -26 30 -12 4; p red 22 -32 -12 36 4 6; p red 36 -24 6 36 20 10",
     .motion = art::Burst, .seconds = 0.5f},
    {.name = "ui_event_shinbi2023_battle_monster_effect", .recipe = smoke, .size = {120, 130}, .frames = 6, .seconds = 0.9f, .repeat = art::Once},
    {.name = "ui_event_shinbi2023_battle_monster_count_idle", .recipe = "h 0 0 9 purple; *", .motion = art::Breathe, .seconds = 0.9f},
    {.name = "ui_event_shinbi2023_battle_monster_count_off", .recipe = "@1 h 0 0 11 white; @2 h 0 0 9 lilac; @3 h 0 0 7 coal",
     .size = {28, 28}, .frames = 3, .seconds = 0.75f, .repeat = art::Once},
    {.name = "ui_event_shinbi2023_battle_count", .recipe = "h 0 0 11 red; *", .motion = art::Glint},
    {.name = "ui_event_shinbi2023_battle_count_fail", .recipe = "@1 h 0 0 13 white; @2 h 0 0 11 pink; @3 h 0 0 9 coal",
     .size = {32, 32}, .frames = 3, .seconds = 0.75f, .repeat = art::Once},

    // The partner's pages
    {.name = "shinbi2023_toy_lantern", .recipe = coldLantern, .zoom = 0.8f},
    {.name = "shinbi2023_toy_wolf", .recipe = wolf, .zoom = 0.85f},
    {.name = "shinbi2023_toy_mask", .recipe = mask, .zoom = 0.8f},
    {.name = "ui_event_shinbi2023_toys", .recipe = shelves, .size = {180, 100}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_event_shinbi2023_coupon", .landscape = grove<180, 16>,
     .recipe = "b -50 -20 126 46 gold; b -46 -16 118 38 cream; &R -42 -12 110 1 red; &R -42 17 110 1 red; @1 i -62 0 shinbi2023_toy_lantern;"
               "@2 i -62 -2 shinbi2023_toy_lantern; @1 t 72 -22 6; @2 t 20 28 5", .size = {180, 100}, .corners = 5, .frames = 2, .seconds = 0.8f},

    // The run
    {.name = "event_shinbi2023_monster1", .as = art::StairItem, .recipe = talisman, .colors = "yellow,red", .stairOffset = -0.38f},
    {.name = "event_shinbi2023_monster2", .as = art::StairItem, .recipe = talisman, .colors = "sky,navy", .zoom = 1.15f, .stairOffset = -0.38f},
    {.name = "event_shinbi2023_monster3", .as = art::StairItem, .recipe = talisman, .colors = "crimson,yellow", .zoom = 1.3f, .stairOffset = -0.38f},
    {.name = "menu_shinbi2023", .recipe = talisman, .colors = "yellow,red"},
    {.name = "icon_shinbi2023_talisman", .recipe = talisman, .colors = "yellow,red", .zoom = 0.8f},
    {.name = "ui_event_shinbi2023_item_talisman", .recipe = talisman, .colors = "yellow,red", .zoom = 1.1f,
     .motion = art::Shake, .seconds = 0.4f, .repeat = art::Once},
};

constexpr SoundRow soundRows[] = {
    {"event/eventshinbi2023/sound_shinbi2023_talisman", "noise 0 0.1 1800 0.4; wood 0.09 0.08 220; bell 0.1 0.3 a5"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_start", "wood 0 0.12 110; wood 0.25 0.12 110; bell 0.5 0.7 a4"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_soul", "sine 0 0.3 440 1.8 0.6 0.1"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_talisman", "bell 0 0.16 e6; sine 0 0.1 900 1.8 0.4"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_attack", "noise 0 0.2 700 3"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_fail", "saw 0 0.25 180 0.6; noise 0 0.12 500 0.5"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_gameover", "triangle 0 0.25 e4; triangle 0.25 0.25 d4; triangle 0.5 0.6 a3"},
    {.name = "event/eventshinbi2023/sound_shinbi2023_battle_success", .like = "win"},
    {.name = "event/eventshinbi2023/sound_shinbi2023_battle_shinbi", .like = "character/shinbi"},
    {.name = "event/eventshinbi2023/sound_shinbi2023_battle_geusonsaee", .like = "character/geusonsaee"},
    {.name = "event/eventshinbi2023/sound_shinbi2023_battle_hyeongwi", .like = "character/hyeongwi"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_dokkaebibul", "noise 0 0.3 2400 0.3; sine 0 0.25 900 0.5"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_heukjingwi", "sine 0 0.12 160 2; sine 0.12 0.2 120 2.4"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_hyeonrang", "triangle 0 0.12 420 1.6; triangle 0.12 0.35 670 0.7"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_joseongakgwi", "wood 0 0.06 500; wood 0.08 0.06 420; wood 0.16 0.1 340"},
    {"event/eventshinbi2023/sound_shinbi2023_battle_inhyeongsulsah", "saw 0 0.3 660 0.5 0.5; bell 0.05 0.3 d5"},
    {"event_shinbi2023_get1", "bell 0 0.2 d6"},
    {"event_shinbi2023_get2", "bell 0 0.12 d6; bell 0.06 0.2 g6"},
    {"event_shinbi2023_get3", "bell 0 0.12 d6; bell 0.06 0.12 g6; bell 0.12 0.3 a6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
