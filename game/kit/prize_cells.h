#pragma once
#include "engine/layout.h"
#include "game/kit/rewards.h"

#include <span>

// Prizes that come one after the other, in rows centred at a place: the taken ones are ticked, and the next
// is lit.
void prizeCells(const Layout& ui, Vec2 at, std::span<const Reward> prizes, int taken, int columns,
                float size = 104);
