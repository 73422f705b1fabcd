// The infinite run without drawing: a frame, and a press, also one that builds new stairs.
#include "bench/measure.h"
#include "game/core/GameData.h"
#include "game/game.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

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
    const double round = roundOf(state, [&] {
        if (++frames % 8 == 0) climber.climb(1);
        climber.run().setGauge(1);
        climber.frame();
    });
    report(state, {"frame_us", "frame without drawing, microseconds", 50}, "infinite run", 1000 * round);
}

void press(benchmark::State& state)
{
    const bool onlyBuilding = state.range(0) != 0;
    InfiniteRun climber;
    double time = 0;
    for (auto _ : state) {
        for (bool counts = false; !counts;) {
            climber.frame();
            climber.run().setGauge(1);
            const int top = climber.run().stageManager->nextHeightCount;
            const double start = cpuMilliseconds();
            climber.climb(1);
            const double took = cpuMilliseconds() - start;
            counts = !onlyBuilding || climber.run().stageManager->nextHeightCount != top;
            if (!counts) continue;
            state.SetIterationTime(took / 1000);
            time += took;
        }
    }
    report(state, {"press_us", "press, microseconds", 100}, onlyBuilding ? "builds stairs" : "any",
           1000 * time / static_cast<double>(state.iterations()));
}
}

BENCHMARK(frame)->Iterations(20'000)->Unit(benchmark::kMicrosecond);
BENCHMARK(press)
    ->ArgName("buildsStairs")
    ->Arg(0)
    ->Arg(1)
    ->Iterations(5000)
    ->Unit(benchmark::kMicrosecond)
    ->UseManualTime();
