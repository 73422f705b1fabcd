#pragma once
#include "game/events/christmas2019/event.h"
#include "game/kit/Popup.h"

namespace christmas2019 {

// The tree with what hangs on it. It is busy while a decoration is made.
class EventChristmasManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmas() { updateChristmasDeco(); }
    void onSelectClose() override;

private:
    void updateChristmasDeco();
    void onSelectDecoButton();
    void _buyDeco(const Decoration& decoration);
    void _showReward(const Reward& reward);

    Ref<Object> tree, decoList, exchangePanel, greeting;
};

}
