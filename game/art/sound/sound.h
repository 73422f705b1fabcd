#pragma once
#include "engine/assets.h"

#include <string_view>

// Effects and music, made by a small synthesizer. `false`: no such sound.
bool makeSound(std::string_view name, Samples& result);
