#include "engine/audio.h"
#include "engine/preferences.h"
#include "game/platform/purchases/Ledger.h"
#include "game/platform/purchases/purchases.h"
#include "tests/platform/scripted_phone.h"
#include "tests/support/game_test.h"

#include <fstream>

namespace {
class Buying : public GameTest
{
protected:
    void buy(INAPP_ID product)
    {
        buyItem(product, {&hub(), [this](bool isDelivered) { outcomes.push_back(isDelivered); }});
    }
    static std::string answerFor(const Order& order)
    {
        return R"({"itemIndex":)" + std::to_string(number(order.product)) + R"(,"orderId":")" + order.id +
               "\"}";
    }
    static int gained() { return user().gemCount - gems; }
    std::vector<bool> outcomes;
};

TEST_F(Buying, WhatIsPaidIsStoredAndWhatIsCancelledIsNot)
{
    buy(INAPP_ID::GEM_04);
    wait(90); // thinking it over is no time-out
    ASSERT_TRUE(open("cancel") && open("ok"));
    EXPECT_EQ(gained(), 0);
    buy(INAPP_ID::GEM_04);
    ASSERT_TRUE(open("testBuy"));
    EXPECT_TRUE(shows("Thank you"));
    EXPECT_EQ(world().audio().timesPlayed("sound_buy"), 1);
    EXPECT_EQ(outcomes, (std::vector{false, true}));

    ASSERT_TRUE(restart());
    EXPECT_EQ(gained(), 4000);
    EXPECT_EQ(user().crystalCount, crystals + 250);
    EXPECT_EQ(user().purchaseItemList, std::vector{3});
}

TEST_F(Buying, APreviewThatStoresNothingSellsNothing)
{
    previewAtStart(*screenNamed("ghost-hunt-run"));
    ASSERT_TRUE(waitFor([this] { return shows("nothing is saved"); }));
    buy(INAPP_ID::GEM_04);
    wait(1);
    EXPECT_FALSE(isShown("testBuy"));
    EXPECT_EQ(outcomes, std::vector{false});

    ScriptedPhone::install();
    phoneTells("completePurchaseItem", answerFor(*Ledger().pay(INAPP_ID::GEM_01))); // from before
    EXPECT_EQ(gained(), 0);
    ASSERT_TRUE(restart());
    EXPECT_EQ(gained(), 420);
}

TEST_F(Buying, AnAnswerCountsOnceAndOnlyForAnOrderOrAnOpenQuestion)
{
    ScriptedPhone& phone = ScriptedPhone::install();
    for (const char* stray : {R"({"itemIndex":0})", R"({"itemIndex":0,"orderId":"made up"})",
                              R"({"itemIndex":99})", R"({"itemIn)", ""})
        phoneTells("completePurchaseItem", stray);
    phoneTells("resumePurchaseItem", "0");
    phoneTells("failedPurchaseItem");
    EXPECT_EQ(gained(), 0);
    EXPECT_TRUE(phone.calls.empty());

    buy(INAPP_ID::GEM_01);
    phoneTells("completePurchaseItem", R"({"itemIndex":4})"); // not what was asked for
    for (int twice = 0; twice < 2; ++twice) phoneTells("completePurchaseItem", R"({"itemIndex":"0"})");
    EXPECT_EQ(gained(), 420);

    buy(INAPP_ID::GEM_01);
    const std::string answer = answerFor(*Ledger().pay(INAPP_ID::GEM_01));
    phoneTells("completePurchaseItem", answer);
    buy(INAPP_ID::GEM_01);
    phoneTells("completePurchaseItem", answer); // the old one again, while the same product is asked for
    EXPECT_EQ(gained(), 840);
    EXPECT_EQ(outcomes, (std::vector{true, true}));
}

TEST_F(Buying, ASilentStoreIsGivenUpAndItsLateAnswerStillDelivered)
{
    ScriptedPhone& phone = ScriptedPhone::install();
    buy(INAPP_ID::GEM_02);
    wait(59);
    EXPECT_FALSE(canTap("play"));
    wait(2);
    EXPECT_TRUE(canTap("play"));
    EXPECT_EQ(phone.calls,
              (std::vector<std::string>{"AndroidBuyItem 1", "AndroidMessageBoxWithLanguage 4 5"}));

    buy(INAPP_ID::ADD_PET);
    const Order late = *Ledger().pay(INAPP_ID::GEM_02);
    phoneTells("completePurchaseItem", answerFor(late));
    EXPECT_EQ(gained(), 1000);
    EXPECT_EQ(outcomes, std::vector{false}) << "the purchase under way took it for its own";
}

TEST_F(Buying, AKillAtAnyMomentDeliversExactlyOnce)
{
    Ledger().pay(INAPP_ID::GEM_01); // killed before the delivery
    for (int starts = 0; starts < 2; ++starts) {
        ASSERT_TRUE(restart());
        EXPECT_EQ(gained(), 420);
    }

    // Killed between the save and the ledger: the ledger is held, so that it can't learn of the delivery.
    const Order order = *Ledger().pay(INAPP_ID::GEM_02);
    {
        const Ledger held;
        phoneTells("completePurchaseItem", answerFor(order));
        forgetLoggedErrors();
    }
    ASSERT_FALSE(Ledger().orders().back().isDelivered);
    ASSERT_TRUE(restart());
    EXPECT_EQ(gained(), 1420);
    EXPECT_TRUE(Ledger().orders().back().isDelivered);
}

TEST_F(Buying, ADamagedOrLostFileTakesNothingBackAndDeliversNothingAgain)
{
    const Order order = *Ledger().pay(INAPP_ID::GEM_01);
    phoneTells("completePurchaseItem", answerFor(order));
    const std::filesystem::path profile = world().preferences().location();
    const std::filesystem::path file = profile / "account/ledger/preferences";
    const auto isDelivered = [] {
        const Ledger ledger;
        return ledger.orders().size() == 1 && ledger.orders()[0].isDelivered;
    };
    std::stringstream whole;
    whole << std::ifstream(file).rdbuf();
    for (std::size_t place = 0; place < whole.str().size(); ++place) {
        std::string damaged = whole.str();
        damaged[place] ^= 1 << place % 7;
        std::ofstream(file) << damaged;
        EXPECT_TRUE(isDelivered()) << place;
    }
    std::filesystem::remove(file);
    EXPECT_TRUE(isDelivered());
    for (int starts = 0; starts < 2; ++starts) {
        std::filesystem::remove(profile / "preferences");
        ASSERT_TRUE(restart());
        EXPECT_EQ(gained(), 420);
    }
    forgetLoggedErrors();
}

TEST_F(Buying, WhatIsOwnedForeverIsRestoredInsteadOfSoldAgain)
{
    ASSERT_TRUE(open("settings") && open("restore"));
    EXPECT_TRUE(shows("nothing to restore"));
    ASSERT_TRUE(closePopups());
    buy(INAPP_ID::ADD_PET);
    ASSERT_TRUE(open("testBuy") && open("ok"));
    const auto lose = [] { user().updateOnOff(ONOFF_ID::IS_UNLOCK_SUBPET, false, true); };
    const auto has = [] { return user().getOnOff(ONOFF_ID::IS_UNLOCK_SUBPET); };

    lose();
    buy(INAPP_ID::ADD_PET);
    ASSERT_TRUE(open("no"));
    EXPECT_FALSE(has());
    buy(INAPP_ID::ADD_PET);
    ASSERT_TRUE(open("yes"));
    EXPECT_TRUE(has() && shows("restored"));
    EXPECT_EQ(outcomes, (std::vector{true, false, true}));

    lose();
    ASSERT_TRUE(open("ok") && open("settings") && open("restore"));
    EXPECT_TRUE(has() && shows("restored"));
}

TEST_F(Buying, RestoringPaysNoMoneyAgain)
{
    const auto purse = [] {
        return std::array{user().gemCount, user().crystalCount, user().getTicketCount(TICKET_ID::CUSTOM)};
    };
    const INAPP_ID products[] = {INAPP_ID::GOLDEN_PIG, INAPP_ID::CUSTOM_PACKAGE_HORROR};
    for (const INAPP_ID product : products) {
        buy(product);
        ASSERT_TRUE(open("testBuy") && open("ok"));
    }
    const auto paid = purse();
    EXPECT_EQ(paid, (std::array{gems + 1500, crystals + 200, 5}));
    user().petDictionary.erase(PET_ID::PET_GOLDENPIG);
    ASSERT_TRUE(open("settings") && open("restore"));
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_GOLDENPIG) && shows("restored"));
    EXPECT_EQ(purse(), paid);
}

TEST_F(Buying, EveryProductHoldsWhatItPromises)
{
    using enum INAPP_ID;
    const auto purse = [] {
        return std::array{user().gemCount, user().crystalCount,
                          user().getIntegerCount(INTEGER_ID::CUSTOM_POINT),
                          user().getTicketCount(TICKET_ID::VIDEOPASS)};
    };
    const std::pair<INAPP_ID, std::array<int, 4>> gains[] = {
        {GEM_05, {10000, 600}},
        {GOLDEN_PIG, {1500, 200}},
        {PACKAGE_STARTER, {1000, 500, 1500}},
        {PACKAGE_STARTER, {}},
        {PACKAGE_CRYSTAL, {2000, 3000}},
        {PACKAGE_CUSTOMPOINT, {0, 0, 3000}},
        {PACKAGE_SPECIAL1, {1500, 800, 800}},
        {PACKAGE_CHUSEOK2023_MEDIUM, {1500, 1100, 0, 55}},
        {PACKAGE_CHILDREN_01, {}}};
    for (const auto& [product, gain] : gains) {
        auto expected = purse();
        std::ranges::transform(expected, gain, expected.begin(), std::plus());
        hub().provideItem(product);
        EXPECT_EQ(purse(), expected) << enumName(product);
    }
    for (const INAPP_ID product : enumValues<INAPP_ID>()) hub().provideItem(product);
    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_GEMDUCK) && hub().getIsUnlockMap(MAP_ID::MAP_ARCADE));
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_ANDROIDROBOT) &&
                hub().getIsUnlockCharacter(CHAR_ID::CHAR_PROGAMER));
    EXPECT_EQ(user().getEventByteData(EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT), 4);
}

TEST_F(Buying, TheOfferwallPaysEachPointOnceAndNeverHangs)
{
    openScreen("offerwall");
    ASSERT_TRUE(open("offers") && open("survey") && open("trailer") && open("close") && open("collect"));
    ASSERT_TRUE(restart());
    openScreen("offerwall");
    ASSERT_TRUE(open("collect"));
    EXPECT_TRUE(shows("No reward"));
    EXPECT_EQ(user().crystalCount, crystals + 40);

    ASSERT_TRUE(open("ok"));
    ScriptedPhone::install();
    ASSERT_TRUE(open("collect"));
    back();
    EXPECT_TRUE(isShown("collect") && !canTap("close"));
    wait(21);
    back();
    EXPECT_TRUE(canTap("play"));
    phoneTells("updateOfferwallPoint", "500");
    EXPECT_EQ(user().crystalCount, crystals + 40);
}
}
