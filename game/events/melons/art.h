#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace melons {

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

}
