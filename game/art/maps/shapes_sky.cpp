/*
 * Paints sky, space and undersea scenery, one free function per motif. Each takes the same Tones,
 * anchor and size, works out its measurements from them and draws into the scene straight away,
 * keeping nothing between calls; motifs with a fixed pattern or a full-width spread leave unneeded
 * arguments unnamed. Here y grows upwards, so y - n lies below the anchor. Later calls paint over
 * earlier ones, so the order of calls is the layering: halos and dark outlines come before lit
 * faces and details. Variation comes from t.seed and from t.random, whose first argument is a key
 * that tells one draw from another.
 */
#include "game/art/maps/shapes.h"

#include <cmath>

namespace art {
namespace shape {

void cloud(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = t.random(1, size * 3 / 5, size);
    struct Puff
    {
        int x, radius;
    };
    // Offsets and radii scale with r. For r = 20 the puffs sit at 0, -20, 22, -36 and 40 with
    // radii 20, 13, 15, 8 and 8, so neighbours overlap and the outline has no gaps.
    const Puff puffs[] = {
        {0, r}, {-r, r * 2 / 3}, {r + 2, r * 3 / 4}, {-r * 9 / 5, r * 2 / 5}, {r * 2, r * 2 / 5}};
    const Color shade = mix(t.dark, t.sky, 150);
    for (const Puff& puff : puffs) scene.dome(x + puff.x, y, puff.radius, shade);
    scene.box(x - r * 2, y - 2, r * 4 + 4, 2, shade);
    // The lit domes are smaller and moved one left and three up, which leaves the shade visible
    // below and on the right. They need a loop of their own: in a shared one, a later puff's shade
    // would cover an earlier lit dome.
    for (const Puff& puff : puffs)
        scene.dome(x + puff.x - 1, y + 3, puff.radius - 2, puff.radius - 3, t.base);
}

void wisp(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const Color pale = mix(t.base, t.sky, 130);
    for (int i = 0; i < 4; ++i)
        scene.box(x + t.random(i, -size, 0), y + i * 5, t.random(i + 9, size / 2, size * 3 / 2), 2, pale);
}

void cloudBank(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Counts down so that the farthest layer is painted first. Layers 2, 1 and 0 stand at y + 16,
    // y and y - 16 and use mix values of 140, 90 and 40, so the nearest is lowest and least faded.
    for (int layer = 2; layer >= 0; --layer) {
        const Color tone = mix(t.base, t.sky, 40 + layer * 50);
        // The rows under this base are solid for 7 rows, skip 8, 10 and 14 among the next eight,
        // then keep only 18, 21 and 24, so the layer fades out without any blending.
        const int base = y + layer * 16 - 16;
        for (int i = 0, at = -10; at < scene.width() + 20; ++i) {
            const int radius = t.random(layer * 50 + i, size / 4, size / 2);
            scene.dome(at, base, radius, radius * 3 / 4, tone);
            // The step is the dome's own radius plus 4, which is less than its width once the
            // radius exceeds 4, so neighbours overlap.
            at += radius + 4;
        }
        // Below, the bank thins out in rows.
        for (int i = 1; i < 26; ++i)
            if (i < 8 || i % 3 == 0 || (i < 16 && i % 2)) scene.row(0, base - i, scene.width(), tone);
    }
}

void birds(Scenery& scene, const Tones& t, int x, int y, int)
{
    // The fixed pattern is stamped four times, 13 apart, from x - 20 to x + 19, so the size
    // argument has no effect on the flock.
    for (int i = 0; i < 4; ++i)
        scene.stamp(x + i * 13 - 20, y + t.random(i, -7, 7), {"x.....x", ".xx.xx.", "...x..."},
                    {{'x', t.base}});
}

void bats(Scenery& scene, const Tones& t, int x, int y, int)
{
    // Copies are 19 apart and the pattern is 11 wide, so 8 clear columns remain between them
    // whatever heights are drawn.
    for (int i = 0; i < 3; ++i)
        scene.stamp(
            x + i * 19 - 20, y + t.random(i, -10, 10),
            {"x...x.x...x", "xx..xxx..xx", "xxxxxxxxxxx", ".xxxxxxxxx.", ".x..xxx..x.", ".....x....."},
            {{'x', t.base}});
}

void balloon(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t silks[] = {0xf08a7c, 0xf2c164, 0x8fc7a5, 0xb79ae0};
    const std::uint32_t silk = silks[t.seed % 4];
    // The shade is derived from the raw silk before t.far is applied, so cloth and shade both pass
    // through the same step for height y.
    const Color cloth = t.far(silk, y), dark = t.far(shaded(rgb(silk)), y), basket = t.far(0x9a6b4a, y);
    const int r = size / 2;
    // The dark skirt widens upwards and ends at y, inside the disc drawn next, so the join is
    // hidden.
    scene.wedge(x, y - r * 2 / 3, r / 2, r * 3 / 2, r * 2 / 3, dark);
    scene.disc(x, y + r / 2, r, cloth);
    scene.oval(x + r / 2, y + r / 2, r / 3, r - 2, dark);
    scene.oval(x - 1, y + r / 2, r / 3, r, t.base);
    scene.wedge(x - 1, y - r / 2, r / 4, r * 2 / 3, r / 2, t.base);
    // For size 40, r is 20: the basket's top row is y - 22 and the ropes run from there to y - 13,
    // where the skirt starts. Changing one of these offsets alone detaches the basket.
    scene.line(x - 4, y - r - 2, x - 4, y - r * 2 / 3, basket);
    scene.line(x + 4, y - r - 2, x + 4, y - r * 2 / 3, basket);
    scene.box(x - 5, y - r - 8, 11, 7, basket);
    scene.row(x - 5, y - r - 2, 11, lit(basket));
}

void airship(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size;
    scene.wedge(x + r - 5, y - r / 3, r / 3, r / 3, r * 2 / 3, t.dark);
    scene.oval(x, y, r, r / 3, t.dark);
    scene.oval(x - 1, y + 2, r - 2, r / 3 - 3, t.base);
    scene.box(x - r + 4, y - 1, r * 2 - 8, 3, t.other);
    // The gondola starts 6 below the hull's lower edge and is 7 tall, so its top row touches the
    // hull at y - r / 3.
    scene.box(x - r / 3, y - r / 3 - 6, r * 2 / 3, 7, t.dark);
    for (int i = 0; i < 4; ++i) scene.box(x - r / 3 + 3 + i * 5, y - r / 3 - 4, 3, 3, t.light);
}

void plane(Scenery& scene, const Tones& t, int x, int y, int)
{
    // One flag flips both the stamp and the sign used for the trail; flipping only one of them
    // would put the trail at the nose.
    const bool mirrored = t.seed % 2 == 0;
    scene.stamp(x, y,
                {"...............rr", "..............rrr", ".............rrrr", "..wwwwwwwwwwwwwww",
                 ".wwgwgwgwgwwwwww.", "wwwwwwwwwwwwww...", ".gggggwwwwwgg....", "......wwww.......",
                 "........www......"},
                {{'w', t.base}, {'g', t.dark}, {'r', t.other}}, mirrored);
    // The trail lies 14 to 78 pixels from x, shrinking from 7 to 3 wide while the clear value
    // drops from 170 to 42.
    for (int i = 0; i < 9; ++i)
        scene.box(x + (mirrored ? -1 : 1) * (14 + i * 8) - 3, y + 4, 7 - i / 2, 1,
                  clear(t.base, 170 - i * 16));
}

void kite(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Two wedges meet at y to form the diamond: this one narrows to a point at y + size, the next
    // opens from a point at y - size / 2 to the full width.
    scene.wedge(x, y, size, 1, size, t.base);
    scene.wedge(x, y - size / 2, 1, size, size / 2, t.dark);
    scene.wedge(x - size / 4, y, size / 2, 1, size, t.light, size / 4);
    scene.line(x, y - size / 2, x, y + size, t.other);
    // The bows alternate between x - 4 to x and x + 1 to x + 5, so they meet along the tail's
    // middle without overlapping.
    for (int i = 0; i < 5; ++i) scene.box(x + (i % 2 ? 1 : -4), y - size / 2 - 5 - i * 6, 5, 3, t.other);
}

void lantern(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.disc(x, y, r * 2, clear(t.light, 34));
    scene.oval(x, y, r, r * 4 / 5, t.dark);
    scene.oval(x - 1, y + 1, r - 2, r * 4 / 5 - 2, t.base);
    scene.oval(x - 1, y + 1, r / 3, r * 4 / 5 - 2, t.light);
    scene.box(x - r / 2, y + r * 4 / 5 - 1, r, 3, t.other);
    scene.box(x - r / 2, y - r * 4 / 5 - 1, r, 3, t.other);
    // For size 20 the body's half height is 8: the lower cap covers y - 9 to y - 7 and this thread
    // y - 17 to y - 10, so the two join without a gap.
    scene.box(x, y - r * 4 / 5 - 9, 1, 8, t.other);
    scene.box(x - 1, y - r * 4 / 5 - 11, 3, 5, t.base);
}

void ghost(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.dome(x, y, r, r, t.base);
    scene.box(x - r, y - r, r * 2 + 1, r, t.base);
    // The ragged hem: each tip grows from 2 wide to r * 2 / 3 over 5 rows, and its top row falls
    // on the body's lowest row, y - r, which keeps it attached.
    for (int i = 0; i < 3; ++i) scene.wedge(x - r + 3 + i * r * 3 / 4, y - r - 4, 2, r * 2 / 3, 5, t.base);
    scene.box(x + r - 2, y - r, 3, r + 4, t.dark);
    scene.box(x - r / 2, y, 3, 5, t.other);
    scene.box(x + r / 4, y, 3, 5, t.other);
    scene.box(x - 2, y - 6, 4, 3, t.other);
}

void ufo(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    // The translucent beam narrows upwards from r * 2 to r and ends at the hull. It goes first so
    // that the hull covers its upper end.
    scene.wedge(x, y - r * 2, r * 2, r, r * 2, clear(t.otherLight, 50));
    scene.dome(x, y + 1, r / 2, r / 2, t.other);
    scene.dome(x - 2, y + 3, r / 4, r / 4, t.otherLight);
    scene.oval(x, y, r, r / 4, t.dark);
    scene.oval(x, y + 2, r - 2, r / 5, t.base);
    for (int i = -2; i <= 2; ++i) scene.box(x + i * r / 3 - 1, y - 1, 3, 2, t.otherLight);
}

void rocket(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int w = size / 3;
    // The flame ends above the foot of the fins, which are painted next and hide the overlap. For
    // size 24 it covers y - 18 to y - 11, and the fins start at y - 12.
    scene.wedge(x, y - size * 3 / 4, 2, w, size / 3, t.far(0xffc05a, y));
    scene.wedge(x, y - size / 2, w * 2, w, size / 3, t.otherDark);
    scene.box(x - w / 2, y - size / 2, w, size, t.base);
    scene.box(x + w / 4, y - size / 2, w / 4 + 1, size, t.dark);
    scene.wedge(x, y + size / 2, w, 1, w, t.other);
    scene.disc(x, y + size / 6, w / 4, t.otherDark);
}

void firework(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t sparks[] = {0xffd36a, 0xff8fa8, 0x8fe0d0, 0xc3a2ff};
    const Color spark = t.far(sparks[t.seed % 4], y), pale = lit(spark, 120);
    for (int ray = 0; ray < 12; ++ray) {
        // 0.5236 radians is 30 degrees, so the 12 rays close a full circle.
        const float turn = static_cast<float>(ray) * 0.5236f;
        // Starting at size / 5 leaves the centre empty. Sparks sag by i * i / (size * 5), so the
        // outer ones droop most: for size 40 the last spark, i = 38, drops 7 pixels, and those
        // beyond i = 26 use the pale colour.
        for (int i = size / 5; i < size; i += 5) {
            const int px = x + static_cast<int>(std::cos(turn) * static_cast<float>(i));
            const int py = y + static_cast<int>(std::sin(turn) * static_cast<float>(i)) - i * i / (size * 5);
            scene.box(px, py, 2, 2, mix(i > size * 2 / 3 ? pale : spark, t.sky, i * 120 / size));
        }
    }
}

void flakes(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int i = 0; i < 12; ++i) {
        // The inner maximum keeps the upper limit at 1 or more when size is below 18. Keys 0 to
        // 11, 20 to 31 and 40 to 51 separate the draws for width, column and height.
        const int wide = t.random(i, 1, std::max(1, size / 18));
        scene.box(t.random(i + 20, 2, 296), y + t.random(i + 40, -size, size), wide, wide,
                  i % 3 ? t.base : t.other);
    }
}

void sweets(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t sugars[] = {0xf58fae, 0x8fd0d8, 0xf3c063, 0xb9a0ea};
    const Color sugar = t.far(sugars[t.seed % 4], y), white = t.far(0xfff8f0, y);
    const int r = size / 3;
    // The two wrapper ends are squares of side r centred r * 3 / 2 from x, so their inner edges
    // touch the disc's rim.
    scene.wedge(x - r * 3 / 2, y - r / 2, r, r, r, mix(sugar, white, 100));
    scene.wedge(x + r * 3 / 2, y - r / 2, r, r, r, mix(sugar, white, 60));
    scene.disc(x, y, r, shaded(sugar, 40));
    scene.disc(x - 1, y + 1, r - 1, sugar);
    scene.line(x - r / 2, y - r / 2, x + r / 3, y + r / 2, white, 3);
}

void notes(Scenery& scene, const Tones& t, int x, int y, int)
{
    scene.stamp(x, y,
                {"....xxxxxxxx", "....xxxxxxxx", "....x......x", "....x......x", "....x......x",
                 "....x......x", ".xxxx...xxxx", "xxxxx..xxxxx", "xxxxx..xxxxx", ".xxx....xxx."},
                {{'x', t.seed % 2 ? t.base : t.other}});
}

void island(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int w = size * 2;
    for (int i = 0; i < size; ++i) {
        // The underside narrows as a parabola: for size 40, w is 80 and row 20 comes to 80 - 20 =
        // 60 before the random cut. The key i / 3 gives three rows the same cut, which makes the
        // rock look stepped. Multiplying before dividing keeps the curve from collapsing to whole
        // steps.
        const int wide = w - w * i * i / (size * size) - t.random(i / 3, 0, 8);
        if (wide <= 2) continue;
        scene.row(x - wide / 2, y - i, wide, t.other);
        // The dark strip starts at a fifth of the width and is three tenths wide, so it ends at
        // the right edge, at half the width.
        scene.row(x + wide / 5, y - i, wide * 3 / 10, t.otherDark);
    }
    scene.box(x - w / 2, y - 3, w, 8, t.dark);
    scene.box(x - w / 2 - 2, y, w + 4, 6, t.base);
    scene.row(x - w / 2, y + 5, w, t.light);
    // Both plants stand on y + 5, the bright top row of the turf, and are drawn after the ground
    // so that it doesn't cover their feet.
    tree(scene, t, x - w / 5, y + 5, size / 4);
    bush(scene, t, x + w / 4, y + 5, size / 5);
}

void skyCastle(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 2;
    // A half of 0 skips the loop, and with it the division by half * half.
    for (int i = 0; i < half; ++i) {
        const int wide = size * 5 / 4 - size * 5 / 4 * i * i / (half * half) - t.random(i / 3, 0, 6);
        scene.row(x - wide / 2, y - i, wide, t.dark);
        scene.row(x - wide / 2, y - i, wide / 2, mix(t.dark, t.base, 90));
    }
    castle(scene, t, x, y, size * 4 / 5);
    // These clouds come after the castle so that they hide the line where its foot meets the rock.
    for (int i : {-1, 1}) scene.dome(x + i * size / 2, y - 4, size / 6, t.light);
    scene.dome(x, y - 5, size / 6, t.light);
}

void dragon(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int way = t.seed % 2 ? 1 : -1;
    // Runs from the tail, i = size * 2, to the neck, i = 0, so thicker segments overlap thinner
    // ones. Radius grows from 2 to 8 on the way. The radius divides by size * 2, so size must not
    // be 0.
    for (int i = size * 2; i >= 0; --i) {
        const int px = x + way * (i - size),
                  py = y + static_cast<int>(std::sin(static_cast<float>(i) * 0.11f) * 12);
        const int thick = 8 - i * 6 / (size * 2);
        scene.disc(px, py, thick, i % 9 < 3 ? t.dark : t.base);
        scene.box(px, py + thick, 2, 3, t.other);
        scene.box(px - 1, py - thick, 3, 3, t.light);
    }
    // The head sits where the body's loop ends: at i = 0 the column is x - way * size and the sine
    // is 0, so plain y meets the neck.
    const int head = x - way * size;
    scene.disc(head, y + 2, 10, t.base);
    // A box extends rightwards from its left edge, so mirroring needs two different offsets: head
    // - 17 to head - 6 one way, head + 6 to head + 17 the other.
    scene.box(head - (way > 0 ? 17 : -6), y - 3, 12, 8, t.base);
    scene.box(head - way * 4 - 1, y + 4, 3, 3, t.other);
    scene.line(head + way * 3, y + 9, head + way * 12, y + 17, t.other, 2);
    scene.line(head - way * 14, y - 2, head - way * 24, y - 9, t.other);
}

void rainbow(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t stripes[] = {0xf59a9a, 0xf7c389, 0xf7eb9c, 0xa9dfb0, 0x9cc8f0, 0xc3a9ec};
    // An arch that pales towards its feet.
    for (int i = 0; i < size; ++i)
        for (int band = 0; band < 6; ++band) {
            // Half the chord of a circle at height i. Returning 0 once the row is at or above the
            // radius avoids the square root of a negative number.
            const auto reach = [&](int radius) {
                return radius > i ? static_cast<int>(std::sqrt(static_cast<float>(radius * radius - i * i)))
                                  : 0;
            };
            // Each band is the gap between two circles 5 apart. For size 50, band 0 is 5 wide at i
            // = 0 and 10 wide at i = 40, where outer is 30 and inner 20. The left and right pieces
            // meet at x once inner is 0.
            const int outer = reach(size - band * 5), inner = reach(size - band * 5 - 5);
            // The clear value climbs by 5 per row and stays at 150 from row 30 upwards.
            const Color c = clear(t.far(stripes[band], y), std::min(150, i * 5));
            scene.row(x - outer, y - size / 2 + i, outer - inner, c);
            scene.row(x + inner, y - size / 2 + i, outer - inner, c);
        }
}

void stars(Scenery& scene, const Tones& t, int, int y, int)
{
    for (int i = 0; i < 9; ++i) {
        const int x = t.random(i, 4, 296), at = y + t.random(i + 40, -26, 26), kind = t.random(i + 80, 0, 5);
        // The single draw kind decides colour, brightness and halo together: only kind 0 skips the
        // mix with the sky and goes on to get the four glow pixels. As 0 is even, those stars use
        // t.other.
        const Color star = mix(kind % 2 ? t.base : t.other, t.sky, kind == 0 ? 0 : 100);
        scene.dot(x, at, star);
        if (kind > 0) continue;
        const Color glow = mix(star, t.sky, 130);
        scene.row(x - 1, at, 1, glow);
        scene.row(x + 1, at, 1, glow);
        scene.dot(x, at - 1, glow);
        scene.dot(x, at + 1, glow);
    }
}

void comet(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int way = t.seed % 2 ? 1 : -1;
    // The tail rises one row for every two columns, is 2 pixels high for its first third, and
    // fades from 200 to 15 at size 40.
    for (int i = 0; i < size; ++i)
        scene.box(x + way * i, y + i / 2, 1, 1 + (i < size / 3), clear(t.base, 200 - i * 190 / size));
    scene.disc(x, y, 2, t.base);
}

void satellite(Scenery& scene, const Tones& t, int x, int y, int)
{
    scene.stamp(x, y,
                {"......d......", "ppppp.b.ppppp", "pdpdp.bbpdpdp", "pppppbbbbpppp", "pdpdp.bdpdpdp",
                 "ppppp.d.ppppp", ".....ddd....."},
                {{'b', t.base}, {'p', t.other}, {'d', t.dark}});
}

void sun(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // The halo is two larger discs, the wider mixed further towards the sky. Both must precede the
    // sun's own disc or they would cover it.
    scene.disc(x, y, size * 9 / 5, mix(t.base, t.sky, 225));
    scene.disc(x, y, size * 7 / 5, mix(t.base, t.sky, 190));
    scene.disc(x, y, size, t.base);
    scene.disc(x - size / 12, y + size / 12, size * 5 / 6, mix(t.base, t.light, 90));
}

void moon(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.disc(x, y, size * 3 / 2, mix(t.base, t.sky, 228));
    scene.disc(x, y, size * 5 / 4, mix(t.base, t.sky, 204));
    scene.disc(x, y, size, t.dark);
    scene.disc(x - size / 12, y + size / 12, size * 9 / 10, t.base);
    for (int i = 0; i < 6; ++i) {
        // Neither scatter call receives t.seed, so the craters depend only on size. Centres stay
        // within 11 / 20 of size on both axes: for size 60 a corner is about 47 from the middle,
        // and a crater radius of at most 10 still fits inside the disc.
        const int r = scatter(5, i, size / 16, size / 6), half = size * 11 / 20;
        const int cx = x + scatter(6, i, -half, half), cy = y + scatter(7, i, -half, half);
        scene.disc(cx, cy, r, mix(t.dark, t.base, 60));
        scene.disc(cx + 1, cy - 1, r - 1, mix(t.base, t.dark, 110));
    }
}

void crescent(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.disc(x, y, size * 3 / 2, mix(t.base, t.sky, 228));
    for (int i = -size; i <= size; ++i) {
        // The extra 0.4 keeps share strictly between -1 and 1, so the square root stays real and
        // even the top and bottom rows have some width.
        const float share = static_cast<float>(i) / (static_cast<float>(size) + 0.4f);
        const int half = static_cast<int>((static_cast<float>(size) + 0.4f) * std::sqrt(1 - share * share));
        const int bite = static_cast<int>(static_cast<float>(half) * 0.75f) - size / 4;
        // The width comes to half - bite, but at least 1. For size 20 the middle row has half 20
        // and bite 10, giving 10 pixels from x - 20; at the tips half is 4 and bite -2, giving 6.
        // The lit side is on the left.
        scene.row(x - half, y + i, half + std::max(-half + 1, -bite), t.base);
    }
}

void planet(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.disc(x, y, size * 5 / 4, mix(t.base, t.sky, 220));
    for (int i = -size; i <= size; ++i) {
        const float share = static_cast<float>(i) / (static_cast<float>(size) + 0.4f);
        const int half = static_cast<int>((static_cast<float>(size) + 0.4f) * std::sqrt(1 - share * share));
        // Bands of cloud, bent by the planet's tilt, and night on the right.
        for (int k = -half; k <= half; ++k) {
            // The first two terms can fall to -12, so adding 40 keeps the sum positive and the
            // remainder within 0 to 5. The seed shifts the stripes by up to two bands. Both
            // divisions need a size above 0.
            const int band = (i * 9 / size + (k * 3 / size) + 40 + t.seed % 3) % 6;
            const Color day = band == 0   ? t.light
                              : band < 3  ? t.base
                              : band == 3 ? mix(t.base, t.other, 130)
                                          : mix(t.base, t.light, 60);
            // Night starts size / 2 inside the right rim and deepens at size / 4. For size 40 in
            // the middle row, k = 21 to 30 is dim and from 31 dark; subtracting i / 2 slants that
            // border.
            scene.dot(x + k, y + i,
                      k - i / 2 > half - size / 2 ? mix(day, t.dark, k - i / 2 > half - size / 4 ? 230 : 150)
                                                  : day);
        }
    }
}

void asteroid(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = std::max(3, size / 2);
    for (int i = 0; i < 5; ++i) {
        const int px = x + t.random(i, -r / 2, r / 2), py = y + t.random(i + 9, -r / 3, r / 3);
        scene.disc(px + 1, py - 1, r * 2 / 3, t.dark);
    }
    // Repeats the keys and ranges of the loop above so that each light disc lands on its dark one.
    // The separate pass keeps a later dark disc from covering an earlier light one.
    for (int i = 0; i < 5; ++i)
        scene.disc(x + t.random(i, -r / 2, r / 2), y + t.random(i + 9, -r / 3, r / 3), r * 2 / 3 - 1, t.base);
    scene.disc(x - r / 3, y + r / 4, std::max(1, r / 5), t.dark);
    scene.disc(x + r / 3, y - r / 5, std::max(1, r / 6), t.dark);
    scene.box(x - r / 2, y + r / 2, r / 2, 1, t.light);
}

void ringedPlanet(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int far = size * 2;
    // Draws the upper (1) or lower (-1) half of the ring, five dots thick with a darker middle
    // line. The bow is size / 2 at the centre and 0 at both ends, where the halves meet; i / 4
    // tilts the whole ring.
    const auto half = [&](int side) {
        for (int i = -far; i <= far; ++i) {
            const int bow = size / 2 - i * i * (size / 2) / (far * far);
            for (int k = 0; k < 5; ++k)
                scene.dot(x + i, y + i / 4 + side * (bow - k), k == 2 ? t.otherDark : t.other);
        }
    };
    // The far half goes behind the planet and the near half after it, so the ring appears to pass
    // around the globe.
    half(1);
    scene.disc(x, y, size, t.dark);
    scene.disc(x - size / 8, y + size / 8, size * 17 / 20, t.base);
    scene.box(x - size * 3 / 4, y + size / 5, size * 5 / 4, 3, t.light);
    scene.box(x - size * 4 / 5, y - size / 5, size * 7 / 5, 4, mix(t.base, t.dark, 90));
    half(-1);
}

void donut(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.ring(x + 1, y - 3, size, size * 3 / 5, t.otherDark);
    scene.ring(x, y, size, size * 3 / 5, t.other);
    scene.ring(x - 1, y + 2, size - 3, size * 3 / 5 - 5, t.base);
    constexpr std::uint32_t crumbs[] = {0xffffff, 0xffe07a, 0x8fd8e8};
    for (int i = 0; i < 14; ++i) {
        // 14 steps of 0.449 radians make about one full turn; alternating between 0.62 and 0.78 of
        // size staggers the crumbs.
        const float turn = static_cast<float>(i) * 0.449f,
                    far = static_cast<float>(size) * (i % 2 ? 0.78f : 0.62f);
        scene.box(x + static_cast<int>(std::cos(turn) * far), y + 2 + static_cast<int>(std::sin(turn) * far),
                  3, 2, t.far(crumbs[i % 3], y));
    }
}

void galaxy(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < 420; ++i) {
        // Odd i are turned by half a circle, which makes a second arm from the same loop. Both
        // arms wind 7 radians, a little over one turn, as the distance grows from 4 to about size
        // + 4. Halving the sine below flattens the disc.
        const float way = static_cast<float>(i) / 420, turn = way * 7 + (i % 2 ? 3.1416f : 0);
        const float far = 4 + way * static_cast<float>(size);
        const int px = x + static_cast<int>(std::cos(turn) * far) + scatter(3, i, -4, 4);
        const int py = y + static_cast<int>(std::sin(turn) * far * 0.5f) + scatter(4, i, -3, 3);
        scene.box(px, py, 2, 1, mix(i % 3 ? t.base : t.other, t.sky, static_cast<int>(way * 150)));
    }
    scene.oval(x, y, size / 5, size / 10, t.base);
    scene.oval(x, y, size / 9, size / 16, t.light);
}

void nebula(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Two glowing veils that thin out in single pixels.
    constexpr int grain[4][4] = {{0, 8, 2, 10}, {12, 4, 14, 6}, {3, 11, 1, 9}, {15, 7, 13, 5}};
    for (int i = -size / 2; i <= size / 2; ++i)
        for (int k = -size; k <= size; ++k) {
            const float px = static_cast<float>(k) / static_cast<float>(size),
                        py = static_cast<float>(i * 2) / static_cast<float>(size);
            const float turn = static_cast<float>(t.seed % 7);
            const float bent = py + std::sin(px * 4 + turn) * 0.35f;
            const float thick = (1 - px * px) * (1 - bent * bent * 2.4f) *
                                (0.75f + 0.25f * std::sin(px * 11 + py * 5 + turn));
            const int grains = static_cast<int>(thick * 15);
            // The table holds 0 to 15 once each, so a grains value of 5 lights 5 pixels in each 4
            // by 4 tile, and zero or less lights none. Masking with 3 keeps the index valid for
            // negative coordinates too.
            if (grains > grain[(y + i) & 3][(x + k) & 3])
                scene.dot(x + k, y + i, clear(px + py * 0.4f > 0 ? t.base : t.other, grains > 10 ? 84 : 56));
        }
}

void aurora(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int x = 0; x < scene.width(); ++x) {
        const float place = static_cast<float>(x) * 0.021f + static_cast<float>(t.seed % 7);
        const int low = y + static_cast<int>(std::sin(place) * 14 + std::sin(place * 2.3f) * 7);
        const int high =
            size / 2 + static_cast<int>(std::sin(place * 3.1f) * static_cast<float>(size) * 0.2f) + x % 3 * 3;
        // Four strips stack upwards, fading from 76 to 22. The extra pixel covers rounding: with
        // high = 30 they start at 0, 7, 15 and 22, and a length of 7 would leave row 14 empty.
        for (int i = 0; i < 4; ++i)
            scene.column(x, low + high * i / 4, high / 4 + 1, clear(i < 2 ? t.base : t.other, 76 - i * 18));
    }
}

void fish(Scenery& scene, const Tones& t, int x, int y, int)
{
    constexpr std::uint32_t scales[] = {0xf2a65e, 0xf3d774, 0xe88fa4, 0x9fd8e0};
    // Colour and direction share the seed, so the first and third colours go with the mirrored
    // stamp, the other two with the plain one.
    const Color body = t.far(scales[t.seed % 4], y);
    for (int i = 0; i < 3; ++i)
        scene.stamp(
            x + i * 21 - 20, y + t.random(i, -12, 12),
            {"....dd.....", "..bbbbbb..b", ".bbbbbbbbbb", "bebbbdbbbbb", ".bbbbbbbb.b", "...bbbb...."},
            {{'b', body}, {'d', shaded(body)}, {'e', t.dark}}, t.seed % 2 == 0);
}

void jellyfish(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    // Tentacles are drawn before the bell so that it covers their upper ends. Adding i * 3 to the
    // sine's phase stops the five from swaying in step.
    for (int i = -2; i <= 2; ++i)
        for (int k = 0; k < size; ++k)
            scene.box(x + i * r / 3 + static_cast<int>(std::sin(static_cast<float>(k + i * 3) * 0.4f) * 2),
                      y - k, 2, 1, clear(t.light, 170 - k * 130 / size));
    scene.dome(x, y, r, r, t.base);
    scene.dome(x - 2, y + 3, r * 2 / 3, r * 2 / 3, t.light);
    scene.row(x - r, y - 1, r * 2 + 1, t.dark);
}

void whale(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int way = t.seed % 2 ? 1 : -1;
    scene.oval(x, y, size, size / 3, t.base);
    scene.oval(x - way * size / 8, y - size / 8, size * 3 / 4, size / 5, t.light);
    // The tail leans outwards by size / 4, the same distance by which the fluke's centre lies
    // beyond x + way * size, so the two must change together. The eye is on the opposite side.
    scene.wedge(x + way * size, y - size / 8, size / 6, size / 5, size / 3, t.base, way * size / 4);
    scene.wedge(x + way * (size + size / 4), y + size / 6, size / 5, size / 2, size / 7, t.base);
    scene.wedge(x - way * size / 5, y - size / 2, size / 6, size / 3, size / 4, t.dark);
    scene.box(x - way * size * 2 / 3, y + 2, 3, 3, t.dark);
}

void bubbles(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < 5; ++i) {
        // Centres are size / 3 apart in height: for size 24 they lie at y - 12, y - 4, y + 4, y +
        // 12 and y + 20.
        const int r = t.random(i, 2, size / 4), px = x + t.random(i + 9, -14, 14),
                  py = y + i * size / 3 - size / 2;
        scene.ring(px, py, r, 1, t.base);
        scene.dot(px - r / 2, py + r / 2, t.light);
    }
}

void coral(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = -2; i <= 2; ++i) {
        // Branches get shorter away from the middle: for size 60 the limits are 60, 50 and 40,
        // each less a random cut of up to 12.
        const int high = size - std::abs(i) * size / 6 - t.random(i + 4, 0, size / 5), px = x + i * size / 5;
        scene.box(px - 3, y, 7, high, t.base);
        scene.disc(px, y + high, 4, t.base);
        scene.box(px - 3, y, 2, high, t.light);
        scene.box(px + 2, y, 2, high, t.dark);
    }
    scene.dome(x, y, size / 2, size / 4, t.base);
    for (int i = 0; i < 6; ++i)
        scene.box(x + t.random(i + 20, -size / 3, size / 3), y + t.random(i + 30, 2, size / 2), 2, 2,
                  t.light);
}

void weed(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int stem = -1; stem <= 1; ++stem)
        for (int i = 0; i < size - std::abs(stem) * size / 4; ++i) {
            const int px =
                x + stem * 7 + static_cast<int>(std::sin(static_cast<float>(i + stem * 9) * 0.12f) * 5);
            scene.box(px, y + i, i % 12 < 7 ? 6 : 4, 1, i % 12 < 6 ? t.base : t.dark);
        }
}

} // namespace shape
}
