/*
 * Draws the stretchable pictures of the interface, choosing the painter by the picture's name.
 * paintPanel turns a "_pressed" ending into a flag, searches the table of whole names, and then
 * tries the families whose name ends in a colour or a gauge part. The painters stack rounded
 * shapes, by raisedBlock or by their own fillRounded calls: a later shape covers most of the one
 * before and leaves an edge of it in view, so the order of the calls makes the look. Many also set
 * borders, the margins left, right, top and bottom that keep their size when the middle is
 * stretched.
 */
#include "game/art/interface/panels.h"

#include "game/art/interface/brush.h"
#include "game/art/name_number.h"

namespace art {
// The image has the same size in both states. Pressed moves the top of the block down by depth - 1
// and takes that much from the thick lower edge, so one row of it is left. With height 24 and
// depth 4 the face covers rows 1 to 18 at rest and rows 4 to 21 when pressed, while the outline
// ends at row 23 both times. Depth and radius have to be at least 1.
Image raisedBlock(int width, int height, int radius, const Ramp& tones, int depth, bool pressed)
{
    Image image(width, height);
    const int drop = pressed ? depth - 1 : 0;
    fillRounded(image, 0, drop, width, height - drop, radius, ink);
    fillRounded(image, 1, drop + 1, width - 2, height - drop - 2, radius - 1, tones.line);
    const int face = height - 2 - depth;
    // Of these three layers the dark one stays visible as one row at the bottom, the light one as
    // a row at the top and a column at the left.
    fillRounded(image, 1, drop + 1, width - 2, face, radius - 1, tones.dark);
    fillRounded(image, 1, drop + 1, width - 2, face - 1, radius - 1, tones.light);
    fillRounded(image, 2, drop + 2, width - 3, face - 2, radius - 1, tones.base);
    return image;
}

// Holds a reference, so a row has to name a ramp that lives as long as the table.
struct ColorName
{
    std::string_view name;
    const Ramp& tones;
};
static constexpr ColorName colorNames[] = {
    {"green", greenTones},   {"blue", blueTones},   {"yellow", yellowTones},
    {"red", redTones},       {"grey", greyTones},   {"purple", purpleTones},
    {"orange", orangeTones}, {"white", whiteTones}, {"dark", darkTones}};

// Compares whole names, so a colour with anything after it is not found. Null becomes paintPanel's
// answer that it does not know the picture.
static const Ramp* tonesOf(std::string_view color)
{
    for (const ColorName& row : colorNames)
        if (row.name == color) return &row.tones;
    return nullptr;
}

// Shortens the caller's view only when the ending is there; on false the name is still whole.
static bool takeSuffix(std::string_view& name, std::string_view suffix)
{
    if (!name.ends_with(suffix)) return false;
    name.remove_suffix(suffix.size());
    return true;
}

static void paintButton(const Ramp& tones, bool pressed, Picture& result)
{
    result.image = raisedBlock(20, 24, 5, tones, 4, pressed);
    // The step from 3 to 6 is the depth - 1 that raisedBlock moves the face by, so a new depth
    // needs new numbers here.
    const int top = pressed ? 6 : 3; // a gloss below the upper edge
    result.image.fillRect(4, top, 12, 1, mix(tones.base, tones.light, 0.55f));
    // Leaves 20 - 7 - 7 = 6 columns and 24 - 8 - 9 = 7 rows to stretch. The bottom margin is the
    // larger one because it holds the thick lower edge.
    result.borders = {7, 7, 8, 9};
}

static void paintRound(const Ramp& tones, bool pressed, Picture& result)
{
    result.image = raisedBlock(36, 38, 12, tones, 4, pressed);
    const int top = pressed ? 6 : 3;
    result.image.fillRect(10, top, 14, 1, mix(tones.base, tones.light, 0.55f));
    // This glint lies in columns 6 and 7, within the left margin of 14, so it keeps its shape,
    // while the gloss line above runs into the middle and grows with the button.
    result.image.fillRect(6, top + 2, 2, 2, mix(tones.base, tones.light, 0.8f));
    result.borders = {14, 14, 14, 16};
}

// A thick rim around a sunken field.
static void paintWindow(const Ramp& rim, Color field, Color shadow, Picture& result)
{
    Image image(34, 36);
    fillRounded(image, 0, 0, 34, 36, 8, ink);
    fillRounded(image, 1, 1, 32, 34, 7, rim.line);
    // Three rows shorter than the line tone beneath it, which stays in view as the thick lower
    // edge of the rim.
    fillRounded(image, 1, 1, 32, 31, 7, rim.dark);
    fillRounded(image, 1, 1, 31, 30, 7, rim.light);
    fillRounded(image, 2, 2, 30, 29, 6, rim.base);
    fillRounded(image, 5, 5, 24, 23, 4, shadow);
    // Starts one row below the shadow and ends on the same row, so a single line of shadow is left
    // along the top.
    fillRounded(image, 5, 6, 24, 22, 4, field);
    result.image = std::move(image);
    result.borders = {12, 12, 12, 15};
}

// A field pressed into its ground: shadow on the upper edge, light on the lower one.
static void paintSunken(int size, int radius, Color field, Color shadow, Color light, Picture& result)
{
    Image image(size, size + 1);
    // For size 18 the light reaches row 18 and the shadow row 17, so one row of light shows below.
    // The field starts at row 2, which leaves two rows of shadow above it and one pixel around the
    // rest.
    fillRounded(image, 0, 1, size, size, radius, light);
    fillRounded(image, 0, 0, size, size, radius, shadow);
    fillRounded(image, 1, 2, size - 2, size - 3, radius - 1, field);
    result.image = std::move(image);
    // Size 18 gives 8, and with one more at the bottom a middle of 2 by 2 pixels remains to
    // stretch.
    const int border = size / 2 - 1;
    result.borders = {border, border, border, border + 1};
}

// A flat card on paper, with a thin edge.
static void paintCell(const Ramp& tones, Picture& result)
{
    result.image = raisedBlock(18, 20, 5, tones, 2, false);
    result.borders = {7, 7, 7, 9};
}

// A ribbon with folded ends that reach down behind it.
static void paintTitleBand(const Ramp& tones, Picture& result)
{
    constexpr int width = 52, tail = 12;
    // Two pixels narrower than the finished band, to leave room for the outline added below.
    Image ends(width - 2, 24);
    for (int side = 0; side < 2; ++side) {
        for (int y = 5; y < 23; ++y) {
            // Cuts a notch into the outer end: 4 pixels deep at row 14, 3 at rows 12 and 16, and
            // none at rows 5 and 22.
            const int notch = 4 - std::abs(y - 14) / 2;
            for (int x = std::max(notch, 0); x < tail + 3; ++x) {
                Color color = y == 5 ? tones.base : y > 19 ? tones.line : tones.dark;
                // Columns 11 to 14 are the fold, darker because they pass behind the front. They
                // reach under it so that its rounded corners show ribbon and no gap.
                if (x > tail - 2) color = mix(tones.line, ink, 0.35f);
                // The right end is the left one mirrored: x = 0 lands on column 49, the last of
                // the 50.
                ends.set(side ? width - 3 - x : x, y, color);
            }
        }
    }
    Image image = outlined(ends);
    const Image front = raisedBlock(width - 2 * tail + 2, 23, 3, tones, 3, false);
    image.draw(front, tail - 1, 0);
    image.fillRect(tail + 2, 3, width - 2 * tail - 4, 1, mix(tones.base, tones.light, 0.55f));
    result.image = std::move(image);
    result.borders = {19, 19, 12, 12};
}

static void paintTab(bool on, Picture& result)
{
    const Ramp& tones = on ? yellowTones : darkTones;
    const int top = on ? 0 : 3;
    Image image(20, 24);
    // The shapes are 34 high on an image of 24, so their lower corners fall outside and the sides
    // run straight down to the edge. A tab that is off starts 3 rows lower and is closed by the
    // ink line on row 23; one that is on stays open there.
    fillRounded(image, 0, top, 20, 34, 6, ink);
    fillRounded(image, 1, top + 1, 18, 34, 5, tones.dark);
    fillRounded(image, 1, top + 1, 17, 34, 5, tones.light);
    fillRounded(image, 2, top + 2, 16, 34, 5, tones.base);
    if (!on) image.fillRect(0, 23, 20, 1, ink);
    result.image = std::move(image);
    result.borders = {8, 8, 11, 4};
}

static void paintToggle(bool on, Picture& result)
{
    const Ramp& tones = on ? greenTones : greyTones;
    Image image(38, 22);
    fillRounded(image, 0, 1, 38, 20, 10, ink);
    fillRounded(image, 1, 2, 36, 18, 9, tones.line);
    fillRounded(image, 1, 4, 36, 16, 8, tones.dark);
    fillRounded(image, 3, 17, 32, 2, 1, tones.base);
    const Image knob = raisedBlock(20, 22, 9, whiteTones, 3, false);
    // The knob is 20 wide on a track of 38, so 18 puts it flush with the right end.
    image.draw(knob, on ? 18 : 0, 0);
    result.image = std::move(image);
}

static void paintCheck(bool on, Picture& result)
{
    Image image = raisedBlock(20, 22, 5, on ? greenTones : whiteTones, 3, false);
    if (on) {
        const Image mark = outlined(drawRows(R"(
.......W.
......WWW
.W...WWW.
WWW.WWW..
.WWWWW...
..WWW....
...W.....
)"));
        image.draw(mark, 5, 5);
    }
    result.image = std::move(image);
}

static void paintGauge(std::string_view part, bool thin, Picture& result)
{
    // Frame and fill of one thickness have the same size and margins, and the fill covers the same
    // inner area, columns 3 to 20, as the frame's innermost layer. Laid over each other at equal
    // size they fit, so change the insets in both branches.
    const int height = thin ? 10 : 16, radius = thin ? 4 : 6;
    Image image(24, height);
    if (part.starts_with("frame")) {
        const bool flash = part == "frame_flash"; // a glowing rim, laid over the whole gauge
        fillRounded(image, 0, 0, 24, height, radius, flash ? yellowTones.base : ink);
        fillRounded(image, 1, 1, 22, height - 2, radius - 1, rgb(0xffffff));
        fillRounded(image, 2, 2, 20, height - 4, radius - 2, flash ? yellowTones.base : ink);
        fillRounded(image, 3, 3, 18, height - 6, radius - 3, flash ? yellowTones.light : rgb(0x4a3a5c));
        if (!flash) image.fillRect(4, 3, 16, 1, rgb(0x38294a));
    } else {
        // A part that is not listed here gets the yellow tones.
        const Ramp& tones = part == "fill_blue"    ? blueTones
                            : part == "fill_red"   ? redTones
                            : part == "fill_green" ? greenTones
                            : part == "fill_flash" ? whiteTones
                                                   : yellowTones;
        // Two rows taller than the base tone over it, which leaves a dark lower edge: rows 11 and
        // 12 at height 16.
        fillRounded(image, 3, 3, 18, height - 6, radius - 3, tones.dark);
        fillRounded(image, 3, 3, 18, height - 8, radius - 3, tones.base);
        image.fillRect(5, 4, 14, thin ? 1 : 2, tones.light);
    }
    result.image = std::move(image);
    result.borders = {9, 9, height / 2 - 1, height / 2 - 1};
}

// A dark strip that a number stands on, over any backdrop.
static void paintStrip(Color fill, Color edge, Picture& result)
{
    Image image(20, 17);
    fillRounded(image, 0, 0, 20, 17, 7, edge);
    fillRounded(image, 1, 1, 18, 15, 6, fill);
    result.image = std::move(image);
    // Of 17 rows, 8 above and 8 below are fixed, so a single row is left to stretch.
    result.borders = {8, 8, 8, 8};
}

// The tail stays near the left end, however wide the bubble grows.
static void paintSpeech(Picture& result)
{
    Image inner(34, 28);
    fillRounded(inner, 0, 0, 34, 22, 6, rgb(0xd9c9d8));
    fillRounded(inner, 0, 0, 34, 21, 6, rgb(0xffffff));
    // The first row of the tail lies on row 21 and covers the body's lower shade there, which
    // joins the two. Each row is one pixel shorter at the right, from 7 down to 2, so the tip
    // points down at the left.
    for (int row = 0; row < 6; ++row) inner.fillRect(9, 21 + row, 7 - row, 1, rgb(0xffffff));
    result.image = outlined(inner);
    // The left margin of 19 takes in the whole tail with its outline, and the bottom margin of 17
    // its height, so neither is ever stretched.
    result.borders = {19, 9, 9, 17};
}

static void paintBadge(std::string_view text, const Ramp& tones, Picture& result)
{
    // Without text a blank of 7 by 7 stands in, which gives a block of 15 by 15. Only that one
    // gets borders, since a number of any width has to fit on it; stretching would distort drawn
    // letters.
    const Image letters = text.empty() ? Image(7, 7) : drawRows(text);
    Image image = raisedBlock(letters.width() + 8, letters.height() + 8, 6, tones, 2, false);
    image.draw(letters, 4, 3);
    result.image = std::move(image);
    if (text.empty()) result.borders = {6, 6, 6, 7};
}

static void paintKey(std::string_view letter, bool pressed, Picture& result)
{
    Image image = raisedBlock(22, 24, 4, whiteTones, 4, pressed);
    const Image sign = drawRows(letter);
    // Centres the letter by its width, so one of 5 columns starts at 11 - 2 = 9. It goes down by 3
    // when pressed, as the face does.
    image.draw(sign, 11 - sign.width() / 2, pressed ? 9 : 6);
    result.image = std::move(image);
}

// The painters are lambdas without captures, which turn into plain function pointers and so fit
// into a constexpr table. Each receives the pressed flag but only the key rows use it:
// "window_pressed" looks just like "window".
struct PanelRow
{
    std::string_view name;
    void (*paint)(Picture& result, bool pressed);
};

static constexpr std::string_view wordNew = R"(
W...W.WWWW.W...W
WW..W.W....W...W
W.W.W.WWW..W.W.W
W..WW.W....WW.WW
W...W.WWWW.W...W
)";
static constexpr std::string_view signNotice = R"(
.WW.
.WW.
.WW.
.WW.
....
.WW.
)";

static constexpr PanelRow panelRows[] = {
    {"window", [](Picture& to, bool) { paintWindow(paperRim, paper, rgb(0xd9a878), to); }},
    {"window_blue", [](Picture& to, bool) { paintWindow(blueTones, rgb(0xe9f8ff), rgb(0x9fcdf0), to); }},
    {"window_dark", [](Picture& to, bool) { paintWindow(darkTones, rgb(0x33264b), rgb(0x241a38), to); }},
    {"window_list",
     [](Picture& to, bool) { paintSunken(18, 5, rgb(0xf3dcb8), rgb(0xcfa684), rgb(0xffffff), to); }},
    {"window_cell", [](Picture& to, bool) { paintCell(whiteTones, to); }},
    {"window_cell_on", [](Picture& to, bool) { paintCell(yellowTones, to); }},
    {"window_cell_off", [](Picture& to, bool) { paintCell(greyTones, to); }},
    {"speech_bubble", [](Picture& to, bool) { paintSpeech(to); }},
    {"toast",
     [](Picture& to, bool) {
         paintStrip({42, 27, 46, 225}, {255, 255, 255, 90}, to);
     }},
    {"title_band", [](Picture& to, bool) { paintTitleBand(blueTones, to); }},
    {"title_band_red", [](Picture& to, bool) { paintTitleBand(redTones, to); }},
    {"title_band_green", [](Picture& to, bool) { paintTitleBand(greenTones, to); }},
    {"title_band_purple", [](Picture& to, bool) { paintTitleBand(purpleTones, to); }},
    {"title_band_yellow", [](Picture& to, bool) { paintTitleBand(orangeTones, to); }},
    {"tab_on", [](Picture& to, bool) { paintTab(true, to); }},
    {"tab_off", [](Picture& to, bool) { paintTab(false, to); }},
    {"toggle_on", [](Picture& to, bool) { paintToggle(true, to); }},
    {"toggle_off", [](Picture& to, bool) { paintToggle(false, to); }},
    {"check_on", [](Picture& to, bool) { paintCheck(true, to); }},
    {"check_off", [](Picture& to, bool) { paintCheck(false, to); }},
    {"badge_new", [](Picture& to, bool) { paintBadge(wordNew, redTones, to); }},
    {"badge_notice", [](Picture& to, bool) { paintBadge(signNotice, redTones, to); }},
    {"badge_count", [](Picture& to, bool) { paintBadge({}, redTones, to); }},
    {"panel_number",
     [](Picture& to, bool) {
         paintStrip({42, 27, 46, 190}, {42, 27, 46, 255}, to);
     }},
    {"panel_light", [](Picture& to, bool) { paintStrip(rgb(0xffffff), ink, to); }},
    {"key_a",
     [](Picture& to, bool on) { paintKey(".KKK.\nKK.KK\nKK.KK\nKKKKK\nKK.KK\nKK.KK\nKK.KK\n", on, to); }},
    {"key_s",
     [](Picture& to, bool on) { paintKey(".KKKK\nKK...\nKK...\n.KKK.\n...KK\n...KK\nKKKK.\n", on, to); }},
    {"key_h",
     [](Picture& to, bool on) { paintKey("KK.KK\nKK.KK\nKK.KK\nKKKKK\nKK.KK\nKK.KK\nKK.KK\n", on, to); }},
    {"key_j",
     [](Picture& to, bool on) { paintKey("..KKK\n...KK\n...KK\n...KK\nKK.KK\nKK.KK\n.KKK.\n", on, to); }},
};

// Needs the image that paintRound has made. The cross moves from 11 to 14 along with the face, and
// the borders are cleared because stretching would pull the cross out of shape.
static void addCross(Picture& button, bool pressed)
{
    const Image cross = outlined(drawRows(R"(
.WW.....WW.
WWWW...WWWW
WWWWW.WWWWW
.WWWWWWWWW.
..WWWWWWW..
...WWWWW...
..WWWWWWW..
.WWWWWWWWW.
WWWWW.WWWWW
WWWW...WWWW
.WW.....WW.
)"));
    button.image.draw(cross, (button.image.width() - cross.width()) / 2, pressed ? 14 : 11);
    button.borders = {};
}

bool paintPanel(std::string_view name, Picture& result)
{
    const bool pressed = takeSuffix(name, "_pressed");
    // Has to come before the "button_" family, which would take "close" for a colour and fail.
    if (name == "button_close") {
        paintRound(redTones, pressed, result);
        addCross(result, pressed);
        return true;
    }
    for (const PanelRow& row : panelRows)
        if (row.name == name) {
            row.paint(result, pressed);
            return true;
        }
    // Stays null when no family fits or the colour is unknown; then nothing has been painted and
    // the answer is false.
    const Ramp* tones = nullptr;
    if (takePrefix(name, "button_")) {
        if ((tones = tonesOf(name))) paintButton(*tones, pressed, result);
    } else if (takePrefix(name, "round_")) {
        if ((tones = tonesOf(name))) paintRound(*tones, pressed, result);
    } else if (name.starts_with("gauge_f") || name.starts_with("progress_f")) {
        const bool thin = name[0] == 'p';
        // Drops "progress_" (9 letters) or "gauge_" (6), so "progress_fill_red" arrives as
        // "fill_red" with thin set.
        paintGauge(name.substr(thin ? 9 : 6), thin, result);
        return true;
    }
    return tones != nullptr;
}
}
