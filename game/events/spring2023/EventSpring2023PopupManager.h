#pragma once
#include "game/events/spring2023/EventSpring2023Manager.h"
#include "game/kit/Popup.h"

class Button;
class ClipPlayer;
class NewEffectManager;

namespace spring2023 {

// The board. It is busy from the press of the draw button until the reward has been seen.
class EventSpring2023PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void InitEventSpringPopup();

private:
    void OncheckMission();
    void UpdateRewardCoin();
    void RewardCollection();
    void showColumn(const Layout& ui, int column);
    void lightUp(std::string_view state);

    void onSelectRewardButton();
    void onSelectMissionButtton();
    void select(int column);
    Routine runLight();
    Routine _showRewardAnim();

    int RewardIndex = 0;
    Ref<Object> shelf, columns, RewardSelect, objRewardEffectPanel;
    std::array<Ref<Object>, columnCount> SetCellMove;
    std::array<Ref<ClipPlayer>, 2> Light;
    Ref<ClipPlayer> selectFrame, rewardEntrance;
    Ref<Button> rewardButton;
    Ref<NewEffectManager> missionBadge;
};

}
