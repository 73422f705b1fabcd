#pragma once
#include "game/kit/Popup.h"

#include <string>

class ClipPlayer;

namespace christmas2022 {

// The prizes, the snowman who takes the snow, and the way into the run. It is busy while he thanks.
class EventChristmas2022PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmas2022Popup();
    void onSelectClose() override;

    // For OnHttpRequestLevelData of the RequestServer.
    static void HandleOnHttpRequestLevelData(int id, const std::string& answer);

private:
    void onSelectRewardButton();
    void onSelectPlayButton();
    void _completeRewardAnimation();
    void _runSnowmanIdleAnimation();
    void _updateRewardList();

    Ref<ClipPlayer> snowman;
    Ref<Object> rewardPanel, rewards;
};

}
