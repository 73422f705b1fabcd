#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace rice_cake {

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

}
