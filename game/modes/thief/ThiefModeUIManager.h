#pragma once
#include "game/hud/ModeHud.h"

#include <vector>

class StairWalker;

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
    void drawSpeed();
    void ThiefCatch();

    Ref<StairWalker> Thief;
    Ref<Object> ThiefModeInfoPanel;
    Ref<Label> thiefModeStageLabel, thiefModeRewardLabel;
    float thiefDefaultSpeed = 0;        // seconds for each stair
    std::vector<float> _thiefSpeedList; // all that it has been
};

}
