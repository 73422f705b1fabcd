#pragma once
#include "game/art/feature_art.h"
#include "game/art/interface/brush.h"

namespace lobby {

inline Image paintDisc(int)
{
    Image disc(30, 30);
    art::fillDisc(disc, 15, 15, 15, {0x2a, 0x1b, 0x2e, 110});
    art::fillDisc(disc, 15, 15, 14, {0x47, 0x3a, 0x66, 110});
    return disc;
}

template <std::uint8_t alpha> Image paintBar(int)
{
    Image bar(24, 24);
    art::fillRounded(bar, 0, 0, 24, 24, 8, {0x2a, 0x1b, 0x2e, alpha});
    art::fillRounded(bar, 1, 1, 22, 22, 7, {0x6a, 0x5a, 0x8c, alpha});
    art::fillRounded(bar, 1, 2, 22, 21, 7, {0x3a, 0x2d, 0x56, alpha});
    return bar;
}

// The buttons of the menus, 26 pixels or so each.
// clang-format off
inline constexpr ArtRow pictureRows[] = {
    {.name = "menu_clear", .paint = [](int) { return Image(2, 2); }, .size = {2, 2}, .outline = false},
    {.name = "menu_disc", .paint = paintDisc, .outline = false},
    {.name = "menu_bar", .paint = paintBar<236>, .outline = false, .borders = {9, 9, 9, 9}},
    {.name = "menu_rail", .paint = paintBar<190>, .outline = false, .borders = {9, 9, 9, 9}},
    {.name = "badge_event", .recipe = "b -13 -4 24 9 purple;"
        "G -11 -2 www.w.w.www.w..w.www/w...w.w.w...ww.w..w./ww..w.w.ww..w.ww..w./w...w.w.w...w..w..w./www..w..www.w..w..w."},
    {.name = "menu_plus", .recipe = "e 0 0 4.4 4.4 green; R -2 0 5 1 white+; R 0 -2 1 5 white+"},
    {.name = "menu_twinkle", .recipe = "t -11 -9 4; t 12 3 3", .size = {34, 30}},

    {.name = "menu_characters", .recipe =
        "b 2 3 11 8 pink; e 7 -4 6.5 7 blond; E 7 -2 4.4 3.6 fair; G 5 -3 #..#/#..#;"
        "b -11 5 15 7 navy; P white -6 5 -2 5 -4 8; R -4 6 1 4 red;"
        "o -4 -3 8 7.5 brown; E -4 0 6.2 4.2 fair; G -7 -2 #.....#/#.....#/p.....p/..555..", .colors = "crimson"},
    {.name = "menu_pets", .recipe =
        "b -6 7 13 4 red; o 0 -1 9.5 8.5 khaki; &E 0 4 5 4 cream; &R -1 -9 3 10 cream; |e 10 -3 3 6.5 brown;"
        "G -5 -3 w#.......w#/##.......##/##.......##; G -1 1 ###/.#./#.#/.p./.p.; e 0 11 2 2 gold"},
    {.name = "menu_maps", .recipe =
        "p lime -12 -5 -4 -8 -4 8 -12 11; p sky -4 -8 4 -5 4 11 -4 8; p lime 4 -5 12 -8 12 8 4 11;"
        "G -9 3 ww..ww....../.....ww..ww./..........ww; p red 2 -4 10 -4 6 4; e 6 -7 5 5 red; E 6 -7 1.8 1.8 white"},
    {.name = "menu_missions", .recipe =
        "b -10 -10 21 23 wood; r -8 -7 17 18 cream; b -4 -12 9 5 silver;"
        "L -6 -2 -4 0 2 green; L -4 0 -1 -4 2 green; R 1 -2 6 2 steel; L -6 6 -4 8 2 green; L -4 8 -1 4 2 green; R 1 6 6 2 steel"},
    {.name = "menu_more", .recipe = "b -11 -11 11 11 cream; p orange 6 -13 13 -6 6 1 -1 -6; b -11 1 11 11 cream; b 1 1 11 11 cream"},
    {.name = "menu_modes", .recipe =
        "|o 8 4 4.6 6.5 white; b -12 -7 25 13 white; R -9 -2 7 3 coal; R -7 -4 3 7 coal;"
        "E 8 -3 1.7 1.7 red; E 5 1 1.7 1.7 blue; R -1 -11 2 4 coal"},
    {.name = "menu_online", .recipe =
        "l -10 -10 7 7 3.6 silver; l 3 9 9 3 2.6 gold; l 8 8 11 11 3 red;"
        "l 10 -10 -7 7 3.6 silver; l -3 9 -9 3 2.6 gold; l -8 8 -11 11 3 blue; t 0 -8 3"},

    {.name = "menu_shop", .recipe =
        "r -10 -3 21 14 cream; R 3 2 5 9 brown; r -8 2 9 6 sky; p red -10 -11 10 -11 13 -2 -13 -2;"
        "|&R 2 -11 3 11 white; |&R 8 -11 3 11 white; R -11 10 23 2 wood"},
    {.name = "menu_free", .recipe =
        "r -9 0 19 11 teal; b -11 -4 23 5 mint; R -2 -4 5 15 pink; |e 5 -8 4.4 3 pink; e 0 -6 2 2 magenta; t 10 -10 3"},
    {.name = "menu_attendance", .recipe =
        "b -11 -9 23 21 white; &R -11 -9 23 6 red; |b 4 -12 3 6 silver; L -5 4 -1 8 3 green; L -1 8 6 0 3 green"},
    {.name = "menu_pass", .recipe =
        "p purple -12 -5 8 -11 12 2 -9 8; b -12 -4 25 15 gold; |E 13 3 2.4 2.4 clear; R 6 -2 1 2 gold=; R 6 2 1 2 gold=;"
        "R 6 6 1 2 gold=; s -2 3 6 red"},
    {.name = "menu_titles", .recipe =
        "p gold -9 3 -11 -9 -5 -3 0 -11 5 -3 11 -9 9 3; E 0 -2 2 2 red; |p crimson 6 7 13 7 11 10 13 12 6 12;"
        "b -9 4 19 6 red; R -5 6 11 1 cream"},
    {.name = "menu_events", .recipe =
        "p yellow -11 12 -6 -4 5 7; &L -10 3 -3 11 2 magenta; &L -7 -2 3 8 2 magenta; s 7 -7 5 red; e -3 -9 2 2 sky;"
        "e 10 3 2 2 green; l 0 0 2 -2 2 pink"},
    {.name = "menu_news", .recipe =
        "l -5 4 -3 10 4 coal; b -12 -4 8 9 red; p white -5 -4 6 -10 6 10 -5 4; e 6 0 3 10 red; E 7 0 1.2 6 red=;"
        "L 11 -6 13 -8 1.6 yellow; L 11 0 13 0 1.6 yellow; L 11 6 13 8 1.6 yellow"},

    {.name = "menu_special", .recipe = "s 0 1 13.5 yellow; *; f 0 1 4 happy; t 10 -9 3"},
    {.name = "menu_today", .recipe =
        "l 0 -11 0 11 3 orange; l -11 0 11 0 3 orange; |l -8 -8 8 8 3 orange; e 0 0 8.5 8.5 yellow; f 0 0 4 cute"},
    {.name = "menu_adventure", .recipe =
        "l 10 -11 -7 8 3.6 silver; l -10 4 -3 11 2.6 gold; l -8 8 -11 11 3 brown;"
        "p gold -3 -4 4 -6 12 -4 11 6 4 12 -2 6; P blue -1 -3 4 -4 10 -3 9 5 4 9 0 5; S 4 2 3.6 white"},
    {.name = "menu_dungeon", .recipe =
        "|p cream 5 -6 12 -12 11 -2; o 0 2 10.5 9.5 crimson; f 0 1 5 evil; t -5 -3 1"},
    {.name = "menu_sets", .recipe =
        "o 0 -3 11.5 7 wood; r -11 -1 23 12 wood; |R 6 -8 3 19 gold; R -11 -1 23 2 gold-; b -3 -2 7 7 yellow; R 0 0 1 3 ink; t 10 -9 3"},
    {.name = "menu_starwar", .recipe =
        "e -1 -1 11 11 lilac; &E 5 -7 2.4 1.8 lilac-; &E -8 5 2 1.6 lilac-; *; f -2 -2 5 evil; s 8 7 6.5 yellow; t -10 -10 3"},
    {.name = "menu_arcade", .recipe =
        "e 0 9 13 3.4 sky; e 0 7 10 4 khaki; l -2 6 0 -6 3 wood; p green 0 -7 -5 -11 -11 -4 -5 -6; p green 0 -7 6 -12 11 -4 5 -6;"
        "e 0 -6 2 2 brown; b 3 1 8 6 gold; R 3 3 8 1 gold="},

    {.name = "menu_status", .recipe =
        "b -12 -9 25 19 white; &R -12 -9 25 4 blue; r -9 -3 9 10 sky; E -5 1 2.6 2.6 fair; R -8 4 7 3 navy; R 2 -2 8 2 steel; R 2 2 8 2 steel"},
    {.name = "menu_ranking", .recipe = "r -12 3 9 9 silver; r 4 6 9 6 orange; r -4 -1 9 13 gold; R 0 2 2 6 gold=; s 0 -7 6 yellow"},
    {.name = "menu_share", .recipe =
        "l -7 0 7 -7 3 white; l -7 0 7 7 3 white; e -7 0 5 5 sky; e 7 -7 4.6 4.6 green; e 7 7 4.6 4.6 pink"},
    {.name = "menu_settings", .recipe =
        "L 0 -9 0 9 5 silver-; L -9 0 9 0 5 silver-; |L -7 -7 7 7 5 silver-; e 0 0 8.5 8.5 silver; E 0 0 3.4 3.4 coal"},

    {.name = "menu_mask", .recipe =
        "p purple 8 -3 13 -8 13 2; o 0 1 10.5 10.5 fair; &R -11 -11 22 6 ginger; &R -11 -3 22 7 purple; |E 4 0 2.4 1.8 white;"
        "|R 3 0 2 2 ink; R -2 7 5 1 crimson"},
    {.name = "menu_gacha", .recipe =
        "e 0 -4 9.5 9 ice; E -4 -1 2.6 2.6 red; E 2 0 2.6 2.6 yellow; E 0 -5 2.6 2.6 green; E 5 -4 2.4 2.4 purple; b -4 -14 9 3 red;"
        "p red -7 4 7 4 9 12 -9 12; e -3 8 2.2 2.2 silver; R 2 7 4 4 ink"},
    {.name = "menu_room", .recipe =
        "r 5 -11 4 7 stone; r -9 -2 19 13 cream; p red -13 -1 0 -12 13 -1; b -6 3 6 8 wood; r 3 3 5 5 sky"},
    {.name = "menu_buttons", .recipe =
        "b -12 -11 16 16 sky; b -5 -5 18 17 orange; P white 4 -2 -1 4 9 4; R 2 4 5 4 white"},
    {.name = "menu_stairs", .recipe =
        "b -13 5 13 8 red; &R -13 5 13 3 cream; b -6 -3 13 8 sky; &R -6 -3 13 3 white; b 1 -11 13 8 wood; &R 1 -11 13 3 lime"},
    {.name = "menu_notice", .recipe =
        "|r 6 4 3 9 brown; b -12 -10 25 18 wood; r -9 -7 11 12 white; R -7 -3 7 1 steel; R -7 0 7 1 steel; r 4 -5 6 7 yellow; E -4 -7 1.4 1.4 red"},
    {.name = "menu_creators", .recipe =
        "e -6 -7 4.6 4.6 steel; e 3 -7 4.6 4.6 steel; E -6 -7 1.4 1.4 ink; E 3 -7 1.4 1.4 ink; p silver 6 4 13 -1 13 9; b -11 -2 19 13 purple; S -2 4 4.4 yellow"},
    {.name = "menu_world", .recipe = // it turns
        "e 0 0 12 12 blue; @1 &P green -11 -6 -3 -10 0 -6 -5 -1 -2 3 -4 10 -8 2;"
        "@1 &P green 4 -4 9 -8 12 -1 8 7 5 3; @2 &P green -5 -6 3 -10 6 -6 1 -1 4 3 2 10 -2 2;"
        "@2 &P green 10 -4 15 -8 18 -1 14 7 11 3; @2 &P green -14 -4 -9 -8 -6 -1 -10 7 -13 3;"
        "@3 &P green 1 -6 9 -10 12 -6 7 -1 10 3 8 10 4 2; @3 &P green -8 -4 -3 -8 0 -1 -4 7 -7 3;"
        "@4 &P green 7 -6 15 -10 18 -6 13 -1 16 3 14 10 10 2;"
        "@4 &P green -17 -6 -9 -10 -6 -6 -11 -1 -8 3 -10 10 -14 2; @4 &P green -2 -4 3 -8 6 -1 2 7 -1 3; *",
     .frames = 4, .seconds = 0.6f, .repeat = art::Loop},
    {.name = "menu_episodes", .recipe =
        "b -13 -6 27 17 crimson; |p cream 0 -6 5 -9 11 -8 11 7 5 6 0 9; R -9 -4 6 1 khaki; R -9 -1 6 1 khaki; R -9 2 6 1 khaki; S 6 -1 4 orange"},
    {.name = "menu_update", .recipe =
        "p orange -3 7 3 7 0 13; |p red 4 1 10 9 4 7; e 0 -2 6 11 white; &R -7 -13 15 6 red; e 0 -1 2.6 2.6 sky; t 10 -8 3"},
    {.name = "menu_goods", .recipe = "a 0 -5 5 270 450 2 brown; p pink -9 -5 9 -5 11 12 -11 12; h 0 3 5 white"},
    {.name = "ui_main_summer", .recipe =
        "@13 s -62 -32 15 orange; @24 s -62 -32 13 orange; e -62 -32 9 9 yellow; f -62 -32 4 happy;"
        "@13 e 62 24 8 8 white; @13 &R 59 15 6 18 red; @2 e 62 20 8 8 white; @2 &R 53 17 18 6 red; @4 e 62 27 9 7 white; @4 &R 53 24 18 6 red;"
        "@12 t -42 -40 3; @34 t 46 32 3",
     .size = {170, 104}, .frames = 4},
    {.name = "menu_monster", .recipe = "|p yellow 3 -7 8 -12 9 -4; o 0 2 12 9.5 purple; *; f 0 1 5 angry"},
};
inline constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}
