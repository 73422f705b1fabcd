/*
 * Holds the fixed table that ties each of the first maps to its counter and its characters, and
 * searches it by character. Callers get views and pointers into the table itself, which lasts as
 * long as the program, so there is nothing to free.
 */
#include "game/core/first_maps.h"
#include <algorithm>

namespace {

using enum CHAR_ID;
using enum CHAR_CONDITION;
using enum MAP_ID;

constexpr CHAR_ID jungle[] = {CHAR_HUNTER, CHAR_WOLFGIRL, CHAR_SORCERER};
constexpr CHAR_ID spaceCity[] = {CHAR_SPACECOP, CHAR_ALIEN, CHAR_CYBORG};
constexpr CHAR_ID tower[] = {CHAR_WIZARD, CHAR_KNIGHT, CHAR_PRINCESS};
constexpr CHAR_ID tree[] = {CHAR_SWORDMAN, CHAR_TROUBADO, CHAR_WITCH};
constexpr CHAR_ID candy[] = {CHAR_SANTA, CHAR_CUPID, CHAR_TOMBOY};
constexpr CHAR_ID cemetery[] = {CHAR_ZOMBIE, CHAR_MUMMY};
constexpr CHAR_ID china[] = {CHAR_CHINESEFAIRY, CHAR_XIAN};
constexpr CHAR_ID winter[] = {CHAR_LITTLESNOWMAN};
constexpr CHAR_ID desert[] = {CHAR_MERCHANT};
constexpr CHAR_ID beach[] = {CHAR_LIFEGUARD};

// The spans only point at the arrays above, so those have to live as long as this table.
constexpr FirstMap maps[] = {
    {MAP_JUNGLE, CONDITION_JUNGLE, jungle}, {MAP_SPACECITY, CONDITION_SPACECITY, spaceCity},
    {MAP_TOWER, CONDITION_TOWER, tower},    {MAP_TREE, CONDITION_TREE, tree},
    {MAP_CANDY, CONDITION_CANDY, candy},    {MAP_CEMETERY, CONDITION_CEMETERY, cemetery},
    {MAP_CHINA, CONDITION_CHINA, china},    {MAP_WINTER, CONDITION_WINTER, winter},
    {MAP_DESERT, CONDITION_DESERT, desert}, {MAP_BEACH, CONDITION_BEACH, beach},
};

}

std::span<const FirstMap> firstMaps() { return maps; }

const FirstMap* firstMapOf(CHAR_ID charID)
{
    // The first map listing the character wins, so a character belongs in one array only.
    // CHAR_ALIEN finds the second row, with MAP_SPACECITY and CONDITION_SPACECITY.
    const auto found = std::ranges::find_if(maps, [&](const FirstMap& map) {
        return std::ranges::find(map.characters, charID) != map.characters.end();
    });
    return found == std::end(maps) ? nullptr : found;
}
