#include "game/episodes/ghost_house/gauges.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/ghost_house/rules.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/hub_parts.h"

namespace ghost_house {

void EventGhosthouseGuageManager::layout(Layout& ui)
{
    bar = countGauge(ui, {}, width, Kit::progressFillRed);
    guageEffect = ui.plate(rgb(0xffffff), {}, {width - 12, 30}).object();
    guageEffect->setActive(false);
    icon = ui.sprite(ghostIcon(), {-width / 2 - 30, 4}).object();
    updateGuage(false);
}

void EventGhosthouseGuageManager::updateGuage(bool isEffect)
{
    bar->set(hpLeft(), fullHp());
    if (!isEffect) return;
    guageEffect->setActive(true);
    after(0.15f, {this, [this] { guageEffect->setActive(false); }});
    showEffect(Layout(*this), "bg_ghosthouse_gauge_effect", icon->position);
    icon->scale = {1.5f, 1.5f};
    world().tweens().scale(*icon, {1, 1}, 0.4f);
}

EventGhosthouseGuageManager& ghostGauge(const Layout& ui, Vec2 at)
{
    return ui.group("ghostGauge", at).root().add<EventGhosthouseGuageManager>();
}

void ghostCountPanel(const Layout& ui, Vec2 at)
{
    if (ghostsLeft() == 0) return completeBadge(ui, at + Vec2{0, -30});
    const Layout panel = ui.group("ghostCountPanel", at);
    panel.sprite(Kit::panelNumber, {}, {320, 60});
    clipSprite(panel, "bg_ghosthouse_ghost_icon", {-140, 4});
    panel.label(text("남은 유령 ", "Ghosts left: ") + std::to_string(ghostsLeft()), {24, 0},
                within(Type::onPicture, {240, 40}));
}

}
