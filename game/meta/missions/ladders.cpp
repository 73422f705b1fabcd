/*
 * Settles when a mission reward may be taken and pays it out. A claim hands claimBy or claim
 * whether the reward is due, a mark step that writes it into the profile as taken, and the reward
 * itself. Level and custom missions run as ladders: the profile keeps the number of levels
 * claimed, and that number picks the next one. The daily box and the character missions are closed
 * by a flag instead.
 */
#include "game/meta/missions/ladders.h"

#include "game/core/GameData.h"
#include "game/core/records/profile.h"
#include "game/kit/boxes.h"
#include "game/kit/claims.h"
#include "game/kit/templates.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

// Handed to the mystery box as its callback. The MYSTERYBOX_REVIEW flag is set right after the
// popup is shown, so later boxes return at the first test.
void _completeGetReward()
{
    if (user().iconDictionary.get(ICON_ID::MYSTERYBOX_REVIEW) ||
        user().iconDictionary.get(ICON_ID::REVIEW_POPUP) || setting("store_address").empty())
        return;
    hub().showReviewPopup(ANALYTICS_REVIEW::mysterybox_daily);
    user().updateIconNew(ICON_ID::MYSTERYBOX_REVIEW, true);
}

// Ties a reward id to the slot it fills. Points and tickets are absent because customReward
// answers them before it searches here.
struct PartReward
{
    MISSION_CUSTOM_REWARD_ID rewardID;
    CUSTOM_ID slot;
};
constexpr PartReward partRewards[] = {{MISSION_CUSTOM_REWARD_ID::custom_hair, CUSTOM_ID::hair},
                                      {MISSION_CUSTOM_REWARD_ID::custom_face, CUSTOM_ID::face},
                                      {MISSION_CUSTOM_REWARD_ID::custom_top, CUSTOM_ID::top},
                                      {MISSION_CUSTOM_REWARD_ID::custom_pants, CUSTOM_ID::pants},
                                      {MISSION_CUSTOM_REWARD_ID::custom_shoes, CUSTOM_ID::shoes},
                                      {MISSION_CUSTOM_REWARD_ID::custom_accessory, CUSTOM_ID::accessory},
                                      {MISSION_CUSTOM_REWARD_ID::custom_wing, CUSTOM_ID::wing},
                                      {MISSION_CUSTOM_REWARD_ID::custom_best, CUSTOM_ID::best},
                                      {MISSION_CUSTOM_REWARD_ID::custom_effect, CUSTOM_ID::effect},
                                      {MISSION_CUSTOM_REWARD_ID::custom_accessory2, CUSTOM_ID::accessory2}};

}

bool claimDailyBox()
{
    const auto mark = [] {
        // The three fields change together and are stored in one call; a field added here needs
        // its key in that list too.
        user().isGetDailyMissionReward = true;
        ++user().missionDailyCompleteCount;
        user().missionDailyCompleteDate = hub().getNowDay();
        user().store({SAVE_DATA::MISSION_DAILY_COMPLETE_DATE, SAVE_DATA::MISSION_DAILY_COMPLETE_COUNT,
                      SAVE_DATA::MISSION_DAILY_IS_GET_REWARD});
    };
    return claimBy(user().getIsCompleteDailyMission(), mark, [] {
        showMysteryBox({&uiRoot(), _completeGetReward});
    });
}

// The number of claimed levels is also the index of the next one: with 3 claimed of 10 this gives
// levels[3], the fourth, and with 10 claimed nothing. A negative level becomes a huge index in the
// cast and gives nothing as well.
const MissionInfo* currentLevel(MISSION_TYPE track)
{
    const std::vector<MissionInfo>& levels = hub().MissionPath.at(track);
    const auto claimed = static_cast<std::size_t>(user().getMissionData(track).level);
    return claimed < levels.size() ? &levels[claimed] : nullptr;
}

bool isLevelDue(MISSION_TYPE track)
{
    const MissionInfo* level = currentLevel(track);
    return level && user().getMissionData(track).count >= level->count;
}

// What was climbed beyond the goal isn't carried over.
bool claimLevel(MISSION_TYPE track)
{
    // Looked up before mark raises the level, so the gems paid are those of the level just
    // finished and not of the next one. It is null only when isLevelDue is false.
    const MissionInfo* level = currentLevel(track);
    const auto mark = [track] {
        user().setMissionData(track, user().getMissionData(track).level + 1, 0);
        user().store(SAVE_DATA::MISSION_LEVEL);
    };
    return claimBy(isLevelDue(track), mark, [level] {
        Currency(MONEY_TYPE::GEM).add(level->rewardCount);
        flushSave();
    });
}

int claimedCustomLevels() { return user().getIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL); }

std::optional<Reward> customReward(const MissionCustomInfo& level)
{
    if (level.rewardID == MISSION_CUSTOM_REWARD_ID::custom_point)
        return Reward::customPoints(level.rewardCount);
    if (level.rewardID == MISSION_CUSTOM_REWARD_ID::custom_ticket)
        return Reward::customTickets(level.rewardCount);
    const auto* part = std::ranges::find(partRewards, level.rewardID, &PartReward::rewardID);
    // An id outside the table means a box, and rewardCount isn't used then.
    if (part == std::end(partRewards)) return std::nullopt;
    return Reward::customPart(part->slot, level.rewardCount);
}

bool claimCustomLevel(Callback<> closed)
{
    // Custom levels count from 1, so with 3 claimed the next is level 4. When the hub has no such
    // level, nothing is changed.
    const auto level = hub().getMissionCustom(claimedCustomLevels() + 1);
    if (!level) return false;
    const bool isDue = user().getIsCompleteCustomMission();
    const auto mark = [] {
        // Both goal counters go back to zero with the step up, or the next level would start with
        // the progress of the last.
        user().addIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL, 1, false);
        user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_COUNT1, 0, false);
        user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_COUNT2, 0, false);
    };
    if (const auto reward = customReward(*level)) return claim(isDue, mark, {*reward}, closed);
    // The closed callback is captured by reference here, so the box has to be opened before this
    // function returns.
    return claimBy(isDue, mark, [&] { openTemplate("Custom/CustomBoxAnimationPrefab", {.closed = closed}); });
}

bool claimCharacterMission(CHAR_ID charID)
{
    const auto& all = user().getCharacterMissionData();
    const auto found = all.find(charID);
    // The count stays at its goal after a claim, so isComplete is what stops a second payment. A
    // character without a mission is never due.
    const bool isDue = found != all.end() && !found->second.isComplete &&
                       found->second.nowCount >= found->second.achieveCount;
    return claimBy(
        isDue, [charID] { user().setCharacterMissionDataIsComplete(charID, true); },
        [] {
            Currency(MONEY_TYPE::GOLD).add(characterMissionCoins);
            user().updateCharacterMissionDataList();
        });
}

}
