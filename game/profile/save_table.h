#pragma once
#include "game/core/ids/save_keys.h"
#include <span>
#include <string>

class UserData;

// Of a number that comes from outside: far more than anybody earns, and far enough from the end that what is
// added doesn't wrap.
constexpr int mostSaved = 1'000'000'000;

// What one key of the save holds. The table drives loading, the first values of a new player and the flush.
struct SaveRow
{
    SAVE_DATA key;
    std::string (*write)(UserData& user);
    // False when the text isn't what this key holds.
    bool (*read)(UserData& user, const std::string& text) = nullptr;
    // The same question without reading it into the profile; unset: any text will do.
    bool (*fits)(const std::string& text) = nullptr;
    // The value when the key is absent; nothing changes without it.
    void (*setAbsent)(UserData& user) = nullptr;
    // Adds what a stored collection lacks, such as identifiers that are younger than the save.
    void (*complete)(UserData& user) = nullptr;
    bool load = true;
    bool writeBack = false; // stored again at every start
};

std::span<const SaveRow> saveTable();
const SaveRow* saveRow(SAVE_DATA key); // nothing for keys without a member of the profile
