#pragma once
#include <cstdint>
#include <string_view>

namespace art {
// A number that a name always has, on every machine: for choices that nobody made.
constexpr std::uint32_t numberOfName(std::string_view name)
{
    std::uint32_t number = 2'166'136'261u;
    for (const char c : name) number = (number ^ static_cast<std::uint8_t>(c)) * 16'777'619u;
    return number ^ number >> 15;
}

// Takes the prefix off a name that has it.
inline bool takePrefix(std::string_view& name, std::string_view prefix)
{
    if (!name.starts_with(prefix)) return false;
    name.remove_prefix(prefix.size());
    return true;
}
}
