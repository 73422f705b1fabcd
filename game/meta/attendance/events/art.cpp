/*
 * Describes the pictures and sounds of three events as constant tables. A picture row takes its
 * content from a recipe string, a landscape function, a paint function, another picture's name, or
 * a function that answers for a whole family of names. Recipes may use other rows by name, and
 * strings such as the cabinet and the fist serve several rows, so one edit can change several
 * pictures. The two spans at the end carry the tables out of the unnamed namespace.
 */
#include "game/meta/attendance/events/art.h"

namespace attendance_events {
namespace {

// clang-format off
art::Landscape weddingGarden()
{
    using namespace art::shape;
    // The row event_wedding takes this as its backdrop and adds the arch and the couple with its
    // own recipe, so scenery and foreground can be changed apart.
    return {.sky = {0xffe8f0, 0xc8e4fc, 0x8cc8f4},
            .ground = {{cloud, 60, 76, 22, 0xffffff, 0xdcecff, 20}, {hills, 0, 20, 20, 0x8cc8a0, 0x8cc8a0, 90},
                       {chapel, 36, 18, 52, 0xfff4e8, 0xe87890, 20}, {tree, 184, 18, 48, 0xf8a8c8, 0x8c6450, 10},
                       {meadow, 0, 20, 0, 0x78c060, 0xffffff, 0}, {flower, 10, 6, 8, 0xff88a8, 0xffe060, 0, 26}}};
}

art::Landscape starryNight()
{
    using namespace art::shape;
    // A landscape function gets no frame number, so this sky is the same in both frames of
    // star_slot_night. What changes there are the recipe parts marked @1 and @2.
    return {.sky = {0x8858b8, 0x48348c, 0x201850},
            .ground = {{crescent, 26, 112, 13, 0xffe9a8, 0xffffff, 0}, {comet, 160, 118, 14, 0xfff3c4, 0x9cc8ff, 10},
                       {hills, 0, 16, 18, 0x38306c, 0x38306c, 40}, {meadow, 0, 14, 0, 0x2c2858, 0x8878d8, 0}},
            .strewn = {{stars, 0.25f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The shore height is a template argument because a row stores a function that takes none;
// beach<42> and beach<104> are two such functions.
template <int shore> art::Landscape beach()
{
    using namespace art::shape;
    // Cloud, sea, sand, palm and parasol are all placed from shore, so one number moves the whole
    // scene. With 42 the sand lies at 42, the sea at 66 and the palm at 30; with 104 they lie at
    // 104, 128 and 92.
    return {.sky = {0xe0f8ff, 0x98dcfc, 0x58b4f0},
            .ground = {{cloud, 100, 2 * shore, 24, 0xffffff, 0xdcecff, 10}, {sea, 0, shore + 24, 3, 0x38a8e0, 0xffffff, 10},
                       {sand, 0, shore, 4, 0xf8dc9c, 0xe8c078, 0}, {palm, 18, shore - 12, 58, 0x48a858, 0xa07048, 0},
                       {parasol, 178, shore - 14, 40, 0xf05c5c, 0xffffff, 0}}};
}

// --- The star slot. Its window is a hole, behind which the reel turns.

constexpr std::string_view cabinet =
    "l 76 20 86 20 9 steel; l 87 20 87 -34 5 silver; e 87 -40 9 9 red; *;"
    "b -68 -88 136 178 purple; &R -68 64 136 2 purple=; b -76 88 152 14 navy; b -74 -94 148 12 gold;"
    "|s 44 -101 11 yellow; s 0 -100 27 yellow; f 0 -99 6 happy;"
    "b -48 -46 96 92 gold; R -43 -41 86 82 ink; R -42 -40 84 80 clear; |p red 36 0 52 -9 52 9;"
    "b -32 70 64 14 navy; R -28 72 56 5 ink; i -12 76 icon_coin; i 10 77 icon_gem";

// Lamps around the window: they run while the reel spins, and blink together once it is stopped.
Image paintLamps(int frame, bool blinks)
{
    // The lamps are placed around the middle of the image, (70, 70). At a distance of 57 their
    // centres fall on 13 and 127, which leaves room for the bulbs inside the 140 pixels.
    Image image(140, 140);
    const auto lamp = [&](int x, int y, int index) {
        // Running: frame 0 lights lamps 0 and 3 of a side, frame 1 lights 1 and 4, frame 2 lights
        // 2 and 5, so the light moves on by one lamp a frame. Blinking: all are lit in frame 0 and
        // none in frame 1. The rows that use this must therefore have 3 and 2 frames.
        const bool isLit = blinks ? frame == 0 : index % 3 == frame;
        const Image bulb = art::pictureOf({.recipe = "e 0 0 3 3 a; *", .colors = isLit ? "yellow" : "brown"}).image;
        // Half the bulb's own size is taken off, so that its middle and not its corner lands on
        // the spot.
        image.draw(bulb, 70 + x - bulb.width() / 2, 70 + y - bulb.height() / 2);
    };
    // One pass sets one lamp on each of the four sides, going round in one direction. Six lamps to
    // a side is a multiple of the three frames, so the pattern runs on across the corners without
    // a jump.
    for (int index = 0; index < 6; ++index) {
        // This gives -57, -38, -19, 0, 19 and 38. It stops short of 57 because that corner is lamp
        // 0 of the next side; a seventh step would draw the corners twice, with different lamps
        // lit.
        const int along = index * 19 - 57;
        lamp(along, -57, index);
        lamp(57, along, index);
        lamp(-along, 57, index);
        lamp(-57, -along, index);
    }
    return image;
}

// --- The melons

constexpr std::string_view wholeMelon =
    "l 0 -26 4 -31 3 forest; e 0 2 31 29 a; &L 0 -28 0 32 5 b;"
    "|&L 5 -27 14 -12 4 b; |&L 14 -12 16 6 5 b; |&L 16 6 10 30 4 b;"
    "|&L 14 -24 26 -8 3 b; |&L 26 -8 28 8 4 b; |&L 28 8 20 26 3 b; *;";
// Indexed by the number of cracks, 0 to 2. Each entry is appended straight to wholeMelon, which
// has to end in a semicolon for the two to stay separate steps.
constexpr std::string_view melonMoods[] = {
    "E 0 6 15 10 a+; f 0 4 7 cute",
    "E 0 6 15 10 a+; f 0 4 7 wide; L -4 -26 -9 -18 2 ink; L -9 -18 -3 -13 2 ink; L -3 -13 -7 -7 1 ink; L -9 -18 -17 -16 1 ink",
    "E 0 6 15 10 a+; f 0 4 7 beaten; P ink -14 -25 -4 -27 12 -26 14 -16 6 -17 1 -6 -5 -14 -14 -12;"
    "P red -12 -24 -4 -26 11 -25 12 -18 5 -19 1 -9 -4 -16 -12 -14; R -5 -22 1 2 ink; R 2 -18 1 2 ink; R 6 -23 1 2 ink;"
    "L 14 -16 22 -8 2 ink; L 22 -8 20 2 1 ink; L -14 -12 -22 -2 2 ink; L -22 -2 -19 9 1 ink"};

// A name ends in the kind of melon, and in its cracks if it has any: "…_2", "…_2_3".
bool melonPicture(std::string_view name, Picture& result)
{
    // Indexed by the kind of melon. The two colours stand for a and b in the recipe, so all kinds
    // share one drawing.
    constexpr std::string_view rinds[] = {"green,forest", "sky,navy", "gold,orange"};
    // Cutting more than a string_view holds is undefined, so the name must be at least as long as
    // this prefix, which is also the name of the family's row.
    name.remove_prefix(std::string_view("ui_event_image_egg_level_").size());
    if (name.size() != 1 && name.size() != 3) return false;
    // "2_3" gives kind 1 and cracks 2: the sky and navy rind with the last mood. A plain "2" has
    // cracks 0, and so would "2_1".
    const int kind = name.front() - '1', cracks = name.size() == 3 ? name.back() - '1' : 0;
    // Both numbers index arrays of three, so other characters are turned away here, before result
    // is touched. A '0', for instance, would give -1.
    if (kind < 0 || kind > 2 || cracks < 0 || cracks > 2) return false;
    const std::string recipe = std::string(wholeMelon).append(melonMoods[cracks]);
    result = art::pictureOf({.recipe = recipe, .colors = rinds[kind], .size = {66, 66}});
    return true;
}

// Shared by the small icon and the full-sized event_fist, which event_fist_use in turn moves up
// and down over its four frames.
constexpr std::string_view fist =
    "b -8 -20 16 10 red; &R -8 -15 16 2 white; o 0 -2 13 11 peach; |l 3 2 3 9 6 peach; |l 9 1 9 7 6 peach; l -13 -5 -5 -1 6 peach";

// Parts marked @n belong to frame n, so the highest mark has to agree with .frames. Steps are
// painted in order, and clear cuts a hole in what is there: the slice loses half its disc before
// the seeds are added. The cabinet's hole is 84 by 80 and the reel 88 by 84, so the reel reaches 2
// beyond it on every side. Zoom and size go together: 200 by 260 at 0.52 is 104 by 135.2, hence
// 104 by 136. Several names in one row, parted by spaces, share a picture.
constexpr ArtRow pictureRows[] = {
    {.name = "event_bride", .person = "as=newbride"},
    {.name = "event_wedding", .landscape = weddingGarden,
     .recipe = "a 20 2 30 270 450 5 white; l -10 2 -10 36 5 white; l 50 2 50 36 5 white; e -9 -4 4 4 pink; e -2 -19 4 4 red;"
               "e 20 -28 5 5 pink; e 42 -19 4 4 red; e 49 -4 4 4 pink; i 20 18 event_bride; h 4 -8 3 red; h 37 -4 4 pink",
     .size = {202, 94}, .corners = 5},
    {.name = "ui_event_complete",
     .recipe = "|p red 2 8 13 6 17 21 11 18 7 22; e 0 -2 16 16 gold; E 0 -2 12 12 green; L -6 -2 -2 3 4 white; L -2 3 6 -7 4 white"},
    {.name = "ui_event_icon_total", .recipe = "b -18 7 18 10 orange; b -9 -3 18 10 orange; b 0 -13 18 10 orange; t -10 -10 5"},
    {.name = "ui_event_icon_turn", .recipe = "a 2 0 11 0 180 6 sky; l 2 11 -8 11 6 sky; l 2 -11 -4 -11 6 sky; p sky -17 -11 -4 -20 -4 -2"},
    {.name = "ui_event_icon_bigcoin", .recipe = "e 0 0 16 16 gold; A 0 0 12 0 360 1 gold-; s 0 1 8 yellow; *"},
    {.name = "ui_event_icon_goldpig",
     .recipe = "|p gold 6 -10 16 -17 15 -4; o 0 0 17 14 gold; *; f 0 -3 8 happy; e 0 5 7 5 orange; |R 2 4 1 3 ink"},
    {.name = "ui_event_icon_dog",
     .recipe = "o 0 0 14 13 khaki; |e 14 -1 5 10 brown; E 0 6 8 6 cream; f 0 -2 6 cute; E 0 2 2.4 1.6 ink"},
    {.name = "ui_event_icon_bonus", .recipe = "b -16 -16 32 32 magenta; *; s 0 1 12 yellow"},
    {.name = "ui_event_icon_gemduck",
     .recipe = "p pink 10 4 20 -4 17 10; o 3 8 15 9 pink; e -5 -7 10 10 pink; *; e -16 -4 6 3 orange; E -8 -9 1.5 2 ink; e 6 8 7 4 magenta"},
    {.name = "ui_event_icon_slot", .recipe = cabinet, .zoom = 0.2f},

    {.name = "star", .as = art::StairItem, .recipe = "s 0 0 13 yellow; f 0 1 4 cute"},
    {.name = "star_slot_cabinet", .recipe = cabinet, .size = {200, 260}},
    {.name = "star_slot_reel", .recipe = "R -44 -42 88 84 silver; R -44 -32 88 64 cream; R -44 -22 88 44 white", .outline = false},
    {.name = "star_slot_small", .recipe = cabinet, .zoom = 0.52f, .size = {104, 136}},
    {.name = "star_slot_night", .landscape = starryNight,
     .recipe = "R -23 -14 46 44 cream; i 0 8 star_slot_small; s 0 9 15 yellow; f 0 10 4 cute; i -66 54 heap_coin2_small;"
               "i 68 54 heap_gem2_small; @1 t -52 -20 6; @1 t 60 -36 3; @2 t -56 -36 3; @2 t 66 -6 6",
     .size = {190, 142}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_slot_lemp_on", .paint = [](int frame) { return paintLamps(frame, false); }, .outline = false,
     .frames = 3, .seconds = 0.3f},
    {.name = "ui_slot_lemp_end", .paint = [](int frame) { return paintLamps(frame, true); }, .outline = false,
     .frames = 2, .seconds = 0.3f},
    {.name = "ui_slot_icon_coin", .from = "heap_coin1_small"},
    {.name = "ui_slot_icon_coin2", .from = "heap_coin2_small"},
    {.name = "ui_slot_icon_coin3", .from = "heap_coin3_small"},
    {.name = "ui_slot_icon_gem", .from = "heap_gem1_small"},
    {.name = "ui_slot_icon_gem2", .from = "heap_gem2_small"},
    {.name = "ui_slot_icon_gem3", .from = "heap_gem3_small"},
    {.name = "ui_slot_icon_crystal", .from = "heap_crystal1_small"},
    {.name = "ui_slot_icon_crystal2", .from = "heap_crystal2_small"},
    {.name = "ui_slot_icon_crystal3", .from = "heap_crystal3_small"},
    {.name = "ui_slot_icon_coindouble", .from = "ui_popup_coindouble"},
    {.name = "ui_slot_icon_petexp ui_slot_icon_petexp2 ui_slot_icon_petexp3 ui_slot_icon_petexp4",
     .recipe = "e 0 6 11 9 orange; *; |e 5 -9 4 5 orange; |e 13 -2 4 5 orange; t 17 -13 4"},

    {.name = "ui_event_image_egg_level_", .family = melonPicture, .examples = "1 1_2 1_3 2 2_2 2_3 3 3_2 3_3"},
    {.name = "event_melon_beach", .landscape = beach<42>,
     .recipe = "p sky -40 34 40 34 54 56 -54 56; &R -60 39 120 3 white; &R -60 48 120 3 white", .size = {202, 122}, .corners = 5},
    {.name = "event_melon_mat", .landscape = beach<104>,
     .recipe = "p sky -70 72 70 72 92 110 -92 110; &R -99 79 198 4 white; &R -99 90 198 4 white; &R -99 101 198 4 white",
     .size = {202, 228}, .corners = 5},
    {.name = "icon_event_fist", .recipe = fist, .zoom = 0.6f},
    {.name = "event_fist", .recipe = fist},
    {.name = "event_fist_use", .recipe = "@1 i 0 -16 event_fist; @2 i 0 2 event_fist; @3 i 0 4 event_fist; @4 i 0 -8 event_fist",
     .size = {40, 76}, .outline = false, .frames = 4, .seconds = 0.2f, .repeat = art::Once, .units = 6},
    {.name = "event_melon_hit",
     .recipe = "@1 t 0 0 12; @2 |s 18 -8 5 yellow; @2 |e 12 -16 2 2 red; @3 |s 28 -12 4 yellow; @3 |e 20 -22 2 2 red; @4 |t 34 -8 3",
     .size = {80, 56}, .frames = 4, .seconds = 0.28f, .repeat = art::Once, .units = 6},
    {.name = "event_melon_slice", .recipe = "e 0 -4 14 13 green; E 0 -4 12 11 white; E 0 -4 11 10 red; R -16 -20 32 16 clear; |R 5 -1 1 2 ink; R 0 2 1 2 ink"},
    {.name = "event_melon_open",
     .recipe = "@1 t 0 0 14; @2 t 0 0 34; @3 E 0 0 33 32 white; @4 |i 14 -8 event_melon_slice; @4 |i 12 16 event_melon_slice; @4 t 0 0 22;"
               "@5 |i 26 -22 event_melon_slice; @5 |i 24 18 event_melon_slice; @5 |e 12 -32 3 3 red; @5 t 0 0 14;"
               "@6 |i 34 -26 event_melon_slice; @6 |i 32 22 event_melon_slice; @6 |e 18 -42 2 2 red; @6 t 0 0 8;"
               "@7 |i 38 -14 event_melon_slice; @7 |i 36 28 event_melon_slice; @7 |t 22 -40 4",
     .size = {108, 96}, .frames = 7, .seconds = 0.9f, .repeat = art::Once, .events = {{2, 1}}, .units = 6},
};

// Sounds are known by these strings, so a misspelt name is not caught by the compiler. Semicolons
// part the notes of one sound.
constexpr SoundRow soundRows[] = {
    {"sound_star_get", "bell 0 0.12 a6; bell 0.07 0.3 e7"},
    {"sound_star_slot_stop", "wood 0 0.08 220; bell 0.08 0.15 c6; bell 0.16 0.15 e6; bell 0.24 0.5 a6"},
    {"sound_event_melon_hit", "wood 0 0.14 150 0.6; noise 0 0.05 700 0.5 0.5"},
    {"sound_event_melon_open", "wood 0.2 0.2 110 0.5; noise 0.25 0.3 1200 0.3; bell 0.45 0.2 e6; bell 0.55 0.5 a6"},
};
// clang-format on

}

// The spans only point at the tables, which is sound because those are constants that live as long
// as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
