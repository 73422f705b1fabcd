#include "game/kit/shop/offer.h"

#include "game/profile/UserData.h"

bool purchase(const Offer& offer, const std::function<void()>& unlock)
{
    if (!offer.isBuyable() || !pay(offer.due())) return false;
    unlock();
    flushSave();
    return true;
}
