#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"
#include "game/meta/collection/altar/mission.h"

namespace collection {

// The altar: the mission's character in the clothes of its title, and the ways to get on with it.
class CharTitleMissionPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initCharTitleMissionPopup();

private:
    void showMission();
    void showComingSoon(const Layout& ui);
    void showChangeButton(const Layout& ui);
    void _missionInfoSetting();
    void showBlessing(const Layout& ui, bool isComplete);
    Routine CorTimer(int secondsLeft);
    Routine CorBuffColorEffect();

    void onSelectRewardButton();
    void onSelectShortcuts();
    void onSelectShowVideo();
    void onSelectChangeTitleVideo();

    Ref<Object> scene, panel, onAltar, details;
    Ref<Label> timeLabel, targetLabel;
    Running corTimer, corColorEffect;
};

// What the altar opens over itself.
void showAltarInfo();
void showMissionCondition(const Title& mission, Callback<> toShop); // what is missing for its run
void showTitleUnlock(const Title& title, Callback<> closed);

}
