#include "game/screens/UISpriteMgr.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/templates.h"
#include "game/results/ResultPopupManager.h"
#include "game/screens/MainUIManager.h"

Object& uiRoot() { return *GameData::Instance()->UIMgr; }

void UISpriteMgr::created()
{
    GameData& hub = *GameData::Instance();
    hub.spriteMgr = *this;
    hub.UIMgr = object();
    hub.bgScaleX = 5;
    MainUI = object().addChild("MainUI").add<MainUIManager>();
    GameUI = object().addChild("GameUI").add<GameUIManager>();
    OverUI = object().addChild("OverUI").add<ResultPopupManager>();
    AllSetActiveFalse();
}

void UISpriteMgr::AllSetActiveFalse()
{
    MainUI->object().setActive(false);
    GameUI->object().setActive(false);
    OverUI->object().setActive(false);
}

void UISpriteMgr::frame()
{
    GameData& hub = *GameData::Instance();
    if (!hub.ChangeUI) return;
    AllSetActiveFalse();
    hub.ChangeUI = false;
    showScene(hub.UIScene);
}

void UISpriteMgr::showScene(UI_SCENE scene)
{
    if (scene == UI_SCENE::UI_START) {
        MainUI->object().setActive(true);
        MainUI->initMainUI();
    }
    if (scene == UI_SCENE::UI_GAMEING) {
        GameUI->object().setActive(true);
        GameUI->initGameUI();
    }
    if (scene == UI_SCENE::UI_OVER) {
        OverUI->object().setActive(true);
        OverUI->showResultPopup();
    }
}

void UISpriteMgr::showPausePopup() {}
