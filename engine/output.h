#pragma once
#include "engine/image.h"
#include "engine/vec2.h"

#include <limits>
#include <memory>

struct SDL_Renderer;

// In pixels, from the top left.
struct PixelBox
{
    int x = 0, y = 0, width = 0, height = 0;

    int right() const { return x + width; }
    int bottom() const { return y + height; }
    bool isEmpty() const { return width <= 0 || height <= 0; }
    PixelBox within(const PixelBox& other) const
    {
        const int left = x > other.x ? x : other.x, top = y > other.y ? y : other.y;
        return {left, top, (right() < other.right() ? right() : other.right()) - left,
                (bottom() < other.bottom() ? bottom() : other.bottom()) - top};
    }
};

// Enlarged art has most rows several times; here they need be only once.
struct FoldedImage
{
    FoldedImage(Image whole); // with every row
    FoldedImage(Image lines, std::vector<int> rows) : lines(std::move(lines)), rows(std::move(rows)) {}
    int width() const { return lines.width(); }
    int height() const { return static_cast<int>(rows.size()); }
    Image unfolded() const;

    Image lines;
    std::vector<int> rows; // which line each shows
};

// An image in the form that one kind of output draws.
struct Bitmap
{
    virtual ~Bitmap() = default;
};

// A part of a bitmap, a plain colour or rays, laid over what is there.
struct Stamp
{
    const Bitmap* bitmap = nullptr; // lives until the frame is finished
    PixelBox source, target, clip;
    Color tint = rgb(0xffffff);
    float turn = 0;  // degrees, clockwise
    Vec2 pivot;      // of the turn, from the target's top left
    float wedge = 1; // so much of it is seen, from the top on as a clock's hand goes
    struct
    {
        float grain = 0; // above 0: rays of the tint fill the target, in squares of so many pixels
        float turn = 0;  // degrees, clockwise
    } rays;
};

// What puts a frame's stamps on black.
class Output
{
public:
    virtual ~Output() = default;
    virtual int longestSide() const { return std::numeric_limits<int>::max(); } // of a bitmap, in pixels
    virtual std::unique_ptr<Bitmap> bitmapOf(FoldedImage image) = 0;
    virtual void begin() = 0;
    virtual void stamp(const Stamp& stamp) = 0;
    virtual void finish() = 0;
};

std::unique_ptr<Output> gpuOutput(SDL_Renderer* renderer);
