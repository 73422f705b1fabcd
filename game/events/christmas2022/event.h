#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/prize_track.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"

#include <span>

// A snowman is melting. For snow he pays currency, and every few times the next of nine prizes; after the
// last he pays less for more.
namespace christmas2022 {

constexpr std::string_view popupPath = "Event/EventChristmas2022/eventChristmas2022PopupPrefab";
constexpr std::string_view resultPath = "Event/EventChristmas2022/eventChristmas2022ResultUIPrefab";

constexpr int EVENT_CHRISTMAS2022_MAX_CHALLENGE_COUNT = 10;
constexpr int EVENT_CHRISTMAS2022_REWARD_NEED_ITEM_COUNT = 80;
constexpr int EVENT_CHRISTMAS2022_REWARD_COMPLETE_NEED_ITEM_COUNT = 10; // the price's step after the prizes

constexpr Currency snow{EVENT_ID::EVENT_CHRISTMAS2022_ITEM_COUNT, "icon_christmas2022_snow"};
constexpr ProfileNumber paidAfterPrizes = EVENT_BYTE_ID::EVENT_CHRISTMAS2022_REWARD_COMPLETE_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_CHRISTMAS2022;

constexpr PrizeTrack track{.taken = EVENT_BYTE_ID::EVENT_CHRISTMAS2022_REWARD_COUNT,
                           .since = EVENT_BYTE_ID::EVENT_CHRISTMAS2022_REWARD_NORMAL_COUNT,
                           .prizes = 9,
                           .least = 2,
                           .most = 4,
                           .percent = 25};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_CHRISTMAS2022_CHALLENGE_COUNT,
                                  .most = EVENT_CHRISTMAS2022_MAX_CHALLENGE_COUNT,
                                  .video = VIDEO_TYPE::event_christmas2022_charge};
inline constexpr BorrowedRun villageRun{
    .mode = MODE_ID::EVENT_MODE, .map = MAP_ID::MAP_SNOWVILLAGE, .plays = &plays, .event = "christmas2022"};

std::span<const Reward> prizes();
Price snowmanPrice();

// Pays, draws, grants and writes once; false when the snow isn't enough.
bool paySnowman(Callback<> closed);

}
