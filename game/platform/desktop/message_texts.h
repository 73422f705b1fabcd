#pragma once
#include "game/core/ids/rewards.h"

#include <string>

// The game sends numbers for what the phone's message boxes are to say. An unknown number gives an empty
// text.
std::string messageText(MESSAGE_TYPE type);
std::string messageText(TRANSLATE_MESSAGE_TYPE type);
