#include "engine/audio.h"
#include "game/events/hidden_catch/EventHiddenCatchGameManager.h"
#include "tests/support/game_test.h"

namespace hidden_catch {
namespace {

class HiddenCatch : public GameTest
{
protected:
    auto& screen() { return *find(gamePath)->get<EventHiddenCatchGameManager>(); }
    std::vector<Vec2> unfound() { return find("pair")->get<EventHiddenCatchPanel>()->unfound(); }

    void start()
    {
        ASSERT_TRUE(open(std::string(menuPath) + "/play"));
        wait(2);
    }

    void win(const HiddenCatchInfo& info)
    {
        start();
        for (int round = 0; round < info.nRound; ++round) {
            ASSERT_EQ(std::ssize(unfound()), info.nCorretCount);
            ASSERT_EQ(std::ssize(find("objAnswer")->children()) - std::ssize(find("objQustion")->children()),
                      info.nCorretCount);
            for (const Vec2 place : unfound()) touchAt(place);
            wait(4);
        }
        ASSERT_TRUE(tap("complete"));
        tap("complete");
        ASSERT_TRUE(takeReward());
    }
};

TEST_F(HiddenCatch, EachDifficultyOpensTheNextAndPaysItsPrizeOnce)
{
    hub().setSelectMode(MODE_ID::HARD);
    openScreen("hidden-catch");
    ASSERT_TRUE(open("easy"));
    EXPECT_EQ(EventHiddenCatchManager::Instance()->SelectMode, HIDDEN_CATCH_MODE::veryeasy);
    for (const HiddenCatchInfo& info : difficulties()) {
        ASSERT_TRUE(open(info.strLevel));
        ASSERT_NO_FATAL_FAILURE(win(info));
        EXPECT_TRUE(isOwned(info.firstReward)) << info.strLevel;
    }
    ASSERT_TRUE(open("charge") && watchAdvert());
    win(difficulties().back());
    EXPECT_EQ(user().coinCount, coins + 200);
    back();
    EXPECT_EQ(hub().SelectMode, MODE_ID::HARD);
    EXPECT_EQ(plays.left(), 4);
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 4) << "only a video gives plays back";
}

TEST_F(HiddenCatch, TheLastFindCountsThoughTheGameIsClosedWhileItIsCheered)
{
    const HiddenCatchInfo& info = difficulties().front();
    openScreen("hidden-catch");
    start();
    for (int round = 1; round <= info.nRound; ++round) {
        for (const Vec2 place : unfound()) touchAt(place);
        if (round < info.nRound) wait(4);
    }
    ASSERT_TRUE(restart());
    EXPECT_TRUE(info.completed.get() && isOwned(info.firstReward));
}

TEST_F(HiddenCatch, LivesAndTimeRunOutAndOneVideoContinues)
{
    openScreen("hidden-catch");
    start();
    world().input().isAway = true;
    wait(60);
    EXPECT_EQ(world().audio().loop(), "") << "it doesn't tick meanwhile";
    world().input().isAway = false;
    back();
    wait(30);
    const std::vector<Vec2> places = unfound();
    const float used = screen().fCurrentTimer();
    touchAt(places[0] + Vec2{45, -45}); // by a big finger
    EXPECT_LT(used, 35);
    EXPECT_NEAR(screen().fCurrentTimer(), used - 10, 0.2f);

    touchAt(places[0]); // found already
    touchAt(places[1] - EventHiddenCatchPanel::answerAt + EventHiddenCatchPanel::questionAt);
    touchAt({0, 620}); // beside the pictures, which costs nothing
    wait(1.5f);
    EXPECT_FALSE(isShown("giveUp"));
    touchAt(places[0]);
    touchAt(places[1]); // too late
    wait(1.2f);
    touchAt({-170, -220}); // where the game is given up now
    wait(1);
    ASSERT_TRUE(open("continue") && watchAdvert());
    EXPECT_EQ(unfound().size(), 2u);

    wait(45);
    EXPECT_FALSE(isShown("giveUp"));
    wait(8);
    EXPECT_FALSE(isShown("continue"));
    ASSERT_TRUE(open("giveUp"));
    EXPECT_FALSE(hub().isLoading);
    EXPECT_FALSE(isUnlocked(HIDDEN_CATCH_MODE::easy));
}

}
}
