#pragma once
#include "game/core/ids/rewards.h"
#include <string_view>

// What something costs the player.
struct Price
{
    MONEY_TYPE money{};
    int amount = 0;
    bool isSkinTicket = false; // one of those instead of money
};

std::string_view moneyIcon(const Price& price);
int balance(const Price& price); // what the player has of it
inline bool isAffordable(const Price& price) { return balance(price) >= price.amount; }

// Takes the money if there is enough. What was bought is changed by the caller, who stores both in one write.
bool pay(const Price& price);
