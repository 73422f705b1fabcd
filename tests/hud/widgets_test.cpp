#include "game/core/records/characters.h"
#include "game/hud/BuffUIManager.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/TutorialGuideManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/AnimationCollectionManager.h"
#include "game/visuals/ScreenCaptureManager.h"
#include "tests/support/game_test.h"

#include "engine/app.h"
#include "engine/visuals.h"

namespace {
class RunWidgetsInUse : public GameTest
{
protected:
    GameMgr& run() { return *hub().GameManager; }
    void startWithCoinBuff(const std::string& counted)
    {
        ASSERT_TRUE(restart());
        user().setEventStringData(EVENT_STRING_ID::BUFF_COIN_TIME, counted);
        user().updateOnOff(ONOFF_ID::IS_ON_BUFF_COIN, true, true);
        ASSERT_TRUE(startRun());
    }
    TutorialGuideManager& startGuide(TutorialGuideManager::TUTORIAL_TYPE type)
    {
        hub().setSelectMode(MODE_ID::TUTORIAL);
        run().initGameManager();
        EXPECT_TRUE(startRun());
        TutorialGuideManager& guide = *world().find<TutorialGuideManager>();
        guide.initTutorialGuide(type);
        return guide;
    }
};

TEST_F(RunWidgetsInUse, ARunButtonGrowsUnderTheMouseAndLetsGoOfAKeyByItself)
{
    ASSERT_TRUE(startRun());
    const Object& button = *run().UpButton;
    const std::string& picture = button.get<Sprite>()->spriteName();
    const std::string plain = picture;
    world().input().keyDown(Key::Right);
    wait(0.18f);
    EXPECT_EQ(hub().StaircaseCount, 1);
    EXPECT_NE(picture, plain);
    EXPECT_NEAR(button.scale.x, 1.05f, 0.01f);
    wait(0.3f);
    EXPECT_EQ(picture, plain);
    EXPECT_FLOAT_EQ(button.scale.x, 1);

    world().input().hover(button.worldPosition());
    wait(0.25f);
    EXPECT_FLOAT_EQ(button.scale.x, 1.1f);
    world().input().hover(std::nullopt);
    wait(0.25f);
    EXPECT_FLOAT_EQ(button.scale.x, 1);
    EXPECT_EQ(textOf("coins"), std::to_string(user().coinCount));
}

TEST_F(RunWidgetsInUse, ABuffKeepsFractionsOfASecondAndEndsStored)
{
    for (const auto& [stored, left] : {std::pair{"100.6", "08:19"}, {"soon", "10:00"}, {"-5", "10:00"}}) {
        startWithCoinBuff(stored);
        EXPECT_TRUE(shows(left)) << stored;
    }
    startWithCoinBuff("100.25");
    run().gameUIManager->buffUIManager->storeTimes();
    EXPECT_NEAR(std::stof(user().getEventStringData(EVENT_STRING_ID::BUFF_COIN_TIME)), 100.3, 0.1);

    startWithCoinBuff("599.6");
    wait(0.1f);
    EXPECT_TRUE(canTap("buff_coin"));
    ASSERT_TRUE(restart());
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::IS_ON_BUFF_COIN));
}

TEST_F(RunWidgetsInUse, ASecondBuffLeavesTheFirstOnesTimeAndAResultStoresBoth)
{
    startWithCoinBuff("100");
    wait(20);
    ASSERT_TRUE(open("buff_gem") && open("video") && watchAdvert());
    EXPECT_GE(hub().buffTimeDic[BUFF_ID::coin], 120);

    ASSERT_TRUE(climb(300));
    EXPECT_GT(hub().gameScore.gem, 0);
    EXPECT_EQ(hub().gameScore.crystal, 0);
    pressWrong();
    ASSERT_TRUE(finishRun());
    const std::map<BUFF_ID, float> counted = hub().buffTimeDic;
    ASSERT_TRUE(restart() && startRun());
    for (const BUFF_ID buff : {BUFF_ID::coin, BUFF_ID::gem})
        EXPECT_NEAR(hub().buffTimeDic[buff], counted.at(buff), 1) << enumName(buff);
}

TEST_F(RunWidgetsInUse, ARewardsMultiplierShowsItsFactorAndTakesItBackInMidRun)
{
    hub().buffPet.setBuff(5, 4);
    hub().buffCoin.setBuff(300, 2);
    ASSERT_TRUE(startRun());
    EXPECT_EQ(textOf("petBuff"), "x4");
    EXPECT_FLOAT_EQ(user().multiplePet, 4);
    ASSERT_TRUE(climb(60));
    EXPECT_FALSE(isShown("petBuff"));
    EXPECT_FLOAT_EQ(user().multiplePet, 1);
    EXPECT_FLOAT_EQ(user().multipleCoin, 2);
}

TEST_F(RunWidgetsInUse, AGuideHoldsTheGaugeAndLocksTheWrongButton)
{
    startGuide(TutorialGuideManager::TUTORIAL_TYPE::GUIDE);
    for (int stair = 1; stair <= 12; ++stair) {
        pressWrong();
        pressRight();
        ASSERT_EQ(hub().StaircaseCount, stair);
    }
    wait(30);
    EXPECT_FALSE(hub().Failed);
}

TEST_F(RunWidgetsInUse, WhoLostARunToAnEmptyGaugeHasItExplainedBeforeTheNextOnce)
{
    const auto isExplained = [this] { return isShown("tutorialGuideGameoverPopupPrefab"); };
    const auto runOut = [this] {
        return climb(3) && waitFor([] { return hub().Failed; }) && finishRun() && startRun();
    };
    user().updateOnOff(ONOFF_ID::IS_LEARN_TUTORIAL_GUIDE, false, true);
    hub().setSelectMode(MODE_ID::TUTORIAL);
    ASSERT_TRUE(startRun() && climb(TutorialGuideManager::goal) && waitFor([] { return hub().Failed; }));
    ASSERT_TRUE(waitFor([this] { return canTap("home"); }) && reachLobby() && startRun());
    EXPECT_FALSE(isExplained()) << "the tutorial was completed";
    pressWrong();
    ASSERT_TRUE(finishRun() && startRun());
    EXPECT_FALSE(isExplained()) << "it was a wrong step";
    ASSERT_TRUE(runOut());
    EXPECT_FALSE(isExplained()) << "whoever has climbed 520 stairs knows";
    user().BestScore = 99;
    user().store(SAVE_DATA::BEST_SCORE);
    ASSERT_TRUE(runOut() && isExplained());
    wait(1);
    back();
    pressRight();
    EXPECT_TRUE(isExplained() && hub().StaircaseCount == 0 && !isShown("start"));
    wait(2);
    pressKey(Key::Space);
    wait(1);
    EXPECT_FALSE(isExplained());
    ASSERT_TRUE(climb(3) && restart() && startRun() && runOut());
    EXPECT_FALSE(isExplained());
}

TEST_F(RunWidgetsInUse, TheLessonOfTheGaugeTakesTheGuideAlongAndLeavesTheClothes)
{
    user().updateOnOff(ONOFF_ID::IS_LEARN_TUTORIAL_GUIDE, false, true);
    user().BestScore = 0;
    hub().setSelectMode(MODE_ID::TUTORIAL);
    ASSERT_TRUE(startRun() && climb(3) && waitFor([] { return hub().Failed; }) && finishRun() && startRun());
    EXPECT_TRUE(isShown("hint"));
    ASSERT_TRUE(open("start"));
    wait(1);
    EXPECT_FALSE(isShown("hint"));
    const std::string shabby = run().playerMove->charName();
    ASSERT_TRUE(climb(TutorialGuideManager::goal));
    EXPECT_NE(run().playerMove->charName(), shabby);
    EXPECT_TRUE(isShown("tutorialResultEffect"));
}

TEST_F(RunWidgetsInUse, ASnapshotShowsTheLowerLeftCornerAMomentLater)
{
    Plate& corner = world().screen().addChild("corner", {-350, -630}).add<Plate>();
    corner.size = {20, 20};
    corner.tint = rgb(0xff0000);
    std::optional<Image> taken;
    ScreenCaptureManager::TakeSnapshot(corner, 100, 60,
                                       {&corner, [&](Image image) { taken = std::move(image); }});
    wait(0.05f);
    EXPECT_FALSE(taken);
    wait(0.1f);
    ASSERT_TRUE(taken);
    EXPECT_EQ(taken->width(), 100);
    EXPECT_EQ(taken->at(5, 55), rgb(0xff0000));
    EXPECT_NE(taken->at(5, 5), rgb(0xff0000));
}

TEST_F(RunWidgetsInUse, EveryFigureBelongsToOneLibrary)
{
    using Libraries = AnimationCollectionManager;
    using enum ANIMATION_ID;
    for (const auto& [name, library] : {std::pair{"ballerina", CharacterAnimation},
                                        {"gladiator", CharacterAnimation3},
                                        {"tutorialsaleman3", CharacterTutorialAnimation},
                                        {"Gladiator", CharacterAnimation}})
        EXPECT_EQ(Libraries::getCharacterAnimation(name), library) << name;
    EXPECT_NE(Libraries::getCharacterAnimation(hub().CharacterPath.at(CHAR_ID::CHAR_QUEEN).aniName.name),
              CharacterAnimation);
    EXPECT_EQ(Libraries::getPetAnimation(PET_ID::PET_LALA), PetAnimation10);
    EXPECT_EQ(Libraries::getPetAnimation(PET_ID::PET_CUSTOM), PetAnimation1);
    EXPECT_EQ(Libraries::getCharacterEffectAnimation(CHAR_ID::CHAR_SALESMAN, 5),
              CharacterMoveEffectAnimation);
    EXPECT_EQ(Libraries::getCharacterEffectAnimation(CHAR_ID::CHAR_SALESMAN, 3), CharacterEffectAnimation);
}
}
