/*
 * Deals the cards, keeps the points and walks the reward ladder, with its state in the profile. A
 * completed game adds its points; buyStep spends them, and stepsTaken tells which entry of the
 * list comes next. When the list is used up, its last entry is offered until it is owned, and
 * after that a step draws a currency at random.
 */
#include "game/events/card_matching/event.h"

#include "engine/world.h"
#include "game/profile/UserData.h"

namespace card_matching {
namespace {

constexpr Reward rewardList[] = {
    Reward::emoticon(EMOTICON_ID::glassmantears),
    Reward::gems(200),
    Reward::crystals(100),
    Reward::character(CHAR_ID::CHAR_ARCANA),
    Reward::gems(200),
    Reward::customPoints(100),
    Reward::pet(PET_ID::PET_PUDDING),
    Reward::gems(200),
    Reward::customPoints(100),
    Reward::character(CHAR_ID::CHAR_JOKER),
    Reward::gems(200),
    Reward::crystals(100),
    Reward::map(MAP_ID::MAP_NIGHT),
    Reward::gems(200),
    Reward::customPoints(100),
    Reward::character(CHAR_ID::CHAR_PAPER),
};
constexpr int stepCount = static_cast<int>(std::size(rewardList));

// A negative count reads as 0, so the list is not indexed below its start.
int nowStep() { return std::max(0, stepsTaken.get()); }

Reward drawCurrency()
{
    const int draw = World::current().random.range(0, 100);
    // 76 or more gives coins, 51 to 75 gems, 26 to 50 crystals and less than that custom points,
    // so the tests must run from the top down.
    if (draw >= 76) return Reward::coins(200);
    if (draw >= 51) return Reward::gems(50);
    return draw >= 26 ? Reward::crystals(20) : Reward::customPoints(20);
}

}

std::vector<CARD_TYPE> dealCards(int round)
{
    std::vector<CARD_TYPE> cards;
    // Four cards of each of three types: round 0 gives types 0 to 2 and round 2 gives 6 to 8, the
    // end of CARD_TYPE, so round must stay below MAX_ROUND.
    for (int place = 0; place < cardCount; ++place) cards.push_back(CARD_TYPE{place / 4 + 3 * round});
    Random& random = World::current().random;
    // Swaps keep the four of each type; drawing the same place twice changes nothing.
    for (int swaps = 0; swaps < cardCount; ++swaps) {
        const auto one = cards.begin() + random.range(0, cardCount);
        std::iter_swap(one, cards.begin() + random.range(0, cardCount));
    }
    return cards;
}

std::optional<Reward> nextReward()
{
    if (nowStep() < stepCount) return rewardList[nowStep()];
    const Reward& last = rewardList[stepCount - 1];
    return isOwned(last) ? std::nullopt : std::optional(last);
}

void addPoints(int gamePoints)
{
    points.add(gamePoints);
    flushSave();
}

void completeGame(int gamePoints)
{
    AnalyticsEventManager& analytics = *AnalyticsEventManager::getInstance();
    // Asked before the flag is set below, or the first play would not be reported.
    if (!wasCompleted.get()) analytics.sendMatchCardFirstPlay();
    analytics.sendMatchCardTotalPlay();
    wasCompleted.set(true);
    // This also saves, so the flag has to be set before it.
    addPoints(gamePoints);
}

std::optional<Reward> buyStep()
{
    if (!pay(stepPrice)) return {};
    // Step and reward are read before the count goes up: with 2 steps taken, the reward is
    // rewardList[2] and step 3 is reported. A drawn currency leaves the count as it is.
    const int step = nowStep();
    const std::optional<Reward> fixed = nextReward();
    if (fixed) stepsTaken.add(1);
    const Reward reward = fixed ? *fixed : drawCurrency();
    grantReward(reward);
    if (step < stepCount) AnalyticsEventManager::getInstance()->sendMatchCardRewardCount(step + 1);
    return reward;
}

}
