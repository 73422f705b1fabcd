#pragma once
#include "game/kit/rewards.h"

#include <span>

// What the last level of an event pays, again and again. With the given chance it is the event's map, then
// one of the earlier items that the player lacks; otherwise 300 coins. Once nothing is left to win it is 150.
Reward drawLastLevelReward(int percent, MAP_ID map, std::span<const Reward> earlierItems);
