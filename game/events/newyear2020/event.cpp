/*
 * Decides, pays out and stores the throws of a board game. Two numbers drawn once pick a row of
 * throws and a row of gourds, and two counters walk along them, so a throw is a table lookup and
 * not a roll. throwYut moves the piece and grants what its cell holds. When enough pieces are
 * together, mayPlay refuses paid throws until completePrize has cleared them.
 */
#include "game/events/newyear2020/event.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/unlocks.h"
#include "game/profile/UserData.h"

namespace newyear2020 {
namespace {

// clang-format off
constexpr int patterns[4][5] = {{2, 1, 4, 3, 5}, {3, 5, 2, 4, 1}, {4, 3, 2, 5, 1}, {5, 3, 1, 4, 2}};

// Patterns, counted from 1. Each sequence stops on a corner 16 times.
constexpr int sequences[patternType.most][8] = {
    {1, 2, 3, 4, 1, 2, 3, 4}, {1, 3, 2, 4, 1, 3, 2, 4}, {2, 3, 1, 4, 3, 1, 2, 4}, {4, 2, 1, 3, 2, 1, 3, 4},
    {3, 2, 1, 4, 4, 1, 2, 3}, {2, 1, 3, 4, 3, 2, 1, 4}, {1, 3, 2, 4, 3, 1, 2, 4}, {1, 2, 3, 4, 1, 3, 2, 4},
    {4, 2, 1, 3, 1, 2, 3, 4}, {4, 2, 1, 3, 2, 1, 3, 4},
};

// EVENT_NEWYEAR_REWARD_ID
constexpr int gourdLists[rewardType.most][EVENT_NEWYEAR_MAX_GOURD] = {
    {4, 0, 3, 4, 4, 0, 1, 4, 1, 2, 4, 4, 2, 3, 4, 4},
    {4, 4, 1, 0, 4, 1, 4, 4, 0, 2, 4, 3, 4, 2, 3, 4},
    {4, 3, 4, 4, 3, 2, 0, 4, 1, 4, 1, 2, 4, 0, 4, 4},
    {4, 3, 4, 4, 0, 2, 4, 2, 4, 0, 4, 3, 1, 4, 1, 4},
    {4, 4, 2, 4, 1, 0, 3, 4, 4, 0, 4, 1, 4, 3, 2, 4},
};
// clang-format on

constexpr Reward gourdMoney[] = {Reward::coins(500), Reward::coins(1000), Reward::gems(100),
                                 Reward::crystals(50)};

// The drawn sequence names a pattern for each five throws. With type 1 and index 7, entry 1 is
// pattern 2, whose entry 2 is a throw of 2. Types count from 1, so drawSequences must have run,
// and the index must be below 40. Each pattern adds up to 15 and, begun on a corner, stops on two
// corners; a new one has to do the same to keep 16 gourds.
int getYutNumber()
{
    const int index = patternIndex.get();
    return patterns[sequences[patternType.get() - 1][index / 5] - 1][index % 5];
}

Reward openGourd()
{
    const int content = gourdLists[rewardType.get() - 1][gourdsOpened.get() % EVENT_NEWYEAR_MAX_GOURD];
    gourdsOpened.add(1);
    // gourdMoney has no entry for PIECE, so a piece must be told apart before the lookup.
    if (EVENT_NEWYEAR_REWARD_ID{content} != EVENT_NEWYEAR_REWARD_ID::PIECE) return gourdMoney[content];
    return {MYSTERY_ITEM_TYPE::EVENT_ITEM, static_cast<int>(getPieceID())};
}

// Granted as a reward, a piece would be the item of another event.
void grantAndStore(const Reward& reward)
{
    if (reward.type != MYSTERY_ITEM_TYPE::EVENT_ITEM) return grantReward(reward);
    pieces.add(1);
    flushSave();
}

}

EVENT_NEWYEAR_YUT_REWARD_ID getYutRewardID(int cell)
{
    using enum EVENT_NEWYEAR_YUT_REWARD_ID;
    return cell % 3 == 0 ? GOURD : cell % 3 == 1 ? GEM : COIN;
}

EVENT_NEWYEAR_PIECE_ID getPieceID()
{
    using enum EVENT_NEWYEAR_PIECE_ID;
    // Owning Janggeum is what turns the collection to the kite.
    return hub().getIsUnlockCharacter(CHAR_ID::CHAR_JANGGEUM) ? KITE : JANGGEUM;
}

std::string piecePicture()
{
    return getPieceID() == EVENT_NEWYEAR_PIECE_ID::KITE ? "ui_event_newyear_kite_gauge"
                                                        : "ui_event_newyear_medicine_gauge";
}

bool isPrizeDue() { return !hub().getIsCompleteNewyearEvent() && pieces.get() == EVENT_NEWYEAR_MAX_PIECE; }

bool hasThrowsLeft() { return patternIndex.get() < EVENT_NEWYEAR_MAX_REWARD_COUNT; }

bool mayPlay()
{
    return !hub().getIsCompleteNewyearEvent() && !isPrizeDue() && hasThrowsLeft() && isAffordable(throwPrice);
}

void drawSequences()
{
    if (rewardType.get() != 0 && patternType.get() != 0) return;
    for (const Index& type : {rewardType, patternType})
        if (type.get() == 0) type.set(World::current().random.range(1, type.most + 1));
    flushSave();
}

std::optional<Throw> throwYut(bool isFree)
{
    using enum EVENT_NEWYEAR_YUT_REWARD_ID;
    drawSequences();
    // A free throw needs no sticks and may be made while a prize is due. pay comes last, so
    // nothing is taken for a throw that is refused.
    if (isFree ? !hasThrowsLeft() : !mayPlay() || !pay(throwPrice)) return {};
    // Read before patternIndex moves on. From cell 10, a 5 leads to 15 % 12 = 3, a corner.
    const int from = unitCell.get(), number = getYutNumber();
    unitCell.set((from + number) % EVENT_NEWYEAR_UNIT_MAX_MOVE);
    playCount.add(1);
    patternIndex.add(1);

    const auto cell = getYutRewardID(unitCell.get());
    const Reward reward = cell == GOURD ? openGourd() : cell == GEM ? Reward::gems(20) : Reward::coins(100);
    // After the counters, so that the flush for a piece writes the whole throw.
    grantAndStore(reward);
    return Throw{from, number, cell == GOURD, reward};
}

void completePrize()
{
    if (!isPrizeDue()) return;
    // Cleared before the popup, so isPrizeDue refuses a second call.
    pieces.set(0);
    if (getPieceID() == EVENT_NEWYEAR_PIECE_ID::KITE)
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::PET, number(PET_ID::PET_KITE));
    else
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, number(CHAR_ID::CHAR_JANGGEUM));
}

}

bool GameData::getIsCompleteNewyearEvent() const
{
    return getIsUnlockCharacter(CHAR_ID::CHAR_JANGGEUM) && getIsUnlockPet(PET_ID::PET_KITE);
}
