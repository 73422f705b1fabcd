#include "game/events/chuseok2022/art.h"

namespace chuseok2022 {
namespace {

// clang-format off

art::Landscape underworld()
{
    using namespace art::shape;
    return {.sky = {0x48a0a8, 0x30588c, 0x282c68, 0x1c1848},
            .ground = {{moon, 68, 88, 30, 0xffe9a8, 0xffffff, 0}, {pillars, 0, 30, 34, 0x284470, 0x284470, 70},
                       {fence, 0, 28, 14, 0x783848, 0x783848, 10}, {paving, 0, 30, 0, 0x585878, 0x48486c, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape villageNight()
{
    using namespace art::shape;
    return {.sky = {0x58a0b0, 0x38548c, 0x242058},
            .ground = {{moon, 92, 62, 38, 0xffe9a8, 0xffffff, 0}, {hills, 0, 30, 18, 0x304878, 0x304878, 50},
                       {tiledHouse, 14, 18, 30, 0x485078, 0xffd890, 40, 160}, {meadow, 0, 18, 0, 0x3c5868, 0xf0c060, 0}},
            .strewn = {{stars, 0.4f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr std::string_view flame =
    "@1 p a -8 2 -8 -7 -4 -4 -1 -16 3 -7 7 -11 8 2; @2 p a -8 2 -7 -11 -3 -6 2 -16 4 -5 8 -7 8 2;"
    "e 0 3 8.5 8 a; E 0 4 6 5.5 b; |E 2.6 3 1 1.6 ink; E 0 6.5 1.2 0.8 ink";

constexpr std::string_view hall =
    // Pillars, painted beams and the tiled eaves
    "|r 89 -56 10 106 red; |b 86 46 16 7 stone; |p teal 89 -52 70 -52 76 -46 83 -44 89 -36; |E 83 -48 2 2 gold;"
    "r -103 -61 206 9 teal; |&R 14 -61 5 9 red; |&R 19 -61 2 9 white; |&R 52 -61 5 9 gold; |&R 57 -61 2 9 white; &E 0 -56.5 6 3 pink;"
    "p coal -104 -76 104 -76 104 -68 70 -62 -70 -62 -104 -68; |&R 6 -76 1 15 ink; |&R 19 -76 1 15 ink; |&R 32 -76 1 15 ink;"
    "|&R 45 -76 1 15 ink; |&R 58 -76 1 15 ink; |&R 71 -76 1 15 ink; |&R 84 -76 1 15 ink; |&R 97 -76 1 15 ink;"
    // The screen behind the judge, his dais, and the mat
    "b 0 -34 82 84 crimson; R 4 -30 74 76 navy; P teal- 4 20 16 -8 28 12 41 -18 54 12 66 -8 78 20 78 46 4 46; E 14 -20 5 5 white; E 68 -20 5 5 red;"
    "b -6 50 94 8 stone; b -12 58 106 8 stone; o -47 66 32 6 khaki; &A -47 66 20 0 360 1 khaki-;"
    "@1 i -78 -18 chuseok2022_flame_1; @2 i -78 -20 chuseok2022_flame_2; @1 i -13 -36 chuseok2022_flame_2; @2 i -13 -34 chuseok2022_flame_1";

constexpr std::string_view judge =
    "o 0 14 31 24 red; |&L 4 -8 16 30 3 gold; |e 26 20 10 11 red; |e 15 -16 3 4 tan;"
    "o 0 -16 15 14 tan; p black -14 -10 0 -6 14 -10 11 8 0 22 -11 8; &L -4 2 -2 14 1 coal+; &L 4 2 2 14 1 coal+;"
    "|l 1 -9 12 -6 3 black; E 0 -12 2.4 2.4 red; @1 E 0 -4 3 1 red; @2 E 0 -3 3 2 red;"
    "|E 6 -17 3.2 2.6 white; E -7 -17 1.4 1.8 ink; E 5 -17 1.4 1.8 ink; @1 |L 2 -20 11 -23 2.4 ink; @2 |L 2 -21 11 -25 2.4 ink;"
    "b -13 -40 26 14 black; &R -13 -30 26 3 gold; b -23 -44 46 5 gold; e 0 -34 3 3 red;"
    "|L 21 -39 21 -24 1 gold; |E 21 -33 1.5 1.5 teal; |E 21 -28 1.5 1.5 red; |E 21 -23 1.5 1.5 teal;"
    "@1 l -28 18 -33 -8 5 cream; @2 l -28 18 -37 -6 5 cream; e -28 17 5 4.5 tan;"
    "r -35 28 70 20 brown; b -40 24 80 6 wood; |R 26 33 5 11 gold; r -12 24 24 20 cream; R -7 28 1 12 ink; R -2 28 1 8 ink; R 3 28 1 11 ink; R 6 38 3 3 red; e 22 22 5 4 tan";

constexpr std::string_view jar =
    "o 0 4 26 24 brown; &L -24 -4 24 -4 1.4 brown=; &R -27 12 54 1 khaki; &R -27 15 54 3 wood; &R -27 20 54 1 khaki; *; b -17 -23 34 7 brown;"
    "L -19 -14 19 -14 2.4 khaki; r -5 -14 10 19 yellow; R -1 -10 2 12 red; R -3 -7 6 1 red; R -3 -2 6 1 red; E 0 -23 15 2 ink";

constexpr ArtRow pictureRows[] = {
    {.name = "chuseok2022_farmhand", .person = "face=happy hair=topknot:dark hat=headband:white top=gi:white:khaki legs=puffy:white:khaki shoes=sandals tool=hoe"},
    {.name = "chuseok2022_taffy", .person = "face=smile hair=short:dark extra=moustache:black hat=straw top=vest:orange:white legs=puffy:white:brown shoes=flat:white tool=scissors"},
    {.name = "chuseok2022_satto", .person = "face=sleepy hair=slick:black extra=goatee:black hat=gat top=durumagi:blue:red legs=robe:blue:red tool=fan"},
    {.name = "chuseok2022_alewife", .person = "face=lashes hair=bun:dark top=hanbok:yellow:red legs=robe:crimson:red tool=ladle"},
    {.name = "chuseok2022_bandits", .person = "size=big skin=tan face=tough hair=messy:black extra=beard:black hat=headband:red top=fur:brown legs=puffy:khaki:brown tool=woodclub"},
    {.name = "chuseok2022_samulnori", .person = "as=samulnori"},

    {.name = "chuseok2022_flame", .recipe = flame, .colors = "sky,white", .zoom = 0.7f, .frames = 2},
    {.name = "chuseok2022_big_light", .recipe = flame, .colors = "sky,white", .zoom = 2.6f, .frames = 2, .seconds = 0.5f},
    {.name = "menu_chuseok2022",
     .recipe = "b -15 8 30 6 brown; |p navy 0 -15 20 -3 16 1 0 -5; r -12 -2 24 11 red; r -5 0 10 9 black; i 0 2 icon_chuseok2022_light"},
    {.name = "icon_chuseok2022_light", .recipe = flame, .colors = "sky,white", .zoom = 0.65f},
    {.name = "icon_chuseok2022_jar", .recipe = "o 0 2 8 7 brown; *; o 0 -6 6 2 wood; R -1 -3 3 6 yellow"},

    {.name = "ui_event_chuseok2022_court", .landscape = underworld, .recipe = hall, .size = {206, 150}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_event_chuseok2022_judge", .recipe = judge, .size = {90, 100}, .frames = 2, .seconds = 1.1f},
    {.name = "ui_event_chuseok2022_text_bg",
     .recipe = "r -96 -26 192 52 cream; R -92 -24 184 1 khaki; R -92 23 184 1 khaki; |b 95 -31 4 62 gold; |b 93 -28 8 56 crimson;"
               "@1 P orange 81 14 89 14 85 19; @24 P orange 81 15 89 15 85 20; @3 P orange 81 16 89 16 85 21",
     .frames = 4, .seconds = 0.8f},
    {.name = "ui_event_chuseok2022_success", .recipe = "e 0 0 17 17 green; A 0 0 14 0 360 1 white; L -8 0 -2 7 4 white; L -2 7 9 -7 4 white; s 20 -14 6 yellow; s -21 10 4 yellow",
     .motion = art::Appear, .seconds = 1.05f},
    {.name = "ui_event_chuseok2022_fail", .recipe = "p yellow 14 -24 28 -24 21 -12 27 -12 12 4 16 -8 10 -8; e 0 0 17 17 red; A 0 0 14 0 360 1 white; |L -7 -7 7 7 4 white",
     .motion = art::Appear, .seconds = 1.05f},

    // The missions
    {.name = "chuseok2022_open_jar", .recipe = jar, .zoom = 1.1f},
    {.name = "chuseok2022_lid", .recipe = "o 0 0 21 5 wood; e 0 -5 5 3 wood", .zoom = 1.1f},
    {.name = "chuseok2022_jar", .recipe = "i 0 4 chuseok2022_open_jar; i 0 -27 chuseok2022_lid", .outline = false},
    {.name = "ui_event_chuseok2022_yard", .landscape = villageNight, .recipe = "b -46 42 76 8 stone", .size = {206, 108}, .corners = 5},
    {.name = "ui_event_chuseok2022_mission_reward_idle",
     .recipe = "i 0 8 chuseok2022_jar; @1 t 30 -22 5; @2 t 30 -22 3; @3 t -31 -14 5; @4 t -31 -14 3", .size = {110, 106}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_chuseok2022_mission_reward_on",
     .recipe = "@5678 P yellow+ -14 -16 -34 -52 34 -52 14 -16; @678 P white -8 -16 -16 -52 16 -52 8 -16;"
               "@13 i -3 7 chuseok2022_jar; @24 i 3 6 chuseok2022_jar; @5678 i 0 12 chuseok2022_open_jar;"
               "@5 i -8 -34 chuseok2022_lid; @6 i -22 -44 chuseok2022_lid; @7 i -30 -24 chuseok2022_lid; @8 i -30 34 chuseok2022_lid;"
               "@5 i 0 -32 chuseok2022_flame_1; @6 |i 16 -38 chuseok2022_flame_2; @7 |i 32 -40 chuseok2022_flame_1; @7 t 0 -40 9; @8 |t 44 -36 8; @8 t 0 -38 14",
     .size = {110, 106}, .outline = false, .frames = 8, .seconds = 1.2f, .repeat = art::Once},

    // The run
    {.name = "event_chuseok2022_item", .as = art::StairItem, .recipe = flame, .colors = "sky,white"},
    {.name = "event_chuseok2022_item_icon", .recipe = flame, .colors = "sky,white", .motion = art::Pulse, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_event_chuseok2022_result", .landscape = villageNight, .size = {180, 100}, .corners = 5},
};

constexpr SoundRow soundRows[] = {
    {"event_chuseok2022_voice_question", "saw 0 0.16 110 0.9 0.6; saw 0.2 0.3 105 1.4 0.6"},
    {"event_chuseok2022_voice_wrong", "saw 0 0.12 150 1.2; saw 0.14 0.45 190 0.5; noise 0.14 0.3 400 0.5 0.4"},
    {"event_chuseok2022_voice_end", "saw 0 0.12 140 0.85 0.6; saw 0.18 0.12 130 0.85 0.6; saw 0.36 0.25 120 0.8 0.6"},
    {"event_chuseok2022_success", "bell 0 0.2 g5; bell 0.12 0.2 a5; bell 0.24 0.2 d6; bell 0.36 0.7 g6; triangle 0.36 0.6 g4"},
    {"event_chuseok2022_fail", "noise 0 0.5 260 0.4; sine 0 0.8 98 0.8"},
    {"event_chuseok2022_button", "wood 0 0.07 a4; wood 0.09 0.1 d5"},
    {"event_chuseok2022_capsule", "wood 0 0.08 g3; wood 0.15 0.08 a3; wood 0.3 0.08 c4; wood 0.45 0.08 d4; sine 0.6 0.4 500 3; bell 0.9 0.4 a6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
