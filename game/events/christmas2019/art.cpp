/*
 * Describes the pictures and sounds of the Christmas event as constant tables. Small ornaments are
 * rows of their own, which the recipes for the hung decorations place by name on the tree. Each
 * decoration appears in three forms: alone for the exchange, hung on the tree, and in a clip of
 * its making that starts from the hung picture. The popups build these names from the decoration's
 * enumerator, so a new decoration needs a row for each form.
 */
#include "game/events/christmas2019/art.h"

namespace christmas2019 {
namespace {

// clang-format off
art::Landscape square()
{
    using namespace art::shape;
    // The ground is listed from far to near, from the crescent and the peaks to the cottages and
    // the meadow. The table takes square itself and not its result, so the table can be constexpr
    // though this function is not.
    return {.sky = {0x8ca4dc, 0x6078c4, 0x44549c, 0x303878, 0x22245c},
            .ground = {{crescent, 168, 196, 14, 0xfff4d0, 0xffffff, 0}, {peaks, 0, 44, 70, 0x6c84c0, 0xd0e0fc, 90},
                       {hills, 0, 50, 14, 0xa8c0e8, 0xf0f8ff, 50}, {cottage, 20, 40, 48, 0xa87c7c, 0xf0f6ff, 20},
                       {cottage, 182, 40, 44, 0x8c7c9c, 0xf0f6ff, 20}, {meadow, 0, 42, 0, 0xc4d6f2, 0xffffff, 0}},
            .strewn = {{stars, 0.45f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The tree and all that hangs on it are pictures of one size, which lie over one another.
constexpr art::Size treeRoom{170, 220};

// The layers go from the trunk and the lowest branches up to the top at 0, -84. The recipes for
// hung things use the same coordinates, so moving a branch here means moving what lies on it.
constexpr std::string_view tree =
    "r -8 64 16 24 brown; p red -20 82 20 82 15 103 -15 103; &R -20 91 40 4 gold; b -23 79 46 7 crimson;"
    "p forest 0 -6 50 44 74 66 54 64 44 73 26 67 12 75 0 69 -12 75 -26 67 -44 73 -54 64 -74 66 -50 44;"
    "|&L 22 50 27 60 1 green; |&L 44 50 52 58 1 green;"
    "p forest 0 -36 38 10 59 31 42 30 33 38 18 33 0 40 -18 33 -33 38 -42 30 -59 31 -38 10; |&L 12 20 15 29 1 green; |&L 33 17 40 25 1 green;"
    "p green 0 -62 27 -22 45 -3 30 -4 20 4 9 -1 0 5 -9 -1 -20 4 -30 -4 -45 -3 -27 -22; |&L 18 -16 23 -7 1 lime; &L 0 -14 0 -4 1 lime;"
    "p green 0 -84 16 -54 30 -37 18 -38 10 -31 0 -36 -10 -31 -18 -38 -30 -37 -16 -54; |&L 7 -52 10 -43 1 lime";

// a and b are filled from the row's colors in order: "red,gold" makes a red and b gold. The same
// recipe serves the three small beads at zoom 0.6 and the larger one in the exchange.
constexpr std::string_view bead = "A 0 -13 3 0 360 1.4 gold; r -3 -11 6 4 gold; e 0 3 11 11 a; &L -11 1 11 1 3 b; &L -11 7 11 7 1 b; *";
// Takes its two colours as the bead does; the small ones for the tree are red with gold and blue
// with white.
constexpr std::string_view sock =
    "A -2 -15 3 0 360 1.4 gold; l 2 -8 2 7 11 a; l 2 8 -8 11 10 a; &E -12 12 4 6 white; &E 8 11 4 4 white; b -6 -13 16 7 white; S 2 0 3.4 b";
// Drawn for the exchange alone; the tree carries the simpler christmas2019_flake, which has a
// recipe of its own.
constexpr std::string_view flake =
    "l 0 -15 0 15 3 white; |l -13 -8 13 8 3 white; |L 0 -8 5 -13 2 white; |L 0 8 5 13 2 white; |L 8 -4 14 -2 2 white;"
    "|L 8 4 14 2 2 white; |L 8 -4 8 -11 2 white; |L 8 4 8 11 2 white; e 0 0 4 4 ice";
// Used small, at zoom 0.6, for the tree and for the decorate button, which share one row under two
// names, and at full size for the exchange.
constexpr std::string_view bell =
    "e 0 13 3.4 3.4 orange; o 0 -2 9 10 gold; *; p gold -9 0 9 0 14 11 -14 11; &R -14 6 28 2 orange; |p red 0 -11 10 -17 10 -7; e 0 -11 2.4 2.4 crimson";

// Seven beads, three red, two blue and two pink, placed by the names of their rows.
constexpr std::string_view beadsOn =
    "i -8 -48 christmas2019_red_bead; i 24 -10 christmas2019_blue_bead; i -40 24 christmas2019_pink_bead; i 2 24 christmas2019_red_bead;"
    "i 56 58 christmas2019_pink_bead; i -26 58 christmas2019_blue_bead; i 24 60 christmas2019_red_bead";
constexpr std::string_view socksOn = "i -22 -10 christmas2019_red_sock; i 38 24 christmas2019_blue_sock; i -54 60 christmas2019_red_sock";
// The white caps follow the outline of the tree: the first starts at 0, -85, just above its top at
// 0, -84.
constexpr std::string_view snowOn =
    "p white 0 -85 9 -67 4 -69 0 -64 -4 -69 -9 -67; |l 18 -50 28 -38 4 white; |l 29 -20 43 -5 5 white; |l 41 13 57 29 5 white;"
    "|l 53 47 72 64 5 white; i 12 -42 christmas2019_flake; i -10 8 christmas2019_flake; i 40 48 christmas2019_flake; i -38 44 christmas2019_flake";
// Each bell needs one place in each of the four frames, or it would vanish for a moment. It hangs
// in the middle in frames 1 and 3 and swings to either side in 2 and 4. The first goes from 1 to
// -1 in frame 2 while the second goes from -1 to 1, so they swing against each other.
constexpr std::string_view bellsOn =
    "@13 i 1 -20 christmas2019_bell; @2 i -1 -21 christmas2019_bell; @4 i 3 -21 christmas2019_bell;"
    "@13 i -1 54 christmas2019_bell; @4 i -3 53 christmas2019_bell; @2 i 1 53 christmas2019_bell;"
    "@13 i -20 26 christmas2019_bell; @2 i -22 25 christmas2019_bell; @4 i -18 25 christmas2019_bell";
// The star covers the tip of the tree. Its row is written out instead of going through hung, and
// so does not turn the outline off as hung does.
constexpr std::string_view starOn = "s 0 -88 17 yellow; f 0 -87 4 happy; @24 |t 22 -98 5; @3 |t 26 -82 4";

// Three strings, along which the light runs.
constexpr std::string_view lights =
    "L -18 -46 -4 -38 1 ink; L -4 -38 24 -32 1 ink; L -36 -8 -8 2 1 ink; L -8 2 16 8 1 ink; L 16 8 40 9 1 ink;"
    "L -50 32 -20 41 1 ink; L -20 41 14 45 1 ink; L 14 45 56 42 1 ink;"
    "E -18 -44 2 3 red; E -4 -36 2 3 gold; E 10 -33 2 3 sky; E 23 -30 2 3 red; E -35 -6 2 3 gold; E -21 0 2 3 sky; E 2 7 2 3 red;"
    "E 16 10 2 3 gold; E 30 11 2 3 sky; E -48 35 2 3 red; E -32 40 2 3 gold; E -14 44 2 3 sky; E 14 47 2 3 red; E 30 46 2 3 gold; E 52 45 2 3 sky;"
    "@14 t -18 -44 6; @14 t 23 -30 6; @14 t 2 7 6; @14 t -48 35 6; @14 t 14 47 6; @25 t -4 -36 6; @25 t -35 -6 6; @25 t 16 10 6;"
    "@25 t -32 40 6; @25 t 30 46 6; @36 t 10 -33 6; @36 t -21 0 6; @36 t 30 11 6; @36 t -14 44 6; @36 t 52 45 6";

// Twinkles wind up the tree, and the decoration is there.
constexpr std::string_view magic =
    "@1 t -56 60 10; @1 t -24 68 6; @2 t 16 54 7; @2 t 48 32 11; @3 t 6 14 7; @3 t -34 -6 12; @4 t -6 -30 7; @4 t 20 -52 12;"
    "@5 t 0 -84 16; @5 |t 44 10 8; @6 |t 30 -66 6; @6 |t 64 36 6";

// Gives what hangs on the tree the size of the tree picture, so that both can be laid at the same
// point and still fit. One frame is a still picture; the bells ask for 4, as their recipe names
// frames 1 to 4.
constexpr ArtRow hung(std::string_view name, std::string_view recipe, int frames = 1)
{
    return {.name = name, .recipe = recipe, .size = treeRoom, .outline = false, .frames = frames, .seconds = 0.8f};
}

// Lays the twinkles over the finished picture named by decoration. The 6 frames match the highest
// frame in magic. It has to play once and end, since EventChristmasManager shows the reward from
// the callback it passes along with this clip.
constexpr ArtRow making(std::string_view name, std::string_view decoration)
{
    return {.name = name, .from = decoration, .recipe = magic, .size = treeRoom, .outline = false, .frames = 6, .seconds = 0.9f,
            .repeat = art::Once};
}

// One drawing for two uses: the currency icon at zoom 0.65 and the item that lies on the stairs.
constexpr std::string_view gift = "|e 5 -11 5 3 gold; r -10 -4 20 15 green; &R -2 -4 4 15 red; b -12 -9 24 6 green; &R -2 -9 4 6 red";

// The 6 frames of ui_event_christmas_tree_led carry the light along the strings by colour: the red
// lamps twinkle in frames 1 and 4, the gold ones in 2 and 5, the sky ones in 3 and 6. Each of the
// 15 lamps is thus lit up twice in a round, and a lamp added to lights needs a twinkle at the same
// place.
constexpr ArtRow pictureRows[] = {
    {.name = "christmas2019_red_bead", .recipe = bead, .colors = "red,gold", .zoom = 0.6f},
    {.name = "christmas2019_blue_bead", .recipe = bead, .colors = "sky,white", .zoom = 0.6f},
    {.name = "christmas2019_pink_bead", .recipe = bead, .colors = "magenta,white", .zoom = 0.6f},
    {.name = "christmas2019_red_sock", .recipe = sock, .colors = "red,gold", .zoom = 0.7f},
    {.name = "christmas2019_blue_sock", .recipe = sock, .colors = "blue,white", .zoom = 0.7f},
    {.name = "christmas2019_flake", .recipe = "L 0 -5 0 5 1 white; |L -4 -3 4 3 1 white; E 0 0 1.6 1.6 white", .outline = false},
    {.name = "christmas2019_bell ui_event_christmas_button_bell", .recipe = bell, .zoom = 0.6f},

    {.name = "ui_event_christmas_square", .landscape = square, .size = {200, 230}, .corners = 5},
    {.name = "ui_event_christmas_effect",
     .recipe = "@128 t -70 -30 4; @345 t 44 -44 4; @567 t -44 10 3; @781 t 76 20 4; @2 L -40 -50 -50 -44 1 white; @3 L -52 -43 -68 -34 1 white",
     .size = {190, 110}, .outline = false, .frames = 8, .seconds = 1.2f},
    {.name = "ui_event_christmas_tree", .recipe = tree, .size = treeRoom},
    {.name = "ui_event_christmas_tree_led", .recipe = lights, .size = treeRoom, .outline = false, .frames = 6, .seconds = 0.9f},
    hung("ui_event_christmas_item_bead_on", beadsOn),
    hung("ui_event_christmas_item_sock_on", socksOn),
    hung("ui_event_christmas_item_snow_on", snowOn),
    hung("ui_event_christmas_item_bell_on", bellsOn, 4),
    {.name = "ui_event_christmas_item_star_on", .recipe = starOn, .size = treeRoom, .frames = 4, .seconds = 0.8f},
    making("event_christmas_item_make_bead", "ui_event_christmas_item_bead_on"),
    making("event_christmas_item_make_sock", "ui_event_christmas_item_sock_on"),
    making("event_christmas_item_make_snow", "ui_event_christmas_item_snow_on"),
    making("event_christmas_item_make_bell", "ui_event_christmas_item_bell_on"),
    making("event_christmas_item_make_star", "ui_event_christmas_item_star_on"),

    {.name = "ui_event_christmas_item_bead", .recipe = bead, .colors = "red,gold"},
    {.name = "ui_event_christmas_item_sock", .recipe = sock, .colors = "red,gold"},
    {.name = "ui_event_christmas_item_snow", .recipe = flake},
    {.name = "ui_event_christmas_item_bell", .recipe = bell},
    {.name = "ui_event_christmas_item_star", .recipe = "s 0 0 17 yellow; f 0 1 4 happy"},
    {.name = "icon_christmas2019_gift", .recipe = gift, .zoom = 0.65f},
    {.name = "event_christmas_item", .as = art::StairItem, .recipe = gift},
    {.name = "ui_event_christmas_button",
     .recipe = "r -2 9 4 4 brown; p green 0 -3 12 10 -12 10; p green 0 -11 9 2 -9 2; s 0 -11 4 yellow;"
               "@13 |E 5 6 1.6 1.6 white; @24 |E 5 6 1.6 1.6 gold; @13 E 0 -2 1.6 1.6 gold; @24 E 0 -2 1.6 1.6 white",
     .frames = 4, .seconds = 0.6f, .repeat = art::Loop},
};

// The first four bells last 0.2 but start 0.15 apart, so each runs 0.05 into the next; the fifth
// starts at 0.6 together with the noise and rings longest.
constexpr SoundRow soundRows[] = {
    {"sound_christmas_decorate", "bell 0 0.2 c6; bell 0.15 0.2 e6; bell 0.3 0.2 g6; bell 0.45 0.2 a6; bell 0.6 0.6 c7; noise 0.6 0.3 6000 1 0.2"},
};
// clang-format on

}

// The header's extern declarations make these two visible to the feature record, while the rows
// themselves stay private here.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
