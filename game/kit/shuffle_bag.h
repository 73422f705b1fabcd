#pragma once
#include "engine/world.h"
#include "game/profile/UserData.h"

#include <vector>

// Prizes that are drawn like lots from a bag: every one comes up as often as the bag holds it, then the bag
// is filled anew. What is left is kept in the profile, so a restart doesn't change what comes next.
//
//     const ShuffleBag<SLOT_ITEM_ID> prizes{SAVE_DATA::SLOT_ITEM_LIST, &UserData::slotItemList, fullSlot};
//     const SLOT_ITEM_ID prize = prizes.draw();
template <class T> struct ShuffleBag
{
    SAVE_DATA key;
    std::vector<T> UserData::*rest;
    std::vector<T> (*compose)(); // a full bag, in any order

    // Takes the next one and stores the bag. The flush comes with the prize, so that neither lasts without
    // the other.
    T draw() const
    {
        UserData& user = *UserData::Instance();
        std::vector<T>& bag = user.*rest;
        if (bag.empty()) refill();
        const T next = bag.front();
        bag.erase(bag.begin());
        user.store(key);
        return next;
    }

    void refill() const
    {
        std::vector<T>& bag = UserData::Instance()->*rest;
        bag.clear();
        for (std::vector<T> lots = compose(); !lots.empty();) {
            const auto lot = lots.begin() + World::current().random.range(0, static_cast<int>(lots.size()));
            bag.push_back(*lot);
            lots.erase(lot);
        }
        UserData::Instance()->store(key);
    }
};
