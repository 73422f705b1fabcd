#pragma once
#include "engine/assets.h"

#include <string_view>

// The climbing characters, their skins and icons, and the pets. `false`: the name belongs to another family.
//
// A character N stands in the pictures "character_N_idle_1" to 4, climbs in "character_N_1" to 4 (3 stands
// still on a stair) and plays the clips N + "_idle", "_left", "_right", "_drop", "_drop_hp", "_attack",
// "_ready", "_dash_left" and
// "_dash_right". Standing pictures are hung up at the feet; those on the stairs at the place that a step
// leads to, which lies beside and below the feet.
bool paintCharacter(std::string_view name, Picture& result);
bool clipCharacter(std::string_view name, Clip& result);
