/*
 * Paints the two buttons of a run, turn and climb, in their plain, skinned and figure styles.
 * paintRunButton picks the style from the start of the name and hands the rest to paintSkin or
 * paintOwnButton, or draws the plain pair itself. In each style raisedBlock makes the body, its
 * face is decorated, and the sign and any thing or figure are drawn on top. paintFace finds the
 * face by its exact base colour, so it has to run before anything else is drawn on the block. A
 * name that fits nothing gives false and leaves the result as it was.
 */
#include "game/art/feature_art.h"
#include "game/art/figures/figures.h"
#include "game/art/figures/wardrobe.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/ornaments.h"
#include "game/art/interface/panels.h"

#include "game/art/name_number.h"
#include "game/art/palette.h"

#include <algorithm>

namespace art {
namespace {
// The size of a full button. The fixed positions in the painters below are measured for it: with a
// depth of 5 the face covers rows 1 to 59, so its middle is row 30. Change them together.
constexpr int width = 84, height = 66;

enum class Face { Plain, Dots, Stripes, Checks, Grain, Bricks, Gloss, Rainbow };

// A button's colour, what its face looks like, and the thing that it is about: a recipe of 20 × 20 pixels.
struct Skin
{
    // The name is what stands before the first underscore in a picture's name, so it cannot
    // contain one itself. The colour must be one that findRamp knows, since its answer is used
    // without a test.
    std::string_view name, color;
    Face face = Face::Plain;
    // When empty, the button shows the sign alone, at full size.
    std::string_view thing = {};
};

using enum Face;

// clang-format off
constexpr Skin skins[] = {
    {"roundyellow", "yellow"}, {"roundred", "red"}, {"roundblue", "blue"}, {"roundgreen", "green"}, {"roundpurple", "purple"}, {"roundorange", "orange"},
    {"candyyellow", "yellow", Stripes}, {"candyred", "red", Stripes}, {"candyblue", "sky", Stripes}, {"candygreen", "lime", Stripes},
    {"candypurple", "lilac", Stripes}, {"candyblack", "coal", Stripes}, {"candywhite", "white", Stripes},
    {"wood", "wood", Grain}, {"chocolate", "brown", Bricks}, {"glass", "ice", Gloss}, {"snow", "ice", Dots, "L 1 10 19 10 2 white; L 5 2 15 18 2 white; L 15 2 5 18 2 white; E 10 10 3 3 white; E 10 10 1.4 1.4 sky"},
    {"silver", "silver", Gloss}, {"gold", "gold", Gloss}, {"bonus", "magenta", Dots, "b 2 8 17 11 yellow; b 1 5 19 4 gold; R 9 5 3 14 red; e 7 3 3 2 red; e 14 3 3 2 red"}, {"note", "cream", Stripes, "l 7 15 7 4 2 navy; l 16 13 16 2 2 navy; l 7 4 16 2 3 navy; e 4 15 3.6 3 blue; e 13 13 3.6 3 blue"},
    {"cloud", "sky", Plain, "e 6 12 4 4 white; e 14 12 5 4 white; e 10 9 5 5 white; r 5 12 11 4 white"}, {"coin", "gold", Dots, "e 10 10 9 9 yellow; A 10 10 6 0 360 1 yellow-; R 9 6 2 8 yellow-; *"},
    {"diamond", "sky", Gloss, "p ice 5 3 15 3 19 8 10 18 1 8; &P white 6 4 14 4 14 8 6 8; &P sky 7 9 13 9 10 16"}, {"rainbow", "white", Rainbow}, {"tomb", "stone", Bricks, "o 10 9 7 7 stone; r 3 10 15 8 stone; R 9 6 3 9 stone=; R 6 8 9 3 stone="},
    {"monitor", "steel", Plain, "b 1 3 18 12 coal; R 3 5 14 8 sky; R 4 6 4 1 white; r 7 15 6 3 steel"}, {"glove", "red", Plain, "e 10 8 7 7 red; e 5 11 3 4 red; r 6 14 9 4 white"},
    {"star", "purple", Dots, "s 10 10 10 yellow; f 10 10 3 happy"}, {"catfoot", "pink", Plain, "e 10 13 5 4 white; e 4 8 2 3 white; e 8 5 2 3 white; e 13 5 2 3 white; e 17 8 2 3 white; E 10 13 3 2 pink"},
    {"sewing", "teal", Stripes, "r 5 3 11 3 wood; r 7 6 7 8 red; r 5 14 11 3 wood; L 3 17 17 4 1 silver"}, {"blackboard", "forest", Grain, "L 4 14 8 6 2 white; L 8 6 12 14 2 white; L 6 11 11 11 2 white; L 14 14 17 14 2 yellow"},
    {"heart", "pink", Dots, "h 10 10 9 red; *"}, {"egg", "cream", Dots, "e 9 10 9 8 white; e 14 14 5 4 white; e 9 10 4 4 gold; *"}, {"moon", "navy", Dots, "e 10 10 9 9 yellow; E 15 7 7 7 clear; S 16 7 3 white"}, {"sun", "orange", Plain, "l 10 0 10 19 2 yellow; l 0 10 19 10 2 yellow; l 3 3 16 16 2 yellow; l 16 3 3 16 2 yellow; e 10 10 6 6 yellow"},
    {"bulb", "coal", Plain, "e 10 8 7 7 yellow; r 7 14 7 4 steel; E 7 6 2 2 white"}, {"neonsign", "black", Plain, "L 3 15 3 5 2 magenta; L 3 5 9 15 2 magenta; L 9 15 9 5 2 magenta; L 13 5 13 15 2 sky; L 13 5 17 5 2 sky; L 13 10 17 10 2 sky"},
    {"keyboard", "grey", Checks, "b 1 3 19 15 coal; B 3 5 4 4 white; B 8 5 4 4 white; B 13 5 4 4 red; B 4 11 12 4 white"}, {"bread", "khaki", Plain, "o 10 7 9 6 wood; r 3 8 15 9 wood; R 5 8 11 7 khaki"}, {"water", "blue", Gloss, "p sky 10 1 16 11 4 11; e 10 12 6 6 sky; E 8 13 2 2 white"},
    {"skull", "black", Plain, "b 6 12 9 6 white; o 10 8 8 7 white; E 7 9 2 2.4 ink; E 13 9 2 2.4 ink; R 8 15 1 3 ink; R 11 15 1 3 ink"}, {"cheese", "yellow", Dots, "p yellow 1 13 18 5 18 13; r 1 13 18 4 gold; E 8 15 1 1 orange; E 14 10 2 2 orange"}, {"pirate", "crimson", Grain, "l 2 18 18 12 2 cream; l 2 12 18 18 2 cream; o 10 10 6 5 white; E 8 11 1.4 1.4 ink; E 13 11 2 2 ink; p coal 0 7 5 1 15 1 20 7; R 9 3 2 2 gold"},
    {"magnifying", "mint", Plain, "l 12 12 18 18 3 brown; e 8 8 7 7 gold; E 8 8 5 5 ice; E 6 6 1.4 1.4 white"}, {"snowman", "sky", Dots, "e 10 13 6 6 white; e 10 5 4 4 white; R 8 4 1 1 ink; R 12 4 1 1 ink; R 10 6 3 1 orange; r 5 8 10 2 red"},
    {"luckybag", "red", Plain, "e 10 12 8 7 red; p red 6 1 14 1 12 6 8 6; r 6 5 9 2 gold; E 10 12 3 3 gold"}, {"steak", "cream", Checks, "o 10 10 9 7 brown; E 9 10 6 4 crimson; E 13 8 2 2 cream"},
    {"slipper", "lilac", Plain, "o 10 12 9 5 pink; o 6 11 5 5 magenta; E 5 10 2 1 white"}, {"flower", "lime", Plain, "e 10 4 4 4 pink; e 4 9 4 4 pink; e 16 9 4 4 pink; e 7 15 4 4 pink; e 13 15 4 4 pink; e 10 10 3 3 yellow"},
    {"sandwich", "khaki", Stripes, "p khaki 2 8 18 2 18 8; r 2 8 17 2 lime; r 2 10 17 2 red; r 2 12 17 5 khaki"}, {"rollcake", "cream", Plain, "e 10 10 8 8 khaki; e 10 10 6 6 cream; e 10 10 4 4 khaki; E 11 10 2 2 cream"},
    {"pudding", "yellow", Plain, "p yellow 4 6 16 6 19 17 1 17; r 4 4 13 4 brown; E 6 12 1 3 white"}, {"dreamcatcher", "lilac", Dots, "e 10 7 7 7 wood; E 10 7 5 5 white; L 5 7 15 7 1 wood; L 10 2 10 12 1 wood; l 6 14 6 18 2 teal; l 14 14 14 18 2 teal"},
    {"pillow", "sky", Dots, "o 10 10 9 7 white; E 10 10 1 1 sky"}, {"vine", "green", Stripes, "l 2 17 17 3 2 forest; e 7 8 4 3 lime; e 13 12 4 3 lime"}, {"ginseng", "khaki", Plain, "l 10 2 10 6 2 green; e 6 2 3 2 green; e 14 2 3 2 green; e 10 10 4 5 khaki; l 8 13 5 18 2 khaki; l 12 13 15 18 2 khaki"},
    {"firefly", "navy", Dots, "e 10 13 5 5 yellow; e 10 7 4 4 coal; e 5 8 4 2 ice; e 15 8 4 2 ice"}, {"coconut", "teal", Plain, "e 10 11 8 7 brown; e 10 9 6 3 white; l 12 9 16 1 2 red"},
    {"crystalball", "purple", Dots, "r 5 15 11 3 gold; e 10 9 8 8 lilac; E 7 6 2 2 white"}, {"icecream", "mint", Dots, "p wood 5 9 15 9 10 19; e 10 6 6 5 pink; E 8 4 1 1 white"}, {"pendant", "crimson", Plain, "l 3 1 10 8 1 gold; l 17 1 10 8 1 gold; e 10 12 5 5 gold; E 10 12 3 3 red"},
    {"bubble", "sky", Gloss, "e 8 11 7 7 ice; E 8 11 5 5 sky; E 6 8 1 1 white; e 16 4 3 3 ice"}, {"songpyeon", "cream", Plain, "e 7 8 6 4 pink; e 13 13 6 4 mint"}, {"yakgwa", "wood", Checks, "e 10 4 4 4 gold; e 4 9 4 4 gold; e 16 9 4 4 gold; e 6 15 4 4 gold; e 14 15 4 4 gold; e 10 10 5 5 gold"},
    {"persimmon", "olive", Plain, "o 10 11 8 7 orange; p green 4 4 16 4 10 8; l 10 1 10 4 2 green"}, {"ghost", "coal", Dots, "o 10 9 7 8 white; r 3 10 15 7 white; R 7 7 2 3 ink; R 12 7 2 3 ink"},
    {"candlelight", "black", Plain, "r 6 9 9 10 cream; p lava 10 0 13 6 10 9 7 6"}, {"caramelapple", "wood", Dots, "l 10 0 10 6 2 wood; o 10 11 8 7 red; E 10 8 7 3 gold; E 6 11 1 2 white"},
};
// clang-format on

// A thick line with round ends.
void stroke(Image& image, std::initializer_list<Spot> path, float thickness, Color color)
{
    // The path needs at least one point, and neighbouring points must differ because the step is
    // divided by their distance. Discs set half a pixel apart merge into a line without gaps, and
    // the disc at each corner rounds the joint.
    const Spot* from = path.begin();
    // The old end becomes the new start before the pointer moves on, so each point but the first
    // and last serves two pieces.
    for (const Spot* to = from + 1; to != path.end(); from = to++) {
        const float length = std::hypot(to->x - from->x, to->y - from->y);
        for (float along = 0; along <= length; along += 0.5f) {
            const float part = along / length;
            fillDisc(image, from->x + (to->x - from->x) * part, from->y + (to->y - from->y) * part,
                     thickness / 2, color);
        }
    }
}

// Coordinates are given for a sign of 52 by 46 and scaled here: 0.7 gives 36 by 32. Shapes take
// the scaled fractions as they are, while sizes and the bar need whole pixels and are rounded.
Image paintSign(bool turn, float size = 1)
{
    const auto at = [size](float x, float y) { return Spot{x * size, y * size}; };
    const auto whole = [size](float length) { return static_cast<int>(std::lround(length * size)); };
    Image sign(whole(52), whole(46));
    const Color white = rgb(0xffffff);
    if (turn) {
        stroke(
            sign,
            {at(16, 13), at(33, 13), at(39, 15), at(43, 20), at(43, 30), at(39, 35), at(33, 37), at(14, 37)},
            10 * size, white);
        // The arrow head is centred on row 13, the row where the stroke begins, so the hook seems
        // to grow out of it.
        fillPolygon(sign, {at(0, 13), at(19, -1), at(19, 27)}, white);
    } else {
        fillPolygon(sign, {at(26, 0), at(47, 20), at(36, 20), at(36, 31), at(16, 31), at(16, 20), at(5, 20)},
                    white);
        // The bar starts 4 rows below the arrow's shaft, which ends at 31, and is as wide as the
        // shaft, from 16 to 36.
        sign.fillRect(whole(16), whole(35), whole(20), whole(7), white);
    }
    // Runs twice at full size and once at 0.7 or 0.5, so that the shade shrinks with the sign. It
    // comes before the outline, which then goes around the shaded shape.
    for (int again = 0; again < whole(2); ++again) shadeBelow(sign, white, rgb(0xd3cdea));
    return outlined(sign);
}

// Draws on what has the face's own colour only, so that edges and outline stay.
void paintFace(Image& image, const Ramp& tones, Face face)
{
    const Color soft = mix(tones.base, tones.dark, 0.45f), bright = mix(tones.base, tones.light, 0.6f);
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            // The match is exact, so the block must have been made with these same tones. Pixels
            // of a sign or figure that happen to have this colour would be patterned too if they
            // were already there.
            if (image.at(x, y) != tones.base) continue;
            Color color = tones.base;
            switch (face) {
            case Dots:
                // Squares of 3 by 3, 12 columns and 8 rows apart, with every second row of them
                // shifted by 6: columns 0 to 2 on rows 0 to 2, then columns 6 to 8 on rows 8 to
                // 10.
                color = (x + y / 8 % 2 * 6) % 12 < 3 && y % 8 < 3 ? soft : color;
                break;
            case Stripes:
                // The sum stays equal when x falls as y grows, which makes diagonal bands, 9
                // bright pixels out of every 20.
                color = (x + y) % 20 < 9 ? bright : color;
                break;
            case Checks:
                color = (x / 7 + y / 7) % 2 ? soft : color;
                break;
            case Grain:
                // One full line in 12 rows and two kinds of broken ones. Their dashes repeat after
                // 31 and 23 columns, so the two kinds drift apart and look less regular.
                color =
                    y % 12 == 6 || (y % 12 == 9 && x % 31 < 14) || (y % 12 == 2 && x % 23 < 9) ? soft : color;
                break;
            case Bricks:
                // Bricks of 20 by 14, each course shifted by half a brick: upright joints at x =
                // 0, 20, 40 in the first course and at 10, 30, 50 in the second. The row and
                // column right after a joint are bright, which gives each brick a lit edge. The
                // joint is tested first, so it wins where both apply.
                color = y % 14 == 0 || (x + y / 14 % 2 * 10) % 20 == 0   ? tones.dark
                        : y % 14 == 1 || (x + y / 14 % 2 * 10) % 20 == 1 ? bright
                                                                         : color;
                break;
            case Gloss:
                // A wide band of 14 and a narrow one of 4, at 19 to 22, repeat every 64. Since y
                // counts double, they move two columns to the left with each row.
                color = (x + y * 2) % 64 < 14 || ((x + y * 2) % 64 > 18 && (x + y * 2) % 64 < 23) ? bright
                                                                                                  : color;
                break;
            case Rainbow: {
                constexpr std::string_view colors[] = {"red", "orange", "yellow", "lime", "sky", "purple"};
                // Counts over the whole image, so at height 66 each colour has 11 rows. Row 65
                // gives 390 / 66 = 5, the last index.
                color = findRamp(colors[std::min(y * 6 / image.height(), 5)])->base;
                break;
            }
            case Plain:
                break;
            }
            image.set(x, y, color);
        }
}

// Keeps light and base as they are but softens the lower tones: the third is 40 percent of the way
// from base to dark, and the fourth is the ramp's own dark in place of its line tone.
Ramp blockTones(const Ramp& ramp)
{
    return {ramp.light, ramp.base, mix(ramp.base, ramp.dark, 0.4f), ramp.dark};
}

// Takes the centre, not the corner. Halves are rounded down, so a part 4 wide at x = 10 covers
// columns 8 to 11.
void drawCentred(Image& image, const Image& part, int x, int y)
{
    image.draw(part, x - part.width() / 2, y - part.height() / 2);
}

// Frames "_01" to "_04": at rest, held, and two on the way back.
int frameOf(std::string_view name) { return std::clamp(name.back() - '1', 0, 3); }
// Pixels that the contents go down by in each frame. frameOf clamps to 0 to 3, so whatever digit a
// name ends in, the index stays within this table.
constexpr int sunk[] = {0, 3, 2, 1};

bool paintSkin(std::string_view name, Picture& result)
{
    const bool small = name.starts_with("icon_");
    // Cut off first, so that the tests for "default" and for the skin's name work the same for
    // icons and buttons.
    if (small) name.remove_prefix(5);
    if (name.starts_with("default")) name = "roundorange";
    // "wood_up_01" is looked up as "wood". Without an underscore find gives npos, and substr then
    // takes the whole name.
    const Skin* skin = std::ranges::find(skins, name.substr(0, name.find('_')), &Skin::name);
    if (skin == std::end(skins)) return false;
    const Ramp tones = blockTones(*findRamp(skin->color));
    const bool isRound = name.starts_with("round"), turn = name.find("_turn") != std::string_view::npos;
    // The block is drawn unpressed in every frame; what moves is the thing and the sign on it, by
    // way of middle.
    Image image = small ? raisedBlock(44, 38, isRound ? 17 : 9, tones, 4, false)
                        : raisedBlock(width, height, isRound ? 30 : 12, tones, 5, false);
    paintFace(image, tones, skin->face);
    const auto thing = [&](float zoom) {
        return art::pictureOf({.recipe = skin->thing, .zoom = zoom}).image;
    };
    // 17 is the middle of the icon's face, rows 1 to 32. Icons have no frames, so nothing is added
    // there, while a held button gives 30 + 3 = 33.
    const int middle = small ? 17 : 30 + sunk[frameOf(name)];
    if (small) {
        // An icon has room for one picture: the skin's thing or, without one, the climb sign at
        // half size.
        drawCentred(image, skin->thing.empty() ? paintSign(false, 0.5f) : thing(1.3f), 22, middle);
    } else if (skin->thing.empty()) {
        drawCentred(image, paintSign(turn), width / 2, middle + 2);
    } else {
        // The two buttons mirror each other: the sign stands on the outer side, left for turn and
        // right for climb, and the thing takes the other half.
        drawCentred(image, thing(1.9f), turn ? 60 : 24, middle);
        drawCentred(image, paintSign(turn, 0.7f), turn ? 23 : 62, middle + 1);
    }
    result.image = std::move(image);
    return true;
}

// The two lively colours that a figure has most of, made up by its name where it has fewer.
std::vector<std::string_view> colorsOf(const Image& figure, std::uint32_t number)
{
    constexpr std::string_view lively[] = {"navy",    "blue",    "sky",  "teal",   "mint",   "green",
                                           "lime",    "forest",  "gold", "orange", "yellow", "red",
                                           "crimson", "magenta", "pink", "purple", "lilac"};
    std::vector<std::pair<int, std::string_view>> counts;
    for (const std::string_view color : lively) {
        const Color base = findRamp(color)->base;
        int count = 0;
        for (int y = 0; y < figure.height(); ++y)
            for (int x = 0; x < figure.width(); ++x) count += figure.at(x, y) == base;
        // Stored as a negative number, so that plain ascending order puts the most frequent colour
        // first. Equal counts are ordered by name, which keeps the choice the same on each run.
        if (count > 0) counts.emplace_back(-count, color);
    }
    std::ranges::sort(counts);
    std::vector<std::string_view> colors;
    for (const auto& [count, color] : counts) colors.push_back(color);
    // Fills up to two colours, starting from the figure's number, and skips the one already there.
    // Number 20 gives 20 % 17 = 3, teal; if the figure's own colour is teal, 21 gives mint. The
    // caller can thus rely on two different entries.
    for (; colors.size() < 2; ++number)
        if (const auto color = lively[number % std::size(lively)]; colors.empty() || colors[0] != color)
            colors.push_back(color);
    return colors;
}

// "nurse_up_01": the figure itself, in a spotlight on its own colours, and it climbs when it is pressed.
bool paintOwnButton(std::string_view name, Picture& result)
{
    const bool turn = name.find("_turn_0") != std::string_view::npos;
    // Searches from the end, so the last marker in the name counts; what stands before it is the
    // figure's key.
    const std::size_t end = name.rfind(turn ? "_turn_0" : "_up_0");
    if (end == std::string_view::npos) return false;
    const std::string key(name.substr(0, end) == "modezombie" ? "zombie" : name.substr(0, end));
    // One pose for each frame, in the order of frameOf: resting, two climbing steps, then the
    // second resting pose.
    constexpr std::string_view poses[] = {"_idle_1", "_1", "_3", "_idle_2"};
    const int frame = frameOf(name);
    Picture resting, posed;
    // Checks the key first, so that no figure is painted for an unknown one. The resting picture
    // serves only to choose colours: taken from the pose of the moment, the button's colour could
    // change between frames.
    if (lookOf(key).empty() || !paintCharacter("character_" + key + "_idle_1", resting) ||
        !paintCharacter("character_" + key + std::string(poses[frame]), posed))
        return false;

    constexpr Face faces[] = {Dots, Stripes, Checks, Gloss};
    // Made from the key alone, so both buttons and all their frames share one pattern.
    const std::uint32_t number = numberOfName(key);
    // Climb gets the figure's first colour and turn the second, which tells the two buttons apart.
    const Ramp tones = blockTones(*findRamp(colorsOf(resting.image, number)[turn ? 1 : 0]));
    Image image = raisedBlock(width, height, 12, tones, 5, frame == 1);
    // Dividing by 17 uses another part of the number than the remainder that picks a made-up
    // colour, so the two choices do not go hand in hand. Number 100 gives 5 % 4 = 1, Stripes.
    paintFace(image, tones, faces[number / 17 % std::size(faces)]);
    const int middle = 30 + sunk[frame], figureX = turn ? 59 : 25;
    // Drawn after the pattern, so the spotlight stays plain, and before the figure, which stands
    // on it.
    fillDisc(image, static_cast<float>(figureX), static_cast<float>(middle + 1), 21,
             mix(tones.light, rgb(0xffffff), 0.6f));
    drawCentred(image, paintSign(turn, 0.7f), turn ? 22 : 63, middle + 1);
    drawCentred(image, posed.image, figureX, middle - 4);
    result.image = std::move(image);
    return true;
}
}

bool paintRunButton(std::string_view name, Picture& result)
{
    // Has to be asked before "ui_button_", which these names begin with as well. An unknown skin
    // ends here with false and is not tried as a figure.
    if (name.starts_with("ui_button_skin_")) return paintSkin(name.substr(15), result);
    if (name.starts_with("ui_button_")) return paintOwnButton(name.substr(10), result);
    const bool turn = name.starts_with("run_turn"), pressed = name.ends_with("_pressed");
    if (!turn && !name.starts_with("run_climb")) return false;
    Image image = raisedBlock(width, height, 12, turn ? blueTones : orangeTones, 5, pressed);
    // With a depth of 5 the pressed face moves down by 4, and the gloss follows from row 3 to row
    // 7. The sign below moves by 3 only.
    const int top = pressed ? 7 : 3;
    image.fillRect(10, top, width - 22, 1,
                   mix(turn ? blueTones.base : orangeTones.base, rgb(0xffffff), 0.35f));
    const Image sign = paintSign(turn);
    image.draw(sign, (width - sign.width()) / 2, pressed ? 12 : 9);
    result.image = std::move(image);
    return true;
}
}
