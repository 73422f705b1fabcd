/*
 * Two constant tables describe the event's pictures and sounds as short texts, and a span over
 * each hands them to the feature record. A picture row may draw its recipe from nothing, start
 * from another row through from, place other rows inside itself by name, or string finished frames
 * together through film. Names are therefore the links, both between rows and to the code that
 * asks for a picture, and a renamed row has to be followed through the recipes that mention it.
 */
#include "game/events/card_matching/art.h"

namespace card_matching {
namespace {

// clang-format off

constexpr std::string_view booth =
    "R -100 -47 200 94 navy=; P navy- -16 -47 16 -47 58 47 -58 47; P navy -9 -47 9 -47 42 47 -42 47;"
    "|t 46 -18 3; |t 56 8 2; |t 36 -30 2;"
    "|p crimson 100 -47 58 -47 64 -18 84 12 78 47 100 47; |&L 70 -47 76 -16 2 crimson=; |&L 84 -47 90 8 2 crimson=;"
    "|&L 90 16 88 47 2 crimson=; |l 83 12 100 14 3 gold;"
    "|e 12 -46 14 8 red; |e 38 -46 14 8 red; |e 64 -46 14 8 red; |e 90 -46 14 8 red;"
    "|E 25 -39 2 2 yellow+; |E 51 -39 2 2 yellow+; |E 77 -39 2 2 yellow+; r -100 41 200 6 wood";

// Shared by matching_host and the idle, good and bad clips drawn from it, so that the host keeps
// his place when one clip replaces another.
constexpr art::Size hostSize{100, 88};
// The host, a raccoon who does card tricks, without eyes and arms.
constexpr std::string_view host =
    "l 20 36 36 18 13 stone; &L 24 24 36 32 3 coal; &L 30 15 42 24 3 coal;"
    "o 0 32 19 15 purple; &P white -7 17 7 17 0 42; |p red 0 21 8 17 8 26;"
    "|p stone 10 -14 25 -24 25 -4; |P pink 16 -13 23 -19 23 -9; |p stone 16 -4 31 9 14 14; o 0 1 24 17 stone;"
    "|&E 12 1 10 6 coal; &E 0 10 10 7 white; E 0 6 3 2 ink;"
    "b -11 -36 22 22 black; &R -11 -22 22 4 gold; e 0 -15 17 3 black; s 5 -29 3 yellow";

// The letter a, also written a+ and a-, stands for the colour that a row gives in colors. One
// recipe thus makes three card faces, in sky, pink and yellow.
constexpr std::string_view face =
    "b -20 -27 40 54 white; R -17 -24 34 48 a+; E 0 -2 15 17 white; R -17 15 34 9 a; |S 13 -20 3 a-";

// The digits after @ name the frames in which a shape appears, counted from 1, so they must stay
// within the row's frames. In the 8 frames of the reward effect the hat stands at 0 in frame 1,
// shakes to -4, 4 and -4 in frames 2 to 4, and from frame 5 to 8 the gift climbs from -2 to -34.
// matchingcard_complete loops the two frames of ui_arcade_matching_good, which by itself plays
// once; it names them with _1 and _2, so it depends on that row's name and frame count.
constexpr ArtRow rows[] = {
    {.name = "icon_matching_point", .recipe = "e 0 0 8 8 magenta; A 0 0 6 0 360 1 pink+; S 0 0.5 4.5 yellow; *"},
    {.name = "matching_booth", .recipe = booth, .size = {200, 94}, .corners = 4},
    {.name = "matching_table",
     .recipe = "R -100 -95 200 190 wood; R -97 -92 194 184 forest-; R -96 -90 192 181 forest; A 0 0 60 0 360 1 forest+",
     .size = {200, 190}, .corners = 5},

    {.name = "matching_small_card", .recipe = "b -4 -6 9 12 white; H 0.5 0 2.6 red"},
    {.name = "matching_host", .recipe = host, .size = hostSize},
    {.name = "ui_arcade_matching_idle", .from = "matching_host",
     .recipe = "@123 |E 11 0 3.4 4 white; @123 |E 10.5 0.5 2 2.6 ink; @4 |L 8 1 14 1 1.4 white; A 0 9 4 120 240 1 ink;"
               "l -16 26 -28 24 7 purple; l 16 26 12 35 7 purple; e 9 35 4 4 white;"
               "@12 i -38 14 matching_small_card; @34 i -40 16 matching_small_card; @13 i -32 11 matching_small_card;"
               "@24 i -32 9 matching_small_card; e -30 22 4 4 white", .size = hostSize,
     .frames = 4, .seconds = 0.6f},
    {.name = "ui_arcade_matching_good", .from = "matching_host",
     .recipe = "|A 11 2 3.4 280 440 1.6 white; E 0 12 4 3 crimson; |l 16 26 32 14 7 purple; |e 34 11 4 4 white;"
               "@1 |i 38 -2 matching_small_card; @2 |i 40 -10 matching_small_card; @1 |t 34 -26 3; @2 |t 30 -32 5", .size = hostSize,
     .frames = 2, .seconds = 0.3f, .repeat = art::Once},
    {.name = "matchingcard_complete", .film = "ui_arcade_matching_good_1 ui_arcade_matching_good_2", .seconds = 0.5f, .repeat = art::Loop},
    {.name = "ui_arcade_matching_bad", .from = "matching_host",
     .recipe = "|L 14 -2 8 1 1.4 white; |L 14 4 8 1 1.4 white; A 0 15 4 300 420 1 ink; |l 16 26 24 16 7 purple; |e 22 12 4 4 white;"
               "@1 e 32 -14 2.4 3.6 sky; @2 e 34 -8 2.4 3.6 sky", .size = hostSize,
     .frames = 2, .seconds = 0.3f, .repeat = art::Once},

    {.name = "ui_arcade_matching_card_idle1",
     .recipe = "b -20 -27 40 54 white; R -17 -24 34 48 purple-; P purple 0 -24 17 0 0 24 -17 0; |L 0 -22 15 0 1 gold; |L 0 22 15 0 1 gold;"
               "|S 12 -19 3 lilac; |S 12 19 3 lilac; s 0 1 8 yellow"},
    {.name = "matching_card_face1", .recipe = face, .colors = "sky"},
    {.name = "matching_card_face2", .recipe = face, .colors = "pink"},
    {.name = "matching_card_face3", .recipe = face, .colors = "yellow"},
    {.name = "ui_arcade_matching_card_good",
     .recipe = "@1 a 0 0 8 0 360 4 lime; @2 a 0 0 14 0 360 4 lime; @34 a 0 0 17 0 360 3 lime; @3 |t 18 -18 4; @4 |t 21 -24 5; @4 |t 20 16 3",
     .size = {56, 64}, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_arcade_matching_card_bad", .recipe = "@1 |l -9 -9 9 9 5 red; @2 |l -12 -12 12 12 6 red", .frames = 2, .seconds = 0.2f},

    // The host's hat rumbles, and something comes out of it.
    {.name = "matching_hat", .recipe = "b -22 -14 44 42 black; &R -22 -6 44 8 gold; e 0 -15 34 8 black; E 0 -16 20 4 ink; s 8 14 6 yellow"},
    {.name = "ui_arcade_matching_reward_effect",
     .recipe = "@6 s 0 -16 22 yellow; @7 s 0 -26 27 yellow; @8 s 0 -32 29 yellow;"
               "@15678 i 0 22 matching_hat; @24 i -4 20 matching_hat; @3 i 4 18 matching_hat;"
               "@5 i 0 -2 icon_gift; @6 i 0 -14 icon_gift; @7 i 0 -26 icon_gift; @8 i 0 -34 icon_gift;"
               "@67 |i 26 -22 matching_small_card; @8 |i 44 -34 matching_small_card; @357 |t 40 -12 5; @468 |t 30 -46 6",
     .size = {110, 124}, .frames = 8, .seconds = 1.2f, .repeat = art::Once, .units = 5},
};

// A tone gives its voice, start, length and pitch. In sound_matching_round the notes start at 0,
// 0.12, 0.24 and 0.36 and the first three last 0.12 each, so they follow without a gap.
// sound_matching_complete has no notes of its own and borrows those of win.
constexpr SoundRow soundRows[] = {
    {"sound_matching_cardopen", "noise 0 0.04 3000 1.5 0.5; triangle 0.02 0.07 e5 1.4"},
    {"sound_matching_cardoff", "noise 0 0.04 2000 0.7 0.5; triangle 0.02 0.07 c5 0.7"},
    {"sound_matching_good", "bell 0 0.2 e6; bell 0.09 0.35 a6"},
    {"sound_matching_bad", "square 0 0.1 e4; square 0.12 0.2 c4 0.9"},
    {"sound_matching_round", "triangle 0 0.12 c5; triangle 0.12 0.12 e5; triangle 0.24 0.12 g5; bell 0.36 0.5 c6"},
    {.name = "sound_matching_complete", .like = "win"},
    {"sound_matching_reward", "wood 0.15 0.08 g4; wood 0.3 0.08 a4; wood 0.45 0.08 c5; sine 0.6 0.3 c5 2; bell 0.9 0.5 g6"},
};

// clang-format on

}

// A constexpr variable would be private to its source, but the extern declarations in art.h give
// these two external linkage. They only view the tables, which live as long as the program.
constexpr std::span<const ArtRow> pictures = rows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
