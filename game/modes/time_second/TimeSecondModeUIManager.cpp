#include "game/modes/time_second/TimeSecondModeUIManager.h"

#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/clock_text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace time_second {

constexpr float wholeTime = 10;

void TimeSecondBestManager::created() { anim = object().add<ClipPlayer>(); }

void TimeSecondBestManager::playAnimation(TIME_SECOND_BEST_TYPE type)
{
    object().setActive(true);
    if (type == TIME_SECOND_BEST_TYPE::IDLE) return anim->play("mode_timesecond_idle");
    anim->play("mode_timesecond_best", {this, [this] { playAnimation(TIME_SECOND_BEST_TYPE::IDLE); }});
}

void TimeSecondModeUIManager::layout(Layout& ui)
{
    ui.label(timeSecondModeLabel, "", {-44, -61},
             {.size = 46, .outline = Type::ink, .outlineWidth = 5, .align = Align::Left});
    const Layout clock = ui.group("clock", {-104, -66});
    clock.sprite("time_second_clock", {});
    clock.sprite(spent, "time_second_spent", {}).fillFrom = Sprite::FillFrom::Clockwise;
    timeSecondModeNeedle = clock.sprite("time_second_needle", {}).object();
    timeSecondBestEffect = ui.group("bestEffect", {0, -204}).root().add<ClipPlayer>();
    timeSecondBestEffect->object().setActive(false);
}

void TimeSecondModeUIManager::staircaseBegins()
{
    bestMarker = addActor("timeSecondBest", 2).add<TimeSecondBestManager>();
    bestMarker->object().setActive(false);
}

void TimeSecondModeUIManager::blockAdded(int number)
{
    if (number == 0 || number != user().TimeSecondScore) return;
    bestMarker->object().position = staircase().positionOf(number) + Vec2{0, -0.3f};
    bestMarker->playAnimation(TIME_SECOND_BEST_TYPE::IDLE);
}

void TimeSecondModeUIManager::ready()
{
    hub().timeModeStartTime = wholeTime;
    updateTimeSecondMode();
}

void TimeSecondModeUIManager::runFrame(float seconds)
{
    float& left = hub().timeModeStartTime;
    left = std::max(0.0f, left - seconds);
    if (ticks(seconds) || left <= 0) updateTimeSecondMode();
    if (left <= 0) climber().playDropHpAction();
}

void TimeSecondModeUIManager::updateTimeSecondMode()
{
    const float part = hub().timeModeStartTime / wholeTime;
    timeSecondModeLabel->setText(clockText(hub().timeModeStartTime));
    timeSecondModeNeedle->rotation = -(360 - part * 360);
    spent->setFill(1 - part);
    runMgr().setGauge(part);
}

// On a new record the flag comes down where the run ends.
void TimeSecondModeUIManager::fallSeen()
{
    if (hub().StaircaseCount <= user().TimeSecondScore) return;
    bestMarker->playAnimation(TIME_SECOND_BEST_TYPE::BEST);
    staircase().dropOnto(bestMarker->object(), hub().StaircaseCount);
    runBestEffect();
}

void TimeSecondModeUIManager::runBestEffect()
{
    playSound("sound_timesecond_best");
    timeSecondBestEffect->object().setActive(true);
    timeSecondBestEffect->play("score_best",
                               {this, [this] { timeSecondBestEffect->object().setActive(false); }});
}

}
