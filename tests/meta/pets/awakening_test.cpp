#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/meta/pets/awakening/PetAwakenGameUIManager.h"
#include "game/meta/pets/awakening/PetAwakenPopupManager.h"
#include "game/meta/pets/awakening/awakening.h"
#include "game/meta/pets/awakening/awakening_run.h"
#include "game/stage/StageMgr.h"
#include "tests/meta/pets/pet_test.h"

namespace pets {
namespace {

class Awakening : public PetTest
{
protected:
    bool openAwakening(PET_ID petID = PET_ID::PET_DOG)
    {
        takeRabbitGift();
        return openShopAt(petID) && open("awakening");
    }
    bool play()
    {
        return open("dailyPlays/play") && waitFor([] { return hub().GamePlay; });
    }

    static GameMgr& run() { return *hub().GameManager; }
    static PetAwakenGameUIManager& hud() { return dynamic_cast<PetAwakenGameUIManager&>(*run().modeHud()); }

    const AwakeningPet& dog = awakeningOf(PET_ID::PET_DOG);
};

TEST_F(Awakening, TheFirstVisitBringsTheRabbitsItems)
{
    ASSERT_TRUE(openShopAt(PET_ID::PET_DOG) && open("awakening"));
    EXPECT_TRUE(canTap("okButton/close"));
    ASSERT_TRUE(restart() && openShopAt(PET_ID::PET_DOG) && open("awakening"));
    EXPECT_FALSE(isShown("okButton"));
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::PET_AWAKEN_ITEM_RABBIT), 2000);
    EXPECT_EQ(dog.items.get(), 0);
    EXPECT_FALSE(canTap("awaken"));
}

TEST_F(Awakening, TheCharacterComesFirstAndIsPaidOnce)
{
    dog.items.set(7000);
    ASSERT_TRUE(openAwakening() && open("target1/icon"));
    EXPECT_EQ(textOf("progress/gauge"), "7,000/1,500") << "the skins are locked";
    ASSERT_TRUE(open("awaken"));
    tap("awaken");
    tap("dailyPlays/play");
    back();
    ASSERT_TRUE(waitFor([this] { return isShown("UI/rewardUIPrefab"); }));
    EXPECT_EQ(dog.items.get(), 5500);
    EXPECT_EQ(dog.plays.left(), 10);

    ASSERT_TRUE(reachLobby() && openAwakening());
    EXPECT_EQ(textOf("progress/gauge"), "5,500/5,000");
    ASSERT_TRUE(tap("awaken") && restart());
    EXPECT_TRUE(hub().getIsUnlockSkin(CHAR_ID::CHAR_DOG, 1));
    EXPECT_EQ(dog.items.get(), 500);
}

TEST_F(Awakening, APetWithNothingLeftToBecomeHasNoRun)
{
    own(PET_ID::PET_KANGAROO);
    user().updateCharUnlock(CHAR_ID::CHAR_KANGAROO, true);
    ASSERT_TRUE(openAwakening(PET_ID::PET_KANGAROO));
    EXPECT_TRUE(isShown("comingSoon"));
    EXPECT_FALSE(isShown("dailyPlays") || isShown("awaken"));
}

TEST_F(Awakening, ThePetClimbsForItsItemsWhileThePlayersOwnFollows)
{
    own(PET_ID::PET_DOG, 5000);
    own(PET_ID::PET_CAT);
    hub().changeSelectPet(PET_ID::PET_CAT);
    const CHAR_ID ownCharacter = hub().SelectCharacter;
    ASSERT_TRUE(openAwakening() && play());
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_PET_DOG);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_PET_DOG).selectedSkinIndex, 2);
    EXPECT_EQ(followerClip(), "Pet_cat_idle");

    ASSERT_TRUE(climb(210, 0.05f));
    EXPECT_NEAR(run().GuageSpeed, 0.56f + 4 * 0.06f + 6 * 0.045f, 0.001f);
    const int items = hub().limitedItemCount;
    ASSERT_GT(items, 0);
    ASSERT_TRUE(finishRun() && closePopups());
    EXPECT_EQ(dog.items.get(), items);
    EXPECT_EQ(textOf("formerStock"), "0");
    EXPECT_EQ(user().getPetInfo(PET_ID::PET_CAT).count, 0) << "no experience here";

    ASSERT_TRUE(open("multiply") && watchAdvert());
    wait(1);
    const int multiplied = dog.items.get(), purse = user().coinCount;
    EXPECT_TRUE(multiplied % items == 0 && multiplied >= 2 * items && multiplied <= 5 * items) << multiplied;

    ASSERT_TRUE(play());
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_PET_DOG);
    pressRight();
    EXPECT_TRUE(waitFor([] { return hub().Failed; }, 1.3f)) << "half a segment doesn't last";
    ASSERT_TRUE(waitFor([this] { return canTap("home"); }));
    EXPECT_FALSE(isShown("multiply"));
    EXPECT_EQ(textOf("formerStock"), grouped(multiplied));
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_EQ(hub().SelectCharacter, ownCharacter);

    ASSERT_TRUE(restart());
    EXPECT_EQ(dog.items.get(), multiplied);
    EXPECT_EQ(user().coinCount, purse);
    EXPECT_EQ(dog.plays.left(), 8);
    EXPECT_EQ(awakeningOf(PET_ID::PET_CAT).plays.left(), 10);
}

TEST_F(Awakening, TheRandomPetFollowsAndASecondPetThatWasOnlyPickedDoesNot)
{
    own(PET_ID::PET_CAT);
    user().updateOnOff(ONOFF_ID::IS_UNLOCK_SUBPET, true, false);
    takeRabbitGift();
    ASSERT_TRUE(openShopAt(PET_ID::PET_RANDOM) && open("select") && openShopAt(PET_ID::PET_DOG));
    ASSERT_TRUE(open("subPet") && open("PET_CAT") && open("awakening") && play());
    EXPECT_EQ(followerClip(), "Pet_dog_idle") << "the only one in the pool";
    EXPECT_FALSE(run().subPetMove->get<ClipPlayer>()->sprite().enabled());

    ASSERT_TRUE(climb(12, 0.05f) && finishRun() && closePopups() && open("home"));
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_RANDOM);
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().selectedPetID, PET_ID::PET_RANDOM);
    EXPECT_EQ(user().selectedSubPetID, PET_ID::PET_EMPTY);
}

TEST_F(Awakening, AVideoOrANewDayGivesTenRunsBack)
{
    dog.plays.counter.set(10);
    ASSERT_TRUE(openAwakening());
    EXPECT_EQ(textOf("plays"), "0/10");
    ASSERT_TRUE(open("charge") && watchAdvert() && play());
    EXPECT_EQ(dog.plays.left(), 9);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(dog.plays.left(), 10);
}

TEST_F(Awakening, ItemsCountDoubleWhileSixSegmentsAreFull)
{
    ASSERT_TRUE(openAwakening() && play());
    const auto stepOnItem = [this](float gauge, bool isLarge) {
        run().setGauge(gauge);
        wait(0.02f);
        const int before = hub().limitedItemCount;
        run().stageManager->putItem(awakeningItems[0], isLarge, hub().StaircaseCount + 1);
        run().stepRight();
        return hub().limitedItemCount - before;
    };
    EXPECT_EQ(stepOnItem(1, false), 1);
    EXPECT_NEAR(run().gauge, 1.33f, 0.001f);
    EXPECT_EQ(stepOnItem(5.8f, true), 3);
    EXPECT_EQ(stepOnItem(6.9f, true), 6);
    EXPECT_EQ(run().gauge, 7);
    EXPECT_TRUE(shows("BONUS x2"));

    run().setGauge(5.9f);
    wait(0.4f);
    EXPECT_EQ(stepOnItem(4, false), 2) << "the bonus outlasts the gauge by half a second";
    wait(0.15f);
    EXPECT_EQ(stepOnItem(4, false), 1);
}

TEST_F(Awakening, ItemsGrowRarerHigherUp)
{
    constexpr int none = StairItemRow::nothing, small = 0, large = 1;
    constexpr struct
    {
        int count, draw, kind;
    } cases[] = {{200, 214, large}, {200, 215, small}, {200, 245, small}, {201, 211, large},
                 {201, 212, small}, {600, 235, small}, {600, 236, none},  {601, 209, large},
                 {601, 225, small}, {601, 226, none}};
    for (const auto& [count, draw, kind] : cases)
        EXPECT_EQ(awakeningItems[0].choose(*run().stageManager, {.count = count, .draw = draw}), kind)
            << count << " " << draw;
}

TEST_F(Awakening, ADifficultyCellTellsItsPlaceAndLightsUp)
{
    int chosen = -1;
    auto& cell = instantiate<PetAwakenPopupLevelManager>("difficulty");
    cell.initPetAwakenPopupLevel(PET_AWAKEN_LEVEL::veryhard, 2, [&](int index) { chosen = index; });
    EXPECT_EQ(textOf("veryhard"), "Hell");
    ASSERT_TRUE(open("veryhard"));
    EXPECT_EQ(chosen, 2);
    cell.activeCell(true);
    EXPECT_EQ(find("veryhard")->get<Sprite>()->spriteName(), Kit::buttonPurple);
}

TEST_F(Awakening, AClearTurnsTheGaugeIntoItems)
{
    ASSERT_TRUE(openAwakening() && play());
    run().setGauge(2.1f);
    hud().runClearAnimation();
    ASSERT_TRUE(waitFor([this] { return canTap("home"); }));
    EXPECT_EQ(dog.items.get(), 10);
}

}
}
