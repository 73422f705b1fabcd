#include "engine/letters.h"

#include <algorithm>
#include <bit>

bool continuesLetter(char byte) { return (byte & 0xc0) == 0x80; }

int letterCount(std::string_view text)
{
    return static_cast<int>(std::ranges::count_if(text, [](char byte) { return !continuesLetter(byte); }));
}

std::size_t firstLetter(std::string_view text)
{
    constexpr std::string_view firstOfTwo = "\xc2\xa0"; // below it lie more control signs
    const auto first = static_cast<unsigned char>(text.front());
    if (first < 0x80) return first >= ' ' && first != 0x7f;
    const auto size = static_cast<std::size_t>(std::countl_one(first));
    const bool isWhole = size >= 2 && size <= std::min<std::size_t>(4, text.size()) &&
                         std::ranges::all_of(text.substr(1, size - 1), continuesLetter);
    return isWhole && text >= firstOfTwo ? size : 0;
}
