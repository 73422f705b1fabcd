#pragma once
#include "game/kit/price.h"

#include <functional>
#include <optional>

// What a shop can do with one item, as the profile stands now.
struct Offer
{
    enum class State { Owned, ForSale, Locked };
    State state = State::Locked;
    MONEY_TYPE money = MONEY_TYPE::GOLD;
    int price = 0;                     // what is charged
    std::optional<TICKET_ID> ticket{}; // one of these pays instead, while the player holds any
    int sale = 0, formerPrice = 0;     // percent off, and what it cost before: only shown
    bool isEvent = false;              // its sale wears the badge of events
    bool takesMoney = true;            // false: the price is shown, but only a ticket buys it

    static Offer owned() { return {.state = State::Owned}; }
    static Offer locked() { return {}; }
    static Offer forSale(MONEY_TYPE money, int price, std::optional<TICKET_ID> ticket = {})
    {
        return {.state = State::ForSale, .money = money, .price = price, .ticket = ticket};
    }

    bool usesTicket() const { return ticket && isAffordable({*ticket, 1}); }
    bool isBuyable() const { return state == State::ForSale && (takesMoney || usesTicket()); }
    Price due() const { return usesTicket() ? Price{*ticket, 1} : Price{money, price}; }
};

// The payment of all shops: takes a ticket or the money, lets `unlock` hand over the goods, and stores both
// in one write. False, and nothing has changed, for what is owned, not for sale or too dear. The offer must
// be made at the press, and `unlock` must not flush.
bool purchase(const Offer& offer, const std::function<void()>& unlock);
