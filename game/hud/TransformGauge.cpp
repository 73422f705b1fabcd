#include "game/hud/TransformGauge.h"

#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"

namespace {
constexpr float chargeEachStair = 0.03f, drainEachSecond = 0.1f;
}

void TransformGauge::initTransform(std::string_view picture, Callback<bool> changed)
{
    transform = std::move(changed);
    charge = 0;
    stairs = hub().StaircaseCount;
    isTransformed = false;
    icon->setSprite(picture);
    gauge->setSprite(Kit::progressFillBlue);
    gauge->setFill(0);
}

void TransformGauge::frame()
{
    if (!hub().GameManager->bStart) return;
    const int climbed = hub().StaircaseCount - std::exchange(stairs, hub().StaircaseCount);
    if (!isTransformed && climbed > 0) charge += chargeEachStair * static_cast<float>(climbed);
    if (!isTransformed && charge >= 1) set(true);
    charge = std::clamp(charge - drainEachSecond * world().time.delta, 0.0f, 1.0f);
    if (isTransformed && charge <= 0) set(false);
    gauge->setFill(charge);
}

void TransformGauge::set(bool isOn)
{
    isTransformed = isOn;
    gauge->setSprite(isOn ? Kit::progressFill : Kit::progressFillBlue);
    icon->object().scale = {1.8f, 1.8f};
    world().tweens().scale(icon->object(), {1, 1}, 0.4f, {.ease = Ease::BackOut});
    transform.notify(isOn);
}
