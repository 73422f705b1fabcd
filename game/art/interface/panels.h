#pragma once
#include "engine/assets.h"
#include "game/art/palette.h"

#include <string_view>

namespace art {
// Windows, title bands, buttons, gauges and everything else that stretches.
bool paintPanel(std::string_view name, Picture& result);

// The look of a raised, rounded block: outline, light upper edge, face and a thick lower edge.
Image raisedBlock(int width, int height, int radius, const Ramp& tones, int depth, bool pressed);
}
