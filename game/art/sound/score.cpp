#include "game/art/sound/score.h"

#include "engine/random.h"

#include <algorithm>

namespace art {
const std::array<int, 7>& scaleSteps(std::string_view scale)
{
    // Scales of five notes repeat the two that they leave out, so that every degree exists.
    static const std::pair<std::string_view, std::array<int, 7>> scales[] = {
        {"major", {0, 2, 4, 5, 7, 9, 11}},    {"minor", {0, 2, 3, 5, 7, 8, 10}},
        {"harmonic", {0, 2, 3, 5, 7, 8, 11}}, {"dorian", {0, 2, 3, 5, 7, 9, 10}},
        {"lydian", {0, 2, 4, 6, 7, 9, 11}},   {"mixolydian", {0, 2, 4, 5, 7, 9, 10}},
        {"china", {0, 2, 4, 4, 7, 9, 9}},     {"korea", {0, 2, 2, 5, 7, 9, 9}},
        {"blues", {0, 3, 3, 5, 7, 10, 10}}};
    for (const auto& [name, steps] : scales)
        if (name == scale) return steps;
    return scales[0].second;
}

Line writeMelody(std::string_view text)
{
    Line line;
    for (const char c : text) {
        if (c >= '1' && c <= '7')
            line.push_back(c - '1');
        else if (c == '-')
            line.push_back(held);
        else if (c == '.')
            line.push_back(rest);
        else if (c == '\'')
            line.back() += 7;
        else if (c == ',')
            line.back() -= 7;
    }
    return line;
}

namespace {
// A bar's rhythm, and how far each of its notes lies above the chord's root. Notes on the beat belong to the
// chord.
struct Figure
{
    std::string_view rhythm; // "x" strikes, "-" goes on
    std::array<int, 8> heights{};
};

constexpr std::string_view rhythms4[] = {"x-xxx-x-", "x-x-xxx-", "xxx-x-x-",
                                         "x--xx-x-", "x-xx-xx-", "xxxxx-x-"};
constexpr std::string_view rhythms3[] = {"x-x-x-", "x--xx-", "x-xxx-", "xxx-x-"};
constexpr std::string_view endings4[] = {"x-x-x---", "xxx-x---", "x--xx---"};
constexpr std::string_view endings3[] = {"x-x---", "x-----", "xxx---"};

Figure inventFigure(Random& random, std::string_view rhythm)
{
    constexpr int chordNotes[] = {0, 2, 4, 7};
    Figure figure{.rhythm = rhythm};
    int place = random.range(0, 3);
    const int direction = random.range(0, 2) ? 1 : -1;
    int before = 0;
    for (std::size_t i = 0; i < rhythm.size(); ++i) {
        if (rhythm[i] != 'x') continue;
        if (i % 2 == 0) { // on the beat: the next note of the chord, mostly in one direction
            if (i > 0) place += random.range(0, 4) ? direction : -direction;
            if (place < 0 || place > 3) place = std::clamp(place, 0, 3) + (place < 0 ? 1 : -1);
            figure.heights[i] = chordNotes[place];
        } else { // between the beats: a neighbour of the note before
            figure.heights[i] = before + (random.range(0, 3) ? direction : -direction);
        }
        before = figure.heights[i];
    }
    return figure;
}
}

Line composeMelody(const Piece& piece, std::uint32_t seed)
{
    Random random(seed);
    const bool waltz = piece.beats == 3;
    const auto choose = [&](const auto& four, const auto& three) {
        return waltz ? three[random.range(0, static_cast<int>(std::size(three)))]
                     : four[random.range(0, static_cast<int>(std::size(four)))];
    };
    // The song's own figures: one that returns, its answer, and a third for the middle.
    const Figure theme = inventFigure(random, choose(rhythms4, rhythms3));
    const Figure answer = inventFigure(random, choose(rhythms4, rhythms3));
    const Figure middle = inventFigure(random, choose(rhythms4, rhythms3));
    const Figure open = inventFigure(random, choose(endings4, endings3));
    const Figure close = inventFigure(random, choose(endings4, endings3));
    const Figure* const bars[16] = {&theme,  &answer, &theme,  &open, &theme, &answer, &theme, &close,
                                    &middle, &theme,  &middle, &open, &theme, &answer, &theme, &close};
    Line line;
    int last = 4, bar = 0;
    for (const char chord : piece.chords) {
        if (chord == ' ') continue;
        const Figure& figure = *bars[bar];
        int root = chord - '1';
        const int first = figure.heights[0];
        // Near the note before, but drawn towards the middle of the range, which lies higher in the third
        // phrase.
        const int target = (last + (bar / 4 == 2 ? 7 : 4)) / 2;
        while (root + first > target + 3) root -= 7;
        while (root + first < target - 3) root += 7;
        while (root + *std::ranges::max_element(figure.heights) > 11) root -= 7;
        const std::size_t final = figure.rhythm.find_last_of('x');
        for (std::size_t i = 0; i < figure.rhythm.size(); ++i) {
            if (figure.rhythm[i] != 'x') {
                line.push_back(held);
                continue;
            }
            last = root + figure.heights[i];
            if (&figure == &close && i == final && chord == '1') last = last > 3 ? 7 : 0; // home
            line.push_back(last);
        }
        ++bar;
    }
    return line;
}
}
