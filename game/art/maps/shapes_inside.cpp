/*
 * Paints the inside of rooms: wall patterns that fill a tile, and the things that hang on them.
 * The walls leave gaps between thin tints and lines, so a ground colour must be there before them.
 * They take y as the tile's lower edge and ignore x, whereas most hanging things are centred on x
 * and y. Variation comes from scatter or t.random with fixed keys, or from t.seed, and no state is
 * kept between calls. Within a shape, shadows, glows and frames come first and details last.
 */
#include "game/art/maps/shapes.h"

#include <cmath>

namespace art {
namespace shape {

// The walls' patterns fit a whole number of times into a tile, which is 270 pixels high.
void stoneWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int row = 0; row < size / 18; ++row) {
        const int at = y + row * 18;
        const Color joint = clear(t.dark, 70), edge = clear(t.light, 46);
        scene.box(0, at, scene.width(), 2, joint);
        // Odd rows start half a stone to the left, so that the joints alternate. The index i
        // counts stones and keys their tint.
        for (int x = row % 2 ? -22 : 0, i = 0; x < scene.width(); ++i, x += 44) {
            const int luck = scatter(row, i, 0, 9);
            // Three of ten values tint a stone: 0 makes it lighter, 1 and 2 make it darker. The
            // tint leaves out the 2 pixels of joint on the left and below.
            if (luck < 3) scene.box(x + 2, at + 2, 42, 16, clear(luck ? t.dark : t.light, 22));
            scene.box(x, at, 2, 18, joint);
            scene.row(x + 2, at + 17, 42, edge);
            scene.box(x + 2, at + 2, 1, 15, edge);
        }
    }
}

void panelWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int x = 0; x < scene.width(); x += 30) {
        scene.box(x, y, 2, size, clear(t.dark, 80));
        scene.box(x + 2, y, 1, size, clear(t.light, 70));
        // The grain begins at most at size - 40 and is at most 34 long, so it ends 6 below the
        // tile's top and isn't cut at the seam. This needs a size of 44 or more. Keys contain x,
        // so the boards differ from each other.
        for (int i = 0; i < 5; ++i)
            scene.box(x + scatter(x, i, 6, 26), y + scatter(x, i + 9, 4, size - 40), 1,
                      scatter(x, i + 20, 12, 34), clear(t.dark, 44));
    }
    // The rail has a fixed height, whatever the size, and lies over the boards.
    scene.box(0, y + 120, scene.width(), 9, clear(t.dark, 110));
    scene.box(0, y + 129, scene.width(), 3, clear(t.light, 120));
}

void paperWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int x = 0; x < scene.width(); x += 30) scene.box(x, y, 15, size, clear(t.light, 40));
    for (int row = 0; row < size / 45; ++row)
        for (int x = row % 2 ? 22 : 7; x < scene.width(); x += 30)
            scene.stamp(x, y + row * 45 + 18, {"..x..", ".xxx.", "xxxxx", ".xxx.", "..x.."},
                        {{'x', clear(t.other, 90)}});
}

void gridWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int i = 0; i < size; i += 30) {
        scene.box(0, y + i, scene.width(), 1, clear(t.light, 80));
        scene.box(0, y + i + 1, scene.width(), 1, clear(t.base, 60));
    }
    for (int x = 0; x < scene.width(); x += 30) {
        scene.box(x, y, 1, size, clear(t.light, 80));
        scene.box(x + 1, y, 1, size, clear(t.base, 60));
    }
    // Picks from ten columns and nine rows, which cover 300 by 270 pixels. The offset of 2 spares
    // the grid lines. A cell may be drawn twice and then gets both tints.
    for (int i = 0; i < 14; ++i)
        scene.box(scatter(3, i, 0, 9) * 30 + 2, y + scatter(4, i, 0, 8) * 30 + 2, 28, 28,
                  clear(i % 2 ? t.other : t.base, 34));
}

void steelWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int row = 0; row < size / 54; ++row)
        for (int x = row % 2 ? -38 : 0, i = 0; x < scene.width(); x += 76, ++i) {
            const int at = y + row * 54;
            // One value in four gives a darker plate.
            if (scatter(row, i, 0, 3) == 0) scene.box(x, at, 76, 54, clear(t.dark, 36));
            scene.box(x, at, 76, 2, clear(t.dark, 120));
            scene.box(x, at, 2, 54, clear(t.dark, 120));
            scene.box(x + 2, at + 52, 74, 1, clear(t.light, 90));
            scene.box(x + 2, at + 2, 1, 50, clear(t.light, 90));
            // Rivets sit 4 pixels inside the plate on the left and right, counted from the joint:
            // 6 - 2 on one side and 76 - 72 on the other.
            for (int k : {6, 70})
                for (int m : {6, 46}) scene.box(x + k, at + m, 2, 2, clear(t.light, 130));
        }
}

void glassWall(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int row = 0; row < size / 90; ++row)
        for (int x = row % 2 ? -30 : 0; x < scene.width(); x += 60) {
            const int at = y + row * 90;
            // Draws the lower half of a diamond 60 wide and 90 high, and mirrors each row at 89 -
            // i for the upper half. The half width grows from 0 to 44 * 30 / 45 = 29.
            for (int i = 0; i < 45; ++i) {
                const int half = i * 30 / 45;
                scene.row(x + 30 - half, at + i, 2, clear(t.light, 120));
                scene.row(x + 30 + half - 2, at + i, 2, clear(t.light, 80));
                scene.row(x + 30 - half, at + 89 - i, 2, clear(t.light, 120));
                scene.row(x + 30 + half - 2, at + 89 - i, 2, clear(t.light, 80));
                // The key doesn't contain i, so a diamond's lower half is tinted completely or not
                // at all.
                if (scatter(row, x, 0, 2) == 0)
                    scene.row(x + 30 - half, at + i, half * 2, clear(t.other, 40));
            }
        }
}

void archWindow(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 3, low = y - size / 2;
    // The frame's box ends at low + size - 5, the same height at which the arches of frame and
    // glass begin. With 5 more in radius the rim stays even all around.
    scene.box(x - half - 5, low - 5, half * 2 + 11, size, t.dark);
    scene.dome(x, low + size - 5, half + 5, t.dark);
    scene.box(x - half - 3, low - 3, half * 2 + 7, 3, t.light);
    scene.box(x - half, low, half * 2 + 1, size - 5, t.other);
    scene.dome(x, low + size - 5, half, t.other);
    scene.wedge(x - half / 3, low, half / 2, half / 2, size - 8, t.otherLight, half / 2);
    scene.box(x - 1, low, 2, size + half - 6, t.dark);
    // Crossbars at each quarter of size. For 60 they are at 15, 30 and 45.
    for (int i = size / 4; i < size; i += size / 4) scene.box(x - half, low + i, half * 2 + 1, 2, t.dark);
}

void roomWindow(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 2;
    scene.box(x - half - 4, y - half - 4, size + 9, size + 9, t.base);
    scene.box(x - half - 7, y - half - 8, size + 15, 5, t.light);
    scene.box(x - half, y - half, size + 1, size + 1, t.other);
    scene.dome(x - half / 3, y - half / 3, half / 3, half / 4, t.otherLight);
    scene.dome(x, y - half / 3, half / 4, half / 5, t.otherLight);
    // The bars go over the view, whose domes would otherwise hide them.
    scene.box(x - 1, y - half, 3, size, t.base);
    scene.box(x - half, y - 1, size, 3, t.base);
}

void banner(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 4, low = y - size / 2;
    scene.box(x - half - 4, low + size, half * 2 + 9, 3, t.otherDark);
    scene.box(x - half, low + half, half * 2 + 1, size - half, t.base);
    scene.box(x + half / 2, low + half, half / 2 + 1, size - half, t.dark);
    // Two wedges that widen from 1 at the bottom give the cloth two points. At size 80 the points
    // fill y - 40 to y - 20, and the cloth goes on from there to y + 40.
    scene.wedge(x - half / 2, low, 1, half, half, t.base);
    scene.wedge(x + half / 2, low, 1, half, half, t.dark);
    scene.box(x - half + 2, low + half, 2, size - half - 3, t.other);
    scene.disc(x, low + size * 3 / 5, half / 2, t.other);
}

// Here size is the radius of the glow and also sets the handle's length, while the flame keeps its
// height of 17. The two discs overlap, so the light is stronger near the flame.
void torch(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.disc(x, y + 6, size, clear(t.otherLight, 22));
    scene.disc(x, y + 6, size * 2 / 3, clear(t.otherLight, 26));
    scene.box(x - 2, y - size / 3, 5, size / 3, t.base);
    scene.box(x - 5, y - 3, 11, 4, t.dark);
    scene.wedge(x, y + 1, 9, 1, 17, t.other);
    scene.wedge(x, y + 1, 5, 1, 9, t.otherLight);
}

void clock(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.disc(x, y, r, t.otherDark);
    // The rim is a sixth of the radius but at least 2, so that small clocks keep one.
    scene.disc(x, y, r - std::max(2, r / 6), t.far(0xfff8e8, y));
    for (int i = 0; i < 12; ++i) {
        // A twelfth of a turn for each mark. Every third mark is larger, which puts the large ones
        // at the quarters.
        const float turn = static_cast<float>(i) * 0.5236f, far = static_cast<float>(r) * 0.68f;
        scene.box(x + static_cast<int>(std::cos(turn) * far), y + static_cast<int>(std::sin(turn) * far),
                  i % 3 ? 1 : 2, i % 3 ? 1 : 2, t.otherDark);
    }
    scene.line(x, y, x, y + r / 2, t.otherDark, 2);
    // With the long hand straight up, this one points right and about 30 degrees down, so the
    // clock shows four.
    scene.line(x, y, x + r / 3, y - r / 5, t.otherDark, 2);
}

void frame(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 2;
    scene.box(x - half, y - half * 3 / 4, size, size * 3 / 4, t.dark);
    scene.box(x - half + 1, y - half * 3 / 4 + 1, size - 3, size * 3 / 4 - 2, t.base);
    scene.box(x - half + 4, y - half * 3 / 4 + 4, size - 8, size * 3 / 4 - 8, t.otherLight);
    // The seed picks the picture: two peaks for odd ones, otherwise a mound with a disc above it.
    if (t.seed % 2) {
        scene.wedge(x - half / 4, y - half * 3 / 4 + 4, half, 2, half * 2 / 3, t.other);
        scene.wedge(x + half / 3, y - half * 3 / 4 + 4, half * 2 / 3, 2, half / 2, t.otherDark);
    } else {
        scene.dome(x, y - half * 3 / 4 + 4, half / 2, half / 2, t.other);
        scene.disc(x, y + half / 5, half / 4, t.otherDark);
    }
}

void shelf(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t spines[] = {0xd98a7c, 0x84b4a0, 0x8a94cc, 0xe0bc78, 0xb48cc0, 0xd8d0c4};
    const int half = size / 2;
    for (int row = 0; row < 3; ++row) {
        const int low = y - half + row * size / 3;
        scene.box(x - half, low, size, size / 3, t.dark);
        // Books are up to 8 wide and start before x + half - 8, so the last can slightly overlap
        // the side board, which is painted later and covers it.
        for (int i = 0, at = x - half + 4; at < x + half - 8; ++i) {
            const int wide = t.random(row * 30 + i, 4, 8),
                      high = t.random(row * 30 + i + 9, size / 6, size / 4);
            const Color spine = t.far(spines[t.random(row * 30 + i + 19, 0, 5)], y);
            // One value in seven leaves the place empty. The position still advances, so a gap as
            // wide as the book remains.
            if (t.random(row * 30 + i + 29, 0, 6)) {
                scene.box(at, low + 4, wide, high, spine);
                scene.box(at, low + 4, 1, high, lit(spine));
                scene.row(at + 1, low + high, wide - 2, lit(spine, 120));
            }
            at += wide + 1;
        }
        scene.box(x - half, low, size, 4, t.base);
        scene.row(x - half, low + 3, size, t.light);
    }
    scene.box(x - half, y - half, 4, size, t.base);
    scene.box(x + half - 4, y - half, 4, size, t.dark);
    scene.box(x - half - 2, y + half, size + 4, 5, t.light);
}

void board(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 2;
    scene.box(x - half - 4, y - half / 2 - 4, size + 8, half + 8, t.base);
    scene.box(x - half, y - half / 2, size, half, t.other);
    const Color chalk = mix(t.other, t.far(0xffffff, y), 150);
    // The lines differ in length but share their left edge, like writing.
    for (int i = 0; i < 3; ++i)
        scene.row(x - half + 8, y + half / 3 - i * 9, t.random(i, size / 4, size / 2), chalk);
    scene.ring(x + half * 3 / 5, y, half / 4, 1, chalk);
    scene.line(x + half / 3, y - half / 4, x + half * 4 / 5, y + half / 4, chalk);
    scene.box(x - half - 4, y - half / 2 - 8, size + 8, 4, t.light);
    scene.box(x - half / 2, y - half / 2 - 4, 8, 3, t.far(0xffffff, y));
}

void gear(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2, tooth = std::max(3, r / 6);
    // The shadows of all teeth come first, so that none falls on a neighbouring tooth.
    for (int shadow : {1, 0})
        for (int i = 0; i < 10; ++i) {
            const float turn = static_cast<float>(i) * 0.6283f, far = static_cast<float>(r);
            scene.disc(x + static_cast<int>(std::cos(turn) * far) + shadow,
                       y + static_cast<int>(std::sin(turn) * far) - shadow * 2, tooth,
                       shadow ? t.dark : t.base);
        }
    scene.disc(x + 1, y - 2, r, t.dark);
    scene.disc(x, y, r, t.base);
    scene.ring(x, y, r - 3, 2, t.light);
    scene.disc(x, y, r / 2, t.dark);
    // Shifted by a pixel and 2 smaller than the dark disc beneath, which leaves an uneven rim
    // around the hole.
    scene.disc(x + 1, y - 1, r / 2 - 2, mix(t.dark, t.sky, 120));
    for (int i = 0; i < 5; ++i) {
        const float turn = static_cast<float>(i) * 1.2566f + 0.3f, far = static_cast<float>(r) * 0.72f;
        scene.disc(x + static_cast<int>(std::cos(turn) * far), y + static_cast<int>(std::sin(turn) * far),
                   std::max(1, r / 14), t.dark);
    }
}

void pipe(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Shades along the longer direction: upright runs are light on the left, level ones on top. A
    // square run counts as level.
    const auto run = [&](int px, int py, int wide, int high) {
        scene.box(px, py, wide, high, t.base);
        if (high > wide) {
            scene.box(px + 1, py, 3, high, t.light);
            scene.box(px + wide - 4, py, 4, high, t.dark);
        } else {
            scene.box(px, py + high - 4, wide, 3, t.light);
            scene.box(px, py, wide, 4, t.dark);
        }
    };
    // The level part leaves through the nearer side and ends 6 beyond the edge of a picture 300
    // wide.
    const int end = x < 150 ? -6 : 306;
    // The 14 added is the width of the upright part. For x = 40 the run starts at -6 and is 60
    // long, so it ends at 54, the upright's right edge.
    run(std::min(x, end), y, std::abs(x - end) + 14, 14);
    run(x, y - size, 14, size + 14);
    for (int i : {-size, -size / 2}) {
        scene.box(x - 3, y + i, 20, 6, t.dark);
        scene.row(x - 3, y + i + 5, 20, t.light);
    }
    // Covers the corner where both runs meet, centred at half their thickness.
    scene.disc(x + 7, y + 7, 11, t.other);
    scene.disc(x + 6, y + 8, 6, t.otherLight);
}

void screen(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 2;
    scene.box(x - half, y - half * 2 / 3, size, size * 2 / 3, t.dark);
    scene.box(x - half, y - half * 2 / 3, size, 2, t.light);
    scene.box(x - half + 4, y - half * 2 / 3 + 4, size - 8, size * 2 / 3 - 8, t.otherDark);
    for (int i = 0; i < size - 16; i += 4)
        scene.box(x - half + 8 + i, y - half / 2 + 2, 3, t.random(i, 3, half * 2 / 3), t.other);
    scene.line(x - half + 8, y, x + half - 10, y + half / 3, t.otherLight);
}

void neon(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    // The seed's remainder by 2 picks the colour and by 3 the figure, so the six combinations
    // repeat after six seeds.
    const Color line = t.seed % 2 ? t.base : t.other, glow = clear(line, 40);
    if (t.seed % 3 == 0) {
        scene.ring(x, y, r + 2, 7, glow);
        scene.ring(x, y, r, 3, line);
        scene.ring(x, y, r / 2, 2, line);
    } else if (t.seed % 3 == 1) {
        scene.box(x - r - 2, y - r - 2, size + 5, size + 5, glow);
        scene.box(x - r, y - r, size + 1, 3, line);
        scene.box(x - r, y + r - 2, size + 1, 3, line);
        scene.box(x - r, y - r, 3, size, line);
        scene.box(x + r - 2, y - r, 3, size, line);
    } else {
        // All three glows come before the bright lines, as a glow drawn later would dull a
        // finished corner.
        scene.line(x - r, y - r, x, y + r, glow, 7);
        scene.line(x, y + r, x + r, y - r, glow, 7);
        scene.line(x - r, y - r, x + r, y - r, glow, 7);
        scene.line(x - r, y - r, x, y + r, line, 3);
        scene.line(x, y + r, x + r, y - r, line, 3);
        scene.line(x - r, y - r, x + r, y - r, line, 3);
    }
}

void mirrorBall(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.box(x, y + r, 1, size, t.dark);
    scene.disc(x, y, r, t.dark);
    for (int i = -r; i < r; i += 6)
        for (int k = -r; k < r; k += 6)
            if (i * i + k * k < (r - 5) * (r - 5))
                scene.box(x + i, y + k, 5, 5,
                          t.random((i + 99) * 40 + k, 0, 3) ? (k - i > 0 ? t.light : t.base) : t.other);
}

void spotlights(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int way = x < 150 ? 1 : -1;
    scene.wedge(x, y - size, size * 2 / 3, 8, size, clear(t.light, 40), 0);
    // The beam's foot is moved towards the middle of the picture, and the opposite shift brings
    // its top back to the lamp.
    scene.wedge(x + way * size / 3, y - size, size / 2, 8, size, clear(t.other, 36), -way * size / 3);
    scene.box(x - 8, y, 16, 10, t.dark);
    scene.box(x - 6, y - 3, 12, 4, t.light);
}

void web(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // The web hangs in the nearer corner, so x merely chooses the side.
    const int way = x < 150 ? 1 : -1, corner = x < 150 ? 0 : 299;
    for (int i = 0; i < 5; ++i)
        scene.line(corner, y, corner + way * size * (i + 1) / 5, y - size * (5 - i) / 5, clear(t.light, 120));
    // Each ring joins points at the same fraction of neighbouring threads. At size 50 the first
    // ring starts 2 inwards and 10 down, a fifth of the first thread's 10 and 50.
    for (int ring = 1; ring < 5; ++ring)
        for (int i = 0; i < 4; ++i)
            scene.line(corner + way * size * (i + 1) * ring / 25, y - size * (5 - i) * ring / 25,
                       corner + way * size * (i + 2) * ring / 25, y - size * (4 - i) * ring / 25,
                       clear(t.light, 100));
}

// The pattern has a fixed size, so size is ignored, and the seed chooses between two colours.
void hearts(Scenery& scene, const Tones& t, int x, int y, int)
{
    scene.stamp(x, y,
                {".xx...xx.", "xllx.xxxx", "xlxxxxxxx", "xxxxxxxxx", ".xxxxxxx.", "..xxxxx..", "...xxx...",
                 "....x...."},
                {{'x', t.seed % 2 ? t.base : t.other}, {'l', t.light}});
}

} // namespace shape
}
