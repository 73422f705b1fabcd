#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace missions {

// The mission popup: a bar of tabs with their badges, and the page of the chosen one.
class MissionManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void updateMissionPopup(MAIN_MISSION_TYPE type);
    void onSelectMissionCharacter(); // nothing feeds this tab, so the bar has no button for it
    void onSelectClose() override;

    // For the tabs
    void _updateMissionNew();
    void _moveCharacterShop(CHAR_ID charID);

private:
    void showTab(int index);
    Layout newPage(std::string_view description);

    Ref<Object> window, page;
    Ref<Label> descriptionLabel;
    std::vector<Ref<NewEffectManager>> badges;
};

constexpr std::string_view missionPath = "UI/missionUIPrefab";

void showMissionUI(MAIN_MISSION_TYPE missionType, Callback<> closed = {});
void onMissionButtonTouch(); // opens the first tab whose rewards aren't all taken

}
