#include "game/meta/custom/shop/CustomBoxSpecialManager.h"

#include "game/kit/claims.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/custom/widgets/showcase.h"

#include <algorithm>

namespace custom {
namespace {

struct Category
{
    CUSTOM_ID slot;
    const char *korean, *english;
};
constexpr Category categories[] = {{CUSTOM_ID::body, "피부", "Skin"},
                                   {CUSTOM_ID::hair, "헤어", "Hair"},
                                   {CUSTOM_ID::face, "얼굴", "Face"},
                                   {CUSTOM_ID::top, "상의", "Top"},
                                   {CUSTOM_ID::pants, "하의", "Pants"},
                                   {CUSTOM_ID::shoes, "신발", "Shoes"},
                                   {CUSTOM_ID::accessory, "장신구 1", "Extra 1"},
                                   {CUSTOM_ID::accessory2, "장신구 2", "Extra 2"},
                                   {CUSTOM_ID::wing, "날개", "Wings"},
                                   {CUSTOM_ID::best, "기록 표시", "Marker"},
                                   {CUSTOM_ID::effect, "이펙트", "Effect"}};

void categoryTitle(const Layout& cell, CUSTOM_ID slot)
{
    const Category& category = *std::ranges::find(categories, slot, &Category::slot);
    cell.sprite(Kit::windowDark, {}, {138, 138});
    cell.sprite(slotSign(slot), {0, 20});
    cell.label(text(category.korean, category.english), {0, -30}, within(Type::onPicture, {112, 36}));
}

Price priceOf(CharacterPart part) { return {customPoints, findPart(part.slot, part.value)->price}; }

}

void CustomBoxSpecialManager::initCustomBoxSpecial()
{
    const Layout ui(*this);
    const Layout scene = ui.group("scene", {0, 225});
    scene.sprite("custom_shop_window", {});
    scene.group(stage, "stage", {0, -136});
    currencyBar(scene, {292, 156}, {customPoints});
    if (isKorean())
        scene.label("스킨은 계속\n업데이트됩니다!", {-180, 146}, within(Type::onPicture, {170, 60}));

    ui.group("partName", {-128, -30})
        .label(customNameLabel, "", {}, within(Type::heading, {350, 80}, Align::Left));
    ui.button(specialButton, Kit::buttonGreen, {186, -30}, [this] { onSelectSpecialButton(); },
              {.size = {240, 96}, .name = "buy"});
    grid = partList(ui, {0, -314}, 440, [this](const Layout& cell, int index) { buildCell(cell, index); });
    _updateCustomSpecialShop();
}

void CustomBoxSpecialManager::_updateCustomSpecialShop()
{
    _setCustomCellList();
    _selectIcon({});
}

void CustomBoxSpecialManager::_setCustomCellList()
{
    _cellList.clear();
    for (const Category& category : categories) {
        _cellList.emplace_back(category.slot);
        for (const std::uint8_t value : partsOf(category.slot, CUSTOM_TYPE::special))
            if (copiesOf(category.slot, value) == 0)
                _cellList.emplace_back(CharacterPart{category.slot, value});
        while (_cellList.size() % partColumns != 0) _cellList.emplace_back();
    }
    grid->setCount(static_cast<int>(_cellList.size()));
}

void CustomBoxSpecialManager::buildCell(const Layout& cell, int index)
{
    const Cell& content = _cellList[static_cast<std::size_t>(index)];
    if (const auto* slot = std::get_if<CUSTOM_ID>(&content)) categoryTitle(cell, *slot);
    if (const auto* part = std::get_if<CharacterPart>(&content))
        partCell(cell, *part, {.isActiveIcon = _customItemData == *part},
                 [this, touched = *part] { _selectIcon(touched); });
}

void CustomBoxSpecialManager::_selectIcon(std::optional<CharacterPart> part)
{
    _customItemData = part;
    grid->refresh();
    customNameLabel->setText(part ? partName(part->slot, part->value) : "");

    const Layout tag = renewedGroup(Layout(*this, specialButton->object()), priceTag, "price");
    amount(tag, customPoints.icon(), part ? priceOf(*part).amount : 0, {0, 6});
    specialButton->setUsable(part && isAffordable(priceOf(*part)));

    const CharacterPart shown = part.value_or(CharacterPart{CUSTOM_ID::wing, 0}); // nothing on
    showcase(renewedGroup(Layout(*this, *stage), specialCharacter, "specialCharacter"),
             PlayerCustomMove::mannequin(shown.slot, shown.value), shown.slot, shown.value);
}

void CustomBoxSpecialManager::onSelectSpecialButton()
{
    if (!_customItemData) return;
    const CharacterPart part = *_customItemData;
    showBuyPopup(partName(part.slot, part.value), part.icon(), priceOf(part),
                 {this, [this, part] { onSelectBuyButton(part); }}, true);
}

void CustomBoxSpecialManager::onSelectBuyButton(CharacterPart part)
{
    if (part.copies() > 0 || !pay(priceOf(part))) return;
    AnalyticsEventManager::getInstance()->sendBuySpecialCustom(part.slot, part.value);
    showRewards({grant(part)});
    _updateCustomSpecialShop();
}

}
