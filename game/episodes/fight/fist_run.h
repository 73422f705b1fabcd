#pragma once
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

// The episode's run: fists lie on fixed stairs, ever farther apart, and the counter shows the way to the
// next.
namespace fight {

extern const StairItemRow stairItems[1];

class EventFightGameUIManager : public EpisodeHud
{
public:
    void ready() override;
    void step(bool turn) override;
    int count() const override;

private:
    std::string icon() const override { return "ui_fight_icon_fist"; }
    void updateFightFistItem();

    Ref<Object> fightUI;
    Ref<Label> fightLabel; // nothing for a champion
};

class EventFightResultUIManager : public EpisodeResult
{
public:
    EventFightResultUIManager() : EpisodeResult(EPISODE_ID::FIGHT) {}
    void initFightResultUI();
};

}
