#include "game/events/newyear2023/event.h"
#include "game/kit/menus.h"
#include "tests/support/game_test.h"

namespace newyear2023 {
namespace {

class Newyear2023 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("newyear2023"); }

    static bool hasBadge()
    {
        const auto rows = menuRows(Menu::NewsMenu);
        return badgeOf(**std::ranges::find(rows, "newyear2023", &MenuRow::name)) == Badge::Notice;
    }
};

TEST_F(Newyear2023, TheStairsOfARunReachTheFirstGoal)
{
    rizudoCount.set(2990);
    ASSERT_TRUE(openEvent());
    EXPECT_TRUE(shows("2,990/3,000"));
    EXPECT_FALSE(canTap("claim") || hasBadge());
    ASSERT_TRUE(closePopups() && startRun() && climb(15) && finishRun() && reachLobby() && openEvent());
    EXPECT_TRUE(shows("3,000/3,000"));
    EXPECT_TRUE(canTap("claim") && hasBadge());
}

TEST_F(Newyear2023, PaysOneGiftADayUntilAllTwelveAreTaken)
{
    rizudoCount.set(15000);
    for (int day = 0; day < EVENT_NEWYEAR2023_MAX_REWARD; ++day) {
        ASSERT_TRUE(hasBadge() && openEvent() && tap("claim")) << day;
        EXPECT_FALSE(tap("claim") || hasBadge());
        ASSERT_TRUE(restart());
        EXPECT_TRUE(isOwned(rewardOf(day)));
        EXPECT_EQ(daysTaken(), day + 1);
        EXPECT_FALSE(getIsActiveReward());
        ASSERT_TRUE(nextDay());
    }
    ASSERT_TRUE(openEvent());
    EXPECT_TRUE(shows("15,000/15,000") && isShown("day12/complete"));
    EXPECT_FALSE(canTap("claim") || hasBadge());
}

}
}
