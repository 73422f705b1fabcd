#pragma once
#include "engine/object.h"
#include "game/core/ids/analytics.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"

#include <string_view>

class GameUIManager;
class MainUIManager;
class ResultPopupManager;

// Switches between the screens, as UIScene and ChangeUI of the hub ask for it. Popups open below its object.
class UISpriteMgr : public Component
{
public:
    void created() override;
    void started() override;
    void frame() override;

    // Shows everything behind the screens higher up, so that a panel at the bottom doesn't hide it.
    void raiseWorld(float units);

    // --- screens/openers.cpp
    void leaveResult(); // the back key's way home
    void showPausePopup();
    void showSettingUI();
    void showExitPopup(UI_SCENE scene); // the plain one, or the one with another game
    void showDamagedSaveMessage();      // once, when this start couldn't read all of the save

    // --- screens/adverts.cpp
    void showInterstitialAd(); // grants one when enough has been played since the last
    void showPopupAd();        // shows what was granted
    void _updateAdTime();
    void setBannerAutoRefresh(bool isEnabled);

    Ref<MainUIManager> MainUI;
    Ref<GameUIManager> GameUI;
    Ref<ResultPopupManager> OverUI;

private:
    void AllSetActiveFalse();
    void showScene(UI_SCENE scene);
    void checkStatusNew();
    void recover();

    // --- screens/window_shape.cpp
    void _updateMainCamera();

    // --- screens/steps.cpp
    void _sceneMainUI();
    void sceneGameUI();
    void _sceneOverUI();
    void readyScene(UI_SCENE scene); // what comes before a screen of a feature opens

    Vec2 fittedScreen;
    float raised = 0;
    bool advertGranted = false, _isSetAutoRefresh = true;
    bool hasError = false, isDamageTold = false;
};
