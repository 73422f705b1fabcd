#pragma once
#include "engine/object.h"

#include <string_view>

class ClipPlayer;

// The finish on the last block; the run's rules say what it looks like.
class TimeFinishManager : public Component
{
public:
    void created() override;
    // Somebody has reached it. A goal is heard at once, any other finish with the events of its clip.
    void playFinishAni(bool isGoal = false);
    void play(std::string_view clip); // another clip, and no sound

private:
    Ref<ClipPlayer> anim;
    bool chimes = false;
};
