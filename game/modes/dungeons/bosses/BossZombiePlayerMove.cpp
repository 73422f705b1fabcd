/*
 * Drives a zombie whose pace is the step interval: short while he dashes under his shield, longer
 * when he runs freely. startBoss() sets the stair where a dash ends, and afterStep() drops the
 * shield there and picks the next interval. hitBoss() raises the shield again, moves him one state
 * on and starts a new dash when the damage clip ends, or lets him fall if he was already EMPTY.
 */
#include "game/modes/dungeons/bosses/BossZombiePlayerMove.h"

#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/sounds.h"

namespace dungeons {
namespace {

struct ZombieBossInfo
{
    float updateTime;   // seconds for a stair
    float decreaseTime; // more, every so many stairs
};
constexpr ZombieBossInfo _bossLevelList[] = {
    {0.3f, 0.01f}, {0.24f, 0.005f}, {0.17f, 0.003f}, {0.12f, 0.002f}, {0.095f, 0.001f}};
constexpr int stairsUntilSlower = 70, stairsOfEscape = 30;
constexpr float dashInterval = 0.02f;

// Indexed by ZOMBIE_STATE; LOW and EMPTY look the same.
constexpr const char* zombieLooks[] = {"modezombie_high", "modezombie_middle", "modezombie_low",
                                       "modezombie_low"};

}

void BossZombiePlayerMove::initBoss(int level, int rizudoCount)
{
    _updateTime = _bossLevelList[level].updateTime;
    _decreaseUpdateTime = _bossLevelList[level].decreaseTime;
    stepSound = "sound_dungeon_boss_step";
    stepped = {this, [this] { afterStep(); }};
    wear();
    standOn(rizudoCount);

    constexpr Vec2 chest{0, 1.7f};
    const Layout ui(*this);
    shield = clipSprite(ui, "modezombie_shield", chest).object();
    shield->setActive(false);
    _damageEffect = ui.group("damageEffect", chest).root().add<ClipPlayer>();
    _damageEffect->object().setActive(false);
}

void BossZombiePlayerMove::wear() { dress(zombieLooks[static_cast<int>(_zombieState)]); }

void BossZombiePlayerMove::startBoss(int dashStairs)
{
    _dashRizudoCount = stair() + dashStairs;
    interval = dashInterval;
    if (!hub().Failed) playSound("sound_dungeon_zombie_run");
}

// He only steps under his shield when he dashes.
void BossZombiePlayerMove::afterStep()
{
    if (_isShield) {
        // A dash of 30 begun on stair 10 keeps the shield until he reaches stair 40.
        _isShield = stair() < _dashRizudoCount;
    } else {
        if (lead() >= BOSS_MAX_COUNT) hub().GameManager->playerMove->playDropHpAction();
        // Only steps without the shield count. The amount is added to the interval, so he gets
        // slower: at level 0 from 0.3 to 0.31 seconds after 70 stairs.
        if (++_decreaseUpdateCount % stairsUntilSlower == 0) _updateTime += _decreaseUpdateTime;
    }
    interval = _isShield ? dashInterval : _updateTime;
    shield->setActive(_isShield && anim().sprite().enabled());
}

void BossZombiePlayerMove::hitBoss()
{
    interval = 0;
    _isShield = true;
    _damageEffect->object().setActive(true);
    _damageEffect->play("modezombie_hit", {this, [this] { _damageEffect->object().setActive(false); }});
    playSound("sound_dungeon_zombie_hit");
    if (_zombieState == ZOMBIE_STATE::EMPTY) {
        object().setOrder(11); // he falls in front of the climber
        return fallAway(defeatSeconds, {}, "modezombie_drop");
    }
    // When the climber has fallen meanwhile, the dash waits for his second chance.
    const int state = static_cast<int>(_zombieState);
    // The clip belongs to the look before the hit, so its name is built before the state moves on.
    // EMPTY has returned above, which keeps the state inside the table.
    anim().play(std::string(zombieLooks[state]) + "_damage", {this, [this] { startBoss(stairsOfEscape); }});
    _zombieState = static_cast<ZOMBIE_STATE>(state + 1);
    wear();
}

}
