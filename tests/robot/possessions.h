#pragma once
#include <set>
#include <string>

// What the running game's profile owns for good, such as "character:CHAR_BOXER". Nothing that is spent is
// among it.
std::set<std::string> possessions();

// Prints them, one a line; false when the profile wasn't read whole.
bool printPossessions();
