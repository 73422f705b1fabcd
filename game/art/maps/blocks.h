#pragma once
#include "engine/image.h"

#include <cstdint>
#include <string_view>

enum class Front {
    Plain,
    Bricks,
    Planks,
    Stones,
    Stripes,
    Dots,
    Checks,
    Panels,
    Ice,
    Grass,
    Cloud,
    Glass,
    Tiles,
    Scales,
};

// A stair: a bright top that the foot stands on and a front that shows the material.
struct BlockLook
{
    std::uint32_t top, front;
    Front pattern = Front::Plain;
    std::uint32_t accent = 0xffffff;
};

Image paintBlock(const BlockLook& look);

// The same stair without colour, for what the player doesn't own yet.
Image withoutColor(Image block);

// The stair by the name of its sprite, "Staircase_" and so on; false for any other name.
bool paintStair(std::string_view name, Image& result);
