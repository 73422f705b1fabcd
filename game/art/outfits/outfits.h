#pragma once
#include "engine/assets.h"

#include <string>
#include <string_view>

namespace art {
// The custom character and pet. A figure's name lists its layers as slot=value, from the back to the front
// (game/visuals/LayerRig.h): "custom[0=1,4=0,3=7]", "custompet[0=0,1=12]". One picture is painted of them
// all, so that they share lines and outline as the pieces of a painted character do.

// Empty for any other name. With its look, the character has all pictures and clips of figures/figures.h.
std::string lookOfCustomCharacter(std::string_view name);

// The pet plays its name with "_idle", "_left" and "_right".
bool clipCustomPet(std::string_view name, Clip& result);

// The pet's pictures, the icons of all parts and their badges, and the stones that mark a record.
bool paintOutfitArt(std::string_view name, Picture& result);
}
