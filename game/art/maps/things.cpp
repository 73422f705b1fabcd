#include "game/art/maps/things.h"

#include <cmath>

namespace thing {

void cloud(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const Color white = air.far(rgb(0xffffff), y, 70), shade = air.far(rgb(0xdfe9f7), y, 140);
    const int size = scatter(seed, 1, 12, 22);
    struct Puff
    {
        int x, radius;
    };
    const Puff puffs[] = {{0, size},
                          {-size, size * 2 / 3},
                          {size + 2, size * 3 / 4},
                          {-size * 9 / 5, size * 2 / 5},
                          {size * 2, size * 2 / 5}};
    for (const Puff& puff : puffs) scene.dome(x + puff.x, y, puff.radius, shade);
    scene.box(x - size * 2, y - 2, size * 4 + 4, 2, shade);
    for (const Puff& puff : puffs) scene.dome(x + puff.x - 1, y + 3, puff.radius - 2, puff.radius - 3, white);
}

void wisp(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const Color white = air.far(rgb(0xffffff), y, 170);
    for (int i = 0; i < 4; ++i)
        scene.box(x + scatter(seed, i, -50, 0), y + i * 5, scatter(seed, i + 9, 30, 90), 2, white);
}

void cloudBank(Scenery& scene, const Air& air, int, int y, int seed)
{
    for (int layer = 2; layer >= 0; --layer) {
        const Color tone = air.far(rgb(0xffffff), y, 90 + layer * 45);
        const int base = y + layer * 16 - 16;
        for (int i = -1, at = -10; at < scene.width() + 20; ++i) {
            const int radius = scatter(seed + layer, i, 12, 26);
            scene.dome(at, base, radius, radius * 3 / 4, tone);
            at += radius + 4;
        }
        // Below, the bank thins out in rows.
        for (int i = 1; i < 26; ++i)
            if (i < 8 || i % 3 == 0 || (i < 16 && i % 2)) scene.row(0, base - i, scene.width(), tone);
    }
}

void birds(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const Color dark = air.far(rgb(0x4b4a6e), y, 90);
    for (int i = 0; i < 4; ++i)
        scene.stamp(x + i * 13 - 20, y + scatter(seed, i, -7, 7), {"x.....x", ".xx.xx.", "...x..."},
                    {{'x', dark}});
}

void balloon(Scenery& scene, const Air& air, int x, int y, int seed)
{
    constexpr std::uint32_t silks[] = {0xf08a7c, 0xf2c164, 0x8fc7a5, 0xb79ae0};
    const Color silk = air.far(rgb(silks[seed % 4]), y, 70), stripe = air.far(rgb(0xfff3dc), y, 70);
    const Color dark = air.far(shaded(rgb(silks[seed % 4])), y, 80), basket = air.far(rgb(0x9a6b4a), y, 60);
    scene.wedge(x, y - 12, 8, 26, 12, dark);
    scene.disc(x, y + 10, 17, silk);
    scene.oval(x + 9, y + 10, 6, 15, dark);
    scene.oval(x - 1, y + 10, 6, 17, stripe);
    scene.wedge(x - 1, y - 10, 4, 11, 10, stripe);
    scene.line(x - 4, y - 19, x - 4, y - 12, basket);
    scene.line(x + 4, y - 19, x + 4, y - 12, basket);
    scene.box(x - 5, y - 25, 11, 7, basket);
    scene.row(x - 5, y - 19, 11, lit(basket));
}

void airship(Scenery& scene, const Air& air, int x, int y, int)
{
    const Color hull = air.far(rgb(0xf4d9b0), y, 80), dark = air.far(rgb(0xc99a80), y, 80);
    const Color band = air.far(rgb(0xe2705c), y, 80);
    scene.wedge(x + 33, y - 13, 14, 14, 27, dark);
    scene.oval(x, y, 38, 13, dark);
    scene.oval(x - 1, y + 2, 36, 10, hull);
    scene.box(x - 34, y - 1, 68, 3, band);
    scene.box(x - 12, y - 18, 22, 6, dark);
    for (int i = 0; i < 4; ++i) scene.box(x - 9 + i * 5, y - 16, 3, 2, hull);
}

void plane(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const Color white = air.far(rgb(0xffffff), y, 40), grey = air.far(rgb(0xa9b3d0), y, 40);
    const Color red = air.far(rgb(0xe8705c), y, 60);
    scene.stamp(x, y,
                {"...............rr", "..............rrr", ".............rrrr", "..wwwwwwwwwwwwwww",
                 ".wwgwgwgwgwwwwww.", "wwwwwwwwwwwwww...", ".gggggwwwwwgg....", "......wwww.......",
                 "........www......"},
                {{'w', white}, {'g', grey}, {'r', red}}, seed % 2 == 0);
    const int tail = seed % 2 ? 1 : -1;
    for (int i = 0; i < 9; ++i)
        scene.box(x + tail * (12 + i * 8) - 3, y + 4, 7 - i / 2, 1, clear(white, 170 - i * 16));
}

void stars(Scenery& scene, const Air& air, int, int y, int seed)
{
    for (int i = 0; i < 9; ++i) {
        const int x = scatter(seed, i, 4, 296), at = y + scatter(seed, i + 40, -26, 26),
                  kind = scatter(seed, i + 80, 0, 5);
        const Color star = air.far(rgb(kind % 2 ? 0xfff3c4 : 0xcfe4ff), at, kind == 0 ? 20 : 110);
        scene.dot(x, at, star);
        if (kind > 0) continue;
        const Color glow = air.far(star, at, 130);
        scene.dot(x - 1, at, glow), scene.dot(x + 1, at, glow), scene.dot(x, at - 1, glow),
            scene.dot(x, at + 1, glow);
    }
}

void comet(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const Color head = air.far(rgb(0xfff6d8), y, 20);
    const int way = seed % 2 ? 1 : -1;
    for (int i = 0; i < 34; ++i) scene.box(x + way * i, y + i / 2, 1, 1 + (i < 14), clear(head, 200 - i * 6));
    scene.disc(x, y, 2, head);
}

void satellite(Scenery& scene, const Air& air, int x, int y, int)
{
    const Color body = air.far(rgb(0xe8e2f2), y, 60), panel = air.far(rgb(0x6d9be0), y, 80);
    const Color dark = air.far(rgb(0x8a84b0), y, 80);
    scene.stamp(x, y,
                {"......d......", "ppppp.b.ppppp", "pdpdp.bbpdpdp", "pppppbbbbpppp", "pdpdp.bdpdpdp",
                 "ppppp.d.ppppp", ".....ddd....."},
                {{'b', body}, {'p', panel}, {'d', dark}});
}

void moon(Scenery& scene, const Air& air, int x, int y, int)
{
    const Color light = air.far(rgb(0xfff1cf), y, 40), dark = air.far(rgb(0xd9c4b8), y, 60);
    scene.disc(x, y, 52, air.far(light, y, 225));
    scene.disc(x, y, 44, air.far(light, y, 200));
    scene.disc(x, y, 36, dark);
    scene.disc(x - 3, y + 3, 32, light);
    for (int i = 0; i < 6; ++i) {
        const int r = scatter(5, i, 2, 6), cx = x + scatter(6, i, -20, 18), cy = y + scatter(7, i, -20, 20);
        scene.disc(cx, cy, r, dark);
        scene.disc(cx + 1, cy - 1, r - 1, mix(light, dark, 150));
    }
}

void planet(Scenery& scene, const Air& air, int x, int y, int seed)
{
    constexpr std::uint32_t kinds[] = {0x6fb8c9, 0xe08f7a, 0x9a86d8, 0xd9b26a};
    const Color base = air.far(rgb(kinds[seed % 4]), y, 70), dark = air.far(shaded(base, 110), y, 40);
    const Color light = lit(base, 90);
    const int r = 34;
    scene.disc(x, y, r + 8, air.far(base, y, 220));
    scene.disc(x, y, r, dark);
    scene.disc(x - 4, y + 4, r - 5, base);
    for (int i = 0; i < 4; ++i) {
        const int at = y - 16 + i * 12, half = 12 + scatter(seed, i, 0, 8);
        scene.box(x - 6 - half + scatter(seed, i + 5, 0, 6), at, half * 2 - 8, 3,
                  i % 2 ? light : mix(base, dark, 110));
    }
}

void ringedPlanet(Scenery& scene, const Air& air, int x, int y, int)
{
    const Color base = air.far(rgb(0xeac083), y, 50), dark = air.far(rgb(0xa9749a), y, 50);
    const Color ring = air.far(rgb(0xf6e3c0), y, 60), gap = air.far(rgb(0xb98fae), y, 70);
    const auto half = [&](bool front) {
        for (int i = -58; i <= 58; ++i) {
            const int bow = 14 - i * i * 14 / (58 * 58), tilt = i / 4;
            for (int k = 0; k < 5; ++k)
                scene.dot(x + i, y + tilt + (front ? -bow + k : bow - k), k == 2 ? gap : ring);
        }
    };
    half(false);
    scene.disc(x, y, 29, dark);
    scene.disc(x - 3, y + 3, 25, base);
    scene.box(x - 22, y + 6, 36, 3, lit(base, 100));
    scene.box(x - 25, y - 6, 42, 4, mix(base, dark, 90));
    half(true);
}

void galaxy(Scenery& scene, const Air& air, int x, int y, int)
{
    for (int i = 0; i < 420; ++i) {
        const float way = static_cast<float>(i) / 420, turn = way * 7 + (i % 2 ? 3.1416f : 0);
        const float far = 4 + way * 62;
        const int px = x + static_cast<int>(std::cos(turn) * far) + scatter(3, i, -4, 4);
        const int py = y + static_cast<int>(std::sin(turn) * far * 0.5f) + scatter(4, i, -3, 3);
        scene.box(px, py, 2, 1,
                  air.far(rgb(i % 3 ? 0xcaa6f0 : 0xffe3ee), y, 60 + static_cast<int>(way * 130)));
    }
    scene.oval(x, y, 12, 6, air.far(rgb(0xf0cfe8), y, 90));
    scene.oval(x, y, 7, 4, air.far(rgb(0xfff6e8), y, 20));
}

void nebula(Scenery& scene, const Air& air, int x, int y, int seed)
{
    const std::uint32_t colors[] = {0xc56ab8, 0x5f86e0, 0x58b8b0};
    for (int i = 0; i < 9; ++i)
        scene.oval(x + scatter(seed, i, -50, 50), y + scatter(seed, i + 20, -22, 22),
                   scatter(seed, i + 40, 20, 44), scatter(seed, i + 60, 8, 16),
                   clear(air.far(rgb(colors[i % 3]), y, 120), 60));
}

} // namespace thing

void towers(Scenery& scene, const Air& air, const TownLook& look, int ground, int lowest, int highest,
            int width, int haze, int seed)
{
    if (!scene.sees(ground, highest + 40)) return;
    for (int i = 0, x = scatter(seed, 999, -width, 0); x < scene.width(); ++i) {
        const int wide = scatter(seed, i, width * 3 / 4, width * 5 / 4),
                  top = scatter(seed, i + 100, lowest, highest);
        const int kind = scatter(seed, i + 200, 0, 5);
        const Color own = rgb(look.walls[scatter(seed, i + 300, 0, 3)]);
        const auto tone = [&](Color c, int y) { return air.far(c, y, haze); };

        // What stands on the roof, behind the wall's upper edge.
        const int middle = x + wide / 2;
        if (kind == 0) {
            scene.box(middle, top, 2, 30, tone(shaded(own), top));
            scene.box(middle - 3, top + 14, 8, 2, tone(shaded(own), top));
        }
        if (kind == 1) scene.wedge(middle, top, wide - 6, 4, 20, tone(rgb(look.roof), top));
        if (kind == 2) scene.dome(middle, top, wide / 3, tone(rgb(look.roof), top));
        if (kind == 3) {
            scene.box(x + 5, top, wide / 2, 14, tone(shaded(own, 40), top));
            scene.box(x + 5, top + 14, wide / 2 + 1, 2, tone(lit(own), top));
        }
        if (kind == 4) {
            scene.box(middle - 6, top, 2, 6, tone(shaded(own), top));
            scene.box(middle + 4, top, 2, 6, tone(shaded(own), top));
            scene.box(middle - 8, top + 6, 16, 10, tone(rgb(look.roof), top));
            scene.wedge(middle, top + 16, 18, 2, 6, tone(shaded(rgb(look.roof)), top));
        }

        for (int y = std::max(ground, scene.bottom()); y < std::min(top, scene.top()); ++y) {
            const Color wall = tone(own, y);
            scene.row(x, y, wide, wall);
            scene.row(x, y, 2, mix(wall, rgb(0xfff6d0), 60));
            scene.row(x + wide - 4, y, 4, mix(wall, rgb(0x4a3a78), 50));
        }
        scene.box(x - 1, top - 3, wide + 2, 3, tone(lit(own, 110), top));

        const int columnStep = kind % 2 ? 8 : 10, rowStep = kind % 3 ? 13 : 11;
        const int panes = (wide - 8) / columnStep, margin = (wide - panes * columnStep + columnStep - 5) / 2;
        for (int y = top - 14; y > ground; y -= rowStep) {
            if (!scene.sees(y, y + 8)) continue;
            const Color dark = tone(rgb(look.window), y), bright = tone(rgb(look.litWindow), y);
            for (int k = 0; k < panes; ++k) {
                const bool shines = scatter(seed + i, y * 40 + k, 0, 99) < look.lit;
                const int at = x + margin + k * columnStep;
                scene.box(at, y, 5, 7, shines ? bright : dark);
                if (!shines) scene.row(at, y + 6, 5, mix(dark, rgb(0x3a2458), 40));
            }
        }
        x += wide + scatter(seed, i + 400, 0, 5);
    }
}
