#include "bench/measure.h"
#include "game/screens/launchers.h"
#include "tests/support/sample_game.h"

// A finger drags the stage map up and down.
static void dragStageMap(benchmark::State& state)
{
    const double ofInfiniteRun = infiniteRunFrame();
    SampleGame game;
    Display display;
    showWorldPopup({.countryID = WORLD_COUNTRY_ID::korea});
    game.wait(1);
    game.world().input().touchDown(0, {0, 380});
    for (auto _ : state) {
        std::vector<double> frames;
        for (int frame = 0; frame < 600; ++frame) {
            game.world().input().touchMove(0, {0, static_cast<float>(12 * std::abs(frame % 120 - 60) - 340)});
            frames.push_back(display.frame());
        }
        reportFrames(state, "dragged stage map", frames, ofInfiniteRun);
    }
}
BENCHMARK(dragStageMap)->Name("Screens/dragged/stage map")->Apply(once);
