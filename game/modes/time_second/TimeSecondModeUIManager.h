#pragma once
#include "game/hud/ModeHud.h"

class ClipPlayer;

namespace time_second {

enum class TIME_SECOND_BEST_TYPE { IDLE, BEST };

// The flag on the stair of the best score.
class TimeSecondBestManager : public Component
{
public:
    void created() override;
    void playAnimation(TIME_SECOND_BEST_TYPE type);

private:
    Ref<ClipPlayer> anim;
};

// The ten seconds: as a number, as a bar, and on a clock whose needle goes round once.
class TimeSecondModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void staircaseBegins() override;
    void blockAdded(int number) override;
    void ready() override;
    void runFrame(float seconds) override;
    void fallSeen() override;

private:
    void updateTimeSecondMode();
    void runBestEffect();

    Ref<Label> timeSecondModeLabel;
    Ref<Sprite> spent;
    Ref<Object> timeSecondModeNeedle;
    Ref<ClipPlayer> timeSecondBestEffect;
    Ref<TimeSecondBestManager> bestMarker;
};

}
