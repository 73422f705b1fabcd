#pragma once
#include "game/kit/widgets.h"

#include <string>

// A framed panel of turning rays in a colour of the palette, behind the thing that a popup is about:
// `Kit::shine` can't be seen on a window's cream paper.
inline void showcase(const Layout& ui, Vec2 at, Vec2 size, std::string_view color = "purple")
{
    const auto pixels = [](float units) { return std::to_string(static_cast<int>(units / 3)) + '_'; };
    loopedSprite(ui, "showcase_" + std::string(color) + '_' + pixels(size.x) + pixels(size.y), 4, 0.14f, at);
}

// The dark strip along the screen's upper edge, on which a tall popup shows money or a line. It covers
// the lobby's counters, and the returned layout builds on it.
inline Layout moneyStrip(const Layout& ui)
{
    const Layout strip = ui.group("moneyStrip", {0, 592});
    strip.sprite(Kit::windowDark, {}, {714, 102}).object().scale.y = 0.9f;
    return strip;
}
