#include "game/events/event_menu/EventMenuPopupManager.h"

#include "game/kit/NewEffectManager.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace event_menu {
namespace {
constexpr float cellSpacing = 222;
constexpr LabelLook cellTitle{.size = 50, .outline = Type::ink, .outlineWidth = 6, .room = {290, 130}};
}

void EventMenuPopupManager::initEventMenuPopup()
{
    const auto rows = shownRows(Menu::EventMenu);
    const float height = cellSpacing * static_cast<float>(rows.size()) + 100;
    const Layout window =
        titledWindow(Layout(*this), {650, height}, text("이벤트", "Events"), {.band = Kit::titleBandRed});
    float y = height / 2 - 70 - cellSpacing / 2;
    for (const MenuRow* row : rows) {
        addCell(window, *row, {0, y});
        y -= cellSpacing;
    }
}

void EventMenuPopupManager::addCell(const Layout& window, const MenuRow& row, Vec2 at)
{
    Button& button = window.button(row.picture, at, [this, &row] { _onSelectCell(row); }, {.name = row.name});
    const Layout cell(*this, button.object());
    clipSprite(cell, std::string(row.picture) + "_sign", {150, 0});
    cell.label(captionOf(row), {-128, 0}, cellTitle);
    if (row.isNew && row.isNew()) badge(cell, {-240, 86}).showNewAnimation();
}

void EventMenuPopupManager::_onSelectCell(const MenuRow& row)
{
    if (object().isDying()) return;
    onSelectClose();
    press(row);
}

}
