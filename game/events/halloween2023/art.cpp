#include "game/events/halloween2023/art.h"

namespace halloween2023 {
namespace {

// clang-format off

// --- The house. Its doorway is a hole, behind which lie the door, the guest and the hall.

art::Landscape night()
{
    using namespace art::shape;
    return {.sky = {0xe8845c, 0xa8548c, 0x5c3c8c, 0x342864, 0x201848},
            .ground = {{moon, 32, 150, 22, 0xffe9a8, 0xffffff, 0}, {hills, 0, 60, 26, 0x48306c, 0x48306c, 70},
                       {bareTree, 8, 24, 96, 0x281c40, 0x281c40, 10}, {bareTree, 198, 24, 84, 0x281c40, 0x281c40, 10},
                       {fence, 0, 22, 20, 0x4c3860, 0x4c3860, 10}, {meadow, 0, 24, 0, 0x3c4458, 0xf0a040, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape graveyard()
{
    using namespace art::shape;
    return {.sky = {0xf09858, 0xb0588c, 0x5c3c8c, 0x2c2058},
            .ground = {{moon, 48, 56, 32, 0xffe9a8, 0xffffff, 0}, {hills, 0, 32, 16, 0x48306c, 0x48306c, 60},
                       {bareTree, 170, 16, 66, 0x281c40, 0x281c40, 10}, {fence, 0, 14, 16, 0x4c3860, 0x4c3860, 10},
                       {meadow, 0, 16, 0, 0x3c4458, 0xf0a040, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr std::string_view house =
    // Chimney, boarded wall and roof
    "r 40 -80 13 30 stone; &R 40 -73 13 1 stone-; &R 40 -66 13 1 stone-; b 38 -83 17 5 stone;"
    "p purple -73 78 -76 -38 0 -80 76 -38 73 78;"
    "&R -80 -50 160 1 purple=; &R -80 -38 160 1 purple=; &R -80 -26 160 1 purple=; &R -80 -14 160 1 purple=;"
    "&R -80 -2 160 1 purple=; &R -80 10 160 1 purple=; &R -80 22 160 1 purple=; &R -80 34 160 1 purple=;"
    "&R -80 46 160 1 purple=; r -75 58 150 20 stone; &R -75 67 150 1 stone=; |&R 62 58 1 9 stone=; |&R 68 68 1 10 stone=;"
    "|p black 0 -88 30 -70 62 -52 90 -40 86 -30 58 -41 28 -58 0 -75; |L 2 -75 28 -58 1.6 orange; |L 28 -58 58 -41 1.6 orange;"
    "|L 58 -41 85 -31 1.6 orange;"
    // The attic window, from which somebody looks
    "e 0 -61 9 9 wood; @1 E 0 -61 7 7 yellow; @2 E 0 -61 7 7 gold; |E 3 -62 1.2 2 ink; E 0 -57 1.6 1.2 ink;"
    // The arch
    "e 0 -8 52 40 stone; |&L 22 -44 18 -35 1 stone=; |&L 40 -33 33 -27 1 stone=; |&L 51 -17 43 -15 1 stone=;"
    "|r 44 -8 9 84 stone; |&R 44 8 9 1 stone=; |&R 44 25 9 1 stone=; |&R 44 42 9 1 stone=; |&R 44 59 9 1 stone=;"
    "E 0 -8 44 32 clear; R -44 -8 88 84 clear;"
    "o 0 -45 6 5 cream; r -3 -42 7 4 cream; |E 2.5 -45 1.6 1.8 ink;"
    // Lanterns and a cobweb
    "|L 55 -16 65 -16 1.6 ink; |L 64 -16 64 -10 1 ink; |p black 57 -6 64 -12 71 -6; |b 58 -6 12 15 black;"
    "@1 |R 60 -4 8 11 gold; @2 |R 60 -4 8 11 orange; @1 |E 64 2 2 4 white; @2 |E 64 3 2 3 yellow+;"
    "L -74 -34 -52 -42 1 white; L -74 -34 -54 -30 1 white; L -74 -34 -62 -20 1 white; L -74 -34 -74 -18 1 white;"
    "A -74 -34 9 70 180 1 white; A -74 -34 15 70 180 1 white;"
    "@1 L 68 12 68 24 1 white; @1 i 68 26 halloween2023_spider; @2 L 68 12 68 28 1 white; @2 i 68 30 halloween2023_spider;"
    // The steps, and what stands on them
    "b -56 76 112 7 stone; b -64 83 128 8 stone;"
    "i -90 58 halloween2023_tomb; i 90 56 halloween2023_small_lantern;"
    "@1 |i 70 71 halloween2023_lantern_1; @2 |i 70 71 halloween2023_lantern_2;"
    "@1 i -62 -72 halloween2023_far_bat_1; @2 i -62 -74 halloween2023_far_bat_2;"
    "@1 i -84 -54 halloween2023_far_bat_2; @2 i -84 -52 halloween2023_far_bat_1";

constexpr std::string_view hall =
    "R -48 -60 96 120 orange-; E 0 4 46 58 orange; E 0 8 36 46 orange+; E 0 12 26 34 yellow+;"
    "R -48 42 96 18 wood-; R -48 42 96 1 wood=; P crimson -18 43 18 43 30 60 -30 60; |L 17 43 28 60 1 gold;"
    "|p crimson 48 -60 10 -60 22 -40 38 -16 40 42 48 42; |&L 26 -58 42 -18 1 crimson=; |l 38 -14 47 -12 2.4 gold";

constexpr std::string_view doorLeaf =
    "r -22 -58 44 116 brown; &R -12 -58 1 116 brown=; &R -1 -58 1 116 brown=; &R 10 -58 1 116 brown=; &R 21 -58 1 116 brown=;"
    "p coal -22 -26 6 -26 12 -23 6 -20 -22 -20; p coal -22 34 6 34 12 37 6 40 -22 40;"
    "G -16 -24 w.......w.......w; G -16 36 w.......w.......w; e 13 4 3 3 gold; a 13 10 5 0 360 2 gold";

constexpr std::string_view lantern =
    "l 0 -12 3 -18 3.4 forest; |e 9 0 10 13 orange; e 0 0 10 14 orange;"
    "@1 |P yellow+ 3 -2 11 -2 7 -8; @1 P yellow+ -12 3 -6 5 -4 3 0 6 4 3 6 5 12 3 7 10 3 8 0 11 -3 8 -7 10;"
    "@2 |P yellow 3 -2 11 -2 7 -8; @2 P yellow -12 3 -6 5 -4 3 0 6 4 3 6 5 12 3 7 10 3 8 0 11 -3 8 -7 10";

// --- The guests

constexpr std::string_view bat =
    "@13 |p b 5 -1 12 -13 19 -9 18 2 15 -1 13 4 10 1 6 6; @24 |p b 5 -3 14 -5 19 2 18 10 15 6 12 10 9 6 6 6;"
    "|p a 8 -3 8 -14 1 -7; |l 3 8 3 11 2 a; e 0 0 10 9.5 a; f 0 -1 4 cute; |R 2 4 1 2 white";

constexpr std::string_view mirror =
    "l 0 12 0 18 4 gold; e 0 19 8 2.4 gold; |e 11 -10 3 3 gold; |e 11 8 3 3 gold; o 0 -2 12 15 gold; o 0 -2 9 12 ice;"
    "&L -7 -5 -2 -12 2 white; f 0 -1 4 cute; p gold -5 -16 0 -23 5 -16; e 0 -17 2 2 magenta";

struct Guest
{
    std::string_view name;
    ArtRow look;
    std::string_view glad = {}; // the person who has had some
    int hover = 0;
};

constexpr Guest guests[] = {
    {"bat", {.recipe = bat, .colors = "purple,magenta", .frames = 4}, "", 16},
    {"goldbat", {.recipe = bat, .colors = "gold,orange", .frames = 4}, "", 16},
    {"mirror", {.recipe = mirror}, "", 4},
    {"bandagegirl", {.person = "as=bandagegirl"}, "as=bandagegirl hands=cheer"},
    {"francatstein", {.person = "as=francatstein"}, "as=francatstein hands=cheer"},
    {"babyghost", {.person = "as=babyghost"}, "as=babyghost hands=cheer", 3},
    {"halloweenscarecrow", {.person = "as=halloweenscarecrow"}, "as=halloweenscarecrow hands=wide"},
    {"gothloli", {.person = "as=gothloli"}, "as=gothloli face=happy"},
};

// The pail fills as the gauge does.
constexpr std::string_view pail = "a -14 19 5 270 450 1 coal; o -14 23 6 5 orange; E -14 19 4 1 orange=; G -17 22 #....#/....../.####.";
constexpr std::string_view someSweets = "e -16 17 2 2 pink; e -12 17 2 2 lime;";
constexpr std::string_view manySweets = "l -17 17 -19 10 1 white; e -19 9 3 3 red; e -14 14 2 2 sky; e -17 17 2 2 pink; e -11 17 2 2 lime;"
                                        "e 13 26 2 2 pink; e 17 26 2 2 yellow; e 15 23 2 2 sky;";
constexpr std::string_view oneHeart = "@1 h 14 -12 3 red; @2 h 15 -15 4 red;";
constexpr std::string_view hearts = "@13 h 14 -14 4 red; @13 h -14 -10 3 pink; @24 h 15 -17 3 pink; @24 h -14 -14 4 red;";

struct Mood
{
    std::string_view name;
    bool isGlad;
    int hops[4];
    std::string_view sweets, feelings;
};

constexpr Mood moods[] = {{"1_idle", false, {0, 0, 1, 1}},
                          {"1_on", true, {3, 1}, "", oneHeart},
                          {"2_idle", true, {0, 1, 1, 0}, someSweets},
                          {"2_on", true, {4, 2}, someSweets, oneHeart},
                          {"2_complete", true, {0, 3, 4, 2}, manySweets, hearts}};

// clang-format on

Image paintGuest(const Guest& guest, const Mood& mood, int frame)
{
    constexpr art::Size room{48, 58};
    ArtRow look = guest.look;
    if (mood.isGlad) look.person = guest.glad;
    const Image figure = art::pictureOf(look, frame % look.frames).image;
    const std::string props = std::string(mood.feelings).append(mood.sweets).append(pail);

    Image image(room.width, room.height);
    const int feet = room.height - 3 - guest.hover - mood.hops[frame];
    image.draw(figure, (room.width - figure.width()) / 2, feet - figure.height());
    image.draw(art::pictureOf({.recipe = props, .size = room}, frame).image, 0, 0);
    return image;
}

// A picture's name ends in guest, mood and frame: "…_bat1_idle3". Like all figures in popups they are
// doubled.
bool guestPicture(std::string_view name, Picture& result)
{
    const int frame = name.back() - '1';
    if (frame < 0 || frame > 3) return false;
    name.remove_suffix(1);
    for (const Guest& guest : guests)
        for (const Mood& mood : moods) {
            if (!name.ends_with("_" + std::string(guest.name).append(mood.name))) continue;
            result = {.image = paintGuest(guest, mood, frame), .units = 2 * unitsPerPixel};
            return true;
        }
    return false;
}

// Two leaves swing inwards: `open` is 0…1.
Image paintDoor(float open)
{
    const Image leaf = art::pictureOf({.recipe = doorLeaf}).image;
    const int width = std::lerp(static_cast<float>(leaf.width() - 1), 5.0f, open * open * (3 - 2 * open));
    Image left(2 * leaf.width() - 2, leaf.height());
    for (int y = 0; y < leaf.height(); ++y)
        for (int x = 0; x < width; ++x) left.set(x, y, leaf.at((x + 1) * leaf.width() / width - 1, y));
    Image both = left;
    both.draw(left.mirrored(), 0, 0);
    return both;
}

// clang-format off
constexpr std::string_view wrapped = "|p b 6 0 14 -6 12 0 14 6; e 0 0 8 7 a; &L -5 -6 -1 7 2 white; &L 1 -7 5 6 2 white; *";

constexpr ArtRow pictureRows[] = {
    {.name = "halloween2023_lantern", .recipe = lantern, .frames = 2},
    {.name = "halloween2023_small_lantern", .recipe = lantern, .zoom = 0.6f},
    {.name = "halloween2023_tomb", .recipe = "o 0 -5 9 9 grey; r -9 -5 18 18 grey; R -1 -8 2 13 grey=; R -4 -4 8 2 grey="},
    {.name = "halloween2023_spider", .recipe = "|L 2 -1 6 -4 1 ink; |L 2 0 7 0 1 ink; |L 2 1 6 4 1 ink; e 0 0 4 4 black; |R 1 0 1 2 yellow",
     .outline = false},
    {.name = "halloween2023_far_bat", .recipe = "@1 |P ink 0 0 8 -5 7 1 4 0 2 3; @2 |P ink 0 -1 8 2 6 4 4 2 2 3; E 0 0 2 3 ink",
     .outline = false, .frames = 2},
    {.name = "halloween2023_sweet", .recipe = wrapped, .colors = "red,pink", .zoom = 0.5f},
    {.name = "halloween2023_green_sweet", .recipe = wrapped, .colors = "green,lime", .zoom = 0.5f},

    {.name = "ui_event_halloween2023_house", .landscape = night, .recipe = house, .size = {206, 180}, .corners = 5,
     .frames = 2, .seconds = 0.7f},
    {.name = "ui_event_halloween2023_hall", .recipe = hall, .size = {96, 120}, .outline = false},
    {.name = "ui_event_halloween2023_door_on", .paint = [](int frame) { return paintDoor(static_cast<float>(frame) / 13); },
     .frames = 14, .seconds = 1.4f, .repeat = art::Once},
    {.name = "ui_event_halloween2023_door_off", .paint = [](int frame) { return paintDoor(static_cast<float>(6 - frame) / 6); },
     .frames = 7, .seconds = 0.7f, .repeat = art::Once},
    {.name = "ui_event_halloween2023_door_open", .paint = [](int) { return paintDoor(1); }},
    {.name = "ui_event_halloween2023_", .family = guestPicture},

    // Sweets fly into the pail; when it is full they fly all over.
    {.name = "ui_event_halloween2023_candy_effect",
     .recipe = "@1 i 14 40 halloween2023_sweet; @1 i 26 52 halloween2023_green_sweet; @2 i -2 10 halloween2023_sweet;"
               "@2 i 12 20 halloween2023_green_sweet; @3 i -24 22 halloween2023_sweet; @3 i -12 10 halloween2023_green_sweet;"
               "@4 t -28 30 7; @4 t -38 22 4; @4 t -17 24 4",
     .size = {120, 120}, .frames = 4, .seconds = 0.6f, .repeat = art::Once},
    {.name = "ui_event_halloween2023_candy_clear",
     .recipe = "@1 t 0 0 16; @2 |i 16 -12 halloween2023_sweet; @2 |s 22 12 5 yellow; @2 t 0 -24 9;"
               "@3 |i 32 -32 halloween2023_sweet; @3 |i 36 2 halloween2023_green_sweet; @3 |s 14 -44 6 yellow;"
               "@4 |i 48 -40 halloween2023_sweet; @4 |i 54 0 halloween2023_green_sweet; @4 |s 22 -60 6 yellow; @4 |t 36 -18 6;"
               "@5 |i 60 -30 halloween2023_sweet; @5 |i 66 14 halloween2023_green_sweet; @5 |s 30 -62 4 yellow; @5 |t 44 -8 8;"
               "@6 |t 68 -14 6; @6 |t 72 30 5; @6 |t 36 -56 4",
     .size = {170, 150}, .frames = 6, .seconds = 0.9f, .repeat = art::Once},

    // The run
    {.name = "event_halloween2023_candy1", .as = art::StairItem, .recipe = wrapped, .colors = "red,pink", .stairOffset = -0.38f},
    {.name = "event_halloween2023_candy2", .as = art::StairItem,
     .recipe = "l 0 6 0 17 2.4 cream; e 0 -2 10 10 purple; &A 0 -2 7 20 290 2 lime; &A 0 -2 3 200 470 2 lime; *; |p orange 0 10 6 7 6 13",
     .stairOffset = -0.38f},
    {.name = "event_halloween2023_candy3", .as = art::StairItem, .recipe =
     "l -5 -6 -8 -13 1.6 cream; e -8 -13 4 4 purple; e 6 -9 4 4 lime; e -1 -9 4 4 red; *; o 0 2 13 10 orange;"
     "|&L 7 -7 8 11 1 orange-; |P ink 2 1 8 1 5 -4; P ink -8 4 -3 6 0 4 3 6 8 4 4 9 -4 9", .stairOffset = -0.38f},
    {.name = "menu_halloween2023", .from = "event_halloween2023_candy3"},
    {.name = "icon_halloween2023_candy", .recipe = wrapped, .colors = "purple,lime", .zoom = 0.75f},
    {.name = "ui_event_halloween2023_item_candy", .recipe = wrapped, .colors = "purple,lime", .zoom = 1.1f,
     .motion = art::Shake, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_event_halloween2023_result", .landscape = graveyard,
     .recipe = "i -76 28 halloween2023_tomb; i 68 34 halloween2023_lantern; i 38 39 halloween2023_small_lantern;"
                  "i -30 -38 halloween2023_far_bat_1; i 66 -36 halloween2023_far_bat_2", .size = {180, 100}, .corners = 5},
};

constexpr SoundRow soundRows[] = {
    {"event/eventhalloween2023/event_halloween2023_door_on", "wood 0 0.08 180; saw 0.1 0.5 150 1.7 0.4 0.2; saw 0.62 0.6 230 1.4 0.3 0.2"},
    {"event/eventhalloween2023/event_halloween2023_door_off", "saw 0 0.5 280 0.55 0.3 0.1; wood 0.58 0.16 90 0.7; noise 0.58 0.12 300 0.5 0.6"},
    {"event/eventhalloween2023/event_halloween2023_candy1", "wood 0 0.05 c6; wood 0.07 0.05 e6; wood 0.13 0.05 d6; bell 0.2 0.25 a6"},
    {"event/eventhalloween2023/event_halloween2023_candy2", "bell 0 0.2 a5; bell 0.1 0.2 c6; bell 0.2 0.2 e6; bell 0.3 0.6 a6; triangle 0.3 0.5 a4"},
    {"event/eventhalloween2023/event_halloween2023_candy_bat", "sine 0 0.06 2200 1.4; sine 0.09 0.08 2500 1.3"},
    {"event/eventhalloween2023/event_halloween2023_candy_goldbat", "sine 0 0.06 2600 1.4; sine 0.09 0.08 2900 1.3; bell 0.18 0.3 e7"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_mirror", .like = "pet/mirror"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_bandagegirl", .like = "character/bandagegirl"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_francatstein", .like = "character/francatstein"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_babyghost", .like = "character/babyghost"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_halloweenscarecrow", .like = "character/halloweenscarecrow"},
    {.name = "event/eventhalloween2023/event_halloween2023_candy_gothloli", .like = "character/gothloli"},
    {"event_halloween2023_get1", "bell 0 0.2 e6"},
    {"event_halloween2023_get2", "bell 0 0.12 e6; bell 0.06 0.2 a6"},
    {"event_halloween2023_get3", "bell 0 0.12 e6; bell 0.06 0.12 a6; bell 0.12 0.3 c7"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
