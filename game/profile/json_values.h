#pragma once
#include "game/core/decimal_number.h"
#include "game/core/named_enum.h"

#include <nlohmann/json.hpp>

#include <optional>
#include <string>

// Of a text or a stream. A fault gives a discarded value, and so does a document that lies deeper than any of
// ours, since the library goes down into it call by call.
template <class Input> nlohmann::json parseJson(Input&& input)
{
    constexpr int deepest = 50;
    bool isTooDeep = false;
    const auto check = [&](int depth, nlohmann::json::parse_event_t, const nlohmann::json&) {
        isTooDeep |= depth > deepest;
        return !isTooDeep;
    };
    nlohmann::json document = nlohmann::json::parse(std::forward<Input>(input), check, false);
    return isTooDeep ? nlohmann::json(nlohmann::json::value_t::discarded) : document;
}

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
