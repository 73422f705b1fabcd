/*
 * Keeps one drawing for each weekly character's item, under the name weekly_ and the character.
 * art.cpp uses the table twice: it appends all rows to its own, so that an item can be had under
 * its full name, and paintWeeklyIcon() searches the rows for the recipe of the matching
 * ui_weekly_icon_ picture. The name is the only link between the two, so the part after weekly_
 * must be spelt the same in both. The search takes the first match, so names have to be unique,
 * while the order of the rows doesn't matter to it.
 */
#pragma once
#include "game/art/feature_art.h"

namespace missions {

// Makes a row from the two things that differ between items. Both are views and nothing is copied,
// so the text must outlive the row, as the string literals in the table do. Being constexpr, it
// lets the whole table be built at compile time, which art.cpp needs in order to join it to its
// own rows there. A new character takes one more call in the table and no count to change, since
// art.cpp asks std::size() for the length; its icon then works too, as weekly_ent already serves
// ui_weekly_icon_ent.
constexpr ArtRow weeklyItem(std::string_view name, std::string_view recipe)
{
    // The stair settings stand here once, so that a change moves all the items together and no row
    // can fall out of line. They count only for the picture under the weekly_ name: the icon
    // copies the recipe alone and sets a zoom of 2 itself, so a new offset here doesn't shift it.
    // The fields left out, such as size, corners and motion, keep the defaults of ArtRow.
    // Designated initialisers must follow the order in which ArtRow declares its fields, so a
    // further one has to go in at its own place.
    return {.name = name, .as = art::StairItem, .recipe = recipe, .stairOffset = -0.35f};
}

// What each weekly character has lost on the stairs.
// clang-format off
constexpr ArtRow weeklyItemRows[] = {
    weeklyItem("weekly_guanyu", "l -10 12 4 -3 3 green; p silver 1 -3 4 -11 13 -14 12 -5 6 2; &L 5 -10 12 -13 1 white; e 2 0 3 3 gold; l 3 3 4 8 2.4 red"),
    weeklyItem("weekly_zhangfei", "r -4 -11 8 6 brown; e 0 3 11 10 brown; *; e 0 -11 6 3 red; P red 0 -3 6 3 0 9 -6 3; R -1 1 2 4 gold"),
    weeklyItem("weekly_diaochan", "l 0 4 0 13 2.4 wood; e 0 -3 10 10 pink; &E 0 -3 7 7 white; H 0 -3 4 magenta; l 1 12 6 13 2 red"),
    weeklyItem("weekly_hermes", "p gold -2 -6 6 -6 7 10 -12 10 -11 5 -3 2; &R -12 8 20 2 brown; p white 3 0 6 -11 15 -13 12 -8 14 -6 10 -3 11 0; *"),
    weeklyItem("weekly_athena", "e 0 0 12 12 gold; e 0 0 9 9 blue; |E 3.4 -1 3.2 3.2 white; |E 3.4 -1 1.4 1.4 ink; P gold -2 2 2 2 0 6"),
    weeklyItem("weekly_hades", "p sky -9 2 -10 -9 -5 -5 0 -15 5 -5 10 -9 9 2; o 0 2 9 7 cream; r -5 7 10 5 cream; |E 4 2 2.4 2.6 ink; |R 1 9 1 3 ink"),
    weeklyItem("weekly_poseidon", "l 0 13 0 -9 3 gold; a 0 -6 8 90 270 3 gold; |p gold 5 -6 8 -13 11 -6; p gold -3 -8 0 -15 3 -8; e 0 2 3 3 sky"),
    weeklyItem("weekly_grimreaper", "l 7 -11 4 13 3 brown; p silver 8 -12 -3 -13 -10 -8 -14 1 -6 -5 7 -6; e 7 -9 3 3 purple"),
    weeklyItem("weekly_ghost", "p ice -8 2 -5 -7 4 -14 3 -6 9 2; e 0 4 9 8 ice; *; f 0 4 4 cute"),
    weeklyItem("weekly_puppet", "|L 9 -5 9 9 1 white; l -11 -9 11 -1 3.4 wood; l 11 -9 -11 -1 3.4 wood; |e 9 10 3 3 red; e 0 -5 2 2 gold"),
    weeklyItem("weekly_invisible", "o 0 -6 8 6 brown; &R -9 -4 18 2 ink; e 0 -1 13 2.6 brown; |o 5.5 7 4.4 3.4 navy; *; R -2 5 4 1 ink"),
    weeklyItem("weekly_weathermaster", "p yellow 0 1 -5 9 -1 9 -3 15 6 5 2 5 4 1; |e 7 -2 6 5 white; e 0 -5 8 7 white; f 0 -4 4 happy"),
    weeklyItem("weekly_psychokinesis", "l -7 12 -3 2 3 silver; l -3 2 2 -2 3 silver; e 5 -6 6 6 silver; *; A 0 0 13 270 330 1.6 magenta; A 0 0 13 100 160 1.6 magenta"),
    weeklyItem("weekly_archer", "e 0 0 12 12 blue; &E 0 0 8.5 8.5 red; &E 0 0 4.5 4.5 yellow; l 0 0 10 -10 2 wood; p white 8 -9 9 -14 11 -11 14 -9"),
    weeklyItem("weekly_gymnast", "l -11 12 -4 1 2 white; a 2 -4 8 230 480 3 magenta; a 4 -1 4 120 330 3 pink; t 10 9 3"),
    weeklyItem("weekly_swimmer", "a 0 1 10 270 450 2.6 orange; |o 6 3 6 5 blue; |E 6 3 4 3 ice; |R 4 1 2 1 white"),
    weeklyItem("weekly_medusa", "e 0 9 11 4 green; e 1 4 8 4 green; l 4 3 3 -6 5 green; L -6 -7 -12 -5 1.4 red; e -1 -8 7 5 lime; E -2 -9 1.4 1.6 ink"),
    weeklyItem("weekly_centaur", "a 0 -1 9 240 480 5 silver; |l 8 4 6 11 5 silver; |E 8 -3 1 1 ink; |E 7 6 1 1 ink; E 0 -10 1 1 ink"),
    weeklyItem("weekly_ent", "e 0 4 8 9 orange; *; o 0 -3 10 5 brown; l 0 -7 1 -11 2 brown; e 7 -11 5 3 green"),
    weeklyItem("weekly_skateboarder", "e -5 9 3.4 3.4 yellow; e 9 0 3.4 3.4 yellow; l -10 6 9 -7 7 red; &L -3 -3 2 3 3 white"),
    weeklyItem("weekly_cyclist", "L -9 0 9 0 1 silver; L 0 -9 0 9 1 silver; |L -7 -7 7 7 1 silver; a 0 0 10.5 0 360 3.4 coal; e 0 0 3 3 red"),
    weeklyItem("weekly_inline", "p teal -1 -11 9 -11 10 6 -12 6 -11 0 -2 -3; &R -2 -8 12 2 white; &R -2 -4 12 2 white; |e 8 9 3.4 3.4 yellow; e 0 9 3.4 3.4 yellow"),
    weeklyItem("weekly_groom", "|p crimson 1 0 13 -8 13 8; |&L 5 0 11 -3 1 pink; o 0 0 3.6 4.4 red; *"),
    weeklyItem("weekly_bride", "a 0 5 7.5 0 360 3.4 gold; p ice -7 -8 -4 -13 4 -13 7 -8 0 -1; *; t 10 -10 3"),
    weeklyItem("weekly_orc", "l 0 -12 0 13 3 brown; |p steel 2 -7 9 -12 13 -4 9 4 2 -1; e 0 -4 3 3 red"),
    weeklyItem("weekly_troll", "p silver 2 -9 1 -15 7 -11; p silver 9 -3 15 -2 11 -8; l -9 11 0 0 4 wood; l 0 0 5 -6 10 wood; E 4 -5 1.6 1.6 silver; E 0 0 1.4 1.4 silver"),
    weeklyItem("weekly_fairy", "l -9 12 1 -2 2.6 pink; s 3 -4 10 yellow; *; t -9 -6 3; t 9 9 3"),
    weeklyItem("weekly_tinwoodman", "h 0 0 12 red; *; &R -1 -8 1 20 crimson; |E 4 0 1 1 silver; |E 3 5 1 1 silver"),
    weeklyItem("weekly_dorothy", "r 6 2 4 9 crimson; p red 4 -8 11 -6 10 3 4 4 -2 11 -13 11 -12 6 -3 3; e -6 4 3 2 pink; t -6 -6 4"),
    weeklyItem("weekly_cowardlylion", "|p green 9 -13 3 -13 -2 -2 4 -2; e 0 4 9 9 gold; *; S 0 4 5 orange"),
    weeklyItem("weekly_holmes", "l 3 3 11 11 4 brown; e -3 -3 10 10 gold; e -3 -3 7 7 ice; &L -7 -3 -3 -7 2 white"),
    weeklyItem("weekly_lestrade", "a 0 -2 7 290 430 2 steel; |a 7 5 5 0 360 3 silver; |b 5 -3 5 4 steel"),
    weeklyItem("weekly_client", "b -12 -8 24 17 cream; |&L 12 -8 0 2 1 khaki; e 0 2 4 4 red; *"),
    weeklyItem("weekly_astaroth", "b -9 -11 19 23 purple; &R -9 -11 3 23 gold; &R -6 8 16 2 cream; E 2 -2 5 3.4 white; E 2 -2 2 3 red"),
    weeklyItem("weekly_devilking", "|p cream 6 0 13 -4 12 -13 8 -5; p crimson -10 9 -10 -3 -4 1 0 -9 4 1 10 -3 10 9; &R -10 6 20 3 gold; e 0 2 2.4 2.4 lime"),
    weeklyItem("weekly_abaddon", "l -2 -2 10 10 3.4 lava; l 6 6 2 10 3 lava; l 10 10 7 13 3 lava; o -5 -5 8 7 coal; E -8 -5 1.8 2 yellow; E -2 -5 1.8 2 yellow"),
    weeklyItem("weekly_zhugeliang", "l 0 5 0 13 3 wood; |l 1 4 9 -5 6 white; |l 1 3 5 -9 6 white; l 0 3 0 -11 6 white; e 0 4 4 3 teal"),
    weeklyItem("weekly_pangtong", "r -9 -8 18 16 cream; R -5 -5 1 10 ink; R -1 -5 1 7 ink; R 3 -5 1 9 ink; |l 10 -10 10 10 4 green; |e 10 -11 2 2 gold"),
    weeklyItem("weekly_simayi", "l -9 -12 -9 13 2.4 wood; p purple -8 -11 13 -9 8 -3 13 4 -8 3; E 0 -4 4 4 gold; e -9 -13 2.4 2.4 gold"),
    weeklyItem("weekly_alice", "a 0 -11 3 0 360 2 gold; e 0 2 11 11 gold; e 0 2 8 8 white; L 0 2 0 -4 1.4 ink; L 0 2 4 4 1.4 red"),
    weeklyItem("weekly_heartqueen", "l 0 0 0 13 2.4 green; |e 5 8 4 2.4 green; e 0 -4 9 8 red; &A 0 -4 5 20 300 1.2 crimson=; &A 0 -4 2 180 450 1 crimson=; *"),
    weeklyItem("weekly_cardsoldier", "b -9 -12 18 24 white; H 0 0 5.5 red; R -7 -10 2 3 red; R 5 7 2 3 red"),
};
// clang-format on

}
