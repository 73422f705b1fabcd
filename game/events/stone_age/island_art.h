#pragma once
#include "engine/image.h"
#include "game/art/feature_art.h"

#include <span>

namespace stone_age {

constexpr art::Size chart{206, 156};

// The ground of a stage map: a plateau with cliffs, seen from above and a little from the front.
struct Island
{
    std::uint32_t ground[3]; // from dark to light
    std::uint32_t cliff;
    std::uint32_t flood, foam;     // what lies around it, and flows in its river
    std::span<const Vec2> river{}; // in pixels from the middle, y down; it springs from a pool
    float pool = 0;                // its radius
    int seed = 0;
};

Image paintIsland(const Island& island);

}
