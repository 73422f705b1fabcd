#pragma once
#include "game/core/named_enum.h"

#include <nlohmann/json.hpp>

#include <charconv>
#include <optional>

// Whole numbers and identifiers from documents that come from outside. A number may stand as a text of
// digits; whatever else is found there, or doesn't fit, gives nothing.
inline std::optional<int> numberIn(const nlohmann::json& value)
{
    if (!value.is_string() && !value.is_number_integer()) return std::nullopt;
    const std::string text = value.is_string() ? value.get<std::string>() : value.dump();
    int found = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), found);
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return found;
}

template <class Id> std::optional<Id> idIn(const nlohmann::json& value)
{
    const std::optional<int> found = numberIn(value);
    if (!found || enumName(Id{*found}).empty()) return std::nullopt;
    return Id{*found};
}
