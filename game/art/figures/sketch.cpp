#include "game/art/figures/sketch.h"

#include "engine/log.h"
#include "game/art/rows/shelf.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <numbers>
#include <string>

namespace art {
namespace {
constexpr Color nothing{0, 0, 0, 0};
constexpr float degree = std::numbers::pi_v<float> / 180;

// One step of a recipe: "@13 |&E 4 0 2 2 ink".
struct RecipeStep
{
    explicit RecipeStep(std::string_view text) : words(split(text, ' '))
    {
        if (!words.empty() && words[0][0] == '@') frames = takeWord();
        if (words.empty()) return;
        const std::string_view signs = takeWord();
        twice = signs.find('|') != signs.npos;
        onLast = signs.find('&') != signs.npos;
        op = signs.back();
    }

    std::string_view takeWord()
    {
        const std::string_view word = words.front();
        words.erase(words.begin());
        return word;
    }

    std::vector<std::string_view> words;
    std::string_view frames; // none: all
    char op = 0;
    bool twice = false, onLast = false;
};

std::vector<Vec2> starCorners(Vec2 middle, float radius)
{
    std::vector<Vec2> corners;
    for (int i = 0; i < 10; ++i) {
        const float angle = static_cast<float>(i) * 36 * degree;
        corners.push_back(middle +
                          Vec2{std::sin(angle), -std::cos(angle)} * (i % 2 ? radius * 0.48f : radius));
    }
    return corners;
}

// The right eye and the mouth, for eyes that lie 5 pixels beside the middle.
struct Expression
{
    std::string_view mood, eye, mouth;
};
constexpr Expression expressions[] = {
    {"cute", "E 5 0 1.7 2.5 ink;E 4.5 -1 0.8 0.8 white+;E 7.5 3.4 1.8 1 pink", "A 0 2 2.2 110 250 1.1 ink"},
    {"happy", "A 5 1 2.2 -80 80 1.3 ink;E 7.5 3.4 1.8 1 pink", "E 0 4 2.4 2 ink;E 0 5 1.6 0.9 red"},
    {"angry", "E 5 0 2.8 2.6 white+;E 4.4 0.4 1.4 1.7 ink;L 2 -2 8 -4.5 1.8 ink",
     "E 0 6 4.4 1.8 ink;P white+ -3 5 -1.5 5 -2.4 7;P white+ 3 5 1.5 5 2.4 7"},
    {"evil", "P ink 1.4 1.4 9 -4 8 2.6;P yellow+ 3.4 0.8 7.8 -2 7.2 1.4",
     "P ink -6 4 -3 6 0 4.6 3 6 6 4 3 8 -3 8"},
    {"wide", "E 5 0 3.8 4 ink;E 5 0 2.9 3.1 white+;E 4.4 0.4 1.4 1.6 ink", "E 0 6 1.6 2 ink"},
    {"sad", "E 5 0.6 1.6 2.2 ink;L 3 -4 7.5 -2.4 1.1 ink;E 6.5 4 1 1.6 sky", "A 0 7 2.4 -70 70 1.1 ink"},
    {"asleep", "A 5 -1 2.4 100 260 1.2 ink", "E 0 4 1.2 1.2 ink"},
    {"beaten", "L 3 -2 7 2 1.3 ink;L 7 -2 3 2 1.3 ink", "L -2.5 5 2.5 5 1.2 ink;E 1 6.6 1.3 1.4 red"},
};
}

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

Paints paintsOf(std::string_view names)
{
    Paints paints{{}, color("fair"), color("brown")};
    const std::vector<std::string_view> words = split(names, ',');
    for (std::size_t i = 0; i < std::min(words.size(), paints.own.size()); ++i) {
        if (const Ramp* found = findRamp(words[i]))
            paints.own[i] = *found;
        else
            logError("no paint is called " + std::string(words[i]));
    }
    return paints;
}

void addTwinkle(Image& image, int x, int y, int size)
{
    const Color white = rgb(0xffffff), warm = rgb(0xfff3a0);
    for (int arm = 1; arm <= size; ++arm)
        for (const auto& [dx, dy] : {std::pair{arm, 0}, {-arm, 0}, {0, arm}, {0, -arm}})
            image.set(x + dx, y + dy, arm * 2 > size ? warm : white);
    image.set(x, y, white);
}

Sketch::Sketch(int width, int height)
    : w(width), h(height), image(width, height), finished(width, height),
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

Sketch::Mask Sketch::arc(Vec2 middle, float radius, float from, float to, float width, bool mirrored) const
{
    const Vec2 edge{radius + width, radius + width};
    return maskOf(middle - edge, middle + edge, [&](float x, float y) {
        const Vec2 p = Vec2{x, y} - middle;
        const float angle = std::atan2(mirrored ? -p.x : p.x, -p.y) / degree;
        return std::abs(length(p) - radius) < width / 2 && std::fmod(angle - from + 720, 360.0f) <= to - from;
    });
}

Sketch::Mask Sketch::oval(Vec2 middle, Vec2 radius, bool isPlump) const
{
    // Small plump ones would look square.
    const float power = !isPlump ? 2 : std::max(radius.x, radius.y) < 9 ? 2.25f : 2.7f;
    return maskOf(middle - radius, middle + radius, [&](float x, float y) {
        const float across = std::abs(x - middle.x) / radius.x, down = std::abs(y - middle.y) / radius.y;
        return std::pow(across, power) + std::pow(down, power) < 1;
    });
}

Sketch::Mask Sketch::box(Vec2 from, Vec2 to, bool isBlunt) const
{
    return maskOf(from, to, [&](float x, float y) {
        const bool isCorner = (x == from.x || x == to.x) && (y == from.y || y == to.y);
        return x >= from.x && x <= to.x && y >= from.y && y <= to.y && !(isBlunt && isCorner);
    });
}

Sketch::Mask Sketch::heart(Vec2 middle, float radius) const
{
    const Vec2 edge{radius, radius};
    return maskOf(middle - edge, middle + edge, [&](float px, float py) {
        const float x = std::abs(px - middle.x) / radius, y = (py - middle.y) / radius;
        return length({x - 0.47f, y + 0.38f}) < 0.54f || (y > -0.3f && x < 0.88f && x < (1 - y) * 0.88f);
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
        paint.ramp = {nothing, nothing, nothing, nothing};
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
    const int shade = size >= 30   ? size / 10
                      : size >= 11 ? 2
                      : size >= 3  ? 1
                                   : 0; // how deep the shaded rim is
    const int light = size >= 30 ? 2 : size >= 5 ? 1 : 0;

    const bool isWoven = fabric.weave && paint.ramp == fabric.ground;
    for (int y = top; y <= bottom; ++y)
        for (int x = left; x <= right; ++x) {
            const std::size_t i = static_cast<std::size_t>(y * w + x);
            if (!mask.pixels[i] || (onLast && !last.pixels[i])) continue;
            if (!flat) {
                tones[i] = shade && !covers(mask, x + shade, y + shade)   ? Dark
                           : light && !covers(mask, x - light, y - light) ? Light
                                                                          : Base;
                if (paint.tone >= 0) tones[i] = Base;
            } else if (!onLast) {
                tones[i] = Base;
            }
            const Ramp ramp = isWoven ? fabric.at(x - left, y - top, bottom - top + 1) : paint.ramp;
            const std::array<Color, 4> colors{ramp.light, ramp.base, ramp.dark, ramp.line};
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

void Sketch::shape(char op, bool onLast, std::vector<std::string_view>& words, const Anchor& place,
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
    if (kind == 'i') {
        if (words.size() > 2) stamp(pictureCalled(words[2]).image, {x, y}, place.scale.x < 0);
        return;
    }
    if (kind == 't') {
        for (Image* layer : {&image, &finished})
            addTwinkle(*layer, static_cast<int>(std::lround(x)), static_cast<int>(std::lround(y)),
                       static_cast<int>(value(2) * stretch.y));
        return;
    }
    if (kind == 'f') {
        face({x, y}, value(2) * stretch.x, words.size() > 3 ? words[3] : "cute");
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
    const float zoom = stretch.x == stretch.y ? stretch.x : 1; // a broader trunk has no thicker lines
    if (kind == 'l') {
        fill(stroke({x, y}, point(2), value(4) * zoom), paint, flat, onLast);
    } else if (kind == 'a') {
        fill(arc({x, y}, value(2) * zoom, value(3), value(4), value(5) * zoom, place.scale.x < 0), paint,
             flat, onLast);
    } else if (kind == 's') {
        fill(polygon(starCorners({x, y}, value(2) * zoom)), paint, flat, onLast);
    } else if (kind == 'h') {
        fill(heart({x, y}, value(2) * zoom), paint, flat, onLast);
    } else if (kind == 'e' || kind == 'o') {
        fill(oval({x, y}, {value(2) * stretch.x, value(3) * stretch.y}, kind == 'o'), paint, flat, onLast);
    } else if (kind == 'r' || kind == 'b') {
        const float width = std::round(value(2) * stretch.x), height = std::round(value(3) * stretch.y);
        const float left = std::round(place.scale.x < 0 ? x - width + 1 : x), top = std::round(y);
        fill(box({left, top}, {left + width - 1, top + height - 1}, kind == 'b'), paint, flat, onLast);
    } else {
        logError("no shape is called " + std::string(1, op));
    }
}

void Sketch::paint(std::string_view recipe, const Anchor& place, const Paints& paints, int frame)
{
    for (const std::string_view text : split(recipe, ';')) {
        RecipeStep step(text);
        if (!step.op) continue;
        if (!step.frames.empty() && step.frames.find(static_cast<char>('0' + frame)) == step.frames.npos)
            continue;
        if (step.op == '*') {
            gloss();
            continue;
        }
        shape(step.op, step.onLast, step.words, place, paints);
        if (step.twice)
            shape(step.op, step.onLast, step.words, {place.at, place.scale * Vec2{-1, 1}}, paints);
    }
}

Vec2 Sketch::reach(std::string_view recipe)
{
    Vec2 far;
    for (const std::string_view text : split(recipe, ';')) {
        const RecipeStep step(text);
        const auto value = [&](std::size_t i) {
            return i < step.words.size() ? std::abs(toFloat(step.words[i])) : 0;
        };
        const auto take = [&](float x, float y) { far = {std::max(far.x, x), std::max(far.y, y)}; };
        const int kind = std::tolower(step.op);
        if (kind == 'p') {
            for (std::size_t i = 1; i < step.words.size(); i += 2) take(value(i), value(i + 1));
        } else if (kind == 'l') {
            take(std::max(value(0), value(2)) + value(4), std::max(value(1), value(3)) + value(4));
        } else if (kind == 'i' && step.words.size() > 2) {
            const Image picture = pictureCalled(step.words[2]).image;
            take(value(0) + static_cast<float>(picture.width()) / 2,
                 value(1) + static_cast<float>(picture.height()) / 2);
        } else if (kind == 'g' && step.words.size() > 2) {
            const std::vector<std::string_view> rows = split(step.words[2], '/');
            for (const std::string_view row : rows)
                take(value(0) + static_cast<float>(row.size()), value(1) + static_cast<float>(rows.size()));
        } else if (std::string_view("eorb").find(static_cast<char>(kind)) != std::string_view::npos) {
            take(value(0) + value(2), value(1) + value(3));
        } else {
            const float radius = kind == 'f' ? value(2) * 2 : value(2) + value(5);
            take(value(0) + radius, value(1) + radius);
        }
    }
    return far;
}

void Sketch::stamp(const Image& picture, Vec2 middle, bool mirrored)
{
    for (Image* layer : {&image, &finished})
        layer->draw(picture, static_cast<int>(std::lround(middle.x)) - picture.width() / 2,
                    static_cast<int>(std::lround(middle.y)) - picture.height() / 2, mirrored);
}

void Sketch::face(Vec2 at, float apart, std::string_view mood)
{
    const auto found = std::ranges::find(expressions, mood, &Expression::mood);
    if (found == std::end(expressions)) return logError("no face looks " + std::string(mood));
    const float zoom = std::max(apart / 5, 0.8f), aside = apart - 5 * zoom;
    paint(found->eye, {at + Vec2{aside, 0}, {zoom, zoom}}, {});
    paint(found->eye, {at - Vec2{aside, 0}, {-zoom, zoom}}, {});
    paint(found->mouth, {at, {zoom, zoom}}, {});
}

void Sketch::gloss()
{
    const Vec2 size{static_cast<float>(last.right - last.left), static_cast<float>(last.bottom - last.top)};
    const Vec2 at =
        Vec2{static_cast<float>(last.left), static_cast<float>(last.top)} + size * Vec2{0.28f, 0.19f};
    const Vec2 along{size.x * 0.06f, -size.y * 0.035f};
    const float width = std::max(1.6f, std::min(size.x, size.y) * 0.1f);
    fill(stroke(at - along, at + along, width), {color("white"), Light}, true, true);
}

void Sketch::limb(Vec2 from, Vec2 to, float width, const Ramp& ramp)
{
    fill(stroke(from, to, width), {ramp}, false, false);
}

void Sketch::turn(float degrees, Vec2 about)
{
    const float angle = degrees * degree;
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
    const auto isBare = [&](int x, int y) { return image.at(x, y).a && image.at(x, y) != finished.at(x, y); };
    Image result = image;
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x)
            if (!image.at(x, y).a &&
                (isBare(x - 1, y) || isBare(x + 1, y) || isBare(x, y - 1) || isBare(x, y + 1)))
                result.set(x, y, outline);
    return result;
}
}
