#pragma once
#include "game/core/ids/rewards.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

class Preferences;

struct Order
{
    std::string id;
    INAPP_ID product{};
    bool isDelivered = false;
};

// The store's list of everything that the player's account has paid for, as it is on the disk now.
class Ledger
{
public:
    Ledger();
    const std::vector<Order>& orders() const { return paid; }
    bool hasBought(INAPP_ID product) const;

    // Both wait for the disk; they fail when it can't be written.
    std::optional<Order> pay(INAPP_ID product);
    bool markDelivered(const std::string& orderID);

private:
    bool write();

    std::shared_ptr<Preferences> book;
    std::vector<Order> paid;
};
