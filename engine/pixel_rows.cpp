#include "engine/pixel_rows.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstring>
#include <numbers>

// The program picks the wider instructions when it starts on a processor that has them.
#if defined(__x86_64__) && !defined(__SANITIZE_ADDRESS__)
#define WIDE [[gnu::target_clones("avx512f", "avx2", "default")]]
#else
#define WIDE
#endif

static_assert(std::endian::native == std::endian::little);

namespace {
constexpr Pixel pair = 0x00ff00ff; // two channels are worked on with one multiplication

constexpr int inBatches(int count) { return (count + pixelBatch - 1) & -pixelBatch; }

// The square that a pixel lies in, counted from an edge between two.
[[gnu::always_inline]] inline int squareOf(int pixel, float perPixel)
{
    constexpr int far = 4096; // a cast rounds down only above 0
    return static_cast<int>((static_cast<float>(pixel) + 0.51f) * perPixel + far) - far;
}

// By 256ths.
[[gnu::always_inline]] inline Pixel dimmed(Pixel pixel, Pixel part)
{
    return ((pixel & pair) * part >> 8 & pair) | ((pixel >> 8 & pair) * part & ~pair);
}

[[gnu::always_inline]] inline Pixel between(Pixel from, Pixel to, Pixel part)
{
    const Pixel low = (from & pair) * (256 - part) + (to & pair) * part;
    const Pixel high = (from >> 8 & pair) * (256 - part) + (to >> 8 & pair) * part;
    return (low >> 8 & pair) | (high & ~pair);
}

// Gives each pixel its new value, in whole batches: what is left over would go one by one, and take as long
// as all before it. So the last batch overlaps its neighbour, and is worked out while that is still as it
// was.
[[gnu::always_inline]] inline void changeRow(Pixel* row, int count, auto changed)
{
    const int lastFrom = count - pixelBatch;
    if (lastFrom < 0) {
        for (int i = 0; i < count; ++i) row[i] = changed(i);
        return;
    }
    Pixel last[pixelBatch];
#pragma GCC unroll 1 // unrolled first, it wouldn't become one batch
    for (int i = 0; i < pixelBatch; ++i) last[i] = changed(lastFrom + i);
    for (int i = 0; i < inBatches(lastFrom); ++i) row[i] = changed(i);
    std::memcpy(row + lastFrom, last, sizeof last);
}

// In 256ths. A batch runs on past the end of its way, where the steps of a shrunken picture overflow an int.
[[gnu::always_inline]] inline Pixel fractionAfter(int start, int step, int steps)
{
    return (static_cast<Pixel>(start) + static_cast<Pixel>(steps) * static_cast<Pixel>(step)) >> 8 & 0xff;
}

[[gnu::noinline]] Pixel mixedAtRim(const PixelGrid& grid, int x, int y)
{
    const auto at = [&](int column, int line) -> Pixel {
        const bool isInside = column >= 0 && line >= 0 && column < grid.width && line < grid.height;
        return isInside ? grid.lines[line][grid.left + column] : 0;
    };
    const int left = x >> 16, top = y >> 16;
    const auto across = static_cast<Pixel>(x >> 8 & 0xff), down = static_cast<Pixel>(y >> 8 & 0xff);
    return between(between(at(left, top), at(left + 1, top), across),
                   between(at(left, top + 1), at(left + 1, top + 1), across), down);
}
}

WIDE void turnIntoPixels(Pixel* colors, int count)
{
    for (int i = 0; i < count; ++i) {
        const Pixel color = colors[i], alpha = color >> 24;
        colors[i] =
            dimmed((color & 0xff) << 16 | (color & 0xff00) | (color >> 16 & 0xff), alpha + 1) | alpha << 24;
    }
}

Pixel pixelOf(Color color)
{
    auto pixel = std::bit_cast<std::uint32_t>(color);
    turnIntoPixels(&pixel, 1);
    return pixel;
}

WIDE void fillRow(Pixel* row, int count, Pixel color)
{
    const Pixel rest = 256 - (color >> 24);
    if (rest == 1)
        changeRow(row, count, [=](int) { return color; });
    else
        changeRow(row, count, [=](int i) { return color + dimmed(row[i], rest); });
}

WIDE void fillFading(Pixel* row, int count, Pixel color, PixelWay way, const PixelBox& plate)
{
    const int width = plate.width << 16, height = plate.height << 16;
    changeRow(row, count, [=](int i) {
        const auto [x, y, stepX, stepY] = way.after(i);
        const int inside = std::min(std::min(x, width - x), std::min(y, height - y)) + (1 << 15);
        const Pixel over = dimmed(color, static_cast<Pixel>(std::clamp(inside, 0, 1 << 16) >> 8));
        return over + dimmed(row[i], 256 - (over >> 24));
    });
}

WIDE void blendRow(Pixel* __restrict row, int count, const Pixel* __restrict over)
{
    changeRow(row, count, [=](int i) { return over[i] + dimmed(row[i], 256 - (over[i] >> 24)); });
}

WIDE void tintRow(Pixel* row, int count, const Pixel* from, Color tint)
{
    const Pixel alpha = tint.a + 1u, red = (tint.r + 1u) * alpha >> 8, green = (tint.g + 1u) * alpha >> 8,
                blue = (tint.b + 1u) * alpha >> 8;
    for (int i = 0; i < count; ++i) {
        const Pixel pixel = from[i];
        row[i] = ((pixel >> 24) * alpha >> 8) << 24 | ((pixel & 0xff0000) * red >> 8 & 0xff0000) |
                 ((pixel & 0xff00) * green >> 8 & 0xff00) | (pixel & 0xff) * blue >> 8;
    }
}

WIDE void pickNearest(Pixel* __restrict row, int count, const Pixel* __restrict from, int x, int stepX)
{
    for (int i = 0; i < count; ++i) row[i] = from[(x + i * stepX) >> 16];
}

RayFan::RayFan(const Stamp& stamp)
    : middleX(stamp.target.x + stamp.target.width / 2), middleY(stamp.target.y + stamp.target.height / 2),
      grain(stamp.rays.grain), radiusX(static_cast<float>(stamp.target.width) / 2),
      radiusY(static_cast<float>(stamp.target.height) / 2),
      cosine(std::cos(stamp.rays.turn * std::numbers::pi_v<float> / 180)),
      sine(std::sin(stamp.rays.turn * std::numbers::pi_v<float> / 180)), color(stamp.tint)
{}

int RayFan::squareAt(int y) const { return squareOf(y - middleY, 1 / grain); }

float RayFan::reachAt(int y) const
{
    const float down = (static_cast<float>(squareAt(y)) + 0.5f) * grain / radiusY;
    return radiusX * std::sqrt(std::max(1 - down * down, 0.0f)) + grain;
}

// Taken as a complex number and raised to the sixth power, a place has six times its angle; the rays are
// where that lies in the first or the third quarter.
WIDE void paintRays(Pixel* __restrict row, int count, const RayFan& fan, int x, int y)
{
    const float perPixel = 1 / fan.grain, stepX = fan.grain / fan.radiusX;
    const float down = (static_cast<float>(fan.squareAt(y)) + 0.5f) * fan.grain / fan.radiusY;
    const float cosine = fan.cosine, sine = fan.sine;
    const Pixel solid = pixelOf({fan.color.r, fan.color.g, fan.color.b, 255});
    const int alphaStep = 38 * (fan.color.a + 1), first = x - fan.middleX;
    for (int i = 0; i < inBatches(count); ++i) {
        const float across = (static_cast<float>(squareOf(first + i, perPixel)) + 0.5f) * stepX;
        const float u = across * cosine + down * sine, v = down * cosine - across * sine;
        const float u3 = u * (u * u - 3 * v * v), v3 = v * (3 * u * u - v * v);
        const int isLit = (u3 * u3 > v3 * v3) == (u3 * v3 > 0);
        const int level = std::max(5 - static_cast<int>(5 * std::sqrt(across * across + down * down)), 0);
        row[i] = dimmed(solid, static_cast<Pixel>((level & -isLit) * alphaStep >> 8));
    }
}

// Two neighbours from each of two lines.
[[gnu::noinline]] static void fetchPairs(Pixel* above, Pixel* below, int count, const Pixel* const* lines,
                                         PixelWay way)
{
    for (int i = 0; i < count; ++i, way = way.after(1)) {
        const Pixel* const* line = lines + (way.y >> 16);
        std::memcpy(above + 2 * i, line[0] + (way.x >> 16), 2 * sizeof(Pixel));
        std::memcpy(below + 2 * i, line[1] + (way.x >> 16), 2 * sizeof(Pixel));
    }
}

WIDE static void mixPairs(Pixel* __restrict row, int count, const Pixel* above, const Pixel* below,
                          PixelWay way)
{
    for (int i = 0; i < inBatches(count); ++i) {
        const Pixel across = fractionAfter(way.x, way.stepX, i), down = fractionAfter(way.y, way.stepY, i);
        row[i] = between(between(above[2 * i], above[2 * i + 1], across),
                         between(below[2 * i], below[2 * i + 1], across), down);
    }
}

// First the four pixels of many places are fetched, then these are mixed side by side.
static void pickInside(Pixel* row, int count, const Pixel* const* lines, PixelWay way)
{
    constexpr int most = 16 * pixelBatch;
    alignas(64) static thread_local Pixel above[2 * most], below[2 * most];
    for (int done = 0; done < count; done += most) {
        fetchPairs(above, below, std::min(count - done, most), lines, way.after(done));
        mixPairs(row + done, std::min(count - done, most), above, below, way.after(done));
    }
}

void pickSmooth(Pixel* row, int count, const PixelGrid& grid, PixelWay way)
{
    const auto isInside = [&](int i) {
        const int x = way.after(i).x >> 16, y = way.after(i).y >> 16;
        return x >= 0 && y >= 0 && x < grid.width - 1 && y < grid.height - 1;
    };
    int from = 0, to = count;
    while (from < to && !isInside(from)) ++from;
    while (from < to && !isInside(to - 1)) --to;
    PixelWay inside = way.after(from);
    inside.x += grid.left << 16;
    pickInside(row + from, to - from, grid.lines, inside);
    for (int i = 0; i < from; ++i) row[i] = mixedAtRim(grid, way.after(i).x, way.after(i).y);
    for (int i = to; i < count; ++i) row[i] = mixedAtRim(grid, way.after(i).x, way.after(i).y);
}
