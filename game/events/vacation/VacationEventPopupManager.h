#pragma once
#include "game/events/vacation/exchange.h"
#include "game/kit/Popup.h"

namespace vacation {

// The four offers and the button that buys the chosen one. It closes by itself when the last thing is sold.
class VacationEventPopupManager : public Popup
{
public:
    void initVacationPopup();

private:
    void refresh();
    void offerCell(const Layout& cell, EVENT_REWARD id);
    void onSelectBuyButton();

    std::optional<EVENT_REWARD> _selectedEventReward;
    Ref<Object> window, contents;
};

}
