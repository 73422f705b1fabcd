#pragma once
#include "game/kit/templates.h"

// The pages of the mission popup.
namespace missions {

class MissionManager;

void showMissionDailyBg(Object& page, MissionManager& popup);
void showMissionWeeklyBg(Object& page, MissionManager& popup);
void showMissionLevelBg(Object& page, MissionManager& popup);
void showMissionSetBg(Object& page, MissionManager& popup);
void showMissionCustomBg(Object& page, MissionManager& popup);
void showMissionCharacterBg(Object& page, MissionManager& popup);

// Points to the dressing room, after the first custom mission.
constexpr std::string_view customInfoPath = "UI/missionCustomInfoPopupPrefab";
void openCustomInfo(Object& object, const Opening& with);

}
