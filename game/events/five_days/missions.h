#pragma once
#include "game/core/records/modes.h"
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

// Five days with a mission and a reward each. The first begins with the first visit, and the next one on a
// new day once the reward was taken.
namespace five_days {

constexpr int missionDays = 5;
constexpr ProfileNumber missionDay = EVENT_ID::MISSION_DATE; // from 0
constexpr ProfileNumber takenMissionDay = EVENT_ID::COMPLETE_MISSION_DATE;
constexpr ProfileNumber lastDayBegun = EVENT_ID::UPDATE_DATE; // 0: the event isn't known yet

const Reward& rewardOfDay(int day);
int nowMissionDay(); // a save may hold any number
bool isMissionTaken(int day);
const EventMissionInfo& todaysMission();
int missionProgress();
bool isMissionDue();

void beginDay();      // the first, or the next if its time has come
void countMissions(); // what the run that has just ended did for today's mission
bool claimMission();  // checks, grants and writes once

}
