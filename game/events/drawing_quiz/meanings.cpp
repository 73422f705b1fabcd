/*
 * Paints the picture of a word's meaning on request, from a table of short drawing recipes. A
 * request comes in as a full picture name; paintMeaning finds the row whose quiz yields that name,
 * puts a backdrop step in front of the row's recipe and hands the joined text to art::pictureOf.
 * The table is constant and nothing is remembered between calls, so requests may come in any
 * order, and each one builds its picture anew. Rows are tied to the quizzes by name alone, not by
 * position.
 */
#include "game/art/feature_art.h"
#include "game/events/drawing_quiz/art.h"
#include "game/events/drawing_quiz/event.h"

#include <algorithm>

// What each word really means. The hints uncover this picture, and a right answer shows it.
namespace drawing_quiz {
namespace {

// One row of the table below. Its views point at string literals, which live as long as the
// program, so rows own nothing and are cheap to pass around. The table is sized by quizCount: a
// row too many does not compile, but a row too few compiles and leaves an empty one at the end, so
// a new quiz needs its row added here by hand. Order is free, unlike in the table of answers, and
// if two rows shared a quiz the first would win.
struct Meaning
{
    // quiz has to equal the name of the Quiz letter for letter, as "beach" does in both tables; a
    // difference makes the lookup fail at run time rather than at compile time. backdrop is only
    // the colour word, such as "navy" or "sky+", because paintMeaning writes the rest of that
    // step.
    std::string_view quiz, backdrop;
    // Steps are parted by semicolons, with none at the start or the end, since the backdrop step
    // brings its own. For R the numbers are a corner and then a size, not two corners: "R -36 16
    // 72 10 khaki" runs to -36 + 72 = 36 and 16 + 10 = 26, which is the edge of the picture.
    // Fractions are allowed, so "R -0.5 6 1 20 brown" is centred on 0.
    std::string_view recipe; // 0 0 is the middle and 36 26 the corner
};

// clang-format off
constexpr Meaning meanings[quizCount] = {
    {"shootingstar", "navy", "t -26 -16 3; t 28 8 3; P forest -36 26 -36 18 -10 22 14 16 36 22 36 26; P sky 32 -24 -14 -4 -6 8; P white 24 -19 -12 -1 -8 5; s -12 3 12 yellow"},
    {"diamond", "crimson", "a 0 11 11 0 360 4 gold; p sky -13 -13 -7 -21 7 -21 13 -13 0 1; &P ice -13 -13 -7 -21 7 -21 13 -13; &P white -4 -13 0 -21 4 -13; t -22 -12 4; t 22 4 4"},
    {"kickboard", "sky+", "R -36 20 72 6 grey; l -14 17 -11 -8 2 silver; l -14 17 12 17 3 blue; |e 14 20 4 4 black; l 3 4 1 14 4 navy; l 5 4 17 10 4 navy; o 3 -2 6 8 yellow; l 0 -5 -11 -8 3 peach; e 1 -15 8 7 peach; e 1 -21 8 3 red; f 0 -14 4 happy; L 20 -6 32 -6 1 white"},
    {"crucian", "ice", "p wood+ -14 -4 -22 -20 -13 -17 -6 -23; e -8 2 8 13 wood+; e 9 -6 10 16 wood+; E 12 -13 1.6 1.6 brown; A 9 -14 8 130 230 1 brown; A 9 -8 8 130 230 1 brown; p cream -22 4 22 4 19 25 -19 25; H 0 14 5 red; A 26 -16 3 200 360 1 grey"},
    {"beach", "sky+", "E 22 -16 6 6 yellow; R -36 -2 72 16 blue; L 8 3 20 3 1 white; P khaki+ -36 4 0 12 36 14 36 26 -36 26; L -36 4 0 12 1.4 white; L 0 12 36 14 1.4 white; l -20 20 -15 -13 4 wood; p green -15 -15 -26 -19 -34 -8; p green -15 -15 -4 -21 4 -9; p green -13 -13 -22 -24 -10 -24; s 16 20 4 orange"},
    {"sushi", "mint+", "|r 18 16 5 6 brown; b -33 11 66 6 wood; |o 16 4 13 7 white; o -16 -4 15 5 orange; &L -24 -8 -20 0 1 cream; &L -16 -9 -12 0 1 cream; &L -8 -8 -4 0 1 cream; o 16 -4 15 5 yellow; r 13 -9 7 20 forest; l -30 -16 30 -22 1.6 red"},
    {"star", "lilac", "|o 23 19 8 10 navy; |e 23 1 10 9 peach; |e 23 -7 10 4 dark; |f 23 2 4 sad; |e 14 10 1.4 2.4 sky; h 0 -14 9 red; P lilac -1 -24 2 -24 0 -17 3 -13 1 -3 -1 -3 0 -12 -3 -17"},
    {"looper", "sky+", "e 24 -14 10 5 green; l -36 18 36 18 6 brown; e 21 11 5 5 lime; e 14 9 5 5 lime; e 11 1 5 5 lime; e 7 -7 5 5 lime; e -1 -9 5 5 lime; e -7 -3 5 5 lime; e -10 5 5 5 lime; e -20 6 9 8 lime; f -21 6 4 cute"},
    {"rainbow", "sky+", "A 0 20 32 270 450 4 red; A 0 20 28 270 450 4 orange; A 0 20 24 270 450 4 yellow; A 0 20 20 270 450 4 green; A 0 20 16 270 450 4 blue; A 0 20 12 270 450 4 purple; |e 22 26 24 9 lime; e -27 -18 8 4 white"},
    {"scallions", "wood+", "l -2 2 -16 -21 3 green; l 2 2 16 -21 3 green; l -1 2 -6 -23 3 lime; l 1 2 6 -23 3 lime; |l 3 2 8 17 3.4 white; |e 8 18 3.4 4 white; l 0 2 0 17 3.4 white; e 0 19 3.4 4 white; b -6 0 12 4 red"},
    {"bulldog", "mint+", "o 0 24 20 10 wood; |e 20 -15 6 6 brown; o 0 -2 22 18 wood; &R -3 -20 6 16 cream; f 0 -7 9 angry; o 0 12 10 5 cream; |e 9 7 9 8 cream; e 0 1 5 3 black; |p white 3 14 5 8 7 14; b -14 19 28 4 red; e 0 23 3 3 gold"},
    {"sealevel", "sky+", "R -36 2 72 24 blue; r -28 -22 8 48 white; R -28 -16 5 1 red; R -28 -10 5 1 red; R -28 -4 5 1 red; R -36 2 72 2 white; R -28 8 5 1 navy; R -28 14 5 1 navy; l 4 -20 4 -8 4 red; p red -4 -9 12 -9 4 1; p orange 24 15 31 10 31 20; e 19 15 7 4 orange"},
    {"safari", "yellow+", "R -36 16 72 10 khaki; l 22 16 20 -14 6 gold; E 21 -4 2 2 brown; E 22 6 2 2 brown; l 22 -18 24 -23 1.4 brown; e 16 -16 8 4.4 gold; E 16 -17 1 1 ink; e -15 -5 5 5 peach; e -15 -10 7 2.4 khaki; l -5 0 -7 -9 2 ice; b -32 0 38 15 olive; e -23 16 6 6 black; e -3 16 6 6 black; E -23 16 2 2 silver; E -3 16 2 2 silver"},
    {"beefsoup", "wood+", "p white -29 0 29 0 22 16 10 23 -10 23 -22 16; &R -29 11 58 2 blue; e 0 0 28 9 khaki; b -18 -4 8 6 white; b 4 -6 8 6 white; b -5 1 8 5 white; e -4 -4 4 2.4 brown; e 16 1 5 3 brown; E 8 4 2 1 green; E -12 4 2 1 green; |A 10 -17 4 200 360 1.4 white; A 0 -20 4 200 360 1.4 white"},
    {"sonogong", "sky", "l 24 -22 14 16 2.4 red; l 24 -22 23 -18 3 gold; a -16 6 6 120 400 2 brown; o 0 10 9 9 red; l 6 6 17 2 3 brown; |e 13 -8 4 4 peach; e 0 -9 12 11 brown; &E 0 -6 9 7 peach; f 0 -7 4 happy; l -10 -16 10 -16 2 gold; |e 14 21 11 4 white; e 0 20 12 5 white"},
    {"idolsinger", "purple", "P yellow+ -6 -26 6 -26 22 26 -22 26; |l 3 16 4 25 3 peach; |e 12 -8 4 9 pink; p magenta 0 -2 12 18 -12 18; e 0 -10 10 9 peach; e 0 -17 10 4 pink; f 0 -9 4 happy; l -4 5 -12 2 3 peach; e -13 -2 3 3 silver; |s 27 -14 5 yellow; |l 28 25 31 12 2.4 mint"},
    {"bald", "teal", "o 0 26 20 8 white; |e 16 2 3 4 peach; e 0 -2 16 19 peach; &E -6 -14 5 2.4 white; f 0 1 6 cute; |e 5 9 5 2 grey; t 16 -18 6; l 24 20 29 2 2.4 red; |L 22 -10 30 -14 1.4 yellow"},
    {"driver", "ice", "o 0 22 20 12 navy; e 0 -5 13 12 peach; o 0 -18 15 6 navy; b -14 -14 28 3 black; e 0 -19 2.4 2.4 gold; f 0 -4 5 happy; a 0 26 15 0 360 4 black; l -13 24 13 24 3 black; |e 13 16 4 4 white"},
    {"pineapple", "pink+", "|p green 0 -4 15 -19 7 -3; |p green -1 -4 8 -24 5 -4; p green -3 -4 0 -25 3 -4; o 0 9 13 15 gold; |&L -12 2 8 22 1 wood; |&L -8 -4 12 16 1 wood; |&L -14 10 0 24 1 wood; *"},
    {"smallbusiness", "sky+", "r -34 -26 22 50 silver; R -30 -20 14 3 steel; R -30 -12 14 3 steel; R -30 -4 14 3 steel; R -30 4 14 3 steel; r 24 -12 5 14 crimson; e 29 -18 5 3 white; p orange -6 24 -6 4 6 -3 6 4 18 -3 18 4 32 -3 32 24; R -2 9 7 6 ice; R 9 9 7 6 ice; R 21 12 7 12 brown; R -36 23 72 3 grey"},
    {"jellyfish", "blue", "|l 4 0 6 12 2.4 lilac; |l 6 12 3 22 2.4 lilac; |l 12 0 15 9 2.4 lilac; |l 15 9 13 19 2.4 lilac; e 0 -9 17 13 pink; *; b -18 -1 36 5 pink; f 0 -8 6 cute; A 27 -12 3 0 360 1 ice; A -27 6 2 0 360 1 ice"},
    {"toy", "yellow+", "|e 8 -18 4 4 wood; |l 7 -2 14 2 5 wood; o 0 2 9 9 wood; o 0 -11 10 8 wood; f 0 -11 4 cute; e 21 0 8 8 red; &L 15 -4 27 4 2 white; b -28 -8 12 14 green; S -22 -2 4 yellow; b -31 6 62 19 blue; S 0 15 6 yellow; |E 19 15 3 3 white"},
    {"payphone", "mint+", "b -18 -24 36 52 red; R -14 -16 28 42 ice; R -10 -22 20 3 white; b -5 -12 16 26 steel; R -2 -9 10 5 lime; R -2 0 10 10 white; R 1 0 1 10 steel; R 4 0 1 10 steel; R -2 3 10 1 steel; R -2 6 10 1 steel; l -9 -8 -9 6 4 black; A -4 13 5 120 300 1 ink; e 26 2 5 5 gold"},
    {"bridge", "sky+", "P blue -8 -4 8 -4 22 26 -22 26; L -6 18 4 18 1 white; |p green 36 -6 10 -4 22 26 36 26; l -26 8 26 8 7 brown; e 27 8 2.4 3.4 cream; |l 8 -1 8 4 2 white; |l 15 -1 15 4 2 white; |o 12 -4 6 4 white; |l 6 -12 10 -16 1.6 wood; |e 5 -9 4 4 white; |E 4 -10 1 1 ink"},
    {"plumber", "ice", "l 18 -26 18 4 7 steel; l 18 4 36 4 7 steel; b 13 -10 11 4 silver; e 18 14 2 3 blue; E 18 23 9 2 sky; o -14 20 12 13 teal; e -14 -4 11 10 peach; e -14 -13 12 5 yellow; f -13 -2 4 happy; l -5 12 4 2 4 teal; l 2 5 9 -5 2.4 red; a 11 -8 4 90 360 2.4 silver"},
    {"concentration", "cream", "o -16 18 13 12 green; e -16 -4 12 11 peach; e -16 -13 12 4 dark; l -27 -10 -5 -10 3 white; f -14 -2 5 angry; e 21 -2 13 13 red; E 21 -2 9 9 white; E 21 -2 5 5 red; L -2 -4 21 -2 1 orange; L -2 1 21 -2 1 orange; b -36 21 72 6 wood"},
    {"spatula", "mint+", "l -30 20 -12 6 5 red; l -12 6 -4 2 2 silver; p silver -8 -1 16 -6 22 8 -1 11; L 0 2 14 -1 1.4 coal; L 2 7 16 4 1.4 coal; e 12 -17 13 5 white; e 12 -18 4 3 gold; A 12 -10 19 50 90 1 grey"},
    {"nuclearfamily", "sky+", "r -29 -10 58 36 cream; p red -35 -9 0 -25 35 -9; o -17 20 8 10 blue; o 17 20 8 10 pink; e 17 3 10 9 brown; |e 17 3 8 8 peach; e -17 -4 8 3 dark; e 17 -4 8 3 brown; |f 17 4 4 happy; o 0 24 6 6 green; e 0 13 7 6 peach; f 0 13 4 cute; h 0 -2 4 red"},
    {"summervacation", "sky+", "E -26 -17 7 7 yellow; r -32 -4 22 16 cream; p red -34 -4 -21 -11 -8 -4; E -21 1 3 3 white; R -23 6 4 6 brown; R -36 12 72 14 sky; o 12 10 7 8 peach; e 12 16 17 5 red; &R 8 10 8 12 white; e 12 -5 10 9 peach; e 12 -13 15 3 khaki; e 12 -16 8 4 khaki; f 12 -3 4 happy"},
    {"forkcrane", "sky+", "R -36 21 72 5 wood; e -28 22 10 5 brown; l 6 2 -10 -18 5 gold; l -10 -18 -24 -2 4 gold; p steel -31 -2 -18 -4 -17 7 -24 12 -32 10; b 2 0 30 13 yellow; b 6 -13 16 15 yellow; R 9 -10 10 9 ice; l 4 18 29 18 8 black; E 5 18 2 2 silver; E 16 18 2 2 silver; E 28 18 2 2 silver"},
    {"saltgrilled", "teal", "e 0 13 33 11 coal; |L 6 4 6 22 1 steel; |L 20 6 20 20 1 steel; o -14 11 12 5 pink; &L -24 11 -4 11 1.4 cream; o 13 13 12 5 wood; &L 8 9 6 17 1 brown; &L 17 9 15 17 1 brown; l 8 -13 20 -19 10 white; l 5 -11 6 -12 9 silver; R -2 -6 1 1 white; R -6 -2 1 1 white; R -1 0 1 1 white; R -8 3 1 1 white; R 2 4 1 1 white"},
    {"pants", "yellow+", "|l 7 -10 10 -23 3 blue; b -9 -13 18 14 blue; p blue -14 -1 14 -1 17 24 3 24 0 11 -3 24 -17 24; |e 6 -10 2 2 yellow; b -4 -6 8 6 sky; |b 3 21 15 4 sky"},
    {"sheep", "ice", "b -8 -4 5 20 green; b -8 11 18 5 green; l 0 16 0 25 2 steel; o -23 16 8 12 red; l -18 8 -9 6 3 peach; e -23 -5 9 8 peach; e -23 -12 9 3 dark; f -22 -4 4 happy; l 14 10 14 25 1.6 wood; o 24 17 8 11 purple; e 24 -13 4 4 silver; e 23 -1 9 8 peach; e 23 -8 9 3 silver; f 22 0 4 happy; h 0 -16 5 red"},
    {"boycott", "cream", "l -16 -12 -11 -10 2 steel; p silver -12 -9 15 -9 11 5 -8 5; |L 3 -8 3 4 1 steel; l -8 9 11 9 1.6 steel; e -6 13 2.4 2.4 black; e 9 13 2.4 2.4 black; A 0 0 22 0 360 4 red; L -15 -15 15 15 4 red"},
    {"acorn", "mint+", "R -36 21 72 5 green; |e 13 9 10 13 wood; |l 13 -8 13 -12 2 brown; |e 13 -3 11 6 brown; |f 13 9 4 sad; L -30 -14 30 -14 1 red; R -4 -23 8 2 navy; R -4 -19 8 2 navy"},
    {"swallow", "lilac", "l -6 6 -16 -10 3.4 white; l 6 6 16 -10 3.4 white; l -2 6 -7 -12 3.4 white; l 4 -16 3 -2 3.4 white; e 3 -2 2.4 3 red; l 8 -21 34 -24 7 peach; e 5 -18 5 4 peach; b -14 4 28 22 wood; &R -14 10 28 3 red; t -24 -16 4"},
    {"fire", "mint+", "o -14 14 15 14 yellow; e -14 -9 11 10 peach; e -14 -17 11 3 dark; f -14 -8 4 happy; l -26 10 -13 15 4 peach; b 17 -14 8 5 silver; p brown 18 -9 24 -9 29 -1 29 20 13 20 13 -1; &R 13 3 16 12 white; R 20 5 2 8 green; R 17 8 8 2 green; e 7 21 4 2.4 white"},
    {"cinema", "navy", "r -30 -8 60 34 crimson; b -33 -12 66 10 cream; |E 6 -7 1.4 1.4 orange; |E 17 -7 1.4 1.4 orange; |E 28 -7 1.4 1.4 orange; e 0 -17 8 8 silver; |E 4 -17 2 2 coal; E 0 -21 2 2 coal; E 0 -13 2 2 coal; R -8 6 16 20 yellow; R -0.5 6 1 20 brown; |b 14 3 12 17 sky; |S 20 11 4 white"},
    {"candy", "sky+", "l -15 0 -15 24 2.4 white; e -15 -7 14 14 pink; A -15 -7 9 0 280 2.4 white; A -15 -7 4 120 400 2.4 white; p lime 18 9 3 2 3 16; p lime 18 9 33 2 33 16; e 18 9 8 7 green; &L 15 3 21 15 2.4 white; *; t 20 -14 5"},
    {"draw", "lime", "|l 16 10 16 26 3 steel; b -32 -20 64 33 black; R -28 -17 22 3 red; R 6 -17 22 3 blue; L -17 -9 -17 8 4 yellow; L -21 -6 -17 -9 3 yellow; L 17 -9 17 8 4 yellow; L 13 -6 17 -9 3 yellow; R -1.5 -6 3 3 white; R -1.5 2 3 3 white"},
};
// clang-format on

}

// Takes the full name that meaningPicture makes, not the bare quiz:
// "ui_event_catchmind_meaning_beach" finds the fifth row, while "beach" alone finds none. The
// answer tells whether the name belongs to this table, and result is written only when it does, so
// a caller can go on with its own picture after false.
bool paintMeaning(std::string_view name, Picture& result)
{
    // Builds each row's full name and compares it whole, instead of cutting the prefix off name.
    // That keeps the prefix in meaningPicture alone, so a change there reaches both the callers
    // that ask and this search. The cost is one temporary string for each row tried, up to 40 when
    // nothing matches.
    const auto meaning = std::ranges::find_if(
        meanings, [name](const Meaning& one) { return name == meaningPicture(one.quiz); });
    // An unknown name ends here, before the iterator is used: the end of the array is no row and
    // must not be dereferenced.
    if (meaning == std::end(meanings)) return false;
    // The rectangle starts at -36 -26 and measures 72 by 52, so it reaches 36 26 and covers the
    // whole picture. It has to be the first step, as a backdrop lies beneath the rest. The
    // semicolon after the colour matters: "shootingstar" becomes "R -36 -26 72 52 navy;t -26 -16
    // 3; ...", and without it the colour would run into the next step. The views are turned into
    // strings because joining with + needs that.
    const std::string recipe =
        "R -36 -26 72 52 " + std::string(meaning->backdrop) + ";" + std::string(meaning->recipe);
    // The size repeats the span of the recipes' coordinates, -36 to 36 across and -26 to 26 down.
    // Changing it means changing the backdrop rectangle as well, and checking the rows that draw
    // right up to the edge. Whatever result held before is replaced.
    result = art::pictureOf({.recipe = recipe, .size = {72, 52}, .corners = 4});
    return true;
}

}
