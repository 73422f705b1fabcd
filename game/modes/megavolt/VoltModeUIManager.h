#pragma once
#include "game/hud/ModeHud.h"

#include <vector>

class ClipPlayer;
class WarningSign;

namespace megavolt {

// Most stairs are charged. They warn twice, then all of them are struck at once, and the safe one that the
// climber has waited on is charged too. The rhythm's numbers are the hub's.
class VoltModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void staircaseBegins() override;
    void blockAdded(int number) override;
    void ready() override;
    void runFrame(float seconds) override;
    void step(bool turn) override;

    bool isOnVolt(int number) const { return stairs.at(static_cast<std::size_t>(number)).isOn; }
    bool shouldWait() const; // the next safe stair is too far for the time that is left

private:
    struct VoltStair
    {
        bool isOn = false;
        Ref<Object> voltWarning; // these two go with their block
        Ref<ClipPlayer> voltAni;
    };

    void _setVoltRizudo();
    void charge(int number);
    void showVoltWarning(bool isOn);
    void playVoltAnimation();

    std::vector<VoltStair> stairs;
    Ref<WarningSign> MegaVoltModeWarning;
    Ref<Plate> flash;
};

}
