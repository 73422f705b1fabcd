#include "game/events/rice_cake/art.h"

namespace rice_cake {
namespace {

// clang-format off

art::Landscape harvestNight()
{
    using namespace art::shape;
    return {.sky = {0x6868b0, 0x484890, 0x303070, 0x202050},
            .ground = {{moon, 44, 118, 30, 0xffe9a8, 0xffffff, 0}, {peaks, 0, 60, 30, 0x404880, 0x8890c8, 70},
                       {tiledHouse, 150, 48, 56, 0xd8b890, 0x405078, 50}, {bamboo, 6, 46, 60, 0x407860, 0x589870, 40},
                       {meadow, 0, 50, 0, 0x48706c, 0xf0d070, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr art::Size rabbitSize{84, 92};
// In a jacket with a ribbon, without arms.
constexpr std::string_view rabbit =
    "e 13 20 5 5 white; l -4 -16 -7 -36 7 white; L -5 -20 -7 -34 2.4 pink; l 5 -16 11 -34 7 white; L 6 -20 10 -32 2.4 pink;"
    "|e 6 29 6 3 white; o 0 16 12 13 sky; &R -14 19 28 12 pink; &L -5 4 2 12 2 white; l 1 12 -2 19 2 red;"
    "o -1 -7 14 12 white; f -3 -7 5 cute; E -3 -4 1.4 1 pink";

constexpr std::string_view toad =
    "e 0 31 44 7 crimson; |e 29 17 12 13 gold; |e 36 28 10 4 gold; |e 16 -22 11 11 gold; o 0 3 31 25 gold; &E 0 19 20 12 cream;"
    "|e 16 -23 7 7 white; |E 15 -23 3.4 4.4 ink; |E 14 -25 1.2 1.2 white; A 0 -26 27 135 225 2 gold=; |E 3 -11 1 1 gold=; |E 23 -5 4 2.4 orange;"
    "|l 20 12 16 27 7 gold; |e 15 29 7 3 gold; e 0 6 8 8 mint; R -2 4 4 4 forest; t 40 -24 6; t -42 -10 4";
constexpr std::string_view hairpin =
    "l -44 30 16 -10 6 gold; &L -30 16 -24 22 2 gold=; &L -14 6 -8 12 2 gold=; &L 0 -4 6 3 2 gold=; e -2 -20 11 5 green; e -14 -14 7 4 green;"
    "l 22 0 22 22 1.4 gold; l 33 -4 36 16 1.4 gold; l 12 0 9 16 1.4 gold; e 22 27 4 6 pink; e 37 21 3.4 5 white; e 9 20 3.4 5 white;"
    "e 22 -28 9 9 mint; e 35 -19 9 9 mint; e 30 -5 9 9 mint; e 14 -5 9 9 mint; e 9 -19 9 9 mint; e 22 -15 8 8 red; *; t -30 -18 7; t -20 30 4";
constexpr std::string_view seal =
    "b -32 6 64 30 mint; &R -32 31 64 5 red; R -24 12 48 1.4 teal; R -24 25 48 1.4 teal; |R 6 16 12 6 teal; E 0 19 3 3 teal;"
    "l -14 -2 -19 5 8 gold; l 18 -2 23 5 8 gold; l -14 -8 -27 -20 9 gold; e 4 -10 23 15 gold; &A 4 -12 7 0 360 1.4 gold=; &L -18 -12 -3 -12 1.4 gold=;"
    "&L 11 -12 26 -12 1.4 gold=; &L 4 -25 4 -19 1.4 gold=; &L 4 -5 4 5 1.4 gold=; e -30 -23 10 8 gold; E -33 -25 1.6 2 ink; L -39 -20 -32 -19 1 gold=;"
    "l 26 -6 41 4 3 red; e 42 8 4 4 gold; p red 39 11 45 11 49 30 35 30; t 30 -30 6; t -44 10 4";

constexpr ArtRow rows[] = {
    {.name = "ui_event_image_ricecake",
     .recipe = "e -4 -2 7 5 pink; e 5 -1 6 5 cream; e 0 4 8 5 mint; A 0 9 7 310 410 1 mint-; *"},
    {.name = "ricecake", .as = art::StairItem, .recipe = "e -6 -3 9 7 pink; e 7 -2 8 7 cream; e 0 5 11 7 mint; A 0 12 10 310 410 1 mint-; *"},
    {.name = "menu_rice_cake", .recipe = "e 0 10 17 5 wood; e -7 -4 9 7 pink; e 8 -3 8 7 cream; e 0 4 11 7 mint; A 0 11 10 310 410 1 mint-; *"},
    {.name = "ricecake_night", .landscape = harvestNight, .size = {200, 160}, .corners = 5},
    // A hanging scroll, on which the treasure is pieced together
    {.name = "ricecake_screen",
     .recipe = "r -59 -47 118 94 crimson; R -55 -43 110 86 gold; R -54 -42 108 84 navy=; l -62 -48 62 -48 5 wood; l -62 48 62 48 5 wood;"
               "|e 64 -48 3.4 3.4 gold; |e 64 48 3.4 3.4 gold"},

    {.name = "ricecake_treasure_toad", .recipe = toad, .size = {108, 84}},
    {.name = "ricecake_treasure_queen", .recipe = hairpin, .size = {108, 84}},
    {.name = "ricecake_treasure_emperor", .recipe = seal, .size = {108, 84}},
    {.name = "toad_complete", .from = "ricecake_treasure_toad", .motion = art::Glint, .seconds = 1.4f, .repeat = art::Once},
    {.name = "queen_complete", .from = "ricecake_treasure_queen", .motion = art::Glint, .seconds = 1.4f, .repeat = art::Once},
    {.name = "emperor_complete", .from = "ricecake_treasure_emperor", .motion = art::Glint, .seconds = 1.4f, .repeat = art::Once},

    {.name = "ricecake_mortar",
     .recipe = "e 0 20 18 5 wood; p wood -23 -14 23 -14 20 2 11 11 15 20 -15 20 -11 11 -20 2; &R -24 -3 48 3 red; &R -24 10 48 2 wood=;"
               "e 0 -14 23 7 wood; E 0 -14 19 4.4 brown=; e 0 -16 14 6 white; *"},
    {.name = "ricecake_rabbit", .recipe = rabbit, .size = rabbitSize},
    {.name = "ricecake_rabbit_idle", .from = "ricecake_rabbit",
     .recipe = "l -10 10 -15 15 5 sky; e -17 17 13 3 wood; i -17 10 ui_event_image_ricecake", .size = rabbitSize, .motion = art::Breathe},
    {.name = "ricecake_rabbit_up", .from = "ricecake_rabbit",
     .recipe = "l -10 10 -22 -22 3 wood; l -32 -20 -14 -28 11 wood; l -4 10 -12 5 5 sky; e -13 3 3.4 3.4 white", .size = rabbitSize},
    {.name = "ricecake_rabbit_down", .from = "ricecake_rabbit",
     .recipe = "l -4 8 -24 4 3 wood; l -25 -3 -23 15 11 wood; l -2 11 -9 8 5 sky; e -11 7 3.4 3.4 white; e -36 12 3 2.4 white; e -38 4 2 2 white; t -34 -10 4", .size = rabbitSize},
    {.name = "event_moonrabbit",
     .film = "ricecake_rabbit_up ricecake_rabbit_down ricecake_rabbit_up ricecake_rabbit_down ricecake_rabbit_up ricecake_rabbit_down",
     .seconds = 1.32f, .repeat = art::Once},
};

constexpr SoundRow soundRows[] = {
    {"sound_ricecake_mortar", "wood 0.22 0.14 g3 0.7; wood 0.66 0.14 a3 0.7; wood 1.1 0.14 c4 0.7; bell 1.15 0.4 e6"},
    {"sound_ricecake_complete", "bell 0 0.4 g5; bell 0.15 0.4 a5; bell 0.3 0.4 c6; bell 0.45 0.4 d6; bell 0.6 0.8 g6"},
};

// clang-format on

}

constexpr std::span<const ArtRow> pictures = rows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
