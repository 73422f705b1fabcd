#include "engine/app.h"
#include "engine/image.h"
#include "engine/log.h"
#include "game/game.h"
#include "tests/support/temporary_folder.h"
#include "tests/support/player.h"

#include <benchmark/benchmark.h>

#include <chrono>

// From the start of the program to the lobby on screen: at most 0.8 s. Work counts as it takes, and waiting
// as long as a player would wait.
static void start(benchmark::State& state)
{
    setQuiet(true);
    const TemporaryFolder folder;
    {
        Game game({.profile = folder.path, .seed = 1});
        Player(game).reachLobby(); // a new player learns first
    }
    for (auto _ : state) {
        const auto begin = std::chrono::steady_clock::now();
        Game game({.profile = folder.path, .seed = 1});
        drawWorld(game.world(), 720, 1280);
        const auto isLobby = [&] {
            const Object* play = game.world().findObject("play");
            return play && play->isShown();
        };
        if (!Player(game).waitFor(isLobby)) state.SkipWithError("the lobby didn't come");
        drawWorld(game.world(), 720, 1280);
        const std::chrono::duration<double> work = std::chrono::steady_clock::now() - begin;
        state.SetIterationTime(work.count() + game.world().time.realNow);
    }
}
BENCHMARK(start)->Name("Start/to lobby")->Unit(benchmark::kMillisecond)->UseManualTime();
