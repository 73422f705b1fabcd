#pragma once
#include "engine/log.h"
#include "game/profile/UserData.h"
#include "game/profile/save_format.h"

#include <algorithm>
#include <span>

// Records, numbered from 0, that are kept in one text of the profile. Each can tell whether it `isSound()`.
template <SavedRecord Row> struct StoredTable
{
    EVENT_STRING_ID key;
    std::span<const Row> defaults;

    Row get(int index) const { return load().at(index); }

    // The caller flushes.
    void set(int index, const Row& row) const
    {
        std::map<int, Row> rows = load();
        rows[index] = row;
        user().setEventStringData(key, encodeCollection(rows));
    }

    std::map<int, Row> reset() const
    {
        std::map<int, Row> rows;
        for (const Row& row : defaults) rows.emplace(static_cast<int>(rows.size()), row);
        user().setEventStringData(key, encodeCollection(rows));
        return rows;
    }

    // One that is missing or damaged is replaced by the defaults at once.
    std::map<int, Row> load() const
    {
        const std::string stored = user().getEventStringData(key);
        std::map<int, Row> rows;
        const auto fits = [this](const auto& entry) {
            return entry.first >= 0 && entry.first < std::ssize(defaults) && entry.second.isSound();
        };
        if (decodeCollection(stored, rows) && rows.size() == defaults.size() &&
            std::ranges::all_of(rows, fits))
            return rows;
        if (!stored.empty()) logNote(std::string(enumName(key)) + " can't be read and begins anew");
        rows = reset();
        flushSave();
        return rows;
    }
};
