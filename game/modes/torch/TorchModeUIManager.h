#pragma once
#include "game/hud/ModeHud.h"

class ClipPlayer;
class FlickeringLight;

namespace torch {

// The torch burns down and its light shrinks; those on the stairs, ever farther apart, feed it. Darkness ends
// no run, only the wrong press that it leads to.
class TorchModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void staircaseBegins() override;
    void ready() override;
    void runFrame(float seconds) override;
    void revived() override;

    int nextTorchItemStair() const { return _nextTorchItemStair; } // its number plus one
    void getTorchItem();

private:
    enum class TorchFirePhase { FULL, MID, LOW, OFF };

    void lightUp(Object& night);
    void _updateNextTorchStair();
    void updateNowScale(float rate);
    void _playFireAnimation(TorchFirePhase phase);

    Ref<Sprite> gaugeBar;
    Ref<ClipPlayer> icon;
    Ref<FlickeringLight> panel;
    float nowGauge = 1; // it burns on below 0
    TorchFirePhase torchFirePhase = TorchFirePhase::FULL;
    int _nextTorchItemStair = 0, _addTorchItemStair = 0;
};

}
