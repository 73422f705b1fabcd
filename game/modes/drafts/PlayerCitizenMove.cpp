#include "game/modes/drafts/PlayerCitizenMove.h"

#include "engine/clip_player.h"
#include "engine/world.h"
#include "game/visuals/sounds.h"

namespace drafts {

void PlayerCitizenMove::setCharacterID(float updateTime, float decreaseUpdateTime, int rizudoCount)
{
    look = "modecitizen" + std::to_string(world().random.range(1, 5));
    dress(look);
    standOn(rizudoCount);
    interval = updateTime;
    stepped = {this, [this, decreaseUpdateTime] {
                   if (++_decreaseUpdateCount >= 70) interval += decreaseUpdateTime;
               }};
}

void PlayerCitizenMove::playDropAni()
{
    if (std::exchange(_isPlayDropAction, true)) return;
    interval = 0;
    dress(look + "_infected");
    standOn(stair());
    anim().play(look + "_transform", {this, [this] { anim().play(clips.idle); }});
    playSound("sound_citizen_infect");
}

void PlayerCitizenMove::updateRizudoCount(CONTINUE_TYPE conType, int count)
{
    continueType = conType;
    _updateRizudoCount = count;
}

void PlayerCitizenMove::_updateRizudoProcess(float messageUpdateTime)
{
    if (_receiveUpdateTime >= messageUpdateTime) {
        _receiveUpdateTime = 0;
        if (++_failedCount < 5)
            _updateRizudoCount += world().random.range(2, 5);
        else
            continueType = CONTINUE_TYPE::DROP_TURN;
    }
    _receiveUpdateTime += world().time.delta;
}

}
