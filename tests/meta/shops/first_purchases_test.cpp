#include "engine/clip_player.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/run/GameMgr.h"
#include "game/stage/pets.h"
#include "tests/support/game_test.h"

namespace {
// Nothing is put into this player's profile: all of it comes by buttons.
class NewCustomer : public GameTest
{
protected:
    NewCustomer() : GameTest({.isSettled = false}) {}

    bool playRun(int stairs) { return startRun() && climb(stairs, 0.05f) && finishRun() && reachLobby(); }
    bool buyAndWear() { return open("buy") && open("pay") && open("select", 10) && reachLobby(); }

    template <class Arrived> bool pageTo(Arrived hasArrived)
    {
        for (int page = 0; page < 500 && !hasArrived(); ++page) {
            if (!tap("right")) return false;
            wait(0.02f);
        }
        return hasArrived();
    }
    bool pageToGoods()
    {
        return pageTo([this] { return isShown("buy"); });
    }
};
}

TEST_F(NewCustomer, EarnsBuysAndWearsOneOfEverythingAndFindsItAgain)
{
    const int firstCoins = user().coinCount;
    ASSERT_TRUE(playRun(300));
    EXPECT_GT(user().coinCount, firstCoins);

    ASSERT_TRUE(open("shop") && open("itemCell5/buy") && open("testBuy") && open("ok") && reachLobby());
    ASSERT_TRUE(open("coinShop"));
    for (int time = 0; time < 2; ++time) ASSERT_TRUE(open("cell3/buy") && open("yes"));
    ASSERT_TRUE(reachLobby());

    ASSERT_TRUE(open("Characters") && pageToGoods());
    const CHAR_ID character = hub().SelectCharacter;
    ASSERT_TRUE(buyAndWear());
    ASSERT_TRUE(open("Characters") && open("skin1") && buyAndWear());

    ASSERT_TRUE(open("Maps") && pageToGoods());
    const MAP_ID map = hub().SelectMap;
    ASSERT_TRUE(buyAndWear());

    ASSERT_TRUE(open("subMenu") && open("stairsSkins") && pageToGoods());
    const RIZUDO_ID stairs = user().selectedRizudoID;
    ASSERT_TRUE(buyAndWear());

    ASSERT_TRUE(open("subMenu") && open("buttonSkins") && pageToGoods());
    const BUTTON_SKIN_ID buttons = hub().SelectButtonSkin;
    ASSERT_TRUE(buyAndWear());

    constexpr PET_ID pet = PET_ID::PET_CAT;
    ASSERT_TRUE(open("pets") && pageTo([] { return hub().SelectPet == pet; }) && buyAndWear());
    const int secondLevel = hub().PetPath.at(pet).evolutionList.front();
    for (int run = 0; run < 5 && user().getPetInfo(pet).count < secondLevel; ++run)
        ASSERT_TRUE(playRun(1000));

    // The first visit brings the items that awaken the rabbit.
    ASSERT_TRUE(open("pets") && pageTo([] { return hub().SelectPet == PET_ID::PET_RABBIT; }));
    ASSERT_TRUE(open("buy") && open("pay") && open("awakening", 10) && open("okButton/close") &&
                open("awaken"));

    const int coinsLeft = user().coinCount, gemsLeft = user().gemCount, crystalsLeft = user().crystalCount;
    ASSERT_TRUE(restart());
    EXPECT_EQ(hub().SelectCharacter, character);
    EXPECT_EQ(hub().CharacterPath.at(character).selectedSkinIndex, 1);
    EXPECT_EQ(hub().SelectMap, map);
    EXPECT_EQ(user().selectedRizudoID, stairs);
    EXPECT_EQ(user().selectedButtonSkinID, buttons);
    EXPECT_EQ(hub().GameManager->petMove->get<ClipPlayer>()->clipName(), "Pet_cat_idle2");
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_RABBIT));
    EXPECT_EQ(std::tuple(user().coinCount, user().gemCount, user().crystalCount),
              std::tuple(coinsLeft, gemsLeft, crystalsLeft));
}
