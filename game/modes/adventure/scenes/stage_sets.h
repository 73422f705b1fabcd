#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace adventure {

// A picture of the story is 162 × 90 pixels. Its recipe has 0, 0 on the ground, 56 pixels from the left edge;
// the climber stands at x = 82.
struct StageSet
{
    std::string_view name;
    art::Landscape (*place)();
    std::string_view recipe;
};

std::span<const StageSet> forestSets();
std::span<const StageSet> schoolSets();

}
