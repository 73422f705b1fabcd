// Paging through all characters holds the memory flat.
#include "bench/measure.h"
#include "engine/assets.h"
#include "game/core/GameData.h"
#include "tests/support/sample_game.h"

static void pageCharacters(benchmark::State& state)
{
    SampleGame game;
    Display display;
    game.open("Characters");
    const auto goRound = [&] {
        do {
            game.tap("right");
            for (int frame = 0; frame < 6; ++frame) display.frame(); // ten pages a second
        } while (hub().SelectCharacter != CHAR_ID::CHAR_SALESMAN);
    };
    const double atFirst = heldMegabytes();
    goRound();
    const double afterOne = heldMegabytes();
    for (auto _ : state) goRound();
    state.counters["first_round_MB"] = afterOne - atFirst;
    state.counters["pictures_MB"] = static_cast<double>(game.world().assets().pictureBytes()) / 1e6;
    state.counters["later_rounds_MB"] = heldMegabytes() - afterOne;
}
BENCHMARK(pageCharacters)->Name("Shops/page all characters")->Iterations(1)->Unit(benchmark::kMillisecond);
