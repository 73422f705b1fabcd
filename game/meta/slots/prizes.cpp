#include "game/meta/slots/prizes.h"

#include "game/core/GameData.h"
#include "game/kit/shuffle_bag.h"

#include <algorithm>

namespace slots {
namespace {

using Kind = MYSTERY_ITEM_TYPE;

// A prize's place in its table is its stored identifier, whose name doesn't always tell its amount.
constexpr Prize rewardPrizes[] = {
    {Reward::gems(100), 2, 4},     // GEM_100
    {Reward::gems(50), 0, 5},      // GEM_20
    {Reward::gems(10), 0},         // GEM_10
    {Reward::gems(80), 1, 10},     // GEM_50
    {Reward::crystals(5), 0},      // CRYSTAL_5
    {Reward::crystals(10), 0},     // CRYSTAL_10
    {Reward::crystals(15), 1},     // CRYSTAL_15
    {Reward::crystals(40), 2, 3},  // CRYSTAL_20
    {Reward::coins(300), 0},       // COIN_300
    {Reward::coins(500), 1, 2},    // COIN_500
    {Reward::coins(1000), 2, 1},   // COIN_1000
    {Reward::gems(200), 3, 10},    // GEM_200, the first of the gold machine
    {Reward::coins(2000), 3},      // COIN_2000
    {Reward::crystals(100), 3, 5}, // CRYSTAL_50
    {{Kind::EMOTICON_TICKET}, 0, 1}, {{Kind::BUTTON_TICKET}, 0, 1},    {{Kind::RIZUDO_TICKET}, 0, 1},
    {{Kind::SKIN_TICKET}, 0, 1},     {Reward::customTickets(1), 0, 1},
};
constexpr Prize crystalPrizes[] = {{Reward::crystals(40), 0, 18},
                                   {Reward::crystals(80), 1, 8},
                                   {Reward::crystals(100), 2, 2},
                                   {Reward::crystals(200), 3, 2}};
constexpr Prize pointPrizes[] = {{Reward::customPoints(40), 0, 18},
                                 {Reward::customPoints(80), 1, 8},
                                 {Reward::customPoints(100), 2, 1},
                                 {Reward::customPoints(200), 3, 1}};
constexpr Prize unknownPrize{Reward::coins(100)};

// The part of a table that fills a machine's bag.
struct Stock
{
    std::span<const Prize> table;
    int first, end;
};
constexpr int firstGold = number(SLOT_ITEM_ID::GEM_200);
constexpr Stock stocks[] = {{rewardPrizes, 0, firstGold},
                            {rewardPrizes, firstGold, std::ssize(rewardPrizes)},
                            {crystalPrizes, 0, std::ssize(crystalPrizes)},
                            {pointPrizes, 0, std::ssize(pointPrizes)}};

const Stock& stockOf(SlotCabinet machine) { return stocks[static_cast<int>(machine)]; }

template <SlotCabinet machine, class Id> std::vector<Id> fullBag()
{
    const Stock& stock = stockOf(machine);
    std::vector<Id> lots;
    for (int id = stock.first; id < stock.end; ++id) lots.insert(lots.end(), stock.table[id].copies, Id{id});
    return lots;
}

template <SlotCabinet machine, class Id>
Prize drawPrize(SAVE_DATA key, std::vector<Id> ProfileCollections::*rest)
{
    const std::span<const Prize> table = stockOf(machine).table;
    const int id = number(ShuffleBag<Id>{key, rest, fullBag<machine, Id>}.draw());
    return id >= 0 && id < std::ssize(table) ? table[id] : unknownPrize;
}

void moveGoldGauge() { goldGauge.set(hub().getIsGoldSlot() ? 0 : goldGauge.get() + 1); }

int pauseBetweenSpins() { return hub().getRewardVideoTime(rewardSpinsToday.get()); }

}

std::vector<Prize> prizesOf(SlotCabinet machine)
{
    const Stock& stock = stockOf(machine);
    std::vector<Prize> prizes;
    for (int id = stock.first; id < stock.end; ++id)
        if (stock.table[id].copies > 0) prizes.push_back(stock.table[id]);
    std::ranges::sort(prizes, {},
                      [](const Prize& prize) { return std::pair(prize.reward.type, prize.reward.count); });
    return prizes;
}

SlotCabinet rewardMachine() { return hub().getIsGoldSlot() ? SlotCabinet::gold : SlotCabinet::normal; }

Prize spinRewardSlot()
{
    const Prize prize =
        hub().getIsGoldSlot()
            ? drawPrize<SlotCabinet::gold>(SAVE_DATA::GOLD_SLOT_LIST, &UserData::goldSlotList)
            : drawPrize<SlotCabinet::normal>(SAVE_DATA::SLOT_ITEM_LIST, &UserData::slotItemList);
    user().startTimeSlot = hub().getCurrentTime();
    user().store(SAVE_DATA::SLOT_START_TIME);
    rewardSpinsToday.add(1);
    moveGoldGauge();
    grantReward(prize.reward);
    return prize;
}

Prize spinShopSlot(SlotCabinet machine)
{
    const bool isCrystal = machine == SlotCabinet::crystal;
    const Prize prize = isCrystal ? drawPrize<SlotCabinet::crystal>(SAVE_DATA::CRYSTAL_SLOT_ITEM_LIST,
                                                                    &UserData::crystalSlotItemList)
                                  : drawPrize<SlotCabinet::custompoint>(SAVE_DATA::CUSTOMPOINT_SLOT_ITEM_LIST,
                                                                        &UserData::custompointSlotItemList);
    shopSpinsToday.add(1);
    if (isCrystal) moveGoldGauge();
    grantReward(prize.reward);
    return prize;
}

int secondsToNextSpin()
{
    const std::int64_t passed = (hub().getCurrentTime() - user().startTimeSlot) / 1000;
    if (passed < 0) return 0; // a clock that was set back doesn't make anybody wait
    return static_cast<int>(std::max<std::int64_t>(pauseBetweenSpins() - passed, 0));
}

bool hasRestedSinceVideo()
{
    return World::current().time.realNow - hub().startTimeUnityAds >= pauseBetweenSpins();
}

}
