#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace {

// The random character grows with the number of characters that it has brought.
int randomCharacterStage()
{
    const std::size_t count = UserData::Instance()->randomCharacterList.size();
    return count >= 200 ? 4 : count >= 100 ? 3 : count >= 50 ? 2 : count >= 10 ? 1 : 0;
}

std::string coupleIdle(const std::string& name, CHAR_ID partner)
{
    return name + (hub().getIsUnlockCharacter(partner) ? "_couple_idle" : "_single_idle");
}

bool hasOwnSpeedEffect(CHAR_ID charID)
{
    using enum CHAR_ID;
    return charID == CHAR_TAEKWONDO || charID == CHAR_NUTCRACKER || charID == CHAR_ELF ||
           charID == CHAR_RUNNER || charID == CHAR_SPACE || charID == CHAR_SPECIAL || charID == CHAR_MAGICIAN;
}

}

CharacterAniName::CharacterAniName(CHAR_ID charID, int skinIndex, const std::string& name, bool isNewEffect)
    : name(name), aniDrop(name + "_drop"), aniLeft(name + "_left"), aniRight(name + "_right"), charName(name),
      sprDrop(name + "_drop_hp"), bestName("ui_best_" + name), charID(charID), skinIndex(skinIndex)
{
    const std::string own = "effect_" + name;
    turnEffectName = isNewEffect ? own + "_turn" : "effect_full_turn";
    moveEffectName = isNewEffect ? own + "_move" : "effect_full_move";
    speedEffectName = isNewEffect || hasOwnSpeedEffect(charID) ? own + "_speed" : "effect_base_speed";
}

std::string CharacterAniName::aniIdle() const
{
    if (charID == CHAR_ID::CHAR_RANDOM) {
        const int stage = randomCharacterStage();
        return "random" + (stage ? std::to_string(stage) : "") + "_idle";
    }
    if (charID == CHAR_ID::CHAR_GROOM) return coupleIdle("groom", CHAR_ID::CHAR_BRIDE);
    if (charID == CHAR_ID::CHAR_BRIDE) return coupleIdle("bride", CHAR_ID::CHAR_GROOM);
    return name + "_idle";
}

std::string CharacterAniName::iconName() const
{
    if (charID != CHAR_ID::CHAR_RANDOM) return "ui_icon_" + name;
    const int stage = randomCharacterStage();
    return stage ? "ui_icon_random_" + std::to_string(stage) : "ui_icon_random";
}

std::string CharacterAniName::iconNameOff() const
{
    if (charID != CHAR_ID::CHAR_RANDOM) return "ui_icon_off_" + name;
    const int stage = randomCharacterStage();
    return stage ? "ui_icon_off_random_" + std::to_string(stage) : "ui_icon_random";
}

std::string CharacterAniName::getNameText() const
{
    return LanguageMgr::Instance()->getCharacterName(charID, skinIndex);
}

CharacterSkinInfo::CharacterSkinInfo(CHAR_ID charID, int skinIndex, const std::string& skinName,
                                     UNLOCK_TYPE unlockType, int unlockCount, bool isNewEffect)
    : aniName(charID, skinIndex, skinName, isNewEffect), unlockType(unlockType), unlockCount(unlockCount)
{}

void CharacterSkinInfo::setSkinName(CHAR_ID charID, int skinIndex, const std::string& skinName,
                                    bool isNewEffect)
{
    aniName = {charID, skinIndex, skinName, isNewEffect};
}

CharacterAniInfo::CharacterAniInfo(CHAR_ID charID, const std::string& name, int best, int total,
                                   int conditionCount, UNLOCK_TYPE unlockType, bool isNewEffect, int price,
                                   CHAR_SPECIAL_TYPE specialType, float sale)
    : name(name), charID(charID), aniName(charID, 0, name, isNewEffect), BestCount(best), TotalCount(total),
      ConditionCount(conditionCount), unlockType(unlockType), price(reducedPrice(price, sale)),
      specialType(specialType), sale(sale)
{
    skinList.emplace_back(charID, 0, name, UNLOCK_TYPE::GEM, 0, isNewEffect);
}
