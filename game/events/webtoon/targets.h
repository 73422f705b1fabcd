#pragma once
#include "game/core/ids/events.h"
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"
#include "game/run/borrowed_run.h"

// A webtoon service sets three targets for an ordinary climb. The highest earns one of its coupons, which is
// fetched before the first try and shown after the last.
namespace webtoon {

struct Target
{
    std::string_view name;
    EVENT_KAKAOWEBTOON_LEVEL_ID level;
    int stairs;
    ProfileNumber isDone, isTaken;
    std::optional<Reward> reward; // unset: the coupon

    std::string picture() const { return reward ? std::string(heapPicture(*reward, 1)) : "webtoon_coupon"; }
};

// clang-format off
inline constexpr Target targets[] = {
    {"cash", EVENT_KAKAOWEBTOON_LEVEL_ID::best300, 300, ONOFF_ID::IS_COMPLETE_KAKAOWEBTOON_CASH,
     ONOFF_ID::IS_GET_REWARD_KAKAOWEBTOON_CASH, {}},
    {"crystal", EVENT_KAKAOWEBTOON_LEVEL_ID::best200, 200, ONOFF_ID::IS_COMPLETE_KAKAOWEBTOON_CRYSTAL,
     ONOFF_ID::IS_GET_REWARD_KAKAOWEBTOON_CRYSTAL, Reward::crystals(200)},
    {"gem", EVENT_KAKAOWEBTOON_LEVEL_ID::best100, 100, ONOFF_ID::IS_COMPLETE_KAKAOWEBTOON_GEM,
     ONOFF_ID::IS_GET_REWARD_KAKAOWEBTOON_GEM, Reward::gems(500)},
};
// clang-format on

constexpr BorrowedRun targetRun{.mode = MODE_ID::EVENT_KAKAOWEBTOON};

}
