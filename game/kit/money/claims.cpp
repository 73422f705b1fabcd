/*
 * Ties a check to a mark and a gift: a claim that isn't due changes nothing, and one that is due
 * gets marked before anything is handed out. The result tells the caller which of the two
 * happened.
 */
#include "game/kit/claims.h"

#include "game/core/GameData.h"

#include <algorithm>

bool claim(bool isDue, const std::function<void()>& mark, std::vector<Reward> rewards, Callback<> closed)
{
    if (!isDue) return false;
    if (mark) mark();
    showRewardPanel(std::move(rewards), std::move(closed));
    return true;
}

bool claimBy(bool isDue, const std::function<void()>& mark, const std::function<void()>& give)
{
    if (!isDue) return false;
    mark();
    give();
    return true;
}

bool buy(const std::vector<Price>& prices, std::vector<Reward> goods, Callback<> closed)
{
    // One missing item is enough to make the goods worth buying; an empty list of goods is never
    // due.
    const bool isDue = std::ranges::all_of(prices, isAffordable) && !std::ranges::all_of(goods, isOwned);
    const auto payAll = [&] {
        for (const Price& price : prices) pay(price);
    };
    return claim(isDue, payAll, std::move(goods), std::move(closed));
}

void showShopFor(const Currency& money, Callback<> closed)
{
    if (money.is(MONEY_TYPE::GOLD)) hub().showCoinShop(closed);
    if (money.is(MONEY_TYPE::GEM)) hub().showGemShop(CASH_SHOP_TYPE::gem, closed);
}
