/*
 * Turns the word in a piece's name into a picture of part of a room, from two constant tables of
 * text recipes. The four functions at the end look the word up in the table of walls or of floors
 * and return false, with the result untouched, when no row has it. Walls and floors then go
 * through paintSurface, which lays down a ground, repeats a pattern over it and paints the row's
 * things on top. Frames and tables skip that and paint the row's companion in the same row's
 * colours, so they match their wall or floor.
 */
#include "game/art/figures/sketch.h"
#include "game/meta/status/art/families.h"

// Walls with their picture frames, floors with their tables.
namespace status {
namespace {

// Wider and higher than a phone's screen, which shows 180 × 150 pixels of the wall.
constexpr int roomWidth = 320, wallHeight = 200, floorHeight = 220;
// Floor recipes count from this line, so the floor reaches from y -68 at its top to y 152 at its
// bottom. The rug of "marble" starts at -70 and is 230 high: it covers pixels -2 to 228 and thus
// overhangs both ends of the 220 rows.
constexpr int rugY = 68; // the middle of the free floor

// One tile, repeated from the top left corner of the surface. A shape that crosses the tile's edge
// must be drawn at the opposite edge too, or it breaks off at the seam. The wall "warm" shows how:
// its tile is 24 wide and has the same dot at x 0 and at x 24, so that the left and right halves
// meet between two tiles.
struct Pattern
{
    // A width of 0 means no pattern, which is what {} gives in the tables. A pattern with a width
    // needs a height above 0 as well, because the tiling loop steps down by it and would otherwise
    // not end.
    int width = 0, height = 0;
    std::string_view recipe; // 0, 0 is its top left corner; it lies on the first colour
};

// One row of either table. The views point into string literals, which last as long as the
// program, so pointers to rows and the texts in them stay valid after a lookup.
struct Surface
{
    // The word is the key by which a piece's name finds its row. It must be unique within its
    // table, but a wall and a floor may share one: "lava" is in both, with different colours and
    // patterns. In the recipes the letters a to d stand for the four colours in this order; other
    // colours are called by their own names.
    std::string_view word, colors; // the ground, its pattern, and two for frame or table
    Pattern pattern;
    std::string_view recipe;    // 0, 0 is the foot of the wall, or the middle of the free floor
    // For a wall this is a recipe around 0, 0, which paintFrame repeats at four corners. For a
    // floor it is one of the table recipes below, which several floors can share.
    std::string_view companion; // a wall's: what adorns the corners of its frame. A floor's: its table
    // Kept as a function so that the landscape is built when its wall gets painted. Where it is
    // null, the ground is the plain first colour. A pattern would be tiled over a landscape too,
    // so the rows that have one leave their pattern empty.
    art::Landscape (*landscape)() = nullptr;
};

// clang-format off
constexpr Pattern bricks{32, 20, "R 0 0 32 1 a-; R 0 10 32 1 a-; R 0 0 1 10 a-; R 16 10 1 10 a-; R 2 1 12 1 a+; R 18 11 10 1 a+"};
// Two courses of boards, 12 pixels high. Their joints are at x 20 above and x 70 below, one to a
// course, so a board runs on through the seam to the next tile's joint and is 96 pixels long.
constexpr Pattern boards{96, 24, "R 0 0 96 1 a-; R 0 12 96 1 a-; R 20 0 1 12 a-; R 70 12 1 12 a-; R 22 1 40 1 a+; R 4 13 44 1 a+; R 44 6 18 1 a-; R 12 19 12 1 a-; R 80 18 9 1 a+; G 23 4 1/././1; G 73 16 1/././1"};
// The dark lines run along the top and the left edge alone; the neighbouring tiles supply the
// other two sides, which keeps the joints one pixel wide. The wall "mecha" and the floor "machine"
// share this tile in their own colours.
constexpr Pattern plates{40, 32, "R 0 0 40 1 a=; R 0 0 1 32 a=; R 1 1 39 1 a+; R 1 31 39 1 a-; G 4 4 A1/11; G 35 4 A1/11; G 4 26 A1/11; G 35 26 A1/11; L 14 20 22 12 1 a+"};
// Two squares of 24 by 16 in the second colour, set corner to corner. The tile has to hold two
// squares in both directions, or the colours would not alternate across the seams. The thin lines
// lie inside the squares and so need no partner at the edges.
constexpr Pattern checks{48, 32, "R 0 0 24 16 b; R 24 16 24 16 b; L 3 12 10 5 1 b+; L 28 27 37 20 1 b+; L 30 4 36 9 1 a-; L 36 9 43 10 1 a-; L 6 22 13 27 1 a-"};
// Nothing here touches the tile's edge, so the specks can be moved without care for the seams as
// long as they stay within 47 by 37. The floors "sand" and "tiger" both use them.
constexpr Pattern specks{47, 37, "G 5 6 11; G 30 3 AA; G 18 18 1; G 40 22 11; G 9 29 AA; G 27 31 1; A 24 18 8 -50 50 1 a-"};
// The floors "tomb" and "garden" have tiles of the same size with tufts at the same places, but
// written out in their own rows, so a change here reaches just "swamp".
constexpr Pattern grass{43, 31, "G 5 6 1...1/.1.1./..1..; G 28 12 A.A/.A.; G 16 23 1.1/.1.; G 36 25 1...1/.1.1."};
// The cracks join across the seams: one leaves at 64, 10 on the right and goes on at 0, 10 on the
// left, another leaves at 12, 48 below and goes on at 12, 0 above. Move such an end only together
// with its partner.
constexpr Pattern cracks{64, 48, "L 0 10 18 16 2.4 b; L 18 16 34 4 2 b; L 34 4 64 10 2.4 b; L 18 16 24 34 2 b; L 24 34 46 38 2.4 b; L 46 38 52 8 1.6 b; L 24 34 12 48 2 b; L 12 0 18 16 1.6 b; L 2 10 18 16 1 b+; L 26 34 44 38 1 b+; R 30 20 10 1 a+; R 2 30 8 1 a+"};
// The second arc is half a tile from the first, 24 pixels across and 15 down, which staggers the
// rows of ripples.
constexpr Pattern ripples{48, 30, "A 12 2 8 120 240 1 a+; A 36 17 8 120 240 1 a+; G 30 6 ww; G 6 22 w"};

// The shape names are brought in inside the function, so that short ones like cloud stay out of
// the rest of the namespace. The row "sky" has an empty recipe: what its wall shows comes from
// here.
art::Landscape skyView()
{
    using namespace art::shape;
    return {.sky = {0xd8f4ff, 0x98d8f8, 0x60acf0},
            .ground = {{rainbow, 130, 10, 80, 0xffffff, 0xffffff, 30}, {cloudBank, 0, 16, 26, 0xffffff, 0xffffff, 10},
                       {balloon, 86, 112, 20, 0xf06868, 0xfff0c0, 0}, {cloud, 220, 128, 30, 0xffffff, 0xffffff, 0}},
            .strewn = {{cloud, 0.3f, 1, 26, 24, 0xffffff, 0xffffff, 30}}};
}

// Some shapes end with one value more than others, as weed does with 34 and sand does not; a value
// left out takes its default.
art::Landscape aquarium()
{
    using namespace art::shape;
    return {.sky = {0x2868b0, 0x3898d0, 0x78d8e8},
            .ground = {{weed, 6, 0, 64, 0x48b088, 0xffffff, 40, 34}, {coral, 84, 10, 56, 0xf0949c, 0xffffff, 10, 76},
                       {sand, 0, 12, 4, 0xe8d8a0, 0xffffff, 20}, {whale, 222, 130, 26, 0x4870b8, 0xe0f0ff, 40},
                       {jellyfish, 84, 108, 16, 0xf8b8e0, 0xffffff, 10}, {fish, 130, 44, 14, 0xffa040, 0xffffff, 0}},
            .strewn = {{fish, 0.2f, 1, 18, 12, 0xffd860, 0xffffff, 30}, {bubbles, 0.1f, 1, 20, 14, 0xe0f8ff, 0xffffff, 30}}};
}

// The row "cemetry" paints a few small things of its own over this. Their places are fixed numbers
// in wall coordinates and don't follow the shapes here, so check them when a shape moves. The same
// goes for the rows of the other landscapes that have a recipe.
art::Landscape churchyard()
{
    using namespace art::shape;
    return {.sky = {0x7868a8, 0x483880, 0x201848},
            .ground = {{moon, 214, 128, 17, 0xffe9a8, 0xffffff, 0}, {hills, 0, 40, 18, 0x48306c, 0x48306c, 70},
                       {bareTree, 84, 10, 110, 0x281c40, 0x281c40, 10, 176}, {tomb, 22, 14, 26, 0x9890b0, 0x707090, 30, 46},
                       {fence, 0, 6, 18, 0x2c2040, 0x2c2040, 10}, {meadow, 0, 8, 0, 0x3c4458, 0x8070a0, 0}},
            .strewn = {{stars, 0.4f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}, {bats, 0.6f, 1, 40, 12, 0x181028, 0x181028, 0}}};
}

art::Landscape outerSpace()
{
    using namespace art::shape;
    return {.sky = {0x483888, 0x242060, 0x101038},
            .ground = {{galaxy, 130, 142, 36, 0xb898f0, 0xf8c8f0, 40}, {ringedPlanet, 84, 104, 13, 0xeac083, 0xf6e3c0, 0},
                       {planet, 150, 36, 20, 0x58a0f0, 0x78d080, 0}, {hills, 0, 10, 12, 0x9898b0, 0x9898b0, 40}},
            .strewn = {{stars, 0, 1, 7, 8, 0xfff3c4, 0xcfe4ff, 0}}};
}

// Without .strewn that member keeps its default. The members that are named must stay in the order
// in which the struct declares them, as designated initializers demand.
art::Landscape jungleView()
{
    using namespace art::shape;
    return {.sky = {0x68b078, 0xa8dc90, 0xd8f0b0},
            .ground = {{palm, 20, 0, 130, 0x58a068, 0x887858, 130, 44}, {palm, 84, 0, 120, 0x409058, 0x987048, 20, 160},
                       {vine, 30, 200, 90, 0x388850, 0xf08c8c, 10, 30}, {bush, 0, 0, 30, 0x388850, 0xf4a07c, 20, 36},
                       {flower, 60, 0, 40, 0xf06878, 0x489858, 0, 100}}};
}

art::Landscape beachView()
{
    using namespace art::shape;
    return {.sky = {0xe8f8f8, 0xa0e0f8, 0x60b8f0},
            .ground = {{sun, 222, 132, 14, 0xfff0a0, 0xffffff, 0}, {sea, 0, 50, 20, 0x38b0d8, 0xffffff, 10},
                       {sand, 0, 10, 4, 0xecd9a6, 0xffffff, 0}, {palm, 76, 2, 92, 0x50b060, 0xb88c68, 0, 190}},
            .strewn = {{cloud, 0.5f, 1, 30, 22, 0xffffff, 0xffffff, 10}}};
}

art::Landscape gardenView()
{
    using namespace art::shape;
    return {.sky = {0xfff0e0, 0xd0f0e8, 0xa0d8f0},
            .ground = {{tree, 20, 10, 90, 0xf8b8d0, 0x987060, 70, 64}, {bush, 0, 14, 34, 0x58a868, 0xf888a8, 20, 40},
                       {fence, 0, 0, 26, 0xffffff, 0xffffff, 0, 14}, {vine, 20, 200, 76, 0x58a868, 0xf878a0, 0, 26},
                       {flower, 10, 0, 22, 0xffd860, 0x58a868, 0, 38}}};
}

art::Landscape poolView()
{
    using namespace art::shape;
    return {.sky = {0xe0f8ff, 0x90e0f8, 0x58c0f0},
            .ground = {{wheel, 222, 60, 80, 0xf890b0, 0xfff0a0, 60}, {palm, 30, 14, 70, 0x60b878, 0xb88c68, 60, 70},
                       {sea, 0, 22, 14, 0x48c8e8, 0xffffff, 0}},
            .strewn = {{cloud, 0.5f, 1, 30, 20, 0xffffff, 0xffffff, 10}}};
}

// With 0, 0 at pixel 160, 200, the y values of a wall go up as negative numbers: -64, -40 is pixel
// 96, 160. Bands from -162 with a width of 324 overhang the image by two pixels on both sides.
// Long recipes are split into adjacent literals, which the language joins with nothing between, so
// a part must end in a semicolon before the next begins. A comma there would instead start the
// next field and shift the rest of the row.
constexpr Surface walls[] = {
    {"normal", "cream,khaki,wood,cream", {20, 200, "R 0 0 2 200 a+"},
     "r -162 -22 324 22 b; r -162 -24 324 3 c; r -88 -98 26 44 c; R -85 -95 20 38 sky; E -78 -84 6 3 white+; R -85 -66 20 9 green; R -76 -95 2 38 c; R -85 -77 20 2 c; b -90 -55 30 3 c;"
     "P b 48 -140 66 -142 72 -132 60 -126 46 -130; R 52 -137 8 3 ginger-; R 61 -137 7 3 ginger-; R 56 -133 8 3 ginger-; L -4 -58 0 -48 1 b-; L 0 -48 -3 -40 1 b-; L 0 -48 7 -44 1 b-;"
     "L -90 -150 -68 -146 1 white; L -90 -150 -74 -134 1 white; L -90 -150 -86 -128 1 white; A -90 -150 10 100 170 1 white; A -90 -150 17 100 170 1 white", "e 0 0 1.6 1.6 steel"},
    {"champion", "white,silver,gold,navy", {56, 44, "R 0 0 56 1 b; R 0 0 1 44 b; L 8 30 20 22 1 b; L 20 22 26 8 1 b; L 34 38 48 28 1 b"},
     "r -162 -18 324 18 b; r -162 -20 324 3 c; |r 68 -140 18 130 white; |&R 72 -140 1 130 b; |&R 77 -140 1 130 b; |&R 82 -140 1 130 b; |b 64 -12 26 12 c; |b 64 -144 26 8 c; |e 64 -139 4 4 c; |e 89 -139 4 4 c;"
     "r -162 -200 324 52 crimson; |e 20 -150 21 12 crimson; |e 60 -152 21 9 crimson; |A 20 -172 33 145 215 1.6 c", "s 0 0 6 gold"},
    {"modern", "grey,coal,black,white", {16, 200, "R 0 0 1 200 a+"},
     "r -162 -34 324 34 b; R -162 -37 324 2 yellow; R 18 -200 70 163 black; L -75 -200 -75 -112 1 ink; P a+ -81 -102 -69 -102 -58 -40 -92 -40; e -75 -103 4 4 yellow; p black -84 -104 -80 -114 -70 -114 -66 -104; e 53 -130 11 11 white; L 53 -130 53 -138 1.4 ink; L 53 -130 58 -127 1.4 red", "r -2 -2 5 5 yellow"},
    {"sweet", "pink,cream,brown,cream", {28, 28, "R 0 0 14 28 a+; E 21 7 2 2 white; H 7 20 3 a"},
     "r -162 -20 324 20 b; r -162 -23 324 4 white; R -162 -200 324 58 c; |E 0 -142 9 10 c; |E 22 -142 13 5 c; |E 44 -142 9 14 c; |E 66 -142 13 6 c; |E 88 -142 9 18 c; |E 124 -142 28 7 c; |L 40 -146 44 -143 2 yellow; |L 16 -148 20 -146 2 sky; |L 70 -144 74 -147 2 mint;"
     "l -75 -80 -75 -22 3 white; e -75 -88 13 13 red; &A -75 -88 9 20 300 3 white; &A -75 -88 4 200 480 2 white", "h 0 0 5 red"},
    {"warm", "orange,cream,wood,cream", {24, 28, "R 0 0 24 28 a+; P b 12 2 20 14 12 26 4 14; E 12 14 2 2 a; E 0 0 2 2 a; E 24 0 2 2 a"},
     "r -162 -26 324 26 c; r -162 -28 324 3 b; r -88 -102 26 50 white; R -85 -99 20 44 sky+; p red -90 -104 -78 -104 -86 -76 -86 -52 -90 -52; p red -60 -104 -72 -104 -64 -76 -64 -52 -60 -52; l -92 -105 -58 -105 2 c; e -75 -60 5 4 green; b -78 -57 7 5 ginger", "e 0 0 4 4 yellow; E 0 0 1.6 1.6 red"},
    {"china", "crimson,gold,gold,black", {24, 24, "R 4 4 16 1 a+; R 19 4 1 16 a+; R 8 19 12 1 a+; R 8 9 1 10 a+; R 8 9 7 1 a+; R 14 9 1 6 a+"},
     "r -162 -20 324 20 black; r -162 -22 324 3 b; r -162 -152 324 9 forest; R -162 -143 324 2 b; |L 75 -142 75 -126 1 b; |e 75 -119 10 9 red; |&E 75 -119 4 9 red+; |b 71 -130 9 3 b; |L 75 -110 75 -101 2 b;"
     "e -75 -66 14 14 b; E -75 -66 11 11 cream; R -86 -70 22 1 a; R -86 -62 22 1 a; R -79 -77 1 22 a; R -71 -77 1 22 a", "p red 0 -6 6 0 0 6 -6 0; E 0 0 2 2 gold"},
    {"marine", "white,blue,wood,ice", {8, 20, "R 0 0 8 9 b"},
     "r -162 -20 324 20 d; r -162 -23 324 4 c; e -75 -84 14 14 gold; E -75 -84 10 10 sky; R -82 -82 15 5 b; L -80 -88 -76 -91 1 white; a 54 -128 10 0 360 7 white; &R 51 -142 7 28 red; &R 40 -131 28 7 red", "a 0 0 4 0 360 3 white; &R -1 -7 3 14 red"},
    {"mecha", "steel,coal,coal,neon", plates,
     "r -162 -14 324 14 b; R -162 -17 324 3 yellow; l -160 -140 160 -140 7 grey; l -84 -140 -84 -16 7 grey; |b 40 -145 5 11 orange; b -89 -56 11 5 orange; e -76 -96 11 11 silver; E -76 -96 8 8 white+; L -76 -96 -71 -101 1.4 red; b -46 -54 54 18 b; R -43 -51 30 12 forest=; L -42 -44 -34 -44 1 lime; L -34 -44 -30 -50 1 lime; L -30 -50 -26 -41 1 lime; L -26 -41 -15 -45 1 lime; e -6 -45 3 3 red; e 2 -45 3 3 lime", "e 0 0 4 4 orange; L -2 0 2 0 1 ink"},
    {"aqua", "blue,sky,teal,ice", {}, "", "s 0 0 6 orange", aquarium},
    {"log", "wood,brown,brown,cream", {90, 14, "R 0 0 90 1 a=; R 0 1 90 2 a+; R 0 11 90 3 a-; R 20 6 22 1 a-; E 66 7 3 2 a-"},
     "r -89 -100 28 42 b; R -86 -97 22 36 ice; P forest -80 -90 -86 -64 -74 -64; P green -70 -84 -75 -62 -65 -62; R -76 -97 2 36 b; R -86 -80 22 2 b; p b 46 -134 62 -134 60 -120 54 -116 48 -120; l 51 -130 40 -142 2 cream; l 57 -130 68 -142 2 cream; l 44 -137 46 -146 2 cream; l 64 -137 62 -146 2 cream; e 54 -126 4 6 khaki", "e 0 0 5 5 wood; A 0 0 2.4 0 360 1 brown"},
    {"lava", "black,lava,coal,crimson", cracks, "R -84 -200 16 200 b; R -80 -200 3 200 b+; R -72 -200 2 200 b-; E -76 -2 22 7 b; R -162 -5 324 5 b; |p coal 20 -200 44 -200 34 -132; |p coal 48 -200 66 -200 56 -140; e -64 -12 2 2 yellow; e -88 -16 2 2 yellow", "p lava 0 -7 5 1 0 5 -5 1; E 0 1 2 2 yellow"},
    {"sky", "sky,white,white,ice", {}, "", "e 0 0 6 4 white; e 2 -3 4 3 white", skyView},
    {"cemetry", "navy,black,coal,lilac", {}, "@2 E -64 -40 2 3 mint+; @2 E 4 -50 2 3 mint+; @2 t -76 -110 4; @2 t 30 -134 3", "o 0 -1 5 4 cream; r -2 2 5 3 cream; |E 2 -1 1.2 1.4 ink", churchyard},
    {"stoneage", "khaki,stone,stone,cream", {70, 52, "L 0 12 22 18 1 a-; L 22 18 48 6 1 a-; L 48 6 70 12 1 a-; L 22 18 30 42 1 a-; R 44 30 9 1 a+; R 6 38 6 1 a+"},
     "|p b 70 -200 162 -200 162 0 92 0 96 -80 86 -136; p b -100 -200 100 -200 86 -146 60 -140 40 -150 10 -142 -30 -150 -50 -138 -86 -146;"
     "E 52 -124 13 8 ginger-; E 38 -126 6 6 ginger-; L 34 -124 30 -114 2 ginger-; L 45 -118 45 -111 3 ginger-; L 60 -118 60 -111 3 ginger-; E -2 -54 2 2 brown; L -2 -52 -2 -42 1.4 brown; L -2 -42 -6 -35 1.4 brown; L -2 -42 2 -35 1.4 brown; L -12 -52 8 -47 1 brown; @2 E -75 -86 15 18 orange+; l -75 -78 -75 -58 4 brown", "l -5 3 5 -3 3 cream; e -5 3 2.4 2.4 cream; e 5 -3 2.4 2.4 cream"},
    {"magic", "purple,gold,gold,navy", {40, 40, "R 0 0 40 40 a-; S 10 10 3 b; E 30 30 4 4 b+; E 32 28 4 4 a-; G 28 8 w; G 6 32 w"},
     "r -162 -20 324 20 d; r -162 -22 324 3 b; p stone -90 -56 -90 -96 -75 -112 -60 -96 -60 -56; P d -87 -59 -87 -95 -75 -108 -63 -95 -63 -59; E -75 -88 6 6 yellow+; E -72 -90 5 5 d; b -44 -38 56 3 wood; e -34 -43 4 5 lime; r -35 -51 3 4 cream; b -24 -51 5 13 red; b -19 -49 5 11 teal; e -4 -43 5 5 pink; r -5 -51 3 4 cream", "s 0 0 6 sky"},
    {"space", "navy,black,silver,navy", {}, "@2 t -80 -128 5; @2 t -40 -44 4; @2 t 24 -128 4; @2 t 10 -56 3", "e 0 0 4 4 orange; L -7 2 7 -2 1 yellow", outerSpace},
    {"jungle", "green,forest,wood,cream", {}, "@2 t -66 -110 3; @2 t -30 -46 3; @2 t 26 -130 4", "e -2 0 6 3 green; e 2 2 3 6 lime", jungleView},
    {"beach", "sky,blue,khaki,ice", {}, "@2 t -40 -40 3; @2 t 6 -26 3; @2 t -16 -46 2", "s 0 0 6 red", beachView},
    {"arcade", "navy,magenta,magenta,black", {20, 20, "R 0 0 20 20 a=; R 0 0 20 1 a-; R 0 0 1 20 a-"},
     "R -162 -28 324 2 sky; R -162 -22 324 2 b; R -162 -146 324 2 b+; R -162 -142 324 1 sky; H -30 -45 6 red; H -14 -45 6 red; H 2 -45 6 coal; b -89 -98 28 50 coal; R -86 -95 22 44 black=; R -84 -56 8 3 lime; R -76 -62 8 3 lime; R -82 -68 8 3 lime; S 34 -128 7 yellow", "r -3 -3 7 7 sky"},
    {"igloo", "ice,sky,sky,white", bricks,
     "e -76 -102 16 20 white; E -76 -102 12 16 navy; @2 A -76 -84 20 -32 32 3 mint; r -162 -200 324 54 white; |p ice 6 -147 16 -147 11 -130; |p ice 30 -147 38 -147 34 -136; |p ice 50 -147 62 -147 56 -126; |p ice 80 -147 90 -147 85 -134; |e 30 0 36 9 white; |e 100 0 44 12 white", "t 0 0 5"},
    {"garden", "mint,green,white,cream", {}, "", "e 0 0 5 5 pink; A 0 0 2 0 270 1 pink=; e 5 4 3 2 green", gardenView},
    {"waterpark", "sky,blue,yellow,ice", {}, "r -84 -110 3 92 white; r -66 -70 3 52 white; l -110 -130 -70 -112 9 red; a -76 -94 16 20 200 9 yellow; a -76 -62 16 160 380 9 lime; l -70 -46 -20 -24 9 pink; L -70 -47 -20 -25 3 sky+; @2 t -12 -32 4; @2 t -60 -112 3", "a 0 0 4 0 360 3 pink; &R -1 -7 3 14 white", poolView},
    {"oriental", "cream,brown,brown,cream", {14, 18, "R 0 0 14 18 a+; R 0 0 14 1 wood; R 0 0 1 18 wood"},
     "r -162 -24 324 24 wood; r -162 -26 324 4 b; |r 88 -150 9 150 b; r 8 -150 7 150 b; r -162 -156 324 12 teal; |E 20 -150 5 4 red; |E 60 -150 5 4 red; |E 40 -150 3 3 yellow; E 0 -150 3 3 yellow; r -85 -88 20 46 white; b -87 -90 24 3 b; b -87 -43 24 3 b; L -80 -48 -74 -66 1.4 ink; L -74 -66 -78 -80 1 ink; L -75 -62 -69 -70 1 ink; E -78 -80 2 2 pink; E -69 -71 2 2 pink; E -73 -75 2 2 pink", "r -3 -3 7 7 gold; E 0 0 1.4 1.4 brown"},
};

// The top of every table lies 23 pixels above the floor.
constexpr std::string_view onLegs = "|r 26 -18 5 18 c; b -32 -19 65 5 c; b -35 -28 71 10 c; R -20 -27 41 13 d; R -20 -15 41 1 d-";
// The legs come first and the cloth is laid over them. The legs start at y -8 and the cloth ends
// at -7, so they overlap and leave no gap between. Feet end at y 0, the floor.
constexpr std::string_view draped = "|r 26 -8 4 8 c; p d -33 -28 33 -28 36 -7 -36 -7; &R -40 -19 80 1 d-; &R -40 -11 80 2 c; |&L 22 -18 24 -8 1 d-; h 0 -14 3 c";
// The height above is that of the middle of the top: here the oval is centred on y -23, and the
// slab of onLegs reaches from -28 to -18. A new table must keep to it.
constexpr std::string_view boulder = "|o 20 -9 10 10 c; o 0 -23 37 7 c; &L -20 -22 -12 -19 1 c-; e -30 -3 6 4 d; e 9 -2 4 3 d";
constexpr std::string_view console = "b -30 -19 61 19 c; R -26 -14 53 2 d; |E 10 -6 2 2 d+; |E 20 -6 2 2 red; E 0 -6 2 2 lime; b -35 -28 71 10 c; R -34 -20 69 1 d+";
constexpr std::string_view curved = "|a 20 -10 8 10 170 4 c; |e 23 -2 5 2 c; o 0 -23 37 7 c; E 0 -24 33 4 d; e 0 -15 5 3 c";
constexpr std::string_view puffy = "|e 22 -8 12 8 c; e 0 -8 16 9 c; |e 24 -21 13 8 d; o 0 -22 22 8 d";

// Fields are as for the walls, but the last one names a table, and no floor has a landscape. A
// table uses the third and fourth colours of its row, so changing these for the floor's sake
// recolours the table as well. In "cookie" the border of a tile is one pixel wide, which makes
// lines of two pixels where tiles meet.
constexpr Surface floors[] = {
    {"normal", "wood,brown,brown,cream", boards, "P a= 40 -36 52 -38 56 -33 44 -31; r -30 52 18 7 khaki; G -28 54 1............1; o 0 2 36 14 khaki; &A 0 -60 70 150 210 1 khaki-; &A 0 64 70 -30 30 1 khaki-", onLegs},
    {"carpet", "mint,white,white,pink", {16, 16, "E 4 4 1.4 1.4 a+; E 12 12 1.4 1.4 a+"}, "|e 18 -22 10 24 white; |E 18 -22 5 17 d+; o 0 16 48 30 white; f 0 22 20 cute", draped},
    {"light", "cream,yellow,wood,mint", {32, 24, "P a+ 16 0 32 12 16 24 0 12; E 16 12 3 2 orange+; E 0 0 2 2 sky; E 32 0 2 2 sky"}, "o 0 4 50 24 sky; O 0 4 44 20 white; O 0 4 38 16 b+; O 0 4 22 9 pink+", draped},
    {"wood", "blond,wood,wood,teal", {96, 20, "R 0 0 96 20 khaki+; R 0 0 96 1 khaki; R 0 10 96 1 khaki; R 30 0 1 10 khaki; R 76 10 1 10 khaki; R 44 5 20 1 cream; R 8 15 24 1 cream"}, "b -48 -18 97 44 d; R -44 -14 89 2 cream; R -44 20 89 2 cream; |P cream 24 -6 34 4 24 14 14 4; P orange 0 -6 10 4 0 14 -10 4", onLegs},
    {"marble", "white,steel,gold,white", checks, "r -24 -70 49 230 crimson; |R 20 -70 2 230 gold; S 0 60 10 gold", curved},
    {"cookie", "blond,brown,brown,pink", {44, 32, "R 0 0 44 32 b; b 1 1 42 30 a; |E 10 9 1 1 a=; E 22 9 1 1 a=; E 34 9 1 1 a=; E 10 22 1 1 a=; E 22 22 1 1 a=; E 34 22 1 1 a="}, "e 0 6 46 24 wood; e -28 2 5 3 dark; e 22 -6 5 3 dark; e 30 12 4 3 dark; e -10 20 5 3 dark; e 10 22 3 2 dark; e -16 -10 4 2 dark", puffy},
    {"machine", "grey,coal,steel,sky", plates, "e 0 2 44 21 yellow; |&L 10 -22 20 26 5 ink; |&L 32 -22 42 26 5 ink; e 0 2 36 16 b; E 0 2 28 11 d-; E 0 2 24 9 b; R -162 -62 324 5 b", console},
    {"sand", "cream,khaki,wood,sky", specks, "p white -40 -10 30 -14 40 20 -34 24; &L -22 -14 -16 26 7 red; &L 0 -14 6 26 7 red; &L 20 -14 28 26 7 red; s 12 62 7 orange; s 74 -18 5 pink; e -16 66 4 3 pink; R -162 -68 324 5 d+; @2 t -60 -10 3; @2 t 30 60 3", onLegs},
    {"lava", "coal,lava,black,lava", cracks, "e 0 4 52 26 b; E 0 4 46 22 b+; o 0 2 40 18 coal; e -6 62 14 5 b", boulder},
    {"cloud", "ice,white,sky,white", {64, 44, "E 16 16 16 7 b-; E 16 14 16 7 b+; E 20 8 9 6 b+; E 48 37 15 6 b-; E 48 35 15 6 b+; E 44 30 8 5 b+"}, "|e 32 6 22 13 b; |e 14 -6 20 12 b; o 0 10 36 16 b; s 8 62 6 yellow", puffy},
    {"tomb", "rot,stone,stone,moss", {43, 31, "R 0 0 43 31 a-; G 5 6 5...5/.5.5./..5..; G 28 12 a.a/.a.; G 16 23 5.5/.5."}, "b -34 -16 69 36 b; R -2 -12 4 28 b-; R -12 -5 24 3 b-; L 20 -16 26 -2 1 b=; l 4 62 18 58 2 cream; e 3 62 2 2 cream; e 19 58 2 2 cream; o -16 62 6 5 cream; E -18 62 1.4 1.4 ink; E -14 62 1.4 1.4 ink; b 50 -30 20 9 b", boulder},
    {"tiger", "dusk,khaki,stone,cream", specks, "|l 24 -8 46 -18 11 orange; |l 24 16 46 28 11 orange; l 0 -14 8 -34 5 orange; o 0 4 36 22 orange; |&P ink 36 -8 14 -5 36 -2; |&P ink 36 4 12 7 36 10; |&P ink 32 16 14 17 30 21; |e 11 44 5 5 orange; r -8 22 17 24 orange; o 0 53 15 11 orange; &E 0 59 8 5 white; &P ink -4 42 4 42 0 49; f 0 52 7 beaten", boulder},
    {"magic", "navy,lilac,purple,gold", bricks, "E 0 0 56 32 b; E 0 0 54 30 a-; @2 E 0 0 54 30 purple-; E 0 0 46 25 b; E 0 0 45 24 a=; L 0 -24 39 12 1 b+; L 0 -24 -39 12 1 b+; L -39 12 39 12 1 b+; |L 0 24 39 -12 1 b+; L -39 -12 39 -12 1 b+; |S 50 0 3 d; |S 28 23 3 d; |S 28 -23 3 d", draped},
    {"moon", "silver,grey,white,sky", {70, 54, "E 16 12 11 5 a+; E 16 11 9 4 a-; E 52 38 7 4 a+; E 52 37 5 3 a-; G 40 8 11; G 10 40 1"}, "e 0 4 44 19 a; E 0 3 37 14 b; E 0 6 34 11 a-; E 6 58 2 4 b; E 13 64 2 4 b", console},
    {"swamp", "moss,teal,brown,green", grass, "E 0 14 74 36 olive; E 0 14 70 33 b-; E -8 12 50 22 b; e 0 -2 26 10 d; &P b 0 0 26 4 22 10; e -24 30 14 6 d; e 34 6 9 4 d; e 35 3 4 3 pink; l -66 -16 -68 -32 1.4 forest; l -68 -32 -68 -38 3 brown", boulder},
    {"arcade", "black,raven,purple,sky", {48, 32, "R 0 0 24 16 a-; R 24 16 24 16 a-; S 12 8 3 magenta; A 36 24 3 0 360 1 sky; L 32 10 40 5 1 lime; G 10 24 w"}, "b -39 -16 79 40 coal; R -36 -13 23 16 magenta; R -11 -13 23 16 yellow; R 14 -13 23 16 sky; R -36 5 23 16 lime; R -11 5 23 16 purple; R 14 5 23 16 orange", console},
    {"igloo", "ice,white,sky,white", {56, 40, "L 6 16 18 6 1 b+; L 12 17 19 11 1 b+; L 30 30 42 26 1 a-; L 42 26 48 34 1 a-"}, "|e 30 4 16 13 b; o 0 4 38 19 b; O 0 4 30 13 cream; e 4 64 16 7 b; E 4 64 12 4 blue; p orange 2 64 5 57 9 64", boulder},
    {"garden", "green,stone,white,pink", {43, 31, "G 5 6 1...1/.1.1./..1..; G 28 12 .w./wpw/.w.; G 16 23 A.A/.A.; G 36 25 .p./pwp/.p."}, "e 0 0 26 10 b; e -8 24 18 7 b; e 4 44 16 6 b; e -4 62 18 7 b; e 4 82 16 6 b; e 6 -22 14 5 b; e 4 -40 11 4 b", curved},
    {"waterpark", "sky,white,white,red", ripples, "R -162 -68 324 30 b; R -162 -54 324 1 ice-; R -162 -39 324 3 blue; e 0 4 42 19 yellow; |&L 20 -16 28 24 8 orange; e 0 1 30 11 yellow; e 10 62 6 6 b; &R 8 54 5 16 d; *", draped},
    {"oriental", "blond,gold,crimson,brown", {44, 34, "R 0 0 44 1 a-; R 0 0 1 34 a-; R 1 1 43 1 a+; L 10 22 18 14 1 a+"}, "b -46 -16 93 42 cream; R -43 -13 87 36 red-; R -41 -11 83 32 cream; |E 28 5 6 5 red; |E 28 5 2 2 yellow; E 0 5 14 9 teal; E 0 5 11 7 cream", curved},
};
// clang-format on

Image paintSurface(const Surface& surface, int height, Vec2 origin, int frame)
{
    // The colours are worked out once and serve the ground, the pattern and the things alike.
    const art::Paints paints = art::paintsOf(surface.colors);
    Image ground = surface.landscape ? art::paintLandscape(surface.landscape(), roomWidth, height)
                                     : Image(roomWidth, height, paints.own[0].base);
    // The tile is painted once and then copied. Tiles start at 0, 0 and needn't fit: boards, 96
    // wide, start at x 0, 96, 192 and 288, and the last would end at 384, so the loop relies on
    // draw to cut off what lies beyond the image.
    if (const Pattern& pattern = surface.pattern; pattern.width > 0) {
        art::Sketch sketch(pattern.width, pattern.height);
        sketch.paint(pattern.recipe, {}, paints);
        const Image tile = sketch.finish({0, 0, 0, 0});
        for (int y = 0; y < height; y += pattern.height)
            for (int x = 0; x < roomWidth; x += pattern.width) ground.draw(tile, x, y);
    }
    // The things get a sketch of their own as large as the surface and are laid over the finished
    // ground, so they cover the pattern.
    art::Sketch things(roomWidth, height);
    // The frame number goes to this recipe alone. Ground and pattern look the same in every frame,
    // so whatever is to change between frames belongs in the row's recipe.
    things.paint(surface.recipe, {origin}, paints, frame);
    ground.draw(things.finish({0, 0, 0, 0}), 0, 0);
    return ground;
}

}

// The origin is the middle of the image's bottom edge, which makes the wall's recipe count from
// its foot. The whole result is assigned at once, so nothing of an earlier picture stays in it.
bool paintWall(std::string_view name, Picture& result)
{
    const PieceName piece(name);
    const Surface* wall = rowCalled(walls, piece.word);
    if (!wall) return false;
    result = {.image = paintSurface(*wall, wallHeight, {roomWidth / 2, wallHeight}, piece.frame),
              .pivot = art::feet,
              .units = roomUnits};
    return true;
}

bool paintFloor(std::string_view name, Picture& result)
{
    const PieceName piece(name);
    const Surface* floor = rowCalled(floors, piece.word);
    if (!floor) return false;
    // The image isn't const because the shadow is still to be blended in and because it is moved
    // into the result at the end.
    Image image = paintSurface(*floor, floorHeight, {roomWidth / 2, rugY}, piece.frame);
    // Opacity of the ink in the top eight rows, out of 255: about 59 per cent in the first, where
    // the wall meets the floor, fading to 8 per cent in the last three. It is blended after the
    // recipe, so rugs and bands that reach up there are darkened too.
    constexpr std::uint8_t wallShadow[] = {150, 70, 70, 45, 45, 20, 20, 20};
    for (int y = 0; y < std::ssize(wallShadow); ++y)
        for (int x = 0; x < roomWidth; ++x)
            image.blend(x, y, {art::ink.r, art::ink.g, art::ink.b, wallShadow[y]});
    result = {.image = std::move(image), .pivot = {0.5f, 1}, .units = roomUnits};
    return true;
}

// Takes the wall's word, not the floor's, and ignores the frame number. The temporary PieceName
// lives until the lookup's statement ends, long enough for its word to be compared.
bool paintFrame(std::string_view name, Picture& result)
{
    const Surface* wall = rowCalled(walls, PieceName(name).word);
    if (!wall) return false;
    // The frame fills x 7 to 82 and y 7 to 52 of this, leaving a margin of some pixels for the
    // ornaments, which stick out beyond it.
    art::Sketch sketch(88, 58);
    const art::Paints paints = art::paintsOf(wall->colors);
    // The three blocks have fixed colours, whatever the wall. They touch at x -10 and 11, and
    // their heights of 11, 8 and 7 all end at y 18, so they stand on one line. Change a block's
    // top and height together to keep it there.
    sketch.paint(
        "b -37 -22 75 45 c; r -33 -18 67 37 d; R -10 7 21 11 gold; R -31 10 21 8 silver; R 11 11 21 7 ginger",
        {{44, 29}}, paints);
    // These points lie 35 pixels to either side of the centre at 44, 29 and 20 above and below it.
    // They are 9 pixels from the nearest edges of the sketch, so a companion that reaches further
    // than that from its 0, 0 is cut off. They are painted last in order to lie on the frame.
    for (const Vec2 corner : {Vec2{9, 9}, Vec2{79, 9}, Vec2{9, 49}, Vec2{79, 49}})
        sketch.paint(wall->companion, {corner}, paints);
    result = {.image = sketch.finish(), .units = roomUnits};
    return true;
}

// Looks among the floors, since a table belongs to its floor. The pointer turns into the returned
// bool: true if a row was found.
bool paintTable(std::string_view name, Picture& result)
{
    const Surface* floor = rowCalled(floors, PieceName(name).word);
    if (floor) result = standing(std::string(floor->companion), floor->colors);
    return floor;
}

}
