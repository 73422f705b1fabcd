#pragma once
#include "game/kit/Popup.h"

namespace online {

// Opens boxes for tokens, and shows the track of special prizes.
class PveTeamRewardPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void refresh();
    void RewardButton();

    Ref<Object> content, track;
};

}
