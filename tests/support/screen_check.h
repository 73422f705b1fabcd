#pragma once
#include "game/kit/templates.h"

#include <functional>
#include <string>
#include <vector>

class World;

// Opens a screen on a well-equipped profile, in the widest and in the tallest window, and says what is wrong
// with it. `look` gets it once more, at 9:16.
std::vector<std::string> checkScreen(const TemplateRow& row, const std::string& language,
                                     const std::function<void(World&)>& look = {});
