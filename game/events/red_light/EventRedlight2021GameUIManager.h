#pragma once
#include "game/events/red_light/EventRedlight2021PlayerMoveManager.h"
#include "game/events/red_light/rounds.h"
#include "game/hud/WatchedRace.h"

class RaceTrack;

namespace red_light {

// The run: ten green lamps go out one by one, then the owl turns.
class EventRedlight2021GameUIManager : public WatchedRace
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override { startGuage(); }
    bool isCaught(bool turn) override;
    void goalReached() override { showClock(); }
    bool isDanger() const override;

private:
    void initGuage();
    void startGuage();
    void awaitLamp();
    void _completeGuageDelay();
    void showDanger();
    void showTimeover() override;
    void showClock() override;

    std::vector<Ref<EventRedlight2021PlayerMoveManager>> rivals;
    LampDelays delays{};
    std::size_t nowIndex = 0; // the lamp that goes out next

    std::array<Ref<ClipPlayer>, lampCount> guageList;
    Ref<RaceTrack> track;
    Ref<Label> timeLabel;
    Ref<Object> timeNeedle;
};

}
