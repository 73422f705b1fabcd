#pragma once
#include "engine/layout.h"

struct RaysLook
{
    float size = 300;
    float seconds = 16; // of one turn
    float alpha = 1;
    bool real = false; // they turn while the game's clock stands
};

// The rays that turn behind a prize.
Object& turningRays(const Layout& ui, Vec2 at, const RaysLook& look);
