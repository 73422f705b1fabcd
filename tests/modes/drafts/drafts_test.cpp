#include "engine/button.h"
#include "game/modes/drafts/ZombieModeManager.h"
#include "game/run/GameMgr.h"
#include "tests/support/game_test.h"

class Drafts : public GameTest
{};

TEST_F(Drafts, TheZombieLivesOnCitizensAndLeavesNoRecord)
{
    const MAP_ID ownMap = hub().SelectMap;
    openScreen("zombie-mode");
    ASSERT_TRUE(open("start"));
    wait(1);
    pressRight();
    wait(6);
    const float drained = hub().GameManager->gauge;
    EXPECT_NEAR(drained, 0.7f, 0.01f);
    ASSERT_TRUE(climb(25));
    EXPECT_EQ(textOf("speed"), "0.05");
    EXPECT_GT(hub().GameManager->gauge, drained);
    ASSERT_TRUE(climb(26));
    EXPECT_EQ(textOf("speed"), "0.06");

    ASSERT_TRUE(waitFor([] { return hub().UIScene == UI_SCENE::UI_START; }, 30));
    EXPECT_EQ(hub().SelectMap, ownMap);
    EXPECT_EQ(user().BestScore, bestScore);
}

TEST_F(Drafts, ACitizenTiresFromHisSeventiethStairAndStopsWhenInfected)
{
    openScreen("zombie-mode");
    auto& citizen = *hub().GameManager->object().getBelow<drafts::PlayerCitizenMove>();
    const float pace = citizen.interval;
    for (int stairs = 0; stairs < 69; ++stairs) citizen.step();
    EXPECT_EQ(citizen.interval, pace);
    citizen.step();
    EXPECT_GT(citizen.interval, pace);
    citizen.playDropAni();
    EXPECT_EQ(citizen.interval, 0);
}

TEST_F(Drafts, TheMarkerOfTheChallengesFollowsTheList)
{
    openScreen("challenges");
    EXPECT_EQ(find("scrollBar")->position.y, 290);
    find("challenges")->getBelow<ScrollView>()->scrollTo(240);
    wait(0.1f);
    EXPECT_EQ(find("scrollBar")->position.y, 30);
}
