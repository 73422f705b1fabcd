#pragma once
#include "game/art/feature_art.h"
#include "game/core/ids/adventure.h"

namespace adventure {

// The clips of a trap, from the four pictures "adventure_snare_" + its name.
bool trapClip(std::string_view name, Clip& result);

// The clip of a skill and its pictures, in which "adventure_shot_" + its name comes down or shoots up.
bool skillClip(std::string_view name, Clip& result);
bool strikePicture(std::string_view name, Picture& result);

// What lies over the whole screen.
constexpr art::Size veilSize{120, 214};
Image paintVeil(BG_EFFECT effect, int frame);
template <BG_EFFECT effect> Image veil(int frame) { return paintVeil(effect, frame); }

}
