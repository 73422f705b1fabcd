/*
 * Draws the map while it is missing, then any unowned earlier item, with 300 coins for a failed
 * draw and 150 once nothing is left.
 */
#include "game/kit/lottery.h"

#include "game/kit/draws.h"

Reward drawLastLevelReward(int percent, MAP_ID map, std::span<const Reward> earlierItems)
{
    std::vector<Reward> missing(earlierItems.begin(), earlierItems.end());
    std::erase_if(missing, isOwned);
    if (!isOwned(Reward::map(map))) missing = {Reward::map(map)};
    if (missing.empty()) return Reward::coins(150);
    return drawPercent(percent) ? drawAny(missing) : Reward::coins(300);
}
