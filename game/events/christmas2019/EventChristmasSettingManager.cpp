/*
 * Offers the five decorations for gift boxes and reports the one bought. Touching a cell stores
 * the decoration, moves the yellow frame behind it and decides whether the buy button can be used.
 * Buying pays first, then closes the popup, and last answers the tree popup, which plays the clip.
 */
#include "game/events/christmas2019/EventChristmasSettingManager.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace christmas2019 {
namespace {
constexpr Vec2 cellSize{170, 200};
}

void EventChristmasSettingManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {620, 800}, text("장식 교환", "Decorations"), {.band = Kit::titleBandRed});
    window.label(text("선물상자를 모아\n장식과 교환하세요", "Collect gift boxes\nto decorate christmas tree"),
                 {0, 284}, within(Type::words, {540, 80}));
    // At 192 by 226 the frame stands out from a cell by 11 at the sides and 13 above and below.
    window.group(selectCell, "selectCell").sprite(Kit::buttonYellow, {}, cellSize + Vec2{22, 26});
    selectCell->setActive(false);
    for (const Decoration& decoration : decorations) {
        const int index = number(decoration.id);
        // Indices 0 to 2 fill a row of three at height 122, and 3 and 4 a row of two at -98. Cells
        // 170 wide at steps of 188 leave gaps of 18.
        const Vec2 at =
            index < 3 ? gridCell(index, 3, {188, 0}, {0, 122}) : gridCell(index - 3, 2, {188, 0}, {0, -98});
        addCell(window, decoration, at);
    }
    currencyBar(window, {-66, -300}, {giftBoxes});
    window.button(
        selectButton, Kit::buttonGreen, {116, -300}, [this] { onSelectBuyButton(); },
        {.size = {320, 110}, .caption = text("교환하기", "Exchange"), .captionSize = 38, .name = "buy"});
    // Nothing is selected yet.
    selectButton->setUsable(false);
}

void EventChristmasSettingManager::addCell(const Layout& ui, const Decoration& decoration, Vec2 at)
{
    const std::string name(enumName(decoration.id));
    const bool isComplete = isOnTree(decoration);
    // The callback keeps a reference to decoration, and selected later keeps its address, so
    // addCell needs an element of the lasting table and not a temporary.
    Button& button = ui.button(isComplete ? Kit::windowCellOff : Kit::windowCell, at,
                               [this, &decoration, at] { _onSelectCell(decoration, at); },
                               {.size = cellSize, .name = name});
    const Layout cell(*this, button.object());
    cell.sprite("ui_event_christmas_item_" + name, {0, 26});
    amount(cell, giftBoxes.icon(), decoration.price, {0, -60});
    // The centre lies at 59, 74, so a mark of 52 by 52 ends exactly at the cell's corner, 85, 100.
    if (isComplete) cell.sprite(Kit::checkOn, cellSize * 0.5f - Vec2{26, 26}, {52, 52});
}

void EventChristmasSettingManager::_onSelectCell(const Decoration& decoration, Vec2 at)
{
    selected = &decoration;
    selectCell->position = at;
    selectCell->setActive(true);
    selectButton->setUsable(canBuy(decoration));
}

void EventChristmasSettingManager::onSelectBuyButton()
{
    // buyDecoration stands last because it spends the boxes: a press with nothing selected, or
    // while the popup is going away, must not reach it.
    if (!selected || object().isDying() || !buyDecoration(*selected)) return;
    onSelectClose();
    _buyDeco.answer(*selected);
}

}
