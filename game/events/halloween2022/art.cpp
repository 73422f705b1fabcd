#include "game/events/halloween2022/art.h"

namespace halloween2022 {
namespace {

// clang-format off

art::Landscape churchyard()
{
    using namespace art::shape;
    return {.sky = {0xb8e8a8, 0xb8e8a8, 0x68b0a0, 0x485c90, 0x2c2460},
            .ground = {{moon, 42, 118, 22, 0xfff1cf, 0xffffff, 0}, {chapel, 150, 48, 50, 0x485078, 0x343c60, 50},
                       {hills, 0, 48, 14, 0x508088, 0x508088, 50}, {bareTree, 8, 30, 92, 0x201c38, 0x201c38, 10},
                       {tomb, 30, 34, 16, 0x70788c, 0x505870, 30, 46}, {fence, 0, 28, 14, 0x3c3454, 0x3c3454, 10},
                       {meadow, 0, 30, 0, 0x587868, 0xf0a040, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}, {bats, 0.6f, 0.9f, 30, 10, 0x181430, 0x181430, 0}}};
}

constexpr std::string_view cauldron =
    "|l 20 20 27 32 6 black; l -24 33 20 29 5 brown; l -18 29 25 33 5 wood;"
    "|a 36 -8 6 0 360 2.4 steel; o 0 0 35 25 coal; *;"
    "|P orange 7 -2 21 -2 17 -11; P orange -19 5 -11 8 -7 5 0 9 7 5 11 8 19 5 12 16 6 13 0 17 -6 13 -12 16;"
    "@13 |P yellow 11 -3 19 -3 16 -8; e 0 -21 35 8 steel; E 0 -22 30 5 green; E 0 -22 25 3.4 lime; l -24 -17 -24 -9 4 lime; l 14 -15 14 -13 3 lime;"
    "@1 e -12 -25 5 4 lime; @2 e -13 -33 4 4 lime; @3 e -11 -43 3 3 lime; @4 T -12 -50 3;"
    "@3 e 11 -25 6 5 lime; @4 e 13 -35 5 5 lime; @1 e 11 -46 3.4 3.4 lime; @2 T 12 -54 4; @24 e 0 -25 3 3 lime;"
    "@13 p lava -16 32 -15 22 -8 27 -2 18 5 26 13 20 16 32; @24 p lava -16 32 -12 19 -5 26 3 19 8 26 15 23 16 32;"
    "@13 P yellow -8 32 -2 24 8 32; @24 P yellow -8 32 3 25 8 32";

constexpr std::string_view candy = "|p purple 6 0 14 -7 12 0 14 7; e 0 0 8 7 orange; &L -5 -6 -1 7 2 cream; &L 1 -7 5 6 2 cream; *";

// Candies fall in, the brew boils over, and a parcel comes up.
constexpr std::string_view brewing =
    "@1 |i 34 -44 icon_halloween2022_candy; @1 i 0 -56 icon_halloween2022_candy; @2 |i 18 -20 icon_halloween2022_candy; @2 i 0 -34 icon_halloween2022_candy;"
    "@3 |p lime 4 18 26 -4 22 18; @3 |e 30 -10 3 3 lime; @3 i 0 8 icon_halloween2022_candy;"
    "@4 |e 18 12 13 10 lime; @4 e 0 4 16 15 lime; @4 |e 38 -8 3 3 lime;"
    "@5 |e 26 4 16 14 purple; @5 |e 14 -16 15 14 lilac; @5 e 0 2 20 17 lilac; @5 f 0 0 8 wide;"
    "@6 |e 40 -2 11 10 purple; @6 |e 28 -32 10 9 lilac; @67 |t 24 -14 7; @6 i 0 -14 halloween2022_parcel;"
    "@7 |e 52 -8 5 5 purple; @7 |s 38 -44 6 yellow; @7 |t 46 -24 6; @7 i 0 -30 halloween2022_parcel";

constexpr ArtRow pictureRows[] = {
    {.name = "event_halloween2022_yard", .landscape = churchyard, .size = {196, 156}, .corners = 5},
    {.name = "event_halloween2022_cauldron", .recipe = cauldron, .zoom = 1.15f, .frames = 4, .seconds = 0.8f, .pivot = art::feet},
    {.name = "halloween2022_parcel",
     .recipe = "|e 7 -16 6 4 purple; b -13 -8 27 22 orange; &R -2 -8 5 22 purple; b -15 -13 31 7 orange; &R -2 -13 5 7 purple; *"},
    {.name = "event_halloween2022_reward", .recipe = brewing, .size = {130, 130}, .frames = 7, .seconds = 1.05f, .repeat = art::Once},
    {.name = "event_halloween2022_item", .as = art::StairItem, .recipe = candy, .stairOffset = -0.38f},
    {.name = "icon_halloween2022_candy", .recipe = candy, .zoom = 0.75f},
    {.name = "menu_halloween2022",
     .recipe = "|l 7 8 9 12 3 black; o 0 2 13 10 coal; *; |P orange 2 2 8 2 6 -2; P orange -6 5 6 5 0 9; e 0 -6 13 3.4 steel; E 0 -7 10 2 lime; e -4 -10 3 3 lime; e 5 -13 2 2 lime"},
};

constexpr SoundRow soundRows[] = {
    {"sound_halloween2022_reward", "sine 0.2 0.1 380 1.9; sine 0.32 0.1 520 1.9; sine 0.45 0.1 440 2.2; noise 0.6 0.25 700 2 0.5; bell 0.8 0.2 a5; bell 0.9 0.4 e6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
