#include "game/hud/CameraMove.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/visuals/glide.h"

Vec2 CameraMove::target() const { return objPlayer->worldPosition() + Vec2{0, cameraPositionY}; }

void CameraMove::ResetPos()
{
    if (objPlayer) world().camera.position = target();
}

void CameraMove::lateFrame()
{
    followsFor = std::max(0.0f, followsFor - world().time.delta);
    if ((hub().Failed && followsFor <= 0) || !objPlayer) return;
    Vec2& place = world().camera.position;
    if (hub().UIScene == UI_SCENE::UI_START) place = target();
    if (hub().UIScene == UI_SCENE::UI_GAMEING) place = glide(place, target(), world().time.delta);
}
