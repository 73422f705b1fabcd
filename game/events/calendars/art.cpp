/*
 * Holds the pictures and sounds of both check-ins as data. Two functions return the landscapes
 * behind the scenes, strings hold the longer recipes, and the tables at the end give each picture
 * or sound the name by which the popups, the menu entries and other recipes ask for it. A name
 * changed here has to change in those places too.
 */
#include "game/events/calendars/art.h"

namespace calendars {
namespace {

// clang-format off

constexpr art::Size sceneSize{196, 156};

// The shapes are listed from the sky to the near sand. Lighthouse and ship stand at 86, just under
// the sea's 88, and the parasol at 38, well inside the sand's 58.
art::Landscape seaside()
{
    using namespace art::shape;
    return {.sky = {0xfff4d0, 0xfff4d0, 0xa8e8f8, 0x68c0f4, 0x48a0ec},
            .ground = {{sun, 158, 130, 12, 0xfff0a0, 0xffffff, 0}, {cloud, 40, 112, 18, 0xffffff, 0xffffff, 10},
                       {cloud, 104, 138, 14, 0xffffff, 0xffffff, 30}, {lighthouse, 14, 86, 26, 0xffffff, 0xe85858, 50},
                       {ship, 66, 86, 10, 0x986848, 0xf8f0e0, 60}, {sea, 0, 88, 30, 0x38b0dc, 0xffffff, 0},
                       {sand, 0, 58, 0, 0xf8e0a0, 0xe0b878, 0}, {parasol, 168, 38, 44, 0xf86878, 0xffffff, 0}}};
}

// Far shapes come before near ones here as well: the hills at 58, then the cottage and the firs at
// 40 to 46, and last the meadow at 46.
art::Landscape village()
{
    using namespace art::shape;
    return {.sky = {0x98b8e8, 0x6080c8, 0x384890, 0x202860},
            .ground = {{hills, 0, 58, 16, 0xb0c4ec, 0xffffff, 40}, {cottage, 162, 46, 30, 0xc87858, 0xffffff, 20},
                       {fir, 10, 42, 50, 0x387068, 0xffffff, 10}, {fir, 34, 46, 32, 0x387068, 0xffffff, 40},
                       {fir, 192, 40, 44, 0x387068, 0xffffff, 10}, {meadow, 0, 46, 0, 0xe8f0fc, 0xffffff, 0}},
            .strewn = {{stars, 0.55f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// An @ names the frames, counted from 1, in which a piece is drawn; a piece without one belongs to
// all frames. Here only the flag changes, its tip moving from 11 -35 in frame 1 to 10 -37 in frame
// 2.
constexpr std::string_view sandcastle =
    "e 0 14 27 5 khaki; r -16 -2 32 16 blond; |r 12 -10 11 24 blond; |r 12 -14 3 4 blond; |r 20 -14 3 4 blond; r -6 -18 12 17 blond; p blond -8 -18 0 -28 8 -18;"
    "O 0 9 4 6 wood; R -1 -13 3 4 wood; |R 16 -4 3 4 wood; l 0 -28 0 -38 1 brown; @1 p red 1 -38 11 -35 1 -32; @2 p red 1 -38 10 -37 1 -32; s -20 16 4 orange";

// A reindeer before a sleigh full of parcels.
constexpr std::string_view sleigh =
    "o 44 -6 17 17 khaki; p khaki 38 -22 36 -30 50 -30 48 -22; R 38 -23 11 2 red; b 16 -12 15 14 green; &R 22 -12 3 14 gold; T 60 -24 3;"
    "l 24 24 22 33 2.4 gold; l 54 24 56 33 2.4 gold; l 12 34 68 34 3 gold; a 12 28 6 180 330 3 gold;"
    "p red 10 0 18 4 44 6 56 -8 68 -10 62 26 18 26; &L 18 10 46 12 1.6 gold; &L 46 12 62 -3 1.6 gold; &S 38 19 4 white;"
    "l -12 18 -9 33 5 brown; l -36 18 -39 33 5 brown; e -3 4 4 4 cream; o -23 11 20 12 wood; &E -24 20 14 5 cream; &R -22 -2 8 24 red;"
    "l -16 19 -16 33 5 wood; l -31 19 -31 33 5 wood; B -19 32 6 4 coal; B -34 32 6 4 coal; L -18 8 12 8 1 crimson;"
    "l -46 -24 -52 -42 3 khaki; l -49 -33 -58 -36 2.4 khaki; l -34 -24 -27 -42 3 khaki; l -31 -33 -22 -34 2.4 khaki; l -29 -38 -33 -44 2.4 khaki;"
    "e -25 -19 6 3 wood; l -48 2 -30 0 5 green; o -41 -12 15 13 wood; f -41 -14 6 cute; e -51 -6 8 6 cream; e -57 -8 4.4 4.4 red; *; e -41 6 3.4 3.4 gold";

// A parcel leaps out of the sack.
constexpr std::string_view delivery =
    "@1357 i 0 0 christmas_calendar_sleigh; @246 i 0 -2 christmas_calendar_sleigh; @246 t -56 -4 9;"
    "@2 i 40 -28 christmas_calendar_parcel; @3 i 32 -42 christmas_calendar_parcel; @4 i 20 -48 christmas_calendar_parcel;"
    "@5 i 10 -36 christmas_calendar_parcel; @6 i 3 -8 christmas_calendar_parcel; @7 i 0 28 christmas_calendar_parcel;"
    "@45 t 40 -44 5; @56 t 24 -46 4; @7 |t 22 20 8; @7 |s 14 4 4 yellow";

// One player in the Christmas popup shows both the rudolph and the reward clip, so both are 150 by
// 130 and keep the sleigh within two units of the same spot, or it would jump when one follows the
// other. The reward clip runs once because the popup claims at its end. From frame 2 on the parcel
// has one position in each frame: it climbs from -28 to -48 in frame 4 and drops to 28 in frame 7.
// Sleigh and parcel have rows of their own because these clips fetch them by name.
constexpr ArtRow pictureRows[] = {
    {.name = "ui_summer2022_attend_beach", .landscape = seaside, .size = sceneSize, .corners = 5},
    {.name = "ui_summer2022_attend_surf",
     .recipe = "@1 |E 18 -1 19 1.4 white; @1 |E 66 -1 24 1.4 white; @24 |E 20 1 21 2 white; @24 |E 68 1 25 2 white; @3 |E 22 3 23 2.4 white; @3 |E 68 3 26 2.4 white",
     .size = {190, 12}, .outline = false, .frames = 4, .seconds = 1.6f},
    {.name = "ui_summer2022_attend_sandcastle", .recipe = sandcastle, .frames = 2, .seconds = 0.6f},
    {.name = "ui_summer2022_attend_ball", .recipe = "e 0 0 10 10 white; &P red 0 0 -12 -8 -2 -12; &P blue 0 0 12 -6 12 6; &P yellow 0 0 -8 12 4 12; *",
     .motion = art::Hop},
    {.name = "menu_summer_calendar",
     .recipe = "b -12 -10 25 23 white; &R -12 -10 25 6 sky; |l 6 -13 6 -8 2 steel; S 0 4 9 orange; E 0 4 4.6 4.6 yellow"},

    {.name = "ui_event_christmas2022_attend_village", .landscape = village, .size = sceneSize, .corners = 5},
    {.name = "christmas_calendar_sleigh", .recipe = sleigh},
    {.name = "christmas_calendar_parcel",
     .recipe = "|e 5 -12 5 3 gold; b -10 -6 21 17 sky; &R -2 -6 5 17 gold; b -12 -10 25 6 sky; &R -2 -10 5 6 gold; *"},
    {.name = "ui_event_christmas2022_attend_rudolph",
     .recipe = "@13 i 0 0 christmas_calendar_sleigh; @24 i 0 -1 christmas_calendar_sleigh; @2 t -62 -8 4",
     .size = {150, 130}, .outline = false, .frames = 4, .seconds = 1.4f},
    {.name = "ui_event_christmas2022_attend_reward", .recipe = delivery, .size = {150, 130}, .outline = false,
     .frames = 7, .seconds = 1.05f, .repeat = art::Once},
    {.name = "menu_christmas_calendar",
     .recipe = "b -12 -10 25 23 white; &R -12 -10 25 6 red; |l 6 -13 6 -8 2 steel; R -1 9 3 3 brown; P green 0 -3 8 9 -8 9; S 0 -2 3 gold; R 2 5 2 2 red; R -3 3 2 2 red"},
};

constexpr SoundRow soundRows[] = {
    {"sound_christmas2022_attend_reward", "bell 0 0.15 a6; bell 0.1 0.15 e7; bell 0.2 0.15 a6; bell 0.3 0.15 e7; sine 0.3 0.4 500 2 0.4; bell 0.8 0.5 c7"},
};
// clang-format on

}

// The feature record keeps the addresses of both spans, so they have to be objects that live as
// long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
