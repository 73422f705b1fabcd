#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/modes/adventure/stairs/EventAdventureGameUIManager.h"
#include "game/modes/adventure/stairs/hazards.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

constexpr int armedBelow = 5, keptBelow = 10; // stairs under the climber

int drawBetween(Between<int> range) { return World::current().random.range(range.low, range.high + 1); }
bool hasTraps() { return hub().adventureStageInfo.adventureTrapID != TRAP_TYPE::empty; }

bool isArmed(const EventAdventureItemManager& trap)
{
    return trap.staircount >= hub().StaircaseCount - armedBelow;
}

const EventAdventureItemManager* dangerOn(const EventAdventureGameUIManager::Dangers& kind, int stair)
{
    for (const auto& danger : kind)
        if (danger && danger->staircount == stair) return danger.get();
    return nullptr;
}

}

void EventAdventureGameUIManager::staircaseBegins()
{
    traps.clear();
    skills.clear();
    enemies.clear();
    hub().adventureStageInfo.adventureTrapNextStair = hub().adventureStageInfo.enemyNextStair = 0;
    if (hasTraps()) _setAdventureTrapRizudo();
}

void EventAdventureGameUIManager::_setAdventureTrapRizudo()
{
    hub().adventureStageInfo.adventureTrapNextStair += drawBetween(trapGap());
}

void EventAdventureGameUIManager::blockAdded(int)
{
    if (hasTraps()) _addAdventureTrap();
}

void EventAdventureGameUIManager::_addAdventureTrap()
{
    const int stair = hub().adventureStageInfo.adventureTrapNextStair;
    if (!staircase().isBuilt(stair) || stair == staircase().lastBlock()) return;
    EventAdventureItemManager& trap = addDanger(traps, stair, 8);
    trap.object().scale.x = staircase().block(stair).isLeft ? 1.0f : -1.0f;
    trap.initTrap();
    _setAdventureTrapRizudo();
}

EventAdventureItemManager& EventAdventureGameUIManager::addDanger(Dangers& kind, int stair, int order)
{
    auto& danger = addActor(&kind == &traps ? "trap" : "skill", order).add<EventAdventureItemManager>();
    danger.staircount = stair;
    danger.object().position = topOfStair(stair);
    danger.strikes = {this, [this, &kind] { checkAttack(kind); }};
    kind.emplace_back(danger);
    return danger;
}

// The traps' clock stands from the warning until all that have sprung are at rest again, or gone.
void EventAdventureGameUIManager::runFrame(float seconds)
{
    if (!hasTraps()) return;
    bool& isTrapTime = hub().adventureStageInfo.isTrapTime;
    if (isTrapTime) {
        isTrapTime = isRunning(warning) ||
                     std::ranges::any_of(traps, [](const auto& trap) { return trap->isSprung(); });
        return;
    }
    timeCount += seconds;
    if (timeCount < maxTimeCount) return;
    isTrapTime = true;
    timeCount = 0;
    warnOfTraps();
}

void EventAdventureGameUIManager::warnOfTraps()
{
    for (const auto& trap : traps)
        if (isArmed(*trap)) trap->warn();
    warning = after(EventAdventureItemManager::warningSeconds, {this, [this] { trapOn(); }});
}

void EventAdventureGameUIManager::trapOn()
{
    playSound("adventure/sound_adventure_trap_" +
              std::string(enumName(hub().adventureStageInfo.adventureTrapID)));
    for (const auto& trap : traps)
        if (isArmed(*trap)) trap->onTrap();
}

void EventAdventureGameUIManager::stepAmongDangers()
{
    const int here = hub().StaircaseCount;
    std::erase_if(traps, [here](const auto& trap) {
        if (trap->staircount >= here - keptBelow) return false;
        trap->object().destroy();
        return true;
    });
    std::erase_if(skills, [](const auto& skill) { return !skill; });
    for (const auto& enemy : enemies)
        if (enemy && enemy->stair() < here - 4) enemy->isFallow();
    if (here != hub().adventureStageInfo.adventureSkillCount) return;
    drawSkillStair();
    adventureSkill();
}

void EventAdventureGameUIManager::drawSkillStair()
{
    AdventureStageInfo& stage = hub().adventureStageInfo;
    stage.updateSkillCount(stage.adventureSkillCount, volley().interval.low, volley().interval.high);
}

void EventAdventureGameUIManager::adventureSkill()
{
    int stair = hub().StaircaseCount;
    for (int left = volley().count; left > 0; --left) {
        stair += drawBetween(volley().gap);
        if (staircase().isBuilt(stair)) addDanger(skills, stair, 11).readySkillAnim();
    }
    if (pveMonster) pveMonster->attack();
}

void EventAdventureGameUIManager::_addAdventureEnemy()
{
    int& stair = hub().adventureStageInfo.enemyNextStair;
    if (stair >= hub().adventureInfo.stageCondiction || !staircase().isBuilt(stair)) return;
    AdventureEnemyMove& enemy = addActor("enemy", 8).add<AdventureEnemyMove>();
    enemy.SetEnemyID(0.5f, stair, 20);
    enemy.passed = {this, [this, &enemy] {
                        catchClimber();
                        enemy.after(1, {&enemy, [&enemy] { enemy.object().destroy(); }});
                    }};
    enemies.emplace_back(enemy);
    stair += drawBetween({4, 6});
}

// Whichever of them strikes, all of its kind do; a mere warning doesn't.
void EventAdventureGameUIManager::checkAttack(const Dangers& kind)
{
    const auto* danger = dangerOn(kind, hub().StaircaseCount);
    if (danger && danger->state() != EventAdventureItemManager::ANIMATION_TYPE::ready) catchClimber();
}

// Somebody who was just revived is safe until he steps.
void EventAdventureGameUIManager::catchClimber()
{
    if (hub().Failed || !runMgr().bStart) return;
    playSound("adventure/sound_adventure_caught");
    climber().strikeDown("adventure_darkforest_drop", 1);
}

bool EventAdventureGameUIManager::shouldWait() const
{
    const int here = hub().StaircaseCount;
    if (dangerOn(traps, here) || dangerOn(skills, here)) return false;
    // Dangers that follow one another leave nowhere to stop.
    for (int stair = here + 1;; ++stair) {
        const auto *trap = dangerOn(traps, stair), *skill = dangerOn(skills, stair);
        if (!trap && !skill) return false;
        if ((trap && trap->isSprung()) || (skill && (skill->isSprung() || stair > here + 1))) return true;
    }
}

}
