#pragma once
#include "game/core/ids/rewards.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/profile_number.h"

#include <string_view>

// What the player pays with: money, a ticket, or any number of the profile with an icon of its own.
//
//     constexpr Currency candies{EVENT_ID::EVENT_HALLOWEEN2023_ITEM_COUNT, "icon_candy"};
struct Currency : ProfileNumber
{
    constexpr Currency() = default;
    constexpr Currency(MONEY_TYPE money) : ProfileNumber(money) {}
    constexpr Currency(TICKET_ID ticket) : ProfileNumber(ticket) {}
    constexpr Currency(ProfileNumber count, std::string_view icon) : ProfileNumber(count), ownIcon(icon) {}

    std::string_view icon() const;
    bool is(ProfileNumber other) const { return key == other.key; }

private:
    std::string_view ownIcon;
};

constexpr Currency customPoints{INTEGER_ID::CUSTOM_POINT, "ui_custompoint"};

// Price{MONEY_TYPE::GEM, 30}, Price{TICKET_ID::SKIN, 1}, Price{candies, 25}
struct Price
{
    Currency money;
    int amount = 0;
};

inline std::string_view moneyIcon(const Price& price) { return price.money.icon(); }
inline int balance(const Price& price) { return price.money.get(); } // what the player has of it
inline bool isAffordable(const Price& price) { return balance(price) >= price.amount; }

// Where money came from, for the few places that report it.
struct MoneyReport
{
    VIRTUAL_CURRENCY_MENU menu{};
    VIRTUAL_CURRENCY_PLACEMENT placement{};
    VIRTUAL_CURRENCY_SOURCE source = VIRTUAL_CURRENCY_SOURCE::free;
};

// None of these flushes: the caller changes what belongs to it, and stores all in one write.

// Takes the money if there is enough.
bool pay(const Price& price);

// Coins and gems also count as earned (GET_COIN, GET_GEM); `Currency::add` gives them without that.
void earnMoney(MONEY_TYPE money, int amount);
void earnMoney(MONEY_TYPE money, int amount, const MoneyReport& report);
