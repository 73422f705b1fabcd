#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/ScrollingMap.h"

// Puts the scene back for the next run. A retry plays the same again, with all that the run had borrowed.
void GameMgr::onResetButtonTouch(bool isDungeonRetry, bool isResetBGM)
{
    GameData& hub = *GameData::Instance();
    if (!isDungeonRetry) {
        BorrowedSelection::Instance()->giveBack();
        hub.isLimitedChallenge = false;
        if (isResetBGM) hub.isInEpisode = false;
    }
    hub.isDancingkingBonus = false;
    if (scrollingMap) scrollingMap->Reset();
    initGameManager();
}

void GameMgr::onHomeButtonTouch(bool isDungeonRetry)
{
    GameData& hub = *GameData::Instance();
    world().time.scale = 1;
    onResetButtonTouch(isDungeonRetry, true);
    hub.Pause = false;
    hub.GamePlay = false;
    changeScreen(UI_SCENE::UI_START);
}
