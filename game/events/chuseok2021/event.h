#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <array>

// Five pictures are painted one after the other, and each leaves a reward. The brush paintings that they need
// lie in scrolls, of which the player picks one in three.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace chuseok2021 {

constexpr int EVENT_CHUSEOK2021_ITEM_COUNT = 5; // for one pick

constexpr Currency inkstones{EVENT_ID::EVENT_CHUSEOK2021_ITEM_COUNT, "icon_chuseok2021_ink"};
constexpr ProfileNumber rewardLevel = EVENT_BYTE_ID::EVENT_CHUSEOK2021_REWARD_LEVEL; // pictures claimed
constexpr ProfileNumber paintings = EVENT_BYTE_ID::EVENT_CHUSEOK2021_REWARD_RATE;    // on the present one
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_CHUSEOK2021;
constexpr Price pickPrice{inkstones, EVENT_CHUSEOK2021_ITEM_COUNT};

struct Painting
{
    std::string_view name; // part of its picture's
    const char *korean, *english;
    int needs; // brush paintings
    Reward reward;
};
extern const Painting pictureTable[5];

bool isFinished();
const Painting& currentPicture(); // the last, when all are finished
bool isPictureDue();
bool claimPicture(); // checks, changes and writes once

constexpr Reward brushPainting{MYSTERY_ITEM_TYPE::EVENT_CHUSEOK_ITEM, 1};
std::array<Reward, 3> drawScrolls();

}
