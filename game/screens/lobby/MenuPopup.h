#pragma once
#include "game/kit/Popup.h"
#include "game/kit/menus.h"

// The sub-menu, the special menu and the news: a card for each of their buttons. Whichever leads on closes
// the menu first.
class MenuPopup : public Popup
{
public:
    void initMenuPopup(Entry opener, const std::vector<const MenuRow*>& rows);
};
