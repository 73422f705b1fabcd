#include "game/modes/mode_list/GameModeButtons.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace mode_list {

void GameModeButtons::layout(Layout& ui)
{
    Button& normal = ui.button(Kit::buttonGrey, {-105, 0}, [this] { onNormalButtonTouch(); },
                               {.size = {200, 96}, .caption = text("노멀", "Normal"), .name = "normal"});
    Button& hard = ui.button(Kit::buttonGrey, {105, 0}, [this] { onHardButtonTouch(); },
                             {.size = {200, 96}, .caption = text("하드", "Hard"), .name = "hard"});
    normalFace = normal.get<Sprite>();
    hardFace = hard.get<Sprite>();
    updateGameModeButton();
}

void GameModeButtons::onNormalButtonTouch()
{
    user().gameMode = MODE_ID::NORMAL;
    resetStaircase();
}

void GameModeButtons::onHardButtonTouch() { resetStaircase(); }

void GameModeButtons::updateGameModeButton()
{
    const bool isNormal = user().gameMode == MODE_ID::NORMAL;
    normalFace->setSprite(isNormal ? Kit::buttonGreen : Kit::buttonGrey);
    hardFace->setSprite(isNormal ? Kit::buttonGrey : Kit::buttonRed);
}

void GameModeButtons::resetStaircase()
{
    updateGameModeButton();
    hub().GameManager->changeMap(hub().SelectMap);
    hub().GameManager->_initGuageSpeed();
}

}
