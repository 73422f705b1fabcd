#pragma once
#include <charconv>
#include <optional>
#include <string_view>

// The number that a text spells from its first letter to its last, if it does and the type can hold it.
template <class T = int> std::optional<T> decimalNumber(std::string_view text)
{
    T value{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return value;
}
