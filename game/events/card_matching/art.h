/*
 * Declares the event's picture and sound tables for its feature record.
 */
#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace card_matching {

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

}
