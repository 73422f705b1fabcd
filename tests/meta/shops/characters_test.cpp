#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/menus.h"
#include "game/kit/parts.h"
#include "game/kit/unlocks.h"
#include "game/meta/shops/characters/CharacterShopManager.h"
#include "tests/support/game_test.h"

namespace {
class CharacterShop : public GameTest
{
protected:
    void lookAt(CHAR_ID charID)
    {
        if (hub().UIScene != UI_SCENE::UI_SHOP) {
            ASSERT_TRUE(open("Characters"));
        }
        hub().SelectCharacter = charID;
        wait(0.1f);
    }
    bool buy()
    {
        return open("buy") && open("pay") && waitFor([] { return !hub().isLoading; });
    }
    template <class Fits> static const CharacterAniInfo& firstLocked(Fits fits)
    {
        for (const auto& [charID, character] : hub().CharacterPath)
            if (!hub().getIsUnlockCharacter(charID) && fits(character)) return character;
        throw std::runtime_error("nobody fits");
    }
};
}

TEST_F(CharacterShop, EveryPageCanBeShownAndTheRingCloses)
{
    ASSERT_TRUE(open("Characters"));
    const auto onShow = std::ranges::count_if(hub().CharacterPath, [](const auto& entry) {
        const auto& [charID, character] = entry;
        return character.isActive;
    });
    int pages = 0;
    do {
        const CHAR_ID before = hub().SelectCharacter;
        ASSERT_TRUE(tap("right"));
        wait(0.02f);
        EXPECT_TRUE(hub().CharacterPath.at(hub().SelectCharacter).isActive);
        EXPECT_EQ(before == CHAR_ID::CHAR_NON, hub().SelectCharacter == CHAR_ID::CHAR_RANDOM);
    } while (++pages < 500 && hub().SelectCharacter != CHAR_ID::CHAR_SALESMAN);
    EXPECT_EQ(pages, onShow);

    lookAt(CHAR_ID::CHAR_RANDOM);
    pressKey(Key::Left);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_NON);
    pressKey(Key::Space);
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_SHOP) << "what is coming soon can't be chosen";
    back();
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_SALESMAN);
}

TEST_F(CharacterShop, EachKindIsPaidInItsMoneyAndSurvivesAKillDuringTheOverlay)
{
    for (const auto& [kind, money] : {std::pair{UNLOCK_TYPE::GOLD, MONEY_TYPE::GOLD},
                                      {UNLOCK_TYPE::GEM, MONEY_TYPE::GEM},
                                      {UNLOCK_TYPE::EVENT, MONEY_TYPE::CRYSTAL}}) {
        const CharacterAniInfo wanted =
            firstLocked([&](const auto& each) { return each.unlockType == kind && each.price > 0; });
        const ProfileNumber purse = money;
        purse.set(wanted.price);
        lookAt(wanted.charID);
        ASSERT_TRUE(open("buy") && tap("pay"));
        tap("pay"); // a nervous finger
        ASSERT_TRUE(restart());
        EXPECT_EQ(purse.get(), 0);
        EXPECT_TRUE(hub().getIsUnlockCharacter(wanted.charID));
        EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_SALESMAN) << "buying isn't choosing";
    }
}

TEST_F(CharacterShop, NothingIsPaidForWhatHasBecomeTooDearOrOwnedSinceTheQuestion)
{
    const int price = hub().CharacterPath.at(CHAR_ID::CHAR_BALLERINA).price;
    lookAt(CHAR_ID::CHAR_BALLERINA);
    ASSERT_TRUE(open("buy"));
    user().coinCount = price - 1;
    ASSERT_TRUE(open("pay"));
    EXPECT_EQ(user().coinCount, price - 1);
    EXPECT_FALSE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_BALLERINA));

    user().coinCount = price;
    ASSERT_TRUE(open("buy"));
    user().updateCharUnlock(CHAR_ID::CHAR_BALLERINA, false);
    ASSERT_TRUE(open("pay"));
    EXPECT_EQ(user().coinCount, price);
}

TEST_F(CharacterShop, AnArrowOnlyClosesTheQuestionAndSpaceBuysAndChooses)
{
    lookAt(CHAR_ID::CHAR_BALLERINA);
    ASSERT_TRUE(open("buy") && open("right"));
    EXPECT_FALSE(isShown("pay"));
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_BALLERINA);

    pressKey(Key::Space);
    wait(0.5f); // a hasty one doesn't answer
    pressKey(Key::Space);
    pressKey(Key::Right); // the overlay plays
    ASSERT_TRUE(waitFor([&] { return isShown("select"); }));
    ASSERT_TRUE(tap("select"));
    EXPECT_EQ(hub().soundName, "character/sound_ballerina");
    ASSERT_TRUE(restart());
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_BALLERINA);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::BUY_COUNT_CHARACTER), 1);
}

TEST_F(CharacterShop, ATicketPaysForAnyLookAndGemsOnlyForTheirOwn)
{
    auto& skins = hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).skinList;
    skins[1].unlockType = UNLOCK_TYPE::EVENT;
    ASSERT_TRUE(open("Characters") && open("skin1") && open("buy"));
    EXPECT_FALSE(isShown("pay"));

    user().setTicketCount(TICKET_ID::SKIN, 1);
    ASSERT_TRUE(buy());
    EXPECT_EQ(user().gemCount, gems);
    ASSERT_TRUE(open("skin2") && buy());
    EXPECT_EQ(user().gemCount, gems - skins[2].unlockCount);
    ASSERT_TRUE(open("select") && restart());
    EXPECT_EQ(user().getTicketCount(TICKET_ID::SKIN), 0);
    EXPECT_TRUE(hub().getIsUnlockSkin(CHAR_ID::CHAR_SALESMAN, 1));
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).selectedSkinIndex, 2);
}

TEST_F(CharacterShop, TheStripOpensOnThePageOfTheLookThatWasAskedFor)
{
    auto& skins = hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).skinList;
    for (std::size_t index = 0; index < skins.size(); ++index)
        skins[index].isActive = index <= 5 && index != 2;
    hub().selectedSkinIndex = 5;
    ASSERT_TRUE(open("Characters"));
    EXPECT_TRUE(isShown("skin5"));
    EXPECT_FALSE(isShown("skin4") || isShown("skinsRight"));
    ASSERT_TRUE(open("skinsLeft"));
    EXPECT_TRUE(isShown("skin0") && isShown("skin4"));
    EXPECT_FALSE(isShown("skin2") || isShown("skinsLeft"));
    EXPECT_EQ(textOf("page/name"), skins[5].aniName.getNameText()) << "turning a page chooses nothing";
}

TEST_F(CharacterShop, TheStarTellsWhatBecameOfAFavourite)
{
    ASSERT_TRUE(open("Characters") && open("favorite"));
    EXPECT_TRUE(shows("Add Favorite"));
    ASSERT_TRUE(open("favorite"));
    EXPECT_TRUE(shows("Remove Favorite"));
    user().favoriteList.assign(8, CHAR_ID::CHAR_NURSE);
    ASSERT_TRUE(open("favorite"));
    EXPECT_TRUE(shows("Favorite Full"));
    wait(2);
    EXPECT_FALSE(shows("Favorite"));
    lookAt(CHAR_ID::CHAR_BALLERINA);
    EXPECT_FALSE(isShown("favorite"));
    EXPECT_TRUE(isShown("condition") && isShown("buy"));
}

TEST_F(CharacterShop, TheCustomCharacterWearsTheOutfitThatWasChosenLast)
{
    const CharacterOutfit worn = wornOutfit<CUSTOM_ID>();
    CharacterOutfit other = worn;
    other[CUSTOM_ID::hair] = partsOf(CUSTOM_ID::hair).at(5);
    user().setCustomFavorite(2, other, false);
    lookAt(CHAR_ID::CHAR_CUSTOM);
    EXPECT_EQ(hub().getFavoriteCustomDic(0), worn);
    ASSERT_TRUE(open("outfit2") && open("select"));

    ASSERT_TRUE(open("Characters") && open("outfit0"));
    back();
    ASSERT_TRUE(restart());
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_CUSTOM);
    EXPECT_EQ(wornOutfit<CUSTOM_ID>(), other);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::CUSTOM_FAVORITE_SELECT), 2);
}

TEST_F(CharacterShop, ClimbingFillsTheRandomPoolOneByOne)
{
    const auto hasNotice = [] { return badgeOf(designedRow(Entry::characters)) == Badge::Notice; };
    user().updateCharUnlock(CHAR_ID::CHAR_NURSE, false);
    const std::size_t before = user().randomCharacterList.size();
    user().randomTotalCount = 499;
    lookAt(CHAR_ID::CHAR_RANDOM);
    EXPECT_FALSE(isShown("claim"));
    const CHAR_ID next = user().randomNextCharacter.value();

    user().randomTotalCount = 700;
    ASSERT_TRUE(open("right") && open("left"));
    EXPECT_TRUE(shows("500/500") && hasNotice());
    ASSERT_TRUE(open("claim"));
    EXPECT_FALSE(isShown("claim") || hasNotice());
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().randomCharacterList.size(), before + 1);
    EXPECT_EQ(user().randomCharacterList.back(), next);
    EXPECT_NE(user().randomNextCharacter, next);
    EXPECT_EQ(user().randomTotalCount, 0);

    user().randomCharacterList.resize(user().getHaveCharacterAmount());
    user().randomTotalCount = 5000; // he climbs on when there is nobody left to join
    lookAt(CHAR_ID::CHAR_RANDOM);
    EXPECT_TRUE(shows("MAX") && !hasNotice());
}

TEST_F(CharacterShop, TheHeaderShowsTheRecordOfTheSelectedMode)
{
    user().TimeScore = 6543;
    user().SpurtScore = 4;
    user().charBestDictionary.set(CHAR_ID::CHAR_SALESMAN, 321);
    for (const auto& [mode, best] :
         {std::pair{MODE_ID::TIME_ATTACK, "1:05.43"}, {MODE_ID::SPURT, "5"}, {MODE_ID::NORMAL, "520"}}) {
        hub().SelectMode = mode;
        ASSERT_TRUE(open("Characters"));
        EXPECT_EQ(textOf("header/best/value"), best);
        EXPECT_EQ(isShown("characterBest"), mode == MODE_ID::NORMAL);
        back();
    }
    ASSERT_TRUE(open("Characters"));
    EXPECT_EQ(textOf("characterBest"), "321");
    lookAt(CHAR_ID::CHAR_BALLERINA);
    EXPECT_FALSE(isShown("characterBest"));
}

TEST_F(CharacterShop, AConditionCallsItsModeWhatTheModeListCallsIt)
{
    using enum UNLOCK_TYPE;
    const std::pair<UNLOCK_TYPE, MODE_ID> conditions[] = {
        {TIME, MODE_ID::TIME_ATTACK}, {TIME_SECOND, MODE_ID::TIME_SECOND},
        {WAVE, MODE_ID::WAVE},        {MEGAVOLT, MODE_ID::MEGAVOLT},
        {TORCH, MODE_ID::TORCH},      {SPURT, MODE_ID::SPURT},
        {BATTLE, MODE_ID::BATTLE}};
    for (const auto& [kind, mode] : conditions) {
        const auto goal =
            unlockGoal(firstLocked([&](const CharacterAniInfo& each) { return each.unlockType == kind; }));
        ASSERT_TRUE(goal);
        EXPECT_TRUE(goal->words.find(hub().ModePath.at(mode).getNameText()) != std::string::npos)
            << goal->words;
    }
}
