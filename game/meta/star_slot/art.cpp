/*
 * Describes the slot's pictures and sounds as two tables, which the feature's record points at. A
 * row gets its picture from a recipe string, from a paint function called with a frame number, or
 * from another picture by name, and a landscape can go with a recipe. The cabinet's recipe is
 * shared by three rows at different scales, so a change to it shows in all three.
 */
#include "game/meta/star_slot/art.h"

namespace star_slot {
namespace {

// clang-format off
art::Landscape starryNight()
{
    using namespace art::shape;
    return {.sky = {0x8858b8, 0x48348c, 0x201850},
            .ground = {{crescent, 26, 112, 13, 0xffe9a8, 0xffffff, 0}, {comet, 160, 118, 14, 0xfff3c4, 0x9cc8ff, 10},
                       {hills, 0, 16, 18, 0x38306c, 0x38306c, 40}, {meadow, 0, 14, 0, 0x2c2858, 0x8878d8, 0}},
            .strewn = {{stars, 0.25f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// Its window is a hole, behind which the reel turns.

constexpr std::string_view cabinet =
    "l 76 20 86 20 9 steel; l 87 20 87 -34 5 silver; e 87 -40 9 9 red; *;"
    "b -68 -88 136 178 purple; &R -68 64 136 2 purple=; b -76 88 152 14 navy; b -74 -94 148 12 gold;"
    "|s 44 -101 11 yellow; s 0 -100 27 yellow; f 0 -99 6 happy;"
    "b -48 -46 96 92 gold; R -43 -41 86 82 ink; R -42 -40 84 80 clear; |p red 36 0 52 -9 52 9;"
    "b -32 70 64 14 navy; R -28 72 56 5 ink; i -12 76 icon_coin; i 10 77 icon_gem";

// Lamps around the window: they run while the reel spins, and blink together once it is stopped.
Image paintLamps(int frame, bool blinks)
{
    // Lamps are placed from the middle at 70, 70. The outermost centres lie 57 pixels away, at 13
    // and 127, which leaves room for half a bulb before the edge.
    Image image(140, 140);
    const auto lamp = [&](int x, int y, int index) {
        // Frames count from 0 here. In the running ring, frame 1 lights indices 1 and 4 of a side
        // and frame 2 lights 2 and 5, so the light moves on by one lamp. In the blinking ring,
        // frame 0 lights the whole ring and frame 1 none of it.
        const bool isLit = blinks ? frame == 0 : index % 3 == frame;
        const Image bulb = art::pictureOf({.recipe = "e 0 0 3 3 a; *", .colors = isLit ? "yellow" : "brown"}).image;
        // draw() takes the upper left corner, so half the bulb's size is taken off to centre it on
        // its place.
        image.draw(bulb, 70 + x - bulb.width() / 2, 70 + y - bulb.height() / 2);
    };
    // Each side starts on a corner and stops one step short of the next: along runs -57, -38, -19,
    // 0, 19, 38, and 57 is the first lamp of the following side. That gives 24 lamps with none
    // drawn twice. Six is a multiple of three, so the running pattern passes the corners without a
    // jump.
    for (int index = 0; index < 6; ++index) {
        const int along = index * 19 - 57;
        lamp(along, -57, index);
        lamp(57, along, index);
        lamp(-along, 57, index);
        lamp(-57, -along, index);
    }
    return image;
}

// Rows refer to each other by name: the recipe of star_slot_night places star_slot_small, so
// renaming that row means changing both. The small cabinet's size follows from its zoom: 200 *
// 0.52 is 104, and 260 * 0.52 is 135.2, which 136 just holds. The last row gives one recipe to
// four names, parted by spaces.
constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_icon_slot", .recipe = cabinet, .zoom = 0.2f},

    {.name = "star", .as = art::StairItem, .recipe = "s 0 0 13 yellow; f 0 1 4 cute"},
    {.name = "star_slot_cabinet", .recipe = cabinet, .size = {200, 260}},
    {.name = "star_slot_reel", .recipe = "R -44 -42 88 84 silver; R -44 -32 88 64 cream; R -44 -22 88 44 white", .outline = false},
    {.name = "star_slot_small", .recipe = cabinet, .zoom = 0.52f, .size = {104, 136}},
    {.name = "star_slot_night", .landscape = starryNight,
     .recipe = "R -23 -14 46 44 cream; i 0 8 star_slot_small; s 0 9 15 yellow; f 0 10 4 cute; i -66 54 heap_coin2_small;"
               "i 68 54 heap_gem2_small; @1 t -52 -20 6; @1 t 60 -36 3; @2 t -56 -36 3; @2 t 66 -6 6",
     .size = {190, 142}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_slot_lemp_on", .paint = [](int frame) { return paintLamps(frame, false); }, .outline = false,
     .frames = 3, .seconds = 0.3f},
    {.name = "ui_slot_lemp_end", .paint = [](int frame) { return paintLamps(frame, true); }, .outline = false,
     .frames = 2, .seconds = 0.3f},
    {.name = "ui_slot_icon_coin", .from = "heap_coin1_small"},
    {.name = "ui_slot_icon_coin2", .from = "heap_coin2_small"},
    {.name = "ui_slot_icon_coin3", .from = "heap_coin3_small"},
    {.name = "ui_slot_icon_gem", .from = "heap_gem1_small"},
    {.name = "ui_slot_icon_gem2", .from = "heap_gem2_small"},
    {.name = "ui_slot_icon_gem3", .from = "heap_gem3_small"},
    {.name = "ui_slot_icon_crystal", .from = "heap_crystal1_small"},
    {.name = "ui_slot_icon_crystal2", .from = "heap_crystal2_small"},
    {.name = "ui_slot_icon_crystal3", .from = "heap_crystal3_small"},
    {.name = "ui_slot_icon_coindouble", .from = "ui_popup_coindouble"},
    {.name = "ui_slot_icon_petexp ui_slot_icon_petexp2 ui_slot_icon_petexp3 ui_slot_icon_petexp4",
     .recipe = "e 0 6 11 9 orange; *; |e 5 -9 4 5 orange; |e 13 -2 4 5 orange; t 17 -13 4"},
};

constexpr SoundRow soundRows[] = {
    {"sound_star_get", "bell 0 0.12 a6; bell 0.07 0.3 e7"},
    {"sound_star_slot_stop", "wood 0 0.08 220; bell 0.08 0.15 c6; bell 0.16 0.15 e6; bell 0.24 0.5 a6"},
};
// clang-format on

}

// The record in star_slot.cpp keeps the addresses of these two spans. They refer to static arrays,
// so they stay valid as long as the program runs.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
