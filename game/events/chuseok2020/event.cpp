#include "game/events/chuseok2020/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace chuseok2020 {
namespace {

using GoodType = EVENT_CHUSEOK2020_PIG_REWARD_TYPE;

struct Stock
{
    GoodType type;
    ProfileNumber bought;
    int most;
};

constexpr Stock stocks[] = {
    {GoodType::gem, EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_GEM_COUNT,
     GameData::EVENT_CHUSEOK2020_MAX_GEM_COUNT},
    {GoodType::crystal, EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CRYSTAL_COUNT,
     GameData::EVENT_CHUSEOK2020_MAX_CRYSTAL_COUNT},
    {GoodType::custompoint, EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CUSTOMPOINT_COUNT,
     GameData::EVENT_CHUSEOK2020_MAX_CUSTOMPOINT_COUNT},
};

const Stock* stockRow(const Good& good)
{
    const Stock* row = std::ranges::find(stocks, good.rewardType, &Stock::type);
    return row == std::end(stocks) ? nullptr : row;
}

}

Reward rewardOf(const Good& good)
{
    switch (good.rewardType) {
    case GoodType::gem:
        return Reward::gems(good.count);
    case GoodType::crystal:
        return Reward::crystals(good.count);
    case GoodType::custompoint:
        return Reward::customPoints(good.count);
    case GoodType::pet:
        return Reward::pet(static_cast<PET_ID>(good.condition));
    case GoodType::customhair:
        return Reward::customPart(CUSTOM_ID::hair, good.condition);
    case GoodType::customtop:
        return Reward::customPart(CUSTOM_ID::top, good.condition);
    case GoodType::customshoes:
        return Reward::customPart(CUSTOM_ID::shoes, good.condition);
    case GoodType::customwing:
        return Reward::customPart(CUSTOM_ID::wing, good.condition);
    case GoodType::customface:
        break;
    }
    return Reward::customPart(CUSTOM_ID::face, good.condition);
}

std::optional<int> stockOf(const Good& good)
{
    const Stock* stock = stockRow(good);
    if (!stock) return std::nullopt;
    return std::max(stock->most - stock->bought.get(), 0);
}

bool isSoldOut(const Good& good)
{
    const std::optional<int> stock = stockOf(good);
    return stock ? *stock == 0 : isOwned(rewardOf(good));
}

bool canBuy(const Good& good) { return !isSoldOut(good) && isAffordable({riceCakes, good.price}); }

bool makeRiceCakes()
{
    if (!pay(makingPrice)) return false;
    riceCakes.add(EVENT_CHUSEOK2020_REWARD_COUNT);
    flushSave();
    return true;
}

bool exchange(const Good& good)
{
    const auto payAndCount = [&good] {
        pay({riceCakes, good.price});
        if (const Stock* stock = stockRow(good)) stock->bought.add(1);
    };
    return claim(canBuy(good), payAndCount, {rewardOf(good)});
}

}

std::vector<EventChuseok2020RewardInfo> GameData::getChuseok2020RewardList() const
{
    using enum EVENT_CHUSEOK2020_PIG_REWARD_TYPE;
    return {
        {gem, 0, 50, 20},
        {crystal, 0, 30, 30},
        {custompoint, 0, 30, 50},
        {pet, number(PET_ID::PET_MOON), 0, 200},
        {customhair, number(CUSTOM_HAIR_ID::rabbit), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::rabbit), 0, 100},
        {customhair, number(CUSTOM_HAIR_ID::scholar), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::scholar), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::scholar), 0, 50},
        {customhair, number(CUSTOM_HAIR_ID::gisaeng), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::gisaeng), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::gisaeng), 0, 50},
        {customhair, number(CUSTOM_HAIR_ID::farmhand), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::farmhand), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::straw), 0, 50},
        {customwing, number(CUSTOM_WING_ID::farmhand), 0, 150},
        {customface, number(CUSTOM_FACE_ID::farmhand), 0, 50},
    };
}

bool GameData::getIsCompleteReward(EVENT_CHUSEOK2020_PIG_REWARD_TYPE rewardType, int condition) const
{
    return chuseok2020::isSoldOut({rewardType, condition});
}

bool GameData::getIsCompleteRewardEventChuseok2020() const
{
    return std::ranges::all_of(getChuseok2020RewardList(), chuseok2020::isSoldOut);
}

bool GameData::getIsPassedDateEventChuseok2020() const
{
    return getNowDay() >= EVENT_CHUSEOK2020_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChuseok2020() const
{
    return getIsPassedDateEventChuseok2020() || getIsCompleteRewardEventChuseok2020();
}
