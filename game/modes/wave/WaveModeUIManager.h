#pragma once
#include "game/hud/ModeHud.h"

namespace wave {

// The water rises, each step pushes it back, and whom it covers falls. Its speed is the run's `GuageSpeed`.
class WaveModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void lateFrame() override;
    void ready() override;
    void runFrame(float seconds) override;
    void step(bool turn) override;
    bool sinks() override;
    void revived() override;

private:
    void checkWave(float wavePosY);
    Routine WaveFailedAction();

    Ref<Object> effectWave, danger, afloat;
    Running flood;
};

}
