#pragma once
#include "game/kit/named_screens.h"

#include <filesystem>

// Writes FEATURE/NAME-ko.png and -en.png, and each feature's screens side by side as FEATURE.png,
// FEATURE-2.png … Prints what is wrong with them; false when something is, or a picture can't be written.
bool saveScreens(const std::filesystem::path& folder, std::span<const NamedScreen> screens);
