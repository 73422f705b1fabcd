#pragma once
#include "game/core/named_enum.h"
#include "game/core/singleton.h"
#include "game/profile/profile_number.h"

#include <map>
#include <tuple>

namespace board_game {

NAMED_ENUM(EVENT_BOARDGAME2023_MISSON_TYPE, DAILY, TOTAL, PVP_WIN, PVP4_TROPY, TEAM4_WIN,
           ADVENTURE_MODE_CLEAR, ADVERTISING);
using Mission = EVENT_BOARDGAME2023_MISSON_TYPE;
constexpr int missionCount = 7;

constexpr int MAX_DAYCOUNT = 31; // daily resets
constexpr ProfileNumber dayCount = EVENT_BYTE_ID::EVENT_BOARDGAME2023_DAY_COUNT;

struct EventBoardGame2023SaveInfo
{
    int mission_count = 0;
    bool mission_clear = false; // only the daily one is ever done with
    int mission_maxcount = 1;   // the goal
    int mission_maxnum = 0;     // how often that may still grow

    bool isDue() const { return mission_count >= mission_maxcount && !mission_clear; }

    static constexpr std::string_view savedClass = "EventBoardGame2023Manager+EventBoardGame2023SaveInfo";
    static constexpr std::string_view savedNames[] = {"_mission_count", "_mission_clear", "_mission_maxcount",
                                                      "_mission_maxnum"};
    static auto savedMembers(auto& self)
    {
        return std::tie(self.mission_count, self.mission_clear, self.mission_maxcount, self.mission_maxnum);
    }
};

struct EventBoardGame2023MissionInfo
{
    const char *mission_text_kr, *mission_text_en;
    int mission_reward_item;   // dice points
    int mission_completecount; // the goal grows by this with a claim
    int firstGoal, growths;
};
const EventBoardGame2023MissionInfo& infoOf(Mission mission);

// The missions that pay dice points. A day counts, and begins them anew, only when something asks for them on
// it: the board, an adventure that is cleared, or any run once the board is known.
class EventBoardGame2023Manager : public Singleton<EventBoardGame2023Manager>
{
public:
    void created() override;

    void addEventBoard(Mission mission, int count);
    void addEventBoardScore(); // of the last run
    bool claimMission(Mission mission);
    bool hasDueMission() const;

    void _checkGetReward();

    std::map<Mission, EventBoardGame2023SaveInfo> missionSaveDic;

private:
    void initMissionData();
    void loadData();
    void saveData(bool isSave);
};

inline EventBoardGame2023Manager& missions()
{
    EventBoardGame2023Manager& all = *EventBoardGame2023Manager::Instance();
    all._checkGetReward(); // the game may be open over midnight
    return all;
}

}
