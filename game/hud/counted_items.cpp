#include "game/hud/counted_items.h"

#include "game/core/GameData.h"
#include "game/hud/BuffUIManager.h"
#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"

namespace {
// Makes way for a long count, and for the small jump of each new one. Running buffs make way for it then.
class CounterSign : public Component
{
public:
    float nearest = 0;

    void lateFrame() override
    {
        const GameMgr& run = *hub().GameManager;
        object().position.x = std::min(nearest, -0.57f * run.guiCount->area().x - 40);
        if (object().position.x < nearest) run.gameUIManager->buffUIManager->downBuffUI();
    }
};
}

Layout counterSign(const Layout& ui, float x)
{
    const Layout sign = ui.group("sign", {x, -216});
    sign.root().scale = {2 / 3.0f, 2 / 3.0f};
    sign.root().add<CounterSign>().nearest = x;
    sign.sprite("counter_plate", {});
    return sign;
}

void CountedItemHud::showIcon(const Layout& ui, std::string_view clip)
{
    iconClip = clip;
    itemIcon = counterSign(ui).sprite(clip, {}).object().add<ClipPlayer>();
}

void CountedItemHud::getIconAnimation() { itemIcon->play(iconClip); }

void takeCountedItem(StageMgr&, int kind)
{
    hub().limitedItemCount += kind + 1;
    if (auto* hud = runningHud<CountedItemHud>()) hud->getIconAnimation();
}
