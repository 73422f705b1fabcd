// Changing one part of an outfit until its picture is there: at most 5 ms. And climbing with both custom
// figures, drawn as a window has it: at most 1.5 times a plain climb.
#include "bench/measure.h"
#include "engine/world.h"
#include "game/art/painter.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/LayerRig.h"
#include "tests/support/sample_game.h"

#include <benchmark/benchmark.h>

namespace {
void changePart(benchmark::State& state)
{
    World world;
    CharacterOutfit outfit{{CUSTOM_ID::top, 133},
                           {CUSTOM_ID::wing, 29},
                           {CUSTOM_ID::accessory, 81},
                           {CUSTOM_ID::accessory2, 26}};
    const std::vector<std::uint8_t> hair = partsOf(CUSTOM_ID::hair);
    std::size_t next = 0;
    for (auto _ : state) {
        outfit[CUSTOM_ID::hair] = hair[next++ % hair.size()];
        Picture picture;
        benchmark::DoNotOptimize(
            GamePainter().sprite("character_" + LayerRig(outfit).clip("_idle_1"), picture));
    }
}

void climbDressed(benchmark::State& state, CHAR_ID character, PET_ID pet)
{
    constexpr int framesForStair = 7;
    SampleGame sample;
    wearOutfit<CUSTOM_ID>(
        {{CUSTOM_ID::hair, 95}, {CUSTOM_ID::top, 73}, {CUSTOM_ID::wing, 29}, {CUSTOM_ID::effect, 5}});
    wearOutfit<PET_CUSTOM_ID>({{PET_CUSTOM_ID::hair, 21}, {PET_CUSTOM_ID::wing, 4}});
    hub().SelectCharacter = character;
    hub().SelectPet = pet;
    hub().GameManager->initGameManager();
    if (!sample.startRun()) return state.SkipWithError("no run");
    Display display;
    for (auto _ : state) {
        hub().GameManager->setGauge(1);
        sample.pressRight();
        for (int frame = 0; frame < framesForStair; ++frame) display.frame();
    }
}
}

BENCHMARK_CAPTURE(climbDressed, plain, CHAR_ID::CHAR_SHERIFF, PET_ID::PET_DOG)
    ->Name("Outfit/stair, plain figures")
    ->Iterations(100)
    ->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(climbDressed, custom, CHAR_ID::CHAR_CUSTOM, PET_ID::PET_CUSTOM)
    ->Name("Outfit/stair, custom figures")
    ->Iterations(100)
    ->Unit(benchmark::kMillisecond);
BENCHMARK(changePart)->Name("Outfit/change one part")->Unit(benchmark::kMillisecond);
