#pragma once
#include "game/art/feature_art.h"

namespace mode_list {
extern const std::span<const ArtRow> cards; // a landscape for each mode, and the stars of a record
}
