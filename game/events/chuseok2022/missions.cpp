/*
 * Counts progress towards the missions, pays jars for those that are reached and turns jars into
 * capsules. The numbers are kept as one encoded map in the profile, and each change goes through
 * addProgress(), which reads the whole map, alters it and writes it back. The light mission is
 * different: its progress is the balance of lights, and the map only holds a copy. A claim takes
 * the target off the progress, so a mission begins again with what is left over.
 */
#include "game/events/chuseok2022/missions.h"

#include "game/core/GameData.h"
#include "game/core/enum_names.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"
#include "game/profile/save_format.h"

#include <limits>

ENUM_NAMES(chuseok2022::CHUSEOK2022_MISSION_TYPE);
template <>
inline constexpr std::string_view savedOwner<chuseok2022::CHUSEOK2022_MISSION_TYPE> =
    "EventChuseokMission2022Manager";

namespace chuseok2022 {
namespace {

using Mission = CHUSEOK2022_MISSION_TYPE;
constexpr EVENT_STRING_ID progressKey = EVENT_STRING_ID::EVENT_CHUSEKO2022_MISSON;

struct CapsuleMoney
{
    int percent;
    Reward normal, endless; // while there are special rewards, and afterwards
};

// The percents add up to 35 + 35 + 15 + 15 = 100, and drawWeighted() takes them as its weights.
constexpr CapsuleMoney capsuleMoney[] = {{35, Reward::coins(500), Reward::coins(200)},
                                         {35, Reward::gems(200), Reward::gems(60)},
                                         {15, Reward::crystals(100), Reward::crystals(30)},
                                         {15, Reward::customPoints(100), Reward::customPoints(30)}};

// What is missing, unreadable or below zero counts as 0.
std::map<Mission, int> storedProgress()
{
    std::map<Mission, int> progress;
    decodeCollection(user().getEventStringData(progressKey), progress);
    for (const Chuseok2022MissionInfo& mission : missionInfos)
        progress[mission.type] = std::max(progress[mission.type], 0);
    return progress;
}

void addProgress(Mission type, int amount)
{
    std::map<Mission, int> progress = storedProgress();
    // The sum is made in 64 bits because two ints can overflow when added; the clamp then brings
    // it back into the range of int, with 0 as the floor.
    const std::int64_t sum = std::int64_t{progress[type]} + amount;
    progress[type] = static_cast<int>(std::clamp<std::int64_t>(sum, 0, std::numeric_limits<int>::max()));
    // Overwrites what the line before may have stored for this mission, so for lights the amount
    // has no effect and only the balance counts.
    progress[Mission::CHUSEOK_EVENT_ITEM] = areStoriesOver() ? lights.get() : 0;
    user().setEventStringData(progressKey, encodeCollection(progress));
}

}

constexpr Chuseok2022MissionInfo missionInfos[] = {
    {Mission::TOTAL, {"2000 계단오르기", "Climb 2,000 stairs"}, 2000},
    {Mission::PVP_WIN, {"1:1 PVP에서 승리", "Win 1:1 PVP matches"}, 5},
    {Mission::PVP_TEAM, {"4인 협동전 증표 500개 획득", "Earn 500 Team Fight tokens"}, 500},
    {Mission::CHUSEOK_EVENT_ITEM, {"도깨비불 200개 항아리로 교환", "Trade 200 wisps"}, 200},
};

// Six cases and the default make up the seven prizes of capsules; index 6 brings the map, and so
// would an index outside the range.
std::vector<Reward> specialRewards(int index)
{
    switch (index) {
    case 0:
        return {Reward::stairs(RIZUDO_ID::CHESTNUT)};
    case 1:
        return {Reward::skin(CHAR_ID::CHAR_PRINCESS, 4)};
    case 2:
        return {Reward::stairs(RIZUDO_ID::PERSIMMON)};
    case 3:
        return {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::samulnori),
                Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::samulnori)};
    case 4:
        return {Reward::skin(CHAR_ID::CHAR_PIZZA, 4)};
    case 5:
        return {Reward::emoticon(EMOTICON_ID::rappersamulnori)};
    default:
        return {Reward::map(MAP_ID::MAP_FOLKPAINTING)};
    }
}

int missionProgress(Mission type)
{
    return type == Mission::CHUSEOK_EVENT_ITEM ? lights.get() : storedProgress()[type];
}

bool isMissionLocked(const Chuseok2022MissionInfo& mission)
{
    return mission.type == Mission::CHUSEOK_EVENT_ITEM && !areStoriesOver();
}

bool isMissionDue(const Chuseok2022MissionInfo& mission)
{
    return !isMissionLocked(mission) && missionProgress(mission.type) >= mission.mission_target;
}

bool checkCompleteMission() { return std::ranges::any_of(missionInfos, isMissionDue); }

void updateChuseok2022ModeMission()
{
    const GameScoreInfo& run = hub().gameScore;
    addProgress(Mission::TOTAL, run.score);
    if (run.isWinPvp) addProgress(Mission::PVP_WIN, 1);
    if (run.teamTokens > 0) updateChildren2022TeamModeMission(run.teamTokens);
}

void updateChildren2022TeamModeMission(int tokens) { addProgress(Mission::PVP_TEAM, tokens); }

bool claimMission(const Chuseok2022MissionInfo& mission)
{
    if (!isMissionDue(mission)) return false;
    // The lights have to go before addProgress() copies their balance into the map: of 230 lights
    // 30 are left, and 30 is what gets stored.
    if (mission.type == Mission::CHUSEOK_EVENT_ITEM) lights.add(-mission.mission_target);
    // 2,350 stairs leave 350, while 4,100 leave 2,100 and the mission is due again at once.
    addProgress(mission.type, -mission.mission_target);
    jars.add(mission.mission_reward_item);
    flushSave();
    return true;
}

bool openCapsule()
{
    if (!pay(capsulePrice)) return false;
    const bool isEndless = capsules.isComplete();
    // An index means a special prize, which ends the draw here; without one, the capsule brings
    // money.
    if (const std::optional<int> special = capsules.draw()) {
        showRewardPanel(specialRewards(*special));
        return true;
    }
    const CapsuleMoney money = drawWeighted(capsuleMoney, &CapsuleMoney::percent);
    showRewardPanel(isEndless ? money.endless : money.normal);
    return true;
}

}
