#pragma once
#include "game/core/named_enum.h"
#include <ostream>
#include <type_traits>

// A failed comparison shows a named enumerator by its name, not by its bytes. GoogleTest only finds what was
// declared before it, so the tests' precompiled header includes this first.
void printEnumerator(EnumText text, std::int32_t value, std::ostream& stream);

namespace testing::internal {

template <class E>
concept Named = std::is_enum_v<E> && !enumText(E{}).members.empty() &&
                !requires(std::ostream& stream, E value) { stream << value; };

template <Named E> void PrintTo(const E& value, std::ostream* stream)
{
    printEnumerator(enumText(value), number(value), *stream);
}

}
