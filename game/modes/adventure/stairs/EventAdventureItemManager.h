#pragma once
#include "engine/clip_player.h"

namespace adventure {

// A trap, or one strike of a skill, on its stair.
class EventAdventureItemManager : public ClipPlayer
{
public:
    enum class ANIMATION_TYPE { ready, on, attack, off, idle };
    static constexpr float warningSeconds = 1;

    void initTrap();
    void warn();   // for a second
    void onTrap(); // springs, strikes, and comes to rest again
    // Warns, strikes, and is gone.
    void readySkillAnim();

    ANIMATION_TYPE state() const { return _eventanimID; }
    bool isSprung() const;

    int staircount = 0;
    Callback<> strikes; // at each deadly moment

private:
    void playTrap(ANIMATION_TYPE state);
    void attackSkillAnim();
    void strikeUpTo(int lastEvent);

    ANIMATION_TYPE _eventanimID = ANIMATION_TYPE::idle;
};

}
