#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/named_enum.h"
#include <string>
#include <unordered_map>
#include <utility>
#include <vector>

// The tables behind enumName, enumFromName and enumValues. Only the one source file that makes the table of
// an enumeration includes this header and says
//
//     ENUM_NAMES(AdventureModeMgr::EVENT_SOUND)

// Members whose text differs from their name in code, as {name in code, text}.
using RenamedMembers = std::vector<std::pair<std::string_view, std::string_view>>;

class EnumNames
{
public:
    EnumNames(EnumText text, const RenamedMembers& renamed);

    std::string_view name(std::int32_t value) const;
    const std::int32_t* find(std::string_view name) const;
    const std::vector<std::int32_t>& values() const { return all; }

private:
    std::int32_t lowest = 0;
    std::vector<std::string_view> byNumber;
    std::unordered_map<std::string_view, std::int32_t> byName;
    std::vector<std::int32_t> all;
};

template <class E> RenamedMembers renamedMembers() { return {}; }
template <> RenamedMembers renamedMembers<CHAR_ID>(); // for every unit that sees these templates

template <class E> const EnumNames& enumNames()
{
    static const EnumNames names(enumText(E{}), renamedMembers<E>());
    return names;
}

template <class E> std::string_view enumName(E value) { return enumNames<E>().name(number(value)); }

template <class E> E enumFromName(std::string_view name, E absent)
{
    const std::int32_t* value = enumNames<E>().find(name);
    return value ? static_cast<E>(*value) : absent;
}

template <class E> std::span<const E> enumValues()
{
    // Never freed; a vector of each type would take the compiler half a minute.
    static const std::span<const E> values = [] {
        const std::vector<std::int32_t>& numbers = enumNames<E>().values();
        E* list = new E[numbers.size()];
        for (std::size_t i = 0; i < numbers.size(); ++i) list[i] = static_cast<E>(numbers[i]);
        return std::span<const E>(list, numbers.size());
    }();
    return values;
}

#define ENUM_NAMES(Type)                                                                                     \
    template std::string_view enumName(Type);                                                                \
    template Type enumFromName(std::string_view, Type);                                                      \
    template std::span<const Type> enumValues();
