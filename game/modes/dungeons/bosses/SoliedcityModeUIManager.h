#pragma once
#include "game/modes/dungeons/bosses/BossZombiePlayerMove.h"
#include "game/modes/dungeons/bosses/DungeonHud.h"

#include <array>

namespace dungeons {

// The chase after the zombie: his health, his lead, and what he spits at the screen once he was hit.
class SoliedcityModeUIManager : public DungeonHud
{
public:
    static constexpr int ZOMBIE_MAX_HP = 4;

    void layout(Layout& ui) override;
    void placeActors() override;
    void begun() override;
    void step(bool turn) override;
    void frame() override;

    void setDamage();
    int nowHp() const { return _nowHp; } // a hit counts once its bar has gone
    BossZombiePlayerMove& boss() const { return *zombie; }

private:
    bool isNearlyWon() const override;
    void _damageEffect();
    Routine blink();
    void loseBar();
    void _setCreateSpitCount();
    void _playSpitAnimation();
    void splash(Vec2 place);

    Ref<BossZombiePlayerMove> zombie;
    std::array<Ref<Sprite>, ZOMBIE_MAX_HP> gaugeBarList;
    Ref<Object> gaugeEffect, distanceIcon;
    Running blinking;
    int _nowHp = ZOMBIE_MAX_HP;
    int _createSpitCount = 0, _nowSpitCount = 0;
    int splashesLeft = 0; // of the attack that is under way
};

}
