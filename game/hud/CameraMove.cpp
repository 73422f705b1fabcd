#include "game/hud/CameraMove.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/visuals/glide.h"

void CameraMove::lateFrame()
{
    const GameData& hub = *GameData::Instance();
    followsFor = std::max(0.0f, followsFor - world().time.delta);
    if ((hub.Failed && followsFor <= 0) || !objPlayer) return;
    const Vec2 target = objPlayer->worldPosition() + Vec2{0, cameraPositionY};
    Vec2& place = world().camera.position;
    place = hub.UIScene == UI_SCENE::UI_GAMEING ? glide(place, target, world().time.delta) : target;
}
