#include "game/meta/shops/scenery/GoodsCollection.h"

#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

#include <algorithm>

void saleMark(const Layout& cell, Vec2 at)
{
    const Layout mark = cell.group("sale", at);
    mark.sprite("ui_character_sale20_1", {}, {51, 51});
    mark.label("%", {}, Type::onPicture);
}

void GoodsCollection::initCollection(std::string_view title, int columns, std::vector<Cell> goods,
                                     Callback<int> onSelect)
{
    _cellList = std::move(goods);
    _onSelect = std::move(onSelect);
    const auto owned = std::ranges::count_if(_cellList, &Cell::isOwned);
    const auto total =
        std::ranges::count_if(_cellList, [](const Cell& cell) { return !cell.picture.empty(); });

    const Layout window = titledWindow(Layout(*this), {660, 960}, title);
    window.sprite(Kit::panelNumber, {0, 386}, {200, 52});
    window.group("count").label(std::to_string(owned) + "/" + std::to_string(total), {0, 386},
                                Type::onPicture);
    const float spacing = columns == 3 ? 195 : 145;
    scrollGrid(window, {0, -50}, {.view = {610, 790}, .spacing = {spacing, spacing}, .columns = columns},
               static_cast<int>(_cellList.size()), [this, spacing](const Layout& ui, int index) {
                   updateCell(ui, _cellList[static_cast<std::size_t>(index)], spacing - 8);
               });
}

void GoodsCollection::updateCell(const Layout& ui, const Cell& cell, float size)
{
    const auto _onSelectCell = [this, id = cell.id] {
        onSelectClose();
        _onSelect.answer(id);
    };
    const bool isLit = cell.isOwned || cell.picture.empty();
    Button& button = ui.button(isLit ? Kit::windowCell : Kit::windowCellOff, {}, _onSelectCell,
                               {.size = {size, size}, .name = cell.name});
    const Layout face(*this, button.object());
    if (cell.picture.empty()) {
        face.label(text("기본", "Default"), {0, 4}, within(Type::words, {size - 20, 44}));
        return;
    }
    fittedSprite(face, cell.picture, {0, 4}, {size - 28, size - 28}).grey = !cell.isOwned;
    if (cell.isOwned) return;
    const Vec2 corner{size / 2 - 28, size / 2 - 28};
    if (cell.isEvent)
        clipSprite(face, "ui_map_event", corner);
    else if (cell.isOnSale)
        saleMark(face, corner);
}
