#pragma once
#include "game/profile/SaveData.h"
#include <algorithm>
#include <cstdint>
#include <limits>
#include <map>
#include <type_traits>

// A dictionary of the profile that is saved under `saveKey`. Reading never creates an entry. Who changes it
// directly marks the key of the save.
template <SAVE_DATA saveKey, class K, class V> class ProfileStore : public std::map<K, V>
{
public:
    V get(const K& key, V absent = {}) const
    {
        const auto entry = this->find(key);
        return entry == this->end() ? absent : entry->second;
    }

    void set(const K& key, V value)
    {
        (*this)[key] = std::move(value);
        SaveData::Instance()->mark(saveKey);
    }

    void add(const K& key, std::int32_t count) { set(key, sum(get(key), count)); }

    // What isn't there isn't reduced either.
    void sub(const K& key, std::int32_t count)
    {
        if (this->contains(key)) set(key, sum(get(key), -std::int64_t{count}));
    }

private:
    // A counter stays at its end rather than starting again at the other.
    static V sum(V count, std::int64_t change)
    {
        return static_cast<V>(std::clamp<std::int64_t>(count + change, std::numeric_limits<V>::min(),
                                                       std::numeric_limits<V>::max()));
    }
};
