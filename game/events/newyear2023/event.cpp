/*
 * Decides from three saved numbers which day is due, what it costs and whether it can be claimed.
 * A day's index equals the number of gifts taken before it.
 */
#include "game/events/newyear2023/event.h"

#include "game/kit/claims.h"

namespace newyear2023 {
namespace {

struct Day
{
    int stairs;
    Reward reward;
};

constexpr Day days[EVENT_NEWYEAR2023_MAX_REWARD] = {
    {3000, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::mountaingod)},
    {3000, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::taoistfairy)},
    {6000, Reward::character(CHAR_ID::CHAR_JOSEONPRINCE)},
    {5000, Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::mist)},
    {5000, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::mountaingod)},
    {8000, Reward::pet(PET_ID::PET_CRANE)},
    {6000, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::taoistfairy)},
    {6000, Reward::stairs(RIZUDO_ID::LOTUSLANTERN)},
    {10000, Reward::character(CHAR_ID::CHAR_SAMSHIN)},
    {8000, Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::mountaingod)},
    {8000, Reward::buttons(BUTTON_SKIN_ID::LUCKYBAG)},
    {15000, Reward::character(CHAR_ID::CHAR_SNAILBRIDE)},
};

}

// Past the last day there is no row, so 1000 stands in.
int getNeedRizudoCount(int day) { return day >= 0 && day < std::ssize(days) ? days[day].stairs : 1000; }

// Needs a day from 0 to 11; the table is read without a check.
const Reward& rewardOf(int day) { return days[day].reward; }

int daysTaken() { return std::min(rewardCount.get(), EVENT_NEWYEAR2023_MAX_REWARD); }

bool isGetRewardItem() { return daysTaken() == EVENT_NEWYEAR2023_MAX_REWARD || isTakenToday.get(); }

// With three taken, this is day 3, or day 2 once today's gift is gone. With all twelve taken it
// stays at 11.
int shownDay() { return std::max(daysTaken() - (isGetRewardItem() ? 1 : 0), 0); }

bool getIsActiveReward()
{
    return !isGetRewardItem() && rizudoCount.get() >= getNeedRizudoCount(daysTaken());
}

bool claimDay(Callback<> closed)
{
    const auto take = [] {
        rewardCount.add(1);
        isTakenToday.set(true);
    };
    // The reward is chosen before take can raise the count.
    return claim(getIsActiveReward(), take, {rewardOf(shownDay())}, std::move(closed));
}

}
