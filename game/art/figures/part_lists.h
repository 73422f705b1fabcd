#pragma once
#include "game/art/figures/parts.h"

#include <span>

namespace art {
// One list for each kind of part; findPart looks through them.
std::span<const Part> headParts();
std::span<const Part> faceParts();
std::span<const Part> hairParts();
std::span<const Part> extraParts();
std::span<const Part> hatParts();
std::span<const Part> topParts();
std::span<const Part> legParts();
std::span<const Part> shoeParts();
std::span<const Part> toolParts();
std::span<const Part> backParts();
}
