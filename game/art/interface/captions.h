#pragma once
#include "engine/assets.h"

#include <string>
#include <string_view>

namespace art {
// Pictures that are asked for by what they mean: "ui_" + where it stands + what it is + what it says + a
// language + a state, as in "ui_revive_button_giveup_kr" or "ui_dungeon_button_retry_en_off". They are
// composed of the kit's windows, buttons and icons and of words.
bool paintCaption(std::string_view name, Picture& result);

// The words that a picture's name stands for: Korean, or English for every other language.
std::string captionFor(std::string_view key, bool korean);
}
