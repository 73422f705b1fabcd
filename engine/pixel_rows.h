#pragma once
#include "engine/output.h"

#include <cstdint>

// The innermost loops of drawing without a GPU, written so that the compiler works on many pixels at once.

// 0xAARRGGBB, with the colours multiplied by alpha. It may lie in the memory of an `Image`.
using Pixel [[gnu::may_alias]] = std::uint32_t;

Pixel pixelOf(Color color);
void turnIntoPixels(Pixel* colors, int count);
void fillRow(Pixel* row, int count, Pixel color);
void blendRow(Pixel* row, int count, const Pixel* over);
void tintRow(Pixel* row, int count, const Pixel* from, Color tint);

// A straight way through a grid of pixels, in 65,536ths of one.
struct PixelWay
{
    int x, y, stepX, stepY;
};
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
    const std::uint8_t* isEven; // for each pixel: the square of four that begins with it has one colour
    int pitch;                  // of `isEven`
    int left, width, height;    // both are read from `left` on
};
void findEven(std::uint8_t* isEven, int count, const Pixel* line, const Pixel* below);
// Mixes the four pixels around each place; outside of the grid they are clear.
void pickSmooth(Pixel* row, int count, const PixelGrid& grid, PixelWay way);
