/*
 * Gives currencies their icons and report names, and moves amounts in and out of the profile. pay
 * refuses what can't be afforded and says so by its result; earnMoney raises the balance and, for
 * gold and gems, a second counter beside it.
 */
#include "game/kit/price.h"

#include "game/art/interface/names.h"

namespace {
VIRTUAL_CURRENCY_NAME reportedName(const Currency& money)
{
    if (money.is(MONEY_TYPE::GOLD)) return VIRTUAL_CURRENCY_NAME::coin;
    if (money.is(MONEY_TYPE::GEM)) return VIRTUAL_CURRENCY_NAME::gem;
    if (money.is(MONEY_TYPE::CRYSTAL)) return VIRTUAL_CURRENCY_NAME::crystal;
    return VIRTUAL_CURRENCY_NAME::custompoint;
}
}

std::string_view Currency::icon() const
{
    // A currency's own icon wins over its kind; whatever matches nothing here gets the ticket.
    if (!ownIcon.empty()) return ownIcon;
    if (is(MONEY_TYPE::GOLD)) return Kit::coin;
    if (is(MONEY_TYPE::GEM)) return Kit::gem;
    if (is(MONEY_TYPE::CRYSTAL)) return Kit::crystal;
    return Kit::ticket;
}

bool pay(const Price& price)
{
    // A negative price would raise the balance in the line below, so it is refused first.
    if (price.amount < 0 || !isAffordable(price)) return false;
    price.money.add(-price.amount);
    return true;
}

void earnMoney(MONEY_TYPE money, int amount)
{
    ProfileNumber(money).add(amount);
    if (money == MONEY_TYPE::GOLD) ProfileNumber(INTEGER_ID::GET_COIN).add(amount);
    if (money == MONEY_TYPE::GEM) ProfileNumber(INTEGER_ID::GET_GEM).add(amount);
}

void earnMoney(MONEY_TYPE money, int amount, const MoneyReport& report)
{
    earnMoney(money, amount);
    AnalyticsEventManager::getInstance()->earnVirtualCurrencyData(reportedName(money), report.menu,
                                                                  report.placement, report.source, amount);
}
