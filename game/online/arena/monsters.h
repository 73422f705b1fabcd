/*
 * Holds the look of the team fight's monsters as a table of constants, four for each of eight
 * places from forest to space. A row pairs a name with a recipe, and monster() adds the settings
 * they share, so a change there reaches all of them. The icon painter finds rows by exact name,
 * "pve_" and a single word, and reuses their recipes at its own size. A renamed row therefore
 * loses its icon, and a redrawn one changes in both places. The table sits in a header as a
 * constexpr array, so each source file that includes it has its own copy; compare rows by name,
 * not by address.
 */
#pragma once
#include "game/art/feature_art.h"

// The monsters of the team fight, weakest first. They look straight at the climbers.
namespace online {

// Builds one row at compile time. Monsters stand still unless a motion is given: the slime passes
// two arguments, while the bat passes art::Bob as a third. A long recipe is written as several
// literals that the compiler joins, so there must be no comma between them; with one, the second
// literal would be taken for the motion and fail to compile. Each piece but the last must also end
// in a semicolon, or its final item would run into the first item of the next piece.
constexpr ArtRow monster(std::string_view name, std::string_view recipe, art::Motion motion = art::Still)
{
    // No colours are set, because these recipes name their colours directly instead of using the
    // letters a and b. The zoom of 1.5 applies to the row alone; the icon is painted from the same
    // recipe at 0.7, a little less than half of that. The pivot is centred across the width, but
    // at 0.45 it is slightly off the middle of the height. Designated initialisers have to follow
    // the order in which ArtRow declares its fields, so a new setting must be put in at its place
    // in that order and not simply at the end.
    return {.name = name,
            .as = art::Creature,
            .recipe = recipe,
            .zoom = 1.5f,
            .motion = motion,
            .pivot = {0.5f, 0.45f}};
}

// clang-format off
constexpr ArtRow monsterRows[] = {
    // --- Forest
    monster("pve_slime",
        "|e 22 19 8 5 green; e 9 -22 3 4 lime; p lime -9 -10 1 -25 9 -10; o 0 5 26 19 lime; *; &E 0 24 24 7 green;"
        "|&E 16 9 4 2.4 pink; E 14 -5 2.4 2.4 lime+; E 19 0 1.4 1.4 lime+; f 0 3 9 cute"),
    monster("pve_mushroom",
        "|e 9 25 7 4 khaki; |l 13 10 22 5 5 cream; o 0 11 15 15 cream; f 0 11 7 angry; e 0 -4 26 5 khaki; e 0 -14 30 14 purple;"
        "|&E 18 -14 5 4 lime; &E 0 -22 6 4 lime; |&E 7 -8 3 2 lime; &E -14 -24 3 2 lime; *"),
    monster("pve_bat",
        "|p purple 8 -4 20 -22 36 -16 34 6 28 -1 24 10 18 3 11 13; |&L 20 -20 24 7 1 purple=; |&L 20 -20 33 3 1 purple=;"
        "|p navy 15 -5 14 -27 2 -13; |P pink 12 -11 12 -20 7 -13; |l 5 14 6 20 3 orange; o 0 1 16 15 navy; &E 0 14 9 6 lilac;"
        "f 0 -1 7 evil; |P white 2 6 6 6 4 11", art::Bob),
    monster("pve_wildboar",
        "|b 10 14 10 14 brown; |R 10 24 10 4 coal; p coal -14 -14 -12 -26 -6 -20 0 -31 6 -20 12 -26 14 -14; o 0 0 28 21 brown;"
        "|p brown 12 -14 28 -25 26 -6; |P pink 18 -14 25 -20 24 -10; o 0 1 20 17 wood; f 0 -5 9 angry;"
        "|p cream 8 15 18 13 22 -1 15 7 8 8; o 0 9 9 7 pink; |E 3.5 9 1.6 2.6 pink=; L -15 -13 -12 -8 1 crimson"),
    // --- Mine
    monster("pve_skeleton",
        "l -24 14 -27 -22 2.6 wood; p steel -39 -14 -28 -27 -13 -21 -27 -20; |l 5 18 8 28 4 cream; |e 10 29 5 2.4 cream;"
        "|l 9 5 24 9 3.4 cream; |e 24 9 4 4 cream; o 0 10 11 10 cream; &R -11 7 22 1.6 ink; &R -11 12 22 1.6 ink; &R -1 2 2 16 cream;"
        "b -9 -4 18 9 cream; &R -4 0 1 5 ink; &R 0 0 1 5 ink; &R 4 0 1 5 ink; o 0 -12 16 13 cream;"
        "|E 7 -9 4.6 4.6 ink; |E 7 -9 1.6 1.6 red; P ink 0 -6 2 -2 -2 -2; e 0 -23 15 7 gold; b -18 -20 36 4 gold; e 0 -25 4 4 ice; *"),
    monster("pve_wizard",
        "l -25 28 -25 -12 2.6 wood; e -25 -17 6 6 mint; *; t -32 -25 3; p purple -11 0 11 0 20 28 -20 28; &R -20 24 40 2 gold;"
        "|l 10 6 22 10 7 purple; |e 24 9 3.4 3.4 pale; o 0 -4 13 11 pale; p white -12 1 0 4 12 1 7 13 0 21 -7 13; f 0 -5 6 evil;"
        "p purple -12 -13 2 -35 16 -31 7 -28 12 -13; &R -13 -18 26 3 gold; e 0 -13 22 3.4 purple; S 1 -23 3 yellow"),
    monster("pve_mimic",
        "|e 17 26 6 3 wood; r -23 -10 46 18 crimson; &R -23 -10 46 9 ink; b -26 6 52 19 wood; |&R 17 6 5 19 gold; &R -26 15 52 1 wood=;"
        "|P white 2 7 8 7 5 0; |P white 10 7 16 7 13 0; |P white 17 7 23 7 20 1; p pink -7 1 5 1 8 16 2 22 -4 17; &L 0 3 2 16 1 pink=;"
        "o 0 -19 27 11 wood; |&R 17 -30 5 22 gold; &R -27 -12 54 3 gold; |P white 1 -9 7 -9 4 -2; |P white 10 -9 16 -9 13 -2;"
        "|e 9 -20 5 4.6 yellow; |E 8 -19 1.4 3 ink; |L 3 -22 14 -26 1.6 ink; e 31 23 4 4 gold; e -31 24 4 3 gold"),
    monster("pve_golem",
        "|b 4 14 13 16 stone; |o 27 4 7 12 stone; |o 28 18 9 8 grey; o 0 2 21 17 stone; &L -14 4 -8 12 1 stone=; &L 10 8 16 2 1 stone=;"
        "p sky 0 1 5 8 0 15 -5 8; *; |p sky 20 -12 25 -28 29 -12; |o 23 -9 10 8 grey; |&E 25 -16 8 4 moss;"
        "o 0 -15 13 12 grey; &E -4 -26 10 4 moss; |P sky+ 2 -15 10 -18 9 -12 3 -12; R -5 -8 10 2 ink; |L 2 -17 10 -20 1.6 ink"),
    // --- Swamp
    monster("pve_flower",
        "|p green 2 26 16 8 34 8 24 22; |&L 5 24 28 11 1 forest; l 0 8 0 27 6 forest; e 0 29 14 3 brown;"
        "e 0 -25 8 9 magenta; |e 14 -20 9 9 magenta; |e 20 -7 9 8 magenta; |e 13 6 9 8 magenta; e 0 9 8 7 magenta;"
        "o 0 -8 16 15 yellow; f 0 -12 7 evil; E 0 -1 10 5 crimson=; |P white 1 -6 5 -6 3 -1; |P white 5 -5 9 -4 7 0; E 0 2 4 2 pink"),
    monster("pve_salamander",
        "a 22 6 12 20 200 7 teal; e 27 -8 3 5 yellow; |e 14 25 8 4 teal; o 0 12 16 14 teal; &E 0 15 10 11 cream; |l 13 8 20 16 5 teal;"
        "|l 17 -15 28 -25 4 pink; |l 19 -10 32 -14 4 pink; |l 18 -5 30 -3 4 pink; o 0 -9 22 14 teal; *; |&E 11 -19 3 2 yellow;"
        "&E 0 -20 2 2 yellow; f 0 -8 11 angry"),
    monster("pve_totem",
        "|p teal 12 -4 34 -16 31 -6 33 -5 27 2 28 4 12 10; |&L 14 1 30 -9 1.6 yellow; b -16 8 32 22 brown; &R -16 26 32 2 red;"
        "|E 7 14 3 2.4 yellow; R -9 19 18 5 white; |R 2 19 1 5 ink; |R 6 19 1 5 ink; |p yellow 4 -18 16 -32 14 -18; p red -5 -18 0 -36 5 -18;"
        "b -18 -20 36 29 wood; &R -18 -18 36 4 teal; |&R 11 -2 7 2 red; |&R 11 2 7 2 red; f 0 -7 8 angry; p gold -4 -5 4 -5 0 5"),
    monster("pve_skeletonking",
        "p crimson -14 -4 14 -4 30 29 -30 29; &R -30 25 60 4 white; |l 5 18 7 28 4 cream; o 0 11 11 11 cream; &R -11 8 22 1.6 ink;"
        "&R -11 13 22 1.6 ink; &R -1 2 2 18 cream; p ice -31 8 -31 -24 -28 -30 -25 -24 -25 8; b -35 7 14 3 gold; l -12 5 -27 13 3.4 cream;"
        "e -28 13 4 4 cream; |o 14 2 8 5 gold; b -9 -4 18 9 cream; &R -4 0 1 5 ink; &R 0 0 1 5 ink; &R 4 0 1 5 ink; o 0 -12 16 13 cream;"
        "|P ink 2 -10 12 -14 11 -5 4 -5; |E 7 -9 1.6 1.6 lime; p gold -15 -19 -18 -34 -8 -27 0 -37 8 -27 18 -34 15 -19; e 0 -24 3 3 red"),
    // --- Snow
    monster("pve_snowsoldier",
        "l -27 29 -27 -16 2.4 wood; p ice -32 -15 -27 -32 -22 -15; l -14 6 -27 3 2.6 brown; o 0 14 19 16 white; E 0 12 1.6 1.6 coal;"
        "E 0 19 1.6 1.6 coal; o 0 -10 15 13 white; b -14 0 28 5 red; p red 6 3 12 3 14 14 8 14; f 0 -9 7 angry; p orange 0 -9 -9 -4 0 -4;"
        "e 0 -32 4 5 red; p steel -14 -16 -10 -29 10 -29 14 -16; &R -15 -19 30 3 gold; o 23 12 9 11 blue; S 23 12 5 ice"),
    monster("pve_ghostknight",
        "p sky -14 4 14 4 12 20 16 30 5 24 0 31 -5 24 -13 28; p mint -31 6 -31 -24 -28 -31 -25 -24 -25 6; b -35 5 14 3 gold; e -28 12 5 5 steel;"
        "o 0 6 14 11 steel; &R -14 12 28 3 navy; S 0 5 4 mint; |o 17 -1 8 6 steel; p navy 18 4 36 4 35 17 27 25 19 17; &R 26 4 2 21 mint;"
        "p purple -3 -24 4 -35 18 -32 20 -22 10 -27 4 -23; o 0 -13 13 13 steel; *; R -10 -16 20 7 ink; R -2 -10 4 8 ink; |E 5 -13 2.6 1.8 mint+",
        art::Bob),
    monster("pve_mammoth",
        "|b 9 12 14 18 brown; |R 11 27 4 3 cream; |R 17 27 4 3 cream; o 0 0 29 22 brown; |e 22 -8 11 14 wood; |&E 23 -7 6 9 pink-;"
        "o 0 -9 18 18 wood; &E 0 -26 13 6 white; f 0 -11 9 angry; |a 17 2 11 70 250 4.4 cream; l 0 -3 0 16 10 wood; l 0 17 6 23 7 wood;"
        "R -4 4 8 1 wood=; R -4 9 8 1 wood=; R -4 14 8 1 wood="),
    monster("pve_yeti",
        "|o 12 26 9 5 sky; |l 20 -2 30 -12 11 white; |o 31 -18 7 7 sky; |p grey 10 -22 21 -33 18 -17;"
        "p white -8 -22 -5 -31 0 -26 5 -32 8 -22; o 0 0 23 26 white; &E 0 16 13 10 ice; o 0 -8 15 12 sky; f 0 -11 7 angry;"
        "E 0 -2 8 4 navy=; |P white 3 2 7 1 5 -4"),
    // --- Lava
    monster("pve_firetoad",
        "p orange -18 -8 -16 -27 -8 -19 0 -35 8 -19 16 -27 18 -8; P yellow -8 -10 0 -26 8 -10; |o 23 16 10 11 crimson; |e 27 26 9 3 orange;"
        "o 0 7 25 19 red; &E 0 20 17 11 yellow; |&E 19 2 2.4 2 gold; |e 13 -11 8 8 red; |E 13 -11 5.4 5.4 yellow+; |E 12 -10 1.6 4 ink;"
        "|L 6 -14 19 -19 2 ink; |L 0 6 17 2 1.6 ink; p pink -3 6 4 6 5 14 0 15; |l 12 17 11 27 5 red"),
    monster("pve_snakewarrior",
        "l 22 23 33 10 5 forest; o 0 24 25 7 forest; o 0 17 18 6 green; l 0 14 0 -4 16 green; &R -4 -6 8 26 yellow; &R -4 5 8 1 gold-;"
        "&R -4 10 8 1 gold-; |l 9 4 25 2 5 green; |p silver 25 -1 26 -20 35 -29 33 -12 29 -1; |b 22 -2 10 3 gold; o 0 -15 19 15 forest;"
        "|&E 14 -15 3 6 gold; o 0 -13 11 11 green; f 0 -14 5 evil; |P white 2 -7 5 -7 4 -2; L 0 -6 0 1 1.4 red; p gold -7 -22 0 -33 7 -22; E 0 -25 2 2 red"),
    monster("pve_helllion",
        "l 18 20 31 8 3 coal; e 32 3 4 7 orange; o 0 16 19 13 coal; |b 5 14 11 16 coal; |R 7 27 2 3 cream; |R 12 27 2 3 cream;"
        "p lava 0 -36 8 -26 20 -32 20 -20 32 -17 25 -7 31 3 19 6 16 17 6 13 0 21 -6 13 -16 17 -19 6 -31 3 -25 -7 -32 -17 -20 -20 -20 -32 -8 -26;"
        "&E 0 -7 21 20 gold; |p cream 7 -17 15 -29 14 -13; o 0 -6 16 14 coal; |P yellow 3 -8 12 -12 10 -5 4 -5; o 0 2 8 6 grey; P ink -3 -2 3 -2 0 2;"
        "R -5 4 10 2 ink; |P white 2 4 6 4 4 10"),
    monster("pve_firedragon",
        "|p crimson 10 0 22 -30 40 -20 38 8 32 0 27 11 20 4; |&P orange 16 0 23 -24 36 -17 35 1 27 4; l 14 24 30 21 7 red; p gold 29 15 39 17 32 26;"
        "|o 13 26 8 5 red; o 0 12 17 16 red; &E 0 14 10 14 yellow; &R -9 12 18 1 gold-; &R -9 18 18 1 gold-; |l 14 6 18 14 5 red;"
        "|p cream 5 -21 16 -36 13 -17; o 0 -12 16 13 red; *; f 0 -15 8 evil; o 0 -4 11 7 red; |E 4 -7 1.2 1.2 ink; R -8 -2 16 2 ink; |P white 3 -2 7 -2 5 4"),
    // --- Sea
    monster("pve_cancrab",
        "|l 14 18 27 27 3 orange; |l 10 20 17 29 3 orange; b -16 -24 32 34 silver; &R -16 -18 32 17 blue; &E 0 -10 8 5 white; &R -16 -22 32 1 steel-;"
        "p silver -14 -24 8 -34 14 -30 2 -24; |l 16 14 28 4 4 orange; |p red 22 4 19 -10 26 -17 28 -6 33 -16 38 -7 33 5; o 0 14 20 11 red; *; f 0 13 8 angry"),
    monster("pve_clam",
        "|e 19 -10 11 13 lilac; |e 11 -18 10 13 lilac; e 0 -20 9 13 lilac; e 0 -2 24 19 pink; &E 0 0 20 15 magenta-; o 0 1 14 13 white; *; f 0 1 6 cute;"
        "p lilac -31 9 -22 13 -15 9 -8 14 0 10 8 14 15 9 22 13 31 9 22 25 0 30 -22 25; |&L 14 11 9 28 1 purple; &L 0 12 0 29 1 purple; |&L 25 14 17 26 1 purple;"
        "A 32 -24 3 0 360 1 ice; A -33 -18 2 0 360 1 ice"),
    monster("pve_shark",
        "p navy 14 12 32 2 38 -10 38 20 30 14 18 22; p navy -7 -16 5 -35 9 -16; |p navy 18 4 35 24 15 17; o 0 2 24 23 blue; *; &E 0 17 21 16 white;"
        "f 0 -8 11 angry; E 0 9 16 9 crimson=; E 0 14 7 3 pink; |P white 0 0 6 0 3 7; |P white 6 1 12 2 9 8; |P white 3 18 9 17 6 12; |P white 10 16 14 13 11 10;"
        "L -18 -17 -13 -12 1 ice", art::Bob),
    monster("pve_witch",
        "|a 23 16 9 20 250 5 purple; |a 12 23 7 40 250 5 purple; l -30 22 -30 -20 2 gold; a -30 -26 6 90 270 2 gold; l -30 -20 -30 -33 2 gold;"
        "p navy -10 -2 10 -2 17 21 -17 21; |l 10 3 28 -2 4 lilac; o 0 -14 19 17 mint; |e 17 -3 5 8 mint; o 0 -10 12 11 lilac; f 0 -9 6 evil;"
        "e 0 -20 12 5 mint; p gold -9 -25 -10 -35 -4 -30 0 -38 4 -30 10 -35 9 -25; e 0 7 3 3 gold; e 30 -9 5 5 magenta; *", art::Bob),
    // --- Sky
    monster("pve_guardianangel",
        "|p white 8 0 22 -22 37 -24 33 -14 36 -11 29 -4 31 0 14 12; |&L 16 0 32 -16 1 ice-; p white -9 2 9 2 15 27 -15 27; &R -15 23 30 2 gold;"
        "o 0 6 10 7 sky; l -21 26 -21 -10 2 gold; p silver -25 -9 -21 -21 -17 -9; o 0 -13 15 13 blond; o 0 -9 12 10 fair; f 0 -8 6 cute; e 0 -18 11 4 blond;"
        "e 0 -31 11 3.4 yellow; E 0 -31 7 1.2 clear; p gold 7 4 27 4 26 18 17 27 8 18; &E 17 13 6 7 sky; H 17 13 4 white", art::Bob),
    monster("pve_turtle",
        "|e 20 24 14 6 white; e 0 27 16 5 white; |o 24 14 8 8 mint; o 0 -2 29 19 teal; |&L 9 -20 13 -4 1 teal=; |&L 13 -4 28 -1 1 teal=; &R -30 8 60 4 gold;"
        "r -7 -29 14 10 white; R -2 -26 4 7 navy; p red -12 -28 0 -37 12 -28; |e 16 -20 4 5 green; o 0 9 14 13 mint; *; f 0 8 7 angry;"
        "|l 4 1 13 2 2.6 white; p white -4 18 4 18 0 28", art::Bob),
    monster("pve_archangel",
        "|p yellow 8 8 34 12 28 17 30 22 10 18; |p white 8 0 38 -8 33 -1 36 3 12 11; |p white 6 -4 20 -30 35 -33 30 -22 32 -18 14 3;"
        "p red -9 4 9 4 14 29 -14 29; &R -3 4 6 26 white; o 0 7 11 9 gold; E 0 7 3 3 sky; |o 13 1 6 4 gold;"
        "p orange -27 10 -28 -14 -24 -27 -20 -14 -21 10; &R -25 -16 2 26 yellow+; b -30 9 12 3 gold; e -24 14 3 3 fair;"
        "o 0 -13 14 13 gold; *; o 0 -9 11 9 fair; f 0 -9 5 angry; p gold -4 -19 4 -19 0 -13; e 0 -32 11 3.4 yellow; E 0 -32 7 1.2 clear", art::Bob),
    monster("pve_goddragon",
        "a 14 10 17 0 230 10 white; a -14 12 14 120 330 9 white; p sky -24 2 -20 -10 -15 2; |e 26 26 10 4 ice; l 0 16 0 -2 14 white; &R -3 -2 6 26 gold;"
        "|l 8 -22 15 -35 3 gold; |l 12 -29 21 -30 2.4 gold; |p sky 10 -22 27 -22 20 -15 28 -9 18 -7 21 1 8 -2; o 0 -13 15 12 white; f 0 -16 7 angry;"
        "o 0 -5 10 6 cream; |E 3 -7 1.2 1.2 ink; R -6 -3 12 1 ink; |P white+ 3 -2 6 -2 5 3; |A 17 -1 8 290 450 1.4 gold; e 0 20 6 6 orange; *; E 0 -23 2 2 red",
        art::Bob),
    // --- Space
    monster("pve_supernova",
        "p magenta 0 -36 7 -21 25 -26 21 -8 36 0 21 8 25 26 7 21 0 36 -7 21 -25 26 -21 8 -36 0 -21 -8 -25 -26 -7 -21;"
        "p orange 12 -29 14 -14 29 -12 20 0 29 12 14 14 12 29 0 20 -12 29 -14 14 -29 12 -20 0 -29 -12 -14 -14 -12 -29 0 -20;"
        "e 0 0 19 19 yellow; &E -3 -4 12 11 yellow+; f 0 0 8 angry; t 30 -30 4; t -31 29 3", art::Bob),
    monster("pve_shootingstar",
        "p purple -14 -8 30 -34 22 -20 38 -22 28 -8 38 -4 6 22; &L 0 -6 27 -27 4 pink; &L 6 2 32 -17 4 sky; &L 8 11 31 -3 3 mint;"
        "s -7 7 27 yellow; f -7 8 6 happy; E -17 13 2.6 1.6 orange; E 3 13 2.6 1.6 orange; t -28 -20 4; t 28 20 3", art::Bob),
    monster("pve_pegasus",
        "p lilac 2 0 6 -30 20 -35 17 -24 14 -4; p sky 20 4 33 0 38 16 31 26 29 12; l -8 12 -20 16 5 silver; l -20 16 -19 23 4 silver; l 16 14 22 28 5 silver;"
        "o 6 8 20 11 white; l -5 14 -6 28 5 white; l 12 14 11 28 5 white; R -9 27 6 4 gold; R 8 27 6 4 gold; p sky -14 -27 -2 -22 3 -8 -2 2 -10 -4;"
        "l -8 2 -13 -12 12 white; p gold -21 -22 -26 -37 -15 -24; p white -11 -22 -7 -31 -5 -19; o -16 -14 13 11 white; o -25 -8 8 6 cream; f -16 -15 5 angry;"
        "p ice 4 4 16 -22 38 -28 33 -18 35 -15 27 -8 28 -4 14 8; &L 12 -2 31 -20 1 sky; S 17 11 3 gold", art::Bob),
    monster("pve_god",
        "a 0 -12 24 0 360 3 gold; |s 31 -26 4 yellow; p navy -14 -2 14 -2 24 26 -24 26; |&E 15 18 1 1 white; |&E 10 12 1 1 yellow; |l 13 3 27 5 9 navy;"
        "|e 30 3 4 4 peach; e -31 -7 6 6 sky; &E -33 -8 3 2 green; e 31 -7 6 6 orange; L 23 -5 39 -9 1.4 cream; o 0 -14 17 15 white; o 0 -12 12 10 peach;"
        "f 0 -13 6 angry; p white -13 -9 0 -6 13 -9 10 8 0 19 -10 8; |l 1 -7 9 -4 3 white; p gold -11 -22 -13 -33 -5 -28 0 -37 5 -28 13 -33 11 -22; E 0 -26 2 2 magenta;"
        "|e 21 27 13 6 lilac; e 0 29 15 6 lilac", art::Bob),
};
// clang-format on

}
