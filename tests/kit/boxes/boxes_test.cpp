#include "engine/audio.h"
#include "game/core/records/pets.h"
#include "game/kit/boxes.h"
#include "game/kit/look.h"
#include "game/kit/parts.h"
#include "game/platform/test_advert.h"
#include "game/screens/switches.h"
#include "tests/support/game_test.h"

namespace {
using Kind = MYSTERY_ITEM_TYPE;

class Boxes : public GameTest
{};

TEST_F(Boxes, TheFirstGivesACharacterAndIsStoredBeforeItOpens)
{
    user().mysteryItemList = {Kind::GOLD, Kind::GEM};
    const std::size_t left = boxCharacters().size();
    showMysteryBox();
    back();
    EXPECT_TRUE(isShown("mysteryBox"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(boxCharacters().size(), left - 1);
    EXPECT_EQ(user().mysteryItemList, (std::vector{Kind::GOLD, Kind::GEM}));

    int done = 0;
    showMysteryBox({&user(), [&] { ++done; }});
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_EQ(done, 0);
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(done, 1);
    EXPECT_EQ(user().coinCount, coins + 1000);
}

TEST_F(Boxes, WhoeverHasEverybodyGetsTheMoneyOfAWholeBag)
{
    for (const CHAR_ID charID : boxCharacters()) user().updateCharUnlock(charID, false);
    for (const auto& [petID, pet] : hub().PetPath)
        if (pet.unlockType == PET_UNLOCK_TYPE::COIN) user().updatePetUnlock(petID, false);
    ASSERT_GE(user().getHaveCharacterAmount(), 50);
    for (int box = 0; box < 6; ++box) showMysteryBox();
    EXPECT_EQ(user().coinCount, coins + 3000);
    EXPECT_EQ(user().gemCount, gems + 300);
}

TEST_F(Boxes, TheFirstDailyBoxPutsACharacterBeforeAFreshBag)
{
    user().updateIconNew(ICON_ID::REWARD_CHARACTER, false);
    user().missionDailyCompleteCount = 1;
    const std::size_t left = boxCharacters().size();
    showMysteryBox();
    EXPECT_EQ(boxCharacters().size(), left - 1);
    EXPECT_EQ(user().mysteryItemList.size(), 8u);
}

TEST_F(Boxes, ACharacterBoxGivesOneOfItsListOrGems)
{
    const CHAR_ID wanted = boxCharacters().back();
    showCharacterBox(Box::weekly, {wanted});
    ASSERT_TRUE(open("select"));
    EXPECT_EQ(hub().SelectCharacter, wanted);
    showCharacterBox(Box::weekly, {});
    EXPECT_EQ(user().gemCount, gems + 100);
}

TEST_F(Boxes, TheSpecialBoxIsPaidAndOpened)
{
    const std::size_t left = boxCharacters().size();
    const auto priceOf = [this](const char* button) { return find(button)->get<Sprite>()->spriteName(); };
    user().coinCount = 1999;
    openScreen("special-box");
    EXPECT_EQ(priceOf("buyBox"), Kit::buttonGrey);
    ASSERT_TRUE(open("buyBox") && open("cell1/buy") && open("yes"));
    back();
    EXPECT_EQ(priceOf("buyBox"), Kit::buttonGreen) << "the shop has made it affordable";
    user().coinCount = coins;
    ASSERT_TRUE(open("buyBox") && open("pay"));
    EXPECT_TRUE(isShown("mysteryBox"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins - 2000);
    EXPECT_EQ(boxCharacters().size(), left - 1);
    EXPECT_FALSE(hub().isActiveSpecialBox);
}

TEST_F(Boxes, WhoeverClosesAnAdvertSeesTheBoxOpen)
{
    showTestInterstitial();
    showMysteryBox();
    wait(10);
    back();
    EXPECT_TRUE(isShown("mysteryBox"));
    EXPECT_TRUE(takeReward());
}

TEST_F(Boxes, EveryKindOfRewardHasItsPictureAndWords)
{
    for (const Kind kind : enumValues<Kind>()) {
        showRewardPanel({.type = kind, .skinIndex = kind == Kind::EMOTICON ? 43 : 1});
        EXPECT_EQ(shows("Taekwondo Punch"), kind == Kind::EMOTICON);
        EXPECT_EQ(isShown("select"), kind <= Kind::SKIN || kind == Kind::MAP);
        ASSERT_TRUE(takeReward()) << enumName(kind);
    }
    showRewardPanel(Reward::map(MAP_ID::MAP_PIRATE));
    EXPECT_FALSE(isShown("select"));
}

TEST_F(Boxes, ARewardIsHeardWithTheMusicEvenIfTheSoundsAreOff)
{
    for (const bool hasMusic : {true, false}) {
        switchMusic(hasMusic);
        switchSound(!hasMusic);
        const int before = world().audio().timesPlayed("sound_popup");
        showRewardPanel(Reward::coins(5));
        EXPECT_EQ(world().audio().timesPlayed("sound_popup") - before, hasMusic);
        ASSERT_TRUE(takeReward());
    }
}

TEST_F(Boxes, APartIsNewOnceAndCountedAfterwards)
{
    const Reward hair = Reward::customPart(CUSTOM_ID::hair, partsOf(CUSTOM_ID::hair).back());
    showRewardPanel(hair);
    EXPECT_TRUE(isShown("rewardNew") && shows("Custom Hair"));
    ASSERT_TRUE(takeReward());
    showRewardPanel(hair);
    EXPECT_FALSE(isShown("rewardNew"));
    EXPECT_EQ(textOf("copies"), "2");
}
}
