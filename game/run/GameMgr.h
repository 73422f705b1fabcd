#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"
#include "game/run/rules.h"

#include <string_view>
#include <vector>

class CameraMove;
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
struct ClimbState
{
    bool bStart = false;           // the first step was made
    bool isActiveTutorial = true;  // the hints over the buttons are still there
    bool isActiveScoreNew = false; // the new-best marker has been shown

    float gauge = 0.5f;          // 0…1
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

    float fScrollSpeed = 0.15f; // of the backdrop, a step
    std::vector<PosInfo> positionList;
    int petRizudoCount = 0, subPetRizudoCount = 0; // steps that the pets have walked
    bool isCombinePet = false;                     // character and pet are one figure
};

// What the play screen lends to the run.
struct RunWidgets
{
    Ref<Sprite> GuageBar, GuageBarEffect, GuageLayerFull;
    Ref<Label> guiCount; // the big counter
    Ref<Object> TurnButton, UpButton;
    Ref<Object> Tutorial; // the hints at the start
    Ref<Object> scoreNew; // "new best"
    Ref<Object> gameItemBg, NormalModePanel;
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
    void updateGameManager();
    void changeMap(MAP_ID mapID);
    void onPlayButtonTouch() { _onReadyGamePlay(false); }
    void onPlayButtonResultPopup() { _onReadyGamePlay(true); }
    void onReadyGamePlay(bool isChangeGameUI);
    void onPauseButtonTouch();

    // --- run/step.cpp: the two buttons
    void onLeftButtonTouch();
    void onRightButtonTouch();
    void onLeftButtonRelease();
    void onRightButtonRelease();
    void step(bool turn);

    // --- run/gauge.cpp
    void setGauge(float value);
    void addGauge(float value) { setGauge(gauge + value); }
    void initGauge(); // hides the flash

    // --- run/reset.cpp
    void onResetButtonTouch(bool isDungeonRetry, bool isResetBGM);
    void onHomeButtonTouch(bool isDungeonRetry);

    // --- run/pets.cpp
    void updateCharacterAniName(CHAR_ID charID, int skinIndex);

    // --- run/services.cpp
    void playSound(std::string_view soundName); // below "Sound/", when sound is on
    void hideUpTurnButton();
    void showUpTurnButton();
    void _hideTutorial();

    ModeHud* modeHud() const; // of the selected mode; the infinite mode has none

    Ref<Object> Player, stageObj;
    Ref<PlayerMove> playerMove;
    Ref<StageMgr> stageManager;
    Ref<ScrollingMap> scrollingMap;
    Ref<CameraMove> cameraMove;
    Ref<GameUIManager> gameUIManager;
    Vec2 StaircaseSize;

private:
    void _removeStage();
    void _onReadyGamePlay(bool isResultPopup);
    void _readyGamePlay(bool isChangeGameUI);

    void checkKeys();
    void _updateTutorial();
    void _scoreEffect();

    void _updateNormalMode();
    void _checkIncreaseSpeed();
    void _updateGuage();
    void _playGuageEffect();
};
