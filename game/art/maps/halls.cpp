#include "game/art/maps/halls.h"

#include <cmath>

namespace art::hall {
namespace {

constexpr std::uint32_t festive[] = {0xf05868, 0xffd050, 0x58c0f0, 0x78d070, 0xf890c8, 0xfff4e0};
constexpr int toVanishingPoint = 110; // from the far edge of a floor

// How far a string that is fastened every `span` pixels hangs down, from 0 to 1.
float sag(int x, int span)
{
    const float along = static_cast<float>((x % span + span) % span) * 2 / static_cast<float>(span) - 1;
    return 1 - along * along;
}

void coin(Scenery& scene, const Tones& t, int x, int y)
{
    scene.oval(x, y - 1, 4, 2, shaded(t.other, 60));
    scene.oval(x, y, 4, 2, t.base);
    scene.row(x - 2, y + 1, 3, lit(t.base, 190));
}

}

void glow(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int ring = 6; ring > 1; --ring) scene.disc(x, y, size * ring / 6, clear(t.base, 26));
}

void beam(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (const int width : {84, 52})
        scene.wedge(x, y, width, width / 8, scene.top() - y, clear(t.base, 26), size);
}

void niche(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const int straight = size * 3 / 2, heart = size * 3 / 4;
    const auto arch = [&](int half, Color c) {
        scene.box(x - half, y, 2 * half + 1, straight, c);
        scene.dome(x, y + straight, half, c);
    };
    arch(size + 11, shaded(t.other, 190));
    arch(size + 9, t.otherLight);
    arch(size + 7, t.other);
    arch(size + 2, shaded(t.other, 130));
    for (int stud = 0; stud <= 12; ++stud) {
        const double turn = stud * 3.1416 / 12;
        scene.disc(x + static_cast<int>(std::lround(std::cos(turn) * (size + 5))),
                   y + straight + static_cast<int>(std::lround(std::sin(turn) * (size + 5))), 2,
                   rgb(festive[stud % 2 * 2]));
    }
    // Rings of light, each dithered into the next.
    const Color rings[] = {lit(t.base, 170), lit(t.base, 110),   lit(t.base, 50),
                           t.base,           shaded(t.base, 60), shaded(t.base, 120)};
    for (int up = 0; up < straight + size; ++up) {
        const int above = std::max(up - straight, 0);
        const int half = static_cast<int>(std::sqrt(size * size - above * above));
        for (int side = -half; side <= half; ++side) {
            const int away = static_cast<int>(std::sqrt(side * side + (up - heart) * (up - heart)));
            scene.dot(x + side, y + up, rings[std::min((away + (side + up) % 2 * 2) * 7 / (2 * size), 5)]);
        }
    }
}

void column(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const Color line = shaded(t.base, 190);
    scene.box(x - 11, y, 23, size, line);
    scene.box(x - 10, y, 21, size, t.base);
    scene.box(x - 8, y, 5, size, t.light);
    scene.box(x + 5, y, 6, size, t.dark);
    for (const int flute : {-3, 2, 7}) scene.column(x + flute, y, size, clear(line, 70));
    const auto slab = [&](int at, int half, int height) {
        scene.box(x - half - 1, at - 1, 2 * half + 3, height + 2, line);
        scene.box(x - half, at, 2 * half + 1, height, t.other);
        scene.box(x + half - 5, at, 6, height, t.otherDark);
        scene.row(x - half, at + height - 1, 2 * half + 1, t.otherLight);
    };
    slab(y + 8, 12, 4);
    slab(y, 15, 7);
    slab(y + size - 12, 12, 4);
    slab(y + size - 7, 16, 7);
}

void tiles(Scenery& scene, const Tones& t, int, int y, int)
{
    for (int row = 0; row < y; ++row) {
        const int near = y - row + toVanishingPoint, dusk = (y - row) * 110 / y / 10 * 10;
        const Color colors[] = {shaded(t.base, dusk), shaded(t.other, dusk)};
        for (int x = 0; x < scene.width(); ++x)
            scene.dot(x, row, colors[(1900 / near + ((x - scene.width() / 2) * 6 + near * 40) / near) % 2]);
    }
    scene.box(0, y - 3, scene.width(), 3, shaded(t.base, 150));
    scene.box(0, y - 9, scene.width(), 6, clear(shaded(t.base, 200), 70));
}

void drapes(Scenery& scene, const Tones& t, int, int y, int size)
{
    for (int x = 0; x < scene.width(); ++x) {
        const float hang = sag(x - scene.width() / 2 + size / 2, size);
        const int hem = y - static_cast<int>(hang * 18);
        scene.column(x, hem - 10, 10, clear(shaded(t.base, 230), 90));
        scene.column(x, hem, scene.top() - hem, t.base);
        for (int fold = 1; fold < 9; ++fold) {
            const int at = y + fold * 10 - static_cast<int>(hang * static_cast<float>(19 - fold));
            scene.column(x, at, 3, t.dark);
            scene.dot(x, at + 3, lit(t.base, 50));
        }
        scene.column(x, hem - (x % 2 ? 5 : 2), 5, t.otherDark);
        scene.column(x, hem, 3, t.other);
    }
    for (int x = (scene.width() + size) / 2 % size; x < scene.width(); x += size) {
        scene.column(x, y - 18, 18, t.other);
        scene.wedge(x, y - 28, 7, 3, 10, t.other);
        scene.disc(x, y + 2, 5, t.otherDark);
        scene.disc(x, y + 3, 4, t.otherLight);
    }
}

void pennants(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const auto string = [&](int at) {
        return y - static_cast<int>(sag(at - x, size) * static_cast<float>(size) / 8);
    };
    for (int at = 0; at < scene.width(); ++at) scene.dot(at, string(at), t.base);
    for (int at = 4, flag = t.seed; at < scene.width(); at += 13, ++flag)
        for (int side = -5; side <= 5; ++side) {
            const int length = 13 - 2 * std::abs(side);
            const Color cloth = t.far(festive[flag % 6], y);
            scene.column(at + side, string(at + side) - length, length, side > 2 ? shaded(cloth, 50) : cloth);
        }
}

void crowd(Scenery& scene, const Tones& t, int, int y, int size)
{
    constexpr std::uint32_t skins[] = {0xffd8b0, 0xe8b080, 0xb87850},
                            hairs[] = {0x503028, 0x282038, 0xe0a840};
    for (int row = size - 1; row >= 0; --row) {
        const int seat = y + row * 15, dusk = 40 + row * 130 / size;
        const auto dim = [&](std::uint32_t c) { return mix(rgb(c), t.dark, dusk); };
        scene.box(0, seat, scene.width(), 15, t.dark);
        for (int x = row % 2 * 5; x < scene.width() + 4; x += 11) {
            const int who = row * 400 + x, at = seat + 3 + t.random(who, 0, 2);
            const Color shirt = dim(festive[t.random(who + 1, 0, 5)]),
                        skin = dim(skins[t.random(who + 2, 0, 2)]);
            scene.dome(x, at - 2, 4, 6, shirt);
            scene.disc(x, at + 7, 3, dim(hairs[t.random(who + 3, 0, 2)]));
            scene.box(x - 2, at + 4, 5, 4, skin);
            for (const int side : {-1, 1}) {
                scene.dot(x + side, at + 6, t.dark);
                if (t.random(who + 4, 0, 2) == 0) scene.column(x + side * 4, at + 3, 7, skin);
            }
        }
        scene.box(0, seat, scene.width(), 3, t.base);
    }
    scene.box(0, y - 16, scene.width(), 18, t.other);
    scene.box(0, y, scene.width(), 2, t.otherLight);
    for (int x = 0; x < scene.width(); x += 20) scene.wedge(x + 10, y - 12, 1, 15, 10, t.otherLight);
}

void carpet(Scenery& scene, const Tones& t, int x, int y, int size)
{
    for (int row = 0; row < y; ++row) {
        const int half = size * (y - row + 2 * toVanishingPoint) / (2 * toVanishingPoint), hem = half / 9;
        const int dusk = (y - row) * 90 / y / 10 * 10;
        scene.row(x - half - 1, row, 2 * half + 3, shaded(t.base, 190));
        scene.row(x - half, row, 2 * half + 1, shaded(t.base, dusk));
        for (const int at : {x - half + hem, x + half - 2 * hem + 1})
            scene.row(at, row, hem, shaded(t.other, dusk));
    }
}

void dais(Scenery& scene, const Tones& t, int x, int y, int size)
{
    constexpr int rise = 9;
    scene.oval(x, y - 3 * rise - 7, size + 30, (size + 30) / 5, clear(shaded(t.base, 250), 90));
    for (int step = 2; step >= 0; --step) {
        const int half = size + step * 12, deep = half / 5, top = y - step * (rise + 2);
        for (int down = rise + 1; down >= -1; --down)
            scene.oval(x, top - down, half + 1, deep, shaded(t.base, 200));
        for (int down = rise; down > 0; --down)
            scene.oval(x, top - down, half, deep, down <= 2 ? t.otherDark : t.dark);
        scene.oval(x, top, half, deep, t.other);
        scene.oval(x, top, half - 3, deep - 2, step == 0 ? t.light : t.base);
    }
}

void hoard(Scenery& scene, const Tones& t, int x, int y, int size)
{
    const auto heightAt = [&](int side) {
        return static_cast<int>((1 + std::cos(side * 3.1416 / (size + 8))) * size * 0.4);
    };
    const auto footAt = [&](int side) { return static_cast<int>(sag(side + size, 2 * size + 1) * 9); };
    for (int side = -size; side <= size; ++side) {
        const int foot = footAt(side), height = foot + heightAt(side);
        scene.column(x + side, y - foot - 2, height + 4, shaded(t.other, 170));
        scene.column(x + side, y - foot, height, t.other);
    }
    for (int up = size * 4 / 5; up > -8; up -= 3)
        for (int side = 3 - size + (up & 1) * 3; side < size; side += 7) {
            const int place = up * 300 + side + 3000, at = side + t.random(place, -2, 2);
            if (up > heightAt(at) || up < 2 - footAt(side)) continue;
            const int luck = t.random(place + 1, 0, 39);
            if (luck > 8 + at * 8 / size) coin(scene, t, x + at, y + up);
            if (luck != 0) continue;
            const Color jewel = rgb(festive[t.random(place + 2, 0, 1) * 2]);
            scene.wedge(x + at, y + up, 1, 9, 5, shaded(jewel, 50));
            scene.wedge(x + at, y + up + 5, 9, 5, 3, lit(jewel, 60));
        }
    for (int stray = 0; stray < 7; ++stray)
        coin(scene, t, x + t.random(stray, -size, size), y - t.random(stray + 9, 12, 26));
}

}
