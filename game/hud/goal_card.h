#pragma once
#include "engine/layout.h"

// What a run asks of the player, with the picture of whom or what it is about. It stands below the counter,
// clear of the mode's banner, and goes with the first step. `top` is the layout of a ModeHud.
void goalCard(const Layout& top, std::string_view picture, std::string_view goal, std::string_view how);
