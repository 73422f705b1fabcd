#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/ScrollingMap.h"

// Puts the scene back for the next run.
void GameMgr::onResetButtonTouch(bool isDungeonRetry, bool isResetBGM)
{
    (void)isDungeonRetry;
    (void)isResetBGM;
    initGauge();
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
    hub.ChangeUI = true;
    hub.UIScene = UI_SCENE::UI_START;
}
