#include "engine/audio.h"
#include "game/events/summer2023/poseidon.h"
#include "tests/support/game_test.h"

#include <set>

namespace summer2023 {
namespace {

class Summer2023 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("summer2023"); }
};

TEST_F(Summer2023, PoseidonOpensOnceAndNeverRepeatsHimself)
{
    ASSERT_TRUE(openEvent());
    for (int line = 0; line < 5; ++line) ASSERT_TRUE(open("dialogue")) << line;
    EXPECT_FALSE(isShown("dialogue"));

    ASSERT_TRUE(restart() && openEvent());
    EXPECT_FALSE(isShown("dialogue"));
    EXPECT_NE(textOf("talk"), talkLines(currentForm())[0]);
    std::set<std::string> heard;
    for (int tapped = 0; tapped < 40; ++tapped) {
        const std::string before = textOf("talk");
        ASSERT_TRUE(tap("talk"));
        EXPECT_NE(textOf("talk"), before);
        heard.insert(textOf("talk"));
    }
    EXPECT_EQ(heard.size(), 5u);
}

TEST_F(Summer2023, TheBackKeyLeavesTheOpeningForGood)
{
    ASSERT_TRUE(openEvent() && open("dialogue"));
    back();
    wait(0.1f);
    EXPECT_FALSE(isShown("creature") || isShown("dialogue") || hub().isShowGameUI);
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    ASSERT_TRUE(restart() && openEvent());
    EXPECT_TRUE(canTap("talk"));
}

TEST_F(Summer2023, ARunThatIsGivenUpLeavesTheLobbyAsItWas)
{
    wasOpened.set(true);
    const MAP_ID own = hub().SelectMap;
    ASSERT_TRUE(openEvent() && open("dailyPlays/play") && climb(3) && open("pause") && open("home"));
    EXPECT_EQ(hub().SelectMap, own);
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
}

TEST_F(Summer2023, EveryFormPaysOnceAndThenTheBox)
{
    constexpr int goals[] = {15, 15, 30, 30, 15, 15, 30, 40, 20, 20, 40, 40, 20, 20, 40, 20};
    wasOpened.set(true);
    pearls.set(9750 + 500 + 24);
    ASSERT_TRUE(openEvent());
    std::size_t decorations = 0;
    for (const int goal : goals) {
        EXPECT_EQ(find("decorations")->children().size(), decorations++);
        for (int fed = 0; fed < goal; ++fed) {
            ASSERT_EQ(textOf("progress/gauge"), std::to_string(fed) + "/" + std::to_string(goal));
            ASSERT_TRUE(tap("feed"));
            wait(0.05f);
        }
        EXPECT_TRUE(isShown("feed") && !canTap("feed"));
        ASSERT_TRUE(tap("levelReward"));
        tap("levelReward");
        tap("creature");
        ASSERT_TRUE(takeReward());
        if (isShown("UI/rewardUIPrefab")) {
            ASSERT_TRUE(takeReward());
        }
    }
    EXPECT_FALSE(canTap("feed"));

    ASSERT_TRUE(restart());
    EXPECT_EQ(pearls.get(), 24);
    EXPECT_EQ(levelIndex.get(), 7);
    EXPECT_EQ(feedings.get(), 0);
    EXPECT_EQ(user().crystalCount, crystals + 300);
    EXPECT_EQ(user().coinCount, coins + (isOwned(Reward::map(MAP_ID{31})) ? 0 : 300));
    for (const Reward& reward :
         {Reward::stairs(RIZUDO_ID{191}), Reward::pet(PET_ID{182}), Reward::buttons(BUTTON_SKIN_ID{63}),
          Reward::character(CHAR_ID{428}), Reward::character(CHAR_ID{429}), Reward::character(CHAR_ID{430}),
          Reward::character(CHAR_ID{431}), Reward::skin(CHAR_ID{35}, 8), Reward::skin(CHAR_ID{36}, 5),
          Reward::customPart(CUSTOM_ID{1}, 199), Reward::customPart(CUSTOM_ID{3}, 182),
          Reward::petPart(PET_CUSTOM_ID{1}, 36), Reward::petPart(PET_CUSTOM_ID{4}, 40)})
        EXPECT_TRUE(isOwned(reward)) << rewardText(reward);
}

TEST_F(Summer2023, ClosingWhileAFormGrowsLeavesItsRewardDue)
{
    wasOpened.set(true);
    rewardIndex.set(200); // as a damaged save may have it
    feedings.set(30);
    ASSERT_TRUE(openEvent() && tap("levelReward"));
    wait(1);
    EXPECT_FALSE(canTap("dailyPlays/play"));
    back();
    wait(2);
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_FALSE(isOwned(Reward::character(CHAR_ID::CHAR_JELLYFISHGIRL)));

    ASSERT_TRUE(closePopups() && openEvent() && open("levelReward") && takeReward());
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_JELLYFISHGIRL)));
    EXPECT_EQ(textOf("progress/gauge"), "0/30");
}

TEST_F(Summer2023, OnlyAVideoGivesPlaysBack)
{
    wasOpened.set(true);
    plays.counter.set(10);
    ASSERT_TRUE(openEvent() && open("charge") && watchAdvert() && open("dailyPlays/play"));
    EXPECT_EQ(plays.left(), 9);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 9);
}

TEST_F(Summer2023, PearlsFromTheSeabedsStairsFeedTheCreature)
{
    wasOpened.set(true);
    feedings.set(14);
    ASSERT_TRUE(openEvent());
    EXPECT_EQ(world().audio().music(), "pumpkinvillage_bgm_calm");
    ASSERT_TRUE(open("dailyPlays/play"));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_SEABED);
    ASSERT_TRUE(climb(200));
    EXPECT_EQ(world().audio().music(), "pumpkinvillage_bgm") << "whatever the map";
    EXPECT_TRUE(isShown("fish"));
    ASSERT_TRUE(finishRun());
    wait(1);
    const int found = pearls.get();
    EXPECT_TRUE(found >= 25 && found == hub().limitedItemCount) << found;

    ASSERT_TRUE(open("home") && openEvent() && open("feed") && open("levelReward") && takeReward());
    EXPECT_TRUE(isOwned(Reward::stairs(RIZUDO_ID::FLAMINGO)));
    EXPECT_EQ(pearls.get(), found - 25);
    back();
    EXPECT_EQ(world().audio().music(), "main_bgm_calm");
}

}
}
