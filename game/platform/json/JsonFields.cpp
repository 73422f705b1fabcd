#include "game/platform/json/JsonFields.h"

#include "game/profile/json_values.h"

JsonFields::JsonFields(std::string_view json)
{
    const nlohmann::json object = parseJson(json);
    if (!object.is_object()) return;
    for (const auto& [name, value] : object.items()) {
        names.push_back(name);
        if (value.is_string()) members.emplace_back(name, value.get<std::string>());
        if (value.is_number()) members.emplace_back(name, value.dump());
        if (value.is_boolean()) flags.emplace_back(name, value.get<bool>());
    }
}

std::string JsonFields::write(const Members& members, std::initializer_list<std::string_view> numbers)
{
    const auto quoted = [](const std::string& text) {
        return nlohmann::json(text).dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
    };
    std::string json;
    for (const auto& [name, value] : members) {
        const bool isNumber = std::ranges::find(numbers, name) != numbers.end();
        json += (json.empty() ? "" : ",") + quoted(name) + ':' + (isNumber ? value : quoted(value));
    }
    return '{' + json + '}';
}

bool JsonFields::has(std::string_view name) const
{
    return std::ranges::find(members, name, &Members::value_type::first) != members.end();
}

std::string JsonFields::text(std::string_view name) const
{
    const auto member = std::ranges::find(members, name, &Members::value_type::first);
    return member == members.end() ? std::string() : member->second;
}

std::optional<int> JsonFields::integer(std::string_view name) const { return decimalNumber(text(name)); }

std::optional<bool> JsonFields::flag(std::string_view name) const
{
    for (const auto& [flagName, value] : flags)
        if (flagName == name) return value;
    return std::nullopt;
}

bool JsonFields::contains(std::string_view name) const
{
    return std::ranges::find(names, name) != names.end();
}
