#pragma once
#include "game/hud/ModeHud.h"

#include <array>

class ClipPlayer;

namespace pets {

constexpr int PETAWAKE_MAX_GUAGE_COUNT = 7;

// A gauge of seven segments.
class PetAwakenGuageUIManager : public Component
{
public:
    void initPetAwakenGuageUI(std::string_view icon, float guage);
    void setGuage(float guage);
    void flash(bool isOn); // the segment that is filling

private:
    std::array<Ref<Sprite>, PETAWAKE_MAX_GUAGE_COUNT> guageList;
    float _nowGuage = 0;
};

// The awakening run's interface. While six segments are full, items count double.
class PetAwakenGameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void step(bool) override { flashGauge(); }
    void frame() override;
    void hidden() override;

    void takeItem(bool isBig);
    bool isActiveDoubleEffect() const { return _isActiveDoubleEffect; }

    // For a run that was stopped as won: what is left of the gauge becomes items, and the result follows.
    void runClearAnimation() { run(&PetAwakenGameUIManager::convertGauge); }

private:
    void flashGauge();
    void setDoubleEffect(bool isOn);
    void runIconEffect(int items);
    Routine convertGauge();

    bool _isActiveDoubleEffect = false;
    float _activeDoubleTime = 0; // that the bonus outlasts the gauge
    float _guageEffectTime = 0;  // left of the flash
    Ref<PetAwakenGuageUIManager> guageUI;
    Ref<Object> icon, iconEffect, doubleTextEffect, backgroundEffect;
};

}
