#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/ScrollingMap.h"

// Puts the scene back for the next run. For a retry the mode stays, and with it what the rules keep of the
// loan.
void GameMgr::onResetButtonTouch(bool isDungeonRetry, bool isResetBGM)
{
    BorrowedSelection& borrowed = *BorrowedSelection::Instance();
    if (!isDungeonRetry) {
        borrowed.giveBack();
        hub().isLimitedChallenge = false;
        if (isResetBGM) hub().isInEpisode = false;
    } else if (!currentRules().keepsLoan && !hub().isLimitedChallenge) {
        borrowed.giveBackMap();
        borrowed.giveBackCharacter();
        borrowed.giveBackPets();
    }
    hub().isDancingkingBonus = false;
    if (scrollingMap) scrollingMap->Reset();
    initGameManager();
}

void GameMgr::onHomeButtonTouch(bool isDungeonRetry)
{
    world().time.scale = 1;
    onResetButtonTouch(isDungeonRetry, true);
    hub().Pause = false;
    hub().GamePlay = false;
    changeScreen(UI_SCENE::UI_START);
}
