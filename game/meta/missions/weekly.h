#pragma once
#include "game/core/records/profile.h"
#include "game/kit/stair_items.h"
#include "game/kit/templates.h"

// Each week a roulette picks a character, whose items then lie on the stairs and earn three rewards.
namespace missions {

constexpr int MISSION_WEEKLY_COIN_COUNT = 1000;

// The roulette; the mission popup follows it. With no set left nothing opens.
void openWeeklySelect(Object& object, const Opening& with);
void previewWeeklySelect();
void _updateWeeklyMission(WEEKLY_REWARD_CHARACTER_TYPE characterType); // writes the week's missions

bool isWeeklyDue(const WeeklyMissionData& mission);
bool claimWeekly(int index);

// The item on the stairs, until enough were collected.
int chooseWeeklyItem(StageMgr& stage, const NewStair& stair);
void takeWeeklyItem(StageMgr& stage, int kind);
std::string weeklyItemClip(int kind, std::string_view state);

}
