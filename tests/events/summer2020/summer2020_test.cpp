#include "game/events/summer2020/event.h"
#include "game/kit/goods_preview.h"
#include "game/kit/price.h"
#include "game/kit/templates.h"
#include "tests/support/game_test.h"

namespace summer2020 {
namespace {

class Summer2020 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("summer2020"); }

    // The popup, on the profile as it is.
    void visit(int day, int found)
    {
        rewardDay.set(day);
        clams.set(found);
        screenNamed("summer2020")->open(uiRoot().addChild("summer2020"), {});
        wait(0.5f);
    }
};

TEST_F(Summer2020, EveryDayPaysItsTwoRewardsOnce)
{
    const int gemsBefore = Currency(MONEY_TYPE::GEM).get();
    for (int day = 1; day <= 21; ++day) {
        ASSERT_TRUE(nextDay());
        clams.set(40);
        ASSERT_TRUE(openEvent()) << day;
        for (const char* button : {"small/take", "big/take"}) {
            ASSERT_TRUE(tap(button)) << day;
            tap(button);
            ASSERT_TRUE(takeReward());
        }
        EXPECT_TRUE(isShown("small/complete") && isShown("big/complete"));
    }
    ASSERT_TRUE(restart());
    EXPECT_TRUE(open("newsMenu") && !isShown("summer2020")) << "all is won";
    EXPECT_TRUE(wasOpened.get());
    EXPECT_EQ(user().coinCount, coins + 21 * 500);
    EXPECT_EQ(user().crystalCount, crystals + 300);
    EXPECT_EQ(Currency(MONEY_TYPE::GEM).get(), gemsBefore + 600);
    for (const Reward& reward :
         {Reward::pet(PET_ID{119}), Reward::character(CHAR_ID{312}), Reward::map(MAP_ID{16})})
        EXPECT_TRUE(isOwned(reward));
    for (const auto& [slot, part] : {std::pair{7, 5}, {5, 28}, {8, 4}, {1, 49}, {3, 38}, {3, 39}})
        EXPECT_TRUE(isOwned(Reward::customPart(CUSTOM_ID{slot}, part)));
}

TEST_F(Summer2020, TheFirstVisitBeginsADayWhichWaitsForBothOfItsRewards)
{
    ASSERT_TRUE(nextDay(3));
    EXPECT_EQ(rewardDay.get(), 0);
    clams.set(39);
    ASSERT_TRUE(findOneFor("summer2020", clams) && open("big/take") && takeReward());
    ASSERT_TRUE(nextDay(30) && openEvent() && open("small/take") && takeReward() && restart());
    EXPECT_EQ(rewardDay.get(), 1) << "the next begins on a later date";
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(std::tuple(rewardDay.get(), clams.get(), bigGoal.taken.get()), std::tuple(2, 0, 0));
}

TEST_F(Summer2020, ClamsArmTheButtonsOnAnyStoredDay)
{
    const struct
    {
        int day, found;
        const char* week;
        bool small, big;
    } cases[] = {{0, 19, "1", false, false},
                 {8, 20, "2", true, false},
                 {14, 39, "2", true, false},
                 {21, 40, "3", true, true},
                 {200, 40, "3", false, false}};
    for (const auto& row : cases) {
        visit(row.day, row.found);
        EXPECT_NE(textOf("banner").find(row.week), std::string::npos);
        EXPECT_EQ(canTap("small/take"), row.small) << row.day;
        EXPECT_EQ(canTap("big/take"), row.big) << row.day;
        back();
    }
}

TEST_F(Summer2020, ALaterDayIsOnlyLookedAtAndAPastOneNotAtAll)
{
    visit(10, 40);
    ASSERT_TRUE(open("day7"));
    EXPECT_TRUE(isShown("lockPanel"));
    EXPECT_TRUE(shows(goodsName(Reward::character(CHAR_ID::CHAR_LITTLEPIRATE))));
    EXPECT_EQ(textOf("clamCount"), "0");
    EXPECT_FALSE(canTap("small/take") || canTap("big/take"));
    ASSERT_TRUE(open("day2"));
    EXPECT_TRUE(isShown("lockPanel"));
    ASSERT_TRUE(open("day3"));
    EXPECT_TRUE(canTap("big/take"));
}

TEST_F(Summer2020, TheKingClamCannotBeClosedAndLosesNothing)
{
    visit(7, 40);
    ASSERT_TRUE(tap("big/take"));
    back();
    EXPECT_TRUE(isShown("Event/EventSummer2020/EventSummer2020KingClamPrefab"));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(bigGoal.taken.get());
    EXPECT_TRUE(isOwned(Reward::pet(PET_ID::PET_SEAHORSE)));
}

}
}
