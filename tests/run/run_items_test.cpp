#include "engine/visuals.h"
#include "game/hud/gauge_skins.h"
#include "game/run/DuzazideModeManager.h"
#include "game/run/GameMgr.h"
#include "tests/support/game_test.h"

namespace {

class RunItems : public GameTest
{};

TEST_F(RunItems, TogglesExcludeOneAnotherAndChargeNothing)
{
    ASSERT_TRUE(startRun());
    DuzazideModeManager& items = *find("elevatorOffers")->get<DuzazideModeManager>();
    items.onElevatorButtonTouch();
    items.onAddGaugeButtonTouch();
    items.onElevatorHighButtonTouch();
    EXPECT_EQ(hub().useGameItemList, (std::vector{GAME_ITEM::ADD_GAUGE, GAME_ITEM::ELEVATOR_HIGH}));
    EXPECT_EQ(user().gemCount, gems);

    user().gemCount = 4;
    items.onAddGaugeButtonTouch(); // off is always allowed
    items.onDoublePetExpButtonTouch();
    EXPECT_EQ(hub().useGameItemList, std::vector{GAME_ITEM::ELEVATOR_HIGH});
    EXPECT_FALSE(hub().popupUIList.empty()) << "the gem shop";

    ASSERT_TRUE(restart());
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::ELEVATOR_HIGH));
    for (const ONOFF_ID off : {ONOFF_ID::ELEVATOR, ONOFF_ID::ADD_GAUGE, ONOFF_ID::PET_EXP})
        EXPECT_FALSE(user().getOnOff(off));
}

TEST_F(RunItems, AGaugeSkinComesOffWithTheNextRun)
{
    ASSERT_TRUE(startRun());
    const std::string plain = hub().GameManager->GuageLayer->spriteName();
    updateGuageEventChristmas2020();
    EXPECT_EQ(hub().GameManager->GuageLayer->spriteName(), "ui_event_christmas2020_guage_bg");
    ASSERT_TRUE(climb(3) && finishRun() && startRun());
    EXPECT_EQ(hub().GameManager->GuageLayer->spriteName(), plain);
}

}
