#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/ids/rewards.h"

#include <optional>
#include <string_view>

// What the store sells, and what each product holds.
struct Product
{
    INAPP_ID id;
    const char *korean, *english;
    bool isForever = false; // bought once and restored afterwards

    int gems = 0, crystals = 0, customPoints = 0;
    int skinTickets = 0, customTickets = 0, videoPasses = 0;
    std::optional<PET_ID> pet;
    void (*more)(bool isRestored) = nullptr; // what isn't a number

    std::optional<EVENT_BYTE_ID> counted; // how often a package was bought
    std::optional<int> won;               // with a price, even 0, it joins the profile's list of purchases
};

const Product& productOf(INAPP_ID itemID);

// The arcade map and its gamer, granted and announced.
void getArcadeMap();
