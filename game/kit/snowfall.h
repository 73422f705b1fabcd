#pragma once
#include "engine/layout.h"

// Flakes that drift down over a picture of this size, for ever.
void snowfall(const Layout& ui, Vec2 at, Vec2 size, int flakes = 28);
