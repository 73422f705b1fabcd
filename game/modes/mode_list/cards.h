#pragma once
#include "game/art/feature_art.h"

namespace mode_list {
extern const ArtRow cards[17]; // a landscape for each mode, and the stars of a record
}
