#pragma once
#include "engine/vec2.h"

#include <span>
#include <string_view>

namespace art {
enum PetBuild {
    Quad,
    Blob,
    Thing,
    Float
}; // on four legs, a round one on two, an object on two, something that hovers
enum PetTraits { NoFace = 1, NoFeet = 2, HighFace = 4, LowFace = 8, LeftFace = 16, SmallHead = 32 };

// A pet, in the language of Sketch.
struct PetRow
{
    std::string_view name;
    PetBuild build;
    std::string_view colors; // of the recipes' letters; the first is that of the trunk
    std::string_view behind, front;
    int traits = 0; // PetTraits
    Vec2 head{};    // how far the head lies from the usual place
};

std::span<const PetRow> petRows();
}
