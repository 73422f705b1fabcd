// Changing one part of an outfit until its picture is there. And climbing with both custom figures, drawn as
// a window has it, beside a plain climb.
#include "bench/measure.h"
#include "engine/world.h"
#include "game/art/painter.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/LayerRig.h"
#include "tests/support/sample_game.h"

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
    const double round = roundOf(state, [&] {
        outfit[CUSTOM_ID::hair] = hair[next++ % hair.size()];
        Picture picture;
        benchmark::DoNotOptimize(
            GamePainter().sprite("character_" + LayerRig(outfit).clip("_idle_1"), picture));
    });
    report(state, {"change_ms", "changing one part of an outfit, ms", 5}, "hair", round);
}

// In milliseconds for a stair.
double climbAs(CHAR_ID character, PET_ID pet)
{
    constexpr int framesForStair = 7, opening = 20, stairs = 200;
    SampleGame sample;
    wearOutfit<CUSTOM_ID>(
        {{CUSTOM_ID::hair, 95}, {CUSTOM_ID::top, 73}, {CUSTOM_ID::wing, 29}, {CUSTOM_ID::effect, 5}});
    wearOutfit<PET_CUSTOM_ID>({{PET_CUSTOM_ID::hair, 21}, {PET_CUSTOM_ID::wing, 4}});
    hub().SelectCharacter = character;
    hub().SelectPet = pet;
    hub().GameManager->initGameManager();
    if (!sample.startRun()) std::abort();
    Display display;
    double time = 0;
    for (int stair = 0; stair < opening + stairs; ++stair) {
        hub().GameManager->setGauge(1);
        sample.pressRight();
        for (int frame = 0; frame < framesForStair; ++frame) {
            const double took = display.frame();
            if (stair >= opening) time += took;
        }
    }
    return time / stairs;
}

void climbDressed(benchmark::State& state)
{
    for (auto _ : state) {
        const double plain = climbAs(CHAR_ID::CHAR_SHERIFF, PET_ID::PET_DOG),
                     custom = climbAs(CHAR_ID::CHAR_CUSTOM, PET_ID::PET_CUSTOM);
        state.SetIterationTime(custom / 1000);
        report(state, {"times_plain", "a stair with custom figures, in plain ones", 1.5}, "both",
               custom / plain);
    }
}
}

BENCHMARK(climbDressed)->Name("Outfit/stair")->Apply(once);
BENCHMARK(changePart)->Name("Outfit/change one part")->Iterations(1000)->Unit(benchmark::kMillisecond);
