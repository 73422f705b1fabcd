#include "game/events/spring2023/art.h"

namespace spring2023 {
namespace {

// clang-format off
using namespace art::shape;

art::Landscape orchard()
{
    return {.sky = {0xfff4e0, 0xfce0ec, 0xc8e8f8, 0x98d4f8},
            .ground = {{cloud, 96, 270, 12, 0xffffff, 0xffffff, 10}, {hills, 0, 216, 14, 0xa8d890, 0xa8d890, 50},
                       {tree, 12, 212, 30, 0xf8b8d0, 0x8a6254, 10, 184}, {tree, 140, 214, 18, 0xfcd0e0, 0x8a6254, 40},
                       {meadow, 0, 212, 0, 0x88c868, 0xfff0f4, 0}}};
}

art::Landscape lawn()
{
    return {.sky = {0xfff4e0, 0xd8ecf8, 0x98d4f8},
            .ground = {{hills, 0, 18, 14, 0xa8d890, 0xa8d890, 50}, {tree, 28, 14, 22, 0xf8b8d0, 0x8a6254, 10},
                       {tree, 164, 14, 12, 0xfcd0e0, 0x8a6254, 30}, {meadow, 0, 16, 0, 0x88c868, 0xfff0f4, 0},
                       {flower, 52, 3, 10, 0xf8d858, 0x58a050, 0, 62}}};
}

constexpr std::string_view blossom = "e 0 -4 3 3 a; |e 4 -1 3 3 a; |e 2.6 4 3 3 a; E 0 0 2 2 b";

constexpr std::string_view board =
    "b -100 -103 200 206 pink; R -95 -92 190 184 forest=; |R 2 -91 43 182 forest-; |R 49 -91 43 182 forest-;"
    "l -97 -104 97 -104 3 green; |e 30 -106 7 3 lime; |e 62 -106 7 3 lime; |i 46 -108 spring2023_daisy; |i 94 -105 spring2023_blossom;"
    "i 0 -109 spring2023_blossom; |i 14 -107 spring2023_daisy";

constexpr std::string_view bulbs =
    "@1 |e 6 0 3 3 a; @1 |e 30 0 3 3 a; @1 |e 54 0 3 3 a; @1 |e 78 0 3 3 a; @1 |e 18 0 3 3 b; @1 |e 42 0 3 3 b; @1 |e 66 0 3 3 b; @1 |e 90 0 3 3 b;"
    "@2 |e 6 0 3 3 c; @2 |e 30 0 3 3 c; @2 |e 54 0 3 3 c; @2 |e 78 0 3 3 c; @2 |e 18 0 3 3 d; @2 |e 42 0 3 3 d; @2 |e 66 0 3 3 d; @2 |e 90 0 3 3 d";

constexpr std::string_view flowerBed =
    "|e 14 4 17 8 green; |e 46 4 18 9 green; |e 80 4 18 8 green; @1 i 0 -2 spring2023_blossom; @2 i 0 -3 spring2023_blossom;"
    "@1 |i 22 -1 spring2023_daisy; @2 |i 22 0 spring2023_daisy; @1 |i 44 -1 spring2023_violet; @2 |i 44 -2 spring2023_violet;"
    "@1 |i 66 -1 spring2023_daisy; @2 |i 66 0 spring2023_daisy; @1 |i 88 0 spring2023_blossom; @2 |i 88 -1 spring2023_blossom;"
    "b -100 7 200 10 wood; |&R 16 7 1 10 brown; |&R 50 7 1 10 brown; |&R 84 7 1 10 brown";

constexpr std::string_view lightFrame = "|R 21 -91 3 182 a; R -22 -92 44 3 a; R -22 89 44 3 a; p a -9 -102 9 -102 0 -90";

// A bud swells and opens.
constexpr std::string_view bloom =
    "l 0 10 0 44 4 green; |e 11 36 10 4 lime; @12 p pink 0 -6 8 8 5 17 -5 17 -8 8; @12 |p lime 0 19 9 4 8 17;"
    "@345 p magenta 0 -20 10 -2 0 16 -10 -2; @3 |p pink -2 18 1 -2 13 -16 15 6 9 17; @45 |p pink -2 18 4 -2 24 -14 21 8 10 18;"
    "@6789 e 0 -21 13 15 pink; @6789 |e 20 -6 15 13 pink; @6789 |e 13 17 13 14 pink;"
    "@6789 e 0 0 14 13 yellow; @67 f 0 0 6 asleep; @89 f 0 0 6 happy; @79 |t 36 -28 7; @68 |t 42 16 6";

constexpr std::string_view trellis =
    "b -23 -91 46 182 cream; &L -23 -90 23 -45 2 wood; &L 23 -90 -23 -45 2 wood; |&L -23 -45 23 0 2 wood; |&L -23 0 23 45 2 wood; |&L -23 45 23 90 2 wood;"
    "|e 8 -62 5 3 green; |e 8 -17 5 3 green; |e 8 28 5 3 green; |e 8 73 5 3 green;"
    "i 0 -67 spring2023_blossom; i 0 -22 spring2023_violet; i 0 23 spring2023_blossom; i 0 68 spring2023_violet";

constexpr ArtRow lights(std::string_view name, std::string_view colors, float seconds)
{
    return {.name = name, .recipe = bulbs, .colors = colors, .frames = 2, .seconds = seconds};
}

constexpr ArtRow pictureRows[] = {
    {.name = "spring2023_blossom", .recipe = blossom, .colors = "pink,yellow"},
    {.name = "spring2023_daisy", .recipe = blossom, .colors = "white,gold"},
    {.name = "spring2023_violet", .recipe = blossom, .colors = "lilac,yellow"},
    {.name = "menu_spring2023", .recipe = "l 0 0 1 13 2.4 green; |e 6 9 4 2.4 green; i 0 -4 spring2023_blossom", .size = {27, 28}},
    {.name = "icon_spring2023_coin", .recipe = "e 0 0 9 9 pink; E 0 -4 2.4 2.4 white; |E 4 -1 2.4 2.4 white; |E 2.4 3.4 2.4 2.4 white; E 0 0 2 2 gold"},
    {.name = "icon_spring2023_stairs", .recipe = "b 1 -8 9 6 orange; b -4 -3 9 6 orange; b -9 2 9 6 orange"},
    {.name = "ui_event_spring2023_bg", .landscape = orchard, .size = {208, 290}, .corners = 5},
    {.name = "ui_event_spring2023_mission_bg", .landscape = lawn, .size = {204, 66}, .corners = 5},
    {.name = "ui_event_spring2023_board", .recipe = board, .size = {208, 238}},
    {.name = "ui_event_spring2023_flower_bed", .recipe = flowerBed, .frames = 2, .seconds = 0.9f},
    {.name = "ui_event_spring2023_bird",
     .recipe = "l 8 0 18 -6 4 blue; |L 3 9 3 13 1 brown; e 0 0 12 11 sky; &E -3 6 8 5 white; e 7 2 5 4 blue; E -6 -3 1.2 1.8 ink; E -4 1 2 1 pink; p orange -10 -3 -16 0 -10 2;"
               "i 4 -12 spring2023_daisy", .motion = art::Hop},
    {.name = "ui_event_spring2023_butterfly", .recipe = "|e 4 -2 4 5 yellow; |e 3 4 3 3 orange; L 0 -4 0 5 1.6 ink", .motion = art::Bob},
    lights("event_spring2023_bulb_idle", "yellow,white,white,yellow", 0.9f),
    lights("event_spring2023_bulb_on", "yellow,magenta,magenta,yellow", 0.3f),
    lights("event_spring2023_bulb_get", "yellow,yellow,magenta,magenta", 0.3f),
    {.name = "ui_event_spring2023_reward_select_idle", .recipe = lightFrame, .colors = "yellow", .size = {52, 208}},
    {.name = "ui_event_spring2023_reward_select", .from = "ui_event_spring2023_reward_select_idle", .motion = art::Flash, .seconds = 0.3f},
    {.name = "ui_event_spring2023_reward_on", .recipe = "@12 t -8 70 12; @12 t 10 44 7; @23 t 8 20 12; @23 t -10 -2 7; @34 t -8 -26 12; @4 t 4 -66 16",
     .size = {48, 184}, .outline = false, .frames = 4, .seconds = 0.6f, .repeat = art::Once},
    {.name = "ui_event_spring2023_reward_off", .recipe = trellis},
    {.name = "ui_event_spring2023_reward_effect", .recipe = "@1 t -14 -14 4; @2 t 14 -8 5; @3 t -13 12 5; @4 t 13 14 4",
     .size = {44, 44}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "event_spring2023_reward_get", .recipe = bloom, .zoom = 1.3f, .size = {132, 132}, .frames = 9, .seconds = 1.35f, .repeat = art::Once},
    {.name = "ui_event_spring2023_mission_cell_button_effect", .from = "icon_spring2023_coin", .motion = art::Burst, .seconds = 0.75f},
};

constexpr SoundRow soundRows[] = {
    {"sound_spring2023_random", "wood 0 0.06 a5"},
    {"sound_spring2023_reward", "sine 0 0.12 c5; sine 0.15 0.12 d5; sine 0.3 0.12 e5; sine 0.45 0.12 g5; bell 0.75 0.3 c6; bell 0.9 0.3 e6; bell 1.05 0.4 g6"},
    {.name = "sound_spring2023_mission", .like = "bigcoin"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
