#include "engine/font.h"
#include "engine/text.h"

#include <gtest/gtest.h>

namespace {
int pixelsOf(const Image& image, Color wanted)
{
    int count = 0;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) count += image.at(x, y) == wanted;
    return count;
}

int linesOf(std::string_view text, float width)
{
    const TextStyle style{.size = 20, .width = width, .lineHeight = 1};
    return static_cast<int>(measureText(text, style).y / 20 + 0.5f);
}

// The columns in which two pictures of one size differ, from left to right.
std::vector<int> differences(const Image& one, const Image& other)
{
    std::vector<int> columns;
    for (int x = 0; x < one.width(); ++x)
        for (int y = 0; y < one.height(); ++y)
            if (!(one.at(x, y) == other.at(x, y))) {
                columns.push_back(x);
                break;
            }
    return columns;
}
}

TEST(Text, AnAccentStandsOverTheLetterBeforeIt)
{
    const TextStyle style{.size = 60};
    const Image plain = drawText("ннн", style), accented = drawText("нн\u0301н", style);
    ASSERT_EQ(plain.width(), accented.width());
    const std::vector<int> accent = differences(plain, accented);
    ASSERT_FALSE(accent.empty());
    EXPECT_GT(accent.front(), plain.width() / 3);
    EXPECT_LT(accent.back(), plain.width() * 2 / 3);
}

TEST(Text, SharedCharactersHaveTheFormsOfTheLanguage)
{
    const auto drawn = [](HanForms forms) {
        Font::setHanForms(forms);
        return drawText("直", {.size = 60});
    };
    const Image korean = drawn(HanForms::Korean), simplified = drawn(HanForms::Simplified);
    EXPECT_FALSE(differences(korean, simplified).empty());
    EXPECT_TRUE(differences(korean, drawn(HanForms::Korean)).empty());
}

TEST(Text, MarksChangeTheColourAndTakeNoRoom)
{
    const TextStyle style{.size = 40, .color = rgb(0x00ff00)};
    EXPECT_EQ(measureText("a[ff0000]b[-]c", style), measureText("abc", style));
    const Image image = drawText("I[ff0000]I[0000ff]I[-]I[-]I", style);
    EXPECT_GT(pixelsOf(image, rgb(0x0000ff)), 20);
    EXPECT_EQ(pixelsOf(image, rgb(0xff0000)), 2 * pixelsOf(image, rgb(0x0000ff)));
    EXPECT_EQ(pixelsOf(image, rgb(0x00ff00)), 2 * pixelsOf(image, rgb(0x0000ff)));
    EXPECT_GT(measureText("[level 3]", style).x, measureText("level 3", style).x); // no colour, so plain text
}

TEST(Text, LinesBreakAsTheirLanguageDoes)
{
    const auto width = [](std::string_view text) { return measureText(text, {.size = 20}).x; };
    struct Case
    {
        std::string_view text, longest;
        int lines;
    };
    const Case cases[] = {
        {"go up now", "go up now", 1},
        {"go up now", "go up", 2},
        {"계단을 오르자", "계단을", 2}, // Korean words stay whole
        {"계단을 오르자", "계단을 오르", 2},
        {"階段を登ろう", "階段を", 2},       // Japanese breaks anywhere
        {"階段。登ろう。", "階段", 4},       // but no line begins with a full stop
        {"endlessstaircase", "endlesss", 2}, // a word without room is cut
        {"a check-in day", "a check-", 3},   // others stay whole, in spite of a hyphen
        {"one\ntwo\n\nfour", "one two three", 4},
        {"/home/\u200bann/\u200bnew.png", "/home/ann/", 2}, // a zero-width space breaks, and takes no room
    };
    for (const Case& c : cases)
        EXPECT_EQ(linesOf(c.text, width(c.longest)), c.lines) << c.text << " / " << c.longest;
}

TEST(Text, EveryLanguageHasLettersAndOutlinesSurroundThem)
{
    const TextStyle style{.size = 40, .outline = rgb(0x0000ff), .outlineWidth = 3};
    for (const std::string_view text : {"가", "あ", "階", "Ж", "É", "ß", "ñ", "7"}) {
        const Image image = drawText(text, style);
        const int inside = pixelsOf(image, rgb(0xffffff)), outline = pixelsOf(image, rgb(0x0000ff));
        EXPECT_GT(inside, 30) << text;
        EXPECT_GT(outline, 60) << text;
        for (int x = 0; x < image.width(); ++x) // nothing is cut off
            EXPECT_TRUE(image.at(x, 0).a == 0 && image.at(x, image.height() - 1).a == 0) << text;
    }
}

TEST(Text, WidthsDontDependOnTheWindow)
{
    const TextStyle style{.size = 30};
    const float width = measureText("Vantrel 12,345", style).x;
    for (const float scale : {0.75f, 1.0f, 2.0f}) {
        const Image image = drawText("Vantrel 12,345", style, scale);
        int from = image.width(), to = 0;
        for (int x = 0; x < image.width(); ++x)
            for (int y = 0; y < image.height(); ++y)
                if (image.at(x, y).a > 100) from = std::min(from, x), to = std::max(to, x + 1);
        EXPECT_NEAR(static_cast<float>(to - from), width * scale, 4) << scale;
    }
}

TEST(Text, ShrinksToItsRoomWithoutCuttingWords)
{
    const TextStyle style{.size = 40};
    const TextStyle one = fitText("Characters", style, {100, 50});
    EXPECT_NEAR(measureText("Characters", one).x, 100, 1);
    EXPECT_NEAR(measureText("Characters", one).y, one.size * one.lineHeight, 0.1f); // still one line
    const TextStyle many = fitText("So many words that they need many lines", style, {200, 90});
    EXPECT_LE(measureText("So many words that they need many lines", many).y, 100);
    EXPECT_EQ(fitText("OK", style, {200, 60}).size, 40);
    const float half = measureText("Mondlicht-", style).x;
    EXPECT_EQ(fitText("Mondlicht-Boxer", style, {half, 100}).size, 40) << "it may be parted at its hyphen";
}
