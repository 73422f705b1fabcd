#include "engine/audio.h"
#include "game/events/calendars/Calendar.h"
#include "game/platform/RequestServer.h"
#include "game/visuals/sounds.h"
#include "tests/platform/fake_link.h"
#include "tests/platform/scripted_phone.h"
#include "tests/support/game_test.h"

namespace calendars {
namespace {

class ServerCalendars : public GameTest
{
protected:
    bool visit(const Calendar& calendar)
    {
        return open("newsMenu") && open(&calendar == &summer ? "summerCalendar" : "christmasCalendar");
    }
};

TEST_F(ServerCalendars, PayOnceADayToTheirLastRewards)
{
    for (const Calendar* calendar : {&summer, &winter}) {
        int taken = 0;
        for (const Reward& reward : calendar->rewards) {
            ASSERT_TRUE(nextDay(1 + taken % 2) && visit(*calendar) && tap("claim"));
            tap("claim");
            ++taken;
            EXPECT_TRUE(isShown("day" + std::to_string(taken)));
            ASSERT_TRUE(waitFor([&] { return calendar->taken.get() == taken; }));
            ASSERT_TRUE(restart() && visit(*calendar)); // killed while the reward is shown
            EXPECT_FALSE(canTap("claim"));
            EXPECT_EQ(calendar->taken.get(), taken);
            EXPECT_TRUE(isAmount(reward) || isOwned(reward));
        }
        ASSERT_TRUE(nextDay() && visit(*calendar));
        EXPECT_TRUE(isShown("rewardComplete") && !canTap("claim"));
        EXPECT_EQ(taken, calendar == &summer ? 21 : 14);
    }
    EXPECT_EQ(hub().nowServerDay, 0) << "the finished Christmas calendar doesn't ask";
}

TEST_F(ServerCalendars, OnlySummerTakesAnEarlierDay)
{
    for (const Calendar* calendar : {&summer, &winter}) {
        calendar->lastDay.set(100'000);
        ASSERT_TRUE(reachLobby() && visit(*calendar));
        EXPECT_EQ(canTap("claim"), calendar == &summer);
    }
}

TEST_F(ServerCalendars, TheReindeerIsNotDisturbedAndThePageStays)
{
    winter.taken.set(6);
    ASSERT_TRUE(visit(winter) && tap("claim"));
    back();
    ASSERT_TRUE(waitFor([] { return winter.taken.get() == 7; }));
    wait(2);
    back();
    EXPECT_TRUE(isShown("day7") && !isShown("day8") && !canTap("claim"));
    back();
    EXPECT_FALSE(isShown("day7"));
}

TEST_F(ServerCalendars, TheLobbyGetsItsOwnMusicBack)
{
    for (const auto& [map, music] :
         {std::pair{MAP_ID::MAP_CITY, "main_bgm_calm"}, {MAP_ID::MAP_CHINA, "china_bgm_calm"}}) {
        ASSERT_TRUE(reachLobby());
        hub().SelectMap = map;
        playBGM();
        ASSERT_TRUE(visit(winter));
        EXPECT_EQ(world().audio().music(), "snowvillage_bgm_calm");
        back();
        EXPECT_EQ(world().audio().music(), music);
    }
}

TEST_F(ServerCalendars, CloseAtOnceWithoutANetwork)
{
    ScriptedPhone& phone = ScriptedPhone::install();
    phone.isOnline = false;
    for (const Calendar* calendar : {&summer, &winter}) {
        phone.calls.clear();
        ASSERT_TRUE(reachLobby() && visit(*calendar));
        EXPECT_FALSE(isShown("days"));
        EXPECT_EQ(hub().nowServerDay, 0);
        EXPECT_EQ(
            std::ranges::count_if(
                phone.calls, [](const std::string& call) { return call.find("MessageBox") != call.npos; }),
            1);
    }
}

TEST_F(ServerCalendars, CloseWhenTheServerIsSilent)
{
    RequestServer::Instance()->link = std::make_shared<FakeLink>();
    for (const Calendar* calendar : {&summer, &winter}) {
        ASSERT_TRUE(reachLobby() && visit(*calendar));
        EXPECT_FALSE(tap("claim"));
        wait(3.5f);
        ASSERT_TRUE(open("ok"));
        EXPECT_FALSE(isShown("days"));
        EXPECT_EQ(calendar->wasOpened.get(), calendar == &winter);
    }
}

}
}
