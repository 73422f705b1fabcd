#pragma once
#include "engine/layout.h"

#include <string_view>

// Small things fly up from a place, fall and are gone: coloured paper, or copies of a picture.
void throwConfetti(const Layout& ui, Vec2 from, int count, std::string_view picture = {});
