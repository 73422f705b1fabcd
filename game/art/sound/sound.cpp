#include "game/art/sound/sound.h"

bool makeSound(std::string_view, Samples&) { return false; }
