#pragma once
#include "game/profile/json_values.h"
#include "game/profile/save_table.h"

#include <algorithm>
#include <filesystem>
#include <map>

// A save of the older form: `legacy.json` in the profile's folder, one object with a member for each key.
// Identifiers stand as their numbers, dictionaries as objects: {"bestScore": 310, "PetInfo": {"1": "1/250"}}.
class LegacyStore
{
public:
    static std::optional<LegacyStore> foundIn(const std::filesystem::path& folder);

    bool exists(const char* key) const { return values.contains(key); }

    // False, and `into` unchanged, when the key is absent or holds something else.
    template <class T> bool load(const char* key, T& into) const
    {
        return exists(key) && read(values.at(key), into);
    }

    template <class T> void save(const char* key, const T& value) { values[key] = value; }
    template <class K, class V> void saveDictionary(const char* key, const std::map<K, V>& dictionary)
    {
        nlohmann::json& stored = values[key] = nlohmann::json::object();
        for (const auto& [id, value] : dictionary) stored[std::to_string(number(id))] = value;
    }
    void write() const; // what was saved goes into the file

private:
    template <class T> static bool read(const nlohmann::json& value, T& into)
    {
        std::optional<T> found;
        if constexpr (std::is_enum_v<T>)
            found = idIn<T>(value);
        else if constexpr (std::is_same_v<T, int>) {
            found = numberIn(value);
            if (found) found = std::clamp(*found, -mostSaved, mostSaved);
        } else if constexpr (std::is_same_v<T, bool> || std::is_same_v<T, std::string>) {
            if (value.type() == nlohmann::json(T{}).type()) found = value.get<T>();
        } else if (value.is_object()) // an entry that can't be read costs only itself
            for (found.emplace(); const auto& [name, content] : value.items()) {
                typename T::value_type::second_type entry{};
                const auto id = idIn<typename T::key_type>(name);
                if (id && read(content, entry)) (*found)[*id] = entry;
            }
        if (found) into = std::move(*found);
        return found.has_value();
    }

    std::filesystem::path file;
    nlohmann::json values;
};
