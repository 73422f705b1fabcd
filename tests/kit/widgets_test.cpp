/*
 * Tests the shared widgets by building each in a small window and looking at the objects that
 * result: scroll grid, prices with icons, tabs and toasts. Scrolling and toasts need a short wait
 * before they are checked, because the objects are not expected to be right in the same frame.
 */
#include "game/kit/scroll_grid.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "tests/support/game_test.h"

namespace {
class Widgets : public GameTest
{
protected:
    Layout window = titledWindow(Layout(uiRoot().addChild("test").add<Component>()), {660, 900}, "Test");
};

TEST_F(Widgets, OnlyTheCellsInViewExist)
{
    ScrollGrid& cells =
        scrollGrid(window, {}, {.view = {600, 400}, .spacing = {145, 145}, .columns = 4}, 1001,
                   [](const Layout& cell, int index) { rewardCell(cell, Reward::coins(index), {}); });
    for (const int index : {0, 500, 1000}) {
        cells.scrollTo(index);
        wait(0.1f);
        EXPECT_EQ(textOf("cell" + std::to_string(index)), "x" + grouped(index));
        // A view 400 high with rows 145 apart touches at most four rows, so the limit fits one
        // child per row and not one per cell.
        EXPECT_LE(cells.view().content().children().size(), 4u);
    }
    EXPECT_FALSE(isShown("cell1001"));
    // The grid is still scrolled to the far end here, so shrinking it must also bring the
    // remaining cells back into view.
    cells.setCount(3);
    wait(0.1f);
    EXPECT_TRUE(isShown("cell0") && isShown("cell2") && !isShown("cell3"));
}

TEST_F(Widgets, WordsStandFreeOfTheIconBesideThem)
{
    for (const std::string icon : {"icon_coin", "menu_pass"}) { // a narrow one and a wide one
        const Layout price = window.group("price");
        amount(price, icon, 1500, {});
        const Button& button = window.button(Kit::buttonGreen, {}, [] {},
                                             {.size = {340, 90}, .caption = "Get it", .icon = icon});
        for (const Object* both : {&price.root(), &button.object()}) {
            const Sprite& sign = *both->child(icon)->get<Sprite>();
            const Label& words = *both->child("label")->get<Label>();
            const float between = words.object().position.x - sign.object().position.x;
            // The distance between the two middles must cover half of each width plus a gap of 9:
            // an icon 40 wide and words 60 wide need at least 59.
            EXPECT_GE(between, (sign.area().x + words.area().x) / 2 + 9) << icon;
        }
    }
}

TEST_F(Widgets, TabsTellOfAnotherOneOnly)
{
    std::vector<int> heard;
    tabBar(window, {}, 600, {{"A", "a"}, {"B", "b"}}, 0, [&](int index) { heard.push_back(index); });
    // "a" is selected from the start and the second "b" changes nothing, so of four taps two are
    // reported: 1, then 0.
    for (const char* name : {"a", "b", "b", "a"}) ASSERT_TRUE(open(name));
    EXPECT_EQ(heard, (std::vector{1, 0}));
}

TEST_F(Widgets, AToastReplacesTheOneBeforeAndGoes)
{
    showToast("first");
    showToast("second");
    wait(1);
    EXPECT_TRUE(shows("second") && !shows("first"));
    // By now 2.5 seconds have passed since the toast was shown.
    wait(1.5f);
    EXPECT_FALSE(shows("second"));
}
}
