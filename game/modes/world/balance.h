#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/world.h"
#include "game/core/records/run.h"

#include <string_view>

// The countries, and what each of their stages asks.
namespace world {

constexpr int maxStage = 40, stageInterval = 10, areaCount = maxStage / stageInterval, bossInterval = 5;
constexpr WORLD_LEVEL_ID levels[] = {WORLD_LEVEL_ID::easy, WORLD_LEVEL_ID::normal, WORLD_LEVEL_ID::hard};

struct Country
{
    WORLD_COUNTRY_ID id;
    std::string_view korean, english;
    MAP_ID map;
    CHAR_ID boss;
    TODAYCONTENTS_LIST today;
};

// In the order in which they open.
inline constexpr Country countries[] = {
    {WORLD_COUNTRY_ID::korea, "한국", "KOREA", MAP_ID::MAP_KOREA, CHAR_ID::CHAR_HAHOETAL,
     TODAYCONTENTS_LIST::KOREA},
    {WORLD_COUNTRY_ID::france, "프랑스", "FRANCE", MAP_ID::MAP_FRANCE, CHAR_ID::CHAR_JOAN,
     TODAYCONTENTS_LIST::FRANCE},
    {WORLD_COUNTRY_ID::usa, "미국", "USA", MAP_ID::MAP_USA, CHAR_ID::CHAR_UNCLESAM, TODAYCONTENTS_LIST::USA}};

const Country& countryOf(WORLD_COUNTRY_ID countryID);
int placeInTour(WORLD_COUNTRY_ID countryID);
bool isTodaysBonus(WORLD_COUNTRY_ID countryID); // its goals are halved

// The forty stages of one country at one level. A stage counts from 1, a stage index and an area from 0.
struct Tour
{
    WORLD_COUNTRY_ID country{};
    WORLD_LEVEL_ID level{};
};

constexpr bool isBossStage(int stage) { return stage % bossInterval == 0; }
WorldStageInfo getWorldStageInfo(const Tour& tour, int stageIndex);

// A number of stairs that is drawn.
struct Gap
{
    int from, below;
};
constexpr Gap normalEffectPause{25, 80};

struct BossSkill
{
    Gap pause;   // from one skill to the next
    int count;   // masks, traps or glass stairs
    Gap spacing; // of masks and traps
};
BossSkill bossSkillOf(WORLD_COUNTRY_ID countryID, int bossLevel);

}
