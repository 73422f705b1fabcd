#pragma once
#include "game/core/ids/profile_keys.h"
#include "game/kit/rewards.h"

#include <optional>
#include <span>

// Groups of characters who are painted into a poster, one by one, by a player who owns them.
namespace missions {

std::span<const CHAR_ID> getMissionSetList(MISSION_SET_ID set); // empty for an unknown set
int getMissionSetIndex(MISSION_SET_ID set, CHAR_ID charID);     // -1: no member
std::optional<Reward> setReward(MISSION_SET_ID set);            // nothing: a mystery box

bool isPieceDue(MISSION_SET_ID set, CHAR_ID charID);
bool collectPiece(MISSION_SET_ID set, CHAR_ID charID);
bool isSetRewardDue(MISSION_SET_ID set);
bool claimSetReward(MISSION_SET_ID set);

}
