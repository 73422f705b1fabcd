#include "engine/preferences.h"
#include "game/events/event_mode/wisps.h"
#include "game/kit/menus.h"
#include "game/kit/rewards.h"
#include "game/kit/stair_event.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

namespace {

class SmallEvents : public GameTest
{
protected:
    SmallEvents() : GameTest({.language = "ko"}) {}
};

TEST_F(SmallEvents, TheMenuClosesForAnEventAndTheCreatorQuizIsNewOnce)
{
    hub().isFirstGame = false;
    const auto rail = shownRows(Menu::LeftRail);
    EXPECT_EQ(badgeOf(**std::ranges::find(rail, Entry::eventMenu, &MenuRow::entry)), Badge::New);
    ASSERT_TRUE(open("eventMenu"));
    EXPECT_GT(find("comicbook")->position.y, find("collabo")->position.y);
    EXPECT_GT(find("collabo")->position.y, find("quiz")->position.y);
    ASSERT_TRUE(open("collabo"));
    EXPECT_FALSE(isShown("comicbook"));
    ASSERT_TRUE(open("ok") && restart());
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_QUIZ));
}

TEST_F(SmallEvents, EveryCellOfTheMenuLeadsToItsEventEvenIfItIsNotListed)
{
    EXPECT_EQ(shownRows(Menu::EventMenu).size(), 4u);
    ASSERT_EQ(menuRows(Menu::EventMenu).size(), 7u);
    for (const MenuRow* row : menuRows(Menu::EventMenu)) {
        ::press(*row);
        wait(0.5f);
        EXPECT_TRUE(isShown(row->path)) << row->name;
        ASSERT_TRUE(closePopups());
    }
}

TEST_F(SmallEvents, OnlyAWholeComicCodeWithAKnownBeginningIsSent)
{
    ASSERT_TRUE(open("eventMenu") && open("comicbook"));
    for (const char* code : {"ca12345", "ca1234567", ""}) {
        ASSERT_TRUE(type("code", "ca123456"));
        ASSERT_TRUE(canTap("send"));
        ASSERT_TRUE(type("code", code));
        EXPECT_FALSE(canTap("send")) << code;
    }
    for (const char* code : {"zz123456", "가나다라마바사아"}) {
        ASSERT_TRUE(type("code", code));
        ASSERT_TRUE(tap("send"));
        EXPECT_EQ(hub().limitedCouponName, "");
        wait(0.5f);
        back();
    }
    ASSERT_TRUE(type("code", "cc123456"));
    ASSERT_TRUE(tap("send"));
    EXPECT_EQ(hub().limitedCouponName, "cc123456");
    EXPECT_TRUE(waitFor([this] { return !isShown("ConnectPanel"); }));
}

TEST_F(SmallEvents, AComicCodeBringsItsEmoticonAndBarsItsLike)
{
    for (const auto& [code, emoticon] :
         {std::pair{"caTEST01", EMOTICON_ID::danidizzy}, {"ccTEST01", EMOTICON_ID::danishy}}) {
        ASSERT_TRUE(open("eventMenu") && open("comicbook") && shows(code));
        ASSERT_TRUE(type("code", code));
        ASSERT_TRUE(tap("send") && waitFor([code] { return user().existLimitedCoupon(code); }));
        ASSERT_TRUE(restart());
        EXPECT_TRUE(user().getIsUnlockEmoticon(emoticon));
    }

    ASSERT_TRUE(open("eventMenu") && open("comicbook"));
    ASSERT_TRUE(type("code", "cb654321"));
    ASSERT_TRUE(tap("send"));
    EXPECT_EQ(hub().limitedCouponName, "") << "it isn't sent, and stays good for somebody else";
}

TEST_F(SmallEvents, AGiftFollowsItsLinkOnce)
{
    for (const char* screen : {"creator2022", "store-challenge"}) {
        openScreen(screen);
        EXPECT_FALSE(isShown("step/reward"));
        ASSERT_TRUE(open("link"));
        back(); // no address is set
        ASSERT_TRUE(open("step/reward") && restart());
        openScreen(screen);
        ASSERT_TRUE(open("link"));
        EXPECT_FALSE(isShown("step/reward"));
        ASSERT_TRUE(closePopups());
    }
    EXPECT_EQ(user().gemCount, gems + 3000);
    EXPECT_EQ(user().crystalCount, crystals + 1000);
    for (const CHAR_ID gift : {CHAR_ID::CHAR_BRONDO, CHAR_ID::CHAR_GAG, CHAR_ID::CHAR_HARNEL})
        EXPECT_TRUE(isOwned(Reward::character(gift)));
}

TEST_F(SmallEvents, TheStorePageComesOnThreeDaysOnceEach)
{
    restartToPopups();
    EXPECT_FALSE(shows("PC 버전 받기")) << "there is no page to lead to";
    const Setting page("VANTREL_PC_CLIENT_ADDRESS", "https://pc.example");
    for (int day = 0; day < 4; ++day) {
        clock->advanceDays(1);
        restartToPopups();
        EXPECT_EQ(shows("PC 버전 받기"), day < 3);
        restartToPopups();
        EXPECT_FALSE(shows("PC 버전 받기"));
    }
}

TEST_F(SmallEvents, TheStairsCarryWhatTheLastOpenedEventAsksForUntilItIsWon)
{
    const auto lying = [] {
        const auto items = eventStairItems();
        return items.empty() ? "" : items.front().kinds.front().name;
    };
    EXPECT_EQ(lying(), "");
    for (const auto& [event, thing] :
         {std::pair{"riceCake", "ricecake"}, {"christmas2019", "event_christmas_item"}}) {
        ASSERT_TRUE(open("newsMenu") && open(event));
        EXPECT_TRUE(isShown("stairNote"));
        ASSERT_TRUE(closePopups());
        EXPECT_EQ(lying(), thing);
    }
    ASSERT_TRUE(restart());
    EXPECT_EQ(lying(), "event_christmas_item");
    ASSERT_TRUE(open("newsMenu") && open("christmas2019"));
    for (int id = 0; id < 5; ++id) hub().setIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID{id}, true, false);
    wait(0.1f);
    EXPECT_FALSE(isShown("stairNote"));
    ASSERT_TRUE(closePopups());
    EXPECT_EQ(lying(), "");
    for (const char* event : {"riceCake", "christmas2019"}) {
        ASSERT_TRUE(open("newsMenu") && open(event));
        EXPECT_EQ(isShown("stairNote"), event == std::string_view("riceCake"));
        ASSERT_TRUE(closePopups());
        EXPECT_EQ(lying(), "ricecake") << "a look back at the tree takes nothing away";
    }
}

TEST_F(SmallEvents, ARunThatWasLeftOrWonItsEventLeavesNothingToTheNext)
{
    ASSERT_TRUE(open("newsMenu") && open("christmas2019") && closePopups() && startRun() && climb(3));
    addEventItems(3);
    ASSERT_TRUE(open("pause") && open("home") && reachLobby());
    for (int id = 0; id < 5; ++id) hub().setIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID{id}, true, false);
    EXPECT_FALSE(hub().GameManager->stageManager->isUpToDate());
    ASSERT_TRUE(startRun());
    EXPECT_EQ(std::pair(hub().EventItemCount, eventCurrency().get()), std::pair(0, 3));
    EXPECT_TRUE(hub().GameManager->stageManager->isUpToDate());
}

TEST_F(SmallEvents, AVideoMultipliesTheItemsOfARunOnThePopupAndTheResult)
{
    openScreen("halloween2022");
    const ProfileNumber stock = EVENT_ID::EVENT_HALLOWEEN2022_ITEM_COUNT;
    ASSERT_TRUE(closePopups() && startRun() && climb(5));
    hub().EventItemCount = 3;
    stock.set(3);
    hub().showResultPopup();
    ASSERT_TRUE(open("multiply") && watchAdvert());
    wait(1);
    ASSERT_TRUE(stock.get() >= 6 && stock.get() <= 15 && stock.get() % 3 == 0) << stock.get();
    EXPECT_FALSE(isShown("multiply"));
    ASSERT_TRUE(open("ok"));
    EXPECT_TRUE(shows("x" + std::to_string(stock.get() / 3)));
    EXPECT_FALSE(isShown("eventItemVideo"));
}

TEST_F(SmallEvents, TheLastWispPaysAndFreesTheGhost)
{
    event_mode::level.set(99);
    event_mode::cleared.set(99);
    openScreen("event-mode-failed");
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(event_mode::cleared.get(), 99);

    hub().virginghostInfo.isCatch = true;
    openScreen("event-mode-result");
    EXPECT_FALSE(canTap("again"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins + 200);
    openScreen("event-mode");
    EXPECT_FALSE(isShown("start"));
    ASSERT_TRUE(open("complete") && restart());
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_VIRGINGHOST)));
}

}
