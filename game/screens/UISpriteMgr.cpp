#include "game/screens/UISpriteMgr.h"

#include "engine/audio.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/popup_ui.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/templates.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/mode_records.h"
#include "game/results/random_mission/random_mission.h"
#include "game/run/GameMgr.h"
#include "game/screens/BackKeyMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/visuals/sounds.h"

void UISpriteMgr::created()
{
    hub().spriteMgr = *this;
    hub().UIMgr = object();
    world().audio().setSoundOn(hub().Sound);
    hub().bRemoveAd = UserData::Instance()->getOnOff(ONOFF_ID::IS_REMOVE_ADS);
    if (hub().bRemoveAd) AndroidPluginManager::GetInstance()->AndroidReleaseBanner();
    _updateMainCamera();

    MainUI = object().addChild("MainUI").add<MainUIManager>();
    GameUI = object().addChild("GameUI").add<GameUIManager>();
    OverUI = object().addChild("OverUI").add<ResultPopupManager>();
    AllSetActiveFalse();
    object().add<BackKeyMgr>();
    world().onError = [me = Ref<UISpriteMgr>(this)] {
        if (me) me->hasError = true;
    };
}

void UISpriteMgr::started()
{
    hub().adsMaxCount = GameData::FIRST_ADS_COUNT - 1;
    hub().adsMaxTime = GameData::FIRST_MIN_ADS_TIME;
    if (user().getIntegerCount(INTEGER_ID::GET_COIN) != 0) {
        user().setIntegerCount(INTEGER_ID::GET_COIN, 0, false);
        user().setIntegerCount(INTEGER_ID::GET_GEM, 0, true);
    }
    checkStatusNew();
}

// Notes that there is a score to show.
void UISpriteMgr::checkStatusNew()
{
    if (user().iconDictionary.get(ICON_ID::IS_UPLOAD_SCORE)) return;
    const auto hasScore = [](const auto& entry) { return entry.second > 0; };
    if (std::ranges::any_of(user().charBestDictionary, hasScore) ||
        std::ranges::any_of(user().charTotalDictionary, hasScore))
        user().updateIconNew(ICON_ID::IS_UPLOAD_SCORE, true);
}

void UISpriteMgr::AllSetActiveFalse()
{
    MainUI->object().setActive(false);
    GameUI->object().setActive(false);
    OverUI->object().setActive(false);
}

void UISpriteMgr::frame()
{
    if (std::exchange(hasError, false)) recover();
    if (fittedScreen != world().screenSize()) _updateMainCamera();
    if (!hub().ChangeUI) return;
    AllSetActiveFalse();
    hub().ChangeUI = false;
    world().input().enabled = true;
    hub().Music ? continueBGM() : stopBGM();
    showScene(hub().UIScene);
}

void UISpriteMgr::showScene(UI_SCENE scene)
{
    switch (scene) {
    case UI_SCENE::UI_START:
        return _sceneMainUI();
    case UI_SCENE::UI_GAMEING:
        return sceneGameUI();
    case UI_SCENE::UI_OVER:
        return _sceneOverUI();
    case UI_SCENE::UI_EXIT:
    case UI_SCENE::UI_PROMOTION_EXIT: // the question stands over the lobby
        hub().UIScene = UI_SCENE::UI_START;
        _sceneMainUI();
        return showExitPopup(scene);
    default: // a shop covers the lobby and closes itself
        readyScene(scene);
        if (!openScene(scene)) changeScreen(UI_SCENE::UI_START);
    }
}

// Something in a run or its result went wrong: what was earned is kept, and the lobby comes back.
void UISpriteMgr::recover()
{
    const bool isRun = hub().UIScene == UI_SCENE::UI_GAMEING, isResult = hub().UIScene == UI_SCENE::UI_OVER;
    if (!isRun && !isResult) return;
    UserData& user = *UserData::Instance();
    if (isRun && hub().SelectMode != MODE_ID::TUTORIAL) { // a result has learnt of its run already
        hub().Score = hub().StaircaseCount;
        if (isNewRecord(currentRecord())) storeRecord(currentRecord());
        user.TotalScore += hub().Score;
        user.store(SAVE_DATA::TOTAL_SCORE);
        learnRandomMission();
    }
    forgetRandomMission();
    SaveData::Instance()->updateSaveData();

    const auto open = hub().popupUIList; // closing one changes the list
    for (const Ref<IPopupUI>& popup : open)
        if (auto* component = dynamic_cast<Component*>(popup.get())) component->object().destroy();
    hub().isLoading = hub().isShowGameUI = hub().Failed = false;
    hub().UIScene = UI_SCENE::UI_START;        // an error from here on doesn't lead back to this
    BorrowedSelection::Instance()->giveBack(); // an event's run gives back its popup's mode
    if (hub().SelectMode != MODE_ID::NORMAL) hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->onHomeButtonTouch(false);
}
