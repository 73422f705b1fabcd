#pragma once
#include "game/core/ids/catalogue.h"

#include <array>
#include <span>

// What a round asks: its stairs and time, the owl's patterns, the rivals and their pace. Rounds count from 1,
// times are seconds.
namespace red_light {

int getRedlightRizudoCount(int round);
float getRedlightSpeed(int round); // the time limit

// The red light lasts between these. The pattern that is drawn at the start decides for the whole run.
constexpr float shortestLook = 0.5f;
float longestLook(int round, int pattern);

// The green light: how long each lamp of the gauge burns after the one before it. Pattern 0 is drawn.
constexpr int lampCount = 10;
using LampDelays = std::array<float, lampCount>;
LampDelays lampDelays(int round, int pattern);

std::span<const CHAR_ID> rivalsOf(int round);
float rivalStepSeconds(int round, int level); // levels 0 to 4
float longestStartDelay(int round);           // of a rival, at each green light

}
