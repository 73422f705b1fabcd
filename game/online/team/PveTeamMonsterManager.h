#pragma once
#include "engine/clip_player.h"
#include "game/core/records/modes.h"
#include "game/online/match/ladders.h"

#include <array>

namespace online {

enum class MONSTER_ANI_TYPE { idle, damage, off };

// The monster of the team fight: a prop behind the stairs. It is not seen before its first appearance.
class PveTeamMonsterManager : public Component
{
public:
    void created() override;
    void runAppearAnimation();
    // A hit also shows the skill's effect and plays both sounds; after it the monster waits again.
    void runAnimation(PVE_MONSTER monster, MONSTER_ANI_TYPE type, PVE_MONSTER_SOUND sound, SKILL_TYPE skill);

private:
    Routine grow();

    Ref<ClipPlayer> animMonster, anim_appear;
    std::array<Ref<ClipPlayer>, 4> animDamage;
    std::size_t num = 0; // the next of them
    Running growing;
};

// The land behind it: a prop in the middle of the screen.
class PveTeamBgManager : public Component
{
public:
    void SetBackGround(PVE_TEAM_MAP mapID);
};

}
