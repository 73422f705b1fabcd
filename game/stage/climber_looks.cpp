/*
 * Builds the clip and effect names for the climber's current look and starts his idle, left,
 * locked and ready pictures from them. setAniName fills the names from the character's record;
 * transform and setPairName later overwrite some of them and leave the rest as they stand. The
 * run...Animation methods read the strings when called, so changed names show only with the next
 * play.
 */
#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/figures.h"
#include "game/profile/UserData.h"
#include "game/stage/PlayerMove.h"

void PlayerMove::setAniName(CHAR_ID charID, int skinIndex)
{
    const CharacterAniName& names = hub().CharacterPath.at(charID).look(skinIndex);
    // A title changes the look only while the record's skinIndex is 0; with a higher one the
    // prefix stays empty and the names come from the record alone.
    const std::string prefix =
        names.skinIndex > 0 ? std::string() : titlePrefix(charID, user().getCharTitleSelect(charID));
    _charName = prefix + names.name;
    _idleAniName = prefix + names.aniIdle();
    _leftAniName = prefix + names.aniLeft;
    _rightAniName = prefix + names.aniRight;
    _dropAniName = prefix + names.aniDrop;
    _dropHpAniName = prefix + names.sprDrop;
    // Built from the bare name, unlike the dash clips below, which carry the title prefix through
    // _charName.
    _attackAniName = names.name + "_attack";
    _dashLeftAniName = _charName + "_dash_left";
    _dashRightAniName = _charName + "_dash_right";
    setEffectNames(names.moveEffectName, names.turnEffectName, names.speedEffectName);
    // Has to follow setEffectNames, which would overwrite this name again.
    if (charID == CHAR_ID::CHAR_ALIEN && prefix == "lost") speedEffectName = "effect_lostalien_speed";
    if (charID == CHAR_ID::CHAR_CUSTOM) dressCustomCharacter(hub().getPlayerCustomDic());
    // Last, because the lines above may still replace the names; prepared earlier, the wrong clips
    // would be loaded.
    for (const std::string& clip : {_leftAniName, _rightAniName, _dropAniName, _dropHpAniName,
                                    speedEffectName, moveEffects.full, turnEffects.full})
        world().assets().prepareClip(clip);
}

void PlayerMove::dressCustomCharacter(const CharacterOutfit& outfit)
{
    const std::string& lent = BorrowedSelection::Instance()->lentFigure();
    // A lent figure goes before the player's own outfit for the clips, while the step effects
    // below still follow the outfit.
    _charName = lent.empty() ? PlayerCustomMove(outfit).name() : lent;
    _idleAniName = _charName + "_idle";
    _leftAniName = _charName + "_left";
    _rightAniName = _charName + "_right";
    _dropAniName = _charName + "_drop";
    _dropHpAniName = _charName + "_drop_hp";
    _attackAniName = _charName + "_attack";
    _dashLeftAniName = _charName + "_dash_left";
    _dashRightAniName = _charName + "_dash_right";
    const StepEffectNames effects = stepEffectsOf(outfit);
    setEffectNames(effects.move, effects.turn, effects.speed);
}

void PlayerMove::setEffectNames(std::string_view move, std::string_view turn, std::string_view speed)
{
    moveEffects.full = move;
    turnEffects.full = turn;
    speedEffectName = speed;
}

void PlayerMove::transform(const std::string& name, bool isOn, bool ownStepEffects)
{
    // With name "x", switching on gives "x_transform_left" and switching off gives "x_left" again.
    // Idle and drop clips keep their names.
    const std::string shape = isOn ? name + "_transform" : name;
    _leftAniName = shape + "_left";
    _rightAniName = shape + "_right";
    speedEffectName = "effect_" + shape + "_speed";
    // Without effects of its own, the shape keeps the earlier move and turn effects and changes
    // only the speed effect.
    if (ownStepEffects)
        setEffectNames("effect_" + shape + "_move", "effect_" + shape + "_turn", speedEffectName);
    transformAnimationName = name + (isOn ? "_transform_on" : "_transform_off");
}

void PlayerMove::runStandardAnimation()
{
    anim->play(_idleAniName);
    // Takes back the grey that runLockAnimation leaves on the sprite.
    anim->sprite().grey = false;
}

void PlayerMove::runLeftAnimation() { anim->play(_leftAniName); }

void PlayerMove::runLockAnimation()
{
    anim->play(_idleAniName);
    anim->sprite().grey = true;
}

void PlayerMove::runReadyAnimation() { anim->play(_charName + "_ready"); }

void PlayerMove::setPairName(const std::string& name, std::string_view suffix)
{
    // The suffix goes behind the move: "x" with "_2" gives "x_left_2", but the name itself becomes
    // "x_2".
    const auto clip = [&](std::string_view move) { return name + std::string(move) + std::string(suffix); };
    _leftAniName = clip("_left");
    _rightAniName = clip("_right");
    _dropAniName = clip("_drop");
    _dropHpAniName = clip("_drop_hp");
    _charName = name + std::string(suffix);
    speedEffectName = "effect_" + _charName + "_speed";
}
