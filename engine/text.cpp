/*
 * Turns marked-up UTF-8 into coloured letters, parts them into lines and draws these into an
 * image. Measuring, fitting and drawing share the same steps, `readLetters` and then `breakLines`,
 * so a measured size agrees with what is drawn. Letter widths are kept as parts of the font size,
 * which lets `fitText` try many sizes on letters that were read once. Drawing walks the lines
 * twice when there is an outline, first for the outlines and then for the letters.
 */
#include "engine/text.h"

#include "engine/font.h"
#include "engine/letters.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <vector>

namespace {
struct Letter
{
    char32_t sign;
    Color color;
    float width;         // as a part of the font size; 0: it stands over the letter before it
    bool mayEnd = false; // a line, though no space follows
};

// A range of indices into the letters, without the one at `to`; spaces at its end are already left
// out.
struct Line
{
    std::size_t from = 0, to = 0;
    float width = 0; // in screen units
};

// Reads one UTF-8 sign and moves `place` behind it, by at least one byte, so loops over a text
// come to an end. `place` must lie within the text. A sequence that is cut short ends at the first
// byte that doesn't continue it, which is then read as the next sign.
char32_t nextSign(std::string_view text, std::size_t& place)
{
    const auto first = static_cast<std::uint8_t>(text[place++]);
    if (first < 0x80) return first;
    const int more = first >= 0xf0 ? 3 : first >= 0xe0 ? 2 : 1;
    // Keeps the lead byte's own bits: 0x1f, 0x0f or 0x07 for one, two or three more bytes. For C3
    // A9, 3 is shifted by 6 and joined with 0x29, which gives 0xE9, an é.
    char32_t sign = first & (0x3f >> more);
    for (int i = 0; i < more && place < text.size() && (text[place] & 0xc0) == 0x80; ++i)
        sign = sign << 6 | (text[place++] & 0x3f);
    return sign;
}

// "[RRGGBB]" begins a colour, "[-]" ends it; other brackets are plain text.
bool readColorMark(std::string_view text, std::size_t& place, std::vector<Color>& colors)
{
    const std::string_view rest = text.substr(place);
    if (rest.starts_with("[-]")) {
        // The lowest colour is the style's own and stays, so that `readLetters` can ask for
        // `back()` after any number of "[-]".
        if (colors.size() > 1) colors.pop_back();
        place += 3;
        return true;
    }
    std::uint32_t hex = 0;
    if (rest.size() < 8 || rest[7] != ']') return false;
    // All six places must be hex digits; "[00ff0g]" stays in the text, and `place` doesn't move.
    if (std::from_chars(rest.data() + 1, rest.data() + 7, hex, 16).ptr != rest.data() + 7) return false;
    colors.push_back(rgb(hex));
    place += 8;
    return true;
}

// One letter for each sign that is drawn or ends a line. Colour marks and zero-width spaces leave
// no letter of their own, and control signs other than the line feed are dropped.
std::vector<Letter> readLetters(std::string_view text, const TextStyle& style)
{
    std::vector<Letter> letters;
    letters.reserve(text.size());
    std::vector<Color> colors{style.color};
    for (std::size_t place = 0; place < text.size();) {
        if (text[place] == '[' && readColorMark(text, place, colors)) continue;
        constexpr char32_t accent = 0x301; // the font's own lies beside the letter, and too low
        constexpr char32_t breakHere = 0x200b;
        const char32_t sign = nextSign(text, place);
        if (sign == breakHere) {
            // The mark goes to the letter before it, where `mayBreak` finds it; at the start of a
            // text there is nothing to part.
            if (!letters.empty()) letters.back().mayEnd = true;
            continue;
        }
        if (sign == accent)
            letters.push_back({U'´', colors.back(), 0});
        else if (sign == U'\n')
            letters.push_back({sign, {}, 0});
        else if (sign >= U' ')
            letters.push_back({sign, colors.back(), Font::shared().advance(sign)});
    }
    return letters;
}

// Japanese and Chinese break between any two signs; Korean breaks at spaces like European languages.
bool isHanOrKana(char32_t c)
{
    // Hangul syllables, from 0xac00 to 0xd7a3, lie between these ranges, and that is what leaves
    // Korean to its spaces.
    return (c >= 0x2e80 && c < 0xa000) || (c >= 0xf900 && c < 0xfb00) || (c >= 0xff00 && c < 0xfff0) ||
           c >= 0x20000;
}

// The order of the tests matters: no line starts with a space by a break from here, and a space or
// a zero-width space before the place outweighs the lists of signs. One Han or kana neighbour is
// enough, so 日 may part from a Latin letter, but 本 not from 。 behind it.
bool mayBreak(const Letter& last, const Letter& next)
{
    const char32_t before = last.sign, after = next.sign;
    constexpr std::u32string_view neverLast = U"([{「『【〈《（“‘";
    constexpr std::u32string_view neverFirst =
        U")]}」』】〉》）”’、。，．,.!?:;！？：；%…・ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    if (after == U' ') return false;
    if (before == U' ' || last.mayEnd) return true;
    if (!isHanOrKana(before) && !isHanOrKana(after)) return false;
    return neverLast.find(before) == neverLast.npos && neverFirst.find(after) == neverFirst.npos;
}

// Where a word that is longer than its line may be parted.
bool isHyphenated(const Letter& last, const Letter& next) { return last.sign == U'-' && next.sign > U'9'; }

// Fills each line until a letter goes beyond the width, then goes back to the last good place and
// measures on from there. With letters and space 5 units wide and room for 20, "ab cd" overflows
// at d; the line ends before c, and its width is 10 without the space. An empty text still gives
// one empty line.
std::vector<Line> breakLines(const std::vector<Letter>& letters, const TextStyle& style)
{
    std::vector<Line> lines;
    const auto end = [&](std::size_t from, std::size_t to) {
        while (to > from && letters[to - 1].sign == U' ') --to;
        float width = 0;
        for (std::size_t i = from; i < to; ++i) width += letters[i].width;
        lines.push_back({from, to, width * style.size});
    };
    std::size_t start = 0, lastBreak = 0, lastHyphen = 0;
    float width = 0;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        if (letters[i].sign == U'\n') {
            end(start, i);
            // An older `lastHyphen` may remain, since it only counts when it lies beyond `start`.
            start = lastBreak = i + 1;
            width = 0;
            continue;
        }
        if (i > start && mayBreak(letters[i - 1], letters[i])) lastBreak = i;
        if (i > start && isHyphenated(letters[i - 1], letters[i])) lastHyphen = i;
        width += letters[i].width * style.size;
        // A hundredth spare: a text is often given exactly the width that was measured for it.
        if (style.width > 0 && width > style.width + 0.01f && i > start && letters[i].sign != U' ') {
            // Each choice lies beyond `start`, as the condition demands `i > start`. A single
            // letter wider than the line therefore stays on it, and the loop can't stand still.
            const std::size_t next = lastBreak > start    ? lastBreak
                                     : lastHyphen > start ? lastHyphen
                                                          : i; // a word longer than the line is cut
            end(start, next);
            start = lastBreak = next;
            width = 0;
            // The loop's own step then leads to `next`, whose width has to be counted again for
            // the new line.
            i = next - 1;
        }
    }
    end(start, letters.size());
    return lines;
}

// The widest piece that `breakLines` can keep whole, as a part of the font size. It parts at
// hyphens too, since a line may end there before a word has to be cut.
float longestWord(const std::vector<Letter>& letters)
{
    float longest = 0, width = 0;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        if (letters[i].sign == U'\n' || letters[i].sign == U' ' ||
            (i > 0 && (mayBreak(letters[i - 1], letters[i]) || isHyphenated(letters[i - 1], letters[i]))))
            width = 0;
        if (letters[i].sign != U' ') width += letters[i].width;
        longest = std::max(longest, width);
    }
    return longest;
}

Vec2 extent(const std::vector<Line>& lines, const TextStyle& style)
{
    float width = 0;
    for (const Line& line : lines) width = std::max(width, line.width);
    return {width, static_cast<float>(lines.size()) * style.size * style.lineHeight};
}

// Calls `put` for each letter with its glyph and the glyph's top left corner.
template <class Put>
void eachGlyph(const std::vector<Letter>& letters, const std::vector<Line>& lines, const TextStyle& style,
               float scale, Vec2 corner, float width, float outline, Put put)
{
    // Capitals and Hangul are both centred a little more than a third of the size above the base line.
    constexpr float centreAboveBase = 0.375f;
    // At size 30, line height 1.2 and scale 1, a line takes 36 pixels and its base lies 18 + 11.25
    // below its top.
    const float lineHeight = style.size * style.lineHeight * scale;
    const int size = static_cast<int>(std::lround(style.size * scale));
    float base = corner.y + lineHeight / 2 + centreAboveBase * style.size * scale;
    for (const Line& line : lines) {
        // Lines are aligned within `width`, which for `drawText` is that of the widest line and
        // not the style's.
        const float room = (width - line.width) * scale;
        float pen = corner.x + (style.align == Align::Left    ? 0
                                : style.align == Align::Right ? room
                                                              : room / 2);
        for (std::size_t i = line.from; i < line.to; ++i) {
            const Glyph& glyph = Font::shared().glyph(letters[i].sign, size, outline);
            const bool isAccent = letters[i].width == 0 && i > line.from;
            // The pen has already passed the letter that the accent belongs to, so its middle lies
            // half its width back.
            const float middle = isAccent ? pen - letters[i - 1].width * style.size * scale / 2 : 0;
            const int left = isAccent ? static_cast<int>(std::lround(middle)) - glyph.width / 2
                                      : static_cast<int>(std::lround(pen)) + glyph.left;
            put(letters[i], glyph, left, static_cast<int>(std::lround(base)) - glyph.top);
            // The pen keeps its fractions and only the places of glyphs are rounded; otherwise the
            // errors would add up along a line.
            pen += letters[i].width * style.size * scale;
        }
        base += lineHeight;
    }
}

// Calls `put` for each pixel of the image that the glyph covers, with so much of the colour as covers it.
template <class Put> void eachInked(Image& image, const Glyph& glyph, int left, int top, Color color, Put put)
{
    // The glyph is clipped to the image on all four sides, so `left` and `top` may be negative.
    const int width = image.width(), right = std::min(left + glyph.width, width);
    for (int y = std::max(top, 0); y < std::min(top + glyph.height, image.height()); ++y) {
        const std::uint8_t* const covers = glyph.cover.data() + (y - top) * glyph.width;
        Color* const row = image.data() + y * width;
        for (int x = std::max(left, 0); x < right; ++x)
            if (const int cover = covers[x - left])
                put(row[x], {color.r, color.g, color.b, static_cast<std::uint8_t>(color.a * cover / 255)}, x,
                    y);
    }
}
}

std::string withoutColorMarks(std::string_view text)
{
    // Bytes can be copied singly, because no byte within a longer UTF-8 sign equals '['. The
    // colours are read only to be thrown away.
    std::string plain;
    std::vector<Color> colors;
    for (std::size_t place = 0; place < text.size();)
        if (text[place] != '[' || !readColorMark(text, place, colors)) plain += text[place++];
    return plain;
}

Vec2 measureText(std::string_view text, const TextStyle& style)
{
    return extent(breakLines(readLetters(text, style), style), style);
}

// The width is settled first and in one step: a word 12 sizes wide at size 30 needs 360, so a room
// of 300 gives size 25. The height is then tried in steps of 4 percent, with the lines broken anew
// each time.
TextStyle fitText(std::string_view text, TextStyle style, Vec2 room)
{
    if (room == Vec2{}) return style;
    const std::vector<Letter> letters = readLetters(text, style);
    // Taken from the size that was asked for. It bounds only the search by height, which ends
    // after 30 steps at most, even if the text is still too high.
    const float smallest = style.size * 0.3f;
    if (room.x > 0) {
        style.width = room.x;
        if (const float word = longestWord(letters); word * style.size > room.x) style.size = room.x / word;
    }
    // The space between lines needs no room below the last one.
    const auto height = [&] {
        const auto lines = static_cast<float>(breakLines(letters, style).size());
        return style.size * ((lines - 1) * style.lineHeight + 1);
    };
    while (room.y > 0 && style.size > smallest && height() > room.y) style.size *= 0.96f;
    return style;
}

Image drawText(std::string_view text, const TextStyle& style, float scale)
{
    const std::vector<Letter> letters = readLetters(text, style);
    const std::vector<Line> lines = breakLines(letters, style);
    const Vec2 size = extent(lines, style);
    // A clear outline counts as none, which saves the first pass and its margin.
    const float outline = style.outline.a ? style.outlineWidth * scale : 0;

    // Room for the outline and for what reaches beyond its line; the same on all sides, so that the middle
    // stays.
    const int margin = static_cast<int>(std::ceil(outline * 1.5f + style.size * scale * 0.15f)) + 1;
    const Vec2 corner{static_cast<float>(margin), static_cast<float>(margin)};
    Image image(static_cast<int>(std::ceil(size.x * scale)) + 2 * margin,
                static_cast<int>(std::ceil(size.y * scale)) + 2 * margin);

    // All outlines lie behind all letters, and where two meet they don't add up.
    if (outline > 0)
        eachGlyph(letters, lines, style, scale, corner, size.x, outline,
                  [&](const Letter&, const Glyph& glyph, int left, int top) {
                      eachInked(image, glyph, left, top, style.outline,
                                [](Color& under, Color ink, int, int) {
                                    // The stronger cover wins instead of being blended, so
                                    // overlapping half-clear outlines don't grow darker where
                                    // letters stand close.
                                    if (ink.a > under.a) under = ink;
                                });
                  });
    eachGlyph(letters, lines, style, scale, corner, size.x, 0,
              [&](const Letter& letter, const Glyph& glyph, int left, int top) {
                  eachInked(image, glyph, left, top, letter.color,
                            [&](Color& under, Color ink, int x, int y) {
                                if (ink.a == 255)
                                    under = ink;
                                else
                                    image.blend(x, y, ink);
                            });
              });
    return image;
}
