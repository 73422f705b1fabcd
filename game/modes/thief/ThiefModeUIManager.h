#pragma once
#include "game/hud/ModeHud.h"

class StairChaser;

namespace thief {

// He runs ahead and tires a little on the way; whoever reaches his stair has cleared the stage.
class ThiefModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override;
    void step(bool turn) override;

private:
    Ref<StairChaser> Thief;
    Ref<Object> ThiefModeInfoPanel;
    Ref<Label> thiefModeStageLabel, thiefModeRewardLabel;
};

}
