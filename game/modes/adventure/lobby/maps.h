#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/modes/adventure/rules/records.h"

#include <span>

// The two maps, what the profile knows of each, and the start of an adventure on one.
namespace adventure {

constexpr Currency diamonds{ADVENTURE_DATA_ID::ADVENTURE_DIAMOND, "ui_adventure_diamond"};
constexpr Reward diamondReward(int count) { return {MYSTERY_ITEM_TYPE::ADVENTURE_DIAMOND, count}; }

constexpr ProfileNumber chosenMap = ADVENTURE_BYTE_DATA_ID::ADVENTURE_SELECT_MODE;
constexpr DailyPlays dailyPlays{.counter = ADVENTURE_BYTE_DATA_ID::ADVENTURE_CHALLENGE_COUNT,
                                .video = VIDEO_TYPE::adventure_charge};
constexpr int MAX_MAP_LEVEL = 15;

struct LevelReward
{
    int level; // the stored one that it comes with
    Reward reward;
};

struct AdventureMap
{
    ADVENTURE_TYPE id;
    MAP_ID map;
    Words name;
    ProfileNumber level, exp; // the level is stored from 0
    ProfileNumber highest;    // difficulties that were cleared
    ProfileNumber wasShopOpened;
    std::span<const LevelReward> rewards; // the other levels bring diamonds

    int shownLevel() const { return level.get() + 1; }
    int neededExp() const;
    bool isLocked() const;
    bool hasBonusToday() const; // its experience is doubled
    bool claimLevel(Callback<> closed) const;
};

const AdventureMap& mapOf(ADVENTURE_TYPE adventureID);
const AdventureMap& currentMap();
const char* difficultyName(ADVENTURE_DIFFICULT difficultID);

// The first stage of the map and difficulty of the hub's adventureInfo, for one of today's plays.
bool startAdventure();

}
