#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/stage/PlayerMove.h"

namespace {
// A title of a special kind changes the look of its character.
std::string titlePrefix(CHAR_ID charID)
{
    const std::string title = UserData::Instance()->getCharTitleSelect(charID);
    if (title.empty()) return {};
    const auto* titles = GameData::Instance()->characterTitleConditionDic.find(charID);
    const auto* record = titles ? titles->find(title) : nullptr;
    const bool isSpecial = record && (record->type == CHARACTER_TITLE_TYPE::SPECIAL ||
                                      record->type == CHARACTER_TITLE_TYPE::HIDDEN);
    return isSpecial ? record->specialCharName : std::string();
}
}

void PlayerMove::setAniName(CHAR_ID charID, int skinIndex)
{
    const CharacterAniName& names = GameData::Instance()->CharacterPath.at(charID).look(skinIndex);
    const std::string prefix = names.skinIndex > 0 ? std::string() : titlePrefix(charID);
    _charName = prefix + names.name;
    _idleAniName = prefix + names.aniIdle();
    _leftAniName = prefix + names.aniLeft;
    _rightAniName = prefix + names.aniRight;
    _dropAniName = prefix + names.aniDrop;
    _dropHpAniName = prefix + names.sprDrop;
    _attackAniName = names.name + "_attack";
    _dashLeftAniName = _charName + "_dash_left";
    _dashRightAniName = _charName + "_dash_right";
    setEffectNames(names.moveEffectName, names.turnEffectName, names.speedEffectName);
    if (charID == CHAR_ID::CHAR_ALIEN && prefix == "lost") speedEffectName = "effect_lostalien_speed";
    if (charID == CHAR_ID::CHAR_CUSTOM) dressCustomCharacter();
    for (const std::string& clip : {_leftAniName, _rightAniName, _dropAniName, _dropHpAniName,
                                    speedEffectName, moveEffects.full, turnEffects.full})
        world().assets().prepareClip(clip);
}

// The player's own character has the body and the effects that were chosen for it.
void PlayerMove::dressCustomCharacter()
{
    const UserData& user = *UserData::Instance();
    updateCustomSkin(static_cast<CUSTOM_SKIN_ID>(user.getCustomCharacter(CUSTOM_ID::body)));
    const auto effect = static_cast<CUSTOM_EFFECT_ID>(user.getCustomCharacter(CUSTOM_ID::effect));
    const std::string name = "custom_effect_" + std::string(enumName(effect));
    if (effect == CUSTOM_EFFECT_ID::empty)
        setEffectNames("effect_full_move", "effect_full_turn", "effect_base_speed");
    else
        setEffectNames(name + "_move", name + "_turn", name + "_speed");
}

void PlayerMove::updateCustomSkin(CUSTOM_SKIN_ID skinID)
{
    const std::string body = "custom_body_" + std::string(enumName(skinID));
    _idleAniName = body + "_idle";
    _leftAniName = body + "_left";
    _rightAniName = body + "_right";
    _dropAniName = body + "_drop";
    _dropHpAniName = body + "_drop_hp";
}

void PlayerMove::setEffectNames(std::string_view move, std::string_view turn, std::string_view speed)
{
    moveEffects.full = move;
    turnEffects.full = turn;
    speedEffectName = speed;
}

void PlayerMove::transform(const std::string& name, bool isOn, bool ownStepEffects)
{
    const std::string shape = isOn ? name + "_transform" : name;
    _leftAniName = shape + "_left";
    _rightAniName = shape + "_right";
    speedEffectName = "effect_" + shape + "_speed";
    if (ownStepEffects)
        setEffectNames("effect_" + shape + "_move", "effect_" + shape + "_turn", speedEffectName);
    transformAnimationName = name + (isOn ? "_transform_on" : "_transform_off");
}

void PlayerMove::runStandardAnimation()
{
    anim->play(_idleAniName);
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
    const auto clip = [&](std::string_view move) { return name + std::string(move) + std::string(suffix); };
    _leftAniName = clip("_left");
    _rightAniName = clip("_right");
    _dropAniName = clip("_drop");
    _dropHpAniName = clip("_drop_hp");
    _charName = name + std::string(suffix);
    speedEffectName = "effect_" + _charName + "_speed";
}
