#include "engine/button.h"
#include "game/core/records/characters.h"
#include "game/kit/parts.h"
#include "game/kit/templates.h"
#include "game/meta/cash_shop/offers/featured.h"
#include "game/profile/profile_number.h"
#include "tests/support/game_test.h"

namespace {

class CashShop : public GameTest
{
protected:
    bool payInStore(std::string_view button) { return open(button) && open("testBuy") && open("ok"); }
    void show(std::string_view path, int id = 0)
    {
        openTemplate(path, {.id = id});
        wait(0.6f);
    }
    void type(std::string_view code)
    {
        world().input().type(std::string(code));
        wait(0.1f);
        pressKey(Key::Enter);
        wait(1);
    }
};

TEST_F(CashShop, CoinsCostTheirGemsOnceAndLast)
{
    user().gemCount = 790;
    const int earned = user().getIntegerCount(INTEGER_ID::GET_COIN);
    ASSERT_TRUE(open("coinShop"));
    for (const char* offer : {"cell1/buy", "cell2/buy"}) ASSERT_TRUE(open(offer) && open("yes"));
    // Two questions are open, and there are gems for one of them.
    Button& dearest = *find("cell3/buy")->get<Button>();
    dearest.click();
    dearest.click();
    ASSERT_TRUE(open("yes") && open("yes"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().gemCount, 0);
    EXPECT_EQ(user().coinCount, coins + 1500 + 3700 + 9900);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::GET_COIN), earned);
}

TEST_F(CashShop, TooFewGemsBlinkAndBackClosesTheQuestionFirst)
{
    int closings = 0;
    user().gemCount = 89;
    hub().showCoinShop({&user(), [&] { ++closings; }});
    wait(0.5f);
    ASSERT_TRUE(tap("cell1/buy"));
    EXPECT_FALSE(isShown("yes"));
    EXPECT_FALSE(world().input().enabled);
    wait(0.6f);

    user().gemCount = 90;
    ASSERT_TRUE(open("cell1/buy") && waitFor([this] { return canTap("yes"); }));
    back();
    EXPECT_TRUE(closings == 0 && !isShown("yes"));
    back();
    EXPECT_EQ(closings, 1);
    EXPECT_FALSE(hub().isShowGameUI);
}

TEST_F(CashShop, VideosPayAndPause)
{
    user().adColonyShowCount = 8;
    ASSERT_TRUE(open("coinShop") && open("video") && watchAdvert());
    wait(0.5f);
    EXPECT_EQ(user().coinCount, coins + 350);
    ASSERT_TRUE(restart() && open("coinShop"));
    EXPECT_FALSE(canTap("video"));
    user().startTimeAdColony = hub().getCurrentTime() - 291'000;
    wait(0.2f);
    EXPECT_TRUE(shows("0:09"));
    EXPECT_FALSE(canTap("video"));
    user().startTimeAdColony -= 9'000;
    ASSERT_TRUE(open("video") && watchAdvert());
    wait(0.5f);
    EXPECT_FALSE(isShown("cellVideo"));
    ASSERT_TRUE(restart() && open("coinShop"));
    EXPECT_FALSE(isShown("cellVideo"));
    back();

    openScreen("gem-shop-video");
    ASSERT_TRUE(open("video") && watchAdvert());
    wait(0.5f);
    EXPECT_FALSE(isShown("videoCell"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().gemCount, gems + 50);
}

TEST_F(CashShop, EachGemPackBringsWhatItShows)
{
    ASSERT_TRUE(open("shop"));
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_SHOP));
    ASSERT_TRUE(open("itemCell1/buy") && open("cancel") && open("ok"));
    int expected = gems, cell = 0;
    for (const int pack : {420, 1000, 2100, 4000, 10000}) {
        ASSERT_TRUE(payInStore("itemCell" + std::to_string(++cell) + "/buy"));
        EXPECT_EQ(user().gemCount, expected += pack);
    }
    EXPECT_EQ(user().crystalCount, crystals + 850);
}

TEST_F(CashShop, WhatIsOwnedLeavesItsTab)
{
    grantPart(CUSTOM_ID::hair, number(CUSTOM_HAIR_ID::lion));
    ASSERT_TRUE(open("gemShop") && open("tabs/package") && payInStore("goldpig/buy"));
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_GOLDENPIG));
    EXPECT_FALSE(isShown("goldpig") || isShown("noProductPanel"));
    ASSERT_TRUE(payInStore("gemduck/buy"));
    EXPECT_TRUE(isShown("noProductPanel"));

    ASSERT_TRUE(open("tabs/custom"));
    EXPECT_FALSE(isShown("animal"));
    ASSERT_TRUE(open("horror/preview") && open("ok") && payInStore("horror/buy"));
    EXPECT_TRUE(isOwned(CUSTOM_ID::body, number(CUSTOM_SKIN_ID::zombie)));
    EXPECT_TRUE(isShown("noProductPanel"));
}

TEST_F(CashShop, CrystalsAreExchangedWhileTheyLast)
{
    user().crystalCount = 1200;
    const int points = customPoints.get();
    ASSERT_TRUE(open("freeGems") && open("cell0/exchange") && open("no"));
    for (const char* cell : {"cell0", "cell1", "cell2", "cell3"})
        ASSERT_TRUE(open(std::string(cell) + "/exchange") && open("yes"));
    ASSERT_TRUE(open("cell0/exchange"));
    EXPECT_FALSE(isShown("yes"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().crystalCount, 0);
    EXPECT_EQ(user().gemCount, gems + 1400);
    EXPECT_EQ(customPoints.get(), points + 580);
}

TEST_F(CashShop, PackagesSellOutOneAfterAnother)
{
    ASSERT_TRUE(open("shop") && open("packageButton"));
    int expected = gems;
    // Three tiers of Chuseok, the special one, the starter, then crystals and points three times each.
    for (const int pack : {1000, 1500, 3000, 1500}) {
        ASSERT_TRUE(payInStore("itemPanel/buy"));
        EXPECT_EQ(user().gemCount, expected += pack);
    }
    for (const int pack : {1000, 2000, 2000, 2000, 0, 0, 0}) {
        EXPECT_TRUE(hub().gemShopUI) << "it stays while a package is on sale";
        ASSERT_TRUE(payInStore("itemPanel/buy"));
        EXPECT_EQ(user().gemCount, expected += pack);
    }
    EXPECT_FALSE(isShown("itemPanel") || hub().gemShopUI);
    ASSERT_TRUE(open("shop"));
    EXPECT_FALSE(isShown("packageButton"));
}

TEST_F(CashShop, TheButtonStaysWhileAPackageIsOnSale)
{
    ProfileNumber(EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT).set(1);
    ProfileNumber(EVENT_BYTE_ID::PACKAGE_CRYSTAL_COUNT).set(1);
    show("UI/packageShopButtonPrefab", 3);
    ASSERT_TRUE(open("packageButton"));
    EXPECT_EQ(textOf("packageShopTag"), "2\nleft");
    ASSERT_TRUE(payInStore("itemPanel/buy"));
    ASSERT_TRUE(payInStore("itemPanel/buy"));
    EXPECT_TRUE(isShown("packageButton")) << "there are others";

    ASSERT_TRUE(open("starter") && open("stopToday") && restart());
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_STOP_WATCHING_PACKAGE_SHOP));
}

TEST_F(CashShop, EveryThirdResultOffersTheFirstIncompleteSet)
{
    for (const CHAR_ID id : hub().characterSetSaleInfo[0].arrCharID) user().updateCharUnlock(id, false);
    for (const bool isOffered : {true, false, false, true}) {
        ASSERT_TRUE(startRun() && climb(3) && finishRun() && closePopups());
        wait(1);
        EXPECT_EQ(isShown("characterSetSale"), isOffered);
    }
    const CHAR_ID wanted = hub().characterSetSaleInfo[1].arrCharID[1], worn = user().selectedCharID;
    hub().CharacterPath.at(wanted).price = 1234;
    user().coinCount = 753;
    ASSERT_TRUE(open("characterSetSale") && open("cell1/buy"));
    EXPECT_TRUE(shows("Coin Shop"));
    back();
    user().coinCount = 754;
    ASSERT_TRUE(open("cell1/buy") && open("pay"));
    EXPECT_TRUE(waitFor([this] { return isShown("cell1/completePanel"); }));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().getIsUnlockCharacter(wanted));
    EXPECT_EQ(user().coinCount, 0);
    EXPECT_EQ(user().selectedCharID, worn);
}

TEST_F(CashShop, TheFeaturedPetCostsFourFifthsAndIsThenSelected)
{
    user().updateIsShowFeatured(FEATURED_TYPE::CHAR_ANIMAL);
    hub().showAdsCount = 1;
    EXPECT_FALSE(cash_shop::_isShowFeaturedPopup());
    hub().showAdsCount = 2;
    ASSERT_TRUE(cash_shop::_isShowFeaturedPopup());
    hub().showAdsCount = 5;
    EXPECT_FALSE(cash_shop::_isShowFeaturedPopup());

    user().gemCount = 799;
    ASSERT_TRUE(open("buy"));
    EXPECT_TRUE(hub().gemShopUI);
    back();
    user().gemCount = 800;
    ASSERT_TRUE(open("buy") && open("yes") && open("select") && restart());
    EXPECT_EQ(user().gemCount, 0);
    EXPECT_EQ(user().selectedPetID, PET_ID::PET_GOLDENPIG);
}

TEST_F(CashShop, TheDeliveredRobotStaysForAMoment)
{
    hub().provideItem(INAPP_ID::PACKAGE_ANDROIDROBOT);
    ASSERT_TRUE(tap("select"));
    back();
    EXPECT_EQ(user().selectedCharID, CHAR_ID::CHAR_ANDROIDROBOT);
    EXPECT_TRUE(hub().CharacterPath.at(CHAR_ID::CHAR_ANDROIDROBOT).isActive);
    EXPECT_TRUE(isShown("select"));
    wait(1.5f);
    back();
    EXPECT_FALSE(isShown("select"));
}

TEST_F(CashShop, AFriendsCodeIsCheckedAndCounted)
{
    ASSERT_TRUE(open("subMenu") && open("invite") && waitFor([this] { return isShown("shareCode"); }));
    const std::string hostCode = user().inviteCode, host = user().uuid;
    EXPECT_TRUE(shows(hostCode));
    back();

    user().uuid = "friend";
    user().inviteCode = "-1";
    show("UI/invitePopup");
    const std::pair<std::string, const char*> tries[] = {{"1234567", "8 characters"},
                                                         {"친구12", "8 characters"},
                                                         {user().inviteCode, "own"},
                                                         {"nobody00", "couldn't"},
                                                         {hostCode, "accepted"}};
    for (const auto& [code, answer] : tries) {
        ASSERT_TRUE(open("insertCode"));
        type(code);
        EXPECT_TRUE(shows(answer)) << code;
        ASSERT_TRUE(open("ok"));
    }
    back();

    user().uuid = host;
    show("UI/invitePopup");
    EXPECT_TRUE(shows("Friends invited: 1"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().inviteCode, hostCode);
}

TEST_F(CashShop, ThePilotOpensTheOtherMissions)
{
    show("Promotion/promotionBraskletPopupPrefab");
    ASSERT_TRUE(open("bunny"));
    EXPECT_TRUE(isShown("missionLock"));
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::IS_NEW_PROMOTION_BRASKLET_BUNNY));
    grantReward(Reward::character(CHAR_ID::CHAR_REDAIRPLANE));
    grantReward(Reward::skin(CHAR_ID::CHAR_REDAIRPLANE, 3));
    ASSERT_TRUE(open("bunny"));
    EXPECT_FALSE(isShown("missionLock") || isShown("complete"));
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_PROMOTION_BRASKLET_BUNNY));
    ASSERT_TRUE(open("sheriff"));
    EXPECT_TRUE(isShown("complete"));
}

}
