#include "game/events/board_game/board.h"

#include "engine/world.h"
#include "game/profile/UserData.h"

namespace board_game {
namespace {

constexpr int firstNumberEver = 5; // which leads to a box

constexpr BookReward bookRewards[lastBookLevel + 1] = {
    {10, Reward::character(CHAR_ID::CHAR_HANI)}, {5, Reward::crystals(300)},
    {10, Reward::character(CHAR_ID::CHAR_DANI)}, {5, Reward::customPoints(300)},
    {8, Reward::pet(PET_ID::PET_PINI)},          {5, Reward::coins(500)},
};

int drawNumber() { return World::current().random.range(1, 7); }
int drawCard() { return World::current().random.range(1, 10); }

std::optional<Reward> rewardOn(Cell kind)
{
    switch (kind) {
    case Cell::coins:
        return Reward::coins(200);
    case Cell::gems:
        return Reward::gems(100);
    case Cell::box:
        return Reward{MYSTERY_ITEM_TYPE::EVENT_ITEM, 1};
    case Cell::specialBox:
        return Reward{MYSTERY_ITEM_TYPE::EVENT_ITEM, 3};
    default:
        return std::nullopt;
    }
}

}

Cell kindOf(int cell)
{
    const auto isAmong = [cell](std::initializer_list<int> cells) {
        return std::ranges::count(cells, cell) > 0;
    };
    if (cell == 0) return Cell::start;
    if (cell == crossroad) return Cell::cross;
    if (cell == 103) return Cell::specialBox;
    if (isAmong({5, 14, 19})) return Cell::box;
    if (isAmong({3, 10, 16, 101})) return Cell::card;
    if (isAmong({2, 6, 9, 12, 15, 18, 21, 23, 102, 105})) return Cell::gems;
    return Cell::coins;
}

// A save may hold any number.
int storedCell()
{
    const int cell = location.get();
    return cell < (isShortWay(cell) ? firstShortCell + shortCells : mainCells) ? cell : 0;
}

int cellAfter(int cell, bool beginsThrow)
{
    if (cell == crossroad && beginsThrow) return firstShortCell;
    if (cell == firstShortCell + shortCells - 1) return rejoinCell;
    return cell == mainCells - 1 ? 0 : cell + 1;
}

int cellBefore(int cell) { return cell == firstShortCell ? crossroad : cell - 1; }

int comingNumber() { return nextDice.get() == 0 ? firstNumberEver : std::min(nextDice.get(), 6); }

BOARDGAME_CARD_TYPE comingCard()
{
    const int stored = nextCard.get();
    return BOARDGAME_CARD_TYPE{stored >= 1 && stored <= 9 ? stored : drawCard()};
}

int stepsOf(BOARDGAME_CARD_TYPE card, int cell)
{
    using enum BOARDGAME_CARD_TYPE;
    constexpr int fixedSteps[] = {0, 2, 3, 4, -1, -2, -3};
    switch (card) {
    case treasurebox:
        return cell == 10 ? 4 : cell == 16 ? -2 : 2;
    case start:
        return isShortWay(cell) ? firstShortCell + shortCells - cell + mainCells - rejoinCell
                                : mainCells - cell;
    case dice:
        return drawNumber();
    default:
        return fixedSteps[static_cast<int>(card)];
    }
}

std::optional<Reward> endThrow(int cell, bool usedCard)
{
    location.set(cell);
    nextDice.set(drawNumber());
    if (usedCard) nextCard.set(drawCard());
    const std::optional<Reward> reward = rewardOn(kindOf(cell));
    if (reward)
        grantReward(*reward);
    else
        flushSave();
    return reward;
}

int nowBookLevel() { return std::min(bookLevel.get(), lastBookLevel); }

const BookReward& nextBookReward() { return bookRewards[nowBookLevel()]; }

std::optional<Reward> takeBookReward()
{
    const BookReward& due = nextBookReward();
    if (!pay({books, due.bookMaxCount})) return std::nullopt;
    bookLevel.set(std::min(nowBookLevel() + 1, lastBookLevel));
    grantReward(due.reward);
    return due.reward;
}

}
