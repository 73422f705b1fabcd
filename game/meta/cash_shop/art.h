#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace cash_shop {
extern const std::span<const ArtRow> pictures;
}
