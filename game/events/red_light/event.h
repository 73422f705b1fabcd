#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <span>

// A race of rounds under the eyes of a clockwork owl: whoever moves while its lamp is red is out. A cleared
// round pays medals by place, and medals buy a track of prizes.
//
// Here are the event's numbers and its rules, which know nothing of a screen; rounds.h has the timing.
namespace red_light {

constexpr std::string_view resultPath = "Event/EventRedlight2021/EventRedlight2021ResultUIPrefab";

constexpr int EVENT_REDLIGHT2021_MAX_PLAY_COUNT = 10;

constexpr Currency medals{EVENT_ID::EVENT_REDLIGHT2021_REWARD_ITEM_COUNT, "icon_redlight_medal"};
constexpr ProfileNumber roundsWon = EVENT_ID::EVENT_REDLIGHT2021_ROUND;
constexpr ProfileNumber bestRound = EVENT_ID::EVENT_REDLIGHT2021_BEST_ROUND; // reached, not cleared
constexpr ProfileNumber stepsTaken = EVENT_BYTE_ID::EVENT_REDLIGHT2021_REWARD_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_REDLIGHT;

// A new day brings them back, and begins with the first round again.
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_REDLIGHT2021_CHALLENGE_COUNT,
                                  .most = EVENT_REDLIGHT2021_MAX_PLAY_COUNT,
                                  .video = VIDEO_TYPE::event_redlight2021_charge};

struct TrackStep
{
    Reward reward;
    int need; // medals
};
std::span<const TrackStep> rewardTrack();
const TrackStep* nextStep(); // nothing after the last

int nowRound();
constexpr int medalsFor(int place) { return place < 4 ? 11 - place : 7; }

// Each checks the profile, changes it and writes it once; false when it refuses.
bool startRace();
bool claimStep(Callback<> closed);
void winRound(int place);

}
