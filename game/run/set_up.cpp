#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/hud/CameraMove.h"
#include "game/hud/GameUIManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/geometry.h"
#include "game/visuals/ScrollingMap.h"

// Puts the scene into the state before a run's first step.
void GameMgr::initGameManager()
{
    GameData& hub = *GameData::Instance();
    const UserData& user = *UserData::Instance();
    hub.Failed = false;
    hub.isDashCharacter = false;
    showUpTurnButton();

    static_cast<ClimbState&>(*this) = {};
    if (!Player) {
        Player = object().addChild("Player_Prefab(Clone)");
        Player->setOrder(10);
        playerMove = Player->add<PlayerMove>();
        if (cameraMove) cameraMove->setPlayer(*Player);
    }
    updateGameManager();
    setGauge(0.5f);
    GuageSpeed = currentRules().startDrain;
    addSpeed = currentRules().addDrain;

    updateCharacterAniName(hub.SelectCharacter, hub.CharacterPath.at(hub.SelectCharacter).selectedSkinIndex);
    hub.StaircaseCount = 0;
    StaircaseSize = stageManager->blockSize;
    const Vec2 start = stageManager->positionOf(0);
    Player->position = start + Vec2{stair::standingRight, 0.6f - StaircaseSize.y / 2};
    stageManager->setIsActive(0, false);
    playerMove->initCharacter();

    if (guiCount) guiCount->setText(0);
    hub.BestScore = user.BestScore;
    hub.isUseRevive = false;
    if (Tutorial) Tutorial->setActive(true);
    if (hub.SelectMode != MODE_ID::DRAGON && hub.SelectMode != MODE_ID::REALTIME) hub.isKeyBoardMove = false;
}

void GameMgr::updateGameManager()
{
    GameData& hub = *GameData::Instance();
    chooseRules();
    hub.updateStageMode();
    changeMap(hub.SelectMap);
}

void GameMgr::changeMap(MAP_ID mapID)
{
    _removeStage();
    stageManager->initStage();
    GameData::Instance()->StaircaseCount = 0;
    StaircaseSize = stageManager->blockSize;
    stageManager->setIsActive(0, false); // the climber starts on a block that isn't seen
    if (scrollingMap) scrollingMap->initScrollingMap(mapID);
}

void GameMgr::_removeStage()
{
    if (!stageObj) {
        stageObj = object().addChild("stage");
        stageManager = stageObj->add<StageMgr>();
    }
    stageManager->removeStage();
}

void GameMgr::_onReadyGamePlay(bool) { _readyGamePlay(true); }

void GameMgr::onReadyGamePlay(bool) { _readyGamePlay(true); }

// Switches to the play screen, which readies the run. The staircase is the one that the lobby shows.
void GameMgr::_readyGamePlay(bool isChangeGameUI)
{
    GameData& hub = *GameData::Instance();
    if (!isChangeGameUI) return;
    hub.ChangeUI = true;
    hub.UIScene = UI_SCENE::UI_GAMEING;
}

void GameMgr::onPauseButtonTouch()
{
    GameData& hub = *GameData::Instance();
    if (hub.Failed || hub.Pause) return;
    world().time.scale = 0;
    hub.Pause = true;
    hub.spriteMgr->showPausePopup();
}
