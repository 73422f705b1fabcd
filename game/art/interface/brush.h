#pragma once
#include "engine/assets.h"
#include "game/art/interface/colors.h"

#include <initializer_list>
#include <span>
#include <string_view>

namespace art {
// Tools that the interface's pictures are drawn with.

struct Spot
{
    float x, y;
};

void fillRounded(Image& image, int x, int y, int width, int height, int radius, Color color);
void fillDisc(Image& image, float centerX, float centerY, float radius, Color color);
void fillPolygon(Image& image, std::span<const Spot> corners, Color color);
inline void fillPolygon(Image& image, std::initializer_list<Spot> corners, Color color)
{
    fillPolygon(image, std::span(corners.begin(), corners.size()), color);
}

// Rows of letters, one for each pixel, with the shared letters for colours (see brush.cpp). A row that ends
// in '|' goes on mirrored. Empty lines at the start and the end are left out.
Image drawRows(std::string_view rows);

// Adds one pixel of outline on each side; `round` leaves its outer corners open.
Image outlined(const Image& image, Color color = ink, bool round = true);
// Darkens the lower edge of all parts of that colour, as light from above does.
void shadeBelow(Image& image, Color of, Color shade);
void replaceColor(Image& image, Color from, Color to);
// A bright, slanted stripe; `place` counts from the top left corner.
void addGlint(Image& image, int place, int width);

// The picture at another size, in its own pixels: its borders stay, the middle grows.
Image stretched(const Picture& picture, int width, int height);

constexpr Color mix(Color a, Color b, float part)
{
    const auto between = [part](int from, int to) {
        return static_cast<std::uint8_t>(static_cast<float>(from) + static_cast<float>(to - from) * part +
                                         0.5f);
    };
    return {between(a.r, b.r), between(a.g, b.g), between(a.b, b.b), between(a.a, b.a)};
}
}
