#pragma once
#include "game/kit/Popup.h"

namespace newyear2022 {

// The tiger on the mountain path, the six rewards, and the way into the throwing game.
class EventNewyear2022PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectStartButton();
    void onSelectRewardButton();
    void refresh();

    Ref<Object> window, state;
};

}
