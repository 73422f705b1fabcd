#pragma once
#include "game/hud/ModeHud.h"

#include <vector>

namespace hard {

float gaugeCapacity(); // in bars, as far as the player has upgraded it

// Draws the run's gauge as up to four bars, and sells a longer one until the first step.
class HardModeUIManager : public ModeHud
{
public:
    void lateFrame() override { _updateHardModeGuage(); }
    void ready() override;
    void begun() override;

    // In bars; the gauge stays between empty and what was bought.
    void addHardModeGaugeBar(float add);
    void _subHardModeGaugeBar(float sub) { addHardModeGaugeBar(-sub); }
    int _getNowHardGuageIndex() const; // of the highest bar that holds anything

private:
    struct GuageBarInfo
    {
        Ref<Sprite> guageBar, effect;
    };

    void initHardMode();
    void _updateHardModeGuage();
    void _updateHardModeUpgradePanel();
    void onSelectUpgradeTouch();

    std::vector<GuageBarInfo> GuageBarList; // the first runs out last
    Ref<Object> bars, HardModeUpgradePanel;
};

}
