/*
 * Plain records of a pet's state and of missions with their conditions, progress and rewards. They
 * have no methods and check nothing, so whoever fills them keeps the fields consistent.
 */
#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"

// Records that the profile keeps as texts.

struct PetInfo
{
    bool isGet = false; // owned
    int count = 0;      // experience
};

struct MissionData
{
    int level = 0;
    int count = 0;
};

struct DailyMissionData
{
    // The braces give the number 0, whether or not a member has it.
    DAILY_MISSION_TYPE type{};
    CHAR_ID charID{};
    int condition = 0;
    int count = 0;
    int maxCount = 0;
};

struct WeeklyMissionData
{
    WEEKLY_REWARD_TYPE rewardType{};
    WEEKLY_REWARD_CHARACTER_TYPE characterType{};
    int condition = 0;
    int rewardCount = 0;
    bool isGetReward = false;
};

struct CharacterMissionData
{
    bool isComplete = false;
    CHARACTER_MISSION_TYPE characterMissionType{};
    CHARACTER_MISSION_REWARD characterMissionReward{};
    int condition = 0;
    int nowCount = 0;
    int achieveCount = 0;
};
