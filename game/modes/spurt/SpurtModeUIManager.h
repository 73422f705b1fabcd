#pragma once
#include "game/hud/ModeHud.h"

class ClipPlayer;

namespace spurt {

// The stopwatch with the time that is left, and the coach who waits at the finish.
class SpurtModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void blockAdded(int number) override;
    void ready() override;
    void runFrame(float seconds) override;
    void goalReached() override;
    void fallen() override;

private:
    void initSpurtModeUI();
    void updateSpurtModeUI();
    void runClockFailedAnimation();
    void runClearAnimation();

    Ref<ClipPlayer> clock;
    Ref<Label> spurtModeLabel, spurtLevelLabel;
    Ref<ClipPlayer> spurtCoachObject; // once the last block is built
};

}
