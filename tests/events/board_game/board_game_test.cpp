#include "engine/preferences.h"
#include "game/events/board_game/EventBoardGame2023Manager.h"
#include "game/events/board_game/board.h"
#include "game/events/board_game/comic_run.h"
#include "game/kit/feature.h"
#include "tests/support/game_test.h"

namespace board_game {
namespace {

class ComicBookTest : public GameTest
{
protected:
    ComicBookTest() : GameTest({.language = "ko"}) {}

    // The number of its lines.
    int readStory()
    {
        int lines = 0;
        for (wait(4); isShown("dialogueBox") && lines < 50; wait(4)) lines += tap("dialogue") ? 1 : 50;
        return lines;
    }
};

class BoardGame2023 : public ComicBookTest
{
protected:
    void openBoardAt(int cell)
    {
        wasOpened.set(true);
        location.set(cell);
        dicePoints.set(45);
        openScreen("board-game");
    }

    bool endsThrow()
    {
        wait(12);
        return !isShown("UI/rewardUIPrefab") || takeReward();
    }
};

TEST_F(BoardGame2023, ANewcomerHearsTheStoryEarnsAThrowAndFindsABook)
{
    openScreen("board-game");
    EXPECT_EQ(readStory(), 20);
    EXPECT_FALSE(canTap("throw"));
    ASSERT_TRUE(open("diceMissions") && open("mission0/claim"));
    EXPECT_FALSE(isShown("mission0/claim"));
    back();
    ASSERT_TRUE(open("throw") && open("roll") && open("go"));
    back();
    EXPECT_TRUE(isShown("board")) << "a token that walks can't be left";
    ASSERT_TRUE(takeReward());
    back();
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);

    ASSERT_TRUE(restart());
    EXPECT_EQ(location.get(), 5);
    EXPECT_EQ(books.get(), 1);
    EXPECT_EQ(dicePoints.get(), 10);
    openScreen("board-game");
    EXPECT_FALSE(isShown("dialogueBox"));
}

TEST_F(BoardGame2023, WhoeverLeavesAWaitingDieLosesNothing)
{
    const int points = 45;
    for (const bool hasRolled : {false, true})
        for (const bool byKey : {true, false}) {
            openBoardAt(0);
            ASSERT_TRUE(open("throw") &&
                        (!hasRolled || (open("roll") && waitFor([this] { return canTap("go"); }))));
            byKey ? back() : static_cast<void>(open("close"));
            EXPECT_FALSE(isShown("board")) << hasRolled << byKey;
            EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
            ASSERT_TRUE(restart());
            EXPECT_EQ(dicePoints.get(), points);
        }
    openBoardAt(0);
    ASSERT_TRUE(open("throw") && open("roll") && open("video") && watchAdvert());
    back();
    ASSERT_TRUE(open("die1") && open("ok") && endsThrow()) << "the number that a video has paid for";
    EXPECT_EQ(dicePoints.get(), points - MAX_DICE_COUNT);
}

TEST_F(BoardGame2023, ThrowsAndCardsLeadWhereTheyShould)
{
    using enum BOARDGAME_CARD_TYPE;
    struct Throw
    {
        int from, pips;
        BOARDGAME_CARD_TYPE card;
        int to, books, coins, gems;
    };
    constexpr Throw throws[] = {
        {7, 1, empty, 100, 0, 200, 0},     {6, 2, empty, 8, 0, 200, 0},       {4, 3, empty, 7, 0, 0, 0},
        {104, 3, empty, 23, 0, 0, 100},    {22, 4, empty, 2, 1, 0, 100},      {0, 3, back3, 0, 0, 0, 0},
        {7, 2, back3, 6, 0, 0, 100},       {9, 1, start, 0, 1, 0, 0},         {100, 1, start, 0, 1, 0, 0},
        {7, 2, treasurebox, 103, 3, 0, 0}, {15, 1, treasurebox, 14, 1, 0, 0}, {2, 1, walk4, 7, 0, 0, 0},
        {77, 1, empty, 1, 0, 200, 0},
    };
    for (const Throw& each : throws) {
        SCOPED_TRACE(testing::Message() << each.pips << " from " << each.from);
        const ProfileNumber gold = MONEY_TYPE::GOLD, gem = MONEY_TYPE::GEM;
        const int hadCoins = gold.get(), hadGems = gem.get();
        books.set(0);
        nextDice.set(each.pips);
        nextCard.set(static_cast<int>(each.card));
        openBoardAt(each.from);
        ASSERT_TRUE(open("throw") && open("roll") && open("go") && endsThrow());
        EXPECT_EQ(location.get(), each.to);
        EXPECT_EQ(books.get(), each.books);
        EXPECT_EQ(gold.get() - hadCoins, each.coins);
        EXPECT_EQ(gem.get() - hadGems, each.gems);
        EXPECT_EQ(nextCard.get() == 0, each.card == empty);
        back();
        ASSERT_FALSE(isShown("board"));
    }
}

TEST_F(BoardGame2023, AVideoChoosesTheNumberAndTheDiceCardThrowsAgain)
{
    nextCard.set(static_cast<int>(BOARDGAME_CARD_TYPE::dice));
    openBoardAt(10);
    ASSERT_TRUE(open("throw") && open("roll") && open("video") && skipAdvert());
    ASSERT_TRUE(open("video") && watchAdvert());
    wait(1);
    EXPECT_EQ(missions().missionSaveDic.at(Mission::ADVERTISING).mission_count, 1) << "one was skipped";
    EXPECT_FALSE(canTap("ok"));
    ASSERT_TRUE(open("die2") && open("die6") && open("ok") && endsThrow());
    EXPECT_TRUE(location.get() > 16 && location.get() <= 22) << location.get();
}

TEST_F(BoardGame2023, BooksPayEachRewardOnceAndThenCoins)
{
    books.set(48);
    openBoardAt(0);
    for (const int lines : {11, 6, 14, 6, 19, 0, 0}) {
        ASSERT_TRUE(open("bookReward"));
        tap("bookReward");
        back();
        ASSERT_TRUE(takeReward());
        EXPECT_EQ(readStory(), lines);
    }
    EXPECT_FALSE(canTap("bookReward"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(books.get(), 0);
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_DANI)) && isOwned(Reward::pet(PET_ID::PET_PINI)));
}

TEST_F(BoardGame2023, MissionsGrowAndBeginAnewOnThirtyOneDays)
{
    for (const int goal : {1, 2, 3, 3}) {
        for (int i = 0; i < goal; ++i) {
            EXPECT_FALSE(missions().claimMission(Mission::ADVENTURE_MODE_CLEAR));
            runHooks(Moment::AdventureCleared);
        }
        EXPECT_TRUE(missions().claimMission(Mission::ADVENTURE_MODE_CLEAR));
    }
    hub().gameScore.score = 4500;
    missions().addEventBoardScore();
    EXPECT_TRUE(missions().claimMission(Mission::TOTAL));
    ASSERT_TRUE(restart());
    EXPECT_EQ(dicePoints.get(), 115);
    EXPECT_EQ(missions().missionSaveDic.at(Mission::TOTAL).mission_count, 2500);
    EXPECT_EQ(missions().missionSaveDic.at(Mission::TOTAL).mission_maxcount, 4000);

    user().setEventStringData(EVENT_STRING_ID::EVENT_BOARDGAME2023_MISSION, "bm9uc2Vuc2U=");
    dayCount.set(30);
    flushSave();
    for (const bool isReset : {true, false, false}) {
        ASSERT_TRUE(nextDay());
        EXPECT_EQ(missions().claimMission(Mission::DAILY), isReset);
    }
    EXPECT_EQ(dayCount.get(), 32);
}

TEST_F(BoardGame2023, ACouponsDicePointsAndBooksCanBeUsedAtOnce)
{
    world().preferences().set("game_server", R"({"coupons": {"ca111111": {"itemtype": 1007, "itemcount": 20},
                                                            "cc222222": {"itemtype": 1008, "itemcount": 10}}})");
    wasOpened.set(true);
    openScreen("board-game");
    for (const auto& [code, button] : {std::pair{"ca111111", "throw"}, {"cc222222", "bookReward"}}) {
        EXPECT_FALSE(canTap(button));
        ASSERT_TRUE(open("comicBook") && type("code", code) && tap("send"));
        ASSERT_TRUE(waitFor([code] { return user().existLimitedCoupon(code); }));
        wait(1);
        for (int popups = 0; popups < 3 && isShown("send"); ++popups) back();
        EXPECT_TRUE(canTap(button)) << button;
    }
}

class ComicBookMission : public ComicBookTest
{
protected:
    bool isOfferedAt(int totalScore)
    {
        hub().nGameCount = 0;
        user().TotalScore = totalScore;
        EXPECT_TRUE(startRun() && climb(3) && finishRun());
        wait(2);
        closePopups();
        return isShown("comicMission");
    }
};

TEST_F(ComicBookMission, IsOfferedByLevelAndTotalScore)
{
    missionLevel.set(1);
    EXPECT_FALSE(isOfferedAt(1900));
    EXPECT_TRUE(isOfferedAt(2000));
    missionLevel.set(3);
    EXPECT_FALSE(isOfferedAt(9000));
}

TEST_F(ComicBookMission, CountsOnOverRunsAndPaysGemsToSomebodyWhoHasHani)
{
    grantReward(Reward::character(CHAR_ID::CHAR_HANI));
    ASSERT_TRUE(isOfferedAt(1000) && open("comicMission"));
    for (const Key key : {Key::Left, Key::Right, Key::A, Key::J}) pressKey(key);
    EXPECT_EQ(hub().StaircaseCount, 0);
    EXPECT_EQ(readStory(), 9) << "nobody climbs meanwhile";

    hub().nGameCount = 0;
    ASSERT_TRUE(climb(70) && finishRun());
    wait(1);
    const int first = itemsFound.get();
    ASSERT_TRUE(first > 0 && first < 10) << first;
    ASSERT_TRUE(open("again"));
    EXPECT_FALSE(isShown("dialogueBox"));

    hub().nGameCount = 0;
    const ProfileNumber gem = MONEY_TYPE::GEM;
    const int hadGems = gem.get();
    EXPECT_FALSE(climb(600));
    EXPECT_EQ(hub().limitedItemCount, 10 - first);
    ASSERT_TRUE(takeReward());
    EXPECT_EQ(readStory(), 3);
    EXPECT_FALSE(canTap("again"));
    ASSERT_TRUE(open("home"));
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);

    ASSERT_TRUE(restart());
    EXPECT_EQ(gem.get(), hadGems + 1000);
    EXPECT_EQ(missionLevel.get(), 1);
    EXPECT_EQ(itemsFound.get(), 0);
    EXPECT_FALSE(wasRequestTold.get());
}

TEST_F(ComicBookMission, DaniAndPiniAreHelpedInTurnAndThenNobodyAsks)
{
    const struct
    {
        int goal, requestLines, thanksLines;
        Reward reward;
    } friends[] = {{20, 6, 3, Reward::character(CHAR_ID::CHAR_DANI)},
                   {30, 9, 4, Reward::pet(PET_ID::PET_PINI)}};
    missionLevel.set(1);
    for (const auto& [goal, requestLines, thanksLines, reward] : friends) {
        ASSERT_TRUE(isOfferedAt(3000) && open("comicMission"));
        EXPECT_EQ(readStory(), requestLines);
        hub().nGameCount = 0;
        EXPECT_FALSE(climb(900));
        EXPECT_EQ(hub().limitedItemCount, goal);
        ASSERT_TRUE(takeReward());
        wait(2);
        EXPECT_EQ(readStory(), thanksLines);
        ASSERT_TRUE(open("home") && restart());
        EXPECT_TRUE(isOwned(reward));
    }
    EXPECT_FALSE(isOfferedAt(3000));
}

}
}
