#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <functional>
#include <optional>

class Layout;

// A gauge that an event's items fill, a helping at a time, until its reward is due.
struct Feeding
{
    Price helping;
    ProfileNumber count; // helpings so far
    int goal = 0;

    bool isFull() const { return count.get() >= goal; }
    bool feed() const; // pays, counts and writes once; false when it is full or can't be paid
};

struct FeedingPanel
{
    std::optional<Reward> reward;  // unset: a surprise
    std::string_view caption = {}; // of the button that feeds; '*' stands for the price
    std::function<void()> feed = {}, claim = {};
    bool keepsFeedButton = false; // grey, beside the reward's, while the gauge is full
};

// The gauge with what it leads to, and 160 units below the button that it needs now: "feed" or
// "levelReward".
void feedingPanel(const Layout& ui, const Feeding& feeding, const FeedingPanel& panel);
