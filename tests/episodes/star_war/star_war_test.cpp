#include "engine/audio.h"
#include "game/episodes/star_war/EventStarWarMiniGameManager.h"
#include "game/episodes/star_war/star_run.h"
#include "game/kit/templates.h"
#include "tests/support/game_test.h"

namespace star_war {
namespace {
using enum UPGRADE_CHARACTER;

class StarWar : public GameTest
{
protected:
    void startAt(int level, int upgrades = 0)
    {
        openAllEpisodes();
        stageLevel.set(level);
        wasLevelTold.set(true);
        Squad squad = storedSquad();
        for (const auto id : {salesman, cheerleader, sheriff, boxer}) squad[id].upgradeLevel = upgrades;
        storeSquad(squad);
    }

    // Returns the number of lines.
    int readDialogue()
    {
        int lines = 0;
        for (; isShown("dialogueBox") && lines < 50; ++lines) {
            uiRoot().getBelow<DialogueBox>()->words->finish();
            tap("dialogue");
            wait(0.05f);
        }
        return lines;
    }

    bool enter(int stage)
    {
        return open("stages") && open("stage" + std::to_string(stage)) && open("battle");
    }

    // Presses in the middle of every marker, or always beside them, until the battle is decided.
    bool fight(bool aims = true)
    {
        auto* battle = uiRoot().getBelow<EventStarWarMiniGameManager>();
        const auto isDecided = [&] {
            if (const TimingTurn* turn = battle->aiming()) {
                if (!aims && turn->cursor() > 0) tap("controls/salesman");
                for (const TimingTurn::Marker& marker : turn->markers())
                    if (aims && !marker.isComplete && std::abs(marker.xPos - turn->cursor()) < 3)
                        tap("controls/" + std::string(hero(marker.characterID).name));
            }
            return battle->object().child("outcome") != nullptr;
        };
        return battle && waitFor(isDecided, 600);
    }

    bool leaveBattle()
    {
        for (int presses = 0; presses < 30 && isShown("field"); ++presses) back();
        return !isShown("field");
    }

    void upgradeAll()
    {
        ASSERT_TRUE(open("upgrade"));
        for (const auto id : {salesman, cheerleader, sheriff, boxer}) {
            if (!storedSquad()[id].isActive || !upgradePrice(id)) continue;
            ASSERT_TRUE(open("page/" + std::string(hero(id).name)));
            while (upgradePrice(id)) {
                ASSERT_TRUE(open("buy"));
                wait(0.8f);
            }
            for (int presses = 0; presses < 10 && !isShown("dialogueBox"); ++presses) back();
            EXPECT_EQ(readDialogue(), std::ssize(upgradeDialogue(id)));
        }
        back();
    }
};

TEST_F(StarWar, IsPlayedFromItsOpeningToItsLastReward)
{
    starStock.set(21'350); // every stage once
    starStones.set(30'000);
    ASSERT_TRUE(open("starWar") && open("cutScene/ok", 20));
    EXPECT_EQ(readDialogue(), 11);

    constexpr int before[] = {8, 6, 3, 4, 3, 5, 5, 7, 7, 6, 9, 21};
    constexpr int afterwards[] = {4, 6, 7, 13, 15, 5, 9, 4, 15, 5, 9, 22};
    for (int stage = 0; stage <= hiddenStage; ++stage) {
        SCOPED_TRACE(stage);
        if (stage <= 7) upgradeAll();
        ASSERT_TRUE(enter(stage));
        EXPECT_EQ(readDialogue(), stage < MAX_STAGE ? before[stage] : stage == hiddenStage ? 17 : 0);
        ASSERT_TRUE(fight() && leaveBattle());
        ASSERT_EQ(stageLevel.get(), stage + 1);
        EXPECT_EQ(readDialogue(), stage < MAX_STAGE ? afterwards[stage] : 0);
        ASSERT_TRUE(stage != 11 || open("cutScene/ok", 20));
        EXPECT_EQ(isShown("movies"), stage >= 11);
        EXPECT_EQ(world().audio().music(), "collapsedcity_bgm_calm");
    }
    ASSERT_TRUE(open("movies") && open("ending") && open("cutScene/ok", 20) && canTap("opening"));

    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().getIsCompleteStarWar());
    EXPECT_EQ(starStock.get(), 0);
    for (const Reward& reward :
         {Reward::pet(PET_ID::PET_LALA), Reward::skin(CHAR_ID::CHAR_BOXER, 12),
          Reward::character(CHAR_ID::CHAR_NEMESIS), Reward::map(MAP_ID::MAP_COLLAPSEDCITY), squadReward,
          Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::commander)})
        EXPECT_TRUE(isOwned(reward)) << rewardText(reward);
}

TEST_F(StarWar, TheCampShowsWhoHasComeAndTheMapWhatWaitsAtTheNextStage)
{
    for (const auto& [level, figures, look] :
         {std::tuple{0, 2, "enemy"}, {6, 4, "boss"}, {11, 6, "special"}, {12, 6, "enemy"}, {22, 6, "boss"}}) {
        startAt(level);
        ASSERT_TRUE(reachLobby() && open("starWar"));
        EXPECT_EQ(std::ranges::count(find("camp")->children(), "member", &Object::name), figures) << level;
        ASSERT_TRUE(open("stages"));
        EXPECT_EQ(find("stage" + std::to_string(level))->get<Sprite>()->spriteName(),
                  std::string("ui_episode_starwar_stage_button_") + look);
    }
}

TEST_F(StarWar, ARunBanksItsStarsAndTheCampTalksOnceThereAreEnough)
{
    startAt(0);
    wasLevelTold.set(false);
    starStock.set(149);
    ASSERT_TRUE(open("starWar"));
    EXPECT_FALSE(isShown("dialogueBox"));
    ASSERT_TRUE(open("stages") && open("stage0"));
    EXPECT_FALSE(canTap("battle"));
    back();
    back();

    ASSERT_TRUE(open("dailyPlays/play") && waitFor([] { return hub().GamePlay; }) && climb(80));
    const int found = hub().limitedItemCount;
    ASSERT_GT(found, 0);
    ASSERT_TRUE(finishRun() && open("double") && watchAdvert());
    wait(1);
    EXPECT_EQ(starStock.get(), 149 + 2 * found);
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(readDialogue(), 4);
    EXPECT_EQ(episodeDef(EPISODE_ID::STARWAR).plays.counter.get(), 1);
}

TEST_F(StarWar, ADefeatMakesTheNextAttemptCheapAndAWinOutlastsACrash)
{
    startAt(8);
    starStock.set(1000);
    ASSERT_TRUE(open("starWar") && open("stages") && open("stage8") && tap("battle"));
    tap("battle");
    wait(0.1f);
    EXPECT_EQ(starStock.get(), 200);
    readDialogue();
    back();
    ASSERT_TRUE(fight(false)) << "the back key doesn't leave a battle";
    EXPECT_TRUE(shows("too powerful"));
    ASSERT_TRUE(open("ok"));
    EXPECT_EQ(stageLevel.get(), 8);
    EXPECT_EQ(entryPrice(7).amount, 800);

    startAt(8, topUpgrade);
    ASSERT_TRUE(enter(8));
    EXPECT_FALSE(isShown("dialogueBox"));
    ASSERT_TRUE(fight() && restart());
    EXPECT_EQ(starStock.get(), 0);
    EXPECT_EQ(starStones.get(), 90);
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_LUNA)));
    EXPECT_EQ(entryPrice(9).amount, 900);
}

TEST_F(StarWar, AReplayPaysItsOwnStonesWhichAVideoDoubles)
{
    startAt(9, 10);
    starStock.set(700);
    ASSERT_TRUE(open("starWar") && enter(5) && fight() && open("double") && watchAdvert());
    wait(1);
    EXPECT_TRUE(shows("x60"));
    EXPECT_EQ(starStones.get(), 60);
    EXPECT_EQ(stageLevel.get(), 9);
}

TEST_F(StarWar, TheHiddenStageWaitsForThreeHeroesAtTheirTop)
{
    startAt(hiddenStage, topUpgrade);
    Squad squad = storedSquad();
    squad[boxer].upgradeLevel = 0;
    squad[sheriff].upgradeLevel = topUpgrade - 1;
    storeSquad(squad);
    starStones.set(785);
    ASSERT_TRUE(open("starWar") && open("stages"));
    EXPECT_TRUE(canTap("stage23") && !isShown("top/hidden") && !isShown("stage24"));
    back();
    ASSERT_TRUE(open("upgrade") && open("page/sheriff") && open("buy"));
    wait(1);
    EXPECT_EQ(readDialogue(), 12);
    back();
    ASSERT_TRUE(open("stages") && open("stage24"));
    EXPECT_TRUE(shows("?????"));
    EXPECT_EQ(entryPrice(hiddenStage).amount, 2000);
    EXPECT_FALSE(isOwned(squadReward));
}

TEST_F(StarWar, AnUpgradeIsPaidOnceAndADamagedRecordIsReplaced)
{
    startAt(3, 21);
    starStones.set(100);
    ASSERT_TRUE(open("starWar") && open("upgrade"));
    EXPECT_TRUE(canTap("page/cheerleader"));
    EXPECT_FALSE(canTap("page/sheriff"));
    ASSERT_TRUE(tap("buy"));
    tap("buy");
    back();
    wait(1);
    ASSERT_TRUE(restart());
    EXPECT_EQ(starStones.get(), 70);
    EXPECT_EQ(storedSquad().level(salesman), 1);

    user().setEventStringData(EVENT_STRING_ID::EPISODE_STARWAR_UPGRADE, "AAEAAAD/////");
    EXPECT_EQ(storedSquad().level(salesman), 0);
}

TEST(StarWarRules, BiggerMonstersComeWithTheLevel)
{
    constexpr int rows[][3] = {{99, 9, -1}, {100, 9, 0}, {170, 0, 1}, {220, 2, 0}, {220, 3, 2},
                               {250, 5, 0}, {250, 6, 3}, {279, 8, 0}, {279, 9, 4}, {280, 9, -1}};
    for (const auto& [draw, level, kind] : rows) EXPECT_EQ(monsterFor(draw, level), kind) << draw;
}

TEST(StarWarRules, MissesUseChancesAndKeepTheBoxerOut)
{
    Squad squad;
    squad[boxer].isActive = true;
    squad[sheriff].upgradeLevel = 7;
    for (const int misses : {1, 2}) {
        Random random(3);
        TimingTurn turn(hiddenStage, squad, random);
        for (int i = 0; i < misses; ++i) EXPECT_EQ(turn.touch(cheerleader).judgement, TIMING_JUDGEMENT::miss);
        for (const TimingTurn::Marker& marker : turn.markers()) {
            while (turn.cursor() < marker.xPos) turn.sweep(0.001f);
            if (turn.isOver()) break;
            EXPECT_EQ(turn.touch(salesman).judgement, TIMING_JUDGEMENT::perfect);
        }
        EXPECT_TRUE(turn.isOver());
        EXPECT_EQ(turn.attacks().size(), misses == 1 ? 5u : 3u);
    }
    EXPECT_EQ(damageOf(65, false, true), 72);
    EXPECT_EQ(damageOf(75, false, true), 82);
    EXPECT_EQ(damageOf(100, true, true), 220);
}

TEST(StarWarRules, TheFastestCursorStillSweepsTheWholeBar)
{
    Random random;
    TimingTurn turn(hiddenStage, {}, random);
    int between = 0;
    for (int frame = 0; frame < 600; ++frame) {
        turn.sweep(1 / 60.0f);
        between += frame >= 540 && turn.cursor() > 0 && turn.cursor() < 100;
    }
    EXPECT_GT(between, 40);
}

}
}
