#pragma once
#include "engine/object.h"

// Keeps the camera on the climber: it glides after every step of a run and is there at once in the lobby.
// On other screens, and while somebody falls, it stays where it is.
class CameraMove : public Component
{
public:
    void setPlayer(Object& player) { objPlayer = player; }
    void UpdataCamera() { followsFor = 0.4f; } // glides there once, also after a fall
    void ResetPos();                           // is there at once
    void lateFrame() override;

    float cameraPositionY = 2.5f; // above the climber

private:
    Vec2 target() const;

    Ref<Object> objPlayer;
    float followsFor = 0; // seconds
};
