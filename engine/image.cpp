#include "engine/image.h"

#include <SDL_image.h>

#include <algorithm>

void Image::blend(int x, int y, Color c)
{
    if (!inside(x, y) || c.a == 0) return;
    Color& under = pixels[index(x, y)];
    if (c.a == 255 || under.a == 0) {
        under = c;
        return;
    }
    const int below = under.a * (255 - c.a) / 255;
    const int alpha = c.a + below;
    const auto mix = [&](int top, int bottom) {
        return static_cast<std::uint8_t>((top * c.a + bottom * below) / alpha);
    };
    under = {mix(c.r, under.r), mix(c.g, under.g), mix(c.b, under.b), static_cast<std::uint8_t>(alpha)};
}

void Image::fillRect(int x, int y, int width, int height, Color c)
{
    const int left = std::max(x, 0), right = std::min(x + width, w);
    if (left >= right) return;
    for (int row = std::max(y, 0); row < std::min(y + height, h); ++row)
        if (c.a == 255)
            std::fill_n(&pixels[index(left, row)], right - left, c);
        else
            for (int column = left; column < right; ++column) blend(column, row, c);
}

void Image::draw(const Image& other, int x, int y, bool mirrored)
{
    const int first = std::max(-x, 0), end = std::min(other.w, w - x);
    for (int row = std::max(-y, 0); row < std::min(other.h, h - y); ++row) {
        const Color* const from = other.data() + other.index(0, row);
        Color* const to = data() + index(0, y + row);
        for (int column = first; column < end; ++column) {
            const Color color = from[mirrored ? other.w - 1 - column : column];
            if (color.a == 255)
                to[x + column] = color;
            else if (color.a > 0)
                blend(x + column, y + row, color);
        }
    }
}

Image Image::scaled(int factor) const
{
    Image result(w * factor, h * factor);
    for (int y = 0; y < result.h; ++y)
        for (int x = 0; x < result.w; ++x) result.set(x, y, at(x / factor, y / factor));
    return result;
}

Image Image::mirrored() const
{
    Image result(w, h);
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) result.set(w - 1 - x, y, at(x, y));
    return result;
}

bool Image::savePng(const std::string& path) const
{
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Color*>(data()), w, h, 32, w * 4,
                                                              SDL_PIXELFORMAT_RGBA32);
    if (!surface) return false;
    const bool saved = IMG_SavePNG(surface, path.c_str()) == 0;
    SDL_FreeSurface(surface);
    return saved;
}
