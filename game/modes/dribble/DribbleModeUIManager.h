#pragma once
#include "game/hud/ModeHud.h"

class ClipPlayer;

namespace dribble {

class DribbleModeBallManager;

// Counts the kicks, and holds the gauge that only they refill.
class DribbleModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void runFrame(float seconds) override;
    void step(bool turn) override;
    int count() const override;
    void fallSeen() override;
    void revived() override { setGuageMax(); }

    void kickBall(); // counts as a kick and fills the gauge, but leaves the ball where it lies

private:
    void kickOnward();
    void countKick();
    void updatePace();
    void setGuageMax();
    void drawGuage();

    Ref<Sprite> guageBar, guageBarOn;
    Ref<ClipPlayer> iconAnimation, bestEffectAnimation, guageEffectAnimation;
    Ref<DribbleModeBallManager> _dribbleBall;
    Running highlight;
    float _nowGuage = 0, _maxGuage = 0; // seconds
    int _dribbleUpCount = 0;            // stairs of a kick
};

}
