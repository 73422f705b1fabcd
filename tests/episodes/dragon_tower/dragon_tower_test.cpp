#include "engine/clip_player.h"
#include "game/core/records/characters.h"
#include "game/episodes/dragon_tower/rules.h"
#include "game/episodes/dragon_tower/tower_run.h"
#include "tests/support/game_test.h"

#include <set>

namespace dragon_tower {
namespace {

class DragonTowerEpisode : public GameTest
{
protected:
    bool visit() { return openEpisode("DRAGONTOWER"); }
    bool revisit() { return restart() && visit(); } // after a kill

    void standOn(int floor)
    {
        openAllEpisodes();
        floorReached.set(floor);
        for (const Milestone& milestone : milestones()) {
            if (milestone.floor > floor) break;
            if (milestone.mark) markTaken(*milestone.mark);
            grantReward(milestone.reward);
        }
    }

    void beat(const Milestone& milestone)
    {
        for (int hit = 0; hit < 10; ++hit) {
            ASSERT_FALSE(milestone.isTaken());
            ASSERT_TRUE(tap("strike") && tap("strike")); // the second comes while it shakes
            wait(hit == 8 ? 2 : 0.25f);
        }
    }
};

TEST_F(DragonTowerEpisode, FromTheFirstVisitToTheLastReward)
{
    ASSERT_TRUE(visit() && open("ok"));
    EXPECT_TRUE(shows("0/50") && isShown("party/knight") && !isShown("party/healer") && !canTap("quest"));
    questLevel.set(7);
    const int tickets = ProfileNumber(TICKET_ID::SKIN).get();

    for (const Milestone& milestone : milestones()) {
        SCOPED_TRACE(milestone.floor);
        floorReached.set(milestone.floor - 1);
        EXPECT_FALSE(dueMilestone());
        floorReached.set(1000);
        flushSave();
        ASSERT_TRUE(revisit());
        EXPECT_FALSE(isShown("dailyPlays/play"));
        if (milestone.scene == Milestone::Demon || milestone.scene == Milestone::Tower)
            ASSERT_NO_FATAL_FAILURE(beat(milestone));
        else
            ASSERT_TRUE(open(milestone.scene == Milestone::LevelUp ? "levelUp" : "get"));
        ASSERT_TRUE(waitFor([&] { return milestone.isTaken(); }));
        EXPECT_EQ(hub().isInEpisode, milestone.floor == 800 || milestone.floor == 900);
        ASSERT_TRUE(restart());
        EXPECT_TRUE(milestone.isTaken());
    }
    ASSERT_TRUE(visit());
    EXPECT_TRUE(isShown("comingsoon") && !isShown("topUI"));
    EXPECT_EQ(ProfileNumber(TICKET_ID::SKIN).get(), tickets + 1);
    EXPECT_EQ(ProfileNumber(EPISODE_DATA_ID::DRAGONTOWER_WEAPON).get(), 0b1111);
    EXPECT_TRUE(hub().getIsUnlockSkin(CHAR_ID::CHAR_SALESMAN, 5));
    EXPECT_EQ(questLevel.get(), 0) << "the demon starts the quest anew";
}

TEST_F(DragonTowerEpisode, TheQuestPaysOnceAndHoldsTheHubMeanwhile)
{
    standOn(0);
    monstersKicked.set(120);
    questLevel.set(9);
    ASSERT_TRUE(visit() && tap("quest"));
    tap("quest");
    tap("dailyPlays/play");
    back();
    EXPECT_TRUE(isShown("questPanel"));
    wait(3);
    ASSERT_TRUE(revisit());
    EXPECT_EQ(user().coinCount, coins + 500);
    EXPECT_TRUE(shows("70/52"));
}

TEST_F(DragonTowerEpisode, ARunCountsFloorsOnAndGivesTheCostumeBack)
{
    standOn(810);
    const PET_ID ownPet = hub().SelectPet;
    user().selectedSubPetID = PET_ID::PET_DEMON;
    ASSERT_TRUE(visit() && open("party/healer") && open("weapon2") && open("spirit"));
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::DRAGONTOWER);
    ASSERT_TRUE(open("dailyPlays/play"));
    const CharacterAniInfo& healer = hub().CharacterPath.at(CHAR_ID::CHAR_CHEERLEADER);
    EXPECT_EQ(healer.look(healer.selectedSkinIndex).name, "wizardcheerleader");
    EXPECT_EQ(std::pair(hub().SelectPet, user().selectedSubPetID),
              std::pair(PET_ID::PET_BUFFSPIRIT, PET_ID::PET_DEMON));

    ASSERT_TRUE(climb(124));
    EXPECT_EQ(textOf("score"), "814");
    pressRight();
    EXPECT_EQ(textOf("score"), "815");
    const int kicked = hub().dragontowerMonsterCount;
    EXPECT_GT(kicked, 0);
    EXPECT_EQ(floorReached.get(), 810);
    pressWrong();
    ASSERT_TRUE(finishRun() && open("home"));
    EXPECT_EQ(healer.selectedSkinIndex, 0);
    EXPECT_EQ(hub().SelectPet, ownPet);
    ASSERT_TRUE(restart());
    EXPECT_EQ(std::tuple(floorReached.get(), monstersKicked.get(), storedClass.get()),
              std::tuple(815, kicked, 1));
    EXPECT_EQ(ProfileNumber(EPISODE_DATA_ID::DRAGONTOWER_CHALLENGE_COUNT).get(), 1);
}

TEST_F(DragonTowerEpisode, ARunThatIsLeftKeepsNothingAndARetryGoesOnFromTheResult)
{
    standOn(10);
    hub().nGameCount = 0;
    ASSERT_TRUE(visit());
    hub().contentsSetnum = 0;
    ASSERT_TRUE(open("dailyPlays/play") && climb(55) && finishRun() && open("dailyPlays/play") && climb(50));
    EXPECT_EQ(textOf("score"), "12");
    ASSERT_TRUE(open("pause") && open("home"));
    wait(1);
    EXPECT_EQ(floorReached.get(), 11);
    EXPECT_EQ(episodeDef(EPISODE_ID::DRAGONTOWER).plays.counter.get(), 1);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).selectedSkinIndex, 0);
}

TEST_F(DragonTowerEpisode, OneReviveFromThirtyStairsKeepsTheCounts)
{
    standOn(10);
    hub().nGameCount = 0;
    ASSERT_TRUE(visit());
    hub().contentsSetnum = 0;
    const auto fallsToAnOffer = [&] {
        pressWrong();
        waitFor([&] { return isShown("giveUp") || hub().UIScene != UI_SCENE::UI_GAMEING; });
        return isShown("giveUp");
    };
    ASSERT_TRUE(open("dailyPlays/play") && climb(20));
    EXPECT_FALSE(fallsToAnOffer());

    ASSERT_TRUE(finishRun() && open("dailyPlays/play") && climb(60) && fallsToAnOffer());
    const int kicked = hub().dragontowerMonsterCount;
    ASSERT_TRUE(!isShown("revivePay") && open("reviveVideo") && watchAdvert());
    ASSERT_TRUE(waitFor([] { return !hub().Failed; }));
    EXPECT_EQ(std::pair(hub().floorCount, hub().dragontowerMonsterCount), std::pair(11, kicked));
    ASSERT_TRUE(climb(105));
    EXPECT_FALSE(fallsToAnOffer());
    ASSERT_TRUE(finishRun() && restart());
    EXPECT_EQ(std::pair(floorReached.get(), episodeDef(EPISODE_ID::DRAGONTOWER).plays.left()),
              std::pair(12, 8));
}

TEST_F(DragonTowerEpisode, ASharedPictureShowsTheFloorAndTheWholePartyInColour)
{
    standOn(1000);
    const auto isHealerGrey = [&] { return find("party/healer")->getBelow<ClipPlayer>()->sprite().grey; };
    ASSERT_TRUE(visit() && open("share"));
    EXPECT_TRUE(isShown("topUI") && !isShown("monsterUI") && !isHealerGrey());
    ASSERT_TRUE(open("close"));
    EXPECT_TRUE(!isShown("topUI") && isShown("monsterUI") && isHealerGrey());
}

TEST_F(DragonTowerEpisode, TheTowerEndsAtItsTopWhateverIsStored)
{
    standOn(999);
    storedClass.set(77);
    ASSERT_TRUE(visit());
    hub().contentsSetnum = 0;
    ASSERT_TRUE(open("dailyPlays/play") && climb(49));
    EXPECT_EQ(hub().floorCount, 999);
    ASSERT_TRUE(climb(105));
    EXPECT_EQ(hub().floorCount, 1000);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_SALESMAN);
}

TEST_F(DragonTowerEpisode, MonstersFollowTheFloor)
{
    const std::pair<int, std::set<MONSTER_TYPE>> floors[] = {{149, {slime}},
                                                             {150, {slime, bat}},
                                                             {499, {slime, bat, skeleton}},
                                                             {500, {bat, skeleton, plant}},
                                                             {900, {plant, wizard, knight}}};
    for (const auto& [floor, expected] : floors) {
        std::set<MONSTER_TYPE> met;
        for (int draw = 0; draw < 60; ++draw) met.insert(drawMonster(floor));
        EXPECT_EQ(met, expected) << floor;
    }
}

}
}
