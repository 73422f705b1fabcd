/*
 * Holds the forest map's stage sets as data: each one joins a name to a landscape function and to
 * a recipe, the text that draws the things standing there. forestSets hands the table to
 * scenes.cpp, where scenePicture looks for the set whose name begins the wanted picture name.
 * paintSet then paints the landscape and lays the recipe over it, and the climber comes after
 * both, with weather and visitors before him when the name asks for an outcome. Several sets share
 * one landscape, so a change to a landscape function shows in each set that names it, while a
 * recipe belongs to one set alone.
 */
#include "game/modes/adventure/scenes/stage_sets.h"

namespace adventure {
namespace {

// clang-format off
art::Landscape woods()
{
    using namespace art::shape;
    // The members have to stay in the order in which Landscape declares them, as designated
    // initialisers demand. A row opens with its shape and holds two colours written as 0xRRGGBB.
    // It may stop early: meadow gives seven values where giantTree gives eight, and the eighth
    // then takes its default. The paler giantTree row comes before the darker one, which makes the
    // first look farther away.
    return {.sky = {0xb8d8a0, 0x78b098, 0x487c84},
            .ground = {{giantTree, 10, 18, 110, 0x4c8878, 0x50707c, 130, 38}, {giantTree, 0, 18, 124, 0x387858, 0x5c5058, 50, 158},
                       {bush, 0, 18, 9, 0x488c60, 0xa8d078, 40, 30}, {meadow, 0, 20, 0, 0x5c9c60, 0xd8e890, 0}},
            .strewn = {{flakes, 0.3f, 1, 26, 14, 0xf0f8b0, 0xd8f4a0, 10}}};
}

// The dark ground behind spiderweb, mist, presence, thorn, giantspider, altar, witch, gameover3
// and gameover4. Their recipes lean on it for contrast, as with the white threads of spiderweb and
// the cream spikes of thorn, so look at these sets again after making a colour here lighter.
art::Landscape deepWoods()
{
    using namespace art::shape;
    // The giantTree row begins with the same 0, 18, 124 as the second one in woods and differs
    // mainly in its darker colours, so the two places look related. With no strewn member named,
    // that list is left at its default.
    return {.sky = {0x8c88b0, 0x5c5c90, 0x383c68},
            .ground = {{bareTree, 14, 18, 70, 0x48486c, 0xffffff, 110, 34}, {giantTree, 0, 18, 124, 0x30485c, 0x403850, 40, 160},
                       {mushroom, 100, 18, 9, 0xb878c8, 0xf0e4f4, 30, 52}, {meadow, 0, 20, 0, 0x4c6870, 0x98c8a0, 0}}};
}

// Serves night, lodge, gameclear4 and gameover2. Short shape names such as moon, fir and stars
// come in through the using directive inside the function, which keeps them from clashing with
// other names in the file.
art::Landscape nightWoods()
{
    using namespace art::shape;
    // Rows run from the far things to the near ones, here moon, then fir, then meadow, and meadow
    // closes the ground list of each landscape in this file. Put a new row at the place that fits
    // its distance.
    return {.sky = {0x5868a0, 0x34407c, 0x202450},
            .ground = {{moon, 108, 68, 11, 0xfff1cf, 0xffffff, 0}, {fir, 6, 20, 44, 0x284460, 0x385878, 70, 22},
                       {meadow, 0, 20, 0, 0x38586c, 0x88b8b0, 0}},
            .strewn = {{stars, 0.5f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 0}}};
}

// The bright daytime place of fruit, bridge, crossroad, chicken, ore, flower and gameclear1. Pale
// things need care here: the ropes of bridge and the signs of crossroad are khaki and wood, which
// stand out against its blues and greens.
art::Landscape clearing()
{
    using namespace art::shape;
    // The sky colours go from a warm 0xfce8b0 to a blue 0x88bcd8, so unlike the other forest skies
    // this one changes its hue more than its brightness.
    return {.sky = {0xfce8b0, 0xb8dcc8, 0x88bcd8},
            .ground = {{peaks, 0, 30, 34, 0x88a8c0, 0xf0f8ff, 110}, {fir, 4, 20, 26, 0x589878, 0x88b89c, 70, 15},
                       {meadow, 0, 20, 0, 0x78b468, 0xf8e090, 0}},
            .strewn = {{cloud, 0.7f, 0.95f, 14, 18, 0xffffff, 0xe8f0f8, 30}}};
}

// Used by stump and by the endings gameclear2 and gameclear3. The other two good endings take
// clearing and nightWoods, so restyling this function does not touch them.
art::Landscape sunset()
{
    using namespace art::shape;
    // The hills row gives 0x885878 for both of its colours, so whatever the shape draws in its
    // second colour melts into the first and the hills stay a flat outline. Give it two different
    // colours only if that detail should show.
    return {.sky = {0xfcc078, 0xe88878, 0x885c90},
            .ground = {{sun, 100, 36, 14, 0xfff0b0, 0xffd080, 0}, {hills, 0, 26, 12, 0x885878, 0x885878, 80},
                       {fir, 2, 20, 30, 0x584868, 0x685878, 40, 52}, {meadow, 0, 20, 0, 0x6c8058, 0xf0c078, 0}}};
}

// A landscape is named without parentheses: these functions are not constexpr, so a constexpr
// table can hold only their addresses, and the landscape is built later, when a set is painted. An
// event's name must be spelled as its EVENT_TYPE enumerator, because outcomes are looked up by it,
// and the beginnings "gameclear" and "gameover" choose the climber's mood. Recipe numbers start
// from scene point 56, 80 with negative y going up, so the spider at 26 -58 lands on 82, 22. The
// climber stands around recipe x 82 and covers what is drawn there. Joined string pieces need a
// ";" between their commands.
constexpr StageSet setsOfForest[] = {
    {"bush", woods,
     "e -28 -16 20 17 forest; e 22 -14 18 15 forest; e -4 -30 24 20 green; E -2 -16 14 10 forest=; e -22 -7 17 10 green; e 16 -6 18 9 green;"
     "E -14 -38 4 2 lime; E 6 -42 4 2 lime; E -32 -24 3 2 green; e -26 -8 2 2 red; e -19 -11 2 2 red; e 22 -8 2 2 red;"
     "t -2 -19 9; t 9 -26 4; t -11 -24 3"},
    {"fruit", clearing,
     "p brown -13 2 -8 -8 -7 -40 5 -40 6 -8 12 2; &L -2 -4 -3 -30 1 brown=; l 2 -30 22 -42 4 brown;"
     "e -28 -48 20 15 forest; e 24 -50 20 14 forest; e -2 -58 28 18 green; e -14 -44 14 8 green;"
     "e -34 -42 4 4 red; *; e -16 -58 4 4 red; *; e 4 -48 4 4 orange; *; e 12 -64 4 4 red; *; e 30 -42 4 4 red; *; e -14 -38 4 4 orange; *;"
     "e 36 -54 4 4 orange; *; e 20 -2 4 4 red; *; e -24 0 4 4 orange; *"},
    {"spiderweb", deepWoods,
     "L 0 -40 -56 -76 1 white; L 0 -40 0 -80 1 white; L 0 -40 56 -80 1 white; L 0 -40 62 -36 1 white; L 0 -40 44 2 1 white;"
     "L 0 -40 0 2 1 white; L 0 -40 -44 2 1 white; L 0 -40 -56 -38 1 white;"
     "A 0 -40 9 0 360 1 white; A 0 -40 18 0 360 1 white; A 0 -40 27 0 360 1 silver; A 0 -40 36 0 360 1 silver;"
     "i 26 -58 tale_spider; i -24 -22 tale_spidercocoon; t 14 -22 3; t -20 -56 3"},
    {"night", nightWoods,
     "p khaki -50 0 -24 -38 2 0; &P khaki- -24 -38 2 0 -12 0; P coal -32 0 -24 -24 -16 0; l -24 -38 -24 -43 2 wood;"
     "l 12 0 34 -5 4 brown; l 12 -5 34 0 4 wood; i 23 -14 tale_fire; E 20 -30 1 1 yellow; E 27 -35 1 1 orange;"
     "E -46 -46 1.5 1.5 yellow; E -40 -46 1.5 1.5 yellow"},
    {"bridge", clearing,
     "P navy -34 -12 38 -12 30 12 -28 12; P blue -22 4 26 4 24 12 -20 12;"
     "p stone -60 -14 -30 -14 -34 -4 -26 12 -60 12; &R -60 -14 32 3 green; p stone 34 -14 48 -12 52 12 28 12 37 0; &R 30 -14 24 3 green;"
     "l -32 -14 -14 -8 4 wood; l -14 -8 8 -7 4 wood; l 16 -8 36 -14 4 wood; l 11 -4 13 4 3 wood; l -34 -12 -34 -36 4 brown; l 38 -12 38 -36 4 brown;"
     "L -34 -33 -14 -24 1.4 khaki; L -14 -24 16 -24 1.4 khaki; L 16 -24 38 -33 1.4 khaki;"
     "L -22 -27 -22 -12 1 khaki; L -9 -24 -9 -9 1 khaki; L 4 -24 4 -9 1 khaki; L 24 -27 24 -12 1 khaki"},
    {"wolf", woods,
     "e -36 -8 16 11 stone; l -14 -6 -26 -18 7 grey; e -2 -11 13 12 grey; &E 2 -8 7 9 white; e -7 -1 5 3 silver; e 8 -1 5 3 silver;"
     "p grey -12 -34 -10 -50 0 -40; p grey 16 -34 14 -50 4 -40; P pink -9 -40 -9 -46 -5 -41; P pink 13 -40 13 -46 9 -41;"
     "o 2 -30 15 12 grey; &E 2 -23 9 6 white; f 2 -31 6 sad; E 2 -27 2 1.4 ink; e 20 -34 1.5 2.5 sky"},
    {"mist", deepWoods,
     "l -6 0 -4 -40 4 brown; p wood -22 -40 10 -42 17 -36 10 -30 -22 -29; &L -16 -35 6 -36 1 wood=;"
     "E -30 -56 34 6 silver; E -18 -60 18 5 white; E 38 -46 30 5 silver; E 46 -49 16 4 white; E -34 -20 30 7 silver; E -40 -24 16 5 white;"
     "E 14 -14 34 7 silver; E 6 -19 18 5 white; E -18 -2 44 7 white; E 40 2 26 5 silver; E 70 -66 30 4 silver"},
    {"presence", deepWoods,
     "p black -6 0 0 -30 16 -34 24 0; o 10 -37 10 10 black; E 9 -37 2 1.4 yellow; E 16 -37 2 1.4 yellow;"
     "p brown -26 3 -18 -10 -18 -82 2 -82 2 -10 8 3; &L -12 -6 -13 -70 1 brown=; &E -6 -46 3 5 brown=; e 2 -24 3 3 black;"
     "e -38 -6 16 10 forest; E 30 2 3 1 coal; E 38 5 3 1 coal; E 46 2 3 1 coal"},
    {"goblin", woods,
     "e -34 -13 15 14 khaki; p khaki -40 -24 -42 -33 -27 -33 -29 -24; R -40 -26 12 2 red; i -34 -11 icon_coin; i -4 -19 tale_goblin;"
     "b 16 -14 22 14 brown; e 27 -14 11 3 wood; i 23 -20 tale_die; e 33 -16 3 2 gold; e 33 -18 3 2 gold; t -20 -38 4"},
    {"thorn", deepWoods,
     "a -28 -6 24 270 450 4 olive; a 14 -4 26 270 450 4 olive; a -8 -24 28 250 460 4 forest; a -46 -34 22 0 170 4 forest; a 0 0 14 270 450 3 forest;"
     "p cream -12 -53 -9 -61 -5 -53; p cream 8 -48 16 -53 14 -44; p cream -30 -44 -35 -51 -26 -48; p cream 20 -31 26 -37 26 -28;"
     "p cream 36 -20 44 -22 39 -14; p cream -40 -28 -44 -35 -35 -30; p cream -2 -15 1 -22 4 -15; p cream -16 -27 -10 -31 -11 -23;"
     "p cream -50 -16 -56 -20 -48 -21; e 18 -38 4 4 crimson; *; e -28 -30 4 4 crimson; *"},
    {"lodge", nightWoods,
     "r 10 -62 9 22 stone; E 16 -68 4 3 silver; E 22 -74 6 3 silver; r -40 -34 68 34 wood; &R -40 -27 68 1 wood=; &R -40 -20 68 1 wood=;"
     "&R -40 -13 68 1 wood=; &R -40 -6 68 1 wood=; p crimson -48 -32 -30 -56 18 -56 36 -32; &R -48 -48 90 1 crimson=; &R -48 -40 90 1 crimson=;"
     "b 4 -24 15 24 brown; E 15 -12 1 1 gold; b -30 -27 20 16 brown; R -28 -25 16 12 yellow; R -21 -25 2 12 brown; R -28 -20 16 1 brown; b 0 0 23 3 stone"},
    {"mushroom", woods,
     "b -14 -30 16 31 cream; e -6 -38 28 16 red; &E -20 -42 5 4 white; &E -2 -48 6 3 white; &E 10 -37 5 4 white; &E -8 -34 3 2 white;"
     "b 22 -14 8 15 cream; e 26 -18 14 8 purple; &E 21 -20 3 2 lilac; &E 31 -19 2 2 lilac;"
     "b -41 -11 6 12 cream; e -38 -14 11 7 orange; &E -40 -16 3 2 yellow; b 7 -4 4 8 cream; e 9 -5 6 4 sky; t 32 -40 3"},
    {"crossroad", clearing,
     "P khaki 20 12 -8 -2 -56 -8 -56 -12 0 -7 6 -12 14 -12 14 -6 48 -12 56 -12 30 -2 52 12;"
     "l -8 0 -8 -60 5 brown; p wood -18 -60 16 -62 24 -56 16 -50 -18 -49; &L -12 -55 12 -56 1 wood=;"
     "p khaki 2 -45 -32 -46 -40 -40 -32 -34 2 -34; &L -28 -40 -4 -40 1 khaki=; p wood -16 -31 12 -26 18 -19 9 -16 -18 -21;"
     "e -10 -67 5 4 black; e -5 -71 3 3 black; p gold -3 -72 2 -70 -3 -69; e -14 0 7 3 stone"},
    {"giantspider", deepWoods,
     "L -4 -80 -4 -50 1 white; A -56 -80 24 90 180 1 white; A -56 -80 14 90 180 1 white; L -56 -80 -34 -58 1 white; i -4 -28 tale_giantspider"},
    {"snake", woods,
     "i -26 -20 tale_snake; i 18 -18 tale_redsnake; i -4 -30 tale_snake; e -4 -6 36 10 khaki; &L -38 -9 -10 -2 1 brown; &L -20 -12 14 -2 1 brown;"
     "&L 28 -11 -2 1 1 brown; e -12 -14 5 6 cream; *; e 1 -13 5 6 cream; *; l -44 -4 -32 -9 2 wood; l 26 -8 38 -12 2 wood"},
    {"stump", sunset,
     "p brown -34 2 -24 -8 -24 -26 16 -26 16 -8 28 2; &L -16 -22 -18 0 1 brown=; &L -2 -20 -2 0 1 brown=; &L 9 -22 12 0 1 brown=;"
     "e -4 -26 20 7 khaki; E -4 -26 15 5 wood; E -4 -26 13 4 khaki; E -4 -26 8 2.5 wood; E -4 -26 5 1.5 khaki;"
     "l -20 -28 -23 -38 1.4 green; e -27 -39 4 2 lime; e -19 -41 4 2 lime; e 18 -14 6 2 orange; e 19 -9 5 2 orange; e -40 -2 9 5 green;"
     "e 4 -50 3 4 yellow; e 9 -49 3 3 yellow"},
    {"altar", deepWoods,
     "b -40 -8 72 10 stone; b -30 -26 52 18 stone; &R -30 -19 52 1 stone=; &E -4 -14 4 3 crimson; b -34 -30 60 5 grey; i -4 -46 tale_idol;"
     "r -40 -20 4 12 cream; e -38 -24 2 4 lilac; r 28 -20 4 12 cream; e 30 -24 2 4 lilac; E -22 -8 7 2 moss; E 14 -26 6 2 moss"},
    {"help", woods,
     "e -42 -8 10 9 khaki; &R -52 -11 20 2 brown; l -30 -2 -14 -4 6 navy; e -32 -4 3 5 brown; e -4 -7 14 8 teal; l 2 -3 14 3 4 teal; e 16 3 3 2 peach;"
     "o 17 -11 10 9 peach; &E 14 -19 11 5 brown; f 18 -10 4 beaten; e 36 -1 9 2 wood; e 36 -4 5 4 wood; s 8 -28 3 yellow; s 19 -32 4 yellow; s 29 -26 3 yellow"},
    {"witch", deepWoods,
     "A -8 -26 26 0 300 3 purple; A -6 -26 18 120 420 3 lilac; A -8 -26 10 240 540 2 magenta; e -8 -26 3 3 white;"
     "l 4 -54 44 -58 2 wood; p khaki 8 -55 -6 -60 -6 -48; i 26 -58 tale_witch; t -38 -46 5; t 22 -16 4; t -40 -12 3;"
     "E -30 4 3 1 coal; E -18 7 3 1 coal; E -4 7 3 1 coal; E 10 5 3 1 coal"},
    {"chicken", clearing,
     "l -48 0 -48 -24 4 wood; l -30 0 -32 -20 4 wood; l -54 -16 -26 -12 3 wood; i 2 -21 tale_hen;"
     "e 30 -4 5 4 yellow; e 33 -9 3.5 3.5 yellow; P orange 36 -10 39 -9 36 -8; E 34 -10 0.8 0.8 ink; E 22 3 1 1 gold; E 16 5 1 1 gold; l -22 -44 -17 -40 2 white"},
    {"ore", clearing,
     "p stone -60 2 -60 -58 -34 -72 -4 -66 24 -46 42 2; &L -40 -66 -46 -40 1 stone=; &L 8 -52 20 -30 1 stone=; &E -26 -70 20 5 moss;"
     "&E -10 -4 24 38 coal; &E -10 -2 17 29 ink; p sky -44 0 -48 -18 -42 -26 -37 -16 -38 0; p ice -38 0 -34 -13 -29 -9 -32 0;"
     "p lilac 20 0 20 -14 26 -21 29 -12 26 0; p sky 27 0 33 -10 36 -5 33 1; t -42 -26 4; t -8 -16 3; t 26 -22 3"},
    {"flower", clearing,
     "l -34 0 -36 -26 2 green; l -8 0 -6 -38 2 green; l 22 2 24 -22 2 green; e -14 -14 6 3 green; e 0 -20 6 3 green; e 28 -8 5 2 green; e -40 -10 5 2 green;"
     "e -15 -42 7 6 pink; e 3 -42 7 6 pink; e -6 -50 6 7 pink; e -12 -33 6 6 pink; e 0 -33 6 6 pink; e -6 -40 5 5 yellow;"
     "s -36 -28 11 lilac; e -36 -28 3 3 white; s 24 -24 10 orange; e 24 -24 3 3 yellow; s -22 -2 5 white; s 8 0 5 sky; s -48 0 5 red; s 38 2 4 pink;"
     "e 26 -52 3 4 sky; e 31 -51 3 3 sky"},
    {"box", woods,
     "o -6 -28 25 13 brown; r -31 -26 50 24 brown; &R -31 -17 50 1 brown=; r -32 -27 52 3 gold; r -24 -39 4 37 gold; r 8 -39 4 37 gold;"
     "b -11 -28 10 12 gold; R -7 -24 2 5 ink; e -28 0 18 7 wood; e 12 1 22 6 wood; l 32 -4 38 -32 2 wood; p steel 28 -10 37 -8 34 1 28 0; t -32 -42 5; t 20 -44 3"},

    {"gameclear1", clearing, "P khaki -20 12 -6 -12 6 -12 50 12; l -24 0 -24 -48 6 brown; l 24 0 24 -48 6 brown; b -32 -56 64 11 wood; s 0 -51 5 yellow; e -28 -56 9 5 green; e 28 -56 9 5 green"},
    {"gameclear2", sunset, "p brown -56 2 -48 -80 -34 -80 -32 2; e -38 -72 28 14 forest; l 10 0 10 -46 2 wood; p red 11 -46 36 -39 11 -30; e 10 0 12 5 stone; t -12 -40 6; t 40 -58 4"},
    {"gameclear3", sunset, "r -50 -26 30 24 cream; p red -54 -24 -35 -44 -16 -24; R -40 -18 8 8 yellow; r -14 -44 18 42 stone; p blue -18 -42 -5 -66 8 -42; E -5 -34 4 4 gold;"
                           "r 8 -22 28 22 cream; p orange 4 -20 22 -38 40 -20; R 18 -14 8 14 brown; s -36 -62 5 yellow; s 28 -56 6 pink; t 50 -66 5"},
    {"gameclear4", nightWoods, "b -30 -14 52 15 stone; i -4 -24 icon_trophy; s -36 -52 6 yellow; s 24 -50 7 pink; t -6 -60 8"},
    {"gameover1", woods, "p stone -60 2 -60 -56 -40 -56 -40 -40 -20 -40 -20 -24 0 -24 0 -10 18 -10 18 2; &R -60 -56 20 3 green; &R -40 -40 20 3 green; &R -20 -24 20 3 green;"
                         "&R 0 -10 18 3 green; e 34 -2 7 5 silver; e 44 -5 5 4 silver; e 28 -22 6 3 red"},
    {"gameover2", nightWoods, "b -44 -18 56 10 wood; e -22 -21 18 5 khaki; e -30 -6 8 8 brown; E -30 -6 2 2 gold; l 12 -14 28 -10 2 wood; i 34 -21 tale_villager"},
    {"gameover3", deepWoods, "l -14 0 -8 -40 4 brown; p wood -28 -46 8 -38 14 -30 5 -27 -30 -35; e 22 -8 10 9 khaki; &R 12 -11 20 2 brown; i -40 -14 tale_thorn; E -44 -54 2 1 yellow; E -37 -54 2 1 yellow"},
    {"gameover4", deepWoods, "i -26 -14 tale_fire; i 0 -18 tale_golem; i 26 -12 tale_fire"},
};
// clang-format on

}

// The span points straight at the table, which has static storage, so callers may keep it or
// references to its sets for as long as the program runs. The order of the rows matters only if
// two sets share a name: the first then answers and the second is never painted.
std::span<const StageSet> forestSets() { return setsOfForest; }

}
