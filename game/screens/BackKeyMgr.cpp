#include "game/screens/BackKeyMgr.h"

#include "engine/button.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/popup_ui.h"
#include "game/kit/feature.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"

namespace {
// Some features keep open what isn't on the popup stack.
bool closeOfFeature()
{
    return std::ranges::any_of(orderedRows(&Feature::back),
                               [](const BackKeyRow* row) { return row->close(); });
}

// Of several, the one that was made last.
Button* mainButtonBelow(const Object& object)
{
    if (!object.isShown() || object.isDying()) return nullptr;
    const auto children = object.children();
    for (auto child = children.rbegin(); child != children.rend(); ++child)
        if (Button* found = mainButtonBelow(**child)) return found;
    Button* button = object.get<Button>();
    return button && button->isMain && button->enabled() && button->isUsable() ? button : nullptr;
}
}

void BackKeyMgr::frame()
{
    const Input& input = world().input();
    const bool isBackspace = hub().isGooglePlayPC && input.wentDown(Key::Backspace);
    if (isBackspace || input.wentDown(Key::Escape)) _pressBackButton();
    if (input.wentDown(Key::Space) || input.wentDown(Key::Enter)) pressMainButton();
}

// Only the topmost popup answers; without one, the screen does.
void BackKeyMgr::pressMainButton()
{
    if (hub().ChangeUI || !world().input().enabled) return;
    const Object* searched = hub().isLoading ? nullptr : &world().screen();
    if (!hub().popupUIList.empty()) {
        const IPopupUI& top = *hub().popupUIList.back();
        const auto* popup = dynamic_cast<const Component*>(&top);
        searched = popup && !top.isBusy() ? &popup->object() : nullptr;
    }
    if (Button* button = searched ? mainButtonBelow(*searched) : nullptr) world().input().click(*button);
}

// Closes one thing at most. After a fall that is a message: how the run ends isn't decided by this key.
void BackKeyMgr::_pressBackButton()
{
    if (hub().isLoading || hub().ChangeUI) return;
    IPopupUI* const top = hub().popupUIList.empty() ? nullptr : hub().popupUIList.back().get();
    const bool hasFallen = hub().UIScene == UI_SCENE::UI_GAMEING && hub().Failed;
    if (hasFallen && !(top && top->layer() == PopupLayer::message)) return;
    if (top) {
        if (!top->isBusy()) top->onSelectClose();
        return;
    }
    if (closeOfFeature()) return;
    switch (hub().UIScene) {
    case UI_SCENE::UI_GAMEING:
        return hub().GameManager->onPauseButtonTouch();
    case UI_SCENE::UI_OVER:
        return hub().spriteMgr->leaveResult();
    case UI_SCENE::UI_START:
        return hub().spriteMgr->showExitPopup(UI_SCENE::UI_PROMOTION_EXIT);
    default:
        return;
    }
}
