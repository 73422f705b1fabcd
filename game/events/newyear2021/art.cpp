/*
 * Holds the pictures and sounds of the goblin quiz as text recipes in constant tables, with one
 * landscape built by a function. Pictures use each other by name: a recipe can place another
 * picture, and a row can start from one through .from, which is how the four goblin poses share a
 * trunk and a head. The popup asks for pictures and sounds by name and gives the number of frames
 * itself, so a changed name or .frames here needs the same change there.
 */
#include "game/events/newyear2021/art.h"

namespace newyear2021 {
namespace {

// clang-format off
art::Landscape village()
{
    using namespace art::shape;
    // Both houses use the same colours and differ in place and size. The wisps are not part of
    // this landscape; they come from the recipe in the same row, because they change between its
    // frames.
    return {.sky = {0x8c78b8, 0x6060a8, 0x404488, 0x2c2c68},
            .ground = {{moon, 30, 112, 15, 0xffe9a8, 0xffffff, 0}, {hills, 0, 56, 22, 0x484c88, 0x484c88, 60},
                       {tiledHouse, 18, 28, 56, 0xf8d890, 0xc0ccf0, 30}, {tiledHouse, 194, 28, 48, 0xf8d890, 0xc0ccf0, 30},
                       {sand, 0, 30, 0, 0xc4c8ec, 0x9ca0d4, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The two wisps move against each other: from @1 to @2 one goes from -12 to -15 and the other from
// -14 to -11, so they do not bob in step.
constexpr std::string_view wisps =
    "E 0 57 52 7 lilac-; @1 i -66 -12 newyear2021_wisp; @2 i -66 -15 newyear2021_wisp; @1 i 76 -14 newyear2021_wisp; @2 i 76 -11 newyear2021_wisp";

// He sits, in a tiger's skin, with his club beside him.
constexpr std::string_view trunk =
    "l 39 46 43 22 6 wood; p wood 39 26 35 -6 45 -14 55 -5 48 27; p silver 36 2 29 0 35 -3; p silver 54 4 60 2 55 -1; p silver 42 -11 45 -19 48 -11;"
    "E 45 0 1.6 1.6 silver; E 42 10 1.6 1.6 silver; E 48 14 1.6 1.6 silver;"
    "o 0 23 26 22 teal; &E 0 20 16 14 mint; &R -27 32 54 14 gold; |&P ink 6 32 11 32 8 42; |&P ink 17 32 22 32 18 40; R -1 26 2 2 teal=;"
    "|e 24 42 10 8 teal; |E 25 43 5 4 mint; l 22 10 38 28 10 teal; e 41 30 6 6 teal";
// Placed by name in all four poses, so a change here shows in each of them. Eyes and brows are
// left to the poses, which draw them over it. The pieces of a recipe are joined with nothing in
// between, so a line that is followed by another has to end in its own semicolon.
constexpr std::string_view head =
    "|e 20 -14 11 9 crimson; |e 26 -3 7 9 crimson; |e 9 -20 11 8 crimson; |p teal 22 -2 35 -6 25 9; o 0 0 25 20 teal;"
    "|e 10 -17 9 5 crimson; p yellow -7 -17 0 -37 7 -17; &L -5 -23 5 -25 1.4 orange; &L -3 -29 3 -31 1.4 orange; e 0 4 4.4 3 mint";
// Looped while he sleeps. The ice-coloured bubble measures 2.4, 4.4, 7 and 4.4 in frames 1 to 4,
// so it has shrunk halfway back when the loop starts again and does not jump.
constexpr std::string_view asleep =
    "l -22 10 -12 25 10 teal; e -8 26 6 5 teal; i 0 -9 newyear2021_head; |A 11 -12 5 110 250 1.6 ink; |E 17 -2 3.4 2 pink;"
    "@12 E 0 3 4 2 ink; @34 E 0 3 5 3.4 ink; |P white 6 5 10 5 9 -1;"
    "@1 e -6 -3 2.4 2.4 ice; @24 e -8 -3 4.4 4.4 ice; @3 e -11 -3 7 7 ice; @3 *;"
    "@234 g -38 -30 wwww/..w./.w../wwww; @34 g -48 -43 wwwwww/....w./...w../..w.../.w..../wwwwww";
// Played once for each beat of the gong. The head goes from -2 to 2 and back over three frames.
// The popup takes the gongs when these have ended, so more frames would also delay the payment.
constexpr std::string_view stirring =
    "l -22 10 -32 -6 10 teal; @13 i -2 -11 newyear2021_head; @2 i 2 -10 newyear2021_head; E -11 -13 6 6 white; E -11 -13 1.6 1.6 ink;"
    "L 6 -12 17 -15 2 ink; L 6 -12 17 -9 2 ink; E 0 2 4 4 ink; @13 |a 0 -14 44 55 85 2 yellow; @2 |a 0 -14 51 52 88 2 yellow";
constexpr std::string_view asking =
    "@12 l -22 10 -38 0 10 teal; @12 e -40 -4 6 6 teal; @12 l -41 -7 -42 -15 3.4 teal; @34 l -22 10 -39 4 10 teal; @34 e -43 0 6 6 teal;"
    "@34 l -45 -3 -48 -11 3.4 teal; i 0 -9 newyear2021_head; |E 11 -12 6 6 white; |E 10 -12 3 3.6 ink; |E 9 -13.5 1.1 1.1 white;"
    "|L 5 -19 17 -21 2 ink; @12 P crimson= -12 -1 12 -1 7 6 -7 6; @34 P crimson= -12 -1 12 -1 6 8 -6 8; |P white 5 5 10 3 9 -4;"
    "a -46 -38 5 270 530 3 yellow; e -46 -27 2 2 yellow";
// Here @13 and @24 take turns, so the picture changes with each frame and looks more agitated than
// the question pose. Its four frames take 0.6 seconds and are over before the five of the cross
// that is played with them.
constexpr std::string_view scolding =
    "l -22 10 -36 -12 10 teal; e -37 -16 7 7 teal; i 0 -9 newyear2021_head; |E 11 -11 6 4.4 yellow; |E 10 -11 2 3 ink; |L 3 -13 18 -19 3 ink;"
    "E 0 3 11 5 crimson=; |P white 4 7 9 6 8 -1; @13 |e 32 -36 5 4 white; @24 |e 38 -43 7 5 white; |E 18 -3 4 2.4 red";

// Shared by the currency icon and the item on the stairs, so the two look alike. The big gong of
// the wake panel has a recipe of its own.
constexpr std::string_view gong = "a 0 -11 4 270 450 1.6 red; e 0 0 11 11 gold; A 0 0 8 0 360 1 gold-; e 0 0 4 4 yellow; *; l 6 13 13 3 2 wood; e 13 2 3.4 3.4 red";

// One size for the trunk and all poses. The popup swaps the poses on a single sprite, and a pose
// of another size could make him shift.
constexpr art::Size goblinRoom{128, 112};

// The first three rows are parts for other recipes and lack the ui_ prefix that the popup puts
// before its names. The two hint rows are asked for by the question table, which spells out the
// full name. Where a row has .frames, the digits after @ in its recipe stay within that number.
// Designated initialisers must keep the order in which ArtRow declares its members.
constexpr ArtRow pictureRows[] = {
    {.name = "newyear2021_wisp", .recipe = "p sky -5 -1 -2 -9 0 -6 3 -14 6 -1; e 0 1 6 6 sky; E 0 2 3.4 3.6 white; |R 1 1 1 2 ink"},
    {.name = "newyear2021_head", .recipe = head, .size = {76, 76}},
    {.name = "newyear2021_trunk", .recipe = trunk, .size = goblinRoom},
    {.name = "menu_newyear2021",
     .recipe = "|e 13 -8 5 5 crimson; |p teal 12 -2 20 -4 14 5; o 0 0 15 12 teal; |e 6 -10 6 4 crimson; p yellow -4 -10 0 -21 4 -10; L -3 -14 3 -14 1 orange;"
               "f 0 -1 7 asleep; e 0 3 3 2.4 mint; E 0 8 3 1.6 ink", .zoom = 0.8f},
    {.name = "icon_newyear2021_gong", .recipe = gong, .zoom = 0.7f},
    {.name = "event_newyear2021_item", .as = art::StairItem, .recipe = gong},

    {.name = "ui_event_newyear2021_village", .landscape = village, .recipe = wisps, .size = {206, 140}, .corners = 5, .frames = 2, .seconds = 0.9f},
    {.name = "ui_event_newyear2021_goblin_idle", .from = "newyear2021_trunk", .recipe = asleep, .size = goblinRoom, .frames = 4},
    {.name = "ui_event_newyear2021_goblin_on", .from = "newyear2021_trunk", .recipe = stirring, .size = goblinRoom, .frames = 3},
    {.name = "ui_event_newyear2021_goblin_quiz", .from = "newyear2021_trunk", .recipe = asking, .size = goblinRoom, .frames = 4},
    {.name = "ui_event_newyear2021_goblin_fail", .from = "newyear2021_trunk", .recipe = scolding, .size = goblinRoom, .frames = 4},

    {.name = "ui_event_newyear2021_sleep", .recipe = "e -1 1 9 9 yellow; E 4 -2 7 7 clear; g 3 -8 wwwww/...w./..w../.w.../wwwww"},
    {.name = "ui_event_newyear2021_gong",
     .recipe = "|r 28 -26 5 52 brown; |b 23 24 15 5 brown; p red -40 -31 -30 -28 30 -28 40 -31 36 -23 -36 -23; |L 8 -23 6 -16 1.4 red;"
               "e 0 3 21 21 gold; A 0 3 17 0 360 1 gold-; A 0 3 12 0 360 1 gold-; e 0 3 7 7 yellow; *; l 52 27 44 4 3 wood; e 43 0 6 6 red",
     .motion = art::Glint},
    {.name = "ui_event_newyear2021_gong_ring",
     .recipe = "@1 s 0 0 16 white; @1 |A 0 0 26 50 130 3 orange; @2 A 0 0 14 0 360 3 white; @23 |A 0 0 40 60 120 3 orange; @3 |A 0 0 54 66 114 3 gold; @3 |s 66 -16 4 orange",
     .size = {150, 70}, .outline = false, .frames = 3, .seconds = 0.3f, .repeat = art::Once},
    {.name = "ui_event_newyear2021_present",
     .recipe = "|e 9 -22 9 6 pink; o 0 4 30 22 purple; *; &L -28 -6 0 -16 5 pink; &L 28 -6 0 -16 5 pink; &R -3 -16 6 44 pink; e 0 -18 5 5 magenta;"
               "i -36 20 icon_coin; i 36 20 icon_gem", .motion = art::Sparkle},
    {.name = "ui_event_newyear2021_quiz2_hint",
     .recipe = "p red -8 -16 8 -16 4 -7 -4 -7; o 0 3 13 12 red; *; b -6 -10 12 3 gold; A 0 4 5 0 360 1.6 gold; l 5 -8 11 -3 1.4 gold"},
    {.name = "ui_event_newyear2021_quiz7_hint",
     .recipe = "l 0 -17 0 -2 4 khaki; p khaki -2 -5 2 -5 12 10 9 16 -9 16 -12 10; &L -6 2 5 16 1 wood; &L 6 2 -5 16 1 wood; &L -10 8 -3 16 1 wood;"
               "&L 10 8 3 16 1 wood; |p red 0 -8 7 -12 7 -4"},
    {.name = "ui_event_newyear2021_quiz_success",
     .recipe = "@1 a 0 0 16 0 360 7 lime; @2 a 0 0 38 0 360 12 lime; @345 a 0 0 33 0 360 11 lime; @3 |t 42 -26 7; @4 |t 50 20 8; @5 |t 54 -30 5",
     .size = {130, 100}, .frames = 5},
    {.name = "ui_event_newyear2021_quiz_fail",
     .recipe = "@1 |l -12 -12 12 12 7 red; @2 |l -33 -33 33 33 13 red; @35 |l -28 -28 28 28 12 red; @4 |l -26 -26 26 26 11 crimson",
     .size = {130, 100}, .frames = 5},
};

// The names are the very words given to playSound. They are plain text, so the compiler does not
// notice when the two differ.
constexpr SoundRow soundRows[] = {
    {"sound_newyear2021_hit", "noise 0 0.05 900; bell 0 0.9 g3; sine 0 0.9 147 1.04; triangle 0 0.6 d4 1.02 0.4"},
    {"sound_newyear2021_success", "bell 0 0.2 c6; bell 0.16 0.2 e6; bell 0.32 0.5 g6"},
    {"sound_newyear2021_failed", "square 0 0.16 160 0.9 0.6; square 0.2 0.4 130 0.8 0.6"},
};
// clang-format on

}

// A span is just a pointer and a length. It may point at the table because a constexpr array at
// namespace scope lives as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
// The tables themselves stay private to this file; their users see a span and need not know the
// number of rows.
constexpr std::span<const SoundRow> sounds = soundRows;

}
