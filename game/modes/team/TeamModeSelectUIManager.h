#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

namespace team_mode {

// The player's characters, one of whom is put into a slot of the team.
class TeamModeSelectUIManager : public Popup
{
public:
    static constexpr std::string_view path = "TeamMode/teamModeSelectUIPrefab";

    void initTeamModeSelectUI(TEAM_SLOT_ID slotID, Callback<> completeClosePopup); // told of a choice only

private:
    void addPlace(const Layout& row, CHAR_ID charID, Vec2 at);
    void _selectCharacterCell(CHAR_ID charID);

    TEAM_SLOT_ID _slotID{};
    Callback<> _completeClosePopup;
};

}
