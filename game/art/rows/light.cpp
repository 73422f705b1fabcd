#include "game/art/rows/light.h"

#include "game/art/figures/sketch.h"
#include "game/art/interface/brush.h"

#include <cmath>
#include <numbers>

namespace art {
Image paintRays(Size size, Ramp ramp, int frame, int aside)
{
    constexpr float rays = 12;
    Image image(size.width, size.height);
    const float reach = static_cast<float>(std::min(size.width, size.height * 3 / 2)) * 0.8f;
    for (int y = 0; y < size.height; ++y)
        for (int x = 0; x < size.width; ++x) {
            const auto dx = static_cast<float>(x - size.width / 2 - aside),
                       dy = static_cast<float>(y - size.height / 2);
            const float turns = std::atan2(dy, dx) / (2 * std::numbers::pi_v<float>)+1;
            const bool isRay = std::fmod(turns * rays + static_cast<float>(frame) / 4, 1.0f) < 0.5f;
            const float glow = std::max(0.0f, 1 - std::floor(std::hypot(dx, dy) / reach * 6) / 6);
            const Color ground = mix(ramp.line, ramp.base, 0.3f + 0.7f * glow);
            image.set(x, y, mix(ground, ramp.light, glow * glow * 0.45f + (isRay ? 0.1f + glow * 0.2f : 0)));
        }
    return image;
}

bool paintShowcase(std::string_view name, Picture& result)
{
    const auto words = split(name, '_');
    const Ramp* ramp = words.size() == 5 ? findRamp(words[1]) : nullptr;
    if (!ramp) return false;
    const auto number = [&](std::size_t word) { return static_cast<int>(toFloat(words[word])); };
    const Size size{number(2), number(3)};
    const Image rays = paintRays(size, *ramp, number(4) - 1);
    Image image(size.width, size.height);
    fillRounded(image, 0, 0, size.width, size.height, 5, ink);
    fillRounded(image, 1, 1, size.width - 2, size.height - 2, 4, rgb(0xffffff));
    for (int y = 0; y < size.height; ++y)
        for (int x = 0; x < size.width; ++x)
            if (image.at(x, y).r == 255) image.set(x, y, rays.at(x, y));
    result.image = std::move(image);
    return true;
}
}
