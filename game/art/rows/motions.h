#pragma once
#include "game/art/feature_art.h"

namespace art {
struct Timing
{
    int frames;
    float seconds;
    bool loops;
};
Timing timingOf(Motion motion);

// A picture at one moment of a motion, from 0 to 1. It gets room around it; its pivot stays on the same spot.
Picture moved(const Picture& still, Motion motion, float moment, bool outline);
}
