#pragma once
#include "engine/assets.h"
#include "game/catalogues/asset_keys.h"

#include <string>
#include <string_view>
#include <vector>

namespace art {
// The climbing characters, their skins and icons, and the pets. `false`: the name belongs to another family.
//
// A character N stands in the pictures "character_N_idle_1" to 4, climbs in "character_N_1" to 4 (3 stands
// still on a stair) and plays the clips N + "_idle", "_left", "_right", "_drop", "_drop_hp", "_attack",
// "_ready", "_dash_left" and "_dash_right". The pivots suit the places where the game puts the climber
// (game/core/geometry.h): a little right of the feet for standing pictures, a stair's height below the feet
// for the others.
bool paintCharacter(std::string_view name, Picture& result);
bool clipCharacter(std::string_view name, Clip& result);

// A pet P stands in the pictures "pet_P_idle_1" and 2 and plays the clips "Pet_P_idle", "_left" and "_right";
// its level, when above 1, stands behind the clip's name ("Pet_dog_idle2") and behind P in a picture
// ("pet_dog2_idle_1").
bool paintPet(std::string_view name, Picture& result);
bool clipPet(std::string_view name, Clip& result);

// The keys of all skins, from which the names of their pictures and clips are built.
std::vector<std::string_view> skinKeys();
}
