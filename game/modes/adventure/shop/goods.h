#pragma once
#include "game/core/ids/adventure.h"
#include "game/kit/rewards.h"

#include <span>

namespace adventure {

struct AdventureShopItemInfo
{
    Reward item;
    int price = 0; // diamonds
};

// In the order in which they are shown; what is owned stays among them.
std::vector<AdventureShopItemInfo> offeredGoods(ADVENTURE_TYPE adventureID);

}
