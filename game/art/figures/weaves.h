#pragma once
#include "game/art/palette.h"

#include <string_view>

namespace art {
struct Weave;
const Weave* findWeave(std::string_view name); // an unknown name is logged

// Cloth or hair with a pattern.
struct Fabric
{
    const Weave* weave = nullptr; // none: plain
    Ramp ground{}, thread{};

    // The colour at a pixel, counted from the top left corner of a shape of this height.
    Ramp at(int x, int y, int height) const;
};
}
