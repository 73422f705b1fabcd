#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <optional>
#include <span>

// Rice cakes buy a visit to the moon rabbit, who pounds a gift out of a mortar. Among the gifts are the
// pieces of three treasures, which are collected one after the other.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace rice_cake {

constexpr int GIFT_EVENT_ITEM_COUNT = 5;

constexpr Currency riceCakes{EVENT_ID::EVENT_ITEM_COUNT, "ui_event_image_ricecake"};
constexpr ProfileNumber pieces = EVENT_ID::EVENT_PIECE_COUNT; // of the current treasure
constexpr ProfileNumber giftsDrawn = EVENT_ID::EVENT_COMPLETE_COUNT;

constexpr Price visitPrice{riceCakes, GIFT_EVENT_ITEM_COUNT};

struct Treasure
{
    std::string_view name; // part of those of its pictures
    const char *korean, *english;
    Reward reward;
};
std::span<const Treasure> treasures();
const Treasure& currentTreasure();
int piecesNeeded();

bool isTreasureDue();
constexpr bool getIsCompleteEvent() { return false; } // it has no last day
bool canVisit();                                      // not while a treasure waits to be claimed

// Each changes the profile and writes it once.
bool claimTreasure(Callback<> closed);
// Granted, and not yet shown. The first gift of a visit takes its price; unset: that can't be paid.
std::optional<Reward> drawGift(bool isFirst);

}
