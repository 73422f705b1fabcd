#pragma once
#include "game/core/ids/rewards.h"

#include <optional>
#include <string>
#include <string_view>

struct CharacterAniInfo;

// What wins a character, in words, and how far the player is.
struct UnlockGoal
{
    std::string words;
    int current = 0, goal = 0;
    std::string progress; // "12 / 100"
};
std::optional<UnlockGoal>
unlockGoal(const CharacterAniInfo& character); // nothing: it can't be won by climbing

struct Price
{
    MONEY_TYPE money{};
    int amount = 0;
    bool isSkinTicket = false; // one of those instead of money
};
std::optional<Price> priceOf(const CharacterAniInfo& character); // nothing: not for sale

std::string_view moneyIcon(const Price& price);
int balance(const Price& price); // what the player has of it
// Takes the money if there is enough. What was bought is changed by the caller, who stores both in one write.
bool pay(const Price& price);
