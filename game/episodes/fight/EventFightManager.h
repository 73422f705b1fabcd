#pragma once
#include "game/episodes/fight/ring.h"
#include "game/screens/episodes/EpisodeHub.h"

namespace fight {

// The hub: the ring with the next opponent in it, and those who were beaten behind the ropes.
class EventFightManager : public EpisodeHub
{
public:
    EventFightManager() : EpisodeHub(EPISODE_ID::FIGHT) {}
    void initEventFight();

private:
    void onSelectPlayButton() override { startRun(costume); }
    void posing(bool isPosing) override;
    void onSelectAttackButton();
    void _completeMatchEffect();

    void showRound(bool isUpdateWinCount);
    void showChampion(const Layout& arena);
    void showAttackPanel(const Layout& panel);
    Routine runWinCountAnimation();

    Ref<Object> ring, roundPanel, attackPanel;
    Ref<CountGauge> fistGauge;
    Ref<EventFightPlayerHpManager> _playerHpManager;
};

}
