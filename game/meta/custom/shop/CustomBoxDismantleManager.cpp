#include "game/meta/custom/shop/CustomBoxDismantleManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/meta/custom/shop/popups.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace custom {
namespace {

constexpr Vec2 aboveFunnel{-10, 112}, inFunnel{-10, 0};
constexpr float fallTime = 0.5f, dismantleTime = 1.2f;

const char* glowOf(int copies)
{
    if (copies <= 4) return "ui_custom_dismantle_effect1";
    return copies <= 8 ? "ui_custom_dismantle_effect3" : "ui_custom_dismantle_effect2";
}

}

void CustomBoxDismantleManager::initCustomBoxDismantle(Callback<bool> setIsActiveAnimation)
{
    _setIsActiveAnimation = std::move(setIsActiveAnimation);
    const Layout ui(*this);
    const Layout room = ui.group(scene, "scene", {0, 225});
    room.sprite("custom_workshop", {});
    dismantleAnimation = clipSprite(room, "ui_custom_dismantle_idle", {34, -56});
    dismantleAnimation->object().setOrder(1); // parts fall into it
    currencyBar(room, {292, 156}, {customPoints});
    const Layout gain = room.group("gain", {196, 10});
    gain.label(text("분해 보상", "You get"), {0, 42}, Type::onPicture);
    dismantleCustomPointLabel = plaque(gain, "dismantlePoints", {}, 160);

    // The Korean page explains more.
    const float explained = isKorean() ? 70 : 0;
    if (isKorean())
        ui.label("스킨을 분해해서 실타래를 얻으세요.\n실타래는 스페셜 스킨 상점에서 사용 가능합니다.",
                 {0, -10}, within(Type::small, {600, 66}));
    buttonRow(ui, {0, -24 - explained}, 612,
              {{.caption = text("전체 선택", "Select all"),
                .clicked = [this] { choose(_cellList, true); },
                .picture = Kit::buttonBlue,
                .name = "selectAll"},
               {.caption = text("선택 해제", "Deselect all"),
                .clicked =
                    [this] {
                        if (!_isPlayDismantle) _updateCustomBoxDismantle();
                    },
                .picture = Kit::buttonDark,
                .name = "deselectAll"}},
              76);
    grid = partList(ui, {0, -259 - explained / 2}, twoRows + 70 - explained,
                    [this](const Layout& cell, int index) { buildCell(cell, index); });
    nothingToDo =
        ui.label(text("두 개 이상 가진 스킨이 없어요.", "You have no duplicates."), {0, -270}, Type::words)
            .object();
    ui.button(dismantleButton, Kit::buttonRed, {0, -502}, [this] { onSelectDismantleButton(); },
              {.size = {360, 92}, .caption = text("분해하기", "Dismantle"), .name = "dismantle"});
    if (isKorean())
        room.label("스킨은 계속 업데이트됩니다!", {110, -172}, within(Type::onPicture, {340, 30}));
    _updateCustomBoxDismantle();
}

void CustomBoxDismantleManager::_updateCustomBoxDismantle()
{
    _cellList = spareParts(boxSlots);
    grid->setCount(static_cast<int>(_cellList.size()));
    nothingToDo->setActive(_cellList.empty());
    dismantleAnimation->play("ui_custom_dismantle_idle");
    choose({}, false);
}

void CustomBoxDismantleManager::buildCell(const Layout& cell, int index)
{
    const CharacterPart part = _cellList[static_cast<std::size_t>(index)];
    partCell(cell, part, {.isActiveIcon = std::ranges::count(chosen, part) > 0, .count = part.copies()},
             [this, part] { choose({part}, false); });
}

void CustomBoxDismantleManager::choose(std::vector<CharacterPart> parts, bool isAll)
{
    if (_isPlayDismantle) return;
    chosen = std::move(parts);
    grid->refresh();
    dismantleCustomPointLabel->setText(grouped(dismantlePoints(chosen)));
    dismantleButton->setUsable(!chosen.empty());

    const Layout ui = renewedGroup(Layout(*this, *scene), selection, "selection");
    if (chosen.empty()) return;
    const Layout icon = ui.group(dismantleIconPanel, "dismantleIcon", aboveFunnel);
    if (isAll)
        icon.sprite("ui_custom_dismantle_icon_selectall", {});
    else
        showHeldPart(ui, chosen.front());
}

void CustomBoxDismantleManager::showHeldPart(const Layout& ui, CharacterPart part)
{
    const Layout icon(*this, *dismantleIconPanel);
    clipSprite(icon, glowOf(part.copies()), {});
    icon.sprite(part.icon(), {});
    icon.label(std::to_string(part.copies()), {54, -40}, Type::number);

    const int bonus = _getDismantleBonus(part.copies());
    if (bonus == 0) return;
    const Layout bonusPanel = ui.group("bonusPanel", aboveFunnel + Vec2{-140, 14});
    clipSprite(bonusPanel, "ui_custom_dismantle_bonus", {});
    bonusPanel.label(std::to_string(bonus) + "%", {0, -4}, Type::onPicture);
}

void CustomBoxDismantleManager::onSelectDismantleButton()
{
    if (_isPlayDismantle || chosen.empty()) return;
    _isPlayDismantle = true;
    dismantleButton->setUsable(false);
    dismantleAnimation->play("ui_custom_dismantle_play");
    world().tweens().move(*dismantleIconPanel, inFunnel, fallTime, {.ease = Ease::In});
    world().tweens().scale(*dismantleIconPanel, {0, 0}, fallTime, {.ease = Ease::In});
    _setIsActiveAnimation.notify(true);
    playSound("sound_custom_dismantle");
    after(dismantleTime, {this, [this] { completeDismantle(); }});
}

void CustomBoxDismantleManager::completeDismantle()
{
    _setIsActiveAnimation.notify(false);
    const int points = dismantle(chosen);
    instantiate<CustomBoxDismantlePopupManager>("Custom/CustomBoxDismantlePopupPrefab")
        .initCustomBoxDismantlePopup(points);
    _isPlayDismantle = false;
    _updateCustomBoxDismantle();
}

}
