#include "game/events/halloween2022/event.h"

#include "game/core/GameData.h"

namespace halloween2022 {
namespace {

constexpr int mostCounted = 251;

constexpr Reward pumpkinTop = Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::pumpkin);
constexpr Reward pumpkinAccessory = Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::pumpkin);

constexpr Reward prizes[track.prizes] = {Reward::pet(PET_ID::PET_PUMPKIN),
                                         {MYSTERY_ITEM_TYPE::SKIN_TICKET},
                                         Reward::skin(CHAR_ID::CHAR_BUTLER, 1),
                                         pumpkinTop,
                                         Reward::customTickets(1),
                                         Reward::stairs(RIZUDO_ID::TOMBSTONE),
                                         Reward::skin(CHAR_ID::CHAR_CHEERLEADER, 8),
                                         {MYSTERY_ITEM_TYPE::RIZUDO_TICKET},
                                         Reward::character(CHAR_ID::CHAR_PLAGUEDOCTOR)};

struct CommonReward
{
    Reward reward;
    int percent;
};
constexpr CommonReward commonRewards[] = {{Reward::coins(1000), 10},   {Reward::coins(300), 30},
                                          {Reward::gems(200), 10},     {Reward::gems(100), 20},
                                          {Reward::crystals(100), 15}, {Reward::customPoints(100), 15}};

constexpr Reward afterRewards[] = {Reward::coins(300), Reward::gems(60), Reward::crystals(30),
                                   Reward::customPoints(30)};

std::vector<Reward> piecesOf(const Reward& prize)
{
    if (prize == pumpkinTop) return {pumpkinTop, pumpkinAccessory};
    return {prize};
}

std::vector<Reward> drawRewards()
{
    if (track.isComplete()) {
        track.taken.set(std::min(track.taken.get() + 1, mostCounted));
        return {drawAny(afterRewards)};
    }
    if (const std::optional<int> prize = track.draw()) return piecesOf(prizes[*prize]);
    return {drawWeighted(commonRewards, &CommonReward::percent).reward};
}

}

constexpr std::span<const Reward> specialRewards = prizes;

Price rewardValue()
{
    const int beyond = std::min(track.taken.get(), mostCounted) - track.prizes;
    return {candies, beyond < 0 ? 50 : 55 + 5 * beyond};
}

bool exchange()
{
    if (!pay(rewardValue())) return false;
    showRewardPanel(drawRewards());
    return true;
}

}

bool GameData::getIsCompleteEventHalloween2022() const
{
    return getNowDay() >= EVENT_HALLOWEEN2022_COMPLETE_DAY;
}
