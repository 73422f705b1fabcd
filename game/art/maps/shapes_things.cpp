/*
 * Paints standing objects such as street furniture, toys and machines, one independent function
 * per object. They grow upwards from y, which is the ground line, and most parts are placed as
 * fractions of size with a few fixed pixel margins. Layers run from back to front, so moving a
 * call changes what it hides. Larger flat bodies go through the shared wall helper, while the rest
 * is built from the scene's own boxes, discs, domes and wedges.
 */
#include "game/art/maps/shapes.h"

#include <cmath>

namespace art {
namespace shape {

void lamp(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.disc(x, y + size - 8, size / 3, clear(t.otherLight, 30));
    scene.box(x - 3, y, 7, 4, t.base);
    scene.box(x - 1, y, 3, size, t.base);
    scene.box(x - 1, y, 1, size, t.light);
    scene.box(x - 12, y + size - 2, 25, 2, t.base);
    // The offsets differ because a box extends rightwards from its left edge: the two lanterns
    // cover x - 14 to x - 8 and x + 8 to x + 14, which is symmetric.
    for (int side : {-12, 10}) {
        scene.box(x + side - 2, y + size - 11, 7, 8, t.other);
        scene.box(x + side - 3, y + size - 3, 9, 3, t.base);
    }
}

void tomb(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int half = size / 3;
    // One seed in three gives a cross, the others a rounded slab. For size 30 the cross has its
    // arm at y + 18, 6 tall, so the highlight lands on its top row, y + 23.
    if (t.seed % 3 == 0) {
        scene.box(x - half / 3, y, half * 2 / 3, size, t.base);
        scene.box(x - half, y + size * 3 / 5, half * 2, half * 2 / 3, t.base);
        scene.box(x - half / 3, y, 2, size, t.light);
        scene.row(x - half, y + size * 3 / 5 + half * 2 / 3 - 1, half * 2, t.light);
    } else {
        scene.box(x - half, y, half * 2 + 1, size * 2 / 3, t.dark);
        scene.dome(x, y + size * 2 / 3, half, t.dark);
        scene.box(x - half, y, half * 2 - 2, size * 2 / 3, t.base);
        scene.dome(x - 1, y + size * 2 / 3, half - 2, t.base);
        for (int i = 0; i < 3; ++i) scene.row(x - half / 2, y + size / 3 + i * 5, half - i * 3, t.dark);
    }
    // The mounds come last so that they cover the stone's lower corners.
    scene.dome(x - half, y, 4, t.other);
    scene.dome(x + half, y, 5, t.other);
}

void fence(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Posts are set every 12 pixels from column 4 across the whole scene, so x isn't needed. The
    // rails follow the loop and therefore pass in front of the posts.
    for (int x = 4; x < scene.width(); x += 12) {
        scene.box(x, y, 3, size, t.base);
        scene.wedge(x + 1, y + size, 5, 1, 5, t.base);
        scene.box(x, y, 1, size, t.light);
    }
    scene.box(0, y + size / 4, scene.width(), 3, t.dark);
    scene.box(0, y + size * 3 / 4, scene.width(), 3, t.dark);
}

void parasol(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - 1, y, 3, size, t.far(0xf4ead8, y));
    for (int i = 0; i < size / 2; ++i) {
        // Half the width of a circle at height i, stretched by 1.2. The loop stops before size /
        // 2, which keeps the value under the root positive. The six panels are a third of this
        // each plus one pixel: for half = 23 they start at 0, 7, 15, 23, 30 and 38, and without
        // that pixel column 14 would stay empty.
        const int half = static_cast<int>(std::sqrt(static_cast<float>(size * size / 4 - i * i)) * 1.2f);
        for (int k = 0; k < 6; ++k)
            scene.row(x - half + k * half / 3, y + size * 3 / 4 + i, half / 3 + 1, k % 2 ? t.base : t.other);
    }
    scene.row(x - size * 3 / 5, y + size * 3 / 4, size * 6 / 5, t.dark);
}

void crate(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - size / 2, y, size, size, t.dark);
    scene.box(x - size / 2 + 2, y + 2, size - 4, size - 4, t.base);
    scene.line(x - size / 2 + 2, y + 2, x + size / 2 - 4, y + size - 4, t.dark, 3);
    scene.box(x - size / 2, y + size - 3, size, 3, t.light);
    scene.box(x - size / 2, y, 3, size, t.light);
}

void chest(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - size / 2, y, size, size / 2, t.base);
    scene.dome(x, y + size / 2 + 4, size / 2, size / 4, t.dark);
    scene.box(x - size / 2 + 3, y + size / 2, size - 6, 5, t.other);
    // Odd discs sit 3 higher than even ones, which makes the heap uneven. It is drawn over the lid
    // and the rim.
    for (int i = 0; i < 6; ++i)
        scene.disc(x - size / 3 + i * size / 7, y + size / 2 + 3 + i % 2 * 3, 4,
                   i % 2 ? t.otherLight : t.other);
    for (int i : {-1, 1}) scene.box(x + i * size / 3 - 2, y, 4, size / 2, t.other);
    scene.box(x - 4, y + size / 4, 8, 9, t.otherLight);
}

void toyBlocks(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr std::uint32_t paints[] = {0xf08888, 0xf2c86a, 0x84c4a4, 0x84b0e4, 0xbc98e0};
    for (int i = 0; i < 5; ++i) {
        const int row = i < 3   ? 0
                        : i < 4 ? 1
                                : 2,
                  at = x + (i < 3 ? i - 1 : i - 3) * size + row * size / 2 - (row == 2 ? size : 0);
        // Five consecutive indices modulo 5 use each paint exactly once; the seed only changes
        // which block gets which.
        const Color paint = t.far(paints[(i + t.seed) % 5], y);
        scene.box(at - size / 2, y + row * size, size - 1, size - 1, paint);
        scene.box(at - size / 2, y + row * size, size - 1, 3, shaded(paint));
        scene.box(at - size / 2, y + (row + 1) * size - 4, size - 1, 3, lit(paint));
        if (i % 2)
            scene.disc(at, y + row * size + size / 2, size / 4, lit(paint, 150));
        else
            scene.wedge(at, y + row * size + size / 4, size / 2, 2, size / 2, lit(paint, 150));
    }
}

void arcadeMachine(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int wide = size / 2;
    wall(scene, t.base, x - wide / 2, y, wide, size);
    scene.box(x - wide / 2 - 2, y + size, wide + 4, size / 6, t.other);
    scene.box(x - wide / 3, y + size + 3, wide * 2 / 3, size / 16, t.otherLight);
    scene.box(x - wide / 2 + 4, y + size / 2, wide - 8, size * 2 / 5, t.dark);
    scene.box(x - wide / 2 + 7, y + size / 2 + 3, wide - 14, size * 2 / 5 - 6, t.otherDark);
    // The right limit is reduced by 4, the width of a sprite, to match the left margin.
    for (int i = 0; i < 6; ++i)
        scene.box(x + t.random(i, -wide / 3, wide / 3 - 4), y + size / 2 + t.random(i + 9, 5, size / 3), 4, 4,
                  i % 2 ? t.otherLight : t.light);
    scene.box(x - wide / 2 - 3, y + size * 2 / 5, wide + 6, size / 12, t.light);
    scene.box(x - wide / 4, y + size * 2 / 5 + size / 12, 2, 6, t.dark);
    scene.disc(x - wide / 4, y + size / 2 + 5, 3, t.other);
}

void robot(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int w = size / 2;
    // Limbs come before the torso, which then covers their inner parts.
    for (int side : {-1, 1}) {
        scene.box(x + side * w / 3 - 5, y, 10, size / 4, t.dark);
        scene.box(x + side * (w / 2 + 6) - 4, y + size / 4, 9, size / 3, t.dark);
        scene.disc(x + side * (w / 2 + 6), y + size / 4, 6, t.base);
    }
    wall(scene, t.base, x - w / 2, y + size / 5, w, size * 2 / 5);
    scene.box(x - w / 4, y + size / 3, w / 2, size / 7, t.otherDark);
    scene.box(x - w / 5, y + size / 3 + 3, w / 6, 4, t.otherLight);
    // For size 60 the head covers y + 39 to y + 53, the antenna y + 54 to y + 59, and its ball is
    // centred on y + 60.
    wall(scene, t.light, x - w * 2 / 5, y + size * 13 / 20, w * 4 / 5, size / 4);
    for (int eye : {-1, 1}) scene.box(x + eye * w / 5 - 3, y + size * 3 / 4, 7, 6, t.other);
    scene.box(x, y + size * 9 / 10, 2, size / 9, t.dark);
    scene.disc(x, y + size, 4, t.other);
}

void speaker(Scenery& scene, const Tones& t, int x, int y, int size)
{
    wall(scene, t.base, x - size / 3, y, size * 2 / 3, size);
    // Each cone is a stack of concentric discs, largest first; any other order would bury the
    // smaller ones.
    scene.disc(x, y + size / 3, size / 4, t.dark);
    scene.disc(x, y + size / 3, size / 6, t.other);
    scene.disc(x, y + size / 3, size / 14, t.light);
    scene.disc(x, y + size * 3 / 4, size / 7, t.dark);
    scene.disc(x, y + size * 3 / 4, size / 12, t.other);
}

void pot(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.box(x - r, y + 4, size, r, t.base);
    scene.oval(x, y + r / 3, r, r / 3, t.base);
    scene.box(x - r + 2, y + 4, r / 4, r, t.light);
    scene.box(x + r / 2, y + 4, r / 2, r, t.dark);
    scene.box(x - r - 3, y + r + 3, size + 6, 4, t.light);
    scene.dome(x, y + r + 7, r, r / 3, t.other);
    scene.disc(x, y + r + r / 3 + 9, 4, t.dark);
    for (int side : {-1, 1}) scene.box(x + side * (r + 3) - 3, y + r / 2 + 4, 7, 5, t.dark);
    // Three steam columns share one sine, so they sway together. Over 14 steps the clear value
    // falls from 130 to 13.
    for (int i = 0; i < 14; ++i)
        for (int k = -1; k <= 1; ++k)
            scene.box(x + k * r / 2 + static_cast<int>(std::sin(static_cast<float>(i) * 0.6f) * 3),
                      y + size + 8 + i * 2, 3, 2, clear(t.light, 130 - i * 9));
}

void cake(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int tier = 0; tier < 3; ++tier) {
        // For size 60 the tiers are 60, 45 and 30 wide and 15 tall, so the top is y + 45, the same
        // height as the size * 3 / 4 where the candles stand.
        const int wide = size - tier * size / 4, high = size / 4, at = y + tier * high;
        wall(scene, tier % 2 ? t.light : t.base, x - wide / 2, at, wide, high);
        // The random cut lowers a drip by at most high / 3. Its upper end is at + high + high / 3
        // minus that cut, so it still reaches the tier's top edge.
        for (int i = 0; i < wide; i += 7)
            scene.box(x - wide / 2 + i, at + high - 4 - t.random(tier * 40 + i, 0, high / 3), 7, high / 3 + 4,
                      t.other);
        scene.row(x - wide / 2, at + high - 1, wide, t.otherLight);
    }
    for (int i = -1; i <= 1; ++i) {
        scene.box(x + i * size / 8 - 1, y + size * 3 / 4, 3, size / 8, t.light);
        scene.disc(x + i * size / 8, y + size * 7 / 8 + 3, 2, t.far(0xffd060, y));
    }
}

void desk(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int side : {-1, 1}) scene.box(x + side * size / 3 - 1, y, 4, size / 2, t.dark);
    scene.box(x - size / 2, y + size / 2, size, 6, t.base);
    scene.row(x - size / 2, y + size / 2 + 5, size, t.light);
    scene.box(x - size / 3, y + size / 2 - 9, size * 2 / 3, 9, t.dark);
    // The desktop is 6 thick, so the + 6 rests this box on its surface; the next is 3 higher,
    // exactly on top of it.
    scene.box(x - size / 4, y + size / 2 + 6, size / 4, 3, t.other);
    scene.box(x - size / 4 + 2, y + size / 2 + 9, size / 5, 3, t.otherLight);
}

void flag(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.box(x - 1, y, 2, size * 3 / 2, t.dark);
    // Each column's foot moves by at most one pixel while its height shrinks by one every three
    // columns, so the cloth tapers from above. At size 24 it goes from 16 tall to 9. Stripes
    // change every four columns.
    for (int i = 0; i < size; ++i)
        scene.column(x + 1 + i,
                     y + size * 3 / 4 + static_cast<int>(std::sin(static_cast<float>(i) * 0.5f) * 1.6f),
                     size * 2 / 3 - i / 3, i % 8 < 4 ? t.other : t.otherLight);
}

} // namespace shape
}
