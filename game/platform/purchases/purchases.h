#pragma once
#include "engine/life.h"
#include "game/core/ids/rewards.h"

// Buys a product in the phone's store:
//
//     buyItem(INAPP_ID::GEM_01, {this, [this](bool isDelivered) { updateCell(); }});
//
// A connecting panel covers the shop until it is over, so the shop needs none of its own. `ended` runs once:
// with true when the product has been granted and stored (by `provideItem`; the shop grants nothing) and the
// player has been told; with false after a cancel, a failure, or a minute without an answer. What was paid is
// delivered exactly once, even when its answer comes twice, late, or only at the next start.
void buyItem(INAPP_ID itemID, Callback<bool> ended = {});

// Brings back all that the account owns for good.
void restorePurchases();
