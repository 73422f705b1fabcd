#include "game/profile/UserData.h"

// Operations of the profile whose folder doesn't exist yet. Whoever builds one defines it there and takes it
// away here; the file ends up empty.

template <class T = void> static T later(std::string_view operation)
{
    logOnce("not built yet: " + std::string(operation));
    return T();
}

std::array<float, 3> UserData::getStageSpeed(STAGE_MODE_ID) const
{
    return later<std::array<float, 3>>("getStageSpeed");
}
std::vector<int> UserData::getStageRizudoList(STAGE_MODE_ID) const
{
    return later<std::vector<int>>("getStageRizudoList");
}
void UserData::updateItemData(const std::string&) { later("updateItemData"); }
bool UserData::getIsCompleteSetMission() const { return later<bool>("getIsCompleteSetMission"); }
void UserData::checkIsCompleteMission() { later("checkIsCompleteMission"); }
void UserData::_hideVideoAds() { later("_hideVideoAds"); }
