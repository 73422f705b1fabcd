#pragma once
#include "engine/clip_player.h"
#include "game/hud/ModeHud.h"
#include "game/kit/stair_items.h"
#include "game/results/banked/BankedResult.h"

// The pieces of a run for ghost lights. The event mode belongs to the present event, so no run has them now.
namespace chuseok2022 {

extern const StairItemRow lightItems[1];

// The light beside the run's count.
class EventChuseok2022GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void playItemEffect();

private:
    Ref<ClipPlayer> itemIcon;
};

class EventChuseok2022ResultUIManager : public BankedResult
{
public:
    void initEventChuseok2022ResultUI();
};

}
