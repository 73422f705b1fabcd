#pragma once
#include "game/hud/counted_items.h"
#include "game/results/banked/BankedResult.h"

// The reaper's run: ghost lights on the stairs, their sign beside the count, and the result.
namespace chuseok2022 {

extern const StairItemRow stairItems[1];

// The light beside the run's count.
class EventChuseok2022GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override;
};

class EventChuseok2022ResultUIManager : public BankedResult
{
public:
    void initEventChuseok2022ResultUI();
};

}
