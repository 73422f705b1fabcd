#pragma once
#include "game/kit/Popup.h"

namespace newyear2020 {

// The small board, the pieces of the prize, and the way to a throw.
class EventNewyearManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void refresh();
    void layRewardGuage(const Layout& ui);
    void onSelectPlayYutButton();
    void onSelectCompleteButton();

    Ref<Object> window, state;
};

}
