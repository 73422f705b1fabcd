#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/mode_records.h"
#include "game/results/next_game/NextPopupManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/launchers.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/random_selection.h"
#include "game/screens/screen_effects.h"

// What each screen does when it is shown.

void UISpriteMgr::_sceneMainUI()
{
    MainUI->object().setActive(true);
    MainUI->initMainUI();
    if (std::exchange(hub().isShowEventIsland, false)) showEpisode(hub().episodeID);
}

// A shop shows the random marker in place of whoever stood in for it; its own kind it leaves as it finds it.
void UISpriteMgr::readyScene(UI_SCENE scene)
{
    struct Step
    {
        UI_SCENE scene;
        ANALYTICS_SHOP_OPEN place;
        bool restoresCharacter, restoresPet;
        std::optional<ICON_ID> visited = {};
    };
    constexpr Step steps[] = {
        {UI_SCENE::UI_SHOP, ANALYTICS_SHOP_OPEN::character, false, true},
        {UI_SCENE::UI_PET_SHOP, ANALYTICS_SHOP_OPEN::pet, true, false},
        {UI_SCENE::UI_MAP_SHOP, ANALYTICS_SHOP_OPEN::map, true, true, ICON_ID::ICON_MAP_SHOP},
        {UI_SCENE::UI_SELECT_MODE, ANALYTICS_SHOP_OPEN::mode, true, true, ICON_ID::ICON_MODE},
        {UI_SCENE::UI_OVER_REALTIME, ANALYTICS_SHOP_OPEN::pvp, false, false},
    };
    const auto* step = std::ranges::find(steps, scene, &Step::scene);
    if (step == std::end(steps)) return;
    hub().nowPlace = step->place;
    world().input().multiTouch = false;
    if (step->restoresCharacter) checkSelectRandomCharacter();
    if (step->restoresPet) checkSelectRandomPet();
    if (scene == UI_SCENE::UI_MAP_SHOP || scene == UI_SCENE::UI_SELECT_MODE) showOverObject();
    if (step->visited && !user().iconDictionary.get(*step->visited))
        user().updateIconNew(*step->visited, true);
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
    hub().isLoading = true;
    const UserData& user = *UserData::Instance();
    const int playsBefore = hub().isGlobalVersion ? 5 : 10;
    advertGranted = false;
    if (!getIsBestScore() && hub().nGameCount >= hub().adsMaxCount && user.PlayCount >= playsBefore)
        showInterstitialAd();
    const auto showResult = [this] {
        OverUI->object().setActive(true);
        OverUI->showResultPopup();
    };
    if (!advertGranted) return showResult();
    instantiate<NextPopupManager>("nextPopup")
        .showNextPopup({this, [this] { showPopupAd(); }}, {this, showResult});
}
