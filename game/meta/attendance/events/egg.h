#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// For four weeks each day has a watermelon, which is broken with fists and holds the day's reward.
namespace attendance_events {

constexpr int eggDays = 7;

constexpr Currency fists{EVENT_ID::GOLD_HAMMER, "icon_event_fist"};
constexpr ProfileNumber eggHits = EVENT_ID::EGG_BROKEN_COUNT;
constexpr ProfileNumber eggDay = EVENT_ID::EGG_EVENT_DATE; // from 1
constexpr ProfileNumber openedEggDay = EVENT_ID::EGG_EVENT_COMPLETE_DATE;
constexpr ProfileNumber eggWeek = EVENT_ID::MELON_EVENT_WEEK; // from 0

int getEggHp(int date);
std::string eggPicture(int date, int hits); // it cracks twice on the way
Reward eggReward(int date, int week);

bool hasEggToBreak();
bool isEggBroken();

// Spends a fist; false without one. The last hit is stored only with its reward.
bool strikeEgg();
bool claimEggReward();

}
