#pragma once
#include "game/modes/adventure/rules/records.h"

namespace adventure {

constexpr std::string_view missionPath = "Event/EventAdventure/AdventureMissionPopupPrefab";
constexpr std::string_view dailyMissionPath = "Event/EventAdventure/AdventureDailyMissionPopupPrefab";

// Pets that were brought home, or monsters that were kicked, are exchanged for diamonds again and again.
struct CollectionMission
{
    ADVENTURE_TYPE map{};
    MissionInfo info;
    Words words; // a title, and on the next lines who asks for it

    int count() const;
    int goal() const;
    bool isDue() const { return count() >= goal(); }
    bool exchange() const; // false when it isn't due
};
std::vector<const CollectionMission*> missionsOf(ADVENTURE_TYPE adventureID);

dailyMissionSaveInfo& dailyMissionOf(ADVENTURE_TYPE adventureID);
inline bool isDailyRewardDue(const dailyMissionSaveInfo& daily)
{
    return !daily.isClear && daily.nowCount >= daily.maxCount;
}

}
