#include "game/meta/custom/rules/part.h"

namespace custom {

Reward grant(CharacterPart part)
{
    const Reward reward = Reward::customPart(part.slot, part.value);
    grantReward(reward);
    return reward;
}

Reward grant(PetPart part)
{
    const Reward reward = Reward::petPart(part.slot, part.value);
    grantReward(reward);
    return reward;
}

}
