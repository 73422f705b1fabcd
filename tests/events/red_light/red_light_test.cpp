#include "game/core/records/characters.h"
#include "game/events/red_light/EventRedlight2021YoungheeManager.h"
#include "game/events/red_light/event.h"
#include "game/events/red_light/rounds.h"
#include "game/hud/WatchedRace.h"
#include "tests/support/game_test.h"

#include <numeric>
#include <set>

namespace red_light {
namespace {

class RedLight : public GameTest
{
protected:
    bool play()
    {
        return open("dailyPlays/play") && waitFor([] { return hub().GamePlay && !hub().Failed; });
    }
    bool reachResult()
    {
        hub().nGameCount = 0; // no advert comes first
        return waitFor([this] { return isShown(resultPath); });
    }
    void race(float secondsPerStair)
    {
        while (!hub().Failed) {
            if (!WatchedRace::isWatched()) pressRight();
            wait(secondsPerStair);
        }
    }
};

TEST_F(RedLight, RoundsPayByPlaceAndGiveTheSelectionBack)
{
    const MAP_ID ownMap = hub().SelectMap;
    openScreen("red-light");
    ASSERT_TRUE(play());
    race(0.1f);
    ASSERT_TRUE(reachResult());
    EXPECT_EQ(medals.get(), 10);
    ASSERT_TRUE(play());
    race(0.27f);
    ASSERT_TRUE(reachResult());
    EXPECT_TRUE(shows("3rd") && shows("ROUND 2"));
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(hub().SelectMap, ownMap);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).selectedSkinIndex, 0);
    ASSERT_TRUE(restart());
    EXPECT_EQ(medals.get(), 18);
    EXPECT_EQ(bestRound.get(), 3);
    EXPECT_EQ(plays.left(), 8);
}

TEST_F(RedLight, IsLostByMovingAtRedOrByDawdling)
{
    const RedlightModeInfo& info = hub().redlightModeInfo;
    plays.counter.set(8);
    openScreen("red-light");
    ASSERT_TRUE(play() && climb(2) && waitFor([&] { return info.youngheeManager->isCritically(); }));
    pressRight();
    EXPECT_TRUE(info.isOnCritically && !hub().Failed);
    ASSERT_TRUE(waitFor(WatchedRace::isWatched));
    const float left = hub().timeModeStartTime;
    const StairWalker& rival = *world().stage().getBelow<StairWalker>();
    const int stair = rival.stair();
    wait(0.5f);
    EXPECT_EQ(hub().timeModeStartTime, left);
    EXPECT_EQ(rival.stair(), stair);
    pressRight();
    EXPECT_TRUE(shows("YOU MOVED!"));

    ASSERT_TRUE(reachResult());
    EXPECT_TRUE(shows("GAME OVER") && shows("1st")) << "no rival had finished";
    ASSERT_TRUE(play() && climb(2));
    EXPECT_TRUE(waitFor([this] { return shows("TIME'S UP!") && shows("00.00"); }, 120));
    ASSERT_TRUE(reachResult());
    EXPECT_EQ(nowRound(), 1);
    EXPECT_EQ(medals.get(), 0);
    EXPECT_FALSE(canTap("dailyPlays/play"));
    ASSERT_TRUE(open("charge") && watchAdvert());
    EXPECT_TRUE(waitFor([] { return plays.left() == 10; }));
}

TEST_F(RedLight, AFeintOfTheOwlCatchesNobody)
{
    openScreen("red-light");
    ASSERT_TRUE(play());
    EventRedlight2021YoungheeManager& owl = *hub().redlightModeInfo.youngheeManager;
    owl.runAnimation(EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE::fake);
    EXPECT_FALSE(waitFor([&] { return owl.isCritically() || WatchedRace::isWatched(); }, 2));
    owl.runAnimation(EVENT_REDLIGHT2021_YOUNGHEE_ANI_TYPE::on_hard);
    EXPECT_TRUE(waitFor(WatchedRace::isWatched, 2));
}

TEST_F(RedLight, APauseHoldsTheLampsAndLeavingItGivesTheSelectionBack)
{
    const MAP_ID ownMap = hub().SelectMap;
    hub().SelectCharacter = CHAR_ID::CHAR_BOXER;
    openScreen("red-light");
    ASSERT_TRUE(play() && climb(2));
    back();
    const float left = hub().timeModeStartTime;
    wait(12); // longer than any green light
    EXPECT_EQ(hub().timeModeStartTime, left);
    EXPECT_FALSE(WatchedRace::isWatched() || hub().redlightModeInfo.youngheeManager->isCritically());

    ASSERT_TRUE(open("home"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_EQ(hub().SelectMap, ownMap);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_BOXER);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).selectedSkinIndex, 0);
    EXPECT_FALSE(hub().redlightModeInfo.youngheeManager);
}

TEST_F(RedLight, FacesStandWhereTheirRunnersAre)
{
    roundsWon.set(20); // from here on there are five rivals
    openScreen("red-light");
    ASSERT_TRUE(play());
    const Object &own = *find("playerIcon"), &rivals = *find("rivals");
    const float start = own.position.x;
    ASSERT_EQ(rivals.children().size(), 5);
    std::set<float> places;
    for (const auto& face : rivals.children()) places.insert(face->position.x);
    EXPECT_EQ(places.size(), 5) << "one hides another";
    EXPECT_TRUE(*places.rbegin() == start && *places.begin() > start - 40);
    ASSERT_TRUE(climb(1));
    wait(0.1f);
    EXPECT_GT(own.position.x, start);
    EXPECT_LT(own.position.x, start + 5) << "one stair of 150";
}

TEST_F(RedLight, TheTrackTakesOnlyWhatEachStepNeeds)
{
    medals.set(1110 + 500);
    openScreen("red-light");
    for (int step = 0; step < 12; ++step) ASSERT_TRUE(open("reward") && takeReward()) << step;
    EXPECT_FALSE(canTap("reward"));
    EXPECT_EQ(medals.get(), 500);
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_CHULSOO)));
}

TEST_F(RedLight, RoundsGrowHarderAtTheirBorders)
{
    const struct
    {
        int round, stairs;
        float seconds;
        std::size_t rivals;
    } rounds[] = {{5, 100, 29, 2},  {10, 100, 24, 3}, {11, 150, 32, 4},      {21, 150, 29, 5},
                  {41, 200, 27, 5}, {60, 200, 20, 5}, {61, 200, 19.999f, 5}, {64, 200, 19.997f, 5}};
    for (const auto& row : rounds) {
        EXPECT_EQ(getRedlightRizudoCount(row.round), row.stairs);
        EXPECT_FLOAT_EQ(getRedlightSpeed(row.round), row.seconds);
        EXPECT_EQ(rivalsOf(row.round).size(), row.rivals);
    }
    EXPECT_NEAR(rivalStepSeconds(61, 4), 0.074f, 1e-6f);
    const LampDelays quickest = lampDelays(5, 6);
    EXPECT_NEAR(std::accumulate(quickest.begin(), quickest.end(), 0.0f), 0.65f, 1e-5f);
}

}
}
