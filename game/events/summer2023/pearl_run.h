#pragma once
#include "game/hud/counted_items.h"
#include "game/results/banked/BankedResult.h"

// The event's run: pearls on the stairs, the sea over the play screen, and the result.
namespace summer2023 {

extern const std::span<const StairItemRow> stairItems;

// The pearl beside the run's count, passing fish, and light from above.
class EventSummer2023GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override;
};

class EventSummer2023ResultUIManager : public BankedResult
{
public:
    void initEventSummer2023Result();
};

}
