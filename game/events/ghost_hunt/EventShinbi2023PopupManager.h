#pragma once
#include "game/events/ghost_hunt/Ghost.h"
#include "game/kit/Popup.h"

namespace ghost_hunt {

// The ghost of the stage with its gauge, and the way into battles and runs.
class EventShinbi2023PopupManager : public PopupUI
{
public:
    void layout(Layout& ui) override;
    void showPopup() override;
    void onSelectClose() override;

private:
    void _updateMonster();
    void _updateMonsterGauge();
    void onSelectItemUse();
    void onAmuletAttackButton();
    void _onCompleteMinigame(const monsterInfo& outcome);
    void showStageReward(int stage); // if it was won
    void onRewardButton();
    void onCloseReward(int clearedStage);
    void onSelectPlayButton();

    Ref<Object> scenePanel, scene, progressPanel, progress;
    Ref<Ghost> monsterObj;
};

}
