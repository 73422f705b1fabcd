#include "game/modes/torch/TorchModePanel.h"

#include "engine/visuals.h"
#include "engine/world.h"

namespace torch {

void TorchModePanel::created()
{
    get<Darkness>()->size = {110, 110};
    object().scale = {nowScale, nowScale};
}

void TorchModePanel::frame()
{
    constexpr float flicker[] = {0, 0.05f, 0.075f, 0.025f, 0.075f, 0.05f};
    nowTime += world().time.delta;
    if (nowTime < 0.2f) return;
    nowTime = 0;
    nowIndex = (nowIndex + 1) % std::size(flicker);
    const float scale = nowScale * (1 + flicker[nowIndex]);
    object().scale = {scale, scale};
}

}
