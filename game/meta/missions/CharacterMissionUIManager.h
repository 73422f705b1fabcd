#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"
#include "game/kit/templates.h"

namespace missions {

// The track towards a mask character, which the items of random missions fill.
class CharacterMissionUIManager : public Popup
{
public:
    void initCharacterMissionUI();

private:
    void layoutReward(const Layout& window);
    void updateTrack();
    void onSelectGetMission();
    void onSelectComplete();

    Ref<Object> trackPanel, track;
};

constexpr std::string_view characterMissionPath = "UI/characterMissionUIPrefab";
constexpr std::string_view dashSelectPath = "UI/DashCharacterSelectPrefab";

bool isMask(CHAR_ID charID);
void initSelectDash(Object& object, const Opening& with); // the roulette that picks the mask
void previewSelectDash();
void onShowCharacterMissionPopup(); // that roulette first, while none is picked

}
