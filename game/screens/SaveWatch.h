#pragma once
#include "engine/object.h"

// Tells the player, once in a session, that what is played isn't being saved. It waits for a run to end.
class SaveWatch : public Component
{
public:
    void frame() override;

private:
    bool isTold = false;
};
