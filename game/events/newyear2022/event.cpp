#include "game/events/newyear2022/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace newyear2022 {
namespace {

constexpr Step track[GameData::EVENT_NEWYEAR2022_MAX_REWARD] = {
    {5, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::king), 3, Reward::gems(50)},
    {5, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::king), 4, Reward::crystals(30)},
    {6, Reward::pet(PET_ID::PET_BLACKTIGER), 4, Reward::customPoints(30)},
    {6, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::queen), 5, Reward::gems(50)},
    {7, Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::queen), 5, Reward::crystals(30)},
    {7, Reward::character(CHAR_ID::CHAR_TIGERHUNTER), 6, Reward::customPoints(30)},
};

const Step& currentStep() { return track[rewardCount.get()]; }

}

std::span<const Step> steps() { return track; }

bool isComplete() { return rewardCount.get() >= std::ssize(track); }

int getNeedTigerPoint() { return isComplete() ? 10 : currentStep().points; }

int getMaxPlayCount() { return isComplete() ? 3 : currentStep().throws; }

bool isRewardDue() { return !isComplete() && tigerPoints.get() >= getNeedTigerPoint(); }

bool mayStart() { return !isComplete() && !isRewardDue() && isAffordable(gamePrice); }

bool payForGame()
{
    if (!mayStart() || !pay(gamePrice)) return false;
    flushSave();
    return true;
}

std::vector<Reward> winGame()
{
    tigerPoints.add(1);
    if (isComplete()) {
        flushSave();
        return {};
    }
    grantReward(currentStep().win);
    return {currentStep().win};
}

bool claimStep(Callback<> closed)
{
    const auto nextStep = [] {
        rewardCount.add(1);
        tigerPoints.set(0);
    };
    return !isComplete() && claim(isRewardDue(), nextStep, {currentStep().reward}, std::move(closed));
}

}

// Unlike the others this one is still open on its last day.
bool GameData::getIsCompleteEventNewyear2022() const
{
    return newyear2022::isComplete() || getNowDay() > EVENT_NEWYEAR2022_COMPLETE_DAY;
}
