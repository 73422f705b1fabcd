#pragma once
#include "game/core/GameData.h"
#include "game/kit/named_screens.h"
#include "game/kit/price.h"
#include "game/profile/UserData.h"
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <gtest/gtest.h>

#include <stdexcept>

// The fixture for a feature's tests. All of SampleGame and Player can be called:
//
//     class Missions : public GameTest {};
//
//     TEST_F(Missions, PayOnce)
//     {
//         ASSERT_TRUE(open("missions") && open("row0/claim"));
//         ASSERT_TRUE(restart());
//         EXPECT_EQ(user().coinCount, coins + 100);
//     }
class GameTest : public testing::Test, public SampleGame
{
protected:
    explicit GameTest(SampleOptions given = {}) : SampleGame(std::move(given)) {}

    // As `--open` does.
    void openScreen(std::string_view name)
    {
        const TemplateRow* row = screenNamed(name);
        ASSERT_TRUE(row) << "no screen is named " << name;
        previewScreen(*row);
        wait(0.5f);
    }

    // From the lobby: opens an event of the news menu, climbs in the infinite mode until one of its things is
    // found, and opens the event again.
    bool findOneFor(std::string_view event, const Currency& things)
    {
        const int before = things.get();
        const auto isFound = [&] { return things.get() > before; };
        if (!open("newsMenu") || !open(event)) return false;
        for (int run = 0; run < 5 && !isFound(); ++run) {
            if (!reachLobby() || !startRun()) return false;
            for (int stairs = 20; stairs <= 300 && !isFound() && climb(stairs); stairs += 5) {
            }
            pressWrong();
            if (!finishRun()) return false;
        }
        return isFound() && reachLobby() && open("newsMenu") && open(event);
    }

    // Stands at the foot of a run's stairs.
    RunPlayer enterRun(std::string_view name)
    {
        const RunRules* rules = runNamed(name);
        if (!rules) throw std::invalid_argument("no run is named " + std::string(name)); // fails the test
        RunPlayer run(*this, *rules);
        EXPECT_TRUE(run.enter()) << run.trouble;
        return run;
    }
};
