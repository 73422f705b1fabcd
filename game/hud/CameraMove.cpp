#include "game/hud/CameraMove.h"

#include "engine/world.h"
#include "game/core/GameData.h"

void CameraMove::lateFrame()
{
    const GameData& hub = *GameData::Instance();
    if (hub.Failed || !objPlayer) return;
    const Vec2 target = objPlayer->worldPosition() + Vec2{0, cameraPositionY};
    Vec2& place = world().camera.position;
    // Eases towards the moving climber so that each step is a soft pull.
    constexpr float pull = 9;
    if (hub.UIScene == UI_SCENE::UI_START) place = target;
    if (hub.UIScene == UI_SCENE::UI_GAMEING)
        place = mix(place, target, 1 - std::exp(-pull * world().time.delta));
}
