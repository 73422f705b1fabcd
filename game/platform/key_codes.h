#pragma once
#include "engine/input.h"
#include "game/profile/profile_data.h"

#include <string>

// The profile keeps keys by the codes of their characters, whatever the machine calls them.
KEY_CODE keyCode(Key key);
std::string keyName(KEY_CODE code);
