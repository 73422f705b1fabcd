// From the start of the program to the lobby on screen, on a profile that owns everything. Work counts as it
// takes, and waiting as long as a player would wait.
#include "bench/measure.h"
#include "game/game.h"
#include "tests/support/sample_game.h"

static void start(benchmark::State& state)
{
    const TemporaryFolder folder;
    {
        SampleGame game({.profile = folder.path});
        ownEverything();
    }
    const auto startOnce = [&] {
        const double begin = cpuMilliseconds();
        Game game({.profile = folder.path, .seed = 1, .clock = std::make_shared<SetClock>()});
        Display display;
        for (int frame = 0; frame < 600; ++frame) {
            display.frame();
            const Object* play = game.world().findObject("play");
            if (play && play->isShown()) break;
        }
        return cpuMilliseconds() - begin + game.world().time.realNow * 1000;
    };
    for (auto _ : state) {
        std::vector<double> starts(9);
        std::ranges::generate(starts, startOnce);
        state.SetIterationTime(median(starts) / 1000);
        report(state, startLimit, "owning everything", median(starts));
    }
}
BENCHMARK(start)->Name("Start/to lobby")->Apply(once);
