#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/rewards.h"

#include <string>

// Who says what between a run and its result.
struct NextEntry
{
    struct CharInfo
    {
        CHAR_ID charID{};
        int skinIndex = 0;
    };

    NEXT_POPUP_REWARD kind{};
    CharInfo presenter;
    std::string line;
    std::string picture = {}; // of a gift
};

NextEntry nextEntryOf(NEXT_POPUP_REWARD kind); // as it would be now; nothing changes

// Draws from the profile's bag and grants what it says; both are stored by one write.
NextEntry takeNextEntry();
