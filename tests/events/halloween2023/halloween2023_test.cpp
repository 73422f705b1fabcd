#include "engine/audio.h"
#include "game/events/halloween2023/event.h"
#include "tests/support/game_test.h"

namespace halloween2023 {
namespace {

class Halloween2023 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("halloween2023"); }

    // Climbs until candies were found, and falls.
    int collectCandies()
    {
        EXPECT_TRUE(waitFor([] { return hub().GamePlay; }) && climb(120) && finishRun());
        wait(1);
        return hub().limitedItemCount;
    }

    void fillGauge(int goal)
    {
        for (int fed = 0; fed < goal; ++fed) {
            ASSERT_TRUE(waitFor([this] { return canTap("feed"); }));
            ASSERT_EQ(textOf("progress/gauge"), std::to_string(fed) + "/" + std::to_string(goal));
            tap("feed");
        }
    }
};

TEST_F(Halloween2023, ARunBringsCandiesAndGivesTheMapBack)
{
    const MAP_ID ownMap = hub().SelectMap;
    ASSERT_TRUE(openEvent());
    EXPECT_EQ(world().audio().music(), "pumpkinvillage_bgm_calm");
    ASSERT_TRUE(open("dailyPlays/play"));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_PUMPKINVILLAGE);

    const int first = collectCandies();
    ASSERT_GT(first, 0);
    EXPECT_EQ(candies.get(), first);
    EXPECT_EQ(user().coinCount, coins) << "no coins lie on these stairs";
    EXPECT_EQ(textOf("plays"), "9/10");

    ASSERT_TRUE(open("multiply") && watchAdvert());
    wait(1);
    const int multiplied = candies.get();
    EXPECT_TRUE(multiplied % first == 0 && multiplied >= 2 * first && multiplied <= 5 * first) << multiplied;
    EXPECT_TRUE(shows("x" + std::to_string(multiplied)));
    EXPECT_FALSE(isShown("multiply"));

    ASSERT_TRUE(open("dailyPlays/play"));
    EXPECT_EQ(hub().limitedItemCount, 0);
    const int second = collectCandies();
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(textOf("plays"), "8 / 10") << "home leads to the popup";
    back();
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_EQ(hub().SelectMap, ownMap);
    EXPECT_EQ(world().audio().music(), "main_bgm_calm");

    ASSERT_TRUE(restart());
    EXPECT_EQ(candies.get(), multiplied + second);
    EXPECT_FALSE(isOwned(Reward::map(MAP_ID::MAP_PUMPKINVILLAGE)));
}

TEST_F(Halloween2023, EveryWayOutOfARunLeadsToTheOwnLobby)
{
    const MAP_ID ownMap = hub().SelectMap;
    for (const bool byPause : {true, false}) {
        ASSERT_TRUE(openEvent() && open("dailyPlays/play") && climb(3));
        if (byPause) {
            ASSERT_TRUE(open("pause") && open("home"));
        } else {
            ASSERT_TRUE(finishRun());
            wait(1);
            EXPECT_FALSE(isShown("multiply")) << "there is nothing to multiply";
            back();
            wait(1);
            EXPECT_EQ(textOf("plays"), "8 / 10") << "the back key leads where home does";
            back();
        }
        EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
        EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
        EXPECT_EQ(hub().SelectMap, ownMap);
        EXPECT_FALSE(isShown("dailyPlays"));
    }
    EXPECT_EQ(plays.left(), 8);
}

TEST_F(Halloween2023, AVideoOrANewDayGivesPlaysBack)
{
    plays.counter.set(9);
    ASSERT_TRUE(openEvent() && open("dailyPlays/play"));
    collectCandies();
    EXPECT_EQ(textOf("plays"), "0/10");
    EXPECT_FALSE(canTap("dailyPlays/play"));
    EXPECT_TRUE(canTap("multiply"));

    ASSERT_TRUE(open("charge") && skipAdvert());
    EXPECT_EQ(plays.left(), 0);
    ASSERT_TRUE(open("charge") && watchAdvert() && open("dailyPlays/play") && restart());
    EXPECT_EQ(plays.left(), 9);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 10);
}

TEST_F(Halloween2023, EveryGuestPaysOnceAndTheLastOneForEver)
{
    constexpr int goals[] = {10, 20, 10, 20, 10, 30, 20, 30, 20, 40, 20, 50, 20, 20};
    candies.set(320 * 25 + 24);
    ASSERT_TRUE(openEvent());
    back();
    ASSERT_TRUE(isShown("feed")) << "nothing answers while the door opens for the first time";

    for (const int goal : goals) {
        ASSERT_NO_FATAL_FAILURE(fillGauge(goal));
        EXPECT_FALSE(isShown("feed"));
        ASSERT_TRUE(waitFor([this] { return canTap("levelReward"); }));
        tap("levelReward");
        tap("levelReward");
        while (isShown("UI/rewardUIPrefab")) ASSERT_TRUE(open("UI/rewardUIPrefab/close"));
    }
    EXPECT_FALSE(canTap("feed"));

    ASSERT_TRUE(restart());
    EXPECT_EQ(candies.get(), 24);
    EXPECT_EQ(levelIndex.get(), 12);
    EXPECT_EQ(user().crystalCount, crystals + 400);
    const int maps = isOwned(Reward::map(MAP_ID::MAP_PUMPKINVILLAGE));
    EXPECT_EQ(user().coinCount, coins + 300 * (2 - maps));
    for (const int character : {440, 441, 442, 443, 444})
        EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID{character}));
    for (const std::uint8_t hair : {232, 233})
        EXPECT_EQ(user().getCustomUnlockCount(CUSTOM_ID::hair, hair), 1);
    for (const std::uint8_t top : {224, 225}) EXPECT_EQ(user().getCustomUnlockCount(CUSTOM_ID::top, top), 1);
    EXPECT_TRUE(hub().getIsUnlockPet(PET_ID{185}));
    EXPECT_TRUE(hub().getIsUnlockRizudoSkin(RIZUDO_ID{200}));
    EXPECT_TRUE(hub().getIsUnlockButtonSkin(BUTTON_SKIN_ID{67}));
}

TEST_F(Halloween2023, TheLastLevelGivesTheMapThenEachEarlierItemThenLessCoins)
{
    levelIndex.set(200); // as a damaged save may have it
    int claims = 0, items = 0;
    for (int paid = 0; paid != 150 && claims < 1000; ++claims) {
        const int before = user().coinCount;
        feedings.set(20);
        ASSERT_TRUE(claimLevelReward({}));
        ASSERT_FALSE(claimLevelReward({}));
        paid = user().coinCount - before;
        items += paid == 0;
        EXPECT_EQ(isOwned(Reward::map(MAP_ID::MAP_PUMPKINVILLAGE)), items > 0);
        ASSERT_TRUE(closePopups());
    }
    EXPECT_EQ(items, 15);
    EXPECT_GT(claims, 45) << "most draws are coins";
}

}
}
