/*
 * Describes backdrops as data. Each view function returns a Landscape: sky colours, a list of
 * ground rows and sometimes strewn specks. A row gives a painter, its x, y and size, and two
 * colours, which reach the painter as t.base and t.other. Rows are painted in list order, so later
 * ones cover earlier ones and moving a row changes the picture. Heights count up from the lower
 * edge. The painters defined here keep no state and vary their shapes through t.random, with keys
 * made from loop counters.
 */
#include "game/episodes/star_war/places.h"

namespace star_war::views {
namespace {
using namespace art::shape;
using art::Scenery;
using art::Tones;

// Painters that span the picture use this width without asking the scene, so a wider scene would
// stay bare on the right.
constexpr int fullWidth = 320;

// A skyline that is low enough to leave room for the sky; the size is the width of a house.
void roofs(Scenery& scene, const Tones& t, int, int y, int size)
{
    // The first house is cut in half by the left edge. Size 26 puts houses at -13, 13 and on to
    // 299, thirteen in all. Counting from size gives rows of different sizes different keys.
    for (int x = -size / 2, house = size; x < fullWidth; x += size, ++house) {
        const int height = t.random(house, size, size * 3);
        scene.box(x, y, size - 1, height, house % 2 ? t.base : t.dark);
        // The chimney ends within its house: for size 18 at 9 + 6 = 15 of 17 at the furthest. The
        // 50 keeps its key apart from that of the height.
        scene.box(x + t.random(house + 50, 0, size / 2), y + height, size / 3, size / 4, t.dark);
        // The limits keep the windows off the walls and the roof edge: a house of size 18 has
        // columns at 2, 7 and 12, one of size 11 only at 2. Each window has its own draw to decide
        // whether it is lit.
        for (int up = 5; up < height - 4; up += 7)
            for (int along = 2; along < size - 4; along += 5)
                if (t.random(house * 977 + up * 31 + along, 0, 3) == 0)
                    scene.box(x + along, y + up, 2, 3, t.other);
    }
}

// Darkens all that is painted so far; the size is how much, of 255.
void nightfall(Scenery& scene, const Tones& t, int, int, int size)
{
    // x and y go unused, as the veil covers the scene up to its top. Rows listed after this one
    // keep their full colour.
    scene.box(0, 0, fullWidth, scene.top(), art::clear(t.base, size));
}

// Light that falls on the ground.
void pool(Scenery& scene, const Tones& t, int x, int y, int size)
{
    // The three see-through ovals overlap in the middle, where the light is strongest. Size 96
    // gives 96 by 34, 72 by 26 and 48 by 17.
    for (int ring = 4; ring >= 2; --ring)
        scene.oval(x, y, size * ring / 4, size * ring / 11, art::clear(t.base, 26));
}

// Trodden ground with a frayed edge.
void clearing(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int up = -size / 2; up < size / 2; up += 2) {
        // The cubic term keeps the middle broad and closes the ends: for size 96 it takes 12 at up
        // = 24, leaving 84, and all 96 at up = -48. The random part frays the edge.
        const int half = size - 4 * up * up * std::abs(up) * 2 / (size * size) + t.random(up + size, -4, 4);
        scene.box(x - half, y + up, 2 * half, 2, t.base);
    }
    for (int i = 0; i < size / 2; ++i)
        scene.oval(x + t.random(i, -size, size) * 3 / 4, y + t.random(i + 300, -size, size) * 3 / 8,
                   t.random(i + 600, 1, 3), 1, i % 3 ? t.other : t.light);
}

// From y down to the lower edge, larger as they come nearer.
void cobbles(Scenery& scene, const Tones& t, int, int y, int)
{
    scene.box(0, 0, fullWidth, y, art::mix(t.base, t.dark, 170));
    // Every third row is a pixel taller than the one before. From y = 33, three rows of 5 and
    // three of 6 end exactly at 0; from other heights the last row may run past the edge.
    for (int top = y, row = 0; top > 0; ++row) {
        const int high = 5 + row / 3, wide = 2 * high + 3;
        top -= high;
        // -row % 2 is 0 or -1, so odd rows start half a stone to the left, at -6 for a width of
        // 13, which staggers the joints.
        for (int x = -row % 2 * wide / 2; x < fullWidth; x += wide) {
            const Color stone = art::mix(t.base, t.other, t.random(row * 400 + x + wide, 0, 3) * 60);
            // A wider and a taller box overlap so that the four corner pixels stay free and the
            // stone looks rounded.
            scene.box(x, top + 1, wide - 1, high - 3, stone);
            scene.box(x + 1, top, wide - 3, high - 1, stone);
            scene.row(x + 1, top + high - 2, wide - 4, art::lit(stone, 22));
        }
    }
}

// Grass and small blossoms, from y down to the lower edge.
void tufts(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Here size is a count, not a length. The 900 lies above the counts in use, so the draws
    // across and up share no key.
    for (int i = 0; i < size; ++i) {
        const int x = t.random(i, 0, fullWidth), foot = t.random(i + 900, 0, y);
        for (const int lean : {-2, 0, 2})
            scene.line(x + lean / 2, foot, x + lean, foot + 4 - std::abs(lean) / 2, i % 2 ? t.base : t.dark);
        if (i % 5 == 0) scene.box(x - 1, foot + 4, 2, 2, t.other);
    }
}

// Paints from back to front: shadow, ropes, outline, cloth, shaded side, entrance, flag. Smaller
// layers lie on larger ones, so the order matters.
void ridgeTent(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int high = size * 3 / 4;
    scene.oval(x, y, size * 2 / 3, 3, art::clear(t.dark, 140));
    for (const int side : {-1, 1}) scene.line(x, y + high, x + side * size * 3 / 4, y - 2, t.otherDark);
    scene.wedge(x, y, size + 4, 4, high + 1, art::shaded(t.dark));
    scene.wedge(x, y + 1, size, 2, high - 1, t.base);
    // The last argument shifts the top of the wedge: centred size / 4 to the right and leaning
    // back as far, it meets the ridge and shades only the right half.
    scene.wedge(x + size / 4, y + 1, size / 2, 1, high - 1, t.dark, -size / 4);
    scene.row(x - size / 2 + 3, y + 5, size - 6, t.other);
    scene.wedge(x, y + 1, size / 2, 2, high * 2 / 3, t.light);
    scene.wedge(x, y + 1, size / 3, 1, high * 2 / 3, t.otherDark);
    scene.wedge(x, y + 1, size / 5, 1, high / 2, t.otherLight);
    scene.column(x, y + high, 11, t.otherDark);
    // The pennant narrows to a point: over nine columns the height shrinks from 6 to 1 while the
    // foot climbs from 5 to 7.
    for (int i = 0; i < 9; ++i) scene.column(x + 1 + i, y + high + 5 + i / 3, 6 - i * 2 / 3, t.other);
}

// A slack wire with bulbs, which begins at x.
void garland(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int along = 0; along <= size; ++along) {
        // The sag is 0 at both ends and size / 6 in the middle, 23 for a wire of 140, so garlands
        // set end to end at one height join. size must not be 0, as it divides.
        const int height = y - along * (size - along) * 2 / (3 * size);
        scene.dot(x + along, height, t.dark);
        // Bulbs hang at 6, 19, 32 and so on, which makes 11 on a wire of 140.
        if (along % 13 != 6) continue;
        scene.disc(x + along, height - 4, 5, art::clear(t.other, 44));
        scene.box(x + along - 1, height - 6, 3, 5, t.other);
        scene.box(x + along - 1, height - 2, 3, 2, t.base);
    }
}

void tyres(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int i = 0; i < 3; ++i) {
        const int middle = x + t.random(i, -2, 2), height = y + 3 + i * size / 2;
        scene.oval(middle, height, size, size / 2, t.dark);
        scene.oval(middle, height + 2, size - 1, size / 2 - 1, t.base);
        scene.oval(middle, height + 2, size / 2, size / 5, art::shaded(t.dark));
    }
}

// Sheets, wheels, pipes and the bulbs that the dealer has hoarded.
void scrapHeap(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.dome(x, y, size, size * 3 / 4, t.dark);
    for (int i = 0, count = size * 3 / 2; i < count; ++i) {
        // Parts go from the top of the heap to its foot, so nearer ones cover those behind. reach
        // shrinks with height: for size 30 the first part sits at 19 with a reach of 1, the last
        // at 0 with 25. At a size as small as 12 it would start at -1 and turn the bounds of the
        // draw round.
        const int up = (count - 1 - i) * size * 2 / 3 / count, reach = size - 5 - up * up * 2 / size;
        const int px = x + t.random(i, -reach, reach), py = y + up, part = t.random(i + 200, 3, 4 + size / 7);
        const Color paint = i % 3 == 0 ? t.other : i % 3 == 1 ? t.base : t.otherDark;
        // Tested first, so part 44 is a bulb although 4 divides it too.
        if (i % 11 == 0) {
            scene.disc(px, py + 4, 2, t.far(0xffe8a0, py));
            scene.box(px - 1, py, 3, 2, t.light);
        } else if (i % 4 == 0) {
            scene.ring(px, py + part / 2, part / 2 + 2, 2, art::shaded(t.dark));
        } else if (i % 4 == 1) {
            scene.line(px - part, py, px + part, py + t.random(i, 0, part), t.light, 2);
        } else {
            art::wall(scene, paint, px - part, py, 2 * part, part);
            scene.row(px - part, py + part, 2 * part, art::lit(paint, 50));
        }
    }
}

// Nuts, nails and puddles of oil, from y down to the lower edge.
void litter(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int i = 0; i < size; ++i) {
        const int x = t.random(i, 0, fullWidth), foot = t.random(i + 900, 0, y);
        // Tested first, so piece 7 is a puddle although it is odd. Of 130 pieces, 19 are puddles.
        if (i % 7 == 0)
            scene.oval(x, foot, t.random(i + 50, 7, 15), 3, t.other);
        else if (i % 2)
            scene.ring(x, foot, 2, 1, t.base);
        else
            scene.line(x, foot, x + 5, foot + t.random(i + 50, -2, 2), t.dark);
    }
}

void hollow(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.oval(x, y - 2, size + 3, size / 3 + 2, art::mix(t.base, t.dark, 130));
    scene.oval(x, y, size + 2, size / 3 + 2, t.light);
    scene.oval(x, y, size, size / 3, t.dark);
    // size / 3 - 2 is 0 at size 7 and -1 at size 5; the max keeps a floor in such small hollows.
    scene.oval(x + 1, y - 2, size - 3, std::max(size / 3 - 2, 1), t.other);
}

// From y down to the lower edge.
void hollows(Scenery& scene, const Tones& t, int, int y, int size)
{
    // Farther hollows come first, so nearer ones cover them. Steps of 11, for size 22, give 30
    // hollows from 322 down. size must be at least 2, or foot stands still and the loop never
    // ends. The factor 113 scatters them across: 0, 113, 226, then 19 after the wrap, each plus a
    // random shift.
    for (int i = 0, foot = y; foot > 0; ++i, foot -= size / 2)
        hollow(scene, t, (i * 113 + t.random(i, 0, 40)) % fullWidth, foot, t.random(i + 40, size / 3, size));
}

void crystals(Scenery& scene, const Tones& t, int x, int y, int size)
{
    scene.oval(x, y, size * 2 / 3, size / 6, art::clear(t.other, 70));
    // The middle crystal comes last and stands in front. For size 30 it is 30 high and the others
    // 18, with feet 8 to the side and tops 8 further out.
    for (const int side : {-1, 1, 0}) {
        const int high = side == 0 ? size : size * 3 / 5, wide = size / 4 + 1, foot = x + side * wide;
        scene.wedge(foot, y, wide, wide + 2, high, t.dark, side * wide);
        scene.wedge(foot - 1, y, wide / 2, wide / 2 + 1, high, t.base, side * wide);
        scene.wedge(foot + side * wide, y + high, wide + 2, 1, wide, t.light, side);
    }
}

// A piece of land that floats: flat on top, with a root of rock.
void isle(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int deep = size / 2;
    // The teeth of rock overlap, being 26 wide at the top and 11 apart. They shorten towards the
    // rim: for size 104, from about 78 to about 33.
    for (int along = 10 - size, i = 0; along <= size - 10; along += 11, ++i) {
        const int root = deep + 26 - along * along * (deep + 4) / (size * size) + t.random(i, -5, 7);
        scene.wedge(x + along, y - root, 3, 26, root, i % 2 ? t.otherDark : t.other);
    }
    // The ovals have to follow the teeth to cover their upper ends. Each lies higher than the
    // last, so the lower ones show as a rim.
    scene.oval(x, y - 7, size, deep, t.other);
    scene.oval(x, y - 3, size + 1, deep, t.dark);
    scene.oval(x, y, size + 1, deep, t.light);
    scene.oval(x, y + 1, size, deep - 1, t.base);
    for (int i = 0; i < size; ++i)
        scene.row(x + t.random(i + 100, -size, size) * 2 / 3, y + t.random(i + 400, -deep, deep) * 2 / 3,
                  t.random(i, 2, 5), art::mix(t.base, i % 2 ? t.light : t.dark, 130));
}

// clang-format off

// On a hill above the town, whose lights come back as the war goes on.
art::Landscape campAtNight(std::uint32_t windows)
{
    // windows colours only the front row of roofs and the bulbs of the garland. The larger, paler
    // roofs are listed first and stand behind.
    return {.sky = {0xb868a8, 0xb868a8, 0xa05ca8, 0x4c3c90, 0x28205c, 0x181440},
            .ground = {{wisp, 70, 410, 30, 0x6858a8, 0x8870b8, 90}, {wisp, 240, 336, 26, 0x8860b0, 0xb880c0, 80},
                       {roofs, 0, 248, 26, 0x584890, 0x8870b0, 90}, {roofs, 0, 244, 18, 0x383068, windows, 20},
                       {bush, 0, 246, 13, 0x305868, 0x68a0a0, 20, 24}, {meadow, 0, 248, 0, 0x3c6c70, 0xd8e8a0, 0},
                       {tufts, 0, 238, 170, 0x508884, 0xf8e0a0, 0}, {clearing, 158, 192, 96, 0x7c6c84, 0x645870, 0},
                       {garland, 88, 288, 140, 0x484068, windows, 0}, {ridgeTent, 88, 238, 62, 0x5068c0, 0xffd870, 0},
                       {ridgeTent, 228, 240, 58, 0xc05888, 0xffd870, 0}, {pool, 154, 200, 104, 0xffe090, 0xffe090, 0}},
            .strewn = {{stars, 0.6f, 1, 14, 14, 0xfff3c4, 0xcfe4ff, 90}}};
}
}

art::Landscape campDark() { return campAtNight(0x685c98); }
art::Landscape campNight() { return campAtNight(0xffe090); }

art::Landscape campDawn()
{
    // The houses, tents, garland and ground keep the places and sizes they have in campAtNight, so
    // a change there has to be made here too.
    return {.sky = {0xffe0a0, 0xffe0a0, 0xffc898, 0xd888b0, 0x7868b8, 0x484898},
            .ground = {{sun, 170, 296, 22, 0xfff4c0, 0xffffff, 0}, {cloud, 70, 410, 22, 0xd898c0, 0xffd8c8, 60},
                       {birds, 236, 336, 16, 0x604878, 0x604878, 30}, {roofs, 0, 248, 26, 0xb888a8, 0xffe0b0, 90},
                       {roofs, 0, 244, 18, 0x806898, 0xfff0a0, 20}, {bush, 0, 246, 13, 0x588868, 0xf8c0c0, 20, 24},
                       {meadow, 0, 248, 0, 0x78a870, 0xfff0a0, 0}, {tufts, 0, 238, 170, 0x90c078, 0xfff0f0, 0},
                       {clearing, 158, 192, 96, 0xd0a890, 0xb08c80, 0}, {garland, 88, 288, 140, 0x685078, 0xfff0a0, 0},
                       {ridgeTent, 88, 238, 62, 0x6888e0, 0xffd870, 0}, {ridgeTent, 228, 240, 58, 0xe87098, 0xffd870, 0}}};
}

// Town, junkyard and forest lie under the stages that are fought there; the last one is the moon.
art::Landscape route()
{
    // Isles come from the top of the map down, each followed by what stands on it. A lower isle
    // can then cover the roots of the one above, and nothing vanishes under its own ground.
    return {.sky = {0x8858a8, 0x584090, 0x382c78, 0x201c58, 0x141038},
            .ground = {{cloudBank, 0, 44, 26, 0x9870b8, 0xc898d0, 70}, {wisp, 50, 300, 26, 0x6858a8, 0x8870b8, 60},
                       {cloud, 268, 178, 22, 0x8060b0, 0xb088c8, 60}, {moon, 76, 372, 32, 0xe8e0ff, 0xffffff, 0},

                       {isle, 204, 352, 92, 0x3c7c70, 0x584868, 0},
                       {fir, 156, 390, 34, 0x285c60, 0x58a090, 10}, {fir, 218, 392, 40, 0x306c68, 0x68b098, 10},
                       {fir, 244, 384, 46, 0x285c60, 0x58a090, 10}, {fir, 272, 360, 48, 0x306c68, 0x68b098, 10},
                       {pool, 178, 342, 44, 0xfff0a0, 0xfff0a0, 0}, {fir, 140, 338, 34, 0x285c60, 0x58a090, 10},
                       {fir, 196, 340, 30, 0x306c68, 0x68b098, 10}, {garland, 140, 358, 56, 0x203848, 0xffe890, 0},
                       {mushroom, 168, 324, 13, 0x9880e8, 0xe8f8ff, 0}, {bush, 200, 316, 9, 0x306c68, 0xf8e0a0, 0},

                       {isle, 140, 228, 112, 0x9c7868, 0x604858, 0},
                       {scrapHeap, 82, 250, 26, 0x887890, 0xb86850, 10}, {scrapHeap, 216, 230, 24, 0x887890, 0x589090, 10},
                       {scrapHeap, 156, 206, 30, 0x887890, 0xb86850, 0}, {car, 208, 200, 26, 0xc86058, 0xa8c8d8, 0},
                       {tyres, 50, 220, 7, 0x504860, 0x504860, 0}, {tyres, 118, 186, 7, 0x504860, 0x504860, 0},

                       {isle, 176, 110, 104, 0x7870a0, 0x504070, 0},
                       {cottage, 136, 134, 24, 0xc8a8b8, 0xb05878, 10}, {cottage, 168, 140, 28, 0xa8b0d8, 0x5868b0, 10},
                       {cottage, 204, 136, 26, 0xe0c8a8, 0x589898, 10}, {cottage, 238, 128, 24, 0xc8a8d0, 0x8858a8, 10},
                       {pool, 202, 100, 34, 0xffe090, 0xffe090, 0}, {bush, 128, 88, 9, 0x407870, 0xf8e0a0, 0},
                       {bush, 262, 112, 8, 0x407870, 0xf8e0a0, 0}, {car, 196, 70, 24, 0xe0b058, 0xa8c8d8, 0}},
            .strewn = {{stars, 0.2f, 1, 10, 12, 0xfff3c4, 0xcfe4ff, 0}}};
}

art::Landscape city()
{
    // nightfall follows the houses directly, so the street, lamps and garlands after it are not
    // dimmed.
    return {.sky = {0x483880, 0x483880, 0x483880, 0x483880, 0x403078, 0x201c58},
            .ground = {{townHouses, 0, 338, 0, 0xffffff, 0xffffff, 30}, {nightfall, 0, 0, 125, 0x301870, 0x301870, 0},
                       {garland, 30, 424, 130, 0x302850, 0xffe890, 0},
                       {garland, 160, 424, 130, 0x302850, 0xffb8d0, 0}, {paving, 0, 340, 0, 0x7870a0, 0x504878, 0},
                       {cobbles, 0, 326, 0, 0x605890, 0x7c6898, 0}, {lamp, 66, 322, 70, 0x383058, 0xffe890, 0},
                       {car, 96, 304, 44, 0xe0b058, 0xa8c8d8, 0}, {bush, 268, 322, 13, 0x407870, 0xf8c0d0, 0},
                       {lamp, 262, 250, 76, 0x383058, 0xffe890, 0}, {pool, 258, 250, 44, 0xffe090, 0xffe090, 0},
                       {crate, 56, 252, 20, 0xb08460, 0xffffff, 0}, {crate, 74, 246, 14, 0xc89868, 0xffffff, 0},
                       {pool, 186, 312, 80, 0xd8c8ff, 0xd8c8ff, 0}, {pool, 146, 210, 96, 0xffe090, 0xffe090, 0}}};
}

art::Landscape junkyard()
{
    // The heap listed before the fence stands behind it. The last pool has the same place and size
    // in city and beyond, so the lit spot stays put between those stages.
    return {.sky = {0xe09060, 0xe09060, 0xe09060, 0xe09060, 0x905078, 0x382850},
            .ground = {{crescent, 80, 430, 18, 0xfff1cf, 0xffffff, 10}, {factory, 220, 350, 70, 0x684860, 0xa87068, 80},
                       {scrapHeap, 20, 340, 50, 0x786078, 0x986058, 90, 84}, {fence, 0, 338, 16, 0x786068, 0xffffff, 30, 90},
                       {sand, 0, 342, 0, 0x987868, 0x685058, 0}, {litter, 0, 330, 130, 0xb8a8a0, 0x786068, 0},
                       {scrapHeap, 52, 318, 46, 0x887890, 0xb86850, 20}, {scrapHeap, 290, 322, 40, 0x887890, 0x589090, 20},
                       {car, 78, 300, 40, 0xb86058, 0xa8c8d8, 10}, {tyres, 262, 256, 12, 0x585068, 0x585068, 0},
                       {crate, 238, 250, 18, 0xb08460, 0xffffff, 10}, {pool, 146, 210, 96, 0xffe090, 0xffe090, 0}}};
}

art::Landscape forest()
{
    // The garlands run from 52 to 172 and on to 296, and the two large firs stand at 52 and 296.
    // Listed later, the firs cover the ends of the wire; move them together.
    return {.sky = {0x58a8a0, 0x58a8a0, 0x58a8a0, 0x58a8a0, 0x306080, 0x182848},
            .ground = {{moon, 120, 430, 20, 0xe8fff0, 0xffffff, 10}, {fir, 10, 338, 80, 0x306878, 0x58a0a0, 90, 38},
                       {bush, 0, 340, 14, 0x306868, 0x90e8c8, 40, 30}, {meadow, 0, 342, 0, 0x407870, 0x90e8c8, 0},
                       {tufts, 0, 332, 240, 0x58988c, 0xc8f8e0, 0}, {clearing, 190, 304, 70, 0x60887c, 0x4c7470, 0},
                       {clearing, 146, 216, 96, 0x60887c, 0x4c7470, 0}, {garland, 52, 404, 120, 0x203848, 0xffe890, 0},
                       {garland, 172, 404, 124, 0x203848, 0xffc8a0, 0}, {fir, 52, 312, 110, 0x285c60, 0x58a090, 10},
                       {fir, 296, 316, 104, 0x285c60, 0x58a090, 10}, {pool, 186, 310, 84, 0xfff0a0, 0xfff0a0, 0},
                       {mushroom, 262, 254, 24, 0x9880e8, 0xe8f8ff, 0}, {mushroom, 246, 250, 13, 0xe880b8, 0xe8f8ff, 0}},
            .strewn = {{flakes, 0.5f, 1, 30, 30, 0xe8f8a8, 0xa8f8e0, 0}}};
}

art::Landscape space()
{
    return {.sky = {0x483888, 0x483888, 0x483888, 0x483888, 0x201850, 0x100c30},
            .ground = {{planet, 85, 415, 26, 0x58a8e8, 0x78d098, 0}, {comet, 250, 440, 22, 0xfff3c4, 0xcfe4ff, 20},
                       {peaks, 0, 338, 34, 0x787098, 0xd8d0f0, 60}, {sand, 0, 342, 0, 0x8880b0, 0x686090, 0},
                       {hollows, 0, 322, 22, 0x8880b0, 0x787098, 0}, {crystals, 62, 316, 30, 0x98d8f0, 0xc8f0ff, 10},
                       {crystals, 264, 256, 24, 0xe8a0e0, 0xffd0f8, 0}, {crystals, 70, 100, 34, 0xe8a0e0, 0xffd0f8, 0},
                       {crystals, 246, 130, 28, 0x98d8f0, 0xc8f0ff, 0}},
            .strewn = {{stars, 0.7f, 1, 14, 14, 0xfff3c4, 0xcfe4ff, 0}}};
}

art::Landscape beyond()
{
    return {.sky = {0xa83870, 0xa83870, 0xa83870, 0x882868, 0x381848, 0x100820},
            .ground = {{galaxy, 80, 420, 44, 0xf0a0d0, 0xffe3ee, 20}, {pillars, 0, 338, 60, 0x401c50, 0x602860, 60},
                       {checker, 0, 342, 0, 0x503068, 0x382050, 0}, {crystals, 64, 312, 38, 0xe060a8, 0xff90c8, 10},
                       {crystals, 264, 252, 26, 0xe060a8, 0xff90c8, 0}, {pool, 146, 210, 96, 0xffe090, 0xffe090, 0}},
            .strewn = {{stars, 0.7f, 1, 14, 14, 0xffd0a0, 0xffb0d0, 0}}};
}

art::Landscape nightView()
{
    return {.sky = {0xe888a8, 0xb868a8, 0x584090, 0x201c58},
            .ground = {{roofs, 0, 34, 16, 0x685098, 0x9878b8, 90}, {roofs, 0, 32, 11, 0x403870, 0xf8d890, 20},
                       {cobbles, 0, 33, 0, 0x686098, 0x8470a0, 0}, {pool, 56, 16, 50, 0xffe090, 0xffe090, 0}},
            .strewn = {{stars, 0.6f, 1, 8, 10, 0xfff3c4, 0xcfe4ff, 30}}};
}

// After a battle: the town feasts, or waits for the next day.
art::Landscape feastView()
{
    // The fireworks precede the roofs and so burst behind them. Both garlands meet at 101, 142,
    // where neither sags, and read as one wire.
    return {.sky = {0xffc890, 0xf088a8, 0x9858b8, 0x483890},
            .ground = {{firework, 30, 112, 20, 0xffe060, 0xffffff, 0}, {firework, 104, 120, 15, 0x80e8f8, 0xffffff, 0},
                       {firework, 184, 118, 17, 0xff98c8, 0xffffff, 0},
                       {roofs, 0, 44, 20, 0x9868b0, 0xffd8a0, 70}, {roofs, 0, 40, 14, 0x604890, 0xffe890, 10},
                       {cobbles, 0, 41, 0, 0xc898b0, 0xe0b0b0, 0}, {pool, 58, 22, 54, 0xffe090, 0xffe090, 0},
                       {garland, -10, 142, 111, 0x403860, 0xfff0a0, 0}, {garland, 101, 142, 111, 0x403860, 0xfff0a0, 0}},
            .strewn = {{stars, 0.6f, 1, 8, 10, 0xfff3c4, 0xcfe4ff, 30}}};
}

art::Landscape dawnView()
{
    // Roofs, cobbles and pool lie exactly as in feastView, so both show the same square.
    return {.sky = {0xffd8a0, 0xe8a0b0, 0x8080c8, 0x405098},
            .ground = {{crescent, 176, 122, 11, 0xfff1cf, 0xffffff, 10}, {cloud, 30, 118, 14, 0xc8b8e0, 0xffffff, 60},
                       {roofs, 0, 44, 20, 0x8078b0, 0xc0a8c8, 80}, {roofs, 0, 40, 14, 0x505088, 0xf8d890, 20},
                       {cobbles, 0, 41, 0, 0x8888b8, 0xa098c0, 0}, {lamp, 14, 30, 70, 0x403860, 0xffe890, 0},
                       {pool, 58, 22, 54, 0xffe090, 0xffe090, 0}},
            .strewn = {{stars, 0.65f, 1, 8, 10, 0xfff3c4, 0xcfe4ff, 30}}};
}

// The town: in its glory, robbed, and on the morning after.
art::Landscape brightTown()
{
    return {.sky = {0xe8a078, 0x8858a8, 0x282068},
            .ground = {{townHouses, 0, 44, 0, 0xffffff, 0xffffff, 0}, {nightfall, 0, 0, 110, 0x382068, 0x382068, 0},
                       {cobbles, 0, 46, 0, 0x9880a0, 0xb890a0, 0},
                       {garland, -10, 150, 120, 0x403860, 0xfff0a0, 0}, {garland, 110, 150, 120, 0x403860, 0xfff0a0, 0},
                       {lamp, 24, 36, 76, 0x403860, 0xffe890, 0}, {pool, 110, 24, 100, 0xffe090, 0xffe090, 0}},
            .strewn = {{stars, 0.5f, 1, 8, 14, 0xfff3c4, 0xcfe4ff, 0}}};
}

art::Landscape darkTown()
{
    // Without garlands, pool or stars, the moon is left as the one bright thing.
    return {.sky = {0x382858, 0x281c48, 0x100c28},
            .ground = {{moon, 150, 165, 40, 0xd8c8f8, 0xffffff, 0}, {roofs, 0, 44, 34, 0x382c60, 0x484070, 40},
                       {roofs, 0, 44, 22, 0x201838, 0x383060, 0}, {lamp, 24, 36, 76, 0x181430, 0x504870, 0},
                       {cobbles, 0, 46, 0, 0x403860, 0x504068, 0}}};
}

art::Landscape morningTown()
{
    // Houses, cobbles and garlands lie as in brightTown, but without nightfall the fronts keep
    // their full colour.
    return {.sky = {0xffe8b0, 0xf8d0b8, 0x88b8f0},
            .ground = {{sun, 178, 186, 20, 0xfff4c0, 0xffffff, 0}, {townHouses, 0, 44, 0, 0xffffff, 0xffffff, 30},
                       {cobbles, 0, 46, 0, 0xd0b0b0, 0xe8c8b0, 0}, {garland, -10, 150, 120, 0x685078, 0xfff0a0, 0},
                       {garland, 110, 150, 120, 0x685078, 0xfff0a0, 0}}};
}

art::Landscape moonPlain()
{
    return {.sky = {0x483888, 0x201850, 0x100c30},
            .ground = {{planet, 50, 170, 22, 0x58a8e8, 0x78d098, 0}, {peaks, 0, 48, 30, 0x787098, 0xd8d0f0, 60},
                       {sand, 0, 52, 0, 0x8880b0, 0x686090, 0}, {hollows, 0, 38, 16, 0x8880b0, 0x787098, 0},
                       {crystals, 22, 40, 26, 0x98d8f0, 0xc8f0ff, 10}, {crystals, 200, 34, 22, 0xe8a0e0, 0xffd0f8, 0}},
            .strewn = {{stars, 0.4f, 1, 12, 14, 0xfff3c4, 0xcfe4ff, 0}}};
}
// clang-format on

}
