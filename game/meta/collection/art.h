#pragma once
#include "game/art/feature_art.h"
#include "game/core/ids/missions.h"

#include <span>
#include <string>

namespace collection {

extern const std::span<const ArtRow> pictures;

// The picture of what a condition is about.
std::string emblemOf(CHARACTER_TITLE_CONDITION_TYPE kind, int subject);

}
