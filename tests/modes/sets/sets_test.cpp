#include "game/modes/sets/themes.h"
#include "tests/support/game_test.h"

namespace {

class SetCollections : public GameTest
{
protected:
    const sets::SetTheme& pirate = sets::themeOf(SET_COLLECTION_ID::pirate);
    int total() const { return pirate.items[0].get() + pirate.items[1].get() + pirate.items[2].get(); }
    void playRun()
    {
        ASSERT_TRUE(open("sets") && open("pirate") && open("play"));
        EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_PIRATE);
        ASSERT_TRUE(climb(120));
        pressWrong();
        ASSERT_TRUE(waitFor([this] { return isShown("multiply"); }));
    }
};

TEST_F(SetCollections, FindsBuyAPartOfTheSetOnce)
{
    const MAP_ID own = hub().SelectMap;
    hub().contentsSetnum = 0;
    pirate.items[0].set(999);
    pirate.items[2].set(600);
    playRun();
    ASSERT_GT(sets::foundInRun(0), 0);
    const int silver = 999 + sets::foundInRun(0);
    ASSERT_TRUE(closePopups() && open("home"));
    EXPECT_EQ(hub().SelectMap, own);
    EXPECT_TRUE(isShown("shopNotice"));

    ASSERT_TRUE(open("setShop") && open("product2/buy"));
    EXPECT_FALSE(isShown("buyOk")) << "that one is too dear";
    ASSERT_TRUE(open("product0/buy") && tap("buyOk"));
    tap("buyOk");
    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_ID::CHAR_MERMAIDGIRL));
    EXPECT_EQ(pirate.items[0].get(), silver - 1000);
    EXPECT_EQ(pirate.plays.left(), 9);
}

TEST_F(SetCollections, TheirDayDoublesAndTheRouletteShowsWhatWasStored)
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::PIRATE);
    pirate.plays.counter.set(9);
    playRun();
    const int doubled = 2 * (sets::foundInRun(0) + sets::foundInRun(1) + sets::foundInRun(2));
    EXPECT_EQ(total(), doubled);
    ASSERT_TRUE(closePopups() && open("multiply") && watchAdvert());
    const int stored = total();
    EXPECT_GT(stored, doubled);
    tap("home");
    wait(7);
    ASSERT_TRUE(isShown("factor")) << "nobody leaves while it turns";
    const int shown = std::stoi(textOf("find0")) + std::stoi(textOf("find1")) + std::stoi(textOf("find2"));
    EXPECT_NEAR(shown, stored, 1) << "an item that wasn't found counts as one";
    EXPECT_FALSE(isShown("multiply"));

    ASSERT_TRUE(open("charge") && watchAdvert() && open("play") && climb(3));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_PIRATE);
    EXPECT_EQ(pirate.plays.left(), 9);
    EXPECT_EQ(total(), stored);
}
}
