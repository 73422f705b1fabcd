#pragma once
#include "game/core/named_enum.h"
#include <string>

// An identifier as asset names spell it: without its prefix, in small letters.
template <class E> std::string lowerName(E id, std::string_view prefix = {})
{
    std::string name(enumName(id).substr(prefix.size()));
    for (char& letter : name)
        if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
    return name;
}
