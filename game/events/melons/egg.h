#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// For four weeks each day has a watermelon, which is broken with fists and holds the day's reward. Fists lie
// on the stairs of the infinite mode. The next melon comes on a new day once this one is broken.
namespace melons {

constexpr int eggDays = 7;

constexpr Currency fists{EVENT_ID::GOLD_HAMMER, "icon_event_fist"};
constexpr ProfileNumber eggHits = EVENT_ID::EGG_BROKEN_COUNT;
constexpr ProfileNumber eggDay = EVENT_ID::EGG_EVENT_DATE; // from 1
constexpr ProfileNumber openedEggDay = EVENT_ID::EGG_EVENT_COMPLETE_DATE;
constexpr ProfileNumber eggWeek = EVENT_ID::MELON_EVENT_WEEK; // from 0
// On which it came; 0: the first is to come.
constexpr ProfileNumber lastEggDate = EVENT_ID::EGG_EVENT_UPDATE_DATE;

int getEggHp(int date);
std::string eggPicture(int date, int hits); // it cracks twice on the way
Reward eggReward(int date, int week);

void bringEgg(); // the first one, or the next if its time has come
bool hasEggToBreak();
bool isEventOver(); // the last one is broken
bool isEggBroken();

// Spends a fist; false without one. The last hit is stored only with its reward.
bool strikeEgg();
bool claimEggReward();

}
