/*
 * Ends a run, from a wrong press, an empty gauge, a blow or the goal up to the revive popup or the
 * mode's own ending. missed and fallFrom go through fall, which plays a clip and starts a timed
 * routine; strikeDown gives the fall to a second figure, and endRunAfter only waits. All of them
 * lead to _completeDropAction. Once hub().Failed is set, fallFrom, strikeDown and endRunAfter do
 * nothing. The wait begun by fall or endRunAfter is kept in falling, so that revive can stop it.
 */
#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/platform/vibration.h"
#include "game/results/random_mission/random_mission.h"
#include "game/run/GameMgr.h"
#include "game/screens/share/RecordShare.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/StairWalker.h"
#include "game/stage/TimeFinishManager.h"
#include "game/stage/flights.h"
#include "game/visuals/ScrollingMap.h"
#include "game/visuals/sounds.h"

// A wrong press. The stair that was counted for it is given back.
void PlayerMove::missed(bool turn)
{
    GameMgr& run = *hub().GameManager;
    --hub().StaircaseCount;
    ++hub().timeModeCount;
    // A mode that handles the miss itself answers true and the run goes on, but both counts above
    // stay changed.
    if (ModeHud* hud = run.modeHud(); hud && hud->missed(turn)) return;
    if (hub().Vibration) vibrate();
    (turn ? _isTurnFailed : _isUpFailed) = true;
    _continueType = CONTINUE_TYPE::DROP_TURN;
    // Flipped before the leap is worked out, since the sign of scale.x decides its side: 1 leaps
    // to the left, -1 to the right.
    if (turn) object().scale.x = -object().scale.x;
    if (run.scrollingMap) run.scrollingMap->speed = 0;
    fall(_dropAniName, 1.8f, hub().StaircaseCount);
    // He leaps to where he believed the next stair to be.
    const Vec2 leap{object().scale.x * -0.9f * run.StaircaseSize.x, run.StaircaseSize.y * 0.8f};
    // Must come after fall, which puts the climber back on his stair; the leap starts from there.
    world().tweens().move(object(), object().position + leap, 0.15f);
    Component::run(&PlayerMove::shakeView);
}

void PlayerMove::GetGuage(float guage)
{
    fGuage = guage;
    if (guage <= 0) playDropHpAction();
}

// The gauge ran out.
void PlayerMove::playDropHpAction()
{
    // The gauge can report zero again while he falls; the mode must not be asked a second time.
    if (hub().Failed) return;
    if (ModeHud* hud = hub().GameManager->modeHud(); hud && hud->exhausted()) return;
    fallFrom(hub().StaircaseCount);
}

void PlayerMove::fallFrom(int stair)
{
    // Asked again here for callers that come without playDropHpAction.
    if (hub().Failed) return;
    _continueType = CONTINUE_TYPE::DROP_HP;
    fall(_dropHpAniName, 1.0f, stair);
}

void PlayerMove::stopRun()
{
    GameMgr& run = *hub().GameManager;
    hub().Failed = true;
    run.hideUpTurnButton();
    if (run.gameUIManager) run.gameUIManager->removeTutorialGuide();
}

void PlayerMove::fall(const std::string& clip, float length, int stair)
{
    GameMgr& run = *hub().GameManager;
    stopRun();
    // The pictures of a fall hang like those of a step, also when nobody has stepped yet.
    object().position = run.placeOn(stair);
    anim->play(clip);
    if (ModeHud* hud = run.modeHud()) hud->fallen();
    falling = Component::run(&PlayerMove::IE_PlayerAni, length);
}

void PlayerMove::strikeDown(std::string_view clip, float seconds)
{
    if (hub().Failed) return;
    GameMgr& run = *hub().GameManager;
    stopRun();
    _continueType = CONTINUE_TYPE::DROP_HP;
    // The climber himself is hidden below, so this figure takes over his place and facing and
    // reports back when its fall is over.
    StairWalker& struck = run.stageManager->addActor("voltCharacter", 10).add<StairWalker>();
    struck.object().position = run.placeOn(hub().StaircaseCount);
    struck.object().scale = object().scale;
    struck.stepSound = "sound_miss";
    struck.fallAway(seconds, {this, [this] { _completeDropAction(); }}, clip);
    object().setActive(false);
    if (ModeHud* hud = run.modeHud()) hud->fallen();
}

void PlayerMove::reachGoal()
{
    GameMgr& run = *hub().GameManager;
    // Set before the wait begins, so the clear is already known when the run's end is decided.
    if (currentRules().goalClears) hub().isClearStage = true;
    endRunAfter(currentRules().goalSeconds);
    if (TimeFinishManager* finish = run.stageManager->finish()) finish->playFinishAni();
    if (ModeHud* hud = run.modeHud()) hud->goalReached();
}

void PlayerMove::endRunAfter(float seconds)
{
    if (hub().Failed) return;
    stopRun();
    // Kept in the same handle as a fall, so revive stops this wait as well.
    falling = after(seconds, {this, [this] { _completeDropAction(); }});
}

// Once the fall's picture lets go of the stairs, the climber sinks; when the time is over, the run's end is
// decided.
Routine PlayerMove::IE_PlayerAni(float length)
{
    for (float passed = 0; passed < length;) {
        co_await nextFixedStep();
        // A paused fall neither sinks nor uses up its time; after resuming, the rest of the length
        // still has to pass.
        if (_isStopDropAnimation) continue;
        if (bDrop) sinkOneStep(object());
        passed += fixedStepSeconds;
    }
    _completeDropAction();
}

// A wrong press is felt.
Routine PlayerMove::shakeView()
{
    constexpr float length = 0.3f, strength = 0.16f;
    Vec2 shift;
    for (float passed = 0; passed < length; passed += fixedStepSeconds) {
        const float left = strength * (1 - passed / length);
        const Vec2 next{left * std::sin(passed * 90), left * std::cos(passed * 70) / 2};
        // Only the difference to the last shift is added, so other movements of the camera
        // survive. The strength fades evenly: 0.16 at the start, 0.08 after 0.15 seconds.
        world().camera.position += next - shift;
        shift = next;
        co_await nextFixedStep();
    }
    // Takes out the last shift, which would otherwise stay in the camera's position.
    world().camera.position -= shift;
}

void PlayerMove::_stopDropAnimation()
{
    // The flag holds the routine and the pause holds the picture; one without the other would let
    // them drift apart.
    _isStopDropAnimation = true;
    anim->pause(true);
}

void PlayerMove::resumeDropAnimation()
{
    _isStopDropAnimation = false;
    anim->pause(false);
}

void PlayerMove::_startMissPlay() { hub().isMiss = true; }
void PlayerMove::_stopMissPlay() { hub().isMiss = false; }

// Fall pictures tell when the climber sees what is coming (1) and when the stair is gone (2).
void PlayerMove::AniEventTrigger(int number)
{
    // Marks in a clip count only after the run has ended.
    if (!hub().Failed) return;
    GameMgr& run = *hub().GameManager;
    ModeHud* hud = run.modeHud();
    if (number == 1) {
        playSound("sound_miss");
        run.stageManager->dropBestObject();
        if (hud) hud->fallSeen();
        showRandomMissionResult();
        RecordShare::ofRun()._checkShareImage();
    }
    // While isMiss is set, the mark passes without effect and he doesn't sink.
    if (number == 2 && !hub().isMiss) {
        bDrop = true;
        if (!hud || !hud->sinks()) playSound("sound_drop");
    }
}

void PlayerMove::_completeDropAction()
{
    // A mode that answers true has dealt with the end itself, and no popup appears.
    if (ModeHud* hud = hub().GameManager->modeHud(); hud && hud->ended()) return;
    hub().showRevivePopup();
}

void PlayerMove::revive(Vec2 place)
{
    // First of all, or the old wait could run out after the revival and end the run again.
    stop(falling);
    resumeDropAnimation();
    bDrop = false;
    initReviveData();
    _continueType = CONTINUE_TYPE::CONTINUE;
    object().position = place;
    // Facing is taken from _isTurnCharacter, which undoes the flip of a missed turn.
    object().scale = {_isTurnCharacter ? -1.0f : 1.0f, 1};
    // strikeDown may have hidden him.
    object().setActive(true);
    anim->stop();
    anim->sprite().setSprite("character_" + _charName + "_3");
}
