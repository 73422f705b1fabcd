/*
 * Sells the tree's decorations for gift boxes: one flag per decoration tells whether it hangs, and
 * a purchase checks that flag before paying, so trying to buy one again costs nothing.
 */
#include "game/events/christmas2019/event.h"

#include "game/core/GameData.h"

#include <algorithm>

namespace christmas2019 {

bool isOnTree(const Decoration& decoration) { return hub().getIsOnChristmasDeco(decoration.id); }

bool isTreeComplete() { return std::ranges::all_of(decorations, isOnTree); }

bool canBuy(const Decoration& decoration)
{
    return !isOnTree(decoration) && isAffordable({giftBoxes, decoration.price});
}

bool buyDecoration(const Decoration& decoration)
{
    if (isOnTree(decoration) || !pay({giftBoxes, decoration.price})) return false;
    hub().setIsOnChristmasDeco(decoration.id, true, false);
    grantReward(decoration.reward);
    return true;
}

}
