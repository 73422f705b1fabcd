// Two rounds through every screen and run, with sound. To be run alone: it counts the whole process.
#include "bench/measure.h"
#include "engine/assets.h"
#include "engine/audio.h"
#include "game/kit/named_screens.h"
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <sys/resource.h>

namespace {
double peakMegabytes()
{
    rusage usage{};
    getrusage(RUSAGE_SELF, &usage);
    return static_cast<double>(usage.ru_maxrss) / 1024;
}

// Answers with the runs that couldn't be entered.
std::string visitEverything(SampleGame& game, Display& display)
{
    const auto look = [&] {
        for (int frame = 0; frame < 60; ++frame) {
            display.frame();
            display.prepare();
        }
    };
    for (const NamedScreen& screen : namedScreens()) {
        previewScreen(*screen.row);
        look();
        leaveScreen(game);
    }
    std::string missed;
    for (const RunRules* rules : allRules()) {
        game.clock->set(dayOf(*rules));
        makeWellToDo();
        RunPlayer run(game, *rules);
        if (!run.enter()) {
            missed += " " + runName(*rules) + " (" + run.trouble + ")";
            leaveScreen(game);
            continue;
        }
        run.climb(10);
        look();
        run.finish();
        game.reachLobby();
    }
    return missed;
}

void visitTwice(benchmark::State& state)
{
    SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
    SampleGame game({.sound = true});
    game.world().audio().open();
    Display display;
    for (auto _ : state) {
        const std::string missed = visitEverything(game, display);
        if (!missed.empty()) state.SetLabel("not entered:" + missed);
        state.counters["first_peak_MB"] = peakMegabytes();
        state.counters["first_held_MB"] = heldMegabytes();
        visitEverything(game, display);
        state.counters["held_MB"] = heldMegabytes();
        report(state, memoryLimit, "two rounds", peakMegabytes());
    }
}
}

BENCHMARK(visitTwice)->Name("Memory/every screen and run")->Iterations(1)->Unit(benchmark::kSecond);
