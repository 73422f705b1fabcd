#include "game/events/halloween2022/event.h"
#include "tests/support/game_test.h"

namespace halloween2022 {
namespace {

class CandyCauldron : public GameTest
{
protected:
    bool visit() { return open("newsMenu") && open("halloween2022"); }

    // Presses twice, and is killed while the reward is shown.
    bool brew()
    {
        const int before = candies.get();
        return tap("exchange") && tap("exchange") && waitFor([&] { return candies.get() != before; }, 2) &&
               restart() && visit();
    }
};

TEST_F(CandyCauldron, PaysItsPrizesInOrderWithCurrencyInBetween)
{
    candies.set(10'000);
    ASSERT_TRUE(visit());
    for (int prize = 0; prize < track.prizes; ++prize) {
        const int before = candies.get();
        int exchanges = 0;
        for (; track.taken.get() == prize && exchanges < 7; ++exchanges) ASSERT_TRUE(brew());
        EXPECT_TRUE(exchanges >= 2 && exchanges <= 6) << exchanges;
        EXPECT_EQ(before - candies.get(), 50 * exchanges);
    }
    for (const Reward& won :
         {Reward::pet(PET_ID{170}), Reward::skin(CHAR_ID{132}, 1), Reward::stairs(RIZUDO_ID{176}),
          Reward::customPart(CUSTOM_ID{3}, 153), Reward::customPart(CUSTOM_ID{11}, 52),
          Reward::skin(CHAR_ID{1}, 8), Reward::character(CHAR_ID{390})})
        EXPECT_TRUE(isOwned(won)) << rewardText(won);
    EXPECT_TRUE(shows("-55") && brew() && shows("-60"));

    track.taken.set(255);
    ASSERT_TRUE(brew() && brew());
    EXPECT_TRUE(shows("-1,265"));
    EXPECT_EQ(track.taken.get(), 251);
}

TEST_F(CandyCauldron, BoilsWhatLiesOnTheStairs)
{
    candies.set(49);
    ASSERT_TRUE(findOneFor("halloween2022", candies) && open("exchange") && takeReward());
    EXPECT_EQ(track.since.get(), 1);
}

TEST_F(CandyCauldron, TakesNothingWithoutAReward)
{
    candies.set(49);
    ASSERT_TRUE(visit());
    EXPECT_FALSE(canTap("exchange"));
    candies.set(50);
    ASSERT_TRUE(closePopups() && reachLobby() && visit() && tap("exchange"));
    back();
    wait(2);
    EXPECT_EQ(std::pair(candies.get(), track.since.get()), std::pair(50, 0));
}

}
}
