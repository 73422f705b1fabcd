#include "game/events/vacation/exchange.h"
#include "tests/support/game_test.h"

namespace vacation {
namespace {

class VacationExchange : public GameTest
{};

TEST_F(VacationExchange, SellsItsWholeStockAndThenCloses)
{
    user().eventItemCount = 659;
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
    EXPECT_EQ(user().eventItemCount, 9);
    EXPECT_EQ(user().coinCount, coins + 10'000);
    EXPECT_EQ(user().gemCount, gems + 900);
}

TEST_F(VacationExchange, RefusesWhatIsTooDearOrOwned)
{
    user().eventItemCount = 149;
    grantReward(offers[PET].reward);
    openScreen("vacation");
    for (const char* cell : {"contents/pet", "contents/character"}) {
        ASSERT_TRUE(open(cell));
        EXPECT_FALSE(canTap("buy")) << cell;
    }
}

}
}
