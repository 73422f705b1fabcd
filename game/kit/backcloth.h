#pragma once
#include "engine/layout.h"
#include "engine/world.h"

#include <algorithm>

// A still, opaque picture of 320 × 540 pixels that fills a window of any shape and keeps touches from what
// lies behind it, which needs no drawing then. Every shape shows its middle 240 × 426 pixels.
inline void backcloth(const Layout& ui, std::string_view picture)
{
    constexpr Vec2 painted{960, 1620};
    const Vec2 screen = World::current().screenSize();
    ui.shade(1);
    ui.sprite(picture, {}, painted * std::max({1.0f, screen.x / painted.x, screen.y / painted.y}));
}
