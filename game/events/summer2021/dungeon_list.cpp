#include "game/events/summer2021/dungeon_list.h"

#include "game/events/summer2021/exploration.h"
#include "game/events/summer2021/pieces.h"
#include "game/kit/buttons.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace summer2021 {

void EventSummer2021DungeonPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {666, 1130}, text("던전", "Dungeons"),
                                       {.band = Kit::titleBandPurple, .at = {0, -10}});
    attackPlate(window, {-230, 470});
    currencyBar(window, {305, 470}, {swords});
    window.group(content, "content");
    _onSelectCell(DungeonID::level1);
}

void EventSummer2021DungeonPopupManager::_onSelectCell(DungeonID id)
{
    _dungeonID = id;
    const Layout ui = renewedGroup(Layout(*this, *content), page, "page");
    for (int index = 0; index < dungeonCount; ++index)
        if (isListed(DungeonID{index})) addCell(ui, DungeonID{index});

    const Layout panel = ui.group("info", {0, -355});
    panel.sprite(Kit::windowList, {}, {610, 350});
    const Dungeon& dungeon = dungeons[number(id)];
    panel.label(text(dungeon.korean, dungeon.english), {-90, 128},
                within(Type::heading, {380, 50}, Align::Left));
    if (isOpen(id))
        showFinds(panel);
    else
        showLock(panel);
}

void EventSummer2021DungeonPopupManager::addCell(const Layout& ui, DungeonID id)
{
    const bool isChosen = id == _dungeonID, hasLast = isListed(DungeonID::level5);
    Vec2 at = hasLast ? gridCell(number(id), 2, {312, 200}, {0, 328})
                      : gridCell(number(id), 2, {312, 300}, {0, 278});
    if (id == DungeonID::level5) at.x = 0;
    Button& button = ui.button(
        isChosen ? Kit::buttonYellow : Kit::buttonDark, at, [this, id] { _onSelectCell(id); },
        {.size = {308, hasLast ? 194.0f : 290.0f}, .name = "level" + std::to_string(number(id) + 1)});
    const Layout cell(*this, button.object());
    const float drop = hasLast ? 0 : 48; // four cells share the room of five
    cell.sprite(dungeonPicture(hasLast ? "dungeon" : "dungeon_tall", id), {0, 4}).grey = !isOpen(id);
    ClipPlayer& monster = clipSprite(cell, monsterOf(id) + "_idle", {isOpen(id) ? 0.0f : 50.0f, -66 - drop});
    monster.pause(!isChosen);
    monster.sprite().grey = !isOpen(id);
    cell.label(std::to_string(number(id) + 1), {-118, 58 + drop}, Type::number);
    if (isChosen) cell.sprite(picture("dungeon_select"), {0, 2}, {318, 204 + 2 * drop});
    if (isOpen(id)) return;
    clipSprite(cell, picture("explore_lock_on"), {-70, -12 - drop}).pause(!isLockHinting(id));
}

void EventSummer2021DungeonPopupManager::showLock(const Layout& ui)
{
    const std::string condition =
        _dungeonID == DungeonID::level5
            ? std::string(text("용사의 장비가 숨은 길을 찾아냈어요!",
                               "The warrior's gear has revealed a hidden way!"))
            : replaced(text("공격력 * 이상이면 열 수 있어요.", "Opens with * attack points."), '*',
                       grouped(dungeons[number(_dungeonID)].unlockAttack));
    ui.sprite(picture("attack"), {-220, 30}).object().scale = {2, 2};
    ui.label(condition, {60, 30}, within(Type::words, {420, 100}));
    Button& button = ui.button(
        Kit::buttonYellow, {0, -106}, [this] { onSelectUnlockButton(); },
        {.size = {380, 100}, .caption = text("던전 열기", "Unlock"), .icon = Kit::unlock, .name = "unlock"});
    button.setUsable(canUnlock(_dungeonID));
    if (button.isUsable()) throb(ui.sprite(Kit::badgeNotice, {180, -64}).object());
}

void EventSummer2021DungeonPopupManager::showFinds(const Layout& ui)
{
    constexpr std::string_view colors[] = {Kit::buttonGreen, Kit::buttonBlue, Kit::buttonRed};
    const char* const levels[] = {text("쉬움", "Easy"), text("보통", "Normal"), text("어려움", "Hard")};
    const Difficulty level = difficulty(_dungeonID);
    ui.sprite(colors[number(level)], {205, 126}, {160, 62});
    ui.label(levels[number(level)], {205, 131}, Type::onPicture);

    ui.label(text("획득\n재료", "You can\nfind"), {-238, 26}, within(Type::small, {110, 80}));
    const Dungeon& dungeon = dungeons[number(_dungeonID)];
    int index = 0;
    for (const Material itemID : dungeon.materials) {
        const Vec2 at{-128 + 94.0f * static_cast<float>(index), 26};
        ui.sprite(Kit::windowCell, at, {90, 102});
        ui.sprite(material(itemID).icon(), at).grey =
            level == Difficulty::hard && index >= dungeon.foundWhenHard;
        ++index;
    }

    const Price price = explorationPrice(_dungeonID);
    spendButton(ui, Kit::buttonGreen, {0, -106}, price, [this] { onSelectPlayButton(); },
                {.size = {380, 100}, .caption = text("탐험하기", "Explore"), .name = "explore"})
        .setUsable(isAffordable(price));
}

void EventSummer2021DungeonPopupManager::onSelectUnlockButton()
{
    if (!unlock(_dungeonID)) return;
    playSound("sound_summer2021_unlock");
    _onSelectCell(_dungeonID);
    instantiate<EventSummer2021NewItemPopupManager>("Event/EventSummer2021/EventSummer2021NewItemPopupPrefab",
                                                    object());
}

void EventSummer2021DungeonPopupManager::onSelectPlayButton()
{
    if (isExploring) return;
    const std::optional<Exploration> result = explore(_dungeonID);
    if (!result) return;
    isExploring = true;
    instantiate<EventSummer2021ExplorePopupManager>(explorePath, object())
        .initEventSummer2021ExplorePopup(_dungeonID, {this, [this, result] { _completeExplore(*result); }});
}

void EventSummer2021DungeonPopupManager::_completeExplore(const Exploration& result)
{
    instantiate<EventSummer2021RewardPopupManager>(findsPath, object())
        .initEventSummer2021RewardPopup(result, {this, [this] {
                                                     isExploring = false;
                                                     _onSelectCell(_dungeonID);
                                                 }});
}

void EventSummer2021NewItemPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {560, 660}, text("새 아이템", "New items"), {.band = Kit::titleBandYellow});
    const Layout shop = window.group("shop", {0, 112});
    shop.sprite(picture("newitem_bg"), {});
    clipSprite(shop, picture("smithy"), {-90, -2});
    blacksmith(shop, {110, -124}, 1.5f);
    throb(shop.sprite(Kit::badgeNew, {-170, 96}).object());
    window.label(
        text("상점에서 새로운 아이템을\n만들 수 있어요!", "There are new things\nto make in the shop!"),
        {0, -105}, within(Type::words, {480, 90}));
    confirmButton(window, {0, -235}, {260, 100}, [this] { onSelectClose(); });
}

}
