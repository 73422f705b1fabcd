#pragma once
#include "game/profile/profile_number.h"
#include "game/run/borrowed_run.h"

#include <algorithm>

// In the toy factory a giant teddy covers its eyes and counts. Children sneak up the stairs meanwhile;
// whoever moves while it looks is found.
namespace hide_and_seek {

// The player is the salesman, hidden in a cardboard box.
constexpr BorrowedRun sneakRun{.mode = MODE_ID::EVENT_HIDESEEK,
                               .map = MAP_ID::MAP_TOYFACTROY,
                               .character = CHAR_ID::CHAR_SALESMAN,
                               .skinIndex = 12};

constexpr ProfileNumber roundsWon = EVENT_ID::EVENT_CHILDREN2022_ROUND;
inline int nowRound() { return std::clamp(roundsWon.get(), 0, 9998) + 1; }

constexpr int conditionCount = 100; // stairs

// The clock stands still while the teddy looks.
constexpr float secondsOf(int round) { return std::max(12.0f, 40 - 0.7f * static_cast<float>(round - 1)); }

}
