#include "game/events/chuseok2020/art.h"

namespace chuseok2020 {
namespace {

// clang-format off

art::Landscape moonNight()
{
    using namespace art::shape;
    return {.sky = {0xd888a8, 0x7858a8, 0x383480, 0x201c54},
            .ground = {{moon, 103, 104, 66, 0xffe9a8, 0xffffff, 0}, {wisp, 26, 140, 22, 0xc8b0e0, 0xffffff, 30}, {hills, 0, 40, 18, 0x584890, 0x584890, 60},
                       {tiledHouse, 10, 28, 30, 0x584878, 0xffd890, 30, 186}, {meadow, 0, 30, 0, 0x486868, 0xf0c060, 0}},
            .strewn = {{stars, 0.4f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape market()
{
    using namespace art::shape;
    return {.sky = {0xf0a878, 0xc06890, 0x584090},
            .ground = {{hills, 0, 22, 14, 0x805088, 0x805088, 60}, {lantern, 10, 60, 8, 0xf05858, 0xffe070, 0, 31}, {planks, 0, 14, 0, 0xa87448, 0x885834, 0}}};
}

// He lifts the mallet (1, 2), brings it down (3), and the dough jumps (4).
constexpr std::string_view rabbit =
    "e 52 44 8 8 white; e 16 62 12 5 white; e 40 62 12 5 white; o 28 38 21 23 pink; &P blue 4 44 52 44 52 64 4 64; &L 18 16 30 32 3 white; l 26 34 22 48 3 red;"
    "@12 e 20 -36 7 22 white; @12 E 20 -35 3 15 pink; @12 e 38 -34 7 22 white; @12 E 38 -33 3 15 pink;"
    "@34 l 20 -16 12 -46 13 white; @34 L 19 -20 13 -43 5 pink; @34 l 37 -16 50 -42 13 white; @34 L 39 -20 49 -40 5 pink;"
    "o 26 0 23 19 white; @12 f 22 0 9 cute; @34 f 22 1 9 happy;"
    "@3 e -32 30 19 5 white; @124 e -32 27 17 9 white; @4 e -54 12 4 4 mint; @4 e -46 2 3 3 pink; @4 e -14 8 3 3 white;"
    "p wood -56 30 -8 30 -12 44 -22 50 -14 66 -50 66 -42 50 -52 44; &R -56 38 48 2 wood=; &R -56 58 48 2 wood=; b -58 28 52 6 wood;"
    "@1 l 8 28 -18 -30 4 wood; @1 l -32 -26 -6 -40 15 brown; @2 l 8 28 -8 -36 4 wood; @2 l -22 -38 4 -46 15 brown;"
    "@3 l 10 28 -30 14 4 wood; @3 l -30 -2 -33 21 15 brown; @3 t -54 16 7; @4 l 10 28 -28 -4 4 wood; @4 l -21 -16 -35 5 15 brown;"
    "l 24 27 10 27 9 pink; e 5 25 6 6 white";

constexpr std::string_view pig =
    "o 0 29 34 5 red; |e 33 30 3 3 gold; a 27 12 4 0 300 2 gold; o 0 11 24 18 gold; |e 15 25 8 5 gold; e 0 15 9 9 red; R -3 12 6 6 yellow;"
    "|p gold 8 -24 23 -32 22 -14; |P orange 14 -23 20 -27 20 -19; o 0 -10 21 17 gold; *; e 0 -5 8 5.5 orange; |E 3 -5 1.3 2 ink;"
    "@123 |E 10 -14 2 2.6 ink; @4 |L 8 -14 12 -14 1 ink; |E 15 -7 3 2 pink; e 22 12 5 5 gold;"
    "@12 e -26 0 5 6 gold; @34 e -28 4 5 6 gold; @1 t 30 -18 4; @3 t -30 -20 4";

constexpr std::string_view cake = "p a -14 5 -12 -2 -6 -8 0 -9 6 -8 12 -2 14 5 8 8 -8 8; &A 0 6 11 280 440 1 a-; *";
constexpr std::string_view mortar = "l 2 -4 9 -15 3.4 brown; e 0 -5 8 3 white; p wood -11 -4 11 -4 8 3 4 5 8 11 -8 11 -4 5 -8 3; &R -11 -1 22 1 wood=";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_chuseok2020_night", .landscape = moonNight, .size = {206, 180}, .corners = 5},
    {.name = "ui_event_chuseok2020_rabbit", .recipe = rabbit, .size = {130, 140}, .frames = 4, .seconds = 0.6f},
    {.name = "event_chuseok2020_rabbit",
     .film = "ui_event_chuseok2020_rabbit_2 ui_event_chuseok2020_rabbit_3 ui_event_chuseok2020_rabbit_4 ui_event_chuseok2020_rabbit_1 "
             "ui_event_chuseok2020_rabbit_2 ui_event_chuseok2020_rabbit_3 ui_event_chuseok2020_rabbit_4 ui_event_chuseok2020_rabbit_1 "
             "ui_event_chuseok2020_rabbit_2 ui_event_chuseok2020_rabbit_3 ui_event_chuseok2020_rabbit_4 ui_event_chuseok2020_rabbit_4",
     .seconds = 1.2f, .repeat = art::Once},
    {.name = "ui_event_chuseok2020_stall", .landscape = market, .size = {206, 76}, .corners = 5},
    {.name = "ui_event_chuseok2020_pig", .recipe = pig, .size = {78, 72}, .frames = 4, .seconds = 0.6f},

    {.name = "chuseok2020_white_cake", .recipe = cake, .colors = "white"},
    {.name = "chuseok2020_green_cake", .recipe = cake, .colors = "lime"},
    {.name = "chuseok2020_pink_cake", .recipe = cake, .colors = "pink"},
    {.name = "ui_event_chuseok2020_ricecakes",
     .recipe = "b -20 24 40 9 wood; e 0 18 50 11 wood; |L 20 16 46 8 1.4 green; |L 20 16 50 13 1.4 green; i 0 -20 chuseok2020_pink_cake;"
               "i -13 -6 chuseok2020_green_cake; i 13 -6 chuseok2020_white_cake; i -26 9 chuseok2020_pink_cake; i 26 9 chuseok2020_green_cake; i 0 11 chuseok2020_white_cake",
     .motion = art::Sparkle},

    {.name = "menu_chuseok2020", .recipe = mortar, .zoom = 0.95f},
    {.name = "icon_chuseok2020_mortar", .recipe = mortar, .zoom = 0.65f},
    {.name = "icon_chuseok2020_ricecake", .recipe = cake, .colors = "lime", .zoom = 0.68f},
    {.name = "event_chuseok2020_item", .as = art::StairItem, .recipe = mortar},
};

constexpr SoundRow soundRows[] = {
    {"event_chuseok2020_rabbit", "wood 0.1 0.14 120 0.7; wood 0.25 0.06 a4; wood 0.5 0.14 120 0.7; wood 0.65 0.06 a4; wood 0.9 0.14 120 0.7; bell 1.05 0.4 e6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
