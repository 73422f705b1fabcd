#pragma once
#include "game/kit/Popup.h"

class ClipPlayer;

namespace halloween2022 {

// The doctor's cauldron, which boils candies into rewards.
class EventHalloween2022PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void InitEventHalloween2022Popup();

private:
    void UpdateRewardItem();
    void onSelectRewardButton();
    void _completeRewardAnimation();

    Ref<Object> paper, rewards;
    Ref<ClipPlayer> aniRewardEffect; // shown while an exchange is on its way
};

}
