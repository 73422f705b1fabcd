#include "game/events/chuseok2021/art.h"

namespace chuseok2021 {
namespace {

// clang-format off

art::Landscape garden()
{
    using namespace art::shape;
    return {.sky = {0xe8a878, 0x9868a0, 0x40407c, 0x282858},
            .ground = {{moon, 182, 168, 22, 0xffe9a8, 0xffffff, 0}, {peaks, 0, 40, 40, 0x585088, 0x585088, 70},
                       {bamboo, 12, 26, 150, 0x305c50, 0x48785c, 20}, {bamboo, 196, 26, 100, 0x305c50, 0x48785c, 20},
                       {planks, 0, 30, 0, 0xa87448, 0x885834, 0}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The hanging paper, between a candle and the painter's things.
constexpr std::string_view study =
    "|L 0 -99 40 -85 1 gold; r -66 -84 132 156 teal; &R -66 -78 132 1 gold; &R -66 66 132 1 gold; R -60 -74 120 138 cream+;"
    "b -71 -88 142 6 wood; b -73 70 146 7 wood; |e 73 73 4 5 gold;"
    "e -86 90 10 3 gold; l -86 89 -86 66 3 gold; e -86 66 7 2 gold; r -89 48 6 17 cream;"
    "@1 p orange -89 45 -86 35 -83 45 -86 48; @2 p orange -89 45 -85 36 -83 45 -86 48; E -86 44 1.4 2.4 yellow+;"
    "l 82 76 78 54 2 wood; e 77 51 2.5 5 black; l 89 76 93 58 2 wood; e 94 55 2.5 5 red; o 86 83 9 11 white; &A 86 83 4 0 360 1.4 blue; &R 76 74 20 1 blue";

constexpr std::string_view bambooPicture =
    "E 26 -36 22 22 yellow; P mint -58 66 -58 40 -30 22 -6 44 24 16 58 46 58 66;"
    "l 30 64 40 -26 5 moss; &R 25 36 20 2 forest; &R 25 8 20 2 forest; l -8 64 2 -62 8 green; &R -16 40 24 2 forest; &R -16 12 24 2 forest; &R -16 -16 24 2 forest; &R -16 -42 24 2 forest;"
    "l -34 64 -38 -50 7 green; &R -44 30 16 2 forest; &R -44 2 16 2 forest; &R -44 -26 16 2 forest;"
    "p forest 2 -42 18 -56 36 -56 20 -49; p lime 2 -40 20 -42 34 -32 16 -35; p forest 0 -16 -12 -28 -28 -28 -14 -21; p lime 0 -14 16 -16 30 -4 12 -8;"
    "p lime -38 -26 -48 -40 -56 -42 -50 -31; p forest -37 -46 -28 -60 -12 -64 -24 -54; p forest -36 2 -24 4 -14 18 -28 11; p lime -36 4 -48 8 -56 22 -45 15;"
    "p forest 36 8 46 10 56 24 43 17; p lime 40 -24 48 -20 55 -8 44 -15; o 12 58 15 8 stone; o -22 61 9 5 stone";

constexpr std::string_view tilePicture =
    "E -28 -44 18 18 yellow; P sky+ -58 30 -58 0 -30 -24 -4 -6 28 -38 58 -8 58 30; R -58 30 116 36 khaki+;"
    "r -40 6 80 42 cream; |r 34 6 6 42 red; |r 12 6 5 42 red; |b 20 16 12 18 yellow; |R 25 16 1 18 wood; |R 20 24 12 1 wood; r -10 14 20 34 wood; R 0 14 1 34 wood=; r -42 4 84 6 teal;"
    "p navy -57 -10 -40 -10 -30 -28 30 -28 40 -10 57 -10 48 4 -48 4; |&L 5 -28 6 4 1 blue; |&L 14 -28 18 4 1 blue; |&L 23 -28 30 4 1 blue; |&L 32 -22 42 4 1 blue;"
    "l -30 -29 30 -29 4 steel; |l 30 -29 36 -35 4 steel; b -48 48 96 7 stone; b -18 55 36 6 stone; o 47 57 7 7 brown;"
    "L 58 -62 26 -50 2 brown; e 30 -46 4 4 orange; e 44 -51 4 4 orange; e 38 -59 5 2 green";

constexpr std::string_view haetaePicture =
    "E 0 -14 52 50 pink+; b -46 54 92 10 stone; p gold 26 42 52 30 54 0 44 14 40 4 34 24; |e 26 44 14 11 teal; o 0 26 27 28 teal; &E 0 32 13 19 mint;"
    "|l 15 26 16 48 12 teal; |o 17 52 9 5 white; |e 30 -30 10 10 gold; |e 34 -14 10 10 gold; |e 27 1 10 9 gold; |e 17 -42 10 9 gold; |A 34 -14 5 0 270 1 orange; |A 30 -30 5 0 270 1 orange;"
    "o 0 -18 28 24 teal; p white -5 -38 0 -62 5 -38; |e 12 -24 7 7 white; |E 11 -23 3.4 4 ink; |E 12 -25 1 1 white; |l 5 -33 20 -35 4 gold;"
    "o 0 -4 18 8 crimson; |p white 8 -9 15 -9 12 1; E 0 0 7 3 pink; |e 8 -11 10 5 mint; e 0 -15 6 4 red; l -18 11 18 11 4 red; e 0 17 6 6 gold; R -1 17 2 5 ink";

constexpr std::string_view generalPicture =
    "E 0 -20 46 44 orange+; R -58 44 116 22 sky; |A 40 50 8 270 450 2 white; L 44 64 44 -60 2 wood; p blue 44 -60 18 -54 44 -40;"
    "p navy -24 -4 24 -4 40 62 -40 62; |r 4 44 14 20 black; p red -22 -4 22 -4 27 50 -27 50; |&E 8 10 1.4 1.4 gold; |&E 16 10 1.4 1.4 gold; |&E 8 18 1.4 1.4 gold; |&E 16 18 1.4 1.4 gold;"
    "|&E 10 38 1.4 1.4 gold; |&E 19 38 1.4 1.4 gold; &R -30 46 60 4 gold; |l 26 4 22 24 11 red; |e 25 0 10 7 gold; r -22 24 44 6 black;"
    "l 0 30 0 62 5 silver; l -9 30 9 30 3 gold; |e 6 24 7 5 tan; |p red 12 -34 23 -28 24 -6 12 -10; o 0 -21 15 15 tan; p black -10 -12 10 -12 6 2 0 10 -6 2; |l 1 -14 11 -11 2.4 black;"
    "|E 6 -22 3 2 white; |E 5.5 -22 1.4 1.8 ink; |L 2 -25 11 -28 2 ink; l 0 -50 0 -64 2 gold; e 0 -55 8 4 red; p steel -18 -31 -13 -46 0 -53 13 -46 18 -31; b -20 -34 40 5 gold; e 0 -42 3 3 gold";

constexpr std::string_view lamplightPicture =
    "R -58 -66 116 132 navy; P navy- -58 66 -58 44 -20 32 16 48 58 30 58 66; E 0 4 44 48 purple-; E 0 4 34 38 purple; t -42 -30 4; t 44 30 4; t 36 -56 3; t -46 26 3;"
    "l -57 -60 0 -50 3 wood; L 0 -50 0 -32 1 gold; |L 0 -36 20 -24 1 gold; o 0 2 23 28 red; &R -24 8 48 24 blue; &E 0 -4 12 14 orange; &E 0 -3 7 9 yellow+; |&L 14 -26 16 30 1 crimson;"
    "b -18 -28 36 5 gold; b -18 28 36 5 gold; l 0 33 0 42 1.4 gold; p red -4 42 4 42 6 58 -6 58;"
    "o 42 -26 6 8 orange; E 42 -25 3 4 yellow+; o -42 2 5 6 orange; E -42 3 2 3 yellow+; o 46 4 4 5 orange";

constexpr std::string_view inkstone =
    "b -11 -2 22 11 coal; E -2 3 6 2.6 ink; E -4 2 2 0.8 steel; l 2 0 10 -13 2.6 wood; e 1 1 2.4 3.4 white; E 0 3 1.6 1.6 ink";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_chuseok2021_study", .landscape = garden, .recipe = study, .size = {206, 202}, .corners = 5, .frames = 2, .seconds = 0.6f},
    {.name = "ui_event_chuseok2021_picture_bamboo", .recipe = bambooPicture, .size = {116, 132}, .outline = false},
    {.name = "ui_event_chuseok2021_picture_tile", .recipe = tilePicture, .size = {116, 132}, .outline = false},
    {.name = "ui_event_chuseok2021_picture_haetae", .recipe = haetaePicture, .size = {116, 132}, .outline = false},
    {.name = "ui_event_chuseok2021_picture_general", .recipe = generalPicture, .size = {116, 132}, .outline = false},
    {.name = "ui_event_chuseok2021_picture_lamplight", .recipe = lamplightPicture, .size = {116, 132}, .outline = false},
    {.name = "ui_event_chuseok2021_picture_complete",
     .recipe = "R -56 50 14 14 red; E -49 57 5 5 white; E -47 55.5 4 4 red; @1 t -50 -56 8; @1 t 52 20 5; @2 t 50 -52 8; @2 t -52 4 5; @3 t 46 54 8; @3 t -20 -62 5",
     .size = {130, 146}, .outline = false, .frames = 3, .seconds = 0.75f},
    {.name = "chuseok2021_brush", .recipe = "l 6 -10 24 -40 6 wood; l 22 -37 25 -42 6 red; e 3 -6 7 9 cream; p black -4 -4 8 1 -6 14"},
    {.name = "ui_event_chuseok2021_picture_on",
     .recipe = "@23456 L -40 -40 40 -46 9 coal; @456 L -40 -2 40 -8 9 coal; @6 L -40 40 40 34 9 coal;"
               "@1 i -26 -64 chuseok2021_brush; @2 i 54 -70 chuseok2021_brush; @3 i -26 -26 chuseok2021_brush; @4 i 54 -32 chuseok2021_brush;"
               "@5 i -26 16 chuseok2021_brush; @6 i 54 10 chuseok2021_brush",
     .size = {160, 210}, .outline = false, .frames = 6, .seconds = 0.9f, .repeat = art::Once},

    // The pick
    {.name = "ui_event_chuseok2021_wall", .landscape = garden, .recipe = "r -104 -65 208 7 brown; e 0 -61 2 2 gold; |e 66 -61 2 2 gold", .size = {206, 196}, .corners = 5},
    {.name = "chuseok2021_rolled",
     .recipe = "|L 0 -66 18 -48 1 gold; b -28 -50 56 5 wood; |e 28 -36 3 6 gold; b -26 -46 52 20 teal; &R -26 -42 52 2 mint; |&R 19 -46 2 20 gold; r -3 -46 6 20 red; |e 7 -36 6 4 red; e 0 -36 3 3 gold;"
               "@1 |L 1 -32 5 -6 1.6 red; @1 |p red 3 -8 8 -8 10 10 2 10; @2 |L 1 -32 8 -7 1.6 red; @2 |p red 5 -8 10 -9 15 8 7 10",
     .size = {66, 136}, .frames = 2},
    {.name = "ui_event_chuseok2021_scroll_waiting", .film = "chuseok2021_rolled_1 chuseok2021_rolled_2", .seconds = 0.9f, .repeat = art::Loop},
    {.name = "ui_event_chuseok2021_scroll",
     .recipe = "|L 0 -66 18 -48 1 gold; @1 b -26 -46 52 20 teal; @2 r -26 -46 52 42 teal; @2 R -22 -40 44 34 cream+; @2 b -28 -8 56 12 teal;"
               "@3 r -26 -46 52 72 teal; @3 R -22 -40 44 64 cream+; @3 b -28 22 56 9 teal; @4 r -26 -46 52 96 teal; @4 R -22 -40 44 82 cream+; @4 b -29 48 58 6 wood; b -28 -50 56 5 wood",
     .size = {66, 136}, .frames = 4, .seconds = 0.4f, .repeat = art::Once},

    // The full moon, with a cloud that passes.
    {.name = "ui_event_chuseok2021_button",
     .recipe = "e 0 0 16 16 yellow; f 0 -2 6 happy; @1 e -10 11 9 4 white; @24 e -5 11 9 4 white; @3 e 0 11 9 4 white; @23 t 15 -14 5",
     .zoom = 0.75f, .size = {34, 30}, .frames = 4, .seconds = 0.6f, .repeat = art::Loop},
    {.name = "icon_chuseok2021_ink", .recipe = inkstone, .zoom = 0.75f},
    {.name = "event_chuseok2021_item", .as = art::StairItem, .recipe = inkstone},
};

constexpr SoundRow soundRows[] = {
    {"event_chuseok2021_brush", "noise 0 0.25 1800 0.6 0.6 0.1; noise 0.3 0.25 1400 1.5 0.6 0.1; noise 0.6 0.25 1800 0.5 0.6 0.1; bell 0.8 0.3 a5"},
    {"event_chuseok2021_scroll", "noise 0 0.35 2400 0.4 0.5 0.05; wood 0.36 0.08 g4"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
