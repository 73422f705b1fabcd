#pragma once
#include "engine/layout.h"
#include "game/events/vacation/exchange.h"

namespace vacation {

// The four offers and the button that buys the chosen one. It isn't on the popup stack: it goes by its close
// button, and when the last thing is sold.
class VacationEventPopupManager : public Component
{
public:
    void initVacationPopup();

    Callback<> closed;

private:
    void refresh();
    void offerCell(const Layout& cell, EVENT_REWARD id);
    void onSelectBuyButton();
    void closePopup();

    std::optional<EVENT_REWARD> _selectedEventReward;
    Ref<Object> window, contents;
};

}
