#include "game/events/christmas2022/art.h"

namespace christmas2022 {
namespace {

// clang-format off
art::Landscape thaw()
{
    using namespace art::shape;
    return {.sky = {0xfff0d0, 0xd8ecf8, 0xa8d4f4, 0x84b8ec},
            .ground = {{sun, 176, 124, 16, 0xffd868, 0xffffff, 0}, {peaks, 0, 60, 70, 0x9cb8e0, 0xf8fcff, 70},
                       {hills, 0, 66, 14, 0xc8dcf4, 0xffffff, 30}, {fir, 10, 52, 52, 0x4c9484, 0xffffff, 30, 60},
                       {cottage, 36, 54, 40, 0xd8846c, 0xf4f8ff, 10}, {igloo, 166, 54, 40, 0xf0f6ff, 0x7c98c8, 10},
                       {meadow, 0, 56, 0, 0xc4dcf4, 0xffffff, 0}}};
}

art::Landscape dusk()
{
    using namespace art::shape;
    return {.sky = {0xf0bcd4, 0xa890d0, 0x6c74bc, 0x4c58a4},
            .ground = {{peaks, 0, 24, 50, 0x8c9cd4, 0xe8f0fc, 70}, {fir, 14, 22, 40, 0x4c8490, 0xffffff, 40, 52},
                       {meadow, 0, 26, 0, 0xc4dcf4, 0xffffff, 0}}};
}

// --- The big snowman: a body, and a head that moves on it

constexpr std::string_view head =
    "o 0 0 24 20 white; @1 |E 9 -3 2.6 3.4 ink; @1 |R 8 -5 1 2 white; @1 |L 5 -10 13 -7 1.4 ink; @1 A 0 14 5 300 420 1.6 ink;"
    "@2 |A 9 -1 3.6 280 440 1.8 ink; @2 E 0 10 6 4.4 crimson; @2 E 0 12 3.4 2 pink; |E 16 5 3.6 2.4 pink;"
    "p orange 2 0 2 6 -14 5; p red -14 -15 -9 -34 13 -32 17 -12; &L -12 -23 15 -21 3 gold; l -17 -15 19 -12 5 crimson;"
    "e 13 -24 4 2.4 green; e 9 -23 2 2 white";

constexpr std::string_view body =
    "E 0 60 56 8 sky; E -6 59 42 5 sky+; |E 44 62 6 1 white; o 0 36 38 26 white; |e 30 57 9 4 white; o 0 6 28 21 white;"
    "e 0 9 3 3 coal; e 0 20 3 3 coal; e 0 36 3.4 3.4 coal; e 0 48 3.4 3.4 coal;"
    "l 14 -6 20 18 9 green; &L 12 4 24 2 2 cream; &L 14 12 26 10 2 cream; l -21 -10 21 -10 9 green;"
    "&L -12 -16 -12 -4 2 cream; &L 0 -16 0 -4 2 cream; &L 12 -16 12 -4 2 cream";

constexpr std::string_view snowmanWaits =
    "@12 |l 24 2 46 12 3 brown; @12 |e 49 14 6 5 red; @34 |l 24 2 46 16 3 brown; @34 |e 49 18 6 5 red;"
    "i 0 26 christmas2022_body; @14 i 0 -27 christmas2022_head_1; @23 i 0 -26 christmas2022_head_1;"
    "@1 i 25 -36 christmas2022_drop; @2 i 27 -30 christmas2022_drop; @3 i 30 -22 christmas2022_drop; @4 i 32 -10 christmas2022_drop;"
    "@3 i -33 24 christmas2022_drop; @4 i -37 34 christmas2022_drop; @1 i -40 46 christmas2022_drop";

// Snowballs fly to him; he cheers, and holds up a present.
constexpr std::string_view snowmanThanks =
    "@123 |l 24 2 48 2 3 brown; @123 |e 51 2 6 5 red; @45678 |l 24 0 44 -18 3 brown; @45678 |e 47 -21 6 6 red;"
    "i 0 26 christmas2022_body; @12 i 0 -27 christmas2022_head_1; @368 i 0 -26 christmas2022_head_2; @457 i 0 -29 christmas2022_head_2;"
    "@1 |i 62 46 christmas2022_ball; @2 |i 46 20 christmas2022_ball; @3 |t 28 22 12; @3 |e 40 12 3 3 white; @3 |e 42 32 2 2 white;"
    "@4 |t 36 36 7; @4 t 48 -36 10; @5 i 48 -36 icon_gift; @678 i 48 -40 christmas2022_present;"
    "@57 t -48 -42 7; @68 t -34 -54 5; @68 t 64 -56 6; @7 t 30 -58 6; @8 |t 58 10 6";

constexpr std::string_view smallSnowman =
    "E 0 23 20 3 sky; |l 9 6 19 0 1.6 brown; o 0 12 14 11 white; e 0 11 1.4 1.4 coal; e 0 17 1.4 1.4 coal; l -8 2 8 2 4 a; l 6 3 8 11 3 a;"
    "o 0 -7 11 9 white; f 0 -7 5 cute; P orange 1 -6 1 -3 -6 -4; e 0 -15 9 5 b; l -9 -13 9 -13 3 white; e 0 -21 3 3 white";

// --- The run. Faces and snow have four stages of melting.

constexpr std::string_view meltingFace =
    "@34 E 0 11 15 3 sky; @1 o 0 1 13 12 white; @2 o 0 2 13 11 white; @3 o 0 4 13 9 white; @4 e 0 7 14 6 ice;"
    "@1 f 0 1 5 happy; @2 f 0 2 5 cute; @3 f 0 4 5 sad; @4 f 0 6 5 asleep; @1 P orange 1 2 1 5 -7 4; @2 P orange 1 3 1 6 -7 6;"
    "@12 p red -7 -9 -5 -16 6 -15 8 -8; @3 p red -1 -5 4 -13 13 -8 11 0; @4 p red 6 1 12 -5 17 2 13 8; @23 e -12 -3 1.6 2.6 sky";

constexpr std::string_view meltingSnow =
    "@234 E 0 9 12 2 sky; @1 e 0 0 10 10 white; @2 e 0 1 10 9 white; @3 e 0 3 10 7 white; @4 e 0 5 10 5 ice;"
    "@12 |L -4 -2 4 4 1 sky; @12 L 0 -4 0 6 1 sky; @3 |L -3 1 3 5 1 sky; @3 L 0 0 0 6 1 sky; @1 t 8 -8 3";

constexpr ArtRow face(std::string_view name, std::string_view from)
{
    return {.name = name, .from = from, .motion = art::Breathe, .seconds = 0.3f};
}

constexpr ArtRow onStairs(std::string_view name, std::string_view from)
{
    return {.name = name, .as = art::StairItem, .from = from};
}

constexpr art::Size gaugeRoom{156, 22};

constexpr ArtRow pictureRows[] = {
    {.name = "christmas2022_head", .recipe = head, .size = {56, 72}, .frames = 2},
    {.name = "christmas2022_body", .recipe = body},
    {.name = "christmas2022_drop", .recipe = "p sky 0 -5 3 1 -3 1; E 0 1 3 3 sky; R -1 0 1 2 white"},
    {.name = "christmas2022_ball", .recipe = "e 0 0 7 7 white"},
    {.name = "christmas2022_present", .recipe = "|e 5 -12 5 3 gold; r -11 -5 22 17 red; &R -2 -5 4 17 gold; b -13 -10 26 6 red; &R -2 -10 4 6 gold"},
    {.name = "christmas2022_face", .recipe = meltingFace, .size = {38, 36}, .frames = 4},
    {.name = "christmas2022_snow", .recipe = meltingSnow, .frames = 4},
    {.name = "christmas2022_big_snow", .recipe = meltingSnow, .zoom = 1.45f, .frames = 4},

    {.name = "ui_event_christmas2022_village", .landscape = thaw, .size = {200, 180}, .corners = 5},
    {.name = "ui_event_christmas2022_reward_idle", .recipe = snowmanWaits, .size = {146, 146}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_christmas2022_reward_get", .recipe = snowmanThanks, .size = {146, 146}, .outline = false, .frames = 8, .seconds = 1.2f,
     .repeat = art::Once},
    {.name = "ui_event_christmas2022_small_snowman", .recipe = smallSnowman, .colors = "gold,blue", .motion = art::Sway},
    {.name = "ui_event_christmas2022_small_snowgirl", .recipe = smallSnowman, .colors = "magenta,pink", .mirrored = true, .motion = art::Breathe},
    {.name = "menu_christmas2022", .recipe = meltingFace, .zoom = 0.82f},
    {.name = "icon_christmas2022_snow", .recipe = "e 0 0 8 8 white; |L -4 -2 4 2 1 sky; L 0 -5 0 5 1 sky"},

    {.name = "ui_event_christmas2022_gauge_bg", .recipe = "b -76 -9 152 18 blue; B -73 -6 146 12 navy=", .size = gaugeRoom},
    {.name = "ui_event_christmas2022_gauge_bg_effect", .recipe = "B -76 -9 152 18 white; B -73 -6 146 12 navy=", .size = gaugeRoom},
    {.name = "ui_event_christmas2022_gauge_bar", .recipe = "b -72 -5 144 10 ice; |&E 12 1 2 2 white; |&E 36 -1 2 2 white; |&E 60 1 2 2 white",
     .size = {144, 10}, .outline = false},
    {.name = "ui_event_christmas2022_gauge_bar_effect", .recipe = "B -72 -5 144 10 white", .size = {144, 10}, .outline = false},
    {.name = "ui_event_christmas2022_top_effect",
     .recipe = "L -72 0 72 0 3 white; |E 14 0 11 3 white; |E 46 1 8 3 white; |E 69 0 7 3 white; @12 t -50 -2 3; @34 t 20 -2 3; @56 t -14 -2 3; @78 t 58 -2 3",
     .size = {156, 14}, .outline = false, .frames = 8, .seconds = 1.2f},
    face("ui_event_christmas2022_gauge_icon1", "christmas2022_face_1"),
    face("ui_event_christmas2022_gauge_icon2", "christmas2022_face_2"),
    face("ui_event_christmas2022_gauge_icon3", "christmas2022_face_3"),
    face("ui_event_christmas2022_gauge_icon4", "christmas2022_face_4"),
    {.name = "ui_event_christmas2022_item_icon", .from = "christmas2022_snow_1", .motion = art::Pulse, .seconds = 0.6f, .repeat = art::Once},
    onStairs("event_christmas2022_item event_christmas2022_item1", "christmas2022_snow_1"),
    onStairs("event_christmas2022_item2", "christmas2022_snow_2"),
    onStairs("event_christmas2022_item3", "christmas2022_snow_3"),
    onStairs("event_christmas2022_item4", "christmas2022_snow_4"),
    onStairs("event_christmas2022_bigitem event_christmas2022_bigitem1", "christmas2022_big_snow_1"),
    onStairs("event_christmas2022_bigitem2", "christmas2022_big_snow_2"),
    onStairs("event_christmas2022_bigitem3", "christmas2022_big_snow_3"),
    onStairs("event_christmas2022_bigitem4", "christmas2022_big_snow_4"),
    {.name = "ui_event_christmas2022_result", .landscape = dusk, .size = {180, 100}, .corners = 5},
    {.name = "ui_event_christmas2022_snow_heap",
     .recipe = "e 0 -14 9 9 white; |e 8 -1 9 9 white; |e 15 12 9 9 white; e 0 13 9 9 white; |L -3 11 3 15 1 sky; L 0 9 0 17 1 sky",
     .motion = art::Sparkle},
};

constexpr SoundRow soundRows[] = {
    {"sound_christmas2022_reward", "noise 0.25 0.12 900 0.5; bell 0.45 0.2 e6; bell 0.6 0.2 g6; bell 0.75 0.2 a6; bell 0.9 0.5 c7"},
    {"sound_christmas2022_item", "noise 0 0.05 1400 0.6 0.5; bell 0.02 0.2 g6"},
    {"sound_christmas2022_bigitem", "noise 0 0.08 900 0.6 0.5; bell 0.02 0.12 e6; bell 0.08 0.12 g6; bell 0.14 0.3 c7"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
