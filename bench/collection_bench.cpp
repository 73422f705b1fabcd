// The screens that grow with what a player owns, when that is everything.
#include "bench/measure.h"
#include "game/core/GameData.h"
#include "game/kit/named_screens.h"
#include "game/kit/scroll_grid.h"
#include "tests/support/sample_game.h"

namespace {
// It is opened, and then new rows come into view.
void leafThrough(benchmark::State& state, const char* screen)
{
    const double ofInfiniteRun = infiniteRunFrame();
    SampleGame game({.language = "ko"});
    ownEverything();
    Display display;
    display.frame();
    for (auto _ : state) {
        const std::string name = std::string(screen) + ", owning everything";
        const double start = cpuMilliseconds();
        previewScreen(*screenNamed(screen));
        display.frame();
        report(state, firstOpeningLimit, name, cpuMilliseconds() - start);
        for (int frame = 0; frame < 60; ++frame) display.frame(); // it comes to rest
        ScrollView& view = game.world().screen().getBelow<ScrollGrid>()->view();
        std::vector<double> frames;
        while (frames.size() < 300) {
            view.scrollBy(frames.size() < 200 ? 25 : -25);
            frames.push_back(display.frame());
        }
        reportFrames(state, name, frames, ofInfiniteRun);
    }
}

// After a run of the character with the most titles.
void countTitles(benchmark::State& state)
{
    SampleGame game;
    ownEverything();
    hub().gameScore.score = 300;
    for (auto _ : state) hub().updateCharacterTitleCondition();
}
}

#define FULL_SCREEN(screen)                                                                                  \
    BENCHMARK_CAPTURE(leafThrough, , screen)->Name("Screens/dragged/" screen)->Apply(once)

FULL_SCREEN("collection");
FULL_SCREEN("collection-skins");
FULL_SCREEN("collection-pets");
FULL_SCREEN("title-collection");
FULL_SCREEN("dressing-room");
BENCHMARK(countTitles)->Unit(benchmark::kMicrosecond)->Iterations(1000);
