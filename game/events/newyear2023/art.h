/*
 * Declares the event's picture table for its feature record.
 */
#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace newyear2023 {

extern const std::span<const ArtRow> pictures;

}
