/*
 * Declares the picture table that the event's feature record points at.
 */
#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace vacation {

extern const std::span<const ArtRow> pictures;

}
