#include "game/events/vacation/EventItemMove.h"
#include "tests/support/climb.h"

using Grasshopper = Climb;

TEST_F(Grasshopper, HopsWhileTheClimberIsNearAndGoesWhenHeIsCaught)
{
    const Ref hopper = run().stageManager->addActor("grasshopper", 9).add<vacation::EventItemMove>();
    hopper->activeItem(10);
    climb(1);
    player.wait(0.6f);
    EXPECT_EQ(hopper->stair(), 11);
    player.wait(1.5f);
    EXPECT_EQ(hopper->stair(), 12);
    climb(20);
    player.wait(0.1f);
    EXPECT_EQ(hub().EventItemCount, 1);
    player.wait(1);
    EXPECT_FALSE(hopper);
}
