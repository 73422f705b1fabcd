/*
 * Holds the rules of the team fight's progress: monster lookup, picture names, skill upgrades and
 * the reward box. The lasting state lies in the profile numbers declared in the header, and the
 * same tokens pay for upgrades and boxes. Neither purchase refreshes the match record, so
 * loadTeamProfile has to run afterwards for it to show the new skill level or balance.
 */
#include "game/online/team/team_data.h"

#include "game/core/GameData.h"
#include "game/core/records/player_info.h"
#include "game/kit/draws.h"
#include "game/profile/UserData.h"

namespace online {
namespace {

struct BoxPrize
{
    int weight;
    Reward reward;
};
// The weights add up to 100, so each can be read as a percentage of the ordinary draws: 50 gems
// come up in 30 of 100.
constexpr BoxPrize ordinaryPrizes[] = {{30, Reward::gems(50)},         {15, Reward::crystals(20)},
                                       {20, Reward::customPoints(20)}, {15, Reward::gems(100)},
                                       {10, Reward::crystals(50)},     {10, Reward::customPoints(50)}};

// Never among the first four boxes after the last one, and in the thirteenth at the latest.
bool drawsSpecial()
{
    const int taken = specialsTaken.get(), boxes = boxesSinceSpecial.get();
    // The check of taken guards the index in buyRewardBox. Once the whole track is handed out,
    // only ordinary prizes are left.
    if (taken < 0 || taken >= std::ssize(pveSpecialRewardList()) || boxes <= 3) return false;
    // With 4 to 11 boxes since the last special the chance is one in ten; from 12 on it is certain
    // and nothing is drawn.
    return boxes >= 12 || !drawPercent(90);
}

}

const PveMonsterInfo& monsterOfLevel(int level)
{
    return hub().pveMonsterInfo.at(std::clamp(level, 1, MAX_PVE_TEAM_MONSTER_LEVEL));
}

// Many monsters have namesakes among the characters and pets.
std::string monsterClip(PVE_MONSTER monster, std::string_view action)
{
    return "pve_" + std::string(enumName(monster)) + "_" + std::string(action);
}

std::string monsterIcon(PVE_MONSTER monster)
{
    return "ui_pve_team_monster_icon_" + std::string(enumName(monster));
}

std::string skillIcon(SKILL_TYPE skill) { return "ui_pve_team_skill_icon_" + std::string(enumName(skill)); }

void loadTeamProfile()
{
    PlayerInfo& player = localPlayer();
    player.pveTeamMonsterExp = teamExp.get();
    player.tokenCount = tokens.get();
    player.pveTeamSkillLevel = skillLevel.get();
    player.pveBestDamage = bestDamage.get();
    // The level comes from the experience just copied and the power from that level, so these
    // steps can't change places.
    player.pveLevel = getPveTeamUserLevel(player.pveTeamMonsterExp);
    player.pvePower = getPveTeamUserDamage(player.pveLevel) + getSkillDamage(player.pveTeamSkillLevel);
}

Price skillPrice() { return {tokens, getTokenValue(skillLevel.get())}; }
bool canUpgradeSkill() { return skillLevel.get() < MAX_PVE_TEAM_SKILL_LEVEL && isAffordable(skillPrice()); }

bool upgradeSkill()
{
    // Paying has to come before the level rises, as the price is looked up by the current level.
    if (!canUpgradeSkill() || !pay(skillPrice())) return false;
    skillLevel.add(1);
    flushSave();
    return true;
}

// specialsTaken is an index into this order, so inserting or moving an entry changes what players
// midway receive next.
const std::vector<std::vector<Reward>>& pveSpecialRewardList()
{
    using enum CHAR_ID;
    using enum PET_ID;
    static const std::vector<std::vector<Reward>> track = {
        {Reward::stairs(RIZUDO_ID::SLIME)},
        {Reward::character(CHAR_ROSEWIZARD)},
        {Reward::pet(PET_CHINCHILLA)},
        {Reward::character(CHAR_SANZANG)},
        {Reward::character(CHAR_SULTAN)},
        {Reward::character(CHAR_IMOOGI)},
        {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::dragon),
         Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::dragonarmor),
         Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::dragonsword),
         Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::dragonwing)},
        {Reward::character(CHAR_SOULKNIGHT)},
        {Reward::pet(PET_APPLE)},
        {Reward::character(CHAR_SEAWITCH)},
        {Reward::pet(PET_GEMINI)},
        {Reward::character(CHAR_GUARDIANANGEL)},
        {Reward::character(CHAR_ARCHANGEL)},
        {Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::archangel),
         Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::archangel)},
        {Reward::character(CHAR_NYMPH)},
        {Reward::pet(PET_LITTLEREAPER)},
        {Reward::character(CHAR_BLACKHOLE)},
        {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::milkyway),
         Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::milkyway)},
    };
    return track;
}

std::vector<Reward> buyRewardBox()
{
    if (!pay(boxPrice)) return {};
    std::vector<Reward> prizes;
    if (drawsSpecial()) {
        // With 6 specials taken this is the dragon set, four parts from one box.
        prizes = pveSpecialRewardList()[static_cast<std::size_t>(specialsTaken.get())];
        boxesSinceSpecial.set(0);
        specialsTaken.add(1);
    } else {
        prizes = {drawWeighted(ordinaryPrizes, &BoxPrize::weight).reward};
        boxesSinceSpecial.add(1);
    }
    grantRewards(prizes);
    return prizes;
}

}
