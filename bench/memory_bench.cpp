// Two rounds through every screen and run, with sound. To be run alone: it counts the whole process.
#include "bench/measure.h"
#include "engine/assets.h"
#include "engine/audio.h"
#include "engine/heap.h"
#include "game/kit/named_screens.h"
#include "game/kit/templates.h"
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <sys/resource.h>
#include <unistd.h>

#include <fstream>
#include <ranges>

namespace {
double peakMegabytes()
{
    rusage usage{};
    getrusage(RUSAGE_SELF, &usage);
    return static_cast<double>(usage.ru_maxrss) / 1024;
}

double residentMegabytes()
{
    double size = 0, resident = 0; // in pages
    std::ifstream("/proc/self/statm") >> size >> resident;
    return resident * static_cast<double>(sysconf(_SC_PAGESIZE)) / (1 << 20);
}

void watch(Display& display, int seconds = 1)
{
    for (int frame = 0; frame < 60 * seconds; ++frame) {
        display.frame();
        display.prepare();
    }
}

void visitScreens(SampleGame& game, Display& display)
{
    for (const NamedScreen& screen : namedScreens()) {
        const std::size_t before = uiRoot().children().size();
        previewScreen(*screen.row);
        // A lobby button or a sign that is shown by its name stays, and would pile up.
        std::vector<Ref<Object>> opened;
        for (const auto& child : uiRoot().children() | std::views::drop(before)) opened.emplace_back(*child);
        watch(display);
        leaveScreen(game);
        for (const Ref<Object>& part : opened)
            if (part && part->isShown()) part->destroy();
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
        if (!run.enter() && !run.enter()) { // after a made-up result, a hub may open where that leads to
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
        for (const std::string round : {"round_1", "round_2"}) {
            const std::string missed = visitRuns(game, display);
            if (!missed.empty()) return state.SkipWithError(("not entered:" + missed).c_str());
            visitScreens(game, display);
            watch(display, 15);    // in the lobby
            giveBackSpareMemory(); // as the window does while the player rests
            state.counters[round + "_MB"] = residentMegabytes();
            state.counters[round + "_held_MB"] = heldMegabytes();
        }
        report(state, memoryLimit, "peak of two rounds", peakMegabytes());
    }
}
}

BENCHMARK(visitTwice)->Name("Memory/every screen and run")->Iterations(1)->Unit(benchmark::kSecond);
