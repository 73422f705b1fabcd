#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <functional>

// What a button that gives something does: check again, change, write once, and only then show. Both answer
// false, and do nothing at all, when they refuse; `closed` runs after the last reward was seen.

// `isDue` is asked of the profile at the press, never of the button's look; `mark` makes it false.
//
//     claim(fed.get() >= goal, [] { fed.set(0); }, {Reward::crystals(200)}, {this, [this] { refresh(); }});
//
// What may be bought again and again, such as a box, is `claim(pay(price), …)`.
bool claim(bool isDue, const std::function<void()>& mark, std::vector<Reward> rewards,
           Callback<> closed = {});

// The same for a prize with a show of its own, such as a box: `give` grants, makes the one write, and shows.
bool claimBy(bool isDue, const std::function<void()>& mark, const std::function<void()>& give);

// Refused unless every price can be paid, and when all of the goods are owned already.
bool buy(const std::vector<Price>& prices, std::vector<Reward> goods, Callback<> closed = {});

// Asks whether something is to be bought, or says how much is missing. It pays nothing: `wanted` does.
void showBuyPopup(std::string_view name, std::string_view picture, const Price& price, Callback<> wanted,
                  bool closesBeside = false); // a touch beside its window says no

// Opens the shop that sells coins or gems; for any other currency nothing happens.
void showShopFor(const Currency& money, Callback<> closed = {});
