#pragma once
#include <cstddef>
#include <string>
#include <string_view>

// Of UTF-8 text, wherever it comes from.

bool continuesLetter(char byte); // that an earlier one began
int letterCount(std::string_view text);
// In bytes; 0 when the text doesn't begin with a whole letter that can be printed.
std::size_t firstLetter(std::string_view text);
std::string withoutColorMarks(std::string_view text); // those that drawText obeys
