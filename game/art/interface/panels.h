#pragma once
#include "engine/assets.h"

#include <string_view>

// Windows, title bands, buttons, gauges and everything else that stretches.
bool paintPanel(std::string_view name, Picture& result);
