#pragma once
#include "game/events/christmas2020/boxes.h"
#include "game/kit/Popup.h"

class AnimationManager;

namespace christmas2020 {

constexpr std::string_view rewardPath = "Event/EventChristmas2020/EventChristmas2020RewardPrefab";

void showEventChristmas2020RewardPopup();

std::string boxPicture(BOX_ID id); // closed; + "_on" and 1…9 as it opens

// Three closed boxes, of which one is selected and opened. A run's result follows.
class EventChristmas2020RewardManager : public RunPopup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmas2020Reward();
    void onSelectClose() override {} // a box has to be taken

private:
    void _selectBox(int index);
    void onSelectRewardButton();
    void _getReward();
    void _completeGetReward();

    BoxOffer offer;
    int _index = 0;
    std::vector<Ref<AnimationManager>> _giftBoxList;
    Ref<Object> boxPanel, selectCell;
    Ref<Button> rewardButton;
};

}
