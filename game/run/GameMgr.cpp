#include "game/run/GameMgr.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/profile/UserData.h"
#include "game/visuals/ScrollingMap.h"

void GameMgr::created()
{
    GameData& hub = *GameData::Instance();
    hub.GameMgr = object();
    hub.GameManager = *this;
    scrollingMap = world().backdrop().getBelow<ScrollingMap>();
}

void GameMgr::started()
{
    initGameManager();
    const GameData& hub = *GameData::Instance();
    if (!hub.isIphoneX || !scrollingMap) return;
    scrollingMap->bgPosition = {hub.bgPositionX, hub.bgPositionY};
    scrollingMap->Reset();
}

ModeHud* GameMgr::modeHud() const { return gameUIManager ? gameUIManager->modeHud() : nullptr; }

void GameMgr::frame()
{
    GameData& hub = *GameData::Instance();
    if (hub.GamePlay && !hub.Pause) {
        if (hub.isKeyBoardMove) return;
        checkKeys();
    }
    if (!bStart || hub.Pause || hub.Failed || !hub.GamePlay) return;
    hub.characterEffectDelay += world().time.delta;
    if (ModeHud* hud = modeHud()) hud->runFrame(world().time.delta);
    if (currentRules().commonGauge) _updateNormalMode();
}

// Keys play like touches and are refused wherever the buttons are.
void GameMgr::checkKeys()
{
    if (GameData::Instance()->isShowGameUI || !TurnButton || !TurnButton->isShown()) return;
    const Input& input = world().input();
    const auto& bound = UserData::Instance()->googlePlayKeyDic;
    const auto isPressed = [&](PC_KEY_ACTION action) {
        const auto row = bound.find(action);
        // The codes of letters are those of their small characters.
        const int letter = row == bound.end() ? -1 : number(row->second) - 'a';
        return letter >= 0 && letter < 26 &&
               input.wentDown(static_cast<Key>(static_cast<int>(Key::A) + letter));
    };
    using enum PC_KEY_ACTION;
    if (isPressed(TURN1) || isPressed(TURN2) || input.wentDown(Key::Left)) step(true);
    if (isPressed(UP1) || isPressed(UP2) || isPressed(UP3) || isPressed(UP4) || input.wentDown(Key::Right))
        step(false);
}
