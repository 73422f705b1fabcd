#pragma once
#include <cstdint>
#include <span>
#include <string_view>

// Enumerations whose names are data: sprite, clip and analytics names are built from them, and the save and the
// server use them as text.
//
//     NAMED_ENUM(MONEY_TYPE, GOLD, GEM, CRYSTAL)
//
// declares `enum class MONEY_TYPE : std::int32_t` and keeps the list as text beside it. The tables behind the
// functions below are made in one file, core/ids/names.cpp, so that a header with identifiers stays cheap.
template <class E> struct EnumText;

#define NAMED_ENUM(Type, ...)                                                                                \
    enum class Type : std::int32_t { __VA_ARGS__ };                                                          \
    template <> struct EnumText<Type>                                                                        \
    {                                                                                                        \
        static constexpr std::string_view name = #Type;                                                      \
        static constexpr std::string_view members = #__VA_ARGS__;                                            \
    }

// The name of a value; empty for a number that has none.
template <class E> std::string_view enumName(E value);

// The value of a name; `absent` when no member is called so.
template <class E> E enumFromName(std::string_view name, E absent);

// All members in the order of their declaration.
template <class E> std::span<const E> enumValues();

template <class E> constexpr std::int32_t number(E value) { return static_cast<std::int32_t>(value); }
