#pragma once
#include "game/core/records/pets.h"
#include "game/profile/UserData.h"

namespace pets {

// The level whose look a pet wears: the chosen one, or else its own.
inline int lookOf(PET_ID petID)
{
    const int chosen = user().petSkinSelectDictionary.get(petID);
    return chosen != 0 ? chosen : user().getPetLevel(petID);
}

// The icon of a pet as it looks at a level, from 1 on.
inline std::string lookIcon(const PetAniInfo& pet, int level)
{
    return level > 1 ? pet.iconName + "_" + std::to_string(level) : pet.iconName;
}

}
