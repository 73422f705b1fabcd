#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/kit/story/StoryFigure.h"
#include "game/run/borrowed_run.h"

// Nine who have come to the underworld too early are questioned by its judge. Every answer costs ghost
// lights; after three right ones they may go home, and leave a reward.
//
// Here are the numbers and rules of the stories. Their words are in stories.cpp.
namespace chuseok2022 {

constexpr std::string_view popupPath = "Event/EventChuseok2022/EventChuseok2022PopupPrefab";
constexpr std::string_view resultPath = "Event/EventChuseok2022/EventChuseok2022ResultUIPrefab";

constexpr int MAX_LEVEL = 9;
constexpr int MAX_STAGE = 3;
constexpr int EVENT_CHUSEOK2022_CHALLENGE_MAX_COUNT = 10;
constexpr int EVENT_CHUSEOK2022_SELECT_ITEMCOUNT = 200;

constexpr Currency lights{EVENT_ID::EVENT_CHUSEOK2022_ITEM_COUNT, "icon_chuseok2022_light"};
constexpr ProfileNumber levelCount = EVENT_BYTE_ID::EVENT_CHUSEOK2022_LEVEL_COUNT; // stories that are over
constexpr ProfileNumber stageCount =
    EVENT_BYTE_ID::EVENT_CHUSEOK2022_STAGE_COUNT; // right answers in this one
constexpr ProfileNumber wasWrong = ONOFF_ID::IS_EVENT_CHUSEOK2022_WRONG;

constexpr Price answerPrice{lights, EVENT_CHUSEOK2022_SELECT_ITEMCOUNT};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_CHUSEOK2022_CHALLENGE_COUNT,
                                  .most = EVENT_CHUSEOK2022_CHALLENGE_MAX_COUNT,
                                  .video = VIDEO_TYPE::event_chuseok2022_charge};
inline constexpr BorrowedRun reaperRun{.mode = MODE_ID::EVENT_MODE,
                                       .map = MAP_ID::MAP_FOLKPAINTING,
                                       .character = CHAR_ID::CHAR_KOREAREAPER,
                                       .plays = &plays,
                                       .event = "chuseok2022"};

struct Line
{
    const char *korean, *english;
};

struct DialogSet
{
    Line question, right, worng, feedback;
};

struct ChuseokStageInfo
{
    Line name;
    StoryFigure figure;
    DialogSet sets[MAX_STAGE];
    Line complete;
};

// In the order in which they are judged.
enum CHARACTER { farmhand, taffy, reaper, satto, fenfire, alewife, bandits, samulnori, bongsantal };
extern const ChuseokStageInfo stories[MAX_LEVEL];

std::vector<Reward> storyRewards(int level);

inline bool areStoriesOver() { return levelCount.get() >= MAX_LEVEL; }
inline bool isAcquitted() { return stageCount.get() >= MAX_STAGE; }
const ChuseokStageInfo& currentStory(); // the reaper's, when all are over

// Both check the profile, change it and write it once; false when they refuse.
bool giveAnswer(bool isRight);
bool completeStory();

}
