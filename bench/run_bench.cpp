// The infinite run without drawing: at most 0.05 ms a frame, and 0.1 ms a press, also one that builds new
// stairs.
#include "game/core/GameData.h"
#include "game/game.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

#include <benchmark/benchmark.h>

#include <chrono>

namespace {
class InfiniteRun
{
public:
    InfiniteRun()
    {
        UserData::Instance()->BestScore = 300;
        hub().setSelectMode(MODE_ID::NORMAL);
        if (!player.reachLobby() || !player.startRun()) std::abort();
        climb(200);
    }

    GameMgr& run() { return *hub().GameManager; }
    void frame() { game.step(); }
    void climb(int stairs)
    {
        while (stairs-- > 0) run().stepRight();
    }

private:
    TemporaryFolder folder;
    Game game{{.profile = folder.path, .seed = 5}};
    Player player{game};
};

// Eight presses a second, as a good player does.
void frame(benchmark::State& state)
{
    InfiniteRun climber;
    int frames = 0;
    for (auto _ : state) {
        if (++frames % 8 == 0) climber.climb(1);
        climber.run().setGauge(1);
        climber.frame();
    }
}

// `worst` is the longest of all, in seconds.
void press(benchmark::State& state)
{
    const bool onlyBuilding = state.range(0) != 0;
    InfiniteRun climber;
    double worst = 0;
    for (auto _ : state) {
        for (bool counts = false; !counts;) {
            climber.frame();
            climber.run().setGauge(1);
            const int top = climber.run().stageManager->nextHeightCount;
            const auto start = std::chrono::steady_clock::now();
            climber.climb(1);
            const std::chrono::duration<double> took = std::chrono::steady_clock::now() - start;
            counts = !onlyBuilding || climber.run().stageManager->nextHeightCount != top;
            if (!counts) continue;
            state.SetIterationTime(took.count());
            worst = std::max(worst, took.count());
        }
    }
    state.counters["worst"] = worst;
}
}

BENCHMARK(frame)->Unit(benchmark::kMicrosecond);
BENCHMARK(press)->ArgName("buildsStairs")->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond)->UseManualTime();
