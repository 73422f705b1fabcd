#pragma once
// What nearly every file of the game needs, compiled once.
#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <utility>
#include <vector>

// The hub and what every screen is built with. A file that needs one identifier still includes only that.
#include "engine/layout.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
