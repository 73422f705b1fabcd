#pragma once
#include "game/kit/Popup.h"
#include "game/kit/rewards.h"

// Shows one reward that was granted already. Somebody new, a skin or a map can be put on at once.
class RewardManager : public Popup
{
public:
    void showRewardPopup(const Reward& reward, const RewardLook& look, Callback<> closePanel);
    void onSelectButton();
    void onSelectClose() override;

private:
    void completeOpenPopup() override;
    void layoutReward(const Layout& stage, const RewardLook& look);
    void layoutMarks(const Layout& stage, const RewardLook& look);

    Reward reward;
    Callback<> _closePanel, chosen;
};
