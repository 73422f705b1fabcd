#include "game/events/summer2020/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"

namespace summer2020 {
namespace {

constexpr Reward bigRewards[][daysOfWeek] = {
    {Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::snorkeling), Reward::gems(200),
     Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bathingcap), Reward::customTickets(1),
     Reward::customPoints(100), Reward::crystals(100), Reward::pet(PET_ID::PET_SEAHORSE)},
    {Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::flippers), Reward::gems(200),
     Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::ducktube), Reward{MYSTERY_ITEM_TYPE::RIZUDO_TICKET},
     Reward::customPoints(100), Reward::crystals(100), Reward::character(CHAR_ID::CHAR_LITTLEPIRATE)},
    {Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::divetank), Reward::gems(200),
     Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::wetsuit), Reward{MYSTERY_ITEM_TYPE::SKIN_TICKET},
     Reward::customPoints(100), Reward::crystals(100), Reward::map(MAP_ID::MAP_GLASSCASTLE)},
};

constexpr int lastDay = GameData::EVENT_SUMMER2020_COMPLETE_REWARD_DAY;

int daysGone() { return std::clamp(rewardDay.get(), 1, lastDay) - 1; }

bool isAllTaken() { return smallGoal.taken.get() && bigGoal.taken.get(); }

// Nothing follows the last day, so it ends at once.
void take(const Goal& goal)
{
    goal.taken.set(true);
    if (rewardDay.get() == lastDay && isAllTaken()) rewardDay.add(1);
}

}

void beginFirstDay()
{
    if (rewardDay.get() != 0) return;
    rewardDay.set(1);
    rewardDate.set(hub().getNowDay());
}

// A clock that was turned back only begins to count anew.
void followCalendar()
{
    const int today = hub().getNowDay(), before = rewardDate.get();
    if (rewardDay.get() == 0 || isOver() || today == before) return;
    rewardDate.set(today);
    if (today < before || !isAllTaken()) return;
    rewardDay.add(1);
    for (const ProfileNumber& ofTheDay : {ProfileNumber(clams), smallGoal.taken, bigGoal.taken})
        ofTheDay.set(0);
}

bool isOver() { return rewardDay.get() > lastDay; }

int nowWeek() { return daysGone() / daysOfWeek + 1; }

int nowDay() { return daysGone() % daysOfWeek + 1; }

const Reward& bigReward(int day) { return bigRewards[nowWeek() - 1][day - 1]; }

bool claimSmallReward(Callback<> closed)
{
    return claim(
        smallGoal.isDue(), [] { take(smallGoal); }, {smallReward}, std::move(closed));
}

bool claimBigReward()
{
    const Reward& reward = bigReward(nowDay());
    const auto give = [&reward] {
        grantReward(reward);
        if (reward.type == MYSTERY_ITEM_TYPE::CUSTOM_CHARACTER)
            hub().setNewCustom(CUSTOM_ID{reward.skinIndex}, static_cast<std::uint8_t>(reward.count));
    };
    return claimBy(
        bigGoal.isDue(), [] { take(bigGoal); }, give);
}

}

bool GameData::getIsCompleteEventSummer2020() const
{
    return summer2020::isOver() || getNowDay() >= EVENT_SUMMER2020_COMPLETE_DAY;
}
