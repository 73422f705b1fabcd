#include "game/art/interface/ornaments.h"

#include "game/art/interface/brush.h"
#include "game/art/interface/panels.h"

#include <numbers>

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

// The name climbs a staircase.
static Image paintLogo()
{
    constexpr int rise = 3, height = 32, steps = 7;
    const Color bands[] = {rgb(0xfffbd0), rgb(0xfff08a), rgb(0xffdc4e),
                           rgb(0xffc22f), rgb(0xffa02a), rgb(0xf77f2f)};
    Image letters(200, 70), stairs(200, 70);
    int x = 4;
    for (int i = 0; i < steps; ++i) {
        const LogoLetter& letter = logoLetters()[static_cast<std::size_t>(i)];
        const int top = 2 + (steps - 1 - i) * rise;
        Image face(letter.width + 4, height + 4);
        fillPolygon(face, letter.shape, rgb(0xffffff));
        Image hole(letter.width + 4, height + 4);
        if (!letter.hole.empty()) fillPolygon(hole, letter.hole, ink);
        for (int row = 0; row < height; ++row)
            for (int column = 0; column < face.width(); ++column) {
                if (!face.at(column, row).a || hole.at(column, row).a) continue;
                const auto open = [&](int dx, int dy) {
                    return !face.at(column + dx, row + dy).a || hole.at(column + dx, row + dy).a;
                };
                Color color = bands[row * 6 / height];
                if (open(0, -1) || open(-1, 0)) color = rgb(0xffffff);
                if (open(0, 1) || open(1, 0)) color = mix(color, rgb(0xc8452f), 0.55f);
                letters.set(x + column, top + row, color);
            }
        const int slab = top + height + 1, right = i == steps - 1 ? x + letter.width + 2 : x + letter.width;
        stairs.fillRect(x - 2, slab, right - x + 2, 8, rgb(0x5b3fb0));
        stairs.fillRect(x - 2, slab, right - x + 2, 3, rgb(0x58c8ff));
        stairs.fillRect(x - 2, slab, right - x + 2, 1, rgb(0xc9f4ff));
        stairs.fillRect(right - 1, slab + 1, 1, 7, rgb(0x432a86));
        x += letter.width;
    }
    Image depth(letters.width(), letters.height()); // the letters' thickness, below them
    for (int row = 0; row < letters.height(); ++row)
        for (int column = 0; column < letters.width(); ++column)
            if (letters.at(column, row).a)
                for (int down = 1; down <= 2; ++down) depth.set(column, row + down, rgb(0xa02a52));
    depth.draw(letters, 0, 0);
    Image result = outlined(stairs);
    result.draw(outlined(depth, ink, false), 0, 0);
    const Image whole = outlined(result, ink, false);
    Image cut(x + 6, 66);
    cut.draw(whole, 0, 0);
    return cut;
}

// A thick line with round ends.
static void stroke(Image& image, std::initializer_list<Spot> path, float width, Color color)
{
    const Spot* from = path.begin();
    for (const Spot* to = from + 1; to != path.end(); from = to++) {
        const float length = std::hypot(to->x - from->x, to->y - from->y);
        for (float along = 0; along <= length; along += 0.5f) {
            const float part = length > 0 ? along / length : 0;
            fillDisc(image, from->x + (to->x - from->x) * part, from->y + (to->y - from->y) * part, width / 2,
                     color);
        }
    }
}

static void paintRunButton(bool turn, bool pressed, Picture& result)
{
    Picture block;
    paintPanel(turn ? (pressed ? "round_blue_pressed" : "round_blue")
                    : (pressed ? "round_orange_pressed" : "round_orange"),
               block);
    constexpr int width = 84, height = 66;
    Image image(width, height);
    const int left = 17, bottom = 20; // what of the small button keeps its size
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int fromX = x < left ? x : x >= width - left ? x - width + block.image.width() : left;
            const int fromY = y < 16 ? y : y >= height - bottom ? y - height + block.image.height() : 17;
            image.set(x, y, block.image.at(fromX, fromY));
        }
    Image sign(44, 40);
    const Color white = rgb(0xffffff);
    if (turn) {
        fillPolygon(sign, {{1, 13}, {17, 0}, {17, 26}}, white);
        stroke(sign, {{15, 13}, {28, 13}, {33, 15}, {36, 19}, {36, 24}, {33, 28}, {28, 30}, {14, 30}}, 9,
               white);
    } else {
        fillPolygon(sign, {{22, 0}, {39, 17}, {30, 17}, {30, 25}, {14, 25}, {14, 17}, {5, 17}}, white);
        sign.fillRect(14, 28, 16, 6, white);
    }
    for (int again = 0; again < 2; ++again) shadeBelow(sign, white, rgb(0xd3cdea));
    const Image drawn = outlined(sign);
    image.draw(drawn, (width - drawn.width()) / 2, pressed ? 16 : 13);
    result.image = std::move(image);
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
    const bool pressed = name.ends_with("_pressed");
    if (name.starts_with("run_turn") || name.starts_with("run_climb")) {
        paintRunButton(name.starts_with("run_turn"), pressed, result);
        return true;
    }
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
