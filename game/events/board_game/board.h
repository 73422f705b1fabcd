#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <optional>

// Missions pay dice points, and those pay for throws. The token goes round a board whose boxes and start give
// comic books; enough of them free the next friend from the book.
//
// Here are the board's numbers and its rules, which know nothing of a screen.
namespace board_game {

constexpr int MAX_DICE_COUNT = 20;

constexpr Currency dicePoints{EVENT_ID::EVENT_BOARDGAME2023_ITEM_COUNT, "icon_boardgame2023_dice"};
constexpr Currency books{EVENT_ID::EVENT_BOARDGAME2023_BOOK, "icon_boardgame2023_book"};
constexpr Price throwPrice{dicePoints, MAX_DICE_COUNT};
constexpr ProfileNumber location = EVENT_BYTE_ID::EVENT_BOARDGAME2023_LOCATION;
constexpr ProfileNumber nextDice = EVENT_BYTE_ID::EVENT_BOARDGAME2023_NEXT_DICE; // 0: none yet
constexpr ProfileNumber nextCard = EVENT_BYTE_ID::EVENT_BOARDGAME2023_NEXT_CARD; // the same
constexpr ProfileNumber bookLevel = EVENT_BYTE_ID::EVENT_BOARDGAME2023_BOOK_LEVEL;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_BOARDGAME2023_START;
constexpr ProfileNumber sawComicBookPopup = ONOFF_ID::IS_NEW_EVENT_COMICBOOK_BUTTON;

// --- Cells: 0 to 23 go round; the short way, 100 to 105, leads from the crossroad to 22.

constexpr int mainCells = 24, firstShortCell = 100, shortCells = 6, crossroad = 7, rejoinCell = 22;

enum class Cell { start, coins, gems, card, box, specialBox, cross };

constexpr bool isShortWay(int cell) { return cell >= firstShortCell; }
Cell kindOf(int cell);
int storedCell();
int cellAfter(int cell, bool beginsThrow); // only a throw that begins on the crossroad takes the short way
int cellBefore(int cell);

// --- A throw. Its number and its card are drawn when the one before ends, so that a restart changes neither.

enum class BOARDGAME_CARD_TYPE { empty, walk2, walk3, walk4, back1, back2, back3, treasurebox, start, dice };

int comingNumber();
BOARDGAME_CARD_TYPE comingCard();
int stepsOf(BOARDGAME_CARD_TYPE card, int cell); // below 0: backwards

// Grants what the cell holds and writes the throw, once.
std::optional<Reward> endThrow(int cell, bool usedCard);

// --- Comic books

struct BookReward
{
    int bookMaxCount;
    Reward reward;
};

constexpr int lastBookLevel = 5; // it repeats
int nowBookLevel();
const BookReward& nextBookReward();

// Takes the books, raises the level and grants, in one write; nothing when books are missing.
std::optional<Reward> takeBookReward();

}
