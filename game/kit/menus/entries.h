#pragma once
#include "game/kit/menus.h"

// The random character and pet have earned somebody more to take turns, who is fetched in their shops.
bool hasRandomCharacterReward();
bool hasRandomPetReward();

// One row for each place of each known button.
const std::vector<MenuRow>& entryRows();
