#include "engine/assets.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/geometry.h"
#include "game/core/records/characters.h"
#include "game/hud/CameraMove.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/profile/UserData.h"
#include "game/run/ElevatorRide.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/pets.h"
#include "game/visuals/ScrollingMap.h"

namespace {
// What any run shows sooner or later, whoever climbs.
constexpr std::string_view runPictures[] = {"gauge_frame",       "gauge_fill", "gauge_frame_flash",
                                            "gauge_fill_flash",  "run_turn",   "ui_best_basic",
                                            "title_band_yellow", "shine"};
constexpr std::string_view runClips[] = {"effect_move", "effect_turn", "effect_kick", "effect_dust"};
}

// Puts the scene into the state before a run's first step.
void GameMgr::initGameManager()
{
    hub().Failed = false;
    hub().isUseRevive = false;
    hub().isDashCharacter = false;
    if (hub().SelectMode != MODE_ID::DRAGON && hub().SelectMode != MODE_ID::REALTIME)
        hub().isKeyBoardMove = false;
    createFigures();
    elevator->stop();
    initGauge();
    static_cast<ClimbState&>(*this) = {};

    updateGameManager();
    setGauge(0.5f);
    _initGuageSpeed();
    updateCharacterAniName(hub().SelectCharacter,
                           hub().CharacterPath.at(hub().SelectCharacter).selectedSkinIndex);
    placeFigures();

    hub().BestScore = UserData::Instance()->BestScore;
    if (guiCount) guiCount->setText(0);
    if (Tutorial) Tutorial->setActive(true);
    showUpTurnButton();
}

// They are made once and stay.
void GameMgr::createFigures()
{
    if (Player) return;
    const auto add = [this](std::string_view name, int order) -> Object& {
        Object& figure = object().addChild(std::string(name));
        figure.setOrder(order);
        return figure;
    };
    subPetMove = add("SubPet", 7).add<SubPetMove>();
    petMove = add("Pet", 8).add<PetMove>();
    Player = add("Player_Prefab(Clone)", 10);
    playerMove = Player->add<PlayerMove>();
    elevator = object().add<ElevatorRide>();
    for (const std::string_view picture : runPictures) world().assets().prepare(picture);
    for (const std::string_view clip : runClips) world().assets().prepareClip(clip);
    if (cameraMove) cameraMove->setPlayer(*Player);
}

Vec2 GameMgr::placeAtFoot(float right) const
{
    return stageManager->positionOf(0) + Vec2{right, 0.6f - StaircaseSize.y / 2};
}

// Climber and pets wait at the foot of the stairs.
void GameMgr::placeFigures()
{
    const PET_ID subPet = UserData::Instance()->selectedSubPetID;
    Player->position = placeAtFoot(stair::standingRight);
    playerMove->initCharacter();
    if (cameraMove) cameraMove->ResetPos();
    petMove->object().setActive(true);
    petMove->initPet(hub().SelectPet);
    subPetMove->object().setActive(true);
    subPetMove->initPet(subPet);
    updateSubPetPosition();
}

void GameMgr::updateGameManager()
{
    chooseRules();
    builtBy = &currentRules();
    hub().updateStageMode();
    if (gameUIManager) gameUIManager->_createGameUI();
    changeMap(hub().SelectMap);
}

void GameMgr::changeMap(MAP_ID mapID)
{
    _removeStage();
    if (scrollingMap) {
        scrollingMap->removeProps();
        scrollingMap->initScrollingMap(mapID);
    }
    stageManager->initStage();
    hub().StaircaseCount = 0;
    StaircaseSize = stageManager->blockSize;
    stageManager->setIsActive(0, false); // the climber starts on a block that isn't seen
    petMove->object().position = placeAtFoot(2.5f); // a rival sends it closer
    if (ModeHud* hud = modeHud()) hud->placeActors();
}

// A selection that changed without a word gets its staircase now.
void GameMgr::readyClimb()
{
    chooseRules();
    const RunRules& rules = currentRules();
    if (&rules != builtBy || rules.lastBlock() != stageManager->lastBlock() || !stageManager->isUpToDate())
        updateGameManager();
    hub().GamePlay = true;
    hub().isClearStage = false;
    hub().limitedItemCount = hub().EventItemCount = 0;
    hub().timeModeCount = std::max(0, stageManager->lastBlock());
    _initGuageSpeed();
    bonusMaxTime = rules.clock;
    capacity = rules.gaugeCapacity();
    setGauge(rules.clock > 0 ? 1 : rules.startGauge());
}

void GameMgr::_removeStage()
{
    if (!stageObj) {
        stageObj = object().addChild("stage");
        stageManager = stageObj->add<StageMgr>();
    }
    stageManager->removeStage();
}

// Some modes let the player choose a stage or a team first.
void GameMgr::askAndPlay(bool fromResult)
{
    chooseRules();
    if (const auto ask = currentRules().ask)
        ask(fromResult);
    else
        onReadyGamePlay();
}

// Switches to the play screen, which readies the run. The staircase is the one that the lobby shows.
void GameMgr::onReadyGamePlay() { changeScreen(UI_SCENE::UI_GAMEING); }

void GameMgr::onPauseButtonTouch()
{
    if (!hub().GamePlay || hub().Failed || hub().Pause || isPlayElevatorInAnimation) return;
    if (!currentRules().pauses) return;
    world().time.scale = 0;
    hub().Pause = true;
    hub().spriteMgr->showPausePopup();
}

// Before the first step there is nothing to lose, and a popup has its own clock.
void GameMgr::pauseWhenLeft()
{
    if (hub().UIScene == UI_SCENE::UI_GAMEING && bStart && !hub().isLoading && hub().popupUIList.empty())
        onPauseButtonTouch();
}
