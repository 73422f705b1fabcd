/*
 * Tests the draws for items and characters, with their prices, their bags and the collection they
 * fill. The tests write coins and items straight into the profile, draw through the screen or
 * showItemGacha, and compare what is held. Where an animation runs, they wait for the reward
 * before closing it. Korean has a fixture of its own, because there a draw is confirmed first.
 */
#include "game/kit/boxes.h"
#include "game/meta/gacha/GachaPopupManager.h"
#include "tests/support/game_test.h"

namespace {
using gacha::candidates;

class Gacha : public GameTest
{
protected:
    using GameTest::GameTest;
    // Waits a moment longer once the reward is there, before the caller taps on.
    bool awaitReward()
    {
        const bool came = waitFor([&] { return isShown("UI/rewardUIPrefab"); });
        wait(0.3f);
        return came;
    }
    // Asks for the candidates again after each unlocking, since each one shortens the list.
    void leaveCharacters(std::size_t left)
    {
        while (candidates().size() > left) user().updateCharUnlock(candidates().front(), false);
    }
};

TEST_F(Gacha, ADrawIsPaidOnceAndStoredWithItsItem)
{
    openScreen("gacha");
    ASSERT_TRUE(tap("drawItem"));
    // May fail or do nothing, so its result is ignored. What counts is that 2000 coins are taken
    // once and one item is stored, even though the restart cuts the draw short.
    tap("drawItem");
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins - 2000);
    EXPECT_EQ(hub().getItemAmount() + hub().getPetExpItemAmount(), 1);

    // One coin below the price.
    user().coinCount = 1999;
    openScreen("gacha");
    tap("drawItem");
    EXPECT_EQ(user().coinCount, 1999);
    EXPECT_FALSE(isShown("mysteryBox"));
}

TEST_F(Gacha, BagsGiveBothKindsAlikeAndNoItemTwiceInARow)
{
    for (int draw = 0; draw < 80; ++draw) {
        // Remembers the last pet item and how many are held. A draw of the other kind leaves that
        // number alone, and one of this kind must pick another item.
        const int last = user().beforePetExpItem;
        const int held = user().petExpItemDictionary.get(PET_EXP_ITEM_ID{last});
        showItemGacha({}, {});
        EXPECT_EQ(user().petExpItemDictionary.get(PET_EXP_ITEM_ID{last}), held);
    }
    EXPECT_EQ(hub().getItemAmount(), 40);
    EXPECT_EQ(hub().getPetExpItemAmount(), 40);
}

TEST_F(Gacha, ThreeOfAnItemEarnItsOwnerInTurn)
{
    // Two items are complete at once, so two owners are due. The first is unlocked during the
    // draw, before any window is closed.
    user().itemDictionary.set(ITEM_ID::EARTHWORM, 3);
    user().itemDictionary.set(ITEM_ID::SOCCERBALL, 3);
    user().itemDictionary.set(ITEM_ID::MOUSE, 2);
    user().beforeItem = number(ITEM_ID::MOUSE); // so that no third is drawn now
    openScreen("gacha");
    ASSERT_TRUE(open("drawItem"));
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_FISHERMAN));
    EXPECT_FALSE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_PROGAMER)) << "two mice are too few";
    ASSERT_TRUE(awaitReward() && open("close"));
    EXPECT_TRUE(shows("x3") && shows(rewardText(Reward::character(CHAR_ID::CHAR_SOCCER))));
    // Closing the soccer player's window brings up the fisherman's, and select there picks him.
    ASSERT_TRUE(open("close") && open("select"));
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_FISHERMAN);
    EXPECT_TRUE(hub().popupUIList.empty());
    EXPECT_EQ(hub().nowPlace, ANALYTICS_SHOP_OPEN::main);
}

TEST_F(Gacha, TheLastCharactersCostMoreUntilTheyAreSoldOut)
{
    leaveCharacters(3);
    openScreen("gacha");
    EXPECT_TRUE(shows("Remaining Character : 3"));
    // The price rises as the characters run out: 4,500 + 5,000 + 5,000 is the 14,500 checked
    // below.
    for (const char* price : {"4,500", "5,000", "5,000"}) {
        EXPECT_EQ(textOf("drawCharacter"), price);
        ASSERT_TRUE(open("drawCharacter") && awaitReward() && open("close"));
    }
    EXPECT_EQ(user().coinCount, coins - 14'500);
    EXPECT_TRUE(isShown("soldOut"));
}

TEST_F(Gacha, TheCollectionShowsItsBonusAndOnlyWhatIsHeld)
{
    // Three pieces reach level 2 and start again at 0 of 5. The owner isn't unlocked by writing
    // the number, so the name shows a question mark.
    user().itemDictionary.set(ITEM_ID::EARTHWORM, 3);
    user().updateOnOff(ONOFF_ID::ITEM_COIN_NEW, true, true);
    openScreen("gacha");
    ASSERT_TRUE(open("items"));
    EXPECT_TRUE(shows("Lv.2") && shows("0/5") && shows("20%"));
    ASSERT_TRUE(open("item"));
    EXPECT_TRUE(shows("Fishing Bait of the ?"));
    back();
    ASSERT_TRUE(open("petExpTab"));
    EXPECT_TRUE(shows("Lv.1") && shows("0/3"));
    // No pet item is held, so that tab has no cell to open.
    EXPECT_FALSE(isShown("item"));
    back();
    ASSERT_TRUE(restart());
    // Looking at the collection clears the mark, and the restart shows that this is stored.
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::ITEM_COIN_NEW));
}

class KoreanGacha : public Gacha
{
protected:
    KoreanGacha() : Gacha({.language = "ko"}) {}
};

TEST_F(KoreanGacha, AsksFirst)
{
    openScreen("gacha");
    // Refusing costs nothing; the 3,500 coins go only after yes.
    ASSERT_TRUE(open("drawCharacter") && open("no"));
    EXPECT_EQ(user().coinCount, coins);
    ASSERT_TRUE(open("drawCharacter") && open("yes"));
    EXPECT_EQ(user().coinCount, coins - 3500);
}
}
