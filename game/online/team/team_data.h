#pragma once
#include "game/core/records/modes.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/online/match/ladders.h"

#include <span>

// What the team fight keeps in the profile, and the rules that change it.
namespace online {

constexpr Currency tokens{INTEGER_ID::TOKEN_COUNT, "icon_pve_token"};
constexpr ProfileNumber teamExp = INTEGER_ID::PVE_EXP;
constexpr ProfileNumber skillLevel = INTEGER_ID::PVE_SKILL_LEVEL;
constexpr ProfileNumber bestDamage = INTEGER_ID::PVE_BEST_DAMAGE;
constexpr ProfileNumber specialsTaken = INTEGER_ID::PVE_SPECIALREWARD_GETCOUNT;
constexpr ProfileNumber boxesSinceSpecial = INTEGER_ID::PVE_REWARD_COUNT;

const PveMonsterInfo& monsterOfLevel(int level); // the nearest that there is
std::string monsterClip(PVE_MONSTER monster, std::string_view action);
std::string monsterIcon(PVE_MONSTER monster); // some 100 units
std::string skillIcon(SKILL_TYPE skill);      // 90 units

// Brings the player's match record, which his partners get to see, up to the profile.
void loadTeamProfile();

Price skillPrice();
bool canUpgradeSkill();
bool upgradeSkill();

constexpr Price boxPrice{tokens, 1000};
const std::vector<std::vector<Reward>>& pveSpecialRewardList();
// Pays, draws and grants in one write. Nothing, when the tokens don't suffice.
std::vector<Reward> buyRewardBox();

}
