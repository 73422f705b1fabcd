#pragma once
#include "game/stage/PlayerMove.h"
#include "game/stage/StairWalker.h"

namespace drafts {

// Somebody in one of four looks who flees up the stairs until he is infected.
class PlayerCitizenMove : public StairWalker
{
public:
    // Seconds for a stair; what each stair adds to them from the 70th on; where he starts.
    void setCharacterID(float updateTime, float decreaseUpdateTime, int rizudoCount);
    void playDropAni(); // infects him, once
    bool isInfected() const { return _isPlayDropAction; }

    // For one who stands in for a remote climber: where that one is said to be. While no word comes he is
    // guessed to go on, and after five missed ones to have fallen.
    void updateRizudoCount(CONTINUE_TYPE conType, int count);
    void _updateRizudoProcess(float messageUpdateTime);
    CONTINUE_TYPE continueType = CONTINUE_TYPE::CONTINUE;
    int _updateRizudoCount = 0;

private:
    float _receiveUpdateTime = 0;
    int _failedCount = 0;
    std::string look;
    int _decreaseUpdateCount = 0;
    bool _isPlayDropAction = false;
};

}
