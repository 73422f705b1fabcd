#pragma once
#include "game/stage/StairWalker.h"

namespace team_mode {

// The climber stays for the next member; this figure of the one who leaves falls in his place. None of its
// falls touches the run, which goes on. Its clips can be replaced one by one, as those of every walker.
class PlayerMoveDrop : public StairWalker
{
public:
    void setAniName(CHAR_ID charID, int skinIndex); // he takes the climber's place and side

    void CharacterTurn(); // after a wrong turn
    void CharacterUp();   // after a wrong climb
    void playDropHpAction();

    // What else he has of the climber.
    void runStandardAnimation() { stand(false); }
    void runLockAnimation() { stand(true); }                // grey
    void CharacterMove();                                   // the picture of a step, where he is
    void runCharacterEffect(ClipPlayer& effect, bool turn); // the character's own, and his trail
    void GetGuage(float guage);
    void checkWave(float wavePosY); // one that reaches him does end the run
    Routine IE_PlayerTimeFinish();  // he stays a moment, and is gone

    std::string dropHpClip, moveEffectName, turnEffectName, speedEffectName;
    std::string transformAnimationName; // takes the place of the next step's picture, once

private:
    void stand(bool isLock);
    void _completeDropAction() { object().setActive(false); }
    void fall(const std::string& clip, float seconds);

    bool isLeftNext = false;
};

}
