#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/events.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/modes.h"
#include <string>
#include <utility>
#include <vector>

struct ModeInfo
{
    MODE_ID modeID{};
    std::string name; // stem of the asset names
    MODE_UNLOCK_ID modeUnlockID{};
    int conditionCount = 0;
    bool isActive = true;

    std::string getNameText() const;
};

// One step of a level mission.
struct MissionInfo
{
    int level = 0;
    int condition = 0;
    int count = 0;
    int rewardCount = 0; // gems
    MODE_ID modeID{};
};

struct EventMissionInfo
{
    EVENT_MISSION_TYPE missionType{};
    int count = 0;
};

// A level of the custom-character missions: its reward and, as pairs of measure and row, what it asks for.
struct MissionCustomInfo
{
    int level = 0;
    MISSION_CUSTOM_REWARD_ID rewardID{};
    int rewardCount = 0; // a count, or the part that is given
    std::vector<std::pair<MISSION_CUSTOM_ID, int>> missionConditionList;
};

struct MissionCustomConditionInfo
{
    MISSION_CUSTOM_ID missionID{};
    int condition = 0;
    int conditionCount = 0;
};

// A rival of the relay mode.
struct RelayCharacterInfo
{
    int sequence = 0;
    CHAR_ID charID{};
    int skinIndex = 0;
    float updateTime = 0;         // seconds between its steps at first
    float decreaseUpdateTime = 0; // change per step from the 70th on
};

// A level of the battle mode.
struct StageModeInfo
{
    StageModeInfo() = default;
    StageModeInfo(int level, MODE_STAGE_TYPE type, CHAR_ID charID, int condition1, float condition2,
                  float diffSpeed, float upSpeed)
        : level(level), charID(charID), type(type), condition1(condition1), condition2(condition2),
          condition3(condition2 - diffSpeed), condition4(condition2 + diffSpeed), upSpeed(upSpeed)
    {}

    int level = 0;
    CHAR_ID charID{};
    MODE_STAGE_TYPE type{};
    int condition1 = 0;   // stairs to climb
    float condition2 = 0; // the rival's pace, with its bounds below
    float condition3 = 0, condition4 = 0;
    float upSpeed = 0;
};

struct TodayContentsInfo
{
    std::string contentsClass;
    int effect = 0;
    int isComplete = 0;
};

// A monster of the co-operative online fight.
struct PveMonsterInfo
{
    PVE_MONSTER mosterID{};
    PVE_TEAM_MAP mapID{};
    PVE_MONSTER_SOUND soundID{};
    int hp = 0;
    int exp = 0;
    int reward = 0;     // tokens
    int failureExp = 0; // experience lost when the players fail
};

// A good of the Chuseok 2020 exchange.
struct EventChuseok2020RewardInfo
{
    EVENT_CHUSEOK2020_PIG_REWARD_TYPE rewardType{};
    int condition = 0; // which pet or part
    int count = 0;     // how much of a currency
    int price = 0;
};
