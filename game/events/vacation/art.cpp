/*
 * Holds the event's drawings as short shape recipes, a landscape and a table that gives each
 * picture its name. Rows build on each other by name: the idle, hop and catch animations take
 * `grasshopper_body` through `from`, and the oak places the beetle and the butterfly frames inside
 * itself.
 */
#include "game/events/vacation/art.h"

namespace vacation {
namespace {

// clang-format off

art::Landscape summerWood()
{
    using namespace art::shape;
    return {.sky = {0xd8f4f8, 0x88d0f8, 0x58a8f0},
            .ground = {{cloud, 130, 78, 20, 0xffffff, 0xd8ecff, 0}, {hills, 0, 34, 20, 0x70b878, 0x70b878, 70},
                       {tree, 96, 22, 40, 0x489858, 0x885834, 40, 52}, {meadow, 0, 24, 0, 0x78c050, 0xffe070, 0},
                       {flower, 84, 8, 12, 0xffd040, 0x489848, 0, 56}}};
}

// The oak places it at height 6 in its `@1` steps and at 4 in its `@2` steps, so the beetle shifts
// by 2 between the two frames.
constexpr std::string_view beetle =
    "|L 4 0 10 -4 1.4 coal; |L 4 4 11 4 1.4 coal; |L 4 7 9 12 1.4 coal; l 0 -5 0 -13 2.4 brown; |l 0 -12 4 -16 2 brown;"
    "e 0 5 7 8 brown; &R 0 -3 1 17 brown=; *; e 0 -3 5.5 4 brown";

// An oak with a stag of a beetle on it, and what flutters about.
constexpr std::string_view oak =
    "p wood -88 -40 -50 -40 -50 34 -38 48 -100 48 -88 32; &L -80 -30 -82 36 1 wood=; &L -57 -24 -56 20 1 wood=;"
    "e -96 -44 24 17 forest; e -40 -48 26 14 forest; e -68 -46 28 17 green; e -14 -55 18 9 green;"
    "@1 i -69 6 vacation_beetle; @2 i -69 4 vacation_beetle;"
    "@1 i -28 -16 vacation_butterfly_1; @2 i -27 -19 vacation_butterfly_2; @1 i 88 -8 vacation_butterfly_2; @2 i 87 -11 vacation_butterfly_1";

// The run, the menu picture and the price icon all draw from this recipe, so a change here shows
// in all three.
constexpr std::string_view grasshopper =
    "L -11 -3 -16 -12 1 forest; L -9 -3 -9 -13 1 forest; l -7 8 -9 13 2 green; l -1 8 -1 13 2 green; e 4 5 12 5 lime;"
    "&R 6 5 1 6 green; &R 10 5 1 6 green; p green -4 1 14 -1 17 3 0 5; l 3 7 10 -6 4 lime; l 10 -6 15 13 2 green;"
    "o -10 2 6 6 lime; *; E -12 1 2.5 3 white; R -13 0 2 3 ink; R -14 6 3 1 forest";

// He hangs like a climber: see game/core/geometry.h.
constexpr art::Size hopperRoom{40, 30};
// Idling uses the first pivot, hopping and being caught the second. Change them together, or he
// may seem to jump when the animation switches.
constexpr Vec2 hopperStanding{0.78f, 0}, hopperStepping{0.5f, -0.67f};

// Other code finds these rows by name, such as `grasshopper_get` in EventItemMove. The hop takes
// 0.3 seconds, which fits into the 0.5 second interval set there.
constexpr ArtRow pictureRows[] = {
    {.name = "grasshopper_body", .recipe = grasshopper, .size = hopperRoom},
    {.name = "grasshopper_idle", .from = "grasshopper_body", .size = hopperRoom, .motion = art::Breathe, .pivot = hopperStanding},
    {.name = "grasshopper_left grasshopper_right", .from = "grasshopper_body", .size = hopperRoom, .motion = art::Hop,
     .seconds = 0.3f, .repeat = art::Once, .pivot = hopperStepping},
    {.name = "grasshopper_get", .from = "grasshopper_body", .size = hopperRoom, .motion = art::Burst, .pivot = hopperStepping},
    {.name = "menu_vacation", .recipe = grasshopper},
    {.name = "icon_vacation_grasshopper", .recipe = grasshopper, .zoom = 0.65f},
    {.name = "vacation_beetle", .recipe = beetle, .zoom = 1.5f},
    {.name = "vacation_butterfly", .recipe = "@1 |e 4 -2 4 4 yellow; @1 |e 3 3 3 2.4 orange; @2 |p yellow 0 0 3 -7 7 -6 5 0; @2 |e 2.4 3 2.4 2 orange; L 0 -3 0 4 1 ink", .frames = 2},
    {.name = "ui_vacation_wood", .landscape = summerWood, .recipe = oak, .size = {206, 106}, .corners = 5, .frames = 2, .seconds = 0.5f},
};
// clang-format on

}

// The `extern` declaration in the header gives this constant external linkage; a constexpr alone
// would stay private to this file.
constexpr std::span<const ArtRow> pictures = pictureRows;

}
