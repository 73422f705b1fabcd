#include "game/events/spring2023/EventSpring2023Manager.h"

#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/profile/save_format.h"

#include <algorithm>
#include <climits>
#include <sstream>

template <>
inline constexpr std::string_view savedOwner<spring2023::EVENTSPRING_MISSION_TYPE> = "EventSpring2023Manager";

namespace save_format {
using SpringRecord = spring2023::EventSpring2023MissionSaveInfo;
template <> std::string makeClassName<SpringRecord>()
{
    return "EventSpring2023Manager+EventSpring2023MissionSaveInfo";
}
template <> std::string qualifiedName<SpringRecord>()
{
    return "[" + className<SpringRecord>() + std::string(programLibrary) + "]";
}
template <> Type typeOf<SpringRecord>() { return {Kind::ProgramClass, 0, className<SpringRecord>()}; }
}

namespace spring2023 {
namespace {

using MissionType = EVENTSPRING_MISSION_TYPE;
using Columns = std::array<int, columnCount>;

constexpr auto missionsKey = EVENT_STRING_ID::EVENT_STRING2023_MISSION;
constexpr auto setsKey = EVENT_STRING_ID::EVENT_SPRING2023_REWARD_SET;
constexpr auto takenKey = EVENT_STRING_ID::EVENT_SPRING2023_REWARD_COUNT;

// clang-format off
constexpr EventSpring2023MissionInfo missionInfos[missionCount] = {
    // …, coins, step, first target, growths
    {"일일 출석", "Daily", Kit::calendar, 100, 0, 1, 0},
    {"계단 오르기", "Total", "icon_spring2023_stairs", 100, 2000, 2000, 9},
    {"1:1 PVP에서 승리", "1:1 PVP WIN", Kit::crown, 100, 3, 3, 9},
    {"4인 PVP에서 점수획득", "4PVP Score", Kit::trophy, 100, 6, 6, 9},
    {"4인 협동전 승리", "4Team_Win", Kit::medal, 100, 1, 2, 8},
    {"광고 시청", "Advertising", Kit::video, 200, 1, 2, 3},
};

constexpr Reward rewardSets[setCount][rewardsPerSet] = {
    {Reward::gems(200), Reward::gems(500), Reward::gems(200), Reward::pet(PET_ID::PET_CROWTIT)},
    {Reward::coins(1000), Reward::coins(2000), Reward::coins(1000), Reward::skin(CHAR_ID::CHAR_PLUMBER, 4)},
    {Reward::gems(200), Reward::gems(500), Reward::gems(200), Reward::gems(1000)},
    {Reward::coins(1000), Reward::coins(2000), Reward::coins(1000), Reward::skin(CHAR_ID::CHAR_HULA, 2)},
    {Reward::customPoints(100), Reward::customPoints(200), Reward::customPoints(100), Reward::customPoints(500)},
    {Reward::customPoints(100), Reward::customPoints(200), Reward::customPoints(100), Reward::stairs(RIZUDO_ID::MAYLILY)},
    {Reward::crystals(100), Reward::crystals(200), Reward::crystals(100), Reward::crystals(500)},
    {Reward::coins(1000), Reward::coins(2000), Reward::coins(1000), Reward::skin(CHAR_ID::CHAR_VAMPIRE, 4)},
    {Reward::gems(200), Reward::gems(500), Reward::gems(200), Reward::gems(1000)},
    {Reward::crystals(100), Reward::crystals(200), Reward::crystals(100), Reward::buttons(BUTTON_SKIN_ID::FLOWER)},
    {Reward::customPoints(100), Reward::customPoints(200), Reward::customPoints(100), Reward::customPoints(500)},
    {Reward::coins(1000), Reward::coins(2000), Reward::coins(1000), Reward::skin(CHAR_ID::CHAR_BALLERINA, 7)},
    {Reward::crystals(100), Reward::crystals(200), Reward::crystals(100), Reward::crystals(500)},
    {Reward::crystals(100), Reward::crystals(200), Reward::crystals(100), Reward::map(MAP_ID::MAP_SECRETGARDEN)},
};
// clang-format on

const std::initializer_list<save_format::Member> recordMembers = {
    {"_mission_count", save_format::typeOf<int>()},
    {"_mission_clear", save_format::typeOf<bool>()},
    {"_mission_maxcount", save_format::typeOf<int>()},
    {"_mission_maxnum", save_format::typeOf<int>()}};

bool isSound(const MissionRecords& records)
{
    return records.size() == missionCount && std::ranges::all_of(records, [](const auto& entry) {
               const auto& [type, record] = entry;
               if (number(type) < 0 || number(type) >= missionCount) return false;
               const EventSpring2023MissionInfo& info = missionInfo(type);
               return record.count >= 0 && record.target >= 1 &&
                      record.target <= info.firstTarget + info.step * info.growths &&
                      record.growthsLeft >= 0 && record.growthsLeft <= info.growths;
           });
}

// "0,1,2,3": false unless there is a number from 0 to `most` for each column.
bool readColumns(EVENT_STRING_ID key, int most, Columns& into)
{
    std::istringstream stored(user().getEventStringData(key) + ",");
    for (int& value : into) {
        char comma = 0;
        if (!(stored >> value >> comma) || comma != ',' || value < 0 || value > most) return false;
    }
    return true;
}

void storeColumns(EVENT_STRING_ID key, const Columns& values)
{
    std::string joined;
    for (const int value : values) joined.append(joined.empty() ? "" : ",").append(std::to_string(value));
    user().setEventStringData(key, joined);
}

}

static void writeObject(save_format::Writer& out, std::int32_t id,
                        const EventSpring2023MissionSaveInfo& record)
{
    using namespace save_format;
    out.object(id, className<SpringRecord>(), recordMembers, Kind::ProgramClass);
    writeValue(out, record.count);
    writeValue(out, record.clear);
    writeValue(out, record.target);
    writeValue(out, record.growthsLeft);
}

static void readObject(save_format::Reader& in, EventSpring2023MissionSaveInfo& record)
{
    using namespace save_format;
    in.object(recordMembers);
    readValue(in, record.count);
    readValue(in, record.clear);
    readValue(in, record.target);
    readValue(in, record.growthsLeft);
}

const EventSpring2023MissionInfo& missionInfo(MissionType type) { return missionInfos[number(type)]; }
const Reward& rewardOf(int set, int index) { return rewardSets[set][index]; }

void EventSpring2023Manager::created() { loadData(); }

// What is missing or damaged begins afresh.
void EventSpring2023Manager::loadData()
{
    if (!decodeCollection(user().getEventStringData(missionsKey), eventSpring2023MissionSaveDic) ||
        !isSound(eventSpring2023MissionSaveDic)) {
        initData();
        saveData(true);
    }
    if (readColumns(setsKey, setCount - 1, Setnum) && readColumns(takenKey, closedColumn, SetCount)) return;
    Setnum = {0, 1, 2, 3};
    SetCount = {};
    saveRewardData(true);
}

void EventSpring2023Manager::_checkGetReward()
{
    if (attendDate.get() == hub().getNowDay()) return;
    initData();
    advance(MissionType::DAILY, 1);
    attendDate.set(hub().getNowDay());
    saveData(true);
}

void EventSpring2023Manager::initData()
{
    eventSpring2023MissionSaveDic.clear();
    for (int type = 0; type < missionCount; ++type)
        eventSpring2023MissionSaveDic[MissionType{type}] = {.target = missionInfos[type].firstTarget,
                                                            .growthsLeft = missionInfos[type].growths};
}

void EventSpring2023Manager::saveData(bool flush)
{
    user().setEventStringData(missionsKey, encodeCollection(eventSpring2023MissionSaveDic));
    if (flush) flushSave();
}

void EventSpring2023Manager::saveRewardData(bool flush)
{
    storeColumns(setsKey, Setnum);
    storeColumns(takenKey, SetCount);
    if (flush) flushSave();
}

// --- Missions

void EventSpring2023Manager::advance(MissionType type, int amount)
{
    int& count = eventSpring2023MissionSaveDic.at(type).count;
    count += std::clamp(amount, 0, INT_MAX - count);
}

void EventSpring2023Manager::UpdateEventSpring2023Mission()
{
    const GameScoreInfo& ended = hub().gameScore;
    advance(MissionType::TOTAL, ended.score);
    advance(MissionType::PVP_WIN, ended.isWinPvp);
    advance(MissionType::PVP4_TROPY, ended.fourPvpTropy);
    advance(MissionType::TEAM4_WIN, ended.isWinPveTeam);
    saveData(false);
}

void EventSpring2023Manager::UpdateEventSpring2023AdvertisingMission()
{
    advance(MissionType::ADVERTISING, 1);
    saveData(false);
}

bool EventSpring2023Manager::hasDueMission() const
{
    return std::ranges::any_of(eventSpring2023MissionSaveDic,
                               [](const auto& entry) { return entry.second.isDue(); });
}

bool EventSpring2023Manager::claimMission(MissionType type)
{
    EventSpring2023MissionSaveInfo& record = eventSpring2023MissionSaveDic.at(type);
    if (!record.isDue()) return false;
    if (type == MissionType::DAILY) {
        record.clear = true;
    } else {
        record.count -= record.target;
        if (record.growthsLeft > 0) {
            record.target += missionInfo(type).step;
            --record.growthsLeft;
        }
    }
    rewardCoins.add(missionInfo(type).reward);
    saveData(true);
    return true;
}

// --- The board

int EventSpring2023Manager::openColumns() const
{
    return columnCount - static_cast<int>(std::ranges::count(SetCount, closedColumn));
}

bool EventSpring2023Manager::claimColumn(int column, Callback<> closed)
{
    const auto at = static_cast<std::size_t>(column);
    if (SetCount[at] >= rewardsPerSet || !pay(drawPrice)) return false;
    const Reward& reward = rewardOf(Setnum[at], SetCount[at]++);
    saveRewardData(false); // the grant writes all of it at once
    showRewardPanel(reward, std::move(closed));
    return true;
}

bool EventSpring2023Manager::renewColumn(int column)
{
    const auto at = static_cast<std::size_t>(column);
    if (SetCount[at] != rewardsPerSet) return false;
    const int next = std::ranges::max(Setnum) + 1;
    if (next < setCount) Setnum[at] = next;
    SetCount[at] = next < setCount ? 0 : closedColumn;
    saveRewardData(true);
    return true;
}

}
