#pragma once
#include "game/core/named_enum.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <span>

// A cursed snowman repairs a dark room for lollipops: first the fireplace, then seven things in any order.
// Each repair pays the next reward, and a ninth lifts his curse.
namespace christmas2021 {

constexpr Currency lollipops{EVENT_ID::EVENT_CHRISTMAS2021_ITEM_COUNT, "icon_christmas2021_lollipop"};
constexpr ProfileNumber rewardCount = EVENT_BYTE_ID::EVENT_CHRISTMAS2021_REWARD_COUNT;

// The names are part of those of the pictures.
NAMED_ENUM(EVENT_CHRISTMAS2021_BG_ID, chair, clock, deer, fireplace, socks, table, tree, window);

std::span<const Reward> rewards();
Price repairPrice(); // of the next step

ProfileNumber repairedFlag(EVENT_CHRISTMAS2021_BG_ID id);
bool isRepaired(EVENT_CHRISTMAS2021_BG_ID id);
bool isChoosable(EVENT_CHRISTMAS2021_BG_ID id);
bool canRepair();
bool isLastRewardDue();
bool isComplete();

// Both check the profile, change it and write it once; false when they refuse.
bool repair(EVENT_CHRISTMAS2021_BG_ID id, Callback<> closed);
bool claimLastReward(Callback<> closed); // takes as much of its price as there is

}
