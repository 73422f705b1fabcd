#pragma once
#include "game/art/feature_art.h"

namespace adventure {

// clang-format off
namespace views {
using namespace art::shape;

inline art::Landscape forest()
{
    return {.sky = {0x88b8a0, 0x406880, 0x283058},
            .ground = {{moon, 150, 62, 11, 0xf4f4c8, 0xffffff, 0}, {fir, 6, 20, 46, 0x386070, 0x384868, 110, 24},
                       {cottage, 104, 22, 34, 0x8c7080, 0x5c4074, 10}, {bareTree, 16, 14, 70, 0x282c48, 0x282c48, 0, 176},
                       {meadow, 0, 22, 0, 0x407860, 0xc8f0a8, 0}, {mushroom, 46, 12, 16, 0xc070d8, 0xf0e0f8, 0, 112}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 20}, {bats, 0.6f, 0.9f, 30, 14, 0x181c38, 0xffffff, 0}}};
}

inline art::Landscape school()
{
    return {.sky = {0xf8b8b0, 0xa870c0, 0x403488},
            .ground = {{crescent, 38, 62, 11, 0xfff1cf, 0xffffff, 0}, {peaks, 0, 20, 30, 0x7858a8, 0xf0e0f8, 90},
                       {castle, 106, 20, 50, 0xd8c8e8, 0x5848b0, 0}, {meadow, 0, 22, 0, 0x5c8c88, 0xf8d0f0, 0},
                       {tree, 18, 14, 22, 0xf4a4d0, 0x84604c, 0, 174}},
            .strewn = {{stars, 0.5f, 1, 8, 8, 0xfff3c4, 0xf0d0ff, 0}}};
}

inline art::Landscape forestStall()
{
    return {.sky = {0xa8c8a0, 0x588080, 0x385070},
            .ground = {{fir, 4, 14, 54, 0x386070, 0x384868, 110, 26}, {tent, 36, 10, 62, 0xb85858, 0xf0dcb0, 10},
                       {meadow, 0, 16, 0, 0x508868, 0xc8f0a8, 0}, {mushroom, 196, 8, 22, 0xc070d8, 0xf0e0f8, 0}},
            .strewn = {{flakes, 0.3f, 1, 20, 20, 0xe8f8a8, 0xa8f0d0, 0}}};
}

inline art::Landscape schoolStall()
{
    return {.sky = {0xb898c4, 0x7860a8},
            .ground = {{shelf, 34, 50, 64, 0xa87c74, 0xffffff, 10}, {archWindow, 110, 54, 44, 0x806098, 0xb0dcf4, 10},
                       {shelf, 180, 50, 64, 0xa87c74, 0xffffff, 30}, {checker, 0, 16, 0, 0xd0b0c8, 0xa488b4, 0}}};
}
}

constexpr ArtRow lobbyPictures[] = {
    {.name = "ui_adventure_darkforest_title", .landscape = views::forest, .size = {226, 84}, .corners = 6},
    {.name = "ui_adventure_magic_title", .landscape = views::school, .size = {226, 84}, .corners = 6},
    {.name = "ui_adventure_shop_bg", .landscape = views::forestStall, .size = {204, 84}, .corners = 5},
    {.name = "ui_adventure_shop_magic_bg", .landscape = views::schoolStall, .size = {204, 84}, .corners = 5},

    {.name = "ui_adventure_shop_merchant",
     .recipe = "b 2 -26 26 44 wood; &R 2 -10 26 3 brown; l 4 -29 26 -29 8 red; &R 12 -34 3 10 cream; l 29 -14 29 -6 1 coal; b 25 -6 8 10 yellow;"
               "|b 2 25 10 6 brown; p forest -12 -4 12 -4 17 27 -17 27; &R -17 14 34 4 brown; R -3 14 5 4 gold; l -10 3 -21 8 7 forest; e -24 6 4 4 peach;"
               "i -25 -4 ui_adventure_diamond; o 0 -14 13 12 peach; p white -13 -10 13 -10 8 3 0 10 -8 3; e -2 -10 4 3 pink; |R 4 -16 2 3 ink; |L 3 -19 8 -18 2 white;"
               "p olive -11 -23 -5 -36 7 -35 12 -23; &R -12 -27 24 3 brown; e 0 -22 19 3.5 olive; l 7 -28 15 -39 3 red",
     .motion = art::Breathe, .seconds = 0.8f, .pivot = art::feet},
    {.name = "ui_adventure_shop_magic_merchant",
     .recipe = "l 12 22 25 16 4 coal; l 25 16 24 3 4 coal; |e 7 28 6 3 coal; p purple -11 -4 11 -4 17 27 -17 27; &R -17 22 34 2 gold; S 5 12 3 gold;"
               "l -10 3 -21 8 7 purple; e -24 6 4 4 coal; i -25 -4 ui_adventure_diamond; |p coal 6 -20 17 -30 15 -12; o 0 -12 15 12 coal;"
               "|E 6 -13 3.6 3.6 yellow; |R 5 -15 2 5 ink; P pink -2 -9 2 -9 0 -6; |L 9 -7 20 -8 1 white; |L 9 -5 19 -2 1 white; e 0 1 3 3 gold;"
               "p purple -9 -22 4 -42 10 -22; &R -9 -27 19 3 gold; e 0 -22 14 3 purple; s 5 -42 3 yellow",
     .motion = art::Breathe, .seconds = 0.6f, .pivot = art::feet},
    {.name = "ui_adventure_shop_effect", .recipe = "@12 t -16 -12 4; @23 t 16 -4 3; @34 t -15 10 3; @45 t 12 -15 4; @51 t 16 12 3",
     .size = {44, 40}, .outline = false, .frames = 5, .seconds = 0.75f, .repeat = art::Loop},

    {.name = "ui_adventure_level", .recipe = "p gold -15 -13 15 -13 15 5 0 16 -15 5; P blue -12 -10 12 -10 12 4 0 12 -12 4"},
    {.name = "ui_adventure_chest",
     .recipe = "b -11 -1 22 10 wood; o 0 -3 11 6 wood; &R -11 0 22 2 brown; |R 6 -8 2 17 gold; b -2 -2 5 6 gold; R 0 0 1 2 ink"},
    {.name = "ui_adventure_button_reward", .from = "ui_adventure_chest", .motion = art::Hop},
    {.name = "ui_adventure_button_reward_off", .from = "ui_adventure_chest", .grey = true},
    {.name = "ui_adventure_button_map",
     .recipe = "p cream -13 -8 -4 -10 4 -8 13 -10 13 8 4 10 -4 8 -13 10; &R -4 -10 8 20 khaki+; P forest -11 2 -8 -5 -5 2;"
               "R -7 5 2 1 brown; R -3 4 2 1 brown; R 1 2 2 1 brown; L 5 -5 10 0 1.6 red; L 5 0 10 -5 1.6 red"},
    {.name = "ui_adventure_button_shop", .recipe = "p wood -5 -10 5 -10 2 -5 -2 -5; e -1 2 11 8 wood; R -4 -6 7 2 red; i 4 3 ui_adventure_diamond"},
    {.name = "ui_adventure_button_mission",
     .recipe = "r -9 -9 18 18 cream; l -11 -9 11 -9 3 wood; l -11 9 11 9 3 wood; E 0 -1 4 3.5 purple; |L 3 -2 7 -5 1 ink; |L 3 0 7 2 1 ink; |R 1 -2 1 1 white; R -5 5 10 1 brown"},
    {.name = "ui_adventure_errand",
     .recipe = "e 0 1 9 8 peach; p white -9 3 9 3 0 12; e 0 3 2.4 2 pink; |R 3 -1 2 2 ink; p olive -7 -5 -3 -12 5 -11 8 -5; e 0 -4 12 2.4 olive; l 5 -7 10 -12 2 red"},
    {.name = "ui_adventure_button_dailymission", .from = "ui_adventure_errand", .motion = art::Sway, .seconds = 0.6f},
    {.name = "ui_adventure_button_dailymission_complete", .from = "ui_adventure_errand", .recipe = "l 1 5 5 9 3 lime; l 5 9 13 0 3 lime"},
    {.name = "ui_adventure_mission_reward_effect", .recipe = "i -10 3 ui_adventure_diamond; i 10 3 ui_adventure_diamond; i 0 -7 ui_adventure_diamond",
     .outline = false, .motion = art::Burst, .seconds = 0.75f},
    {.name = "ui_adventure_event_unlock",
     .recipe = "@1234 a 0 -10 12 270 90 5 silver; @1234 |l 12 -10 12 0 5 silver; @56789 a 24 -18 12 270 90 5 silver; @56789 l 12 -18 12 0 5 silver;"
               "@2 b -22 -2 40 30 gold; @3 b -18 -2 40 30 gold; @1456789 b -20 -2 40 30 gold; *; E 0 9 4 4 ink; R -2 10 4 10 ink;"
               "@567 |t 28 4 5; @789 |t 24 -26 4",
     .size = {84, 72}, .frames = 9, .seconds = 1.35f, .repeat = art::Once},

    {.name = "ui_adventure_guide_climb",
     .recipe = "b 6 14 22 12 stone; b -10 4 22 12 stone; b -26 -6 22 12 stone; i -14 -18 adventure_magic_monster_slime; i 14 0 adventure_darkforest_chicken"},
    {.name = "ui_adventure_guide_choose",
     .recipe = "l 0 -24 0 24 5 brown; e 0 25 14 3 green; p wood -24 -15 -17 -22 12 -22 12 -8 -17 -8; p khaki 24 2 17 -5 -12 -5 -12 9 17 9;"
               "S -3 -15 5 yellow; H 4 2 4 red"},
    {.name = "ui_adventure_guide_gain",
     .recipe = "b -19 -18 38 16 brown; i -9 -5 icon_coin; i 9 -6 icon_gem; i 0 -12 ui_adventure_diamond; b -21 0 42 22 wood; |R 11 0 3 22 gold;"
               "b -4 0 8 9 gold; |t 22 -20 4"},
};
// clang-format on

}
