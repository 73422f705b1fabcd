#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <optional>

// Grasshoppers buy four things, each while its stock lasts.
namespace vacation {

constexpr Currency grasshoppersCaught{EVENT_ITEMS::count, "icon_vacation_grasshopper"};

enum EVENT_REWARD { COIN, GEM, PET, CHARACTER };

struct Offer
{
    std::string_view name;
    int price;
    Reward reward;
    std::optional<ProfileNumber> taken = {}; // unset: it is sold out while it is owned
    int stock = 1;
};
extern const Offer offers[4];

int stockLeft(EVENT_REWARD id);
bool canExchange(EVENT_REWARD id);
bool exchange(EVENT_REWARD id); // checks, changes and writes once

}
