#include "game/events/chuseok2021/event.h"
#include "tests/support/game_test.h"

namespace chuseok2021 {
namespace {

class Chuseok2021 : public GameTest
{
protected:
    Chuseok2021() : GameTest({.language = "ko"}) {}

    bool openEvent() { return open("newsMenu") && open("chuseok2021"); }
    bool pick() { return open("scroll1") && takeReward(); }
    static int winnings()
    {
        return user().coinCount + user().gemCount + user().crystalCount + customPoints.get() +
               paintings.get();
    }
};

TEST_F(Chuseok2021, ScrollsPaintAllFivePictures)
{
    inkstones.set(5000);
    for (const Painting& picture : pictureTable) {
        ASSERT_TRUE(openEvent());
        while (!isPictureDue()) ASSERT_TRUE(open("scrolls") && pick() && open("bottomUI/ok"));
        EXPECT_EQ(paintings.get(), picture.needs);
        ASSERT_TRUE(open("claim") && takeReward());
        EXPECT_TRUE(isOwned(picture.reward));
        EXPECT_TRUE(hub().popupUIList.empty());
    }
    ASSERT_TRUE(restart());
    EXPECT_TRUE(open("newsMenu") && !isShown("chuseok2021")) << "all is won";
    paintings.set(200);
    openScreen("chuseok2021");
    EXPECT_FALSE(isShown("scrolls") || isShown("claim") || claimPicture());
}

TEST_F(Chuseok2021, TheInkLiesOnTheStairs)
{
    inkstones.set(4);
    const int before = winnings();
    ASSERT_TRUE(findOneFor("chuseok2021", inkstones) && open("scrolls") && pick());
    EXPECT_GT(winnings(), before);
}

TEST_F(Chuseok2021, AVideoOpensOneMoreScrollForNothing)
{
    inkstones.set(9);
    const int before = winnings();
    openScreen("chuseok2021");
    ASSERT_TRUE(open("scrolls"));
    back();
    ASSERT_TRUE(pick());
    const int first = winnings() - before;
    ASSERT_GT(first, 0);
    open("scroll0");
    ASSERT_TRUE(open("video") && watchAdvert() && pick());
    EXPECT_EQ(winnings() - before, 2 * first);
    EXPECT_FALSE(isShown("video"));
    ASSERT_TRUE(open("bottomUI/ok"));
    wait(2);
    EXPECT_EQ(inkstones.get(), 4);
    EXPECT_FALSE(canTap("scrolls"));
}

TEST_F(Chuseok2021, AGameThatEndsDuringThePickLosesNothing)
{
    inkstones.set(5);
    const int before = winnings();
    openScreen("chuseok2021");
    ASSERT_TRUE(open("scrolls") && restart());
    EXPECT_EQ(inkstones.get(), 5);
    openScreen("chuseok2021");
    ASSERT_TRUE(open("scrolls") && tap("scroll2") && restart());
    EXPECT_EQ(inkstones.get(), 0);
    EXPECT_GT(winnings(), before);
}

}
}
