#pragma once
#include "game/kit/Popup.h"

class Label;

enum class RANDOM_REWARD_TYPE { RANDOM_MISSION_ITEM, GEM, GOLD, CRYSTAL };

// What a random mission has brought; a video doubles it.
class RandomRewardUIManager : public Popup
{
public:
    void initRandomRewardUI(RANDOM_REWARD_TYPE randomRewardType, int count,
                            Callback<> completeClose);                 // grants it
    void layoutReward(RANDOM_REWARD_TYPE randomRewardType, int count); // only shows
    void onSelectGetButton() { Popup::onSelectClose(); }
    void onSelectClose() override {}

private:
    void _checkLoadVideo();
    void showVideoButton(bool isShown);
    void onSelectVideoButton();
    void showCount(int count);

    RANDOM_REWARD_TYPE _randomRewardType{};
    int _count = 0;
    Ref<Label> rewardLabel;
    Ref<Object> getButton, videoButton;
};
