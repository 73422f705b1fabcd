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

TEST_F(SeasonalOffer, GoesWithItsLastRewardWhateverTheDay)
{
    const struct
    {
        std::string_view event;
        ProfileNumber taken;
        int last;
    } ends[] = {{"summer2020", EVENT_BYTE_ID::EVENT_SUMMER2020_REWARD_DAY, 22},
                {"christmas2021", EVENT_BYTE_ID::EVENT_CHRISTMAS2021_REWARD_COUNT, 9},
                {"newyear2022", EVENT_BYTE_ID::EVENT_NEWYEAR2022_REWARD_COUNT, 6}};
    ASSERT_TRUE(setDate(2030, 6, 1));
    for (const auto& [event, taken, last] : ends)
        for (const int count : {0, last - 1, last}) {
            taken.set(count);
            EXPECT_EQ(isOffered(event), count < last) << event << count;
        }
}

TEST_F(SeasonalOffer, StaysWithoutALastRewardAndTheYoungestComesFirst)
{
    ASSERT_TRUE(setDate(2030, 6, 1));
    for (const std::string_view event : {"halloween2023", "boardGame", "christmas2022", "halloween2022",
                                         "hideAndSeek", "schoolRace", "redLight", "christmas2020", "melons"})
        EXPECT_TRUE(isOffered(event)) << event;
    for (const std::string_view event : {"newyear2021", "chuseok2021"})
        EXPECT_FALSE(isOffered(event)) << event << " speaks only Korean";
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
