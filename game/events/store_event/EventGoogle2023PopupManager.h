#pragma once
#include "game/events/store_event/event.h"
#include "game/kit/ScenePopup.h"

namespace store_event {

// The island with the parts of its computer, and the way into fights, the arcade and runs.
class EventGoogle2023PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initGoogle2023Popup();
    void onSelectClose() override;

private:
    void _updateSetting();
    void _updateLevel();
    void _updateUseItemCount();
    void onSelectItemUse();
    void onSelectFightComputer();
    void onSelectArcadeMode();
    void onCompleteFight();
    bool onRewardItem();
    void onCloseReward();
    void onSelectPlayGame();

    Ref<Object> islandPanel, island, progressPanel, progress, playButton;
};

// Once all is repaired the lobby's button leads straight into the arcade.
class EventGoogle2023ArcadeButton : public ScenePopup
{
public:
    void initArcadeButton();
    void onSelectClose() override {}

private:
    void returnToLobby();
};

}
