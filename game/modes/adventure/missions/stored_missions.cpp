#include "game/modes/adventure/missions/stored_missions.h"

#include "game/profile/save_format.h"

// The only record of the game's own that a save holds. Its names and those of its members must not change.
template <> inline constexpr std::string_view savedOwner<adventure::ADVENTURE_TYPE> = "AdventureModeMgr";

namespace save_format {

template <> inline std::string makeClassName<adventure::DAILY_MISSION_TYPE>()
{
    return "AdventureModeMgr+DAILY_MISSION_TYPE";
}

template <> inline std::string makeClassName<adventure::dailyMissionSaveInfo>()
{
    return "AdventureModeMgr+dailyMissionSaveInfo";
}

template <> inline std::string qualifiedName<adventure::dailyMissionSaveInfo>()
{
    return "[" + className<adventure::dailyMissionSaveInfo>() + std::string(programLibrary) + "]";
}

template <> inline Type typeOf<adventure::dailyMissionSaveInfo>()
{
    return {Kind::ProgramClass, 0, className<adventure::dailyMissionSaveInfo>()};
}

}

namespace adventure {

static std::initializer_list<save_format::Member> storedMembers()
{
    using save_format::typeOf;
    static const std::initializer_list<save_format::Member> members = {
        {"_missionItem", typeOf<DAILY_MISSION_TYPE>()},
        {"_text", typeOf<std::string>()},
        {"_nowCount", typeOf<int>()},
        {"_maxCount", typeOf<int>()},
        {"_rewardItem", typeOf<int>()},
        {"_isClear", typeOf<bool>()}};
    return members;
}

static void writeObject(save_format::Writer& out, std::int32_t id, const dailyMissionSaveInfo& mission)
{
    out.object(id, save_format::className<dailyMissionSaveInfo>(), storedMembers(),
               save_format::Kind::ProgramClass);
    writeValue(out, mission.missionItem);
    writeValue(out, mission.text);
    for (const int count : {mission.nowCount, mission.maxCount, mission.rewardItem}) writeValue(out, count);
    writeValue(out, mission.isClear);
}

static void readObject(save_format::Reader& in, dailyMissionSaveInfo& mission)
{
    in.object(storedMembers());
    readValue(in, mission.missionItem);
    readValue(in, mission.text);
    for (int* count : {&mission.nowCount, &mission.maxCount, &mission.rewardItem}) readValue(in, *count);
    readValue(in, mission.isClear);
}

std::string encodeDailyMissions(const DailyMissions& missions) { return encodeCollection(missions); }

DailyMissions decodeDailyMissions(std::string_view stored)
{
    DailyMissions missions;
    decodeCollection(stored, missions);
    return missions;
}

}
