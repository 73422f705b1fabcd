#include "game/art/interface/ornaments.h"

#include "game/art/interface/brush.h"
#include "game/art/interface/panels.h"

#include <numbers>

namespace art {
// The letters of the name, 32 pixels high. Cut-outs follow the shape that they are cut from.
struct LogoLetter
{
    int width;
    std::vector<Spot> shape, hole;
};

static const std::vector<LogoLetter>& logoLetters()
{
    static const std::vector<LogoLetter> letters = {
        {27, {{0, 0}, {10, 0}, {14.5f, 18}, {19, 0}, {29, 0}, {19, 32}, {10, 32}}, {}}, // V
        {29,
         {{10, 0}, {19, 0}, {29, 32}, {19, 32}, {18, 27}, {11, 27}, {10, 32}, {0, 32}},
         {{14.5f, 9}, {16.6f, 20}, {12.4f, 20}}}, // A
        {27,
         {{0, 0}, {9, 0}, {17, 15}, {17, 0}, {26, 0}, {26, 32}, {17, 32}, {9, 17}, {9, 32}, {0, 32}},
         {}},                                                                             // N
        {26, {{0, 0}, {26, 0}, {26, 9}, {18, 9}, {18, 32}, {8, 32}, {8, 9}, {0, 9}}, {}}, // T
        {27,
         {{0, 0},
          {17, 0},
          {22, 2},
          {25, 6},
          {25, 14},
          {23, 18},
          {20, 20},
          {27, 32},
          {17, 32},
          {11, 22},
          {9, 22},
          {9, 32},
          {0, 32}},
         {{9, 8}, {15, 8}, {17, 10}, {17, 12}, {15, 15}, {9, 15}}}, // R
        {24,
         {{0, 0},
          {23, 0},
          {23, 8},
          {9, 8},
          {9, 12},
          {20, 12},
          {20, 20},
          {9, 20},
          {9, 24},
          {23, 24},
          {23, 32},
          {0, 32}},
         {}},                                                             // E
        {23, {{0, 0}, {9, 0}, {9, 24}, {23, 24}, {23, 32}, {0, 32}}, {}}, // L
    };
    return letters;
}

// Letters in evening colours, two pixels thick.
static Image paintLetter(const LogoLetter& letter, int height)
{
    const Color bands[] = {rgb(0xfffbd0), rgb(0xfff08a), rgb(0xffdc4e),
                           rgb(0xffc22f), rgb(0xffa02a), rgb(0xf77f2f)};
    Image face(letter.width + 4, height + 2), hole = face;
    fillPolygon(face, letter.shape, rgb(0xffffff));
    if (!letter.hole.empty()) fillPolygon(hole, letter.hole, ink);
    const auto open = [&](int x, int y) { return !face.at(x, y).a || hole.at(x, y).a; };
    Image image(face.width(), face.height());
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < face.width(); ++x) {
            if (open(x, y)) continue;
            Color color = bands[y * 6 / height];
            if (open(x, y - 1) || open(x - 1, y))
                color = rgb(0xffffff);
            else if (open(x, y + 1) || open(x + 1, y))
                color = mix(color, rgb(0xc8452f), 0.55f);
            image.set(x, y, color);
            for (int down = 1; down <= 2; ++down)
                if (open(x, y + down)) image.set(x, y + down, rgb(0xa02a52));
        }
    return outlined(outlined(image, ink, false));
}

// The name climbs a staircase.
static Image paintLogo()
{
    constexpr int rise = 4, height = 32, thick = 9;
    const int count = static_cast<int>(logoLetters().size());
    int width = 6;
    for (const LogoLetter& letter : logoLetters()) width += letter.width + 1;
    Image stairs(width, height + 6 + count * rise + thick), result = stairs;
    for (int i = 0, x = 2; i < count; ++i) {
        const int across = logoLetters()[static_cast<std::size_t>(i)].width + 1;
        const int top = (count - 1 - i) * rise + height + 3;
        stairs.fillRect(x, top, across, thick, rgb(0x7a4fd0));
        stairs.fillRect(x, top, across, 4, rgb(0x4cc0f8));
        stairs.fillRect(x, top, across, 1, rgb(0xd2f6ff));
        stairs.fillRect(x, top, 1, thick, rgb(0xd2f6ff));
        stairs.fillRect(x, top + thick - 2, across, 2, rgb(0x56359f));
        x += across;
    }
    result = outlined(outlined(stairs, ink, false));
    for (int i = 0, x = 2; i < count; ++i) {
        const LogoLetter& letter = logoLetters()[static_cast<std::size_t>(i)];
        result.draw(paintLetter(letter, height), x, (count - 1 - i) * rise);
        x += letter.width + 1;
    }
    // No backdrop shines through between letters: only what is open towards the edge stays clear.
    std::vector<std::pair<int, int>> open{{0, 0}};
    const Color clear{0, 0, 0, 0}, outside{1, 0, 0, 0};
    while (!open.empty()) {
        const auto [x, y] = open.back();
        open.pop_back();
        if (!result.inside(x, y) || result.at(x, y) != clear) continue;
        result.set(x, y, outside);
        for (const int way : {-1, 1}) open.insert(open.end(), {{x + way, y}, {x, y + way}});
    }
    replaceColor(result, clear, ink);
    replaceColor(result, outside, clear);
    return result;
}

// Rays that turn behind something won.
static void paintShine(Picture& result)
{
    constexpr int size = 120;
    Image image(size, size);
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float dx = static_cast<float>(x) + 0.5f - size / 2.f,
                        dy = static_cast<float>(y) + 0.5f - size / 2.f;
            const float distance = std::hypot(dx, dy) / (size / 2.f);
            const float ray = std::atan2(dy, dx) / std::numbers::pi_v<float> * 6;
            if (distance > 1 || ray - std::floor(ray) > 0.5f) continue;
            const int level = static_cast<int>((1 - distance) * 5) + 1; // in steps, as pixels fade
            image.set(x, y, {255, 244, 160, static_cast<std::uint8_t>(level * 38)});
        }
    result.image = std::move(image);
}

static constexpr std::string_view handRows = R"(
....WWW.........
...WWWWW........
...WWWWW........
...WWWWW........
...WWWWW........
...WWWWWWW......
...WWWWWWWWWW...
...WWWWKWWWWWWW.
WW.WWWWKWWKWWWWW
WWWWWWWKWWKWWKWW
WWWWWWWWWWKWWKWW
.WWWWWWWWWWWWWWW
.WWWWWWWWWWWWWWW
..WWWWWWWWWWWWW.
...WWWWWWWWWWWW.
....WWWWWWWWWW..
....rrrrrrrrrr..
....rrrrrrrrrr..
....mmmmmmmmmm..
)";

bool paintOrnament(std::string_view name, Picture& result)
{
    if (name == "logo") {
        result.image = paintLogo();
    } else if (name == "hand") {
        Image hand = drawRows(handRows);
        shadeBelow(hand, rgb(0xffffff), rgb(0xd3cdea));
        result.image = outlined(hand);
        result.pivot = {0.35f, 1}; // the tip of the finger
    } else if (name == "shine") {
        paintShine(result);
    } else if (name == "dot_on" || name == "dot_off") {
        Image dot(8, 8);
        fillRounded(dot, 0, 0, 8, 8, 3, ink);
        fillRounded(dot, 1, 1, 6, 6, 2, name == "dot_on" ? yellowTones.base : greyTones.base);
        if (name == "dot_on") dot.fillRect(2, 2, 2, 1, rgb(0xffffff));
        result.image = std::move(dot);
    } else if (name == "divider") {
        result.image = Image(6, 2);
        result.image.fillRect(0, 0, 6, 1, rgb(0xd9b48c));
        result.image.fillRect(0, 1, 6, 1, rgb(0xffffff));
        result.borders = {1, 1, 0, 0};
    } else {
        return false;
    }
    return true;
}
}
