#include "game/modes/adventure/stairs/followers.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/geometry.h"
#include "game/modes/adventure/stairs/hazards.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"

namespace adventure {

Vec2 topOfStair(int number)
{
    return hub().GameManager->stageManager->positionOf(number) + Vec2{0, stair::height / 2};
}

void AdventurePetMove::initPet(PET_TYPE petType, int number)
{
    _number = number;
    clip = clipOnMap("", enumName(petType));
    play(clip + "_idle");
    object().setActive(false); // until there is a step for it
}

void AdventurePetMove::follow()
{
    const std::vector<PosInfo>& trail = hub().GameManager->positionList;
    const auto entry = std::ssize(trail) - 3 - _number;
    if (entry < 0) return;
    const PosInfo& step = trail[static_cast<std::size_t>(entry)];
    const bool isReverse = _number % 2 == 1;
    object().setActive(true);
    play(clip + (isReverse == step.walking ? "_left" : "_right"));
    object().position = step.position + Vec2{0, stair::height};
    if (step.isTurn) object().scale.x = -object().scale.x;
}

void AdventureEnemyMove::SetEnemyID(float upSpeed, int staircase, int maxStaircase)
{
    _maxSpeed = upSpeed;
    _staircase = staircase;
    _maxStaircase = staircase + maxStaircase;
    const BlockInfo& block = hub().GameManager->stageManager->block(staircase);
    object().position = topOfStair(staircase);
    object().scale.x = block.isLeft != block.turn ? 1.0f : -1.0f;
    play("adventure_darkforest_chicken_idle");
}

void AdventureEnemyMove::lateFrame()
{
    constexpr int longestLead = 9;
    if (!isFallowEnemy || hub().Failed || !hub().GamePlay) return;
    if (nowTime >= _maxSpeed || hub().StaircaseCount - _staircase > longestLead) {
        nowTime = 0;
        upEnemy();
        if (_staircase > _maxStaircase) object().destroy();
        if (_staircase > hub().StaircaseCount) passed.notify();
    }
    nowTime += world().time.delta;
}

void AdventureEnemyMove::upEnemy()
{
    StageMgr& stairs = *hub().GameManager->stageManager;
    const bool goesLeft = stairs.block(_staircase).isLeft != stairs.block(_staircase).turn;
    if (stairs.isBuilt(++_staircase)) object().position = topOfStair(_staircase);
    object().scale.x = goesLeft ? 1.0f : -1.0f;
    play(isWalking ? "adventure_darkforest_chicken_left" : "adventure_darkforest_chicken_right");
    isWalking = !isWalking;
}

}
