#pragma once
#include <cstdint>
#include <string>
#include <vector>

struct Color
{
    std::uint8_t r = 0, g = 0, b = 0, a = 255;
    friend constexpr bool operator==(const Color&, const Color&) = default;
};

constexpr Color rgb(std::uint32_t hex)
{
    return {static_cast<std::uint8_t>(hex >> 16), static_cast<std::uint8_t>(hex >> 8),
            static_cast<std::uint8_t>(hex), 255};
}

// A picture in memory: rows from the top, straight (not premultiplied) alpha. Reading outside gives a clear
// pixel and writing there does nothing, so painters need no bounds of their own.
class Image
{
public:
    Image() = default;
    Image(int width, int height, Color fill = {0, 0, 0, 0})
        : w(width), h(height),
          pixels(static_cast<std::size_t>(width) * static_cast<std::size_t>(height), fill)
    {}

    int width() const { return w; }
    int height() const { return h; }
    bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < w && y < h; }
    Color at(int x, int y) const { return inside(x, y) ? pixels[index(x, y)] : Color{0, 0, 0, 0}; }
    void set(int x, int y, Color c)
    {
        if (inside(x, y)) pixels[index(x, y)] = c;
    }
    const Color* data() const { return pixels.data(); }
    Color* data() { return pixels.data(); }

    // Lays a colour over the pixel, as far as its alpha covers it.
    void blend(int x, int y, Color c);
    void fillRect(int x, int y, int width, int height, Color c);
    // Lays another picture over this one, with its top left corner at x, y.
    void draw(const Image& other, int x, int y, bool mirrored = false);
    Image scaled(int factor) const;
    Image mirrored() const;

    bool savePng(const std::string& path) const;

private:
    std::size_t index(int x, int y) const
    {
        return static_cast<std::size_t>(y) * static_cast<std::size_t>(w) + static_cast<std::size_t>(x);
    }

    int w = 0, h = 0;
    std::vector<Color> pixels;
};
