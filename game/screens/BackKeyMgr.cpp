#include "game/screens/BackKeyMgr.h"

#include "engine/button.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/popup_ui.h"
#include "game/kit/feature.h"
#include "game/results/ResultPopupManager.h"
#include "game/run/GameMgr.h"
#include "game/screens/MainUIManager.h"
#include "game/screens/UISpriteMgr.h"

namespace {
// Some features keep open what isn't on the popup stack.
bool closeOfFeature()
{
    return std::ranges::any_of(orderedRows(&Feature::back),
                               [](const BackKeyRow* row) { return row->close(); });
}
}

void BackKeyMgr::frame()
{
    const Input& input = world().input();
    const bool isBackspace = GameData::Instance()->isGooglePlayPC && input.wentDown(Key::Backspace);
    if (isBackspace || input.wentDown(Key::Escape)) _pressBackButton();
    if (input.wentDown(Key::Space) || input.wentDown(Key::Enter)) pressMainButton();
}

void BackKeyMgr::pressMainButton()
{
    const GameData& hub = *GameData::Instance();
    if (hub.isLoading || hub.ChangeUI) return;
    const Object* screen = nullptr;
    if (!hub.popupUIList.empty()) {
        const auto* popup = dynamic_cast<const Component*>(hub.popupUIList.back().get());
        screen = popup ? &popup->object() : nullptr;
    } else if (hub.UIScene == UI_SCENE::UI_START) {
        screen = &hub.spriteMgr->MainUI->object();
    } else if (hub.UIScene == UI_SCENE::UI_OVER) {
        screen = &hub.spriteMgr->OverUI->object();
    }
    if (!screen) return;
    for (const auto* name : {"play", "select", "buy", "climb", "pay", "ok", "resume", "unlock"}) {
        Object* found = screen->child(name);
        Button* button = found && found->isShown() ? found->get<Button>() : nullptr;
        if (button && button->isUsable()) return button->click();
    }
}

// Closes one thing at most.
void BackKeyMgr::_pressBackButton()
{
    GameData& hub = *GameData::Instance();
    if (hub.isLoading || hub.ChangeUI || (hub.UIScene == UI_SCENE::UI_GAMEING && hub.Failed)) return;
    if (!hub.popupUIList.empty()) {
        if (!hub.popupUIList.back()->isBusy()) hub.popupUIList.back()->onSelectClose();
        return;
    }
    if (closeOfFeature()) return;
    switch (hub.UIScene) {
    case UI_SCENE::UI_GAMEING:
        return hub.GameManager->onPauseButtonTouch();
    case UI_SCENE::UI_OVER:
        return hub.spriteMgr->leaveResult();
    case UI_SCENE::UI_START:
        return hub.spriteMgr->showExitPopup();
    default:
        return;
    }
}
