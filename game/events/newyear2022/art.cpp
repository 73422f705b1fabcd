#include "game/events/newyear2022/art.h"

namespace newyear2022 {
namespace {

// clang-format off
art::Landscape mountainPass()
{
    using namespace art::shape;
    return {.sky = {0xfcf0d0, 0xf8e0b8, 0xe0e0cc, 0xb8d4dc, 0x98bcdc},
            .ground = {{sun, 30, 128, 13, 0xe8604c, 0xffffff, 10}, {pillars, 0, 36, 90, 0x94b0a8, 0x6c9c80, 90},
                       {hills, 0, 40, 16, 0xdce4f0, 0xffffff, 30}, {fir, 196, 26, 84, 0x3c7868, 0xffffff, 10},
                       {fir, 6, 30, 46, 0x3c7868, 0xffffff, 20}, {sand, 0, 32, 0, 0xf4f4fc, 0xc8d0ec, 0}}};
}

art::Landscape behindTheWall()
{
    using namespace art::shape;
    return {.sky = {0xfcf0d0, 0xfcf0d0, 0xfcf0d0, 0xf8e0b8, 0xd0e0d8, 0xa8cce0, 0x88b0dc},
            .ground = {{peaks, 0, 140, 64, 0x98b4c4, 0xffffff, 80}, {hills, 0, 146, 14, 0x80a898, 0xffffff, 50},
                       {fir, 10, 124, 76, 0x3c7868, 0xffffff, 30}, {fir, 196, 124, 66, 0x3c7868, 0xffffff, 30},
                       {sand, 0, 92, 0, 0xf4f4fc, 0xc8d0ec, 0}},
            .strewn = {{cloud, 0.8f, 0.95f, 24, 12, 0xffffff}}};
}

// --- The tiger

constexpr std::string_view head =
    "|e 20 -19 8 8 orange; |E 20 -19 4.5 4.5 pink; |p white 22 0 34 6 27 9 32 15 18 20; o 0 0 27 22 orange; &E 0 16 21 11 cream;"
    "&R -7 -20 14 2 ink; &R -5 -16 10 2 ink; &R -7 -12 14 2 ink; &R -1 -20 2 10 ink;"
    "|&P ink 28 -10 19 -7 28 -5; |&P ink 28 -1 19 2 28 4";
constexpr std::string_view hungry =
    "|E 12 -4 5.4 5.4 white; |E 11 -4 3 3.8 ink; |E 10 -5.5 1.1 1.1 white; @13 E 0 14 10 7 crimson=; @24 E 0 15 11 9 crimson=;"
    "@13 E 0 18 6 3 pink; @24 E 0 20 6 3.4 pink; |P white 4 10 8 10 6 16; i 0 6 newyear2022_muzzle";
constexpr std::string_view munching =
    "|A 12 -2 4.4 280 440 2 ink; @13 |e 15 11 9 8 cream; @24 |e 14 12 8 6 cream; |E 17 9 4 2.4 pink; @13 e 0 15 5 4 mint;"
    "i 0 6 newyear2022_muzzle; @12 h 33 -16 4 red; @34 h 34 -21 5 red; @12 h -34 -20 4 pink; @34 h -33 -15 3 pink";
constexpr std::string_view cross =
    "|E 12 -3 5.4 4.4 yellow; |E 11 -3 1.6 3.4 ink; |L 5 -5 19 -10 3 ink; B -10 11 20 8 ink; R -9 12 18 6 white; R -9 15 18 1 grey;"
    "|R 4 12 1 6 grey; i 0 6 newyear2022_muzzle; @13 |e 34 -14 4 3 white; @24 |e 35 -20 5 4 white;"
    "@13 G 12 -19 .r.r./rr.rr/...../rr.rr/.r.r.";

constexpr std::string_view body =
    "@12 l 24 24 42 16 7 orange; @12 l 42 16 45 -8 7 orange; @12 &R 38 -12 12 7 ink; @12 &R 38 1 12 3 ink; @12 &R 36 9 12 3 ink;"
    "@34 l 24 24 41 15 7 orange; @34 l 41 15 38 -9 7 orange; @34 &R 32 -13 14 7 ink; @34 &R 32 0 14 3 ink; @34 &R 34 8 14 3 ink;"
    "|e 22 20 12 13 orange; |&P ink 35 14 24 17 35 19; |e 27 31 9 4 cream; o 0 4 23 28 orange; &E 0 6 12 24 cream;"
    "|&P ink 24 -8 14 -4 24 -3; |&P ink 24 2 15 5 24 7; |l 12 8 10 28 11 orange; |&R 4 13 14 2 ink; |&R 4 20 14 2 ink;"
    "|e 10 31 8 4.4 cream; |R 8 31 1 4 ink; |R 12 31 1 4 ink";

constexpr std::string_view cake = "o 0 1 10 7 a; &E 0 6 9 3 a-; *; E -2 -1 1.6 1.6 red; E 2 -1 1.6 1.6 red; E 0 2 1.6 1.6 red; E 0 0 1 1 yellow";

// --- The game

constexpr std::string_view wall =
    "r -106 -8 212 46 khaki; |&E 14 5 10 5 stone; |&E 40 6 11 5 silver; |&E 66 5 10 5 stone; |&E 92 6 11 5 silver;"
    "&E 0 18 11 5 silver; |&E 27 18 11 5 stone; |&E 53 19 10 5 silver; |&E 79 18 11 5 stone; |&E 14 31 11 5 stone;"
    "|&E 40 31 10 5 silver; |&E 66 31 11 5 stone; |&E 92 31 10 5 stone;"
    "r -106 -16 212 10 navy; |e 18 -7 4 4 steel; |e 32 -7 4 4 steel; |e 46 -7 4 4 steel; |e 60 -7 4 4 steel; |e 74 -7 4 4 steel;"
    "|e 88 -7 4 4 steel; r -106 -19 212 4 white; r -8 -19 16 44 red; &R -6 -19 1 44 gold; &R 5 -19 1 44 gold;"
    "e 0 2 5 5 gold; E 0 2 2 2 red; p red -8 24 8 24 0 32;"
    "o 78 50 15 17 brown; *; b 67 30 22 5 brown; e 78 29 11 3 white; o 56 60 10 11 brown; *; e 56 49 8 2.4 white;"
    "i -66 88 newyear2022_basket";

constexpr std::string_view basket =
    "i -12 -8 newyear2022_green_cake; i 12 -8 newyear2022_pink_cake; i 0 -15 newyear2022_cake; i 0 -4 newyear2022_pink_cake;"
    "p wood -25 -2 25 -2 19 14 -19 14; &R -25 4 50 1 wood=; &R -25 9 50 1 wood=; |&R 5 -2 1 16 wood=; |&R 14 -2 1 16 wood=; b -27 -4 54 5 khaki";

constexpr std::string_view arm =
    "l -11 -2 -18 -12 6 fair; l -7 -8 -9 -22 6 fair; l 6 -8 7 -23 6 fair; l 11 -4 14 -17 6 fair; l -1 -8 -1 -25 6 fair; o 0 0 13 12 fair;"
    "r -15 9 30 30 yellow; &R -15 9 30 4 white; &R -15 13 30 6 red; &R -15 25 30 6 green; &R -15 31 30 8 blue";

constexpr art::Size headRoom{84, 60}, handRoom{120, 158};

constexpr ArtRow pictureRows[] = {
    {.name = "newyear2022_cake", .recipe = cake, .colors = "white"},
    {.name = "newyear2022_pink_cake", .recipe = cake, .colors = "pink"},
    {.name = "newyear2022_green_cake", .recipe = cake, .colors = "mint"},
    {.name = "newyear2022_basket", .recipe = basket},
    {.name = "newyear2022_arm", .recipe = arm},
    {.name = "newyear2022_muzzle", .recipe = "|E 5.6 1 6.6 4.4 white; |A 5.6 0 5 120 250 1 ink; P crimson -4 -5 4 -5 0 1; |R 6 0 1 1 ink; |R 9 1 1 1 ink",
     .outline = false},
    {.name = "newyear2022_head", .recipe = head, .size = headRoom},
    {.name = "newyear2022_magpie", .recipe = "l 5 2 16 7 3 navy; e 0 0 7 5 black; &E -1 3 5 3 white; e -6 -5 4 4 black; p gold -9 -6 -14 -4 -9 -3; R -7 -6 1 1 white"},
    {.name = "icon_newyear2022_ricecake", .recipe = cake, .colors = "white", .zoom = 0.9f},
    {.name = "menu_newyear2022",
     .recipe = "|e 9 -9 4 4 orange; |E 9 -9 2 2 pink; o 0 1 13 11 orange; &R -1 -10 2 6 ink; &R -4 -8 8 1 ink; |&R 9 0 5 1 ink; |&R 10 3 4 1 ink;"
               "|E 3 6 4.4 3.4 white; |E 5 -1 1.4 2 ink; P crimson -2 2 2 2 0 5"},
    {.name = "icon_newyear2022_paw", .recipe = "o 0 0 10 10 orange; E 0 3.4 4.6 3.6 cream; |E 2.4 -4.6 1.8 2.2 cream; |E 6 -1.4 1.6 2 cream"},
    {.name = "event_newyear2022_item", .as = art::StairItem, .recipe = cake, .colors = "white", .zoom = 1.2f},

    {.name = "ui_event_newyear2022_pass", .landscape = mountainPass,
     .recipe = "E 40 66 44 6 silver; i -52 56 newyear2022_basket; i -84 60 newyear2022_magpie", .size = {206, 150}, .corners = 5},
    {.name = "ui_event_newyear2022_feast", .landscape = mountainPass,
     .recipe = "i 0 20 ui_event_newyear2022_tiger; i -56 42 newyear2022_basket; i 62 50 newyear2022_pink_cake", .size = {172, 120}, .corners = 5},
    {.name = "ui_event_newyear2022_tiger", .recipe = body, .size = {104, 76}, .frames = 4, .seconds = 0.9f},
    {.name = "ui_event_newyear2022_tiger_head ui_event_newyear2022_play_head", .from = "newyear2022_head", .recipe = hungry, .size = headRoom, .frames = 4},
    {.name = "ui_event_newyear2022_play_head_success", .from = "newyear2022_head", .recipe = munching, .size = headRoom, .frames = 4},
    {.name = "ui_event_newyear2022_play_head_fail", .from = "newyear2022_head", .recipe = cross, .size = headRoom, .frames = 4},

    {.name = "ui_event_newyear2022_play_hills", .landscape = behindTheWall, .size = {206, 250}, .corners = 5},
    {.name = "ui_event_newyear2022_play_wall", .recipe = wall, .size = {204, 250}},
    {.name = "ui_event_newyear2022_play_aim", .recipe = "p yellow -8 -6 8 -6 0 6", .motion = art::Bob},
    {.name = "ui_event_newyear2022_play_hand", .recipe = "i 0 52 newyear2022_arm; i 0 36 newyear2022_green_cake", .size = handRoom},
    {.name = "ui_event_newyear2022_play_hand_throw",
     .recipe = "@1 i 0 62 newyear2022_arm; @1 i 0 46 newyear2022_green_cake; @23 i 0 47 newyear2022_arm; @45 i 0 52 newyear2022_arm;"
               "@2 i 0 2 newyear2022_green_cake; @3 i 0 -34 newyear2022_green_cake; @4 i 0 -58 newyear2022_green_cake;"
               "@5 i 0 -70 newyear2022_green_cake; @3 |L 5 -22 5 -8 1 white; @4 |L 5 -46 5 -36 1 white", .size = handRoom, .frames = 5},
    {.name = "ui_event_newyear2022_play_hand_success",
     .recipe = "@135 i 0 52 newyear2022_arm; @24 i 0 47 newyear2022_arm; @1 t 0 -68 10; @2 |t 18 -62 7; @3 |s 30 -54 5 yellow; @4 |t 40 -42 4",
     .size = handRoom, .frames = 5},
    {.name = "ui_event_newyear2022_play_hand_fail",
     .recipe = "i 0 56 newyear2022_arm; @1 i 0 -68 newyear2022_green_cake; @2 i 12 -56 newyear2022_green_cake;"
               "@3 i 26 -22 newyear2022_green_cake; @4 e 36 22 13 4 mint; @34 e -24 26 2 3 sky", .size = handRoom, .frames = 4},

    {.name = "ui_event_newyear2022_play_count", .recipe = "e 0 0 11 11 wood; E 0 0 8 8 wood-"},
    {.name = "ui_event_newyear2022_play_count_success", .recipe = "e 0 0 11 11 green; A 0 0 5.6 0 360 2.6 white"},
    {.name = "ui_event_newyear2022_play_count_fail", .recipe = "e 0 0 11 11 red; |L -4 -4 4 4 2.6 white"},
    {.name = "ui_event_newyear2022_play_count_effect_success",
     .recipe = "i 0 0 ui_event_newyear2022_play_count_success; @1 e 0 0 12 12 white; @2 a 0 0 14 0 360 2 yellow; @3 |t 13 -11 5; @4 |t 15 10 4; @5 |t 16 -13 2",
     .size = {40, 40}, .frames = 6},
    {.name = "ui_event_newyear2022_play_count_effect_fail",
     .recipe = "@13 i -2 0 ui_event_newyear2022_play_count_fail; @24 i 2 0 ui_event_newyear2022_play_count_fail; @56 i 0 0 ui_event_newyear2022_play_count_fail",
     .size = {40, 40}, .frames = 6},
    {.name = "ui_event_newyear2022_play_fail", .recipe = "@135 b -60 -14 120 28 crimson; @24 b -64 -16 128 32 red; |L 48 -9 54 9 2 ink; |L 53 -10 57 2 1.4 ink",
     .frames = 5},
    {.name = "ui_event_newyear2022_play_revive",
     .recipe = "b -60 -14 120 28 orange; |&P ink 60 -10 46 -6 60 -3; |&P ink 60 2 46 6 60 9; @147 |t 68 -18 7; @25 |t 74 8 7; @36 |t 34 -24 7",
     .size = {170, 66}, .frames = 7},
    {.name = "ui_event_newyear2022_play_effect_complete",
     .recipe = "@1 |t 44 -20 4; @2 |t 50 -26 8; @3 |s 56 -32 7 yellow; @3 |t 48 14 5; @4 |s 62 -36 6 yellow; @4 |t 58 16 8; @5 |t 68 -36 6; @6 |t 66 20 4",
     .size = {160, 100}, .frames = 6},
};

constexpr SoundRow soundRows[] = {
    {.name = "sound_newyear2022_head_left", .tones = "wood 0 0.06 g4", .volume = 0.6f},
    {.name = "sound_newyear2022_head_right", .tones = "wood 0 0.06 c5", .volume = 0.6f},
    {"sound_newyear2022_throw", "sine 0 0.35 400 2.6 0.7 0.1; noise 0 0.15 1800 0.6 0.3"},
    {"sound_newyear2022_success", "wood 0 0.07 220; wood 0.1 0.07 180; bell 0.2 0.15 e6; bell 0.3 0.35 a6"},
    {"sound_newyear2022_failed", "noise 0 0.08 500; saw 0.08 0.55 120 0.6 0.7 0.1; noise 0.08 0.5 240 0.6 0.4"},
    {.name = "sound_newyear2022_revive", .like = "continue"},
    {.name = "sound_newyear2022_complete", .like = "win"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
