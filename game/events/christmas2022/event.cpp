#include "game/events/christmas2022/event.h"

#include "game/kit/draws.h"

namespace christmas2022 {
namespace {

constexpr int mostPriceSteps = 12;

constexpr Reward prizeRows[track.prizes] = {
    Reward::character(CHAR_ID::CHAR_SNOWGIRL),
    Reward::buttons(BUTTON_SKIN_ID::SNOWMAN),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::rudolph),
    Reward::skin(CHAR_ID::CHAR_BOXER, 11),
    Reward::pet(PET_ID::PET_TAIYAKI),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::rudolph),
    Reward::character(CHAR_ID::CHAR_SNOWBOY),
    Reward::skin(CHAR_ID::CHAR_SALESMAN, 16),
    Reward::map(MAP_ID::MAP_SNOWVILLAGE),
};

struct CurrencyRow
{
    int weight;
    Reward early, late; // before and after the last prize
};

constexpr CurrencyRow currencyRows[] = {{250, Reward::coins(500), Reward::coins(200)},
                                        {350, Reward::gems(200), Reward::gems(50)},
                                        {400, Reward::customPoints(100), Reward::customPoints(50)}};

int priceSteps() { return std::min(paidAfterPrizes.get(), mostPriceSteps); }

Reward drawReward()
{
    if (track.isComplete()) {
        paidAfterPrizes.set(std::min(priceSteps() + 1, mostPriceSteps));
        return drawWeighted(currencyRows, &CurrencyRow::weight).late;
    }
    const std::optional<int> prize = track.draw();
    return prize ? prizeRows[*prize] : drawWeighted(currencyRows, &CurrencyRow::weight).early;
}

}

std::span<const Reward> prizes() { return prizeRows; }

Price snowmanPrice()
{
    const int steps = track.isComplete() ? priceSteps() : 0;
    return {snow, EVENT_CHRISTMAS2022_REWARD_NEED_ITEM_COUNT +
                      EVENT_CHRISTMAS2022_REWARD_COMPLETE_NEED_ITEM_COUNT * steps};
}

bool paySnowman(Callback<> closed)
{
    if (!pay(snowmanPrice())) return false;
    showRewardPanel(drawReward(), std::move(closed));
    return true;
}

}
