#pragma once
#include "engine/assets.h"

#include <string_view>
#include <vector>

namespace art {
struct IconRows
{
    std::string_view name, rows;
};
const std::vector<IconRows>& iconRows();

// An icon by its name without "icon_"; `false` if there is none.
bool paintIcon(std::string_view name, Picture& result);
}
