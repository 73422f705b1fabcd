#pragma once
#include "engine/assets.h"

#include <string_view>

namespace art {
// What covers the whole screen for a while: streaks of a dash, turning rays behind a special character, and
// the bubbles that rise on the seabed.
bool paintScreenEffect(std::string_view name, Picture& result);
bool clipScreenEffect(std::string_view name, Clip& result);
}
