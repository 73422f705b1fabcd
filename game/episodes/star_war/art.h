#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace star_war {

// Of the twelve stages on their map, whose road is painted through them.
constexpr Vec2 stagePlaces[] = {{230, -495},  {30, -495}, {-190, -430}, {-254, -285},
                                {-216, -144}, {-85, -28}, {95, 35},     {230, 132},
                                {227, 264},   {96, 356},  {-89, 347},   {-251, 292}};

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

}
