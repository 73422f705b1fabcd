#pragma once
#include "game/kit/Popup.h"
#include "game/modes/team/members.h"

namespace team_mode {

// Before every run: the three slots with their members' levels, and the start.
class TeamModePopupUIManager : public Popup
{
public:
    static constexpr std::string_view path = "TeamMode/teamModeUIPrefab";

    void initTeamModeUI(bool isResultPopup);
    void onSelectClose() override;

private:
    void _updateInfo(TEAM_SLOT_ID slotID, bool isEquipEffect);
    void _showTeamModeSelectUI(TEAM_SLOT_ID slotID);
    void onSelectStart();

    std::array<Ref<Object>, slots.size()> teamSlotUIList;
    Ref<Button> startButton;
    bool _isResultPopup = false;
};

}
