#pragma once
#include "game/core/records/modes.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <optional>

// The moon rabbit pounds mortars into rice cakes, and the golden pig sells rewards for them. The pig's goods
// are the hub's `getChuseok2020RewardList`.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace chuseok2020 {

constexpr int EVENT_CHUSEOK2020_MAKE_RICECAKE_COUNT = 8;
constexpr int EVENT_CHUSEOK2020_REWARD_COUNT = 15;

constexpr Currency mortars{EVENT_ID::EVENT_CHUSEOK2020_MORTAR_COUNT, "icon_chuseok2020_mortar"};
constexpr Currency riceCakes{EVENT_ID::EVENT_CHUSEOK2020_RICECAKE_COUNT, "icon_chuseok2020_ricecake"};
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_CHUSEOK2020;
constexpr Price makingPrice{mortars, EVENT_CHUSEOK2020_MAKE_RICECAKE_COUNT};

using Good = EventChuseok2020RewardInfo;
Reward rewardOf(const Good& good);
std::optional<int> stockOf(const Good& good); // unset: it is sold once
bool isSoldOut(const Good& good);
bool canBuy(const Good& good);

// Both check the profile, change it and write it once; false when they refuse.
bool makeRiceCakes();
bool exchange(const Good& good);

}
