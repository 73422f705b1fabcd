#pragma once
#include "game/kit/Popup.h"
#include "game/kit/menus.h"

namespace event_menu {

// A painted card for each row of Menu::EventMenu that is shown. A touch closes the menu and opens the event.
class EventMenuPopupManager : public Popup
{
public:
    void initEventMenuPopup();

private:
    void addCell(const Layout& window, const MenuRow& row, Vec2 at);
    void _onSelectCell(const MenuRow& row);
};

}
