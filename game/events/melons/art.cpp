#include "game/events/melons/art.h"

namespace melons {
namespace {

// clang-format off
template <int shore> art::Landscape beach()
{
    using namespace art::shape;
    return {.sky = {0xe0f8ff, 0x98dcfc, 0x58b4f0},
            .ground = {{cloud, 100, 2 * shore, 24, 0xffffff, 0xdcecff, 10}, {sea, 0, shore + 24, 3, 0x38a8e0, 0xffffff, 10},
                       {sand, 0, shore, 4, 0xf8dc9c, 0xe8c078, 0}, {palm, 18, shore - 12, 58, 0x48a858, 0xa07048, 0},
                       {parasol, 178, shore - 14, 40, 0xf05c5c, 0xffffff, 0}}};
}

constexpr std::string_view wholeMelon =
    "l 0 -26 4 -31 3 forest; e 0 2 31 29 a; &L 0 -28 0 32 5 b;"
    "|&L 5 -27 14 -12 4 b; |&L 14 -12 16 6 5 b; |&L 16 6 10 30 4 b;"
    "|&L 14 -24 26 -8 3 b; |&L 26 -8 28 8 4 b; |&L 28 8 20 26 3 b; *;";
constexpr std::string_view melonMoods[] = {
    "E 0 6 15 10 a+; f 0 4 7 cute",
    "E 0 6 15 10 a+; f 0 4 7 wide; L -4 -26 -9 -18 2 ink; L -9 -18 -3 -13 2 ink; L -3 -13 -7 -7 1 ink; L -9 -18 -17 -16 1 ink",
    "E 0 6 15 10 a+; f 0 4 7 beaten; P ink -14 -25 -4 -27 12 -26 14 -16 6 -17 1 -6 -5 -14 -14 -12;"
    "P red -12 -24 -4 -26 11 -25 12 -18 5 -19 1 -9 -4 -16 -12 -14; R -5 -22 1 2 ink; R 2 -18 1 2 ink; R 6 -23 1 2 ink;"
    "L 14 -16 22 -8 2 ink; L 22 -8 20 2 1 ink; L -14 -12 -22 -2 2 ink; L -22 -2 -19 9 1 ink"};

// A name ends in the kind of melon, and in its cracks if it has any: "…_2", "…_2_3".
bool melonPicture(std::string_view name, Picture& result)
{
    constexpr std::string_view rinds[] = {"green,forest", "sky,navy", "gold,orange"};
    name.remove_prefix(std::string_view("ui_event_image_egg_level_").size());
    if (name.size() != 1 && name.size() != 3) return false;
    const int kind = name.front() - '1', cracks = name.size() == 3 ? name.back() - '1' : 0;
    if (kind < 0 || kind > 2 || cracks < 0 || cracks > 2) return false;
    const std::string recipe = std::string(wholeMelon).append(melonMoods[cracks]);
    result = art::pictureOf({.recipe = recipe, .colors = rinds[kind], .size = {66, 66}});
    return true;
}

constexpr std::string_view fist =
    "b -8 -20 16 10 red; &R -8 -15 16 2 white; o 0 -2 13 11 peach; |l 3 2 3 9 6 peach; |l 9 1 9 7 6 peach; l -13 -5 -5 -1 6 peach";

constexpr ArtRow pictureRows[] = {
    {.name = "menu_melons", .recipe = "e 0 2 15 14 green; &L 0 -12 0 16 2.4 forest; |&L 5 -11 8 14 2 forest; *; E 0 4 8 5 lime; f 0 3 5 cute"},
    {.name = "ui_event_image_egg_level_", .family = melonPicture, .examples = "1 1_2 1_3 2 2_2 2_3 3 3_2 3_3"},
    {.name = "event_melon_beach", .landscape = beach<42>,
     .recipe = "p sky -40 34 40 34 54 56 -54 56; &R -60 39 120 3 white; &R -60 48 120 3 white", .size = {202, 122}, .corners = 5},
    {.name = "event_melon_mat", .landscape = beach<104>,
     .recipe = "p sky -70 72 70 72 92 110 -92 110; &R -99 79 198 4 white; &R -99 90 198 4 white; &R -99 101 198 4 white",
     .size = {202, 228}, .corners = 5},
    {.name = "icon_event_fist", .recipe = fist, .zoom = 0.6f},
    {.name = "event_fist", .recipe = fist},
    {.name = "event_fist_use", .recipe = "@1 i 0 -16 event_fist; @2 i 0 2 event_fist; @3 i 0 4 event_fist; @4 i 0 -8 event_fist",
     .size = {40, 76}, .outline = false, .frames = 4, .seconds = 0.2f, .repeat = art::Once, .units = 6},
    {.name = "event_melon_hit",
     .recipe = "@1 t 0 0 12; @2 |s 18 -8 5 yellow; @2 |e 12 -16 2 2 red; @3 |s 28 -12 4 yellow; @3 |e 20 -22 2 2 red; @4 |t 34 -8 3",
     .size = {80, 56}, .frames = 4, .seconds = 0.28f, .repeat = art::Once, .units = 6},
    {.name = "event_melon_slice", .recipe = "e 0 -4 14 13 green; E 0 -4 12 11 white; E 0 -4 11 10 red; R -16 -20 32 16 clear; |R 5 -1 1 2 ink; R 0 2 1 2 ink"},
    {.name = "event_melon_open",
     .recipe = "@1 t 0 0 14; @2 t 0 0 34; @3 E 0 0 33 32 white; @4 |i 14 -8 event_melon_slice; @4 |i 12 16 event_melon_slice; @4 t 0 0 22;"
               "@5 |i 26 -22 event_melon_slice; @5 |i 24 18 event_melon_slice; @5 |e 12 -32 3 3 red; @5 t 0 0 14;"
               "@6 |i 34 -26 event_melon_slice; @6 |i 32 22 event_melon_slice; @6 |e 18 -42 2 2 red; @6 t 0 0 8;"
               "@7 |i 38 -14 event_melon_slice; @7 |i 36 28 event_melon_slice; @7 |t 22 -40 4",
     .size = {108, 96}, .frames = 7, .seconds = 0.9f, .repeat = art::Once, .events = {{2, 1}}, .units = 6},
};

constexpr SoundRow soundRows[] = {
    {"sound_event_melon_hit", "wood 0 0.14 150 0.6; noise 0 0.05 700 0.5 0.5"},
    {"sound_event_melon_open", "wood 0.2 0.2 110 0.5; noise 0.25 0.3 1200 0.3; bell 0.45 0.2 e6; bell 0.55 0.5 a6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
