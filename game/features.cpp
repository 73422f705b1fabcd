#include "game/kit/feature.h"

// One line for each feature folder.
std::span<const Feature* const> features() { return {}; }
