/*
 * Draws landscapes, ground, plants and small objects into a Scenery, with colours and a seed taken
 * from Tones. Heights grow upward from the picture's lower edge, so y is the foot of an upright
 * shape, but the far upper edge of a ground. Later calls paint over earlier ones, so most shapes
 * lay a dark silhouette first, then a smaller lit copy moved up or left, then details. Hills and
 * sand share one wave; tree and giantTree share the trunk and crown helpers; four of the grounds
 * begin with the same flat floor, and street gets it through paving.
 */
#include "game/art/maps/shapes.h"

#include <cmath>

namespace art {
namespace shape {

namespace {

// The two weights add up to 1, so the result stays within -1 and 1 and callers can scale it
// straight to pixels. The second sine runs 2.3 times as fast, which keeps the line from repeating
// plainly after one length. The length must not be zero.
float wave(int x, int length, int seed)
{
    const float place =
        static_cast<float>(x) * 6.2832f / static_cast<float>(length) + static_cast<float>(seed % 97);
    return std::sin(place) * 0.62f + std::sin(place * 2.3f + static_cast<float>(seed % 13)) * 0.38f;
}

// A crown of leaves in three tufts, lit from the top left; its edge is made of many small ones.
void crown(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // The crown reaches well past its size because of the side tufts and leaf discs, so half a
    // size is added above and below before it is skipped as out of view.
    if (!scene.sees(y - size * 3 / 2, y + size * 3 / 2)) return;
    // The lower limit of 3 also keeps leaf from becoming zero, since the tuft divides by it.
    const int side = size * 2 / 3, leaf = std::max(3, size / 6);
    const auto tuft = [&](int cx, int cy, int radius, Color c) {
        scene.disc(cx, cy, radius - leaf / 2, c);
        // Places about one edge disc per two leaf widths of circumference, and at least eight.
        // With radius 48 and leaf 8 that is 18 discs of radius 5, centred 44 from the middle, so
        // the bumps reach out to 49.
        const int count = std::max(8, radius * 6 / leaf / 2);
        for (int i = 0; i < count; ++i) {
            const float turn = static_cast<float>(i) * 6.2832f / static_cast<float>(count);
            const float far = static_cast<float>(radius - leaf / 2);
            scene.disc(cx + static_cast<int>(std::cos(turn) * far),
                       cy + static_cast<int>(std::sin(turn) * far), leaf * 2 / 3, c);
        }
    };
    // All dark tufts come before the lit ones, or a later dark tuft would cover a finished
    // highlight. The right tuft gets no lit copy of its own, so that side stays in shade.
    tuft(x - side, y - size / 4, side, t.dark);
    tuft(x + side, y - size / 4, side, t.dark);
    tuft(x, y, size, t.dark);
    tuft(x - side - 1, y - size / 4 + leaf / 2, side - leaf / 2, t.base);
    tuft(x - 2, y + leaf / 2, size - leaf * 2 / 3, t.base);
    tuft(x - size / 3, y + size / 3, size / 2, mix(t.base, t.light, 150));
    for (int i = 0; i < size / 3; ++i) {
        const int px = x + t.random(i + 60, -size, size * 2 / 3),
                  py = y + t.random(i + 90, -size / 2, size * 2 / 3);
        // One fleck in three is bright with its short stroke above; the others are dark with the
        // stroke below, so they read as lit and shaded leaves.
        const bool bright = i % 3 == 0;
        scene.box(px, py, 4, 1, bright ? t.light : t.dark);
        scene.box(px + 1, py + (bright ? 1 : -1), 2, 1, bright ? t.light : t.dark);
    }
}

void trunk(Scenery& scene, const Tones& t, int x, int y, int width, int height)
{
    scene.box(x - width / 2, y, width, height, t.other);
    scene.box(x - width / 2, y, std::max(1, width / 5), height, t.otherLight);
    // The shade's width is taken from what is left over, so it ends exactly at the trunk's right
    // edge for odd widths too. Width 13 spans x-6 to x+7; the shade starts at x+2 and is 5 wide.
    scene.box(x + width / 5, y, width - width / 2 - width / 5, height, t.otherDark);
}

// The flat ground in front, down to the picture's lower edge.
void floor(Scenery& scene, int y, Color c, Color edge)
{
    scene.box(0, 0, scene.width(), y, c);
    // The edge lies inside the top three rows, so the ground still ends at y. It must follow the
    // fill, which would otherwise cover it.
    scene.box(0, y - 3, scene.width(), 3, edge);
}

} // namespace

// Builds the ridge column by column around y, swinging at most half of size up or down. Each
// column is size + 70 tall, counted from its own crest, so the lower border follows the wave as
// well.
void hills(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int x = 0; x < scene.width(); ++x) {
        const int top = y + static_cast<int>(wave(x, 170 + size, t.seed) * static_cast<float>(size) / 2);
        scene.column(x, top - size - 70, size + 70, t.base);
        scene.column(x, top - 4, 4, t.light);
        // Moving this strip by x % 3 frays the lower border of the light, which would otherwise be
        // a clean line.
        scene.column(x, top - 7 - x % 3, 3, mix(t.base, t.light, 120));
    }
    for (int i = 0; i < 26; ++i) {
        // The crest is worked out again with the same wave arguments as above; if the two differ,
        // the dark patches can float above the hill instead of lying below its edge.
        const int x = t.random(i, 0, 296),
                  top = y + static_cast<int>(wave(x, 170 + size, t.seed) * static_cast<float>(size) / 2);
        scene.box(x, top - t.random(i + 40, 12, size + 20), t.random(i + 80, 4, 12), 2,
                  mix(t.base, t.dark, 130));
    }
}

void peaks(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Peaks start left of the picture and run past its right side, so neither border shows a gap.
    // The step has to stay above zero for the loop to end, which requires a size of at least 2.
    for (int i = 0, x = t.random(0, -size / 2, 0); x < scene.width() + size;
         ++i, x += t.random(i + 5, size / 2, size)) {
        const int high = t.random(i + 20, size * 2 / 3, size * 6 / 5), half = high * 2 / 3,
                  line = high * 2 / 3;
        // Skipping still advances i and x, so a peak out of view does not move the ones after it.
        if (!scene.sees(y, y + high)) continue;
        for (int k = 0; k < high; ++k) {
            // The half width shrinks evenly from foot to tip: with high 90 and half 60, row 45 is
            // 30 wide to each side. The ridge between lit and dark flank jumps every five rows and
            // drifts right as it climbs.
            const int left = half * (high - k) / high, ridge = x + t.random(k / 5 + i * 9, -2, 2) + k / 9;
            scene.row(x - left, y + k, left * 2, t.dark);
            scene.row(x - left, y + k, std::max(0, ridge - x + left), t.base);
            // A tongue hangs at most 14 rows below the snow line, so lower rows cannot hold snow
            // and the strip loop is spared.
            if (k < line - 14) continue;
            // Snow reaches down in tongues.
            for (int from = x - left; from < x + left; from += 6)
                if (k >= line - t.random((from + 600) / 6, 0, 14))
                    scene.row(from, y + k, std::min(6, x + left - from),
                              from < ridge ? t.other : t.otherDark);
        }
    }
}

void pillars(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int i = 0, x = t.random(0, 0, 20); x < scene.width() + 20;
         ++i, x += t.random(i + 5, size / 4, size / 2)) {
        const int high = t.random(i + 20, size / 2, size), half = t.random(i + 40, 12, 24);
        for (int k = 0; k < high; ++k) {
            // Rounds the top along a quarter circle. With high 100 and half 20, row 92 is 12 into
            // the curve, the root of 400 - 144 is 16, and 4 is taken off each side. As k stays
            // below high, the root never gets a negative number.
            const int round = k > high - half
                                  ? half - static_cast<int>(std::sqrt(static_cast<float>(
                                               half * half - (k - high + half) * (k - high + half))))
                                  : 0;
            // The offset changes every nine rows for a rough wall, and the last term widens the
            // foot by one pixel per 14 rows.
            const int wide = half - round + t.random(k / 9 + i * 40, -2, 2) + (high - k) / 14;
            scene.row(x - wide, y + k, wide * 2, t.base);
            scene.row(x - wide, y + k, wide / 3, t.light);
            scene.row(x + wide / 3, y + k, wide * 2 / 3, t.dark);
        }
        // Trees cling to the tops.
        for (int k = -1; k <= 1; ++k) scene.disc(x + k * half / 2, y + high - std::abs(k) * 5, 6, t.other);
        scene.disc(x - 3, y + high + 3, 4, t.otherLight);
    }
}

void mesas(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int i = 0, x = t.random(0, -20, 30); x < scene.width() + 40;
         ++i, x += t.random(i + 5, size, size * 2)) {
        const int high = t.random(i + 20, size / 2, size), wide = t.random(i + 40, size / 2, size);
        for (int k = 0; k < high; ++k) {
            // In every 14 rows the lowest five form a ledge that stands two pixels out and takes
            // the other colour. The first term slopes the wall, one pixel per five rows: at high
            // 60 the bottom row stands out 12 + 2.
            const int out = (high - k) / 5 + (k % 14 < 5 ? 2 : 0);
            const Color c = k % 14 < 5 ? t.other : t.base;
            scene.row(x - wide / 2 - out, y + k, wide + out * 2, c);
            scene.row(x + wide / 4, y + k, wide / 4 + out, mix(c, t.dark, 140));
        }
        scene.box(x - wide / 2 - 2, y + high, wide + 4, 3, t.light);
    }
}

// Here y is the horizon and size is the depth of water below it.
void sea(Scenery& scene, const Tones& t, int, int y, int size)
{
    scene.box(0, y - size, scene.width(), size, t.base);
    scene.row(0, y - 1, scene.width(), t.light);
    for (int i = 0; i < size; ++i) {
        // Waves lie closer than two rows apart and get longer and thicker towards the viewer. The
        // break keeps them inside the water: at size 100 the wave with i = 69 would land on y -
        // 100, so 69 are drawn.
        const int at = y - 4 - i * 7 / 5;
        if (at <= y - size) break;
        scene.box(t.random(i, -10, 290), at, t.random(i + 200, 6, 14 + i), 1 + i / 50,
                  i % 3 ? t.light : t.dark);
    }
    // The light lies on the water as a path.
    for (int i = 2; i < size; i += 4) scene.row(150 - 12 - i / 3 + i % 8, y - i, 24 + i / 2, t.other);
}

void meadow(Scenery& scene, const Tones& t, int, int y, int)
{
    floor(scene, y, t.base, t.light);
    // The darker foreground takes four sevenths of the ground but stops at 112: y = 140 gives 80,
    // y = 200 gives 112.
    const int near = std::min(112, y * 4 / 7);
    scene.box(0, 0, scene.width(), near, mix(t.base, t.dark, 90));
    for (int x = 0; x < scene.width(); x += 5) {
        scene.box(x, y, 2, t.random(x, 1, 5), t.light);
        // These blades have the colour of the ground behind, so they break up the straight border
        // of the dark foreground.
        scene.box(x + t.random(x, 0, 4), near, 3, t.random(x + 1, 1, 6), t.base);
    }
    for (int i = 0; i < std::min(46, y / 2); ++i) {
        const int x = t.random(i, 0, 296), at = t.random(i + 100, 4, y - 8);
        scene.stamp(x, at, {"x.x.x", ".xxx."}, {{'x', i % 2 ? t.dark : t.light}});
        if (i % 5 == 0) scene.box(x + 7, at, 3, 3, t.other);
    }
}

void sand(Scenery& scene, const Tones& t, int, int y, int)
{
    floor(scene, y, t.base, t.light);
    for (int band = 0; band < 6; ++band)
        for (int x = 0; x < scene.width(); ++x) {
            // Each ripple band lies 30 lower than the last, with a longer wave and another seed so
            // that the bands do not run parallel. Band 2 swings up to 6 pixels around y - 74 with
            // a length of 210.
            const int at =
                y - 14 - band * 30 + static_cast<int>(wave(x, 150 + band * 30, t.seed + band * 7) * 6);
            scene.column(x, at, 3, band % 2 ? t.light : mix(t.base, t.dark, 70));
        }
    for (int i = 0; i < 40; ++i)
        scene.box(t.random(i, 0, 298), t.random(i + 90, 2, y - 6), 2, 1, i % 4 ? t.dark : t.other);
}

void street(Scenery& scene, const Tones& t, int, int y, int)
{
    // The paving fills the whole ground first; kerb and road then cover its lower part, leaving a
    // pavement between edge and y.
    paving(scene, t, 0, y, 0);
    const Color kerb = t.light, road = t.other;
    const int edge = std::min(116, y * 3 / 5);
    // The dark strip has to follow the kerb, as it shades the kerb's foot. For y = 150 the edge is
    // 90, the kerb is 10 high and the shaded part 4.
    scene.box(0, edge, 300, edge / 9, kerb);
    scene.box(0, edge, 300, edge / 20, t.dark);
    scene.box(0, 0, 300, edge, road);
    scene.box(0, edge - 6, 300, 6, t.otherDark);
    for (int x = -10; x < 300; x += 62) scene.box(x, edge * 4 / 7, 36, std::max(2, edge / 19), t.light);
    for (int i = 0; i < 60; ++i)
        scene.row(t.random(i, 0, 296), t.random(i + 90, 2, edge - 8), 3, mix(road, t.otherLight, 60));
}

void car(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int high = size / 4;
    scene.box(x - size / 2 - 2, y + 1, size + 4, 3, clear(t.dark, 110));
    scene.box(x - size / 2, y + 5, size, high, t.base);
    scene.box(x - size / 2, y + high + 3, size, 2, t.light);
    // The cabin stands on the body, and the glass is drawn over it narrower and two rows lower,
    // which leaves a dark frame and roof. The post then splits the glass into two windows.
    scene.wedge(x - size / 16, y + 5 + high, size * 3 / 5, size * 2 / 5, high, t.dark);
    scene.wedge(x - size / 16, y + 5 + high, size / 2, size / 3, high - 2, t.other);
    scene.box(x - size / 16, y + 5 + high, 2, high, t.dark);
    scene.box(x - size / 2, y + 5, size, 3, t.dark);
    scene.box(x + size / 2 - 3, y + high, 3, 3, t.far(0xfff4b8, y));
    scene.box(x - size / 2, y + high, 3, 3, t.far(0xf07868, y));
    for (int wheel : {-1, 1}) {
        // Wheels come last because their centres lie on the body's lower edge and their upper
        // halves must cover it.
        scene.disc(x + wheel * size * 3 / 10, y + 5, size / 9, t.far(0x5c587c, y));
        scene.disc(x + wheel * size * 3 / 10, y + 5, size / 20, t.light);
    }
}

void paving(Scenery& scene, const Tones& t, int, int y, int)
{
    const Color joint = mix(t.base, t.dark, 80);
    floor(scene, y, t.base, t.light);
    // Joints spread out towards the viewer: they lie 16, 26, 40 and 58 below y, as the step grows
    // by 4 each time.
    for (int at = y - 16, step = 10; at > 0; at -= step, step += 4) scene.row(0, at, 300, joint);
    // Lines are 34 apart at the bottom and 20 apart at the far edge, so they lean towards the
    // middle at 150.
    for (int i = -12; i <= 12; ++i) scene.line(150 + i * 34, 0, 150 + i * 20, y - 4, joint);
}

void planks(Scenery& scene, const Tones& t, int, int y, int)
{
    floor(scene, y, t.base, t.light);
    // Here at is the lower seam of a board. Going on to -30 also draws the end joints of a board
    // whose seam lies below the picture.
    for (int at = y - 14, step = 14, row = 0; at > -30; at -= step, step += 3, ++row) {
        scene.row(0, at, 300, t.dark);
        scene.row(0, at - 1, 300, mix(t.base, t.light, 110));
        // From the second board on, step - 3 is exactly the board's height, as step has already
        // grown. On the first it is 11, so the joint from y - 14 stops below the three-row edge.
        for (int x = t.random(row, 0, 90); x < 300; x += t.random(row + x, 70, 120))
            scene.column(x, at, step - 3, t.dark);
        for (int i = 0; i < 6; ++i)
            scene.row(t.random(row * 9 + i, 0, 280), at + step / 2, t.random(i, 8, 24),
                      mix(t.base, t.dark, 60));
    }
}

void checker(Scenery& scene, const Tones& t, int, int y, int)
{
    // Only rows between the scene's bottom and top are drawn, since each one costs 28 tiles. Depth
    // depends on y - at alone, so rows left out do not change the pattern.
    for (int at = y - 1; at >= 0 && at >= scene.bottom(); --at) {
        if (at >= scene.top()) continue;
        // Tiles grow towards the eye.
        const float depth = 1 + static_cast<float>(y - at) / 70;
        // The logarithm makes tiles taller at the same rate as they get wider. At 70 below y the
        // depth is 2, a tile is 44 wide and the row number is 6.
        const int row = static_cast<int>(std::log(depth) * 9);
        for (int i = -14; i < 14; ++i)
            scene.row(150 + static_cast<int>(static_cast<float>(i) * 22 * depth), at,
                      static_cast<int>(22 * depth) + 1, (i + row) % 2 ? t.base : t.other);
    }
    scene.box(0, y - 3, scene.width(), 3, t.light);
}

void tree(Scenery& scene, const Tones& t, int x, int y, int size)
{
    trunk(scene, t, x, y, std::max(4, size / 4), size + 6);
    // The crown hangs low enough to hide the trunk's end. At size 40 the trunk stops at y + 46,
    // while the main tuft, centred at y + 70, reaches down to y + 30.
    crown(scene, t, x, y + size + size * 3 / 4, size);
}

void fir(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - 2, y, 5, size / 4, t.otherDark);
    for (int i = 0; i < 4; ++i) {
        // Each tier is a third of size high but starts only a fifth above the last, so it covers
        // the tip below it. At size 60 the widths are 40, 33, 25 and 18.
        const int at = y + size / 6 + i * size / 5, wide = size * 2 / 3 - i * size / 8;
        scene.wedge(x, at, wide, 2, size / 3, t.dark);
        scene.wedge(x - wide / 6, at + 1, wide * 3 / 5, 1, size / 3 - 1, t.base, wide / 6);
        // Snow or light on the branches.
        scene.row(x - wide / 2, at, wide / 2, t.light);
        scene.row(x - wide / 2 + 2, at + 1, wide / 4, t.other);
    }
}

void palm(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int lean = t.seed % 2 ? 1 : -1;
    int px = x;
    for (int i = 0; i < size; ++i) {
        // The bend grows with the square of the height, so the foot stands upright and the top
        // ends about a quarter of size aside. After the loop px holds the top's position, where
        // the leaves are attached.
        px = x + lean * i * i / (size * 4);
        scene.row(px - 3, y + i, 6, i % 7 < 2 ? t.otherDark : t.other);
        scene.row(px - 3, y + i, 2, t.otherLight);
    }
    const int top = y + size;
    for (int leaf = 0; leaf < 7; ++leaf) {
        // Seven leaves fan from 0.1 to 3.04 radians, almost the whole upper half circle; the
        // square term below pulls their tips down.
        const float turn = 0.1f + static_cast<float>(leaf) * 0.49f;
        for (int i = 0; i < size / 2; ++i) {
            const int lx = px + static_cast<int>(std::cos(turn) * static_cast<float>(i));
            const int ly = top + static_cast<int>(std::sin(turn) * static_cast<float>(i) * 0.7f) -
                           i * i / (size * 2 / 3);
            scene.box(lx, ly - 4 + i * 6 / size, 2, 6 - i * 8 / size, leaf % 2 ? t.base : t.dark);
            scene.box(lx, ly + 1, 2, 1, t.light);
        }
    }
    scene.disc(px - 3, top - 3, 3, t.otherDark);
    scene.disc(px + 4, top - 4, 3, t.otherDark);
}

void bareTree(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.wedge(x, y, size / 4, size / 9, size, t.base);
    scene.wedge(x - size / 16, y, size / 14, 1, size, t.light);
    // Draws a thick limb to an elbow and a steeper, thinner tip from there. The side twig starts
    // two thirds out and half of far up, which is a point on the limb, so it never hangs loose.
    const auto branch = [&](int at, int way, int far) {
        scene.line(x, y + at, x + way * far, y + at + far * 3 / 4, t.base, 3);
        scene.line(x + way * far, y + at + far * 3 / 4, x + way * far * 5 / 4, y + at + far * 3 / 2, t.base,
                   2);
        scene.line(x + way * far * 2 / 3, y + at + far / 2, x + way * far * 8 / 5, y + at + far * 3 / 4,
                   t.base, 2);
    };
    branch(size / 2, -1, size / 3);
    branch(size * 2 / 3, 1, size / 3);
    branch(size - 4, -1, size / 5);
    branch(size - 6, 1, size / 6);
}

void bamboo(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int stem = 0; stem < 3; ++stem) {
        const int px = x + stem * 9 - 9, high = size - t.random(stem, 0, size / 4);
        scene.box(px, y, 5, high, t.base);
        scene.box(px, y, 1, high, t.light);
        scene.box(px + 4, y, 1, high, t.dark);
        for (int i = 14; i < high; i += 16) {
            scene.box(px - 1, y + i, 7, 2, t.dark);
            // Leaves grow only in the upper half. The knots at 14, 30 and 46 give 0, 1 and 2 for i
            // / 16, so the sides alternate.
            if (i > high / 2)
                for (int k = 0; k < 10; ++k)
                    scene.box(px + (i / 16 % 2 ? 5 + k : -k), y + i + 4 - k / 2, 1, 3 - k / 4, t.other);
        }
    }
}

void giantTree(Scenery& scene, const Tones& t, int x, int y, int size)
{
    trunk(scene, t, x, y, size / 6, size);
    for (int i = 0; i < 12; ++i) {
        // Roots spread with the square of the distance from row 12: at size 250 they reach 13 out
        // at the ground and 1 at the last row. Their shade starts at size / 30, in line with the
        // trunk's own shade.
        const int root = size * (12 - i) * (12 - i) / 3000 + 1;
        scene.row(x - size / 12 - root, y + i, size / 6 + root * 2, t.other);
        scene.row(x + size / 30, y + i, size / 12 - size / 30 + root, t.otherDark);
    }
    for (int i = 0; i < size / 9; ++i)
        scene.box(x + t.random(i, -size / 14, size / 14), y + t.random(i + 50, 4, size - 10), 2,
                  t.random(i + 90, 5, 14), t.otherDark);
    // The middle crown sits highest apart from the lift of 12 given to its two direct neighbours,
    // which are also 4 larger, so the outline is uneven.
    for (int i = 0; i < 5; ++i)
        crown(scene, t, x + (i - 2) * size / 7, y + size - std::abs(i - 2) * size / 16 + (i % 2) * 12,
              size / 7 + i % 2 * 4);
}

void vine(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < size; ++i) {
        const int px = x + static_cast<int>(
                               std::sin(static_cast<float>(i) * 0.05f + static_cast<float>(t.seed % 9)) * 5);
        // The vine is drawn from the top down, with y at its middle rather than its foot.
        scene.box(px, y - i + size / 2, 2, 1, t.dark);
        if (i % 13 == 0) scene.oval(px - 4, y - i + size / 2, 4, 2, t.base);
        if (i % 13 == 6) scene.oval(px + 5, y - i + size / 2, 4, 2, t.light);
        if (i % 52 == 30) scene.disc(px + 4, y - i + size / 2, 3, t.other);
    }
}

void beanstalk(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Two stems wind around each other once per tile.
    for (int pass = 0; pass < 2; ++pass)
        for (int i = 0; i < size; ++i) {
            const float turn = static_cast<float>(i) * 6.2832f / static_cast<float>(size);
            for (int stem = 0; stem < 2; ++stem) {
                const float own = turn + static_cast<float>(stem) * 3.1416f;
                if ((std::cos(own) > 0) != (pass == 1)) continue;
                const int x = 150 + static_cast<int>(std::sin(own) * 46), wide = 15 - stem * 3;
                scene.row(x - wide, y + i, wide * 2, t.base);
                scene.row(x - wide, y + i, wide / 2, t.light);
                scene.row(x + wide / 3, y + i, wide - wide / 3, t.dark);
                if (i % 18 < 2) scene.row(x - wide / 2, y + i, wide, t.dark);
            }
        }
    // Leaves grow out to both sides.
    for (int i = 0; i < 4; ++i) {
        const int at = y + 34 + i * size / 4, way = i % 2 ? 1 : -1;
        // A leaf that could pass the tile's upper edge is left out. At size 200 the leaves start
        // at 34, 84 and 134, and the fourth at 184 is dropped.
        if (at + 30 > y + size) continue;
        for (int k = 0; k < 58; ++k) {
            const int half = static_cast<int>(std::sin(static_cast<float>(k) * 3.1416f / 58) * 13) + 1;
            const int px = 150 + way * (54 + k), py = at + k / 4 - k * k / 260;
            scene.column(px, py - half, half * 2, t.other);
            scene.column(px, py, half, t.otherLight);
            scene.column(px, py - 1, 2, t.otherDark);
        }
    }
}

void mushroom(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.wedge(x, y, size / 3, size / 4, size * 2 / 3, t.other);
    scene.wedge(x + size / 12, y, size / 8, size / 9, size * 2 / 3, t.otherDark);
    // The cap starts at half the height, below the stem's end at two thirds, so it hides the
    // stem's top.
    const int top = y + size / 2, r = size / 2;
    scene.dome(x, top, r, r * 4 / 5, t.dark);
    scene.dome(x - 2, top + 2, r - 3, r * 4 / 5 - 3, t.base);
    scene.disc(x - r / 2, top + r / 3, std::max(2, r / 6), t.other);
    scene.disc(x + r / 5, top + r / 2, std::max(2, r / 5), t.other);
    scene.disc(x + r * 3 / 5, top + r / 5, std::max(1, r / 8), t.other);
}

void lollipop(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 3, top = y + size - r;
    scene.box(x - 2, y, 4, size - r, t.other);
    scene.box(x + 1, y, 1, size - r, t.otherDark);
    scene.disc(x, top, r, t.dark);
    scene.disc(x - 1, top + 1, r - 2, t.base);
    for (int i = 0; i < 46; ++i) {
        // The spiral makes nearly two turns while its distance grows evenly, staying inside the
        // light disc.
        const float turn = static_cast<float>(i) * 0.27f, far = static_cast<float>(i * (r - 3)) / 46;
        scene.box(x - 2 + static_cast<int>(std::cos(turn) * far),
                  top + static_cast<int>(std::sin(turn) * far), 3, 3, t.other);
    }
}

void cactus(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const auto arm = [&](int ax, int ay, int high, int wide) {
        scene.box(ax - wide / 2, ay, wide, high, t.base);
        scene.disc(ax, ay + high, wide / 2, t.base);
        scene.box(ax - wide / 2, ay, 2, high, t.light);
        scene.box(ax + wide / 2 - 2, ay, 2, high, t.dark);
    };
    const int wide = std::max(6, size / 6);
    arm(x, y, size, wide + 2);
    // This piece joins the arm to the stem and must be drawn after the stem and before the arm, so
    // that the arm's own edges stay on top.
    scene.box(x - size / 4, y + size / 3, size / 4, wide - 1, t.base);
    arm(x - size / 4, y + size / 3, size / 3, wide);
    scene.box(x, y + size / 2, size / 4, wide - 1, t.dark);
    arm(x + size / 4, y + size / 2, size / 4, wide);
    scene.box(x - 2, y + size + wide / 2, 5, 3, t.other);
}

void bush(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // All three dark domes come before the lit ones; drawn in pairs, the dark rim of one would cut
    // across its neighbour.
    for (int i = -1; i <= 1; ++i) scene.dome(x + i * size * 3 / 4, y, size - std::abs(i) * size / 4, t.dark);
    for (int i = -1; i <= 1; ++i)
        scene.dome(x + i * size * 3 / 4 - 1, y, size - std::abs(i) * size / 4 - 2, t.base);
    scene.dome(x - size / 3, y + size / 3, size / 2, size / 2, t.light);
    for (int i = 0; i < 5; ++i)
        scene.box(x + t.random(i, -size, size), y + t.random(i + 9, 2, size * 2 / 3), 2, 2, t.other);
}

void flower(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - 1, y, 3, size, t.otherDark);
    scene.oval(x - size / 4, y + size / 3, size / 4, size / 9, t.other);
    scene.oval(x + size / 4, y + size / 2, size / 4, size / 9, t.other);
    const int r = size / 5;
    for (int i = 0; i < 6; ++i) {
        const float turn = static_cast<float>(i) * 1.047f;
        scene.disc(x + static_cast<int>(std::cos(turn) * static_cast<float>(r) * 1.3f),
                   y + size + static_cast<int>(std::sin(turn) * static_cast<float>(r) * 1.3f), r,
                   i < 3 ? t.light : t.base);
    }
    scene.disc(x, y + size, r, t.far(0xffe08a, y));
}

void pumpkin(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2, middle = y + r * 4 / 5;
    scene.oval(x - r * 3 / 5, middle, r * 3 / 5, r * 4 / 5, t.dark);
    scene.oval(x + r * 3 / 5, middle, r * 3 / 5, r * 4 / 5, t.dark);
    scene.oval(x - r / 3, middle, r * 3 / 5, r * 4 / 5, t.base);
    scene.oval(x + r / 4, middle, r * 3 / 5, r * 4 / 5, t.base);
    scene.oval(x - r / 2, middle + r / 4, r / 5, r / 3, t.light);
    scene.box(x - 2, y + r * 8 / 5, 5, r / 3 + 2, t.other);
    const Color glow = t.far(0xffe890, y);
    for (int eye : {-1, 1}) scene.wedge(x + eye * r / 2, middle, r / 2, 1, r / 3, glow);
    for (int i = -3; i <= 3; ++i)
        scene.box(x + i * r / 5 - 1, middle - r / 2 + std::abs(i), r / 5 + 1, 3, glow);
}

void snowman(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 3;
    scene.disc(x, y + r, r, t.dark);
    scene.disc(x - 1, y + r + 1, r - 2, t.base);
    scene.disc(x, y + r * 2 + r / 2, r * 2 / 3, t.dark);
    scene.disc(x - 1, y + r * 2 + r / 2 + 1, r * 2 / 3 - 1, t.base);
    // This is the head's centre, and face, hat and scarf are measured from it. At size 60 it is y
    // + 50 with radius 13, so the head sinks three pixels into the body, whose top is y + 40.
    const int head = y + r * 2 + r / 2;
    const Color coal = t.far(0x4a4668, y);
    scene.box(x - r / 3, head + 2, 2, 2, coal);
    scene.box(x + r / 4, head + 2, 2, 2, coal);
    scene.box(x, head - 1, r / 2, 2, t.far(0xf59a50, y));
    scene.box(x - r * 2 / 3, head - r / 2 - 2, r * 4 / 3, 4, t.other);
    scene.box(x + r / 5, head - r, r / 3, r / 2, t.other);
    scene.box(x - r / 2, head + r * 2 / 3 - 1, r, 3, coal);
    scene.box(x - r / 3, head + r * 2 / 3 + 1, r * 2 / 3, r / 2, coal);
    for (int i = 0; i < 2; ++i) scene.box(x - 1, y + r + i * r / 2, 2, 2, coal);
}

void rock(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.wedge(x, y, size * 2, size, size * 3 / 4, t.dark);
    scene.wedge(x - size / 5, y, size * 3 / 2, size * 3 / 5, size * 3 / 4, t.base);
    scene.box(x - size / 2, y + size * 3 / 4 - 2, size * 3 / 4, 2, t.light);
    scene.line(x - size / 4, y + size / 3, x + size / 5, y + size / 5, t.dark);
}

void bones(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Ribs rise out of the ground behind a skull.
    for (int i = 0; i < 5; ++i) {
        const int px = x + 10 + i * size / 5, high = size * 3 / 4 - i * size / 12;
        for (int k = 0; k < high; ++k)
            scene.box(px + k * k / (high * 2) - k / 8, y + k, 4 - k * 2 / high, 1, i % 2 ? t.dark : t.base);
    }
    scene.line(x + 6, y + size * 2 / 3, x + size + 12, y + size / 3, t.base, 4);
    scene.disc(x - size / 5, y + size / 4, size / 4, t.base);
    scene.box(x - size / 2 - 4, y + 2, size / 2, size / 5, t.base);
    scene.disc(x - size / 5 - 2, y + size / 4 + 2, size / 12, t.dark);
    for (int i = 0; i < 5; ++i) scene.box(x - size / 2 - 2 + i * 5, y, 2, 4, t.light);
}

void volcano(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.wedge(x, y, size * 2, size / 3, size, t.dark);
    scene.wedge(x - size / 8, y, size * 8 / 5, size / 4, size, t.base, size / 16);
    const Color lava = t.other;
    scene.box(x - size / 6, y + size - 4, size / 3, 5, lava);
    // Three streams run down from the crater; the outer two drift away from the middle by one
    // pixel per four rows, and all get thinner on the way.
    for (int i = 0; i < 3; ++i)
        for (int k = 0; k < size / 2 + i * 9; ++k)
            scene.box(x + (i - 1) * size / 9 + (i - 1) * k / 4 + t.random(k / 6 + i * 30, -1, 1),
                      y + size - k, 5 - k * 4 / size, 1, lava);
    // Smoke puffs rise 15 apart and grow by 3 each, while their blend value with the sky climbs
    // from 90 to 194.
    for (int i = 0; i < 5; ++i)
        scene.disc(x + t.random(i, -8, 8) + i * 5, y + size + 12 + i * 15, 9 + i * 3,
                   mix(t.dark, t.sky, 90 + i * 26));
}

} // namespace shape
}
