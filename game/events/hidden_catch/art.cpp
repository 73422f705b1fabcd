#include "game/events/hidden_catch/art.h"

namespace hidden_catch {
namespace {

// clang-format off
using namespace art::shape;

// --- The scenes hold nothing that could be taken for a piece.

art::Landscape park()
{
    return {.sky = {0xe8f8e8, 0xb8e4f8, 0x90ccf4},
            .ground = {{rainbow, 84, 72, 50, 0xffffff, 0xffffff, 90}, {peaks, 0, 70, 22, 0x98c0d0, 0xf8fcff, 90},
                       {hills, 0, 72, 10, 0x80c080, 0x80c080, 40},
                       {tree, 12, 66, 12, 0x58b070, 0x90705c, 30}, {tree, 104, 66, 14, 0xf0a8c0, 0x90705c, 30},
                       {cottage, 56, 66, 30, 0xf8e4c0, 0xd86858, 10}, {tree, 182, 62, 62, 0x50a858, 0x90705c, 0},
                       {fence, 0, 62, 10, 0xfff4e0, 0xfff4e0, 10}, {meadow, 0, 64, 0, 0x8cd068, 0xfff0a0, 0},
                       {bush, 8, 58, 7, 0x50a858, 0xf87880, 0, 66}}};
}

art::Landscape beach()
{
    return {.sky = {0xf8f4d8, 0xc0ecf8, 0x80c8f8},
            .ground = {{cloudBank, 0, 100, 12, 0xffffff, 0xffffff, 40}, {sea, 0, 94, 40, 0x48b4d8, 0xf4fff8, 10},
                       {rock, 116, 90, 12, 0x88b880, 0xa8d090, 20}, {lighthouse, 116, 96, 24, 0xffffff, 0xe85858, 20},
                       {sand, 0, 56, 0, 0xf8e0a8, 0xe8c488, 0}, {rock, 8, 50, 10, 0xa898a0, 0xc8b8b8, 0},
                       {parasol, 172, 32, 30, 0xf06860, 0xfff8ec, 0}, {palm, 200, 36, 58, 0x48a858, 0xa8805c, 0}}};
}

art::Landscape reef()
{
    return {.sky = {0x3870b8, 0x48a0d8, 0x88e0e8},
            .ground = {{pillars, 0, 24, 56, 0x4880b8, 0x58a0d0, 110}, {temple, 176, 24, 56, 0x90c8d0, 0x58b0a0, 80},
                       {ship, 62, 26, 56, 0x9c7868, 0xc8d8d0, 80}, {weed, 8, 22, 34, 0x40b888, 0xffffff, 20, 64},
                       {coral, 28, 22, 22, 0xf088a8, 0xffffff, 20, 104}, {sand, 0, 26, 0, 0xe8d8a0, 0xc8b888, 0},
                       {rock, 102, 18, 8, 0x8890b0, 0xa8b8d0, 10, 96}},
            .strewn = {{bubbles, 0.4f, 1, 22, 14, 0xd8f8ff, 0xffffff, 60}}};
}

art::Landscape moonscape()
{
    return {.sky = {0x8c60b8, 0x50449c, 0x2c2868},
            .ground = {{nebula, 50, 104, 56, 0x58b8e0, 0xe070c0, 30}, {nebula, 170, 92, 44, 0xe070c0, 0x58b8e0, 30},
                       {stars, 0, 124, 8, 0xfff3c4, 0xcfe4ff, 20}, {peaks, 0, 46, 28, 0x7870b8, 0xb8b0e8, 40},
                       {dome, 136, 46, 48, 0x8cd0e4, 0x7c88d0, 20},
                       {dome, 16, 46, 28, 0xf0b0d8, 0x8c78cc, 20}, {sand, 0, 48, 0, 0xb4a8d8, 0x9488c0, 0}},
            .strewn = {{stars, 0.5f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 30}}};
}

art::Landscape snowfield()
{
    return {.sky = {0xf0c0d0, 0x8890d8, 0x4858a8},
            .ground = {{aurora, 0, 104, 30, 0x7cf0c0, 0xa08cf0, 50}, {peaks, 0, 62, 36, 0x98a8dc, 0xf8fcff, 60},
                       {fir, 6, 60, 22, 0x508898, 0xffffff, 50, 23}, {cottage, 20, 58, 32, 0xd89868, 0xf8fcff, 0},
                       {chapel, 112, 60, 30, 0xe8c8a8, 0xc86868, 20}, {sand, 0, 62, 0, 0xecf4ff, 0xc0d0f0, 0},
                       {igloo, 150, 52, 28, 0xf0f6ff, 0x7c98c8, 0}, {fir, 188, 48, 56, 0x3c8c80, 0xffffff, 0}},
            .strewn = {{flakes, 0.4f, 1, 16, 20, 0xffffff, 0xd0e0f8, 20}}};
}

constexpr std::string_view parkGround =
    "P khaki+ -50 7 -42 7 4 22 40 40 62 70 22 70 12 44 -14 24; E -24 17 3 1 khaki; E 14 34 4 1.4 khaki; E 36 62 5 2 khaki;"
    "E 30 44 3 1 khaki; E -62 43 41 19 green-; E -62 42 39 17 khaki+; E -62 42 36 15 blue+; E -63 44 33 12 sky; L -86 46 -76 46 1 white;"
    "L -42 52 -34 52 1 white; L -68 34 -60 34 1 white; E -72 51 5 2 green; E -36 38 4 2 green; L -26 44 -25 30 1 forest;"
    "L -25 33 -25 29 2 brown; L -22 46 -20 35 1 forest; P red+ 70 22 100 22 103 36 64 36; L 68 27 101 27 1 white; L 66 32 102 32 1 white;"
    "L 78 22 75 35 1 white; L 91 22 92 35 1 white";
constexpr std::string_view beachGround =
    "L -103 14 -50 16 2 white; L -50 16 10 13 2 white; L 10 13 60 15 2 white; P teal+ -68 30 -34 30 -30 44 -72 44;"
    "L -69 35 -33 35 2 white; L -70 40 -32 40 2 white; R -62 55 22 10 khaki; R -64 50 7 15 khaki; R -45 50 7 15 khaki;"
    "R -55 46 8 12 khaki; R -53 59 4 6 khaki=; R -52 49 2 3 khaki=; R -64 64 26 1 khaki-; E 16 38 2 1 khaki; E 23 41 2 1 khaki;"
    "E 29 38 2 1 khaki; E 36 42 2 1 khaki";
constexpr std::string_view moonGround =
    "E -58 38 12 4.8 lilac+; E -58 38 10 3.2 steel; E -8 60 14 5.6 lilac+; E -8 60 12 3.8 steel; E 40 32 10 4 lilac+;"
    "E 40 32 8 2.6 steel; E 88 60 11 4.4 lilac+; E 88 60 9 2.9 steel";
constexpr std::string_view frozenPond =
    "E 44 42 40 14 white+; E 44 43 37 12 sky; E 42 45 32 9 sky+; L 24 42 36 38 1 white; L 52 50 66 45 1 white; E -14 40 2 1 silver;"
    "E -18 45 2 1 silver; E -24 48 2 1 silver; E -27 55 2 1 silver; E -33 60 2 1 silver";

constexpr std::string_view room =
    "R -103 -70 206 140 mint+; |R 9 -70 6 68 mint; |R 33 -70 6 68 mint; |R 57 -70 6 68 mint; |R 81 -70 6 68 mint; R -103 -70 206 3 white;"
    "R -103 -2 206 26 cream; |R 3 3 20 16 cream-; |R 4 4 19 15 cream+; |R 29 3 20 16 cream-; |R 30 4 19 15 cream+; |R 55 3 20 16 cream-;"
    "|R 56 4 19 15 cream+; |R 81 3 20 16 cream-; |R 82 4 19 15 cream+; R -103 -3 206 2 wood; R -103 24 206 46 wood+;"
    "R -103 22 206 3 wood-; R -103 33 206 1 wood; R -103 44 206 1 wood; R -103 57 206 1 wood; |R 30 25 1 8 wood; |R 70 34 1 10 wood;"
    "|R 92 45 1 12 wood; |R 56 58 1 12 wood; E -16 51 59 16 navy+; E -16 50 58 15 blue+; E -16 50 52 12 cream; E -16 50 48 10 sky;"
    "E -16 50 32 6 sky+; b -86 -62 46 44 white; R -83 -59 40 38 sky; E -74 -50 7 3 white+; P lime -83 -21 -83 -32 -68 -37 -43 -28 -43 -21;"
    "R -64 -59 2 38 white; R -83 -43 40 1 white; p red -92 -64 -76 -64 -84 -40 -82 -22 -92 -22;"
    "p red -34 -64 -50 -64 -42 -40 -44 -22 -34 -22; l -95 -64 -31 -64 2 wood; b -90 -20 54 4 wood; L 18 -67 36 -62 1 grey;"
    "L 36 -62 70 -62 1 grey; L 70 -62 103 -67 1 grey; P red 22 -65 29 -63 24 -58; P yellow 36 -62 43 -62 39 -56;"
    "P blue 64 -62 71 -62 68 -56; P pink 93 -65 100 -66 98 -59; p wood- 42 -33 48 -33 42 -26; p wood- 92 -33 86 -33 92 -26;"
    "b 34 -36 66 4 wood; b 56 -27 24 16 gold; R 59 -24 18 10 sky+; P green 59 -14 66 -22 72 -14; E 60 39 36 3 wood; r 32 18 4 20 wood;"
    "r 88 18 4 20 wood; b 26 15 72 10 white; &R 26 21 72 2 red; b -44 13 28 16 teal; R -31 15 1 12 teal=; R -35 20 2 2 gold;"
    "R -28 20 2 2 gold";

constexpr std::string_view gallery =
    "R -97 -40 194 80 purple-; |R 4 -40 7 60 purple; |R 22 -40 7 60 purple; |R 40 -40 7 60 purple; |R 58 -40 7 60 purple;"
    "|R 76 -40 7 60 purple; |R 94 -40 7 60 purple; R -97 20 194 20 wood; R -97 18 194 3 wood-; R -97 26 194 1 wood-;"
    "R -97 29 194 8 crimson; R -97 30 194 1 gold; R -97 35 194 1 gold; P lilac 72 -40 78 -40 96 18 54 18; b -90 -32 66 48 gold;"
    "R -87 -29 60 42 brown; R -86 -28 58 40 sky+; E -44 -20 8 3 white+; P teal+ -86 4 -68 -12 -54 0 -42 -6 -28 4; R -86 2 58 10 lime;"
    "R -86 9 58 3 green; i -72 -16 hiddencatch_sun; i -44 0 hiddencatch_cat; b -67 -37 20 3 gold; b -16 -32 66 48 gold;"
    "R -13 -29 60 42 brown; R -12 -28 58 40 sky+; E 30 -20 8 3 white+; P teal+ -12 4 6 -12 20 0 32 -6 46 4; R -12 2 58 10 lime;"
    "R -12 9 58 3 green; i 2 -16 hiddencatch_sun; i 30 0 hiddencatch_duck; b 7 -37 20 3 gold";

constexpr std::string_view curtain =
    "R -103 -70 206 140 crimson; |R 6 -70 7 140 red; |R 30 -70 7 140 red; |R 54 -70 7 140 red; |R 78 -70 7 140 red;"
    "|R 20 -70 2 140 crimson-; |R 44 -70 2 140 crimson-; |R 68 -70 2 140 crimson-; |R 92 -70 2 140 crimson-; R -1 -70 2 140 crimson=;"
    "|e 17 -68 18 14 red; |e 52 -68 18 14 red; |e 87 -68 18 14 red; R -103 62 206 3 gold";

constexpr std::string_view magnifier = "l 7 7 16 16 4.4 wood; a 0 0 9 0 360 3 gold; A 0 0 5.4 280 340 1.2 white";
constexpr art::Size scene{206, 140};

constexpr ArtRow piece(std::string_view name, std::string_view recipe) { return {.name = name, .recipe = recipe}; }

constexpr ArtRow pictureRows[] = {
    {.name = "hiddencatch_scene_park", .landscape = park, .recipe = parkGround, .size = scene, .corners = 4, .outline = false},
    {.name = "hiddencatch_scene_beach", .landscape = beach, .recipe = beachGround, .size = scene, .corners = 4, .outline = false},
    {.name = "hiddencatch_scene_room", .recipe = room, .size = scene, .corners = 4},
    {.name = "hiddencatch_scene_sea", .landscape = reef, .size = scene, .corners = 4},
    {.name = "hiddencatch_scene_space", .landscape = moonscape, .recipe = moonGround, .size = scene, .corners = 4, .outline = false},
    {.name = "hiddencatch_scene_winter", .landscape = snowfield, .recipe = frozenPond, .size = scene, .corners = 4, .outline = false},

    piece("hiddencatch_alien", "|l 3 -7 6 -12 1.4 lime; |l 3 6 4 11 3 purple; o 0 5 5 4 purple; o 0 -3 9 6 lime; f 0 -3 4 wide"),
    piece("hiddencatch_anchor", "a 0 2 9 95 265 3 steel; l 0 -7 0 10 3 steel; l -5 -3 5 -3 2 steel; a 0 -9 2.6 0 360 2 steel"),
    piece("hiddencatch_apple", "l 0 -5 1 -10 1.4 brown; e 5 -9 3 2 lime; o 0 1 8 7 red; *"),
    piece("hiddencatch_ball", "e 0 0 9 9 white; &P red 0 0 -12 -8 -2 -12; &P blue 0 0 12 -6 12 6; &P yellow 0 0 -8 12 4 12; *"),
    piece("hiddencatch_balloon", "L 0 4 2 13 1 white; p red -2 6 2 6 0 2; e 0 -5 7 8 red; *"),
    piece("hiddencatch_basket", "a 0 -1 8 270 450 2 wood; e -3 -2 3 3 red; e 3 -2 3 3 lime; p wood -11 0 11 0 8 10 -8 10; &R -11 4 22 1 wood="),
    piece("hiddencatch_bear", "|e 6 -10 3 3 wood; |e 6 9 4 3 wood; o 0 5 6 6 wood; o 0 -4 8 7 wood; f 0 -4 4 cute; |p red 0 4 4 2 4 6"),
    piece("hiddencatch_bee", "e 1 -6 3 4 ice; e 5 -5 3 3 ice; e 0 1 8 6 yellow; &R -1 -6 2 14 ink; &R 3 -6 2 14 ink; R -5 -1 1 2 ink"),
    piece("hiddencatch_bird", "p blue 5 0 13 -4 11 3; p orange -8 -3 -13 -1 -8 1; e 0 0 9 6 blue; &E -2 4 6 3 white; p sky -1 0 3 -10 7 -1; R -6 -2 1 2 ink"),
    piece("hiddencatch_boat", "p white 1 -12 11 4 1 4; p yellow -1 -8 -1 4 -9 4; p red -12 5 12 5 8 11 -8 11"),
    piece("hiddencatch_books", "b -11 -8 6 18 red; b -5 -5 6 15 blue; p yellow 1 -6 6 -8 12 8 7 10; R -10 -4 4 1 white; R -4 -1 4 1 white"),
    piece("hiddencatch_bottle", "r -2 -12 4 4 wood; r -2 -9 4 6 green; b -5 -4 10 15 green; *; &R -5 1 10 5 cream"),
    piece("hiddencatch_butterfly", "|e 5 4 4 4 yellow; |e 6 -3 5 5 magenta; |E 7 -4 2 2 white; l 0 -5 0 6 2 dark"),
    piece("hiddencatch_cactus", "|l 0 -2 6 -3 3 green; |l 6 -3 6 -7 3 green; l 0 -9 0 3 5 green; p orange -6 3 6 3 4 11 -4 11"),
    piece("hiddencatch_cake", "b -10 -2 20 12 pink; &R -10 -2 20 4 white; r -1 -8 2 6 sky; e 0 -10 1.6 2 yellow; |e 6 -3 2 2 red"),
    piece("hiddencatch_cat", "a 7 4 5 40 190 2.4 orange; o 1 6 6 5 orange; |p orange 2 -7 8 -12 8 -3; o 0 -3 8 6 orange; f 0 -3 4 cute"),
    piece("hiddencatch_chest", "o 0 -3 11 6 brown; r -11 -2 22 11 wood; |R 6 -8 2 17 gold; b -2 -3 5 6 gold"),
    piece("hiddencatch_clock", "e 0 0 10 10 red; E 0 0 7.4 7.4 white; L 0 0 0 -5 1 ink; L 0 0 4 2 1 ink"),
    piece("hiddencatch_cloud", "|e 7 2 6 4 white; e 0 -1 8 6 white"),
    piece("hiddencatch_comet", "p sky -7 -1 12 -9 6 -2 12 -1 -2 8; e -5 3 5 5 white"),
    piece("hiddencatch_crab", "|l 5 3 10 8 1.6 red; |e 10 -5 3 4 red; o 0 2 8 5 red; f 0 1 4 cute"),
    piece("hiddencatch_crystal", "|p teal 2 9 5 -3 10 -5 10 2 7 9; p mint -4 9 -5 -5 0 -11 5 -5 4 9; *"),
    piece("hiddencatch_duck", "p yellow 5 1 12 -3 9 7; o 1 4 9 5 yellow; e -10 -3 3 1.6 orange; e -4 -4 5 5 yellow; R -6 -6 1 2 ink"),
    piece("hiddencatch_fish", "p orange 5 0 12 -6 12 6; e -2 0 9 6 gold; &R 0 -7 2 14 lava; R -7 -2 2 2 ink"),
    piece("hiddencatch_flag", "p red -6 -11 10 -6 -6 0; l -6 -11 -6 11 2 silver"),
    piece("hiddencatch_frog", "|e 7 6 4 3 green; |e 4 -5 3 3 green; o 0 2 8 6 green; &E 0 6 5 3 lime+; f 0 -1 4 happy"),
    piece("hiddencatch_gift", "|e 4 -7 4 3 yellow; b -9 -5 18 15 red; &R -2 -5 4 15 yellow"),
    piece("hiddencatch_icecream", "p wood -5 -1 5 -1 0 12; e 0 -4 6 6 pink; *; e 1 -10 2 2 red"),
    piece("hiddencatch_jelly", "|l 2 2 3 11 1.6 lilac; |l 6 2 8 9 1.6 lilac; o 0 -3 9 7 pink; *; f 0 -3 4 cute"),
    piece("hiddencatch_key", "l -2 0 10 0 2.4 gold; r 7 0 3 5 gold; a -6 0 4 0 360 2.6 gold"),
    piece("hiddencatch_kite", "L 0 6 6 12 1 white; e 6 12 2 1.6 yellow; p red 0 -12 8 -4 0 8 -8 -4; &P yellow 0 -12 8 -4 0 -4; &P yellow 0 8 -8 -4 0 -4"),
    piece("hiddencatch_melon", "p green 0 -10 12 7 0 10 -12 7; P red 0 -9 9 4 0 7 -9 4; |R 2 1 1 2 ink; R 0 -3 1 2 ink"),
    piece("hiddencatch_moon", "e 0 0 10 10 yellow; E 6 -3 8 8 clear"),
    piece("hiddencatch_mushroom", "b -3 0 7 10 cream; e 0 -3 10 6 red; |&E 5 -3 2 1.6 white; &E 0 -6 2 1.4 white"),
    piece("hiddencatch_octopus", "|l 2 3 3 11 3 purple; |l 6 2 11 8 3 purple; o 0 -3 8 8 purple; *; f 0 -2 4 cute"),
    piece("hiddencatch_pail", "a 0 -3 7 270 450 1.4 white; p blue -8 -3 8 -3 6 10 -6 10; S 0 3 3.4 yellow"),
    piece("hiddencatch_penguin", "|e 4 10 3 1.6 orange; |l 7 0 10 5 3 navy; o 0 0 7 10 navy; &E 0 2 5.4 8 white; |R 2 -3 1 2 ink; E 0 0 2 1 orange"),
    piece("hiddencatch_planet", "e 0 0 8 8 orange; &R -8 -4 16 2 cream; l -12 4 12 -2 2.4 pink"),
    piece("hiddencatch_puffer", "s 0 0 12 khaki; e 0 0 8 8 yellow; f 0 0 4 wide"),
    piece("hiddencatch_ring", "a 0 0 7.4 0 360 5 white; &R -2 -12 5 24 red; &R -12 -2 24 5 red"),
    piece("hiddencatch_robot", "l 0 -12 0 -8 1.6 red; |l 3 7 3 11 3 steel; |l 6 2 9 6 2 steel; b -5 0 11 8 blue; b -7 -9 14 10 silver; |R 2 -6 2 3 red"),
    piece("hiddencatch_rocket", "|p red 3 0 9 10 3 7; p yellow -3 7 3 7 0 12; e 0 -2 5 10 white; &R -6 -13 12 6 red; E 0 -2 2.4 2.4 blue"),
    piece("hiddencatch_saucer", "e 0 -3 6 5 ice; *; e 0 2 12 4 silver; |E 6 2 1.4 1.4 red; E 0 3 1.4 1.4 yellow"),
    piece("hiddencatch_shell", "r -4 4 8 4 pink; e 0 -1 9 7 pink; |&L 1 6 5 -6 1 pink=; &L 0 6 0 -8 1 pink="),
    piece("hiddencatch_snail", "l -9 6 9 6 4 cream; l -9 6 -9 -2 4 cream; R -10 -2 1 2 ink; e 2 0 7 7 orange; &A 2 0 3.4 0 290 1.4 brown"),
    piece("hiddencatch_snowman", "e 0 6 8 7 white; e 0 -4 6 5 white; l -5 1 5 1 2 red; b -4 -13 8 5 navy; |R 2 -5 1 2 ink; E 0 -2 1.4 1 orange"),
    piece("hiddencatch_star", "s 0 0 10 yellow; *"),
    piece("hiddencatch_starfish", "s 0 0 11 orange; |R 1 -1 1 2 ink"),
    piece("hiddencatch_sun", "l -11 0 11 0 2 orange; l 0 -11 0 11 2 orange; |l -8 -8 8 8 2 orange; e 0 0 8 8 yellow; f 0 0 4 happy"),
    piece("hiddencatch_teapot", "a 8 1 4 0 180 2 teal; l -6 3 -11 -3 3 teal; e 0 -6 2 2 gold; o 0 2 8 7 teal; *; &R -8 2 16 2 white"),
    piece("hiddencatch_tulip", "l 0 -2 0 11 2 green; |p green 0 10 8 1 5 10; p magenta -6 -11 -2 -8 0 -12 2 -8 6 -11 6 -3 0 1 -6 -3"),
    piece("hiddencatch_turtle", "|l 4 3 7 7 3 lime; e -10 0 4 3 lime; R -12 -1 1 1 ink; e 1 -1 9 6 forest; &E 1 -2 3 2 khaki; &E 7 0 2 2 khaki"),

    {.name = "ui_quiz_wrong_gallery", .recipe = gallery, .size = {194, 80}, .corners = 4},
    {.name = "menu_hidden_catch", .recipe = magnifier},
    {.name = "ui_quiz_wrong_magnifier", .recipe = magnifier, .zoom = 1.8f},
    {.name = "ui_quiz_wrong_play_round_cell", .recipe = curtain, .size = scene, .corners = 4},
    {.name = "ui_quiz_wrong_play_find", .recipe = magnifier, .zoom = 0.7f, .grey = true},
    {.name = "ui_quiz_wrong_play_find_success", .recipe = "E 0 0 9 9 sky+; l 7 7 16 16 4.4 wood; a 0 0 9 0 360 3 gold; S 0 0 6 red", .zoom = 0.7f},
    {.name = "ui_quiz_wrong_play_success", .recipe = "a 0 0 16 0 360 3.4 yellow"},
    {.name = "ui_quiz_wrong_play_fail", .recipe = "|l -9 -9 9 9 5 red"},
    {.name = "ui_quiz_wrong_play_gameover",
     .recipe = "l 14 14 32 32 9 wood; e 0 0 24 24 gold; e 0 0 19 19 ice; f 0 2 7 sad; L 4 -19 1 -12 1 ink; L 1 -12 7 -8 1 ink; e -27 -16 2.4 4 sky",
     .zoom = 1.2f, .motion = art::Sway},
};

constexpr SoundRow soundRows[] = {
    {"hiddencatch_start", "triangle 0 0.12 g5; triangle 0.25 0.12 g5; triangle 0.5 0.3 d6"},
    {.name = "hiddencatch_time", .tones = "wood 0 0.04 900; wood 0.5 0.04 700; sine 0.9 0.1 100 1 0.01", .volume = 0.4f},
    {"hiddencatch_catch", "bell 0 0.12 e6; bell 0.08 0.3 a6"},
    {"hiddencatch_fail", "square 0 0.1 180 0.9 0.5; square 0.13 0.2 150 0.8 0.5"},
    {.name = "hiddencatch_clear", .like = "win"},
    {"hiddencatch_gameover", "triangle 0 0.22 a4; triangle 0.25 0.22 g4; triangle 0.5 0.22 e4; triangle 0.75 0.6 d4 0.8"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
