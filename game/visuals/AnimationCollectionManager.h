#pragma once
#include "game/core/ids/catalogue.h"

#include <string_view>

// The library that the clips of a character, a pet or a character's effects belong to. Playing a clip needs
// none: it is found by its name. Whoever is in no library belongs to the first of its kind.
struct AnimationCollectionManager
{
    static ANIMATION_ID getCharacterAnimation(std::string_view characterName);
    static ANIMATION_ID getPetAnimation(PET_ID petID);
    static ANIMATION_ID getCharacterEffectAnimation(CHAR_ID charID, int skinIndex);
};
