#pragma once
#include "game/hud/ModeHud.h"

namespace time_attack {

// The stopwatch of the race to the finish. It runs from the first step, and stands while the climber falls.
class TimeModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void begun() override;
    void runFrame(float seconds) override;
    void goalReached() override;
    void fallen() override { updateTimeMode(); }

private:
    void updateTimeMode();

    Ref<Label> timeModeLabel;
    Ref<Object> hand, tutorialTimeMode;
};

}
