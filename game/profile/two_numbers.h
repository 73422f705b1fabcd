#pragma once
#include "game/core/decimal_number.h"
#include <string>
#include <string_view>
#include <utility>

// Texts such as "1/250". What can't be read as a number is 0.
inline std::pair<int, int> twoNumbers(std::string_view text)
{
    const auto read = [](std::string_view half) { return decimalNumber(half).value_or(0); };
    const std::size_t gap = text.find('/');
    if (gap == text.npos) return {0, 0};
    return {read(text.substr(0, gap)), read(text.substr(gap + 1))};
}

inline std::string twoNumbers(int first, int second)
{
    return std::to_string(first) + "/" + std::to_string(second);
}
