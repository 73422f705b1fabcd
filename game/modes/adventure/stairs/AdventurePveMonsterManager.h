#pragma once
#include "engine/clip_player.h"

#include <array>

namespace adventure {

// The opponent of a battle stage, who towers behind the stairs.
class AdventurePveMonsterManager : public Component
{
public:
    void created() override;
    void attack(); // gets ready, strikes, and waits again
    void damage(); // which doesn't interrupt an attack

private:
    void idle();
    void hitItem();

    std::string name;
    Ref<ClipPlayer> animMonster;
    std::array<Ref<ClipPlayer>, 3> animDamage;
    std::size_t num = 0; // the next of them
    bool isAttackCheck = false;
};

}
