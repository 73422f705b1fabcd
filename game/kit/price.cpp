#include "game/kit/price.h"
#include "game/art/interface/names.h"
#include "game/profile/UserData.h"

namespace {

struct Purse
{
    int UserData::*count;
    SAVE_DATA key;
};

Purse purse(MONEY_TYPE money)
{
    if (money == MONEY_TYPE::GOLD) return {&UserData::coinCount, SAVE_DATA::COIN_COUNT};
    if (money == MONEY_TYPE::GEM) return {&UserData::gemCount, SAVE_DATA::GEM_COUNT};
    return {&UserData::crystalCount, SAVE_DATA::CRYSTAL_COUNT};
}

}

std::string_view moneyIcon(const Price& price)
{
    if (price.isSkinTicket) return Kit::ticket;
    return price.money == MONEY_TYPE::GOLD  ? Kit::coin
           : price.money == MONEY_TYPE::GEM ? Kit::gem
                                            : Kit::crystal;
}

int balance(const Price& price)
{
    const UserData& user = *UserData::Instance();
    return price.isSkinTicket ? user.getTicketCount(TICKET_ID::SKIN) : user.*purse(price.money).count;
}

bool pay(const Price& price)
{
    if (price.amount < 0 || !isAffordable(price)) return false;
    UserData& user = *UserData::Instance();
    const int left = balance(price) - price.amount;
    if (price.isSkinTicket) {
        user.setTicketCount(TICKET_ID::SKIN, left);
        return true;
    }
    const Purse from = purse(price.money);
    user.*from.count = left;
    user.store(from.key);
    return true;
}
