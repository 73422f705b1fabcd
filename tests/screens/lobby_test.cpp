#include "engine/button.h"
#include "engine/visuals.h"
#include "game/kit/menus/MenuButton.h"
#include "game/kit/templates.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/lobby/MenuPopup.h"
#include "tests/support/game_test.h"

namespace {
class Lobby : public GameTest
{
protected:
    using GameTest::GameTest;
    ~Lobby() override { AnalyticsEventManager::getInstance()->client = {}; }

    void forget(std::initializer_list<ONOFF_ID> flags)
    {
        for (const ONOFF_ID flag : flags) user().updateOnOff(flag, false, true);
    }
    void expectTodayOnItsRail()
    {
        constexpr float rail = 116, smallestType = 18;
        for (int content = 1; content <= number(TODAYCONTENTS_LIST::DARKFOREST); ++content) {
            hub().contentsSetnum = content;
            refreshMenus();
            wait(0.1f);
            for (const auto& part : find("today")->children())
                if (const Label* label = part->get<Label>()) {
                    EXPECT_LT(label->area().x, rail) << label->text();
                    EXPECT_GE(fitText(label->text(), label->style, label->size).size, smallestType);
                }
        }
    }
    void showLobby()
    {
        changeScreen(UI_SCENE::UI_START);
        wait(0.3f);
    }
};

class KoreanLobby : public Lobby
{
protected:
    KoreanLobby() : Lobby({.language = "ko"}) {}
};

constexpr ONOFF_ID gifts = ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_GIFTEVENT,
                   special = ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL,
                   sets = ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SETCOLLECTION;

TEST_F(Lobby, EarnedButtonsOpenOneAfterTheOther)
{
    forget({gifts, special, sets});
    user().TotalScore = 9'999;
    showLobby();
    EXPECT_TRUE(hub().popupUIList.empty());

    user().TotalScore = 20'000;
    hub().setSelectMode(MODE_ID::COMICBOOK_MISSION);
    hub().spriteMgr->MainUI->checkUnlockButtonCondition();
    EXPECT_FALSE(user().getOnOff(gifts));

    hub().setSelectMode(MODE_ID::NORMAL);
    showLobby();
    EXPECT_TRUE(user().getOnOff(gifts));
    EXPECT_FALSE(user().getOnOff(special));
    back();
    EXPECT_EQ(textOf("UI/buttonUnlockEffectPrefab").find("Events"), 0u) << "the back key waits";
    ASSERT_TRUE(waitFor([] { return user().getOnOff(special); }, 3));
    EXPECT_FALSE(user().getOnOff(sets));
    ASSERT_TRUE(waitFor([] { return user().getOnOff(sets); }, 3));
    ASSERT_TRUE(waitFor([] { return hub().popupUIList.empty() && !hub().isLoading; }, 3));

    ASSERT_TRUE(restart());
    EXPECT_TRUE(user().getOnOff(gifts) && user().getOnOff(special) && user().getOnOff(sets));
}

TEST_F(Lobby, ALockedButtonSaysWhatItNeeds)
{
    forget({ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MODE, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MISSION,
            ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_PVP});
    user().iconDictionary.set(ICON_ID::UNLOCK_MODE, false);
    hub().spriteMgr->MainUI->placeMenus(true);
    for (const auto& [button, words] :
         {std::pair{"modes", "5,000 stairs"}, {"missions", "best of 100"}, {"online", "best of 200"}}) {
        ASSERT_TRUE(open(button));
        EXPECT_TRUE(shows(words)) << button;
    }
    wait(2);
    EXPECT_FALSE(shows("to unlock"));
}

TEST_F(Lobby, ANewPlayerSeesOnlyWhatIsOpenAndNoGaps)
{
    forget({special, sets});
    hub().contentsSetnum = 0;
    MenuStrip& rail = uiRoot().addChild("rail").add<MenuStrip>();
    rail.initMenuStrip(menuRows(Menu::RightRail), {.step = {0, 100}, .isCentred = false});
    const auto heightOf = [&](const char* name) {
        const Object* button = find(std::string("rail/") + name);
        return button ? button->parent()->position.y : -1;
    };
    wait(0.1f);
    EXPECT_EQ(heightOf("sets"), -1);
    EXPECT_EQ(heightOf("starWar"), -1);
    EXPECT_EQ(heightOf("adventure"), 0);
    EXPECT_EQ(heightOf("storeEvent"), 200);

    user().updateOnOff(sets, true, false);
    refreshMenus();
    wait(0.1f);
    EXPECT_EQ(heightOf("sets"), 200);
    EXPECT_EQ(heightOf("storeEvent"), 300);
    EXPECT_TRUE(isShown("rail/sets/badge_new"));
}

TEST_F(Lobby, ButtonsReportTheirTouch)
{
    std::vector<std::string> touches;
    AnalyticsEventManager::getInstance()->client = [&](const AnalyticsEvent& event) {
        if (event.name == "touch") touches.push_back(event.parameters.at(0).first);
    };
    for (const char* button : {"Characters", "Maps", "settings"}) {
        ASSERT_TRUE(open(button));
        back();
    }
    EXPECT_EQ(touches, (std::vector<std::string>{"characters_shop", "map_shop", "setting"}));
    EXPECT_TRUE(user().iconDictionary.get(ICON_ID::ICON_MAP_SHOP));
}

TEST_F(Lobby, TodaysNameFitsItsRail) { expectTodayOnItsRail(); }
TEST_F(KoreanLobby, TodaysNameFitsItsRail) { expectTodayOnItsRail(); }

TEST_F(Lobby, LockedCardsShowTheirGaugeAndKeepTheMenuOpen)
{
    user().BestScore = 299;
    instantiate<MenuPopup>("menu").initMenuPopup(Entry::subMenu, menuRows(Menu::SubMenu));
    ASSERT_TRUE(open("characterMissions"));
    EXPECT_TRUE(shows("299/300"));
    ASSERT_TRUE(open("gacha"));
    EXPECT_TRUE(shows("Characters needed: 70"));
    back();

    user().BestScore = 300;
    refreshMenus();
    ASSERT_TRUE(open("characterMissions"));
    EXPECT_FALSE(isShown("gacha"));
}

TEST_F(KoreanLobby, TheNoticeWearsItsBadgeUntilItWasRead)
{
    hub().isFirstGame = false;
    ASSERT_TRUE(open("subMenu"));
    EXPECT_EQ(badgeOf(designedRow(Entry::subMenu)), Badge::Notice);
    EXPECT_EQ(badgeOf(designedRow(Entry::notice)), Badge::Notice);
    ASSERT_TRUE(open("notice") && open("help") && open("solution"));
    EXPECT_EQ(hub().popupUIList.size(), 2u) << "the menu has gone";
    back();
    ASSERT_TRUE(open("info") && open("event"));
    ASSERT_TRUE(restart());
    hub().isFirstGame = false;
    EXPECT_EQ(badgeOf(designedRow(Entry::notice)), Badge::None);

    for (int day = 0; day < 7 && !hub().isActiveDungeon(); ++day) ASSERT_TRUE(nextDay());
    hub().isFirstGame = false;
    ASSERT_TRUE(hub().isActiveDungeon());
    EXPECT_EQ(badgeOf(designedRow(Entry::subMenu)), Badge::None);

    user().updateOnOff(ONOFF_ID::IS_NEW_WORLD, true, false);
    EXPECT_EQ(badgeOf(designedRow(Entry::dungeon)), Badge::New);
    EXPECT_EQ(badgeOf(designedRow(Entry::specialMenu)), Badge::None) << "the dungeon in it wears none";
    ASSERT_TRUE(open("dungeon"));
    EXPECT_EQ(badgeOf(designedRow(Entry::dungeon)), Badge::None);
}

TEST_F(KoreanLobby, HelpLeadsToItsSolutionAndBackAPageAtATime)
{
    ASSERT_TRUE(open("subMenu") && open("notice"));
    EXPECT_FALSE(isShown("solution"));
    ASSERT_TRUE(open("help") && open("help"));
    EXPECT_FALSE(isShown("cafe"));
    ASSERT_TRUE(open("solution"));
    EXPECT_TRUE(isShown("frame_lg_gamepad_3"));
    EXPECT_FALSE(canTap("info") || canTap("solution")) << "the page covers the popup that it belongs to";
    back();
    EXPECT_FALSE(isShown("frame_lg_gamepad_3"));
    ASSERT_TRUE(open("solution") && open("close"));
    EXPECT_TRUE(canTap("solution"));
    back();
    EXPECT_TRUE(hub().popupUIList.empty());
}

TEST_F(KoreanLobby, UpdateNewsComeOnceAndTheNoticeEveryOtherDay)
{
    user().setIntegerCount(INTEGER_ID::UPDATE_VERSION, 44, true);
    clock->advanceDays(2);
    restartToPopups();
    EXPECT_TRUE(isShown("ui_update_image1"));
    ASSERT_TRUE(open("previous"));
    EXPECT_TRUE(isShown("ui_update_image2"));
    ASSERT_TRUE(open("next"));
    EXPECT_TRUE(isShown("ui_update_image1"));
    back();
    EXPECT_TRUE(isShown("notice_town"));
    back();

    for (const bool isDue : {false, true}) {
        clock->advanceDays(1);
        restartToPopups();
        EXPECT_FALSE(isShown("ui_update_image1"));
        EXPECT_EQ(isShown("notice_town"), isDue);
    }
}

TEST_F(Lobby, TheTitleHasItsSummerOnlyWhenAsked)
{
    const auto summer = [] { return hub().spriteMgr->MainUI->object().child("ui_main_summer1"); };
    EXPECT_FALSE(summer());
    hub().spriteMgr->MainUI->_runTitleAnimation();
    wait(0.6f);
    ASSERT_TRUE(summer());
    EXPECT_EQ(summer()->get<Sprite>()->spriteName(), "ui_main_summer3");
}

TEST_F(Lobby, TheSpecialBoxWaitsThereInTurnWithTheSetSaleUntilItIsBought)
{
    const auto play = [this](bool isSaleDue) {
        ASSERT_TRUE(startRun() && climb(3) && finishRun() && closePopups());
        wait(1);
        EXPECT_EQ(isShown("characterSetSale"), isSaleDue);
    };
    const auto isBoxInLobby = [this] {
        const bool isThere = reachLobby();
        wait(0.5f);
        return isThere && isShown("specialBox");
    };
    play(true);
    EXPECT_FALSE(isBoxInLobby());
    play(false);
    play(false); // at once, so that the box of the run before is still to be seen
    EXPECT_TRUE(isBoxInLobby());
    play(true);
    EXPECT_FALSE(isBoxInLobby());
    play(false);
    ASSERT_TRUE(isBoxInLobby());
    const int before = user().coinCount;
    ASSERT_TRUE(open("Maps") && reachLobby());
    ASSERT_TRUE(open("specialBox") && open("buyBox") && open("pay") && takeReward() && reachLobby());
    EXPECT_EQ(user().coinCount, before - 2'000);
    EXPECT_FALSE(isShown("specialBox"));
}

TEST_F(Lobby, TheSpecialBoxIsSoldOnceADay)
{
    const auto buyBox = [&] {
        openTemplate("UI/specialBoxUIPrefab");
        ASSERT_TRUE(open("buyBox"));
    };
    const int owned = user().getHaveCharacterAmount();
    user().coinCount = 1'999;
    buyBox();
    EXPECT_TRUE(isShown("UI/coinShopUIPrefab")) << "the money doesn't do";
    ASSERT_TRUE(closePopups());

    user().coinCount = 5'000;
    buyBox();
    ASSERT_TRUE(open("pay") && restart());
    EXPECT_EQ(user().getHaveCharacterAmount(), owned + 1);
    buyBox();
    open("pay");
    EXPECT_EQ(user().coinCount, 3'000);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::BUY_COUNT_SPECIALBOX), 1);
}
}
