/*
 * Starts, resets and fills the state of single runs, taking game time and chance from the current
 * World.
 */
#include "game/core/records/run.h"
#include "engine/world.h"

void BuffInfo::setBuff(float duration, int multiple)
{
    isOn = true;
    startTime = static_cast<float>(World::current().time.now);
    maxTime = duration;
    multipleCount = multiple;
}

// The chosen dungeon and its level stay, so a run can be repeated.
void DungeonInfo::initInfo()
{
    rewardList.clear();
    isSuccess = false;
}

// Round, pattern and looking times are kept.
void RedlightModeInfo::initRedlightModeInfo()
{
    isDanger = false;
    rank = 0;
    isOnCritically = false;
}

void RedlightModeInfo::setPatternIndex(int goal, int staircaseCount)
{
    Random& random = World::current().random;
    // With a goal of 100 the chance of an unusual pattern is 20 percent up to stair 79 and 40 from
    // stair 80.
    const int nearGoal = static_cast<int>(static_cast<float>(goal) * 0.8f);
    const int percent = staircaseCount < nearGoal ? 20 : 40;
    const int patterns = round < 5 ? 4 : 6;
    // The upper end is excluded, hence the + 1: patterns 1 to 4 before round 5, then 1 to 6; 0 is
    // the usual one.
    patternIndex = random.range(0, 100) < percent ? random.range(1, patterns + 1) : 0;
}

void WorldStageInfo::setStageInfo(WORLD_COUNTRY_ID country, WORLD_STAGE_TYPE type, WORLD_LEVEL_ID level,
                                  int stage, int condition, float speed, int boss)
{
    countryID = country;
    stageType = type;
    levelID = level;
    stageIndex = stage;
    conditionCount = condition;
    startSpeed = speed;
    bossLevel = boss;
}

void WorldStageInfo::setNextSkillRizudo(int nowRizudo, int min, int max)
{
    nextSkillRizudo = nowRizudo + World::current().random.range(min, max);
}
