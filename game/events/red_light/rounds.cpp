#include "game/events/red_light/rounds.h"

#include "engine/world.h"

#include <algorithm>

namespace red_light {
namespace {

constexpr int EVENT_REDLIGHT2021_MAX_ROUND = 60; // of the tables
constexpr int firstHardRound = 5;

// clang-format off
constexpr float timeLimits[EVENT_REDLIGHT2021_MAX_ROUND] = {
    35, 33, 31, 30, 29, 28, 27, 26, 25, 24,   32, 32, 32, 31, 31, 31, 30, 30, 30, 29,
    29, 29, 28, 28, 28, 27, 27, 27, 26, 26,   26, 25, 25, 25, 24, 24, 23, 23, 22, 22,
    27, 27, 27, 26, 26, 26, 25, 25, 25, 24,   24, 24, 23, 23, 22, 22, 21, 21, 20, 20};

// For each stair, by level and round.
constexpr int rivalMilliseconds[][EVENT_REDLIGHT2021_MAX_ROUND] = {
    {220, 208, 197, 196, 195, 186, 177, 176, 175, 174, 169, 168, 167, 166, 165, 160, 159, 158, 157, 156,
     151, 150, 149, 148, 147, 142, 141, 140, 139, 138, 134, 133, 132, 131, 130, 127, 126, 125, 124, 123,
     122, 121, 120, 119, 118, 114, 113, 112, 111, 110, 106, 105, 104, 103, 102, 101, 100,  98,  96,  94},
    {210, 199, 189, 188, 187, 180, 173, 172, 171, 170, 165, 164, 163, 162, 161, 156, 155, 154, 153, 152,
     147, 146, 145, 144, 143, 138, 137, 136, 135, 134, 130, 129, 128, 127, 126, 123, 122, 121, 120, 119,
     118, 117, 116, 115, 114, 110, 109, 108, 107, 106, 102, 101, 100,  99,  98,  97,  96,  94,  92,  90},
    {200, 191, 183, 182, 181, 175, 169, 168, 167, 166, 161, 160, 159, 158, 157, 152, 151, 150, 149, 148,
     143, 142, 141, 140, 139, 134, 133, 132, 131, 130, 126, 125, 124, 123, 122, 119, 118, 117, 116, 115,
     114, 113, 112, 111, 110, 106, 105, 104, 103, 102,  98,  97,  96,  95,  94,  93,  92,  90,  88,  86},
    {190, 181, 174, 173, 172, 167, 162, 161, 160, 159, 154, 153, 152, 151, 150, 145, 144, 143, 142, 141,
     136, 135, 134, 133, 132, 127, 126, 125, 124, 123, 119, 118, 117, 116, 115, 112, 111, 110, 109, 108,
     107, 106, 105, 104, 103,  99,  98,  97,  96,  95,  91,  90,  89,  88,  87,  86,  85,  83,  81,  79},
    {185, 177, 170, 169, 168, 163, 158, 157, 156, 155, 150, 149, 148, 147, 146, 141, 140, 139, 138, 137,
     132, 131, 130, 129, 128, 123, 122, 121, 120, 119, 115, 114, 113, 112, 111, 108, 107, 106, 105, 104,
     103, 102, 101, 100,  99,  95,  94,  93,  92,  91,  87,  86,  85,  84,  83,  82,  81,  79,  77,  75},
};

// From pattern 1 on.
constexpr LampDelays easyPatterns[] = {
    {0.2f, 0.2f, 0.2f, 0.5f, 0.5f, 0.2f, 0.2f, 0.2f, 0.2f, 0.2f},
    {0.5f, 0.5f, 0.5f, 0.7f, 0.7f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f},
    {0.2f, 0.2f, 0.2f, 0.2f, 0.2f, 0.5f, 0.5f, 0.5f, 0.5f, 0.2f},
    {0.2f, 0.2f, 0.2f, 0.5f, 0.5f, 0.15f, 0.15f, 0.15f, 0.15f, 1}};
constexpr LampDelays hardPatterns[] = {
    {0.15f, 0.15f, 0.15f, 0.3f, 0.3f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f},
    {0.5f, 0.5f, 0.5f, 0.7f, 0.7f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f},
    {0.1f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.7f},
    {0.15f, 0.15f, 0.15f, 0.3f, 0.3f, 0.15f, 0.15f, 0.15f, 0.15f, 1},
    {0.5f, 0.5f, 0.5f, 0.15f, 0.15f, 0.1f, 0.1f, 0.1f, 0.1f, 0.7f},
    {0.2f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f, 0.05f}};
// clang-format on

// Lamps in a row that share one drawn delay.
struct Beat
{
    int lamps;
    float least, most;
};
constexpr Beat easyBeats[] = {{1, 0.2f, 3}, {2, 0.2f, 0.6f}, {2, 0.3f, 0.8f}, {4, 0.2f, 0.7f}, {1, 0.3f, 2}};
constexpr Beat hardBeats[] = {
    {1, 0.15f, 3}, {2, 0.15f, 0.5f}, {2, 0.2f, 0.7f}, {4, 0.15f, 0.5f}, {1, 0.15f, 2}};

constexpr CHAR_ID roster[] = {CHAR_ID::CHAR_BOXER, CHAR_ID::CHAR_CHEERLEADER, CHAR_ID::CHAR_RAPPER,
                              CHAR_ID::CHAR_CHULSOO, CHAR_ID::CHAR_TENNIS};

int columnOf(int round) { return std::clamp(round, 1, EVENT_REDLIGHT2021_MAX_ROUND) - 1; }

// Beyond the tables, every second round takes another millisecond from their last value.
float beyondTables(int round)
{
    if (round <= EVENT_REDLIGHT2021_MAX_ROUND) return 0;
    return static_cast<float>((round - EVENT_REDLIGHT2021_MAX_ROUND) / 2 + 1) * 0.001f;
}

}

int getRedlightRizudoCount(int round) { return round <= 10 ? 100 : round <= 40 ? 150 : 200; }

float getRedlightSpeed(int round) { return timeLimits[columnOf(round)] - beyondTables(round); }

float longestLook(int round, int pattern)
{
    constexpr float byPattern[] = {3, 1.5f, 2, 3, 1.5f, 2, 3};
    return pattern == 4 && round < firstHardRound ? 2 : byPattern[pattern];
}

LampDelays lampDelays(int round, int pattern)
{
    const bool isHard = round >= firstHardRound;
    if (pattern > 0)
        return isHard ? hardPatterns[std::min(pattern, 6) - 1] : easyPatterns[std::min(pattern, 4) - 1];
    LampDelays delays{};
    auto next = delays.begin();
    for (const Beat& beat : isHard ? hardBeats : easyBeats)
        next = std::fill_n(next, beat.lamps, World::current().random.range(beat.least, beat.most));
    return delays;
}

std::span<const CHAR_ID> rivalsOf(int round)
{
    return std::span(roster).first(round > 20 ? 5 : round > 10 ? 4 : round > 5 ? 3 : 2);
}

// Never 0, at which a walker would wait for ever.
float rivalStepSeconds(int round, int level)
{
    const float listed = static_cast<float>(rivalMilliseconds[level][columnOf(round)]) / 1000;
    return std::max(0.001f, listed - beyondTables(round));
}

float longestStartDelay(int round)
{
    return round <= 10 ? 1.2f : round <= 20 ? 1 : round <= 40 ? 0.8f : 0.6f;
}

}
