#pragma once
#include "game/core/decimal_number.h"
#include "game/core/named_enum.h"

#include <nlohmann/json.hpp>

#include <optional>

// Whole numbers and identifiers from documents that come from outside. A number may stand as a text of
// digits; whatever else is found there, or doesn't fit, gives nothing.
inline std::optional<int> numberIn(const nlohmann::json& value)
{
    if (!value.is_string() && !value.is_number_integer()) return std::nullopt;
    return decimalNumber(value.is_string() ? value.get<std::string>() : value.dump());
}

template <class Id> std::optional<Id> idIn(const nlohmann::json& value)
{
    const std::optional<int> found = numberIn(value);
    if (!found || enumName(Id{*found}).empty()) return std::nullopt;
    return Id{*found};
}
