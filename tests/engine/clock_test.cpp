#include "engine/clock.h"
#include "tests/support/Setting.h"

#include <gtest/gtest.h>

namespace {

TEST(WallClock, FollowsTheTravellerToAnotherTimeZone)
{
    for (const auto& [zone, hour] : {std::pair{"UTC0", 0}, {"KST-9", 9}, {"HST10", 14}}) {
        const Setting here("TZ", zone);
        EXPECT_EQ(Clock().localDate(0).hour, hour);
    }
}

}
