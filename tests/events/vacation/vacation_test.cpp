#include "game/events/vacation/exchange.h"
#include "tests/support/game_test.h"

namespace vacation {
namespace {

class VacationExchange : public GameTest
{};

TEST_F(VacationExchange, SellsItsWholeStockAndThenCloses)
{
    grasshoppersCaught.set(659);
    openScreen("vacation");
    EXPECT_FALSE(canTap("buy"));
    for (const Offer& offer : offers) {
        ASSERT_TRUE(open("contents/" + std::string(offer.name)));
        for (int sold = 0; sold < offer.stock; ++sold) ASSERT_TRUE(open("buy"));
        ASSERT_TRUE(offer.taken || takeReward());
        EXPECT_FALSE(canTap("buy"));
    }
    EXPECT_FALSE(isShown("buy"));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().isAllSoldOutVacationEvent());
    EXPECT_EQ(grasshoppersCaught.get(), 9);
    EXPECT_EQ(user().coinCount, coins + 10'000);
    EXPECT_EQ(user().gemCount, gems + 900);
}

TEST_F(VacationExchange, TheGrasshoppersHopUpTheStairs)
{
    grasshoppersCaught.set(9);
    ASSERT_TRUE(findOneFor("vacation", grasshoppersCaught) && open("contents/coin") && open("buy"));
    EXPECT_EQ(std::pair(offers[COIN].taken->get(), grasshoppersCaught.get() < 10), std::pair(1, true));
}

TEST_F(VacationExchange, RefusesWhatIsTooDearOrOwned)
{
    grasshoppersCaught.set(149);
    grantReward(offers[PET].reward);
    openScreen("vacation");
    for (const char* cell : {"contents/pet", "contents/character"}) {
        ASSERT_TRUE(open(cell));
        EXPECT_FALSE(canTap("buy")) << cell;
    }
}

}
}
