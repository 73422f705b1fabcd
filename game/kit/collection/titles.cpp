#include "game/kit/titles.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace {
constexpr Color CHAR_TITLE_NORMAL_COLOR = rgb(0xdb8000), CHAR_TITLE_NORMAL_EFFECT_COLOR = rgb(0x661c00);
constexpr Color CHAR_TITLE_SPECIAL_COLOR = rgb(0x00db00), CHAR_TITLE_SPECIAL_EFFECT_COLOR = rgb(0x0a2900);
}

std::string titleIcon(CHAR_ID charID, const std::string& key)
{
    return "ui_chartitle_icon_" + hub().CharacterPath.at(charID).look(0).name + "_" + key;
}

void CharacterTitleIconManager::layout(Layout& ui)
{
    ui.label(titleLabel, "", {}, {.size = 32, .outline = Type::ink});
}

void CharacterTitleIconManager::initCharacterTitleIcon(CHAR_ID charID, const std::string& key, float distance)
{
    const Layout ui = renewedGroup(Layout(*this), icons, "icons");
    if (!user().existCharTitle(charID, key)) {
        titleLabel->tint = rgb(0xffffff);
        titleLabel->style.outline = rgb(0x000000);
        titleLabel->setText(LanguageMgr::Instance()->getEmpty());
        return;
    }
    const bool isNormal =
        hub().characterTitleConditionDic.at(charID).at(key).type == CHARACTER_TITLE_TYPE::NORMAL;
    titleLabel->tint = isNormal ? CHAR_TITLE_NORMAL_COLOR : CHAR_TITLE_SPECIAL_COLOR;
    titleLabel->style.outline = isNormal ? CHAR_TITLE_NORMAL_EFFECT_COLOR : CHAR_TITLE_SPECIAL_EFFECT_COLOR;
    titleLabel->setText("[" + LanguageMgr::Instance()->getCharacterTitle(charID, key) + "]");
    for (const float side : {-1.0f, 1.0f})
        fittedSprite(ui, titleIcon(charID, key), {side * (titleLabel->area().x / 2 + distance), 0}, {52, 52});
}

CharacterTitleIconManager& titleLabel(const Layout& ui, CHAR_ID charID, const std::string& key, Vec2 at,
                                      float distance)
{
    auto& label = ui.root().addChild("titleLabel", at).add<CharacterTitleIconManager>();
    label.initCharacterTitleIcon(charID, key, distance);
    return label;
}
