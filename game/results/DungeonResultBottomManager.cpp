#include "game/results/DungeonResultBottomManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"

namespace {

// In modes with stages a success leads on.
bool leadsOn()
{
    switch (hub().SelectMode) {
    case MODE_ID::THIEF:
        return hub().isCatchThief;
    case MODE_ID::BATTLE:
        return hub().isWinBattleMode;
    case MODE_ID::SPURT:
        return hub().isClearStage;
    case MODE_ID::STAGE: // the next one is chosen by now; after the last one that stays
        return hub().isClearStage && (user().selectedStageLevel < STAGE_MODE_ID::STAGE_75 ||
                                      number(user().selectedStageLevel) == user().StageScore);
    default:
        return false;
    }
}
}

// Under the thumb lies what most players want now.
void DungeonResultBottomManager::layout(Layout& ui)
{
    const Layout breathing = ui.group("breathing");
    world().tweens().scale(breathing.root(), {1.05f, 1.05f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});
    breathing.button(retryButton, Kit::buttonGreen, {}, [this] { onSelectRetry(); },
                     {.size = {330, 160},
                      .caption = leadsOn() ? text("다음", "NEXT") : text("다시 하기", "AGAIN"),
                      .icon = leadsOn() ? Kit::play : Kit::retry,
                      .captionSize = 42,
                      .name = "play",
                      .main = true});
    roundButton(ui, Kit::roundBlue, Kit::home, {-255, -22}, goHomeFromResult, {}, "home");
}

void DungeonResultBottomManager::activeRetryButton(bool isActive)
{
    _isActiveRetryButton = isActive;
    retryButton->setUsable(isActive);
}

void DungeonResultBottomManager::onSelectRetry()
{
    if (_isActiveRetryButton && !hub().isLoading) hub().GameManager->onPlayButtonResultPopup();
}

// From any mode the way home leads to the infinite one.
void goHomeFromResult()
{
    if (hub().isLoading) return;
    BorrowedSelection::Instance()->giveBack();
    if (hub().SelectMode != MODE_ID::NORMAL) hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->onHomeButtonTouch(false);
}
