#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/parts.h"

#include <array>
#include <string>

class ClipPlayer;

// How the run stopped; online opponents are told.
enum class CONTINUE_TYPE { CONTINUE, DROP_TURN, DROP_HP };

// The climber: judges every press, moves, turns, and falls.
class PlayerMove : public Component
{
public:
    void created() override;
    void destroyed() override;

    // --- stage/climber.cpp: steps
    void initCharacter(); // ready for a new run
    void initReviveData();
    // `place` is where the next block is stepped on; `isTurn` tells whether the staircase turns here.
    void CharacterTurn(Vec2 place, bool isTurn);
    void CharacterUp(Vec2 place, bool isTurn);
    void setActiveEffect(bool isActive) { _isActiveEffect = isActive; }

    // --- stage/falls.cpp
    void GetGuage(float guage);
    void playDropHpAction();  // falls as when the gauge is empty, unless the ModeHud knows better
    void fallFrom(int stair); // the same without asking
    // Lightning, a trap: a figure that plays this clip falls in the climber's place, and the run ends with
    // it.
    void strikeDown(std::string_view clip, float seconds);
    void reachGoal();
    // The run stops without a fall, since a rival has won or a thief is caught, and ends so much later.
    void endRunAfter(float seconds);
    void _stopDropAnimation(); // the fall stands still
    void resumeDropAnimation();
    void _startMissPlay(); // presses count for nothing and nobody sinks, until it is stopped
    void _stopMissPlay();

    void revive(Vec2 place); // stands again, whatever became of the fall

    // --- stage/climber_looks.cpp
    void setAniName(CHAR_ID charID, int skinIndex);
    void setEffectNames(std::string_view move, std::string_view turn, std::string_view speed);
    void dressCustomCharacter(const CharacterOutfit& outfit);
    void transform(const std::string& name, bool isOn, bool ownStepEffects); // another shape, and back
    void setIdleAniName(std::string aniName) { _idleAniName = std::move(aniName); }
    void setLeftAniName(std::string aniName) { _leftAniName = std::move(aniName); }
    void setRightAniName(std::string aniName) { _rightAniName = std::move(aniName); }
    void setDropAniName(std::string aniName) { _dropAniName = std::move(aniName); }
    void setDropHpAniName(std::string aniName) { _dropHpAniName = std::move(aniName); }
    const std::string& getAttackAniName() const { return _attackAniName; }
    void runStandardAnimation();
    void runLeftAnimation();
    void runLockAnimation();  // grey
    void runReadyAnimation(); // before a dash
    // Climbs as one figure with a pet, whose clips have a name of their own: "santa_left2", "animal2_left".
    void setPairName(const std::string& name, std::string_view suffix);

    bool getIsTurnFailed() const { return _isTurnFailed; }
    bool getIsUpFailed() const { return _isUpFailed; }
    bool getIsTurnCharacter() const { return _isTurnCharacter; }
    CONTINUE_TYPE continueType() const { return _continueType; }
    const std::string& charName() const { return _charName; }

    bool bFullGuage = false;            // the last step came with the full effect
    bool bDrop = false;                 // sinking
    bool walking = false;               // which leg comes next
    std::string transformAnimationName; // takes the place of the next step's picture, once

private:
    struct StepEffects
    {
        std::array<Ref<ClipPlayer>, 3> players; // in turn, so that one may still fade
        std::size_t next = 0;
        std::string full;
    };

    void playStepEffect(StepEffects& effects, std::string_view plain, Vec2 offset, bool mirrored);
    bool isFullStep();
    void CharacterMove();
    void _addPetExp();
    void missed(bool turn);
    void stopRun();
    void fall(const std::string& clip, float length, int stair);
    Routine IE_PlayerAni(float length);
    Routine shakeView();
    void AniEventTrigger(int number);
    void _completeDropAction();

    Ref<ClipPlayer> anim, speedEffect;
    Running falling;
    StepEffects moveEffects, turnEffects;
    std::string _charName, _idleAniName, _leftAniName, _rightAniName, _dropAniName, _dropHpAniName;
    std::string _attackAniName, _dashLeftAniName, _dashRightAniName;
    std::string speedEffectName;
    float fGuage = 0;
    bool _isActiveEffect = true, _isStopDropAnimation = false;
    bool _isTurnCharacter = false, _isTurnFailed = false, _isUpFailed = false;
    CONTINUE_TYPE _continueType = CONTINUE_TYPE::CONTINUE;
};
