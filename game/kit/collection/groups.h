#pragma once
#include "game/core/records/characters.h"

#include <optional>
#include <string>

// The headings of a collection: those of characters, then those of pets, in the order in which they are
// drawn.
enum class CollectionGroup {
    Best,
    Condition,
    Limited,
    Special,
    PetAwaken,
    Total,
    Background,
    Button,
    Weekly,
    Transform,
    Dash,
    Ability,
    Effects,
    BasicPets,
    LimitedPets,
    CombinePets,
    TransformPets,
    AbilityPets,
};

std::string captionOf(CollectionGroup group);
std::optional<CollectionGroup> characterGroup(const CharacterAniInfo& character); // some are in none
