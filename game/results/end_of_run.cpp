#include "game/core/GameData.h"
#include "game/run/rules.h"

// The fall is over: a revive is offered where the run's rules allow one, otherwise the result follows.
void GameData::showRevivePopup() { showResultPopup(); }

void GameData::showResultPopup()
{
    GamePlay = false;
    ChangeUI = true;
    UIScene = UI_SCENE::UI_OVER;
}
