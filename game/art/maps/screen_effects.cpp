#include "game/art/maps/screen_effects.h"

#include "game/art/maps/scenery.h"

#include <array>
#include <charconv>
#include <cmath>
#include <string>

namespace art {
namespace {

constexpr int fullWidth = 300, fullHeight = 540; // covers every screen, also the tallest

// Rays turn slowly around a point above the middle, with sparks between them.
void rays(Image& image, int frame, std::uint32_t first, std::uint32_t second)
{
    const Color dark = rgb(first), light = mix(rgb(first), rgb(0xffffff), 60);
    const float middleX = static_cast<float>(image.width()) / 2,
                middleY = static_cast<float>(image.height()) * 0.45f;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            const float dx = static_cast<float>(x) - middleX, dy = static_cast<float>(y) - middleY;
            const float turn = std::atan2(dy, dx) * 24 / 6.2832f + static_cast<float>(frame) * 0.5f + 48;
            const float far = std::sqrt(dx * dx + dy * dy);
            Color c = static_cast<int>(turn) % 2 ? dark : light;
            if (far < 54) c = mix(rgb(second), rgb(0xffffff), 130);
            if (far < 36) c = rgb(second);
            image.set(x, y, c);
        }
    for (int i = 0; i < 40; ++i) {
        const int x = scatter(7, i, 4, image.width() - 6),
                  y = (scatter(8, i, 0, image.height()) + frame * 9) % image.height();
        image.fillRect(x, y, i % 3 ? 2 : 3, i % 3 ? 2 : 3, rgb(i % 2 ? 0xffffff : second));
    }
}

// Streaks that rush down past the climber.
void streaks(Image& image, int frame)
{
    for (int i = 0; i < 34; ++i) {
        const int x = scatter(3, i, 0, image.width() - 3), length = scatter(4, i, 40, 130);
        // Fewer near the middle, where the climber is.
        if (std::abs(x - image.width() / 2) < 40 && i % 4) continue;
        const int y =
            (scatter(5, i, 0, image.height()) + frame * image.height() / 4) % image.height() - length;
        for (int k = 0; k < length; ++k)
            image.fillRect(x, y + k, i % 3 + 1, 1, clear(rgb(0xffffff), 30 + 150 * k / length));
    }
}

// A bubble that wobbles upwards and bursts at the end.
void bubble(Image& image, int kind, int frame, int frames)
{
    const int radius = kind == 1 ? 5 : kind == 2 ? 7 : 4, last = frames - 2;
    const int x = image.width() / 2 + static_cast<int>(std::sin(static_cast<float>(frame) * 0.8f) * 4);
    const int y = image.height() - 10 - (image.height() - 24) * frame / frames;
    Scenery water(image, 0);
    const int up = image.height() - y;
    if (frame >= last) {
        for (int i = 0; i < 8; ++i) {
            const float turn = static_cast<float>(i) * 0.785f,
                        far = static_cast<float>(radius + (frame - last) * 3);
            image.fillRect(x + static_cast<int>(std::cos(turn) * far),
                           y + static_cast<int>(std::sin(turn) * far), 2, 1, rgb(0xf0ffff));
        }
        return;
    }
    image.fillRect(x - radius / 2, y - radius / 2, 1, 1, rgb(0xffffff));
    for (int i = -radius; i <= radius; ++i)
        for (int k = -radius; k <= radius; ++k) {
            const int far = i * i + k * k;
            if (far <= radius * radius + radius / 2)
                image.set(x + k, y + i,
                          far > (radius - 1) * (radius - 1) ? rgb(0xe0fcff) : Color{190, 240, 255, 70});
        }
    water.box(x - radius / 2 - 1, up + radius / 3, 2, 2, rgb(0xffffff));
}

// The number at the end of a name, which is cut off; 0 if there is none.
int takeNumber(std::string_view& name)
{
    const std::size_t end = name.find_last_not_of("0123456789") + 1;
    int value = 0;
    std::from_chars(name.data() + end, name.data() + name.size(), value);
    name = name.substr(0, end);
    return value;
}

struct ScreenEffect
{
    std::string_view name;
    int frames;
    std::uint32_t first, second;
    float units; // so small where the game enlarges the effect
};

constexpr ScreenEffect effects[] = {
    {"eventmode_bg", 4, 0x302c68, 0xb8e4f4, 3},
    {"petevolve_bg_effect", 6, 0x7c4cc0, 0xa8f4f0, 0.6f},
    {"effect_deathmatch_bg", 4, 0x8c2c48, 0xffc060, 0.3f},
};

// A special character brings a background of its own; its colours come from the name.
ScreenEffect characterEffect(std::string_view name)
{
    constexpr std::array<std::array<std::uint32_t, 2>, 6> colors{{{0x3c70c8, 0xd0f8ff},
                                                                  {0xc84c7c, 0xffe0b0},
                                                                  {0x3c9c84, 0xf4ffb0},
                                                                  {0x7c50c0, 0xffc8f0},
                                                                  {0xd8743c, 0xfff4a0},
                                                                  {0x44548c, 0xf0b8ff}}};
    std::uint32_t sum = 0;
    for (const char c : name) sum = sum * 31 + static_cast<std::uint8_t>(c);
    return {name, 4, colors[sum % 6][0], colors[sum % 6][1], 3};
}

bool find(std::string_view name, ScreenEffect& result)
{
    for (const ScreenEffect& effect : effects)
        if (effect.name == name) {
            result = effect;
            return true;
        }
    if (!name.ends_with("_bg") || name.starts_with("ui_") || name.starts_with("event_")) return false;
    result = characterEffect(name);
    return true;
}

} // namespace

// The hole that a light leaves in the night, in a few rings.
static Image lightInDarkness()
{
    constexpr int size = 256;
    constexpr std::pair<float, int> rings[] = {
        {0.98f, 232}, {0.9f, 190}, {0.81f, 130}, {0.72f, 64}, {0.62f, 0}};
    Image image(size, size, rgb(0xffffff));
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float out =
                length(Vec2{static_cast<float>(2 * x + 1 - size), static_cast<float>(2 * y + 1 - size)}) /
                size;
            for (const auto& [radius, alpha] : rings)
                if (out < radius) image.set(x, y, clear(rgb(0xffffff), alpha));
        }
    return image;
}

bool paintScreenEffect(std::string_view name, Picture& result)
{
    if (name == "darkness_light") {
        result.image = lightInDarkness();
        return true;
    }
    constexpr std::string_view bubbles = "ui_event_summer2023_effect_bubble";
    const int frame = takeNumber(name);
    if (frame == 0) return false;
    if (name.starts_with(bubbles) && name.size() == bubbles.size() + 2) {
        const int kind = name[bubbles.size()] - '0';
        result.image = Image(28, 210);
        bubble(result.image, kind, frame - 1, kind == 3 ? 14 : 16);
        result.units = unitsPerPixel / 5;
        result.pivot = {0.5f, 0};
        return true;
    }
    // A tall screen also shows what lies below the place at its lower edge.
    const Vec2 nearBottom{0.5f, 0.1f};
    if (name == "effect_dash") {
        result.image = Image(fullWidth, fullHeight);
        streaks(result.image, frame - 1);
        result.pivot = nearBottom;
        return true;
    }
    ScreenEffect effect;
    if (!find(name, effect)) return false;
    result.image = Image(fullWidth, fullHeight);
    rays(result.image, frame - 1, effect.first, effect.second);
    result.units = effect.units;
    if (effect.units == unitsPerPixel) result.pivot = nearBottom;
    return true;
}

bool clipScreenEffect(std::string_view name, Clip& result)
{
    ScreenEffect effect{name, 4, 0, 0, 3};
    if (name != "effect_dash" && !find(name, effect)) return false;
    result = {.frames = {}, .frameTime = name == "effect_dash" ? 0.05f : 0.12f, .loops = true, .events = {}};
    for (int i = 1; i <= effect.frames; ++i) result.frames.push_back(std::string(name) + std::to_string(i));
    return true;
}
}
