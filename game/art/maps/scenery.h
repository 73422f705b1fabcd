#pragma once
#include "engine/image.h"

#include <algorithm>
#include <cstdint>
#include <initializer_list>
#include <span>
#include <string_view>

namespace art {
// Colours between two others; 0 gives the first, 256 the second.
constexpr Color mix(Color a, Color b, int share)
{
    const auto between = [share](int from, int to) {
        return static_cast<std::uint8_t>(from + (to - from) * share / 256);
    };
    return {between(a.r, b.r), between(a.g, b.g), between(a.b, b.b), between(a.a, b.a)};
}

// Light turns towards yellow and shadow towards violet, so that three tones of one material stay lively.
constexpr Color lit(Color c, int share = 72) { return mix(c, rgb(0xfff6d0), share); }
constexpr Color shaded(Color c, int share = 72) { return mix(c, rgb(0x3a2458), share); }

constexpr Color clear(Color c, int alpha) { return {c.r, c.g, c.b, static_cast<std::uint8_t>(alpha)}; }

// Numbers that look random but are the same each time, so that neighbouring tiles agree on what lies between
// them.
constexpr std::uint32_t scatter(std::uint32_t a, std::uint32_t b = 0)
{
    std::uint32_t h = a * 0x9e3779b1u ^ (b + 0x7f4a7c15u) * 0x85ebca6bu;
    h ^= h >> 15;
    h *= 0x2c1b3c6du;
    h ^= h >> 12;
    h *= 0x297a2d39u;
    return h ^ h >> 15;
}
constexpr int scatter(int seed, int place, int from, int to)
{
    return from +
           static_cast<int>(scatter(static_cast<std::uint32_t>(seed), static_cast<std::uint32_t>(place)) %
                            static_cast<std::uint32_t>(std::max(to - from + 1, 1)));
}

// A picture seen through a window: everything is painted at its height above the ground, and only what falls
// into the picture appears. Two windows above each other therefore show one drawing without a seam.
class Scenery
{
public:
    Scenery(Image& picture, int bottom) : image(picture), low(bottom), high(bottom + picture.height()) {}

    int bottom() const { return low; }
    int top() const { return high; }
    int width() const { return image.width(); }
    bool sees(int from, int to) const { return to > low && from < high; }

    void dot(int x, int y, Color c)
    {
        if (x < 0 || x >= image.width() || y < low || y >= high) return;
        Color& under = line(y)[x];
        under = c.a == 255 ? c : mix(under, Color{c.r, c.g, c.b, 255}, c.a + 1);
    }
    void row(int x, int y, int width, Color c)
    {
        if (y < low || y >= high) return;
        const int from = std::max(x, 0), to = std::min(x + width, image.width());
        Color* pixels = line(y);
        if (c.a == 255)
            for (int i = from; i < to; ++i) pixels[i] = c;
        else
            for (int i = from; i < to; ++i) pixels[i] = mix(pixels[i], Color{c.r, c.g, c.b, 255}, c.a + 1);
    }
    void column(int x, int y, int height, Color c) { box(x, y, 1, height, c); }
    // A whole row at once; the pattern repeats.
    void wholeRow(int y, std::span<const Color> pattern)
    {
        Color* pixels = line(y);
        for (std::size_t i = 0, k = 0; i < static_cast<std::size_t>(image.width());
             ++i, k = (k + 1) % pattern.size())
            pixels[i] = pattern[k];
    }
    // A rectangle that stands on y.
    void box(int x, int y, int width, int height, Color c)
    {
        for (int i = std::max(y, low), end = std::min(y + height, high); i < end; ++i) row(x, i, width, c);
    }
    // The upper half of a disc, standing on y.
    void dome(int x, int y, int radius, Color c) { dome(x, y, radius, radius, c); }
    void dome(int x, int y, int radiusX, int radiusY, Color c);
    void disc(int x, int y, int radius, Color c) { oval(x, y, radius, radius, c); }
    void oval(int x, int y, int radiusX, int radiusY, Color c);
    void ring(int x, int y, int radius, int thickness, Color c);
    // A shape that stands on y and narrows (or widens) evenly from one width to another; `lean` moves its top
    // sideways.
    void wedge(int x, int y, int widthBelow, int widthAbove, int height, Color c, int lean = 0);
    void line(int x1, int y1, int x2, int y2, Color c, int thickness = 1);
    // Hand-set rows from the top; each sign is looked up in the colours, a blank stays clear. The place is
    // the middle of the lowest row.
    struct Ink
    {
        char sign;
        Color color;
    };
    void stamp(int x, int y, std::initializer_list<std::string_view> rows, std::initializer_list<Ink> inks,
               bool mirrored = false);

private:
    Color* line(int y) { return image.data() + static_cast<std::ptrdiff_t>(high - 1 - y) * image.width(); }

    Image& image;
    int low, high;
};

// A wall with light on its left edge and shadow on its right.
void wall(Scenery& scene, Color c, int x, int y, int width, int height);
}
