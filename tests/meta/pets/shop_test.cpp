#include "game/kit/menus.h"
#include "game/kit/parts.h"
#include "game/platform/Setup.h"
#include "game/screens/launchers.h"
#include "tests/meta/pets/pet_test.h"

#include <set>

namespace {

class PetShop : public PetTest
{};

TEST_F(PetShop, APetIsBoughtWornLevelledAndAwakenedForGood)
{
    ASSERT_TRUE(open("pets"));
    EXPECT_EQ(textOf("page/name"), "N/A");
    ASSERT_TRUE(open("right") && open("right") && open("right"));
    ASSERT_EQ(textOf("page/name"), "Cat");
    ASSERT_TRUE(buyShownPet());
    EXPECT_EQ(user().coinCount, coins - 1000);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::BUY_COUNT_PET), 1);
    ASSERT_TRUE(open("select"));
    EXPECT_EQ(followerClip(), "Pet_cat_idle");

    user().updatePetCount(PET_ID::PET_CAT, 2990, true);
    ASSERT_TRUE(startRun() && climb(30));
    pressWrong();
    const auto isAnnounced = [this] { return isShown("UI/petLevelUpUIPrefab"); };
    for (int attempt = 0; attempt < 30 && !waitFor(isAnnounced, 0.5f); ++attempt)
        if (!tap("giveUp")) tap("unlock");
    ASSERT_TRUE(isAnnounced());
    back();
    EXPECT_TRUE(isAnnounced()) << "it stays until its effect has played";
    ASSERT_TRUE(open("okButton/close") && reachLobby());
    EXPECT_EQ(followerClip(), "Pet_cat_idle2");

    user().setIntegerCount(INTEGER_ID::PET_AWAKEN_ITEM_CAT, 2500, true);
    ASSERT_TRUE(open("pets") && open("awakening") && open("okButton/close") && open("awaken"));
    ASSERT_TRUE(waitFor([this] { return isShown("UI/rewardUIPrefab"); }));

    ASSERT_TRUE(restart());
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_CAT);
    EXPECT_EQ(followerClip(), "Pet_cat_idle2");
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_CAT));
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::PET_AWAKEN_ITEM_CAT), 500);
}

TEST_F(PetShop, TheRingHoldsEveryPetOnOfferInBothDirections)
{
    own(PET_ID::PET_RICECAKE);
    own(PET_ID::PET_GRIFFIN);
    ASSERT_TRUE(openShopAt(PET_ID::PET_RANDOM));
    const auto goRound = [this](std::string_view arrow) {
        std::vector<PET_ID> seen;
        do {
            tap(arrow);
            wait(0.02f);
            seen.push_back(hub().SelectPet);
        } while (seen.back() != PET_ID::PET_RANDOM && seen.size() < 200);
        seen.pop_back();
        return seen;
    };
    const std::vector<PET_ID> right = goRound("right"), left = goRound("left");
    EXPECT_EQ(right, std::vector(left.rbegin(), left.rend()));
    EXPECT_EQ(right.front(), PET_ID::PET_EMPTY);
    EXPECT_EQ(right.back(), PET_ID::PET_NON);
    for (const auto& [petID, pet] : hub().PetPath)
        if (petID != PET_ID::PET_EMPTY) {
            EXPECT_EQ(std::ranges::count(right, petID), pet.isActive && !hub().getIsInvisiblePet(petID))
                << enumName(petID);
        }

    ASSERT_TRUE(open("left"));
    back();
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_EMPTY) << "browsing chooses nothing";
}

TEST_F(PetShop, EachPetCostsItsOwnMoneyOnceEvenWhenTheGameIsKilled)
{
    const struct
    {
        PET_ID petID;
        MONEY_TYPE money;
        int price;
    } offers[] = {{PET_ID::PET_WOLF, MONEY_TYPE::GOLD, 3500},
                  {PET_ID::PET_GOLDENPIG, MONEY_TYPE::GEM, 1000},
                  {PET_ID::PET_PUMPKIN, MONEY_TYPE::CRYSTAL, 200}};
    for (const auto& [petID, money, price] : offers) {
        const ProfileNumber purse = money;
        purse.set(price - 1);
        ASSERT_TRUE(openShopAt(petID) && open("buy"));
        EXPECT_FALSE(isShown("pay")) << enumName(petID);
        ASSERT_TRUE(reachLobby());

        purse.set(price);
        ASSERT_TRUE(openShopAt(petID) && open("buy") && tap("pay"));
        tap("pay");
        ASSERT_TRUE(restart());
        EXPECT_TRUE(hub().getIsUnlockPet(petID)) << enumName(petID);
        EXPECT_EQ(purse.get(), 0) << enumName(petID);
    }
}

TEST_F(PetShop, TheTransformingPetsComeOneWithEachPurchase)
{
    for (const auto& [petID, pet] : hub().PetPath)
        if (hub().getPetMaxMedal() < 40 && pet.unlockType == PET_UNLOCK_TYPE::COIN) own(petID, 1'000'000);
    ASSERT_TRUE(openShopAt(PET_ID::PET_UNICORN));
    EXPECT_EQ(textOf("details/gauge"), "40/20");
    ASSERT_TRUE(open("locked"));
    EXPECT_FALSE(isShown("pay"));
    back();

    ASSERT_TRUE(openShopAt(PET_ID::PET_RUDOLPH) && buyShownPet());
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_UNICORN));
    EXPECT_FALSE(hub().getIsUnlockPet(PET_ID::PET_DEER));
    ASSERT_TRUE(open("right") && buyShownPet());
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID::PET_DEER));
}

TEST_F(PetShop, AGrownPetWearsTheLookThatWasChosenWithIt)
{
    own(PET_ID::PET_DOG, 2500);
    ASSERT_TRUE(openShopAt(PET_ID::PET_DOG));
    EXPECT_EQ(textOf("evolution/gauge"), "500/3,000");
    EXPECT_FALSE(isShown("skin1"));
    back();

    own(PET_ID::PET_DWARFS, 90'000);
    ASSERT_TRUE(openShopAt(PET_ID::PET_DWARFS));
    EXPECT_FALSE(isShown("skinLeft") || isShown("skin5"));
    ASSERT_TRUE(open("skin2"));
    EXPECT_EQ(stageClip(), "Pet_dwarfs_idle2");
    back();

    ASSERT_TRUE(openShopAt(PET_ID::PET_DWARFS));
    EXPECT_EQ(stageClip(), "Pet_dwarfs_idle7") << "leaving has kept the look";
    ASSERT_TRUE(open("skinRight") && open("skinRight") && open("skinRight"));
    EXPECT_FALSE(isShown("skinRight") || isShown("skin3"));
    ASSERT_TRUE(open("skin5") && open("select") && restart());
    EXPECT_EQ(followerClip(), "Pet_dwarfs_idle5");
}

TEST_F(PetShop, TheRandomPetsRunsFillItsPool)
{
    const auto hasNotice = [] { return badgeOf(designedRow(Entry::pets)) == Badge::Notice; };
    user().randomPetTotalCount = 5000; // it climbs on when there is nobody left to join
    EXPECT_FALSE(hasNotice());
    ASSERT_TRUE(openShopAt(PET_ID::PET_RANDOM));
    EXPECT_TRUE(shows("(1/1)") && shows("MAX"));
    ASSERT_TRUE(open("select"));

    own(PET_ID::PET_CAT);
    own(PET_ID::PET_PIG);
    user().randomPetTotalCount = 1990;
    ASSERT_TRUE(startRun() && climb(30) && finishRun() && restart() && open("pets"));
    EXPECT_EQ(textOf("random/gauge"), "2,000/2,000");
    EXPECT_TRUE(hasNotice());
    ASSERT_TRUE(tap("randomReward"));
    EXPECT_FALSE(hasNotice());
    tap("randomReward");

    ASSERT_TRUE(restart() && open("pets"));
    EXPECT_TRUE(shows("(2/3)"));
    EXPECT_EQ(textOf("random/gauge"), "0/2,000") << "what was over the goal is dropped";
    EXPECT_FALSE(isShown("randomReward"));
    std::set<PET_ID> all(user().randomPetList.begin(), user().randomPetList.end());
    all.insert(user().randomNextPet.value());
    EXPECT_EQ(all, (std::set{PET_ID::PET_DOG, PET_ID::PET_CAT, PET_ID::PET_PIG}));
}

TEST_F(PetShop, APoolWithPetsThatArentOwnedIsFull)
{
    user().randomPetList.push_back(PET_ID::PET_CAT);
    ASSERT_TRUE(openShopAt(PET_ID::PET_RANDOM));
    EXPECT_TRUE(shows("MAX"));
}

TEST_F(PetShop, TheCustomPetWearsTheMarkedFavorite)
{
    ASSERT_TRUE(openShopAt(PET_ID::PET_CUSTOM));
    EXPECT_TRUE(isShown("locked") && isShown("details/adventure"));
    back();

    own(PET_ID::PET_CUSTOM);
    PetOutfit first = wornOutfit<PET_CUSTOM_ID>(), third = first;
    first[PET_CUSTOM_ID::hair] = 2;
    third[PET_CUSTOM_ID::top] = 3;
    wearOutfit(first);
    user().setPetCustomFavorite(2, third, true);
    ASSERT_TRUE(openShopAt(PET_ID::PET_CUSTOM) && open("favorite3"));
    const std::string shown = stageClip();
    ASSERT_TRUE(open("select") && restart());
    EXPECT_EQ(wornOutfit<PET_CUSTOM_ID>(), third);
    EXPECT_EQ(followerClip(), shown);
    EXPECT_EQ(favoriteOutfit<PET_CUSTOM_ID>(0), first) << "the first visit has kept what was worn";
}

TEST_F(PetShop, StairsClimbedWithTheCustomPetPayForAPart)
{
    own(PET_ID::PET_CUSTOM, 4970);
    ASSERT_TRUE(openShopAt(PET_ID::PET_CUSTOM) && open("select") && startRun() && climb(30) && finishRun());
    EXPECT_EQ(user().getPetInfo(PET_ID::PET_CUSTOM).count, 5000);

    ASSERT_TRUE(restart() && open("pets") && open("customize") && open("partShop") && open("stairsBox"));
    ASSERT_TRUE(takeReward());
    EXPECT_FALSE(canTap("stairsBox"));
    EXPECT_EQ(user().getPetInfo(PET_ID::PET_CUSTOM).count, 0);
}

TEST_F(PetShop, TheBookShowsAPetAndTheLockedCustomPetLeadsToTheAdventure)
{
    hub().changeSelectPet(PET_ID::PET_DOG);
    ASSERT_TRUE(open("pets") && open("collection") && open("PET_CAT"));
    EXPECT_EQ(textOf("page/name"), "Cat");
    ASSERT_TRUE(open("left") && open("left") && open("details/adventure"));
    EXPECT_TRUE(isShown(adventurePath));
    EXPECT_FALSE(isShown("UI/petShopUIPrefab"));
    ASSERT_TRUE(reachLobby());
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_DOG);
    EXPECT_EQ(followerClip(), "Pet_dog_idle");
}

TEST_F(PetShop, ShowsWhatTheEditorMadeOfTheMarkedFavorite)
{
    own(PET_ID::PET_CUSTOM);
    grantPart(PET_CUSTOM_ID::hair, 2);
    ASSERT_TRUE(openShopAt(PET_ID::PET_CUSTOM) && open("favorite2"));
    const std::string before = stageClip();
    ASSERT_TRUE(open("customize"));
    ASSERT_TRUE(open("hair_" + std::string(partKey(PET_CUSTOM_ID::hair, 2))));
    back();
    EXPECT_NE(stageClip(), before);
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_PET_CUSTOM_BUTTON));
    const std::string edited = stageClip();
    ASSERT_TRUE(open("select"));
    EXPECT_EQ(followerClip(), edited);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::PET_CUSTOM_FAVORITE_SELECT), 1);
}

TEST_F(PetShop, ShowsThePetThatThePhoneGrants)
{
    ASSERT_TRUE(open("pets"));
    world().find<::Setup>()->invoke("UnlockPet", "");
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_RAIKY);
    ASSERT_TRUE(open("right"));
    world().find<::Setup>()->invoke("UnlockPet", "");
    EXPECT_NE(hub().SelectPet, PET_ID::PET_RAIKY);
}

TEST_F(PetShop, TheSecondSlotOpensWithFiftyPets)
{
    for (const auto& [petID, pet] : hub().PetPath)
        if (user().getHavePetAmount() < 49 && pet.unlockType == PET_UNLOCK_TYPE::COIN) own(petID);
    ASSERT_TRUE(open("pets") && open("subPet"));
    EXPECT_TRUE(shows("49/50") && textOf("buySlot").ends_with("$5.99") && !canTap("unlock"));
    back();

    own(PET_ID::PET_WOLF);
    ASSERT_TRUE(open("emptySubPet"));
    EXPECT_FALSE(isShown("buySlot"));
    ASSERT_TRUE(open("unlock") && restart() && open("pets") && open("subPet"));
    EXPECT_TRUE(canTap("PET_CAT"));
}

TEST_F(PetShop, ASecondPetIsBoughtPickedAndSavedWithTheFirst)
{
    own(PET_ID::PET_CAT);
    own(PET_ID::PET_CUSTOM);
    ASSERT_TRUE(openShopAt(PET_ID::PET_DOG) && open("subPet") && open("buySlot") && open("cancel"));
    if (canTap("ok")) open("ok");
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::IS_UNLOCK_SUBPET));
    ASSERT_TRUE(open("buySlot") && open("testBuy") && open("ok") && open("subPet"));
    EXPECT_FALSE(isShown("PET_DOG") || isShown("PET_CUSTOM") || isShown("PET_PIG"));
    ASSERT_TRUE(open("PET_CAT") && open("right"));
    EXPECT_TRUE(isShown("locked")) << "the cat can't be both";
    back();
    EXPECT_EQ(user().selectedSubPetID, PET_ID::PET_EMPTY);

    ASSERT_TRUE(openShopAt(PET_ID::PET_DOG) && open("subPet") && open("PET_CAT") && open("select") &&
                restart());
    EXPECT_EQ(user().selectedSubPetID, PET_ID::PET_CAT);
    ASSERT_TRUE(openShopAt(PET_ID::PET_EMPTY) && open("select") && restart());
    EXPECT_EQ(user().selectedSubPetID, PET_ID::PET_EMPTY) << "no second pet without a first";
}

TEST_F(PetShop, TheChameleonChangesItsColourAndTheUnicornItsShape)
{
    own(PET_ID::PET_CHAMELEON, hub().PetPath.at(PET_ID::PET_CHAMELEON).evolutionList.front());
    ASSERT_TRUE(openShopAt(PET_ID::PET_CHAMELEON) && open("select") && startRun() && climb(2));
    for (const char* colour : {"1", "2", "3", "1"}) {
        pressRight();
        EXPECT_EQ(followerClip(), std::string("Pet_chameleon_left") + colour);
    }
    ASSERT_TRUE(finishRun() && reachLobby());

    own(PET_ID::PET_UNICORN);
    ASSERT_TRUE(openShopAt(PET_ID::PET_UNICORN) && open("select") && startRun());
    std::set<std::string> clips;
    for (int stair = 1; stair <= 70; ++stair) {
        ASSERT_TRUE(climb(stair));
        clips.insert(followerClip());
    }
    EXPECT_TRUE(clips.contains("Pet_unicorn_transform_on") && clips.contains("Pet_unicorn_transform_left"));
}

}
