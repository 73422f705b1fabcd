#pragma once
#include "game/kit/story/CutScene.h"

namespace ghost_house {

extern const std::span<const Cut> opening;

}
