#include "game/kit/menus.h"
#include "game/profile/profile_number.h"
#include "tests/support/game_test.h"

namespace {

class SeasonalOffer : public GameTest
{
protected:
    static bool isOffered(std::string_view event)
    {
        const auto rows = shownRows(Menu::NewsMenu);
        return std::ranges::find(rows, event, &MenuRow::name) != rows.end();
    }
};

TEST_F(SeasonalOffer, EndsOnAnEventsLastDay)
{
    const struct
    {
        std::string_view event;
        unsigned month, lastDay;
    } ends[] = {{"newyear2022", 2, 20}, {"halloween2022", 11, 26}};
    for (const auto& [event, month, lastDay] : ends) {
        ASSERT_TRUE(setDate(2022, month, lastDay));
        EXPECT_TRUE(open("newsMenu") && open(event)) << event;
        ASSERT_TRUE(nextDay());
        EXPECT_FALSE(isOffered(event)) << event;
    }
}

TEST_F(SeasonalOffer, TheTigerGoesWithHisLastReward)
{
    ASSERT_TRUE(setDate(2022, 2, 1));
    for (const int taken : {5, 6}) {
        ProfileNumber(EVENT_BYTE_ID::EVENT_NEWYEAR2022_REWARD_COUNT).set(taken);
        EXPECT_EQ(isOffered("newyear2022"), taken == 5);
    }
}

TEST_F(SeasonalOffer, EventsWithoutAnEndStayAndTheYoungestComesFirst)
{
    ASSERT_TRUE(setDate(2030, 6, 1));
    for (const std::string_view event : {"halloween2023", "boardGame", "christmas2022", "redLight", "melons"})
        EXPECT_TRUE(isOffered(event)) << event;
    for (const std::string_view event : {"newyear2022", "halloween2022"})
        EXPECT_FALSE(isOffered(event)) << event;
    EXPECT_TRUE(std::ranges::is_sorted(shownRows(Menu::NewsMenu), {}, &MenuRow::order));
    EXPECT_EQ(yearOf(since(2023, 1)), 2023);
    EXPECT_EQ(yearOf(since(2023, 12)), 2023);
}

TEST_F(SeasonalOffer, TheMiniGamesAreFoundAtTheEndOfTheList)
{
    for (const auto& [button, title] : {std::pair{"stoneAge", "Cave Folk Conquest"},
                                        {"hiddenCatch", "Spot the Difference"},
                                        {"riceCake", "Moon Rabbit's Feast"}}) {
        ASSERT_TRUE(open("newsMenu") && open(button)) << button;
        EXPECT_TRUE(shows(title)) << button;
        ASSERT_TRUE(reachLobby());
        EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL) << button;
    }
}

}
