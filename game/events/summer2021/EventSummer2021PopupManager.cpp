#include "game/events/summer2021/EventSummer2021PopupManager.h"

#include "game/events/summer2021/dungeon_list.h"
#include "game/events/summer2021/pieces.h"
#include "game/events/summer2021/shop.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace summer2021 {

void EventSummer2021PopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {666, 1130}, text("여름 용사의 모험", "Summer Quest"), {.at = {0, -10}});
    const Layout camp = window.group(scene, "scene", {0, 228});
    camp.sprite(picture("bg"), {});
    clipSprite(camp, picture("gulls"), {-70, 130});
    clipSprite(camp, picture("gate"), {190, -50});
    clipSprite(camp, picture("smithy"), {-195, -70});
    clipSprite(camp, "summer2021_monster_level1_idle", {215, -235});
    clipSprite(camp, picture("campfire"), {-205, -205});
    currencyBar(camp, {286, 222}, {swords});

    window.label(
        text("도전하기로 검을 모아 던전을 탐험하세요.\n재료를 모아 상점에서 장비를 만들어 강해지세요.",
             "Collect swords and explore the dungeon.\nGather materials to make equipment in the shop."),
        {0, -96}, within(Type::words, {600, 84}));
    window.button(
        Kit::buttonOrange, {-154, -222}, [this] { openOver(shopPath); },
        {.size = {292, 130}, .caption = text("상점", "Shop"), .icon = picture("hammer"), .name = "shop"});
    window.button(
        Kit::buttonPurple, {154, -222}, [this] { openOver(dungeonPath); },
        {.size = {292, 130}, .caption = text("던전", "Dungeon"), .icon = swords.icon(), .name = "dungeon"});
    dungeonButtonOn = window.sprite(Kit::badgeNotice, {284, -165}).object();
    throb(*dungeonButtonOn);

    window.sprite(picture("surf"), {0, -425});
    houseButton(window, {-222, -440}, [this] { onSelectClose(); });
    dailyPlayButton(window, {76, -440}, plays, [this] { onSelectPlayButton(); },
                    {.caption = text("도전하기", "Play")});
}

void EventSummer2021PopupManager::initEventSummer2021Popup()
{
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    enterEventMode(MODE_ID::EVENT_MODE);
    _completeClosePopup();
}

void EventSummer2021PopupManager::_completeClosePopup()
{
    const Layout ui = renewedGroup(Layout(*this, *scene), character, "character");
    characterFigure(ui, warrior(), {0, -215}, 2.3f);
    attackPlate(ui, {-205, 222});
    dungeonButtonOn->setActive(isAffordable(explorationPrice(DungeonID::level1)));
}

void EventSummer2021PopupManager::openOver(std::string_view path)
{
    if (isBusy() || subPopup) return;
    subPopup = openTemplate(path, {.closed = {this, [this] { _completeClosePopup(); }}}, object());
    character->setActive(false);
}

void EventSummer2021PopupManager::onSelectPlayButton()
{
    if (isBusy() || plays.left() <= 0) return;
    onSelectClose();
    startBorrowedRun(towerRun);
}

void EventSummer2021PopupManager::onSelectClose()
{
    if (isBusy()) return;
    setBusy(true);
    leaveEventMode();
    Popup::onSelectClose();
}

}
