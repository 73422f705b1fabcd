#pragma once
#include "engine/image.h"
#include "game/core/ids/catalogue.h"

#include <cstdint>
#include <string>
#include <string_view>

namespace art {
// A stair has a bright top that the foot stands on and a front that shows its material.
struct BlockTones
{
    Color top, topDark;
    Color base, dark, light;
    Color accent, accentDark, accentLight;
};

// Paints the front, the part below the top.
using Front = void(Image&, const BlockTones&);

namespace front {
constexpr int left = 1, width = 35, under = 7, height = 12; // its place in the picture

// Built
Front plain, bricks, planks, boards, stones, tiles, panels, roof, weave, barrel, columns, mosaic;
// Patterns
Front stripes, upright, dots, checks, layers, waves, zigzag, lines, honeycomb, rainbow, keys, pianoKeys,
    lights, pixels;
// Nature
Front grass, snow, ice, glass, facets, cloud, flames, fur, feathers, seeds, holes, leaves, log;
// Sweet and savoury; the top's colour runs down over the front
Front drip, sprinkles, pepperoni, wafer;
// Two eyes and a mouth; a muzzle or a beak in the second colour
Front face, muzzle, beak;
} // namespace front

struct BlockLook
{
    std::string_view name;
    std::uint32_t top, base, accent;
    Front* front = front::plain;
    std::string_view icon = {}; // shown in the middle
};

// The rows of all stairs: "main", "jungle" and so on for maps, and the skins by their catalogue names.
const BlockLook* findStair(std::string_view name);
const BlockLook* findSkin(std::string_view name);

// The sprite of an owned map's stairs, such as "Staircase_jungle".
std::string stairName(MAP_ID map);

Image paintBlock(const BlockLook& look);
// Rows of signs from the top, separated by blanks; none for an unknown name.
std::string_view blockIcon(std::string_view name);

// Paints the stair of a sprite's name, "Staircase_" and so on; false for any other name.
bool paintStair(std::string_view name, Image& result);
}
