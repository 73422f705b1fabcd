#pragma once
#include "game/core/ids/custom_parts.h"
#include <span>

// Accessories that have moved to the second slot, where they have the same names. In the first slot they are
// no longer offered or counted.
std::span<const CUSTOM_ACCESSORY_ID> movedAccessories();
bool isMovedAccessory(CUSTOM_ACCESSORY_ID accessoryID);
