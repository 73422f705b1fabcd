#pragma once
#include "engine/layout.h"

// The house banner has the upper edge of a run to itself; all that keeps to that edge begins here.
constexpr Vec2 belowBanner{0, -26};
