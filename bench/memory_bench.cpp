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

void watch(Display& display)
{
    for (int frame = 0; frame < 60; ++frame) {
        display.frame();
        display.prepare();
    }
}

void visitScreens(SampleGame& game, Display& display)
{
    for (const NamedScreen& screen : namedScreens()) {
        previewScreen(*screen.row);
        watch(display);
        leaveScreen(game);
    }
}

// Answers with the runs that couldn't be entered.
std::string visitRuns(SampleGame& game, Display& display)
{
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
        watch(display);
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
        const std::string missed = visitRuns(game, display);
        if (!missed.empty()) state.SetLabel("not entered:" + missed);
        state.counters["runs_1_held_MB"] = heldMegabytes();
        visitRuns(game, display);
        state.counters["runs_2_held_MB"] = heldMegabytes();
        visitScreens(game, display);
        state.counters["screens_1_held_MB"] = heldMegabytes();
        state.counters["screens_1_peak_MB"] = peakMegabytes();
        visitScreens(game, display);
        state.counters["screens_2_held_MB"] = heldMegabytes();
        report(state, memoryLimit, "two rounds", peakMegabytes());
    }
}
}

BENCHMARK(visitTwice)->Name("Memory/every screen and run")->Iterations(1)->Unit(benchmark::kSecond);
