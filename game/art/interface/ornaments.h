#pragma once
#include "engine/assets.h"

#include <string_view>

// Pictures of one size: the logo, the two buttons of a run, the pointing hand, rays, dots.
bool paintOrnament(std::string_view name, Picture& result);
