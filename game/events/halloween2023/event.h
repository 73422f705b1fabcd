#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/feeding.h"
#include "game/run/borrowed_run.h"

// Candies are collected on the stairs of the pumpkin village and fed to the guests who come to the door, one
// after the other. Each who has had enough leaves a reward; the last one stays for ever.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace halloween2023 {

constexpr std::string_view popupPath = "Event/EventHalloween2023/EventHalloween2023popupPrefab";
constexpr std::string_view resultPath = "Event/EventHalloween2023/EventHalloween2023ResultUIPrefab";

constexpr int MAX_LEVEL = 12;
constexpr int USE_ITEM_COUNT = 25;
constexpr int MAX_CHALLENGE_COUNT = 10;

constexpr Currency candies{EVENT_ID::EVENT_HALLOWEEN2023_ITEM_COUNT, "icon_halloween2023_candy"};
constexpr ProfileNumber levelIndex = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_LEVEL_INDEX;
constexpr ProfileNumber feedings = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_USE_INDEX; // on this level
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_HALLOWEEN2023_START;

constexpr Price feedingPrice{candies, USE_ITEM_COUNT};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_CHALLENGE_COUNT,
                                  .most = MAX_CHALLENGE_COUNT,
                                  .video = VIDEO_TYPE::event_halloween2023_charge};
inline constexpr BorrowedRun candyRun{.mode = MODE_ID::EVENT_MODE,
                                      .map = MAP_ID::MAP_PUMPKINVILLAGE,
                                      .plays = &plays,
                                      .event = "halloween2023"};

// The names are part of those of pictures and voices.
NAMED_ENUM(BG_CHARACTER, bandagegirl, bat, francatstein, babyghost, halloweenscarecrow, gothloli, goldbat,
           mirror);

struct Level
{
    BG_CHARACTER guest;
    int goal;                     // feedings
    std::optional<Reward> reward; // unset: drawn
    std::optional<Reward> second;
};

int nowLevel();
const Level& currentLevel();
Feeding gauge();
bool isGaugeFull();

// Checks the profile, changes it and writes it once; false when it refuses.
bool claimLevelReward(Callback<> closed);

}
