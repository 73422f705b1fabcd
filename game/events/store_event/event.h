#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"

#include <tuple>

// Chips are collected on the stairs of Treasure Island and put into the six parts of its computer, one after
// the other. A fight against viruses finishes each repair. The arcade is the same fight without an end.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace store_event {

constexpr std::string_view popupPath = "Event/EventGoogle2023/EventGoogle2023PopupPrefab";
constexpr std::string_view gamePath = "Event/EventGoogle2023/EventGoogle2023MiniGamePrefab";
constexpr std::string_view arcadePath = "Event/EventGoogle2023/EventGoogle2023ButtonArcade";
constexpr std::string_view resultPath = "Event/EventGoogle2023/EventGoogle2023ResultUIPrefab";

constexpr int partCount = 6;
constexpr int ITEM_USE_COUNT = 30;
constexpr int MAX_CHALLENGE_COUNT = 10;

constexpr Currency chips{EVENT_ID::EVENT_GOOGLE2023_ITEM_COUNT, "icon_google2023_chip"};
constexpr ProfileNumber levelIndex = EVENT_BYTE_ID::EVENT_GOOGLE2023_LEVEL_INDEX; // parts repaired
constexpr ProfileNumber uses = EVENT_BYTE_ID::EVENT_GOOGLE2023_USE_INDEX;         // since the last fight
constexpr ProfileNumber sawGuide = ONOFF_ID::IS_NEW_GOOGLE2023_POPUP_GUIDE;
constexpr ProfileNumber arcadeBest = EVENT_ID::EVENT_GOOGLE2023_ARCADE_BESTSCORE;

constexpr Price usePrice{chips, ITEM_USE_COUNT};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_GOOGLE2023_CHALLENGE_COUNT,
                                  .most = MAX_CHALLENGE_COUNT,
                                  .video = VIDEO_TYPE::event_google2023_charge};
inline constexpr BorrowedRun chipRun{
    .mode = MODE_ID::EVENT_GOOGLE2023, .map = MAP_ID::MAP_TREASUREISLAND, .plays = &plays};

// The names are part of those of pictures.
NAMED_ENUM(GOOGLE2023_COMPUTER, hdd, keyboard, main, mouse, graphiccard, monitor, max);

struct computerInfo
{
    GOOGLE2023_COMPUTER computer{};
    int repairCount = 0, failrepairCount = 0; // uses before the first fight, and before each later one
    int heart = 0;                            // waves to clear
    int failCount = 0;
    bool isfail = false; // a fight was started
    bool isClear = false;

    int usesNeeded() const { return isfail ? failrepairCount : repairCount; }
    bool isSound() const;

    static constexpr std::string_view savedClass = "EventGoogle2023PopupManager+computerInfo";
    static constexpr std::string_view savedNames[] = {
        "_computer", "_repairCount", "_failrepairCount", "_heart", "_failCount", "_isFail", "_isClear"};
    static auto savedMembers(auto& self)
    {
        return std::tie(self.computer, self.repairCount, self.failrepairCount, self.heart, self.failCount,
                        self.isfail, self.isClear);
    }
};

int nowLevel();
bool isRepaired(); // all of it
computerInfo currentPart();
bool isFightDue();
Reward currentReward(); // unless all is repaired

std::string picture(std::string_view name); // with the event's prefix
std::string partPicture(GOOGLE2023_COMPUTER part, bool isOn);
void soundCilp(std::string_view name);

// These check the profile, change it and write it once; false when they refuse.
bool useChips();
bool beginFight();
void storeOutcome(const computerInfo& part);
bool claimRepair(Callback<> closed);

// What a wave of viruses is like.
struct Wave
{
    int viruses;
    float spawnGap, seconds;
};
Wave arcadeWave(int cleared); // from the 40th on it has no time at all
Wave drawRepairWave(const computerInfo& part);

}
