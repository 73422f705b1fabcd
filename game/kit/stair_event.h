#pragma once
#include "game/kit/price.h"
#include "game/kit/stair_items.h"

struct TemplateRow;

// An event whose things lie on the stairs of the infinite mode. They are those of one event alone: the one
// that the player opened last, until he has won all that it gives. Its record says so:
//
//     constexpr StairItemRow candyRows[] = {
//         {.order = 50, .from = 21, .firstDraw = 160, .lastDraw = 250, .atMost = 5,
//          .kinds = candyKinds, .reward = takeEventItem}};
//     constexpr StairEvent stairEvent{.item = candies, .items = candyRows, .isWon = isComplete};
//     … Feature record{.name = "halloween2022", .stairEvent = &stairEvent, …
struct StairEvent
{
    Currency item; // what the player has of them; the result of a run shows its icon
    std::span<const StairItemRow> items;
    bool (*isWon)() = nullptr; // unset: it always has something to give
};

// Also after everything is won, and after a restart. Nothing before the first one is opened.
const StairEvent* openedEvent();
void noteOpened(const TemplateRow& screen); // makes its event the opened one, if it is of one

// What lies on the stairs now.
std::span<const StairItemRow> eventStairItems();

// The `reward` of its things: the player has one more, and the result tells of it.
void takeEventItem(StageMgr& stage, int kind);
