#include "game/events/red_light/EventRedlight2021YoungheeManager.h"

#include "game/core/GameData.h"

void EventRedlight2021YoungheeManager::initEventRedlightYounghee()
{
    anim = object().add<ClipPlayer>();
    anim->onEvent = {this, [this](int) { _animationEventTrigger(); }};
    anim->play("event_redlight_idle");
    object()
        .addChild("cloud", {0, -1.86f})
        .add<ClipPlayer>()
        .play("redlight_owl_cloud"); // it follows the race
}

void EventRedlight2021YoungheeManager::turnAround()
{
    isTurning = true;
    anim->play(hub().redlightModeInfo.round > 30 ? "event_redlight_on_hard" : "event_redlight_on",
               {this, [this] { stare(); }});
}

void EventRedlight2021YoungheeManager::_animationEventTrigger()
{
    if (hub().Failed) return;
    RedlightModeInfo& race = hub().redlightModeInfo;
    race.isDanger = std::exchange(isTurning, false);
    if (race.isDanger) return looks.notify();
    race.isOnCritically = false;
    looksAway.notify();
}

void EventRedlight2021YoungheeManager::stare()
{
    const RedlightModeInfo& race = hub().redlightModeInfo;
    anim->play(race.isOnCritically ? "event_redlight_doubtful" : "event_redlight_danger");
    staring = after(world().random.range(race.minTime, race.maxTime), {this, [this] { _runOffAnimation(); }});
}

void EventRedlight2021YoungheeManager::_runOffAnimation()
{
    anim->play("event_redlight_off", {this, [this] { anim->play("event_redlight_idle"); }});
}

void EventRedlight2021YoungheeManager::showCaught()
{
    stop(staring);
    anim->play("event_redlight_failed");
}
