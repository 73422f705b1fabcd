#pragma once
#include "engine/object.h"
#include "game/core/records/modes.h"
#include "game/online/match/ladders.h"

namespace online {

enum class MONSTER_ANI_TYPE { idle, damage, off };

// The monster of the team fight: a prop behind the stairs.
class PveTeamMonsterManager : public Component
{
public:
    void runAppearAnimation() {}
    void runAnimation(PVE_MONSTER, MONSTER_ANI_TYPE, PVE_MONSTER_SOUND, SKILL_TYPE) {}
};

// The land behind it: a prop in the middle of the screen.
class PveTeamBgManager : public Component
{
public:
    void SetBackGround(PVE_TEAM_MAP) {}
};

}
