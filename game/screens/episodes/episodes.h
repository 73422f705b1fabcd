#pragma once
#include "game/core/ids/missions.h"
#include "game/kit/daily_plays.h"
#include "game/kit/photo/TakePictureManager.h"

#include <optional>
#include <string_view>

class GameData;

constexpr int EPISODE_CHALLENGE_MAX_COUNT = 10;

// What the game around an episode knows of it. The episode itself lies in game/episodes.
struct EpisodeDef
{
    EPISODE_ID id{};
    const char *korean = "", *english = "";
    std::string_view hubPath, resultPath; // of its templates
    MAP_ID map{};
    DailyPlays plays;
    bool paysAtStart = false; // a play is spent when a run starts; otherwise by its result
    bool (GameData::*completeTest)() const = nullptr;
    ONOFF_ID seen{}; // its opening has been seen
    std::optional<TODAYCONTENTS_LIST> featuredAs;
    int lockedBelow = 0; // total score
    std::optional<ANALYTICS_EVENT_TOUCH_ID> touch;
    PHOTOGRAPHER_ID photographer{};
    std::string_view band; // of its windows

    const char* title() const;
    bool isComplete() const;
    bool isFeatured() const; // it is today's contents
    bool isLocked() const;
};

const EpisodeDef& episodeDef(EPISODE_ID id);
const EpisodeDef& currentEpisode(); // that of the open hub, and of its runs and results

// Whom a run puts on the stairs in place of the player's choice, which comes back afterwards.
struct EpisodeCostume
{
    std::optional<CHAR_ID> character;
    int skinIndex = 0;
    std::optional<PET_ID> pet; // PET_EMPTY: none at all
};

// From a result the costume of the run before stays on. False, and nothing happens, when a run is starting
// already, or when a play is due now and none is left.
bool startEpisodeRun(EPISODE_ID id, const EpisodeCostume& costume = {});
