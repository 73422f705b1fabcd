#include "engine/world.h"
#include "game/kit/templates.h"
#include "game/modes/adventure/result/AdventureResultManager.h"
#include "game/modes/adventure/result/FairyPresent.h"
#include "game/modes/adventure/result/lines.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/modes/adventure/rules/stages.h"
#include "game/modes/adventure/rules/tables.h"
#include "game/modes/adventure/scenes/scenes.h"
#include "game/modes/adventure/tales/tales.h"
#include "tests/support/game_test.h"

#include <set>

namespace adventure {
namespace {

constexpr auto forest = ADVENTURE_TYPE::darkforest, school = ADVENTURE_TYPE::magic;

class Tales : public GameTest
{
protected:
    AdventureStageInfo& stage() { return hub().adventureStageInfo; }

    void begin(ADVENTURE_TYPE map, int stageIndex = 0)
    {
        hub().adventureInfo = getAdventureInfo(map, ADVENTURE_DIFFICULT::easy, stageIndex);
        hub().adventureInfo.fairyPresent = 3;
        hub().isClearStage = true;
        stage().resetStageItem();
        ruleBook().StartEvent();
    }

    bool reachRewards()
    {
        openTemplate(resultPath);
        return open("skip") && waitFor([&] { return canTap("confirm"); }) && open("choice2") &&
               open("confirm") && waitFor([&] { return canTap("next"); }, 30);
    }

    std::vector<std::string> linesAfter(ADVENTURE_TYPE map, EVENT_TYPE event, int number, bool isSuccess)
    {
        ruleBook().StartEvent();
        ruleBook().SucceseReward(map, event, number, isSuccess);
        std::vector<std::string> lines;
        for (const eventEffectInfo& effect : ruleBook().resultItem.effects)
            lines.push_back(effectLine(effect, stage()));
        return lines;
    }
};

TEST_F(Tales, EveryOutcomeHasItsOwnWordsAPictureAndLinesThatFit)
{
    begin(forest);
    std::set<std::string> english, korean;
    for (const auto tales : {forestTales(), schoolTales()})
        for (const Tale& tale : tales) {
            english.insert({tale.success.english, tale.failure.english});
            korean.insert({tale.success.korean, tale.failure.korean});
        }
    EXPECT_EQ(english.size(), 382u);
    EXPECT_EQ(korean.size(), 382u - 8); // the goblin says the same in both places

    std::set<std::string_view> painted;
    for (const eventInfo& choice : choiceRows())
        for (const bool isSuccess : {true, false}) {
            const ADVENTURE_TYPE map = findEvent(forest, choice.event) ? forest : school;
            const std::string name = outcomeSceneName(map, choice.event, choice.number, isSuccess);
            // Painting is slow: only those are painted that show something new.
            const Outcome& outcome = *findOutcome(choice.event, choice.number, isSuccess);
            const std::size_t known = painted.size();
            painted.insert({enumName(choice.event), enumName(outcome.fx), enumName(outcome.monster),
                            enumName(outcome.trap), enumName(outcome.skill), enumName(outcome.pet),
                            enumName(outcome.pve)});
            Picture picture;
            EXPECT_TRUE(painted.size() == known || scenePicture(name, picture)) << name;
            EXPECT_STRNE(SucceseText(map, choice.event, choice.number, isSuccess), "") << name;
            const auto lines = linesAfter(map, choice.event, choice.number, isSuccess);
            EXPECT_LE(lines.size(), 5u) << name;
            EXPECT_EQ(std::ranges::count(lines, ""), 0) << name;
        }
}

TEST_F(Tales, DrawsOnlyEventsWithThreeChoicesAndNeverTheLastOne)
{
    const std::size_t kinds[2][3] = {{12, 22, 22}, {12, 20, 21}};
    for (const ADVENTURE_TYPE map : {forest, school})
        for (int level = 0; level < 3; ++level) {
            const EVENT_TYPE last = map == forest ? EVENT_TYPE::bush : EVENT_TYPE::magicbattle;
            std::set<EVENT_TYPE> drawn;
            for (int draw = 0; draw < 1500; ++draw)
                drawn.insert(ruleBook().SelectEventType(map, ADVENTURE_DIFFICULT{level}, last));
            EXPECT_EQ(drawn.size(), kinds[static_cast<int>(map)][level]);
            EXPECT_FALSE(drawn.contains(last));
            for (const EVENT_TYPE event : drawn) {
                const auto choices = ruleBook().drawChoices(event, ADVENTURE_DIFFICULT{level});
                EXPECT_EQ(std::set(choices.begin(), choices.end()).size(), 3u) << enumName(event);
            }
        }
}

TEST_F(Tales, AWagerNamesOnlyWhatWasBet)
{
    using Lines = std::vector<std::string>;
    const std::string little = "Acquired 5 experience points.";
    begin(school);
    stage().adventureCoin = stage().adventureGem = 150;
    EXPECT_EQ(linesAfter(school, EVENT_TYPE::magicgoblin, 2, true), (Lines{little, "Coins doubled!"}));
    EXPECT_EQ(stage().adventureCoin, 300);
    EXPECT_EQ(linesAfter(forest, EVENT_TYPE::goblin, 3, false), (Lines{little, "Lost all gems."}));
    EXPECT_EQ(stage().adventureGem, 0);
    EXPECT_EQ(linesAfter(forest, EVENT_TYPE::goblin, 4, true), Lines{little});
    EXPECT_EQ(linesAfter(forest, EVENT_TYPE::magicbattle, 1, true), Lines{});
}

TEST_F(Tales, AnOutcomeShapesTheNextStageWithinLimits)
{
    begin(school, 1);
    stage().adventureHeart = -0.4f;
    ruleBook().SucceseReward(school, EVENT_TYPE::magicbattle, 5, false);
    EXPECT_FLOAT_EQ(stage().adventureHeart, -0.5f);
    EXPECT_EQ(stage().adventureTrapID, TRAP_TYPE::gargoyle);
    EXPECT_EQ(stage().stageTypeID, STAGE_TYPE::pve);

    ruleBook().SucceseReward(school, EVENT_TYPE::magicgift, 2, false);
    EXPECT_FLOAT_EQ(stageGaugeSpeed(), 0.21f + 0.15f);
    ruleBook().SucceseReward(school, EVENT_TYPE::magicbox, 1, false);
    EXPECT_FLOAT_EQ(stageGaugeSpeed(), 0.18f);
    EXPECT_EQ(stage().stageTypeID, STAGE_TYPE::stage);
}

TEST_F(Tales, AChoiceLeadsToTheNextStage)
{
    begin(forest);
    stage().adventureMonsterID = MONSTER_TYPE::snake;
    stage().monsterCondition = 7;
    stage().adventurePassiveRizudo = -500;
    const int snakes = user().getAdventureData(ADVENTURE_DATA_ID::DARKFOREST_SNAKE);
    ASSERT_TRUE(reachRewards());
    EXPECT_EQ(user().getAdventureData(ADVENTURE_DATA_ID::DARKFOREST_SNAKE), snakes + 7);
    EXPECT_NE(stage().banEvent, EVENT_TYPE::empty);
    EXPECT_EQ(textOf("exp"), std::to_string(stage().adventureEXP));
    EXPECT_TRUE(shows("experience points"));
    EXPECT_FALSE(isShown("fairy"));

    wait(0.3f);
    ASSERT_TRUE(open("next"));
    EXPECT_EQ(hub().adventureInfo.stageIndex, 1);
    EXPECT_EQ(hub().adventureInfo.stageCondiction, 20);
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_GAMEING);
}

TEST_F(Tales, TheFairyWaitsAndGivesOnce)
{
    for (const bool isDoubled : {false, true}) {
        begin(forest, 3);
        user().setAdventureData(ADVENTURE_DATA_ID::DARKFOREST_MAP_LEVEL, 10); // both presents are 50 then
        ASSERT_TRUE(reachRewards());
        const int before = stage().adventureEXP + stage().adventureDiamond;
        ASSERT_TRUE(open("fairy") && open("close"));
        if (isDoubled) {
            ASSERT_TRUE(open("fairy") && open("video") && watchAdvert());
        } else {
            // Before it is known whether there is a video.
            ASSERT_TRUE(tap("fairy"));
            uiRoot().getBelow<FairyPresent>()->onSelectFairyNormalButton();
        }
        wait(1);
        EXPECT_FALSE(isShown("video") || isShown("take") || isShown("fairy"));
        ASSERT_TRUE(open("ok"));
        EXPECT_EQ(stage().adventureEXP + stage().adventureDiamond, before + (isDoubled ? 100 : 50));
        uiRoot().getBelow<AdventureResultManager>()->object().destroy();
        wait(0.1f);
    }
}

TEST_F(Tales, OnlyAClearBringsTheBonusAndThePetsHome)
{
    for (const bool isClear : {false, true}) {
        begin(school, 5);
        stage().petList = {PET_TYPE::potion, PET_TYPE::dwarf, PET_TYPE::potion};
        const int potions = user().getAdventureData(ADVENTURE_DATA_ID::MAGIC_POTION);
        auto& page = instantiate<AdventureResultManager>("page");
        page._OverrewardText(isClear, {});
        page.initRewardText(EVENT_ON_TYPE::PET);
        EXPECT_TRUE(shows(isClear ? "potion = 2 dwarf = 1" : "lost all my pets..."));
        EXPECT_EQ(stage().adventureDiamond, isClear ? 20 : 0);
        EXPECT_EQ(user().getAdventureData(ADVENTURE_DATA_ID::MAGIC_POTION), potions + (isClear ? 2 : 0));
    }
}

}
}
