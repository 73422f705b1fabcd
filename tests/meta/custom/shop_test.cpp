/*
 * Tests the shops for the character's and the pet's parts, mostly through their buttons. A typical
 * test sets gems, points, tickets or copies, opens the shop, buys or dismantles, takes the reward
 * and compares the balance. Restarts in the middle show that price and part are stored together,
 * and taps or steps back during an opening show that it can be neither repeated nor left. The
 * clock is moved by hand for the waits, the daily limits and the change of price.
 */
#include "engine/button.h"
#include "game/meta/custom/widgets/openings.h"
#include "tests/meta/custom/custom_test.h"

namespace custom {
namespace {

class CustomShop : public CustomTest
{
protected:
    void openShop() { openScreen("custom-shop"); }
    bool isOpen() const { return isShown("boxTab"); }
};

TEST_F(CustomShop, ABoxIsPaidOnceAndOutlastsACrash)
{
    user().gemCount = 299;
    openShop();
    // Clicks the button itself, twice without a frame between them, so the second comes while the
    // first box is still opening. The step back must not end the opening either.
    Button& gemBox = *find("gemBox")->get<Button>();
    gemBox.click();
    gemBox.click();
    back();
    ASSERT_TRUE(takeReward());
    EXPECT_TRUE(isOpen());
    // One box at 100 leaves 199 of 299. A second payment would show as 99.
    EXPECT_EQ(user().gemCount, 199);
    EXPECT_EQ(textOf("ticket/gauge"), "1/5");
    EXPECT_EQ(textOf("ownedParts"), "1/312");
    EXPECT_EQ(timesReported("custom=gem"), 1);

    // Restarts before the reward is taken. The 100 gems are gone, but the part is there too, which
    // makes two.
    ASSERT_TRUE(open("gemBox") && restart());
    EXPECT_EQ(user().gemCount, 99);
    EXPECT_EQ(allCopies<CUSTOM_ID>(), 2);
    // Set again after the restart, because at the sale's price of 50 the 99 gems would be enough
    // and the button would work.
    hub().contentsSetnum = 0;
    openShop();
    EXPECT_FALSE(canTap("gemBox") || canTap("ticket/open") || canTap("pointBox/open"));
}

TEST_F(CustomShop, WhoOwnsEverythingGetsADoubleAndCanLeave)
{
    ownAll(CUSTOM_TYPE::normal);
    ownAll(CUSTOM_TYPE::hidden);
    // One ticket for each round of the loop.
    boxTickets.set(2);
    for (const int today : {0, number(TODAYCONTENTS_LIST::CUSTOM)}) {
        hub().contentsSetnum = today;
        const int before = allCopies<CUSTOM_ID>();
        openShop();
        EXPECT_TRUE(isShown("completePanel"));
        ASSERT_TRUE(open("ticket/open") && takeReward() && open("gemBox") && takeReward());
        // Both the ticket box and the gem box have to give something although nothing is missing,
        // so two doubles come in each round.
        EXPECT_EQ(allCopies<CUSTOM_ID>(), before + 2);
        back();
        EXPECT_FALSE(isOpen());
    }
    EXPECT_EQ(boxTickets.get(), 0);
    // The two rounds cost 100 on a plain day and 50 on the day of the offer.
    EXPECT_EQ(user().gemCount, gems - 100 - 50);
}

TEST_F(CustomShop, VideosComeAMinuteApartAndTenInADay)
{
    const ProfileNumber watched = EVENT_BYTE_ID::EVENT_CUSTOM_VIDEO_COUNT;
    // Seven of the ten are used up, which leaves the three that this test watches.
    watched.set(7);
    openShop();
    // A skipped advert gives no part and starts no wait, or the next line couldn't open the video
    // at once.
    ASSERT_TRUE(open("boxVideo") && skipAdvert());
    EXPECT_EQ(allCopies<CUSTOM_ID>(), 0);
    ASSERT_TRUE(open("boxVideo") && watchAdvert() && takeReward() && restart());
    openShop();
    clock->advance(18);
    wait(0.1f);
    // The eighth video leaves two, and 18 of the 60 seconds have passed. The wait has gone on
    // across the restart.
    EXPECT_EQ(textOf("boxVideo"), "00:42 ( 2 / 10 )");
    EXPECT_FALSE(canTap("boxVideo"));
    clock->advance(42);
    ASSERT_TRUE(open("boxVideo") && watchAdvert() && takeReward());
    clock->advance(-3600);
    ASSERT_TRUE(open("boxVideo") && watchAdvert() && takeReward()) << "a clock set back ends the wait";
    // Well past the minute, so it's the limit of ten that blocks the button now.
    clock->advance(100);
    wait(0.1f);
    EXPECT_FALSE(canTap("boxVideo"));
    EXPECT_EQ(allCopies<CUSTOM_ID>(), 3);
    EXPECT_EQ(user().gemCount, gems);

    ASSERT_TRUE(nextDay());
    openShop();
    EXPECT_TRUE(canTap("boxVideo"));
}

TEST_F(CustomShop, AVideoDoublesAPointBoxOnce)
{
    pointBoxes.set(1);
    // Fixes the amount of the next box, which would otherwise come from a shuffled pattern.
    user().customPointRewardPatternList = {CUSTOM_POINT_REWARD_ID::point_30};
    openShop();
    // Skipping leaves the 30 points as they are and the offer open, so it can be taken up again
    // below.
    ASSERT_TRUE(open("pointBox/open") && open("double") && skipAdvert());
    EXPECT_EQ(textOf("points"), "x30");
    ASSERT_TRUE(open("double") && watchAdvert());
    wait(0.5f);
    EXPECT_EQ(textOf("points"), "x60");
    EXPECT_FALSE(isShown("double"));
    back();
    EXPECT_FALSE(canTap("pointBox/open"));
    ASSERT_TRUE(restart());
    // The doubled amount is what was stored: 60, and not 30 and 60 together.
    EXPECT_EQ(customPoints.get(), 60);
}

TEST_F(CustomShop, GiftsWaitForThePlayerAndEndAfterTwoWeeks)
{
    int gemsGot = 0, ticketsGot = 0, pointsGot = 0;
    for (int day = 1; day <= 14; ++day) {
        // Taken before the shop opens, so the differences below hold just what this day's gift
        // gave.
        const int gemsBefore = user().gemCount, tickets = boxTickets.get(), points = customPoints.get();
        openShop();
        ASSERT_TRUE(open("gifts"));
        // The step back must leave the gift on the screen, as the next line checks.
        back();
        ASSERT_TRUE(isShown("day1")) << "a gift can't be left behind";
        Button& ok = *find("ok")->get<Button>();
        // Two clicks in a row; a gift paid twice would spoil the totals at the end.
        ok.click();
        ok.click();
        ASSERT_TRUE(takeReward());
        EXPECT_FALSE(isShown("day1"));
        EXPECT_EQ(isShown("gifts"), day < 14);
        gemsGot += user().gemCount - gemsBefore;
        ticketsGot += boxTickets.get() - tickets;
        pointsGot += customPoints.get() - points;
        // After the third gift four days go by instead of one. The gifts count the days they are
        // taken, not the calendar, so the fourth is still waiting.
        ASSERT_TRUE(nextDay(day == 3 ? 4 : 1));
    }
    EXPECT_EQ(gemsGot, 1500);
    EXPECT_EQ(ticketsGot, 8);
    EXPECT_EQ(pointsGot, 500);
    EXPECT_FALSE(isGiftWaiting());
}

TEST_F(CustomShop, OnlyWhatIsSeenSelectedIsDismantled)
{
    const CharacterPart hair = nth(CUSTOM_ID::hair, CUSTOM_TYPE::normal),
                        top = nth(CUSTOM_ID::top, CUSTOM_TYPE::normal),
                        shoes = nth(CUSTOM_ID::shoes, CUSTOM_TYPE::normal),
                        wing = nth(CUSTOM_ID::wing, CUSTOM_TYPE::special);
    own(hair, 2);
    own(top, 3);
    own(shoes, 6);
    own(wing, 4);
    openShop();
    ASSERT_TRUE(open("dismantleTab") && open(cellOf(hair)) && open("selectAll"));
    // One spare hair gives 10, two tops 25 and five shoes 100. The wing's three spares add
    // nothing, because special parts aren't dismantled here.
    EXPECT_EQ(textOf("dismantlePoints"), "135");
    // Leaving the tab drops the selection, so coming back finds nothing to dismantle.
    ASSERT_TRUE(open("boxTab") && open("dismantleTab"));
    EXPECT_FALSE(canTap("dismantle"));
    ASSERT_TRUE(open("selectAll") && open("deselectAll"));
    EXPECT_FALSE(canTap("dismantle"));

    // Tapping a cell after selectAll leaves only that one selected. The two spare tops give 2 × 10
    // at 125%, which is 25.
    ASSERT_TRUE(open("selectAll") && open(cellOf(top)));
    EXPECT_EQ(textOf("bonusPanel"), "125%");
    ASSERT_TRUE(open("dismantle"));
    EXPECT_FALSE(canTap("boxTab") || canTap("selectAll"));
    // While the parts are being dismantled a step back does nothing, so the popup is still there
    // to be closed.
    back();
    ASSERT_TRUE(open("Custom/CustomBoxDismantlePopupPrefab/close"));
    EXPECT_EQ(customPoints.get(), 25);
    EXPECT_FALSE(isShown(cellOf(top)) || canTap("dismantle"));

    // What is left, hair with 10 and shoes with 100, brings the 25 to 135. That equals the sum
    // shown for everything at once.
    ASSERT_TRUE(open("selectAll") && open("dismantle") && open("Custom/CustomBoxDismantlePopupPrefab/close"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(customPoints.get(), 135);
    EXPECT_EQ((std::vector{hair.copies(), top.copies(), shoes.copies(), wing.copies()}),
              (std::vector{1, 1, 1, 4}));
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_CUSTOM_DISMANTLE));
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::IS_NEW_CUSTOM_SPECIAL));
}

TEST_F(CustomShop, ANewDayChangesThePriceAndNothingThatIsSelected)
{
    constexpr int sale = number(TODAYCONTENTS_LIST::CUSTOM); // never on two days running
    // The stored number counts as the last day's, so the day that comes next can't be a sale again
    // and its price is certain.
    SaveData::Instance()->setData(SAVE_DATA::TODAYCONTENTS_SETNUM, std::to_string(sale));
    hub().contentsSetnum = sale;
    const CharacterPart hair = nth(CUSTOM_ID::hair, CUSTOM_TYPE::normal);
    own(hair, 2);
    openShop();
    EXPECT_EQ(textOf("gemBox"), "50 -50%");
    ASSERT_TRUE(open("dismantleTab") && open("selectAll"));
    clock->advanceDays(1);
    wait(2);
    // The dismantle tab is still the open one: the new day hasn't thrown the player back to the
    // boxes or cleared what was selected.
    EXPECT_FALSE(isShown("gemBox"));
    ASSERT_TRUE(open("dismantle") && open("Custom/CustomBoxDismantlePopupPrefab/close") && open("boxTab"));
    EXPECT_EQ(textOf("gemBox"), "100");
    ASSERT_TRUE(open("gemBox") && takeReward());
    // Only the new price is paid, although the shop was opened while the box cost 50.
    EXPECT_EQ(user().gemCount, gems - 100);
}

TEST_F(CustomShop, ASpecialPartIsSoldOnceAndForItsWholePrice)
{
    // One short of two parts at 500, so the first purchase leaves 499 and a second can't be paid.
    customPoints.set(999);
    openShop();
    ASSERT_TRUE(open("specialTab"));
    EXPECT_FALSE(canTap("buy"));
    ASSERT_TRUE(open("body_gold") && open("buy") && waitFor([this] { return canTap("pay"); }));
    // A touch beside the window closes the question without buying.
    touchAt({0, -500});
    wait(0.1f);
    EXPECT_FALSE(isShown("pay"));
    ASSERT_TRUE(open("boxTab") && open("specialTab"));
    EXPECT_FALSE(canTap("buy")) << "the selection has gone with the tab";

    ASSERT_TRUE(open("body_gold") && open("buy") && open("pay") && takeReward());
    EXPECT_EQ(timesReported("custom_special=body"), 1);
    // A sold part leaves the list and takes the selection with it, so it can't be paid for again.
    EXPECT_FALSE(isShown("body_gold") || canTap("buy"));
    ASSERT_TRUE(open("body_pale"));
    EXPECT_FALSE(canTap("buy"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(customPoints.get(), 499);
    EXPECT_EQ(copiesOf(CUSTOM_ID::body, static_cast<std::uint8_t>(CUSTOM_SKIN_ID::gold)), 1);
}

TEST_F(CustomShop, AGrantedBoxCostsNothingAndCountsForNothing)
{
    bool isClosed = false;
    // Opened without the shop and therefore without a price. The callback has to wait until the
    // reward is taken, and a step back doesn't bring it earlier.
    openTemplate("Custom/CustomBoxAnimationPrefab",
                 {.closed = {UserData::Instance(), [&] { isClosed = true; }}});
    back();
    EXPECT_FALSE(isClosed);
    ASSERT_TRUE(takeReward());
    EXPECT_TRUE(isClosed);
    ASSERT_TRUE(restart());
    EXPECT_EQ(allCopies<CUSTOM_ID>(), 1);
    // The part's slot still enters the recent ones and so affects later draws, while the three
    // counters stay at 0.
    EXPECT_EQ(user().randomCustomList.size(), 1u);
    EXPECT_EQ(boxesOpened.get() + boxesTowardsTicket.get() + boxesTowardsPoints.get(), 0);
}

TEST_F(CustomShop, AGrantedBoxTellsItsOpenerThatNoTicketWasUsed)
{
    std::string heard;
    // Each callback keeps its own copy of the name, since the parameter is gone when it's called,
    // but writes to the one shared text. A call with true would add "used " instead.
    const auto counter = [&](std::string name) {
        return Callback<bool>{UserData::Instance(),
                              [&heard, name](bool isUseTicket) { heard += isUseTicket ? "used " : name; }};
    };
    initCustomBoxAnimation(counter("ticket "), counter("points"), {});
    EXPECT_EQ(heard, "");
    ASSERT_TRUE(takeReward());
    // Both are told, the ticket's first, and not before the reward is taken.
    EXPECT_EQ(heard, "ticket points");
}

TEST_F(CustomShop, TheDaysOfferLeadsToIt)
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::CUSTOM);
    openScreen("today");
    pressKey(Key::Space);
    EXPECT_TRUE(isShown("hiddenParts"));
    // One step back has to leave no popup at all, neither the shop nor the day's window.
    back();
    EXPECT_TRUE(hub().popupUIList.empty());
}

// --- The pet's

TEST_F(CustomShop, ThePetsBoxIsPaidWithStairsPointsOrAVideo)
{
    user().updatePetCount(PET_ID::PET_CUSTOM, 9999, false);
    customPoints.set(200);
    openScreen("pet-part-box");
    Button& pointsBox = *find("pointsBox")->get<Button>();
    ASSERT_TRUE(tap("stairsBox"));
    // Comes while the box for stairs is still opening, so it must not take any points.
    pointsBox.click();
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(customPoints.get(), 200);
    // The box took 5000 of the 9999 stairs, and 4999 are one too few for another.
    EXPECT_FALSE(canTap("stairsBox"));
    // The 200 points pay for exactly two boxes at 100.
    ASSERT_TRUE(open("pointsBox") && takeReward() && open("pointsBox") && takeReward());
    EXPECT_FALSE(canTap("pointsBox"));
    ASSERT_TRUE(open("boxVideo") && watchAdvert() && takeReward());
    EXPECT_EQ(textOf("boxVideo"), "01:00 ( 2 / 3 )");

    ASSERT_TRUE(restart());
    EXPECT_EQ(petStairs(), 4999);
    EXPECT_EQ(customPoints.get(), 0);
    // One part for the stairs, two for points and one for the video.
    EXPECT_EQ(allCopies<PET_CUSTOM_ID>(), 4);
}

TEST_F(CustomShop, ThreeSparePartsOfThePetMakeOne)
{
    const PetPart twice = nth(PET_CUSTOM_ID::hair, CUSTOM_TYPE::normal);
    const PetPart often = nth(PET_CUSTOM_ID::top, CUSTOM_TYPE::special);
    own(twice, 2);
    own(often, 4);
    openScreen("pet-part-box");
    // Two copies are one spare, so the second tap adds nothing and the odds stay at the 10 percent
    // of one normal part.
    ASSERT_TRUE(open("dismantleTab") && open(cellOf(twice)) && open(cellOf(twice)));
    EXPECT_EQ(textOf("special/odds"), "10%") << "the last copy stays";
    ASSERT_TRUE(open("leave") && open("dismantleTab"));
    EXPECT_EQ(textOf("special/odds"), "0%");

    // One normal and two special parts give 10 + 30 + 30 = 70 percent for a special one, which
    // leaves 30 for a normal one.
    ASSERT_TRUE(open(cellOf(twice)) && open(cellOf(often)) && open(cellOf(often)));
    EXPECT_EQ(textOf("normal/odds"), "30%");
    // Takes the normal part out again. With two of three slots filled nothing can be made.
    ASSERT_TRUE(open("slot0"));
    EXPECT_FALSE(canTap("make"));
    // Three special parts now make a special one for certain. The taps after make must neither
    // take a part back nor stop the work.
    ASSERT_TRUE(open(cellOf(often)) && tap("make") && tap("slot1") && tap("boxTab"));
    back();
    ASSERT_TRUE(takeReward()) << "it goes on behind the other tab";
    ASSERT_TRUE(isOpen());
    back();
    EXPECT_FALSE(isOpen());

    ASSERT_TRUE(restart());
    EXPECT_EQ(twice.copies(), 2);
    // Two hairs, the one top that was kept, and the part that was made. The total is counted
    // because the new part may be that same top.
    EXPECT_EQ(allCopies<PET_CUSTOM_ID>(), 2 + 1 + 1);
    EXPECT_EQ(countOfType(petSlots, CUSTOM_TYPE::normal).owned, 1);
}

TEST_F(CustomShop, APartThatIsMadeBehindTheOtherTabIsCountedThere)
{
    // The fourth copy is there because the last one can't be given away, and three are needed.
    const PetPart plain = nth(PET_CUSTOM_ID::hair, CUSTOM_TYPE::provide); // makes a normal one for certain
    own(plain, 4);
    openScreen("pet-part-box");
    ASSERT_TRUE(open("dismantleTab") && open(cellOf(plain)) && open(cellOf(plain)) && open(cellOf(plain)));
    ASSERT_TRUE(tap("make") && tap("boxTab") && takeReward());
    // Only the made part counts towards the 78; the provided one that is still owned doesn't.
    EXPECT_EQ(textOf("ownedParts"), "1/78");
}

}
}
