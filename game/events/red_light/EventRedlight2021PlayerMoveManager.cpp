/*
 * Moves a rival by setting the interval between steps each frame before the base class walks him.
 * The race record supplies the goal and the danger flag, and he counts himself into the rank on
 * arrival.
 */
#include "game/events/red_light/EventRedlight2021PlayerMoveManager.h"

#include "game/core/GameData.h"
#include "game/events/red_light/rounds.h"

namespace red_light {

void EventRedlight2021PlayerMoveManager::initEventRedlight2021PopupMove(int level)
{
    const RedlightModeInfo& race = hub().redlightModeInfo;
    Random& random = world().random;
    const auto goal = static_cast<float>(race.conditionCount);
    upRizudoTime = rivalStepSeconds(race.round, level);
    // For a goal of 100 he tires between stairs 20 and 30, and again between 60 and 80.
    boosterRizudoList = {static_cast<int>(random.range(0.2f * goal, 0.3f * goal)),
                         static_cast<int>(random.range(0.6f * goal, 0.8f * goal))};
    // These multiply the time per step, so smaller is faster.
    boosterSpeedList = {random.range(0.75f, 0.85f), random.range(0.9f, 0.95f), random.range(1.0f, 1.05f)};
    // Equality counts each rival once, on the step that reaches the goal.
    stepped = {this, [this] {
                   if (stair() == hub().redlightModeInfo.conditionCount) ++hub().redlightModeInfo.rank;
               }};
}

void EventRedlight2021PlayerMoveManager::setDelay()
{
    delayTime = world().random.range(0.0f, longestStartDelay(hub().redlightModeInfo.round));
}

float EventRedlight2021PlayerMoveManager::updateTime() const
{
    const std::size_t phase = stair() >= boosterRizudoList[1] ? 2 : stair() >= boosterRizudoList[0] ? 1 : 0;
    return upRizudoTime * boosterSpeedList[phase];
}

void EventRedlight2021PlayerMoveManager::frame()
{
    const RedlightModeInfo& race = hub().redlightModeInfo;
    const bool stands = race.isDanger || stair() >= race.conditionCount;
    interval = stands || delayTime > 0 ? 0 : updateTime();
    // The delay runs down only while the light is green.
    if (!stands && delayTime > 0) delayTime -= world().time.delta;
    StairWalker::frame();
}

}
