#pragma once
#include "game/kit/price.h"
#include "game/kit/prize_track.h"
#include "game/kit/rewards.h"

#include <span>

// Candies are exchanged for nine prizes in turn, with currency in between and afterwards.
namespace halloween2022 {

constexpr Currency candies{EVENT_ID::EVENT_HALLOWEEN2022_ITEM_COUNT, "icon_halloween2022_candy"};
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_HALLOWEEN2022;

// Beyond the prizes `taken` goes on to count the exchanges, which grow dearer by it.
constexpr PrizeTrack track{.taken = EVENT_BYTE_ID::EVENT_HALLOWEEN2022_REWARD_COUNT,
                           .since = EVENT_BYTE_ID::EVENT_HALLOWEEN2022_REWARD_GACHA_COUNT,
                           .prizes = 9,
                           .least = 1,
                           .most = 5,
                           .percent = 30};

extern const std::span<const Reward> specialRewards; // a set by its first piece

Price rewardValue(); // of the next exchange
bool exchange();     // pays, draws and writes once; then shows the reward

}
