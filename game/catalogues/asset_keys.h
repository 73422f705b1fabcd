#pragma once
#include "game/core/ids/catalogue.h"

#include <string>

// The names by which pictures, clips and sounds call a character or pet: mostly the identifier in small
// letters.
std::string assetKey(CHAR_ID character);
std::string assetKey(PET_ID pet);
