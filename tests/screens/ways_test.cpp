#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/kit/menus.h"
#include "game/kit/rewards.h"
#include "game/kit/templates.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/episodes/episodes.h"
#include "game/screens/launchers.h"
#include "game/screens/today/contents.h"
#include "tests/support/game_test.h"

namespace {
class Ways : public GameTest
{
protected:
    Ways() : GameTest({.language = "ko"}) {}

    bool showResult()
    {
        hub().nGameCount = 0;
        return startRun() && climb(3) && finishRun() && closePopups();
    }

    // The button opens something, and the back key leads to where one can play again.
    void visit(const MenuRow& row, std::string_view through = {})
    {
        SCOPED_TRACE(row.name);
        if (isLocked(row) || row.entry == Entry::share) return;
        ASSERT_TRUE(through.empty() || open(through));
        ASSERT_TRUE(open(row.name));
        EXPECT_FALSE(hub().popupUIList.empty());
        ASSERT_TRUE(closePopups());
        wait(0.3f);
        EXPECT_TRUE(canTap("play"));
    }
};

TEST_F(Ways, EveryButtonOfTheLobbyLeadsThereAndBack)
{
    for (const Menu menu : {Menu::Lobby, Menu::BesidePlay, Menu::LeftRail, Menu::RightRail, Menu::Corner})
        for (const MenuRow* row : shownRows(menu)) {
            visit(*row);
            if (!row->leadsTo) continue;
            for (const MenuRow* inner : shownRows(*row->leadsTo)) {
                visit(*inner, row->name);
                EXPECT_NE(badgeOf(*inner), Badge::New) << inner->name;
            }
        }
}

TEST_F(Ways, EveryButtonOfTheResultLeadsThereAndBack)
{
    for (const Menu menu : {Menu::Result, Menu::SubMenu})
        for (const MenuRow* row : shownRows(menu)) {
            ASSERT_TRUE(hub().UIScene == UI_SCENE::UI_OVER || showResult());
            visit(*row, menu == Menu::SubMenu ? "subMenu" : "");
        }
}

TEST_F(Ways, EveryRowLeadsToATemplate)
{
    for (int entry = 1; entry <= static_cast<int>(Entry::teamFight); ++entry)
        EXPECT_TRUE(hasEntry(Entry{entry})) << designedRow(Entry{entry}).name;
    for (const MenuRow* row : orderedRows(&Feature::menus))
        EXPECT_TRUE(row->path.empty() ? row->open || row->build : hasTemplate(row->path)) << row->path;
    for (const StartUpPopupRow* row : orderedRows(&Feature::startUpPopups))
        EXPECT_TRUE(hasTemplate(row->path)) << row->path;
    for (const EPISODE_ID id : enumValues<EPISODE_ID>())
        EXPECT_TRUE(hasTemplate(episodeDef(id).resultPath)) << episodeDef(id).resultPath;
}

TEST_F(Ways, EveryEpisodeTakesThePlaceOfTheLobbyAndFiveReportIt)
{
    AnalyticsEventManager& analytics = *AnalyticsEventManager::getInstance();
    std::string touches;
    const auto client = std::exchange(analytics.client, [&](const AnalyticsEvent& event) {
        if (event.name == "touch") touches += event.parameters.at(0).first + ' ';
    });
    for (const EPISODE_ID id : enumValues<EPISODE_ID>()) {
        SCOPED_TRACE(episodePath(id));
        showEpisode(id);
        wait(0.5f);
        EXPECT_TRUE(hub().isInEpisode && !isShown("MainUI"));
        EXPECT_TRUE(closePopups());
        wait(0.3f);
        EXPECT_TRUE(!hub().isInEpisode && isShown("MainUI") && canTap("play"));
    }
    analytics.client = client;
    EXPECT_EQ(touches,
              "episode_island episode_dragontower episode_dancingking episode_zombie episode_fight ");
}

TEST_F(Ways, EveryPickOfTheDayLeadsThereAndBackToTheLobby)
{
    for (const bool isFromResult : {false, true})
        for (int pick = 1; today::contentsOf(pick); ++pick) {
            SCOPED_TRACE(std::to_string(pick) + (isFromResult ? " from the result" : " from the lobby"));
            hub().contentsSetnum = pick;
            hub().gameOvertodayContentsSequence = 1;
            refreshMenus();
            wait(0.1f); // the buttons are made anew
            // A sale of characters may take the button's place once.
            for (int run = 0; isFromResult && run < 2 && !(run && isShown("today")); ++run)
                ASSERT_TRUE(showResult());
            ASSERT_TRUE(open("today") && open("playToday"));
            const Object* opened = uiRoot().child(today::pathOf(TODAYCONTENTS_LIST{pick}));
            EXPECT_TRUE(opened && opened->isShown());
            EXPECT_FALSE(isShown("OverUI"));
            ASSERT_TRUE(closePopups());
            wait(0.3f);
            EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
            ASSERT_TRUE(isShown("MainUI") && canTap("play"));
        }
}

TEST_F(Ways, TodaysBoxTakesItsPopupWithIt)
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::CUSTOM);
    ASSERT_TRUE(showResult() && showResult() && open("today") && open("playToday"));
    EXPECT_TRUE(isShown("Custom/CustomBoxPrefab"));
    back();
    EXPECT_TRUE(hub().popupUIList.empty());
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
}

TEST_F(Ways, APrizeThatIsChosenOnTheResultReplacesTheRandomOne)
{
    hub().changeSelectCharacter(CHAR_ID::CHAR_RANDOM);
    hub().changeSelectPet(PET_ID::PET_RANDOM);
    ASSERT_TRUE(showResult());
    for (const Reward& prize : {Reward::character(CHAR_ID::CHAR_NURSE), Reward::pet(PET_ID::PET_CAT)}) {
        showRewardPanel(prize);
        ASSERT_TRUE(open("select") && closePopups());
    }
    back();
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_NURSE);
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_CAT);
}

TEST_F(Ways, WhatIsChosenDuringALoanOutlastsIt)
{
    BorrowedSelection& loan = *BorrowedSelection::Instance();
    loan.borrowPlace(MODE_ID::NORMAL, MAP_ID::MAP_WINTER);
    loan.borrowCharacter(CHAR_ID::CHAR_BOXER);
    loan.borrowPets(PET_ID::PET_DOG);
    hub().changeSelectSkin(CHAR_ID::CHAR_BOXER, 2);
    hub().changeSelectPet(PET_ID::PET_CAT);
    hub().changeSelectMap(MAP_ID::MAP_CHINA);
    hub().GameManager->onHomeButtonTouch(false);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_BOXER);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_ID::CHAR_BOXER).selectedSkinIndex, 2);
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_CAT);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_CHINA);
}

TEST_F(Ways, TheGiftLeadsToTheAttendanceWhileThatIsDue)
{
    for (const bool isDue : {false, true}) {
        user().attendDate = hub().getNowDay() - isDue;
        openTemplate("UI/GiftPopupPrefab");
        ASSERT_TRUE(open("ok"));
        EXPECT_EQ(hub().popupUIList.size(), isDue ? 1u : 0u);
    }
}
}
