#pragma once
#include "game/core/records/run.h"
#include "game/events/christmas2020/event.h"

#include <vector>

// What the three boxes after a mission hold, and what taking one changes.
namespace christmas2020 {

struct Box
{
    BOX_ID id{};
    Reward reward;
    std::optional<REWARD_ID> rewardID; // none for currency
};

struct BoxOffer
{
    std::vector<Box> boxes;      // three, shuffled
    bool isChristmasBox = false; // it is due, whether or not there was room for it
};

// Whoever has reached the run's target may take a box, also when the game was closed before he could.
void oweBox();
bool isBoxDue();

BoxOffer drawBoxes(); // changes nothing

// Counts, grants and writes once, then shows the reward. The hub keeps the box for the result.
void takeBox(const BoxOffer& offer, int index, Callback<> closed);

EventChristmas2020RewardInfo rewardInfoOf(const Box& box);

}
