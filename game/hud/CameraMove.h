#pragma once
#include "engine/object.h"

// Keeps the camera on the climber: at once in the lobby, gliding during a run. After a fall it stays where it
// is.
class CameraMove : public Component
{
public:
    void setPlayer(Object& player) { objPlayer = player; }
    void lateFrame() override;

    float cameraPositionY = 2.5f; // above the climber

private:
    Ref<Object> objPlayer;
};
