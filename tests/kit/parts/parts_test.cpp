/*
 * Pins down the catalogue of outfit parts and what the profile does with them: counts, order,
 * prices, names, icons, ownership and favourites. The first tests read the catalogue alone. The
 * later ones grant parts or packages and then ask the hub or the profile, in some cases after
 * another `start()`, to see that the change was stored. Values are raw bytes within a slot, so the
 * same number means different parts in different slots.
 */
#include "game/kit/parts.h"
#include "game/kit/rewards.h"
#include "game/localisation/LanguageMgr.h"
#include "tests/support/hub_fixture.h"

#include <set>

namespace {
using Parts = HubTest;
using Slot = CUSTOM_ID;

template <class Id> std::uint8_t byte(Id id) { return static_cast<std::uint8_t>(id); }

// Tallies the catalogue by `customType`, which is used as the index and so must stay below 6. The
// int counter lets the loop cover 255 as well, and values without a part are skipped.
template <class Slot> std::array<int, 6> partsByType()
{
    std::array<int, 6> counts{};
    for (const Slot slot : outfitSlots<Slot>())
        for (int value = 0; value < 256; ++value)
            if (const auto* part = findPart(slot, byte(value))) ++counts[byte(part->customType)];
    return counts;
}

// One without a name shows that of its kind. The businessman's skin and hair are the only ones.
template <class Slot> void expectNames()
{
    for (const Slot slot : outfitSlots<Slot>()) {
        std::set<std::string> names;
        for (const std::uint8_t value : partsOf(slot)) {
            const std::string name = partName(slot, value);
            // `insert` reports false for a name already taken in this slot. Together with the
            // check below, this also means a slot can have no more than one part showing the same
            // fallback name.
            EXPECT_TRUE(names.insert(name).second) << name;
            const bool isNameless = name == "Custom Body" || name == "Custom Hair";
            EXPECT_EQ(name.starts_with("Custom"), isNameless) << name << ' ' << int{value};
        }
    }
}
}

TEST_F(Parts, AreAllThereInTheOrderOfTheShelves)
{
    // The position in each array is the numeric `customType`, so a part moved from one type to
    // another changes two numbers while the sum stays the same.
    EXPECT_EQ(partsByType<Slot>(), (std::array{13, 312, 354, 8, 218, 59}));
    EXPECT_EQ(partsByType<PET_CUSTOM_ID>(), (std::array{6, 78, 80, 0, 77, 0}));
    std::vector<std::uint8_t> hair = partsOf(Slot::hair);
    // The first seven are enough to show that the shelf order is not the numeric one: 16 comes
    // second and 5 is left out between 4 and 6.
    hair.resize(7);
    EXPECT_EQ(hair, (std::vector<std::uint8_t>{0, 16, 1, 2, 3, 4, 6}));
    EXPECT_EQ(partsOf(Slot::accessory).size(), 81u - 21u);
    EXPECT_EQ(findPart(Slot::hair, byte(CUSTOM_HAIR_ID::flame))->price, 2000);
    EXPECT_EQ(findPart(Slot::wing, byte(CUSTOM_WING_ID::taoistfairy))->price, 3000);
    EXPECT_FALSE(findPart(PET_CUSTOM_ID::top, 46));

    std::map<int, int> accessoriesOnSale; // by price
    // Adds up to 13 + 18 + 9 + 7 = 47 special accessories, so a changed price moves one from one
    // group to another and a lost part lowers the sum.
    for (const std::uint8_t value : partsOf(Slot::accessory, CUSTOM_TYPE::special))
        ++accessoriesOnSale[findPart(Slot::accessory, value)->price];
    EXPECT_EQ(accessoriesOnSale, (std::map<int, int>{{100, 13}, {200, 18}, {300, 9}, {500, 7}}));
}

TEST_F(Parts, HaveNamesOfTheirOwnInKoreanOnly)
{
    // Names depend on the language set at the time of the call, so it is set before the names are
    // read and changed again halfway through.
    LanguageMgr::Instance()->AppLanguageType("ko");
    expectNames<Slot>();
    expectNames<PET_CUSTOM_ID>();
    EXPECT_EQ(partName(Slot::hair, 233), "호박 마녀 머리");
    EXPECT_EQ(partName(Slot::accessory, 0), "없음");
    EXPECT_EQ(partName(Slot::body, 10), "Custom Body");
    EXPECT_EQ(partName(PET_CUSTOM_ID::top, 90), "마녀 옷");
    LanguageMgr::Instance()->AppLanguageType("fr");
    // Outside Korean a part shows the name of its kind, while the empty value of some slots reads
    // "Empty".
    EXPECT_EQ(partName(Slot::face, 0), "Custom Face");
    EXPECT_EQ(partName(Slot::best, 0), "Empty");
    EXPECT_EQ(partName(Slot::accessory2, 1), "Custom Accessory");
}

TEST_F(Parts, ShowWhereTheyCameFrom)
{
    EXPECT_EQ(partIcon(Slot::top, 67), "ui_custom_top_icon_layeredshirt");
    EXPECT_EQ(partIcon(Slot::body, 1), "ui_custom_body_rewardicon_brown");
    // This slot's icon carries no part key, unlike the two above.
    EXPECT_EQ(partIcon(Slot::backhair, 3), "ui_custom_backhair_icon");
    // The badge tells whether a part came from a package or an event; an empty name stands for no
    // badge.
    EXPECT_EQ(partBadge(Slot::body, 4), "ui_custom_package_icon_horror");
    EXPECT_EQ(partBadge(Slot::wing, 11), "ui_custom_event_icon_chuseok2020");
    EXPECT_EQ(partBadge(Slot::hair, 80), "");
    EXPECT_EQ(partBadge(Slot::hair, 0), ""); // the row of a package's tickets names this one
}

TEST_F(Parts, RareOnesCountOnlyOnceTheyAreOwned)
{
    EXPECT_EQ(countOwned(Slot::hair), (PartCount{2, 144}));
    grantPart(Slot::hair, byte(CUSTOM_HAIR_ID::skull));
    grantPart(Slot::hair, byte(CUSTOM_HAIR_ID::neonstar));
    grantPart(Slot::accessory, byte(CUSTOM_ACCESSORY_ID::angelring));
    grantPart(Slot::body, byte(CUSTOM_SKIN_ID::gold));
    // Two hairs were granted, so the owned count goes from 2 to 4, but the total goes only from
    // 144 to 145: one of the two was in the total before, and the rare one joins it now that it is
    // owned.
    EXPECT_EQ(countOwned(Slot::hair), (PartCount{4, 145}));
    EXPECT_EQ(countAllOwned<Slot>(), 12);
    EXPECT_TRUE(hasNewPart(Slot::hair));
    // A skin was granted too, yet it does not mark its slot as new the way the hair does.
    EXPECT_FALSE(hasNewPart(Slot::body));
    clearNewParts<Slot>();
    EXPECT_FALSE(hasNewPart(Slot::hair));
}

TEST_F(Parts, MilestonesAreRememberedAcrossARestart)
{
    // That is 25 hairs, which together with the parts a fresh profile owns come to at least 30 and
    // fewer than 40. One milestone is therefore reached and the next is not.
    for (std::uint8_t hair = 20; hair < 45; ++hair) grantPart(Slot::hair, hair);
    reportPartMilestones();
    start();
    EXPECT_TRUE(user().getConversionEventData(ANALYTICS_CONVERSION_EVENT_ID::custom_total_30));
    EXPECT_FALSE(user().getConversionEventData(ANALYTICS_CONVERSION_EVENT_ID::custom_total_40));
}

TEST_F(Parts, APackageIsStoredWithItsTickets)
{
    const int tickets = user().getTicketCount(TICKET_ID::CUSTOM);
    hub().provideCustomPackage(CUSTOM_PACKAGE_ID::horror);
    start();
    EXPECT_TRUE(isOwned(Slot::body, byte(CUSTOM_SKIN_ID::zombie)));
    EXPECT_EQ(copiesOf(Slot::hair, byte(CUSTOM_HAIR_ID::jiangshi)), 1);
    // The package's ticket row names hair 0, and must pay tickets without also handing out a copy
    // of that hair.
    EXPECT_EQ(copiesOf(Slot::hair, 0), 0);
    EXPECT_EQ(user().getTicketCount(TICKET_ID::CUSTOM), tickets + 5);
}

TEST_F(Parts, TheLastFavouriteIsDrawnFromWhatIsOwned)
{
    user().setCustomFavorite(1, {{Slot::hair, 7}}, false);
    // The same outfit is saved in both places to show the difference: favourite 1 gives hair 7
    // back, although it isn't owned, while the random one must ignore it.
    user().setCustomFavorite(randomFavorite, {{Slot::hair, 7}}, false);
    EXPECT_EQ(hub().getFavoriteCustomDic(1), knownOutfit<Slot>({{Slot::hair, 7}}));
    grantPart(Slot::wing, 3);
    std::set<int> hair, wings;
    // With two owned choices per slot, 60 draws make it practically certain that both turn up, if
    // they are about equally likely. Anything not owned would enlarge the sets.
    for (int draw = 0; draw < 60; ++draw) {
        const CharacterOutfit outfit = hub().getFavoriteCustomDic(randomFavorite);
        hair.insert(outfit.at(Slot::hair));
        wings.insert(outfit.at(Slot::wing));
    }
    EXPECT_EQ(hair, (std::set{0, 16}));
    // Value 0 takes part in the draw as well, so a random outfit can come without wings.
    EXPECT_EQ(wings, (std::set{0, 3}));
}

TEST_F(Parts, UnknownOnesInTheSaveCountAsTheFirst)
{
    // Neither value is in the catalogue. The hub has to return the same complete outfit as for an
    // empty one instead of passing on numbers that have no picture.
    user().setPetCustom(PET_CUSTOM_ID::top, 46, false);
    user().setPetCustom(PET_CUSTOM_ID::hair, 200, false);
    EXPECT_EQ(hub().getPetCustomDic(), knownOutfit<PET_CUSTOM_ID>({}));
}

TEST_F(Parts, TheShopIsNewUntilItsTabsWereSeenAndWhileAGiftWaits)
{
    EXPECT_TRUE(hub().getIsNewCustomShop());
    // Despite the names, true here records that the tab was seen: the shop stops being new once
    // both are set.
    user().updateOnOff(ONOFF_ID::IS_NEW_CUSTOM_DISMANTLE, true, false);
    user().updateOnOff(ONOFF_ID::IS_NEW_CUSTOM_SPECIAL, true, false);
    EXPECT_FALSE(hub().getIsNewCustomShop());
    user().addEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY, 1);
    EXPECT_TRUE(hub().getIsNewCustomShop());
}

TEST_F(Parts, TheFirstCopyFromAnyRewardIsNewAndADoubleIsNot)
{
    const Reward rewards[] = {Reward::customPart(Slot::hair, CUSTOM_HAIR_ID::wolf),
                              Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::puppy)};
    for (const bool isFirst : {true, false}) {
        for (const Reward& reward : rewards) grantReward(reward);
        EXPECT_EQ(hasNewPart(Slot::hair), isFirst);
        EXPECT_EQ(hasNewPart(PET_CUSTOM_ID::hair), isFirst);
        // Clearing the marks between the rounds means that in the second one a mark could only
        // come from the double itself.
        clearNewParts<Slot>();
        clearNewParts<PET_CUSTOM_ID>();
    }
}
