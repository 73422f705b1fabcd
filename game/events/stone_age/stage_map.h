#pragma once
#include "engine/layout.h"

namespace stone_age {

// The area of the current stage: flags where the tribe has won, mist where it hasn't been, and both armies.
void InitStagePopup(const Layout& ui, std::function<void()> fight, std::function<void()> closed);

std::string areaName();

}
