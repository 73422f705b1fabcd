#include "game/modes/sets/popups.h"

#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/figures.h"
#include "game/kit/menus.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"
#include "game/screens/episodes/EpisodeResult.h"

namespace sets {
namespace {

// Where the feet of a set's figures are, from the back row to the front.
constexpr Vec2 standings[] = {{-215, -135}, {0, -135}, {215, -135}, {-110, -295}, {105, -295}, {250, -295}};

ClipPlayer& figureOf(const Layout& ui, const Reward& goods, Vec2 at, float size)
{
    if (goods.type == MYSTERY_ITEM_TYPE::PET) return petFigure(ui, goods.petID, at, size);
    return characterFigure(ui, goods.charID, goods.skinIndex, at, size);
}

}

void itemTotals(const Layout& ui, const SetTheme& theme, float y)
{
    currencyBar(ui, {316, y}, {theme.items.rbegin(), theme.items.rend()});
}

void SetCollectionSelectPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 960}, text("세트 콜렉션", "Set Collection"));
    for (int index = 0; const auto id : {SET_COLLECTION_ID::cooking, SET_COLLECTION_ID::pirate}) {
        const SetTheme& theme = themeOf(id);
        Button& button = window.button(theme.picture("card"), gridCell(index++, 1, {0, 420}, {0, 190}),
                                       [this, &theme] { _selectCell(theme); }, {.name = enumName(id)});
        const Layout cell(*this, button.object());
        for (int place = 0; const SetProduct& product : theme.products.first(4))
            figureOf(cell, product.goods, gridCell(place++, 4, {138, 0}, {0, -170}), 1.3f);
        cell.sprite(theme.band, {0, 146}, {400, 72});
        cell.label(theme.name.told(), {0, 153}, within(Type::number, {290, 46}));
        if (theme.isFeatured()) featuredBadge(cell, {180, 84});
    }
}

void SetCollectionSelectPopupManager::_selectCell(const SetTheme& theme)
{
    if (object().isDying()) return;
    openTemplate(theme.popupPath);
    onSelectClose();
}

void SetCollectionPopupManager::showPopup(SET_COLLECTION_ID id)
{
    theme = &themeOf(id);
    const Layout ui = titledWindow(Layout(*this), {680, 1080}, theme->name.told(), {.band = theme->band});
    window = ui.root();
    itemTotals(ui, *theme, 432);
    clipSprite(ui, theme->picture("scene"), {0, 60});
    ui.label(text("계단에서 재료를 모아 상점에서 세트를 완성하세요!",
                  "Collect items on the stairs and trade them for the set!"),
             {0, -296}, within(Type::small, {610, 60}));
    dailyPlayButton(ui, {110, -428}, theme->plays,
                    [this] {
                        if (!shop && !object().isDying() && theme->startRun()) object().destroy();
                    },
                    {.size = {390, 120}});
    refresh();

    hub().selectSetCollectionID = id;
    enterEventMode(MODE_ID::SETCOLLECTION_MODE);
    if (id == SET_COLLECTION_ID::pirate && !user().getOnOff(ONOFF_ID::IS_NEW_SETCOLLECTION)) {
        user().updateOnOff(ONOFF_ID::IS_NEW_SETCOLLECTION, true, true);
        refreshMenus();
    }
}

// What a purchase changes: who stands in colour, and whether there is more to buy.
void SetCollectionPopupManager::refresh()
{
    const Layout ui = renewedGroup(Layout(*this, *window), changing, "collection");
    const Layout scene = ui.group("figures", {0, 60});
    for (std::size_t index = 0; index < std::size(standings); ++index) {
        const Reward& goods = theme->products[index].goods;
        figureOf(scene, goods, standings[index], 1.6f).sprite().grey = !isOwned(goods);
    }
    const bool checkPurchase = std::ranges::any_of(
        theme->products, [this](const SetProduct& product) { return theme->canBuy(product); });
    ui.button(checkPurchase ? Kit::buttonYellow : Kit::buttonBlue, {-206, -428}, [this] { onSelectShop(); },
              {.size = {210, 120}, .caption = text("상점", "Shop"), .icon = Kit::shop, .name = "setShop"});
    if (checkPurchase) badge(ui.group("shopNotice"), {-116, -376}).showNoticeAnimation();
}

void SetCollectionPopupManager::onSelectShop()
{
    if (!shop)
        shop = openTemplate(shopPath, {.id = number(theme->id), .closed = {this, [this] { refresh(); }}});
}

void SetCollectionPopupManager::onSelectClose()
{
    if (object().isDying()) return;
    Popup::onSelectClose();
    leaveEventMode();
    openTemplate(selectPath);
}

}
