#pragma once
#include "game/hud/WatchedRace.h"

#include <vector>

class ClipPlayer;
class RaceTrack;

namespace hide_and_seek {

// The teddy, the clock and the other children.
class EventChildren2022GameUIManager : public WatchedRace
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override { enter(Phase::Counting); }
    void runFrame(float seconds) override;
    bool isCaught(bool turn) override;
    void goalReached() override;

    bool isDanger() const override { return phase == Phase::Looking; }

private:
    enum class Phase { Counting, Peeking, Looking }; // a step while it peeks only makes it suspicious

    struct Runner
    {
        Ref<StairWalker> walker;
        float stepSeconds = 0;
    };

    void enter(Phase next);
    void paceRunners();
    void showClock() override;
    void showTimeover() override;

    Phase phase = Phase::Counting;
    float phaseSeconds = 1, phaseLeft = 1;
    bool isOnCritically = false;
    std::vector<Runner> runners;

    Ref<ClipPlayer> doll;
    Ref<RaceTrack> track;
    Ref<Label> timeLabel;
    Ref<Sprite> countBar;
};

}
