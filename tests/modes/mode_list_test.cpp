#include "engine/audio.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/kit/StatusData.h"
#include "game/modes/mode_list/SelectModeManager.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "tests/support/game_test.h"

class ModeList : public GameTest
{};

TEST_F(ModeList, ShowsRecordsAndRemembersWhatWasPlayed)
{
    user().TimeScore = 1205;
    ASSERT_TRUE(open("modes"));
    EXPECT_FALSE(isShown("recentCell"));
    EXPECT_FALSE(isShown("duzazideCell"));
    EXPECT_EQ(textOf("timeCell/record"), "12.05");
    EXPECT_EQ(find("timeCell/stars")->get<Sprite>()->spriteName(), "ui_status_star_max");
    EXPECT_EQ(find("spurtCell/stars")->get<Sprite>()->spriteName(), "ui_status_star_0");
    EXPECT_TRUE(find("spurtCell/reward")->get<Sprite>()->grey);

    ASSERT_TRUE(open("SPURT"));
    EXPECT_EQ(currentRules().mode, MODE_ID::SPURT);
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_GAMEING);
    ASSERT_TRUE(reachLobby() && startRun() && climb(3));
    pressWrong();
    ASSERT_TRUE(finishRun() && closePopups());
    ASSERT_TRUE(open("modes")); // of the infinite mode's result
    EXPECT_TRUE(isShown("spurtCell"));
    ASSERT_TRUE(open("recent"));
    EXPECT_EQ(currentRules().mode, MODE_ID::SPURT);
    EXPECT_TRUE(climb(3));
}

TEST_F(ModeList, AnIconOpensTheStatusOfItsMode)
{
    ASSERT_TRUE(open("modes") && open("waveCell/icon"));
    EXPECT_TRUE(isShown("UI/statusInfoUIPrefab"));
}

TEST_F(ModeList, IgnoresARecentModeThatItDoesntList)
{
    user().setIntegerCount(INTEGER_ID::NOW_MODE_ID, 99, false);
    ASSERT_TRUE(open("modes"));
    EXPECT_FALSE(isShown("recentCell"));
}

TEST_F(ModeList, ScreenStoresOnlyWhatIsChosen)
{
    user().TimeScore = 6503;
    ASSERT_TRUE(open("modes") && open("modeScreen") && open("left"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::SPURT);
    EXPECT_EQ(textOf("modeTop/best"), "1");
    back();
    EXPECT_EQ(currentRules().mode, MODE_ID::NORMAL);

    ASSERT_TRUE(startRun() && climb(3));
    pressWrong();
    ASSERT_TRUE(finishRun() && closePopups() && open("modes") && open("modeScreen"));
    EXPECT_FALSE(isShown("OverUI"));
    ASSERT_TRUE(open("list") && open("TIME_SECOND") && open("right"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_MODE_LIST));
    ASSERT_TRUE(open("right"));
    EXPECT_EQ(textOf("modeTop/best"), "1:05.03");
    ASSERT_TRUE(open("select"));
    EXPECT_EQ(user().selectedModeID, MODE_ID::TIME_ATTACK);
    ASSERT_TRUE(startRun());
    EXPECT_EQ(currentRules().mode, MODE_ID::TIME_ATTACK);
}

TEST_F(ModeList, WhateverWasOpenedAndClosedPlayStartsWhatTheFlagSays)
{
    user().iconDictionary.set(ICON_ID::UNLOCK_MODE_HARD, true);
    for (const auto& [screen, keepsMode] : {std::pair{"map-shop", true},
                                            {"room", true},
                                            {"island", true},
                                            {"hidden-catch", true},
                                            {"halloween2023", false},
                                            {"ghost-hunt", false},
                                            {"set-pirate", false},
                                            {"stage-list", false},
                                            {"team", false}}) {
        SCOPED_TRACE(screen);
        ASSERT_TRUE(open("modes") && open("modeScreen") && open("list") && open("HARD") && open("select"));
        ASSERT_TRUE(isShown("modeFlag/ui_mode_flag_class1_1") && isShown("effect_hardmode"));
        openScreen(screen);
        ASSERT_TRUE(reachLobby());
        EXPECT_EQ(isShown("modeFlag/ui_mode_flag_class1_1"), keepsMode);
        EXPECT_EQ(isShown("effect_hardmode"), keepsMode);
        EXPECT_EQ(world().audio().music(), keepsMode ? "hard_bgm_calm" : "main_bgm_calm");
        ASSERT_TRUE(startRun());
        EXPECT_EQ(currentRules().mode, keepsMode ? MODE_ID::HARD : MODE_ID::NORMAL);
        ASSERT_TRUE(open("pause") && open("home"));
        EXPECT_FALSE(isShown("modeFlag/ui_mode_flag_class1_1") || isShown("effect_hardmode"));
    }
}

TEST_F(ModeList, WhoLeavesTheModeScreenWithoutChoosingKeepsTheModeHeCameWith)
{
    ASSERT_TRUE(open("modes") && open("modeScreen") && open("right") && open("right") && open("select"));
    ASSERT_TRUE(open("modes") && open("nightCell/icon") && open("playMode") && open("modeScreen"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::TORCH);
    ASSERT_TRUE(open("close"));
    EXPECT_TRUE(isShown("modeFlag/ui_mode_flag_class1_1") && isShown("effect_wave"));
    EXPECT_FALSE(isShown("effect_night"));

    openScreen("halloween2023"); // an event leads back to the infinite mode
    ASSERT_TRUE(reachLobby() && open("modes") && open("modeScreen") && open("left"));
    back();
    EXPECT_FALSE(isShown("modeFlag/ui_mode_flag_class1_1"));
    EXPECT_EQ(user().selectedModeID, MODE_ID::WAVE);
    ASSERT_TRUE(startRun());
    EXPECT_EQ(currentRules().mode, MODE_ID::NORMAL);
}

TEST(StatusLevels, CountTheConditionsMet)
{
    for (const auto& [time, level] : {std::pair{0, 0}, {1800, 7}, {1801, 6}, {3500, 1}, {3501, 0}})
        EXPECT_EQ(StatusData::getStatusConditionLevel(STATUS_TYPE::MODE_TIME, time), level) << time;
    EXPECT_EQ(StatusData::getStatusConditionLevel(STATUS_TYPE::MODE_DRIBBLE, 119), 2);
    EXPECT_EQ(StatusData::getStatusConditionLevel(STATUS_TYPE::MODE_DRIBBLE, 120), 3);
}

TEST_F(ModeList, RecordsOfFormerModesFitTheTopPanel)
{
    user().planetBest = 71;
    user().ZombieScore = 93;
    openScreen("mode-screen");
    auto& screen = *world().find<mode_list::SelectModeManager>();
    screen._updatePlanetModeScore();
    EXPECT_EQ(textOf("modeTop/best"), "71");
    screen._updateZombieModeScore();
    EXPECT_EQ(textOf("modeTop/best"), "93");
}

TEST_F(ModeList, NormalAndHardResetTheStairsButOnlyNormalIsStored)
{
    user().gameMode = MODE_ID::WAVE;
    openScreen("game-mode-buttons");
    for (const auto& [name, stored] : {std::pair{"hard", MODE_ID::WAVE}, {"normal", MODE_ID::NORMAL}}) {
        hub().StaircaseCount = 7;
        hub().GameManager->GuageSpeed = 1;
        ASSERT_TRUE(open(name));
        EXPECT_EQ(user().gameMode, stored);
        EXPECT_EQ(hub().StaircaseCount, 0);
        EXPECT_FLOAT_EQ(hub().GameManager->GuageSpeed, 0.12f);
    }
}
