#pragma once
#include "game/core/ids/events.h"
#include "game/kit/daily_plays.h"
#include "game/kit/rewards.h"

// A completed mission offers three boxes. Six Christmas rewards come out of them one after the other, and six
// hidden ones for whoever plays on the right map or with the right company.
namespace christmas2020 {

using REWARD_ID = EVENT_CHRISTMAS2020_REWARD_ID;
using BOX_ID = EVENT_CHRISTMAS2020_REWARD_BOX_ID;

constexpr std::string_view popupPath = "Event/EventChristmas2020/EventChristmas2020PopupPrefab";
constexpr std::string_view resultPath = "Event/EventChristmas2020/EventChristmas2020ResultUIPrefab";

constexpr int rewardsInRow = 6; // first the Christmas ones, then the hidden ones

constexpr int EVENT_CHRISTMAS_MAX_CHALLENGE = 20, EVENT_CHRISTMAS_COMPLETE_MAX_CHALLENGE = 10;
constexpr int EVENT_CHRISTMAS_CHARGE_COUNT = 10, EVENT_CHRISTMAS_COMPLETE_CHARGE_COUNT = 5;

constexpr ProfileNumber playCount = EVENT_ID::EVENT_CHRISTMAS2020_PLAY_COUNT; // those that are left
constexpr ProfileNumber christmasRewardsTaken = EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_CHRISTMAS2020;

// Of the twelve; the four other identifiers stand for nothing.
const Reward& rewardOf(REWARD_ID id);
bool isUnlockReward(REWARD_ID id);
bool isHiddenReward(REWARD_ID id);
bool ownsAllRewards();
std::string getChristmas2020RewardName(REWARD_ID id);

const DailyPlays& plays(); // only a video gives any; fewer once the Christmas box is complete

// A run with the player's own selection; false when it is refused.
bool startChristmasRun(bool withFullEffect);
void previewChristmasRun(int stairs); // 0: without a mission
int missionScore();                   // the stairs that the run asks for, drawn at its start

}
