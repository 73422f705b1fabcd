#pragma once
#include "engine/output.h"

#include <cstdint>

// The innermost loops of drawing without a GPU, written so that the compiler works on many pixels at once.

// 0xAARRGGBB, with the colours multiplied by alpha. It may lie in the memory of an `Image`.
using Pixel [[gnu::may_alias]] = std::uint32_t;

// `paintRays` and `pickSmooth` work in batches, and their row must have room for one more than they are asked
// for.
constexpr int pixelBatch = 16;

Pixel pixelOf(Color color);
void turnIntoPixels(Pixel* colors, int count);
void fillRow(Pixel* row, int count, Pixel color);
void blendRow(Pixel* row, int count, const Pixel* over);
void tintRow(Pixel* row, int count, const Pixel* from, Color tint);

// A straight way through a grid of pixels, in 65,536ths of one.
struct PixelWay
{
    PixelWay after(int steps) const { return {x + steps * stepX, y + steps * stepY, stepX, stepY}; }

    int x, y, stepX, stepY;
};
// Where the way crosses a plate of this size, whose colour fades within a pixel at the edges.
void fillFading(Pixel* row, int count, Pixel color, PixelWay way, const PixelBox& plate);
void pickNearest(Pixel* row, int count, const Pixel* from, int x, int stepX);

// Twelve rays that fade in five steps, made of squares.
struct RayFan
{
    explicit RayFan(const Stamp& stamp);
    int squareAt(int y) const;  // rows of the same square look the same
    float reachAt(int y) const; // to either side of the middle, in pixels

    int middleX, middleY;
    float grain, radiusX, radiusY, cosine, sine;
    Color color;
};
void paintRays(Pixel* row, int count, const RayFan& fan, int x, int y);

struct PixelGrid
{
    const Pixel* const* lines;
    int left, width, height; // they are read from `left` on
};
// Mixes the four pixels around each place; outside of the grid they are clear.
void pickSmooth(Pixel* row, int count, const PixelGrid& grid, PixelWay way);
