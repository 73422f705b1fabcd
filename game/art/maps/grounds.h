#pragma once
#include "game/art/maps/backdrop.h"

// What stands on the ground of a map and how high it reaches. The climber's feet are 180 pixels above the
// lowest edge when a run starts, and the lowest 50 pixels are hidden on most screens.
void cityGround(Scenery&, const Air&);
