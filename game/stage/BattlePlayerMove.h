#pragma once
#include "game/stage/StairWalker.h"

// A rival who races the climber to the last block. He hurries when he is left behind and dawdles when he
// leads; if he gets there first, the run is lost.
//
//     rival = addActor("rival").add<BattlePlayerMove>();
//     rival->setCharacterID(CHAR_ID::CHAR_BOXER, 0, {.middle = 0.2f, .high = 0.15f, .low = 0.25f});
class BattlePlayerMove : public StairWalker
{
public:
    // Seconds for each stair.
    struct Pace
    {
        float middle = 0;
        float high = 0, low = 0; // from ten stairs behind or ahead on, until the two are level again
        float upSpeed = 0;       // added to all three every fifty stairs
    };

    void setCharacterID(CHAR_ID charID, int skinIndex, const Pace& given); // he waits at the foot
    void setSkillSpeed(float seconds) { _skillSpeed = seconds; }
    void startSkill(int steps); // he dashes so many stairs at that speed

private:
    void completeStep();
    void _checkTimeAttackFinish();
    void _checkPlayerDistance();
    void prepareStep();

    Pace pace;
    Clips walk, dash;
    float _updateTime = 0, _addSpeed = 0, _skillSpeed = 0;
    int _skillcount = 0;
    bool _updateLock = false;
};
