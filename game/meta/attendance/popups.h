#pragma once
#include "game/core/ids/rewards.h"
#include "game/kit/Popup.h"

class Button;

// What opens over the calendar. Like it, neither closes by the back key.
namespace attendance {

// The coins or gems of the day, which are granted already, and the video that doubles them.
class AttendRewardPopupManager : public Popup
{
public:
    void initAttendRewardPopup(MONEY_TYPE moneyType, int count);
    void onSelectClose() override {}

private:
    void completeLoadVideo(bool isLoaded);
    void onSelectVideo();
    void close();

    MONEY_TYPE _moneyType{};
    int _count = 0;
    Ref<Object> rewardPanel, rewardLargePanel;
};

// The thanks after the very last check-in.
class AttendCompletePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initAttendCompletePopup(Callback<> onClose);
    void onSelectClose() override {}

private:
    Ref<Button> okButton;
};

}
