#include "game/events/summer2020/art.h"

namespace summer2020 {
namespace {

// clang-format off

art::Landscape beach()
{
    using namespace art::shape;
    return {.sky = {0xa8e4f8, 0x70c8f4, 0x48a8ec},
            .ground = {{cloud, 150, 50, 16, 0xffffff, 0xffffff, 20}, {sea, 0, 28, 3, 0x2c9cd4, 0xffffff, 0},
                       {sand, 0, 11, 0, 0xf8e4a8, 0xf4b0a0, 0}, {palm, 20, 4, 46, 0x48a858, 0xa87c54, 0},
                       {parasol, 184, 4, 34, 0xf05858, 0xffffff, 0}}};
}

art::Landscape lagoon()
{
    using namespace art::shape;
    return {.sky = {0x28a0c0, 0x38b8d0, 0x58d0dc, 0x90e8e8},
            .ground = {{hills, 0, 36, 16, 0x2894b4, 0x2894b4, 70}, {weed, 10, 18, 60, 0x2ca884, 0xffffff, 30, 94},
                       {coral, 82, 18, 34, 0xf08498, 0xffffff, 20}, {coral, 26, 18, 24, 0xf4b070, 0xffffff, 20},
                       {sand, 0, 22, 0, 0xf4e0a8, 0xf4b0a0, 0}},
            .strewn = {{bubbles, 0.4f, 1, 24, 14, 0xe8ffff, 0xffffff, 40}}};
}

// A scallop, seen from its hinge.
constexpr std::string_view goldenClam =
    "|p gold 0 6 7 6 6 10 0 10; |e 8 0 4 5 gold; |e 4 -4 4 5 gold; p gold -11 2 -7 -5 0 -8 7 -5 11 2 0 9; &E -2 -3 6 3 yellow; |L 1 7 3 -6 1 orange; |L 2 7 8 -1 1 orange";
constexpr std::string_view emptyClam =
    "e 0 -4 11 9 gold; e 0 -3 8 6 cream; |&L 1 3 4 -9 1 peach; e 0 6 12 4 gold; E 0 5 9 2 peach";

constexpr std::string_view shutKing =
    "e 0 15 31 11 orange; |&L 6 8 5 26 1 orange=; |&L 19 8 14 25 1 orange=;"
    "@23 E 0 11 28 4 ink; @23 E 0 12 7 2 white; |e 25 5 7 5 gold; |e 14 6 7 5 gold; e 0 6 8 5 gold; e 0 -4 31 14 gold; &E -7 -11 16 5 yellow;"
    "|&L 12 -16 20 9 1 orange; |&L 20 -13 29 3 1 orange; f 0 -2 7 asleep; p yellow -7 -16 -9 -26 -4 -22 0 -28 4 -22 9 -26 7 -16; E 0 -20 1.5 1.5 red; @2 t -26 -16 4; @4 t 27 -14 5";
constexpr std::string_view openKing =
    "|e 24 -12 7 9 gold; |e 15 -22 8 8 gold; e 0 -25 9 8 gold; e 0 -7 29 22 gold; e 0 -5 24 18 pink; |&L 2 12 6 -23 1 pink-; |&L 5 12 19 -15 1 pink-;"
    "e 0 16 31 10 orange; |&L 6 14 5 26 1 orange=; |&L 19 14 14 25 1 orange=; E 0 12 26 4 pink; E 0 12 18 2 pink-";

// It trembles more and more, and bursts open around a pearl.
Image paintOpening(int frame)
{
    constexpr art::Size room{230, 230};
    constexpr int shakes[] = {0, -2, 2, 0, 0, -4, 4, -4, 4, -6, 6, -6, 6};
    constexpr int shutFrames = std::size(shakes);
    Image image(room.width, room.height);
    if (frame < shutFrames) {
        const ArtRow shut{.recipe = shutKing, .zoom = 2.4f, .size = room, .frames = 4};
        image.draw(art::pictureOf(shut, frame < 5 ? 0 : 2).image, shakes[frame], 0);
        return image;
    }
    constexpr std::string_view pearl =
        "e 0 2 11 11 white; &E 4 7 8 5 ice; *; @1 t 0 0 20; @2 |t 26 -24 7; @2 |t 36 6 5; @3 |t 34 -32 9; @3 |t 41 8 6; @3 t 0 -41 6";
    const std::string recipe = std::string(openKing).append(";").append(pearl);
    const ArtRow open{.recipe = recipe, .zoom = 2.4f, .size = room, .frames = 3};
    return art::pictureOf(open, std::min((frame - shutFrames) / 2, 2)).image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_summer2020_beach", .landscape = beach, .size = {204, 62}, .corners = 5},
    {.name = "ui_event_summer2020_lagoon", .landscape = lagoon, .size = {204, 98}, .corners = 5},
    {.name = "ui_event_summer2020_day_select", .recipe = "B -15 -17 30 34 red; B -13 -15 26 30 clear; P red -5 16 5 16 0 21",
     .size = {32, 44}, .outline = false},
    {.name = "ui_event_summer2020_gauge_clam", .recipe = goldenClam, .zoom = 2, .motion = art::Glint},
    {.name = "ui_event_summer2020_gauge_clam_complete", .recipe = emptyClam, .zoom = 2},
    {.name = "ui_event_summer2020_gauge_kingclam", .recipe = shutKing, .zoom = 1.45f, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_summer2020_gauge_kingclam_complete", .recipe = openKing, .zoom = 1.4f},
    {.name = "event_summer_open_kingclam", .paint = paintOpening, .frames = 21, .seconds = 1.7f, .repeat = art::Once},
    {.name = "menu_summer2020", .recipe = goldenClam, .zoom = 1.25f},
    {.name = "icon_summer2020_clam", .recipe = goldenClam, .zoom = 0.75f},
    {.name = "event_summer_item", .as = art::StairItem, .recipe = goldenClam},
};

constexpr SoundRow soundRows[] = {
    {"sound_summer2020_clam", "wood 0 0.04 700; bell 0.04 0.2 a6"},
    {"sound_summer2020_kingclam", "wood 0.08 0.06 220; wood 0.16 0.06 200; wood 0.4 0.06 260; wood 0.56 0.06 300; wood 0.72 0.06 340;"
                                  "wood 0.88 0.06 400; bell 1.05 0.3 c6; bell 1.13 0.3 e6; bell 1.21 0.3 g6; bell 1.29 0.6 c7"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
