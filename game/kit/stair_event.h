#pragma once
#include "game/kit/price.h"
#include "game/kit/stair_items.h"

struct TemplateRow;
class Object;

// An event whose things lie on the stairs of the infinite mode. They are those of one event alone: the one
// that the player opened last, until he has won all that it gives. Its record says so:
//
//     constexpr StairItemKind candyKinds[] = {{.name = "event_halloween2022_item", .offset = {0, -0.38f}}};
//     constexpr StairItemRow candyRows[] = {strewn(candyKinds, 50)};
//     constexpr StairEvent stairEvent{.item = candies, .items = candyRows, .isWon = isComplete};
//     … Feature record{.name = "halloween2022", .stairEvent = &stairEvent, …
struct StairEvent
{
    Currency item; // what the player has of them; the result of a run shows its icon
    std::span<const StairItemRow> items;
    bool (*isWon)() = nullptr; // unset: it always has something to give
};

// The player has so many more, and the result tells of it.
void addEventItems(int count);
inline void takeEventItem(StageMgr&, int) { addEventItems(1); } // the `reward` of its things

// So many lie on a thousand stairs, 340 at most: the other draws are for coins, pigs and the like. Whoever
// climbs two hundred stairs ten times a day finds 1.8 times as many each day.
constexpr StairItemRow strewn(std::span<const StairItemKind> kinds, int onThousand)
{
    return {.order = 50,
            .from = 21,
            .firstDraw = 160,
            .lastDraw = 159 + onThousand,
            .atMost = 5,
            .kinds = kinds,
            .reward = takeEventItem};
}

// Makes the screen's event the opened one, if it is of one. During a run that stays as it is.
void noteOpened(const TemplateRow& screen);

// Below the window of the opened event stands where its things lie, until all is won.
void nameStairs(const TemplateRow& screen, Object& popup);

std::span<const StairItemRow> eventStairItems(); // what lies on the stairs now; nothing before the first one

// That of the opened event, also after everything is won. A made-up result may know of none, and takes any.
const Currency& eventCurrency();
