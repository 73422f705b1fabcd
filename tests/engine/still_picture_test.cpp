#include "engine/still_picture.h"
#include "tests/support/game_test.h"

#include "engine/input.h"
#include "engine/visuals.h"

namespace {
class PausedPicture : public GameTest
{};

TEST_F(PausedPicture, IsDrawnAgainOnlyWhenSomethingChanges)
{
    StillPicture still;
    const auto framesDrawn = [&] {
        int drawn = 0;
        for (int frame = 0; frame < 30; ++frame) {
            world().step();
            drawn += !still.isUnchanged(world());
        }
        return drawn;
    };
    EXPECT_EQ(framesDrawn(), 30);
    ASSERT_TRUE(startRun() && climb(10));
    back();
    framesDrawn();
    EXPECT_EQ(framesDrawn(), 0);
    ASSERT_TRUE(tap("music"));
    EXPECT_GT(framesDrawn(), 0);
    find("resume")->get<Sprite>()->grey = true;
    EXPECT_EQ(framesDrawn(), 1);

    ASSERT_TRUE(restart());
    openScreen("hidden-catch-game"); // waits for whoever looks away
    world().input().isAway = true;
    framesDrawn();
    EXPECT_EQ(framesDrawn(), 0);
}
}
