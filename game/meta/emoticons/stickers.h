#pragma once
#include "engine/assets.h"

#include <string_view>

namespace emoticons {
// "ui_pvp_emoticon_icon_" + name, also with "_off" and "_play"; the clip "emoticon_" + name and its frames.
bool paintIcon(std::string_view name, Picture& result);
bool paintFrame(std::string_view name, Picture& result);
bool clipOf(std::string_view name, Clip& result);
}
