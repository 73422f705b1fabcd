#pragma once
#include "game/kit/menus.h"

// One row for each place of each known button.
const std::vector<MenuRow>& entryRows();
