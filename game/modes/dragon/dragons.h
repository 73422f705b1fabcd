#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/stair_items.h"

#include <optional>
#include <string>
#include <vector>

namespace dragon {

std::optional<CHAR_ID> raisedDragon(); // whose eggs are collected
void raise(CHAR_ID dragon);
std::vector<CHAR_ID> candidates(); // for the next choice

int eggsNeeded();
int entryPrice();         // in coins
std::string eggPicture(); // of the raised dragon

extern const StairItemRow eggs[1];

}
