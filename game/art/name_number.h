#pragma once
#include <cstdint>
#include <string_view>

// A number that a name always has, on every machine: for choices that nobody made.
constexpr std::uint32_t numberOfName(std::string_view name)
{
    std::uint32_t number = 2'166'136'261u;
    for (const char c : name) number = (number ^ static_cast<std::uint8_t>(c)) * 16'777'619u;
    return number ^ number >> 15;
}
