/*
 * Moves a figure that steps along the stairs and falls off them. setAniName dresses it and puts it
 * where the run stands, and must come first because the clip and effect names are set there.
 * CharacterMove plays a good step, whereas CharacterUp and CharacterTurn leap into a fall. Falls
 * go through fall, which arranges for _completeDropAction; running out of time gets there after a
 * wait.
 */
#include "game/modes/team/PlayerMoveDrop.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/platform/vibration.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"

namespace team_mode {

void PlayerMoveDrop::setAniName(CHAR_ID charID, int skinIndex)
{
    const std::string name = figureName({charID, skinIndex});
    dress(name);
    dropHpClip = name + "_drop_hp";
    stepSound = "sound_miss";
    const CharacterAniName& look = hub().CharacterPath.at(charID).look(skinIndex);
    moveEffectName = look.moveEffectName;
    turnEffectName = look.turnEffectName;
    speedEffectName = look.speedEffectName;

    const GameMgr& run = *hub().GameManager;
    // Placed on the stair the run has reached, facing the way the run's player faces.
    object().position = run.placeOn(hub().StaircaseCount);
    object().scale = {run.Player->scale.x, 1};
}

void PlayerMoveDrop::CharacterTurn()
{
    // Flipped before the leap, whose direction is taken from the sign of scale.x.
    object().scale.x = -object().scale.x;
    CharacterUp();
}

// He leaps to where he believed the next stair to be.
void PlayerMoveDrop::CharacterUp()
{
    if (hub().Vibration) vibrate();
    fall(clips.drop, 1.8f);
    // A positive scale.x leads to the left: with stairs of 2 by 1 and a scale of 1 the leap is
    // -1.8 across and 0.8 up.
    const Vec2 leap = hub().GameManager->StaircaseSize * Vec2{object().scale.x * -0.9f, 0.8f};
    world().tweens().move(object(), object().position + leap, 0.15f);
}

void PlayerMoveDrop::playDropHpAction() { fall(dropHpClip, 1); }

void PlayerMoveDrop::fall(const std::string& clip, float seconds)
{
    fallAway(seconds, {this, [this] { _completeDropAction(); }}, clip);
}

void PlayerMoveDrop::stand(bool isLock)
{
    anim().play(clips.idle);
    anim().sprite().grey = isLock;
}

void PlayerMoveDrop::CharacterMove()
{
    if (hub().Failed) return;
    // On reaching the best score in the normal mode, the marker there is kicked away.
    if (hub().SelectMode == MODE_ID::NORMAL && hub().StaircaseCount == user().BestScore)
        hub().GameManager->stageManager->kickBestObject(object().scale.x < 0);
    // A pending transformation replaces one step. exchange empties the name so that the next step
    // is ordinary again, and the foot does not change meanwhile.
    if (!transformAnimationName.empty()) return anim().play(std::exchange(transformAnimationName, {}));
    anim().play(isLeftNext ? clips.left : clips.right);
    isLeftNext = !isLeftNext;
}

void PlayerMoveDrop::runCharacterEffect(ClipPlayer& effect, bool turn)
{
    effect.play(turn ? turnEffectName : moveEffectName);
    object().addChild("speed", {0, -0.1f}).add<CharacterEffectManager>().playOnce(speedEffectName);
}

void PlayerMoveDrop::GetGuage(float guage)
{
    if (guage <= 0) playDropHpAction();
}

void PlayerMoveDrop::checkWave(float wavePosY)
{
    if (wavePosY <= -50) return;
    // Set before the drop, so that CharacterMove ignores further steps.
    hub().Failed = true;
    playDropHpAction();
}

Routine PlayerMoveDrop::IE_PlayerTimeFinish()
{
    // Nothing is played here; the drop is completed once 1.6 seconds have passed.
    co_await seconds(1.6f);
    _completeDropAction();
}

}
