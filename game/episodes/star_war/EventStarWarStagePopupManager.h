#pragma once
#include "engine/layout.h"
#include "game/kit/ScenePopup.h"

namespace star_war {

enum class STAGE_DIFFICULT { normal, hard, hidden };
enum class STAGE_SETTING { button_enemy, button_boss, button_special, button_clear, button_lock };

STAGE_SETTING buttonType(); // the look of the first stage that isn't won yet

// The map of the stages. A stage opens a panel with its monsters and the button that pays for the battle.
class EventStarWarStagePopupManager : public ScenePopup
{
public:
    void initStagePopup();
    void onSelectClose() override; // the panel first
    void onSelectButtonIndex(int stage);

    Callback<> battleBegins, battleEnded;

private:
    void updateState(STAGE_DIFFICULT difficultID);
    void layoutTabs(const Layout& top, STAGE_DIFFICULT chosen);
    void layoutIcon(const Layout& ui, int stage);
    void showInformation(int stage);
    void onPlayMiniGame(int stage);

    Ref<Object> page, stageSelectIcon, informationpanel;
};

constexpr std::string_view stagePopupPath = "EventStarWar/EventStarWarStagePrefab";

}
