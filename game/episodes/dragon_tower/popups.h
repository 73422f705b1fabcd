#pragma once
#include "game/kit/Popup.h"

#include <string_view>

namespace dragon_tower {

// Greets a player once.
class EventDragontowerInfoManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

// The part of the tower where the party is, with the rewards beside their floors.
class EventDragontowerMapManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

// On the last floor the tower itself is knocked down.
class EventDragontowerRewardPopupManager : public Popup
{
public:
    void initEventDragontowerRewardPopup(Callback<> fallen);
    void onSelectClose() override {}
};

void announce(const Layout& ui, int floor, std::string_view words); // above a milestone's scene

}
