#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"
#include "tests/support/game_test.h"

namespace {

class EarlyLimited : public GameTest
{
protected:
    static constexpr ProfileNumber items = EVENT_ID::LIMITED_ITEM_COUNT;
};

TEST_F(EarlyLimited, SellsEverythingOnceAndThenStartsNoRun)
{
    items.set(2499);
    openScreen("limited");
    ASSERT_TRUE(open("rewards") && open("offer0"));
    EXPECT_FALSE(canTap("get"));
    ASSERT_TRUE(closePopups());

    items.set(15'601);
    for (const char* offer :
         {"offer0", "offer0", "offer1", "offer2", "offer2", "offer3", "offer4", "offer5"}) {
        openScreen("limited");
        ASSERT_TRUE(open("rewards") && open(offer) && open("get"));
        EXPECT_FALSE(isShown("rewards"));
        ASSERT_TRUE(restart());
    }
    EXPECT_EQ(items.get(), 1);
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_BOYHERO)) &&
                isOwned(Reward::pet(PET_ID::PET_COOKIE)));
    openScreen("limited");
    EXPECT_TRUE(isShown("episodeComplete"));
    EXPECT_FALSE(canTap("dailyPlays/play"));
}

TEST_F(EarlyLimited, ARunOnTheIslandBringsItems)
{
    openScreen("limited");
    ASSERT_TRUE(open("dailyPlays/play") && climb(100) && finishRun());
    EXPECT_GT(items.get(), 0);
    EXPECT_EQ(textOf("plays"), "9/10");
}

}
