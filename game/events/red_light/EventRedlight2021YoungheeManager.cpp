/*
 * Drives the owl as a chain of clips: a turn leads to staring, then turning back, then idling.
 * Clip events switch the danger flag and notify the race, while clip endings choose the next pose.
 */
#include "game/events/red_light/EventRedlight2021YoungheeManager.h"

#include "game/core/GameData.h"
#include "game/core/enum_names.h"

ENUM_NAMES(EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE);

namespace {
using Pose = EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE;
}

void EventRedlight2021YoungheeManager::initEventRedlightYounghee()
{
    anim = object().add<ClipPlayer>();
    anim->onEvent = {this, [this](int) { _animationEventTrigger(); }};
    runAnimation(Pose::idle);
    object()
        .addChild("cloud", {0, -1.86f})
        .add<ClipPlayer>()
        .play("redlight_owl_cloud"); // it follows the race
}

void EventRedlight2021YoungheeManager::runAnimation(Pose type)
{
    aniType = type;
    // Set before the clip plays, so that its event can tell turning towards the race from turning
    // away.
    if (type == Pose::on || type == Pose::on_hard) isTurning = true;
    anim->play("event_redlight_" + std::string(enumName(type)),
               {this, [this] { _completeYoungheeAnimation(); }});
}

void EventRedlight2021YoungheeManager::turnAround()
{
    runAnimation(hub().redlightModeInfo.round > 30 ? Pose::on_hard : Pose::on);
}

void EventRedlight2021YoungheeManager::_animationEventTrigger()
{
    if (hub().Failed) return;
    RedlightModeInfo& race = hub().redlightModeInfo;
    // Takes the flag and clears it in one step: true after a turn towards the race, false after a
    // turn away.
    race.isDanger = std::exchange(isTurning, false);
    if (race.isDanger) return looks.notify();
    race.isOnCritically = false;
    looksAway.notify();
}

void EventRedlight2021YoungheeManager::_completeYoungheeAnimation()
{
    if (aniType == Pose::off) return runAnimation(Pose::idle);
    // Other poses have no successor here, so failed stays.
    if (aniType != Pose::on && aniType != Pose::on_hard) return;
    const RedlightModeInfo& race = hub().redlightModeInfo;
    runAnimation(race.isOnCritically ? Pose::doubtful : Pose::danger);
    staring =
        after(world().random.range(race.minTime, race.maxTime), {this, [this] { runAnimation(Pose::off); }});
}

void EventRedlight2021YoungheeManager::showCaught()
{
    // Otherwise the pending timer would replace the failed pose with off.
    stop(staring);
    runAnimation(Pose::failed);
}
