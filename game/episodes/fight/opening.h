/*
 * Offers the opening's cuts to other files without showing their table.
 */
#pragma once
#include "game/kit/story/CutScene.h"

namespace fight {

extern const std::span<const Cut> opening;

}
