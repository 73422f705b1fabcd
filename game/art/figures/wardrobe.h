#pragma once
#include <string_view>

// What a character or one of its skins looks like, by its asset key ("salesman"); empty when nobody is called
// so.
std::string_view lookOf(std::string_view key);
