#pragma once
#include "game/events/chuseok2022/event.h"
#include "game/kit/prize_track.h"

// Four missions that never end pay jars; a hundred jars open a capsule.
namespace chuseok2022 {

NAMED_ENUM(CHUSEOK2022_MISSION_TYPE, TOTAL, PVP_WIN, PVP_TEAM, CHUSEOK_EVENT_ITEM);

struct Chuseok2022MissionInfo
{
    CHUSEOK2022_MISSION_TYPE type;
    Line words;
    int mission_target;
    int mission_reward_item = 50;
};
extern const Chuseok2022MissionInfo missionInfos[4];

constexpr Currency jars{EVENT_ID::EVENT_CHUSEOKMISSION2022_ITEM_COUNT, "icon_chuseok2022_jar"};
constexpr Price capsulePrice{jars, 100};
constexpr PrizeTrack capsules{.taken = EVENT_BYTE_ID::EVENT_CHUSEOK2022_MISSION_SPECIAL_REWARD_COUNT,
                              .since = EVENT_BYTE_ID::EVENT_CHUSEOK2022_MISSION_NORMAL_REWARD_COUNT,
                              .prizes = 7,
                              .least = 3,
                              .most = 12,
                              .percent = 10};
std::vector<Reward> specialRewards(int index);

int missionProgress(CHUSEOK2022_MISSION_TYPE type);
bool isMissionLocked(
    const Chuseok2022MissionInfo& mission); // lights are for the stories, while there are any
bool isMissionDue(const Chuseok2022MissionInfo& mission);
bool checkCompleteMission();

// These count, and leave the flush to their caller.
void updateChuseok2022ModeMission(); // the run that has just ended
void updateChildren2022TeamModeMission(int tokens);

// Both check the profile, change it and write it once; false when they refuse.
bool claimMission(const Chuseok2022MissionInfo& mission);
bool openCapsule();

}
