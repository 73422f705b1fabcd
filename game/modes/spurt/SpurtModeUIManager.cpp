/*
 * Counts down the time of a spurt run and shows how it ends. The seconds left are kept in the
 * hub's timeModeStartTime: ready fills it from the level's limit, runFrame lowers it, and
 * updateSpurtModeUI prints it. At zero the climber is made to drop, while goalReached and fallen
 * play the closing sounds and the coach's clips. layout has to run before these, since it makes
 * the clock and labels they use.
 */
#include "game/modes/spurt/SpurtModeUIManager.h"

#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/TimeFinishManager.h"
#include "game/visuals/sounds.h"

namespace spurt {

void SpurtModeUIManager::layout(Layout& ui)
{
    const Layout watch = ui.group("watch", {0, -150});
    clock = watch.group("clock").root().add<ClipPlayer>();
    watch.label(spurtModeLabel, "", {0, 1}, {.size = 50, .color = Type::ink});
    watch.sprite(Kit::titleBandYellow, {0, -104}, {288, 72});
    watch.label(text("스테이지", "STAGE"), {-30, -97}, within(Type::onPicture, {110, 40}));
    watch.label(spurtLevelLabel, "", {60, -97}, within(Type::number, {64, 44}));
}

// The coach has a box of his own beyond the finish, and looks down the stairs.
void SpurtModeUIManager::blockAdded(int number)
{
    if (number != staircase().lastBlock()) return;
    const BlockInfo& last = staircase().block(number);
    Object& place = addActor("spurtCoach", 7);
    // The box stands 1.3 outward on the side the last block lies to: with a left block at x = 2 it
    // is at 0.7. The negative scale mirrors the box, and the coach is added as its child to turn
    // with it.
    place.position = last.position + Vec2{last.isLeft ? -1.3f : 1.3f, 0.3f};
    place.scale.x = last.isLeft ? -1.0f : 1.0f;
    place.add<Sprite>().setSprite("spurt_coach_box");
    spurtCoachObject = place.addChild("coach").add<ClipPlayer>();
    spurtCoachObject->play("spurt_coach_idle");
}

void SpurtModeUIManager::ready()
{
    // The level played is one past the stored score, so a score of 4 plays level 5. The time must
    // be set before the label is first written.
    hub().timeModeStartTime = GameLevelData::getSpurtLevel(user().SpurtScore + 1).maxTime;
    initSpurtModeUI();
    updateSpurtModeUI();
}

void SpurtModeUIManager::initSpurtModeUI()
{
    // Stopped first, so that a clip still playing does not replace the plain watch face.
    clock->stop();
    clock->sprite().setSprite("ui_spurt_watch_bg");
    spurtLevelLabel->setText(user().SpurtScore + 1);
}

void SpurtModeUIManager::updateSpurtModeUI() { spurtModeLabel->setText(clockText(hub().timeModeStartTime)); }

void SpurtModeUIManager::runFrame(float seconds)
{
    float& left = hub().timeModeStartTime;
    // Held at zero so that the label never shows a negative time: 0.01 left and a frame of 0.016
    // give 0, and the drop follows in that same frame.
    left = std::max(0.0f, left - seconds);
    if (ticks(seconds)) updateSpurtModeUI();
    if (left <= 0) climber().playDropHpAction();
}

void SpurtModeUIManager::goalReached()
{
    runClearAnimation();
    // The label is otherwise rewritten just on ticks, so it is brought up to the exact time here.
    updateSpurtModeUI();
    spurtCoachObject->play("spurt_coach_clear");
}

void SpurtModeUIManager::fallen()
{
    runClockFailedAnimation();
    updateSpurtModeUI();
    // A fall can come before the last block is built, and then there is no coach yet to react; the
    // finish is left alone as well.
    if (!spurtCoachObject) return;
    spurtCoachObject->play("spurt_coach_failed");
    staircase().finish()->play("spurt_finish_failed");
}

void SpurtModeUIManager::runClockFailedAnimation()
{
    clock->play("ui_spurt_watch_fail");
    playSound("sound_spurt_failed");
}

void SpurtModeUIManager::runClearAnimation() { playSound("sound_spurt_clear"); }

}
