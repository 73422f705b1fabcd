#include "game/meta/custom/rules/part.h"

#include "game/core/GameData.h"

namespace custom {

Reward grant(CharacterPart part)
{
    if (!part.isOwned()) hub().setNewCustom(part.slot, part.value);
    const Reward reward = Reward::customPart(part.slot, part.value);
    grantReward(reward);
    return reward;
}

Reward grant(PetPart part)
{
    if (!part.isOwned()) hub().setNewPetCustom(part.slot, part.value);
    const Reward reward = Reward::petPart(part.slot, part.value);
    grantReward(reward);
    return reward;
}

}
