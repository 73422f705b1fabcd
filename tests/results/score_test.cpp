#include "engine/assets.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/stair_event.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/ResultScene.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "tests/support/game_test.h"

namespace {
class Score : public GameTest
{
protected:
    void endRun(int stairs)
    {
        ASSERT_TRUE(startRun() && climb(stairs, 0.05f));
        pressWrong();
        ASSERT_TRUE(finishRun());
        closePopups();
        wait(1);
    }
};

TEST_F(Score, OnlyAllFiveLettersOpenTheBonusStage)
{
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>())
        user().bonusDictionary.set(letter, letter != BONUS_TYPE::S);
    endRun(3);
    EXPECT_FALSE(tap("bonus"));
    user().bonusDictionary.set(BONUS_TYPE::S, true);
    endRun(3);
    ASSERT_TRUE(open("bonus"));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_BONUS);
    EXPECT_TRUE(shows("10.00"));
}

TEST_F(Score, StairsWithAPetAndBonusStagesAddUpOverSeveralStarts)
{
    hub().changeSelectPet(PET_ID::PET_DOG);
    endRun(12);
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().getStatus(STATUS_ID::PET_TOTAL), 12);

    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>()) user().bonusDictionary.set(letter, true);
    endRun(3);
    ASSERT_TRUE(open("bonus") && waitFor([] { return hub().GamePlay; }) && climb(2));
    wait(10);
    ASSERT_TRUE(finishRun() && restart());
    EXPECT_EQ(user().getStatus(STATUS_ID::BONUS_PLAY), 1);
}

TEST_F(Score, AVideoMultipliesTheEventItemsOnce)
{
    ASSERT_TRUE(startRun() && climb(3, 0.05f));
    hub().EventItemCount = 1;
    pressWrong();
    ASSERT_TRUE(finishRun());
    closePopups();
    ASSERT_TRUE(open("eventItemVideo") && watchAdvert());
    EXPECT_FALSE(tap("eventItemVideo"));
    const int multiple = eventCurrency().get() + 1;
    EXPECT_TRUE(multiple >= 2 && multiple <= 5) << multiple;
    EXPECT_TRUE(shows("x" + std::to_string(multiple)));
    ASSERT_TRUE(restart());
    EXPECT_EQ(eventCurrency().get(), multiple - 1);
}

TEST_F(Score, ALadderShowsTheStageThatWasPlayedAndReportsOnlyAClearedOne)
{
    user().ThiefScore = user().SpurtScore = 4;
    const std::tuple<MODE_ID, bool, int> runs[] = {{MODE_ID::THIEF, true, 4},
                                                   {MODE_ID::THIEF, false, 4},
                                                   {MODE_ID::SPURT, true, 5},
                                                   {MODE_ID::SPURT, false, 5}};
    for (const auto& [mode, isCleared, stage] : runs) {
        hub().SelectMode = mode;
        hub().isCatchThief = hub().isClearStage = isCleared;
        const RunScore run = scoreOfRun();
        EXPECT_EQ(run.stage, stage);
        EXPECT_EQ(run.isCleared, isCleared);
        EXPECT_EQ(hasBoardScore(*run.record, run.isCleared), isCleared);
    }
}

TEST_F(Score, EveryModeHasAPictureOfBothOutcomes)
{
    for (const auto& [mode, info] : hub().ModePath) {
        if (mode == MODE_ID::DRAGON || mode == MODE_ID::TEAM) continue; // these need eggs and members
        for (const bool isWon : {true, false}) {
            previewScore(mode, {.score = 5, .stage = 2, .isCleared = isWon, .isNewRecord = isWon});
            wait(1);
            EXPECT_TRUE(isShown(isWon ? "scene/cheers" : "scene/pants")) << enumName(mode);
            const bool leadsOn = isWon && scorePanelOf(mode).leadsOn;
            EXPECT_EQ(textOf("play"), leadsOn ? "NEXT" : "AGAIN") << enumName(mode);
            for (const auto& art : world().assets().takeMakeshifts()) ADD_FAILURE() << art.name;
        }
    }
}

TEST_F(Score, EveryRecordIsMarkedAndAPreviewShowsTheBestThatFitsIt)
{
    for (const MODE_ID mode : {MODE_ID::NORMAL, MODE_ID::HARD, MODE_ID::RELAY, MODE_ID::TEAM})
        for (const bool isRecord : {true, false}) {
            user().*recordOf(mode).best = 0;
            previewScore(mode, {.score = 10, .isNewRecord = isRecord});
            wait(1);
            EXPECT_EQ(isShown("newScore"), isRecord) << enumName(mode);
            EXPECT_TRUE(shows(isRecord ? "BEST 10" : "BEST 12")) << enumName(mode);
        }
}

TEST_F(Score, EveryCharacterCanPantInEverySkin)
{
    for (const auto& [charID, character] : hub().CharacterPath) {
        for (int skin = 0; skin < std::max<int>(1, std::ssize(character.skinList)); ++skin)
            world().assets().sprite("character_" + figureName({charID, skin}) + "_tired_2");
        for (const auto& art : world().assets().takeMakeshifts()) ADD_FAILURE() << art.name;
    }
}

TEST_F(Score, TheShopsAreOneTouchAway)
{
    endRun(3);
    ASSERT_TRUE(open("resultBottom/Characters"));
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_SHOP);
}
}
