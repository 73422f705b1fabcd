#pragma once
#include "game/kit/stair_items.h"

enum class BLOCK_TYPE;

// The families that belong to no feature.
std::span<const StairItemRow> commonItems();
const StairItemRow& goldStairCoin(BLOCK_TYPE type);
