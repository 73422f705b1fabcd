/*
 * Holds the pictures, clips and sounds of the red light race as tables of short recipes. The owl
 * is built in layers: a row's from field names the picture it is drawn over, so body, head and
 * wings are written once and each view adds its own face or back. Films then string finished
 * pictures together into the turns, and the events in those films tell the owl's code when the
 * light changes. Game code finds everything by name, so the names are part of the contract.
 */
#include "game/events/red_light/art.h"

namespace red_light {
namespace {

// clang-format off

art::Landscape fair()
{
    using namespace art::shape;
    // Serves both the fair and the finish line, which differ in size, so a change here shows in
    // two pictures. The using stays in the function because short names such as tent or fence
    // could clash elsewhere.
    return {.sky = {0xfff0c4, 0xfcd8b8, 0xc8d8f0, 0x98c0f0},
            .ground = {{hills, 0, 44, 18, 0xb8d498, 0xffffff, 80}, {wheel, 34, 28, 66, 0xe88c90, 0xffffff, 60},
                       {tent, 170, 28, 44, 0xe87078, 0xffffff, 50}, {fence, 0, 26, 14, 0xf8ecd8, 0xffffff, 20},
                       {meadow, 0, 28, 0, 0x88c878, 0xf8e078, 0}},
            .strewn = {{cloud, 0.6f, 1, 24, 14, 0xffffff, 0xffffff, 20}}};
}

// --- The watcher, a tin owl with a key in its side and a lamp on its head. Its body never turns.

constexpr art::Size owlSize{116, 132};
// The lowest layer, shared by every view of the owl. The views change above it while this part
// stays put, which keeps the body steady through a turn. The rows that draw the owl use one size
// so that the frames line up.
constexpr std::string_view owlBody =
    "r -34 54 68 9 stone; &P yellow -28 54 -20 54 -26 63 -34 63; &P yellow -12 54 -4 54 -10 63 -18 63;"
    "&P yellow 4 54 12 54 6 63 -2 63; &P yellow 20 54 28 54 22 63 14 63;"
    "l 30 20 45 20 4 gold; e 48 13 6 7 gold; e 48 27 6 7 gold; E 48 13 2 3 ink; E 48 27 2 3 ink;"
    "o 0 24 30 29 teal; &E 0 28 19 22 cream; |A 6 18 5 100 260 1 khaki; A 0 27 5 100 260 1 khaki; |A 11 27 5 100 260 1 khaki;"
    "|A 6 36 5 100 260 1 khaki; |e 12 53 8 4 gold; |L 10 53 10 56 1 gold=; |L 15 53 15 56 1 gold=";

// Drawn over the body to make the blank owl, which has no face yet. Anything added here appears
// from the front, the side and the back alike.
constexpr std::string_view owlHead =
    "r -6 -49 12 9 steel; |p teal 12 -40 36 -54 34 -26; |P navy 24 -40 33 -48 32 -34; o 0 -19 36 25 teal";

// Completes the base picture that the back, side, alert and face rows start from. Put parts here
// if they must look the same in each of those views.
constexpr std::string_view wings = "|e 29 24 8 20 navy; |E 29 12 1.4 1.4 silver; |L 27 24 27 38 1 navy=; |L 31 24 31 36 1 navy=";
// Used twice, for the resting owl and for the alert one. The colour a in the last shape is a
// placeholder that the row fills through its colors field: green for the back, yellow for the
// alert. The side view names orange at the same spot and the face names red, so the lamp on the
// head warns step by step.
constexpr std::string_view back =
    "A 0 -32 6 100 260 1.4 teal=; |A 14 -32 6 100 260 1.4 teal=; |A 7 -22 6 100 260 1.4 teal=; |A 21 -22 6 100 260 1.4 teal=;"
    "A 0 -12 6 100 260 1.4 teal=; |A 14 -12 6 100 260 1.4 teal=; |E 31 -16 1.4 1.4 silver; e 0 -55 9 9 a; *";
// Makes the face without pupils. The front, danger, doubtful and failed pictures start from it and
// draw their own eyes, and they all inherit the red lamp.
constexpr std::string_view discs = "|e 16 -20 15 15 cream; |e 16 -20 11 11 yellow; p orange -6 -13 6 -13 0 0; e 0 -55 9 9 red; *";

// The owl's code joins "event_redlight_" to the name of a pose, so each pose needs a row with that
// name. An event is a frame, counted from 0, and a number: on has five frames and fires at frame
// 4, on_hard fires at 3, each as the front appears, and off fires at 2 with the back. Move the
// event if you add or drop frames, or the light will change at the wrong picture. These turns play
// once because their ending starts the next pose. Names ending in _1 or _2 in the show film pick
// single frames of the danger clip.
constexpr ArtRow rows[] = {
    {.name = "redlight_owl_body", .recipe = owlBody, .size = owlSize},
    {.name = "redlight_owl_blank", .from = "redlight_owl_body", .recipe = owlHead, .size = owlSize},
    {.name = "redlight_owl", .from = "redlight_owl_blank", .recipe = wings, .size = owlSize},
    {.name = "redlight_owl_back", .from = "redlight_owl", .recipe = back, .colors = "green", .size = owlSize},
    {.name = "redlight_owl_alert", .from = "redlight_owl", .recipe = back, .colors = "yellow", .size = owlSize},
    {.name = "redlight_owl_side", .from = "redlight_owl",
     .recipe = "p orange -32 -15 -44 -9 -31 -4; e -22 -20 12 15 cream; e -24 -20 8 11 yellow; E -26 -20 3 5 ink;"
               "A 12 -30 6 100 260 1.4 teal=; A 20 -20 6 100 260 1.4 teal=; A 10 -12 6 100 260 1.4 teal=; e 0 -55 9 9 orange; *", .size = owlSize},
    {.name = "redlight_owl_face", .from = "redlight_owl", .recipe = discs, .size = owlSize},
    {.name = "redlight_owl_front", .from = "redlight_owl_face", .recipe = "|E 16 -20 5 5 ink; |E 14 -22 1.4 1.4 white", .size = owlSize},

    {.name = "event_redlight_idle", .from = "redlight_owl_back", .motion = art::Breathe},
    {.name = "event_redlight_on", .film = "redlight_owl_alert redlight_owl_alert redlight_owl_side redlight_owl_side redlight_owl_front",
     .seconds = 0.75f, .repeat = art::Once, .events = {{4, 1}}},
    {.name = "event_redlight_on_hard", .film = "redlight_owl_alert redlight_owl_side redlight_owl_side redlight_owl_front",
     .seconds = 0.52f, .repeat = art::Once, .events = {{3, 1}}},
    {.name = "event_redlight_fake", .film = "redlight_owl_alert redlight_owl_side redlight_owl_alert redlight_owl_back",
     .seconds = 0.6f, .repeat = art::Once},
    {.name = "event_redlight_off", .film = "redlight_owl_front redlight_owl_side redlight_owl_back",
     .seconds = 0.36f, .repeat = art::Once, .events = {{2, 1}}},
    {.name = "event_redlight_danger", .from = "redlight_owl_face",
     .recipe = "@1 E 12 -19 5 5 ink; @1 E -20 -19 5 5 ink; @2 E 20 -19 5 5 ink; @2 E -12 -19 5 5 ink; @1 |L 13 -56 19 -58 2 red; @2 |L 12 -61 17 -64 2 red", .size = owlSize,
     .frames = 2, .seconds = 0.7f},
    {.name = "event_redlight_doubtful", .from = "redlight_owl_face",
     .recipe = "@1 |E 14 -17 4 4 ink; @2 |E 18 -17 4 4 ink; |P teal 4 -21 7 -29 16 -33 25 -29 28 -21; |L 4 -21 28 -21 2 ink", .size = owlSize,
     .frames = 2, .seconds = 0.7f},
    {.name = "event_redlight_failed", .from = "redlight_owl_face",
     .recipe = "|E 15 -18 5 5 red; |E 15 -18 2 2 ink; |L 4 -25 28 -35 4 ink; E 0 -1 4 4 crimson;"
               "@1 |l 30 30 46 10 13 navy; @2 |l 30 22 48 28 13 navy; @1 |L 13 -56 20 -58 2 red; @2 |L 12 -61 17 -64 2 red", .size = owlSize,
     .frames = 2, .seconds = 0.3f},
    {.name = "redlight_owl_show",
     .film = "redlight_owl_front event_redlight_danger_1 event_redlight_danger_1 event_redlight_danger_2 event_redlight_danger_2 redlight_owl_front "
             "redlight_owl_side redlight_owl_back redlight_owl_back redlight_owl_back redlight_owl_alert redlight_owl_side",
     .seconds = 3.6f, .repeat = art::Loop},

    {.name = "redlight_owl_cloud",
     .recipe = "|E 44 3 11 7 ice; |E 26 6 16 9 ice; E 0 7 20 9 ice; |E 43 1 10 6 white; |E 29 -1 13 10 white; |E 11 2 14 9 white",
     .outline = false, .motion = art::Breathe},

    // --- The run's interface
    {.name = "event_redlight_guage_idle", .recipe = "e 0 0 7 7 green; E 0 0 4 4 lime; *"},
    {.name = "event_redlight_guage_off", .recipe = "@1 e 0 0 9 9 white; @2 e 0 0 8 8 yellow; @3 e 0 0 7 7 coal",
     .size = {20, 20}, .frames = 3, .seconds = 0.18f, .repeat = art::Once},
    {.name = "event_redlight_guage_red", .recipe = "e 0 0 7 7 red; *", .motion = art::Pulse},
    {.name = "menu_red_light",
     .recipe = "|p teal 5 -12 15 -18 15 -5; o 0 0 17 15 teal; |e 7 -1 7 7 cream; |E 7 -1 4 4 red; |E 7 -1 2 2 ink; p gold -3 4 3 4 0 11", .zoom = 0.82f},
    {.name = "redlight_lamp_red", .recipe = "b -9 -9 18 18 black; e 0 0 6 6 red; *"},
    {.name = "redlight_stopwatch", .recipe = "r -3 -13 6 4 red; e 0 0 11 11 silver; E 0 0 8.4 8.4 white; |R 6 -0.5 2 1 coal; R -0.5 -8 1 2 coal; R -0.5 6 1 2 coal"},
    {.name = "redlight_needle", .recipe = "L 0 0 0 -7 1.6 red; E 0 0 1.6 1.6 ink", .size = {18, 18}, .outline = false},
    {.name = "redlight_goal_flag",
     .recipe = "l -8 -10 -8 11 2 wood; r -7 -10 16 12 white; R -7 -10 4 4 ink; R 1 -10 4 4 ink; R -3 -6 4 4 ink; R 5 -6 4 4 ink; R -7 -2 4 4 ink; R 1 -2 4 4 ink"},

    // --- Popup and result
    {.name = "icon_redlight_medal", .recipe = "p red -7 -11 -2 -11 3 -2 -2 -2; p green 7 -11 2 -11 -3 -2 2 -2; e 0 3 7 7 gold; S 0 3.5 4 yellow+; *"},
    {.name = "redlight_fair", .landscape = fair, .size = {200, 134}, .corners = 5},
    {.name = "redlight_finish_line", .landscape = fair, .size = {180, 100}, .corners = 5},
    // The starter, with cap and flag
    {.name = "ui_redlight_pig",
     .recipe = "@12 i 20 -12 redlight_goal_flag; @34 i 20 -8 redlight_goal_flag; |l 4 14 4 19 4 pink; o 0 9 9 8 white; &R -6 0 3 18 black; &R -1 0 3 18 black; &R 4 0 3 18 black;"
               "@12 l 7 6 12 -1 4 pink; @34 l 7 6 12 3 4 pink; |p pink 5 -11 12 -15 11 -5; o 0 -4 11 9 pink; f 0 -5 5 happy; e 0 -1 4 3 pink; |E 1.4 -1 0.8 1 ink;"
               "e 0 -13 6 3 blue; l -9 -11 0 -11 2 blue",
     .size = {62, 48}, .frames = 4, .seconds = 0.6f},
    {.name = "ui_redlight_button",
     .recipe = "b -10 -18 20 36 coal; @12 e 0 -8 6 6 black; @12 e 0 8 6 6 lime; @34 e 0 8 6 6 black; @34 e 0 -8 6 6 red; *", .frames = 4, .seconds = 0.6f},
    {.name = "redlight_podium", .recipe = "b -22 -9 44 22 white; &R -22 -9 44 4 red; s 0 4 6 gold"},
    {.name = "redlight_rosette", .recipe = "|p red 2 10 16 6 24 38 15 34 9 41; e 0 -6 25 25 gold; A 0 -6 22 0 360 1 yellow+; e 0 -6 19 19 orange; t 20 -26 5"},
    {.name = "redlight_rosette_plain", .recipe = "|p navy 2 10 16 6 24 38 15 34 9 41; e 0 -6 25 25 silver; A 0 -6 22 0 360 1 white; e 0 -6 19 19 blue"},
};

// The lamps go out to a tune that climbs.
constexpr SoundRow soundRows[] = {
    {"sound_redlight_guage1", "triangle 0 0.16 c4"}, {"sound_redlight_guage2", "triangle 0 0.16 d4"},
    {"sound_redlight_guage3", "triangle 0 0.16 e4"}, {"sound_redlight_guage4", "triangle 0 0.16 g4"},
    {"sound_redlight_guage5", "triangle 0 0.16 a4"}, {"sound_redlight_guage6", "triangle 0 0.16 c5"},
    {"sound_redlight_guage7", "triangle 0 0.16 d5"}, {"sound_redlight_guage8", "triangle 0 0.16 e5"},
    {"sound_redlight_guage9", "triangle 0 0.16 g5"}, {"sound_redlight_guage10", "square 0 0.3 c6"},
    {"sound_redlight_danger", "sine 0 0.16 a4 0.9; sine 0.22 0.35 a4 0.8"},
    {"sound_redlight_failed", "square 0 0.1 a6; square 0.13 0.3 a6 0.95; saw 0.4 0.4 e4 0.6"},
};

// clang-format on

}

// The span takes its length from the array, so a new row needs no count changed.
constexpr std::span<const ArtRow> pictures = rows;
// The race asks for the lamp sounds by number, 1 to 10, so there must be one for each lamp; raise
// both together. The failed sound serves for being caught and for running out of time.
constexpr std::span<const SoundRow> sounds = soundRows;

}
