/*
 * Checks the mission progress read from the save and rewrites what the mission code couldn't work
 * with. mendRecords goes through the daily, weekly, level and custom records and then the mask of
 * the character track, and leaves sound values alone. mendTrackDay stands apart because its test
 * depends on the current day.
 */
#include "game/meta/missions/mending.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/profile.h"
#include "game/meta/missions/CharacterMissionUIManager.h"
#include "game/meta/missions/ladders.h"
#include "game/profile/UserData.h"
#include "game/profile/profile_number.h"

namespace missions {
namespace {

// A number from a save can be cast to an enum without matching an enumerator; such a value has no
// name.
template <class Enum> bool isKnown(Enum value) { return !enumName(value).empty(); }

void mendDaily()
{
    const auto isSound = [](const DailyMissionData& mission) {
        return isKnown(mission.type) && hub().CharacterPath.find(mission.charID) && mission.count >= 0 &&
               mission.maxCount > 0;
    };
    const std::vector<DailyMissionData> missions = user().getDailyMissionData();
    // One bad mission has the whole day drawn anew. An empty list passes, since all_of holds for
    // it.
    if (missions.size() <= 2 && std::ranges::all_of(missions, isSound)) return;
    const bool wasTaken = user().isGetDailyMissionReward;
    hub().initDailyMission(hub().getNowDay());
    user().isGetDailyMissionReward = wasTaken; // today's box isn't given twice
    user().store(SAVE_DATA::MISSION_DAILY_IS_GET_REWARD);
}

void mendWeekly()
{
    UserData& profile = user();
    // Only the chosen set is dropped here; the mission list is still checked below.
    if (profile.missionWeeklyNowSet && !isKnown(*profile.missionWeeklyNowSet)) {
        profile.missionWeeklyNowSet.reset();
        profile.store(SAVE_DATA::MISSION_WEEKLY_NOW_SET);
    }
    const auto isSound = [](const WeeklyMissionData& mission) {
        // The range test relies on COIN being the first reward type and CHARACTER the last. A type
        // added outside them would be thrown away as damaged.
        return mission.rewardType >= WEEKLY_REWARD_TYPE::COIN &&
               mission.rewardType <= WEEKLY_REWARD_TYPE::CHARACTER && isKnown(mission.characterType) &&
               mission.condition > 0;
    };
    const std::vector<WeeklyMissionData> missions = profile.getWeeklyMissionData();
    // all_of accepts an empty list, so a lost one needs its own test: it counts as lost only once
    // IS_UPDATE_NOW_DAY is set.
    const bool areLost = missions.empty() && profile.iconDictionary.get(ICON_ID::IS_UPDATE_NOW_DAY);
    if (!areLost && missions.size() <= 3 && std::ranges::all_of(missions, isSound)) return;
    profile.weeklyMissionDataList.clear(); // the roulette is due at once
    profile.weeklyMissionUpdateDate = profile.nextWeeklyMissionDay = 0;
    profile.store({SAVE_DATA::MISSION_WEEKLY, SAVE_DATA::MISSION_WEEKLY_UPDATE_DATE,
                   SAVE_DATA::MISSION_WEEKLY_NEXT_DAY});
}

void mendLevels()
{
    for (const MISSION_TYPE track : enumValues<MISSION_TYPE>()) {
        const auto [level, count] = user().getMissionData(track);
        // A bad pair loses its count but keeps a usable level: level 5 with count -3 becomes 5 and
        // 0, level -2 with count 40 becomes 0 and 0.
        if (level >= 0 && count >= 0) continue;
        user().setMissionData(track, std::max(level, 0), 0);
        user().store(SAVE_DATA::MISSION_LEVEL);
    }
    constexpr ProfileNumber customLevel = INTEGER_ID::MISSION_CUSTOM_LEVEL;
    // The maximum itself is valid and means that all levels are claimed. A stored 57 becomes 40,
    // and -1 becomes 0.
    if (customLevel.get() < 0 || customLevel.get() > MISSION_CUSTOM_MAX_LEVEL)
        customLevel.set(std::clamp(customLevel.get(), 0, MISSION_CUSTOM_MAX_LEVEL));
}

}

void mendRecords()
{
    mendDaily();
    mendWeekly();
    mendLevels();
    constexpr ProfileNumber mask = INTEGER_ID::CHARMISSION_REWARD_CHARACTER;
    // Zero is left as it is, and a number that belongs to no mask is replaced by it.
    if (mask.get() != 0 && !isMask(CHAR_ID{mask.get()})) mask.set(0);
}

void mendTrackDay()
{
    constexpr ProfileNumber completeDay = INTEGER_ID::CHARMISSION_COMPLETE_DAY;
    // A day in the past is kept. With today at 300, a stored 900 becomes 300.
    if (completeDay.get() > hub().getNowDay()) completeDay.set(hub().getNowDay());
}

}
