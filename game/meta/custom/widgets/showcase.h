#pragma once
#include "game/kit/figures.h"

namespace custom {

// The figure, standing on the origin, so that one part of it can be judged: a record's mark stands beside
// it, and for an effect it stops in mid-step.
void showcase(const Layout& ui, const PlayerCustomMove& rig, CUSTOM_ID slot, std::uint8_t value);

// Says that today is the day of the boxes.
void bonusSign(const Layout& ui, Vec2 at);

}
