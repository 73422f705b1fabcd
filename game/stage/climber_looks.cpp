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
    const CharacterAniInfo& character = GameData::Instance()->CharacterPath.at(charID);
    const bool isSkin = skinIndex > 0 && skinIndex < static_cast<int>(character.skinList.size());
    const CharacterAniName& names =
        isSkin ? character.skinList[static_cast<std::size_t>(skinIndex)].aniName : character.aniName;
    const std::string prefix = isSkin ? std::string() : titlePrefix(charID);
    _charName = prefix + names.name;
    _idleAniName = prefix + names.aniIdle();
    _leftAniName = prefix + names.aniLeft;
    _rightAniName = prefix + names.aniRight;
    _dropAniName = prefix + names.aniDrop;
    _dropHpAniName = prefix + names.sprDrop;
    setEffectNames(names.moveEffectName, names.turnEffectName, names.speedEffectName);
}

void PlayerMove::setEffectNames(std::string_view move, std::string_view turn, std::string_view speed)
{
    moveEffects.full = move;
    turnEffects.full = turn;
    speedEffectName = speed;
}

void PlayerMove::runStandardAnimation()
{
    anim->play(_idleAniName);
    anim->sprite().grey = false;
}

void PlayerMove::runLockAnimation()
{
    anim->play(_idleAniName);
    anim->sprite().grey = true;
}

void PlayerMove::runDropAnimation() { anim->play(_dropAniName); }
void PlayerMove::runDropHpAnimation() { anim->play(_dropHpAniName); }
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
