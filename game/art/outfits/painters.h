#pragma once
#include "engine/assets.h"

#include <string>
#include <string_view>

namespace art {
// What one part adds to a look: "hair", "buzzcut". Empty when there is no such part.
std::string_view lookOfPart(bool isPet, std::string_view slot, std::string_view key);
std::string lookOfCustomPet(std::string_view name);

bool paintCustomPet(std::string_view name, Picture& result);
bool paintPartIcon(std::string_view name, Picture& result);

// Empty pictures for unknown keys.
Image recordStone(std::string_view key);
Image effectEmblem(std::string_view key);
Image originBadge(std::string_view key);
}
