#include "game/events/school_race/race.h"

#include <algorithm>

namespace school_race {
namespace {

// He gains quickly in the first rounds, and by a millisecond a round in the end.
float baseSpeed(int round)
{
    constexpr float first = 0.32f, atMaxRound = 0.102f, least = 0.02f;
    if (round >= EVENT_SCHOOL2022_MAX_ROUND)
        return std::max(least, 0.101f - 0.001f * static_cast<float>(round - 1 - EVENT_SCHOOL2022_MAX_ROUND));
    const float toGo = 1 - static_cast<float>(round) / EVENT_SCHOOL2022_MAX_ROUND;
    return atMaxRound + (first - atMaxRound) * toGo * toGo;
}

}

float stepSeconds(int round, int lead)
{
    return baseSpeed(round) + (lead <= -6 ? -0.005f : lead <= -3 ? -0.002f : lead >= 6 ? 0.003f : 0);
}

}
