#pragma once
#include "engine/vec2.h"

// Brings something nearer to a place that may move on: a thousandth of the way is left after 0.4 seconds.
inline Vec2 glide(Vec2 from, Vec2 to, float seconds) { return mix(to, from, std::exp2(-25 * seconds)); }
