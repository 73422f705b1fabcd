#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/profile_keys.h"
#include <span>

// The first maps have characters of their own: they show up in the lists with the map and are won by climbing
// on it, which a counter of the profile keeps.
struct FirstMap
{
    MAP_ID map;
    CHAR_CONDITION counter;
    std::span<const CHAR_ID> characters;
};

std::span<const FirstMap> firstMaps();
const FirstMap* firstMapOf(CHAR_ID charID); // nothing for a character of no map
