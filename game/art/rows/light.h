#pragma once
#include "game/art/feature_art.h"
#include "game/art/palette.h"

namespace art {
// Rays from a glow, which lies `aside` pixels from the middle. They turn by one ray in four frames.
Image paintRays(Size size, Ramp ramp, int frame = 0, int aside = 0);

// The same in a frame, by name: "showcase_" + colour_width_height_frame, such as "showcase_teal_180_100_1".
bool paintShowcase(std::string_view name, Picture& result);
}
