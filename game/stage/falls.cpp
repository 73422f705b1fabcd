#include "engine/clip_player.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/platform/vibration.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/ScrollingMap.h"

// A wrong press. The stair that was counted for it is given back.
void PlayerMove::missed(bool turn)
{
    GameData& hub = *GameData::Instance();
    GameMgr& run = *hub.GameManager;
    --hub.StaircaseCount;
    if (ModeHud* hud = run.modeHud(); hud && hud->missed(turn)) return;
    ++hub.timeModeCount;
    if (hub.Vibration) vibrate();
    (turn ? _isTurnFailed : _isUpFailed) = true;
    _continueType = CONTINUE_TYPE::DROP_TURN;
    if (turn) object().scale.x = -object().scale.x;
    runDropAnimation();
    if (run.scrollingMap) run.scrollingMap->speed = 0;
    fall(1.8f);
}

void PlayerMove::GetGuage(float guage)
{
    fGuage = guage;
    if (guage <= 0) playDropHpAction();
}

// The gauge ran out.
void PlayerMove::playDropHpAction()
{
    if (GameData::Instance()->Failed) return;
    _continueType = CONTINUE_TYPE::DROP_HP;
    runDropHpAnimation();
    fall(1.0f);
}

void PlayerMove::fall(float length)
{
    GameData& hub = *GameData::Instance();
    GameMgr& run = *hub.GameManager;
    hub.Failed = true;
    run.hideUpTurnButton();
    if (run.gameUIManager) run.gameUIManager->removeTutorialGuide();
    if (ModeHud* hud = run.modeHud()) hud->fallen();
    falling = Component::run(&PlayerMove::IE_PlayerAni, length);
}

// Once the fall's picture lets go of the stairs, the climber sinks; when the time is over, the run's end is
// decided.
Routine PlayerMove::IE_PlayerAni(float length)
{
    constexpr float fallSpeed = 30; // units a second
    for (float passed = 0; passed < length;) {
        co_await nextFixedStep();
        if (_isStopDropAnimation) continue;
        if (bDrop) object().position.y -= fallSpeed * fixedStepSeconds;
        passed += fixedStepSeconds;
    }
    _completeDropAction();
}

// Fall pictures tell when the climber hits the stair (1) and when he drops off it (2).
void PlayerMove::AniEventTrigger(int number)
{
    const GameData& hub = *GameData::Instance();
    if (!hub.Failed || number != 2 || hub.isMiss) return;
    bDrop = true;
    hub.GameManager->playSound("sound_drop");
}

void PlayerMove::_completeDropAction() { GameData::Instance()->showRevivePopup(); }

void PlayerMove::revive(Vec2 place)
{
    stop(falling);
    _isStopDropAnimation = bDrop = false;
    initReviveData();
    _continueType = CONTINUE_TYPE::CONTINUE;
    object().position = place;
    object().scale = {_isTurnCharacter ? -1.0f : 1.0f, 1};
    object().setActive(true);
    anim->stop();
    anim->sprite().setSprite("character_" + _charName + "_3");
}
