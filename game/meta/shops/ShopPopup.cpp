#include "game/meta/shops/ShopPopup.h"

#include "engine/button.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/screens/UISpriteMgr.h"

void ShopPopup::buildShop(const Layout& ui, const Shelf& goods)
{
    shelf = goods;
    ui.edge({-1, 1}, "shopBack")
        .button(Kit::roundDark, {54, -56}, [this] { onSelectClose(); },
                {.size = {84, 88}, .icon = Kit::back, .name = "close"});
    currencyBar(ui.edge({1, 1}, "shopMoney"), {-16, -56});

    const Layout panel = ui.edge({0, -1}, "window", {0, 366});
    panel.window(Kit::window, {700, 716});
    list =
        scrollGrid(panel, {0, 132},
                   {.view = {654, 400}, .spacing = shelf.spacing, .columns = static_cast<int>(shelf.columns)},
                   static_cast<int>(shelf.goods), [this](const Layout& cell, int index) {
                       buildCell(cell, {}, static_cast<std::size_t>(index));
                   });
    panel.group(detailsPlace, "detailsPlace", {0, -212});
}

void ShopPopup::scrollTo(std::size_t index) { list->scrollTo(static_cast<int>(index)); }

Layout ShopPopup::emptyDetails() { return renewedGroup(Layout(*this, *detailsPlace), details, "details"); }

void ShopPopup::showSale(const Layout& ui, Vec2 buttonAt, float percent)
{
    if (percent <= 0) return;
    const Layout tag = ui.group("sale", buttonAt + Vec2{194, 20});
    tag.root().rotation = -8;
    tag.sprite(Kit::buttonRed, {}, {112, 62});
    tag.label("-" + std::to_string(static_cast<int>(percent)) + "%", {0, 5},
              within(Type::onPicture, {96, 44}));
}

void ShopPopup::onSelectClose()
{
    changeScreen(UI_SCENE::UI_START);
    object().destroy();
}

// The arrow keys look at the next one.
void ShopPopup::checkKeys()
{
    const auto& open = GameData::Instance()->popupUIList;
    if (open.empty() || open.back().get() != this) return; // something covers the shop
    const Input& input = world().input();
    const int way = input.wentDown(Key::Right) - input.wentDown(Key::Left);
    if (way == 0) return;
    const std::size_t index = (chosen() + shelf.goods + static_cast<std::size_t>(way)) % shelf.goods;
    choose(index);
    scrollTo(index);
}

void ShopPopup::frame() { checkKeys(); }

void ShopPopup::updateCells() { list->refresh(); }
