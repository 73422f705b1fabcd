/*
 * Describes the event's pictures and sounds as rows of constant data, many of them with a recipe:
 * a list of shapes or notes split by semicolons. Long or shared recipes stand above the table as
 * string constants, and the rows add what differs, such as colours, zoom, frames and motion. Rows
 * refer to each other by name, through .from or through an i inside a recipe. The same names are
 * put together at run time by picture, partPicture and soundCilp, so a renamed row has to be
 * followed there. The spans at the end lead out of the unnamed namespace.
 */
#include "game/events/store_event/art.h"

namespace store_event {
namespace {

// clang-format off

// --- The island from above; a cable runs along the businessman's way

constexpr std::string_view islandMap =
    "R -103 -110 206 220 blue; @1 E 0 6 103 99 sky; @2 E 0 6 101 97 sky;"
    "@1 |L 84 -82 94 -82 1 ice; @2 |L 86 -82 96 -82 1 ice; @1 L -98 100 -88 100 1 ice; @2 L -96 100 -86 100 1 ice;"
    "E -48 72 46 30 cream; E 36 58 58 34 cream; E 0 4 92 62 cream; E 60 -26 40 34 cream; E -12 -56 58 36 cream;"
    "E -48 72 44 28 khaki+; E 36 58 56 32 khaki+; E 0 4 90 60 khaki+; E 60 -26 38 32 khaki+; E -12 -56 56 34 khaki+;"
    "o 0 4 78 50 green; E -28 24 26 12 lime; E 38 -14 22 9 lime; o -14 -50 46 16 wood; o -14 -56 46 19 lime;"
    "L -70 92 -38 86 3 coal; L -38 86 21 74 3 coal; L 21 74 61 44 3 coal; L 61 44 30 24 3 coal; L 30 24 -11 1 3 coal;"
    "L -11 1 48 -20 3 coal; L 48 -20 3 -52 3 coal; L 3 -52 -34 -50 3 coal;"
    "e -70 92 7 3 steel; e 21 74 7 3 steel; e 61 44 7 3 steel; e -11 1 7 3 steel; e 48 -20 7 3 steel; e 3 -52 7 3 steel;"
    "@1 E -8 80 2 2 yellow; @2 E 41 59 2 2 yellow; @1 E 10 13 2 2 yellow; @2 E 18 -9 2 2 yellow;"
    "i -76 -8 google2023_palm; i -58 30 google2023_palm; i 52 -62 google2023_palm; i 86 22 google2023_palm; i -18 38 google2023_chest;"
    "p wood -98 -62 -72 -62 -77 -54 -94 -54; L -85 -62 -85 -82 1 brown; p white -84 -82 -73 -66 -84 -66; p red -86 -78 -94 -66 -86 -66";

// The result picture's row holds the address of this function, which is why the function itself
// needs no constexpr although the row has it. The using directive ends with the body and keeps
// short names such as sea and sand out of the recipes' namespace.
art::Landscape beach()
{
    using namespace art::shape;
    return {.sky = {0xfff4c8, 0xb0e4dc, 0x78c0e8},
            .ground = {{cloud, 110, 80, 24, 0xffffff, 0xffffff, 20}, {sea, 0, 44, 10, 0x58b8d0, 0xf8fce8, 20},
                       {sand, 0, 20, 4, 0xf0d898, 0xe0c078, 0}, {palm, 12, 12, 70, 0x58a860, 0xb48c64, 0, 156}}};
}

// --- Inside the computer: a board with a socket to stand on, and tracks from all four sides

constexpr std::string_view circuitBoard =
    "R -160 -270 320 540 navy-; |R 40 -270 1 152 navy; |R 130 -270 1 152 navy; |E 114 -206 2 2 steel-; |R 4 -204 30 2 navy=; |R 4 -198 30 2 navy=;"
    "|R 4 -192 30 2 navy=; |R 4 -186 30 2 navy=; R -160 -112 320 382 teal=; R -160 -116 320 3 steel-; R -160 -113 320 2 ink;"
    // Fine tracks and their solder
    "|L 30 14 58 -22 1 teal-; |L 58 -22 58 -84 1 teal-; |L 36 17 63 -19 1 teal-; |L 63 -19 63 -60 1 teal-; |L 63 -60 80 -76 1 teal-;"
    "|L 24 12 53 -25 1 teal-; |L 53 -25 53 -70 1 teal-; |L 53 -70 40 -84 1 teal-; |L 40 -84 40 -110 1 teal-; |E 58 -86 2.4 2.4 gold-;"
    "|L 30 56 56 78 1 teal-; |L 56 78 160 78 1 teal-; |L 36 54 58 73 1 teal-; |L 58 73 160 73 1 teal-; |L 24 58 46 78 1 teal-;"
    "|L 46 78 46 152 1 teal-; |E 46 154 2.4 2.4 gold-; |L 76 -30 160 -30 1 teal-; |L 76 -25 160 -25 1 teal-; |E 74 -30 2 2 gold-; |E 74 -25 2 2 gold-;"
    // A lit track leads to each side's place, in the colour of its arrow
    "R -14 -60 9 86 crimson=; R -11 -60 3 86 red; R -14 50 9 86 navy; R -11 50 3 86 blue;"
    "R -84 28 44 9 forest=; R -84 31 44 3 lime; L 40 32 60 32 9 brown-; L 60 32 82 14 9 brown-; L 40 32 60 32 3 orange; L 60 32 82 14 3 orange;"
    "i -13 -64 google2023_pad_front; i -20 141 google2023_pad_back; i -89 27 google2023_pad_left; i 89 10 google2023_pad_right;"
    "|i 96 -84 google2023_processor; |i 104 -48 google2023_capacitors; |i 98 58 google2023_memory; |i 146 -84 google2023_processor;"
    "|i 34 -38 google2023_resistors; |i 30 88 google2023_resistors; |i 142 116 google2023_capacitors; i 0 38 google2023_socket;"
    "R -160 158 320 112 navy-; R -160 156 320 2 ink; R -160 158 320 2 steel-";
// Serves all four sides: a stands for the first colour of the row that uses the recipe, so red,
// blue, green and orange come from the google2023_pad rows, which the circuit board places by
// name. Shapes are painted in the order written and y grows downwards, so the black ellipse, first
// and 3 lower, shows only as a rim below the coloured one.
constexpr std::string_view pad = "e 0 3 31 11 black; e 0 0 31 11 a; E 0 0 27 8.4 a=; E 0 0 19 5 a-";

// --- The parts of the computer

constexpr std::string_view hdd = "b -14 -16 28 32 steel; e 0 -3 11 11 silver; &L -7 -9 7 3 3 ice; e 0 -3 3 3 coal; l 9 11 3 2 2 gold; R -11 11 4 2 lime";
// The G lays out the keys as a grid: a slash starts a new row, a dot leaves a gap, and a and b
// take the row's colours, green and blue. Each line of keys is written twice to be two cells high,
// with a lone dot as the empty row between lines. A line of keys comes to 40 cells, as in 2 + 11 *
// 3 + 1 + 4, which keeps the right edge straight. The grid runs on across the literals, so nothing
// may be put between them.
constexpr std::string_view keyboard =
    "b -23 -10 46 21 cream; G -20 -7 aa.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.rrrr/aa.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.rrrr/./"
    "bbb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.rrr/bbb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.rrr/./bbbb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bbbbb/"
    "bbbb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bb.bbbbb; R -12 3 24 3 orange; |R 14 3 6 3 blue";
// The black disc, the mint ring and the two crossing pink strokes share the centre 0 6, but each
// shape has its own coordinates, so they must be moved together.
constexpr std::string_view tower = "b -12 -19 24 38 purple; R -8 -15 16 2 ink; R -8 -11 10 2 ink; E 7 -10 1.5 1.5 lime; e 0 6 9 9 black;"
                                   "A 0 6 7 0 360 2 mint; L -4 2 4 10 2 pink; L 4 2 -4 10 2 pink";
// The body reaches up to 2 - 15 = -13, where the upright pink seam starts; it runs down 13 to meet
// the cross seam at 0. A change to the body's height has to move the seam too.
constexpr std::string_view mouse = "a 6 -13 6 270 420 1.6 coal; o 0 2 12 15 pink; &R -12 0 24 1 pink=; &R 0 -13 1 13 pink=; b -2 -9 5 7 yellow; E 0 9 2 2 white";
// Both fans come after the red board, which would otherwise cover them. The sky shapes have size 6
// on black discs of 7, which leaves a dark rim.
constexpr std::string_view graphicCard = "r -12 9 22 4 gold; b -20 -10 41 20 red; r -22 -13 3 28 silver; e -8 0 7 7 black; e 10 0 7 7 black;"
                                         "S -8 0 6 sky; S 10 0 6 sky";
// The stand comes first so that the case hides its top. The row of the switched off monitor paints
// a dark screen with crossed eyes over this one, at coordinates of its own, so it has to follow
// when the screen or the face moves.
constexpr std::string_view monitor = "r -3 10 6 8 steel; b -11 17 22 4 steel; b -22 -18 44 31 cream; R -18 -15 36 23 sky; R -18 4 36 4 lime; f 0 -6 6 happy";

// --- The viruses, in the colours of their arrows

constexpr std::string_view spiky = "|l 0 0 17 -14 3 crimson; |l 0 0 22 4 3 crimson; l 0 0 0 -21 3 crimson; |e 17 -14 4 4 pink; |e 22 4 3.4 3.4 pink;"
                                   "e 0 -21 4 4 pink; |l 7 10 9 18 4 crimson; o 0 0 16 15 red; *; f 0 0 6 evil";
// A bar before a shape draws it on both sides of the middle line, so the five here make ten
// pieces. They come before the body and reach beneath it, which leaves no gap: the feet start at
// 10 while the body goes down to -15 + 28 = 13.
constexpr std::string_view blocky = "|r 11 10 5 9 navy; |r 2 10 5 7 navy; |r 16 -4 7 5 sky; |r 20 -11 4 8 sky; |r 7 -21 4 8 sky; b -17 -15 34 28 blue;"
                                    "&R -17 -10 14 2 ice; &R 6 8 12 2 ice; f 0 -2 6 angry";
// The segments are painted from the tail at 19 12 forward, each over the one behind it, and the
// head last. The worm is not symmetrical, so no shape has the bar, and the face sits at -8 -4 with
// the head instead of in the middle.
constexpr std::string_view worm = "e 19 12 6 6 green; e 11 11 8 8 lime; e 0 9 9 9 green; l -12 -14 -17 -23 2 forest; l -2 -15 2 -24 2 forest;"
                                  "e -17 -23 3 3 yellow; e 2 -24 3 3 yellow; o -7 -4 14 12 lime; *; f -8 -4 5 evil";
// The cream flap spans the whole top edge, -18 to 18, with its tip at 0 -3. The face overlaps that
// tip and therefore has to come after it.
constexpr std::string_view spam = "|p yellow 14 -4 26 -18 24 -2 16 4; |l 8 10 10 19 3 coal; b -18 -13 36 26 orange; p cream -18 -13 18 -13 0 -3;"
                                  "f 0 2 7 angry; e 0 -14 4 4 red";

// The pins run the full 24 units and the body, -9 to 9, covers their middle, so 3 units show on
// each side. Starting at -6, -1 and 4 with a width of 2, they are centred on -5, 0 and 5. Body and
// core take the row's colours a and b, which lets five rows share the recipe.
constexpr std::string_view chip = "R -6 -12 2 24 silver; R -1 -12 2 24 silver; R 4 -12 2 24 silver; R -12 -6 24 2 silver; R -12 -1 24 2 silver;"
                                  "R -12 4 24 2 silver; b -9 -9 18 18 a; b -4 -4 8 8 b; *";
// The digits after an @ are the frames in which a shape is seen. The yellow squares fly outwards
// and shrink, from 8 -14 at size 7 through 16 -22 at 5 to 22 -26 at 3. Two rows play this at
// different speeds, and both need .frames raised if a fifth frame is added.
constexpr std::string_view pixelBurst =
    "@1 s 0 0 20 white; @2 |R 8 -14 7 7 yellow; @2 |R 12 4 6 6 mint; @2 t 0 0 12; @3 |R 16 -22 5 5 yellow; @3 |R 20 10 5 5 mint; @3 R -2 -26 4 4 pink;"
    "@4 |R 22 -26 3 3 yellow; @4 |R 26 16 3 3 mint";
// Three bursts follow each other, at 0 -40, on both sides at 60 10, and at 0 50. Several digits
// keep a shape for several frames: @23 starts the second burst while the first one's ring grows
// from 22 to 36, so the bursts overlap. The highest digit has to agree with the row's .frames, 8.
constexpr std::string_view fireworks =
    "@1 t 0 -40 14; @2 A 0 -40 22 0 360 2 yellow; @23 |t 60 10 12; @3 A 0 -40 36 0 360 1 yellow; @34 |s 30 -70 6 yellow; @4 |A 60 10 22 0 360 2 pink;"
    "@45 t 0 50 14; @5 |A 60 10 32 0 360 1 pink; @56 |s 74 -60 7 mint; @6 A 0 50 26 0 360 2 white; @67 |s 36 84 6 yellow; @78 |t 44 -24 9; @8 |t 80 60 6";

// The row of the calm battle music keeps a pointer to this tune, so it must live as long as the
// table and cannot become a local object.
constexpr art::Piece fightTune{.name = "virus fight", .tempo = 172, .key = 57, .scale = "minor", .chords = "1167 1167 4567 6755"};

constexpr ArtRow pictureRows[] = {
    {.name = "google2023_palm",
     .recipe = "l 2 14 0 -6 3 wood; |p forest 0 -9 9 -11 15 -2 7 -6; |p green 0 -7 3 -17 11 -17 5 -11; |e 2 -5 2 2 brown"},
    {.name = "google2023_chest", .recipe = "e 0 -3 9 6 brown; r -9 -2 18 9 wood; |R 5 -7 2 14 gold; R -9 -2 18 1 gold; R -1 -2 3 4 yellow"},
    {.name = "ui_event_google2023_island", .recipe = islandMap, .size = {206, 220}, .corners = 5, .frames = 2, .seconds = 1},
    {.name = "ui_event_google2023_result", .landscape = beach, .recipe = "i 50 38 google2023_chest", .size = {180, 100}, .corners = 5},
    {.name = "ui_event_google2023_trouble", .from = "ui_event_google2023_small_virus", .motion = art::Hop},
    {.name = "ui_event_google2023_small_virus", .recipe = spiky, .zoom = 0.55f},
    {.name = "ui_event_google2023_character_effect",
     .recipe = "@1 l 26 -2 24 -20 3 wood; @1 b 16 -27 16 9 steel; @234 l 26 -4 8 -10 3 wood; @234 b 1 -18 9 16 steel; @2 s 0 2 10 yellow;"
               "@3 |t 14 6 6; @3 t -8 -14 5; @4 |t 20 10 3",
     .size = {72, 64}, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_event_google2023_playzone_title_success_effect", .recipe = fireworks, .size = {200, 200}, .outline = false, .frames = 8,
     .seconds = 1.2f, .repeat = art::Once},
    {.name = "ui_event_google2023_hdd", .recipe = hdd, .motion = art::Glint},
    {.name = "ui_event_google2023_hdd_off", .from = "ui_event_google2023_hdd", .grey = true},
    {.name = "ui_event_google2023_keyboard", .recipe = keyboard, .colors = "green,blue", .motion = art::Glint},
    {.name = "ui_event_google2023_keyboard_off", .from = "ui_event_google2023_keyboard", .grey = true},
    {.name = "ui_event_google2023_main", .recipe = tower, .motion = art::Glint},
    {.name = "ui_event_google2023_main_off", .from = "ui_event_google2023_main", .grey = true},
    {.name = "ui_event_google2023_mouse", .recipe = mouse, .motion = art::Glint},
    {.name = "ui_event_google2023_mouse_off", .from = "ui_event_google2023_mouse", .grey = true},
    {.name = "ui_event_google2023_graphiccard", .recipe = graphicCard, .motion = art::Glint},
    {.name = "ui_event_google2023_graphiccard_off", .from = "ui_event_google2023_graphiccard", .grey = true},
    {.name = "ui_event_google2023_monitor", .recipe = monitor, .motion = art::Glint},
    {.name = "ui_event_google2023_monitor_off", .from = "ui_event_google2023_monitor",
     .recipe = "R -18 -16 36 23 coal; |L 5 -10 11 -4 1.4 white; |L 11 -10 5 -4 1.4 white; R -4 1 8 1 white", .grey = true},

    // The fight
    {.name = "google2023_pad_front", .recipe = pad, .colors = "red"},
    {.name = "google2023_pad_back", .recipe = pad, .colors = "blue"},
    {.name = "google2023_pad_left", .recipe = pad, .colors = "green"},
    {.name = "google2023_pad_right", .recipe = pad, .colors = "orange"},
    {.name = "google2023_socket",
     .recipe = "|R 4 16 3 8 gold; |R 13 16 3 8 gold; |R 22 16 3 8 gold; |R 31 16 3 8 gold; p coal -44 12 44 12 44 19 -44 19; p steel -34 -17 34 -17 44 13 -44 13;"
               "P navy -29 -13 29 -13 36 9 -36 9; E 0 -2 26 8 blue; E 0 -2 22 6 navy; |E 38 10 1.4 1 gold"},
    {.name = "google2023_processor",
     .recipe = "|R 2 -17 2 34 silver; |R 8 -17 2 34 silver; R -19 -8 38 2 silver; R -19 -1 38 2 silver; R -19 6 38 2 silver; b -15 -13 30 26 coal;"
               "R -10 -7 14 2 steel; R -10 -2 9 1 steel; R -10 1 12 1 steel; E 9 8 1.6 1.6 gold"},
    {.name = "google2023_capacitors",
     .recipe = "b -14 -9 13 21 purple; &R -5 -9 2 21 lilac; e -7.5 -9 6.5 3 silver; b 2 0 11 15 crimson; &R 9 0 2 15 pink; e 7.5 0 5.5 2.6 silver"},
    {.name = "google2023_memory",
     .recipe = "b -30 3 60 5 cream; r -26 -8 52 12 forest; |R 2 -6 9 7 black; |R 14 -6 9 7 black; R -24 2 48 1 gold"},
    {.name = "google2023_resistors",
     .recipe = "R -10 -5 20 1 silver; b -6 -7 12 5 khaki; R -3 -7 1 5 red; R 1 -7 2 5 brown; R -10 4 20 1 silver; b -6 2 12 5 sky; R -3 2 2 5 navy; R 2 2 1 5 gold"},
    {.name = "ui_event_google2023_battle_fan_case", .recipe = "b -25 -25 50 50 coal; E 0 0 23 23 teal; E 0 0 21 21 black; |E 20 -20 2 2 steel; |E 20 20 2 2 steel"},
    {.name = "ui_event_google2023_battle_fan",
     .recipe = "p steel 0 0 -4 -19 10 -16; p steel 0 0 19 -4 16 10; p steel 0 0 4 19 -10 16; p steel 0 0 -19 4 -16 -10; e 0 0 5 5 teal",
     .motion = art::Turn},
    {.name = "ui_event_google2023_battle_slot", .recipe = "B -11 -11 22 22 navy-; B -9 -9 18 18 navy=; E 0 0 2 2 navy", .outline = false},
    {.name = "ui_event_google2023_arrow_front", .recipe = "p white 0 -11 11 1 4 1 4 10 -4 10 -4 1 -11 1"},
    {.name = "ui_event_google2023_arrow_back", .recipe = "p white 0 11 11 -1 4 -1 4 -10 -4 -10 -4 -1 -11 -1"},
    {.name = "ui_event_google2023_arrow_left", .recipe = "p white -11 0 1 11 1 4 10 4 10 -4 1 -4 1 -11"},
    {.name = "ui_event_google2023_arrow_right", .recipe = "p white 11 0 -1 11 -1 4 -10 4 -10 -4 -1 -4 -1 -11"},
    {.name = "ui_event_google2023_battle_bg", .recipe = circuitBoard, .size = {320, 540}, .outline = false},
    {.name = "ui_event_google2023_virus_front", .as = art::Creature, .recipe = spiky},
    {.name = "ui_event_google2023_virus_back", .as = art::Creature, .recipe = blocky},
    {.name = "ui_event_google2023_virus_left", .as = art::Creature, .recipe = worm},
    {.name = "ui_event_google2023_virus_right", .as = art::Creature, .recipe = spam},
    {.name = "ui_event_google2023_virus_burst", .recipe = pixelBurst, .size = {64, 64}, .frames = 4, .seconds = 0.3f, .repeat = art::Once},
    {.name = "ui_event_google2023_battle_effect", .recipe = pixelBurst, .size = {64, 64}, .frames = 4, .seconds = 0.9f, .repeat = art::Once},
    {.name = "ui_event_google2023_battle_best", .from = "icon_crown", .motion = art::Sparkle},

    // The run
    {.name = "event_google2023_monster1", .as = art::StairItem, .recipe = chip, .colors = "green,lime", .zoom = 0.9f, .stairOffset = -0.38f},
    {.name = "event_google2023_monster2", .as = art::StairItem, .recipe = chip, .colors = "blue,ice", .stairOffset = -0.38f},
    {.name = "event_google2023_monster3", .as = art::StairItem, .recipe = chip, .colors = "gold,red", .zoom = 1.2f, .stairOffset = -0.38f},
    {.name = "icon_google2023_chip", .recipe = chip, .colors = "green,gold", .zoom = 0.75f},
    {.name = "ui_event_google2023_icon_computerchip", .recipe = chip, .colors = "green,gold", .motion = art::Flash, .seconds = 0.4f, .repeat = art::Once},
};

// soundCilp supplies the part of the name up to sound_google2023_. A note gives its instrument,
// start, length and pitch: in the fail sound the notes start at 0, 0.18 and 0.36, each where the
// last one ends. The enemy_on sounds climb in eight steps, as many as the largest wave has
// viruses. Rows without designators depend on the order of SoundRow's members.
constexpr SoundRow soundRows[] = {
    // Away from the stairs a calm version is asked for; a fight has none.
    {.name = "event/eventgoogle2023/sound_google2023_battle_bgm_calm", .music = &fightTune},
    {"event/eventgoogle2023/sound_google2023_fix", "wood 0 0.05 700; wood 0.1 0.05 700; bell 0.12 0.25 g6"},
    {.name = "event/eventgoogle2023/sound_google2023_complete", .like = "best"},
    {"event/eventgoogle2023/sound_google2023_map_change", "square 0 0.45 220 5 0.5"},
    {"event/eventgoogle2023/sound_google2023_fail", "square 0 0.18 e4; square 0.18 0.18 c4; square 0.36 0.5 a3 0.5"},
    {.name = "event/eventgoogle2023/sound_google2023_battle_win", .like = "win"},
    {"event/eventgoogle2023/sound_google2023_battle_attack_fail", "saw 0 0.25 140 0.8"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on1", "square 0 0.1 c5"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on2", "square 0 0.1 d5"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on3", "square 0 0.1 e5"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on4", "square 0 0.1 g5"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on5", "square 0 0.1 a5"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on6", "square 0 0.1 c6"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on7", "square 0 0.1 d6"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_on8", "square 0 0.1 e6"},
    {"event/eventgoogle2023/sound_google2023_battle_attack_front", "noise 0 0.08 1500 2"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_damage_front", "square 0 0.14 a5 0.4"},
    {"event/eventgoogle2023/sound_google2023_battle_attack_back", "noise 0 0.08 700 2"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_damage_back", "square 0 0.14 c5 0.4"},
    {"event/eventgoogle2023/sound_google2023_battle_attack_left", "noise 0 0.08 950 2"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_damage_left", "square 0 0.14 e5 0.4"},
    {"event/eventgoogle2023/sound_google2023_battle_attack_right", "noise 0 0.08 1200 2"},
    {"event/eventgoogle2023/sound_google2023_battle_enemy_damage_right", "square 0 0.14 g5 0.4"},
    {"event_google2023_get1", "square 0 0.1 e6"},
    {"event_google2023_get2", "square 0 0.06 e6; square 0.06 0.1 a6"},
    {"event_google2023_get3", "square 0 0.06 e6; square 0.06 0.06 a6; square 0.12 0.14 c7"},
};
// clang-format on

}

// Both spans only view the arrays, which last for the whole program, and take their lengths from
// them, so a new row needs no count changed here.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
