#pragma once
#include "game/kit/stair_items.h"

namespace adventure {

// Monsters to kick away, and in a battle the spells that hit the opponent.
extern const StairItemRow stairMonsters[1];

}
