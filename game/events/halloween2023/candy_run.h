#pragma once
#include "game/hud/counted_items.h"
#include "game/results/banked/BankedResult.h"

// The event's run: what lies on its stairs, what the play screen adds, and its result.
namespace halloween2023 {

extern const std::span<const StairItemRow> stairItems;

// The candy beside the run's count.
class EventHalloween2023GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override;
};

class EventHalloween2023ResultUIManager : public BankedResult
{
public:
    void initEventHalloween2023Result();
};

}
