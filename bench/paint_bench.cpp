// Painting all that the lobby and a run of 300 stairs show. And the frames of that run as a window has them,
// with drawing, and with painting in between when there is time.
#include "bench/measure.h"
#include "game/art/painter.h"
#include "game/core/GameData.h"
#include "game/game.h"
#include "game/run/GameMgr.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

#include <benchmark/benchmark.h>

namespace {
struct NotingPainter : GamePainter
{
    bool sprite(std::string_view name, Picture& result) override
    {
        names.emplace_back(name);
        return GamePainter::sprite(name, result);
    }
    std::vector<std::string> names;
};

struct Climb
{
    std::vector<std::string> pictures;
    double longestFrame = 0, longestPause = 0; // in ms; a pause is what is painted between two frames
};

Climb climb()
{
    constexpr int stairs = 300, framesForStair = 7;
    const TemporaryFolder folder;
    {
        Game game({.profile = folder.path, .seed = 1});
        Player(game).reachLobby(); // a new player learns first
    }
    const auto painter = std::make_shared<NotingPainter>();
    Game game({.profile = folder.path, .seed = 1, .painter = painter});
    Display display;
    Climb result;
    const auto play = [&](int frames) {
        while (frames-- > 0) {
            result.longestFrame = std::max(result.longestFrame, display.frame());
            const double pause = cpuMilliseconds();
            display.prepare();
            result.longestPause = std::max(result.longestPause, cpuMilliseconds() - pause);
        }
    };
    Player player(game);
    player.reachLobby();
    play(60);
    player.startRun();
    play(10);
    result.longestFrame = result.longestPause = 0;
    while (hub().StaircaseCount < stairs && !hub().Failed) {
        hub().GameManager->setGauge(1);
        player.pressRight();
        play(framesForStair);
    }
    result.pictures = painter->names;
    return result;
}

void paintAll(benchmark::State& state)
{
    const Climb run = climb();
    const double round = roundOf(state, [&] {
        GamePainter painter;
        for (const std::string& name : run.pictures) {
            Picture picture;
            benchmark::DoNotOptimize(painter.sprite(name, picture));
        }
    });
    report(state, {"paint_ms", "painting, ms", 200}, "all of the lobby and a run of 300 stairs", round);
    state.counters["pictures"] = static_cast<double>(run.pictures.size());
    state.counters["longestFrame"] = run.longestFrame;
    state.counters["longestPause"] = run.longestPause;
}
}

BENCHMARK(paintAll)->Name("Paint/lobby and run")->Iterations(20)->Unit(benchmark::kMillisecond);
