#pragma once
#include "game/hud/ModeHud.h"

#include <array>

namespace stage_mode {

// The time limit of a stage: three phases that each empty a third of the gauge and take a star with them.
class StageModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void runFrame(float seconds) override;

private:
    void loseStar(Sprite& star);

    std::array<Ref<Sprite>, 3> stars; // in the order in which they go
    Ref<Label> levelLabel;
};

}
