#include "game/meta/gacha/ItemPopupManager.h"

#include "game/kit/NewEffectManager.h"
#include "game/kit/items.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/run/GameLevelData.h"

namespace gacha {
namespace {

constexpr ONOFF_ID newFlags[] = {Items<ITEM_ID>::newFlag, Items<PET_EXP_ITEM_ID>::newFlag};

void layoutBuffGauge(const Layout& ui, bool isCoin)
{
    const LevelInfo info = isCoin ? GameLevelData::getItemLevel() : GameLevelData::getPetExpLevel();
    ui.sprite(Kit::windowCellOn, {}, {600, 140});
    ui.sprite(isCoin ? Kit::coin : Kit::pet, {-246, 28});
    ui.label(isCoin ? text("코인 획득량 증가", "Coin bonus") : text("펫 경험치 증가", "Pet EXP bonus"),
             {-50, 28}, within(Type::heading, {310, 46}, Align::Left));
    ui.label(std::to_string((info.level - 1) * 20) + "%", {200, 28}, within(Type::title, {150, 54}));
    ui.label("Lv." + std::to_string(info.level), {-226, -30}, within(Type::number, {110, 46}));
    countGauge(ui, {56, -30}, 430).set(info.restCount, info.maxCount);
}

template <class Id> void layoutItemCell(const Layout& cell, Id id)
{
    constexpr Vec2 size{176, 176};
    if (!Items<Id>::held().contains(id)) {
        cell.sprite(Kit::windowCellOff, {}, size);
        cell.sprite(itemPicture(id) + "_off", {});
        return;
    }
    const auto view = [id] {
        instantiate<ItemViewPopupManager>("UI/itemViewPopup")
            .initViewItemPopup(itemPicture(id), itemName(id));
    };
    Object& button = cell.button(Kit::windowCell, {}, view, {.size = size, .name = "item"}).object();
    cell.sprite(itemPicture(id), {0, 6}).object().setParent(button);
    cell.label(std::to_string(Items<Id>::held().get(id)), {50, -54}, within(Type::number, {64, 46}))
        .object()
        .setParent(button);
}

}

void ItemPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {670, 1060}, text("아이템", "Items"));
    const auto changed = [this](int tab) {
        tab == 0 ? _activeItemTap<ITEM_ID>() : _activeItemTap<PET_EXP_ITEM_ID>();
    };
    const TabBar& tabs = tabBar(window, {0, 424}, 600,
                                {{text("코인", "Coins"), "coinTab", Kit::coin},
                                 {text("펫 경험치", "Pet EXP"), "petExpTab", Kit::pet}},
                                0, changed);
    for (int tab = 0; tab < std::ssize(newFlags); ++tab)
        if (user().getOnOff(newFlags[tab]))
            badge(Layout(*this, tabs.button(tab).object()), {104, 32}).showNewAnimation();
    window.group(pageHolder, "pages");
    _activeItemTap<ITEM_ID>();
}

template <class Id> void ItemPopupManager::_activeItemTap()
{
    const Layout ui = renewedGroup(Layout(*this, *pageHolder), page, "page");
    layoutBuffGauge(ui.group("buff", {0, 304}), std::is_same_v<Id, ITEM_ID>);
    std::vector<Id> items;
    for (const auto& [id, item] : Items<Id>::catalogue()) items.push_back(id);
    scrollGrid(ui, {0, -136}, {.view = {600, 700}, .spacing = {190, 190}, .columns = 3},
               static_cast<int>(items.size()),
               [items](const Layout& cell, int index) { layoutItemCell(cell, items[index]); });
}

void ItemPopupManager::onSelectClose()
{
    for (const ONOFF_ID flag : newFlags)
        if (user().getOnOff(flag)) user().updateOnOff(flag, false, true);
    Popup::onSelectClose();
}

void ItemViewPopupManager::initViewItemPopup(std::string_view picture, std::string_view name)
{
    const Layout window = titledWindow(Layout(*this), {560, 580}, text("아이템", "Item"));
    window.sprite("reward_stage", {0, 44});
    window.sprite("reward_podium", {0, -88});
    window.sprite(picture, {0, 56}).object().scale = {2, 2};
    window.label(name, {0, -200}, within(Type::heading, {480, 96}));
}

}
