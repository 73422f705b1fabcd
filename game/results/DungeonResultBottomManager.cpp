#include "game/results/DungeonResultBottomManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"

// Under the thumb lies what most players want now.
void DungeonResultBottomManager::showButtons(bool leadsOn, bool mayRetry)
{
    _isActiveRetryButton = mayRetry;
    const Layout ui(*this);
    const Layout breathing = ui.group("breathing");
    world().tweens().scale(breathing.root(), {1.05f, 1.05f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});
    breathing
        .button(Kit::buttonGreen, {}, [this] { onSelectRetry(); },
                {.size = {330, 160},
                 .caption = leadsOn ? text("다음", "NEXT") : text("다시 하기", "AGAIN"),
                 .icon = leadsOn ? Kit::play : Kit::retry,
                 .captionSize = 42,
                 .name = "play",
                 .main = true})
        .setUsable(mayRetry);
    roundButton(ui, Kit::roundBlue, Kit::home, {-255, -22}, goHomeFromResult, {}, "home");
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
