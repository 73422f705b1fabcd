#pragma once
#include "game/core/ids/rewards.h"
#include "game/kit/Popup.h"

// Somebody who owns video passes may spend one instead of watching.
class VideoPassPopupManager : public RunPopup
{
public:
    void InitVideoPassPopup(VIDEO_TYPE videoType, Callback<> closeVideoPassAction);
    void VidoePassButton();
    void RewardVideoButton();
    void onSelectClose() override;

private:
    VIDEO_TYPE videoType{};
    Callback<> closeVideoPassAction;
};
