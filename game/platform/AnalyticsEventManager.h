#pragma once
#include "game/core/ids/rewards.h"
#include "game/core/named_enum.h"

#include <string>
#include <string_view>
#include <vector>

NAMED_ENUM(REWARDED_VIDEO_STATE, rewarded_available, rewarded_opt_in, rewarded_completed, rewarded_failed);

NAMED_ENUM(REWARDED_VIDEO_TYPE, revive, rechallenge, bonus_double, dungeon_charge_life, random_reward_slot,
           attendance_double, random_mission_double, elevator, dragon_egg_double, episode_island_charge,
           episode_island_item_double, episode_dragontower_charge, episode_dancingking_charge,
           episode_dancingking_item_double, episode_zombie_charge, episode_zombie_item_double,
           episode_fight_charge, episode_fight_item_double, episode_ghost_charge, episode_ghost_item_double,
           custom_box, custom_point_double, petcustom_box, timeattack_revive, wave_revive, battle_revive,
           hard_revive, night_revive, team_revive, glass_revive, dribble_revive, darkforest_revive,
           magic_revive, episode_starwar_charge, episode_starwar_item_double,
           episode_starwar_upgrade_item_double);

struct AnalyticsEvent
{
    std::string name, parameter, value;
};

// Turns what happens into named events. Nothing leaves this machine: the last ones are kept in memory.
class AnalyticsEventManager
{
public:
    static AnalyticsEventManager* getInstance();

    void sendVideo(VIDEO_TYPE videoDataID);
    void sendInterstitial();
    void sendRewardedVideoData(REWARDED_VIDEO_STATE rewardedVideoState,
                               REWARDED_VIDEO_TYPE rewardedVideoType);

    const std::vector<AnalyticsEvent>& sent() const { return events; }

private:
    void log(std::string_view name, std::string_view parameter = {}, std::string_view value = {});
    std::vector<AnalyticsEvent> events;
};
