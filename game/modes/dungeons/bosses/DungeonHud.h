#pragma once
#include "game/hud/ModeHud.h"

namespace dungeons {

// What the three fights share: how they begin and how they end.
class DungeonHud : public ModeHud
{
public:
    void ready() override;
    bool ended() override;
    bool mayRevive() final;

    bool isRehearsal = false; // it ends in the lobby, without a result

protected:
    static void winAfter(float seconds);  // the boss is beaten: the run stops, and its result follows
    virtual bool isNearlyWon() const = 0; // only then a second chance is offered

    // The plate along the upper edge, with the boss's face at its left end; 440 × 60 units are free on it.
    static Layout bossPlate(const Layout& top);
    static constexpr Vec2 facePlace{-264, -8};
};

}
