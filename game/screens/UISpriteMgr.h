#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"

class GameUIManager;
class MainUIManager;
class ResultPopupManager;

// Switches between the screens: whoever wants another one sets UIScene and ChangeUI of the hub, and the
// switch happens in the next frame. Popups open below its object.
class UISpriteMgr : public Component
{
public:
    void created() override;
    void frame() override;

    void showPausePopup();

    Ref<MainUIManager> MainUI;
    Ref<GameUIManager> GameUI;
    Ref<ResultPopupManager> OverUI;

private:
    void AllSetActiveFalse();
    void showScene(UI_SCENE scene);
};
