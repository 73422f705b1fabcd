// Changing one part of an outfit until its picture is there: at most 5 ms.
#include "engine/world.h"
#include "game/art/painter.h"
#include "game/visuals/LayerRig.h"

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
}

BENCHMARK(changePart)->Name("Outfit/change one part")->Unit(benchmark::kMillisecond);
