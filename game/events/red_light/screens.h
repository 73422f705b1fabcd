#pragma once
#include "game/kit/Popup.h"
#include "game/results/banked/PlainResult.h"

namespace red_light {

// The round that comes next, the track of prizes, and the way into the run.
class EventRedlight2021PopupManager : public Popup
{
public:
    void initEventRedlight2021Popup();

private:
    void _updateRedlightPopup();

    Ref<Object> window, rewardPanel;
};

// Pays a cleared round, and offers the next one or another try.
class EventRedlight2021ResultUIManager : public PlainResult
{
public:
    void initEventRedlight2021ResultUI();
};

}
