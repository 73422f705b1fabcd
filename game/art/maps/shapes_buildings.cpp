/*
 * Paints the buildings of a backdrop, from whole skylines and a street of shops to single
 * landmarks, by laying boxes, rows, wedges, domes and discs onto a Scenery. Heights grow upwards
 * from y, the ground line, and in the single buildings x is the middle. Later paint covers earlier
 * paint, so the order of calls decides what stands in front. The helpers at the top draw panes,
 * straight and curved roofs, skylines and town houses, and the public shapes combine them with
 * proportions taken from size. Sizes are divided as integers, so small remainders are covered by
 * overlaps of a pixel or so.
 */
#include "game/art/maps/shapes.h"

#include <cmath>
#include <cstdlib>

namespace art {
namespace shape {

namespace {

// Here x and y are the lower left corner of the glass, and the frame sticks out one pixel on each
// side, so callers must leave room for it. The slanted shine goes on before the bars, which
// therefore stay unbroken.
void window(Scenery& scene, int x, int y, int width, int height, Color glass, Color bar)
{
    scene.box(x - 1, y - 1, width + 2, height + 2, bar);
    scene.box(x, y, width, height, glass);
    scene.wedge(x + width / 3, y, width / 3, width / 3, height, lit(glass, 110), width / 4);
    scene.box(x + width / 2, y, 1, height, bar);
    scene.row(x, y + height / 2, width, bar);
}

// Unlike window(), this takes x as the middle of the roof. The ridge keeps a width of 4 pixels.
void gable(Scenery& scene, Color c, int x, int y, int width, int height)
{
    scene.wedge(x, y, width, 4, height, c);
    for (int i = 3; i < height - 2; i += 5) {
        // Repeats the wedge's own narrowing from width to 4, so that the stripes end at the
        // slopes. With width 44 and height 20, the stripe at i = 8 is 44 - 40 * 8 / 20 = 28 wide.
        const int wide = width - (width - 4) * i / height;
        scene.row(x - wide / 2, y + i, wide, shaded(c, 40));
    }
    scene.line(x - width / 2, y, x - 2, y + height - 1, lit(c, 90), 2);
}

// A roof whose edges bend upwards.
void curvedRoof(Scenery& scene, const Tones& t, int x, int y, int width, int height)
{
    for (int i = 0; i < height; ++i) {
        // The overhang shrinks with the square of the remaining height, which makes the bend. For
        // width 60 and height 10, half is 18 + 12 = 30 at the eaves, 18 + 3 = 21 halfway up, where
        // a straight slope would have 24, and nears 18 at the top. A height of 0 skips the loop
        // and with it the division.
        const int left = (height - i) * (height - i) * width / (height * height * 5),
                  half = width * 3 / 10 + left;
        scene.row(x - half, y + i, half * 2, t.other);
        // The ribs are counted from the left edge of each row, so they bend along with that edge.
        for (int k = -half + 3; k < half; k += 6) scene.dot(x + k, y + i, t.otherDark);
    }
    scene.box(x - width / 2 - 2, y, width + 4, 3, t.otherDark);
    scene.box(x - width / 2 - 4, y + 2, 5, 5, t.otherDark);
    scene.box(x + width / 2, y + 2, 5, 5, t.otherDark);
    // The ridge is three fifths of the width, which is what the curve above has narrowed to.
    scene.box(x - width * 3 / 10, y + height, width * 3 / 5, 3, t.otherLight);
}

// Houses side by side; `broken` ones end in rubble.
void skyline(Scenery& scene, const Tones& t, int ground, int width, bool broken)
{
    // One draw for the whole skyline sets its upper limit. A width of 44 gives 600 to 640, and the
    // fixed 300 keeps narrow houses tall as well.
    const int highest = t.random(7, 300, 340) * width / 44 + 300;
    // Starts up to one width left of the picture, so that the first house can be cut by the edge.
    // x advances by the house and a gap that may be 0, so width must be large enough for wide to
    // be positive.
    for (int i = 0, x = t.random(999, -width, 0); x < scene.width(); ++i) {
        const int wide = t.random(i, width * 3 / 4, width * 5 / 4);
        // Whole houses reach between half and all of highest, ruins three quarters of that.
        const int top = ground + t.random(i + 100, highest / 2, highest) * (broken ? 3 : 4) / 4;
        // Picks the roof ornament of a whole house, and 5 has no branch below, which leaves a flat
        // top. For ruins it still sets the window spacing and decides on the dark patch.
        const int kind = t.random(i + 200, 0, 5);
        // Neighbours differ a little, and every third one takes after the second colour.
        const Color wallTone = i % 3 == 0   ? mix(t.base, t.light, 120)
                               : i % 3 == 1 ? t.base
                                            : mix(t.base, t.otherLight, 130);
        const Color roof = t.other, dark = mix(wallTone, t.dark, 170);
        const int middle = x + wide / 2;

        if (broken) {
            // Dividing k by 5 gives five neighbouring columns the same draw, so the broken edge
            // has steps instead of single-pixel noise.
            for (int k = 0; k < wide; ++k)
                scene.column(x + k, top, t.random(i * 90 + k / 5, 0, 30), wallTone);
            scene.line(x + 4, top + 6, x + 4, top + 38, dark);
            scene.line(x + wide / 2, top, x + wide / 2 + 6, top + 30, dark);
        } else if (kind == 0) {
            scene.box(middle, top, 2, 30, dark);
            scene.box(middle - 3, top + 14, 8, 2, dark);
        } else if (kind == 1) {
            scene.wedge(middle, top, wide - 6, 4, 20, roof);
        } else if (kind == 2) {
            scene.dome(middle, top, wide / 3, roof);
        } else if (kind == 3) {
            scene.box(x + 5, top, wide / 2, 14, dark);
            scene.box(x + 4, top + 14, wide / 2 + 2, 2, t.light);
        } else if (kind == 4) {
            scene.box(middle - 6, top, 2, 6, dark);
            scene.box(middle + 4, top, 2, 6, dark);
            scene.box(middle - 8, top + 6, 16, 10, roof);
            scene.wedge(middle, top + 16, 18, 2, 6, t.otherDark);
        }
        // The wall ends exactly at top, where the ornaments above begin. It must come before the
        // ledge and the windows, which lie on it.
        wall(scene, wallTone, x, ground, wide, top - ground);
        if (!broken) scene.box(x - 1, top - 3, wide + 2, 3, lit(wallTone, 90));

        const int columnStep = kind % 2 ? 8 : 10, rowStep = kind % 3 ? 13 : 11;
        // A pane is 5 wide, and the gap after the last one doesn't count, hence columnStep - 5 in
        // the margin. For wide 44 and a step of 8 there are 36 / 8 = 4 panes and a margin of (44 -
        // 32 + 3) / 2 = 7, so they cover 7 to 35 and leave 8 on the right.
        const int panes = (wide - 8) / columnStep, margin = (wide - panes * columnStep + columnStep - 5) / 2;
        for (int y = top - 14; y > ground; y -= rowStep) {
            // Rows out of sight are skipped before any window is drawn. The luck below is keyed by
            // row, column and house, so skipping does not move the lit windows.
            if (!scene.sees(y, y + 8)) continue;
            for (int k = 0; k < panes; ++k) {
                const int at = x + margin + k * columnStep, luck = t.random(y * 40 + k + i * 7, 0, 99);
                // Of the hundred values, 0 to 15 light a window in a whole house, but just 12 to
                // 15 do so in a ruin.
                if (luck < 16 && !(broken && luck < 12)) {
                    scene.box(at, y, 5, 7, t.otherLight);
                } else {
                    scene.box(at, y, 5, 7, dark);
                    scene.row(at, y + 6, 5, mix(dark, t.dark, 120));
                }
            }
        }
        // Sixteen flat ovals, each a pixel lower and shifted sideways by up to 6, run together
        // into a ragged dark patch. It starts 60, 110 or 160 pixels below the top, depending on
        // kind, and goes over the windows.
        if (broken && kind < 3)
            for (int k = 0; k < 16; ++k)
                scene.oval(x + wide / 3 + t.random(i + k, -6, 6), top - 60 - kind * 50 - k, 7, 2, t.dark);
        x += wide + t.random(i + 400, 0, 4);
    }
}

// One entry of the table in townHouses(), from which townHouse() paints a single front.
struct House
{
    // The left edge, not the middle, and it may be negative for a house that the picture's edge
    // cuts.
    int x, width, height;
    // Raw colours. They go through t.far and a mix with the base colour before they are painted.
    std::uint32_t wall, trim, roof;
    int kind; // 0 flat roof with a rail, 1 gable, 2 steps
};

// Paints from the street upwards: wall, shop, windows, then the roof. The seed varies windows and
// flowers from house to house.
void townHouse(Scenery& scene, const Tones& t, const House& h, int y, int seed)
{
    const int top = y + h.height;
    // The 60 pixels leave room for what rises above the wall. The highest is the gable's chimney,
    // whose cap ends at top + 42, so a taller roof needs a larger margin.
    if (!scene.sees(y, top + 60)) return;
    // The look's own colour washes over all houses, so that a night street has no pink walls.
    const auto tone = [&](std::uint32_t c) { return mix(t.far(c, y), t.base, 70); };
    const Color front = tone(h.wall), dark = shaded(front, 45), bright = lit(front, 90);
    const Color trim = tone(h.trim), roof = tone(h.roof), glass = t.otherDark, shine = t.otherLight;
    wall(scene, front, h.x, y, h.width, h.height);

    // The shop on the street, under its striped awning.
    const int shop = 44;
    scene.box(h.x + 6, y, h.width - 12, shop - 8, t.other);
    scene.wedge(h.x + 6 + (h.width - 12) / 4, y + 8, 10, 10, shop - 18, shine, 8);
    scene.box(h.x + 6, y, h.width - 12, 7, trim);
    scene.box(h.x + h.width / 2 + 6, y, 16, shop - 8, shaded(trim, 60));
    scene.box(h.x + h.width / 2 + 8, y + 10, 12, shop - 20, shine);
    // The last stripe is cut at the wall's end. At width 84 it starts at 80 and is 4 wide instead
    // of 8. The darker row beneath is a pixel shorter on both sides of a full stripe, which gives
    // the awning a scalloped hem.
    for (int i = 0; i < h.width; i += 8) {
        const Color cloth = i / 8 % 2 ? trim : bright;
        scene.box(h.x + i, y + shop - 10, std::min(8, h.width - i), 12, cloth);
        scene.row(h.x + i + 1, y + shop - 11, std::min(6, h.width - i - 1), shaded(cloth, 60));
    }
    scene.row(h.x, y + shop + 2, h.width, lit(trim));

    // Windows with sills and, here and there, flowers.
    const int panes = (h.width - 10) / 20, margin = (h.width - panes * 20 + 8) / 2;
    // A floor is added while its window and frame fit under the top. A house of 150 gets floors at
    // 58, 92 and 126 above the street, as 126 + 22 is still below 150, while one of 128 gets two.
    for (int floor = y + shop + 14; floor + 22 < top; floor += 34)
        for (int i = 0; i < panes; ++i) {
            // The margin centres panes that are 12 wide and 20 apart. At width 84 there are three,
            // and it is (84 - 60 + 8) / 2 = 16, so they start at 16, 36 and 56 and leave 16 on the
            // right.
            const int x = h.x + margin + i * 20;
            // One of four values gives the pane the second colour. The key contains floor and thus
            // y, so moving the street changes which panes these are.
            window(scene, x, floor, 12, 20, scatter(seed, floor * 3 + i, 0, 3) ? glass : t.other, bright);
            scene.box(x - 2, floor - 4, 16, 3, trim);
            // One window in three or so gets flowers. They overlap the sill and the lower frame
            // and must therefore follow both. Every third sprig is pink, the others are green.
            if (scatter(seed, floor + i, 0, 2) == 0)
                for (int k = 0; k < 7; ++k)
                    scene.box(x - 1 + k * 2, floor - 1, 2, 3 + k % 2, tone(k % 3 ? 0x86b878 : 0xf29aa0));
        }

    // A gable needs neither ledge nor rail, so this kind returns early. The chimney is painted
    // over the finished roof.
    if (h.kind == 1) {
        gable(scene, roof, h.x + h.width / 2, top, h.width + 10, 40);
        scene.box(h.x + h.width - 26, top + 10, 10, 30, dark);
        scene.box(h.x + h.width - 28, top + 38, 14, 4, bright);
        return;
    }
    scene.box(h.x - 2, top, h.width + 4, 6, trim);
    scene.row(h.x - 2, top + 5, h.width + 4, lit(trim, 120));
    // The upper storey starts 8 from the left but ends 22 before the right edge, so the step is
    // visible mostly on the right.
    if (h.kind == 2) {
        scene.box(h.x + 8, top + 6, h.width - 30, 20, dark);
        scene.box(h.x + 6, top + 26, h.width - 26, 4, trim);
    }
    if (h.kind == 0) {
        for (int i = 4; i < h.width; i += 7) scene.box(h.x + i, top + 6, 1, 9, dark);
        scene.row(h.x, top + 15, h.width, dark);
    }
}

} // namespace

// Skylines run from side to side, which is why x is ignored and size means the width of one house.
void towers(Scenery& scene, const Tones& t, int, int y, int size) { skyline(scene, t, y, size, false); }
void ruins(Scenery& scene, const Tones& t, int, int y, int size) { skyline(scene, t, y, size, true); }

void townHouses(Scenery& scene, const Tones& t, int, int y, int)
{
    // Ordered from left to right with gaps of 4: the first ends at -14 + 84 = 70 and the next
    // begins at 74. The row reaches from -14 to 314, so a changed width means moving the houses
    // after it.
    constexpr House houses[] = {{-14, 84, 150, 0xf0a488, 0xd86a5c, 0xb05a66, 0},
                                {74, 66, 204, 0xf6dc9c, 0x6fb0a4, 0x946a9c, 1},
                                {144, 78, 128, 0xa9d4dc, 0xe8984c, 0x9a6c94, 2},
                                {226, 88, 178, 0xeab0c4, 0x7e80c8, 0x7e76b8, 1}};
    // The counter is raised before each call and serves as the seed, 1 to 4.
    for (int i = 0; const House& h : houses) townHouse(scene, t, h, y, ++i);
}

void cottage(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int wide = size, high = size * 2 / 3;
    wall(scene, t.base, x - wide / 2, y, wide, high);
    // The chimney comes before the roof, which hides its foot. At size 60 it spans y + 40 to y +
    // 70 and the gable y + 38 to y + 68, so it rises 2 above the ridge.
    scene.box(x + wide / 4, y + high, wide / 8, size / 2, t.dark);
    gable(scene, t.other, x, y + high - 2, wide + size / 4, size / 2);
    scene.box(x - wide / 3, y, wide / 4, high * 2 / 3, t.otherDark);
    scene.box(x - wide / 3 + wide / 5, y + high / 3, 2, 2, t.light);
    window(scene, x + wide / 8, y + high / 3, wide / 4, high / 3, t.far(0xffe7a0, y), t.dark);
}

// Stacks five storeys from the ground up, carrying the current height and width along. At size 80
// each adds 20 of wall and 10 of roof, so the spire starts at y + 150.
void pagoda(Scenery& scene, const Tones& t, int x, int y, int size)
{
    int wide = size, at = y;
    for (int i = 0; i < 5; ++i) {
        const int high = size / 4;
        wall(scene, t.base, x - wide / 3, at, wide * 2 / 3, high);
        for (int k = -1; k <= 1; ++k)
            window(scene, x + k * wide / 5 - wide / 20, at + high / 5, wide / 10, high / 2,
                   t.far(0xffe3a0, at), t.dark);
        at += high;
        // Set 2 lower than the wall's top so that no gap shows. The next storey is painted later
        // and covers whatever of this roof reaches into it.
        curvedRoof(scene, t, x, at - 2, wide, size / 7);
        at += size / 8;
        // Each storey is five sixths as wide as the one below. From 60 this gives 50, 41, 34 and
        // 28.
        wide = wide * 5 / 6;
    }
    scene.box(x - 1, at, 3, size / 4, t.otherDark);
    scene.disc(x, at + size / 8, 4, t.otherLight);
}

void tiledHouse(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int high = size / 3;
    scene.box(x - size / 2 - 4, y, size + 8, size / 14 + 2, t.far(0xc9c2c8, y));
    wall(scene, t.base, x - size * 2 / 5, y + size / 14, size * 4 / 5, high);
    // Five posts bound four bays. At size 90 they stand 15 apart, and the lines below are 8 long
    // and start 4 after a post's middle, which keeps them between the posts.
    for (int i = -2; i <= 2; ++i) scene.box(x + i * size / 6 - 2, y + size / 14, 4, high, t.far(0xb4745c, y));
    for (int i = -2; i < 2; ++i)
        for (int k = 3; k < high - 4; k += 5)
            scene.row(x + i * size / 6 + 4, y + size / 14 + k, size / 6 - 7, t.dark);
    curvedRoof(scene, t, x, y + size / 14 + high, size * 6 / 5, size / 4);
}

// Painted from back to front: three rear turrets, the long wall that hides their feet, the two
// corner turrets, and the gate last.
void castle(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const auto turret = [&](int at, int wide, int high) {
        wall(scene, t.base, at - wide / 2, y, wide, high);
        scene.box(at - wide / 2 - 2, y + high, wide + 4, 4, t.light);
        gable(scene, t.other, at, y + high + 4, wide + 6, wide * 3 / 2);
        scene.box(at, y + high + wide * 3 / 2 + 4, 1, 12, t.otherDark);
        scene.wedge(at + 5, y + high + wide * 3 / 2 + 9, 10, 10, 6, t.otherLight);
        // Windows go down from one turret width below the top, 1.5 widths apart. A turret 20 wide
        // and 108 high has them at 88, 58 and 28. The step must not be 0, so wide has to be at
        // least 1, which the narrowest turret, size / 7, reaches at size 7.
        for (int k = high - wide; k > wide / 2; k -= wide * 3 / 2) {
            scene.box(at - wide / 8, y + k, wide / 4, wide / 3, t.dark);
            scene.dome(at, y + k + wide / 3, wide / 8, t.dark);
        }
    };
    turret(x - size / 5, size / 6, size * 9 / 10);
    turret(x + size / 4, size / 7, size * 4 / 5);
    turret(x + size / 24, size / 4, size * 11 / 10);
    wall(scene, mix(t.base, t.light, 90), x - size / 2, y, size, size * 2 / 5);
    // Battlements 8 wide at every 14, which leaves gaps of 6.
    for (int i = -size / 2; i < size / 2; i += 14) scene.box(x + i, y + size * 2 / 5, 8, 6, t.light);
    turret(x - size / 2, size / 6, size * 3 / 5);
    turret(x + size / 2, size / 6, size / 2);
    scene.box(x - size / 12, y, size / 6, size / 6, t.otherDark);
    scene.dome(x, y + size / 6, size / 12, t.otherDark);
}

void chapel(Scenery& scene, const Tones& t, int x, int y, int size)
{
    wall(scene, t.base, x - size / 2, y, size, size / 2);
    gable(scene, t.other, x, y + size / 2, size + 10, size / 2);
    // The bell tower follows the nave and overlaps its left end.
    wall(scene, t.light, x - size / 2 - size / 8, y, size / 3, size);
    gable(scene, t.other, x - size / 2 + size / 24, y + size, size / 3 + 8, size / 2);
    // The tower's middle is its left edge plus half its width: -size / 2 - size / 8 + size / 6
    // comes to -size / 2 + size / 24. The roof, the cross and the round window use the same value
    // and must move together.
    const int cross = y + size * 3 / 2, cx = x - size / 2 + size / 24;
    scene.box(cx - 1, cross, 3, 14, t.otherLight);
    scene.box(cx - 4, cross + 8, 9, 3, t.otherLight);
    const Color glow = t.far(0xffe08a, y);
    scene.disc(cx, y + size * 3 / 4, size / 12, glow);
    for (int i = 0; i < 3; ++i) {
        const int at = x - size / 12 + i * size / 5;
        scene.box(at, y + size / 7, size / 12, size / 5, glow);
        scene.dome(at + size / 24, y + size / 7 + size / 5, size / 24, glow);
    }
}

// Each row is painted dark across its full width and then light from the left, five eighths of the
// way. The two sides thus meet at x + half / 4, right of the middle. Two rows in every ten form a
// joint.
void pyramid(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < size; ++i) {
        const int half = (size - i) * 5 / 6;
        scene.row(x - half, y + i, half * 2, t.dark);
        scene.row(x - half, y + i, half * 5 / 4, i % 10 < 2 ? mix(t.base, t.dark, 60) : t.base);
        if (i % 10 < 2) scene.row(x + half / 4, y + i, half * 3 / 4, mix(t.dark, t.base, 60));
        scene.row(x - half, y + i, 3, t.light);
    }
}

void temple(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Six steps of size / 9 each. At size 72 they are 8 high, and half shrinks from 54 to 24 by 6
    // a step.
    for (int step = 0; step < 6; ++step) {
        const int half = size * (9 - step) / 12, at = y + step * size / 9;
        wall(scene, t.base, x - half, at, half * 2, size / 9);
        scene.row(x - half, at + size / 9 - 1, half * 2, t.light);
        for (int i = -half + 8; i < half; i += 16) scene.box(x + i, at, 1, size / 9 - 2, t.dark);
    }
    // Six ninths of size are two thirds, so the shrine stands on the last step. Changing the
    // number of steps means changing this and the stairs too.
    const int top = y + size * 2 / 3;
    scene.wedge(x, y, size / 3, size / 5, size * 2 / 3, t.light);
    for (int i = 0; i < size * 2 / 3; i += 5) scene.row(x - size / 7, y + i, size * 2 / 7, t.dark);
    wall(scene, t.base, x - size / 4, top, size / 2, size / 5);
    scene.box(x - size / 14, top, size / 7, size / 7, t.dark);
    scene.box(x - size / 3, top + size / 5, size * 2 / 3, size / 14, t.light);
    // Comes last so that the spots lie on the stones.
    for (int i = 0; i < 7; ++i)
        scene.disc(x + t.random(i, -size * 2 / 3, size * 2 / 3), y + t.random(i + 9, 4, size / 2), 5,
                   t.other);
}

void tent(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int high = size / 2;
    // The extra pixel of width closes the gaps that the division by 8 can leave between stripes.
    for (int i = 0; i < 8; ++i)
        scene.box(x - size / 2 + i * size / 8, y, size / 8 + 1, high, i % 2 ? t.base : t.other);
    for (int i = 0; i < size / 2; ++i) {
        // The roof overhangs the wall by about 9 at its lower edge and shrinks evenly to the tip.
        // At size 80 half is 49 at the bottom and 25 halfway up. Each row is again cut into eight
        // stripes, brighter in the left half.
        const int half = (size / 2 + 8) * (size / 2 - i) / (size / 2) + 1;
        for (int k = 0; k < 8; ++k)
            scene.row(x - half + k * half / 4, y + high + i, half / 4 + 1,
                      k % 2 ? (k < 4 ? t.light : t.base) : (k < 4 ? t.otherLight : t.other));
    }
    // The discs sit on the stripes' borders and cover the seam between wall and roof.
    for (int i = 0; i < 9; ++i)
        scene.disc(x - size / 2 + i * size / 8, y + high, size / 18, i % 2 ? t.other : t.base);
    scene.wedge(x, y, size / 4, 4, high - 4, t.dark);
    flag(scene, t, x, y + size - 4, size / 5);
}

void wheel(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // The rim stays 20 above the ground because the cabins hang 13 below their point on it, which
    // leaves 7 under the lowest.
    const int r = size / 2, middle = y + r + 20;
    scene.line(x, middle, x - r * 2 / 3, y, t.dark, 5);
    scene.line(x, middle, x + r * 2 / 3, y, t.dark, 5);
    scene.ring(x, middle, r, 4, t.base);
    scene.ring(x, middle, r * 3 / 4, 2, t.base);
    constexpr std::uint32_t cabins[] = {0xf28a8a, 0xf6c765, 0x86cfae, 0x86b4ea, 0xc09ae6};
    for (int i = 0; i < 10; ++i) {
        // A tenth of a full turn is 0.6283. The added 0.2 keeps the cabins from lining up with the
        // axes.
        const float turn = static_cast<float>(i) * 0.6283f + 0.2f;
        const int px = x + static_cast<int>(std::cos(turn) * static_cast<float>(r));
        const int py = middle + static_cast<int>(std::sin(turn) * static_cast<float>(r));
        scene.line(x, middle, px, py, t.base, 2);
        // Five colours for ten cabins give opposite ones the same colour.
        const Color cabin = t.far(cabins[i % 5], y);
        scene.dome(px, py - 5, 9, 7, shaded(cabin, 50));
        scene.box(px - 9, py - 13, 18, 8, cabin);
        scene.box(px - 9, py - 13, 3, 8, lit(cabin));
    }
    scene.disc(x, middle, 9, t.other);
    scene.disc(x - 1, middle + 1, 5, t.otherLight);
}

void coaster(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Gives the height of the rail at any x, shared by posts, rail and cars so that they agree.
    // The two waves have weights 0.7 and 0.3, which add up to 1, so the rail stays between y and y
    // + size.
    const auto track = [&](int x) {
        const float place = static_cast<float>(x) * 0.027f;
        return y + size / 2 +
               static_cast<int>((std::sin(place) * 0.7f + std::sin(place * 1.9f + 1) * 0.3f) *
                                static_cast<float>(size) / 2);
    };
    for (int x = 0; x < scene.width(); x += 15) {
        scene.box(x, y, 2, track(x) - y, t.other);
        // Each strut rises 16 on its way to the next post, so the last one starts more than 16
        // below the rail at this post.
        for (int i = y + 16; i < track(x) - 16; i += 22) scene.line(x, i, x + 15, i + 16, t.other);
    }
    for (int x = 0; x < scene.width(); ++x) {
        scene.column(x, track(x), 5, t.base);
        scene.column(x, track(x) + 3, 2, t.light);
    }
    for (int i = 0; i < 4; ++i) {
        const int x = 60 + i * 17;
        // The height is taken near the middle of the car, which is 14 wide, and the whole car
        // stays level at it.
        scene.box(x, track(x + 6) + 5, 14, 9, t.far(i ? 0xf6c765 : 0xf28a8a, y));
        scene.disc(x + 7, track(x + 6) + 17, 3, t.far(0xffd9b8, y));
    }
}

void latticeTower(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // Half the tower's width, falling with the square of the height. At size 100 it is 23 at the
    // foot, 8 halfway up and 3 at the tip. The product grows with the cube of size, so int
    // suffices up to a size of about 2200.
    const auto half = [&](int i) { return size / 5 * (size - i) * (size - i) / (size * size) + 3; };
    for (int i = 0; i < size; ++i) {
        const int wide = half(i), beam = std::max(2, wide / 4);
        scene.row(x - wide, y + i, beam, t.light);
        scene.row(x + wide - beam, y + i, beam, t.dark);
        // Struts cross between the legs, closer together towards the top.
        const int reach = std::max(6, wide), place = i % reach * wide * 2 / reach;
        // Leaves the feet open below the first platform. Above it, place runs from one leg to the
        // other within reach rows and starts again: with wide 20 it moves 2 pixels a row for 20
        // rows.
        if (i > size / 8) {
            scene.row(x - wide + place, y + i, 2, t.base);
            scene.row(x + wide - place - 2, y + i, 2, t.base);
        }
    }
    for (int at : {size / 8, size / 3, size * 3 / 5}) {
        const int wide = half(at) + 4;
        scene.box(x - wide, y + at, wide * 2, size / 40 + 3, t.base);
        scene.row(x - wide, y + at + size / 40 + 2, wide * 2, t.light);
    }
    scene.box(x - 1, y + size, 3, size / 10, t.base);
}

void factory(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < 2; ++i) {
        const int at = x - size / 4 + i * size / 3;
        wall(scene, t.other, at, y, size / 8, size);
        for (int k = 0; k < 3; ++k) scene.box(at, y + size - 8 - k * 16, size / 8, 5, t.otherLight);
        // Each puff is higher, further right, larger and closer to the sky's colour than the last,
        // up to 214 in the mix.
        for (int k = 0; k < 5; ++k)
            scene.disc(at + 8 + k * 7, y + size + 8 + k * 12, 7 + k * 3, mix(t.light, t.sky, 110 + k * 26));
    }
    // Follows the chimneys and hides their feet.
    wall(scene, t.base, x - size / 2, y, size, size / 2);
    for (int i = 0; i < 4; ++i)
        scene.wedge(x - size / 2 + i * size / 4 + size / 8, y + size / 2, size / 4, 3, size / 7, t.dark,
                    -size / 9);
    for (int i = 0; i < 4; ++i)
        window(scene, x - size / 2 + 8 + i * size / 4, y + size / 5, size / 7, size / 6, t.far(0xffe7a0, y),
               t.dark);
}

// Here size is half the width of the main wing, which reaches from x - size to x + size.
void school(Scenery& scene, const Tones& t, int x, int y, int size)
{
    wall(scene, t.base, x - size, y, size * 2, size);
    scene.box(x - size - 3, y + size, size * 2 + 6, 6, t.other);
    for (int floor = 0; floor < 3; ++floor)
        for (int i = 0; i < 8; ++i) {
            // These two columns would lie behind the middle block, which covers x - size / 4 to x
            // + size / 4.
            if (i == 3 || i == 4) continue;
            window(scene, x - size + 8 + i * size / 4, y + size / 10 + floor * size * 3 / 10, size / 7,
                   size / 6, t.otherLight, t.light);
        }
    wall(scene, t.light, x - size / 4, y, size / 2, size * 5 / 4);
    gable(scene, t.other, x, y + size * 5 / 4, size / 2 + 12, size / 4);
    clock(scene, t, x, y + size, size / 4);
    scene.box(x - size / 9, y, size * 2 / 9, size / 4, t.otherDark);
    for (int i = 0; i < 2; ++i)
        window(scene, x - size / 6 + i * size / 5, y + size * 2 / 5, size / 8, size / 5, t.otherLight,
               t.dark);
}

void dome(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int r = size / 2;
    scene.dome(x, y, r, r, clear(t.light, 150));
    scene.dome(x, y, r - 3, r - 3, clear(t.base, 190));
    for (int i = -2; i <= 2; ++i) {
        // Outer buildings are lower so that they stay under the curve. With r = 48 the middle one
        // is 32 to 42 high and the outermost 8 to 18.
        const int high = r - std::abs(i) * r / 4 - t.random(i + 9, r / 8, r / 3), wide = r / 5;
        scene.box(x + i * r / 3 - wide / 2, y, wide, high, i % 2 ? t.other : t.otherDark);
        for (int k = 5; k < high - 3; k += 6)
            scene.box(x + i * r / 3 - wide / 4, y + k, wide / 2, 2, t.otherLight);
    }
    scene.oval(x - r / 2, y + r / 2, r / 10, r / 5, t.light);
    scene.box(x - r - 4, y, r * 2 + 8, 6, t.dark);
    scene.row(x - r - 4, y + 5, r * 2 + 8, t.light);
}

void ship(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.wedge(x, y, size, size * 3 / 2, size / 3, t.base);
    scene.wedge(x, y + size / 3 - 5, size * 3 / 2, size * 3 / 2 + 4, 5, t.other);
    for (int i = -2; i <= 2; ++i) scene.box(x + i * size / 5 - 2, y + size / 7, 6, 6, t.dark);
    for (int mast = -1; mast <= 1; ++mast) {
        // The middle mast is a quarter taller than the other two, and its sails grow with it.
        const int at = x + mast * size / 2, high = size * (mast ? 4 : 5) / 4;
        scene.box(at - 1, y + size / 3, 3, high, t.dark);
        for (int k = 0; k < 2; ++k) {
            const int wide = size * (5 - k) / 12, low = y + size / 2 + k * high * 2 / 5, sail = high / 3;
            for (int i = 0; i < sail; ++i) {
                // Bulges the sail sideways, by nothing at its foot and most in the middle. For 20
                // rows that is 10 * 10 * 7 / 201 = 3. The added 1 keeps the divisor from being 0
                // when a sail has a single row.
                const int bow = i * (sail - i) * 7 / (sail * sail / 2 + 1);
                scene.row(at - wide / 2 + bow, low + i, wide, t.otherLight);
                scene.row(at + wide / 5 + bow, low + i, wide * 3 / 10, mix(t.otherLight, t.dark, 60));
            }
        }
        flag(scene, t, at, y + size / 3 + high, size / 8);
    }
}

void lighthouse(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < size; ++i) {
        // The shaft loses about an eighth of size on the way up. At size 96 it narrows from 32 to
        // 21.
        const int wide = size / 3 - i * size / 8 / size;
        // Five equal bands, of which the second and fourth take the other colour.
        const bool red = i * 5 / size % 2;
        scene.row(x - wide / 2, y + i, wide, red ? t.other : t.base);
        scene.row(x + wide / 5, y + i, wide * 3 / 10, red ? t.otherDark : t.dark);
    }
    scene.box(x - size / 6, y + size, size / 3, 4, t.dark);
    scene.box(x - size / 10, y + size + 4, size / 5, size / 8, t.far(0xffeaa0, y));
    scene.dome(x, y + size + 4 + size / 8, size / 8, t.other);
}

void igloo(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.dome(x, y, size / 2, t.dark);
    scene.dome(x - 2, y, size / 2 - 3, t.base);
    for (int i = 8; i < size / 2; i += 9) {
        scene.row(x - size / 2 + i / 3, y + i, size - i * 2 / 3, t.dark);
        // The courses are 9 apart, so i is even and odd in turn, and the upright joints shift by
        // 7, half their distance.
        for (int k = -size / 3 + i % 2 * 7; k < size / 3; k += 14) scene.column(x + k, y + i - 8, 8, t.dark);
    }
    // The entrance goes over the joints, which would otherwise run across it.
    scene.dome(x + size / 4, y, size / 5, t.light);
    scene.dome(x + size / 4, y, size / 7, t.other);
}

} // namespace shape
}
