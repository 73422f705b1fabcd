/*
 * Lends out the contest's opening cut scene as a read-only view.
 */
#pragma once
#include "game/kit/story/CutScene.h"

namespace dancing_king {

extern const std::span<const Cut> opening;

}
