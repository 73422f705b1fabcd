#include "game/modes/world/progress.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace world {
namespace {
WORLD_STAGE_AREA_ID areaID(int area) { return static_cast<WORLD_STAGE_AREA_ID>(area); }
}

int progressOf(const Tour& tour)
{
    return std::clamp(user().getWorldStage(tour.country, tour.level), 0, maxStage);
}

bool isComplete(const Tour& tour) { return progressOf(tour) == maxStage; }

bool isCountryOpen(WORLD_COUNTRY_ID countryID)
{
    const int place = placeInTour(countryID);
    return place == 0 || isComplete({countries[place - 1].id, WORLD_LEVEL_ID::easy});
}

bool isLevelOpen(const Tour& tour)
{
    return tour.level == WORLD_LEVEL_ID::easy || isComplete({tour.country, levels[number(tour.level) - 1]});
}

std::optional<WORLD_LEVEL_ID> newLevel(WORLD_COUNTRY_ID countryID)
{
    for (const WORLD_LEVEL_ID level : {WORLD_LEVEL_ID::normal, WORLD_LEVEL_ID::hard})
        if (isLevelOpen({countryID, level}) && !user().getWorldStageNew(countryID, level)) return level;
    return {};
}

WORLD_LEVEL_ID levelToShow(WORLD_COUNTRY_ID countryID, std::optional<WORLD_LEVEL_ID> wanted)
{
    if (wanted && isLevelOpen({countryID, *wanted})) return *wanted;
    WORLD_LEVEL_ID highest = WORLD_LEVEL_ID::easy;
    for (const WORLD_LEVEL_ID level : levels)
        if (isLevelOpen({countryID, level})) highest = level;
    return highest;
}

std::optional<WORLD_LEVEL_ID> bestTrophy(WORLD_COUNTRY_ID countryID)
{
    std::optional<WORLD_LEVEL_ID> best;
    for (const WORLD_LEVEL_ID level : levels)
        if (isComplete({countryID, level})) best = level;
    return best;
}

std::optional<WORLD_LEVEL_ID> dueTrophy(WORLD_COUNTRY_ID countryID)
{
    for (const WORLD_LEVEL_ID level : levels)
        if (isComplete({countryID, level}) && !user().getWorldStageTrophy(countryID, level)) return level;
    return {};
}

bool isAreaCleared(const Tour& tour, int area) { return progressOf(tour) >= (area + 1) * stageInterval; }

bool isCloudOpen(const Tour& tour, int area)
{
    return user().getWorldStageCloud(tour.country, tour.level, areaID(area));
}

bool openCloud(const Tour& tour, int area)
{
    if (!isAreaCleared(tour, area) || isCloudOpen(tour, area)) return false;
    user().setWorldStageCloud(tour.country, tour.level, areaID(area), true);
    return true;
}

Reward areaReward(const Tour& tour, int area)
{
    constexpr int gems[] = {100, 150, 200}, others[] = {50, 70, 100};
    constexpr CUSTOM_ACCESSORY2_ID flags[] = {
        CUSTOM_ACCESSORY2_ID::flagkorea, CUSTOM_ACCESSORY2_ID::flagfrance, CUSTOM_ACCESSORY2_ID::flagusa};
    const int level = number(tour.level);
    const Country& country = countryOf(tour.country);
    const Reward souvenirs[] = {Reward::character(country.boss), Reward::map(country.map),
                                Reward::customPart(CUSTOM_ID::accessory2, flags[placeInTour(tour.country)])};
    const Reward rewards[] = {Reward::gems(gems[level]), Reward::crystals(others[level]),
                              Reward::customPoints(others[level]), souvenirs[level]};
    return rewards[area];
}

bool isRewardTaken(const Tour& tour, int area)
{
    return user().getWorldStageReward(tour.country, tour.level, areaID(area));
}

bool isRewardDue(const Tour& tour, int area)
{
    return isAreaCleared(tour, area) && !isRewardTaken(tour, area);
}

void claimAreaReward(const Tour& tour, int area, Callback<> closed)
{
    const auto mark = [&] { user().setWorldStageReward(tour.country, tour.level, areaID(area), true); };
    claim(isRewardDue(tour, area), mark, {areaReward(tour, area)}, std::move(closed));
}

bool isStageOpen(const Tour& tour, int stage)
{
    int reach = stageInterval;
    for (int area = 0; area < areaCount - 1; ++area)
        if (isCloudOpen(tour, area)) reach += stageInterval;
    return isLevelOpen(tour) && stage >= 1 && stage <= std::min(reach, progressOf(tour) + 1);
}

bool startStage(const Tour& tour, int stage)
{
    if (isRunStarting() || plays.left() == 0 || !isStageOpen(tour, stage)) return false;
    hub().worldStageInfo = getWorldStageInfo(tour, stage - 1);
    return startBorrowedRun({.mode = MODE_ID::WORLD, .map = countryOf(tour.country).map});
}

void bookStage(const Tour& tour, int stage, bool isCleared)
{
    if (!isCleared)
        plays.use();
    else if (progressOf(tour) < stage)
        user().setWorldStage(tour.country, tour.level, stage);
    flushSave();
}

}
