#pragma once
#include "engine/layout.h"
#include "game/events/christmas2020/event.h"
#include "game/kit/Popup.h"

namespace christmas2020 {

// The twelve rewards, wrapped until they are owned, and the way into the run.
class EventChristmas2020PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmas2020Popup();

    // Shows the hint's picture in the popup itself. The boxes open Santa's popup instead.
    void _completeTextBgAnimation();
    REWARD_ID _selectHiddenRewardID{};

private:
    void addCell(const Layout& ui, REWARD_ID id, Vec2 at);
    void _onSelectCell(REWARD_ID id);
    void onSelectPlayButton();

    Ref<Object> playPanel, scenePanel, hint;
};

// Santa hints at how a hidden reward is won.
class EventChristmas2020HintPopupManager : public Popup
{
public:
    void initEventChristmas2020HintPopup(REWARD_ID id);
    void layout(Layout& ui) override;

private:
    Ref<Object> hint;
    Ref<Label> descriptionLabel;
};

}
