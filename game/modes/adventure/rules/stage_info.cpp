/*
 * Keeps the running account of an adventure and the set-up of its next stage. addAdventureItem
 * adds to what is there, so gains pile up until resetStageItem; setAdventureMode overwrites, so
 * nothing of the last choice lingers.
 */
#include "engine/world.h"
#include "game/core/records/run.h"

// What stands on the stairs belongs to the stage's interface, and goes with it.

namespace {
constexpr int revivesOfAStage = 2, damageOfAHit = 10;
}

void AdventureStageInfo::addAdventureItem(int EXP, int Coin, int Gem, int Crystal, int CustomPoint,
                                          int Diamond, int PassiveRizudo, float PassiveSpeed, float Heart,
                                          adventure::PET_TYPE addPet, int addDamage)
{
    adventureEXP += EXP;
    adventureCoin += Coin;
    adventureGem += Gem;
    adventureCrystal += Crystal;
    adventureCustomPoint += CustomPoint;
    adventureDiamond += Diamond;
    adventurePassiveRizudo += PassiveRizudo;
    adventurePassiveSpeed += PassiveSpeed;
    adventureHeart += Heart;
    pveDamage += addDamage;
    if (addPet != adventure::PET_TYPE::empty) petList.push_back(addPet);
    // Set, not added: each call puts the revives back to 2, even one that brings nothing else.
    reviveCount = revivesOfAStage;
}

void AdventureStageInfo::setAdventureMode(adventure::BG_EFFECT EffectID, adventure::MONSTER_TYPE MonsterID,
                                          adventure::TRAP_TYPE TrapID, adventure::SKILL_TYPE SkillID,
                                          adventure::ADVENTURE_BG BackGroundID)
{
    adventureEffectID = EffectID;
    adventureMonsterID = MonsterID;
    adventureTrapID = TrapID;
    adventureSkillID = SkillID;
    adventureBgID = BackGroundID;
    isTrapTime = false;
    // Counts from the last stage would otherwise run on into the new one.
    adventureSkillCount = adventureTrapNextStair = enemyNextStair = 0;
}

// The count of beaten monsters goes too, or they would count as those of the next adventure.
void AdventureStageInfo::resetStageItem()
{
    *this = {.pveDamage = damageOfAHit, .reviveCount = revivesOfAStage};
}

void AdventureStageInfo::updateSkillCount(int nowCount, int minCount, int maxCount)
{
    // The bounds are on the scale of nowCount: with 10, 3 and 5 they are 13 and 16.
    adventureSkillCount = World::current().random.range(nowCount + minCount, nowCount + maxCount + 1);
}
