/*
 * Checks that balances, purchases and weighted draws keep their numbers straight, partly by direct
 * calls and partly by tapping through the real screens. The direct tests set a balance, call the
 * kit and read the balance back. The tapping tests compare the whole purse before and after a
 * burst of quick touches, since a finger still tapping when a price comes up must not count as
 * consent.
 */
#include "engine/button.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "tests/support/game_test.h"

namespace {
class Money : public GameTest
{
protected:
    void tapOn(Vec2 place, int times)
    {
        // The pause puts touches 0.075 s apart, so 4 of them take 0.3 s and 16 take 1.2 s, long
        // enough to run on into a popup that opens meanwhile.
        for (; times > 0; --times) {
            touchAt(place);
            wait(0.075f);
        }
    }
    // Taking the three balances together lets one comparison catch a spend in whichever currency a
    // button charges.
    static std::tuple<int, int, int> purse()
    {
        return {user().coinCount, user().gemCount, user().crystalCount};
    }
};

TEST_F(Money, NumbersOfTheProfileNeverWrap)
{
    const ProfileNumber byte = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_USE_INDEX;
    byte.set(250);
    // 250 + 10 would wrap to 4 in a byte, and 255 - 300 would wrap to 211; both have to stop at
    // the end of the range instead.
    byte.add(10);
    EXPECT_EQ(byte.get(), 255);
    byte.add(-300);
    EXPECT_EQ(byte.get(), 0);

    // One below the limit, so adding 5 would overflow an int.
    user().coinCount = std::numeric_limits<int>::max() - 1;
    earnMoney(MONEY_TYPE::GOLD, 5);
    EXPECT_EQ(user().coinCount, std::numeric_limits<int>::max());
}

TEST_F(Money, BuyingTakesAllPricesOrNoneAndNeverTwice)
{
    const Reward goods[] = {Reward::character(CHAR_ID::CHAR_BABYGHOST),
                            Reward::skin(CHAR_ID::CHAR_BUTLER, 1),
                            Reward::pet(PET_ID::PET_MIRROR),
                            Reward::map(MAP_ID::MAP_PUMPKINVILLAGE),
                            Reward::stairs(RIZUDO_ID::BAT),
                            Reward::buttons(BUTTON_SKIN_ID::GHOST),
                            Reward::emoticon(EMOTICON_ID{35}),
                            Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::wolf),
                            Reward::petPart(PET_CUSTOM_ID::hair, 3)};
    const std::vector<Price> prices{{MONEY_TYPE::GEM, 30}, {customPoints, 5}};
    for (const Reward& reward : goods) {
        SCOPED_TRACE(enumName(reward.type));
        user().gemCount = 100;
        // Four points are one short of the price while 100 gems cover the 30. If the refused
        // purchase still took the gems, the balance checked at the end would be 40, not 70.
        customPoints.set(4);
        EXPECT_FALSE(buy(prices, {reward}));
        customPoints.set(10);
        EXPECT_TRUE(buy(prices, {reward}));
        // The 70 gems and 5 points left would pay a second time, so this refusal must come from
        // the reward being owned already.
        EXPECT_FALSE(buy(prices, {reward}));
        EXPECT_EQ(user().gemCount, 70);
        EXPECT_EQ(customPoints.get(), 5);
    }
}

TEST_F(Money, AFingerThatTapsOnAtAPriceDoesNotSayYes)
{
    const std::pair<const char*, const char*> prices[] = {{"coin-shop", "cell2/buy"},
                                                          {"gem-shop-free", "cell1/exchange"},
                                                          {"special-box", "buyBox"},
                                                          {"emoticon-price", "price"},
                                                          {"set-sale", "cell1/buy"}};
    for (const auto& [screen, price] : prices)
        for (const float part : {0.0f, 0.4f}) {
            openScreen(screen);
            const auto before = purse();
            const Button& button = *find(price)->get<Button>();
            tapOn(button.object().worldPosition() + Vec2{0, part * button.touchArea().y}, 4);
            EXPECT_EQ(purse(), before) << screen;
            ASSERT_TRUE(closePopups());
        }
}

TEST_F(Money, TheIconOfTheSaleLeadsToNoPriceBelowTheFinger)
{
    for (const char* result : {"result", "result-time"})
        for (const float y : {-70.0f, 0.0f, 70.0f}) {
            openScreen(result);
            ASSERT_TRUE(waitFor([this] { return canTap("characterSetSale"); })) << result;
            wait(1);
            const auto before = purse();
            // The touches go on after the popup has opened, and the three heights vary what lies
            // under the finger by then.
            tapOn(find("characterSetSale")->worldPosition() + Vec2{0, y}, 16);
            EXPECT_TRUE(isShown("UI/characterSetSalePopupPrefab"));
            EXPECT_EQ(purse(), before) << result;
            ASSERT_TRUE(restart());
        }
}

TEST_F(Money, DrawsFollowTheirWeights)
{
    // Each pair is an outcome and its weight, and the outcome doubles as the index into `drawn`.
    // Weights 1 and 3 make a total of 4, so outcome 1 is expected 4000 / 4 = 1000 times; the
    // standard deviation is about 27, which leaves the tolerance of 100 wide enough for chance.
    const std::pair<int, int> lots[] = {{0, 0}, {1, 1}, {2, 0}, {3, 3}};
    int drawn[4]{};
    for (int draw = 0; draw < 4000; ++draw) ++drawn[drawWeighted(lots, &std::pair<int, int>::second).first];
    EXPECT_EQ(drawn[0] + drawn[2], 0);
    EXPECT_NEAR(drawn[1], 1000, 100);
}
}
