/*
 * Holds the pictures and sounds of the drawing quiz as constant tables of named rows, which the
 * popup reaches by name. Most rows carry a recipe, a string of drawing steps; the cover over a new
 * drawing is painted pixel by pixel instead, and the pictures of the meanings come from
 * paintMeaning under one family name. Rows can depend on one another, since a recipe may place
 * another row's picture by its name. The constants and helpers ahead of the table give rows that
 * belong together the same size, zoom or timing, and the two spans at the end make the tables
 * visible outside the unnamed namespace.
 */
#include "game/events/drawing_quiz/art.h"

namespace drawing_quiz {
namespace {

// The size that a drawing and its cover share. The popup puts both on the easel without an offset,
// so the cover hides the drawing up to its edges only while the two are equal: paintCover() makes
// its image from this, and drawing() puts it in each row. The recipes are written for it too. At
// zoom 2, half the width is 90 / 2 = 45 units and half the height 60 / 2 = 30, so a smaller sheet
// would cut off drawings that reach to 44 and 29.
constexpr art::Size sheet{180, 120};
// Used in two places that have to agree: the row of ui_event_catchmind_quiz_on asks for this many
// frames, and paintCover() divides the way across the sheet by it. A higher number makes each step
// of the wiping smaller. Counted from 0, the last frame is 4, so the brush stops one step short of
// the whole way; the popup destroys the cover when the clip has ended, and what is left of the
// paper goes with it.
constexpr int coverFrames = 5;

// Blank paper, which broad strokes wipe away from the upper left.
Image paintCover(int frame)
{
    // Only the set() below puts white on this image. A wiped pixel is therefore not painted at all
    // but left as the new image has it, and the wiping depends on such pixels letting the drawing
    // under the cover show through.
    Image paper(sheet.width, sheet.height);
    // How far the brush has come, measured along x + y, which runs from 0 in the upper left corner
    // to 179 + 119 = 298 in the lower right. Width and height add up to 300, so each frame moves
    // on by 300 / 5 = 60, which gives 0, 60, 120, 180 and 240. The multiplication comes before the
    // division, so with a number of frames that does not divide 300 the rounding would not add up
    // from frame to frame.
    const int wiped = frame * (sheet.width + sheet.height) / coverFrames;
    // A pixel stays white while x + y plus a zigzag is at least wiped. The zigzag depends on x - y
    // alone and swings between 0 and 16 over every 32 steps, which breaks the straight edge into
    // strokes. In frame 1, with wiped at 60, the pixel 20 20 has 40 + |120 % 32 - 16| = 48 and is
    // wiped, while 30 30 has 60 + 8 = 68 and stays. The height is added because x - y goes down to
    // -119, and a negative remainder would spoil the pattern.
    for (int y = 0; y < sheet.height; ++y)
        for (int x = 0; x < sheet.width; ++x)
            if (x + y + std::abs((x - y + sheet.height) % 32 - 16) >= wiped) paper.set(x, y, rgb(0xffffff));
    // Frame 0 comes back as unbroken white, because no sum is below 0, so the drawing is fully
    // hidden when the clip begins. Frame 4 has white only towards the lower right, where the sum
    // reaches 240.
    return paper;
}

// clang-format off
constexpr std::string_view cow =
    "|l 6 -8 9 -12 2.4 cream; |e 11 -4 4 2 wood; o 0 -1 9 9 wood; f 0 -3 4 cute; o 0 6 8 4 pink; |E 3 6 1 1.2 crimson";

// The popup shows this behind the drawing both in the quiz and in its result. Its white sheet is
// 182 by 122, two more each way than a drawing, so the paper reaches a little past it. The middle
// of that sheet is at -68 + 122 / 2 = -7 and not at 0, and the popup sets this sprite at 0 -20
// while the drawing goes to the middle of the group; if one of these moves, the other has to
// follow. Drawings without a background of their own, such as the diamond, have this white behind
// them.
constexpr std::string_view easel =
    "|l 60 40 68 78 6 wood; b -95 -72 190 130 wood; R -91 -68 182 122 white+; b -98 56 196 6 brown; b -14 -76 28 8 steel;"
    "l -80 53 -66 53 3 red; l -60 54 -48 53 3 blue";

// The background of the ready panel. The popup writes the heading at -80 110 and the number of the
// quiz at -80 25, and stands the idle painter at 172 -215, all measured from the middle of this
// picture. Whatever is moved in the recipe may need those three positions changed as well. The
// first entry starts at -98 -78 and is 196 by 156, which is the size that the row gives, so the
// recipe is centred on 0 0 and fills its picture.
constexpr std::string_view studio =
    "R -98 -78 196 156 khaki+; R -96 -70 11 4 ginger+; R -90 -65 11 4 ginger+; R -96 -60 11 4 ginger+; R -94 8 11 4 ginger+;"
    "R -88 13 11 4 ginger+; R 84 -8 11 4 ginger+; R 88 -3 11 4 ginger+; R -8 -74 11 4 ginger+; R 4 -74 11 4 ginger+;"
    "R -2 -69 11 4 ginger+; R -98 24 196 20 teal; |R 7 26 1 18 teal-; |R 21 26 1 18 teal-; |R 35 26 1 18 teal-; |R 49 26 1 18 teal-;"
    "|R 63 26 1 18 teal-; |R 77 26 1 18 teal-; |R 91 26 1 18 teal-; R -98 23 196 2 cream; R -98 44 196 34 wood+; R -98 42 196 3 wood-;"
    "R -98 54 196 1 wood; R -98 66 196 1 wood; |R 44 45 1 9 wood; |R 70 55 1 11 wood; |R 12 67 1 11 wood; E -27 68 42 4 wood;"
    "E 58 72 26 4 wood; b 32 -72 58 50 white; R 35 -69 52 44 sky; E 48 -60 8 3 white+; E 54 -62 5 3 white+; E 78 -60 5 5 yellow+;"
    "P teal+ 35 -25 35 -36 50 -48 62 -38 72 -44 87 -32 87 -25; P lime 35 -25 35 -30 60 -35 87 -28 87 -25; R 60 -69 2 44 white;"
    "R 35 -49 52 1 white; b 28 -24 66 4 wood; b -96 -46 19 24 gold; R -93 -43 13 18 navy; S -86 -35 5 yellow; b -96 -16 19 16 wood;"
    "R -93 -13 13 10 pink+; H -86 -8 3.4 red;"
    "l -27 -62 -27 60 5 wood-; l -50 20 -60 68 5 wood; l -4 20 6 68 5 wood; b -72 -56 90 76 wood; R -69 -53 84 70 white+; b -76 18 98 6 brown;"
    "E -60 -44 5 4 yellow; E 6 8 5 4 sky; E 1 12 2 2 sky; E -34 66 14 4 red; E -16 70 4 2 red; E 24 60 8 3 blue;"
    "l -86 54 -91 34 2 wood; e -91 32 2.4 4 green; l -82 54 -79 36 2 wood; e -79 34 2.4 4 magenta; b -93 50 18 20 silver; &R -93 56 18 7 purple";

// Three strokes of a broad brush, still wet.
constexpr std::string_view splash =
    "l -34 14 -34 24 3 a; l 38 14 38 21 3 a; l -54 11 58 8 14 a; l -60 -8 52 -12 14 a; l -64 2 66 -1 16 a; L -56 -11 -20 -13 1 a+; L 30 12 56 10 1 a-;"
    "L -66 1 -50 1 1 a+; L 50 -3 68 -3 1 a+; e 79 -12 3 3 a; e 72 -19 2 2 a; e -77 11 3 3 a; e -70 18 2 2 a";

// On the sheet, 0 0 is its middle and 44 29 its corner.
constexpr ArtRow drawing(std::string_view name, std::string_view recipe)
{
    // The zoom ties a recipe to the sheet: 44 * 2 = 88 lies within the 90 from the middle to the
    // side, and 29 * 2 = 58 within the 60 to the top, which leaves a margin of 2. The drawing of
    // each quiz goes through here, so they all have the size of the cover. The small catchmind_
    // pictures are rows of their own with their own zoom and without this size, as they are placed
    // inside other drawings.
    return {.name = name, .recipe = recipe, .zoom = 2, .size = sheet};
}

// The painter's rows differ in name, person and motion only, so everything else about them is set
// in this one place. The views passed in are of string literals, which live as long as the
// program, so the row may keep them.
constexpr ArtRow painter(std::string_view name, std::string_view person, art::Motion motion)
{
    // The 0.8 seconds are also the time after which the popup changes painter_on to painter_off,
    // so the two numbers belong together: a longer motion here would be cut short there. The pivot
    // at the feet gives the clips one common point to stand on. The popup swaps them on the same
    // object during a quiz and uses the same painterAt for the result, so a row with another pivot
    // would make the figure jump.
    return {.name = name, .person = person, .motion = motion, .seconds = 0.8f, .pivot = art::feet};
}

// A macro and not a constant, because the compiler joins string literals that stand side by side,
// but not a literal and a variable: PAINTER "face=smile" becomes a single string. The space at the
// end is needed to keep tool=brush apart from the word that follows it. A change to the hair or
// the clothes here reaches all five painters at once. The #undef after the table ends its use
// there.
#define PAINTER "hair=wavy:ginger hat=beret:teal top=apron:white:yellow legs=long:navy tool=brush "

// The popup joins ui_event_catchmind_quiz_ with a quiz's name or a word such as easel, so a new
// quiz needs a drawing whose name ends in exactly the quiz's name. The family row stands for the
// meanings, which have no rows of their own; its examples repeat the forty names of the drawings
// in the same order. In a recipe, i places another row, as safari does four times with
// catchmind_fly, so renaming a catchmind_ row means searching the recipes. Cow and calf share a
// recipe at zoom 2 and 1.1, and answer and fail share the splash in two colours.
constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_catchmind_quiz_studio", .recipe = studio, .size = {196, 156}, .corners = 5},
    {.name = "ui_event_catchmind_quiz_easel", .recipe = easel, .size = {200, 164}},
    {.name = "ui_event_catchmind_quiz_on", .paint = paintCover, .frames = coverFrames, .seconds = 1, .repeat = art::Once},
    {.name = "ui_event_catchmind_quiz_answer", .recipe = splash, .colors = "green"},
    {.name = "ui_event_catchmind_quiz_fail", .recipe = splash, .colors = "red"},
    {.name = "menu_drawing_quiz",
     .recipe = "|l 9 -14 14 20 2.6 wood; l 9 -14 14 20 2.6 wood; b -14 -14 28 24 white; E -4 -3 5 5 yellow; P green -14 10 -14 4 -2 0 14 6 14 10; l 4 8 16 -6 3 brown; l 3 9 5 7 4 red", .zoom = 0.75f},
    {.name = "ui_event_catchmind_hint_card", .recipe = "b -14 -15 28 30 yellow; R -12 -13 24 25 white+"},
    {.name = "ui_event_catchmind_hint_cover", .recipe = "R -18 -13 36 26 lilac; |L 18 -5 10 -13 1 lilac+; |L 18 5 10 13 1 lilac+", .size = {36, 26}, .corners = 2},
    {.name = "ui_event_catchmind_meaning_", .family = paintMeaning, .examples = "shootingstar diamond kickboard crucian beach sushi star looper rainbow scallions bulldog sealevel safari beefsoup sonogong idolsinger bald driver pineapple smallbusiness jellyfish toy payphone bridge plumber concentration spatula nuclearfamily summervacation forkcrane saltgrilled pants sheep boycott acorn swallow fire cinema candy draw"},
    painter("ui_event_catchmind_quiz_painter_idle", PAINTER "face=smile", art::Breathe),
    painter("ui_event_catchmind_quiz_painter_on", PAINTER "face=tough", art::Shake),
    painter("ui_event_catchmind_quiz_painter_off", PAINTER "face=grin", art::Breathe),
    painter("ui_event_catchmind_quiz_painter_glad", PAINTER "face=happy hands=cheer", art::Hop),
    painter("ui_event_catchmind_quiz_painter_sorry", PAINTER "face=eyes", art::Sway),

    // What several drawings show
    {.name = "catchmind_cow", .recipe = cow, .zoom = 2},
    {.name = "catchmind_calf", .recipe = cow, .zoom = 1.1f},
    {.name = "catchmind_ox", .recipe = "|l 6 -8 9 -14 2.4 cream; o 0 6 9 9 brown; o 0 -3 9 8 wood; f 0 -5 4 cute; o 0 3 8 4 pink; |E 3 3 1 1.2 crimson", .zoom = 2.5f},
    {.name = "catchmind_fly", .recipe = "|L 3 4 8 9 0.8 ink; |e 6 1 4 6 ice; e 0 3 4 7 coal; e 0 -5 4 3.4 coal; |e 3 -6 2.6 3 red", .zoom = 2},
    {.name = "catchmind_radish", .recipe = "|l 0 -8 5 -16 3 green; l 0 -8 0 -17 3 green; p white -4 11 4 11 0 18; e 0 2 8 12 white; &R -9 -11 18 7 lime; f 0 2 4 cute", .zoom = 2},
    {.name = "catchmind_hand", .recipe = "l -6 7 -12 0 4 peach; l -5 2 -7 -12 3.6 peach; l -1 2 -1 -15 3.6 peach; l 3 2 5 -13 3.6 peach; l 6 4 10 -8 3.4 peach;"
                                         "o 0 6 8 8 peach; b -6 13 12 4 blue", .zoom = 2},
    {.name = "catchmind_ball", .recipe = "e 0 0 12 12 white; &P black 0 -5 5 -1 3 4 -3 4 -5 -1; |&E 11 -4 3 4 black; |&E 7 10 4 3 black; &E 0 -12 4 2.4 black", .zoom = 2},
    {.name = "catchmind_atom", .recipe = "e 0 0 11 11 yellow; |P ink 0 0 4.6 -8 8 -5 9 0; P ink 0 0 4.6 8 0 9.4 -4.6 8; E 0 0 3 3 yellow; E 0 0 1.8 1.8 ink", .zoom = 2},
    {.name = "catchmind_fork", .recipe = "l 0 -11 0 2 2.4 silver; |l 3.4 3 3.4 11 1.4 silver; l 0 3 0 11 1.4 silver; b -4 1 8 4 silver", .zoom = 2},

    // A star, a dropping and a star, falling through the night
    drawing("ui_event_catchmind_quiz_shootingstar",
        "B -44 -29 88 58 navy; t -30 -20 3; t 34 20 3; t 4 -22 2; L -18 6 22 -22 1 sky; L 6 2 36 -24 1 sky;"
        "L -16 20 40 -2 1 sky; s -27 12 12 yellow; e 0 9 12 5 wood; e 0 3 9 4 wood; e 0 -2 6 4 wood; p wood -2 -4 3 -10 4 -3;"
        "f 0 5 4 cute; s 27 -10 12 yellow"),
    drawing("ui_event_catchmind_quiz_diamond",
        "p sky -26 -8 -15 -22 15 -22 26 -8 0 25; &P ice -26 -8 -15 -22 15 -22 26 -8; &P white -9 -8 0 -22 9 -8;"
        "&P sky+ -9 -8 9 -8 0 25; L -25 -8 25 -8 0.6 blue; |L 9 -8 0 24 0.6 blue; |L 9 -8 15 -21 0.6 blue; s -31 -19 4 yellow;"
        "s 28 10 5 yellow; s -22 14 3 yellow"),
    drawing("ui_event_catchmind_quiz_kickboard",
        "L 28 4 42 4 1 grey; L 24 -3 36 -3 1 grey; l -22 19 -15 -22 3 silver; l -23 -23 -8 -22 3.4 red; l -20 11 -12 18 3 blue;"
        "l -12 18 22 18 4 blue; |e 22 21 6 6 black; |E 22 21 2.4 2.4 yellow"),
    drawing("ui_event_catchmind_quiz_crucian",
        "A -10 -20 4 200 360 1 grey; A 2 -23 4 200 360 1 grey; A 13 -19 4 200 360 1 grey; e 0 19 38 7 white;"
        "p wood+ 16 4 35 -10 31 4 35 17; p wood+ -8 -9 8 -16 14 -4; e -6 4 27 15 wood+; A -26 4 13 40 140 1 brown;"
        "A -6 -2 4 20 160 0.8 brown; A -6 8 4 20 160 0.8 brown; A 3 3 4 20 160 0.8 brown; A 11 3 3 20 160 0.8 brown;"
        "E -23 0 2 2 brown; e 3 15 7 4 crimson"),
    drawing("ui_event_catchmind_quiz_beach",
        "R -44 -29 88 30 ice; R -44 -4 88 18 sky; e -28 -18 7 7 orange; P khaki+ -44 16 -10 9 44 6 44 29 -44 29;"
        "L -44 15 -10 8 1.6 white; L -10 8 44 5 1.6 white; l 18 22 22 -10 1.4 wood; p red 2 -6 10 -18 24 -21 36 -15 42 -3;"
        "&P white 24 -22 14 -3 27 -3; s -14 21 5 orange; e 2 20 4 4 blue"),
    // A candle in a bowl of rice
    drawing("ui_event_catchmind_quiz_sushi",
        "e 0 4 21 10 white; b -4 -16 8 16 red; e 0 -22 3.4 6 orange; E 0 -20 1.6 3 yellow+;"
        "p blue -24 6 24 6 18 20 9 26 -9 26 -18 20; &R -24 12 48 2 white; |L 9 -2 11 -1 0.8 grey; |L 14 2 16 2 0.8 grey;"
        "l 30 26 36 -10 1.6 wood; l 34 26 41 -9 1.6 wood"),
    // A tooth and a star part
    drawing("ui_event_catchmind_quiz_star",
        "l -32 4 -33 20 7 white; l -18 4 -17 20 7 white; o -25 0 14 12 white; f -25 0 5 sad; s 26 7 17 yellow; f 26 7 4 sad;"
        "h 0 -17 9 red; P clear -1 -28 2 -28 0 -20 3 -16 1 -6 -1 -6 0 -15 -3 -20; e -38 -12 1.6 3 sky"),
    // A ruler that crawls
    drawing("ui_event_catchmind_quiz_looper",
        "|l 10 8 11 16 1.6 green; |l 22 8 23 16 1.6 green; l 0 8 0 16 1.6 green; l 33 8 34 16 1.6 green; b -26 -5 66 15 yellow;"
        "R -16 -5 0.6 7 ink; R -11 -5 0.6 4 ink; R -6 -5 0.6 7 ink; R -1 -5 0.6 4 ink; R 4 -5 0.6 7 ink; R 9 -5 0.6 4 ink;"
        "R 14 -5 0.6 7 ink; R 19 -5 0.6 4 ink; R 24 -5 0.6 7 ink; R 29 -5 0.6 4 ink; R 34 -5 0.6 7 ink;"
        "l -33 -8 -38 -19 1 green; l -27 -8 -24 -19 1 green; e -38 -20 2 2 red; e -24 -20 2 2 red; e -30 0 11 11 lime;"
        "f -31 0 4 cute"),
    drawing("ui_event_catchmind_quiz_rainbow",
        "A 0 18 36 270 450 3.4 red; A 0 18 33 270 450 3.4 orange; A 0 18 30 270 450 3.4 yellow; A 0 18 27 270 450 3.4 green;"
        "A 0 18 24 270 450 3.4 blue; A 0 18 21 270 450 3.4 navy; A 0 18 18 270 450 3.4 purple; |e 34 20 8 5 white;"
        "|e 20 21 7 5 white; |e 27 17 8 7 white"),
    // A spring onion blows a kiss
    drawing("ui_event_catchmind_quiz_scallions",
        "|l 2 -4 11 -26 4 green; l 0 -4 0 -27 4 green; |L 2 22 6 28 0.8 khaki; L 0 22 0 28 0.8 khaki; l 0 -5 0 12 10 lime+;"
        "e 0 15 9 9 white; f 0 9 4 happy; e 8 15 5 2 red; e 8 18 4.4 2.2 red; h 21 9 4 pink; h 33 -3 7 red"),
    // A jar with a dog's face, on fire
    drawing("ui_event_catchmind_quiz_bulldog",
        "p lava -16 -6 -19 -19 -9 -14 -2 -29 5 -16 15 -24 16 -6; P yellow -8 -6 -2 -19 3 -11 8 -14 8 -6; o 0 11 22 17 brown; *;"
        "b -16 -8 32 5 brown; |e 22 3 4 8 dark; f 0 5 7 angry; |e 6 16 7 6 cream; e 0 11 4 2.4 black; |p white 4 23 6 17 8 23"),
    // The sun sleeps on the sea
    drawing("ui_event_catchmind_quiz_sealevel",
        "|l -22 -16 16 14 3 orange; l 0 -21 0 0 3 orange; l -25 0 25 0 3 orange; e 0 1 18 18 gold; f 0 -1 7 asleep;"
        "p purple -14 -10 6 -18 -22 -24; e -23 -23 3 3 white; r -44 11 88 18 blue; |E 11 11 11 3 sky; |E 33 11 11 3 sky;"
        "L 26 -24 34 -24 1.4 navy; L 34 -24 26 -15 1.4 navy; L 26 -15 34 -15 1.4 navy; L 36 -11 41 -11 1 navy;"
        "L 41 -11 36 -6 1 navy; L 36 -6 41 -6 1 navy"),
    // Four flies
    drawing("ui_event_catchmind_quiz_safari",
        "l -22 -24 -36 8 5 red; l -36 8 -11 8 5 red; l -20 -24 -20 22 5 red; i 7 -13 catchmind_fly; i 32 -13 catchmind_fly;"
        "i 7 14 catchmind_fly; i 32 14 catchmind_fly"),
    // A cow and a radish bathe in a bowl
    drawing("ui_event_catchmind_quiz_beefsoup",
        "e 0 4 34 7 khaki; i -15 -8 catchmind_cow; i 18 -9 catchmind_radish; p white -36 5 36 5 28 20 14 27 -14 27 -28 20;"
        "&R -36 11 72 2 blue; e -1 3 6 3 crimson; A -38 -10 4 200 360 1 grey; A 38 -14 4 200 360 1 grey"),
    // A hand, a five and a ball
    drawing("ui_event_catchmind_quiz_sonogong",
        "i -29 0 catchmind_hand; L 6 -14 -5 -14 4 red; L -5 -14 -6 -2 4 red; A -1 5 8 330 590 4 red; i 29 1 catchmind_ball"),
    // A child and a stone sing
    drawing("ui_event_catchmind_quiz_idolsinger",
        "P yellow+ -8 -29 8 -29 42 26 -42 26; b -42 22 84 6 purple; l -26 14 -26 21 4 peach; l -18 14 -18 21 4 peach;"
        "o -22 10 8 8 sky; e -22 -6 11 10 peach; a -22 -18 2.4 0 270 1 dark; f -22 -6 4 happy; o 21 10 15 12 grey;"
        "f 20 8 5 happy; l 0 21 0 0 1.4 black; e 0 -3 3.4 4.4 silver; e 14 -14 3 2 magenta; L 16.4 -14 16.4 -24 1 magenta;"
        "L 16.4 -24 21 -21 1.4 magenta"),
    drawing("ui_event_catchmind_quiz_bald",
        "o 0 29 22 7 navy; |e 21 5 4 5 peach; e 0 1 21 23 peach; &E -8 -14 6 3 white; f 0 5 8 happy; |e 19 -2 3 4 grey;"
        "s 15 -20 7 yellow; |L 27 -14 36 -19 1.4 gold; |L 29 -4 39 -5 1.4 gold; R -44 29 88 9 clear"),
    // A knight at the wheel
    drawing("ui_event_catchmind_quiz_driver",
        "e 8 -25 7 3 red; o 4 -2 9 8 steel; o 3 -15 9 9 silver; *; R -6 -17 12 3 ink; L -3 -11 -3 -8 0.8 ink;"
        "L 1 -11 1 -8 0.8 ink; l -16 -9 -11 2 2.4 black; l 1 -3 -12 -5 3.4 silver; l 22 0 30 -26 2 silver; l 20 -6 28 -3 2 gold;"
        "p ice -30 2 -23 -13 -21 -13 -22 2; b -40 1 78 17 yellow; E -37 6 2 3 white; |e 23 19 8 8 black;"
        "|E 23 19 3.4 3.4 silver"),
    // An apple that has been dug into
    drawing("ui_event_catchmind_quiz_pineapple",
        "l -8 -14 -6 -23 2 brown; e 1 -22 6 3 green; e -17 5 15 20 red; e 0 5 15 20 red; *; E 2 4 10 11 cream-;"
        "E 3 6 7 8 khaki-; l 12 0 34 -22 2.4 wood; l 31 -25 38 -18 2.4 wood; p silver 8 -5 17 4 9 10 2 10 2 3;"
        "e 28 22 10 4 cream; e 28 18 5 3 cream"),
    // The middle one of three cows runs a firm
    drawing("ui_event_catchmind_quiz_smallbusiness",
        "r -17 -27 34 55 silver; R -13 -23 6 5 sky; R -13 -15 6 5 sky; R -3 -23 6 5 sky; R -3 -15 6 5 sky; R 7 -23 6 5 sky;"
        "R 7 -15 6 5 sky; o 0 23 11 6 navy; i 0 8 catchmind_cow; p red -2 19 2 19 3 26 0 28 -3 26; i -34 21 catchmind_calf;"
        "i 32 12 catchmind_ox; p red -4 -10 4 -10 0 -4"),
    // The sun as a fly
    drawing("ui_event_catchmind_quiz_jellyfish",
        "|e 22 -13 16 8 ice; |L 10 -9 33 -15 0.6 sky; |l 5 14 8 27 1.4 black; |l 11 11 20 24 1.4 black;"
        "|p orange 14 -6 25 3 14 8; |p orange 2 -14 12 -22 13 -8; p orange -5 -14 0 -25 5 -14; |p orange 14 6 19 16 6 14;"
        "p orange -5 14 0 24 5 14; e 0 0 16 16 gold; |e 7 -3 6 7 crimson; |E 5 -6 1.6 1.6 white; l 0 5 0 12 2 black"),
    // A persimmon plays pranks
    drawing("ui_event_catchmind_quiz_toy",
        "b -41 12 14 14 blue; S -34 19 5 yellow; b -38 -1 12 12 green; p red -40 -2 -24 -2 -32 -12; l 14 6 28 -4 2.4 brown;"
        "o 0 6 20 17 orange; *; |p forest 0 -13 14 -14 8 -7 0 -8; l 0 -12 1 -18 2.4 brown; f 0 4 7 happy; e 1 14 3 4 pink;"
        "l 27 -2 33 -18 2.4 yellow; l 25 -22 40 -16 9 red; e 32 21 6 6 purple"),
    // A telephone in mid-air
    drawing("ui_event_catchmind_quiz_payphone",
        "B -44 -29 88 58 sky+; e -30 21 11 4 white; e 31 23 9 4 white; |p white 12 2 24 -16 42 -20 37 -10 39 -8 32 -2 32 2 20 8;"
        "p red -10 -8 10 -8 17 14 -17 14; l -13 -14 13 -14 5 red; |e 14 -10 5 4 red; e 0 4 7 7 white; A 0 4 4.4 0 300 1.4 grey;"
        "|L 5 19 5 25 0.8 white"),
    drawing("ui_event_catchmind_quiz_bridge",
        "R -44 14 88 15 sky; L -14 20 -4 20 1 white; L 4 25 14 25 1 white; |p stone 44 0 25 0 22 12 27 29 44 29;"
        "|b 24 -3 20 5 lime; l -31 -4 31 -4 7 brown; e 32 -4 2.4 3.6 cream; L -20 -4 -4 -4 0.6 dark; l 14 -7 18 -12 1.6 brown;"
        "e 20 -14 3 2 green; |l 1 -14 4 -8 2 navy; l -10 -20 10 -15 1.6 peach; o 0 -16 3.4 4 red; e 0 -24 4 4 peach;"
        "e 7 -26 1 2 sky"),
    // A boat, a pipe and a ball
    drawing("ui_event_catchmind_quiz_plumber",
        "l -30 4 -30 -18 1.4 wood; p white -29 -18 -17 2 -29 2; p red -43 4 -16 4 -20 13 -39 13; L -44 15 -15 15 2 sky;"
        "l -4 16 -4 -8 8 steel; l -4 -8 8 -8 8 steel; b -10 15 12 4 silver; b 9 -14 4 12 silver; e -4 25 1.6 2.4 sky;"
        "i 30 6 catchmind_ball"),
    // A monk in a house
    drawing("ui_event_catchmind_quiz_concentration",
        "r -27 -8 54 36 cream; p red -37 -7 0 -29 37 -7; R -21 -5 42 31 khaki+; e 0 22 16 4 grey; o 0 15 10 8 grey;"
        "&L -7 8 8 22 3 ginger; e 0 2 8 8 peach; *; f 0 3 4 asleep; e 0 14 2 3.4 peach; |L 12 0 17 -2 1 orange;"
        "|L 12 5 18 5 1 orange"),
    // A dog upside down
    drawing("ui_event_catchmind_quiz_spatula",
        "A 0 0 38 50 110 1.4 blue; P blue 31 11 40 14 33 20; A 0 0 38 230 290 1.4 blue; P blue -31 -11 -40 -14 -33 -20;"
        "l -4 0 -7 -18 4 wood-; l 17 0 20 -18 4 wood-; l 21 8 29 17 3 wood; o 7 5 17 9 wood; l 1 0 0 -19 4 wood;"
        "l 13 0 13 -19 4 wood; e -14 12 11 10 wood; e -20 7 7 5 cream; e -25 9 2.4 2 black; e -7 21 4 7 brown;"
        "E -16 15 1.6 2 ink; e -20 1 2 3.4 pink; L -6 5 -3 13 2 red"),
    // A family with the sign of the atom for heads
    drawing("ui_event_catchmind_quiz_nuclearfamily",
        "|l 22 18 22 27 3 navy; |l 29 18 29 27 3 navy; |l 4 16 20 8 2 peach; o -26 9 8 12 blue; p pink 26 -6 37 22 15 22;"
        "|l 2 22 2 27 2.4 navy; o 0 18 5 6 green; i -26 -12 catchmind_atom; i 26 -12 catchmind_atom; i 0 3 catchmind_atom"),
    // A crane in a room, in the heat
    drawing("ui_event_catchmind_quiz_summervacation",
        "R -42 -28 84 42 mint+; R -42 14 84 14 wood+; b -38 -24 26 24 white; R -36 -22 22 20 sky; e -25 -12 7 7 lava;"
        "L 8 8 7 24 1 ink; L 13 8 15 24 1 ink; p black 20 -2 33 8 18 8; e 12 2 13 7 white; l 3 0 1 -16 3.4 white;"
        "p gold -2 -20 -12 -16 -2 -15; e 1 -18 4.4 4 white; E 2 -21 2.4 1.4 red; R -1 -19 1 1.4 ink; e 9 -19 1.4 2.4 sky;"
        "p green -26 8 -14 24 -26 27 -38 24; P red -26 9 -17 21 -26 24 -35 21; R -27 16 1 2 ink; R -23 19 1 2 ink"),
    // It rains forks
    drawing("ui_event_catchmind_quiz_forkcrane",
        "i -29 9 catchmind_fork; i -10 16 catchmind_fork; i 10 8 catchmind_fork; i 29 15 catchmind_fork; e -38 20 1.2 2.4 sky;"
        "e 0 -1 1.2 2.4 sky; e 19 24 1.2 2.4 sky; e -20 0 1.2 2.4 sky; |e 22 -15 14 7 steel; e 0 -18 19 10 steel"),
    // A cow and gold on the grill
    drawing("ui_event_catchmind_quiz_saltgrilled",
        "|p lava 2 28 4 15 10 20 16 13 21 20 27 16 28 28; |P yellow 9 28 15 19 20 28; |l 34 11 37 28 2 coal;"
        "l -38 11 38 11 3 coal; i -17 -2 catchmind_cow; p gold 8 -2 28 -2 33 9 3 9; *; p gold 12 -11 24 -11 28 -2 8 -2;"
        "s 32 -14 4 yellow; A -4 -20 4 200 360 1 grey; A 16 -21 4 200 360 1 grey"),
    // A loaf in dungarees
    drawing("ui_event_catchmind_quiz_pants",
        "|l 14 -6 26 2 3 wood; |e 8 -20 10 8 wood; b -15 -20 30 26 wood; R -12 -21 24 24 cream; f 0 -15 5 cute;"
        "p blue -16 2 16 2 19 26 4 26 0 14 -4 26 -19 26; |l 10 2 13 -10 3 blue; |e 10 3 2 2 yellow; b -5 5 10 6 sky;"
        "|b 4 24 15 4 sky"),
    // A sheep plays paper
    drawing("ui_event_catchmind_quiz_sheep",
        "l -26 10 -26 23 3 coal; l -10 10 -10 23 3 coal; e -30 2 9 9 white; e -8 4 9 9 white; e -19 7 11 9 white;"
        "e -19 -5 12 9 white; e -5 -7 8 9 cream; f -5 -7 4 cute; e -5 -16 6 3 white; a -14 -11 3 0 300 2.4 khaki;"
        "a 4 -11 3 60 360 2.4 khaki; i 27 1 catchmind_hand"),
    // A burning hawk lifts weights
    drawing("ui_event_catchmind_quiz_boycott",
        "p lava -22 27 -27 2 -17 8 -14 -12 0 -4 14 -12 17 8 27 2 22 27; |P yellow 8 27 19 10 20 27; l -36 -21 36 -21 2 steel;"
        "|b 28 -28 7 15 black; |l 8 4 19 -19 6 brown; |l 4 20 6 27 2 gold; o 0 11 10 12 brown; &E 0 14 6 8 cream;"
        "e 0 -4 9 8 brown; f 0 -6 4 angry; p gold -3 -2 3 -2 0 5"),
    // Acorns compare their heights
    drawing("ui_event_catchmind_quiz_acorn",
        "b 33 -26 8 53 yellow; R 33 -22 4 0.6 ink; R 33 -17 4 0.6 ink; R 33 -12 4 0.6 ink; R 33 -7 4 0.6 ink; R 33 -2 4 0.6 ink;"
        "R 33 3 4 0.6 ink; R 33 8 4 0.6 ink; R 33 13 4 0.6 ink; R 33 18 4 0.6 ink; R 33 23 4 0.6 ink; l -33 18 -33 26 1.4 brown;"
        "l -27 18 -27 26 1.4 brown; e -30 8 10 13 wood; l -30 -8 -30 -13 2 brown; e -30 -4 11 6 brown; f -30 8 4 angry;"
        "l -9 18 -9 26 1.4 brown; l -3 18 -3 26 1.4 brown; e -6 8 10 13 wood; l -6 -8 -6 -13 2 brown; e -6 -4 11 6 brown;"
        "f -6 8 4 wide; l 15 18 15 26 1.4 brown; l 21 18 21 26 1.4 brown; e 18 8 10 13 wood; l 18 -8 18 -13 2 brown;"
        "e 18 -4 11 6 brown; f 18 8 4 angry; L -42 -15 33 -15 0.8 red"),
    // A claw picks a swallow
    drawing("ui_event_catchmind_quiz_swallow",
        "b -32 -29 64 58 pink; R -28 -24 56 42 ice; l 0 -24 0 -14 1.4 steel; e -20 15 5 4 yellow; e 20 15 5 4 lime;"
        "p navy 8 0 26 -4 15 2 25 9 7 5; e -2 2 12 6 navy; &E -3 6 9 3 white; p gold -17 -2 -23 0 -17 2; e -13 -1 5.4 5 navy;"
        "&E -15 3 3 2 red; R -15 -3 1.4 1.4 white; p blue -5 1 4 1 10 14; |l 0 -14 9 -9 1.6 steel; |l 9 -9 6 -2 1.6 steel;"
        "e 0 -14 3 3 gold; e -14 23 3 3 red; b 6 21 16 5 coal"),
    // A cow in flames, and a pill
    drawing("ui_event_catchmind_quiz_fire",
        "p lava -38 24 -42 -4 -33 2 -30 -20 -22 -10 -15 -28 -8 -10 1 -19 2 0 9 -6 5 24;"
        "P yellow -33 24 -30 -4 -22 2 -15 -14 -8 2 -1 -4 0 24; i -16 10 catchmind_cow; l 22 12 34 -10 13 white;"
        "&P red 14 -6 42 8 46 -22 26 -22; *"),
    drawing("ui_event_catchmind_quiz_cinema",
        "B -44 -29 88 58 black; R -30 -24 60 32 ice; R -30 1 60 7 lime; e 16 -15 4 4 yellow; p green -24 2 -10 -16 4 2;"
        "|p red 44 -29 28 -29 33 -4 36 12 44 12; |e 10 14 5 5 dark; |e 29 15 5 5 dark; |b 2 17 16 12 crimson;"
        "|b 21 17 16 12 crimson; e 0 16 5 3 cream; p white -5 17 5 17 4 28 -4 28; |R 1 17 1.4 11 red"),
    // A four in a hot bath
    drawing("ui_event_catchmind_quiz_candy",
        "l 5 -24 -12 -3 6 pink; l -12 -3 15 -3 6 pink; l 6 -24 6 10 6 pink; |e 24 25 4 3 gold; e 0 8 33 4 sky;"
        "p white -36 8 36 8 31 21 22 24 -22 24 -31 21; |e 23 5 5 4 white; A -33 -6 3 180 360 1.2 red; A -33 -12 3 0 180 1.2 red;"
        "A -25 -6 3 180 360 1.2 red; A -25 -12 3 0 180 1.2 red; A 26 -6 3 180 360 1.2 red; A 26 -12 3 0 180 1.2 red;"
        "A 34 -6 3 180 360 1.2 red; A 34 -12 3 0 180 1.2 red"),
    // Two radishes box
    drawing("ui_event_catchmind_quiz_draw",
        "|L 42 4 0 4 1 red; |L 42 12 0 12 1 blue; |l 41 0 41 24 3 steel; b -44 22 88 6 sky; |i 24 5 catchmind_radish;"
        "|e 9 7 6 5 red; b -14 -28 28 15 black; |R 7 -25 2 9 yellow; R -1 -23 2 2 white; R -1 -19 2 2 white"),
};

#undef PAINTER

// The popup plays these by name: draw when a quiz opens, and success or fail when its result does,
// so a renamed row needs the call changed too. The bells of success climb through c6, e6, g6 and
// c7, a major chord, and start at 0, 0.18, 0.36 and 0.54, all of them within the 0.9 seconds that
// the stamp on the result takes to grow. The fail sound has a single bell, on the much lower a3.
constexpr SoundRow soundRows[] = {
    {"catchmind_draw", "noise 0 0.16 2400 1.4 0.5 0.05; noise 0.22 0.14 3000 0.7 0.5 0.05; noise 0.42 0.16 2400 1.4 0.5 0.05; noise 0.66 0.26 3000 0.6 0.5 0.08"},
    {"catchmind_success", "bell 0 0.3 c6; bell 0.18 0.3 e6; bell 0.36 0.3 g6; bell 0.54 0.6 c7"},
    {"catchmind_fail", "bell 0 0.7 a3; square 0 0.3 110 0.9 0.3"},
};
// clang-format on

}

// A span is only a pointer and a length, and the length is taken from the array, so a new row
// needs no count to be changed. The array itself stays in the unnamed namespace; the span may
// point into it from outside because the array lives as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
// Like pictures, this is a constant that is complete before any code runs, so other tables can
// refer to it at start-up whatever the order in which the files are initialised. The rows must
// stay constant expressions for that to hold.
constexpr std::span<const SoundRow> sounds = soundRows;

}
