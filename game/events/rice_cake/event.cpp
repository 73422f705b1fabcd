#include "game/events/rice_cake/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/shuffle_bag.h"

namespace rice_cake {
namespace {

using enum EVENT_REWARD_TYPE;

constexpr Treasure treasureRows[] = {
    {"toad", "두꺼비 모형", "The Golden Toad", Reward::pet(PET_ID::PET_TOAD)},
    {"queen", "왕비의 비녀", "The Queen's Hairpin", Reward::character(CHAR_ID::CHAR_QUEEN)},
    {"emperor", "임금님의 옥쇄", "The Emperor's Seal", Reward::character(CHAR_ID::CHAR_EMPEROR)}};

std::vector<EVENT_REWARD_TYPE> giftPool()
{
    constexpr std::pair<EVENT_REWARD_TYPE, std::size_t> shares[] = {
        {ITEM_PIECE, 7}, {SKIN_TICKET, 1}, {COIN_100, 10}, {COIN_300, 7},
        {GEM_20, 5},     {GEM_50, 2},      {CRYSTAL_20, 2}};
    std::vector<EVENT_REWARD_TYPE> pool;
    for (const auto& [gift, count] : shares) pool.insert(pool.end(), count, gift);
    return pool;
}

// A fresh bag has one more piece on top.
EVENT_REWARD_TYPE _getReward()
{
    constexpr ShuffleBag<EVENT_REWARD_TYPE> bag{SAVE_DATA::EVENT_REWARD_LIST, &UserData::eventRewardItemList,
                                                giftPool};
    if (!user().eventRewardItemList.empty()) return bag.draw();
    bag.refill();
    return ITEM_PIECE;
}

Reward rewardOf(EVENT_REWARD_TYPE gift)
{
    switch (gift) {
    case COIN_100:
        return Reward::coins(100);
    case COIN_300:
        return Reward::coins(300);
    case GEM_20:
        return Reward::gems(20);
    case GEM_50:
        return Reward::gems(50);
    case CRYSTAL_20:
        return Reward::crystals(20);
    case SKIN_TICKET:
        return {MYSTERY_ITEM_TYPE::SKIN_TICKET};
    case ITEM_PIECE:
        if (hub().getIsCompleteEventItemPiece()) return Reward::coins(100);
        return {MYSTERY_ITEM_TYPE::EVENT_PIECE, hub().getEventItemIndex()};
    }
    return Reward::coins(0);
}

}

std::span<const Treasure> treasures() { return treasureRows; }

const Treasure& currentTreasure() { return treasureRows[hub().getEventItemIndex() - 1]; }

int piecesNeeded() { return hub().getMaxEventPiece(hub().getEventItemIndex()); }

bool isTreasureDue() { return !hub().getIsCompleteEventItemPiece() && pieces.get() >= piecesNeeded(); }

bool canVisit() { return isAffordable(visitPrice) && !isTreasureDue(); }

bool claimTreasure(Callback<> closed)
{
    return claim(
        isTreasureDue(), [] { pieces.set(0); }, {currentTreasure().reward}, std::move(closed));
}

std::optional<Reward> drawGift(bool isFirst)
{
    if (isFirst && !pay(visitPrice)) return {};
    const Reward gift = rewardOf(_getReward());
    giftsDrawn.add(1);
    grantReward(gift);
    return gift;
}

}
