#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/mode_records.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"

// What each screen does when it is shown.

void UISpriteMgr::_sceneMainUI()
{
    MainUI->object().setActive(true);
    MainUI->initMainUI();
}

void UISpriteMgr::sceneGameUI()
{
    world().input().multiTouch = true; // two thumbs
    GameUI->object().setActive(true);
    GameUI->initGameUI();
    runHooks(Moment::RunReadied);
}

// A great new best is never spoiled by an advert, and somebody new sees none.
void UISpriteMgr::_sceneOverUI()
{
    const GameData& hub = *GameData::Instance();
    const UserData& user = *UserData::Instance();
    const int playsBefore = hub.isGlobalVersion ? 5 : 10;
    advertGranted = false;
    if (!getIsBestScore() && hub.nGameCount >= hub.adsMaxCount && user.PlayCount >= playsBefore)
        showInterstitialAd();
    if (advertGranted) showPopupAd();
    OverUI->object().setActive(true);
    OverUI->showResultPopup();
}
