#pragma once
#include "engine/image.h"
#include "engine/vec2.h"

#include <string>
#include <string_view>

enum class Align { Left, Center, Right };

struct TextStyle
{
    float size = 30; // screen units
    Color color = rgb(0xffffff);
    Color outline = {0, 0, 0, 0};
    float outlineWidth = 0;
    Align align = Align::Center;
    float width = 0; // lines longer than this break; 0: only at line feeds
    float lineHeight = 1.2f;
    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};

// Draws text with all scripts of the game: Hangul, kana, Han, Cyrillic and accented Latin. "[RRGGBB]" changes
// the colour, "[-]" gives it back; a zero-width space lets a line end within a word. `scale` is the number of
// pixels for one screen unit.
Image drawText(std::string_view text, const TextStyle& style, float scale = 1);
Vec2 measureText(std::string_view text, const TextStyle& style);

// The style, with the text made smaller until it fits its room without cutting a word; a side of 0 is
// unlimited.
TextStyle fitText(std::string_view text, TextStyle style, Vec2 room);
