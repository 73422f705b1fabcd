#pragma once
#include "engine/clip_player.h"

// The watcher: a clockwork owl that turns its head. The red light begins and ends at event 1 of its turning
// clips. The hub's record of the race knows it, so it stands outside the event's namespace.
class EventRedlight2021YoungheeManager : public Component
{
public:
    void initEventRedlightYounghee();
    void turnAround();
    void showCaught(); // and stays so

    // It turns, but doesn't see yet: a step now only makes it suspicious.
    bool isCritically() const { return isTurning; }

    Callback<> looks, looksAway;

private:
    void _animationEventTrigger();
    void stare();
    void _runOffAnimation();

    Ref<ClipPlayer> anim;
    Running staring;
    bool isTurning = false;
};
