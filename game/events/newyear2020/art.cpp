/*
 * Describes the pictures and sounds of the new year event as two constant tables, exposed through
 * the spans at the end. Most picture rows carry a recipe string or a landscape, while the
 * completed prize and the opening gourd are painted frame by frame in code. Recipes are shared
 * between rows and may name other pictures, so one change can show in several places. The popups
 * ask for pictures, clips and sounds by the names given here, so a rename must be made on both
 * sides.
 */
#include "game/events/newyear2020/art.h"

namespace newyear2020 {
namespace {

// clang-format off
art::Landscape yard()
{
    using namespace art::shape;
    return {.sky = {0xfff4dc, 0xfff4dc, 0xfff4dc, 0xe8f0e0, 0xb8dcf0, 0x90c0ec},
            .ground = {{hills, 0, 140, 12, 0xb8cce0, 0xffffff, 50}, {tiledHouse, 40, 122, 76, 0xfcf0dc, 0x6c7c98, 20},
                       {tiledHouse, 168, 122, 56, 0xf4e4d0, 0x7c84a0, 30}, {bareTree, 108, 122, 44, 0x8c6450, 0x8c6450, 30},
                       {sand, 0, 124, 0, 0xdce8f8, 0xb4c4e8, 0}}};
}

// The scene of yard again, with the same colours for hills, houses, tree and sand, but placed for
// a picture of 320 by 540 instead of 206 by 184.
art::Landscape wideYard()
{
    using namespace art::shape;
    // kite here is the shape from art::shape. The recipe named kite has to stay declared below
    // this function, because a name in this namespace would hide the one brought in by the using
    // directive.
    return {.sky = {0xfff4dc, 0xfff4dc, 0xfff4dc, 0xfff4dc, 0xfff4dc, 0xfff4dc, 0xd0e8ec, 0xa8d0f0, 0x88b4e8},
            .ground = {{hills, 0, 420, 20, 0xb8cce0, 0xffffff, 50}, {tiledHouse, 100, 390, 100, 0xfcf0dc, 0x6c7c98, 20},
                       {tiledHouse, 240, 390, 76, 0xf4e4d0, 0x7c84a0, 30}, {bareTree, 180, 390, 58, 0x8c6450, 0x8c6450, 30},
                       {kite, 206, 464, 18, 0xfcf8ec, 0xe07068, 0}, {sand, 0, 392, 0, 0xdce8f8, 0xb4c4e8, 0}}};
}

// What stands in the snow before the board.
constexpr std::string_view jar =
    "E 2 15 17 3 silver; o 0 2 14 14 brown; *; &L -14 4 14 4 1 wood; b -10 -15 20 5 brown; e 0 -16 10 3.4 white";
constexpr std::string_view snowChild =
    "E 2 19 18 3 silver; |l 10 4 19 -3 1.6 brown; o 0 9 13 11 white; l -8 0 8 0 4 red; l 5 1 8 10 3 red; o 0 -9 11 9 white;"
    "f 0 -8 5 happy; e 0 -16 10 4 navy; |e 10 -11 2.4 5 navy; e 0 -20 2.4 2.4 gold";
// The names in it must match rows of pictureRows: newyear_jar, newyear_snow_child and
// event_newyear.
constexpr std::string_view yardThings =
    "E -70 122 46 3 white; E 84 128 40 3 white; E 0 204 60 3 white; E -118 186 44 5 white; E 122 190 40 5 white;"
    "i -132 184 newyear_jar; i -76 186 newyear_jar; i -101 193 newyear_jar; i 94 190 newyear_snow_child; i 134 186 newyear_jar;"
    "i 58 200 event_newyear; E -44 200 3 1.4 silver; E -32 194 3 1.4 silver; E -18 199 3 1.4 silver; E -6 193 3 1.4 silver;"
    "E 8 198 3 1.4 silver; E 20 192 3 1.4 silver; E 34 197 3 1.4 silver";

// --- The board: a straw mat with the ring painted on it

constexpr std::string_view mat =
    "b -106 -106 212 212 crimson; b -102 -102 204 204 khaki;"
    "|&R 10 -102 1 204 khaki-; |&R 30 -102 1 204 khaki-; |&R 50 -102 1 204 khaki-; |&R 70 -102 1 204 khaki-; |&R 90 -102 1 204 khaki-;"
    "&R -102 -90 204 1 khaki-; &R -102 -70 204 1 khaki-; &R -102 -50 204 1 khaki-; &R -102 -30 204 1 khaki-; &R -102 -10 204 1 khaki-;"
    "&R -102 10 204 1 khaki-; &R -102 30 204 1 khaki-; &R -102 50 204 1 khaki-; &R -102 70 204 1 khaki-; &R -102 90 204 1 khaki-;"
    "|L 80 -80 80 80 5 brown; L -80 -80 80 -80 5 brown; L -80 80 80 80 5 brown";

// Kept apart from the mat, so the big board can loop these two frames over a still picture. The
// small mat does without it.
constexpr std::string_view matMiddle =
    "E 0 0 47 47 crimson; E 0 0 44 44 cream; A 0 0 39 0 360 1.4 gold;"
    "i -21 0 newyear_stick_round_small; i -7 -3 newyear_stick_flat_small; i 7 3 newyear_stick_round_small; i 21 0 newyear_stick_round_small;"
    "@1 |t 46 -44 6; @2 |t 46 44 6; @2 |t 46 -44 3; @1 |t 46 44 3";

constexpr std::string_view roundSide =
    "l 0 -36 0 36 22 wood; &R -7 -40 2 80 wood+; &L -5 -27 5 -17 2.4 ink; &L 5 -27 -5 -17 2.4 ink; &L -5 -5 5 5 2.4 ink; &L 5 -5 -5 5 2.4 ink;"
    "&L -5 17 5 27 2.4 ink; &L 5 17 -5 27 2.4 ink";
// Begins with the same stroke as roundSide, so the two sides of a stick share their basic shape.
constexpr std::string_view flatSide = "l 0 -36 0 36 22 wood; L 0 -36 0 36 17 cream; L -3 -30 -2 10 1 khaki; L 3 -8 4 32 1 khaki";
constexpr std::string_view twoSticks = "l 6 -9 -5 9 6 cream; l -6 -9 5 9 6 wood; G -5 -7 #.#/.#./#.#; G 1 3 #.#/.#./#.#; b -5 -1 10 3 red";

// The year of the rat
constexpr std::string_view rat =
    "l 7 12 15 6 1.6 pink; @1 |e 4 15 3 2 pink; @2 |e 6 15 3 2 pink; o 0 8 8 7 blue; &L -3 2 2 9 1.4 white; L 1 8 3 13 1.6 red;"
    "@1 |l 7 5 11 9 4 yellow; @2 |l 7 5 12 1 4 yellow; |e 9 -12 6 6 white; |E 9 -12 3.4 3.4 pink; o 0 -4 10 8 white; f 0 -4 4 cute; E 0 -2 1.2 1 red";

// --- Gourds and prizes

constexpr std::string_view smallGourd = "l 0 -9 3 -14 2.4 forest; e -5 -10 4 2.4 green; e 0 1 11 10 lime; |&A -6 1 12 40 140 1 lime-; *";
// The base of the first tap picture and of paintOpening alike, so a change of shape carries
// through the taps and the opening.
constexpr std::string_view gourd =
    "l 0 -40 7 -54 6 forest; a 17 -52 7 250 560 2 green; e 0 0 48 43 lime; |&A -22 0 56 35 145 1.6 lime-; |&A -70 0 82 55 125 1.6 lime-; *;"
    "p green -2 -42 -14 -55 -30 -50 -34 -38 -18 -34; L -4 -42 -26 -44 1 forest";

// Shown whole in the gauge and cut in quarters by paintCompletion, so both follow a change here.
// The same goes for kite.
constexpr std::string_view medicine =
    "e 0 0 28 28 gold; E 0 0 25 25 navy; l 10 4 21 -5 5 brown; a -14 3 6 180 360 2.4 wood; o 0 6 15 13 brown; *; &R -15 8 30 2 cream;"
    "p white -12 -2 -8 -10 8 -10 12 -2 5 -4 0 -1 -5 -4; L -9 -6 9 -6 1.4 red; E 17 -13 3 2.4 white; E 13 -17 2 1.6 white; e -12 17 6 2.4 green";
constexpr std::string_view kite =
    "e 0 0 28 28 gold; E 0 0 25 25 sky; |l 10 16 14 22 2 red; r -13 -18 26 35 white; &E 0 -18 8 7 red; |&P blue 13 17 13 6 4 17;"
    "|L -12 -17 12 16 1 wood; L 0 -17 0 16 1 wood; e 0 0 6 6 red; E 0 0 4 4 sky";

// Four quarters come together, and what they make bursts.
template <bool isKite> Image paintCompletion(int frame)
{
    // How far the quarters stand from their places, by frame: closed at frame 5, a small rebound
    // of 2 at frame 6, then closed for good.
    constexpr int room = 140, gaps[] = {36, 26, 17, 10, 4, 0, 2, 0};
    const Image whole = art::pictureOf({.recipe = isKite ? kite : medicine}).image;
    // The clip has 14 frames but the list 8, so frames 8 to 13 repeat the last 0.
    const int gap = gaps[std::min<std::ptrdiff_t>(frame, std::ssize(gaps) - 1)];
    Image image(room, room);
    // Centres one coordinate in the room, then pushes it outwards by gap. With a length of 60 and
    // a gap of 36, pixel 29 goes to 40 + 29 - 36 = 33 and pixel 30 to 106. A picture may be 68
    // long at most: its last pixel then lands on 36 + 67 + 36 = 139, the edge of the room.
    const auto moved = [gap](int place, int length) { return (room - length) / 2 + place + (place < length / 2 ? -gap : gap); };
    for (int y = 0; y < whole.height(); ++y)
        for (int x = 0; x < whole.width(); ++x) image.set(moved(x, whole.width()), moved(y, whole.height()), whole.at(x, y));
    // The sparks start as the quarters first meet and are drawn last, over the picture. They have
    // the size of the room, so 0, 0 lines them up. frame % 3 repeats their three frames, beginning
    // with 2 at frame 5.
    if (frame >= 5)
        image.draw(art::pictureOf({.recipe = "@1 |t 26 -26 9; @2 |t 34 18 8; @3 |t 14 -38 7", .size = {room, room}, .frames = 3}, frame % 3).image, 0, 0);
    return image;
}

// Paints the gourd split along a jagged line over a glow, its halves further apart with each
// frame. The gourd is drawn afresh from its recipe, without the cracks of the tap pictures.
Image paintOpening(int frame)
{
    constexpr int width = 190, height = 120;
    // The same 120 by 120 as gourdRoom, so the gourd keeps its scale when the opening follows the
    // last tap picture.
    const Image whole = art::pictureOf({.recipe = gourd, .size = {height, height}}).image;
    Image image = art::pictureOf({.recipe = "S 0 0 44 yellow; S 0 0 28 white", .size = {width, height}, .outline = false}).image;
    // Runs 3, 12, 19, 25, 29, 32, 33 for frames 0 to 6, fast and then slower. After frame 6 the
    // product falls, so a longer clip would draw the halves together again. At 33 the left strip
    // starts at 35 - 33 = 2 and the right one ends at 188, just inside the width of 190.
    const int gap = 3 + frame * (12 - frame) * 5 / 6;
    for (int y = 0; y < height; ++y) {
        // Swings between 55 and 65 every 20 rows: row 0 gives 60 + 10 - 5 = 65, row 10 gives 55.
        const int crack = height / 2 + std::abs(y % 20 - 10) - 5;
        // Both strips keep the full 120, so a pixel holds its x and only the place of drawing
        // moves it.
        Image left(height, 1), right(height, 1);
        for (int x = 0; x < height; ++x) (x < crack ? left : right).set(x, 0, whole.at(x, y));
        image.draw(left, (width - height) / 2 - gap, y);
        image.draw(right, (width - height) / 2 + gap, y);
    }
    return image;
}

// Shared by the four tap pictures, so the gourd does not jump in size when one replaces another.
constexpr art::Size gourdRoom{120, 120};

// The tap pictures end in the level that shake appends, and the cells share the prefixes handed to
// layBoard. From the second on, a tap picture builds on the one before and adds only its own
// cracks. The spinning stick is a film of other rows, with the edge between the two sides both
// ways, so it seems to turn.
constexpr ArtRow pictureRows[] = {
    {.name = "newyear_small_mat", .recipe = mat, .zoom = 0.6f},
    {.name = "newyear_small_gourd", .recipe = smallGourd, .zoom = 0.75f},
    {.name = "newyear_gourd", .recipe = smallGourd, .zoom = 1.3f},
    {.name = "newyear_stick_round_small", .recipe = roundSide, .zoom = 0.55f},
    {.name = "newyear_stick_flat_small", .recipe = flatSide, .zoom = 0.55f},
    {.name = "icon_newyear_sticks", .recipe = twoSticks, .zoom = 0.8f},
    {.name = "event_newyear_item", .as = art::StairItem, .recipe = twoSticks, .zoom = 1.1f},
    {.name = "event_newyear", .as = art::StairItem,
     .recipe = "p blue -7 -13 7 -13 3 -6 -3 -6; o 0 2 11 10 red; &R -11 -8 6 20 blue; &R 5 -8 6 20 green; *; b -5 -8 10 3 gold; E 0 3 3 3 gold"},

    // Four sticks are thrown up and come down.
    {.name = "ui_event_button",
     .recipe = "E 0 15 15 3 khaki; @1 l -11 0 -9 13 5 wood; @1 l -4 0 -3 14 5 cream; @1 l 4 0 3 14 5 wood; @1 l 11 0 9 13 5 cream;"
               "@24 l -15 -2 -7 8 5 cream; @24 l -6 -10 -2 3 5 wood; @24 l 7 -9 1 3 5 cream; @24 l 15 -1 7 8 5 wood;"
               "@3 l -17 -6 -6 -2 5 wood; @3 l -6 -16 -3 -4 5 wood; @3 l 3 -15 7 -4 5 cream; @3 l 17 -8 7 0 5 cream",
     .zoom = 0.72f, .size = {34, 30}, .frames = 4, .seconds = 0.8f, .repeat = art::Loop},
    {.name = "ui_event_newyear_yard", .landscape = yard, .recipe = "i -85 -2 newyear_jar; i 85 -2 newyear_snow_child; i 0 22 newyear_small_mat; @1 t -84 28 3; @2 t 80 -30 3",
     .size = {206, 184}, .corners = 5, .frames = 2, .seconds = 1},
    {.name = "event_newyear_small_cell_coin", .recipe = "e 0 0 13 13 cream; i 0 0 icon_coin"},
    {.name = "event_newyear_small_cell_gem", .recipe = "e 0 0 13 13 cream; i 0 0 icon_gem"},
    {.name = "event_newyear_small_cell_gourd", .recipe = "e 0 0 15 15 red; E 0 0 12 12 yellow+; i 0 -1 newyear_small_gourd"},
    {.name = "event_newyear_gourd_left", .recipe = smallGourd, .zoom = 1.3f, .motion = art::Sway, .pivot = art::feet},
    {.name = "ui_event_newyear_medicine_gauge", .recipe = medicine},
    {.name = "ui_event_newyear_kite_gauge", .recipe = kite},
    {.name = "newyear_janggeum_complete", .paint = paintCompletion<false>, .frames = 14, .seconds = 1.5f, .repeat = art::Once},
    {.name = "newyear_kite_complete", .paint = paintCompletion<true>, .frames = 14, .seconds = 1.5f, .repeat = art::Once},

    {.name = "newyear_jar", .recipe = jar},
    {.name = "newyear_snow_child", .recipe = snowChild},
    {.name = "event_newyear_board_yard", .landscape = wideYard, .recipe = yardThings, .size = {320, 540}, .outline = false},
    {.name = "event_newyear_board", .recipe = mat},
    {.name = "event_newyear_board_effect", .recipe = matMiddle, .size = {110, 110}, .outline = false, .frames = 2},
    {.name = "event_newyear_board_character", .recipe = rat, .size = {36, 40}, .frames = 2},
    {.name = "event_newyear_cell_coin", .recipe = "e 0 0 19 19 orange; E 0 0 16 16 cream; i -5 3 icon_coin; i 5 -2 icon_coin"},
    {.name = "event_newyear_cell_gem", .recipe = "e 0 0 19 19 blue; E 0 0 16 16 cream; i 0 1 icon_gem"},
    {.name = "event_newyear_cell_gourd", .recipe = "e 0 0 22 22 red; E 0 0 19 19 yellow+; i 0 -2 newyear_gourd", .motion = art::Glint},

    {.name = "event_newyear_blanket", .recipe = "e 0 0 100 72 crimson; E 0 0 94 66 gold; E 0 0 91 63 forest; A 0 0 50 0 360 1 green"},
    {.name = "event_newyear_stick_round", .recipe = roundSide},
    {.name = "event_newyear_stick_flat", .recipe = flatSide},
    {.name = "event_newyear_stick_edge", .recipe = "l 0 -40 0 40 12 wood; &R 2 -48 5 96 cream"},
    {.name = "event_newyear_stick_spin", .film = "event_newyear_stick_round event_newyear_stick_edge event_newyear_stick_flat event_newyear_stick_edge",
     .seconds = 0.24f, .repeat = art::Loop},

    {.name = "event_newyear_gourd_leaves",
     .recipe = "l -70 10 70 10 4 forest; |e 62 0 17 10 green; |&L 48 5 76 -4 1 forest; |e 34 10 20 11 green; |&L 18 8 50 13 1 forest;"
               "e 0 14 18 10 green; |s 78 12 8 white; |E 78 12 2.4 2.4 yellow"},
    {.name = "event_newyear_gourd_hit1", .recipe = gourd, .size = gourdRoom},
    {.name = "event_newyear_gourd_hit2", .from = "event_newyear_gourd_hit1", .recipe = "L 5 -40 -5 -30 2 ink; L -5 -30 5 -20 2 ink", .size = gourdRoom},
    {.name = "event_newyear_gourd_hit3", .from = "event_newyear_gourd_hit2",
     .recipe = "L 5 -20 -5 -10 2.4 ink; L -5 -10 5 0 2.4 ink; L 5 -20 17 -22 1.4 ink; L -5 -10 -16 -5 1.4 ink", .size = gourdRoom},
    {.name = "event_newyear_gourd_hit4", .from = "event_newyear_gourd_hit3",
     .recipe = "L 5 0 -5 10 4 ink; L -5 10 5 20 4 ink; L 5 20 -5 30 3 ink; L 5 20 20 24 1.4 ink; L 5 0 -5 10 1.6 yellow; L -5 10 5 20 1.6 yellow; t 0 8 7",
     .size = gourdRoom},
    {.name = "newyear_gourd_hit", .recipe = "@1 s 0 -10 14 white; @2 |t 24 -28 9; @2 |p lime 30 0 38 -4 36 5; @3 |t 44 -44 6; @3 |p lime 52 6 58 2 57 10",
     .size = {130, 110}, .frames = 3, .seconds = 0.24f, .repeat = art::Once},
    {.name = "newyear_gourd_open", .paint = paintOpening, .frames = 7, .seconds = 0.8f, .repeat = art::Once},
};

// The last row has no notes of its own and borrows the sound named unlock.
constexpr SoundRow soundRows[] = {
    {"sound_newyear_throw_yut", "sine 0 0.3 300 2.4 0.4 0.1; wood 0.8 0.06 g5; wood 0.84 0.06 d5; wood 0.9 0.06 a5; wood 0.95 0.08 e5"},
    {"sound_newyear_move_unit", "sine 0 0.1 420 1.7 0.6; wood 0.18 0.06 c5"},
    {"sound_newyear_gourd_hit", "wood 0 0.12 190 0.8; noise 0 0.05 900 0.6 0.5"},
    {"sound_newyear_gourd_complete", "noise 0 0.16 1200 0.3; wood 0 0.14 140 0.6; bell 0.15 0.2 g5; bell 0.27 0.2 c6; bell 0.39 0.5 g6"},
    {.name = "sound_newyear_reward_complete", .like = "unlock"},
};
// clang-format on

}

// A view of the array above, which lives as long as the program, so nothing is copied.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
