#pragma once
#include "game/core/singleton.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <array>
#include <map>

// Missions pay flower coins; each draw on the board spends some and wins the next reward of one of its four
// columns. Here are the event's state and rules, which know nothing of a screen.
namespace spring2023 {

constexpr Currency rewardCoins{EVENT_ID::EVENT_SPRING2023_REWARD_COUNT, "icon_spring2023_coin"};
constexpr ProfileNumber attendDate = EVENT_ID::EVENT_SPRING2023_ATTEND_DATE;
constexpr Price drawPrice{rewardCoins, 100};

enum class EVENTSPRING_MISSION_TYPE { DAILY, TOTAL, PVP_WIN, PVP4_TROPY, TEAM4_WIN, ADVERTISING };
constexpr int missionCount = 6;
constexpr EnumText enumText(EVENTSPRING_MISSION_TYPE)
{
    return {"EVENTSPRING_MISSION_TYPE", ""};
} // for saves

struct EventSpring2023MissionSaveInfo
{
    int count = 0;
    bool clear = false; // claimed for today
    int target = 1;
    int growthsLeft = 0;

    bool isDue() const { return !clear && count >= target; }
};
using MissionRecords = std::map<EVENTSPRING_MISSION_TYPE, EventSpring2023MissionSaveInfo>;

struct EventSpring2023MissionInfo
{
    const char *korean, *english;
    std::string_view icon;
    int reward;
    int step; // by which a claim raises the target
    int firstTarget, growths;
};
const EventSpring2023MissionInfo& missionInfo(EVENTSPRING_MISSION_TYPE type);

constexpr int columnCount = 4, setCount = 14, rewardsPerSet = 4;
constexpr int closedColumn = 5; // as its count of rewards taken
const Reward& rewardOf(int set, int index);

class EventSpring2023Manager : public Singleton<EventSpring2023Manager>
{
public:
    void created() override;

    void UpdateEventSpring2023Mission(); // counts the run that has just ended
    void UpdateEventSpring2023AdvertisingMission();
    bool hasDueMission() const;
    bool claimMission(EVENTSPRING_MISSION_TYPE type);

    bool isOpen(int column) const { return SetCount.at(static_cast<std::size_t>(column)) != closedColumn; }
    int openColumns() const;
    bool claimColumn(int column, Callback<> closed); // pays for its next reward, grants and shows it
    bool renewColumn(int column); // one that is used up takes the next set, or closes after the last
    void _checkGetReward();       // once a day the missions begin anew

    MissionRecords eventSpring2023MissionSaveDic;
    std::array<int, columnCount> Setnum{}, SetCount{}; // each column's set, and the rewards taken from it

private:
    void loadData();
    void initData();
    void advance(EVENTSPRING_MISSION_TYPE type, int amount);
    void saveData(bool flush);
    void saveRewardData(bool flush);
};

inline EventSpring2023Manager& spring()
{
    EventSpring2023Manager& event = *EventSpring2023Manager::Instance();
    event._checkGetReward(); // the game may be open over midnight
    return event;
}

}
