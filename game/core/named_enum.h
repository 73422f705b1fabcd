#pragma once
#include <cstdint>
#include <span>
#include <string_view>

// Enumerations whose names are data: sprite, clip and analytics names are built from them, and the save and
// the server use them as text.
//
//     NAMED_ENUM(MONEY_TYPE, GOLD, GEM, CRYSTAL);
//
// declares `enum class MONEY_TYPE : std::int32_t` and keeps the list as text beside it; inside a class the
// macro is called NESTED_ENUM. The tables behind the functions below are made once: for the identifiers of
// this folder in core/ids/names.cpp, for an enumeration of a feature by ENUM_NAMES in that feature's own
// source file (core/enum_names.h). So a header with identifiers stays cheap.
struct EnumText
{
    std::string_view name;
    std::string_view members;
};

#define NAMED_ENUM(Type, ...)                                                                                \
    enum class Type : std::int32_t;                                                                          \
    constexpr EnumText enumText(Type) { return {#Type, #__VA_ARGS__}; }                                      \
    enum class Type : std::int32_t { __VA_ARGS__ }

#define NESTED_ENUM(Type, ...)                                                                               \
    enum class Type : std::int32_t;                                                                          \
    friend constexpr EnumText enumText(Type) { return {#Type, #__VA_ARGS__}; }                               \
    enum class Type : std::int32_t { __VA_ARGS__ }

// The name of a value; empty for a number that has none.
template <class E> std::string_view enumName(E value);

// The value of a name; `absent` when no member is called so.
template <class E> E enumFromName(std::string_view name, E absent);

// All members in the order of their declaration.
template <class E> std::span<const E> enumValues();

template <class E> constexpr std::int32_t number(E value) { return static_cast<std::int32_t>(value); }
