#include "engine/app.h"
#include "engine/image.h"
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/online/relay/GameRelay.h"
#include "game/profile/UserData.h"
#include "tests/robot/days.h"
#include "tests/robot/monkey.h"
#include "tests/robot/orders.h"
#include "tests/robot/possessions.h"
#include "tests/robot/races.h"

#include <cstdio>
#include <iostream>
#include <sstream>

// Plays the real game without a window and prints one line for each run.
namespace {
class Robot
{
public:
    explicit Robot(const Orders& orders) : orders(orders), game(orders.game), run(game, *orders.run) {}

    bool play()
    {
        if (orders.monkey) {
            const bool survived = runMonkey(game, orders);
            return takePicture(orders.screen) && survived;
        }
        if (orders.owns) return printPossessions() || fail("the profile is damaged");
        std::istringstream names(orders.taps);
        for (std::string name; std::getline(names, name, ',');) {
            if (!game.open(name)) return fail("there is no button " + name);
            game.wait(0.3f);
        }
        takePicture("lobby");
        if (!orders.match.empty()) {
            relay.emplace();
            run.buttons = buttonsToMatch(orders);
            keepPaceWithClock(game.world());
        }
        for (int played = 0; played < orders.runs; ++played)
            if (!playRun()) return false;
        return isPictureSaved;
    }

private:
    // Told how to end a run that has a goal, it does so well before that.
    int stairsToClimb() const
    {
        if (orders.stairs) return *orders.stairs;
        if (!run.hasGoal()) return 50;
        if (!orders.end) return RunPlayer::toTheGoal;
        const int goal = orders.run->lastBlock();
        return goal > 0 ? std::min(goal / 2, 10) : 10;
    }

    bool playRun()
    {
        if (!run.enter()) return fail(run.trouble);
        const std::string played = runName(currentRules());
        const double start = game.world().time.now;
        if (!run.climb(stairsToClimb(), orders.hold)) return fail(run.trouble);
        takePicture("run");
        if (orders.screen == "pause" && game.open("pause", 0)) {
            takePicture("pause");
            game.tap("resume");
            game.waitFor([] { return !hub().Pause; });
        }
        if (!fall()) return false;
        const double seconds = game.world().time.now - start;
        if (!run.finish()) return fail(run.trouble);
        std::printf("mode=%s stairs=%d score=%d best=%d coins=%d seconds=%.1f%s\n", played.c_str(),
                    run.stairs(), hub().Score, user().BestScore, hub().gameScore.coin, seconds,
                    describeRace().c_str());
        std::fflush(stdout);
        game.wait(relay ? 5 : 1.5f); // the others see the end a little later
        takePicture("unlock");
        game.closePopups();
        takePicture("result");
        return game.reachLobby() || fail("nothing leads home from the result");
    }

    bool fall()
    {
        const RunPlayer::End end = orders.end.value_or(RunPlayer::End::Wrong);
        if (!run.fall(end)) return fail(run.trouble);
        if (!game.isShown("giveUp")) return true;
        game.wait(0.6f);
        takePicture("revive");
        if (!orders.revive || !game.isShown("reviveVideo")) return true;
        if (!game.finishRun(true)) return fail("the video didn't revive the climber");
        return run.fall(end) || fail(run.trouble);
    }

    bool takePicture(std::string_view screen)
    {
        if (orders.picture.empty() || orders.screen != screen) return true;
        isPictureSaved =
            drawWorld(game.world(), orders.game.width, orders.game.height).savePng(orders.picture);
        return isPictureSaved || fail("can't write the picture");
    }

    static bool fail(std::string_view why)
    {
        std::cerr << "robot: " << why << '\n';
        return false;
    }

    const Orders& orders;
    SampleGame game;
    std::optional<online::GameRelay> relay;
    RunPlayer run;
    bool isPictureSaved = true;
};
}

int main(int count, char** arguments)
{
    const std::optional<Orders> orders = readOrders({arguments, static_cast<std::size_t>(count)});
    if (!orders || orders->help) {
        (orders ? std::cout : std::cerr) << robotUsage;
        return orders ? 0 : 2;
    }
    if (orders->list) {
        for (const RunRules* rules : allRules()) std::cout << runName(*rules) << '\n';
        return 0;
    }
    setQuiet(orders->monkey || orders->days || orders->owns);
    const bool played = orders->days ? playDays(*orders) : Robot(*orders).play();
    return played && loggedErrors() == 0 ? 0 : 1;
}
