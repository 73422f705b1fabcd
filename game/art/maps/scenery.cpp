#include "game/art/maps/scenery.h"

#include <cmath>
#include <cstdlib>

namespace art {
void Scenery::dome(int x, int y, int radiusX, int radiusY, Color c)
{
    for (int i = std::max(0, low - y), end = std::min(radiusY, high - 1 - y); i <= end; ++i) {
        const float share = static_cast<float>(i) / (static_cast<float>(radiusY) + 0.4f);
        const int half =
            static_cast<int>((static_cast<float>(radiusX) + 0.4f) * std::sqrt(1 - share * share));
        row(x - half, y + i, half * 2 + 1, c);
    }
}

void Scenery::oval(int x, int y, int radiusX, int radiusY, Color c)
{
    for (int i = std::max(-radiusY, low - y), end = std::min(radiusY, high - 1 - y); i <= end; ++i) {
        const float share = static_cast<float>(i) / (static_cast<float>(radiusY) + 0.4f);
        const int half =
            static_cast<int>((static_cast<float>(radiusX) + 0.4f) * std::sqrt(1 - share * share));
        row(x - half, y + i, half * 2 + 1, c);
    }
}

void Scenery::ring(int x, int y, int radius, int thickness, Color c)
{
    const int outer = radius * radius + radius,
              inner = (radius - thickness) * (radius - thickness) + radius - thickness;
    for (int i = std::max(-radius, low - y), end = std::min(radius, high - 1 - y); i <= end; ++i)
        for (int k = -radius; k <= radius; ++k)
            if (const int far = i * i + k * k; far <= outer && far > inner) dot(x + k, y + i, c);
}

void Scenery::wedge(int x, int y, int widthBelow, int widthAbove, int height, Color c, int lean)
{
    for (int i = std::max(0, low - y), end = std::min(height, high - y); i < end; ++i) {
        const int width = widthBelow + (widthAbove - widthBelow) * i / std::max(1, height - 1);
        row(x - width / 2 + lean * i / height, y + i, width, c);
    }
}

void Scenery::line(int x1, int y1, int x2, int y2, Color c, int thickness)
{
    const int steps = std::max({std::abs(x2 - x1), std::abs(y2 - y1), 1});
    for (int i = 0; i <= steps; ++i)
        box(x1 + (x2 - x1) * i / steps - thickness / 2, y1 + (y2 - y1) * i / steps - thickness / 2, thickness,
            thickness, c);
}

void Scenery::stamp(int x, int y, std::initializer_list<std::string_view> rows,
                    std::initializer_list<Ink> inks, bool mirrored)
{
    int height = y + static_cast<int>(rows.size());
    if (!sees(y, height)) return;
    for (const std::string_view signs : rows) {
        --height;
        const int width = static_cast<int>(signs.size());
        for (int i = 0; i < width; ++i)
            for (const Ink& ink : inks)
                if (ink.sign == signs[static_cast<std::size_t>(i)])
                    dot(x - width / 2 + (mirrored ? width - 1 - i : i), height, ink.color);
    }
}

void wall(Scenery& scene, Color c, int x, int y, int width, int height)
{
    scene.box(x, y, width, height, c);
    scene.box(x, y, std::max(1, width / 20), height, lit(c, 80));
    scene.box(x + width - std::max(2, width / 12), y, std::max(2, width / 12), height, shaded(c, 45));
}
}
