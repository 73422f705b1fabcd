#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/rewards.h"
#include "game/modes/world/balance.h"

#include <optional>

// How far the player has travelled. All of it is asked of the profile; no screen remembers any of it.
namespace world {

// Only a stage that is lost costs one.
constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::WORLD_STAGE_CHALLENGE_COUNT,
                           .video = VIDEO_TYPE::world_charge};

int progressOf(const Tour& tour); // stages cleared
bool isComplete(const Tour& tour);
bool isCountryOpen(WORLD_COUNTRY_ID countryID);
bool isLevelOpen(const Tour& tour);
std::optional<WORLD_LEVEL_ID> newLevel(WORLD_COUNTRY_ID countryID); // the lowest that waits to be seen
WORLD_LEVEL_ID levelToShow(WORLD_COUNTRY_ID countryID, std::optional<WORLD_LEVEL_ID> wanted);
std::optional<WORLD_LEVEL_ID> bestTrophy(WORLD_COUNTRY_ID countryID);
std::optional<WORLD_LEVEL_ID> dueTrophy(WORLD_COUNTRY_ID countryID); // won, and not yet celebrated

// The cloud of an area hides the next one.
bool isAreaCleared(const Tour& tour, int area);
bool isCloudOpen(const Tour& tour, int area);
bool openCloud(const Tour& tour, int area); // false: it isn't due

Reward areaReward(const Tour& tour, int area);
bool isRewardTaken(const Tour& tour, int area);
bool isRewardDue(const Tour& tour, int area);
void claimAreaReward(const Tour& tour, int area, Callback<> closed);

bool isStageOpen(const Tour& tour, int stage); // reached, and not under a cloud
bool startStage(const Tour& tour, int stage);  // false: it isn't open, or no play is left
void bookStage(const Tour& tour, int stage, bool isCleared);

}
