#pragma once
#include "engine/layout.h"
#include "game/events/christmas2021/EventChristmas2021BgManager.h"
#include "game/kit/Popup.h"

namespace christmas2021 {

// The room, which is dragged sideways, the snowman before it, and the row of rewards.
class EventChristmas2021PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventChrismas2021Popup();
    void onSelectClose() override;
    void frame() override;

private:
    void layoutRoom(const Layout& window);
    void _updateEvent();
    void _updateSnowmanAnimation();
    void showProgress(const Layout& ui);
    void showCompletePanel(const Layout& ui);

    void onSelectRepairButton();
    void _selectBgObj(EventChristmas2021BgManager& chosen);
    void _getReward(EVENT_CHRISTMAS2021_BG_ID id);
    void onSelectShowmanRewardButton();

    bool _isShowAnimation = false; // from the repair button to its reward; it can't be closed then
    std::vector<Ref<EventChristmas2021BgManager>> _bgObjList;
    Ref<Object> bgOff, completeBg, eventPanel, eventUI, controls;
    Ref<Object> moreLeft, moreRight;
    Ref<ScrollView> bg;
    Ref<ClipPlayer> snowman;
    Ref<Label> snowmanLabel;
    Ref<Button> snowmanRewardButton;
};

}
