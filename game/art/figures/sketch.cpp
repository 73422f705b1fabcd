#include "game/art/figures/sketch.h"

#include "engine/log.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <numbers>
#include <string>

namespace {
constexpr Color clear{0, 0, 0, 0};

std::vector<std::string_view> split(std::string_view text, char separator)
{
    std::vector<std::string_view> parts;
    while (!text.empty()) {
        const std::size_t end = std::min(text.find(separator), text.size());
        if (end > 0) parts.push_back(text.substr(0, end));
        text.remove_prefix(std::min(end + 1, text.size()));
    }
    return parts;
}

float toFloat(std::string_view word)
{
    float value = 0;
    std::from_chars(word.data(), word.data() + word.size(), value);
    return value;
}
}

Sketch::Sketch(int width, int height)
    : w(width), h(height), image(width, height),
      tones(static_cast<std::size_t>(width * height), Base), last{.pixels = std::vector<std::uint8_t>(
                                                                      tones.size(), 0)}
{}

template <class Inside> Sketch::Mask Sketch::maskOf(Vec2 from, Vec2 to, Inside inside) const
{
    Mask mask{.pixels = std::vector<std::uint8_t>(tones.size(), 0),
              .left = std::max(static_cast<int>(std::floor(from.x)), 0),
              .top = std::max(static_cast<int>(std::floor(from.y)), 0),
              .right = std::min(static_cast<int>(std::ceil(to.x)), w - 1),
              .bottom = std::min(static_cast<int>(std::ceil(to.y)), h - 1)};
    for (int y = mask.top; y <= mask.bottom; ++y)
        for (int x = mask.left; x <= mask.right; ++x)
            mask.pixels[static_cast<std::size_t>(y * w + x)] =
                inside(static_cast<float>(x), static_cast<float>(y));
    return mask;
}

Sketch::Mask Sketch::stroke(Vec2 from, Vec2 to, float width) const
{
    const Vec2 along = to - from;
    const float square = std::max(along.x * along.x + along.y * along.y, 0.001f);
    const float radius = width / 2;
    const Vec2 edge{radius, radius};
    return maskOf(Vec2{std::min(from.x, to.x), std::min(from.y, to.y)} - edge,
                  Vec2{std::max(from.x, to.x), std::max(from.y, to.y)} + edge, [&](float x, float y) {
                      const Vec2 p = Vec2{x, y} - from;
                      const float t = std::clamp((p.x * along.x + p.y * along.y) / square, 0.0f, 1.0f);
                      return length(p - along * t) < radius;
                  });
}

Sketch::Mask Sketch::polygon(const std::vector<Vec2>& corners) const
{
    Vec2 from = corners.front(), to = from;
    for (const Vec2 corner : corners) {
        from = {std::min(from.x, corner.x), std::min(from.y, corner.y)};
        to = {std::max(to.x, corner.x), std::max(to.y, corner.y)};
    }
    Mask mask = maskOf(from, to, [&](float x, float y) {
        bool inside = false;
        for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
            const Vec2 a = corners[i], b = corners[j];
            if ((a.y > y) != (b.y > y) && x < (b.x - a.x) * (y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    });
    // The edges belong to it, so that thin shapes don't vanish between the pixels.
    for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
        const Vec2 step = corners[i] - corners[j];
        const int count = static_cast<int>(std::max(std::abs(step.x), std::abs(step.y))) + 1;
        for (int k = 0; k <= count; ++k) {
            const Vec2 p = corners[j] + step * (static_cast<float>(k) / static_cast<float>(count));
            const int x = static_cast<int>(std::lround(p.x)), y = static_cast<int>(std::lround(p.y));
            if (image.inside(x, y)) mask.pixels[static_cast<std::size_t>(y * w + x)] = 1;
        }
    }
    return mask;
}

Sketch::Paint Sketch::paintOf(std::string_view word, const Paints& paints) const
{
    Paint paint;
    if (const std::size_t tone =
            word.empty() ? std::string_view::npos : std::string_view("+ -=").find(word.back());
        tone != std::string_view::npos) {
        paint.tone = static_cast<int>(tone);
        word.remove_suffix(1);
    }
    if (word.size() == 1 && word[0] >= 'a' && word[0] <= 'd')
        paint.ramp = paints.own[static_cast<std::size_t>(word[0] - 'a')];
    else if (word == "s")
        paint.ramp = paints.skin;
    else if (word == "h")
        paint.ramp = paints.hair;
    else if (word == "ink")
        paint.ramp = {ink, ink, ink, ink};
    else if (word == "skin")
        paint.ramp = paints.skin;
    else if (word == "clear")
        paint.ramp = {clear, clear, clear, clear};
    else if (const Ramp* named = findRamp(word))
        paint.ramp = *named;
    else
        logError("no paint is called " + std::string(word));
    return paint;
}

void Sketch::fill(const Mask& mask, const Paint& paint, bool flat, bool onLast)
{
    int left = w, right = -1, top = h, bottom = -1;
    for (int y = mask.top; y <= mask.bottom; ++y)
        for (int x = mask.left; x <= mask.right; ++x)
            if (covers(mask, x, y)) {
                left = std::min(left, x), right = std::max(right, x);
                top = std::min(top, y), bottom = std::max(bottom, y);
            }
    const int size = std::min(right - left, bottom - top) + 1;
    const int shade = size >= 11 ? 2 : size >= 3 ? 1 : 0; // how deep the shaded rim is
    const int light = size >= 5 ? 1 : 0;

    const std::array<Color, 4> colors{paint.ramp.light, paint.ramp.base, paint.ramp.dark, paint.ramp.line};
    for (int y = top; y <= bottom; ++y)
        for (int x = left; x <= right; ++x) {
            const std::size_t i = static_cast<std::size_t>(y * w + x);
            if (!mask.pixels[i] || (onLast && !last.pixels[i])) continue;
            if (!flat) {
                tones[i] = shade && !covers(mask, x + shade, y + shade) ? Dark
                           : light && !covers(mask, x - 1, y - 1)       ? Light
                                                                        : Base;
                if (paint.tone >= 0) tones[i] = Base;
            } else if (!onLast) {
                tones[i] = Base;
            }
            image.set(x, y, colors[paint.tone >= 0 ? static_cast<std::size_t>(paint.tone) : tones[i]]);
        }
    if (flat) return;

    // A dark line parts it from what lies beneath.
    for (int y = std::max(top - 1, 0); y <= std::min(bottom + 1, h - 1); ++y)
        for (int x = std::max(left - 1, 0); x <= std::min(right + 1, w - 1); ++x)
            if (!covers(mask, x, y) && image.at(x, y).a &&
                (covers(mask, x - 1, y) || covers(mask, x + 1, y) || covers(mask, x, y - 1) ||
                 covers(mask, x, y + 1)))
                image.set(x, y, paint.ramp.line);
    last = mask;
}

void Sketch::pixels(std::string_view rows, int x, int y, int step, const Paints& paints)
{
    const auto colorOf = [&](char c) -> Color {
        if (c == '#') return ink;
        if (c == 'w') return rgb(0xffffff);
        if (c >= 'a' && c <= 'd') return paints.own[static_cast<std::size_t>(c - 'a')].base;
        if (c >= 'A' && c <= 'D') return paints.own[static_cast<std::size_t>(c - 'A')].light;
        if (c >= '1' && c <= '4') return paints.own[static_cast<std::size_t>(c - '1')].dark;
        if (c >= '5' && c <= '8') return paints.own[static_cast<std::size_t>(c - '5')].line;
        switch (c) {
        case 's':
            return paints.skin.base;
        case 'S':
            return paints.skin.light;
        case 't':
            return paints.skin.dark;
        case 'T':
            return paints.skin.line;
        case 'h':
            return paints.hair.base;
        case 'H':
            return paints.hair.light;
        case 'u':
            return paints.hair.dark;
        case 'r':
            return color("red").base;
        case 'p':
            return color("pink").base;
        default:
            return {0, 0, 0, 0};
        }
    };
    int row = y, column = x;
    for (const char c : rows) {
        if (c == '/') {
            ++row;
            column = x;
            continue;
        }
        if (const Color shade = colorOf(c); shade.a) image.set(column, row, shade);
        column += step;
    }
}

void Sketch::shape(char op, bool onLast, std::vector<std::string_view>& words, const Place& place,
                   const Paints& paints)
{
    const bool flat = op < 'a';
    const char kind = static_cast<char>(flat ? op - 'A' + 'a' : op);
    const auto value = [&](std::size_t i) { return i < words.size() ? toFloat(words[i]) : 0; };
    const auto point = [&](std::size_t i) {
        return Vec2{place.at.x + value(i) * place.scale.x, place.at.y + value(i + 1) * place.scale.y};
    };
    const Vec2 stretch{std::abs(place.scale.x), std::abs(place.scale.y)};
    const float x = point(0).x, y = point(0).y;

    if (kind == 'g') {
        if (words.size() > 2)
            pixels(words[2], static_cast<int>(std::lround(x)), static_cast<int>(std::lround(y)),
                   place.scale.x < 0 ? -1 : 1, paints);
        return;
    }
    if (kind == 'p') {
        std::vector<Vec2> corners;
        for (std::size_t i = 1; i + 1 < words.size(); i += 2) corners.push_back(point(i));
        if (!corners.empty()) fill(polygon(corners), paintOf(words[0], paints), flat, onLast);
        return;
    }
    if (words.empty()) return;

    const Paint paint = paintOf(words.back(), paints);
    if (kind == 'l') {
        fill(stroke({x, y}, point(2), value(4)), paint, flat, onLast);
    } else if (kind == 'e' || kind == 'o') {
        const float rx = value(2) * stretch.x, ry = value(3) * stretch.y;
        // Small ones would look square.
        const float power = kind == 'e' ? 2 : std::max(rx, ry) < 9 ? 2.25f : 2.7f;
        fill(maskOf({x - rx, y - ry}, {x + rx, y + ry},
                    [&](float px, float py) {
                        return std::pow(std::abs(px - x) / rx, power) +
                                   std::pow(std::abs(py - y) / ry, power) <
                               1;
                    }),
             paint, flat, onLast);
    } else if (kind == 'r' || kind == 'b') {
        const float width = std::round(value(2) * stretch.x), height = std::round(value(3) * stretch.y);
        const float left = std::round(place.scale.x < 0 ? x - width + 1 : x), top = std::round(y);
        const float right = left + width - 1, bottom = top + height - 1;
        fill(maskOf({left, top}, {right, bottom},
                    [&](float px, float py) {
                        const bool corner = (px == left || px == right) && (py == top || py == bottom);
                        return px >= left && px <= right && py >= top && py <= bottom &&
                               !(kind == 'b' && corner);
                    }),
             paint, flat, onLast);
    } else {
        logError("no shape is called " + std::string(1, op));
    }
}

void Sketch::paint(std::string_view recipe, const Place& place, const Paints& paints)
{
    for (const std::string_view step : split(recipe, ';')) {
        std::vector<std::string_view> words = split(step, ' ');
        if (words.empty()) continue;
        const bool onLast = words[0][0] == '&';
        const char op = words[0][onLast ? 1 : 0];
        words.erase(words.begin());
        shape(op, onLast, words, place, paints);
    }
}

void Sketch::limb(Vec2 from, Vec2 to, float width, const Ramp& ramp)
{
    fill(stroke(from, to, width), {ramp}, false, false);
}

void Sketch::turn(float degrees, Vec2 about)
{
    const float angle = degrees * std::numbers::pi_v<float> / 180;
    const float c = std::cos(angle), s = std::sin(angle);
    Image turned(w, h);
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) {
            const Vec2 p = Vec2{static_cast<float>(x), static_cast<float>(y)} - about;
            turned.set(x, y,
                       image.at(static_cast<int>(std::lround(about.x + p.x * c + p.y * s)),
                                static_cast<int>(std::lround(about.y - p.x * s + p.y * c))));
        }
    image = std::move(turned);
}

void Sketch::fade(std::uint8_t alpha)
{
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x)
            if (Color c = image.at(x, y); c.a) {
                c.a = alpha;
                image.set(x, y, c);
            }
}

Image Sketch::finish(Color outline) const
{
    Image result = image;
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x)
            if (!image.at(x, y).a && (image.at(x - 1, y).a || image.at(x + 1, y).a || image.at(x, y - 1).a ||
                                      image.at(x, y + 1).a))
                result.set(x, y, outline);
    return result;
}
