/*
 * Works out what is left to buy and carries out the exchange. What is left comes from a saved
 * counter or, where an offer has none, from ownership, and both canExchange and the sold-out test
 * rest on it. exchange pays first, then gives the goods through the reward panel or adds the money
 * directly.
 */
#include "game/events/vacation/exchange.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"

namespace vacation {

constexpr Offer offers[] = {
    {"coin", 10, Reward::coins(500), INTEGER_ID::EVENT_ITEM_COIN, GameData::COIN_REWARD_AMOUNT},
    {"gem", 20, Reward::gems(90), INTEGER_ID::EVENT_ITEM_GEM, GameData::GEM_REWARD_AMOUNT},
    {"pet", 100, Reward::pet(PET_ID::PET_CATERPILLAR)},
    {"character", 150, Reward::character(CHAR_ID::CHAR_INSECTCOLLECTOR)},
};

int stockLeft(EVENT_REWARD id)
{
    const Offer& offer = offers[id];
    const int taken = offer.taken ? offer.taken->get() : isOwned(offer.reward);
    // Ownership counts as 1 taken from a stock of 1. The clamp turns a saved count above the stock
    // into 0 left, not a negative number.
    return offer.stock - std::clamp(taken, 0, offer.stock);
}

bool canExchange(EVENT_REWARD id)
{
    return stockLeft(id) > 0 && isAffordable({grasshoppersCaught, offers[id].price});
}

bool exchange(EVENT_REWARD id)
{
    if (!canExchange(id)) return false;
    const Offer& offer = offers[id];
    pay({grasshoppersCaught, offer.price});
    if (!offer.taken) {
        showRewardPanel(offer.reward);
        return true;
    }
    // Money comes without a panel, and doesn't count as earned.
    ProfileNumber(id == COIN ? MONEY_TYPE::GOLD : MONEY_TYPE::GEM).add(offer.reward.count);
    offer.taken->add(1);
    flushSave();
    return true;
}

}

bool GameData::isAllSoldOutVacationEvent() const
{
    using namespace vacation;
    return std::ranges::none_of(std::array{COIN, GEM, PET, CHARACTER}, stockLeft);
}
