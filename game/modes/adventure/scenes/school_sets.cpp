/*
 * Holds the stage sets for the magic map: five landscape functions for the rooms and grounds of
 * the school, and a table that gives each event or ending its place and its recipe. schoolSets
 * passes the table to scenePicture, which takes it when the map is ADVENTURE_TYPE::magic and the
 * forest table otherwise. From there a set is treated like any forest set: landscape first, recipe
 * over it, then the figures of the outcome and the climber. The endings bear the same names in
 * both tables, and the map's part of the picture name tells them apart.
 */
#include "game/modes/adventure/scenes/stage_sets.h"

namespace adventure {
namespace {

// clang-format off
art::Landscape hall()
{
    using namespace art::shape;
    // Rooms add three wall members to what an outdoor place has, and they must stay behind ground
    // to keep the order in which Landscape declares them. The sky has two colours here, as in
    // darkHall and study, while the places without a wall give three. This landscape stands behind
    // magicknight, magicdoor, magicimp, magicgoblin, magicbully and gameclear2.
    return {.sky = {0xb49cc4, 0x8c78b0},
            .ground = {{archWindow, 26, 56, 40, 0x8c70a8, 0xb0dcf4, 20, 56}, {checker, 0, 20, 0, 0xd8b8c8, 0xb89cc0, 0}},
            .wall = stoneWall, .wallColor = 0x9c80b8, .wallSecond = 0xe0c8f0};
}

// The night side of the school, behind magiccorridor, magictrap, magicnight, magichiding,
// magicunderground, magicsummon, magicdarkwizard, gameover3 and gameover4. Many of these recipes
// draw thin lines in white, ice, pink or lilac that would fade on a lighter wall, so keep the wall
// and floor dark when changing the colours.
art::Landscape darkHall()
{
    using namespace art::shape;
    // It shares stoneWall, archWindow and checker with hall and changes mainly the colours, so
    // both read as the same building at different hours. The torch row alone fills the eighth
    // value, with 98; the others leave it at its default.
    return {.sky = {0x68608c, 0x484470},
            .ground = {{archWindow, 134, 60, 36, 0x484070, 0x8898d8, 10}, {torch, 8, 52, 12, 0x484060, 0xfcb060, 0, 98},
                       {checker, 0, 20, 0, 0x787098, 0x605884, 0}},
            .wall = stoneWall, .wallColor = 0x544c7c, .wallSecond = 0x9890b8};
}

// The furnished room for magicalchemy, magiclibrary, magicprincipal, magicbox, magicgift,
// gameover1 and gameover2. Much of what these sets place in it is brown or wood, so a browner wall
// would swallow their desks and shelves.
art::Landscape study()
{
    using namespace art::shape;
    // This is the one room with panelWall and planks in place of stoneWall and checker. The white
    // second colour stands in the shelf, the planks and the wall alike; whether it shows depends
    // on what each shape does with it.
    return {.sky = {0xc4a098, 0x9c7c90},
            .ground = {{shelf, 134, 60, 44, 0x986c60, 0xffffff, 40}, {planks, 0, 20, 0, 0xc0947c, 0xffffff, 0}},
            .wall = panelWall, .wallColor = 0x9c7488, .wallSecond = 0xffffff};
}

// The open-air place of the school, used by magicbattle, magicgargoyle, magictree and gameclear1.
// It names no wall member, so those keep their defaults, just as in the forest landscapes.
art::Landscape schoolYard()
{
    using namespace art::shape;
    // The rows again go from far to near: the castle, then the bushes, then the meadow. The castle
    // is pale and violet, so the stone pieces of magicgargoyle and the brown trunk of magictree
    // stand out in front of it.
    return {.sky = {0xf8f0d8, 0xc8e0e8, 0xa0b8ec},
            .ground = {{castle, 104, 20, 60, 0xe0d0ec, 0x9c88c8, 80}, {bush, 0, 18, 8, 0x84c098, 0xfce0f0, 30, 24},
                       {meadow, 0, 20, 0, 0x90cc90, 0xf8d0f0, 0}}};
}

// The solemn place, kept for magicancient, magiclife and the two highest endings, gameclear3 and
// gameclear4. Their gold, cream and pink things need its deep violet behind them.
art::Landscape starChamber()
{
    using namespace art::shape;
    // A chamber by its checker floor and banner, yet it has no wall: the three-colour sky takes
    // that place, and the strewn stars belong to it. Adding a wall here would call for another
    // look at the stars.
    return {.sky = {0x8068bc, 0x584ca0, 0x343478},
            .ground = {{banner, 150, 70, 30, 0xb85c80, 0xf8d880, 20}, {checker, 0, 20, 0, 0xa890d0, 0x8470b8, 0}},
            .strewn = {{stars, 0.3f, 1, 10, 8, 0xfff3c4, 0xf0d0ff, 0}}};
}

// Each event name must match its EVENT_TYPE enumerator letter by letter, since outcomeSceneName
// writes the enumerator and paintScene reads it back from the set. For "_fail2" after magicbox,
// the set's name finds the event and the last character gives outcome 2. Recipe x runs from -56 to
// 105 and y from -80 to 9 within the scene; numbers beyond that fall outside the picture. An
// outcome's first new visitor stands at recipe x 48 and the second at -36, in front of the set. A
// figure the recipe already names, such as tale_imp in magicimp, is not drawn again as a visitor.
constexpr StageSet setsOfSchool[] = {
    {"magicbattle", schoolYard,
     "E 20 2 72 7 cream; E 20 2 68 5 lime; l -46 0 -46 -56 2 wood; p red -45 -56 -24 -50 -45 -42; i -16 -22 tale_student;"
     "l 4 -26 12 -32 2 yellow; l 12 -32 16 -24 2 yellow; l 16 -24 26 -30 2 yellow; s 30 -30 9 orange; s 30 -30 4 white; t 20 -44 4"},
    {"magicalchemy", study,
     "i -14 -6 tale_fire; i 4 -6 tale_fire; o -5 -24 24 17 coal; *; e -5 -38 25 6 steel; E -5 -38 21 4 lime; l 4 -40 16 -60 3 wood;"
     "e -14 -46 4 4 lime; *; e -4 -56 3 3 mint; e -18 -62 5 5 lime; *; i -43 -10 tale_potion; b 26 -6 16 6 crimson; b 28 -11 13 5 blue; r 32 -22 4 6 ice; e 34 -15 5 4 sky"},
    {"magiccorridor", darkHall,
     "o -6 -40 36 30 stone; r -42 -40 72 30 stone; E -6 -40 29 24 navy; R -35 -40 58 30 navy; E -6 -36 20 17 black; R -26 -36 40 22 black;"
     "E -6 -32 12 11 ink; R -18 -32 24 15 ink; P crimson -12 -17 0 -17 22 12 -34 12; E -10 -30 1.6 2 yellow; E -3 -30 1.6 2 yellow;"
     "A 6 -32 24 60 120 1 white; A 6 -32 30 60 120 1 white; A 6 -32 36 65 115 1 white"},
    {"magiclibrary", study,
     "r -52 -72 50 68 brown; R -49 -69 44 62 brown=; r -48 -66 5 15 red; r -42 -64 6 13 blue; r -35 -67 4 16 gold; r -30 -65 6 14 green; l -21 -53 -14 -65 4 purple;"
     "r -50 -51 46 3 wood; r -48 -43 6 13 teal; r -41 -45 5 15 orange; r -28 -44 5 14 crimson; r -22 -42 6 12 sky; r -15 -45 6 15 khaki; r -50 -30 46 3 wood;"
     "r -47 -22 6 15 purple; r -40 -20 5 13 lime; r -34 -23 7 16 navy; r -26 -21 5 14 pink; b -6 -7 32 7 crimson; b -2 -13 26 6 teal; b -5 -19 27 6 gold;"
     "i 16 -42 tale_book; t 32 -54 4; t 4 -58 3"},
    {"magicknight", hall, "i -40 -22 tale_armor; i 2 -32 tale_bigarmor; A 14 -4 16 60 110 1 white"},
    {"magicdoor", hall,
     "o -6 -48 25 22 gold; r -31 -48 50 46 gold; o -6 -47 20 18 teal; r -26 -47 40 45 teal; &R -14 -47 1 45 teal=; &R 1 -47 1 45 teal=;"
     "e -6 -46 9 5 white; E -6 -46 3 4 purple; E -6 -46 1 2 ink; e 8 -24 3 3 gold; P yellow+ -26 -2 14 -2 26 8 -38 8; t -38 -56 5; t 26 -40 4; t 22 -66 3"},
    {"magictrap", darkHall,
     "E 0 -2 44 10 magenta; E 0 -2 41 8 purple=; E 0 -2 30 6 pink; E 0 -2 28 5 purple=; L -26 -4 26 -4 1 pink; L -26 -4 0 4 1 pink; L 26 -4 0 4 1 pink;"
     "L -40 -4 -40 -44 2 pink; L -22 -8 -22 -56 2 magenta; L 22 -8 22 -56 2 magenta; L 40 -4 40 -44 2 pink;"
     "a 0 -42 7 270 450 3 lilac; b -11 -41 22 18 purple; *; E 0 -34 2 2 yellow; R -1 -33 2 6 yellow; t -32 -52 4; t 32 -58 5"},
    {"magicimp", hall,
     "p wood -48 0 -40 -26 -34 -24 -42 2; l -38 -18 -22 -12 3 wood; l -42 -4 -26 1 3 wood; E 14 3 14 3 navy; e 28 -1 5 4 steel;"
     "i -30 -44 tale_imp; i -4 -14 tale_imp; i 22 -50 tale_imp; p white -8 -58 1 -62 5 -52 -4 -48; p white 26 -22 35 -20 33 -11 24 -13; b -14 -76 12 7 red"},
    {"magicnight", darkHall,
     "o -10 -58 17 16 stone; E -10 -58 14 13 navy; E -12 -59 7 7 yellow+; E -8 -61 6 6 navy; t 0 -52 2;"
     "b -48 -36 5 38 brown; b 18 -24 5 26 brown; r -44 -16 62 10 white; e -34 -19 9 5 white; b -25 -21 43 15 blue; &R -25 -21 5 15 ice; s -8 -14 3 yellow; s 8 -13 3 yellow;"
     "b 28 -14 14 15 wood; r 33 -23 4 9 cream; e 35 -27 2 4 yellow"},
    {"magichiding", darkHall,
     "E 38 5 5 2 mint; E 26 -1 5 2 mint; E 12 5 5 2 mint; E 0 -1 5 2 mint; E -14 4 5 2 ice; E -26 -1 5 2 white;"
     "A -20 -38 8 300 400 1 ice; A -20 -38 8 70 140 1 ice; A -20 -38 8 210 270 1 ice; L -28 -28 -31 -20 1 ice; L -32 -16 -34 -8 1 ice; L -12 -28 -9 -20 1 ice; L -8 -16 -6 -8 1 ice;"
     "a -42 -36 3 270 450 1 gold; b -46 -35 9 12 gold; R -44 -33 5 8 yellow+; t -6 -48 3; t -24 -54 3"},
    {"magicunderground", darkHall,
     "o -6 -42 32 26 stone; r -38 -42 64 40 stone; &R -38 -30 64 1 stone=; &R -38 -16 64 1 stone=; E -6 -41 24 19 ink; R -30 -41 48 39 ink;"
     "E -18 -22 9 10 forest=; r -6 -24 24 4 coal; r -14 -19 32 5 grey; r -22 -13 40 5 stone; r -30 -7 48 6 silver;"
     "p red -13 -56 1 -56 -6 -47; L 18 -58 34 -70 1 white; A 26 -66 7 100 260 1 white; e 34 -2 6 5 cream; E 32 -3 1 1.4 ink; E 36 -3 1 1.4 ink"},
    {"magicgargoyle", schoolYard,
     "b -48 -22 24 24 stone; &L -38 -22 -34 -10 1 stone=; b -51 -26 30 5 grey; i -36 -40 tale_gargoyle; b 0 -16 22 18 stone; p grey -2 -16 4 -22 10 -17 18 -23 24 -16;"
     "i 14 -54 tale_gargoyle; e 30 -28 3 2 stone; e -8 -32 2 2 stone; e 32 0 4 3 stone"},
    {"magicgoblin", hall,
     "i -8 -30 tale_goblinscholar; r -40 -16 68 17 purple; &R -40 -4 68 2 gold; s -6 -10 4 gold; b -43 -19 74 4 wood;"
     "p red -38 -19 -36 -30 -28 -30 -26 -19; i 14 -25 tale_die; e 24 -21 4 2 gold; e 24 -24 4 2 gold; i -34 -50 icon_gem; i 22 -52 icon_coin"},
    {"magicancient", starChamber,
     "i -42 -22 tale_armor; i 34 -22 tale_armor; b -19 -6 30 8 stone; r -12 -26 16 20 stone; b -18 -30 28 5 gold; A -4 -50 18 0 360 1 ice;"
     "b -15 -57 22 14 cream; &R -11 -53 14 1 brown; &R -11 -50 10 1 brown; &R -11 -47 13 1 brown; l -15 -59 -15 -41 4 khaki; l 7 -59 7 -41 4 khaki; t -24 -66 4; t 16 -68 5"},
    {"magictree", schoolYard,
     "l -8 -2 -34 2 5 brown; l 0 -2 22 -6 5 brown; l -12 -32 -36 -40 5 brown; l -36 -40 -44 -58 3 brown; l 6 -32 28 -30 5 brown; l 28 -30 38 -46 3 brown;"
     "p brown -18 0 -14 -24 -8 -50 14 -48 8 -22 8 0; f -1 -30 6 angry; e -10 -58 18 12 purple; e 16 -58 16 11 purple; e 2 -66 18 10 lilac;"
     "e -44 -60 7 5 lilac; e 39 -49 7 5 lilac; e -30 -20 3 2 lilac; e 30 -14 3 2 purple; A 4 -50 40 50 70 1 white; A 4 -50 42 290 305 1 white"},
    {"magicbully", hall, "i -36 -22 tale_crony; i 22 -20 tale_student; i -8 -24 tale_bully; L 8 -58 12 -52 2 red; L 16 -60 15 -53 2 red; L 22 -56 18 -51 2 red"},
    {"magicprincipal", study,
     "b -48 -74 28 32 gold; R -45 -71 22 26 navy; e -34 -59 6 6 peach; p white -40 -58 -28 -58 -34 -45; p blue -42 -63 -34 -73 -26 -63; E -36 -60 1 1 ink; E -32 -60 1 1 ink;"
     "r -44 -22 18 23 brown; r 12 -22 18 23 brown; &R 12 -12 18 1 brown=; b -48 -27 82 6 wood; o 0 -41 13 6 crimson; r -13 -40 26 13 crimson; R -13 -39 26 2 gold;"
     "b -3 -40 6 7 gold; e 25 -30 4 3 navy; l 26 -33 31 -46 2 white; b -42 -32 18 5 teal; t 14 -50 5"},
    {"magicsummon", darkHall,
     "E -4 -2 42 10 red; E -4 -2 39 8 crimson=; E -4 -2 26 5 lava; E -4 -2 18 3 yellow; P lava -22 -3 -26 -34 -16 -20 -10 -48 -2 -26 8 -44 10 -20 20 -32 14 -3;"
     "i -4 -22 tale_imp; i -32 -56 tale_imp; r -48 -12 4 11 cream; e -46 -16 2 4 orange; r 36 -12 4 11 cream; e 38 -16 2 4 orange; r 18 -2 4 10 cream; e 20 -6 2 4 orange; t 22 -54 4"},
    {"magicbox", study,
     "r -30 -38 50 18 black; i -18 -26 icon_gem; i 8 -26 icon_coin; r -32 -22 54 23 purple; &R -26 -22 4 23 gold; &R 12 -22 4 23 gold; l -4 -22 0 -12 8 pink;"
     "o -5 -49 28 12 purple; &R -26 -62 4 26 gold; &R 12 -62 4 26 gold; f -5 -51 8 cute; p white -20 -39 -12 -39 -16 -33; p white 2 -39 10 -39 6 -33;"
     "A 20 -36 12 60 120 1 white; A 20 -36 17 60 120 1 white"},
    {"magicgift", study,
     "l -34 0 -34 -18 4 brown; l 24 0 24 -18 4 brown; b -42 -22 74 6 wood; r -22 -46 32 24 pink; &R -9 -46 6 24 yellow; b -25 -52 38 8 pink; &R -9 -52 6 8 yellow;"
     "e -14 -57 8 5 yellow; e 2 -57 8 5 yellow; e -6 -55 3 3 gold; b 12 -33 17 11 white; h 20 -28 3 red; h -36 -46 5 red; h 26 -54 6 red; h -30 -64 3 pink"},
    {"magicdarkwizard", darkHall,
     "E -6 -34 40 40 purple=; A -6 -34 36 0 360 2 magenta; i -6 -34 tale_bigwizard; L -50 -76 -42 -60 2 lilac; L -42 -60 -50 -54 2 lilac; L -50 -54 -42 -38 2 lilac;"
     "L 42 -78 34 -62 2 lilac; L 34 -62 42 -58 2 lilac; L 42 -58 36 -44 2 lilac; e -40 -1 6 4 stone; e 30 0 5 3 stone; e 48 -50 3 3 stone"},
    {"magiclife", starChamber,
     "p teal -38 1 -28 -38 -4 -38 6 1; &L -16 -34 -16 0 2 gold; p teal -32 -38 -28 -58 -18 -68 -4 -56 0 -38; E -14 -46 9 8 ink; E -17 -47 2 1 mint; E -10 -47 2 1 mint;"
     "A -13 -46 4 130 230 1 white; l -6 -30 12 -26 7 teal; e 17 -26 4 3 pale; A 22 -42 12 0 360 1 pink; h 22 -42 7 red; E 40 -38 2 2 pink; E 50 -34 1.5 1.5 pink; i -44 -9 icon_gift"},

    {"gameclear1", schoolYard, "b -30 -52 48 36 cream; &R -22 -44 32 2 brown; &R -22 -37 24 1 brown; &R -22 -32 28 1 brown; l -30 -54 -30 -14 5 khaki; l 18 -54 18 -14 5 khaki; s 6 -24 6 red; t -42 -58 5; t 32 -46 4"},
    {"gameclear2", hall, "b -32 -9 50 10 crimson; b -28 -18 44 9 teal; b -30 -26 42 8 gold; i -8 -35 icon_medal; i 28 -50 tale_book; t -34 -46 6; t -6 -60 4"},
    {"gameclear3", starChamber, "b -22 -40 34 14 navy; p navy -40 -44 -5 -58 30 -44 -5 -32; L -5 -45 22 -40 1 gold; l 22 -40 22 -26 3 gold; b -28 -10 46 11 gold; i -5 -17 icon_trophy; s -40 -64 6 yellow; s 34 -62 5 pink"},
    {"gameclear4", starChamber, "b -30 -14 52 15 gold; i -4 -24 icon_crown; i -36 -46 tale_wisp; i 26 -48 tale_wisp"},
    {"gameover1", study, "b -28 -62 44 56 white; &R -22 -56 22 2 grey; &R -22 -50 30 1 grey; &R -22 -14 30 1 grey; A -6 -32 13 0 360 2 red; L -12 -38 0 -26 3 red; L 0 -38 -12 -26 3 red; e 28 -2 6 4 white"},
    {"gameover2", study, "b -44 -8 40 9 crimson; b -40 -17 38 9 blue; b -46 -25 40 8 green; b -39 -34 36 9 gold; b -44 -42 38 8 purple; b -38 -50 34 8 teal; i 18 -10 icon_clock; e 34 0 5 4 white"},
    {"gameover3", darkHall, "l -30 0 -28 -18 3 wood; l -8 0 -10 -18 3 wood; e -19 -19 15 4 wood; p white -30 -22 -19 -62 -8 -22; &R -30 -30 22 2 red; l 8 -1 20 -8 2 brown; l 24 -6 36 0 2 brown; t 22 -12 3"},
    {"gameover4", darkHall, "i -26 -14 tale_fire; i 0 -24 tale_darkwizard; i 26 -12 tale_fire"},
};
// clang-format on

}

// Like forestSets, this gives a view of a constant table and copies nothing, so calling it again
// for each name that scenePicture checks costs next to nothing. The sets must stay in static
// storage for the view to remain valid after the return.
std::span<const StageSet> schoolSets() { return setsOfSchool; }

}
