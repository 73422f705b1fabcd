#include "game/art/feature_art.h"
#include "game/kit/feature.h"

namespace slot_machine {
namespace {

// clang-format off
// Everything is painted about the middle of the reels. Colours: body, trim, muzzle.
constexpr art::Size room{190, 190};

constexpr std::string_view cabinet =
    "b 74 0 17 16 steel; o 0 -52 58 29 a; *; e 0 -48 15 8 c; |E 38 -51 6 3.4 pink; e 0 -53 4 2.8 coal; |A 3.4 -50 3.4 100 270 1 ink;"
    "|b 46 60 22 7 coal; b -79 -41 158 102 a; &R -79 43 158 1 a=; b -75 -39 150 78 b; B -67 -32 134 64 ink;"
    "R -65 -30 42 60 white+; R -21 -30 42 60 white+; R 23 -30 42 60 white+;"
    "b -28 45 56 14 b; B -25 47 50 9 ink; e -9 55 6 2.4 yellow; e 4 55 6 2.4 yellow; e -2 52 6 2.4 yellow;"
    "|e 44 52 7 5 c; |s 65 52 5.4 yellow";

constexpr std::string_view roundEar = "e 0 -14 16 17 a; E 0 -15 9 10 c";
constexpr std::string_view pointedEar = "p a -16 4 -12 -18 0 -34 12 -18 16 4; P c -8 -2 -6 -15 0 -24 6 -15 8 -2";
constexpr std::string_view longEar = "e 0 -16 11 20 a; E 0 -17 5 13 c";
constexpr art::Size earRoom{40, 80};

// The drums darken towards their edges.
Image paintGlass(int)
{
    Image image(130, 60);
    for (int row = 0; row < 12; ++row) {
        const Color shadow{42, 27, 70, static_cast<std::uint8_t>(170 - row / 2 * 28)};
        image.fillRect(0, row, 130, 1, shadow);
        image.fillRect(0, 59 - row, 130, 1, shadow);
    }
    return image;
}

// Every third bulb of the frame is lit, and the lit ones run round.
Image paintLights(int frame)
{
    std::vector<std::pair<int, int>> bulbs;
    for (int x = -60; x <= 60; x += 12) bulbs.emplace_back(x, -35);
    for (const int y : {-28, -14, 14, 28}) bulbs.emplace_back(71, y);
    for (int x = 60; x >= -60; x -= 12) bulbs.emplace_back(x, 35);
    for (const int y : {28, 14, -14, -28}) bulbs.emplace_back(-71, y);
    std::string recipe = "|P ink 74 -7 74 7 60 0; |P red+ 73 -5 73 5 62 0";
    for (int index = 0; const auto& [x, y] : bulbs) {
        const std::string place = ";E " + std::to_string(x) + " " + std::to_string(y);
        const bool isLit = index++ % 3 == frame;
        recipe += isLit ? place + " 3.4 3.4 yellow+" + place + " 2.2 2.2 white+" : place + " 2.2 2.2 orange-";
    }
    return art::pictureOf({.recipe = recipe, .size = room, .outline = false}).image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "slot_normal_cabinet", .recipe = cabinet, .colors = "red,gold,cream", .size = room},
    {.name = "slot_gold_cabinet", .recipe = cabinet, .colors = "gold,crimson,cream", .size = room},
    {.name = "slot_crystal_cabinet", .recipe = cabinet, .colors = "sky,navy,white", .size = room},
    {.name = "slot_custompoint_cabinet", .recipe = cabinet, .colors = "lilac,magenta,white", .size = room},
    {.name = "slot_normal_ear", .recipe = roundEar, .colors = "red,gold,cream", .size = earRoom},
    {.name = "slot_gold_ear", .recipe = roundEar, .colors = "gold,crimson,orange", .size = earRoom},
    {.name = "slot_crystal_ear", .recipe = pointedEar, .colors = "sky,navy,ice", .size = earRoom},
    {.name = "slot_custompoint_ear", .recipe = longEar, .colors = "lilac,magenta,pink", .size = earRoom},
    {.name = "slot_lever", .recipe = "l 0 0 0 -38 4 silver; e 0 -43 7.4 7.4 red; *", .size = {20, 110}},
    {.name = "slot_mustache", .recipe = "|p white 0 -3 8 -5 17 -1 25 -6 24 2 15 7 6 5 0 1"},
    {.name = "slot_glass", .paint = paintGlass, .outline = false},
    {.name = "slot_lights", .paint = paintLights, .outline = false, .frames = 3, .seconds = 0.9f},
    {.name = "slot_eyes",
     .recipe = "@12345678 |E 24 0 5.4 7 ink; @12345678 E -26 -3 2 2.4 white+; @12345678 E 22 -3 2 2.4 white+; @9 |L 19 2 29 2 2 ink",
     .size = {80, 30}, .outline = false, .frames = 9, .seconds = 1.8f},
    {.name = "slot_eyes_spin",
     .recipe = "|E 24 0 9 9 ink; |E 24 0 8 8 white+; @1 |E 24 -4 3.4 3.4 ink; @2 |E 28 0 3.4 3.4 ink; @3 |E 24 4 3.4 3.4 ink; @4 |E 20 0 3.4 3.4 ink",
     .size = {80, 30}, .outline = false, .frames = 4, .seconds = 0.3f},
    {.name = "slot_eyes_win", .recipe = "@1 |s 24 0 9 yellow; @2 |s 24 0 11.5 yellow", .size = {80, 30}, .frames = 2, .seconds = 0.4f},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
    {"sound_slot_spin",
     "noise 0 0.2 700 2 0.5; wood 0.2 0.08 140; square 0.3 0.1 c5 1 0.4; square 0.45 0.1 e5 1 0.4; square 0.6 0.1 g5 1 0.4;"
     "square 0.75 0.1 e5 1 0.4; square 0.9 0.1 d5 1 0.4; square 1.05 0.1 g5 1 0.4; square 1.2 0.1 a5 1 0.4; square 1.35 0.1 g5 1 0.4;"
     "square 1.5 0.1 e5 1 0.4; square 1.65 0.1 a5 1 0.4; square 1.8 0.1 c6 1 0.4; square 1.95 0.1 d6 1 0.4;"
     "square 2.12 0.1 c6 1 0.4; square 2.31 0.1 d6 1 0.4; square 2.52 0.1 e6 1 0.4; square 2.74 0.1 d6 1 0.4; square 2.97 0.12 e6 1 0.4"},
    {.name = "sound_slot_reel", .like = "slot"},
    {.name = "sound_slot_win", .like = "win"},
};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

}

extern constinit const Feature record{.name = "slot_machine", .art = &pictures, .sounds = &sounds};

}
