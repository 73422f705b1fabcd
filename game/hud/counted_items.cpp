#include "game/hud/counted_items.h"

#include "game/core/GameData.h"
#include "game/run/GameMgr.h"

void CountedItemHud::showIcon(const Layout& ui, std::string_view clip)
{
    iconClip = clip;
    itemIcon = ui.sprite(clip, {-170, -216}).object().add<ClipPlayer>();
}

void CountedItemHud::getIconAnimation() { itemIcon->play(iconClip); }

void takeCountedItem(StageMgr&, int kind)
{
    hub().limitedItemCount += kind + 1;
    if (auto* hud = runningHud<CountedItemHud>()) hud->getIconAnimation();
}
