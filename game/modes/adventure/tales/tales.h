#pragma once
#include "game/modes/adventure/rules/records.h"

#include <span>

namespace adventure {

struct Tale
{
    EVENT_TYPE event{};
    int number = 0;
    Words success, failure;
};

std::span<const Tale> forestTales();
std::span<const Tale> schoolTales();

// What came of a choice; empty for one that the adventure doesn't have.
const char* SucceseText(ADVENTURE_TYPE adventureID, EVENT_TYPE eventID, int SelectNum, bool isSuccese);

}
