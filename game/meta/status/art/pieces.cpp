/*
 * Paints shelves, beds and decorations, each kind from its own table of recipes. A paint function
 * takes the piece's word and frame from the name, looks up the row and hands it to paintPiece(),
 * which joins the row's steps with those its kind shares. standing() then draws the joined recipe,
 * measures how wide the piece is near the floor and lays a shadow of that width beneath it. An
 * unknown word passes through as a null row and comes back as false, which lets the beds try a
 * second table.
 */
#include "game/art/figures/sketch.h"
#include "game/meta/status/art/families.h"

// Shelves, beds and decorations.
namespace status {
namespace {

// One row of a furniture table. The drawing is split in two because later steps cover earlier
// ones: the part that the kind shares goes between them.
struct Piece
{
    // The colours are a list that recipes address as a, b and c. Shared steps use these letters
    // too, so a shelf or a bed with bedding needs all three, while a decoration gets by with one.
    std::string_view word, colors;
    // Leave out a semicolon at the end of `behind`, since paintPiece() adds one. The shared steps
    // end with their own, so `before` can follow them directly. A row that gives three values has
    // its whole drawing in `behind`.
    std::string_view behind, before = {}; // of what all of its kind share
};

// clang-format off

// Four boards, on which the room's trophies stand.
constexpr std::string_view shelfCase =
    "b -35 -98 71 98 a; R -31 -94 63 88 b; R -31 -94 63 3 b-; R -31 -69 63 3 b-; R -31 -47 63 3 b-; R -31 -25 63 3 b-;"
    "r -32 -72 65 3 c; r -32 -50 65 3 c; r -32 -28 65 3 c; r -32 -6 65 3 c;";

// Things that stand on top of the case belong in `behind`. The khaki box of "normal" reaches from
// -108 to -97 while the case begins at -98, so the case hides its lowest row and the box seems to
// rest there. Steps in `before` lie over the boards, which are 22 pixels apart at -72, -50, -28
// and -6; ornaments such as the squares of "totem", at 32 on both sides, sit on the posts and
// leave the boards free for trophies. Steps marked @2, as in "garden", show when the shelf is lit.
constexpr Piece shelves[] = {
    {"normal", "wood,cream,wood", "b -26 -108 20 11 khaki; &R -18 -108 4 11 cream; b 10 -102 18 4 teal; b 12 -106 15 4 red", "l -36 -38 -29 -44 3 khaki; L 33 -84 34 -74 1 a=; A 31 -94 6 180 270 1 white; L 31 -94 24 -87 1 white"},
    {"antique", "brown,forest,gold", "|a 16 -96 12 -70 80 6 a; e 0 -106 9 10 a; E 0 -106 6 6 cream; L 0 -106 0 -110 1 ink; L 0 -106 3 -105 1 ink", "b -38 -100 77 5 a; |e 33 -104 3 4 c; |e 31 0 6 3 c"},
    {"glass", "silver,ice,sky", "e 20 -107 7 7 green; b 16 -103 9 6 white", "b -36 -100 73 5 white; |E 20 -94 3 1.4 yellow+; L -30 -78 -20 -92 1 white+; L -30 -72 -16 -92 1 white+; L 22 -8 30 -20 1 white+; t 33 -96 4"},
    {"luxury", "gold,crimson,gold", "p a -18 -98 -22 -116 -10 -108 0 -121 10 -108 22 -116 18 -98; e 0 -106 3 4 red; |e 12 -103 2 2 sky; |a 28 -102 5 0 360 3 a", "|p b 35 -96 18 -96 31 -82 35 -70; |e 34 -49 2.4 3 sky; |e 34 -27 2.4 3 red; |e 31 0 7 3 a; t -24 -114 3"},
    {"china", "red,black,gold", "", "p forest -43 -104 -34 -101 -22 -114 22 -114 34 -101 43 -104 38 -95 -38 -95; |&L 8 -114 10 -95 1 forest=; |&L 18 -114 26 -95 1 forest=; l -24 -115 24 -115 3 c; e 0 -119 4 4 c; |L 40 -95 40 -88 1 c; |e 40 -85 3 4 a"},
    {"rabbit", "white,pink,white", "|e 13 -122 6 15 a; |E 13 -122 3 10 b; o 0 -104 24 13 a; f 0 -106 8 cute", "|e 24 -97 6 4 a; |e 26 -1 9 4 a; l 37 -16 41 -3 4 orange; e 36 -20 3 3 green"},
    {"iron", "steel,coal,yellow", "b 6 -108 22 11 red; a 17 -108 4 -90 90 1.6 grey; e -20 -102 6 7 orange; *", "|G 33 -92 w/1; |G 33 -62 w/1; |G 33 -40 w/1; |G 33 -16 w/1; b -36 -3 73 4 c; |&L 6 -3 10 1 2 ink; |&L 22 -3 26 1 2 ink"},
    {"coral", "pink,teal,cream", "|l 22 -96 28 -116 5 a; |l 25 -106 16 -114 4 a; |l 26 -108 37 -112 4 a; e 0 -104 11 9 lilac; |&L 0 -96 6 -112 1 lilac=; e 0 -100 4 4 white", "s -34 -56 6 orange; |l 35 -2 39 -22 3 green; |e 28 -1 8 4 a; A 39 -70 3 0 360 1 ice; A 41 -80 2 0 360 1 ice"},
    {"heater", "ginger,dark,stone", "r -16 -124 33 27 a; &R -16 -116 33 1 a=; o 0 -106 11 10 black; p lava -8 -98 -6 -108 -2 -104 1 -114 8 -104 7 -98; E 0 -101 3 4 yellow; b -19 -127 39 4 c", "b -38 -99 77 5 c; |R 32 -82 4 1 a=; |R 32 -60 4 1 a=; |R 32 -38 4 1 a=; |R 32 -16 4 1 a=; |r 27 -107 3 8 cream; |E 28 -110 1.4 2.4 yellow"},
    {"cookie", "blond,dark,white", "p b -40 -96 0 -120 40 -96; e 0 -105 5 5 pink", "|l 0 -120 39 -97 5 c; e 0 -123 4 4 red; *; |e 20 -111 3 3 mint; |l 34 -92 34 -2 4 c; |&R 30 -80 9 6 red; |&R 30 -58 9 6 red; |&R 30 -36 9 6 red; |&R 30 -14 9 6 red"},
    {"toy", "blue,cream,red", "b -32 -110 13 13 c; S -26 -104 4 white; b -18 -110 13 13 green; p yellow -26 -111 -18 -122 -10 -111; b 4 -109 24 8 yellow; b 19 -116 10 9 c; r 7 -114 4 5 a; e 9 -100 3 3 coal; e 24 -100 3 3 coal", "|b 31 -72 6 22 yellow; |b 31 -28 6 22 green"},
    {"skull", "coal,purple,cream", "|l 8 -102 30 -112 4 c; |e 31 -113 3.4 3.4 c", "o 0 -111 14 12 c; b -8 -102 17 8 c; |E 6 -110 4 4 ink; |E 6 -110 1.2 1.2 red+; P ink 0 -106 -2 -103 2 -103; |R 3 -99 1 5 ink; |l 34 -90 34 -8 3 c; |e 34 -92 4 3 c; |e 34 -49 4 3 c; |e 34 -5 4 3 c"},
    {"stoneage", "stone,khaki,stone", "|a 22 -112 12 80 190 4 cream; e 0 -110 7 9 cream; &E 2 -112 2 2 moss; &E -3 -107 2 2 moss", "o 0 -98 41 6 a; &E -24 -102 12 4 moss; |o 36 -12 6 13 a; |o 36 -40 5 14 a; |o 36 -72 5 18 a"},
    {"magic", "purple,navy,gold", "p a -14 -100 -4 -122 10 -128 6 -118 14 -100; &R -16 -106 32 4 c; e 0 -99 22 3 a; e -27 -103 4 5 lime; r -28 -111 3 4 cream; e 28 -104 5 6 sky; *", "|s 34 -71 4 c; |s 34 -27 4 c; t 18 -120 3"},
    {"space", "white,navy,sky", "|p red 34 -34 44 -8 44 1 34 -6; p red -33 -97 -22 -114 0 -128 22 -114 33 -97; e 0 -109 7 7 silver; E 0 -109 5 5 c; t -2 -111 2", "|E 33 -60 1 2 lime; |E 33 -82 1 2 orange; b -20 -2 41 3 steel"},
    {"totem", "wood,forest,khaki", "|p teal 10 -114 42 -120 38 -108 28 -101 10 -100; |&L 14 -108 38 -113 2 red; b -13 -124 27 27 a; &R -13 -122 27 3 red; |E 6 -113 4 4 white; |E 6 -113 2 2 ink; p yellow -4 -109 4 -109 0 -99", "|R 32 -84 4 4 red; |R 32 -62 4 4 teal; |R 32 -40 4 4 yellow; |R 32 -18 4 4 red; |e 35 -3 7 4 green"},
    {"parasol", "white,sky,khaki", "r -1 -122 3 26 a; p red -43 -104 -26 -119 0 -125 26 -119 43 -104; |&P white 0 -125 8 -104 24 -104; e 0 -126 2 2 yellow", "e -36 -5 7 7 yellow; &R -38 -14 4 18 blue; *; s 34 -50 5 orange"},
    {"arcade", "purple,black,sky", "b -36 -116 73 19 magenta; R -32 -113 65 12 black; S 0 -107 5 yellow; |H 14 -107 4 red; |S 26 -107 3 sky", "|R 33 -94 1 88 c+; b -38 -5 77 6 coal; l -33 -5 -35 -12 1.6 silver; e -35 -13 3 3 red; E 14 -2 2 1.4 lime; E 22 -2 2 1.4 yellow"},
    {"penguin", "navy,ice,white", "|l 34 -76 42 -50 7 a; o 0 -104 30 17 a; |&E 9 -103 10 10 white; |E 9 -106 2 3 ink; |E 16 -101 3 1.6 pink; p orange -5 -103 5 -103 0 -98; e 0 -121 12 4 red; e 0 -126 3 3 white", "|e 20 0 12 3 orange"},
    {"garden", "white,mint,wood", "a 0 -70 42 -52 52 4 a", "|e 30 -100 9 6 green; |e 15 -109 9 6 green; e 0 -112 8 5 green; |e 28 -103 4 4 pink; |e 13 -111 3 3 yellow; e 0 -114 4 4 red; |e 36 -76 3 6 green; |e 36 -44 3 6 green; |e 36 -70 3 3 pink; |e 36 -38 3 3 red; |e 34 -4 8 6 green; @2 t -20 -120 3; @2 t 38 -112 3"},
    {"tube", "sky,ice,yellow", "l -20 -104 -22 -116 7 c; e -23 -120 7 6 c; e -31 -118 4 2 orange; E -25 -122 1 1.4 ink", "l -31 -99 31 -99 11 pink; |&R 12 -106 8 14 white; |l 36 -88 36 -12 7 a; |&R 30 -76 12 10 white; |&R 30 -38 12 10 white; l -33 -1 33 -1 7 lime; |&R 12 -6 8 12 white"},
    {"oriental", "black,crimson,wood", "e -18 -107 8 8 white; b -21 -117 7 3 white; E -18 -107 3 3 blue; b 8 -105 22 6 c; R 18 -104 3 3 gold", "p a -42 -103 -36 -100 36 -100 42 -103 39 -95 -39 -95; |r 31 -74 5 6 gold; |r 31 -30 5 6 gold; |G 33 -86 w/./p/./w; |G 33 -54 w/./p/./w; |p a 26 -3 37 -3 40 2 30 2"},
};

// A mattress with its pillow at the left, and a blanket.
constexpr std::string_view bedding = "b -36 -26 73 17 white; o -26 -27 9 6 white; b -15 -30 53 23 b; &R -15 -30 7 23 c; &R -8 -16 46 1 b-;";

// A headboard goes into `behind`, so that the mattress and pillow cover its lower part, while the
// footboard and the side go into `before`. The side board of "normal" begins at -11 and the
// mattress ends at -9, so they overlap by two rows and no gap opens between them. In the shared
// bedding b is the blanket and c its folded edge, so these two colours set the look of the bed
// even where the row's own steps do not use them.
constexpr Piece madeBeds[] = {
    {"normal", "wood,blue,white", "b -41 -42 7 42 a; e -38 -43 4 4 a; b -36 -11 74 7 a", "b 35 -30 7 30 a; e 38 -31 4 4 a; r 12 -25 8 7 sky; G 13 -23 w.w.w"},
    {"iron", "steel,olive,white", "l -39 -42 -39 -1 3 a; l -30 -48 -30 -20 3 a; l -39 -42 -30 -48 3 a; l -35 -44 -35 -22 1.6 a; l -38 -8 38 -8 4 a", "l 39 -28 39 -1 3 a; l 31 -35 39 -28 3 a; l 35 -31 35 -10 1.6 a; S 12 -22 4 white"},
    {"modern", "black,grey,yellow", "b -42 -44 9 42 a; b -42 -10 84 8 a; R -34 -2 70 1 c+; |r 36 -3 3 3 silver", "b -26 -35 11 11 c; R 20 -30 9 23 a"},
    {"candy", "pink,lilac,white", "e -34 -36 11 13 a; e -26 -45 10 9 sky; e -38 -20 8 12 mint", "e -28 -7 13 8 a; e -8 -6 13 7 sky; e 12 -6 13 7 a; e 32 -9 11 10 mint; l 38 -18 38 -34 1.6 white; e 38 -37 6 6 a; H 6 -22 3 white; H 20 -23 3 a"},
    {"luxury", "gold,crimson,cream", "|r 37 -58 4 58 a; o -31 -34 9 16 b; b -38 -11 77 8 a", "R -8 -11 46 2 a; P a 7 -16 6 -25 11 -21 14 -27 17 -21 22 -25 21 -16; |p b 38 -58 20 -58 34 -42 38 -28; b -42 -62 85 7 b; &R -42 -57 85 2 a; |e 39 -64 3 3 a; e 0 -64 6 4 a"},
    {"robot", "steel,red,yellow", "l -30 -52 -30 -60 1.6 a; e -30 -61 3 3 b; b -43 -53 27 26 a; R -40 -48 21 9 black; R -37 -46 5 4 sky+; R -27 -46 5 4 sky+; l -34 -6 34 -6 12 coal; |E 10 -5 3 3 silver; |E 30 -5 3 3 silver", "b 34 -34 9 24 a; p c 14 -28 8 -20 13 -20 11 -12 20 -23 15 -23"},
    {"fairy", "green,mint,yellow", "a -20 -26 22 250 400 3 a; p lilac -8 -48 -15 -36 2 -36; E -7 -35 3 2 c+; e -38 -36 6 11 ice; e -30 -44 5 9 ice", "p a -43 -22 -28 -11 28 -11 44 -26 36 -6 22 0 -24 0 -38 -8; &L -32 -6 32 -6 1 a+; e 14 -22 4 4 pink; E 14 -22 1.4 1.4 c; t 26 -42 4; t 10 -48 2"},
    {"scallop", "pink,sky,white", "|e 26 -34 14 15 a; |e 14 -44 13 15 a; e 0 -46 11 17 a; |L 4 -24 9 -52 1 a-; |L 10 -24 28 -42 1 a-; E 0 -30 22 12 a+", "p a -42 -15 42 -15 30 0 -30 0; |&L 8 -15 6 0 1 a-; |&L 26 -15 20 0 1 a-; e 30 -31 6 6 white; *"},
    {"log", "wood,red,cream", "l -38 -42 -38 -4 9 a; e -38 -44 4 2 khaki; l -34 -6 36 -6 10 a", "R 2 -29 3 21 b-; R 14 -29 3 21 b-; R 26 -29 3 21 b-; R -7 -24 44 3 b-; e 38 -7 7 7 khaki; A 38 -7 3 0 360 1 a; e 38 -20 6 6 khaki; A 38 -20 3 0 360 1 a; e -31 -48 4 2 green"},
    {"coffin", "black,crimson,white", "p a -42 -34 -24 -56 40 -44 40 -22 -42 -22; P purple -36 -33 -23 -51 36 -41 36 -26 -36 -26; R -16 -41 34 3 gold; R -8 -47 3 14 gold", "p a -43 -18 43 -16 40 0 -38 0; &R -44 -15 88 1 gold; |a 20 -10 4 90 270 1.6 gold; r 36 -28 4 11 cream; E 38 -31 2 3 yellow"},
    {"nest", "wood,cream,sky", "o 0 -22 42 14 brown; e 24 -35 7 9 c; &E 22 -37 1.4 1.4 white; e 12 -34 6 7 white", "o 0 -9 43 10 a; &L -38 -12 -10 -4 1 a=; &L -20 -15 14 -6 1 a+; &L 0 -3 36 -13 1 a=; &L 12 -15 38 -7 1 a+; l -36 -16 -45 -24 1.6 a; l 36 -14 44 -22 1.6 a; e 43 -26 3 4 green"},
    {"rainbow", "white,yellow,pink", "a 0 -18 37 -90 90 5 red; a 0 -18 32 -90 90 5 yellow; a 0 -18 27 -90 90 5 green; a 0 -18 22 -90 90 5 blue; a 0 -18 17 -90 90 4 purple", "|e 34 -11 11 11 a; |e 16 -6 13 7 a; e 0 -6 10 7 a; S 12 -22 4 white"},
    {"pumpkin", "orange,purple,lime", "l 0 -52 4 -61 5 forest; |e 20 -29 23 25 a; e 0 -29 22 27 a; O 0 -26 35 19 a=; e 12 -56 6 3 green", "o 0 -7 40 8 a; |&R 14 -16 1 18 a-; |a 28 -7 6 0 360 2 gold; |e 28 -7 2 2 gold; S 14 -23 4 yellow"},
    {"dolmen", "stone,orange,cream", "|o 35 -24 8 25 a; o 0 -7 40 8 a", "E 4 -23 2 2 brown; E 16 -19 3 2 brown; E 28 -24 2 2 brown; o 0 -50 45 8 a; &E -16 -56 16 5 moss; &L 14 -54 20 -46 1 a="},
    {"wizard", "purple,navy,gold", "e -30 -42 14 16 yellow; E -23 -46 12 13 clear; b -41 -30 6 22 a; b -38 -10 34 5 red; b -36 -5 32 5 teal; b 6 -10 32 5 green; b 8 -5 32 5 a", "S 4 -22 3 c; S 16 -13 3 c; S 27 -23 4 c; l 40 -2 40 -42 2.4 wood; e 40 -45 4 4 sky; *; t 6 -44 3"},
    {"capsule", "white,teal,sky", "o 0 -26 43 23 silver; O 0 -27 39 19 ice; |p steel 20 -6 30 -6 34 0 18 0", "o 0 -10 43 8 a; &R -44 -11 88 2 c; e -24 -7 2 2 lime; e -17 -7 2 2 red; L 12 -42 28 -38 2 white+; L -30 -38 -24 -41 2 white+"},
    {"pump", "black,magenta,sky", "b -43 -56 28 50 purple; R -40 -50 22 16 a; P lime -37 -40 -33 -47 -29 -40; P yellow -28 -46 -24 -39 -20 -46; R -40 -54 22 2 yellow", "b -42 -10 85 10 silver; |R 6 -7 12 4 c; |R 24 -7 12 4 red; l 40 -10 40 -38 3 red; l 40 -38 30 -42 3 red; P white 6 -23 14 -28 14 -18; R 14 -24 8 3 white"},
    {"polarbear", "white,sky,white", "e -41 -48 4 4 a; e -21 -48 4 4 a; o -31 -38 13 12 a; f -31 -39 5 asleep; E -31 -36 2 1.4 ink; e 41 -18 4 4 a", "o 0 -8 39 8 a; |e 28 -3 10 4 a; |E 32 -3 2 2 pink; t 8 -23 3; t 24 -22 3"},
    {"garden", "white,pink,mint", "b -38 -47 77 5 wood; b -38 -40 77 5 wood; b -38 -33 77 5 wood; |r 34 -48 3 46 forest; b -40 -12 81 5 wood", "|a 36 -18 6 0 270 2.4 forest; |l 36 -8 39 -1 3 forest; e -32 -48 9 4 green; e -34 -50 3 3 red; e -26 -49 3 3 yellow; e 32 -48 7 3 green; e 32 -50 3 3 b; E 8 -22 2 2 white; E 22 -23 2 2 white"},
    {"resort", "wood,teal,white", "|r 37 -54 3 54 a; b -40 -10 81 7 a; |p white 37 -54 22 -54 33 -34 37 -14", "p blond -45 -50 -28 -63 28 -63 45 -50; |&L 10 -62 14 -50 1 blond-; |&L 22 -62 32 -50 1 blond-; e 14 -22 4 4 red; E 14 -22 1.4 1.4 yellow"},
};

// Beds that do without the shared mattress and blanket. They bring their own covers, with a for
// the frame and b for the cloth, and need no third colour. Their words must differ from those in
// the table above, because that one is searched first and would win.
constexpr Piece otherBeds[] = {
    {"hammock", "wood,orange", "|l 38 -2 41 -52 5 a; |e 34 -55 10 4 green; |e 43 -58 4 6 lime; |L 40 -42 30 -30 1.4 cream; p b -32 -33 -14 -27 14 -27 32 -33 24 -17 10 -11 -10 -11 -24 -17; &A 0 -58 38 130 230 2 cream; &A 0 -56 42 130 230 2 teal; o -19 -30 8 4 white; |e 38 -2 7 3 green"},
    {"sunbed", "white,blue", "l -26 -12 -30 -1 3 a; l 28 -12 32 -1 3 a; l -34 -32 -24 -12 2 a; p a -42 -42 -32 -46 -14 -24 40 -24 42 -12 -22 -12; &R -10 -26 7 15 b; &R 4 -26 7 15 b; &R 18 -26 7 15 b; &R 32 -26 7 15 b; &L -32 -24 -22 -32 6 b; o -33 -39 7 5 yellow; p orange 22 -36 30 -36 28 -25 24 -25; L 27 -36 30 -42 1 red; e 21 -36 2.4 2.4 lime"},
    {"oriental", "crimson,teal", "r -40 -56 20 42 cream; r -20 -54 20 42 cream; r 0 -56 20 42 cream; r 20 -54 20 42 cream; P rot -37 -26 -28 -44 -16 -30 -8 -40 6 -26; E 28 -44 4 4 red; L 10 -26 14 -42 1.4 brown; E 14 -43 5 2 forest; b -41 -18 83 18 white; l -31 -18 -29 -10 10 yellow; &R -40 -16 20 3 a; b -18 -22 60 21 b; &R -18 -22 10 21 a; &E 16 -12 7 6 gold; &E 16 -12 4 3 a"},
};

// One colour is enough here: recipes call it a and name the others outright. The order of steps
// matters for the lit pieces. In "crane" the @2 step repaints the window in yellow right after the
// plain window and before the toys, so the toys stay visible in both frames; moved to the end, it
// would cover them. The @2 step of "snowglobe" comes before its tree and snowman for the same
// reason.
constexpr Piece decorations[] = {
    {"bear", "wood", "|e 12 -49 6 6 a; |E 12 -49 3 3 cream; o 0 -16 15 15 a; &E 0 -14 9 10 cream; |l 13 -25 19 -16 8 a; o 0 -38 16 13 a; &E 0 -33 6 5 cream; f 0 -39 7 cute; |p red 0 -25 9 -29 9 -21; |e 13 -6 7 7 a; |E 13 -5 4 4 cream"},
    {"sofa", "red", "|r 17 -4 4 4 brown; o 0 -28 22 15 a; |E 8 -31 1 1 a=; b -18 -18 37 14 a; o 0 -18 17 5 a; |o 22 -16 6 13 a; b -13 -31 13 12 yellow; H -7 -25 3 white"},
    {"stand", "black", "e 6 -2 12 3 a; l 6 -3 14 -34 3 silver; l 14 -34 -2 -56 3 silver; e 14 -34 3 3 a; e -9 -46 5 5 yellow; p a -21 -48 -12 -61 -2 -60 3 -46; t -16 -36 3; t -4 -36 2"},
    {"redlight", "red", "b 4 -5 22 5 black; r 13 -62 4 58 brown; l 18 -60 -10 -60 3 brown; L -7 -60 -7 -52 1 gold; e -7 -38 15 13 a; &E -7 -38 9 13 a+; &E -7 -38 4 13 a; b -13 -53 13 4 gold; b -13 -27 13 4 gold; l -7 -22 -7 -11 3 gold"},
    {"phone", "red", "e 0 -2 12 3 brown; r -2 -22 5 20 brown; o 0 -23 20 4 wood; p a -14 -26 -9 -42 9 -42 14 -26; e 0 -34 6 6 cream; A 0 -34 3.6 0 300 1.4 ink; l -13 -46 13 -46 5 a; |e 15 -43 5 4 a; A 19 -34 5 0 180 1 ink"},
    {"candy", "wood", "a 0 -26 20 -90 90 3 a; l -8 -22 -12 -38 1.6 white; e -13 -41 7 7 pink; &A -13 -41 4 0 280 2 white; l 10 -22 12 -38 3 white; a 8 -38 4 -90 90 3 red; e -12 -24 6 5 lime; e 12 -24 6 5 sky; e 0 -26 7 6 yellow; *; p a -22 -22 22 -22 16 0 -16 0; &R -22 -15 44 1 a=; &R -22 -8 44 1 a=; |&L 7 -22 6 0 1 a=; |p red 0 -18 9 -22 9 -13"},
    {"baseball", "wood", "l 20 -2 14 -28 3 khaki; l 14 -28 9 -52 7 khaki; l -18 -14 -22 -28 6 a; l -12 -16 -13 -33 6 a; l -5 -16 -5 -32 6 a; l 0 -10 6 -20 6 a; o -9 -11 13 11 a; e -9 -13 6 6 white; &A -17 -13 6 40 140 1 red; &A -1 -13 6 220 320 1 red; o 15 -6 9 6 blue; l 6 -1 22 -1 3 navy; S 15 -7 3 white"},
    {"sculpture", "white", "b -16 -5 33 5 stone; r -11 -22 23 17 a; |&R 4 -22 1 17 a-; b -14 -25 29 4 a; p a -16 -36 16 -36 8 -26 -8 -26; r -3 -41 7 6 a; o 0 -49 10 11 a; |e 7 -57 5 4 silver; e 0 -60 6 4 silver; f 0 -48 4 asleep; |e 10 -54 2 4 green"},
    {"treasure", "brown", "o 0 -34 22 12 a; O 0 -32 18 8 a=; e 0 -24 20 8 gold; e -9 -29 4 4 red; e 9 -28 4 4 sky; b -23 -22 47 22 a; |&R 14 -22 5 22 gold; &R -23 -22 47 3 gold; b -4 -18 9 9 gold; R 0 -15 1 4 ink; e -22 -2 5 2 gold; e 20 -1 5 2 gold; t 2 -34 4; t 22 -42 3"},
    {"birdcage", "gold", "e 0 -2 11 3 a; r -1 -14 3 12 a; l -14 -24 14 -24 1.6 wood; l 4 -29 12 -26 3 blue; e 0 -31 7 6 sky; e -4 -37 5 5 sky; p orange -8 -38 -12 -36 -8 -35; E -5 -38 1 1 ink; A 0 -40 17 -90 90 1.4 a; |L 17 -40 17 -16 1.4 a; |L 9 -46 9 -16 1 a; |L 9 -46 0 -57 1 a; b -19 -17 39 4 a; a 0 -60 3 0 360 1.6 a"},
    {"pumpkin", "orange", "l 0 -32 4 -42 5 forest; e 10 -38 6 3 green; |e 12 -17 13 17 a; e 0 -17 13 18 a; |P yellow+ 4 -19 15 -19 9 -28; P yellow+ -16 -13 -8 -10 -5 -13 0 -9 5 -13 8 -10 16 -13 10 -4 4 -6 0 -3 -4 -6 -10 -4"},
    {"dinosaur", "green", "p a 8 -20 28 -24 22 -10 8 -4; p orange 4 -48 12 -48 9 -40 17 -36 11 -30 19 -24 8 -20; o 2 -16 13 14 a; &E -4 -14 7 10 cream; e -6 -3 7 3 a; e 9 -3 7 3 a; o -5 -38 15 12 a; f -7 -39 6 happy; l -8 -22 -15 -20 4 a; p white -14 -47 -9 -55 -2 -55 3 -48 -2 -50 -6 -47 -10 -50"},
    {"magicball", "purple", "p gold -14 0 -5 -10 -10 -20 10 -20 5 -10 14 0; e 0 -9 3 3 red; e 0 -35 18 18 a; &E 2 -33 12 12 a+; &A 0 -35 8 30 300 2 white; *; |l 9 -19 16 -26 3 gold; t 21 -52 4; t -22 -44 3"},
    {"robot", "white", "l 10 -22 18 -44 1.6 steel; e 19 -46 6 3 silver; l -16 -5 16 -5 10 coal; |E 14 -5 3 3 silver; E 0 -5 3 3 silver; b -17 -26 35 17 a; &R -17 -14 35 2 orange; R 2 -23 11 6 blue; r -8 -33 4 8 steel; b -19 -46 25 14 a; e -13 -39 4 4 sky; e -1 -39 4 4 sky; l -17 -20 -25 -26 3 steel"},
    {"dolphin", "sky", "p a 16 -14 22 -30 29 -32 24 -12; o 0 -10 24 10 a; E 2 -14 12 4 a=; p a -4 -34 6 -42 4 -28; o -12 -27 12 14 a; &E -16 -20 8 9 white; l -20 -29 -27 -27 5 a; E -15 -32 1.6 2.2 ink; E -11 -27 2 1 pink; e 2 -5 7 3 blue; L -14 -38 -9 -38 1 white+"},
    {"crane", "pink", "b -20 -62 41 62 a; R -16 -51 33 29 ice; @2 R -16 -51 33 29 yellow+; e -9 -26 6 5 yellow; e 9 -26 6 5 mint; e 0 -27 6 6 wood; |E 2 -28 1 1 ink; b -22 -65 45 12 magenta; S 0 -59 4 yellow; |E 12 -59 2 2 white; b -22 -22 45 6 white; e -10 -24 2 2 red; E 10 -19 2 1.4 blue; R -14 -12 13 9 a=; R 8 -12 4 6 gold"},
    {"snowglobe", "crimson", "e 0 -30 21 21 sky; @2 &E 0 -30 17 17 sky+; &E 0 -12 20 8 white; p forest 3 -19 10 -38 17 -19; e -6 -22 7 6 white; e -6 -31 5 5 white; G -8 -32 #.#; R -10 -28 9 2 red; A 0 -30 17 290 340 2 white+; p a -19 0 -15 -12 15 -12 19 0; &R -20 -7 40 2 gold"},
    {"garden", "stone", "|r 15 -48 4 30 wood; l -16 -39 16 -39 2 wood; L 0 -39 0 -33 1 cream; b -4 -33 9 7 wood; p red -25 -45 -14 -59 14 -59 25 -45; &R -26 -52 52 1 red-; b -21 -21 43 21 a; &R -21 -11 43 1 a=; |&R 8 -20 1 9 a=; &R 0 -10 1 10 a=; e 0 -21 21 4 a; E 0 -21 16 2 blue; e -19 -3 7 5 green; e -19 -6 3 3 pink; @2 t 8 -26 3"},
    {"waterslide", "yellow", "r -24 -48 2 48 white; r -14 -48 2 48 white; R -23 -36 10 2 red; R -23 -26 10 2 red; R -23 -16 10 2 red; o 12 -5 18 6 pink; E 12 -7 14 3 sky; l -18 -48 -8 -46 8 a; p a -12 -50 -3 -49 10 -20 22 -14 20 -8 2 -14; &L -8 -49 7 -18 3 sky; &L 7 -18 22 -12 3 sky; L -22 -50 -22 -64 1 white; p red -21 -64 -11 -60 -21 -57; @2 t 4 -40 3"},
    {"celadon", "mint", "|l 11 -6 14 -1 4 brown; b -16 -9 33 4 brown; p a -8 -10 -17 -38 17 -38 8 -10; e 0 -39 17 11 a; P a -9 -22 -14 -36 13 -36 7 -22; b -5 -54 11 6 a; A 0 -36 6 0 360 1 white; L -3 -35 3 -38 1 white; L -1 -39 1 -34 1 white; R -8 -15 16 1 a=; R -10 -46 20 1 a-; L -12 -41 -10 -44 2 white+"},
};
// clang-format on

bool paintPiece(const Piece* piece, std::string_view shared, int frame, Picture& result)
{
    // The result of rowCalled() may come here unchecked. For null the picture stays untouched, so
    // the caller can go on to another table.
    if (!piece) return false;
    // Joins the steps from back to front: the row's `behind`, the shared part, the row's `before`.
    // The joined string is a temporary that lives until standing() has returned, which is long
    // enough because the finished picture holds pixels and not the recipe.
    result = standing(std::string(piece->behind).append(";").append(shared).append(piece->before),
                      piece->colors, frame);
    return true;
}

}

// Draws the recipe on a canvas of its own first, since the width of the shadow is not known until
// the piece is there. The shadow goes onto a second canvas of the same size, and the piece is laid
// over it.
Picture standing(const std::string& recipe, std::string_view colors, int frame)
{
    // The recipe's 0, 0 falls on 50, 140 of the picture. A step at height -98 therefore lands in
    // row 42, and a recipe can rise by 140 pixels before it meets the upper edge. The six rows
    // from 140 down are kept for the shadow and for feet that reach a little below the ground
    // line.
    constexpr int width = 100, height = 146, ground = 140;
    art::Sketch sketch(width, height);
    // With the frame given, steps that carry an @ mark are drawn just when their digits include
    // it. Steps without a mark appear in both the plain and the lit picture.
    sketch.paint(recipe, {{width / 2, ground}}, art::paintsOf(colors), frame);
    const Image thing = sketch.finish();

    // These start crossed over, left at 100 and right at 0, so the first pixel found sets both. If
    // nothing is found they stay crossed, the loop over x below has no turn, and the piece gets no
    // shadow.
    int left = width, right = 0; // of its lower part
    // Looks at the twelve rows above the ground, 128 to 139. A wide top must not count: the lamp
    // or roof of a piece on a thin leg would otherwise give it a shadow far wider than its foot.
    for (int y = ground - 12; y < ground; ++y)
        for (int x = 0; x < width; ++x)
            if (thing.at(x, y).a) {
                // Just the outermost pixels are kept, not the gaps between them. "hammock" touches
                // the floor at its two posts, yet gets one shadow from post to post.
                left = std::min(left, x);
                right = std::max(right, x);
            }
    Image image(width, height);
    // Seven rows, 137 to 143, centred on the ground line. The upper ones are partly covered by the
    // piece, and the rows from 140 on show in front of its feet.
    for (int row = -3; row <= 3; ++row) {
        // Rounds the ends of the shadow. In whole numbers the inset is 2 for rows -3 and 3, 0 for
        // -2 and 2, and -2 for the three in the middle. For a piece from 20 to 80 the rows span 22
        // to 78, 20 to 80 and 18 to 82, so the shadow shows a little on both sides.
        const int inset = row * row / 2 - 2;
        for (int x = left + inset; x <= right - inset; ++x)
            image.set(x, ground + row, {art::ink.r, art::ink.g, art::ink.b, 70});
    }
    // Has to come after the shadow, or the shadow would darken the feet. Both canvases have the
    // same size, so the piece goes to 0, 0 and keeps its place.
    image.draw(thing, 0, 0);
    // The pivot lies on the ground line, in the middle and 6 / 146 of the height above the lower
    // edge, so placing the picture puts its feet and not its edge on the floor. Without the cast
    // this would be a division of whole numbers and give 0. The move spares a copy of the pixels,
    // as a local named in a braced list is not moved by itself.
    return {.image = std::move(image),
            .pivot = {0.5f, static_cast<float>(height - ground) / height},
            .units = roomUnits};
}

// For "shelf_garden_on" the word is "garden" and the frame is 2, which adds the steps marked @2. A
// shelf without such steps looks the same lit and unlit.
bool paintShelf(std::string_view name, Picture& result)
{
    // The word is a view into `name` and not a copy, so it is good for as long as the caller's
    // text is, which covers this call.
    const PieceName piece(name);
    return paintPiece(rowCalled(shelves, piece.word), shelfCase, piece.frame, result);
}

// The frame is fixed at 1, as the beds have no lit form. A name that ends in "_on" still finds its
// bed, because PieceName takes the ending off before the lookup.
bool paintBed(std::string_view name, Picture& result)
{
    const PieceName piece(name);
    // Reached when the first table has no such word, since || stops at the first true.
    // "bed_hammock" is missing from the made beds, so the call above returns false without
    // touching the result, and this one paints it.
    return paintPiece(rowCalled(madeBeds, piece.word), bedding, 1, result) ||
           paintPiece(rowCalled(otherBeds, piece.word), "", 1, result);
}

// Decorations share no steps, so a row's recipe is the whole drawing, and the shadow is measured
// from that alone. The frame is passed on, which is how "deco_crane_on" gets its yellow window.
bool paintDeco(std::string_view name, Picture& result)
{
    // A word such as "garden" may stand in the tables of shelves, beds and decorations alike. The
    // lookup here sees one table, so the rows do not get in each other's way.
    const PieceName piece(name);
    return paintPiece(rowCalled(decorations, piece.word), "", piece.frame, result);
}

}
