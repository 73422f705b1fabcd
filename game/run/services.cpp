#include "engine/audio.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

void GameMgr::playSound(std::string_view soundName)
{
    if (GameData::Instance()->Sound) world().audio().play(soundName);
}

void GameMgr::hideUpTurnButton()
{
    if (TurnButton) TurnButton->setActive(false);
    if (UpButton) UpButton->setActive(false);
}

void GameMgr::showUpTurnButton()
{
    if (TurnButton) TurnButton->setActive(true);
    if (UpButton) UpButton->setActive(true);
}

// The first step clears away what is only there before a run.
void GameMgr::_hideTutorial()
{
    if (!isActiveTutorial) return;
    if (Tutorial) Tutorial->setActive(false);
    if (gameItemBg) gameItemBg->setActive(false);
    isActiveTutorial = false;
}

// The tutorial has a climber of its own, who changes clothes on the way.
void GameMgr::updateCharacterAniName(CHAR_ID charID, int skinIndex)
{
    if (GameData::Instance()->SelectMode == MODE_ID::TUTORIAL)
        playerMove->setAniName(CHAR_ID::CHAR_TUTORIALSALEMAN, 0);
    else
        playerMove->setAniName(charID, skinIndex);
}
