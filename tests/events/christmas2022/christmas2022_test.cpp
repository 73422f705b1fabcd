#include "game/events/christmas2022/EventChristmas2022PopupManager.h"
#include "game/events/christmas2022/event.h"
#include "game/events/christmas2022/level_data.h"
#include "game/events/christmas2022/snow_run.h"
#include "game/run/GameMgr.h"
#include "game/visuals/ScrollingMap.h"
#include "tests/support/game_test.h"

namespace christmas2022 {
namespace {

class Christmas2022 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("christmas2022"); }

    // With a second press and the back key while he thanks.
    bool giveSnow()
    {
        if (!open("giveSnow")) return false;
        tap("giveSnow");
        back();
        return takeReward();
    }
};

TEST_F(Christmas2022, NinePrizesComeWithCurrencyBetweenAndThenThePriceGrows)
{
    snow.set(3600);
    ASSERT_TRUE(openEvent());
    for (int prize = 0; prize < 9; ++prize) {
        const int before = snow.get();
        while (track.taken.get() == prize) ASSERT_TRUE(giveSnow());
        const int paid = before - snow.get();
        EXPECT_TRUE(paid == 240 || paid == 320 || paid == 400) << paid;
    }
    for (const Reward& prize : prizes()) EXPECT_TRUE(isOwned(prize));

    back();
    snow.set(2020 + 199);
    ASSERT_TRUE(openEvent());
    for (int paid = 0; paid < 14; ++paid) {
        EXPECT_TRUE(shows("-" + std::to_string(std::min(80 + 10 * paid, 200))));
        ASSERT_TRUE(giveSnow());
    }
    EXPECT_FALSE(canTap("giveSnow"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(snow.get(), 199);
    EXPECT_EQ(track.taken.get(), 9);
}

TEST_F(Christmas2022, TheVillageIsLentForARun)
{
    const MAP_ID ownMap = hub().SelectMap;
    ASSERT_TRUE(openEvent() && open("dailyPlays/play"));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_SNOWVILLAGE);
    EXPECT_FALSE(hub().GameManager->scrollingMap->object().child("tile")->get<Sprite>()->grey)
        << "the village is lent";
    ASSERT_TRUE(climb(3) && open("pause") && open("home"));
    EXPECT_EQ(hub().SelectMap, ownMap);
    ASSERT_TRUE(restart());
    EXPECT_EQ(plays.left(), 9);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 10);
}

TEST_F(Christmas2022, OnlySnowFillsTheSnowmansGaugeAndPaysHim)
{
    snow.set(80);
    ASSERT_TRUE(openEvent() && open("dailyPlays/play") && climb(1));
    EventChristmas2022GameUIManager* hud = getEventChristmas2022GameUI();
    wait(4);
    EXPECT_EQ(EventChristmas2022GameData::Instance()->snowmanLevel, 3);
    while (hub().limitedItemCount == 0) ASSERT_TRUE(climb(hub().StaircaseCount + 1));
    EXPECT_GT(hud->nowGauge(), 0.9f);
    EXPECT_NEAR(hub().StaircaseCount, 20, 2);

    for (const auto& [stairs, speed] : {std::pair{100, 0.205f}, {200, 0.25f}}) {
        ASSERT_TRUE(climb(stairs));
        EXPECT_NEAR(hud->gaugeSpeed(), speed, 1e-4);
    }
    ASSERT_TRUE(waitFor([] { return hub().Failed; }, 4.1f));
    ASSERT_TRUE(waitFor([this] { return canTap("multiply"); }));
    const int found = hub().limitedItemCount;
    EXPECT_TRUE(found >= 9 && found <= 33) << found;
    EXPECT_EQ(snow.get(), 80 + found);
    ASSERT_TRUE(open("home") && openEvent() && giveSnow());
    EXPECT_EQ(snow.get(), found);
}

TEST_F(Christmas2022, LevelDataAreTakenOnlyWhole)
{
    const std::string values =
        R"("mincount":"2","maxcount":"5","itemrate":"30","addspeed":"0.002","add100":"0.1",)"
        R"("add200":"0.2","add300":"0.3","add500":"0.5","add700":"0.7","add1000":"1")";
    const auto& data = *EventChristmas2022GameData::Instance();
    for (const std::string& answer : {std::string(), "{" + values + "}", R"({"speed":"fast",)" + values + "}",
                                      R"({"error":"-1","speed":"0.25",)" + values + "}"}) {
        EventChristmas2022PopupManager::HandleOnHttpRequestLevelData(1, answer);
        EXPECT_FALSE(data.isLoadLevelData()) << answer;
    }
    EventChristmas2022PopupManager::HandleOnHttpRequestLevelData(1, R"({"error":"0","speed":"0.25",)" +
                                                                        values + "}");
    ASSERT_TRUE(data.isLoadLevelData());
    EXPECT_EQ(data.levelData->guageSpeed, 0.25f);
    EXPECT_EQ(data.levelData->addSpeed500, 0.5f);
    EXPECT_EQ(data.levelData->itemRate, 30);
}

}
}
