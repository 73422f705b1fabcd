#pragma once
#include "engine/log.h"
#include <cstddef>
#include <cstdint>
#include <iterator>
#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <utility>
#include <vector>

// What the game knows of its characters, pets, maps and so on: records by identifier, in the order in which
// they were put in. That order is behaviour: cells are laid out, prizes drawn and shops browsed by it. A
// record keeps its address. `Record` may be incomplete where a catalogue is only declared.
//
//     for (auto& [id, pet] : hub.PetPath) …
template <class Key, class Record> class Catalogue
{
public:
    struct Entry
    {
        const Key key;
        Record record;
    };

    template <class E> class Iterator
    {
    public:
        using difference_type = std::ptrdiff_t;
        using value_type = Entry;
        using Rows = typename std::vector<std::unique_ptr<Entry>>::const_iterator;

        Iterator() = default;
        explicit Iterator(Rows row) : row(row) {}
        E& operator*() const { return **row; }
        E* operator->() const { return row->get(); }
        Iterator& operator++() { return ++row, *this; }
        Iterator operator++(int) { return Iterator(row++); }
        friend bool operator==(const Iterator&, const Iterator&) = default;

    private:
        Rows row;
    };

    // The record of an identifier, or nothing.
    Record* find(const Key& key)
    {
        Entry* entry = index.find(key);
        return entry ? &entry->record : nullptr;
    }
    const Record* find(const Key& key) const { return const_cast<Catalogue*>(this)->find(key); }
    bool contains(const Key& key) const { return index.find(key) != nullptr; }

    // The record of an identifier that the catalogue is known to hold. Identifiers also come from other
    // players' games, so an unknown one is noted in the log and answered with an empty record.
    Record& at(const Key& key)
    {
        if (Record* record = find(key)) return *record;
        logOnce("a catalogue was asked for an entry that it doesn't have: " + Index::text(key));
        if (!stranger) stranger = std::make_unique<Record>();
        return *stranger = {};
    }
    const Record& at(const Key& key) const { return const_cast<Catalogue*>(this)->at(key); }

    // Puts a record in at the end, or in place of the one with the same identifier.
    Record& set(const Key& key, Record record)
    {
        if (Record* old = find(key)) return *old = std::move(record);
        rows.push_back(std::unique_ptr<Entry>(new Entry{key, std::move(record)}));
        index.add(key, rows.back().get());
        return rows.back()->record;
    }

    void clear()
    {
        index = {};
        rows.clear();
    }

    std::size_t size() const { return rows.size(); }
    bool empty() const { return rows.empty(); }
    Entry& row(std::size_t position) { return *rows[position]; }
    const Entry& row(std::size_t position) const { return *rows[position]; }

    auto begin() { return Iterator<Entry>(rows.begin()); }
    auto end() { return Iterator<Entry>(rows.end()); }
    auto begin() const { return Iterator<const Entry>(rows.begin()); }
    auto end() const { return Iterator<const Entry>(rows.end()); }

private:
    // Identifiers are small numbers: an array leads from each to its entry.
    struct NumberIndex
    {
        std::vector<Entry*> entries;
        static std::size_t place(Key key) { return static_cast<std::size_t>(static_cast<std::int64_t>(key)); }
        static std::string text(Key key) { return std::to_string(static_cast<std::int64_t>(key)); }
        Entry* find(Key key) const { return place(key) < entries.size() ? entries[place(key)] : nullptr; }
        void add(Key key, Entry* entry)
        {
            if (place(key) >= entries.size()) entries.resize(place(key) + 1);
            entries[place(key)] = entry;
        }
    };
    struct TextIndex
    {
        std::unordered_map<std::string_view, Entry*> entries;
        static std::string text(std::string_view key) { return std::string(key); }
        Entry* find(std::string_view key) const
        {
            const auto found = entries.find(key);
            return found == entries.end() ? nullptr : found->second;
        }
        void add(std::string_view, Entry* entry) { entries.emplace(entry->key, entry); }
    };
    using Index = std::conditional_t<std::is_same_v<Key, std::string>, TextIndex, NumberIndex>;

    std::vector<std::unique_ptr<Entry>> rows;
    Index index;
    std::unique_ptr<Record> stranger;
};

// Numbers the records in the catalogue's order, from 1; the shops page by these numbers.
template <class Key, class Record> void numberRows(Catalogue<Key, Record>& catalogue)
{
    int number = 0;
    for (auto& [key, record] : catalogue) record.sequence = ++number;
}

// The record that a shop shows after (direction 1) or before (−1) the one given, going round at the ends and
// leaving out what isn't on offer. With nothing else on offer it stays where it is.
template <class Key, class Record>
Key nextOnOffer(const Catalogue<Key, Record>& catalogue, Key from, int direction)
{
    const int count = static_cast<int>(catalogue.size());
    const Record* start = catalogue.find(from);
    if (!start) return from;
    for (int step = 1; step < count; ++step) {
        const int position = ((start->sequence - 1 + step * direction) % count + count) % count;
        if (catalogue.row(position).record.isActive) return catalogue.row(position).key;
    }
    return from;
}
