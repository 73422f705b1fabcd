/*
 * Draws the patterns on the front face of a stair block, one function for each pattern. Each gets
 * the image and the block's tones and paints straight into the image by way of put, box and disc,
 * which cut off whatever lies beyond the front. Some patterns cover the face completely, others
 * leave pixels as they were, so the image's earlier content shows between their marks. A few build
 * on another pattern and paint over it, so the order of calls within a function decides what stays
 * visible. Apart from the image they share no state.
 */
#include "game/art/maps/blocks.h"
#include "game/art/maps/scenery.h"
#include "game/art/palette.h"

namespace art {
namespace front {

using I = Image;
using T = BlockTones;

namespace {

// The first column and row past the front, so loops and tests compare with less-than. y grows
// downwards here, unlike in the backdrops.
constexpr int right = left + width, bottom = under + height;
// Writes only on the front.
void put(Image& image, int x, int y, Color c)
{
    // The patterns rely on this test. They start rows left of the front or run past its right edge
    // to get cut pieces there, and without it they would paint over the rest of the block.
    if (x >= left && x < right && y >= under && y < bottom) image.set(x, y, c);
}
// A width or height of 0 or less paints nothing, which callers use for tables that contain zeros.
void box(Image& image, int x, int y, int wide, int high, Color c)
{
    for (int i = 0; i < high; ++i)
        for (int k = 0; k < wide; ++k) put(image, x + k, y + i, c);
}
// The added radius / 2 makes small discs rounder. Radius 2 has the limit 5, so the pixel at (1, 2)
// belongs to it and the corner at (2, 2) does not. Radius 1 gives a plus sign and radius 0 a
// single pixel.
void disc(Image& image, int x, int y, int radius, Color c)
{
    for (int i = -radius; i <= radius; ++i)
        for (int k = -radius; k <= radius; ++k)
            if (i * i + k * k <= radius * radius + radius / 2) put(image, x + k, y + i, c);
}
// The columns count from the image's edge, not from `left`. The white glint goes over the upper
// left pixel of each eye, so it has to come second.
void eyes(Image& image, int y)
{
    for (int x : {11, 24}) {
        box(image, x, y, 3, 4, ink);
        put(image, x, y, rgb(0xffffff));
    }
}
} // namespace

// Lightens just the upper two rows and leaves the rest of the face alone.
void plain(I& image, const T& t) { box(image, left, under, width, 2, t.light); }

void bricks(I& image, const T& t)
{
    // Odd rows are shifted by half a brick. Starting at -1 fills the gap this leaves on the left:
    // in row 1 that brick begins 6 pixels before the front and shows its right half.
    for (int row = 0; row < 3; ++row)
        for (int i = -1; i < 4; ++i) {
            const int x = left + i * 12 + (row % 2 ? 6 : 0), y = under + row * 4;
            box(image, x, y, 11, 1, t.light);
            box(image, x, y + 3, 12, 1, t.dark);
            box(image, x + 11, y, 1, 4, t.dark);
            // Darkens some of the bricks in a diagonal order, such as i = 1 in row 0 and i = 0 in
            // row 1.
            if ((i + row) % 3 == 1) box(image, x + 1, y + 1, 9, 2, mix(t.base, t.dark, 70));
        }
}

void planks(I& image, const T& t)
{
    // Two planks of six rows each. The factors on `row` move the grain and the joint, so that the
    // planks differ: the joint is at 24 in the upper one and at 12 in the lower.
    for (int row = 0; row < 2; ++row) {
        const int y = under + row * 6;
        box(image, left, y, width, 1, t.light);
        box(image, left, y + 5, width, 1, t.dark);
        box(image, left + 6 + row * 11, y + 2, 9, 1, t.dark);
        box(image, left + 20 - row * 17, y + 3, 7, 1, t.dark);
        for (int x : {3, 32}) put(image, x, y + 2, t.accent);
        box(image, left + (row ? 12 : 24), y, 1, 6, t.dark);
    }
}

void boards(I& image, const T& t)
{
    // Each board is 7 pixels wide, light on its left edge and dark on its right, with a nail near
    // either end.
    for (int i = 0; i < 5; ++i) {
        box(image, left + i * 7, under, 1, height, t.light);
        box(image, left + i * 7 + 6, under, 1, height, t.dark);
        put(image, left + i * 7 + 3, under + 2, t.accent);
        put(image, left + i * 7 + 3, under + 9, t.accent);
    }
}

void stones(I& image, const T& t)
{
    // x, y, width and height of each stone, counted in the image. The sizes include a pixel that
    // is not painted.
    constexpr int cells[][4] = {{1, 7, 9, 6},   {11, 7, 12, 5}, {24, 7, 12, 6},
                                {1, 14, 12, 5}, {14, 13, 9, 6}, {24, 14, 12, 5}};
    // The dark fill comes first and stays visible between the stones as mortar. The first stone
    // covers columns 1 to 8 and the next begins at 11, which leaves two dark columns.
    box(image, left, under, width, height, t.dark);
    for (int i = 0; const auto& [x, y, wide, high] : cells) {
        box(image, x, y, wide - 1, high - 1, i % 2 ? t.base : mix(t.base, t.accent, 100));
        box(image, x, y, wide - 2, 1, t.light);
        box(image, x, y, 1, high - 2, t.light);
        ++i;
    }
}

void tiles(I& image, const T& t)
{
    // A tile takes 7 by 6 pixels including the joint at its right and lower side. The accent row
    // starts one pixel in, so the light left edge reaches all the way down.
    for (int y = under; y < bottom; y += 6)
        for (int x = left; x < right; x += 7) {
            box(image, x, y, 6, 5, t.base);
            box(image, x, y, 6, 1, t.light);
            box(image, x, y, 1, 5, t.light);
            box(image, x + 1, y + 4, 5, 1, t.accent);
            box(image, x + 6, y, 1, 6, t.dark);
            box(image, x, y + 5, 7, 1, t.dark);
        }
}

void panels(I& image, const T& t)
{
    box(image, left, under, width, 1, t.light);
    for (int x : {1, 13, 25}) {
        // The dark box is painted first and the base one is set a pixel further right and down, so
        // a dark line remains at the left and the top. The small plate in the middle does the
        // reverse and keeps its dark edge at the right and below.
        box(image, x, under + 1, 11, 10, t.dark);
        box(image, x + 1, under + 2, 10, 9, t.base);
        box(image, x + 1, under + 2, 10, 1, t.light);
        box(image, x + 3, under + 5, 6, 3, t.accentDark);
        box(image, x + 3, under + 5, 5, 2, t.accent);
    }
}

void roof(I& image, const T& t)
{
    // Odd rows begin 3 pixels further left, so the shingles overlap by about half. The fourth row
    // of a shingle is narrower with dark corners, which rounds it off.
    for (int row = 0; row < 3; ++row)
        for (int x = left - (row % 2 ? 3 : 0); x < right; x += 7) {
            const int y = under + row * 4;
            box(image, x, y, 6, 3, t.base);
            box(image, x + 1, y + 3, 4, 1, t.base);
            box(image, x + 1, y, 3, 1, t.light);
            put(image, x, y + 3, t.dark);
            put(image, x + 5, y + 3, t.dark);
            box(image, x + 6, y, 1, 4, t.dark);
        }
}

void weave(I& image, const T& t)
{
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 6; ++i) {
            const int x = left + i * 6, y = under + row * 3;
            // Strands change between over and under like a chessboard. A cell that lies over is
            // bright with a light upper edge; one that lies under is dark and shows a piece of the
            // crossing strand.
            const bool over = (row + i) % 2;
            box(image, x, y, 6, 3, over ? t.base : t.dark);
            box(image, x + (over ? 0 : 2), y, over ? 5 : 2, over ? 1 : 3, over ? t.light : t.accent);
        }
}

void barrel(I& image, const T& t)
{
    // The hoops lie on rows 1 to 3 and 8 to 10 and so cover the nails of the boards, which sit on
    // rows 2 and 9.
    boards(image, t);
    for (int y : {under + 1, under + 8}) {
        // Three rows of the dark tone first; the next two calls cover the upper two, and the third
        // remains as the shadow.
        box(image, left, y, width, 3, t.accentDark);
        box(image, left, y, width, 1, t.accentLight);
        box(image, left, y + 1, width, 1, t.accent);
    }
}

void columns(I& image, const T& t)
{
    box(image, left, under, width, 2, t.light);
    box(image, left, bottom - 2, width, 2, t.light);
    // The shafts fill the eight rows below the upper beam. Each takes 5 light columns and 2 dark
    // ones for the gap.
    for (int x = left + 1; x < right - 2; x += 7) {
        box(image, x, under + 2, 5, 8, t.base);
        box(image, x, under + 2, 1, 8, t.light);
        box(image, x + 5, under + 2, 2, 8, t.dark);
    }
}

void mosaic(I& image, const T& t)
{
    for (int i = 0; i < 5; ++i) {
        const int x = left + 3 + i * 7;
        // Builds a diamond from both tips towards the middle. The widths 1, 3, 5 and 7 fall on
        // rows 2 to 5 from above and on rows 9 to 6 from below. With 7 pixels from one to the
        // next, neighbours touch at their widest rows.
        for (int k = 0; k < 4; ++k) {
            box(image, x - k, under + 2 + k, k * 2 + 1, 1, i % 2 ? t.accent : t.light);
            box(image, x - k, under + 9 - k, k * 2 + 1, 1, i % 2 ? t.accentDark : t.accent);
        }
    }
    box(image, left, under, width, 1, t.dark);
    box(image, left, bottom - 2, width, 1, t.dark);
}

void stripes(I& image, const T& t)
{
    for (int y = under; y < bottom; ++y)
        for (int x = left; x < right; ++x)
            if ((x + y) / 5 % 2)
                put(image, x, y, y < under + 2 ? t.accentLight : t.accent);
            else if (y < under + 2)
                put(image, x, y, t.light);
}

void upright(I& image, const T& t)
{
    // Five columns in colour, then five left as they were. The light top row comes last and so
    // crosses the stripes.
    for (int x = left; x < right; x += 10) {
        box(image, x, under, 5, height, t.accent);
        box(image, x, under, 1, height, t.accentLight);
    }
    box(image, left, under, width, 1, t.light);
}

void dots(I& image, const T& t)
{
    // The second row is moved by 5, half the distance between dots. The highlight sits one pixel
    // up and left of each centre.
    for (int row = 0; row < 2; ++row)
        for (int x = left + 4 + row * 5; x < right - 1; x += 10) {
            disc(image, x, under + 2 + row * 6, 2, t.accent);
            put(image, x - 1, under + 1 + row * 6, t.accentLight);
        }
}

void checks(I& image, const T& t)
{
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if ((x / 5 + y / 4) % 2) put(image, left + x, under + y, t.accent);
}

void layers(I& image, const T& t)
{
    // The bands take 3, 2, 1, 3 and 3 rows from the top. Row 5 is painted dark and then broken up
    // by pieces of the accent, so the filling has an uneven lower edge.
    box(image, left, under, width, 3, t.light);
    box(image, left, under + 3, width, 2, t.accent);
    box(image, left, under + 5, width, 1, t.accentDark);
    for (int x = left; x < right; x += 5) box(image, x, under + 5, 3, 1, t.accent);
    box(image, left, under + 6, width, 3, t.base);
    box(image, left, under + 9, width, 3, t.dark);
}

void waves(I& image, const T& t)
{
    constexpr int rise[] = {0, 0, 1, 2, 2, 2, 1, 0};
    for (int row = 0; row < 3; ++row)
        for (int x = 0; x < width; ++x) {
            // The table repeats every 8 columns, and the shift of 3 for each row keeps the crests
            // from standing above one another. Lower waves are painted later and cover the dips of
            // those above.
            const int y = under + row * 4 + rise[(x + row * 3) % 8];
            put(image, left + x, y, t.light);
            put(image, left + x, y + 1, row % 2 ? t.accent : t.base);
            put(image, left + x, y + 2, t.dark);
        }
}

void zigzag(I& image, const T& t)
{
    for (int x = 0; x < width; ++x) {
        // Gives 5 at x = 0, 0 at x = 5 and 5 again at x = 10, so the line has a peak in the middle
        // of every ten columns.
        const int up = std::abs(x % 10 - 5);
        box(image, left + x, under + 2 + up, 1, 3, t.accent);
        put(image, left + x, under + 2 + up, t.accentLight);
    }
}

void lines(I& image, const T& t)
{
    box(image, left, under, width, 1, t.light);
    // The third line is shorter, like the end of a written paragraph.
    for (int i = 0; i < 3; ++i) box(image, left + 5, under + 3 + i * 3, i == 2 ? 14 : 25, 1, t.accent);
}

void honeycomb(I& image, const T& t)
{
    for (int row = 0; row < 3; ++row)
        for (int x = left + (row % 2 ? -3 : 1); x < right; x += 8) {
            const int y = under + row * 4;
            box(image, x, y + 1, 7, 3, t.accent);
            box(image, x + 1, y, 5, 4, t.accent);
            box(image, x + 1, y + 1, 4, 1, t.accentLight);
        }
}

void rainbow(I& image, const T&)
{
    // Fixed colours, so the pattern looks the same whatever tones the block has. The upper of each
    // band's two rows is lightened.
    constexpr std::uint32_t bands[] = {0xff6a6a, 0xff9f4a, 0xffe14f, 0x6fd36a, 0x56aef2, 0x9a74e6};
    for (int i = 0; i < 6; ++i) {
        box(image, left, under + i * 2, width, 2, rgb(bands[i]));
        box(image, left, under + i * 2, width, 1, lit(rgb(bands[i]), 60));
    }
}

void keys(I& image, const T& t)
{
    for (int row = 0; row < 3; ++row)
        for (int x = left + 1 + row; x < right - 4; x += 5) {
            box(image, x, under + 1 + row * 4, 4, 3, t.accent);
            box(image, x, under + 3 + row * 4, 4, 1, t.accentDark);
        }
}

void pianoKeys(I& image, const T& t)
{
    for (int i = 0; i < 7; ++i) {
        box(image, left + i * 5, under, 4, height, t.base);
        box(image, left + i * 5 + 4, under, 1, height, t.dark);
    }
    // The gaps after the third and the seventh white key get no black one, as on a piano between E
    // and F and between B and C. Black keys are painted after the white ones because they lie
    // across the joints.
    for (int i : {0, 1, 3, 4, 5}) {
        box(image, left + i * 5 + 3, under, 3, 7, t.accent);
        box(image, left + i * 5 + 3, under, 1, 6, t.accentLight);
    }
}

void lights(I& image, const T& t)
{
    box(image, left, under + 1, width, 1, t.accent);
    box(image, left, bottom - 3, width, 1, t.accent);
    // A bulb is a plus sign of five pixels, and its middle is then painted white.
    for (int i = 0; i < 5; ++i) {
        disc(image, left + 3 + i * 7, under + 5, 1, i % 2 ? t.accentLight : t.top);
        put(image, left + 3 + i * 7, under + 5, rgb(0xffffff));
    }
}

void pixels(I& image, const T& t)
{
    for (int y = 0; y < height; y += 3)
        for (int x = 0; x < width; x += 3) {
            // The choice depends on the square's position alone. Three values pick a colour of
            // their own and the remaining ones give the base tone.
            const int luck = scatter(x, y, 0, 5);
            box(image, left + x, under + y, 3, 3,
                luck == 0   ? t.accent
                : luck == 1 ? t.dark
                : luck == 2 ? t.light
                            : t.base);
        }
}

void grass(I& image, const T& t)
{
    constexpr int blades[] = {2, 4, 3, 1, 2, 5, 3, 2, 1, 3, 4, 2};
    // Tufts in the earth go first, so the blades at the top can cover them.
    for (int i = 0; i < 9; ++i)
        box(image, left + scatter(5, i, 0, 32), under + scatter(6, i, 4, 10), 3, 2,
            i % 2 ? t.dark : t.accent);
    for (int x = 0; x < width; ++x) {
        // The lighter box is one pixel shorter, so each blade keeps a dark tip. Where the table
        // says 1 only the dark pixel is left.
        box(image, left + x, under, 1, blades[x % 12], t.topDark);
        box(image, left + x, under, 1, blades[x % 12] - 1, t.top);
    }
}

void ice(I& image, const T& t)
{
    for (int y = 0; y < height; ++y)
        for (int start : {5, 8, 22})
            box(image, left + start + (height - y) / 2, under + y, start == 5 ? 2 : 3, 1,
                start == 22 ? t.accent : t.light);
    constexpr int icicles[] = {5, 3, 1, 0, 2, 4, 2, 0, 0};
    // Icicles come after the streaks and hang over them; a 0 in the table leaves the column free.
    for (int x = 0; x < width; ++x) box(image, left + x, under, 1, icicles[x % 9], t.top);
}

void snow(I& image, const T& t)
{
    // The planks are the ground here, and the snow then covers their upper rows.
    planks(image, t);
    constexpr int icicles[] = {4, 3, 2, 2, 3, 5, 6, 4, 2, 1, 2, 3};
    for (int x = 0; x < width; ++x) {
        // One row deeper than the snow itself, which leaves a dark rim along its lower edge.
        box(image, left + x, under, 1, icicles[x % 12] + 1, t.topDark);
        box(image, left + x, under, 1, icicles[x % 12], t.top);
    }
}

void glass(I& image, const T& t)
{
    for (int y = 0; y < height; ++y) {
        box(image, left + 4 + (height - y) / 2, under + y, 5, 1, t.light);
        box(image, left + 12 + (height - y) / 2, under + y, 2, 1, t.light);
    }
    // The frame is painted after the reflections, so their ends do not show on it. It is set one
    // pixel in from the edge of the front.
    box(image, left + 1, under + 1, width - 2, 1, t.accent);
    box(image, left + 1, bottom - 3, width - 2, 1, t.accent);
    box(image, left + 1, under + 1, 1, 9, t.accent);
    box(image, right - 2, under + 1, 1, 9, t.accent);
}

void facets(I& image, const T& t)
{
    for (int i = 0; i < 4; ++i) {
        const int x = left + i * 9;
        for (int y = 0; y < height; ++y) {
            // Half the width of the gem: it grows from 1 to 4 over the first four rows, stays at 4
            // for two more and then shrinks by one for every two rows. The maximum stops it from
            // going below 0.
            const int half = y < 4 ? 1 + y : std::max(0, 4 - (y - 4) / 2);
            box(image, x + 4 - half, under + y, half, 1, t.light);
            box(image, x + 4, under + y, half, 1, i % 2 ? t.accent : t.dark);
        }
    }
}

void cloud(I& image, const T& t)
{
    box(image, left, under, width, height, t.accent);
    for (int i = 0; i < 5; ++i) {
        // Every second puff sits 2 pixels lower. The fill behind them shows as shadow, and the
        // small light disc is moved up and left.
        disc(image, left + 3 + i * 7, under + 3 + i % 2 * 2, 4, t.base);
        disc(image, left + 2 + i * 7, under + 2 + i % 2 * 2, 2, t.light);
    }
}

void flames(I& image, const T& t)
{
    constexpr int tongues[] = {3, 6, 9, 7, 4, 5, 8, 10, 6};
    for (int x = 0; x < width; ++x) {
        // Tongues grow from the bottom edge. The brighter core takes the lower half, rounded down:
        // a tongue of 9 has a core of 4.
        const int high = tongues[x % 9];
        box(image, left + x, bottom - high, 1, high, t.accent);
        box(image, left + x, bottom - high / 2, 1, high / 2, t.accentLight);
    }
}

void fur(I& image, const T& t)
{
    for (int row = 0; row < 3; ++row)
        for (int x = row * 3; x < width; x += 7) {
            put(image, left + x, under + 2 + row * 4, t.light);
            put(image, left + x + 1, under + 3 + row * 4, t.dark);
            put(image, left + x + 2, under + 2 + row * 4, t.light);
        }
}

void feathers(I& image, const T& t)
{
    // Runs from the lowest row to the uppermost so that each row overlaps the one below. The other
    // direction would cover the tips.
    for (int row = 2; row >= 0; --row)
        for (int x = left + 3 + row % 2 * 4; x < right + 4; x += 8) {
            disc(image, x, under + 1 + row * 4, 4, t.dark);
            disc(image, x, under + row * 4, 4, row % 2 ? t.accent : t.base);
            box(image, x, under + row * 4, 1, 4, t.light);
        }
}

void seeds(I& image, const T& t)
{
    for (int row = 0; row < 3; ++row)
        for (int x = left + 3 + row % 2 * 4; x < right - 1; x += 8) {
            box(image, x, under + 1 + row * 4, 1, 2, t.accent);
            put(image, x - 1, under + 1 + row * 4, t.light);
        }
}

void holes(I& image, const T& t)
{
    // x, y and radius, counted in the image.
    constexpr int cells[][3] = {{6, 11, 2}, {15, 15, 2}, {21, 9, 1}, {28, 13, 3}, {11, 9, 1}, {3, 16, 1}};
    for (const auto& [x, y, r] : cells) {
        disc(image, x, y, r, t.dark);
        // Smaller by one and moved right and down, so a dark rim stays at the upper left and the
        // hole looks deep.
        disc(image, x + 1, y + 1, r - 1, t.accent);
    }
}

void leaves(I& image, const T& t)
{
    // Each row starts 3 columns later, a third of the distance of 9. The dark vein is painted
    // last, across the blade.
    for (int row = 0; row < 3; ++row)
        for (int x = left + row * 3; x < right; x += 9) {
            const int y = under + 1 + row * 4;
            box(image, x + 1, y, 5, 3, row % 2 ? t.accent : t.light);
            box(image, x, y + 1, 7, 1, row % 2 ? t.accent : t.light);
            box(image, x + 1, y + 1, 6, 1, t.dark);
        }
}

void log(I& image, const T& t)
{
    planks(image, t);
    // The rings share one centre and must go from large to small, because each disc covers the
    // middle of the one before.
    disc(image, left + 5, under + 6, 5, t.dark);
    disc(image, left + 5, under + 6, 4, t.accent);
    disc(image, left + 5, under + 6, 2, t.base);
    disc(image, left + 5, under + 6, 1, t.accentLight);
}

void drip(I& image, const T& t)
{
    // How far the icing runs down in each column, repeated every 18 columns. sprinkles and
    // pepperoni paint on top of this pattern.
    constexpr int runs[] = {3, 4, 5, 5, 4, 3, 2, 2, 3, 6, 7, 7, 6, 3, 2, 2, 3, 4};
    for (int x = 0; x < width; ++x) {
        const int deep = runs[x % 18];
        box(image, left + x, under, 1, deep + 1, t.topDark);
        box(image, left + x, under, 1, deep, t.top);
    }
    // The highlights stand at columns 3, 12, 21 and 30, where the table gives 5, 6, 5 and 6. If
    // the runs change, these columns must stay deep enough for rows 1 and 2.
    for (int x = 3; x < width; x += 9) box(image, left + x, under + 1, 1, 2, lit(t.top, 200));
    for (int x = 2; x < width; x += 7) box(image, left + x, bottom - 3, 3, 1, t.dark);
}

void sprinkles(I& image, const T& t)
{
    drip(image, t);
    constexpr std::uint32_t sugar[] = {0xffffff, 0xffe14f, 0x6ed8f0, 0xff6a7a};
    for (int i = 0; i < 9; ++i)
        box(image, left + 1 + i * 4, under + (i * 5) % 4, i % 2 ? 2 : 1, i % 2 ? 1 : 2, rgb(sugar[i % 4]));
}

void pepperoni(I& image, const T& t)
{
    drip(image, t);
    for (int x : {5, 14, 23, 31}) {
        // The dark disc is larger and one row lower than the bright one, so it remains as rim and
        // shadow.
        disc(image, x, under + 2 + x % 2, 2, t.accentDark);
        disc(image, x, under + 1 + x % 2, 1, t.accent);
    }
}

void wafer(I& image, const T& t)
{
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if ((x + y) % 6 == 0 || (x - y + 60) % 6 == 0)
                put(image, left + x, under + y, t.dark);
            else if ((x + y) % 6 == 1)
                put(image, left + x, under + y, t.light);
    constexpr int runs[] = {2, 3, 4, 4, 3, 2, 1, 1, 2};
    for (int x = 0; x < width; ++x) {
        // The icing is painted over the finished lattice, with one darker row below it.
        box(image, left + x, under, 1, runs[x % 9] + 1, t.topDark);
        box(image, left + x, under, 1, runs[x % 9], t.top);
    }
}

void face(I& image, const T& t)
{
    box(image, left, under, width, 1, t.light);
    eyes(image, under + 2);
    // The corners of the mouth sit one row above its middle part, which makes the smile.
    box(image, 16, under + 6, 1, 1, ink);
    box(image, 17, under + 7, 4, 1, ink);
    box(image, 21, under + 6, 1, 1, ink);
    box(image, 7, under + 6, 3, 2, t.accent);
    box(image, 28, under + 6, 3, 2, t.accent);
}

void muzzle(I& image, const T& t)
{
    box(image, left, under, width, 1, t.light);
    eyes(image, under + 2);
    // Two boxes, 8 by 6 and 10 by 4, together form a rectangle without corners. The nose and the
    // line below it have to follow.
    box(image, 15, under + 4, 8, 6, t.accent);
    box(image, 14, under + 5, 10, 4, t.accent);
    box(image, 15, under + 4, 7, 1, t.accentLight);
    box(image, 17, under + 5, 4, 2, ink);
    box(image, 18, under + 7, 1, 2, ink);
}

void beak(I& image, const T& t)
{
    box(image, left, under, width, 1, t.light);
    eyes(image, under + 2);
    // Widths of 6, 8 and 4 from top to bottom give the beak its shape, lighter above and darker
    // below.
    box(image, 16, under + 4, 6, 2, t.accentLight);
    box(image, 15, under + 6, 8, 2, t.accent);
    box(image, 17, under + 8, 4, 1, t.accentDark);
}

} // namespace front
}
