#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/feeding.h"
#include "game/run/borrowed_run.h"

// Magic pearls are fed to the sea creatures that Poseidon looks after. Each form that has had enough leaves a
// reward and grows; after the last creature comes a treasure box, which can be filled for ever.
namespace summer2023 {

constexpr std::string_view popupPath = "Event/EventSummer2023/EventSummer2023PopupPrefab";
constexpr std::string_view resultPath = "Event/EventSummer2023/EventSummer2023ResultUIPrefab";

constexpr int MAX_ITEM_COUNT = 25; // pearls of one feeding
constexpr int MAX_CHALLENGE_COUNT = 10;

constexpr Currency pearls{EVENT_ID::EVENT_SUMMER2023_ITEM_COUNT, "icon_summer2023_pearl"};
constexpr ProfileNumber levelIndex = EVENT_BYTE_ID::EVENT_SUMMER2023_LEVEL_INDEX;   // the creature
constexpr ProfileNumber rewardIndex = EVENT_BYTE_ID::EVENT_SUMMER2023_REWARD_INDEX; // its form
constexpr ProfileNumber feedings = EVENT_BYTE_ID::EVENT_SUMMER2023_FEED_INDEX;      // of that form
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_SUMMER2023_START;

inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_SUMMER2023_CHALLENGE_COUNT,
                                  .most = MAX_CHALLENGE_COUNT,
                                  .video = VIDEO_TYPE::event_summer2023_charge};
inline constexpr BorrowedRun seabedRun{
    .mode = MODE_ID::EVENT_MODE, .map = MAP_ID::MAP_SEABED, .plays = &plays, .event = "summer2023"};

// The names are part of those of pictures and voices.
NAMED_ENUM(TEXT_CHARACTER_TYPE, jellyfishgirl, can, stingrayboy, clam, orcagirl, conch, starfishman,
           treasurebox);

struct Form
{
    TEXT_CHARACTER_TYPE creature;
    int index;                    // among the creature's forms
    int goal;                     // feedings
    int feedingFrames;            // of its animation
    std::optional<Reward> reward; // unset: drawn
    std::optional<Reward> second;
};

int completedForms(); // 0…15; each has left a decoration on the seabed
const Form& currentForm();
std::string creatureName(const Form& form);
Feeding gauge();

// Checks the profile, changes it and writes it once; false when it refuses.
bool claimFormReward(Callback<> closed);

}
