#include "game/core/GameData.h"
#include "game/hud/ModeHud.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

// The climber stands again on the last stair that counted, and the run waits for the next press. Its speed
// stays as it was.
void GameMgr::reviveCharacter()
{
    if (!hub().GamePlay || !hub().Failed) return; // nobody fell, or the run is over already
    hub().isUseRevive = true;
    hub().Failed = false;
    bStart = false;
    setGauge(capacity);
    initGauge();
    showUpTurnButton();

    playerMove->revive(placeOn(hub().StaircaseCount));
    stageManager->hideBestObject();
    stageManager->playReviveEffect();
    playSound("sound_continue");

    if (currentRules().countsRevives) {
        UserData& user = *UserData::Instance();
        user.addIntegerCount(INTEGER_ID::REVIVE_COUNT, 1, false);
        user.addIntegerCount(INTEGER_ID::REVIVEALGEL_COUNT, 1, false);
    }
    if (ModeHud* hud = modeHud()) hud->revived();
}
