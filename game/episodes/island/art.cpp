/*
 * Holds the island's pictures and sounds as constant data: landscapes, drawing recipes and sound
 * scores, gathered in two tables and offered through the spans at the end. The wave is the
 * exception, as a function paints it. Parts are shared: several rows can use one recipe, and rows
 * take other pictures by name, through .from, .film or an i step in a recipe, so a change to a
 * part shows in the pictures built on it. Names matter as much as drawings, because screens ask
 * for pictures by name and put some of these names together from a level number.
 */
#include "game/episodes/island/art.h"

#include <cmath>

namespace island {
namespace {

// clang-format off

// --- Places

namespace views {
using namespace art::shape;

// Painted at 320 by 540 for ui_island_bg. Heights grow upwards: the bushes are at 0 and 34, the
// sand at 290, the sea at 352 and the clouds between 378 and 492. The list runs from far things to
// near ones, with the ship at 349 named before the sea, so a new entry belongs where its distance
// puts it.
art::Landscape beach()
{
    return {.sky = {0xf8e4b0, 0xf8e4b0, 0xf8e4b0, 0xfff4d0, 0xa8e8f8, 0x68c0f4, 0x48a0ec},
            .ground = {{sun, 228, 412, 15, 0xfff0a0, 0xffffff, 0}, {cloud, 96, 404, 26, 0xffffff, 0xffffff, 10},
                       {cloud, 276, 378, 18, 0xffffff, 0xffffff, 40}, {cloud, 170, 492, 30, 0xffffff, 0xffffff, 10},
                       {volcano, 152, 346, 30, 0x78a890, 0xf0e0d0, 110}, {ship, 194, 349, 12, 0x986848, 0xf8f0e0, 90},
                       {sea, 0, 352, 60, 0x38b0dc, 0xffffff, 0}, {sand, 0, 290, 0, 0xf8e0a0, 0xe0b878, 0},
                       {rock, 20, 232, 16, 0xb8b0a8, 0xffffff, 0, 276}, {bush, 4, 34, 34, 0x48a058, 0xf8b090, 0, 52},
                       {bush, 30, 0, 40, 0x388850, 0xf87890, 0, 52}}};
}

// Made for ui_island_result at 180 by 100, so its heights are on a smaller scale than the beach's:
// cloud at 80, sea at 52, sand at 28. Numbers cannot be copied from one view to the other without
// scaling them.
art::Landscape cove()
{
    return {.sky = {0xfff0c0, 0x98e0f8, 0x58b8f0},
            .ground = {{cloud, 70, 80, 16, 0xffffff, 0xffffff, 10}, {sea, 0, 52, 14, 0x40b8e0, 0xffffff, 10},
                       {sand, 0, 28, 0, 0xf8e0a0, 0xe0b878, 0}, {palm, 10, 22, 66, 0x58b85c, 0xb88c68, 0}}};
}

// Has no sand, only sea below the clouds. ui_island_storm lays a yellow shape from its own recipe
// over this view, and the story popup puts the drifting raft 130 below the centre of the picture.
art::Landscape storm()
{
    return {.sky = {0x8898b8, 0x586890, 0x343858},
            .ground = {{cloud, 30, 84, 26, 0x484c70, 0x686c90, 0}, {cloud, 150, 88, 28, 0x484c70, 0x686c90, 0},
                       {palm, 158, 42, 26, 0x406860, 0x585060, 60}, {sea, 0, 44, 40, 0x3070a8, 0xffffff, 0}}};
}

// Made for ui_island_kitchen at 192 by 110. The large palm at 20 and the crate at 152 keep to the
// sides, away from the middle.
art::Landscape jungle()
{
    return {.sky = {0xe8f8b8, 0x98dc98, 0x48a080},
            .ground = {{palm, 0, 20, 60, 0x58a878, 0x88a078, 90, 44}, {bush, 0, 20, 22, 0x48a058, 0xf8b090, 20, 34},
                       {sand, 0, 22, 0, 0xf0d898, 0xd8b070, 0}, {palm, 20, 10, 84, 0x58b85c, 0xb88c68, 0},
                       {crate, 152, 8, 22, 0xb88858, 0x805838, 0}}};
}
}

// Pieces marked @1 or @2 belong to one of the two frames of ui_island_palm, unmarked ones to both.
// Three leaves come as such pairs a few units apart, one tip being at -24 -76 and then at -25 -79,
// so the crown stirs while the trunk stays still. The three trunk pieces each begin where the last
// one ended, and the leaves start at the top near 24 -94, so moving one means moving the rest.
constexpr std::string_view palmTree =
    "l 0 0 4 -30 11 wood; l 4 -30 12 -60 10 wood; l 12 -60 24 -90 8 wood;"
    "L -3 -10 6 -8 1 wood=; L -1 -24 8 -21 1 wood=; L 3 -40 11 -36 1 wood=; L 7 -54 15 -50 1 wood=; L 13 -70 20 -66 1 wood=;"
    "p forest 24 -94 2 -112 -22 -104 0 -102; p forest 24 -94 50 -114 74 -104 50 -103;"
    "@1 p green 24 -94 -2 -100 -24 -76 2 -88; @2 p green 24 -94 -2 -101 -25 -79 2 -89;"
    "@1 p green 24 -94 52 -100 74 -74 48 -87; @2 p green 24 -94 52 -99 72 -71 48 -86;"
    "@1 p green 24 -92 20 -112 34 -128 32 -108; @2 p green 24 -92 21 -112 37 -127 33 -108;"
    "e 19 -86 5 5 brown; e 29 -85 5 5 brown; p lime 24 -96 42 -88 46 -64 34 -82; p lime 24 -96 8 -88 2 -66 15 -82";

// Two more pictures rest on this one: ui_island_moored takes the finished raft and bobs it, and
// ui_island_adrift sets a tired salesman on it at 14 -3. If the deck moves, his place has to
// follow. The still and the moored raft have the same pivot and must keep it to stand alike at one
// position.
constexpr std::string_view raft =
    "l -26 4 24 0 7 wood; l -28 -2 22 -6 7 wood; l -24 -8 20 -12 7 wood; L -16 -12 -18 7 2 khaki; L 12 -15 14 4 2 khaki;"
    "l -4 -8 -12 -46 3 brown; p white -11 -44 12 -38 6 -32 12 -26 2 -24 -7 -22; &P red -3 -42 2 -41 3 -28 -1 -25 -4 -28";

// --- The shelter, standing on 0, 0

constexpr std::string_view sticks =
    "e 0 -2 38 6 khaki; l -26 0 4 -46 4 wood; l 26 0 -4 -46 4 wood; l -2 -40 40 -4 3 brown; R -4 -42 8 4 khaki;"
    "p green -2 -38 -20 -30 -30 -8 -14 -20; p lime -14 -2 0 -8 18 -3 2 2";

// Becomes ui_island_shelter2. The six shelters share the feet pivot, so exchanging one picture for
// another keeps the ground line in place.
constexpr std::string_view leafTent =
    "e 0 -2 52 7 khaki; |l 40 0 -7 -68 4 wood; p forest 0 -58 46 0 -46 0; P ink 0 -36 17 0 -17 0;"
    "|p green 0 -58 18 -44 24 -26 8 -36; |p green 14 -38 32 -26 38 -10 20 -18; |p lime 24 -20 42 -12 50 1 28 -2; R -4 -61 8 4 khaki";

// Used at two sizes, zoom 1.3 in the hut and 0.75 in the loft. The wall goes from -38 to 38 and
// from -42 up to 0, so it is centred and 42 high. The offsets in island_hut and island_loft, 28
// and 16, are about half that height after zooming (27.3 and 15.75), so a higher wall needs new
// offsets in both.
constexpr std::string_view walls =
    "r -38 -42 76 42 wood; |&R 10 -42 1 42 wood=; |&R 19 -42 1 42 wood=; |&R 28 -42 1 42 wood=;"
    "b -10 -30 20 30 black; |p red 10 -31 1 -31 10 -12; |b 19 -28 12 11 gold; |R 24 -28 1 11 wood=";
// The eaves reach from -54 to 54, which is 16 beyond the walls on each side. This fit holds as
// long as walls and thatch have the same zoom within a building. The offsets follow the zoom as
// well: 78 in the hut times 0.75 / 1.3 gives the 45 of the loft.
constexpr std::string_view thatch =
    "p khaki 0 -38 30 -20 54 2 40 -1 32 3 20 -1 10 3 0 -1 -10 3 -20 -1 -32 3 -40 -1 -54 2 -30 -20;"
    "|&L 4 -30 18 -4 1 khaki-; |&L 14 -26 36 -4 1 khaki-; &L 0 -28 0 -4 1 khaki-; |p green 0 -38 12 -44 18 -34 8 -36";
// Raises the hut off the ground: ui_island_shelter3 has it at -54 and ui_island_shelter4 at -86,
// 32 higher. That is close to the top of the deck, 26 times the zoom of 1.3, or about 34. A change
// in the height of the deck therefore has to be repeated in the rows that stand on it.
constexpr std::string_view stilts =
    "|l 40 0 40 -22 5 brown; |l 20 0 20 -22 4 brown; |l 40 -4 20 -20 2 wood; b -54 -26 108 6 wood;"
    "|l 7 2 7 -22 2.4 khaki; L -7 -4 7 -4 2 khaki; L -7 -11 7 -11 2 khaki; L -7 -18 7 -18 2 khaki;"
    "|l 52 -26 52 -40 2.4 brown; |l 52 -37 38 -37 2 khaki";

// --- Fires

constexpr std::string_view flames =
    "@1 p lava -9 0 -10 -10 -4 -14 0 -26 5 -13 10 -9 9 0; @2 p lava -9 0 -11 -12 -5 -11 3 -24 6 -14 10 -12 9 0;"
    "@3 p lava -9 0 -9 -9 -4 -23 1 -15 7 -19 10 -8 9 0; @13 P yellow -5 0 -4 -7 0 -14 5 -6 5 0; @2 P yellow -5 0 -5 -6 1 -11 4 -7 5 0;"
    "@1 R 5 -28 1 2 gold; @2 R -5 -26 1 2 gold; @3 R 2 -30 1 2 gold; l -12 3 12 -1 4 brown; l -12 -1 12 3 4 wood;";

// --- Things

constexpr std::string_view roast = "l 4 -4 11 -11 4 cream; e 13 -10 3 3 cream; e 10 -13 3 3 cream; e -2 2 10 9 lava; &E -4 6 9 5 brown; *";
// Drawn in three places, like the roast above: on the stairs at zoom 1.1, as an icon at 0.65 and
// as the large bobbing picture.
constexpr std::string_view twig = "l 0 0 -3 -10 3 wood; l -11 10 10 -9 5 wood; E -11 10 1.5 1.5 khaki; p green -3 -9 -10 -11 -8 -16 -2 -14;"
                                  "p lime 5 -2 12 -2 14 4 7 3";
// Serves a stair row and an icon row; unlike meat and branch, the fruits have no large picture.
// Their boiling rows use the boiling recipe instead, with a colour that matches the fruit.
constexpr std::string_view berries = "p green 0 -7 3 -13 10 -11 5 -6; |e 5 -2 5.5 5.5 blue; e 0 5 6 6 blue; *";
constexpr std::string_view apple = "l 0 -7 1 -12 2 brown; p green 1 -9 5 -14 11 -11 6 -7; |e 3 1 7.5 9 red; e 0 1 8 8 red; *";
// Taller than the red fruit, from -16 to 12 against -14 to 10, so its icon has zoom 0.7 instead of
// 0.75. The two icons come out at about 20 and 18 high.
constexpr std::string_view pineapple = "|p green 0 -5 8 -13 4 -4; p lime -3 -5 0 -16 3 -5; o 0 3 7.5 9 yellow; |&L -6 -3 7 9 1 gold-; |&L -7 4 1 12 1 gold-; *";
constexpr std::string_view melon = "l 0 -8 3 -12 2 brown; e 0 1 10 10 lime; &R -1 -9 2 20 forest; |&A 0 1 7 30 150 2 forest; *";

// Hungry, content, and with a garland.
constexpr std::string_view seaElephant =
    "e 18 -11 3 6 brown; e 22 -7 4.5 2.6 brown; e 5 -7 15 8 wood; E 9 -11 1.6 1 brown; E 14 -8 1.4 1 brown; e -15 -2 5 2.4 brown;"
    "e -6 -15 12 16 wood; &E -8 -4 7 7 khaki; l 0 -7 5 -2 5 brown;"
    "@1 L -16 -22 -13 -24 1.2 ink; @1 L -5 -24 -1 -22 1.2 ink; @1 R -3 -21 2 4 sky;"
    "@2 E -14 -23 1.6 2.4 ink; @2 E -3 -23 1.8 2.4 ink; @2 R -15 -25 1 2 white; @2 R -4 -25 1 2 white;"
    "@3 A -14 -22 2 270 450 1.2 ink; @3 A -3 -22 2.2 270 450 1.2 ink; @23 E 1 -19 2 1.2 pink;"
    "E -9 -16 7.5 3.4 cream; R -5 -17 1 1 brown; R -4 -15 1 1 brown; l -10 -21 -14 -15 5 khaki;"
    "@3 E -14 -9 2 2 pink; @3 E -10 -8 2 2 yellow; @3 E -6 -8 2 2 pink; @3 E -2 -9 2 2 white; @3 E 2 -11 2 2 pink; @3 s 3 -28 4.5 red";

// Fruits drop into the pot, which boils over in their colour.
constexpr std::string_view boiling =
    "@1 e -14 -44 6 6 a; @2 e -8 -28 6 6 a; @2 e 14 -44 6 6 a; @3 e 8 -26 6 6 a; @3 |e 12 -14 3 4 a;"
    "@456789 E 0 -8 21 4 a; @46 e -10 -13 5 5 a; @46 e 9 -16 6 6 a; @57 e -4 -18 7 7 a; @57 e 14 -12 4 4 a;"
    "@8 |e 13 -20 10 9 white; @8 e 0 -28 12 11 white; @9 |e 26 -26 7 6 white; @9 s 0 -32 14 yellow; @9 |t 20 -42 6";

// One recipe serves the four fruits: where other recipes name a colour, boiling writes a, and the
// row's .colors supplies it, such as lime for the green fruit. The frame count of 9 has to agree
// with the highest frame mark in the recipe, which is @9. The function is constexpr because its
// result goes into the constexpr table below.
constexpr ArtRow boilingRow(std::string_view name, std::string_view color)
{
    // Plays once, as a boil ends with its result and must not start over.
    return {.name = name, .recipe = boiling, .colors = color, .size = {90, 104}, .frames = 9, .seconds = 1.3f, .repeat = art::Once};
}

// Gives the six things on the stairs the same zoom and offset, so these are tuned here and not row
// by row.
constexpr ArtRow stairRow(std::string_view name, std::string_view recipe)
{
    return {.name = name, .as = art::StairItem, .recipe = recipe, .zoom = 1.1f, .stairOffset = -0.4f};
}

// Figures on the beach are doubled.
constexpr ArtRow castawayRow(std::string_view name, std::string_view from, art::Motion motion, float seconds)
{
    // Takes its picture from another row and adds the motion: slow breathing over 1.6 seconds at
    // level 1, quicker breathing at 0.9 for level 2 and hopping at level 3. The name has to end in
    // the level, since _createAdriftObject joins event_island_, the castaway's name and the level
    // to find it.
    return {.name = name, .from = from, .motion = motion, .seconds = seconds, .pivot = art::feet, .units = 6};
}
// clang-format on

// Foam runs up the sand and back.
Image paintWave(int frame)
{
    // As wide as ui_island_bg, so the strip spans the whole beach.
    constexpr int width = 320, height = 24;
    // A step of 0.785 is about an eighth of a full turn (6.28 / 8), and event_island_wave has 8
    // frames, so the last frame leads back to the first without a jump. Another number of frames
    // needs another step.
    const float turn = static_cast<float>(frame) * 0.785f;
    Image image(width, height);
    for (int x = 0; x < width; ++x) {
        const auto along = static_cast<float>(x);
        // Three waves are added around row 15: one moves the whole edge by up to 3, one of 2
        // travels along it with the frames, and one of 1 stands still. The sum stays between 9 and
        // 21, so the lowest line painted, edge + 1, is at most 22 and fits the height of 24. At x
        // 0, frame 0 gives 15, and frame 1 gives 15 + 2.1 + 1.4 = 18.5, cut to 18. Larger swings
        // need a taller image.
        const int edge =
            static_cast<int>(15 + 3 * std::sin(turn) + 2 * std::sin(along / 11 + turn) + std::sin(along / 4));
        // With an edge of 15 the water fills rows 6 to 14 and the foam rows 13 to 15. They overlap
        // by two rows, so the foam has to be drawn after the water.
        image.fillRect(x, 6, 1, edge - 6, rgb(0x70d4e4));
        image.fillRect(x, edge - 2, 1, 3, rgb(0xffffff));
        // A single sand-coloured row just past the foam, row 16 for an edge of 15.
        image.set(x, edge + 1, rgb(0xe0c488));
    }
    return image;
}

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_island_bg", .landscape = views::beach, .size = {320, 540}, .outline = false},
    {.name = "event_island_wave", .paint = paintWave, .outline = false, .frames = 8, .seconds = 2.8f},
    {.name = "event_island_gulls",
     .recipe = "@1 |L 0 0 6 -4 1.4 white; @2 |L 0 0 6 1 1.4 white; @2 L -24 10 -19 7 1.2 white; @2 L -24 10 -29 7 1.2 white;"
               "@1 L -24 10 -19 11 1.2 white; @1 L -24 10 -29 11 1.2 white", .outline = false, .frames = 2, .seconds = 0.7f},
    {.name = "ui_island_palm", .recipe = palmTree, .frames = 2, .seconds = 1.4f, .pivot = {0.26f, 0}},
    {.name = "ui_island_raft", .recipe = raft, .pivot = {0.5f, 0.2f}},
    {.name = "ui_island_moored", .from = "ui_island_raft", .motion = art::Bob, .seconds = 2.8f, .pivot = {0.5f, 0.2f}},
    {.name = "ui_island_crab",
     .recipe = "|l 4 2 9 5 1.6 crimson; |l 3 -3 3 -7 1.6 red; @1 |e 10 -5 3 3.4 red; @2 |e 10 -2 3 3.4 red; o 0 0 7 4.5 red; *;"
               "|E 3 -7 1.8 1.8 white; |R 2 -8 1 2 ink; L -1 1 1 1 1 ink", .frames = 2, .seconds = 0.8f},
    {.name = "ui_island_result", .landscape = views::cove, .size = {180, 100}, .corners = 5},
    {.name = "ui_island_kitchen", .landscape = views::jungle, .size = {192, 110}, .corners = 5},
    {.name = "ui_island_storm", .landscape = views::storm, .recipe = "P yellow+ -52 -34 -62 -14 -55 -15 -62 4 -46 -20 -53 -19 -45 -34",
     .size = {180, 100}, .corners = 5},
    {.name = "ui_island_adrift", .recipe = "i 0 0 ui_island_raft; i 14 -3 character_salesman_tired_1", .motion = art::Sway, .seconds = 1.6f,
     .pivot = art::feet},

    {.name = "island_flames", .recipe = flames, .frames = 3},
    {.name = "event_island_brazier", .recipe = "@1 i 0 -12 island_flames_1; @2 i 0 -12 island_flames_2; @3 i 0 -12 island_flames_3",
     .frames = 3, .seconds = 0.45f, .pivot = art::feet},
    {.name = "event_island_brazier2",
     .recipe = "|e 12 -2 5 4 stone; @1 i 0 -14 island_flames_1; @2 i 0 -14 island_flames_2; @3 i 0 -14 island_flames_3;"
               "|e 17 2 5 4 stone; |e 9 5 5 4 stone; e 0 6 5 4 stone", .frames = 3, .seconds = 0.45f, .pivot = art::feet},
    {.name = "event_island_brazier3",
     .recipe = "|l 21 4 21 -34 3 brown; @1 i 0 0 event_island_brazier2_1; @2 i 0 0 event_island_brazier2_2; @3 i 0 0 event_island_brazier2_3;"
               "|l 21 18 21 -22 3 brown; l -26 -20 26 -20 2 wood; e 0 -20 12 7 lava; &E 0 -16 12 4 brown; *",
     .frames = 3, .seconds = 0.45f, .pivot = art::feet},

    {.name = "island_walls", .recipe = walls, .zoom = 1.3f},
    {.name = "island_thatch", .recipe = thatch, .zoom = 1.3f},
    {.name = "island_stilts", .recipe = stilts, .zoom = 1.3f},
    {.name = "island_hut", .recipe = "i 0 -28 island_walls; i 0 -78 island_thatch"},
    {.name = "island_loft_walls", .recipe = walls, .zoom = 0.75f},
    {.name = "island_loft_thatch", .recipe = thatch, .zoom = 0.75f},
    {.name = "island_loft", .recipe = "i 0 -16 island_loft_walls; i 0 -45 island_loft_thatch"},
    {.name = "ui_island_shelter1", .recipe = sticks, .zoom = 1.3f, .pivot = art::feet},
    {.name = "ui_island_shelter2", .recipe = leafTent, .zoom = 1.3f, .pivot = art::feet},
    {.name = "ui_island_shelter3", .recipe = "e 0 0 62 7 khaki; i 0 -54 island_hut", .pivot = art::feet},
    {.name = "ui_island_shelter4", .recipe = "i 0 -86 island_hut; i 0 -24 island_stilts", .pivot = art::feet},
    {.name = "ui_island_shelter5", .recipe = "|l 84 0 84 -34 4 brown; |l 62 0 62 -34 4 brown; |i 72 -62 island_loft; i 0 -86 island_hut;"
                                             "i 0 -24 island_stilts", .pivot = art::feet},
    {.name = "ui_island_shelter6",
     .recipe = "l 0 -160 0 -186 2.4 brown; p red 1 -186 24 -180 1 -172; i 0 -138 island_loft; i 0 -70 ui_island_shelter5;"
               "|L 0 -166 92 -92 1 ink; |p yellow 18 -151 27 -144 19 -139; |p pink 38 -135 47 -128 39 -123; |p sky 58 -119 67 -112 59 -107;"
               "|e 60 -72 4 5 orange; |E 60 -72 2 3 yellow+", .pivot = art::feet},

    // Castaways: faint, on their feet, and in high spirits
    {.name = "island_gladgirl", .person = "as=adriftgirl face=happy hands=cheer"},
    {.name = "island_gladboxer", .person = "as=adriftboxer face=happy hands=cheer"},
    {.name = "island_faintgirl", .person = "as=adriftgirl skin=pale face=sleepy tool=none tool2=none"},
    {.name = "island_faintboxer", .person = "as=adriftboxer size=slim skin=pale face=sleepy"},
    {.name = "island_seal", .recipe = seaElephant, .frames = 3},
    castawayRow("event_island_adriftgirl1", "island_faintgirl", art::Breathe, 1.6f),
    castawayRow("event_island_adriftgirl2", "character_adriftgirl_idle_1", art::Breathe, 0.9f),
    castawayRow("event_island_adriftgirl3", "island_gladgirl", art::Hop, 0.7f),
    castawayRow("event_island_adriftboxer1", "island_faintboxer", art::Breathe, 1.6f),
    castawayRow("event_island_adriftboxer2", "character_adriftboxer_idle_1", art::Breathe, 0.9f),
    castawayRow("event_island_adriftboxer3", "island_gladboxer", art::Hop, 0.7f),
    castawayRow("event_island_seaelephant1", "island_seal_1", art::Breathe, 1.6f),
    castawayRow("event_island_seaelephant2", "island_seal_2", art::Breathe, 0.9f),
    castawayRow("event_island_seaelephant3", "island_seal_3", art::Hop, 0.7f),
    {.name = "ui_island_mood1", .recipe = "e -7 20 2 2 white; e -4 15 3 3 white; o 0 0 16 13 white; i 0 0 ui_island_item_meat", .motion = art::Bob},
    {.name = "ui_island_mood2", .recipe = "e -7 20 2 2 white; e -4 15 3 3 white; o 0 0 20 13 white; i -6 0 ui_island_item_meat; i 7 0 ui_island_item_meat",
     .motion = art::Bob},
    {.name = "ui_island_mood3", .recipe = "h 0 0 8 red; *; h 14 8 4 pink", .motion = art::Pulse},
    {.name = "island_bone", .recipe = "l -6 1 6 -1 3 cream; e -7 -1 2 2 cream; e -7 3 2 2 cream; e 7 -3 2 2 cream; e 7 1 2 2 cream"},
    {.name = "ui_island_bones2", .recipe = "i 0 0 island_bone; i 6 4 island_bone"},
    {.name = "ui_island_bones3", .recipe = "i 2 -12 island_bone; i -3 -6 island_bone; i 7 -5 island_bone; i -5 1 island_bone; i 8 3 island_bone"},
    {.name = "event_island_adriftbox",
     .recipe = "b -14 -44 9 22 ice; b -12 -49 5 5 blue; b 3 -41 9 20 ice; b 5 -46 5 5 red; b -22 -28 44 28 wood; &R -22 -19 44 1 wood=;"
               "&R -22 -10 44 1 wood=; |r 17 -28 5 28 brown; p forest -22 -28 -8 -28 -12 -16 -16 -22 -20 -12; s 8 -12 5 pink",
     .motion = art::Sway, .pivot = art::feet},

    {.name = "event_island_eat", .recipe = "@1 |e 8 -2 2 2 lava; @2 |e 16 -8 2 2 lava; @2 |e 12 6 1.5 1.5 cream; @23 h 0 -22 5 red; @3 |e 22 0 1.5 1.5 lava",
     .size = {60, 60}, .frames = 3, .seconds = 0.3f, .repeat = art::Once},
    {.name = "event_island_complete event_island_shelter_effect",
     .recipe = "@1 s 0 0 22 white; @2 A 0 0 26 0 360 4 yellow+; @2 |s 22 -20 7 yellow; @3 A 0 0 42 0 360 2 yellow; @3 |s 34 -34 8 yellow;"
               "@3 |t 40 10 8; @4 |s 44 -42 6 yellow; @4 |t 50 6 9; @4 t 0 -50 9; @5 |t 50 -40 7; @5 |t 24 -52 5; @6 |t 54 -30 4",
     .size = {124, 124}, .frames = 6, .seconds = 0.9f, .repeat = art::Once},
    {.name = "event_island_shelter_craft",
     .recipe = "@1 t 0 0 9; @2 |e 9 2 5 4 cream; @2 |l 10 -10 14 -14 2 wood; @3 |e 16 0 3 3 cream; @3 |l 19 -12 23 -10 2 wood",
     .size = {56, 44}, .frames = 3, .seconds = 0.3f, .repeat = art::Once},
    {.name = "ui_island_arrival", .recipe = "e 0 0 48 48 gold; E 0 0 44 44 orange; E 0 0 36 36 orange+; |t 44 -36 7; |t 52 14 5"},
    {.name = "island_dust",
     .recipe = "@1 l 30 -16 50 -42 3 wood; @1 l 42 -46 56 -37 8 stone; @1 l -36 -10 -60 -22 4 brown; @2 l -28 -18 -46 -44 3 wood; @2 l -53 -39 -39 -48 8 stone; @2 l 38 -8 62 -24 4 brown;"
               "@1 |e 47 16 11 10 cream; @1 |e 38 -2 14 13 cream; @1 |e 22 -20 15 14 cream; @1 e 0 -28 14 13 cream; @1 |e 30 24 15 12 cream; @1 |e 15 -2 18 17 white; @1 e 0 20 21 17 white;"
               "@2 |e 45 4 12 11 cream; @2 |e 32 -14 13 13 cream; @2 |e 12 -26 16 14 cream; @2 |e 36 23 14 12 cream; @2 |e 22 4 16 15 white; @2 e 0 -6 19 17 white; @2 |e 12 23 17 14 white;"
               "@1 s -42 -34 7 yellow; @1 e 58 -4 5 2.4 green; @1 |e 62 28 4 4 cream; @2 s 42 -36 7 yellow; @2 e -60 -10 5 2.4 green; @2 |e 58 22 3 3 cream; @2 s -6 8 5 yellow",
     .zoom = 1.4f, .frames = 2},
    {.name = "event_island_shelter_upgrade",
     .film = "island_dust_1 island_dust_2 island_dust_1 island_dust_2 island_dust_1 island_dust_2 island_dust_1 island_dust_2",
     .seconds = 1.3f, .repeat = art::Once},

    // Meat, branches and fruits: on the stairs, as icons, and large
    stairRow("event_island_item_food", roast),
    stairRow("event_island_item_branch", twig),
    stairRow("event_island_item_bluefruit", berries),
    stairRow("event_island_item_redfruit", apple),
    stairRow("event_island_item_yellowfruit", pineapple),
    stairRow("event_island_item_greenfruit", melon),
    {.name = "ui_island_item_meat", .recipe = roast, .zoom = 0.65f},
    {.name = "ui_island_item_branch", .recipe = twig, .zoom = 0.65f},
    {.name = "ui_island_item_bluefruit", .recipe = berries, .zoom = 0.75f},
    {.name = "ui_island_item_redfruit", .recipe = apple, .zoom = 0.75f},
    {.name = "ui_island_item_yellowfruit", .recipe = pineapple, .zoom = 0.7f},
    {.name = "ui_island_item_greenfruit", .recipe = melon, .zoom = 0.75f},
    {.name = "ui_island_big_meat", .recipe = roast, .motion = art::Bob},
    {.name = "ui_island_big_branch", .recipe = twig, .motion = art::Bob},

    {.name = "ui_island_pot",
     .recipe = "@1 |i 12 -8 island_flames_1; @2 |i 12 -8 island_flames_2; @3 |i 12 -8 island_flames_3; |a 27 -40 5 0 360 2 steel;"
               "e 0 -36 27 20 coal; &R -28 -42 56 3 steel; *; o 0 -52 25 6 steel; E 0 -52 21 4 teal;"
               "l 10 -53 24 -76 3 wood; @1 e -8 -55 3 3 mint; @2 e -10 -61 2 2 mint; @3 e 2 -56 3 3 mint",
     .frames = 3, .seconds = 0.5f, .pivot = art::feet},
    boilingRow("event_island_item_bluefruit_reward", "blue"),
    boilingRow("event_island_item_redfruit_reward", "red"),
    boilingRow("event_island_item_yellowfruit_reward", "yellow"),
    boilingRow("event_island_item_greenfruit_reward", "lime"),
    {.name = "ui_island_reward_question", .recipe = "b -13 -13 26 26 purple; *; A 0 -4 5 270 540 3 white; R -1 0 3 4 white; R -1 6 3 3 white"},
};

constexpr SoundRow soundRows[] = {
    {"sound_island", "noise 0 1.4 500 1.6 0.5 0.5; noise 1.1 1.2 800 0.5 0.35 0.2; sine 0.6 0.14 1900 0.75 0.2; sine 0.8 0.2 2000 0.7 0.2"},
    {"sound_island_eat", "noise 0 0.04 1200; wood 0 0.06 220 0.7; noise 0.09 0.04 900; wood 0.09 0.06 260 0.7"},
    {"sound_island_complete", "wood 0 0.12 c5; wood 0.1 0.12 e5; wood 0.2 0.12 g5; bell 0.3 0.6 c6; bell 0.3 0.6 e6"},
    {"sound_island_craft", "wood 0 0.06 420 0.8; wood 0.1 0.07 360 0.8"},
    {"sound_island_upgrade", "wood 0 0.07 400; wood 0.16 0.07 340; saw 0.3 0.16 180 1.4 0.4; saw 0.5 0.16 240 0.7 0.4; wood 0.75 0.07 420;"
                             "wood 0.9 0.07 460; wood 1.05 0.1 520"},
    {.name = "sound_island_shelter_complete", .like = "win"},
    {"sound_island_make", "sine 0.2 0.1 500 0.5; sine 0.36 0.1 560 0.5; sine 0.55 0.1 300 1.9; sine 0.7 0.1 380 1.9; sine 0.85 0.1 460 1.9;"
                          "noise 1.02 0.15 900; bell 1.12 0.4 e6"},
};
// clang-format on

}

// The spans take their length from the arrays, so a new row needs no other change. They only point
// at the rows, which works because the arrays live as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
