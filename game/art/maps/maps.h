#pragma once
#include "engine/assets.h"
#include "game/core/ids/catalogue.h"

#include <string_view>

namespace art {
// Stairs, backdrops and the effects that belong to a map.
bool paintMap(std::string_view name, Picture& result);
bool clipMap(std::string_view name, Clip& result);

// A small picture of a map with its stairs, 150 × 150 pixels.
Image mapSample(MAP_ID map);

// A block in pixels. Blocks touch at their corners: the next one lies a block's width to the side and its
// height up.
constexpr int blockWidth = 37, blockHeight = 20;

// A backdrop tile in pixels. Its natural size is a fifth of what it covers, since the backdrop enlarges it by
// five.
constexpr int tileWidth = 300, tileHeight = 270;
}
