#include "engine/clip_player.h"
#include "game/modes/drafts/EventItemMove.h"
#include "tests/support/climb.h"

using SpareItems = Climb;

TEST_F(SpareItems, TheGrasshopperHopsWhileTheClimberIsNearAndGoesWhenTaken)
{
    auto& hopper = run().stageManager->addActor("grasshopper", 9).add<drafts::EventItemMove>();
    hopper.initEventItem();
    EXPECT_FALSE(hopper.object().isShown());
    hopper.activeItem(10);
    climb(1);
    player.wait(0.6f);
    EXPECT_EQ(hopper.stair(), 11);
    player.wait(1.5f);
    EXPECT_EQ(hopper.stair(), 12);
    hopper.playGetAnimation();
    EXPECT_TRUE(hopper.object().isShown());
    player.wait(1);
    EXPECT_FALSE(hopper.object().isShown());
}

TEST_F(SpareItems, TheHammerTurnsUntilItIsTaken)
{
    ASSERT_TRUE(run().stageManager->putItem(drafts::goldHammer, 0, 2));
    const Ref<MemoryPoolObject> hammer = run().stageManager->placedItems().back().object;
    EXPECT_EQ(hammer->get<ClipPlayer>()->clipName(), "event_fist_turn");
    climb(2);
    EXPECT_EQ(hammer->get<ClipPlayer>()->clipName(), "event_fist_get");
}
