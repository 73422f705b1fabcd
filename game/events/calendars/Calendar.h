#pragma once
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

#include <span>

namespace calendars {

constexpr int daysInAPage = 7;

// Rewards in a fixed order, one for each day of the game server on which the player comes. A missed day
// costs nothing.
struct Calendar
{
    std::span<const Reward> rewards;
    ProfileNumber taken, lastDay, wasOpened;
    bool acceptsEarlierDay = false; // than that of the last claim

    bool isComplete() const { return taken.get() >= std::ssize(rewards); }
    bool isDue() const;                  // never while the server's day is unknown
    int page() const;                    // of the next reward, or else the last one
    bool claim(Callback<> closed) const; // day, count and reward in one write
    void markOpened() const;
};

extern const Calendar summer, winter;

}
