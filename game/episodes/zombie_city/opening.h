/*
 * Declares the opening's cuts for whoever plays the story.
 */
#pragma once
#include "game/kit/story/CutScene.h"

namespace zombie_city {

extern const std::span<const Cut> opening;

}
