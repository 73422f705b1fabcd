#pragma once
#include "engine/layout.h"

namespace slots {

constexpr std::string_view rewardSlotPath = "UI/rewardSlotUIPrefab";

// Stands beside the score while a video is loaded, and counts down to the next spin.
class RewardSlotButtonManager : public Component
{
public:
    void checkVideoAds();
    void hideUnityAdsButton() { object().setActive(false); }
    void frame() override;

private:
    void initRewardSlotButton();
    Layout layoutButton(std::string_view paper);
    void _playSlotButtonAnimation();
    void onSelectRewardSlotButton();

    Ref<Object> look;
    Ref<Label> timeLabel;
    bool _isActiveTimeLabel = false;
};

void offerRewardSlot(const Layout& place);

}
