#pragma once
#include "game/episodes/star_war/cast.h"
#include "game/screens/episodes/EpisodeHub.h"

namespace star_war {

constexpr EpisodeCostume costume{CHAR_ID::CHAR_SALESMAN, 19};

// The squad's camp. Every stage that is won lights a star in its sky.
class EventStarWarPopupManager : public EpisodeHub
{
public:
    EventStarWarPopupManager() : EpisodeHub(EPISODE_ID::STARWAR) {}
    void initEventStarWar();
    void onSelectMovieButton();

private:
    void refresh();
    void layoutSky(const Layout& ui, int level);
    void layoutFigures(const Layout& ui, int level);
    void layoutButtons(const Layout& all, int level);

    void onCheckDialog();
    void tell(Script script);
    void onSelectStageButton();
    void onCompleteMiniGame();
    void onSelectUpgradeButton();
    void onSelectPlayButton() override { startRun(costume); }

    Ref<Object> camp, buttons;
};

}
