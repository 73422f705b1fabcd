/*
 * Holds the table of medals, from the highest demand to the lowest, and looks a row up by its
 * MEDAL_TYPE.
 */
#pragma once
#include "game/core/ids/catalogue.h"

#include <string>

struct Medal
{
    const char* name;
    int from; // the best that earns it
    const char *korean, *english;

    // Builds the sprite's name from the key, so "gold" gives unlock_medal_gold; renaming a key
    // means renaming its picture.
    std::string picture() const { return std::string("unlock_medal_") + name; }
};

// In the order of MEDAL_TYPE.
constexpr Medal medals[] = {{"duzazide", 2000, "무한 메달", "Duzazide Medal"},
                            {"emperor", 1000, "황제 메달", "Emperor Medal"},
                            {"rainbow", 700, "무지개 메달", "Rainbow Medal"},
                            {"diamond", 500, "다이아 메달", "Diamond Medal"},
                            {"gold", 300, "금메달", "Gold Medal"},
                            {"silver", 100, "은메달", "Silver Medal"},
                            {"bronze", 0, "동메달", "Bronze Medal"}};

// The enum's number is the row index and is not checked.
constexpr const Medal& medalOf(MEDAL_TYPE type) { return medals[number(type)]; }
