#include "game/modes/torch/TorchModeUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/screens/screen_effects.h"
#include "game/stage/StageMgr.h"

namespace torch {

constexpr float maxScale = 12, minScale = 1; // of the light

void TorchModeUIManager::layout(Layout& ui)
{
    constexpr Vec2 place{-22, -62}, size{476, 48};
    ui.sprite(Kit::gaugeFrame, place, size);
    ui.sprite(gaugeBar, Kit::gaugeFill, place, size).tint = rgb(0xffb070);
    gaugeBar->object().name = "torchGauge";
    ui.sprite("torch_bowl", {-292, -76});
    icon = clipSprite(ui, "ui_torch_gauge_fire1", {-292, -66});
    icon->object().name = "fire";
    if (Object* night = findModeEffect(ModeEffect::Night)) lightUp(*night);
}

void TorchModeUIManager::ready()
{
    Object& night = createModeEffect(ModeEffect::Night);
    night.setActive(true);
    lightUp(night);
}

void TorchModeUIManager::lightUp(Object& night)
{
    panel = night.get<FlickeringLight>();
    if (!panel) {
        night.get<Darkness>()->size = {110, 110};
        night.scale = {maxScale, maxScale};
        panel = night.add<FlickeringLight>();
    }
    updateNowScale(nowGauge);
}

void TorchModeUIManager::staircaseBegins()
{
    _nextTorchItemStair = _addTorchItemStair = 0;
    _updateNextTorchStair();
}

void TorchModeUIManager::_updateNextTorchStair()
{
    Random& random = world().random;
    _nextTorchItemStair += _addTorchItemStair + random.range(50, 55);
    _addTorchItemStair +=
        staircase().listStageBlock().size() <= 400 ? random.range(10, 30) : random.range(5, 10);
}

void TorchModeUIManager::getTorchItem()
{
    nowGauge = std::min(1.0f, nowGauge + 0.7f);
    _updateNextTorchStair();
    ++hub().gameScore.getTorch;
}

void TorchModeUIManager::runFrame(float seconds)
{
    constexpr float gaugeSpeed = 0.05f;
    nowGauge -= gaugeSpeed * seconds;
    updateNowScale(std::max(nowGauge, 0.0f));
}

void TorchModeUIManager::revived() { updateNowScale(nowGauge = 1); }

// The light shrinks slowly at first, and fast once the flame is low.
void TorchModeUIManager::updateNowScale(float rate)
{
    using enum TorchFirePhase;
    constexpr float low = 0.35f, lowLight = 0.55f;
    gaugeBar->setFill(rate);
    _playFireAnimation(rate >= 0.7f ? FULL : rate >= low ? MID : rate > 0 ? LOW : OFF);
    const float light =
        rate >= low ? std::lerp(lowLight, 1.0f, (rate - low) / (1 - low)) : lowLight * rate / low;
    panel->scale = std::max(minScale, maxScale * light);
}

void TorchModeUIManager::_playFireAnimation(TorchFirePhase phase)
{
    if (std::exchange(torchFirePhase, phase) == phase) return;
    icon->object().setActive(true);
    // Only the last of them ends.
    icon->play("ui_torch_gauge_fire" + std::to_string(static_cast<int>(phase) + 1),
               {this, [this] { icon->object().setActive(torchFirePhase != TorchFirePhase::OFF); }});
}

}
