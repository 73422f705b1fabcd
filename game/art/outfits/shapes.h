#pragma once
#include "game/art/figures/parts.h"

#include <span>

namespace art {
// The shapes that were made for the wardrobe of the custom character and pet; any figure may wear them.
std::span<const Part> outfitHeadParts();
std::span<const Part> outfitFaceParts();
std::span<const Part> outfitHairParts();
std::span<const Part> outfitExtraParts();
std::span<const Part> outfitHatParts();
std::span<const Part> outfitTopParts();
std::span<const Part> outfitLegParts();
std::span<const Part> outfitShoeParts();
std::span<const Part> outfitToolParts();
std::span<const Part> outfitBackParts();
}
