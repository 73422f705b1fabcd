#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace newyear2023 {

// The first sunrise of the year, a strip with a card for each day, and the stairs that today's card asks for.
class EventNewyear2023PopupManager : public PopupUI
{
public:
    void layout(Layout& ui) override;
    void showPopup() override;

private:
    void onSelectRewardButton();
    void _updateGuage();
    void _updateRewardCellList();

    Ref<Label> date;
    Ref<CountGauge> guageBar;
    Ref<Button> rewardButton;
    Ref<ScrollView> scrollView;
    Ref<Object> cellPanel;
};

}
