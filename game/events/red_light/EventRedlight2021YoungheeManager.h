#pragma once
#include "engine/clip_player.h"
#include "game/core/named_enum.h"

// Each is the clip "event_redlight_" + its name. In `fake` the head turns halfway and back, and sees nothing.
NAMED_ENUM(EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE, idle, fake, failed, danger, on, off, doubtful, on_hard);

// The watcher: a clockwork owl that turns its head. The red light begins and ends at event 1 of its turning
// clips. The hub's record of the race knows it, so it stands outside the event's namespace.
class EventRedlight2021YoungheeManager : public Component
{
public:
    void initEventRedlightYounghee();
    void runAnimation(EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE type);
    void turnAround();
    void showCaught(); // and stays so

    // It turns, but doesn't see yet: a step now only makes it suspicious.
    bool isCritically() const { return isTurning; }

    Callback<> looks, looksAway;

private:
    void _animationEventTrigger();
    void _completeYoungheeAnimation();

    Ref<ClipPlayer> anim;
    EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE aniType{};
    Running staring;
    bool isTurning = false;
};
