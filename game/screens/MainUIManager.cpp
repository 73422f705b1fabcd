#include "game/screens/MainUIManager.h"

#include "engine/layout.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void MainUIManager::layout(Layout& ui)
{
    const Layout top = ui.edge({0, 1}, "lobbyTop");
    top.sprite(Kit::logo, {0, -260});
    top.label(MainUICoin, "0", {-200, -50}, {.size = 30, .outline = rgb(0x2a1b2e)});
    top.label(MainUIGem, "0", {100, -50}, {.size = 30, .outline = rgb(0x2a1b2e)});
    const Layout bottom = ui.edge({0, -1}, "lobbyBottom");
    bottom.button(Kit::buttonGreen, {0, 160}, [] { GameData::Instance()->GameManager->onPlayButtonTouch(); },
                  {.size = {300, 130}, .icon = Kit::play, .name = "play"});
}

void MainUIManager::initMainUI()
{
    GameData& hub = *GameData::Instance();
    const UserData& user = *UserData::Instance();
    hub.GameManager->updateGameManager();
    MainUICoin->setText(user.coinCount);
    MainUIGem->setText(user.gemCount);
    if (hub.SelectMode != MODE_ID::TUTORIAL) return;
    hub.GameManager->onPlayButtonTouch(); // somebody new learns by climbing
}
