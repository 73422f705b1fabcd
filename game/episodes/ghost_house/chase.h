#pragma once
#include "game/hud/ModeHud.h"
#include "game/screens/episodes/EpisodeResult.h"

class StairChaser;

// The run: the ghost flees up the stairs. Each catch costs it HP and starts the next run at once, against a
// faster ghost, until a wrong step or its last HP end the chain.
namespace ghost_house {

class EventGhosthouseGuageManager;

class EventGhosthouseGameUIManager : public ModeHud
{
public:
    void placeActors() override;
    void ready() override;
    void begun() override;
    void step(bool turn) override;
    bool ended() override;

private:
    void layoutLevelPanel(const Layout& ui);

    Ref<StairChaser> ghost;
    Ref<EventGhosthouseGuageManager> guageManager;
    Ref<Object> panel, levelPanel;
};

// A video deals the chain's hits once more.
class EventGhosthouseResultUIManager : public EpisodeResult
{
public:
    EventGhosthouseResultUIManager() : EpisodeResult(EPISODE_ID::GHOSTHOUSE) {}
    void initEventGhosthouseResultUI();

private:
    bool mayRetry() const override;
    void offerHits(int hits);
    void showBeaten();

    Ref<EventGhosthouseGuageManager> gauge;
    Ref<Label> attackLabel;
};

}
