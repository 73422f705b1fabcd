#pragma once
#include "engine/assets.h"

#include <string_view>

namespace art {
// Windows, buttons, icons, effects and items. `false`: the name belongs to another family.
bool paintInterface(std::string_view name, Picture& result);
bool clipInterface(std::string_view name, Clip& result);
}
