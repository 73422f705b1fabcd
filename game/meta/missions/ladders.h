#pragma once
#include "game/core/records/modes.h"
#include "game/kit/rewards.h"

#include <optional>

// The rules of the daily, level, custom and character missions. Each claim asks the profile whether it is
// due, and answers false when it isn't.
namespace missions {

bool claimDailyBox();

const MissionInfo* currentLevel(MISSION_TYPE track); // nothing once the track is finished
bool isLevelDue(MISSION_TYPE track);
bool claimLevel(MISSION_TYPE track);

constexpr int MISSION_CUSTOM_MAX_LEVEL = 40;
int claimedCustomLevels();
std::optional<Reward> customReward(const MissionCustomInfo& level); // nothing: a box of parts
bool claimCustomLevel(Callback<> closed);

constexpr int characterMissionCoins = 1000;
bool claimCharacterMission(CHAR_ID charID);

}
