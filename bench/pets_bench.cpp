#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "tests/support/sample_game.h"

#include <benchmark/benchmark.h>

// Opening the pet shop: at most 50 ms the first time, and 16 ms after.
static void petShopOpens(benchmark::State& state, bool isFirstTime)
{
    setQuiet(true);
    SampleGame game;
    hub().changeSelectPet(PET_ID::PET_DOG);
    if (!isFirstTime && game.open("pets")) game.back();
    for (auto _ : state) {
        changeScreen(UI_SCENE::UI_PET_SHOP);
        game.world().step();
        state.PauseTiming();
        game.wait(0.5f);
        game.back();
        state.ResumeTiming();
    }
}
BENCHMARK_CAPTURE(petShopOpens, first_time, true)->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(petShopOpens, again, false)->Unit(benchmark::kMillisecond)->Iterations(30);
