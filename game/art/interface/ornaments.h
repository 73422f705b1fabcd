#pragma once
#include "engine/assets.h"

#include <string_view>

namespace art {
// Pictures of one size: the logo, the pointing hand, rays, dots.
bool paintOrnament(std::string_view name, Picture& result);

// The two buttons of a run, plain or with a skin: "run_turn", "ui_button_skin_wood_up_01" to "_04", and the
// skins' icons.
bool paintRunButton(std::string_view name, Picture& result);
}
