#pragma once
#include "engine/layout.h"

struct RaysLook
{
    float size = 300;
    float seconds = 16; // of one turn
    float alpha = 1;
    bool real = false; // they turn while the game's clock stands
};

// Rays that the caller turns, scales or fades. The picture `Kit::shine` is only for those that stand still.
Object& addRays(const Layout& ui, Vec2 at, float size);

// The rays that turn behind a prize.
Object& turningRays(const Layout& ui, Vec2 at, const RaysLook& look);
