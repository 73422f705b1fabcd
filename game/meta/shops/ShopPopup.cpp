#include "game/meta/shops/ShopPopup.h"

#include "engine/button.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/screens/UISpriteMgr.h"

constexpr Vec2 listSize{654, 400};

void ShopPopup::buildShop(const Layout& ui, const Shelf& goods)
{
    shelf = goods;
    rows.resize((shelf.goods + shelf.columns - 1) / shelf.columns);
    ui.edge({-1, 1}, "shopBack")
        .button(Kit::roundDark, {54, -56}, [this] { onSelectClose(); },
                {.size = {84, 88}, .icon = Kit::back, .name = "close"});
    currencyBar(ui.edge({1, 1}, "shopMoney"), {-16, -56});

    const Layout panel = ui.edge({0, -1}, "window", {0, 366});
    panel.window(Kit::window, {700, 716});
    panel.sprite(Kit::windowList, {0, 132}, listSize + Vec2{14, 14});
    panel.scroll(list, {0, 132}, listSize);
    list->setLength(static_cast<float>(rows.size()) * shelf.spacing.y + 10);
    panel.group(detailsPlace, "detailsPlace", {0, -212});
}

void ShopPopup::scrollTo(std::size_t index)
{
    const auto row = static_cast<float>(index / shelf.columns);
    list->scrollTo((row + 0.5f) * shelf.spacing.y - listSize.y / 2);
}

Layout ShopPopup::emptyDetails()
{
    if (details) {
        details->setActive(false);
        details->destroy();
    }
    return Layout(*this, *detailsPlace).group(details, "details");
}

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

// A row is built when it first comes into view.
void ShopPopup::frame()
{
    checkKeys();
    const float top = list->offset(), bottom = top + listSize.y;
    for (std::size_t row = 0; row < rows.size(); ++row) {
        const float start = static_cast<float>(row) * shelf.spacing.y;
        const bool isSeen = start + shelf.spacing.y > top && start < bottom;
        if (isSeen && !rows[row]) buildRow(row);
        if (rows[row]) rows[row]->setActive(isSeen);
    }
}

void ShopPopup::buildRow(std::size_t row)
{
    const float y = -(static_cast<float>(row) + 0.5f) * shelf.spacing.y - 5;
    const Layout line = Layout(*this, list->content()).group(rows[row], "row", {0, y});
    const std::size_t first = row * shelf.columns, last = std::min(shelf.goods, first + shelf.columns);
    for (std::size_t index = first; index < last; ++index)
        buildCell(line,
                  gridCell(static_cast<int>(index - first), static_cast<int>(shelf.columns), shelf.spacing),
                  index);
}

void ShopPopup::updateCells()
{
    for (Ref<Object>& row : rows) {
        if (!row) continue;
        row->setActive(false);
        row->destroy();
        row = nullptr;
    }
}
