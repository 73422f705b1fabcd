#include "engine/visuals.h"
#include "game/online/race/looks.h"
#include "game/run/GameMgr.h"
#include "tests/support/game_test.h"

class ClimbersName : public GameTest
{};

TEST_F(ClimbersName, ReplacesTheEarlierOneAndIsNeverMirrored)
{
    ASSERT_TRUE(startRun());
    online::updatePlayerName("Ann");
    online::updatePlayerName("Bo");
    Object& climber = *hub().GameManager->Player;
    while (climber.scale.x > 0) pressRight();
    wait(0.1f);
    Object* tag = climber.child("nameTag");
    ASSERT_TRUE(tag);
    EXPECT_EQ(tag->getBelow<Label>()->text(), "Bo");
    EXPECT_GT(tag->scale.x * climber.scale.x, 0);
}
