#pragma once
#include "game/stage/StairWalker.h"

namespace dungeons {

// The zombie runs by a clock of his own. Each catch is a hit, from which he dashes away under a shield.
class BossZombiePlayerMove : public StairWalker
{
public:
    enum class ZOMBIE_STATE { HIGH, MIDDLE, LOW, EMPTY };
    static constexpr int BOSS_MAX_COUNT = 50; // so far ahead he has got away
    static constexpr float defeatSeconds = 1;

    void initBoss(int level, int rizudoCount);
    void startBoss(int dashStairs);
    void hitBoss(); // in the state EMPTY he falls

    bool isShield() const { return _isShield; }
    ZOMBIE_STATE zombieState() const { return _zombieState; }

private:
    void wear();
    void afterStep();

    Ref<ClipPlayer> _damageEffect;
    Ref<Object> shield;
    ZOMBIE_STATE _zombieState = ZOMBIE_STATE::HIGH;
    float _updateTime = 0, _decreaseUpdateTime = 0;
    int _decreaseUpdateCount = 0, _dashRizudoCount = 0;
    bool _isShield = true;
};

}
