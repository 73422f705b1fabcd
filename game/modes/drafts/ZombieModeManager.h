#pragma once
#include "game/hud/ModeHud.h"
#include "game/modes/drafts/PlayerCitizenMove.h"
#include "game/run/TimeGauge.h"

namespace drafts {

// The climber becomes a zombie, and keeps his gauge up by catching citizens. It stores nothing, and ends in
// the lobby.
class ZombieModeManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void blockAdded(int number) override;
    void ready() override;
    void runFrame(float) override { updateGauge(); }
    bool mayStep(bool) override { return isTransformed; }
    void step(bool turn) override;
    bool ended() override;

    void updateGauge();
    void setGaugeMax();
    void updateGaugeSpeed(int rizudoCount);
    void infecteeCitizen() { _nowGauge.refill(_addGauge); }
    void updateAddGauge(float addGauge) { _addGauge = addGauge; }

    bool isTransformed = false;

private:
    void onSelectStart();
    void completeTransform();

    Ref<Object> zombieUIPanel;
    Ref<ClipPlayer> transformAnimation;
    Ref<Label> speedLabel;
    std::vector<Ref<PlayerCitizenMove>> citizens;
    TimeGauge _nowGauge{.gauge = 1};
    float _gaugeSpeed = 0.05f, _addGauge = 0.15f, _addSpeedGauge = 0.01f;
    int _nowSpeedCount = 0, _maxSpeedCount = 25;
};

}
