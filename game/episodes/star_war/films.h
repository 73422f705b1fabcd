/*
 * Offers both films as read-only views of their cuts.
 */
#pragma once
#include "game/kit/story/CutScene.h"

namespace star_war {

extern const std::span<const Cut> openingFilm, endingFilm;

}
