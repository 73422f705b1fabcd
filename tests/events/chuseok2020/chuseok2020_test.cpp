#include "game/events/chuseok2020/event.h"
#include "game/kit/scroll_grid.h"
#include "tests/support/game_test.h"

namespace chuseok2020 {
namespace {

class Chuseok2020 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("chuseok2020"); }
};

TEST_F(Chuseok2020, EightMortarsMakeFifteenRiceCakesAndAVideoDoublesThem)
{
    mortars.set(23);
    ASSERT_TRUE(openEvent() && tap("make"));
    tap("make");
    ASSERT_TRUE(restart());
    EXPECT_EQ(mortars.get(), 15);
    EXPECT_EQ(riceCakes.get(), 15);

    ASSERT_TRUE(openEvent() && open("make") && open("video") && watchAdvert());
    wait(1);
    EXPECT_TRUE(shows("x30"));
    ASSERT_TRUE(open("ok"));
    EXPECT_FALSE(canTap("make"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(riceCakes.get(), 45);
}

TEST_F(Chuseok2020, TheMortarsLieOnTheStairs)
{
    mortars.set(7);
    riceCakes.set(5);
    ASSERT_TRUE(findOneFor("chuseok2020", mortars) && open("make") && open("ok"));
    ASSERT_TRUE(open("pigTab") && open("good0") && open("exchange") && takeReward());
    EXPECT_EQ(user().gemCount, gems + 50);
}

TEST_F(Chuseok2020, ThePigSellsEverythingOnce)
{
    riceCakes.set(3950);
    ASSERT_TRUE(openEvent() && open("pigTab"));
    const std::vector<Good> goods = hub().getChuseok2020RewardList();
    for (int index = 0; index < std::ssize(goods); ++index) {
        const std::string cell = "good" + std::to_string(index);
        find("page")->getBelow<ScrollGrid>()->scrollTo(index);
        for (int left = stockOf(goods[index]).value_or(1); left > 0; --left)
            ASSERT_TRUE(open(cell) && open("exchange") && takeReward()) << cell;
        ASSERT_TRUE(open(cell));
        EXPECT_FALSE(canTap("exchange"));
    }
    EXPECT_TRUE(shows("All sold out"));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(open("newsMenu") && !isShown("chuseok2020")) << "all is bought";
    EXPECT_EQ(riceCakes.get(), 0);
    EXPECT_EQ(user().gemCount, gems + 40 * 50);
}

TEST_F(Chuseok2020, ARowThatCannotBeBoughtDisarmsTheButton)
{
    riceCakes.set(49);
    ProfileNumber(EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CRYSTAL_COUNT).set(250);
    openScreen("chuseok2020-pig");
    for (const char* other : {"good1", "good2"}) {
        ASSERT_TRUE(open("good0") && canTap("exchange") && open(other));
        EXPECT_FALSE(canTap("exchange")) << other;
    }
}

}
}
