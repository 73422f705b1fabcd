#include "game/kit/look.h"
#include "game/kit/price.h"
#include "game/meta/slots/prizes.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

namespace {
using namespace slots;

class Slots : public GameTest
{
protected:
    bool reachResult() { return startRun() && climb(5) && finishRun(); }
};

TEST_F(Slots, TheResultOffersASpinThatPaysOnceAndThenCountsDown)
{
    user().slotItemList = {SLOT_ITEM_ID::GEM_50, SLOT_ITEM_ID::GEM_20};
    ASSERT_TRUE(reachResult());
    const int before = user().gemCount;
    ASSERT_TRUE(open("rewardSlot") && open("spin") && skipAdvert());
    EXPECT_EQ(user().slotItemList.size(), 2u);

    ASSERT_TRUE(open("spin") && watchAdvert());
    wait(0.5f);
    tap("spin");
    back();
    EXPECT_TRUE(isShown("slotMachine"));
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(user().gemCount, before + 80);
    EXPECT_EQ(goldGauge.get(), 1);
    EXPECT_EQ(textOf("rewardSlot"), "01:00");
    tap("rewardSlot");
    EXPECT_FALSE(isShown("slotMachine"));

    user().startTimeSlot -= 51'000;
    wait(0.1f);
    EXPECT_EQ(textOf("rewardSlot"), "00:09");
    user().startTimeSlot -= 9'000;
    wait(0.1f);
    ASSERT_TRUE(open("rewardSlot"));
    EXPECT_TRUE(shows("1/10"));
    user()._hideVideoAds();
    EXPECT_FALSE(isShown("rewardSlot"));
}

TEST_F(Slots, ASpinThatIsCutOffHasPaid)
{
    user().goldSlotList = {SLOT_ITEM_ID::GEM_200};
    goldGauge.set(10);
    openScreen("reward-slot");
    ASSERT_TRUE(shows("Gold Slot") && open("spin") && watchAdvert());
    wait(0.5f);
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().gemCount, gems + 200);
    EXPECT_EQ(goldGauge.get(), 0);
    EXPECT_TRUE(user().goldSlotList.empty());
}

TEST_F(Slots, WholeBagsPayTheirTotals)
{
    for (int spin = 0; spin < 25; ++spin) {
        goldGauge.set(0);
        spinRewardSlot();
    }
    EXPECT_EQ(user().gemCount - gems, 5 * 50 + 10 * 80 + 4 * 100);
    EXPECT_EQ(user().coinCount - coins, 2000);
    EXPECT_EQ(user().crystalCount - crystals, 120);

    const int tickets = user().getTicketCount(TICKET_ID::RIZUDO_SKIN);
    for (int spin = 0; spin < 20; ++spin) {
        goldGauge.set(10);
        spinRewardSlot();
    }
    EXPECT_EQ(user().gemCount - gems, 1450 + 2000);
    EXPECT_EQ(user().getTicketCount(TICKET_ID::RIZUDO_SKIN), tickets + 1);

    const ProfileNumber points = INTEGER_ID::CUSTOM_POINT;
    points.set(0);
    for (int spin = 0; spin < 28; ++spin) spinShopSlot(SlotCabinet::custompoint);
    EXPECT_EQ(points.get(), 1660);
    EXPECT_EQ(goldGauge.get(), 0);
    for (int spin = 0; spin < 30; ++spin) spinShopSlot(SlotCabinet::crystal);
    EXPECT_EQ(user().crystalCount - crystals, 120 + 500 + 1960);
    EXPECT_EQ(goldGauge.get(), 30 % 11);

    user().slotItemList = {SLOT_ITEM_ID{77}};
    EXPECT_EQ(spinRewardSlot().reward, Reward::coins(100));
}

TEST_F(Slots, BothShopSlotsShareTenVideosADay)
{
    shopSpinsToday.set(9);
    user().crystalSlotItemList = {CRYSTAL_SLOT_ITEM_ID::CRYSTAL_200};
    ASSERT_TRUE(open("freeGems") && open("crystalSlot"));
    ASSERT_TRUE(shows("1/10") && open("spin") && watchAdvert());
    wait(1);
    EXPECT_EQ(textOf("balance"), std::to_string(crystals)); // the prize isn't given away
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(textOf("balance"), std::to_string(crystals + 200));
    EXPECT_FALSE(canTap("spin"));

    for (const char* slot : {"custompointSlot", "crystalSlot"}) {
        ASSERT_TRUE(restart() && open("freeGems") && open(slot));
        EXPECT_TRUE(shows("0/10") && !canTap("spin")) << slot;
    }
    ASSERT_TRUE(nextDay() && open("freeGems") && open("custompointSlot"));
    EXPECT_TRUE(shows("10/10") && canTap("spin"));
}

TEST_F(Slots, WithoutAdvertsOnlyAPassSpinsTheShopSlot)
{
    const Setting noAdverts("VANTREL_TEST_ADVERTS", "0");
    ASSERT_TRUE(open("freeGems") && open("crystalSlot"));
    EXPECT_TRUE(shows("10/10") && !canTap("spin"));
    back();
    user().setTicketCount(TICKET_ID::VIDEOPASS, 1);
    ASSERT_TRUE(open("crystalSlot") && open("spin") && open("watchVideo"));
    EXPECT_FALSE(isShown("advert"));
    ASSERT_TRUE(open("spin") && open("usePass") && takeReward());
    EXPECT_TRUE(shows("9/10"));
}

TEST_F(Slots, ThePointSlotPlaysToItsEndAndLeavesTheGoldGaugeAlone)
{
    using enum CUSTOMPOINT_SLOT_ITEM_ID;
    customPoints.set(5);
    user().custompointSlotItemList = {CUSTOMPOINT_200, CUSTOMPOINT_80, CUSTOMPOINT_40};
    ASSERT_TRUE(open("freeGems") && open("custompointSlot") && open("spin") && skipAdvert());
    EXPECT_TRUE(shows("10/10"));

    ASSERT_TRUE(open("spin") && watchAdvert());
    back();
    EXPECT_TRUE(isShown("slotMachine") && !canTap("spin") && !canTap("close"));
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(textOf("balance"), "205");
    EXPECT_TRUE(shows("9/10"));

    ASSERT_TRUE(open("spin") && watchAdvert() && restart());
    EXPECT_EQ(customPoints.get(), 285);
    EXPECT_EQ(user().custompointSlotItemList, std::vector{CUSTOMPOINT_40});
    EXPECT_EQ(goldGauge.get(), 0);
}
}
