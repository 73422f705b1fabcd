#pragma once
#include "game/core/decimal_number.h"
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// The members of one flat JSON object, as the game server and the phone write them. The JSON library is slow
// to compile, so it stays in this folder.
class JsonFields
{
public:
    using Members = std::vector<std::pair<std::string, std::string>>;

    explicit JsonFields(std::string_view json); // what isn't a whole object has no members
    // In their order and without white space; as texts, but for those that are named as numbers.
    static std::string write(const Members& members, std::initializer_list<std::string_view> numbers = {});

    bool has(std::string_view name) const;
    std::string text(std::string_view name) const;           // a number as its digits; empty when absent
    std::optional<int> integer(std::string_view name) const; // from a number or a text
    std::optional<bool> flag(std::string_view name) const;   // only from true or false
    bool contains(std::string_view name) const;              // with a value of any kind

private:
    std::vector<std::string> names;
    Members members;
    std::vector<std::pair<std::string, bool>> flags;
};
