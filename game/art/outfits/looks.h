#pragma once
#include "game/art/figures/wardrobe.h"

namespace art {
// What each part of a slot adds to the look of a figure (game/art/figures/figure.h), by the part's key.
std::span<const Outfit> bodyLooks();
std::span<const Outfit> hairLooks();
std::span<const Outfit> faceLooks();
std::span<const Outfit> topLooks();
std::span<const Outfit> pantsLooks();
std::span<const Outfit> shoesLooks();
std::span<const Outfit> accessoryLooks();
std::span<const Outfit> accessory2Looks();
std::span<const Outfit> wingLooks();
std::span<const Outfit> petBodyLooks();
std::span<const Outfit> petHairLooks();
std::span<const Outfit> petFaceLooks();
std::span<const Outfit> petTopLooks();
std::span<const Outfit> petAccessoryLooks();
std::span<const Outfit> petWingLooks();
}
