#pragma once
#include "engine/layout.h"

#include <array>

class ClipPlayer;

namespace dungeons {

// The saucer hovers over the stairs as a part of the interface. Its beams only dazzle: they hit nobody.
class BossUfoPlayerMove : public Component
{
public:
    enum class UFO_STATE { FULL, MIDDLE, EMPTY, DROP };
    static constexpr float crashSeconds = 2;

    void layout(Layout& ui) override;
    void frame() override;

    void setState(UFO_STATE ufoState);
    UFO_STATE state() const { return _ufoState; }
    void playDamageEffect();
    // Both are refused while a laser is on.
    bool attackLaser1(); // two beams sweep
    bool attackLaser2(); // two broad ones stand still

private:
    enum class Attack { None, Sweep, DoubleBeam };
    struct Laser
    {
        Ref<ClipPlayer> emitter, line;
        float x = 0; // 1 is a sixth of the screen's width
    };

    void crash();
    void charge(Attack kind, float right);
    void fire();
    bool sweep(float seconds); // false once it is over
    void placeLasers();
    void switchOff();
    void hideLasers();

    Ref<ClipPlayer> hull, hole, flames, lights, damageEffect;
    std::array<Laser, 2> lasers;
    UFO_STATE _ufoState = UFO_STATE::FULL;
    Attack attack = Attack::None;
    bool isCrossing = false, isReturning = false; // the sweep's pattern and its leg
    float _laser2AttackTime = 0;
};

}
