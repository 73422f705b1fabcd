#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"
#include "game/run/TimeGauge.h"
#include "game/run/rules.h"

#include <string_view>
#include <vector>

class CameraMove;
class ElevatorRide;
class GameUIManager;
class Label;
class ModeHud;
class PetMove;
class PlayerMove;
class ScrollingMap;
class Sprite;
class StageMgr;
class SubPetMove;

// Where the climber stood after a step; the pets walk there later.
struct PosInfo
{
    Vec2 position;
    bool isTurn = false;
    bool walking = false;
};

// What a run changes, reset as a whole before the next one.
struct ClimbState : TimeGauge
{
    bool bStart = false;           // the first step was made
    bool isActiveTutorial = true;  // the hints over the buttons are still there
    bool isActiveScoreNew = false; // the new-best marker has been shown

    float GuageSpeed = 0.12f;    // drain a second
    float AddGuageSpeed = 0.13f; // refill a step
    int nowRizudoCount = 0;      // steps since the drain last grew
    float addSpeed = 0.08f;      // its next growth
    int maxCount = 20;           // steps from one growth to the next
    float maxAddSpeed = 1.1f;    // the drain's limit
    bool isCheckAddSpeed = true; // cleared once the limit is reached

    bool isActiveGaugeEffect = false; // the flash after a step
    float gaugeEffectTime = 0;
    bool isEffectGauge = false;

    int handSpeedCount = 0; // presses, and seconds, since the hand's speed was last told
    float handSpeedTime = 0;

    float fScrollSpeed = 0.15f; // of the backdrop, a step
    std::vector<PosInfo> positionList;
    int petRizudoCount = 0, subPetRizudoCount = 0; // steps that the pets have walked
    bool isCombinePet = false;                     // character and pet are one figure

    bool isStartDash = false;               // an elevator or a running start climbs by itself
    bool isPlayElevatorInAnimation = false; // it arrives; the run can't be paused now
    float bonusMaxTime = 10;                // seconds left where the gauge is a clock
};

// What the play screen lends to the run.
struct RunWidgets
{
    Ref<Sprite> GuageBar, GuageLayer, GuageBarEffect, GuageLayerFull;
    Ref<Label> guiCount; // the big counter
    Ref<Object> TurnButton, UpButton;
    Ref<Object> bonusPanel, bonusUpButton; // instead of the two, where the staircase never turns
    Ref<Label> bonusTimeLabel;
    Ref<Object> Tutorial, gameItemBg; // hints and elevators, until the first step
    Ref<Object> scoreNew;             // "new best"
};

// Runs a climb: owns climber, pets and staircase, takes the presses, drains the gauge, and puts everything
// back afterwards. Everybody reaches it as GameManager of the hub.
class GameMgr : public Component, public ClimbState, public RunWidgets
{
public:
    void created() override;
    void started() override;
    void frame() override;

    // --- run/set_up.cpp: the scene before a run's first step
    void initGameManager();
    void updateGameManager();     // rules, mode interface, staircase and actors for the present selection
    void changeMap(MAP_ID mapID); // the last two only
    void readyClimb();            // the play screen is shown
    void onPlayButtonTouch() { askAndPlay(false); }
    void onPlayButtonResultPopup() { askAndPlay(true); }
    void onReadyGamePlay(); // at once
    void onPauseButtonTouch();
    void pauseWhenLeft(); // the player turned to something else

    // --- run/step.cpp: the two buttons
    void onLeftButtonTouch();
    void onRightButtonTouch();
    void step(bool turn);
    void stepRight(); // as somebody does who never errs
    void beginRun();  // the first press does that; a race starts by itself
    void updateCounter();
    Vec2 placeOn(int stair) const; // of a climber who steps, falls or runs up there

    // --- run/gauge.cpp
    void setGauge(float value);
    void addGauge(float value) { setGauge(gauge + value); }
    void initGauge();       // hides the flash
    void _initGuageSpeed(); // the drain that the rules start with

    // --- run/revive.cpp
    void reviveCharacter(); // goes on where the climber fell

    // --- run/reset.cpp
    void onResetButtonTouch(bool isDungeonRetry, bool isResetBGM);
    void onHomeButtonTouch(bool isDungeonRetry);

    // --- run/elevator_offers.cpp: before its first step a run may be taken up some hundred stairs
    void onDashButtonTouch();         // a free ride, a video or coins
    void onDashHighButtonTouch();     // coins
    void onDashVeryhighButtonTouch(); // gems
    void onDashVeryhighVideoButtonTouch();

    // --- run/bonus.cpp: ten seconds of straight stairs full of coins
    void onBonusButtonTouch();   // costs the five letters
    void onBonusUpButtonTouch(); // its only button

    // --- run/pets.cpp
    void updateCharacterAniName(CHAR_ID charID, int skinIndex);
    void updatePetAniName(PET_ID petID);
    void updateSubPetAniName(PET_ID petID);
    void updateSubPetSaveData(PET_ID petID, bool isUpdateSaveData);
    void updateSubPetPosition();

    // --- run/services.cpp
    void hideUpTurnButton();
    void showUpTurnButton();
    void _hideTutorial();
    void playBuySound();
    void _updateHandSpeed(Label& handSpeedLabel); // every frame, for a readout of presses a second

    ModeHud* modeHud() const; // of the selected mode; the infinite mode has none

    Ref<Object> Player, stageObj;
    Ref<PlayerMove> playerMove;
    Ref<PetMove> petMove;
    Ref<SubPetMove> subPetMove;
    Ref<ElevatorRide> elevator;
    Ref<StageMgr> stageManager;
    Ref<ScrollingMap> scrollingMap;
    Ref<CameraMove> cameraMove;
    Ref<GameUIManager> gameUIManager;
    Vec2 StaircaseSize;

private:
    void _removeStage();
    void askAndPlay(bool fromResult);
    void createFigures();
    void placeFigures();
    Vec2 placeAtFoot(float right) const; // of what stands on the ground

    void pressButton(bool turn);
    void _scoreEffect();

    static bool runsGauge(); // rather than the mode, or nobody
    void _updateNormalMode();
    void fadeGaugeEffect();
    void _checkIncreaseSpeed();
    void _updateGuage();
    void _playGuageEffect();

    void _updatePetMove(bool isTurn);
    bool _updateCombinePet();

    const RunRules* builtBy = nullptr; // the rules of the staircase that stands
};
