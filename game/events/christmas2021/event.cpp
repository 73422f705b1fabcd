#include "game/events/christmas2021/event.h"

#include "game/core/GameData.h"
#include "game/core/enum_names.h"
#include "game/kit/claims.h"

ENUM_NAMES(christmas2021::EVENT_CHRISTMAS2021_BG_ID);

namespace christmas2021 {
namespace {

constexpr int stepCount = GameData::EVENT_CHRISTMAS2021_MAX_REWARD, lastStep = stepCount - 1;

constexpr int stepPrices[stepCount] = {20, 40, 40, 40, 60, 60, 60, 80, 20};
constexpr Reward stepRewards[stepCount] = {
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::christmastree),
    Reward::coins(1500),
    Reward::pet(PET_ID::PET_SOCKS),
    Reward::gems(200),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::candycane),
    Reward::crystals(100),
    Reward::skin(CHAR_ID::CHAR_SHERIFF, 7),
    Reward::customPoints(100),
    Reward::character(CHAR_ID::CHAR_MATCHGIRL),
};

// In the order of EVENT_CHRISTMAS2021_BG_ID.
constexpr ProfileNumber repairedFlags[] = {
    ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_CHAIR, ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_CLOCK,
    ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_DEER,  ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_FIREPLACE,
    ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_SOCKS, ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_TABLE,
    ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_TREE,  ONOFF_ID::IS_ON_EVENT_CHRISTMAS2021_WINDOW};

int nowStep() { return std::min(rewardCount.get(), lastStep); }

bool isAnythingBroken()
{
    for (int id = 0; id < std::ssize(repairedFlags); ++id)
        if (!isRepaired(EVENT_CHRISTMAS2021_BG_ID{id})) return true;
    return false;
}

void payStep()
{
    lollipops.add(-repairPrice().amount);
    rewardCount.add(1);
}

}

std::span<const Reward> rewards() { return stepRewards; }

Price repairPrice() { return {lollipops, stepPrices[nowStep()]}; }

ProfileNumber repairedFlag(EVENT_CHRISTMAS2021_BG_ID id) { return repairedFlags[number(id)]; }

bool isRepaired(EVENT_CHRISTMAS2021_BG_ID id)
{
    return nowStep() > 0 && (id == EVENT_CHRISTMAS2021_BG_ID::fireplace || repairedFlag(id).get());
}

// In a save whose flags are ahead of its count anything may be chosen, so that there is always a choice.
bool isChoosable(EVENT_CHRISTMAS2021_BG_ID id)
{
    if (nowStep() == 0) return id == EVENT_CHRISTMAS2021_BG_ID::fireplace;
    return !isRepaired(id) || !isAnythingBroken();
}

bool canRepair() { return nowStep() < lastStep && isAffordable(repairPrice()); }
bool isLastRewardDue() { return rewardCount.get() == lastStep; }
bool isComplete() { return rewardCount.get() > lastStep; }

bool repair(EVENT_CHRISTMAS2021_BG_ID id, Callback<> closed)
{
    const auto mark = [id] {
        payStep();
        repairedFlag(id).set(true);
    };
    return claim(canRepair() && isChoosable(id), mark, {stepRewards[nowStep()]}, std::move(closed));
}

bool claimLastReward(Callback<> closed)
{
    return claim(isLastRewardDue(), payStep, {stepRewards[lastStep]}, std::move(closed));
}

}

bool GameData::getIsCompleteEventChristmas2021() const
{
    return christmas2021::isComplete() || getNowDay() >= EVENT_CHRISTMAS2021_COMPLETE_DAY;
}
